// What is known of a foe, as the catalog shows it.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import type { ElementId } from '../../../core/elements.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { W } from '../../../shell/constants.ts'
import { moving } from '../../../shell/kept-page.ts'
import type { UI } from '../../../shell/ui.ts'
import { inStandard } from '../../../shell/widgets/text.ts'
import { rangeDossier } from '../dossier.ts'
import { isFoe, nameOf, tierOf } from '../foes.ts'
import type { RangeDossier } from '../types.ts'
import { RANGE, TIER_COL } from './palette.ts'
import { box, foeReady, toughText } from './parts.ts'

const BOX = { x: 0, y: 240, w: W, h: 208 }
const [X, ROOM] = [134, 494]
const RIGHT = X + ROOM
const LINE = { y: 310, h: 13, most: 10 }
const SPRITE = 120
const TIER_NAME = { boss: 'БОСС', elite: 'ЭЛИТА', normal: 'ОБЫЧНЫЙ' } as const

/** A label and emblems behind it; returns the x after them. */
function drawElements(ui: UI, c: Context, label: string, list: readonly ElementId[], x: number, col: string): number {
  ui.text(label, x, 290, { size: 11, bold: true, col })
  const from = x + ui.measure(label, 11, true) + 10
  list.forEach((elem, i) => {
    Gfx.elemIcon(c, elem, from + 16 * i, 297, 6.5)
  })
  return from + 16 * list.length + 8
}

/** Skills, then the order they come in, then what is odd about the foe. Skills that find no room are counted. */
function linesOf(ui: UI, { skills, order, notes }: RangeDossier): (readonly [text: string, col: string])[] {
  const turns = order ? ui.wrap(order, ROOM, 11).slice(0, 2) : []
  const room = Math.max(1, LINE.most - notes.length - turns.length)
  const rest = skills.length - room
  const shown = skills.slice(0, room)
  if (rest > 0) {
    const more = t(` (и ещё ${rest})`, ` (and ${rest} more)`)
    shown[room - 1] = ui.fitText(shown[room - 1], 11, ROOM - ui.measure(more, 11)) + more
  }
  return [
    ...shown.map((text) => [text, RANGE.light] as const),
    ...turns.map((text) => [text, RANGE.number] as const),
    ...notes.map((text) => [text, RANGE.changed] as const),
  ]
}

export function rangeDossierDraw(ui: UI, c: Context, id: string, lvl: number): void {
  if (!isFoe(id)) return
  const foe = ENEMIES[id]
  const tier = tierOf(foe)
  const facts = rangeDossier(ui.game!, id, lvl)
  const { hp, atk, def, spd, tough, res, origin, known, contact } = facts
  box(ui, BOX)
  foeReady(id, SPRITE)
  moving(() => {
    if (foeReady(id, SPRITE)) Gfx.drawEnemy(c, foe, 66, 404, SPRITE, { t: ui.t })
  })
  const tag = { size: 11, bold: true, align: 'right', col: TIER_COL[tier] } as const
  ui.text(TIER_NAME[tier], RIGHT, 246, tag)
  const room = ROOM - 10 - ui.measure(TIER_NAME[tier], 11, true)
  ui.text(ui.fitText(nameOf(foe), 14, room, true), X, 244, { size: 14, bold: true, col: RANGE.light })
  const met = known ? origin : `${origin} · ${inLang('нет в Банке данных')}`
  ui.text(met, X, 262, { size: 11, col: RANGE.dim, within: ROOM, stop: true })
  const numbers = t(
    `На ${lvl} ур.:  HP ${fmt(hp)}   АТК ${atk}   ЗАЩ ${def}   СКР ${spd}   СТК ${toughText(tough)}   Сопр. ${res}%`,
    `At Lv. ${lvl}:  HP ${fmt(hp)}   ATK ${atk}   DEF ${def}   SPD ${spd}   TGH ${toughText(tough)}   Res. ${res}%`,
  )
  ui.text(numbers, X, 276, { size: 11, bold: true, col: RANGE.number, within: ROOM, stop: true })
  const x = drawElements(ui, c, 'Слабости', foe.weak, X, RANGE.weak)
  if (foe.resist.length) drawElements(ui, c, 'Сопротивления', foe.resist, x, RANGE.resist)
  ui.text(contact ? 'Контакт можно' : 'Контакт нельзя', RIGHT, 290, { size: 11, align: 'right', col: RANGE.dim })
  inStandard(() => linesOf(ui, facts)).forEach(([text, col], i) => {
    ui.text(text, X, LINE.y + LINE.h * i, { size: 11, col, within: ROOM, stop: true })
  })
}
