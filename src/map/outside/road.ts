// The road between two worlds, as it passes the windows of the train. Each picture runs at its own speed and begins anew
// at its end.
import { hash } from '../../core/math.ts'
import type { TilePen } from '../pen.ts'

/** Layer pixels after which everything comes again. */
export const LOOP = 1024
/** Between two lamps of the road. */
export const LAMPS = 512

const { floor, PI, round, sin } = Math

/** Clouds of faint light and the far stars. */
export function farSky(P: TilePen, W: number, H: number): void {
  const { g } = P
  const sky = g.createLinearGradient(0, 0, 0, H)
  sky.addColorStop(0, '#060818')
  sky.addColorStop(1, '#1c1646')
  g.fillStyle = sky
  g.fillRect(0, 0, W, H)
  for (let i = 0; i < 18; i++) {
    const r = 24 + 40 * hash(i, 3, 111)
    const y = H * hash(i, 2, 111)
    const colour = ['120, 70, 210', '40, 110, 220', '210, 90, 150'][i % 3]
    // A cloud on the seam is seen at both ends.
    for (const x of [LOOP * hash(i, 1, 111), LOOP * hash(i, 1, 111) + LOOP]) {
      const cloud = g.createRadialGradient(x, y, 0, x, y, r)
      cloud.addColorStop(0, `rgba(${colour}, 0.34)`)
      cloud.addColorStop(1, `rgba(${colour}, 0)`)
      g.fillStyle = cloud
      g.fillRect(x - r, y - r, 2 * r, 2 * r)
    }
  }
  for (let x = 0; x < W; x++) {
    const at = x % LOOP
    for (let i = 0; i < 2; i++) {
      if (hash(at, i, 112) < 0.42) continue
      const k = hash(at, i, 113)
      P.dot(x, floor(H * hash(at, i, 114)), k > 0.9 ? '#fff4c8' : k > 0.6 ? '#d8e0ff' : '#6a78b0')
    }
  }
}

/** Drifting rocks, some with a light on them. */
export function rocks(P: TilePen, W: number, H: number): void {
  for (let x = 0; x < W; x++) {
    const at = x % LOOP
    if (at % 64) continue
    const i = at / 64
    const [r, y] = [2 + floor(4 * hash(i, 1, 115)), round(12 + (H - 20) * hash(i, 2, 115))]
    const left = x + floor(40 * hash(i, 3, 115))
    P.oval(left, y, 2 * r, r, '#1c1a38')
    P.oval(left - 1, y - 1, 2 * r - 2, r - 1, '#3a3868')
    P(left - r, y - r + 1, r, 1, '#7a7ab8')
    if (hash(i, 4, 115) > 0.7) P.dot(left + r, y, '#ffb060')
  }
}

/** What is so near that it is only a streak, and the lamps of the road with their rail of light. */
export function nearLights(P: TilePen, W: number, H: number): void {
  const { g } = P
  for (let x = 0; x < W; x += 32) {
    const i = (x % LOOP) / 32
    const w = 14 + floor(34 * hash(i, 1, 116))
    const y = floor(H * hash(i, 2, 116))
    const streak = g.createLinearGradient(x, 0, x + w, 0)
    streak.addColorStop(0, 'rgba(210, 226, 255, 0.85)')
    streak.addColorStop(1, 'rgba(140, 160, 255, 0)')
    g.fillStyle = streak
    g.fillRect(x, y, w, 1)
  }
  for (let x = 0; x < W; x++) P(x, 38, 1, 1, sin((2 * PI * (x % 32)) / 32) > 0 ? '#ffca78' : '#c87a3a')
  for (let x = 0; x < W; x += LAMPS) {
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
