// Vaglol overtakes the train on a kite with the pass on its tail, and lands on the roof.
import * as Kit from '../../../draws/intros/kit.ts'
import { kite } from '../../../draws/intros/props/trades.ts'
import { addEntrance } from '../../scene-kit.ts'
import { kiteSky } from '../scenes/sets.ts'

const { CX, CY, hx, lerp, rect, seg, sm } = Kit
const { sin } = Math
const RED = '#e04028'
const GOLD = '#ffc838'

/** The land far below, which goes by at `pace`, with the row `top` as its horizon. */
function land({ g, T }: Kit.CineStage, top: number, pace: number): void {
  for (const [i, col] of ['#a8c4cc', '#88b098', '#5c8c60'].entries()) {
    const ridge = Array.from({ length: 45 }, (_, n) => {
      const x = -64 + 10 * n
      const way = 0.02 * (x + pace * T * (i + 1) * (i + 1)) * (1 + 0.2 * i)
      return [x, top + 14 * i + (6 + 3 * i) * (sin(way) + 0.5 * sin(2.3 * way + i))]
    })
    Kit.poly(g, col, [...ridge.flat(), 384, Kit.LH, -64, Kit.LH])
  }
}

/** Wind that whistles past. */
const wind = ({ g, T }: Kit.CineStage): void => Kit.hStreaks(g, T, 12, 3, 340, '#ffffff', 0.45, 30, 210)

const string = (g: Kit.CineStage['g'], from: Kit.Point, to: Kit.Point, sag: number): void =>
  Kit.path(
    g,
    '#fff8e8',
    1,
    [0, 0.2, 0.4, 0.6, 0.8, 1].flatMap((k) => [lerp(from.x, to.x, k), lerp(from.y, to.y, k) + 4 * sag * k * (1 - k)]),
  )

const flight: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  kiteSky(g, T)
  land(S, 168, 26)
  // The train is there already, and not for long.
  const rail = 212
  rect(g, '#5a4a48', 0, rail + 2, Kit.LW, 3)
  for (let i = 0; i < 12; i++) rect(g, '#4a3c3c', 380 - ((40 * i + 90 * T) % 480), rail + 5, 5, 40)
  Kit.expressSide(S, lerp(330, 150, k / 1.1), rail, { s: 0.8 })
  wind(S)
  const [x, y] = [lerp(40, 196, sm(k / 1.2)), 202 + 4 * sin(5 * k)]
  const hangs = { k: 2, s: 0.62, pose: 'hang', v: { mood: 'smile', mouth: 'open' } } as const
  const hand = Kit.handOf(S, P.look, x, y, hangs)
  const tail = { x: x - 66, y: 84 + 6 * sin(4 * T) }
  string(g, { x: hand.x, y: 58 }, tail, 8)
  Kit.pass(g, P, tail.x, tail.y + 6, { s: 1.1, glow: 0.5, rot: 0.3 * sin(6 * k) })
  kite(g, hand.x, 58, 2.8, RED, T, 0)
  Kit.path(g, '#7a4a28', 3, [hand.x - 16, hand.y, hand.x + 16, hand.y])
  for (const side of [-16, 16]) Kit.path(g, '#fff8e8', 1, [hand.x, 58, hand.x + side, hand.y])
  S.fig(P.look, x, y, hangs)
}

const landing: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const e = sm(seg(k, 0.1, 0.5))
  kiteSky(g, T)
  land(S, 150, 40)
  wind(S)
  const at = { x: lerp(300, 246, e), y: lerp(20, 62, e) }
  const [x, size] = [124, 150]
  const fist = { x: x + (37 * size) / 64, y: Kit.BASELINE - (23 * size) / 64 }
  string(g, at, fist, 6 * (1 - e))
  kite(g, at.x, at.y, 2, RED, T, 0)
  Kit.bustHolding(S, P.look, x, Kit.BASELINE, size, { v: { mood: k < 0.55 ? 'serious' : 'sly', gaze: 1 } }, 1, () =>
    Kit.pass(g, P, 0, -20, { s: 1.8, glow: 0.4, rot: 0.1 * sin(7 * T) }),
  )
}

/** A stretch of the train's roof, 120 wide. */
const roof = Kit.thing((g) => {
  rect(g, '#3a4058', 0, 0, 120, 26)
  rect(g, '#565e80', 0, 0, 120, 4)
  rect(g, '#b89048', 0, 8, 120, 2)
  for (let i = 0; i < 10; i++) rect(g, '#8a92b0', 5 + 12 * i, 5, 2, 1)
  rect(g, '#20243a', 117, 0, 3, 26)
  rect(g, '#2c3048', 34, -6, 40, 7)
  for (let i = 0; i < 6; i++) rect(g, '#6a7294', 38 + 6 * i, -4, 3, 4)
})

const ace: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    kiteSky(g, T)
    land(S, 150, 12)
    for (const [i, x] of [40, 104, 254, 300].entries()) {
      const at = { x: x + 6 * sin(0.8 * T + i), y: 58 + 16 * hx(i, 1, 9) + 5 * sin(2 * T + i) }
      string(g, at, { x: x < CX ? 60 : 276, y: CY - 6 }, 9)
      kite(g, at.x, at.y, 1.7, i % 2 ? RED : GOLD, T, i)
    }
    wind(S)
    for (let i = -1; i < 4; i++) roof(g, -64 + 120 * i + 60, CY - 2)
    Kit.stand(g, GOLD)
    Kit.presents(S, P, 1, { mood: 'cool' })
  })
}

addEntrance('vaglol', {
  d: 3.2,
  line: 'Змея посадила, билет цел. А поезд у вас всегда так плетётся? Пустите за рычаги.',
  sfx: [
    [0.1, 'whoosh'],
    [1.35, 'swing'],
    [1.8, 'ticket'],
    [2.1, 'buff'],
  ],
  act: Kit.shots([1.1, 2.1], [flight, landing, ace]),
})
