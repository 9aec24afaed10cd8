// The conductor as he models his outfits: he turns like a card, hops, says a line and sends up notes.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { hidreskanOutfitLook } from '../../../art/people/look-of.ts'
import { ell, poly, rect } from '../../../art/shapes.ts'
import { hash } from '../../../core/math.ts'
import type { UI } from '../../../shell/ui.ts'

const HIDRESKAN = { x: 192, foot: 414, s: 4 }

/** Seconds. */
const [SPIN, HOP, SAY, NOTE_LIFE, SPARK_LIFE] = [0.36, 0.5, 3.4, 2.6, 0.6]
const NOTE_COL = ['#e4f6ff', '#bfe6ff', '#fff4d8']
const [BUBBLE, BUBBLE_EDGE, BUBBLE_INK, BUBBLE_FOOT] = ['#fff8e6', '#1a1208', '#2a1a10', 126] as const

function note(c: Context, x: number, y: number, col: string): void {
  const shadow = '#0a0c20'
  ell(c, shadow, x + 1, y + 1, 4.2, 3.2, -0.4)
  rect(c, shadow, x + 4, y - 11, 2, 12)
  ell(c, col, x, y, 4, 3, -0.4)
  rect(c, col, x + 3, y - 12, 2, 12)
  // The flag.
  c.beginPath()
  c.moveTo(x + 5, y - 12)
  c.quadraticCurveTo(x + 12, y - 9, x + 9, y - 3)
  c.lineTo(x + 8, y - 4)
  c.quadraticCurveTo(x + 9, y - 8, x + 5, y - 9)
  c.fill()
}

function sparkle(c: Context, x: number, y: number, r: number): void {
  const k = 0.28 * r
  poly(c, '#fff6d8', [x, y - r, x + k, y - k, x + r, y, x + k, y + k, x, y + r, x - k, y + k, x - r, y, x - k, y - k])
}

function bubble(ui: UI, c: Context, text: string): void {
  const lines = ui.wrap(text, 210, 11).slice(0, 3)
  const w = Math.ceil(Math.max(...lines.map((line) => ui.measure(line, 11)))) + 18
  const h = 14 * lines.length + 12
  const [x, y] = [Math.round(Math.max(10, Math.min(222 - w / 2, 364 - w))), BUBBLE_FOOT - h]
  rect(c, BUBBLE_EDGE, x - 1, y - 1, w + 2, h + 2)
  rect(c, BUBBLE, x, y, w, h)
  poly(c, BUBBLE_EDGE, [202, 126, 214, 126, 200, 140])
  poly(c, BUBBLE, [203.5, 125, 212.5, 125, 201.5, 137])
  for (const [i, line] of lines.entries()) ui.text(line, x + 9, y + 7 + 14 * i, { size: 11, col: BUBBLE_INK, shadow: false })
}

export class Model {
  /** The outfit on the figure: it follows the chosen card when he stands edge-on. */
  shown: string
  say: { t: number; text: string } | null = null
  private t = 0
  private spin: { t: number; to: string } | null = null
  private hop: { t: number } | null = null
  private notes: { x: number; y: number; t: number; sway: number; col: string }[] = []
  private sparks: { x: number; y: number; t: number; r: number }[] = []

  constructor(outfit: string) {
    this.shown = outfit
  }

  turnTo(outfit: string): void {
    this.spin = { t: 0, to: outfit }
  }

  /** `seed` scatters the notes. */
  rejoice(text: string, seed: number): void {
    this.hop = { t: 0 }
    this.say = { t: 0, text }
    for (let i = 0; i < 5; i++) {
      const [x, y] = [122 + 34 * i + 10 * hash(i, seed, 3), 230 + 40 * hash(i, seed, 5)]
      this.notes.push({ x, y, t: -0.18 * i, sway: 6 * hash(i, seed, 7), col: NOTE_COL[i % 3] })
    }
  }

  tick(dt: number): void {
    const { spin, hop, say } = this
    if (spin && spin.t < SPIN / 4 && spin.t + dt >= SPIN / 4) {
      this.shown = spin.to
      for (let i = 0; i < 8; i++) {
        const angle = (i * Math.PI) / 4
        this.sparks.push({ x: HIDRESKAN.x + 70 * Math.cos(angle), y: 300 + 90 * Math.sin(angle), t: 0, r: 4 + 2 * (i % 3) })
      }
    }
    for (const aging of [spin, hop, say, ...this.notes, ...this.sparks]) if (aging) aging.t += dt
    this.t += dt
    if (spin && spin.t >= SPIN) this.spin = null
    if (hop && hop.t >= HOP) this.hop = null
    if (say && say.t >= SAY) this.say = null
    this.notes = this.notes.filter(({ t }) => t < NOTE_LIFE)
    this.sparks = this.sparks.filter(({ t }) => t < SPARK_LIFE)
  }

  draw(ui: UI, c: Context): void {
    this.figure(c)
    for (const { x, y, t, r } of this.sparks) {
      c.globalAlpha = 1 - t / SPARK_LIFE
      sparkle(c, x, y - 30 * t, r * (1 - (0.5 * t) / SPARK_LIFE))
    }
    for (const { x, y, t, sway, col } of this.notes) {
      if (t <= 0) continue
      c.globalAlpha = Math.min(1, 4 * t, 1.6 * (NOTE_LIFE - t))
      note(c, x + 6 * Math.sin(4 * t + sway), y - 46 * t, col)
    }
    if (this.say) {
      c.globalAlpha = Math.min(1, 6 * this.say.t, 3 * (SAY - this.say.t))
      bubble(ui, c, this.say.text)
    }
    c.globalAlpha = 1
  }

  private figure(c: Context): void {
    const { x, foot, s } = HIDRESKAN
    const lift = this.hop ? 16 * Math.sin((Math.PI * this.hop.t) / HOP) : 0
    const bob = this.hop ? 0 : Math.round(1.5 * Math.sin(2.4 * this.t))
    const width = Math.cos((2 * Math.PI * (this.spin?.t ?? 0)) / SPIN)
    ell(c, 'rgba(0, 0, 0, 0.35)', x, foot + 2, 70 - lift, 11 - 0.3 * lift)
    c.save()
    c.translate(x, 0)
    c.scale(Math.abs(width) < 0.08 ? 0.08 : width, 1)
    Gfx.drawFigure(c, hidreskanOutfitLook(this.shown), 0, foot - lift + bob, s)
    c.restore()
  }
}
