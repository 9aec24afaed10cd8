// The pass finds Veklaith in the archive car, and is entered in the records before he takes it.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { hx, rect } = Kit
const SPINES = ['#8c3c38', '#38648c', '#3c7c5c', '#b89448', '#64487c', '#c8bca0']

function bookcase(g: Context, x: number, seed: number): void {
  rect(g, '#4c3220', x, 24, 58, 162)
  for (let row = 0; row < 6; row++) {
    const shelf = 50 + 26 * row
    rect(g, '#180f0a', x + 3, shelf - 22, 52, 22)
    for (let i = 0; i < 7; i++) {
      const height = 13 + Math.floor(8 * hx(i, row, seed))
      rect(g, SPINES[Math.floor(SPINES.length * hx(seed, i, row))], x + 5 + 7 * i, shelf - height, 6, height)
    }
    rect(g, 'rgba(240, 216, 150, 0.3)', x + 5, shelf - 10, 48, 1)
  }
}

function archiveCar(g: Context): void {
  bgLayer(g, 'archive car', (car) => {
    Kit.wash(car, '#141c1c', '#242820')
    for (let i = -1; i < 6; i++) bookcase(car, 3 + 64 * i, i + 2)
    Kit.ground(car, 186, '#64442c', '#2c1c14', '#24160e')
    Kit.flash(car, '#081418', 0.3)
    Kit.spotlight(car, 170, 170, 90, '#c8fff4', 0.25)
  })
}

const arrival: Kit.Shot = (S, P, k) => {
  archiveCar(S.g)
  Kit.fly(S, P, k, 0.2, 0.95, [300, 40], [150, 150], { lift: 20, s: 1.2, trail: '#c8fff4' })
}

const entry: Kit.Shot = (S, P, k) => {
  const { g } = S
  archiveCar(g)
  S.bust(P.look, 120, Kit.BASELINE, 160, { v: k > 0.6 ? { mouth: 'open' } : undefined })
  rect(g, '#f0ead8', 200, 70, 52, 68)
  for (let i = 0; i < 3; i++) rect(g, '#4c5460', 206, 79 + 8 * i, 40 * Kit.seg(k, 0.15 * i, 0.15 * i + 0.2), 1)
  Kit.pass(g, P, 225, 118, { s: 1.4, rot: 0.1 })
}

const onDuty: Kit.Shot = (S, P, k) =>
  Kit.settle(S.g, k, 1, () => {
    const hand = Kit.hand(P, 1)
    archiveCar(S.g)
    Kit.stand(S.g, '#5ad8a8')
    Kit.pose(S, P)
    Kit.pass(S.g, P, hand.x + 4, hand.y - 6, { s: 0.8, rot: 0.2, glow: 0.5 })
  })

addEntrance('veklaith', {
  d: 3.2,
  line: 'Веклайт. Я охраняю экспресс и веду его базу данных.',
  sfx: [
    [0.3, 'whoosh'],
    [1.2, 'glint'],
    [1.6, 'select'],
    [2.2, 'glint'],
  ],
  act: Kit.shots([1.1, 2.1], [arrival, entry, onDuty]),
})
