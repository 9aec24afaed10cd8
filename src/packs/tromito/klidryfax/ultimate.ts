// Klidryfax's ultimate: her gynoids fall in, all fire at once, and the chains close.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { BLUE, CHARGE, chains, FEET, RAY, ray } from '../scenes/props.ts'

const { during, dying, flare, FLOOR, hero, lerp, seg, addGlow, waning } = Kit
const RANK = [40, 100, 160, 220, 280]

function volley(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const charged = seg(t, 0.5, 0.95)
  const fire = dying(t, 0.95, 1.35)
  const beyond = Kit.stageEdges(g)[1] + 10
  Kit.skyOf(g, '#06081e', '#081024', [0.6, '#0e1a3a'])
  Kit.stars(g, T, 40, 51, 0.8, FLOOR)
  for (const [i, x] of RANK.entries()) {
    const come = seg(t, 0.05 + 0.06 * i, 0.35 + 0.06 * i)
    S.foe('gynoid', x, 220, 90, { a: come })
    if (come > 0) addGlow(g, x, 170, 30 * (1 - come), BLUE, 0.8)
    ray(g, RAY, fire, x, 140, beyond, 82 + 22 * i)
  }
  hero(S, P, 70, FEET)
  if (during(t, 0.5, 1.35)) addGlow(g, 104, 120, lerp(6, 22, charged), CHARGE, lerp(0.4, 1, charged) * waning(t, 0.95, 1.35))
  ray(g, RAY, fire, 104, 120, beyond, 60)
  if (t >= 1.2) chains(g, 260, 110, 40, waning(t, 1.4, 1.6))
  flare(S, '#c8e8ff', 0.5, 0.95, 1.03)
}

Kit.addFilms('klidryfax', {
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
})
