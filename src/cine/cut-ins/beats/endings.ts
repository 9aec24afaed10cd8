// How ultimates and combo attacks end: the camera on the foes as they are hit, or on the allies as they are helped.
import { BAR, cl, eIn, eOut, LH, LW, lerp, WIDE_W } from '../../../art/numbers.ts'
import { ell, vignette } from '../../../art/shapes.ts'
import type { ElementId } from '../../../core/elements.ts'
import { impact as landing } from '../../kit/elements.ts'
import { shadow } from '../../kit/people.ts'
import type { CineStage } from '../../stage.ts'
import { formOf } from '../art/aftermath.ts'
import { BURST } from '../art/bursts.ts'
import { markOf } from '../art/planes.ts'
import { shine, tresodrun } from '../art/props.ts'
import { foe, foeCenter } from '../art/stage.ts'
import { dazzle } from '../art/strokes.ts'
import { CHEST, TEAM_FX } from '../art/team-fx.ts'
import {
  type CutInCast,
  type CutInDef,
  type CutInFoe,
  type CutInProps,
  type FusionFilmDef,
  type FusionMember,
  type FusionProps,
  LEAVES,
  type TeamKind,
  type UltDef,
} from '../tables.ts'
import { haloes, sceneOfAct } from './scene-of-act.ts'

interface Blow {
  /** A burst of each, one after the other. */
  readonly elems: readonly ElementId[]
  /** Pixels and seconds of the stage's shaking, and seconds of each foe's. */
  readonly shake: number
  readonly shakeTime: number
  readonly reelTime: number
  readonly impact?: UltDef['impact']
  /** How dark the place is: an act may end in a flash. */
  readonly dim: number
}

/** So many seconds of its fall a foe has had when the camera is near: the rest is seen from there. */
const SEEN_AGAIN = 0.12

/** Heights of a foe from its feet to the upper band: a blow lifts it. */
const HEADROOM = 1.15

/** The middle of all foes, and how near the camera can come to them. */
function closeUp({ foes }: CutInCast, wide: boolean, headroom: number): { x: number; y: number; near: number } {
  const edge = (most: (...values: number[]) => number, of: (foe: CutInFoe) => number): number => most(...foes.map(of))
  const [left, right] = [edge(Math.min, ({ x, s }) => x - 0.66 * s), edge(Math.max, ({ x, s }) => x + 0.66 * s)]
  const [top, feet] = [edge(Math.min, ({ y, s }) => y - headroom * s), edge(Math.max, ({ y }) => y)]
  const near = Math.min(2.8, (0.94 * (wide ? WIDE_W : LW)) / (right - left), (LH - 2 * BAR - 14) / (feet - top))
  return { x: (left + right) / 2, y: (top + feet) / 2, near }
}

function strike<P extends CutInCast>(
  S: CineStage,
  P: P,
  def: CutInDef<P>,
  { elems, shake, shakeTime, reelTime, impact, dim }: Blow,
): void {
  const { g, t } = S
  const aim = foeCenter(P)
  const pull = impact === 'pull'
  const { x, y, near } = closeUp(P, !!g._wide, pull ? 1.5 : elems.includes('wind') ? 1.35 : HEADROOM)
  const hole = Math.min(...P.foes.map((one) => one.y - 1.25 * one.s))
  const sinceHit = (i: number): number => t - 0.08 - 0.05 * i
  g.save()
  if (t < shakeTime) S.shake(t, shake * (1 - t / shakeTime))
  const marks = sceneOfAct(S, P, def, dim)
  // An act may show some of them only.
  const [shared] = marks.values()
  S.cam(x, y, lerp(near, 0.84 * near, eOut(t / S.d)), () => {
    haloes(g, P)
    if (pull) {
      const k = eOut(t / 0.5)
      const core = 18 * (1 - 0.6 * k)
      shine(g, aim.x, hole, 60, '#8a3aff', 0.9 * (1 - 0.5 * k))
      ell(g, '#e0c8ff', aim.x, hole, core + 1, core + 1)
      ell(g, '#000000', aim.x, hole, core, core)
    }
    P.foes.forEach((one, i) => {
      const since = sinceHit(i)
      const reel = since > 0 && since < reelTime ? 2 * Math.sin(70 * since) : 0
      const lit = since > 0 ? 0.8 * cl(1 - 5 * since) : 0
      if (impact) {
        const back = eIn(cl((since + 0.1) / 0.2))
        const landed = since - 0.1
        const place = { x: pull ? lerp(one.x, aim.x, 0.35) : one.x, y: one.y }
        const from = pull ? { x: aim.x, y: hole + 0.1 * one.s } : { x: one.x, y: one.y - 2.2 * one.s }
        foe(S, one, {
          x: lerp(from.x, place.x, back) + reel,
          y: lerp(from.y, place.y, back),
          scale: pull ? lerp(0.15, 0.85, back) : 1,
          aloft: back < 1,
          flash: lit,
          felled: markOf({ elems, id: P.id }, i, landed),
        })
        return
      }
      const mark = marks.get(one.u) ?? shared
      foe(S, one, {
        x: one.x + reel,
        flash: lit,
        hit: since,
        felled: mark ? [mark[0], Math.min(mark[1], SEEN_AGAIN) + t, mark[2]] : markOf({ elems, id: P.id }, i, since),
      })
    })
    P.foes.forEach(({ x, y, s }, i) => {
      elems.forEach((elem, j) => {
        const since = sinceHit(i) - 0.17 * j
        const burst = BURST[elem] ?? BURST.phys
        if (since <= 0) return
        // What the hero leaves of them isn't to be covered.
        if (LEAVES[P.id]) landing(g, x, y - 0.45 * s, 0.5 * s, since / 0.4, P.col, i)
        else burst(g, x + 0.08 * s, y - 0.45 * s, (j ? 0.6 : 0.75) * s, since, i + 3 * j, formOf(P.id))
      })
    })
  })
  g.restore()
  dazzle(g, P.col, 0.45 * (1 - t / 0.22))
}

