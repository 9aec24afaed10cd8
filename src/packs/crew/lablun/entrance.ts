// Lablun's gravity stops the pass in full flight, and he looks it over like a drawing.
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { CX, CY, eOut, lerp, rgba, seg } = Kit
const { sin, cos, PI } = Math
const VIOLET = '#a070ff'
const LILAC = '#d0b8ff'

const caught: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  S.bg('space', T, { drift: 30 })
  const well = eOut(seg(k, 0.7, 1.2))
  Kit.addGlow(g, 168, 100, 70 * well, VIOLET, 0.6 * well)
  Kit.orbit(g, 168, 100, 26 * well, 8 * well, 2 * T, LILAC, well)
  for (let i = 0; i < 8; i++) {
    const angle = 2.4 * T + (i * PI) / 4
    // The dots start on a ring of radius about 90 and are drawn in to about 40 as well goes from 0
    // to 1. The sine makes their distances uneven, and halving the height flattens the ring.
    const r = 40 + 50 * (1 - well) + 4 * sin(3 * i)
    Kit.rect(g, rgba(LILAC, well), Math.round(168 + r * cos(angle)), Math.round(100 + 0.5 * r * sin(angle)), 2, 2)
  }
  // The part of the flight still ahead, from 1 down to 0. Position, trail, spin and tilt all scale
  // with it, so they come to rest together at 168, 100, the centre of the well.
  const left = 1 - eOut(seg(k, 0.1, 1.2))
  const [x, y] = [lerp(168, 380, left), lerp(100, 36, left)]
  Kit.lighter(g, () => Kit.poly(g, rgba('#a8d8ff', 0.6), [x, y - 4, x + 200 * left, y - 60 * left, x, y + 4]))
  Kit.pass(g, P, x, y, { s: 1.6, spin: 14 * left, rot: -0.8 * left })
}

const appraisal: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.vgrad(g, 0, Kit.LH, [
    [0, '#0c0620'],
    [1, '#2c1458'],
  ])
  Kit.stars(g, T, 90, 21, 0.9)
  const y = 92 + 2 * sin(2 * T)
  Kit.orbit(g, 232, y, 30, 9, T, LILAC, 0.8)
  Kit.pass(g, P, 232, y, { s: 2.2, spin: 0.9 * sin(1.2 * k) })
  for (let i = 0; i < 6; i++) {
    const angle = 1.2 * T + (i * PI) / 3
    Kit.rock(g, 232 + 48 * cos(angle), y + 20 * sin(angle), 3 + (i % 3), T + i, '#8a7aa8')
  }
  S.bust(P.look, 98, Kit.FLOOR + 10, 176)
  // The cane.
  Kit.path(g, '#140c1c', 5, [150, 214, 214, 108])
  // One pixel up and left of the dark stroke, so that stroke still shows along one side as an
  // edge.
  Kit.path(g, '#5a4470', 1, [149, 213, 213, 107])
  Kit.ell(g, '#b8883a', 214, 108, 6, 6)
  Kit.ell(g, '#f4d070', 213, 107, 4.5, 4.5)
  Kit.addGlow(g, 214, 108, 20, VIOLET, 0.4 + 0.25 * sin(7 * T))
  // His glasses catch the light.
  Kit.twinkle(g, 124, 134, 13, sin(PI * seg(k, 0.65, 1.05)))
}

/** The far or the near half of the rocks that circle him. */
function belt({ g, T }: Kit.CineStage, near: boolean): void {
  for (let i = 0; i < 7; i++) {
    const angle = 0.7 * T + (2 * PI * i) / 7
    // A positive sine means lower on the screen, which counts as near. A rock passes this test in
    // exactly one of the two calls, so none is drawn twice or lost.
    if (sin(angle) > 0 !== near) continue
    Kit.rock(g, CX + 74 * cos(angle), CY - 70 + 18 * sin(angle), 4 + (i % 3) + sin(angle), T + i, near ? '#b0a0cc' : '#5a4c78')
  }
}

const centreOfGravity: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const scene = (): void => {
    S.bg('space', T, { planet: { x: 64, y: 300, r: 150, kind: 'queklim' } })
    Kit.vignette(g, 0.6, '#1c0840')
    Kit.blackHole(g, 268, 66, 11, T)
    // Far rocks, then the hero, then near rocks: the belt seems to circle him only in this order.
    belt(S, false)
    Kit.orbit(g, CX, CY - 2, 34, 7, T, LILAC, 0.8)
    Kit.stand(g, VIOLET)
    Kit.pose(S, P)
    belt(S, true)
    const { x, y } = Kit.hand(P, 1)
    const afloat = y - 8 + 2 * sin(2 * T)
    Kit.orbit(g, x + 20, afloat, 12, 4, T, LILAC, 0.8, 2)
    Kit.pass(g, P, x + 20, afloat, { spin: 1.2 * T, glow: 0.6 })
  }
  Kit.settle(g, k, 1.3, scene, 1.12)
}

// The cuts fall at 1.4 and 2.8, and k starts again with each shot, while the sounds run on the
// time of the whole entrance. The glint at 2.1 is thus 0.7 into the second shot, where the twinkle
// starts at 0.65.
addEntrance('lablun', {
  d: 4.2,
  line: 'Кадр первый: вы бросаете билет. Кадр второй: я уже здесь, коллега.',
  sfx: [
    [0.1, 'whoosh'],
    [0.75, 'rift'],
    [2.1, 'glint'],
    [2.8, 'tech'],
  ],
  act: Kit.shots([1.4, 2.8], [caught, appraisal, centreOfGravity]),
})
