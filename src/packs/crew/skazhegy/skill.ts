// Skazhegy strikes by a wound of his own.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, during, dying, eased, ell, FLOOR, hx, lerp, LH, lighter, line, path } = Kit
const { placed, rect, rgba, seg, shine, vignette } = Kit

/** When his blade stands in the floor. */
const PLANTED = 0.48

/** From where the blade stands in the floor. */
function cracks(g: Context, x: number, spread: number): void {
  for (let i = 0; i < 9; i++) {
    const angle = 0.2 + (i * 2 * Math.PI) / 9
    const corners = [x, 204]
    for (let j = 1; j <= 6; j++) {
      const jitter = (axis: number): number => 14 * (hx(i, j, axis) - 0.5)
      corners.push(
        x + spread * (34 * j * Math.cos(angle) + jitter(1)),
        204 + 0.34 * spread * (30 * j * Math.sin(angle) + jitter(2)),
      )
    }
    path(g, rgba('#2affa0', 0.3), 5, corners)
    path(g, rgba('#a8ffd8', 0.9), 1.5, corners)
  }
}

function payInBlood(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const bled = eased(t, 0.06, 0.32)
  const spread = eased(t, PLANTED, 0.78)
  const rises = t > 0.76
  const kneels = t > PLANTED - 0.09 && !rises

  backdrop(S, P, 0.65, '#04100a')
  shine(g, 168, 196, 130 * spread, '#2affa0', 0.55)
  if (spread > 0) lighter(g, () => cracks(g, 168, spread))
  Kit.shadow(g, 140, FLOOR - 2, 56)
  const how = {
    pose: kneels ? 'kneel' : rises ? 'thrust' : 'reach',
    v: { ...Kit.unarmed(P), closed: t < PLANTED, mood: 'stern', mouth: rises ? 'open' : undefined },
  } as const
  Kit.holding(S, P, 140, 0.74, how, ({ x, y }) => {
    // It drinks from his hand, and is driven into the floor.
    g.save()
    g.beginPath()
    g.rect(-60, 0, 440, kneels ? 205 : LH)
    g.clip()
    placed(g, x, y + (kneels ? -6 : 0), rises ? -0.12 : Math.PI / 2 - (kneels ? 0.08 : 0), 1.15, () => {
      Kit.crackBlade(g, 8, 0, 0, 72, 1, Math.max(bled, spread))
      lighter(g, () => rect(g, rgba('#ff2a2a', 0.9), 8, -1, 70 * bled, 2))
    })
    g.restore()
    for (let i = 0; i < 5; i++) {
      const fallen = seg(t, 0.12 + 0.05 * i, 0.3 + 0.05 * i)
      if (during(fallen, 0, 1)) ell(g, '#e02030', x - 3 + 2 * (i % 3), lerp(y + 6, FLOOR, fallen ** 2), 1.6, 3)
    }
  })
  shine(g, 168, 200, 60, '#d8ffe8', dying(t, PLANTED, PLANTED + 0.2))
  if (t > PLANTED) Kit.shards(g, seg(t, PLANTED, 0.9), 168, 200, 16, 3, '#3a5a50', 80, '#7affc8')
  if (spread > 0)
    lighter(g, () => {
      for (let i = 0; i < 16; i++) {
        const life = (1.3 * t + hx(i, 3, 17)) % 1
        const x = 168 + 230 * (hx(i, 4, 17) - 0.5) * spread
        line(g, rgba('#7affc8', 0.6 * spread * (1 - life)), 1.5, x, 206 - 90 * life, x, 218 - 90 * life)
      }
    })
  vignette(g, 0.45)
}

export const skazhegySkill = {
  skill: {
    from: 144,
    line: 'Первая рана — моя.',
    d: 1,
    sfx: [
      [0.02, 'rumble'],
      [0.36, 'glint'],
      [0.7, 'debuff'],
    ],
    act: payInBlood,
  },
} satisfies Partial<Kit.HeroFilms>
