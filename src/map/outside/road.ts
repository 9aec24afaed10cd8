// The road between two worlds, as it passes the windows of the train: three pictures that run at their own speeds, each of
// which begins anew at its end.
import { context2d, mkCanvas } from '../../art/canvas.ts'
import { pen, type TilePen } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'

/** Layer pixels after which everything comes again. */
const LOOP = 1024
const HEIGHT = 48
/** Between two lamps of the road, and how fast they pass, in layer pixels and seconds. */
export const LAMPS = 512
export const LAMP_SPEED = 300

const { floor, PI, round, sin } = Math

/** Clouds of faint light and the far stars. */
function farSky(P: TilePen): void {
  const { g } = P
  const sky = g.createLinearGradient(0, 0, 0, HEIGHT)
  sky.addColorStop(0, '#060818')
  sky.addColorStop(1, '#1c1646')
  g.fillStyle = sky
  g.fillRect(0, 0, LOOP, HEIGHT)
  for (let i = 0; i < 18; i++) {
    const r = 24 + 40 * hash(i, 3, 111)
    const y = HEIGHT * hash(i, 2, 111)
    const colour = ['120, 70, 210', '40, 110, 220', '210, 90, 150'][i % 3]
    // A cloud on the seam is seen at both ends.
    for (const loop of [-1, 0, 1]) {
      const x = LOOP * (hash(i, 1, 111) + loop)
      const cloud = g.createRadialGradient(x, y, 0, x, y, r)
      cloud.addColorStop(0, `rgba(${colour}, 0.34)`)
      cloud.addColorStop(1, `rgba(${colour}, 0)`)
      g.fillStyle = cloud
      g.fillRect(x - r, y - r, 2 * r, 2 * r)
    }
  }
  for (let x = 0; x < LOOP; x++) {
    for (let i = 0; i < 2; i++) {
      if (hash(x, i, 112) < 0.42) continue
      const k = hash(x, i, 113)
      P.dot(x, floor(HEIGHT * hash(x, i, 114)), k > 0.9 ? '#fff4c8' : k > 0.6 ? '#d8e0ff' : '#6a78b0')
    }
  }
}

/** Drifting rocks, some with a light on them. */
function rocks(P: TilePen): void {
  for (let i = 0; i < LOOP / 64; i++) {
    const [r, y] = [2 + floor(4 * hash(i, 1, 115)), round(12 + (HEIGHT - 20) * hash(i, 2, 115))]
    const left = 64 * i + floor(40 * hash(i, 3, 115))
    P.oval(left, y, 2 * r, r, '#1c1a38')
    P.oval(left - 1, y - 1, 2 * r - 2, r - 1, '#3a3868')
    P(left - r, y - r + 1, r, 1, '#7a7ab8')
    if (hash(i, 4, 115) > 0.7) P.dot(left + r, y, '#ffb060')
  }
}

/** What is so near that it is only a streak, and the lamps of the road with their rail of light. */
function nearLights(P: TilePen): void {
  const { g } = P
  for (let x = 0; x < LOOP; x += 32) {
    const i = x / 32
    const w = 14 + floor(34 * hash(i, 1, 116))
    const y = floor(HEIGHT * hash(i, 2, 116))
    const streak = g.createLinearGradient(x, 0, x + w, 0)
    streak.addColorStop(0, 'rgba(210, 226, 255, 0.85)')
    streak.addColorStop(1, 'rgba(140, 160, 255, 0)')
    g.fillStyle = streak
    g.fillRect(x, y, w, 1)
  }
  for (let x = 0; x < LOOP; x++) P(x, 38, 1, 1, sin((2 * PI * (x % 32)) / 32) > 0 ? '#ffca78' : '#c87a3a')
  for (let x = 0; x < LOOP; x += LAMPS) {
    const smear = g.createLinearGradient(x, 0, x + 70, 0)
    smear.addColorStop(0, 'rgba(255, 226, 160, 0.9)')
    smear.addColorStop(1, 'rgba(255, 170, 80, 0)')
    g.fillStyle = smear
    g.fillRect(x, 24, 70, 5)
    P(x - 1, 28, 2, 12, '#5a4434')
    P(x - 3, 23, 6, 6, '#fff0c0')
    P(x - 2, 24, 4, 4, '#ffffff')
  }
}

/** From the far to the near. */
const PARTS = [
  { paint: farSky, speed: 5 },
  { paint: rocks, speed: 46 },
  { paint: nearLights, speed: LAMP_SPEED },
]

let pictures: HTMLCanvasElement[] | undefined
let strip: HTMLCanvasElement | undefined

/** So many pixels of the road at a time, from a place on. */
export function roadView(from: number, w: number, t: number): HTMLCanvasElement {
  pictures ??= PARTS.map(({ paint }) => {
    const canvas = mkCanvas(LOOP, HEIGHT)
    const g = context2d(canvas)
    const P = pen(g)
    // What reaches over one end comes in again at the other.
    for (const x of paint === farSky ? [0] : [-LOOP, 0, LOOP]) {
      g.setTransform(1, 0, 0, 1, x, 0)
      paint(P)
    }
    return canvas
  })
  if (strip?.width !== w) strip = mkCanvas(w, HEIGHT)
  const g = context2d(strip)
  for (const [i, { speed }] of PARTS.entries()) {
    const passed = floor(from + speed * t) % LOOP
    for (let x = -((passed + LOOP) % LOOP); x < w; x += LOOP) g.drawImage(pictures[i], x, 0)
  }
  return strip
}
