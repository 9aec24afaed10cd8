// How ultimates and combo attacks end: the camera on the foes as they are hit, or on the allies as they are helped.
import { BAR, cl, eIn, eOut, LH, LW, lerp, WIDE_W } from '../../../art/numbers.ts'
import { ell, vignette } from '../../../art/shapes.ts'
import type { ElementId } from '../../../core/elements.ts'
import { shadow } from '../../kit/people.ts'
import type { CineStage } from '../../stage.ts'
import { formOf } from '../art/aftermath.ts'
import { BURST } from '../art/bursts.ts'
import { markOf } from '../art/planes.ts'
import { shine, tresodrun } from '../art/props.ts'
import { foe, foeCenter } from '../art/stage.ts'
import { dazzle } from '../art/strokes.ts'
import { CHEST, TEAM_FX } from '../art/team-fx.ts'
import type {
  CutInCast,
  CutInDef,
  CutInFoe,
  CutInProps,
  FusionFilmDef,
  FusionMember,
  FusionProps,
  TeamKind,
  UltDef,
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

/** Heights of a foe from its feet to the upper band: a blow lifts it. */
const HEADROOM = 1.15

/** The middle of all foes, and how near the camera can come to them. */
function closeUp({ foes }: CutInCast, wide: boolean, headroom: number): { x: number; y: number; near: number } {
  const edge = (most: (...values: number[]) => number, of: (foe: CutInFoe) => number): number => most(...foes.map(of))
  const [left, right] = [edge(Math.min, ({ x, s }) => x - 0.5 * s), edge(Math.max, ({ x, s }) => x + 0.5 * s)]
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
        felled: mark ? [mark[0], mark[1] + t, mark[2]] : markOf({ elems, id: P.id }, i, since),
      })
    })
    P.foes.forEach(({ x, y, s }, i) => {
      elems.forEach((elem, j) => {
        const since = sinceHit(i) - 0.17 * j
        const burst = BURST[elem] ?? BURST.phys
        if (since > 0) burst(g, x + 0.08 * s, y - 0.45 * s, (j ? 0.6 : 0.75) * s, since, i + 3 * j, formOf(P.id))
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

/** The allies in a row. Those who cast glow in their colours, and the last of the first two gives the flash. */
function bless<P extends CutInCast>(
  S: CineStage,
  P: P,
  def: CutInDef<P>,
  kind: TeamKind,
  casters: readonly Pick<FusionMember, 'u' | 'col'>[],
): void {
  const { g, t, T } = S
  const feet = 214
  sceneOfAct(S, P, def, 0.3)
  S.cam(LW / 2, 148, lerp(1.34, 1.18, eOut(t / S.d)), () => {
    if (kind === 'guard') tresodrun(g, 170, 240, 0.7, T, cl(2 * t))
    P.allies.forEach(({ u, look }, i, { length }) => {
      const x = LW / 2 + 64 * (i - (length - 1) / 2)
      const caster = casters.find((one) => one.u === u)
      const since = t - 0.05 - 0.07 * i
      shine(g, x, feet - CHEST, 40, caster?.col ?? '#ffffff', caster ? 0.35 : 0.12)
      shadow(g, x, feet, 28)
      // It lifts whoever it reaches.
      const glad = { pose: caster || i % 2 ? 'lift' : 'cheer', flip: i < length / 2, v: { mood: 'smile' } } as const
      S.fig(look, x, feet, since < 0 ? {} : glad)
      if (since > 0) TEAM_FX[kind](g, x, feet, since, i, T)
    })
  })
  dazzle(g, (casters[1] ?? casters[0]).col, 0.4 * (1 - t / 0.2))
  vignette(g, 0.45)
}

export const teamBeat = (S: CineStage, P: CutInProps, def: UltDef): void => bless(S, P, def, def.team ?? 'buff', [P])

export const teamDuo = (S: CineStage, P: FusionProps, def: FusionFilmDef): void => bless(S, P, def, def.team ?? 'buff', P.m)
