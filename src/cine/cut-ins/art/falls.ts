// How a great blow brings a foe down: each element has its own way, and those who are struck together don't fall alike.
// Heights are shares of the foe's own, and `side` is 1 for whoever falls to the viewer's right, away from the blow.
import type { Context } from '../../../art/canvas.ts'
import { cl, eIn, eOut, hx, seg, sm } from '../../../art/numbers.ts'
import type { ElementId } from '../../../core/elements.ts'

const { PI, sin } = Math

/** How a foe holds itself, as shares of its height and in radians. */
export interface Stance {
  readonly x?: number
  readonly y?: number
  /** Turned about its middle. */
  readonly turn?: number
  /** Its knees give way, up to 1. */
  readonly sink?: number
  /** Its trunk leans to the right. */
  readonly lean?: number
  /** Its upper half has slipped off the lower one. */
  readonly slip?: number
  /** How far it lies on the floor, up to 1. */
  readonly down?: number
}

/** So many seconds after the blow the ice around it bursts. */
export const THAWED = 0.4

/** `t` seconds after the blow; `kind` (0, 1 or 2) varies the fall. */
export type Fall = (t: number, side: number, kind: number) => Stance

/** On the floor, on its back or on its face. */
const lying = (k: number, side: number, more: Stance = {}): Stance => ({
  ...more,
  turn: (more.turn ?? 0) + 1.46 * side * k,
  y: (more.y ?? 0) + 0.32 * k,
  down: k,
})

/** Whoever comes down hard bounces once. */
const bounce = (t: number, at: number): number => -0.07 * sin(PI * seg(t, at, at + 0.16))

/** Onto the knees first; one of three stays there, with the head hanging. */
function kneels(t: number, from: number, side: number, kind: number): Stance {
  const sink = sm(seg(t, from, from + 0.16))
  if (kind === 1) return { sink, lean: -0.3 * side * sm(seg(t, from + 0.12, from + 0.3)), down: 0.4 * sink }
  const k = eIn(seg(t, from + 0.12, from + 0.3))
  return lying(k, kind ? side : -side, { sink: sink * (1 - 0.5 * k), y: bounce(t, from + 0.3) })
}

export const FALLS: Readonly<Record<ElementId, Fall>> = {
  /** Thrown off its feet; one of three turns over in the air. */
  phys(t, side, kind) {
    const k = cl(t / 0.44)
    const high = kind === 1 ? 0.5 : 0.34
    return lying(k, side, {
      y: -high * sin(PI * k) + bounce(t, 0.44),
      x: 0.05 * side * eOut(k),
      turn: kind === 1 ? 2 * PI * side * k : 0,
    })
  },

  /** Swept up by the whirl, which lets it drop. */
  wind(t, side, kind) {
    const up = eOut(seg(t, 0, 0.3)) * (1 - eIn(seg(t, 0.34, 0.56)))
    const k = seg(t, 0.3, 0.56)
    return lying(k, kind === 1 ? -side : side, {
      y: -(0.34 + 0.1 * kind) * up + bounce(t, 0.56),
      turn: side * up * (0.35 + 0.3 * sin(9 * t + 2 * kind)),
      x: 0.1 * up * sin(8 * t + kind),
    })
  },

  /** Frozen stiff until the ice bursts, and then there is nothing that holds it up. */
  ice(t, side, kind) {
    if (t < THAWED) return { x: 0.012 * sin(70 * t) * seg(t, THAWED - 0.12, THAWED) }
    return kneels(t, THAWED, side, kind)
  },

  /** Shaken by the current until the knees give way. */
  elec(t, side, kind) {
    const shaken = 1 - seg(t, 0.26, 0.42)
    const { x = 0, ...rest } = kneels(t, 0.13, side, kind)
    return { ...rest, x: x + 0.05 * shaken * (hx(Math.floor(30 * t), 1, 3) - 0.5) }
  },

  /** It staggers about in the flames, and goes down. */
  fire(t, side, kind) {
    const reeling = sin(15 * t + kind) * (1 - seg(t, 0.18, 0.34))
    const stance = kneels(t, 0.18, side, (kind + 1) % 3)
    return { ...stance, x: (stance.x ?? 0) + 0.06 * reeling, lean: (stance.lean ?? 0) + 0.22 * reeling }
  },

  /** It flickers out of its place and back, and has no strength left. */
  quant(t, side, kind) {
    const torn = 0.16 * (hx(Math.floor(18 * t), 2 + kind, 5) - 0.5) * (1 - seg(t, 0.25, 0.4))
    const { x = 0, ...rest } = kneels(t, 0.2, side, (kind + 2) % 3)
    return { ...rest, x: x + torn }
  },

  /** Held up in the air by golden rings, which open. */
  imag(t, side, kind) {
    const up = 0.26 * eOut(seg(t, 0, 0.22)) * (1 - eIn(seg(t, 0.3, 0.42)))
    const stiff = { y: -up, turn: 0.16 * side * seg(t, 0, 0.2) * (1 - seg(t, 0.32, 0.42)) }
    if (kind === 1)
      return { ...stiff, sink: sm(seg(t, 0.38, 0.5)), lean: -0.3 * side * seg(t, 0.42, 0.58), down: 0.4 * seg(t, 0.38, 0.5) }
    return lying(eIn(seg(t, 0.3, 0.5)), side, { ...stiff, y: bounce(t, 0.5) - up })
  },
}

/** The stances in which foes wait, so that no two of them stand alike. */
export function waiting(T: number, kind: number): Stance {
  const beat = sin(3.4 * T + 2.1 * kind)
  if (kind === 1) return { sink: 0.26 + 0.05 * beat, lean: -0.1 }
  return { sink: 0.04 + 0.04 * beat, lean: (kind ? 0.07 : -0.05) + 0.03 * beat }
}

/** The height of the hips, and how much of a leg is left where the knees have given way. */
const HIPS = 0.4
const BENT = 0.66

/** Puts somebody of the height `s` whose feet are at (0, 0) into the stance. `paint` draws the rows from one share of it to another. */
export function inStance(
  g: Context,
  s: number,
  { x = 0, y = 0, turn = 0, sink = 0, lean = 0, slip = 0 }: Stance,
  paint: (from: number, to: number) => void,
): void {
  g.translate(x * s, (y - 0.5) * s)
  if (turn) g.rotate(turn)
  g.translate(0, 0.5 * s)
  if (!sink && !lean && !slip) {
    paint(0, 1)
    return
  }
  const legs = 1 - BENT * sink
  g.save()
  g.scale(1 + 0.2 * sink, legs)
  // A row of the legs shows behind the trunk, so that no gap opens.
  paint(1 - HIPS - 0.03, 1)
  g.restore()
  g.transform(1, 0, -lean, 1, (0.5 * slip - HIPS * lean) * s, (HIPS * (1 - legs) + 0.3 * slip ** 2) * s)
  paint(0, 1 - HIPS)
}
