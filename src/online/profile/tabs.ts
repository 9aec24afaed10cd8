// The three tabs beside a profile card: merits, heroes, collections.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { RARITY } from '../../art/icons/rarity.ts'
import { rect } from '../../art/shapes.ts'
import { ELEMENTS, PATHS } from '../../core/elements.ts'
import { inLang } from '../../core/language.ts'
import { C } from '../../shell/constants.ts'
import { typedText } from '../../shell/typed-text.ts'
import type { UI } from '../../shell/ui.ts'
import { own } from '../presence/texts.ts'
import type { HeroView } from '../presence/views.ts'
import { PLUM } from './card.ts'
import { COLL_ICONS, FIRST_TAB_STOP, type ProfileScreen, type ProfileStop, REC_ICONS } from './stops.ts'

const BOX = 'rgba(0, 0, 0, 0.35)'
const WARM = '#f0d8a0'
const COLD = '#4c5070'
const DONE = '#8fe08a'

/**
 * An id without an icon of its own gets the 'guide' icon, so an unknown row can still be drawn.
 */
const iconOf = (icons: Readonly<Record<string, string>>, id: string): string => own(icons, id) ?? 'guide'
const elementOf = ({ elem }: HeroView) => own(ELEMENTS, elem)

/** Where the portrait stands in a slot, and how large it is. */
const FACE = { big: { narrow: [56, 2], wide: [64, 4] }, small: { narrow: [36, 4], wide: [46, 3] } } as const
/**
 * Text offsets from the top of the dark strip in a big slot: title, level, eidolon. The strip is
 * 100 - 60 = 40 high in the narrow layout and 122 - 72 = 50 in the wide one, and the three lines
 * must fit in it.
 */
const BIG_LINES = { narrow: [2, 15, 27], wide: [4, 19, 33] } as const

/**
 * These frames surround the stops laid out in stops.ts: narrow rows run from 422 to 622 inside 416
 * to 628, wide ones from 394 to 725 inside 384 to 735. A change there calls for one here.
 */
function profilePanel(ui: UI): void {
  if (ui.wide()) ui.win(384, 40, 351, 404, PLUM)
  else ui.win(416, 40, 212, 296, PLUM)
}

/**
 * Paints a slot without making it clickable; profileChars does that afterwards through stopHit. An
 * undefined view gives the empty slot with a plus and ends there.
 */
function profileSlot(ui: UI, c: Context, view: HeroView | undefined, { x, y, w, h }: ProfileStop, big: boolean): void {
  const layout = ui.wide() ? 'wide' : 'narrow'
  const middle = x + w / 2
  if (!view) {
    rect(c, 'rgba(6, 8, 28, 0.75)', x, y, w, h)
    ui.frameLine(x, y, w, h, '#3a4070')
    ui.text('+', middle, y + h / 2 - 9, { size: 16, align: 'center', col: C.dim })
    return
  }
  const { look, rarity, title, lvl, eid } = view
  // The face ends just above the dark strip: 2 + 56 = 58 against 60 in a big narrow slot, 4 + 36 =
  // 40 against 41 in a small one. A larger face would run into the text.
  const [size, top] = FACE[big ? 'big' : 'small'][layout]
  Gfx.rarityCell(c, x, y, w, h, rarity)
  Gfx.drawPortraitSoon(c, look, Math.round(middle - size / 2), y + top, size)
  const mark = ui.wide() ? 5 : 4
  // An element missing from the table still gets its mark, in the neutral colour.
  rect(c, elementOf(view)?.col ?? C.sub, x + 2, y + 2, mark, mark)
  const line = { align: 'center', bold: true } as const
  const level = `Ур. ${lvl}`
  if (big) {
    const foot = y + (ui.wide() ? 72 : 60)
    const [first, second, third] = BIG_LINES[layout]
    rect(c, 'rgba(6, 4, 16, 0.82)', x, foot, w, y + h - foot)
    typedText(ui, title, middle, foot + first, w - 6, { ...line, size: ui.wide() ? 11 : 10 })
    ui.text(level, middle, foot + second, { align: 'center', size: 10, col: C.gold })
    ui.text(`Эйдолон ${eid}`, middle, foot + third, { align: 'center', size: 9, col: C.sub })
  } else if (ui.wide()) {
    rect(c, 'rgba(6, 4, 16, 0.82)', x, y + 50, w, h - 50)
    typedText(ui, title, middle, y + 53, w - 4, { ...line, size: 9 })
    ui.text(level, middle, y + 66, { ...line, size: 9, col: C.gold })
  } else {
    // A small narrow slot is 36 wide and shows the level alone, without the title. The strip fills
    // it to the foot: 41 + 15 = 56.
    rect(c, 'rgba(6, 4, 16, 0.82)', x, y + 41, w, 15)
    ui.text(level, middle, y + 43, { ...line, size: 9, col: C.gold })
  }
}

