// Surfaces of the clip's houses: the hall's tiles, the sofa's velvet and carving, the mansion's front, the bath's ceiling
// and plaque.
import type { Context } from '../../../art/canvas.ts'
import { rand } from '../../p3d/math.ts'
import type { SlowPainter, TexturePainter } from '../../types.ts'
import { disc, oval } from './brush.ts'

export const texTiles: TexturePainter = (g, w, h) => {
  const random = rand(823)
  const side = w / 4
  g.fillStyle = '#c6ae8e'
  g.fillRect(0, 0, w, h)
  for (let column = 0; column < 4; column++) {
    for (let row = 0; row < 4; row++) {
      const shade = 16 * random() - 8
      const [x, y] = [column * side, row * side]
      g.fillStyle = `rgb(${200 + shade}, ${180 + shade}, ${150 + shade})`
      g.fillRect(x + 2, y + 2, side - 4, side - 4)
      for (let i = 0; i < 14; i++) {
        g.fillStyle = random() > 0.5 ? 'rgba(70,45,20,0.08)' : 'rgba(255,246,224,0.1)'
        oval(g, x + side * random(), y + side * random(), 6 + 20 * random(), 4 + 10 * random(), Math.PI * random())
      }
    }
  }
  g.fillStyle = '#4a3a2c'
  for (let i = 0; i <= 4; i++) {
    g.fillRect(i * side - 1.5, 0, 3, h)
    g.fillRect(0, i * side - 1.5, w, 3)
  }
}

export const texVelvet: TexturePainter = (g, w, h) => {
  const wide = w / 6
  const tall = h / 3
  const cloth = g.createLinearGradient(0, 0, 0, h)
  cloth.addColorStop(0, '#c42032')
  cloth.addColorStop(1, '#8e1222')
  g.fillStyle = cloth
  g.fillRect(0, 0, w, h)

  const tuft = (x: number, y: number): void => {
    const fold = g.createRadialGradient(x - 0.1 * wide, y - 0.15 * tall, 4, x, y, 0.62 * wide)
    fold.addColorStop(0, 'rgba(255,150,160,0.55)')
    fold.addColorStop(0.7, 'rgba(200,40,60,0)')
    fold.addColorStop(1, 'rgba(50,0,10,0.35)')
    g.fillStyle = fold
    g.beginPath()
    g.moveTo(x, y - 0.62 * tall)
    g.lineTo(x + 0.52 * wide, y)
    g.lineTo(x, y + 0.62 * tall)
    g.lineTo(x - 0.52 * wide, y)
    g.fill()
    g.fillStyle = '#4a0610'
    disc(g, x, y - 0.6 * tall, 4)
  }
  for (let row = 0; row < 3; row++) {
    const shift = (row % 2) / 2
    for (let column = 0; column <= 6; column++) tuft((column + shift) * wide, (row + 0.5) * tall)
  }

  g.strokeStyle = 'rgba(60,4,14,0.6)'
  g.lineWidth = 2
  g.beginPath()
  for (let row = 0; row < 4; row++) {
    for (let column = -1; column < 7; column++) {
      const x = (column + (row % 2) / 2) * wide
      for (const side of [-0.5, 0.5]) {
        g.moveTo(x, (row - 0.1) * tall)
        g.lineTo(x + side * wide, (row + 0.5) * tall)
      }
    }
  }
  g.stroke()
}

export const texCarving: TexturePainter = (g, w, h) => {
  const random = rand(857)
  g.fillStyle = '#9a5e26'
  g.fillRect(0, 0, w, h)
  for (let i = 0; i < 26; i++) {
    const [x, y, r] = [(i / 26) * w + 10 * random(), h * (0.3 + 0.4 * random()), 14 + 18 * random()]
    const light = [Math.PI * random(), Math.PI * random() + 1.4 * Math.PI] as const
    const dark = [Math.PI * random(), Math.PI * random() + 1.3 * Math.PI] as const
    arc(g, 'rgba(232,170,84,0.9)', 5, x, y, r, light)
    arc(g, 'rgba(74,36,10,0.8)', 3, x + 3, y + 3, 0.6 * r, dark)
  }
}

function arc(
  g: Context,
  colour: string,
  wide: number,
  x: number,
  y: number,
  r: number,
  [from, to]: readonly [number, number],
): void {
  g.strokeStyle = colour
  g.lineWidth = wide
  g.beginPath()
  g.arc(x, y, r, from, to)
  g.stroke()
}

