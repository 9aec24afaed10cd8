// The choice of a strategy: once on every plane, and whenever a card brings another.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C, W } from '../../../../shell/constants.ts'
import type { OpenScreen } from '../../../../shell/screen.ts'
import { shadeStage } from '../../../../shell/stage.ts'
import { touchKeysShown } from '../../../../shell/touch/overlay.ts'
import type { UI } from '../../../../shell/ui.ts'
import { yurmRun } from '../../run/record.ts'
import { yurmStratReroll, yurmTakeStrat } from '../../strats/offers.ts'
import { STRAT_Q, STRATS, stratDiff } from '../../strats/table.ts'
import type { YurmStratPick } from '../../strats/types.ts'
import type { YurmRun } from '../../types.ts'
import { yurmBenchNote } from '../kit/widgets.ts'
import { qualityLook } from './palette.ts'

/**
 * The numbers are pixels. The button offset counts from the top of the card, so the refresh button
 * starts at 122 + 206 = 328 and, 24 high, ends at 352, inside the card that ends at 362.
 */
const CARD = { w: 184, h: 240, gap: 12, y: 122, head: 46, button: 206 }
const WIN = { y: 74, h: 330, beside: 20 }
const LINE = 13
/** The text ends so far down the card. */
const TEXT_END = 200

/**
 * A mixed offer names a quality for each card in qs, and any other offer shares q among them all.
 */
const qualityOf = ({ q, qs }: YurmStratPick, at: number) => qs?.[at] ?? q

/** What the choice costs. */
function priceText(run: YurmRun, { q, qs }: YurmStratPick): readonly [text: string, col: string] {
  // In a mixed offer the cost depends on the card, so both raises are told before one is chosen.
  if (qs) {
    const [gold, prism] = [stratDiff(run, 'g'), stratDiff(run, 'p')]
    return [
      t(
        `Серебро не поднимает сложность, золото +${gold}, призма +${prism}.`,
        `Silver doesn't raise the difficulty, gold +${gold}, prism +${prism}.`,
      ),
      C.sub,
    ]
  }
  // The silver sentence stands for a raise of zero, whatever quality led to it.
  const more = stratDiff(run, q)
  if (!more) return ['Серебряная стратегия не поднимает сложность врагов.', C.ok]
  return [
    t(
      `Выбор поднимет сложность врагов на ${more} до конца партии.`,
      `Your choice raises the difficulty of the foes by ${more} until the end of the run.`,
    ),
    C.bad,
  ]
}

function drawCard(ui: UI, c: Context, pick: YurmStratPick, at: number, x: number, selected: boolean): void {
  const { y, w, h, head } = CARD
  const q = qualityOf(pick, at)
  const { col, dark } = qualityLook(q)
  // An option may be empty. The card then keeps its place, frame and button, so that the indices
  // of opts, qs and rolls still agree.
  const id = pick.opts[at]
  rect(c, selected ? '#1c2650' : '#0a1028', x, y, w, h)
  rect(c, dark, x, y, w, head)
  rect(c, col, x, y, w, 2)
  rect(c, col, x, y + head, w, 1)
  if (id) {
    const { name, text, pl } = STRATS[id]
    const lines = ui.wrap(name, w - 16, 13, true).slice(0, 2)
    lines.forEach((line, i) => {
      // Centres one or two lines in the head of 46: a single line starts at y + 18, a pair at y +
      // 10 and y + 26.
      const top = y + 3 + (head - 16 * lines.length) / 2 + 16 * i
      ui.text(line, x + w / 2, top, { size: 13, bold: true, align: 'center', col: selected ? '#ffffff' : col })
    })
    const word = pl.length > 1 ? t('измерения', 'planes') : t('измерение', 'plane')
    const planes = `${inLang(STRAT_Q[q])} · ${word} ${pl.join(', ')}`
    ui.text(planes, x + w / 2, y + head + 6, { size: 9, align: 'center', col: C.sub })
    const from = head + 24
    // Cuts the text to the lines that start no lower than TEXT_END: from is 70, so (200 - 70) / 13
    // + 1 gives 11 lines, the last of them at 200.
    ui.wrap(text, w - 16, 12)
      .slice(0, Math.floor((TEXT_END - from) / LINE) + 1)
      .forEach((line, i) => {
        ui.text(line, x + 8, y + from + LINE * i)
      })
  } else ui.text('Карт этого качества не осталось.', x + w / 2, y + head + 60, { size: 10, align: 'center', col: C.dim })
  ui.frameLine(x, y, w, h, selected ? '#ffffff' : col)
  if (selected) ui.frameLine(x + 1, y + 1, w - 2, h - 2, '#ffffff')
}

