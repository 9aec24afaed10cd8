// The quick farm: how many runs to finish at once, and what they paid.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { calyxOf } from '../../../core/content/calyx.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { linesOf } from '../../../shell/widgets/paragraph.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import { powerSync } from '../../../world/rewards/stamina.ts'
import { openPower } from '../../shops/power.ts'
import { NO_COUPONS_HERE, TONE, tierName } from './kinds.ts'
import { DOMAIN_QUICK_MAX } from './rules/limits.ts'
import {
  domainCoupons,
  type QuickFarmDone,
  type QuickOptions,
  type QuickRefusal,
  quickFarm,
  quickMax,
  targetRowNeeds,
} from './rules/quick-runs.ts'
import { domainHints, domainLoot, domainLootGrid, domainTrack } from './widgets.ts'

/**
 * Everything the window shows for one count, worked out anew by state() and never stored. noFuel
 * and short are separate because they lead to different answers: a refusal, or the refill screen.
 */
interface QuickState {
  n: number
  cap: number
  cost: number
  fuel: number
  coupons: number
  power: number
  noFuel: boolean
  short: number
}

/**
 * n is the wish of the player; drawing and confirming go through state(), which may lower it to
 * what the coupons allow.
 */
export interface QuickFarmScreen extends Screen {
  quickFarm: string
  n: number
  setN(n: number): void
  state(): QuickState
  confirm(): void
}

export interface QuickResultScreen extends Screen {
  quickResult: QuickFarmDone
  more(): void
}

/**
 * QF is the window, QS the track and BAND the strip of costs. Several texts and buttons below use
 * plain numbers that fit these boxes, so moving a box means moving them too.
 */
const QF = { x: 60, y: 104, w: 520, h: 272 }
const QS = { x: 152, y: 252, w: 268 }
const BAND = { y: 278, h: 26 }
const MIDDLE = W / 2
const SHORT_INK = '#a01818'

/**
 * One sentence for each refusal quickWhy can give; the Record type keeps the two in step. A closed
 * tier reads the same as a closed domain.
 */
const REFUSALS: Readonly<Record<QuickRefusal, string>> = {
  kind: NO_COUPONS_HERE,
  place: 'Быстрое получение сейчас недоступно.',
  closed: 'Испытание ещё закрыто.',
  tier: 'Испытание ещё закрыто.',
}

function dim(ui: UI, c: Context): void {
  c.fillStyle = 'rgba(2,3,12,0.55)'
  // Spans ui.left to ui.right and not 0 to W, so the shade follows the visible width.
  c.fillRect(ui.left, 0, ui.right - ui.left, HGT)
}

function quickOrnament(ui: UI, c: Context, y: number): void {
  c.fillStyle = C.brassDk
  // Both strokes are 170 long and leave 40 pixels around the middle, where the three diamonds sit,
  // the larger one in the centre.
  for (const x of [MIDDLE - 190, MIDDLE + 20]) c.fillRect(x, y, 170, 1)
  for (const dx of [-12, 0, 12]) ui.diamond(MIDDLE + dx, y + 0.5, dx ? 2 : 4, dx ? C.brass : C.brassHi)
}

function quickChevrons(c: Context, x: number, y: number, col: string): void {
  c.strokeStyle = col
  c.lineWidth = 2
  c.beginPath()
  // Two arrow heads, 7 pixels apart, in a single path, so one stroke call draws both.
  for (const left of [x - 6, x + 1]) {
    c.moveTo(left, y - 4)
    c.lineTo(left + 4, y)
    c.lineTo(left, y + 4)
  }
  c.stroke()
}

/** The paper strip of the costs, and the dark foot below it. */
function quickBand(ui: UI, c: Context, y: number, h: number): void {
  // Inset by 5 on each side to leave the window's border visible.
  const [x, w] = [QF.x + 5, QF.w - 10]
  const paper = c.createLinearGradient(0, y, 0, y + h)
  paper.addColorStop(0, TONE.paper)
  paper.addColorStop(1, '#d8cba6')
  c.fillStyle = paper
  c.fillRect(x, y, w, h)
  for (const fill of ['#16130e', ui.dither() ?? 'transparent']) {
    c.fillStyle = fill
    // The foot fills what remains down to 5 pixels above the window's bottom: for a strip at 278
    // of height 26 that is 376 - 5 - 304 = 67.
    c.fillRect(x, y + h, w, QF.y + QF.h - 5 - y - h)
  }
}

