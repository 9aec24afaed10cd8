// The right side of the coatroom: the outfits as oval cards, what there is to say of the chosen one, a switch and a button.
import { type Context, oval } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { hidreskanOutfitLook } from '../../../art/people/look-of.ts'
import { ell, hgrad, path, rect, vgrad } from '../../../art/shapes.ts'
import { HIDRESKAN_OUTFITS } from '../../../core/content/wardrobe.ts'
import { t } from '../../../core/language.ts'
import { C, HGT } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { TextStyle } from '../../../shell/widgets/text.ts'
import type { Game } from '../../../world/game.ts'
import { domainLock } from '../../relics/domains/widgets.ts'
import { hidreskanOwns, hidreskanState, hidreskanWorn } from './outfits.ts'

/**
 * `x` is the left edge of the wheel area and `cx` the axis on which the sign, the chosen card and
 * the dots are centred.
 */
const PANEL = { x: 372, cx: 500, w: 236 }
const TEXT_X = 388
/**
 * `y` is the centre of the cards, and the triples are width, height and portrait size. With half
 * widths of 45 and 30 and rims of 6 and 2, neighbours need 83 between centres, so a gap of 86 just
 * keeps them apart.
 */
const CARD = { y: 152, big: [90, 120, 72], small: [60, 84, 48], gap: 86 }
const [SHADE, NO_SHADE, BLACK] = ['rgba(6, 8, 26, 0.9)', 'rgba(6, 8, 26, 0)', '#05060e']

/**
 * The contract between the panel and the screen that owns it. The panel reads `sel` and `row`
 * afresh on each draw, sets `row` when something is pressed, and leaves the changes of outfit and
 * switch to the three methods.
 */
export interface Coatroom {
  readonly game: Game
  readonly ids: readonly string[]
  /**
   * An index into `ids`, not an outfit id.
   */
  sel: number
  /** What has the keys: 0 the cards, 1 the switch. */
  row: number
  pick(index: number): void
  wear(): void
  toggleScenes(): void
}

type Standing = 'worn' | 'owned' | 'missing'

/**
 * Worn is tested first because a worn outfit is owned as well and would otherwise read as 'owned'.
 */
const standingOf = (game: Game, id: string): Standing =>
  hidreskanWorn(game) === id ? 'worn' : hidreskanOwns(game, id) ? 'owned' : 'missing'

/**
 * Keyed by Standing, so the card, the sentence under the description and the button cannot
 * disagree about an outfit.
 */
const WORDS = {
  worn: { card: 'Надет', col: C.ok, button: 'Надет', state: 'Хидрескан носит этот костюм.' },
  owned: { card: 'В коллекции', col: C.cream, button: 'Сменить', state: 'Костюм в коллекции.' },
  missing: { card: 'Не получен', col: C.dim, button: 'Не получен', state: 'Костюма пока нет в гардеробной.' },
}

function sign(ui: UI, c: Context): void {
  rect(c, BLACK, 383, 43, 234, 40)
  rect(c, 'rgba(40, 46, 90, 0.95)', 384, 44, 232, 38)
  ui.frameLine(387, 47, 226, 32, 'rgba(242, 220, 154, 0.5)')
  ui.text('Помогите Хидрескан выбрать', PANEL.cx, 49, { align: 'center' })
  ui.text(t('сегодняшний наряд~', "today's outfit~"), PANEL.cx, 64, { align: 'center' })
  rect(c, C.brass, PANEL.cx - 1, 82, 2, 8)
}

/**
 * Draws one oval card and registers its press area. The chosen card stands on the panel's axis and
 * the others are placed by their distance from it in the list.
 */
function card(ui: UI, c: Context, room: Coatroom, index: number): void {
  const id = room.ids[index]
  const chosen = index === room.sel
  const [w, h, face] = chosen ? CARD.big : CARD.small
  // With the second of three cards chosen, the centres fall at 500 - 86 = 414, 500 and 586.
  const cx = PANEL.cx + CARD.gap * (index - room.sel)
  const [left, top] = [cx - w / 2, CARD.y - h / 2]
  const standing = standingOf(room.game, id)
  const [light, dark] = HIDRESKAN_OUTFITS[id].rarity === 5 ? ['#6a4c22', '#24180c'] : ['#4c2c7c', '#1a1034']
  // The calls below go from the largest ellipse to the smallest, each covering the middle of the
  // one before, so that thin rings are left over.
  const rim = (col: string, grow: number): void => ell(c, col, cx, CARD.y, w / 2 + grow, h / 2 + grow)

  c.globalAlpha = chosen ? 1 : 0.7
  if (chosen) rim('rgba(242, 220, 154, 0.35)', 6)
  rim('#1a1208', 2)
  rim(chosen ? C.brassHi : C.brass, 0)
  c.save()
  oval(c, cx, CARD.y, w / 2 - 3, h / 2 - 3)
  // The gradient, portrait, shade and label band are rectangular; the clip cuts them to the oval,
  // inside the rim.
  c.clip()
  vgrad(
    c,
    top,
    top + h,
    [
      [0, light],
      [1, dark],
    ],
    left,
    w,
  )
  Gfx.drawPortraitSoon(c, hidreskanOutfitLook(id), cx - face / 2, top + 0.16 * h, face)
  if (standing === 'missing') {
    rect(c, 'rgba(4, 6, 20, 0.55)', left, top, w, h)
    domainLock(c, cx, CARD.y - 6, C.cream)
  }
  // Starts at 0.72 of the height and is 0.3 high, so it runs slightly past the bottom and the clip
  // trims it, leaving no gap.
  rect(c, 'rgba(8, 8, 24, 0.82)', left, top + 0.72 * h, w, 0.3 * h)
  c.restore()
  const { card: label, col } = WORDS[standing]
  ui.text(label, cx, Math.round(top + 0.75 * h), { size: chosen ? 10 : 8, bold: chosen, align: 'center', col })
  // restore() brings back the alpha as it was at save(), 0.7 on a side card, so it has to be reset
  // here or whatever is drawn next would be faded too.
  c.globalAlpha = 1
  ui.hit(left, top, w, h, () => {
    room.row = 0
    // The first press on a side card brings it to the middle, and a press on the middle card puts
    // the outfit on.
    if (chosen) room.wear()
    else room.pick(index)
  })
}

