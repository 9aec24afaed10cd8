// A foe's states as small signs with their numbers. The words stand on the target's plate and in the details.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { ELEMENTS, type ElementId } from '../../../core/elements.ts'
import { buffName } from '../../../core/language.ts'
import type { UI } from '../../../shell/ui.ts'
import { DOT_ELEM, DOT_NAME } from '../../abilities/dots.ts'
import type { BattleDotType, BattleUnit, FoeMood } from '../../unit.ts'
import { iconOf } from '../details/buff-texts.ts'
import { MOOD_COL, MOOD_NAME } from '../marks.ts'
import { ON_SCREEN, type SignArt } from '../on-screen.ts'
import type { Condition } from './conditions.ts'

export interface Sign {
  /** The whole of it in words. */
  text: string
  /** How much of it there is. */
  n: string
  art: SignArt
  col: string
}

const SIZE = 11
const STEP = 13
const HARM = '#ffb0b0'
const BACK = 'rgba(4, 6, 20, 0.72)'
const MOODS: readonly FoeMood[] = ['eager', 'happy', 'angry', 'scared']

const OWN: Readonly<Record<string, SignArt>> = {
  ПРОБИТ: { stat: 'breakE', col: '#ffffff' },
  'ЗАРЯД!': { stat: 'critD', col: '#ffd040' },
  Вызов: { stat: 'ehr', col: '#ff9ad0' },
  ЛЁД: { elem: 'ice' },
}

const DOTS = Object.keys(DOT_NAME) as BattleDotType[]

/** "Горение×3" is "Горение" and 3. */
const COUNTED = /^(.*?)[\s:×−]*(\d+)?%?$/

const elementOf = (key: string): ElementId | undefined => {
  const [element] = /^[a-z]+/.exec(key) ?? []
  return element && element in ELEMENTS ? (element as ElementId) : undefined
}

function artOf(u: BattleUnit, tag: string, name: string): SignArt {
  const dot = DOTS.find((type) => DOT_NAME[type] === name)
  if (dot) return { elem: DOT_ELEM[dot] }
  if (OWN[name]) return OWN[name]
  for (const { signs } of ON_SCREEN) if (signs?.[name]) return signs[name]
  const buff = u.buffs.find((one) => one.name === tag)
  const stat = buff && iconOf(buff.s)
  if (!stat) return { letter: name.charAt(0) }
  // A weakness to one element has its colour.
  const element = elementOf(buff.s)
  return { stat, col: element && ELEMENTS[element].col }
}

/** One sign for all that look alike, with their number. */
export function gathered(signs: readonly Sign[]): Sign[] {
  const kinds = new Map<string, Sign[]>()
  for (const sign of signs) {
    const { elem, stat, letter } = sign.art
    const kind = [elem, stat, letter, sign.col].join()
    kinds.set(kind, [...(kinds.get(kind) ?? []), sign])
  }
  return [...kinds.values()].map((alike) => (alike.length > 1 ? { ...alike[0], n: `${alike.length}` } : alike[0]))
}

/** The signs of these tags, and of the foe's moods. */
export function signsOf(u: BattleUnit, tags: readonly string[], frozen: boolean): Sign[] {
  const signs = (frozen ? ['ЛЁД', ...tags] : tags).map((tag): Sign => {
    const [, name = tag, n = ''] = COUNTED.exec(tag) ?? []
    const art = artOf(u, tag, name)
    return { text: buffName(tag), n, art, col: art.col ?? HARM }
  })
  for (const mood of MOODS) {
    const points = u.mood[mood]
    if (points > 0) signs.push({ text: `${buffName(MOOD_NAME[mood])} ${points}`, n: `${points}`, art: {}, col: MOOD_COL[mood] })
  }
  return signs
}

/** One sign with its corner at (x, y), 11 by 11. */
export function drawSign(ui: UI, c: Context, { art, col }: Sign, x: number, y: number): void {
  if (art.elem) Gfx.elemIcon(c, art.elem, x + SIZE / 2, y + SIZE / 2, SIZE / 2)
  else if (art.stat) Gfx.statIcon(c, art.stat, x, y, SIZE, col)
  else if (art.letter) ui.text(art.letter, x + SIZE / 2, y, { size: 10, bold: true, align: 'center', col })
  else drawMood(c, x, y, col)
}

/** A face: the foe listens. */
function drawMood(c: Context, x: number, y: number, col: string): void {
  c.fillStyle = col
  c.fillRect(x + 2, y + 1, 7, 9)
  c.fillRect(x + 1, y + 2, 9, 7)
  c.fillStyle = '#1a1020'
  c.fillRect(x + 3, y + 4, 1, 2)
  c.fillRect(x + 7, y + 4, 1, 2)
  c.fillRect(x + 4, y + 7, 3, 1)
}

/** So many signs can be read with their numbers; of more, only what they are. The plate of who is aimed at tells it all. */
const COUNTABLE = 2
const MOST = 4

const widthOf = (ui: UI, { n }: Sign, counted: boolean): number =>
  counted && n ? SIZE + 1 + Math.ceil(ui.measure(n, 9, true)) + 2 : STEP

/** As many signs as there is room for, around `middle`; the rest is counted. */
export function signRow(ui: UI, c: Context, condition: Condition, middle: number, y: number, room: number): void {
  condition.kinds ??= gathered(condition.signs)
  const signs = condition.kinds
  const counted = signs.length <= COUNTABLE
  if (condition.row?.room !== room) {
    let [w, count] = [0, 0]
    const least = signs.length > 1 ? 16 : 0
    for (const sign of signs) {
      const more = widthOf(ui, sign, counted)
      if (count === MOST || (count && w + more > room - (count < signs.length - 1 ? least : 0))) break
      w += more
      count++
    }
    condition.row = { room, count, w: count < signs.length ? w + least : w }
  }
  const { count, w } = condition.row
  let x = Math.round(middle - w / 2)
  c.fillStyle = BACK
  c.fillRect(x - 2, y - 1, w + 3, SIZE + 2)
  for (let i = 0; i < count; i++) {
    const sign = signs[i]
    drawSign(ui, c, sign, x, y)
    if (counted && sign.n) ui.text(sign.n, x + SIZE + 1, y + 1, { size: 9, bold: true })
    x += widthOf(ui, sign, counted)
  }
  if (count < signs.length) ui.text(`+${signs.length - count}`, x + 1, y + 1, { size: 9, bold: true, col: HARM })
}
