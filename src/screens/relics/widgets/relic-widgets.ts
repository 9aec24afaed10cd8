// The small parts of every relic screen: a stat's icon, the bar of slots, a relic as a card.
import { type Context, context2d, mkCanvas } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { Cache } from '../../../core/cache.ts'
import { ELEMENTS } from '../../../core/elements.ts'
import { C } from '../../../shell/constants.ts'
import { circlePortrait } from '../../../shell/menu/common.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Relic } from '../../../world/goods.ts'
import { RELIC_CRAFT } from '../../../world/relics/craft-table.ts'
import { box, GOLD_TINT, PICKED, RULE, relicRarity } from './paint.ts'

export interface RelicCardOptions {
  slotBadge?: boolean
  /** The roster key of the wearer. */
  wornBy?: string | null
  /** Picked, as for salvage. */
  selected?: boolean
}

const BAR_H = 22
/**
 * The dark strip with the level at a card's foot. The green tint of a picked card stops above it.
 */
const STRIP_H = 12

/** A grid shows up to fifty cards, and an image is quicker than their gradients. */
const grounds = new Cache<HTMLCanvasElement>(16)

/**
 * The key holds everything the image depends on. Cards of one rarity and size share the canvas, so
 * nothing that belongs to a single relic may be painted on it.
 */
const groundOf = (rarity: number, w: number, h: number): HTMLCanvasElement =>
  grounds.get(`${rarity}|${w}|${h}`, () => {
    const ground = mkCanvas(w, h)
    Gfx.rarityCell(context2d(ground), 0, 0, w, h, rarity)
    return ground
  })

function drawPicked(ui: UI, c: Context, x: number, y: number, w: number, h: number): void {
  box(ui, x, y, w, h - STRIP_H, 'rgba(40, 160, 80, 0.28)')
  c.strokeStyle = C.brassHi
  c.lineWidth = 1.6
  // The inset is half the line width, which keeps the whole outline inside the card.
  c.strokeRect(x + 0.8, y + 0.8, w - 1.6, h - 1.6)
  box(ui, x + 2, y + h - 24, 11, 11, PICKED)
  ui.text('✓', x + 7.5, y + h - 23, { size: 9, bold: true, align: 'center', col: '#181206', shadow: false })
  // Starts above the card's top edge, so a grid must leave some room over its first row.
  Gfx.minusBadge(c, x + w - 10, y - 3, 6)
}

/** A damage bonus shows its element's emblem. */
export function drawRelicStatIcon(c: Context, stat: string, x: number, y: number, size: number, col: string): void {
  // The stat's key without its last letter. It counts as an element only if that letter is P and
  // the rest is a key of `ELEMENTS` itself; other stats ending in P get the plain icon.
  const element = stat.slice(0, -1)
  if (stat.endsWith('P') && Object.hasOwn(ELEMENTS, element)) {
    // The emblem is placed by its middle, the plain icon by its corner, hence the half size added
    // here.
    Gfx.elemIcon(c, element, x + size / 2, y + size / 2, Math.max(4, Math.round(size / 2) - 1))
  } else Gfx.statIcon(c, stat, x, y, size, col)
}

/** Seven tabs between the keys Z and C, 22 high. */
export function drawRelicSlotBar(
  ui: UI,
  c: Context,
  x: number,
  y: number,
  w: number,
  activeSlot: string | undefined,
  onSelect: (slot: string) => void,
  onStep?: (step: number) => void,
): void {
  const tabs = RELIC_CRAFT.slotTabs
  const band = w - 40
  const pitch = Math.floor(band / tabs.length)
  box(ui, x + 20, y, band, BAR_H, 'rgba(8, 10, 28, 0.72)', RULE)
  tabs.forEach(({ key }, i) => {
    const left = x + 20 + i * pitch
    // The last tab takes what rounding leaves over. At `w` 300 the band is 260 and the pitch 37,
    // so six tabs are 37 wide and the last is 38.
    const width = i === tabs.length - 1 ? band - i * pitch : pitch
    // `||` makes an empty slot count as 'all', just like a missing one.
    const active = key === (activeSlot || 'all')
    if (active) {
      box(ui, left + 1, y + 1, width - 2, BAR_H - 2, GOLD_TINT)
      box(ui, left + 4, y + BAR_H - 2, width - 8, 2, C.brassHi)
    }
    Gfx.slotTabIcon(c, key, Math.round(left + (width - 14) / 2), y + 4, active ? C.gold : C.sub)
    ui.hit(left, y, width, BAR_H, () => onSelect(key))
  })
  ui.keycap(x, y + 4, 'Z')
  ui.keycap(x + w - 16, y + 4, 'C')
  // Without `onStep` the keycaps are still seen but can't be clicked. The zones below end before
  // the tabs begin.
  if (!onStep) return
  ui.hit(x - 2, y, 18, BAR_H, () => onStep(-1))
  ui.hit(x + w - 18, y, 18, BAR_H, () => onStep(1))
}

/** The caller adds the click zones. */
export function drawRelicCardCell(
  ui: UI,
  c: Context,
  rel: Relic,
  x: number,
  y: number,
  w: number,
  h: number,
  opts: RelicCardOptions = {},
): void {
  const { game } = ui
  // Sized by the tighter side, with room kept for the strip: a card of 50 by 60 gets art of 42.
  const art = Math.min(w - 8, h - 16)
  c.drawImage(groundOf(relicRarity(rel), w, h), x, y)
  Gfx.itemIcon(c, `relic:${rel.slot}`, Math.round(x + (w - art) / 2), y + 2, art, rel.set)
  if (opts.slotBadge) Gfx.slotBadge(c, rel.slot, x + 2, y + 2)
  if (opts.wornBy && game) circlePortrait(c, lookOf(game.kitOf(opts.wornBy), game), x + w - 17, y + 1, 16, C.brassHi)
  // Both marks use the same corner, so a lock hides the trash mark.
  if (rel.lock) Gfx.lockIcon(c, x + w - 14, y + h - 25, true, { badge: true, r: 6 })
  else if (rel.trash) Gfx.trashIcon(c, x + w - 14, y + h - 25, true, { badge: true, r: 6 })
  box(ui, x, y + h - STRIP_H, w, STRIP_H, 'rgba(6, 8, 20, 0.88)')
  ui.text(`+${rel.lvl}`, x + w / 2, y + h - 10, { size: 9, bold: true, align: 'center', shadow: false })
  // Drawn last, because its tint and badges must lie over the art and the portrait.
  if (opts.selected) drawPicked(ui, c, x, y, w, h)
}