export function hitBeat(S: CineStage, P: CutInProps, def: UltDef): void {
  strike(S, P, def, { elems: [P.elem], shake: 3, shakeTime: 0.35, reelTime: 0.3, impact: def.impact, dim: 0.25 })
  vignette(S.g, 0.45)
}

export function hitDuo(S: CineStage, P: FusionProps, def: FusionFilmDef): void {
  strike(S, P, def, { elems: P.elems, shake: 3.5, shakeTime: 0.45, reelTime: 0.4, dim: 0.5 })
  if (S.t > 0.17) dazzle(S.g, P.m[1].col, 0.35 * (1 - (S.t - 0.17) / 0.2))
  vignette(S.g, 0.45)
}

/** Where those who are helped stand, beside the middle and further back, how large, and how each is glad. The first is nearest. */
const GLADLY = [
  { aside: -22, back: 0, s: 0.6, pose: 'proud', flip: false },
  { aside: -80, back: 12, s: 0.47, pose: 'cheer', flip: false },
  { aside: 34, back: 16, s: 0.45, pose: 'lift', flip: false },
  { aside: 84, back: 4, s: 0.54, pose: 'kneel', flip: true },
] as const

/** The allies in a group. Those who cast stand in front and glow in their colours; the last of the first two gives the flash. */
function bless<P extends CutInCast>(
  S: CineStage,
  P: P,
  def: CutInDef<P>,
  kind: TeamKind,
  casters: readonly Pick<FusionMember, 'u' | 'col'>[],
): void {
  const { g, t, T } = S
  const castBy = (u: CutInCast['u']): (typeof casters)[number] | undefined => casters.find((one) => one.u === u)
  const group = P.allies.toSorted((a, b) => Number(!!castBy(b.u)) - Number(!!castBy(a.u))).slice(0, GLADLY.length)
  const places = GLADLY.slice(0, group.length)
  // Not every group stands the same way round.
  const turned = formOf(P.id) === 1
  const middle = places.reduce((sum, { aside }) => sum + aside / places.length, 0)
  sceneOfAct(S, P, def, 0.3)
  S.cam(LW / 2, 148, lerp(1.36, 1.2, eOut(t / S.d)), () => {
    if (kind === 'guard') tresodrun(g, 170, 240, 0.7, T, cl(2 * t))
    // Those who stand further back are painted first.
    for (const place of places.toSorted((a, b) => b.back - a.back)) {
      const i = places.indexOf(place)
      const { u, look } = group[i]!
      const { aside, back, s, pose, flip } = place
      const [x, feet] = [LW / 2 + (turned ? middle - aside : aside - middle), 216 - back]
      const caster = castBy(u)
      const since = t - 0.05 - 0.09 * i
      shine(g, x, feet - CHEST, 40, caster?.col ?? '#ffffff', caster ? 0.35 : 0.12)
      shadow(g, x, feet, 56 * s)
      // It lifts whoever it reaches.
      const hop = since > 0 && pose === 'cheer' ? 7 * Math.abs(Math.sin(9 * since)) : 0
      S.fig(look, x, feet - hop, { k: 2, s, flip: flip !== turned, ...(since > 0 && { pose, v: { mood: 'smile' } }) })
      if (since > 0) TEAM_FX[kind](g, x, feet, since, i, T)
    }
  })
  dazzle(g, (casters[1] ?? casters[0]).col, 0.4 * (1 - t / 0.2))
  vignette(g, 0.45)
}

export const teamBeat = (S: CineStage, P: CutInProps, def: UltDef): void => bless(S, P, def, def.team ?? 'buff', [P])

export const teamDuo = (S: CineStage, P: FusionProps, def: FusionFilmDef): void => bless(S, P, def, def.team ?? 'buff', P.m)
