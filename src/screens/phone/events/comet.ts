// The comet's page: seven gift cards under a night sky.
import { type Context, clipped } from '../../../art/canvas.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { glow, poly, rect, vgrad } from '../../../art/shapes.ts'
import { COMET_GIFT } from '../../../core/content/rewards.ts'
import { extend } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { moving } from '../../../shell/kept-page.ts'
import { UI } from '../../../shell/ui.ts'
import { cometAllGot, cometOpen, cometOpensAt, cometRenewAt, cometTick } from '../../../world/events/comet.ts'
import type { Game } from '../../../world/game.ts'
import { clockText, waitText } from './formats.ts'
import { rewardCell, stamp } from './rewards.ts'
import { eventBox } from './screen.ts'
import { type Box, scatterStars } from './sky.ts'
import { cometOpenText } from './standing-tabs.ts'
import type { EventsScreen } from './tabs.ts'

/**
 * Adds cometPage to UI: a night band with the comet, a grid of small cards, one large card for the
 * last gift, and lines of text below. cometTick runs before anything is drawn; after it, cards and
 * texts read claims, open gifts and times from the game. The page holds no state of its own: the
 * selected card is the screen's pick, and clicks go back to the screen as select or claim.
 */
const CIRCLE = 'Круг: 7 часов подарков и 5 часов перерыва'
const NOTES = [
  'Подарки не сгорают: новый круг начнётся через 5 ч после последнего.',
  'Особые пропуски принимают прыжки события: герои и их световые конусы.',
]
/**
 * large is the last card's distance from the page's left edge and must clear the three columns.
 * Narrow: 12 + 3 * 88 + 2 * 8 = 292 against 300. Wide: 14 + 3 * 132 + 2 * 10 = 430 against 436.
 */
const GRID = {
  narrow: { inset: 12, w: 88, gap: 8, large: 300, cell: 44, largeCell: 76 },
  wide: { inset: 14, w: 132, gap: 10, large: 436, cell: 48, largeCell: 84 },
}
const [CARD_H, ROW_GAP] = [114, 8]
/**
 * Both the index of the large card and the number of small ones, as the loop over those stops
 * before it.
 */
const LARGE = COMET_GIFT.length - 1
const READY = { top: '#3e3264', bottom: '#1e1838', strip: 'rgba(242, 220, 154, 0.2)', border: C.brass, hour: C.gold }
/**
 * Claimed cards use this look as well, because the choice depends only on whether a gift can be
 * taken now.
 */
const WAITING = { top: '#1c2048', bottom: '#0c0f28', strip: 'rgba(255, 255, 255, 0.06)', border: '#3a4070', hour: C.cream }
/** The plumes of the tail: how far left and down each ends, its half width there, and its light at the head. */
const PLUMES = [
  [190, 74, 20, 'rgba(170, 150, 255, 0.35)'],
  [170, 56, 9, 'rgba(190, 220, 255, 0.55)'],
  [120, 44, 2.5, 'rgba(255, 250, 230, 0.9)'],
] as const

function drawComet(c: Context, x: number, y: number): void {
  // The widest and faintest plume is drawn first, so the narrow bright one ends up on top.
  for (const [left, down, half, light] of PLUMES) {
    const fade = c.createLinearGradient(x, y, x - left, y + down)
    fade.addColorStop(0, light)
    fade.addColorStop(1, 'rgba(170, 170, 255, 0)')
    c.fillStyle = fade
    c.beginPath()
    c.moveTo(x - 1, y - 4)
    // Shifting the two end points by a third of half in opposite directions sets the end about
    // square to the slanting tail.
    c.lineTo(x - left - half / 3, y + down - half)
    c.lineTo(x - left + half / 3, y + down + half)
    c.lineTo(x + 2, y + 4)
    c.fill()
  }
  glow(c, x, y, 22, '#fff0c8', 0.85)
}

