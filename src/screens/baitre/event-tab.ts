// The squad exchange among the events: how far its story is, what its milestones pay, and the way in ahead of time.

import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { rarityCell } from '../../art/icons/rarity.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { rect } from '../../art/shapes.ts'
import { openClipCredits } from '../../clip3d/credits.ts'
import { BRAND } from '../../core/brand.ts'
import { QUESTS } from '../../core/content/quests.ts'
import type { GiveRecord } from '../../core/content/rewards.ts'
import { extend } from '../../core/extend.ts'
import { inLang, t } from '../../core/language.ts'
import { C } from '../../shell/constants.ts'
import { UI } from '../../shell/ui.ts'
import type { Game } from '../../world/game.ts'
import {
  exchangeClaim,
  exchangeEarlyReady,
  exchangeOpen,
  exchangeReady,
  outworld,
} from '../../world/other-worlds/baitre/event.ts'
import { MIVVEL } from '../../world/other-worlds/baitre/tables.ts'
import { questStep } from '../../world/quests/current.ts'
import { rewardCell, stamp } from '../phone/events/rewards.ts'
import { eventBox } from '../phone/events/screen.ts'
import { EVENT_TABS, type EventsScreen } from '../phone/events/tabs.ts'
import { openEarlyExchange } from './early.ts'
import { drawExchange } from './header.ts'

/**
 * One id with three uses: the tab in EVENT_TABS, the clip whose credits are played, and the tab
 * that the notice opens. They have to stay equal.
 */
export const EVENT_ID = 'mivvel'

/** Below the milestones: the button beside the story's state. */
const ACTION = MIVVEL.MILESTONES.length
/**
 * Side of a reward cell. STEP below is the distance from one cell to the next, which leaves a gap
 * of 4 between them.
 */
const CELL = 40
const STEP = 44

/**
 * Flattens a reward into pairs in the order they are drawn: jade, then the items, then credits.
 * Amounts that are missing or zero give no pair, so { jade: 60, items: { a: 2 } } becomes
 * [['jade', 60], ['a', 2]] and an empty record an empty list. The casts keep the pairs typed as
 * tuples.
 */
const rewardsOf = ({ jade, items, credits }: GiveRecord): [id: string, count: number][] => [
  ...(jade ? [['jade', jade] as [string, number]] : []),
  ...Object.entries(items ?? {}),
  ...(credits ? [['credits', credits] as [string, number]] : []),
]

/** Where the story stands, and a line about it. */
function statusOf(game: Game): [headline: string, note: string] {
  const { flags, quests } = game.state
  // A quest that hasn't begun has no entry in quests, so the middle test skips it. If several of
  // the chapter are running, the one furthest down in QUESTS is shown, which makes the order of
  // that table matter.
  const current = Object.keys(QUESTS).findLast((id) => QUESTS[id].ch === 'ks' && quests[id] && quests[id] !== 'done')
  if (current) return [inLang('Сейчас: ') + QUESTS[current].name, questStep(game, current).text]
  // Reached only when no quest of the chapter is running, so ks_done alone decides between the two
  // headlines.
  const headline = flags.ks_done ? 'История пройдена.' : 'Сообщение от Хидрескан ждёт в телефоне.'
  return [headline, 'Награды ниже забираются здесь.']
}

/**
 * Three states: closed, with the early access button; open but unfinished, with text alone;
 * finished, with the button for the credits. The button's label changes here, while exchangePick
 * works out for itself what the press does, so the two must follow the same conditions.
 */
function drawStatus(ui: UI, scr: EventsScreen, x: number, y: number, w: number): void {
  const { game, pick } = scr
  // A click takes the same way as the ok key, through exchangePick with the index ACTION, and so
  // also moves the selection to this button.
  const act = (label: string): void => {
    ui.button(x + w - 150, y, 142, 28, label, () => exchangePick(ui, scr, ACTION), { bold: true, active: pick === ACTION })
  }
  if (!exchangeOpen(game)) {
    ui.text('Откроется после главы «Квеклим-VI».', x + 10, y + 2, { size: 11 })
    const floor = t(`В Гревраре уровень героев не ниже ${MIVVEL.FLOOR}.`, `On Grevrar heroes are at least level ${MIVVEL.FLOOR}.`)
    ui.text(floor, x + 10, y + 18, { size: 10, col: C.sub })
    act('Ранний доступ')
    return
  }
  const done = Boolean(game.state.flags.ks_done)
  // The text starts at x + 10 and the button at x + w - 150. Taking off 170 ends the text at x + w
  // - 160, 10 short of the button; without a button it may run to x + w - 10.
  const room = w - (done ? 170 : 20)
  const [headline, note] = statusOf(game)
  ui.text(headline, x + 10, y + 2, { size: 11, bold: true, col: C.gold, within: room })
  ui.text(note, x + 10, y + 18, { size: 10, col: C.sub, within: room })
  if (done) act('Смотреть титры')
}

/**
 * Draws one row, 52 high. The page sets rows 58 apart, so 6 stay free between them.
 */
