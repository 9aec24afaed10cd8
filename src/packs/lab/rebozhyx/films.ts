// Rebozhyx looks for the presents in three places at once, and throws them to her friends; and three of her run to deliver them.
import type { Context } from '../../../art/canvas.ts'
import { addFollowUps, type PanelFrame } from '../../../cine/cut-ins/follow-ups/table.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, cl, during, dying, ell, gift, lerp, poly, seg, shine, standing, star5, vignette } = Kit
const GOLD = '#ffe080'

/** Where she looks for them, and how. */
const SEARCHED = [
  [60, 'pounce'],
  [116, 'pounce'],
  [84, 'reach'],
] as const

function loseThePresents(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S

  backdrop(S, P, 0.45, '#1a1406')
  // She looks here, there and there, so fast that she is still seen where she was.
  for (const [i, [x, pose]] of SEARCHED.entries()) {
    const left = 1 - seg(t, 0.1 * i + 0.1, 0.1 * i + 0.3)
    if (t >= 0.1 * i + 0.1 && left > 0) standing(S, P, x, 0.78, { pose, flip: i === 1, a: 0.45 * left })
  }
  const at = SEARCHED[Math.floor(10 * t)]
  const hand = standing(S, P, at?.[0] ?? 84, 0.78, {
    pose: at?.[1] ?? (t < 0.34 ? 'raise' : t < 0.56 ? 'strike' : 'cheer'),
    flip: at === SEARCHED[1],
    v: { mouth: 'open', mood: t > 0.5 ? 'smile' : undefined },
  })
  const friends = Kit.otherAllies(P)
  // The last one first: no light of what flies on falls over a face.
  for (let i = friends.length - 1; i >= 0; i--) {
    const ally = friends[i]!
    const flown = seg(t, 0.3 + 0.08 * i, 0.5 + 0.08 * i)
    const here = [168 + 48 * i, 0.6 + 0.03 * (i % 2)] as const
    const free = Kit.without({ look: Kit.unarmed(ally) }, 'mechcase')
    const got = { pose: Kit.HUGGING, flip: true, v: { ...free, mood: 'smile' } } as const
    const end = { x: here[0], y: Kit.handOf(S, ally.look, here[0], Kit.FEET, { k: 2, s: here[1], ...got }).y - 4 }
    const { x, y } = Kit.thrown(hand, end, flown, 50)
    if (flown > 0) shine(g, x, y, 30, GOLD, flown < 1 ? 0.5 : 0.9 * dying(t, 0.5 + 0.08 * i, 0.85))
    if (flown < 1) standing(S, ally, ...here, { flip: true, v: free })
    else Kit.holding(S, ally, ...here, got, () => gift(g, x, y, 8, 0), true)
    if (flown > 0 && flown < 1) gift(g, x, y, 8, 9 * t + i)
    // Something in it likes to get out.
    for (let j = 0; j < 5 && flown === 1; j++) {
      const life = seg(t, 0.5 + 0.08 * i, 0.85 + 0.08 * i)
      const angle = -Math.PI * (0.15 + 0.175 * j)
      star5(g, x + 34 * life * Math.cos(angle), y - 6 + 34 * life * Math.sin(angle), 4 * (1 - life), 6 * T, '#fff0b0')
    }
  }
  if (!friends.length && t > 0.3) {
    // Nobody is there to catch it.
    const flown = seg(t, 0.3, 0.55)
    const { x, y } = Kit.thrown(hand, { x: 220, y: 196 }, flown, 50)
    gift(g, x, y, 8, flown < 1 ? 9 * t : 0)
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
    together: true,
    sfx: [
      [0.02, 'sparkle'],
      [0.4, 'buff'],
      [0.7, 'snap'],
    ],
    act: loseThePresents,
  },
} satisfies Partial<Kit.HeroFilms>