function drawCometStar(c: Context, x: number, y: number, time: number): void {
  // The points reach from 7.5 to 10.5 while the waist stays at 2, so the star twinkles without
  // growing thicker.
  const [r, waist] = [9 + 1.5 * Math.sin(3 * time), 2]
  poly(c, '#fff', [
    x,
    y - r,
    x + waist,
    y - waist,
    x + r,
    y,
    x + waist,
    y + waist,
    x,
    y + r,
    x - waist,
    y + waist,
    x - r,
    y,
    x - waist,
    y - waist,
  ])
}

function drawBand(ui: UI, c: Context, band: Box, wide: boolean): void {
  const { x, y, w, h } = band
  const night = c.createLinearGradient(x, y, x + w, y + h)
  night.addColorStop(0, '#070a24')
  night.addColorStop(0.6, '#1a1848')
  night.addColorStop(1, '#3a2458')
  c.fillStyle = night
  c.fillRect(x, y, w, h)
  scatterStars(c, band, wide ? 64 : 46, 0.9)
  const head = x + w - (wide ? 86 : 70)
  // The clip is needed because the widest plume reaches 30 + 74 + 20 = 124 below the band's top,
  // and the band is 94 high.
  clipped(c, band, () => drawComet(c, head, y + 30))
  // The star changes with ui.t, so it is handed to moving, apart from the still drawing around it.
  moving(() => drawCometStar(c, head, y + 30, ui.t))
  rect(c, C.brass, x, y + h, w, 1)
  ui.text('Подарок кометы', x + 14, y + 10, { size: 24, bold: true, serif: true, col: '#fff4d8' })
  // The pill follows the measured text, with 8 free at either side: it starts at x + 14 and the
  // text at x + 22. The dark box under it shows as an outline of 1.
  const pill = Math.ceil(ui.measure(CIRCLE, 10, true)) + 16
  rect(c, '#1a1208', x + 13, y + 44, pill + 2, 20)
  vgrad(
    c,
    y + 45,
    y + 63,
    [
      [0, '#f6e0a0'],
      [1, '#d8aa50'],
    ],
    x + 14,
    pill,
  )
  ui.text(CIRCLE, x + 22, y + 48, { size: 10, bold: true, col: '#2a1a08', shadow: false })
  ui.text('Каждый час открывается следующий подарок.', x + 14, y + 72, { size: 11, col: '#d8d4f4' })
}

function roundText(game: Game): string {
  const open = cometOpen(game)
  const until = (time: number): string => clockText(time - game.now())
  // All claimed is tested before all open, since both can be true at once and the second text asks
  // the player to collect what is left.
  if (cometAllGot(game))
    return `${t('Всё получено. Новый круг через ', 'All claimed. A new round in ')}${until(cometRenewAt(game))}.`
  if (open === COMET_GIFT.length) return 'Все подарки открыты: заберите оставшиеся.'
  // Fewer gifts than the full number are open here, so open is also the index of the next one:
  // with 3 open, index 3 is the fourth gift.
  return `${t('Следующий подарок через ', 'The next gift in ')}${until(cometOpensAt(game, open))}.`
}

