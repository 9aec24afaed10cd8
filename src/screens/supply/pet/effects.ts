// What floats about the pet while it acts: letters of sleep, a flame, hearts, the lines of a hiss.
import type { Context } from '../../../art/canvas.ts'
import { glow, lighter } from '../../../art/shapes.ts'
import { rect } from '../hub/brush.ts'
import type { PetAct, PetFollower } from './table.ts'

type Acting = Pick<PetFollower, 'act' | 'actT' | 'dir'>
/** Draws about the middle of the picture's top edge; `s` is 1 for a cat of 36 pixels. */
type Effect = (c: Context, x: number, top: number, s: number, t: number, pet: Acting) => void

/** The seconds left of a sneeze between which it burns. */
export const BURNS = { from: 0.8, to: 0.15 }
const JOLT = [
  [-24, -14],
  [20, -14],
  [-20, -22],
  [16, -22],
]
const HISS_LINES = [
  [1, -0.6],
  [1.2, 0],
  [1, 0.6],
]

const FIRE = ['#c83a1a', '#ff8a2a', '#ffd45a', '#fffbe0']

/** A jet from the nose down to the ground, where it spreads: `k` runs from 0 to 1 while it flares and dies. */
function flame(c: Context, x: number, y: number, s: number, k: number): void {
  const px = Math.max(2, Math.round(2 * s))
  const rows = Math.round(12 * Math.min(1, 0.3 + 5 * k, 0.2 + 3 * (1 - k)))
  lighter(c, () => glow(c, x, y + 6 * px, 16 * px, '#ff8a30', 0.6))
  for (const [heat, colour] of FIRE.entries()) {
    for (let row = 0; row < rows - 2.4 * heat; row++) {
      const half = 1.4 + row * (0.8 - 0.17 * heat) + Math.sin(2.1 * row + 30 * k + heat)
      if (half > 0) rect(c, colour, Math.round(x - half * px), y + row * px, Math.round(2 * half * px), px)
    }
  }
  // Sparks, and the jolt about its head.
  for (let i = 0; i < 10; i++) {
    const angle = (Math.PI * i) / 9
    const away = (10 + 14 * k) * px * (0.7 + 0.3 * ((i * 7) % 3))
    rect(
      c,
      FIRE[1 + (i % 3)],
      Math.round(x + 0.6 * away * Math.cos(angle)),
      Math.round(y + 4 * px + 0.4 * away * Math.sin(angle)),
      px,
      px,
    )
  }
  for (const [dx, dy] of JOLT) rect(c, '#fffbe0', Math.round(x + dx * s), Math.round(y + dy * s), 2 * px, px)
}

/** Five pixels of the size `k` wide and tall. */
function heart(c: Context, x: number, y: number, k: number, colour: string): void {
  for (const lobe of [0, 3]) rect(c, colour, x + lobe * k, y + k, 2 * k, 2 * k)
  for (const crown of [1, 3]) rect(c, colour, x + crown * k, y, k, k)
  rect(c, colour, x + k, y + 3 * k, 3 * k, k)
  rect(c, colour, x + 2 * k, y + 4 * k, k, k)
}

const letters: Effect = (c, x, top, s, t) => {
  c.fillStyle = '#e8e4ff'
  c.textAlign = 'left'
  c.textBaseline = 'alphabetic'
  for (let i = 0; i < 3; i++) {
    const k = (0.5 * t + i / 3) % 1
    c.globalAlpha = 1 - k
    c.font = `bold ${Math.round((8 + 2 * i) * s)}px sans-serif`
    c.fillText('z', x + (6 + 10 * k + 3 * i) * s, top + (14 - 16 * k) * s)
  }
}

const sneeze: Effect = (c, x, top, s, _t, { actT }) => {
  if (actT < BURNS.from && actT > BURNS.to) flame(c, x, top + 20 * s, s, (BURNS.from - actT) / (BURNS.from - BURNS.to))
}

const hearts: Effect = (c, x, top, s, t) => {
  for (let i = 0; i < 2; i++) {
    const k = (0.9 * t + 0.5 * i) % 1
    c.globalAlpha = 1 - k
    heart(c, Math.round(x + (14 * i - 10) * s), Math.round(top + (4 - 12 * k) * s), Math.max(1, Math.round(s)), '#ff7aa8')
  }
}

const hiss: Effect = (c, x, top, s, _t, { dir }) => {
  const ahead = dir === 'right' ? s : -s
  const mouth = { x: x + 14 * ahead, y: top + 18 * s }
  c.beginPath()
  for (const [dx, dy] of HISS_LINES) {
    c.moveTo(mouth.x, mouth.y)
    c.lineTo(mouth.x + 5 * ahead * dx, mouth.y + 5 * s * dy)
  }
  c.strokeStyle = 'rgba(255, 240, 200, 0.9)'
  c.lineWidth = 1
  c.stroke()
}

const EFFECTS: { readonly [Act in PetAct]?: Effect } = { sleep: letters, sneeze, pet: hearts, love: hearts, hiss }

/** `scale` is the pixels of a unit of the cat's grid. */
export function petFx(c: Context, pet: Acting, x: number, top: number, scale: number, t: number): void {
  const effect = pet.act && EFFECTS[pet.act]
  if (!effect) return
  c.save()
  effect(c, x, top, scale / 2, t, pet)
  c.restore()
}