/**
 * Lays out the label and the two prices as one centred line. The widths are measured first,
 * because the numbers change length with the count.
 */
function drawCosts(ui: UI, c: Context, { cost, fuel, short, noFuel }: QuickState): void {
  const label = t('Расход:', 'Cost:')
  const width = (text: string | number): number => ui.measure(String(text), 13, true)
  const write = (text: string | number, x: number, lacking = false): void =>
    ui.text(String(text), x, BAND.y + 6, { size: 13, bold: true, shadow: false, col: lacking ? SHORT_INK : TONE.ink })
  // The sum mirrors the steps below: 10 after the label, 34 around the first number (24 for its
  // icon, 10 of gap) and 24 for the second icon. Change one of them and the other must follow, or
  // the line drifts off centre.
  let x = Math.round(MIDDLE - (width(label) + 10 + width(cost) + 34 + width(fuel) + 24) / 2)
  write(label, x)
  x += width(label) + 10
  for (const [item, count, lacking] of [
    ['power', cost, short > 0],
    ['fuelv', fuel, noFuel],
  ] as const) {
    Gfx.itemIcon(c, item, x, BAND.y + 3, 20)
    write(count, x + 24, lacking)
    x += width(count) + 34
  }
}

/**
 * Buttons and track only propose a number to setN, which does the clamping. The buttons are
 * disabled at 1 and at cap, where a press could change nothing.
 */
function drawCount(ui: UI, c: Context, { n, cap }: QuickState, setN: (n: number) => void): void {
  ui.text(`${t('Попыток получения', 'Attempts')}: ${n}`, MIDDLE, 232, { align: 'center', col: C.sub })
  ui.button(84, 243, 44, 18, '−', () => setN(n - 1), { disabled: n === 1 })
  ui.text('1', 136, 246, { size: 11, col: C.sub })
  domainTrack(ui, QS, n, cap, setN)
  ui.text(String(cap), 438, 246, { size: 11, align: 'center', col: C.sub })
  ui.button(460, 243, 44, 18, '+', () => setN(n + 1), { disabled: n === cap })
  // The label is empty because the chevrons are painted over the button right after it, grey once
  // the count is at its cap.
  ui.button(512, 243, 44, 18, '', () => setN(cap), { disabled: n === cap })
  quickChevrons(c, 534, 252, n === cap ? TONE.grey : C.brassHi)
}

/**
 * Missing coupons outrank missing power: without coupons the right button is disabled, while a
 * shortage of power turns it into the way to the refill.
 */
function drawAnswers(ui: UI, { noFuel, short }: QuickState, confirm: () => void, top: boolean): void {
  const [cancel, go] = [inLang('Отменить'), short ? t('Пополнить', 'Refill') : inLang('Подтвердить')]
  ui.button(96, 322, 210, 30, `⊗  ${cancel}`, () => ui.pop(), { size: 13 })
  const label = noFuel ? 'Нет купонов' : `${short ? '+' : '▶'}  ${go}`
  // spends is set only when no power is missing, since otherwise the press leads to the refill and
  // not to a payment.
  ui.button(334, 322, 210, 30, label, confirm, { size: 13, disabled: noFuel, active: !noFuel && !short, spends: !short })
  if (short && !noFuel) {
    const note = t(
      `Не хватает энергии: ещё ${short}. Резерв здесь не тратится сам.`,
      `Not enough power: ${short} more. The reserve is not used here by itself.`,
    )
    ui.text(note, MIDDLE, 358, { size: 10, align: 'center', col: C.bad })
  }
  if (top)
    domainHints(
      ui,
      [
        ['←→', t('Попытки', 'Attempts')],
        ['M', 'Максимум'],
        ['Enter', go],
        ['Esc', cancel],
      ],
      386,
    )
}

function drawSpent(ui: UI, { spent, exp, delta }: QuickFarmDone): void {
  let x = 84
  // Each call returns the width it used, so the next amount follows after a gap of 16 however long
  // the numbers are. Credits come last and are left out when zero.
  x += ui.money(x, 140, 'power', `−${spent.power}`) + 16
  x += ui.money(x, 140, 'fuelv', `−${spent.fuelv}`) + 16
  x += ui.money(x, 140, 'exp2', `${t('Опыт Rarorezo', 'Rarorezo EXP')} +${fmt(exp)}`) + 16
  if (delta.credits) ui.money(x, 140, 'credits', `+${fmt(delta.credits)}`)
}

/**
 * Adds the continued part to the first one, so the window shows a single total. Items are summed
 * by id in a copy, leaving the first result untouched: 2 and 3 of one item become 5.
 */