export function profileRec(ui: UI, c: Context, scr: ProfileScreen): void {
  profilePanel(ui)
  const stops = scr.stops()
  scr.src.merits().forEach(({ id, label, open, value }, i) => {
    // The five card stops come first, so merit 0 belongs to stop 5. Rows and stops are paired by
    // position alone: the merits must come in the order of the REC_ICONS keys, or a row would sit
    // on another's stop.
    const at = FIRST_TAB_STOP + i
    // A list longer than the stops has no place for the surplus rows, and they are left out.
    if (!stops[at]) return
    const { x, y, w, h } = stops[at]
    const icon = iconOf(REC_ICONS, id)
    const tint = open ? WARM : COLD
    rect(c, BOX, x, y, w, h)
    const worth = { bold: true, col: open ? C.gold : C.dim } as const
    if (ui.wide()) {
      Gfx.menuIcon(c, icon, x + 8, y + 10, 22, tint)
      // The value is fitted first, to at most 150, and the label gets the rest: with a value 100
      // wide, 331 - 60 - 100 = 171. The 60 holds the label's indent of 38, the right margin of 10
      // and a gap of 12.
      const shown = ui.fitText(value, 14, 150, true)
      const room = w - 60 - ui.measure(shown, 14, true)
      ui.text(label, x + 38, y + 7, { size: 11, bold: true, col: open ? C.cream : C.sub, within: room })
      ui.text(open ? 'Испытание открыто' : 'Режим закрыт', x + 38, y + 23, { size: 9, col: C.dim })
      ui.text(shown, x + w - 10, y + 13, { ...worth, size: 14, align: 'right' })
    } else {
      Gfx.menuIcon(c, icon, x + 4, y + 8, 20, tint)
      ui.text(label, x + 30, y + 4, { size: 10, col: C.sub, within: w - 36 })
      ui.text(ui.fitText(value, 13, w - 36, true), x + 30, y + 17, { ...worth, size: 13 })
    }
    scr.stopHit(at)
  })
}

export function profileColl(ui: UI, c: Context, scr: ProfileScreen): void {
  profilePanel(ui)
  const stops = scr.stops()
  const wide = ui.wide()
  // The source is asked only while scr.coll is unset. After that each frame reuses the same
  // counts, even if the game's have changed.
  scr.coll ??= scr.src.coll()
  scr.coll.forEach(({ id, label, got, total }, i) => {
    const at = FIRST_TAB_STOP + i
    if (!stops[at]) return
    const { x, y, w, h } = stops[at]
    // An empty collection gives 0 instead of a division by zero, and a surplus can't push the bar
    // past its end.
    const part = total ? Math.min(1, got / total) : 0
    const count = `${got} / ${total}`
    // Without the test for a total above zero, a row of 0 / 0 would take the colour of a finished
    // one.
    const col = total > 0 && got >= total ? DONE : C.gold
    rect(c, BOX, x, y, w, h)
    if (wide) {
      Gfx.menuIcon(c, iconOf(COLL_ICONS, id), x + 8, y + 10, 22, WARM)
      const taken = ui.measure(count, 12, true)
      // This is the right edge of the percentage. It keeps 78 from the row's end so that the
      // figures line up, and moves left only for a count wider than 62: one of 70 needs 86.
      const percentX = x + w - Math.max(78, taken + 16)
      ui.text(label, x + 38, y + 6, { size: 11, bold: true, within: percentX - x - 80 })
      // Rounded down, so 199 of 200 shows 99% and only a full collection shows 100%.
      ui.text(`${Math.floor(part * 100)}%`, percentX, y + 7, { size: 10, align: 'right', col: C.sub })
      ui.text(count, x + w - 10, y + 6, { size: 12, bold: true, align: 'right', col })
      ui.rail(x + 38, y + 26, w - 48, part)
    } else {
      Gfx.menuIcon(c, iconOf(COLL_ICONS, id), x + 4, y + 6, 18, WARM)
      const room = w - 40 - ui.measure(count, 11, true)
      ui.text(label, x + 28, y + 3, { size: 10, within: room })
      ui.text(count, x + w - 6, y + 3, { size: 11, bold: true, align: 'right', col })
      ui.rail(x + 28, y + 20, w - 36, part)
    }
    scr.stopHit(at)
  })
}