function cometCard(ui: UI, c: Context, scr: EventsScreen, i: number, { x, y, w, h }: Box): void {
  const { game } = scr
  const claimed = game.state.comet.got[i]
  // A claimed gift is never ready, even though its hour is open.
  const [ready, selected, large] = [!claimed && i < cometOpen(game), scr.pick === i, i === LARGE]
  const look = ready ? READY : WAITING
  const grid = ui.wide() ? GRID.wide : GRID.narrow
  // foot leaves room for the button: 22 high, it ends 6 above the card's bottom.
  const [middle, cell, foot] = [x + w / 2, large ? grid.largeCell : grid.cell, y + h - 28]
  const cellY = large ? y + 68 : y + 24
  rect(c, '#000', x - 1, y - 1, w + 2, h + 2)
  vgrad(
    c,
    y,
    y + h,
    [
      [0, look.top],
      [1, look.bottom],
    ],
    x,
    w,
  )
  c.fillStyle = ui.dither() ?? 'transparent'
  c.fillRect(x, y, w, h)
  // The large card glows even before its hour, only fainter; small cards glow just while they are
  // ready.
  if (large || ready) clipped(c, { x, y, w, h }, () => glow(c, middle, cellY + cell / 2, cell, RARITY[5], ready ? 0.5 : 0.3))
  rect(c, look.strip, x, y, w, 20)
  ui.text(t('Час ', 'Hour ') + (i + 1), middle, y + 4, { bold: true, serif: true, align: 'center', col: look.hour })
  rewardCell(ui, c, 'spass', COMET_GIFT[i], middle - cell / 2, cellY, cell)
  ui.text('★★★★★', middle, cellY + cell + 3, { size: 8, align: 'center', col: RARITY[5] })
  // The area for selecting ends 30 above the bottom, so it doesn't overlap the claim button, which
  // starts at 28.
  ui.hit(x, y, w, h - 30, () => scr.select(i))
  if (claimed) {
    // The veil dims everything drawn so far. The stamp and the frame come after it and keep their
    // full colour.
    rect(c, 'rgba(4, 6, 20, 0.55)', x, y, w, h)
    stamp(ui, middle, foot + 9, 'Получено')
  } else if (ready) ui.button(x + 6, foot, w - 12, 22, 'Получить', () => scr.claim(i), { size: 11, bold: true, active: selected })
  else ui.text(waitText(cometOpensAt(game, i) - game.now()), middle, foot + 5, { size: 11, align: 'center', col: C.sub })
  ui.frameLine(x, y, w, h, selected ? C.brassHi : look.border)
  // A second line inside the first makes the selected frame twice as thick.
  if (selected) ui.frameLine(x + 1, y + 1, w - 2, h - 2, C.brassHi)
}

const comet = extend(UI, {
  cometPage(c: Context, scr: EventsScreen): void {
    const { game } = scr
    const { px, py, pw, wide } = eventBox(this)
    const { inset, w, gap, large } = wide ? GRID.wide : GRID.narrow
    const [left, top, h] = [px + inset, py + 108, 2 * CARD_H + ROW_GAP]
    // Must stay ahead of the drawing, so that cards and texts all read the state as it is after
    // the tick.
    cometTick(game)
    drawBand(this, c, { x: px + 4, y: py + 4, w: pw - 8, h: 94 }, wide)
    for (let i = 0; i < LARGE; i++) {
      // For example, card 4 is in column 1 of row 1: in the wide layout 142 right of left and 122
      // below top.
      cometCard(this, c, scr, i, { x: left + (i % 3) * (w + gap), y: top + Math.floor(i / 3) * (CARD_H + ROW_GAP), w, h: CARD_H })
    }
    // The card takes the width that remains, less the same inset as on the left, and is as high as
    // both rows with their gap: 236.
    cometCard(this, c, scr, LARGE, { x: px + large, y: top, w: pw - large - inset, h })
    const [opened, y] = [cometOpenText(game), top + h + 9]
    this.text(opened, left, y, { bold: true, col: C.gold })
    // The second text begins 12 after the first one's measured end, so the measure has to use the
    // size and weight in which the first is drawn.
    this.text(roundText(game), left + this.measure(opened, 12, true) + 12, y + 1, {
      size: 11,
      col: cometAllGot(game) ? C.ok : C.cream,
    })
    NOTES.forEach((note, i) => {
      this.text(note, left, y + 21 + 14 * i, { size: 10, col: C.sub, within: pw - 2 * inset })
    })
  },
})

type Comet = typeof comet
declare module '../../../shell/ui.ts' {
  // Merging the interface only informs the type checker; the method itself comes from extend
  // above.
  interface UI extends Comet {}
}
