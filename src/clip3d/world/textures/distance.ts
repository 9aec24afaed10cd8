// What stands against the sky: a line of trees and three ridges of mountains, cut out around their outlines.
import { rand } from '../../p3d/math.ts'
import type { TexturePainter } from '../../types.ts'
import { across, disc, veil } from './brush.ts'

const LEAVES = { deep: '#1f5230', dark: '#2e6a3a', middle: '#428a46', light: '#5ca852' }

/** It can go on beside itself. */
export const texTrees: TexturePainter = (g, w, h) => {
  const random = rand(887)
  g.clearRect(0, 0, w, h)
  veil(g, w, h, LEAVES.dark)
  // The crowns' dark inside, so that no leaves hang in the air.
  g.fillStyle = LEAVES.dark
  for (let i = 0; i <= 8; i++) {
    const k = i % 8
    disc(g, (i / 8) * w, h * (0.5 + 0.07 * Math.sin(k * 2.4)), h * (0.25 + 0.05 * Math.sin(k * 1.7)))
  }
  g.fillRect(0, h * 0.5, w, h * 0.5)
  for (let i = 0; i < 260; i++) {
    const [x, y, r, shade] = [w * random(), h * (0.12 + 0.75 * random()), 6 + 16 * random(), random()]
    across(g, w, 1e6, x, y, r, () => {
      g.fillStyle = shade < 0.33 ? LEAVES.dark : shade < 0.66 ? LEAVES.middle : LEAVES.light
      disc(g, 0, 0, r)
      g.globalAlpha = 0.5
      g.fillStyle = '#80c46c'
      disc(g, -0.3 * r, -0.35 * r, 0.45 * r)
    })
  }
  g.fillStyle = LEAVES.dark
  g.fillRect(0, h * 0.82, w, h * 0.18)
  g.globalAlpha = 0.4
  for (let i = 0; i < 140; i++) {
    g.fillStyle = random() < 0.5 ? LEAVES.middle : LEAVES.deep
    const [x, y, r] = [w * random(), h * (0.86 + 0.14 * random()), 4 + 7 * random()]
    across(g, w, 1e6, x, y, r, () => disc(g, 0, 0, r))
  }
  g.globalAlpha = 1
}

const RIDGES = [
  { base: 0.55, amp: 0.45, colour: '#8ab4c4', seed: 3 },
  { base: 0.7, amp: 0.4, colour: '#5e9a8a', seed: 7 },
  { base: 0.86, amp: 0.22, colour: '#4e8a5e', seed: 11 },
]
const STEP = 8

export const texMountains: TexturePainter = (g, w, h) => {
  g.clearRect(0, 0, w, h)
  veil(g, w, h, RIDGES[0].colour)
  for (const { base, amp, colour, seed } of RIDGES) {
    const random = rand(seed)
    const crags = Array.from({ length: Math.ceil(w / STEP) }, random)
    g.fillStyle = colour
    g.beginPath()
    g.moveTo(0, h)
    for (let x = 0; x <= w; x += STEP) {
      // Whole waves only, so that the last point meets the first.
      const turn = (Math.PI * 2 * x) / w
      const crag = crags[(x / STEP) % crags.length]
      g.lineTo(
        x,
        h * base - amp * h * (0.5 + 0.3 * Math.sin(3 * turn + seed) + 0.12 * Math.sin(8 * turn + 2 * seed) + 0.05 * crag),
      )
    }
    g.lineTo(w, h)
    g.fill()
  }

  const random = rand(911)
  g.globalCompositeOperation = 'source-atop'
  g.globalAlpha = 0.25
  g.fillStyle = '#2c6a42'
  for (let i = 0; i < 200; i++) disc(g, w * random(), h * (0.55 + 0.4 * random()), 3 + 6 * random())
  g.globalAlpha = 1
  g.globalCompositeOperation = 'source-over'
}
