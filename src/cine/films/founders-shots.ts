// Shots of the first evening: who got off the train, what they decided, and how it became morning.
import { poseOf } from '../../art/people/figure/pose.ts'
import type { Look } from '../../art/people/look.ts'
import { between, ell, eOut, glow, lerp, lighter, poly, prop, rect, seg, shadow, sm, sparks } from '../kit.ts'
import type { ShotPainter } from '../shots.ts'
import type { CineStage, Who } from '../stage.ts'
import { camp, campfire, net, paper, plaid, poker, withThing } from './camp.ts'

/** On a suitcase, and asleep beside each other. */
const SITTING = poseOf([8, 6, [12, 48], [26, 66], [78, -8], [84, 4]])
const DOZING = poseOf([3, 20, [0, 0], [0, 0], [0, 0], [0, 0]])

/** Outside the clerk wears a coat over his waistcoat. */
export const COATED: Look = { coat: 'mid' }

const chest = prop<{ w: number; h: number }>(
  (g, { w, h }) => {
    rect(g, '#9a5a2c', -w / 2, -h, w, h)
    rect(g, '#7a4420', -w / 2, -h + 9, w, 1)
    rect(g, '#c88a4c', -w / 2, -h, w, 4)
    for (const k of [-0.34, 0.24]) {
      rect(g, '#5a3214', k * w, -h, 4, h)
      rect(g, '#e8c060', k * w, -h + 7, 4, 3)
    }
    for (const x of [-w / 2, w / 2 - 4]) rect(g, '#d8a050', x, -4, 4, 4)
  },
  { fine: 1 },
)

/** A trunk that stands on the point. */
function trunk(S: CineStage, x: number, y: number, w = 54, h = 18): void {
  ell(S.g, 'rgba(40, 16, 4, 0.5)', x, y + 1, 0.6 * w, 4)
  chest(S, x, y, { w, h })
}

/** An axe for kindling. */
const axe = prop((g) => {
  rect(g, '#6a3c1c', -1, -15, 3, 21)
  poly(g, '#e8dcc8', [-1, -17, 8, -19, 8, -9, -1, -12])
})
const block = prop((g) => {
  rect(g, '#8a5a30', -7, -15, 14, 15)
  for (const x of [-4, 1, 4]) rect(g, '#5a3818', x, -13, 1, 12)
  ell(g, '#e8c890', 0, -15, 8, 3)
  ell(g, '#b88a50', 0, -15, 4, 1.4)
})

/** Somebody's back, close to us. */
function back(S: CineStage, who: Who, x: number, flip = false): void {
  S.fig(who, x, 356, { k: 2, s: 1.36, behind: true, flip, tint: '#1c0c04', ta: 0.6 })
}

/** He speaks to posterity from a trunk, with what he has in his hand. */
export const address: ShotPainter = (S) => {
  const { g, t, T } = S
  S.lamp(camp(g, T))
  shadow(g, 46, 198, 40)
  S.fig('townswoman', 46, 198, { k: 2, s: 0.6 })
  shadow(g, 228, 201, 40)
  S.fig('guard', 228, 201, { k: 2, s: 0.6, flip: true })
  trunk(S, 166, 204)
  const him = { k: 2, s: 0.6, pose: between('stand', 'lift', eOut(seg(t, 0.2, 0.6))), v: { mood: 'serious' } } as const
  withThing(S, 'townsman', 166, 186, him, 0.2, net)
}

/** By now he has sat down. */
export const wrongStation: ShotPainter = (S) => {
  const { g, t, T } = S
  S.lamp(camp(g, T))
  trunk(S, 176, 203)
  S.fig('townsman', 172, 202, { k: 2, s: 0.64, pose: SITTING, flip: true, v: { mood: 'blank' } })
  shadow(g, 46, 202, 44)
  const says = between('stand', 'reach', 0.5 + 0.5 * Math.sin(3 * t))
  S.fig('townswoman', 46, 202, { k: 2, s: 0.66, pose: says, v: { mood: 'stern' } })
  shadow(g, 236, 202, 40)
  withThing(S, 'guard', 236, 202, { k: 2, s: 0.62, flip: true, pose: between('stand', 'reach', 0.5) }, 0.1, paper, 0.4)
}

/** A question is put to the meeting. */
export const question: ShotPainter = (S) => {
  const { g, T } = S
  S.lamp(camp(g, T))
  trunk(S, 176, 200)
  const him = { k: 2, s: 0.6, pose: between('stand', 'reach', 0.5), v: COATED } as const
  withThing(S, 'clerk', 176, 182, him, -0.1, paper, 0.4)
  back(S, 'townswoman', 44)
  back(S, 'guard', 284, true)
}

const MEETING = [
  ['townsman', 96],
  ['townswoman', 138],
  ['clerk', 180],
  ['guard', 224],
  ['mu_setter', 268],
] as const

