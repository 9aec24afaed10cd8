// Films: what a cut-scene is made of, the table of them, and the two commonest shots of people who talk.
import { dark, light } from '../art/colours.ts'
import { BAR, eOut, LH, LW, lerp, sm } from '../art/numbers.ts'
import type { Look } from '../art/people/look.ts'
import { paletteOf } from '../art/people/palette.ts'
import { sleevesOf } from '../art/people/sleeves.ts'
import { ell, poly } from '../art/shapes.ts'
import type { BackdropOptions } from './backdrops.ts'
import { arm } from './kit/people.ts'
import type { CineStage, Who } from './stage.ts'

/** Paints the whole stage for its moment. */
export type ShotPainter = (S: CineStage) => void

export interface Shot {
  /** Seconds. */
  readonly d: number
  readonly draw: ShotPainter
  /** Subtitles by time: speaker, "|" and text. Each shows until the next. */
  readonly sub?: readonly (readonly [time: number, line: string])[]
  readonly sfx?: readonly (readonly [time: number, sound: string])[]
  /** The colour that flashes as the shot begins; never on the first. */
  readonly fadeIn?: string
  /** False turns the flash off. */
  readonly cut?: boolean
}

export interface CineDef {
  readonly music?: string
  /** The film's music plays on after it. */
  readonly keepMusic?: boolean
  readonly shots: readonly Shot[]
}

/** The cut-scenes by id; story files add theirs. */
export const CINES: Record<string, CineDef> = {}

/** Where portraits stand, a little inside the lower band. */
const FOOT = LH - BAR + 6

export interface CloseupOptions {
  readonly bgo?: BackdropOptions
  /** How much the backdrop is darkened; 0.25 when absent. */
  readonly dim?: number
  /** Drawn behind the portrait, and over everything. */
  readonly under?: ShotPainter
  readonly fx?: ShotPainter
  /** How much the portrait grows over the shot; to 1.05 times when absent. */
  readonly push?: number
  readonly size?: number
  readonly x?: number
  readonly side?: 'l' | 'r'
  /** Pixels a second to the right. */
  readonly drift?: number
  readonly v?: Look
  readonly flip?: boolean
  readonly tint?: string
  readonly ta?: number
  /** Whoever they speak to: a dark head and shoulder in front, on the free side or at the viewer's right. */
  readonly listener?: Who
  /** Paints a thing with its grip at the origin: a hand holds it up beside the face, or low before the chest. */
  readonly holds?: ShotPainter
  readonly low?: boolean
}

/** Somebody's back, out of focus: it is painted small. */
function listens(S: CineStage, who: Who, left: boolean): void {
  const { g } = S
  g.save()
  g.imageSmoothingEnabled = true
  const x = left ? 34 : LW - 34
  S.fig(who, x, 520, { k: 2, s: 2.4, grows: true, behind: true, flip: left, tint: '#0a0814', ta: 0.55 })
  g.restore()
}

/** An arm bent beside the chest, from the portrait's edge; its fist closes over the thing. */
function handWith(S: CineStage, look: Look, x: number, y: number, w: number, side: -1 | 1, thing: ShotPainter): void {
  const { g } = S
  const tones = paletteOf(look)
  // A portrait's waistcoat covers the shoulders.
  const sleeve = look.coat === 'vest' ? tones.top : sleevesOf(look, tones)[side < 0 ? 0 : 1]
  g.save()
  g.translate(x, y)
  thing(S)
  g.restore()
  const hand = tones.gloves ?? tones.skin
  // The upper arm is in the shade of the forearm that lies over it.
  const [elbowX, elbowY] = [x + 1.1 * side * w, -0.8 * w]
  const upper = [x - 1.3 * side * w, -1.5 * w, x - 1.3 * side * w, 0, elbowX, elbowY + 0.6 * w, elbowX, elbowY - 0.5 * w]
  poly(g, dark(sleeve, 0.4), upper)
  poly(
    g,
    dark(sleeve, 0.16),
    upper.map((at, i) => (i % 2 ? at + (i % 4 === 1 ? 1 : -1) : at)),
  )
  arm(g, [elbowX, elbowY, x + 0.1 * side * w, y + 0.7 * w], 0.9 * w, [sleeve, dark(sleeve, 0.25), hand])
  const edge = dark(hand, 0.45)
  for (let finger = 3; finger >= 0; finger--) {
    const at = y + (0.27 * finger - 0.4) * w
    ell(g, edge, x, at, 0.46 * w + 1, 0.17 * w + 1)
    ell(g, light(hand, 0.12 - 0.05 * finger), x, at, 0.46 * w, 0.17 * w)
  }
  ell(g, edge, x - 0.34 * side * w, y - 0.1 * w, 0.2 * w + 1, 0.36 * w + 1, 0.3 * side)
  ell(g, light(hand, 0.06), x - 0.34 * side * w, y - 0.1 * w, 0.2 * w, 0.36 * w, 0.3 * side)
}

/**
 * One face that slowly comes closer. At a `side` it looks to the other one, and with a `listener` at that one; `v: { gaze: 0 }` looks
 * at us. `holds` gives it a hand.
 */
export function closeup(bg: string, who: Who, o: CloseupOptions = {}): ShotPainter {
  return (S) => {
    S.soft(bg, S.T, o.bgo, o.dim ?? 0.25)
    o.under?.(S)
    const push = lerp(1, o.push || 1.05, sm(S.t / S.d))
    const side = o.side ?? (o.listener ? 'l' : undefined)
    const x = (o.x ?? (side === 'l' ? 96 : side === 'r' ? 224 : 160)) + (o.drift || 0) * S.t
    const gaze = side ? ((side === 'l') === !o.flip ? 1 : -1) : 0
    const v = { gaze, ...o.v } as const
    const size = o.size || 132
    S.g.save()
    S.g.translate(x, FOOT)
    S.g.scale(push, push)
    S.bust(who, 0, 0, size, { v, flip: o.flip, tint: o.tint, ta: o.ta })
    const free = side === 'r' ? -1 : 1
    if (o.holds) handWith(S, S.look(who, o.v), 0.58 * free * size, (o.low ? -0.14 : -0.36) * size, 0.13 * size, free, o.holds)
    S.g.restore()
    if (o.listener) listens(S, o.listener, side === 'r')
    o.fx?.(S)
  }
}

export interface TwoOptions {
  readonly bgo?: BackdropOptions
  readonly size?: number
  readonly vl?: Look
  readonly vr?: Look
  readonly fx?: ShotPainter
}

/** Two people who face each other. */
export function two(bg: string, left: Who, right: Who, o: TwoOptions = {}): ShotPainter {
  return (S) => {
    S.soft(bg, S.T, o.bgo, 0.3)
    const k = eOut(S.t / 0.5)
    const size = o.size || 116
    S.bust(left, lerp(70, 88, k), FOOT, size, { flip: true, v: { gaze: -1, ...o.vl } })
    S.bust(right, lerp(250, 232, k), FOOT, size, { v: { gaze: -1, ...o.vr } })
    o.fx?.(S)
  }
}
