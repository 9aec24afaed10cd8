// The ground of the clip's sets: grass, flagstones, the bath's water and the sand below it.
import { rand } from '../../p3d/math.ts'
import type { SlowPainter, TexturePainter } from '../../types.ts'
import { across, oval } from './brush.ts'

const PATCHES = [
  ['#8ed25c', 0.35],
  ['#4f9a38', 0.3],
  ['#74bc4a', 0.3],
] as const
const BLADES = [
  ['#b4e47c', 0.6],
  ['#3f8a34', 0.55],
  ['#62ac40', 0.55],
  ['#2f7230', 0.5],
] as const

export const texGrass: SlowPainter = function* (g, w, h) {
  const random = rand(709)
  g.fillStyle = '#6cb844'
  g.fillRect(0, 0, w, h)

  for (let i = 0; i < 260; i++) {
    const [x, y, r, turn] = [w * random(), h * random(), 10 + 40 * random(), Math.PI * random()]
    const [colour, alpha] = PATCHES[i % PATCHES.length]
    g.fillStyle = colour
    g.globalAlpha = alpha
    across(w, h, x, y, r, (px, py) => oval(g, px, py, r, r / 2, turn))
  }

  g.lineCap = 'round'
  for (let i = 0; i < 2600; i++) {
    if (i % 650 === 0) yield
    const [x, y, tall, tilt] = [w * random(), h * random(), 4 + 10 * random(), 6 * (random() - 0.5)]
    const [colour, alpha] = BLADES[i % BLADES.length]
    g.strokeStyle = colour
    g.globalAlpha = alpha
    g.lineWidth = 1 + 1.2 * random()
    g.beginPath()
    across(w, h, x, y, 16, (px, py) => {
      g.moveTo(px, py)
      g.quadraticCurveTo(px + 0.4 * tilt, py - 0.6 * tall, px + tilt, py - tall)
    })
    g.stroke()
  }
  g.globalAlpha = 1
}

export const texFlags: TexturePainter = (g, w, h) => {
  const random = rand(811)
  const tall = h / 8
  g.fillStyle = '#d8c8a8'
  g.fillRect(0, 0, w, h)
  for (let row = 0; row < 8; row++) {
    for (let x = -60 * random(); x < w; ) {
      const wide = 50 + 70 * random()
      const level = 196 + Math.floor(40 * random())
      g.fillStyle = `rgb(${level + 10}, ${level - 4}, ${level - 30})`
      g.fillRect(x + 2, row * tall + 2, wide - 4, tall - 4)
      g.fillStyle = 'rgba(255,250,235,0.25)'
      g.fillRect(x + 2, row * tall + 2, wide - 4, 4)
      x += wide
    }
  }
}

export const texWaterTop: TexturePainter = (g, w, h) => {
  const random = rand(919)
  g.fillStyle = '#7a9a62'
  g.fillRect(0, 0, w, h)
  g.globalAlpha = 0.3
  for (let i = 0; i < 60; i++) {
    g.fillStyle = i % 2 ? '#b2cc8e' : '#55774c'
    oval(g, w * random(), h * random(), 20 + 60 * random(), 6 + 14 * random())
  }
  g.globalAlpha = 1
}

export const texSandy: SlowPainter = function* (g, w, h) {
  const random = rand(929)
  const sand = g.createLinearGradient(0, 0, 0, h)
  sand.addColorStop(0, '#8a9a4c')
  sand.addColorStop(0.5, '#a89a64')
  sand.addColorStop(1, '#8a9a4c')
  g.fillStyle = sand
  g.fillRect(0, 0, w, h)

  yield

  g.lineWidth = 3
  g.lineCap = 'round'
  g.strokeStyle = '#f4ecae'
  for (let i = 0; i < 150; i++) {
    g.globalAlpha = 0.2 + 0.3 * random()
    g.beginPath()
    across(w, h, w * random(), h * random(), 60, (x, y) => {
      g.moveTo(x, y)
      g.bezierCurveTo(x + 20, y - 10, x + 30, y + 14, x + 54, y + 4)
    })
    g.stroke()
  }

  yield

  g.globalAlpha = 0.2
  g.fillStyle = '#5c6234'
  for (let i = 0; i < 40; i++) {
    const [x, y, rx, ry] = [w * random(), h * random(), 30 + 40 * random(), 10 + 20 * random()]
    across(w, h, x, y, rx, (px, py) => oval(g, px, py, rx, ry))
  }
  g.globalAlpha = 1
}