function joined(a: QuickFarmDone, b: QuickFarmDone): QuickFarmDone {
  const items = { ...a.delta.items }
  for (const [id, count] of Object.entries(b.delta.items)) items[id] = (items[id] ?? 0) + count
  return {
    ...a,
    runs: a.runs + b.runs,
    left: 0,
    stopped: null,
    delta: {
      items,
      credits: a.delta.credits + b.delta.credits,
      jade: a.delta.jade + b.delta.jade,
      relics: [...a.delta.relics, ...b.delta.relics],
    },
    spent: { power: a.spent.power + b.spent.power, fuelv: a.spent.fuelv + b.spent.fuelv },
    exp: a.exp + b.exp,
  }
}

/**
 * Shows what was paid, with one of two endings. If the farm stopped because the target was met,
 * the player may continue or finish; otherwise there is a single button to close.
 */
function openQuickResult(ui: UI, id: string, tier: number, result: QuickFarmDone): void {
  const game = ui.game!
  const loot = kept(ui, () => domainLoot(ui, screen.quickResult.delta))
  const done = (): void => {
    ui.drop(screen)
    ui.sfx('select')
  }
  const screen: QuickResultScreen = {
    name: 'quick result',
    still: true,
    // A getter, because the answer changes while the screen is open: once the rest is farmed,
    // stopped becomes null and there is nothing more to ask.
    get asks() {
      return !!screen.quickResult.stopped
    },
    quickResult: result,
    more: () => {
      // Power and coupons may cover fewer runs than were left: with 5 left and enough for 3, it
      // takes 3. At zero the window stays as it was.
      const n = Math.min(screen.quickResult.left, quickMax(game, id, tier))
      if (n <= 0) return refuse(ui, 'Не хватает энергии или Топливных купонов.')
      // The target is switched off for the rest; it has already been met, and the player has just
      // chosen to go past it.
      const rest = quickFarm(game, id, tier, n, { target: false })
      if (!rest.ok) return refuse(ui)
      ui.sfx('chest')
      // The joined result has no runs left and no stop, so the next draw shows the plain ending
      // and Enter closes the window.
      screen.quickResult = joined(screen.quickResult, rest)
    },
    draw: (c) => {
      const { stopped, runs, left } = screen.quickResult
      dim(ui, c)
      ui.win(QF.x, 80, QF.w, 290, { title: stopped ? 'Материалы для цели собраны' : 'Получено', alpha: 1 })
      const name = ui.clip(calyxOf(id)!.name, 480, 13, true, true)
      ui.text(name, MIDDLE, 98, { size: 13, bold: true, serif: true, align: 'center', col: C.gold })
      ui.text(`${t('Попыток', 'Attempts')}: ${runs} · ${tierName(tier)}`, MIDDLE, 118, {
        size: 11,
        align: 'center',
        col: C.sub,
      })
      drawSpent(ui, screen.quickResult)
      c.fillStyle = C.brassDk
      c.fillRect(84, 162, 472, 1)
      domainLootGrid(ui, c, loot(), 84, 172, 11, 3)
      if (!stopped) {
        ui.button(215, 328, 210, 28, 'Готово', done, { active: true })
        return domainHints(ui, [['Enter', 'Готово']], 380)
      }
      const note = t(
        `Цели развития хватает этих материалов. Попыток осталось: ${left}.`,
        `Your build target has enough of these. Attempts left: ${left}.`,
      )
      ui.text(note, MIDDLE, 304, { size: 11, align: 'center', col: C.ok })
      ui.button(96, 328, 210, 28, 'Завершить', () => ui.pop())
      ui.button(334, 328, 210, 28, 'Продолжить', screen.more, { active: true })
      domainHints(
        ui,
        [
          ['Enter', 'Продолжить'],
          ['Esc', 'Завершить'],
        ],
        380,
      )
    },
    key: (key) => {
      // Esc closes in both cases, while Enter means continue as long as the stop is unanswered and
      // close after that.
      if (key === 'back') ui.pop()
      else if (key === 'ok' && screen.quickResult.stopped) screen.more()
      else if (key === 'ok') done()
    },
  }
  ui.push(screen)
}

/**
 * Asks how many runs to finish at once. Refusals known beforehand are given before any screen
 * opens; those about coupons and power depend on the count and wait for confirm.
 */