/** Five hands go up. The sixth is busy. */
export const vote: ShotPainter = (S) => {
  const { g, t, T } = S
  S.lamp(camp(g, T, 0, false))
  const down = seg((1.1 * T) % 1, 0.5, 0.62)
  shadow(g, 24, 184, 34)
  const chops = { k: 2, s: 0.46, pose: between('heave', 'bang', down), v: { mood: 'lazy' } } as const
  block(S, 65, 186)
  withThing(S, 'miner', 22, 184, chops, lerp(-0.4, 1.9, down), axe)
  for (const [i, [who, x]] of MEETING.entries()) {
    const pose = between('stand', 'lift', eOut(seg(t, 0.2 + 0.25 * i, 0.5 + 0.25 * i)))
    const y = 194 + 2 * Math.abs(i - 2)
    shadow(g, x, y, 42)
    S.fig(who, x, y, { k: 2, s: 0.62, flip: x < 180, pose, v: who === 'clerk' ? COATED : undefined })
  }
  campfire(g, T, 160, 207)
}

/** What is to be told to those who come after. */
export const message: ShotPainter = (S) => {
  const { g, t, T } = S
  S.lamp(camp(g, T))
  trunk(S, 34, 201, 44)
  S.fig('guard', 36, 200, { k: 2, s: 0.6, pose: SITTING, v: { closed: t > 1.4 } })
  trunk(S, 236, 203)
  S.fig('townsman', 232, 202, { k: 2, s: 0.6, pose: SITTING, flip: true, v: { mood: 'lazy' } })
  shadow(g, 172, 203, 44)
  S.fig('townswoman', 172, 203, { k: 2, s: 0.68, flip: true, pose: between('stand', 'open', eOut(seg(t, 0.3, 0.8))) })
}

/** They sit side by side under the plaid, from `left` on, and wake one after the other. */
function underPlaid(S: CineStage, sleepers: readonly Who[], left: number, t: number): void {
  const { g } = S
  g.save()
  g.beginPath()
  g.rect(-60, 0, 440, 198)
  g.clip()
  for (const [i, who] of sleepers.entries()) {
    const awake = t > 1.5 + 0.3 * ((2 * i) % 5)
    const v: Look = { ...(who === 'clerk' && COATED), ...(awake ? { mood: i % 2 ? 'smile' : 'blank' } : { closed: true }) }
    S.fig(who, left + 18 + 29 * i, 246 - 3 * (i % 2), { k: 2, s: 0.62, flip: i % 2 > 0, pose: awake ? 'stand' : DOZING, v })
  }
  g.restore()
  plaid(S, left, 168, { w: 7 + 29 * sleepers.length, h: 32, heads: sleepers.length })
}

/** Five have slept under one plaid; the sixth has kept the fire, and has seen it first. */
export const firstMorning: ShotPainter = (S) => {
  const { g, t, T } = S
  S.lamp(camp(g, T, sm(t / 2.6)))
  underPlaid(S, ['guard', 'townswoman', 'townsman', 'mu_setter', 'clerk'], 154, t)
  shadow(g, 40, 203, 44)
  const him = { k: 2, s: 0.66, pose: between('reach', 'lift', eOut(seg(t, 0.3, 0.7))) } as const
  withThing(S, 'miner', 40, 203, him, 0.3, poker)
}

/** Whom he counts. */
export const theOthers: ShotPainter = (S) => {
  underPlaid(S, ['guard', 'townswoman', 'mu_setter', 'clerk'], 42, 9)
  S.fig('miner', 22, 202, { k: 2, s: 0.62 })
}

/** Somebody sits up so that somebody else can sleep. */
export const watch: ShotPainter = (S) => {
  const { g, t, T } = S
  S.lamp(camp(g, T))
  trunk(S, 54, 203, 44)
  S.fig('townswoman', 56, 202, { k: 2, s: 0.66, pose: SITTING, v: { mood: 'gentle' } })
  shadow(g, 190, 202, 110)
  S.fig('kid', 190, 200, { k: 2, s: 0.7, flip: true, pose: 'lie', v: t < 1 ? { mood: 'lazy' } : { closed: true } })
  plaid(S, 172, 184, { w: 68, h: 18, heads: 1 })
}

/** The first stoker rakes his fire. */
export const stoker: ShotPainter = (S) => {
  const { g, t, T } = S
  S.lamp(camp(g, T))
  const rakes = 0.5 + 0.5 * Math.sin(4 * t)
  const him = { k: 2, s: 0.72, flip: true, pose: between('kneel', 'bang', rakes) } as const
  shadow(g, 164, 203, 60)
  withThing(S, 'miner', 164, 203, him, -2.35, poker)
  sparks(g, T, 112, 176, 10, 5, '#ffb050', 40)
  lighter(g, () => glow(g, 112, 180, 40, '#ffb050', 0.3 * rakes))
}
