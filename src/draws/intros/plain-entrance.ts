// The entrance of a hero who has no act: the pass finds them at home, and they show what they are known for.
import * as Kit from '../../cine/cut-ins/kit.ts'
import { deed, home } from './at-home.ts'
import { DEEDS } from './deeds.ts'
import { fly, pass, type Shot, shots, twinkle } from './motion.ts'
import { across } from './path-fx.ts'
import type { IntroDef, IntroParams } from './table.ts'

const { eOut, lerp, seg } = Kit

/** Seconds into the last shot. */
const DONE = 0.3

/** They stand in their place, small, and get hold of the pass after so many seconds. */
export function found(S: Kit.CineStage, P: IntroParams, k: number, seconds: number, trail?: string): void {
  const { at: [x, y] = [150, 198] } = DEEDS[P.id] ?? {}
  const how = { k: 2, s: 0.56, pose: k < 0.8 * seconds ? 'stand' : 'reach' } as const
  Kit.shadow(S.g, x, y - 1, 34)
  S.fig(P.look, x, y, how)
  const hand = Kit.handOf(S, P.look, x, y, { ...how, pose: 'reach' })
  const end = 0.9 * seconds
  fly(S, P, k, 0.1, end, [across(S.g, 1) + 20, 50], [hand.x + 8, hand.y - 4], { lift: 26, s: 1.1, rot: -0.2, trail })
  twinkle(S.g, hand.x + 8, hand.y - 6, 12, Math.sin(Math.PI * seg(k, end - 0.05, end + 0.25)))
}

/** At home, where the pass finds them. */
export const atHome =
  (seconds: number): Shot =>
  (S, P, k) => {
    home(S, P.id)
    found(S, P, k, seconds)
  }

const closeUp: Shot = (S, P, k) => {
  home(S, P.id, { near: 1.6, pan: lerp(0.3, 0.45, k) })
  Kit.elementLamp(S, P.col, 240)
  // A tall hat goes on beyond the frame.
  S.bust(P.look, 112, Kit.FLOOR + 4, 186, { v: k < 0.3 ? { closed: true } : DEEDS[P.id]?.v })
  const [x, y] = [lerp(330, 244, eOut(k / 0.35)), 116 + 2 * Math.sin(3 * S.T)]
  pass(S.g, P, x, y, { s: 2.6, rot: 0.16, spin: 5 * (1 - eOut(k / 0.4)) })
  twinkle(S.g, x + 14, y - 12, 12, Math.sin(Math.PI * seg(k, 0.35, 0.8)))
}

/** They do what they are known for, before a place that is there already, with the pass in the other hand. */
export function done(S: Kit.CineStage, P: IntroParams, k: number): void {
  // Between the film's bands, and above what is written at the foot of the screen. Whoever acts from the left stands beside the plate.
  const atLeft = (DEEDS[P.id]?.x ?? 150) < 130
  Kit.placed(S.g, atLeft ? 60 : 42, 0, 0, 0.82, () => {
    const { x, y, how } = deed(S, P.look, P.id, k - DONE, 1)
    const { x: left, y: high } = Kit.handOf(S, P.look, x, y, how, -1)
    pass(S.g, P, left, high - 2, { s: 0.9, rot: 0.3, glow: 0.5 })
    Kit.grip(S, P.look, x, y, how, -1)
  })
}

/** At home, where they do what they are known for. */
export const theirDeed: Shot = (S, P, k) => {
  const { near = 1.15, pan = 0.4 } = DEEDS[P.id] ?? {}
  home(S, P.id, { near, pan })
  done(S, P, k)
}

export const PLAIN_ENTRANCE: IntroDef = {
  d: 3.6,
  line: '',
  sfx: [
    [0.15, 'whoosh'],
    [0.85, 'ticket'],
    [1.4, 'glint'],
    [1.9 + DONE, 'buff'],
  ],
  act: shots([1.1, 1.9], [atHome(0.95), closeUp, theirDeed]),
}
