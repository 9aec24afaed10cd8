// Klidryfax's ultimate: her gynoids fall in, all fire at once, and the chains close.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { BLUE, CHARGE, chains, FEET, RAY, ray } from '../scenes/props.ts'

const { during, dying, flare, FLOOR, hero, lerp, seg, shine, waning } = Kit

const RANK = [-16, 16, 102, 130]

function volley(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const charged = seg(t, 0.5, 0.95)
  const fire = dying(t, 0.95, 1.35)
  Kit.skyOf(g, '#06081e', '#081024', [0.6, '#0e1a3a'])
  Kit.stars(g, T, 40, 51, 0.8, 150)
  // Searchlights over a landing field.
  for (const [i, x] of [20, 130, 240, 330].entries()) {
    const lean = 60 * Math.sin(0.9 * T + 1.7 * i)
    Kit.lighter(g, () => Kit.poly(g, Kit.rgba('#6a9ae8', 0.2), [x - 3, 168, x + 3, 168, x + lean + 26, 0, x + lean - 26, 0]))
    shine(g, x, 168, 14, '#c8e0ff', 0.8)
  }
  Kit.vgrad(g, 168, FLOOR, [
    [0, '#4a70ac'],
    [1, '#0c1630'],
  ])
  Kit.rect(g, BLUE, 0, 168, Kit.LW, 1)
  const aim = Kit.chestOf(Kit.victims(S, P, 262, 206, 0.98, 1.14, 1.26))
  for (const [i, x] of RANK.entries()) {
    const come = seg(t, 0.05 + 0.06 * i, 0.35 + 0.06 * i)
    S.foe('gynoid', x, 216 + 5 * (i % 2), 94, { a: come })
    // Its gun comes up.
    const muzzle = { x: x + 30, y: 160 + 5 * (i % 2) }
    const raised = Kit.eased(t, 0.5 + 0.05 * i, 0.68 + 0.05 * i)
    if (come === 1)
      Kit.placed(g, x + 6, 168 + 5 * (i % 2), lerp(1.2, -0.3, raised) + 0.25, 1, () => {
        Kit.rect(g, '#16203c', -5, -4, 28, 8)
        Kit.rect(g, '#a8c0e8', -4, -3, 26, 3)
        Kit.rect(g, BLUE, 19, -3, 4, 6)
      })
    if (fire > 0) shine(g, muzzle.x, muzzle.y, 22, '#ffffff', fire)
    if (come > 0) shine(g, x, 170, 30 * (1 - come), BLUE, 0.8)
    ray(g, RAY, fire, muzzle.x, muzzle.y, aim.x + 26 * (i - 1.5), aim.y)
  }
  const her = {
    pose: t < 0.5 ? 'reach' : t < 1.4 ? 'aim' : 'stand',
    v: { mouth: during(t, 0.7, 1.2) ? 'open' : undefined },
  } as const
  const { x, y } = Kit.handOf(S, P.look, 64, FEET, { k: 2, ...her })
  hero(S, P, 64, FEET, her)
  if (during(t, 0.5, 1.35)) shine(g, x + 6, y, lerp(6, 22, charged), CHARGE, lerp(0.4, 1, charged) * waning(t, 0.95, 1.35))
  ray(g, RAY, fire, x, y, aim.x, aim.y)
  if (t >= 1.2) chains(g, 254, 164, 46, waning(t, 1.4, 1.6))
  flare(S, '#c8e8ff', 0.5, 0.95, 1.03)
}

export const klidryfaxUlt = {
  ult: {
    line: 'Стоять, воровка! Повторяю: СТОЯ-ЯТЬ!',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.05, 'scan'],
      [0.3, 'glint'],
      [0.55, 'tech'],
      [1, 'crit'],
      [1.1, 'crit'],
      [1.3, 'break'],
    ],
    act: volley,
  },
} satisfies Partial<Kit.HeroFilms>