function drawMilestone(ui: UI, c: Context, scr: EventsScreen, i: number, x: number, y: number, w: number): void {
  const { game } = scr
  const { id, name, text, give, char } = MIVVEL.MILESTONES[i]
  const [chosen, wide] = [scr.pick === i, ui.wide()]
  const claim = (): void => exchangePick(ui, scr, i)
  // Where the reward cells begin. The task text gets what is left: on a wide stage 310 - 16 = 294,
  // which from x + 12 ends 4 before the first cell.
  const cells = x + (wide ? 310 : 214)
  rect(c, chosen ? 'rgba(80,90,170,0.45)' : 'rgba(20,24,60,0.6)', x, y, w, 52)
  rect(c, chosen ? C.brassHi : '#3a4070', x, y, 3, 52)
  // The entire row can be clicked, even when its reward isn't ready. The claim then fails and
  // exchangePick tells the player why.
  ui.hit(x, y, w, 52, claim)
  ui.text(name, x + 12, y + 6, { bold: true, col: chosen ? C.gold : C.cream })
  // The text is kept with a small first letter because refusal() puts it after a colon. Here it
  // stands alone and needs a capital.
  const task = text.charAt(0).toUpperCase() + text.slice(1)
  ui.text(task, x + 12, y + 24, { size: 10, col: C.sub, within: cells - x - 16 })
  // A milestone with a character shows the portrait in the first cell, and the other rewards move
  // one cell to the right.
  if (char) {
    rarityCell(c, cells, y + 6, CELL, CELL, 4)
    Gfx.drawPortrait(c, lookOf(char, game), cells + 2, y + 8, 36)
  }
  rewardsOf(give).forEach(([item, count], k) => {
    // With a portrait, the second reward (k = 1) lands at cells + 44 * 2; without one, at cells +
    // 44.
    rewardCell(ui, c, item, count, cells + STEP * (k + (char ? 1 : 0)), y + 6, CELL)
  })
  // A reward already taken is tested first, so its stamp wins over the claim button. On a narrow
  // stage there is no room for the button: a badge marks a reward that is ready, and an unfinished
  // milestone shows no mark.
  if (outworld(game).got.includes(id)) stamp(ui, x + w - 40, y + 26, 'ЕСТЬ')
  else if (exchangeReady(game, i)) {
    if (wide) ui.button(x + w - 110, y + 12, 98, 28, 'Получить', claim, { bold: true, active: chosen })
    else ui.badge(x + w - 14, y + 10)
  } else if (wide) ui.text('В процессе', x + w - 16, y + 20, { size: 10, align: 'right', col: C.dim })
}

/**
 * Explains a claim that failed. The order runs from the most specific reason to the general one:
 * already taken, event still closed, and only then the task that remains.
 */
function refusal(game: Game, i: number): string {
  const { id, text } = MIVVEL.MILESTONES[i]
  if (outworld(game).got.includes(id)) return 'Эта награда уже получена.'
  if (!exchangeOpen(game)) return 'Событие откроется после главы «Квеклим-VI» или по раннему доступу.'
  return t(`Нужно: ${text}.`, `Still to do: ${text}.`)
}

/** Claims a milestone; the entry after them opens the event early, or plays its closing song again. */
function exchangePick(ui: UI, scr: EventsScreen, i: number): void {
  const { game } = scr
  // Set before anything else, so a click moves the highlight to the entry it hit, just as the
  // arrow keys would.
  scr.pick = i
  // Indexes below ACTION are milestones. For ACTION itself a finished story comes first and plays
  // the credits, then a possible early start opens its question. In between, while the story is
  // running, there is no button on the page, but the keys can still select this entry and ok gives
  // the deny sound.
  if (i < ACTION) {
    // What exchangeClaim returns goes to scr.report; when that reports nothing, the toast gives
    // the reason instead.
    if (!scr.report(exchangeClaim(game, i))) ui.toast(refusal(game, i))
  } else if (game.state.flags.ks_done) openClipCredits(ui, EVENT_ID)
  else if (exchangeEarlyReady(game)) openEarlyExchange(ui)
  else ui.sfx('deny')
}

/**
 * Methods added to UI, so this is the UI itself. The tab below names mivvelPage as a string, and a
 * rename has to change both.
 */
const page = extend(UI, {
  mivvelPage(c: Context, scr: EventsScreen): void {
    const { px, py, pw } = eventBox(this)
    // Set in by 4 on every side. Below that the picture takes 96, the status line starts at 104
    // and the milestones at 144.
    const [x, y, w] = [px + 4, py + 4, pw - 8]
    drawExchange(this, c, x, y, w, 96)
    drawStatus(this, scr, x, y + 104, w)
    for (const i of MIVVEL.MILESTONES.keys()) drawMilestone(this, c, scr, i, x, y + 144 + 58 * i, w)
  },
})

// Runs when the module is imported, which is why index.ts imports it without using a name from it.
EVENT_TABS.push({
  id: EVENT_ID,
  title: BRAND.event,
  icon: 'mana',
  page: 'mivvelPage',
  still: true,
  hints: [['↑↓', 'Награда']],
  // Compares ids, not the number of rewards taken, so a milestone added later makes a finished
  // event unfinished again.
  done: (game) => MIVVEL.MILESTONES.every(({ id }) => outworld(game).got.includes(id)),
  sub(game) {
    if (!exchangeOpen(game)) return 'Ранний доступ'
    const [got, all] = [outworld(game).got.length, MIVVEL.MILESTONES.length]
    return t(`Наград: ${got} из ${all}`, `Rewards: ${got} of ${all}`)
  },
  key(ui, scr, key) {
    // There are ACTION + 1 entries, and moving up adds ACTION, which is one step back after the
    // remainder. With five milestones, up from 0 gives 5, the button, and down from 5 gives 6 % 6
    // = 0. Adding instead of subtracting keeps the value from going negative.
    if (key === 'ok') exchangePick(ui, scr, scr.pick)
    else if (key === 'up' || key === 'down') scr.select((scr.pick + (key === 'up' ? ACTION : 1)) % (ACTION + 1))
  },
})

type Page = typeof page
/**
 * Tells the type checker about the method that extend() added; it has no effect at run time.
 */
declare module '../../shell/ui.ts' {
  interface UI extends Page {}
}
