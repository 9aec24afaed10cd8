// Skazhegy strikes by a wound of his own.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, eased, FLOOR, hStreaks, hx, lerp, lightBeam, lighter, path, rgba, seg, addGlow, standing, vignette } = Kit

/** Eight of them, from the chest to all sides. */
function cracks(g: Context, spread: number): void {
  for (let i = 0; i < 8; i++) {
    const angle = 0.3 + (i * Math.PI) / 4
    const corners = [150, 134]
    for (let j = 1; j <= 5; j++) {
      const jitter = (axis: number): number => 16 * (hx(i, j, axis) - 0.5)
      corners.push(150 + spread * (32 * j * Math.cos(angle) + jitter(1)), 134 + spread * (32 * j * Math.sin(angle) + jitter(2)))
    }
    path(g, rgba('#7affc8', 0.6), 1, corners)
  }
}

function payInBlood(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const spread = eased(t, 0.35, 0.75)
  const run = eased(t, 0.05, 0.35)
  const head = { x: lerp(120, 180, run), y: 118 }
  const stare = seg(t, 0.75, 1)

  backdrop(S, P, 0.65, '#04100a')
  if (spread > 0) {
    lighter(g, () => cracks(g, spread))
    addGlow(g, 150, 134, 50 * spread, '#2affa0', 0.3)
    hStreaks(g, T, 14, 5, 300, '#7affc8', 0.3 * spread, BAR, FLOOR)
  }
  standing(S, P, 150, 0.8)
  lightBeam(g, '#ff5040', 2, { x: 120, y: 154 }, head, 0.9 * run)
  addGlow(g, head.x, head.y, 6, '#ff5040', run)
  if (stare > 0) for (const side of [-1, 1]) addGlow(g, 150 + 4 * side, 85, 3 + 2 * stare, '#ff3020', 1)
  vignette(g, 0.45)
}

Kit.addFilms('skazhegy', {
  skill: {
    line: 'Первая рана — моя.',
    d: 1,
    sfx: [
      [0.02, 'rumble'],
      [0.36, 'glint'],
      [0.7, 'debuff'],
    ],
    act: payInBlood,
  },
})
