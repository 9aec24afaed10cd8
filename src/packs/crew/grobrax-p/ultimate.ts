// Grobrax with the lance: a wall of plates shuts them in, and the burning lance comes over it.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { AMBER, EMBERS, FLAME, wall } from './props.ts'

const { eOut, FLOOR, hx, LW, lerp, poly, rect, seg, shine } = Kit

const THROWS = 0.94
const LANDS = 1.12

/** The fist is at the point, in its middle. */
const lance = Kit.thing((g) => {
  rect(g, '#4a2c1c', -70, -2.6, 130, 5.2)
  rect(g, '#c88a30', -70, -2.6, 130, 1.6)
  for (const band of [-66, -10, 8, 50]) rect(g, '#f0c050', band, -3.4, 5, 6.8)
  poly(g, '#e8842a', [56, 0, 64, -9, 74, -6, 104, 0, 74, 6, 64, 9])
  poly(g, '#fff0c0', [60, -1, 66, -8, 74, -5, 104, 0])
})

const PLANTS = poseOf([4, 0, [-30, 34], [48, 98], [-6, -84], [96, -4]], 'plants the lance')
const AIMS = poseOf([-18, 10, [70, 92], [-104, -200], [-34, -10], [34, 2]], 'aims the lance')
const HURLS = poseOf([28, -14, [-70, -50], [70, 58], [-50, -60], [52, -6]], 'hurls the lance')

/** Fire on its blade. */
function burning(S: Kit.CineStage, hand: Kit.Point, rot: number, s: number): void {
  const tip = { x: hand.x + 82 * s * Math.cos(rot), y: hand.y + 82 * s * Math.sin(rot) }
  Kit.flames(S.g, tip.x, tip.y + 8 * s, 34 * s, 44 * s, S.T)
  shine(S.g, tip.x, tip.y, 50 * s, FLAME, 0.7)
}

function throwTheLance(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const v = { ...Kit.without(P, 'glaive'), mood: 'serious' } as const
  Kit.skyOf(g, '#1c0a10', '#b04c1c', [0.5, '#5c1c18'])
  shine(g, 190, 150, 170, '#ff8a30', 0.4)
  if (t < 0.54) {
    wall(g, eOut(seg(t, 0.06, 0.4)))
    Kit.flash(g, '#200804', 0.42)
    S.lamp({ at: [190, 50], colour: '#ffc070', reach: 130, shadow: '#2c0c08', depth: 0.6 })
    const rot = -1.36
    Kit.wielding(S, P, [116, 236, { k: 2.4, pose: PLANTS, v }], (hand) => {
      burning(S, hand!, rot, 0.86)
      lance(S, hand!.x, hand!.y, 0.86, rot)
    })
    Kit.embers(g, T, 30, 5, 0, LW, FLOOR)
    return
  }
  Kit.jolted(S, LANDS, 6, () => {
    // Behind them there is no way out.
    bgLayer(g, 'wall of plates', (own) => {
      wall(own, 1)
      Kit.flash(own, '#200804', 0.52)
    })
    const landed = t - LANDS
    const aim = Kit.victims(S, P, 258, 206, LANDS)
    const hurled = t >= THROWS
    const him = [
      lerp(52, 78, eOut(seg(t, THROWS - 0.08, THROWS + 0.1))),
      214,
      { k: 2, s: 0.86, pose: hurled ? HURLS : AIMS, v: { ...v, mouth: 'open' } },
    ] as const
    Kit.shadow(g, him[0], 212, 54)
    const stands = Math.PI / 2 + 0.36
    if (!hurled) {
      const hand = Kit.handOf(S, P.look, ...him)
      // The shaft lies over his shoulder, behind the head.
      burning(S, hand, -0.42, 0.8)
      lance(S, hand.x, hand.y, 0.8, -0.42)
      S.fig(P.look, ...him)
      return
    }
    S.fig(P.look, ...him)
    const k = seg(t, THROWS, LANDS)
    const end = { x: aim.x - 12, y: 150 }
    const at = Kit.thrown({ x: 120, y: 96 }, end, k, 64)
    const next = Kit.thrown({ x: 120, y: 96 }, end, k + 0.02, 64)
    const heading = landed > 0 ? stands : Math.atan2(next.y - at.y, next.x - at.x)
    if (landed <= 0) {
      Kit.fireTail(g, at.x, at.y, heading, 120, 13, FLAME)
      burning(S, at, heading, 0.8)
    } else {
      Kit.billow(g, end.x, 186 - 40 * landed, 62, Kit.SMOKE, {
        k: seg(landed, 0.05, 0.5),
        a: 0.8 * Kit.waning(landed, 0.25, 0.53),
        seed: 3,
      })
      Kit.impact(g, end.x, 196, 84, seg(landed, 0, 0.45), AMBER, 2)
      // The fire runs from it to both sides.
      for (let i = 0; i < 7; i++) {
        const aside = 30 * (i - 3)
        const high = (28 + 34 * hx(i, 1, 8)) * eOut(seg(landed, 0.03 * Math.abs(i - 3), 0.2 + 0.03 * Math.abs(i - 3)))
        Kit.flames(g, end.x + aside, FLOOR + 1, 36, high, T, Kit.FIRE, i)
      }
    }
    lance(S, at.x, at.y, 0.8, heading)
  })
  rect(g, '#1c0804', 0, FLOOR, LW, 30)
  Kit.embers(g, T, 40, 5, 0, LW, FLOOR, EMBERS)
  Kit.flare(S, '#ffa040', 0.5, LANDS, LANDS + 0.12)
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
