// Grobrax with the lance: a wall of plates rises, and the burning lance is thrown over it.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { EMBERS, FLAME, lance, tongue, wall } from './props.ts'

const { eIn, embers, eOut, FLOOR, hx, lerp } = Kit
const { LW, seg, shockRing } = Kit

/** Where he stands, clear of the foes. */
const HIS = 76

function throwTheLance(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const rise = eOut(seg(t, 0, 0.5))
  const held = { x: 152, y: 46 }
  const struck = { x: 250, y: 190 }

  Kit.backdrop(S, P, 0.62, '#140600')
  Kit.shine(g, 150, 150, 170, FLAME, 0.35)
  wall(g, rise)
  // He kneels while the wall grows, and throws from the shoulder.
  const pose = t < 0.5 ? 'kneel' : t < 0.9 ? 'raise' : 'strike'
  const him = { s: 0.9, pose, v: { ...Kit.without(P, 'glaive'), mood: 'serious' } } as const
  const hand = Kit.handOf(S, P.look, HIS, 208, { k: 2, ...him })
  if (t < 0.5) Kit.hero(S, P, HIS, 208, him)
  if (t < 0.9) {
    // Its tip is far from the hand that holds it by the middle.
    const heading = t < 0.5 ? -1.45 : lerp(-1.45, -0.1, eOut(seg(t, 0.5, 0.7)))
    const tip = { x: hand.x + 100 * Math.cos(heading), y: hand.y + 100 * Math.sin(heading) }
    lance(g, tip.x, tip.y, heading)
    Kit.shine(g, tip.x, tip.y, 26 + 5 * Math.sin(14 * T), FLAME, 0.85)
    embers(g, T, 14, 3, tip.x - 14, tip.x + 14, 130)
  }
  // The raised shaft passes behind his head.
  if (t >= 0.5) Kit.hero(S, P, HIS, 208, him)
  if (t >= 0.9) {
    // It comes down among the foes, and stays there in its fire.
    const { x, y } = Kit.thrown(held, struck, eIn(seg(t, 0.9, 1.12)))
    const heading = Math.atan2(struck.y - held.y, struck.x - held.x)
    lance(g, x, y, heading)
    if (t < 1.12) Kit.fireTail(g, x, y, heading, 150, 9, FLAME)
    Kit.shine(g, x, y, 34, FLAME, 0.9)
    const burnt = seg(t, 1.12, 1.45)
    for (let i = 0; i < 7 && burnt > 0; i++) {
      const high = (30 + 44 * hx(i, 1, 8)) * eOut(3 * burnt) * (0.85 + 0.15 * Math.sin(20 * T + 2 * i))
      tongue(g, x + 19 * (i - 3), FLOOR, 11, high, 4 * Math.sin(9 * T + i), 1 - 0.5 * burnt)
    }
    shockRing(g, EMBERS, 4, x, y - 10, 20 + 100 * eOut(burnt), Kit.dying(t, 1.12, 1.4))
  }
  embers(g, T, 40, 5, 0, LW, FLOOR)
  Kit.flare(S, '#ffa040', 0.6, 1.12, 1.45)
}

export const grobrax_pUlt = {
  ult: {
    line: 'Все за меня, будет жарко!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.45,
    sfx: [
      [0.1, 'shield'],
      [0.45, 'rumble'],
      [0.95, 'whoosh'],
      [1.12, 'crit'],
    ],
    act: throwTheLance,
  },
} satisfies Partial<Kit.HeroFilms>