function description(ui: UI, c: Context, id: string, standing: Standing): void {
  const { name, rarity, text, how } = HIDRESKAN_OUTFITS[id]
  /** Returns the y under it. */
  const paragraph = (words: string, x: number, y: number, most: number, step: number, style: TextStyle): number => {
    // Lines beyond `most` are dropped without an ellipsis, so a longer text in either language
    // loses its end.
    const lines = ui.wrap(words, PANEL.w, style.size, style.bold, style.serif).slice(0, most)
    for (const [i, line] of lines.entries()) ui.text(line, x, y + step * i, style)
    return y + step * lines.length
  }
  // Each paragraph starts from the y returned by the one before. A one-line name gives y = 2 + 230
  // + 17 = 249, the text starts at 273, and eight lines of 12 put its foot at 369.
  const y = 2 + paragraph(name, PANEL.cx, 230, 2, 17, { size: 14, bold: true, serif: true, align: 'center', col: C.gold })
  rect(c, 'rgba(201, 164, 92, 0.5)', TEXT_X, y + 2, PANEL.w, 1)
  ui.text(`${'★'.repeat(rarity)}  ${t('Костюм Хидрескан', 'Hidreskan Outfit')}`, TEXT_X, y + 8, {
    size: 10,
    bold: true,
    col: RARITY[rarity],
  })
  const foot = paragraph(text, TEXT_X, y + 24, 8, 12, { size: 10, col: '#c8d0f0' })
  const { state, col } = WORDS[standing]
  const missing = standing === 'missing'
  // A missing outfit shows how to get it, or the general sentence when it has no `how`. For the
  // other standings `missing && how` is false and the state sentence is used.
  paragraph((missing && how) || state, TEXT_X, foot + 4, 2, 12, { size: 10, bold: true, col: missing ? C.bad : col })
}

function scenesSwitch(ui: UI, c: Context, room: Coatroom): void {
  const [x, y, focused] = [TEXT_X, 410, room.row === 1]
  if (focused) rect(c, 'rgba(242, 220, 154, 0.15)', x - 4, y - 3, 244, 30)
  rect(c, BLACK, x, y, 13, 13)
  ui.frameLine(x, y, 13, 13, focused ? C.brassHi : C.brass)
  // The tick follows the stored switch directly, so it changes on the next draw after toggleScenes
  // without any copy to keep in step.
  if (hidreskanState(room.game).scenes) path(c, C.brassHi, 2, [x + 3, y + 7, x + 6, y + 10, x + 11, y + 3])
  ui.text('Наряд в сюжетных сценах', x + 20, y, { size: 11, bold: focused, col: focused ? C.gold : C.cream })
  ui.text('Ролики и передачи. В Прыжке всегда униформа.', x + 20, y + 14, { size: 9, col: C.dim, within: 220 })
  ui.hit(x - 4, y - 3, 244, 30, () => {
    room.row = 1
    room.toggleScenes()
  })
}

/**
 * Paints the whole right side from the current state of the room: shade, sign, cards, dots,
 * description, switch and button. Nothing is kept between draws; the press areas are registered
 * again along with the picture.
 */
export function drawPanel(ui: UI, c: Context, room: Coatroom): void {
  const { ids, sel } = room
  const standing = standingOf(room.game, ids[sel])
  hgrad(c, 348, 412, 0, HGT, [
    [0, NO_SHADE],
    [1, SHADE],
  ])
  // Takes over at 412, where the gradient reaches full shade, and stretches to the right edge of
  // the visible area, which lies further out in the wide layout.
  rect(c, SHADE, 412, 0, ui.left + ui.vw - 412, HGT)
  sign(ui, c)
  // At either end of the list one neighbour does not exist: with sel 0 the index -1 gives
  // undefined and is skipped.
  for (const index of [sel - 1, sel + 1, sel]) if (ids[index]) card(ui, c, room, index)
  // Math.sign limits a wheel step to one card however large it is. pick ignores an index outside
  // the list, so the ends need no check here.
  ui.wheelZone(PANEL.x, 88, ui.right - PANEL.x, 128, (step) => room.pick(room.sel + Math.sign(step)))
  // Centres the row of dots under the cards: three outfits give x = 486, 500 and 514.
  for (const i of ids.keys())
    ui.diamond(
      PANEL.cx + 14 * (i - (ids.length - 1) / 2),
      220,
      3.5,
      i === sel ? C.brassHi : 'rgba(154, 166, 208, 0.35)',
      '#0a0c20',
    )
  description(ui, c, ids[sel], standing)
  scenesSwitch(ui, c, room)
  // Pressing the button also takes the keys back from the switch, so that Enter acts on the cards
  // afterwards.
  const wear = (): void => {
    room.row = 0
    room.wear()
  }
  // Both a worn and a missing outfit disable the button. Enter and a press on the card still reach
  // room.wear, which answers with a refusal.
  const free = standing === 'owned'
  ui.button(TEXT_X, 444, PANEL.w, 26, WORDS[standing].button, wear, {
    bold: true,
    disabled: !free,
    active: free && room.row === 0,
  })
}