/**
 * Opens the choice and answers its keys and taps. The functions below name screen before it is
 * declared, so none of them may run until ui.push has returned.
 */
export function openYurmStrat(ui: UI): OpenScreen {
  const game = ui.game!
  // Read afresh at each use, since taking a card or a change of the run can replace the offer or
  // clear it.
  const offer = () => yurmRun(game)?.stratPick
  const take = (): void => {
    const taken = yurmTakeStrat(game, screen.sel)
    // A refused card leaves the selection and the offer as they were.
    if (taken === 'empty') return ui.sfx('deny')
    // Back to the first card before closing, because the next offer may appear on this same screen
    // with fewer options.
    screen.sel = 0
    ui.sfx('confirm')
    ui.toast(`Стратегия: ${STRATS[taken.id].name}`)
    close()
  }
  const close = (): void => {
    // Drops the screen only when no offer is left. As this is also the tick, an offer that is
    // cleared elsewhere takes the screen with it.
    if (!offer()) ui.drop(screen)
  }
  const point = (at: number): void => {
    screen.sel = at
    ui.sfx('select')
  }
  // Any result of the reroll counts as a refusal, and none means that the card was changed.
  const reroll = (at: number): void => ui.sfx(yurmStratReroll(game, at) ? 'deny' : 'text')
  const screen: OpenScreen = ui.push({
    name: 'strategy pick',
    asks: true,
    instead: offer,
    yurm: 'stratPick',
    still: true,
    tick: close,
    draw: (c) => {
      const run = yurmRun(game)
      const pick = offer()
      // The offer can vanish before the next tick closes the screen, and then there is nothing to
      // draw.
      if (!run || !pick) return
      const { opts, qs, q, rolls } = pick
      // The last card has no gap after it: three cards take 196 * 3 - 12 = 576.
      const width = (CARD.w + CARD.gap) * opts.length - CARD.gap
      const first = (W - width) / 2
      // The window reaches 20 beyond the cards, but starts no further in than 90, so a small offer
      // doesn't shrink it.
      const left = Math.min(first - WIN.beside, 90)
      const quality = qs ? t('три качества', 'three qualities') : inLang(STRAT_Q[q])
      shadeStage(ui, c, 0.6)
      ui.win(left, WIN.y, W - 2 * left, WIN.h, {
        title: t('Инвестиционная стратегия: ', 'Investment strategy: ') + quality,
        border: qualityLook(q).col,
        alpha: 1,
      })
      const [price, col] = priceText(run, pick)
      ui.text(price, W / 2, WIN.y + 24, { size: 11, align: 'center', col })
      yurmBenchNote(ui, run, W / 2, WIN.y + 37, width)
      // A finger that means the button below must not take the card.
      const gap = touchKeysShown() ? 16 : 2
      opts.forEach((_, i) => {
        const x = first + (CARD.w + CARD.gap) * i
        drawCard(ui, c, pick, i, x, i === screen.sel)
        // The first tap selects a card and the second takes it. The area stops short of the
        // button, at a height of 204, or 190 with touch keys.
        ui.hit(x, CARD.y, CARD.w, CARD.button - gap, () => (i === screen.sel ? take() : point(i)), { exact: true })
        const label = rolls[i] ? t(`Обновить · ${rolls[i]}`, `Refresh · ${rolls[i]}`) : 'Без обновлений'
        const look = { disabled: !rolls[i], size: 11, spends: true }
        // Refreshes its own card, whichever is selected, and leaves the selection alone.
        ui.button(x + 8, CARD.y + CARD.button, CARD.w - 16, 24, label, () => reroll(i), look)
      })
      ui.hints(
        [
          ['←→', 'Выбор'],
          ['Enter', 'Взять'],
          ['R', t('Обновить', 'Refresh')],
        ],
        W / 2,
        WIN.y + WIN.h - 24,
        { align: 'center' },
      )
    },
    key: (key, code) => {
      // Without options the keys do nothing, which also keeps the remainder below from dividing by
      // zero.
      const count = offer()?.opts.length
      if (!count) return
      // Adding count - 1 steps left without going negative: with three cards, left from 0 gives (0
      // + 2) % 3 = 2.
      if (code === 'KeyR') reroll(screen.sel)
      else if (key === 'left' || key === 'right') point((screen.sel + (key === 'right' ? 1 : count - 1)) % count)
      else if (key === 'ok') take()
    },
  })
  return screen
}
