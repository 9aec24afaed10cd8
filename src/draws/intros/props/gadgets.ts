// The things of those who rob, guard and rescue in costume.
import type { Context } from '../../../art/canvas.ts'
import { fill, heart, heartPath, stroke } from '../../../art/outlines.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { loop } from '../../../cine/pictures/kit.ts'

const { poly, rect, rgba } = Kit
const PINK = '#ff8ac8'
const HEART = '#ff5aa0'
const RED = '#e0304a'
const TURN = 2 * Math.PI

/** A shield in the shape of a heart, with a film of light in it. */
export function heartShield(g: Context, x: number, y: number, r: number, a: number, film = 0): void {
  if (!(r > 0 && a > 0)) return
  heartPath(g, x, y, r)
  if (film > 0) fill(g, rgba(PINK, film))
  stroke(g, rgba(HEART, a), 2)
}

export const wand = Kit.thing((g) => {
  rect(g, '#ff7ab8', -1, 0, 2, 28)
  for (const side of [-1, 1]) poly(g, '#fbf4f8', [0, 2, 13 * side, -6, 9 * side, 3])
  heart(g, 0, 0, 6, '#c5883d')
  heart(g, 0, 0, 4.6, '#ff4a96')
})

const paintedDevice = Kit.prop(
  (g, _, time) => {
    rect(g, '#1a1a22', -10, -6, 20, 12)
    rect(g, '#3a3a48', -9, -5, 18, 10)
    rect(g, '#8a8a98', 6, -10, 1, 4)
    for (const [i, lamp] of ['#ff3a5a', '#5ae8f8', '#ffd060', '#7aff8a'].entries()) {
      rect(g, Math.floor(6 * time + i) % 3 ? '#2a2a30' : lamp, -7 + 4 * i, -1, 2, 2)
    }
  },
  { loop: 0.5, pictures: 3 },
)

/** The thief's gadget, whose four lamps chase each other. */
export function device(g: Context, x: number, y: number, s: number, time: number): void {
  paintedDevice(g, x, y, { s, t: time })
}

export function portal(g: Context, x: number, y: number, r: number, a: number, time: number): void {
  if (!(r > 0 && a > 0)) return
  const depth = g.createRadialGradient(x, y, 0, x, y, r)
  depth.addColorStop(0, rgba('#0a0008', a))
  depth.addColorStop(0.7, rgba('#3a0418', 0.9 * a))
  depth.addColorStop(1, rgba(RED, 0.6 * a))
  g.beginPath()
  g.ellipse(x, y, 0.7 * r, r, 0, 0, TURN)
  fill(g, depth)
  stroke(g, rgba(RED, a), 3)
  for (let i = 0; i < 6; i++) loop(g, rgba('#ffd0dc', a), 1.5, x, y, 0.75 * r, 1.05 * r, 0, 3 * time + i, 3 * time + i + 0.3)
}