export function openQuickFarm(ui: UI, id: string, tier: number, options: QuickOptions = {}): void {
  const game = ui.game!
  const why = game.quickWhy(id, tier)
  if (why) return refuse(ui, REFUSALS[why])
  const calyx = calyxOf(id)!
  const perRun = domainCoupons(id)
  // Decides only whether the note about stopping is drawn. The farm itself gets options and does
  // its own check.
  const stops = options.target !== false && targetRowNeeds(game, id).length > 0
  const screen: QuickFarmScreen = {
    name: 'quick farm',
    still: true,
    asks: true,
    quickFarm: id,
    n: 1,
    // The single source for drawing, limits and confirming, so the figures shown and the figures
    // checked come from the same sums.
    state() {
      const { power, inv } = powerSync(game)
      const coupons = inv.items.fuelv ?? 0
      // With 20 coupons at 3 a run the cap is 6, unless DOMAIN_QUICK_MAX is lower. It never drops
      // below 1, so with no coupons at all the window still shows one run, and noFuel blocks it.
      const cap = clamp(Math.floor(coupons / perRun), 1, DOMAIN_QUICK_MAX)
      // The stored count can be above the cap if coupons were spent meanwhile, so it is lowered
      // here before the costs are taken from it.
      const n = Math.min(screen.n, cap)
      const [cost, fuel] = [calyx.cost * n, perRun * n]
      // For a cost of 40 with 25 power, short is 15; with enough power it is 0, which the callers
      // read as no shortage.
      return { n, cap, cost, fuel, coupons, power, noFuel: coupons < fuel, short: Math.max(0, cost - power) }
    },
    // Rounds first, since a track can propose a fraction, then holds the number between 1 and the
    // cap. The sound plays only on a real change, so dragging within one step stays silent.
    setN: (wanted) => {
      const n = clamp(Math.round(wanted), 1, screen.state().cap)
      if (n !== screen.n) ui.sfx('select')
      screen.n = n
    },
    confirm: () => {
      // Read again at the press, not taken from the last frame. Coupons are checked before power,
      // because a refill of power would not make up for them.
      const { n, noFuel, short } = screen.state()
      if (noFuel) return refuse(ui, 'Не хватает Топливных купонов.')
      if (short) {
        refuse(ui)
        // The window stays open under the refill, so the player comes back to the same count.
        return openPower(ui, short)
      }
      const result = quickFarm(game, id, tier, n, options)
      if (!result.ok) return refuse(ui, 'Быстрое получение не удалось.')
      // This screen leaves before the result is pushed; otherwise closing the result would bring
      // the question back. Game events raised by the farm are drained in between.
      ui.drop(screen)
      ui.sfx('chest')
      ui.drainGameEvents()
      openQuickResult(ui, id, tier, result)
    },
    draw: (c, top) => {
      const state = screen.state()
      // The shade is painted first, over whatever lies below, and the state read once above serves
      // the whole frame, so count, costs and buttons agree.
      dim(ui, c)
      ui.win(QF.x, QF.y, QF.w, QF.h, { alpha: 1 })
      ui.text('Быстрое получение', MIDDLE, 118, { size: 17, bold: true, serif: true, align: 'center', col: C.gold })
      quickOrnament(ui, c, 146)
      const asked = t(
        'Вы уверены, что хотите начать быстрое получение материалов испытания',
        'Are you sure you want to quick-farm the materials of',
      )
      linesOf(ui, `${asked} ${calyx.name} • ${tierName(tier)}?`, 460, 3, {}).forEach((line, i) => {
        ui.text(line, MIDDLE, 162 + 17 * i, { align: 'center' })
      })
      if (stops)
        ui.text('Остановится, когда материалов для цели развития хватит.', MIDDLE, 216, {
          size: 10,
          align: 'center',
          col: C.ok,
        })
      drawCount(ui, c, state, screen.setN)
      quickBand(ui, c, BAND.y, BAND.h)
      drawCosts(ui, c, state)
      drawAnswers(ui, state, screen.confirm, top)
    },
    key: (key, code) => {
      // Asks for the largest number and lets setN cut it down to the cap, so the key needs no sums
      // of its own.
      if (code === 'KeyM' || code === 'End') screen.setN(DOMAIN_QUICK_MAX)
      else if (code === 'Home') screen.setN(1)
      else if (key === 'left' || key === 'down') screen.setN(screen.n - 1)
      else if (key === 'right' || key === 'up') screen.setN(screen.n + 1)
      else if (key === 'ok') screen.confirm()
      else if (key === 'back') ui.pop()
    },
  }
  ui.push(screen)
}
