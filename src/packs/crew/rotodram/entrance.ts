// Rotodram embroiders by the moon, and the pass that falls into her pool comes up as a flower.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { CX, CY, cl, ell, eOut, lerp, rgba, seg } = Kit
const { sin, cos, PI } = Math
const THREAD = '#1c9a8c'
const CREAM = '#fff4e0'
const WOOD = '#4a2c1c'
const MOONLIGHT = '#a8e0ff'

function study(g: Context, floor: number): void {
  Kit.wash(g, '#06181c', '#1a5050')
  for (let x = -44; x < 380; x += 68) Kit.rect(g, 'rgba(2, 14, 14, 0.25)', x, 0, 4, floor)
  Kit.ground(g, floor, '#38261c', '#160e0c', 'rgba(0, 0, 0, 0.35)')
}

function pool(g: Context, T: number, x: number, y: number, r: number): void {
  const ripple = (0.7 * T) % 1
  ell(g, rgba('#60c8e0', 0.4), x, y, r, 0.27 * r)
  Kit.arc(g, '#c8f0f8', 1, x, y, r, 0.27 * r)
  Kit.arc(g, rgba('#c8f0f8', 1 - ripple), 1, x, y, r * ripple, 0.27 * r * ripple)
}

function embroidery(g: Context, stitched: number): void {
  const [x, y] = [236, 150]
  Kit.shadow(g, x, 203, 50)
  Kit.path(g, WOOD, 4, [x - 18, 204, x, 180, x + 18, 204])
  ell(g, '#f0e8d0', x, y, 34, 34)
  Kit.ring(g, '#a87444', 4, x, y, 34)
  for (let i = 0; i < 5; i++) {
    const angle = (2 * PI * i) / 5 - PI / 2
    const share = cl(5 * stitched - i)
    if (share > 0) Kit.placed(g, x, y, angle, 1, () => Kit.arc(g, THREAD, 1.5, 11, 0, 9, 6, PI, PI + 2 * PI * share))
  }
  ell(g, '#e0b048', x, y, 3, 3)
  const [needleX, needleY] = [x + 14 * cos(10 * PI * stitched), y + 14 * sin(10 * PI * stitched)]
  Kit.path(g, THREAD, 1, [needleX + 6, needleY - 9, Kit.across(g, 1), 0])
  Kit.path(g, '#5a6a74', 2.5, [needleX, needleY, needleX + 6, needleY - 9])
  Kit.path(g, '#ffffff', 1, [needleX, needleY, needleX + 6, needleY - 9])
}

const needlework: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  study(g, 190)
  Kit.moonWindow(g, T, 104, 104, 70)
  Kit.plum(
    g,
    T,
    [
      [Kit.across(g, 0), 70],
      [28, 58],
      [62, 62],
      [96, 44],
      [140, 48],
    ],
    12,
  )
  embroidery(g, seg(k, 0.1, 1.2))
  Kit.petals(g, T, 18, 3)
  Kit.fly(S, P, k, 0.7, 1.5, [104, 104], [252, 132], { lift: 30, s: 1.2 })
}

const sprouting: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const left = 1 - eOut(k / 0.3)
  const grown = seg(k, 0.4, 0.8)
  const bloom = eOut(seg(k, 0.8, 1.1))
  study(g, 160)
  S.bust(P.look, 238, Kit.BASELINE, 164, { v: k < 0.7 ? { closed: true } : undefined })
  pool(g, T, 124, 178, 30)
  const stem = [0, 0.2, 0.4, 0.6, 0.8, 1].flatMap((way) => [124 + 5 * sin(PI * way * grown), 174 - 44 * way * grown])
  Kit.path(g, '#58b860', 2, stem)
  for (const side of [-1, 1]) ell(g, '#70d078', 128 + 6 * side, 156 - 3 * side, 7 * seg(grown, 0.5, 0.9), 2.6, -0.5 * side)
  Kit.pass(g, P, 124, lerp(175, 90, left), { s: 1.3, spin: 9 * left, glow: 0.7 })
  Kit.addGlow(g, 124, 130, 32, MOONLIGHT, 0.6 * bloom)
  Kit.flower(g, 124, 130, 9 * bloom, bloom, CREAM, 1)
  Kit.petals(g, T, 14, 5)
}

const garland: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const open = eOut(k / 0.7)
  const flowers = (near: boolean): void => {
    for (let i = 0; i < 10; i++) {
      const angle = 0.6 * T + (PI * i) / 5
      if (sin(angle) > 0 === near)
        Kit.flower(g, CX + 80 * open * cos(angle), CY - 6 + 14 * open * sin(angle), 5, T + i, i % 2 ? '#c8f8e0' : '#ffd0e0', open)
    }
  }
  Kit.settle(g, k, 1.3, () => {
    study(g, 180)
    Kit.moonWindow(g, T, 80, 92, 56)
    Kit.plum(
      g,
      T,
      [
        [Kit.across(g, 1), 44],
        [296, 58],
        [268, 52],
        [236, 68],
      ],
      8,
    )
    Kit.arc(g, '#e0b048', 1.5, CX, CY - 2, 90 * open, 16 * open)
    Kit.arc(g, rgba('#e0b048', 0.6), 1, CX, CY - 2, 70 * open, 12 * open)
    flowers(false)
    Kit.stand(g, MOONLIGHT)
    Kit.pose(S, P)
    flowers(true)
    const hand = Kit.hand(P, -1)
    const [x, y] = [hand.x - 14, hand.y - 4 + 2 * sin(2 * T)]
    pool(g, T, x, y, 13)
    Kit.pass(g, P, x, y - 3, { s: 0.8, glow: 0.5 })
    Kit.flower(g, x, y - 16, 6, 0.4 * T, CREAM, 1)
    Kit.petals(g, T, 16, 7)
  })
}

addEntrance('rotodram', {
  d: 4.2,
  line: 'Один билет, ложка лунного света, настоять. Зацвёл? Странно: должен был укусить.',
  sfx: [
    [0.2, 'snap'],
    [0.75, 'whoosh'],
    [1.75, 'splash'],
    [2.3, 'sparkle'],
    [2.8, 'heal'],
  ],
  act: Kit.shots([1.5, 2.8], [needlework, sprouting, garland]),
})