const LIGHT_STONE = '#efe6d2'

export const texMansion: SlowPainter = function* (g, w, h) {
  masonry(g, w, h)
  yield
  balustrade(g, w, h)
  for (const at of [0.08, 0.3, 0.52, 0.74, 0.96]) arch(g, at * w, 0.085 * w, h)
  for (const at of [0.18, 0.42, 0.64, 0.86]) sashWindow(g, at * w, h)
}

function masonry(g: Context, w: number, h: number): void {
  const random = rand(877)
  g.fillStyle = '#d6c8ae'
  g.fillRect(0, 0, w, h)
  for (let row = 0; row * 14 < h; row++) {
    for (let x = row % 2 ? -20 : 0; x < w; x += 40) {
      const v = Math.floor(24 * random())
      g.fillStyle = `rgb(${200 + v}, ${186 + v}, ${160 + v})`
      g.fillRect(x + 1, row * 14 + 1, 38, 12)
    }
  }
}

function balustrade(g: Context, w: number, h: number): void {
  g.fillStyle = '#b8a888'
  g.fillRect(0, 0.43 * h, w, 0.05 * h)
  g.fillStyle = LIGHT_STONE
  g.fillRect(0, 0.41 * h, w, 0.025 * h)
  for (let x = 6; x < w; x += 18) {
    g.fillStyle = LIGHT_STONE
    g.fillRect(x, 0.33 * h, 8, 0.08 * h)
    g.fillStyle = 'rgba(120,100,70,0.5)'
    g.fillRect(x + 6, 0.33 * h, 2, 0.08 * h)
  }
  g.fillStyle = LIGHT_STONE
  g.fillRect(0, 0.32 * h, w, 0.015 * h)
}

function arch(g: Context, x: number, half: number, h: number): void {
  const head = 0.66 * h
  g.fillStyle = '#3c3c44'
  g.beginPath()
  g.arc(x, head, half, Math.PI, 0)
  g.lineTo(x + half, h)
  g.lineTo(x - half, h)
  g.fill()
  g.strokeStyle = '#eee4cc'
  g.lineWidth = 8
  g.beginPath()
  g.arc(x, head, half + 4, Math.PI, 0)
  g.stroke()
  g.fillStyle = '#5a5a64'
  g.fillRect(x - 0.6 * half, 0.7 * h, 1.2 * half, 0.3 * h)
}

function sashWindow(g: Context, x: number, h: number): void {
  g.fillStyle = LIGHT_STONE
  g.fillRect(x - 26, 0.06 * h, 52, 0.22 * h)
  g.fillStyle = '#4a5866'
  g.fillRect(x - 18, 0.08 * h, 36, 0.18 * h)
  g.fillStyle = LIGHT_STONE
  g.fillRect(x - 2, 0.08 * h, 4, 0.18 * h)
  g.fillRect(x - 18, 0.16 * h, 36, 4)
}

export const texCeiling: TexturePainter = (g, w, h) => {
  const random = rand(937)
  const light = g.createRadialGradient(0.5 * w, 0.4 * h, 20, 0.5 * w, 0.5 * h, 0.7 * w)
  light.addColorStop(0, '#f6eedc')
  light.addColorStop(1, '#a8a092')
  g.fillStyle = light
  g.fillRect(0, 0, w, h)
  for (let i = 0; i < 300; i++) {
    g.fillStyle = random() > 0.5 ? 'rgba(90,70,50,0.08)' : 'rgba(255,252,240,0.08)'
    disc(g, w * random(), h * random(), 4 + 16 * random())
  }
}

export const texPlaque: TexturePainter = (g, w, h) => {
  g.fillStyle = '#b8902c'
  g.fillRect(0, 0, w, h)
  const frame = (colour: string, wide: number, inset: number): void => {
    g.strokeStyle = colour
    g.lineWidth = wide
    g.strokeRect(inset, inset, w - 2 * inset, h - 2 * inset)
  }
  frame('#e8c860', 6, 10)
  frame('#7a5a18', 3, 20)
  g.fillStyle = '#e0bc50'
  g.beginPath()
  g.arc(0.45 * w, 0.4 * h, 12, 0, Math.PI * 2)
  g.arc(0.56 * w, 0.55 * h, 12, 0, Math.PI * 2)
  g.arc(0.44 * w, 0.66 * h, 10, 0, Math.PI * 2)
  g.fill()
}