export function profileChars(ui: UI, c: Context, scr: ProfileScreen): void {
  const wide = ui.wide()
  profilePanel(ui)
  const [x, w, line] = wide ? [396, 327, 310] : [424, 196, 269]
  const head = { size: 12, bold: true, serif: true, col: C.gold } as const
  ui.text('Витрина', x, 50, head)
  ui.text('Звёздные попутчики', x, wide ? 198 : 183, head)
  // This walks the whole list, card stops included, so i is already the index that stopHit expects
  // and FIRST_TAB_STOP isn't added.
  scr.stops().forEach((stop, i) => {
    const { id } = stop
    if (id !== 'show' && id !== 'comp') return
    profileSlot(ui, c, scr.src.slot(id, stop.i!), stop, id === 'show')
    scr.stopHit(i)
  })
  rect(c, C.brassDk, x, line, w, 1)
  // The space under the line follows the selection: a hero's details, or on the player's own
  // profile a hint for an empty slot. On another player's card an empty slot leaves it blank.
  const view = scr.viewAt(scr.sel)
  if (view) profileHero(ui, c, scr, view, x, line, w)
  else if (scr.src.own && /^(show|comp)$/.test(scr.stops()[scr.sel].id)) {
    const style = { size: wide ? 11 : 10, col: C.dim, within: w }
    ui.text('Свободное место. Enter выбирает героя.', x, line + (wide ? 22 : 9), style)
    if (wide) ui.button(x, line + 48, 156, 26, 'Выбрать героя', () => scr.act?.(), { active: true })
  }
}

/** The selected hero, under the line at `y`. */
function profileHero(ui: UI, c: Context, scr: ProfileScreen, view: HeroView, x: number, y: number, w: number): void {
  const { look, rarity, path, title, lvl, eid } = view
  // A path or element that isn't in the tables is dropped before joining, so no stray dot is left.
  const kind = [own(PATHS, path)?.name, elementOf(view)?.name].filter(Boolean).join(' · ')
  const growth = `${inLang(`Ур. ${lvl}`)} · ${inLang('Эйдолон')} ${eid}`
  if (!ui.wide()) {
    typedText(ui, title, x, y + 9, w, { size: 12, bold: true })
    ui.text(kind, x, y + 25, { size: 10, within: w })
    ui.text(growth, x, y + 39, { size: 10, col: C.sub })
    return
  }
  rect(c, BOX, x, y + 8, w, 114)
  Gfx.rarityCell(c, x + 8, y + 16, 64, 64, rarity)
  Gfx.drawPortraitSoon(c, look, x + 10, y + 18, 60)
  typedText(ui, title, x + 82, y + 16, w - 90, { size: 14, bold: true, serif: true, col: C.gold })
  ui.text('★'.repeat(rarity), x + 82, y + 35, { size: 10, col: RARITY[rarity] })
  ui.text(kind, x + 82, y + 50, { size: 11 })
  ui.text(growth, x + 82, y + 66, { size: 11, col: C.sub })
  // Only a screen that has heroAt and finds a key there gets the two buttons; for the others the
  // details end here.
  const key = scr.heroAt?.(scr.sel)
  if (!key) return
  ui.button(x + 8, y + 88, 148, 26, 'Сменить', () => scr.act?.(), { size: 11 })
  ui.button(x + 166, y + 88, 152, 26, 'К персонажу (V)', () => ui.openChars(key), { size: 11, icon: 'chars' })
}
