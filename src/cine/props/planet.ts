// A planet seen from space.
import { rgba } from '../../art/numbers.ts'
import { ell, glow } from '../../art/shapes.ts'

/** An ocean world for "blue", an ice world for every other kind. Its clouds sway slowly. */
export function planet(g: CanvasRenderingContext2D, x: number, y: number, r: number, kind: string, t: number): void {
  const blue = kind === 'blue'
  // The halo reaches beyond the disc, so it has to be painted before the clip is set.
  glow(g, x, y, 1.35 * r, blue ? '#6ab0ff' : '#b8e0ff', 0.35)
  g.save()
  g.beginPath()
  g.arc(x, y, r, 0, Math.PI * 2)
  // Everything up to restore() is cut to the disc, which lets the ground and the night be plain
  // squares and the cloud bands overrun the rim.
  g.clip()
  const ground = g.createRadialGradient(x - 0.4 * r, y - 0.45 * r, 0.1 * r, x, y, r)
  ground.addColorStop(0, blue ? '#bfe0ff' : '#ffffff')
  ground.addColorStop(0.5, blue ? '#4a86c8' : '#c8dcee')
  ground.addColorStop(1, blue ? '#12305a' : '#4a5e7a')
  g.fillStyle = ground
  g.fillRect(x - r, y - r, 2 * r, 2 * r)
  for (let i = 0; i < 6; i++) {
    // The bands shorten towards the poles: half-width 0.84 r for i 2 and 3, 0.6 r for i 0 and 5.
    const reach = r * (0.9 - 0.12 * Math.abs(i - 2.5))
    ell(g, rgba('#ffffff', 0.18), x + 0.2 * r * Math.sin(0.1 * t + i), y - 0.6 * r + 0.24 * r * i, reach, 0.05 * r)
  }
  // The shadow deepens towards the right, away from the highlight at the upper left, and lies over
  // the clouds too.
  const night = g.createLinearGradient(x - 0.1 * r, 0, x + r, 0)
  night.addColorStop(0, rgba('#00000a', 0))
  night.addColorStop(1, rgba('#00000a', 0.75))
  g.fillStyle = night
  g.fillRect(x - r, y - r, 2 * r, 2 * r)
  g.restore()
}
