// Rebozhyx: three of her look for the presents, which land elsewhere; and three of her run to deliver them.
import type { Context } from '../../../art/canvas.ts'
import { addFollowUps, type PanelFrame } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, cl, during, dying, ell, gift, hump, lerp, poly, seg, shine, standing, star5, vignette } = Kit
const GOLD = '#ffe080'

function loseThePresents(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const shrug = 0.05 * hump(seg(t, 0.02, 0.3))

  backdrop(S, P, 0.45, '#1a1406')
  // One looks for them, one throws them and one is glad.
  const moods = t < 0.28 ? (['pounce', 'reach', 'pounce'] as const) : (['raise', 'cheer', 'strike'] as const)
  for (const [i, pose] of moods.entries())
    standing(S, P, 30 + 40 * i, 0.72, { rot: i === 1 ? -shrug : shrug, pose, v: t > 0.28 ? { mouth: 'open' } : undefined })
  const friends = Kit.onlookers(S, P, [184, 232, 280], 0.54)
  const ends = friends.length ? friends.map(({ hand }) => hand) : [{ x: 230, y: 190 }]
  for (const [i, end] of ends.entries()) {
    const from = { x: 40 + 40 * i, y: 100 }
    const flown = seg(t, 0.3 + 0.08 * i, 0.5 + 0.08 * i)
    const { x, y } = Kit.thrown(from, { x: end.x, y: end.y - 9 }, flown, 50)
    if (flown <= 0) continue
    shine(g, x, y, 26, GOLD, flown < 1 ? 0.5 : 0.9 * dying(t, 0.5 + 0.08 * i, 0.85))
    gift(g, x, y, 8, flown < 1 ? 9 * t + i : 0)
    // Something in it likes to get out.
    for (let j = 0; j < 5 && flown === 1; j++) {
      const life = seg(t, 0.5 + 0.08 * i, 0.85 + 0.08 * i)
      const angle = -Math.PI * (0.15 + 0.175 * j)
      star5(g, x + 34 * life * Math.cos(angle), y - 6 + 34 * life * Math.sin(angle), 4 * (1 - life), 6 * T, '#fff0b0')
    }
  }
  vignette(g, 0.35)
}

function runErrands(c: Context, { y, h, k, t, dir, far, free }: PanelFrame): void {
  const ground = y + 0.62 * h
  const burst = cl(3 * (k - 0.4))
  for (let i = 0; i < 3; i++) {
    const x = lerp(free, far, cl(cl(1.6 * k) - 0.12 * i))
    const feet = ground - 4 * Math.abs(Math.sin(18 * t + i))
    ell(c, '#f0d8a0', x, feet - 10, 4, 4)
    poly(c, '#e0a040', [x - 5, feet, x, feet - 8, x + 5, feet])
    gift(c, x + 6 * dir, feet - 14, 2.5, 0)
    if (during(burst, 0, 1)) shine(c, far - 20 * i * dir, ground - 6, 8 + 12 * burst, GOLD, 1 - burst)
  }
}

addFollowUps({ busy: { charId: 'rebozhyx', name: 'У Ребожикс столько дел', mark: 'follow', act: runErrands } })

export const rebozhyxSkill = {
  skill: {
    line: 'Подарки... где-то тут!',
    d: 0.95,
    party: true,
    sfx: [
      [0.02, 'sparkle'],
      [0.4, 'buff'],
      [0.7, 'snap'],
    ],
    act: loseThePresents,
  },
} satisfies Partial<Kit.HeroFilms>
