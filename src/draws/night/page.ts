// The page of the night channel: the featured star on a tarot card, the rules beside it, and the cards to pick from.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { RARITY } from '../../art/icons/rarity.ts'
import { ell, rect, vgrad } from '../../art/shapes.ts'
import { BANNERS, type BannerStar } from '../../core/content/banners.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { PATHS } from '../../core/elements.ts'
import { inLang, t } from '../../core/language.ts'
import { percent } from '../../core/trace-texts.ts'
import { C } from '../../shell/constants.ts'
import { still } from '../../shell/still.ts'
import type { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import { isWide, medallion, portrait, standHero, titleLines, titleSize, within } from '../pages/kit.ts'
import { type BannerBox, type Choose, FAMILIES } from '../screen/families.ts'
import { type Odds, oddsOf, quoted } from '../screen/terms.ts'
import { arcanaName } from './arcana.ts'
import { CARD_CREAM, DEEP_BLUE, HIGHLIGHT_BLUE } from './colours.ts'
import { mefaiquaContract } from './contract.ts'
import { drawCalendar, drawGuarantee } from './forecast.ts'
import { contractSigned } from './keys.ts'
import { tarotCard } from './tarot.ts'
import { drawTown } from './town.ts'

/**
 * Offsets are measured from the left edge of the banner: `card` is the middle of the big card and
 * `column` the start of the texts. Two tabs and their gap must fit in `columnW`; here 68 + 4 + 68
 * = 140 of 170.
 */
const NARROW = { card: 250, calendar: 118, column: 340, columnW: 170, tab: 68, disc: 42 }
const WIDE = { card: 316, calendar: 156, column: 426, columnW: 304, tab: 88, disc: 56 }
const CARD = { w: 132, h: 214, top: 30 }
/**
 * The ids are banner ids: they are compared with `ban` and handed to `chan` on a click.
 */
const TABS = [
  ['mid', 'Канал'],
  ['comp', 'Гразмуль'],
] as const
const NAME_GOLD = '#ffd890'
const CARD_SKY = [
  [0, '#2a3a9a'],
  [1, DEEP_BLUE],
] as const

/**
 * Put together anew by `midnightBanner` on each call and passed to the painters, so that they
 * agree on layout and odds.
 */
interface Page {
  box: BannerBox
  at: typeof NARROW
  ban: string
  hero: string
  star: BannerStar
  odds: Odds
  /** The featured five-star as a sentence names it. */
  prize: string
}

/**
 * A cone is painted inside the card's window, and the function ends there. For a hero the window
 * holds just a sky, and the figure stands in front of the card on its own shadow, so the card has
 * to be drawn first.
 */
function drawFeatured(ui: UI, c: Context, { box, at, hero, star: { cone, arcana = 0 } }: Page): void {
  const middle = box.bx + at.card
  const [left, top] = [middle - CARD.w / 2, box.by + CARD.top]
  const bottom = box.by + box.bh
  // The opacity of the glow swings between 0.12 and 0.24.
  rect(c, `rgba(58, 90, 224, ${(0.18 + 0.06 * Math.sin(2 * ui.t)).toFixed(3)})`, left - 8, top - 8, CARD.w + 16, CARD.h + 16)
  tarotCard(ui, c, left, top, CARD.w, CARD.h, arcana, {
    on: true,
    draw: (bx, by, bw, bh) =>
      cone
        ? Gfx.drawConeCard(c, cone, bx + 6, by + 2, bw - 12, Math.round(bh - 4), { info: false })
        : vgrad(c, by, by + bh, CARD_SKY, bx, bw),
  })
  if (cone) return
  ell(c, 'rgba(0, 0, 0, 0.4)', middle, bottom - 14, 46, 8)
  standHero(ui, c, hero, middle, bottom - 12, 2.2)
}

/**
 * Gives two paragraphs, the chances and then the limits. The wording of the first depends on
 * whether the star has a cone, because the outcome of a miss is told differently.
 */
function rulesOf({ star, odds: { five, four, pity5, pity4 }, prize }: Page): string[] {
  const [share5, share4] = [percent(five), percent(four)]
  const chances = star.cone
    ? t(
        `5★: ${share5} на ${prize}, промах даёт гарант. 4★: ${share4} на эти три конуса.`,
        `5★: ${share5} for ${prize}, a miss guarantees the next. 4★: ${share4} for these three cones.`,
      )
    : t(
        `5★: ${share5} на ${prize}, иначе 5★ стандарта и гарант. 4★: ${share4} на Беплар, Плугрис и Трегегли.`,
        `5★: ${share5} for ${prize}, else a standard 5★ and a guarantee. 4★: ${share4} for Beplar, Plugris and Tregegli.`,
      )
  return [chances, t(`5★ за ${pity5}, 4★ за ${pity4} прыжков.`, `5★ in ${pity5}, 4★ in ${pity4} warps.`)]
}

/**
 * This runs through `still` under a key of banner and hero, so it draws with the context `g` it is
 * given. What moves or takes clicks belongs in `drawColumn` instead.
 */
function paintColumn(ui: UI, g: Context, page: Page, { bx, by, bw, bh }: BannerBox): void {
  const { at, ban, hero, star } = page
  const [x, w, top] = [bx + 8, at.columnW, page.box.by]
  rect(g, 'rgba(4, 6, 26, 0.85)', bx, by, bw, bh)
  TABS.forEach(([id, label], i) => {
    // `drawColumn` repeats this step of `at.tab + 4` for its hit areas, so both must change
    // together. In the narrow layout the second tab starts 72 to the right of the first.
    const [left, on] = [x + i * (at.tab + 4), id === ban]
    rect(g, on ? HIGHLIGHT_BLUE : 'rgba(20, 24, 60, 0.85)', left, top + 12, at.tab, 16)
    ui.text(label, left + at.tab / 2, top + 15, { size: 9, bold: on, align: 'center', col: on ? '#fff' : C.sub, shadow: false })
  })
  const lines = titleLines(star.title)
  const size = titleSize(ui, lines, w, 22, 11)
  lines.forEach((line, i) => {
    ui.text(line, x, top + 36 + i * (size + 4), { size, bold: true, serif: true, col: CARD_CREAM })
  })
  // `fullName` falls back to the short name for a hero without one.
  const { name, fullName = name, elem, path } = CHARS[hero]
  const stars = { size: 9, col: RARITY[5] }
  if (star.cone) {
    ui.text(`★★★★★ · ${PATHS[CONES[star.cone].path].name}`, x, top + 92, stars)
    ui.text(inLang('Подпись: ') + name, x, top + 105, { size: 10, bold: true, col: NAME_GOLD })
  } else {
    Gfx.elemIcon(g, elem, x + 6, top + 98, 6)
    // The name starts 16 further right to clear the element icon, so its width is cut by the same
    // 16.
    ui.text(ui.fitText(fullName, 12, w - 16, true), x + 16, top + 92, { bold: true, col: NAME_GOLD })
    ui.text(`★★★★★ · ${PATHS[path].name} · ${arcanaName(star.arcana ?? 0)}`, x, top + 106, {
      ...stars,
      within: w + 6,
      stop: true,
    })
  }
  // The rules begin below the four-star medallions, which `drawColumn` places at 142. `paragraph`
  // returns the height at which the next one starts, so a longer first rule pushes the second
  // down.
  let y = top + 166
  for (const rule of rulesOf(page)) y = paragraph(ui, rule, x, y, w, 99, { size: 9, step: 11 })
}

/**
 * The column is painted first, then the tabs get their hit areas and the medallions go on top.
 * Each hit area is 24 high around a tab of 16, which leaves 4 to spare above and below.
 */
function drawColumn(ui: UI, c: Context, page: Page, chan: Choose): void {
  const { box, at, ban, hero, star } = page
  const x = box.bx + at.column
  const column = { bx: x - 8, by: box.by + 8, bw: at.columnW + 16, bh: box.bh - 16 }
  still(ui, c, `night ${ban} ${hero}`, column, (g) => paintColumn(ui, g, page, column))
  TABS.forEach(([id], i) => {
    ui.hit(x + i * (at.tab + 4), box.by + 8, at.tab, 24, () => chan(id))
  })
  star.four.forEach((pick, i) => {
    medallion(ui, c, pick, x + 16 + i * at.disc, box.by + 142, '#1a2250')
  })
}

/**
 * The cards stand along the right edge in the order of the banner's `stars`, 90 apart with a
 * height of 78, so 12 stay free between them. The chosen one sits 6 further left and is lit; the
 * others get a dark veil. A click passes the id of the star to `pick`.
 */
function drawPicker(ui: UI, c: Context, { box, ban, hero }: Page, pick: Choose): void {
  Object.entries(BANNERS[ban].stars ?? {}).forEach(([id, { cone, arcana = 0 }], i) => {
    const on = id === hero
    const [left, top] = [box.bx + box.bw - (on ? 60 : 54), box.by + 14 + 90 * i]
    tarotCard(ui, c, left, top, 44, 78, arcana, {
      on,
      draw(x, y, w, h) {
        if (cone) return Gfx.drawConeCard(c, cone, x + 2, y, w - 4, Math.round(h), { info: false })
        rect(c, DEEP_BLUE, x, y, w, h)
        // The portrait is a square as wide as the window and is centred in its height. On this
        // card the window is 36 by 47.2, which leaves 5.6 above and below.
        portrait(ui, c, id, x, y + (h - w) / 2, w)
      },
    })
    if (!on) rect(c, 'rgba(4, 6, 26, 0.45)', left, top, 44, 78)
    ui.hit(left, top, 44, 78, () => pick(id))
  })
}

/**
 * Nothing is drawn without a game, or when the banner has no such star. The town and the featured
 * star come first, then the calendar, the column and the picker over them. The contract comes
 * last, so until it is signed it lies on top of the page.
 */
function midnightBanner(
  ui: UI,
  c: Context,
  bx: number,
  by: number,
  bw: number,
  bh: number,
  ban: string,
  hero: string,
  pick: Choose,
  chan: Choose,
): void {
  const { game } = ui
  const star = BANNERS[ban].stars?.[hero]
  if (!game || !star) return
  const box = { bx, by, bw, bh }
  const at = isWide(box) ? WIDE : NARROW
  const odds = oddsOf(game, ban)
  const prize = star.cone ? quoted(CONES[star.cone].name) : CHARS[hero].name
  const page = { box, at, ban, hero, star, odds, prize }
  within(c, box, () => {
    // The fog is the share of the limit already used: a full count left gives 0, and a quarter
    // left gives 0.75.
    drawTown(ui, c, box, 1 - odds.left5 / odds.pity5)
    drawFeatured(ui, c, page)
  })
  drawCalendar(ui, c, bx + 16, by + 14, at.calendar, odds)
  drawGuarantee(ui, c, bx + 16, by + 14, at.calendar, odds, prize)
  drawColumn(ui, c, page, chan)
  drawPicker(ui, c, page, pick)
  if (!contractSigned(game)) mefaiquaContract(ui, c, bx, by, bw, bh)
}

// The assignment runs on import and hooks the page into the draw screen. What the screen calls
// `star` is the id that arrives as `hero`, while `star` inside `midnightBanner` is the record
// found under it.
FAMILIES.mid.page = (ui, c, { bx, by, bw, bh }, { ban, star, pick, chan }) =>
  midnightBanner(ui, c, bx, by, bw, bh, ban, star, pick, chan)
