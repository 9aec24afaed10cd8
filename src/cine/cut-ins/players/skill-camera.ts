// How a skill's film is shot: it begins close on whoever acts, and goes along with the blow or the help.
import type { Context } from '../../../art/canvas.ts'
import { dark, light } from '../../../art/colours.ts'
import { cl, eOut, hx, LH, LW, lerp, rgba, seg, sm, WIDE_W } from '../../../art/numbers.ts'
import { ell, lighter, placed, poly } from '../../../art/shapes.ts'
import type { CineStage } from '../../stage.ts'
import { otherAllies } from '../art/skill-moves.ts'
import { mainFoe } from '../art/staging.ts'
import type { SkillDef, SkillProps } from '../tables.ts'
import { blowsOf } from './cut-in.ts'

/** The point in the middle, and how many times as large it is. */
type Shot = readonly [x: number, y: number, near: number]

/** From where to where the hero stands, and how near the camera comes to hero and foes at most. */
const HERO = [36, 124] as const
const NEAREST = 1.32

const seenBy = (g: Context): number => (g._wide ? WIDE_W : LW)

/** Who acts, and then whom it is for. */
function shotsOf({ g }: CineStage, P: SkillProps, from = 84): readonly [Shot, Shot] {
  const who: Shot = [from, 112, 1.62]
  if (P.foes.length) {
    const right = Math.max(HERO[1], ...P.foes.map(({ x, s }) => x + 0.6 * s))
    return [who, [(HERO[0] + right) / 2, LH / 2, Math.min(NEAREST, seenBy(g) / (right - HERO[0]))]]
  }
  const friends = otherAllies(P).length
  // A narrow picture has no room for more than the hero's hand.
  if (friends > 1) return [who, g._wide ? [186, 134, 1.42] : [228, 138, 1.52]]
  if (friends) return [who, g._wide ? [164, 132, 1.5] : [217, 142, 1.55]]
  return [who, [LW / 2, LH / 2 + 14, 1.18]]
}

const BITS = 9

/** What the blow tears loose flies past us. */
function debris(g: Context, P: SkillProps, since: number): void {
  const k = since / 0.42
  if (!P.foes.length || k <= 0 || k >= 1) return
  const { x, y, s } = mainFoe(P)
  for (let i = 0; i < BITS; i++) {
    // Never before the hero.
    const angle = lerp(-1.9, 1.2, (i + hx(i, 3, 31)) / BITS)
    const way = lerp(0.2, 1, eOut(k)) * (90 + 80 * hx(i, 5, 31))
    const size = (2 + 5 * hx(i, 7, 31)) * (1 + 2.4 * k)
    placed(g, x + way * Math.cos(angle), y - 0.45 * s + 0.7 * way * Math.sin(angle), angle + 9 * k, size, () => {
      const a = 0.9 * (1 - k ** 2)
      poly(g, rgba(dark(P.col, 0.55), a), [-1, -0.6, 0.9, -0.8, 0.4, 0.9])
      poly(g, rgba(light(P.col, 0.45), a), [-1, -0.6, 0.9, -0.8, -0.1, -0.2])
    })
  }
}

/** Where nobody is struck, lights rise between us and them, and go out before they cross a face. */
function lights({ g, t, d }: CineStage, P: SkillProps, hero: number, from: number): void {
  const a = seg(t, from, from + 0.15) * (1 - seg(t, d - 0.1, d + 0.1))
  if (P.foes.length || a <= 0) return
  const friends = otherAllies(P).length
  lighter(g, () => {
    for (let i = 0; i < 12; i++) {
      const life = (hx(i, 2, 41) + 0.7 * t) % 1
      const r = 2 + 7 * hx(i, 4, 41) ** 2
      const x = lerp(60, 310, (i + hx(i, 6, 41)) / 12) + 5 * Math.sin(5 * t + i)
      const helped = friends > 1 ? x > 140 : friends && Math.abs(x - 232) < 40
      const y = lerp(206, helped || Math.abs(x - hero) < 40 ? 150 : 56, life)
      ell(g, rgba(light(P.col, 0.3), (0.5 - 0.04 * r) * a * Math.sin(Math.PI * life)), x, y, r, r)
    }
  })
}

/** Shows the act so; the first blow throws the camera forward. */
export function filmed(S: CineStage, P: SkillProps, def: SkillDef): void {
  const { g, t, d } = S
  const [blow = Infinity] = blowsOf(def)
  const struck = t < blow ? 0 : 1 - cl((t - blow) / 0.3)
  const [[x0, y0, near0], [x1, y1, near1]] = shotsOf(S, P, def.from)
  const there = Math.min(blow, 0.5 * d)
  const gone = sm(seg(t, there - 0.17, there - 0.02))
  // Who ends behind the foes is followed there.
  const past = def.past ? 50 * sm(seg(t, 0.58 * d, 0.8 * d)) : 0
  const near = lerp(near0 - 0.34 * (1 - eOut(t / 0.3)) + 0.15 * t, near1 + 0.05 * struck + 0.07 * seg(t, there, d), gone)
  // It never looks past what the act paints.
  const spare = Math.max(0, (LW + (g._wide ? 100 : 0) - seenBy(g) / near) / 2)
  const x = LW / 2 + Math.min(spare, Math.max(-spare, lerp(x0, x1, gone) + past - LW / 2))
  g.save()
  if (struck) S.shake(t, 2.5 * struck)
  S.cam(x, lerp(y0, y1, gone), near, () => {
    def.act(S, P)
    debris(g, P, t - blow)
    lights(S, P, def.from ?? 84, there - 0.1)
  })
  g.restore()
}
