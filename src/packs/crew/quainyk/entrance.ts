// Quainyk pours her coffee in the night parlour, and the pass lands beside the cup.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { LH, LW, rect, seg, sm } = Kit
const BRASS = '#c9a45c'
const WOOD = '#4a2818'
const LAMP = '#ffb060'

/** The parlour's wall, with its window as far as `right`. */
function wall(g: Context, T: number, right: number, sill: number): void {
  Kit.vgrad(g, 0, LH, [
    [0, '#1c0e0c'],
    [1, '#48241a'],
  ])
  Kit.windowStars(g, T, -60, 46, right + 60, sill - 46, Math.round(right / 5), true)
  for (let x = right; x > -60; x -= 74) rect(g, WOOD, x - 3, 46, 6, sill - 46)
  rect(g, BRASS, -60, 44, right + 63, 2)
  rect(g, BRASS, -60, sill, right + 63, 3)
}

const pouring: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  wall(g, T, 382, 128)
  Kit.vgrad(g, 162, LH, [
    [0, '#8a5630'],
    [1, '#3a2010'],
  ])
  for (const y of [162, 172, 187, 206]) rect(g, 'rgba(30, 14, 6, 0.4)', 0, y, LW, 1)
  Kit.addGlow(g, 40, 40, 170, LAMP, 0.4)
  Kit.cup(g, 150, 176, 2.4)
  const rot = -0.2 - 0.55 * sm(k / 0.25) + 0.4 * sm(seg(k, 0.95, 1.3))
  const y = 108 - 20 * sm(seg(k, 0.95, 1.4))
  if (k > 0.15 && k < 0.95) {
    const [x0, y0] = Kit.potMouth(214, y, rot)
    const stream = [0, 0.25, 0.5, 0.75, 1].flatMap((way) => [Kit.lerp(x0, 152, way), Kit.lerp(y0, 155, way * way)])
    Kit.path(g, Kit.COFFEE, 4, stream)
    Kit.path(g, '#b06a30', 1.5, stream)
  }
  Kit.pot(g, 214, y, rot)
  Kit.steam(g, T, 150, 152, 34, 0.5 * seg(k, 0.5, 0.8))
  Kit.fly(S, P, k, 0.55, 1.3, [306, 4], [184, 184], { lift: 16, s: 1.6, rot: -0.35 })
  if (k > 1.3) Kit.twinkle(g, 184, 184, 14, 1 - seg(k, 1.3, 1.5))
}

const aroma: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  wall(g, T, 122, 150)
  Kit.addGlow(g, 210, 100, 160, LAMP, 0.6)
  S.bust(P.look, 214 + 3 * k, Kit.BASELINE, 172, { v: k < 0.5 ? { closed: true } : undefined })
  Kit.cup(g, 64, 214, 3.2)
  Kit.steam(g, T, 64, 184, 64, 0.5)
  Kit.pass(g, P, 114, 200, { s: 2.2, rot: -0.35, glow: 0.6 })
}

const tableForTwo: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1.3, () => {
    S.bg('parlor', T, { moving: true })
    Kit.flash(g, '#1c0c04', 0.3)
    Kit.shadow(g, 104, 206, 44)
    Kit.ell(g, WOOD, 104, 204, 14, 3)
    rect(g, WOOD, 102, 150, 4, 54)
    Kit.ell(g, WOOD, 104, 148, 36, 7)
    Kit.ell(g, '#a06c3c', 104, 145, 36, 7)
    for (const x of [82, 126]) {
      Kit.cup(g, x, 146, 1.1)
      Kit.steam(g, T + x, x, 135, 18, 0.6)
    }
    Kit.pass(g, P, 104, 144, { s: 0.9, rot: 0.2, glow: 0.5 })
    Kit.stand(g, '#ff9a40')
    Kit.suitcase(g, 246, Kit.CY)
    Kit.pose(S, P)
  })
}

addEntrance('quainyk', {
  d: 4.2,
  line: 'Квайник, машинист. До следующей станции две чашки. Первая уже ваша.',
  sfx: [
    [0.2, 'splash'],
    [0.6, 'whoosh'],
    [1.3, 'ticket'],
    [2, 'glint'],
    [2.8, 'horn'],
  ],
  act: Kit.shots([1.5, 2.8], [pouring, aroma, tableForTwo]),
})
