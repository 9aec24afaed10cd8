// Small drawings on papers, in the ink of their writer. Each lies in a box of 72 by 56 around the pen's origin.
import type { Context } from '../../art/canvas.ts'
import type { SketchId } from '../../core/content/documents.ts'
import { hash } from '../../core/math.ts'

/** A hand that draws: every line wavers a little, and is drawn twice. */
class Hand {
  private readonly c: Context
  private n = 0
  constructor(c: Context, ink: string) {
    this.c = c
    Object.assign(c, { strokeStyle: ink, fillStyle: ink, lineWidth: 1.3, lineCap: 'round', lineJoin: 'round' })
  }

  /** A line through x, y, x, y, … */
  line(...points: number[]): this {
    const { c } = this
    for (const pass of [0, 1]) {
      c.beginPath()
      for (let i = 0; i < points.length; i += 2) {
        const [dx, dy] = [hash(this.n, i, pass) - 0.5, hash(i, this.n, pass) - 0.5]
        c.lineTo(points[i]! + 1.1 * dx, points[i + 1]! + 1.1 * dy)
      }
      c.stroke()
    }
    this.n++
    return this
  }

  oval(x: number, y: number, rx: number, ry = rx, from = 0, to = 2 * Math.PI): this {
    const points: number[] = []
    const steps = Math.max(8, Math.round(Math.max(rx, ry) * 1.6))
    for (let i = 0; i <= steps; i++) {
      const angle = from + ((to - from) * i) / steps
      points.push(x + rx * Math.cos(angle), y + ry * Math.sin(angle))
    }
    return this.line(...points)
  }

  dot(x: number, y: number, rx: number, ry = rx): this {
    this.c.beginPath()
    this.c.ellipse(x, y, rx, ry, 0, 0, 2 * Math.PI)
    this.c.fill()
    return this
  }

  word(text: string, x: number, y: number, size: number): this {
    this.c.font = `bold ${size}px serif`
    this.c.textAlign = 'center'
    this.c.fillText(text, x, y)
    return this
  }
}

const steam = (h: Hand, x: number, y: number): void => {
  for (const dx of [-7, 0, 7]) h.line(x + dx, y, x + dx + 3, y - 4, x + dx - 2, y - 8, x + dx + 2, y - 13)
}

/** Somebody small, by a child: a head, a body, arms wide. */
const child = (h: Hand, x: number, y: number, skirt: boolean): void => {
  h.oval(x, y - 15, 4)
    .dot(x - 1.5, y - 16, 0.7)
    .dot(x + 1.5, y - 16, 0.7)
  if (skirt) h.line(x, y - 11, x - 5, y - 2, x + 5, y - 2, x, y - 11)
  else h.line(x, y - 11, x, y - 3)
  h.line(x - 5, y - 9, x, y - 8, x + 5, y - 10)
    .line(x - 2, y - 2, x - 3, y + 3)
    .line(x + 2, y - 2, x + 3, y + 3)
}

const SKETCHES: Readonly<Record<SketchId, (hand: Hand) => void>> = {
  fist(h) {
    h.line(-18, -12, -4, -16, 10, -15, 18, -9, 18, 6, 10, 14, -10, 14, -18, 8, -18, -12)
    for (const x of [-9, 0, 9]) h.line(x, -15, x, 0)
    // The thumb lies outside.
    h.line(-18, 1, -8, -1, 8, 0, 12, 4, 6, 8, -10, 8).line(-10, 14, -11, 24).line(10, 14, 12, 24)
  },
  pan(h) {
    h.oval(-8, 2, 20, 9).oval(-8, 0, 16, 6).line(12, 0, 34, -8, 35, -5, 13, 4)
    h.oval(-10, -1, 6, 3).dot(-10, -1, 2, 1.2)
    steam(h, -8, -10)
  },
  keys(h) {
    h.dot(0, -24, 2.4).line(0, -24, -8, -8).line(0, -24, 10, -9)
    for (const [x, y, lean] of [
      [-10, -3, -4],
      [12, -4, 5],
    ] as const) {
      h.oval(x, y, 6).line(x, y + 6, x + lean, y + 28)
      h.line(x + lean, y + 27, x + lean + 6, y + 26).line(x + lean * 0.8, y + 22, x + lean * 0.8 + 5, y + 21)
    }
  },
  fire(h) {
    h.line(-20, 20, 18, 12).line(-18, 12, 20, 20)
    h.line(-13, 12, -16, 0, -8, -6, -8, -18, 2, -8, 6, -24, 10, -8, 15, -2, 13, 12)
    h.line(-5, 12, -6, 4, 0, -4, 5, 4, 5, 12)
    for (const x of [-30, -24, 25, 31]) h.oval(x, 20, 4, 3)
  },
  numbers(h) {
    h.word('15', -22, 4, 22).line(-36, 2, -8, -8).line(-35, -8, -8, 3).word('10', -20, 22, 16)
    h.word('12', 12, 4, 22).word('8', 12, 22, 16)
    // The pen was held over it for long.
    h.dot(14, -3, 11, 9).dot(24, 4, 5, 4).dot(5, 6, 4).dot(29, -7, 1.8).dot(22, 13, 1.6).dot(1, -12, 1.4).dot(15, 10, 2.2, 6)
  },
  token(h) {
    h.oval(0, 8, 15).oval(0, 8, 12).oval(0, -3, 2).word('1', 0, 16, 17)
    h.line(0, -4, -4, -14, 6, -20, 16, -16, 22, -26)
  },
  saw(h) {
    h.line(-32, -6, 14, -12, 14, 4)
    const teeth: number[] = []
    for (let i = 0; i <= 10; i++) teeth.push(-32 + 4.6 * i, i % 2 ? 7 : 0)
    h.line(...teeth).line(-32, -6, -32, 0)
    h.line(14, -14, 30, -14, 33, 4, 20, 9, 14, 4).oval(23, -3, 5)
  },
  gnat(h) {
    // As large as she likes.
    h.oval(0, 4, 16, 8).oval(18, -3, 7).dot(20, -5, 1.4).oval(19, -2, 4, 3, 0.3, 2.6)
    h.line(24, -1, 36, 8).oval(-6, -12, 12, 7, 0, 6.2).oval(8, -14, 8, 6)
    for (const x of [-8, 0, 8]) h.line(x, 11, x - 4, 18, x - 2, 25)
  },
  bed(h) {
    h.line(-32, -14, -32, 20).line(32, -2, 32, 20).line(-32, 8, 32, 8).line(-32, 1, 32, 1).oval(-22, -4, 8, 4)
    for (const x of [-4, 14])
      h.line(x, 1, x, 14)
        .line(x + 4, 1, x + 4, 14)
        .line(x - 2, 5, x + 6, 5)
  },
  passed(h) {
    h.oval(0, 0, 25).oval(0, 0, 21).word('★ ★ ★', 0, -6, 9).line(-19, 8, 19, 8)
    h.line(-15, 5, 12, -2).line(-15, 2, 15, 2)
  },
  points(h) {
    // A track that parts.
    for (const dx of [0, 7]) h.line(-12 + dx, 26, -12 + dx, -26).line(-12 + dx, 14, -4 + dx, -2, 14 + dx, -26)
    for (let y = -22; y < 26; y += 8) h.line(-16, y, -1, y)
    h.line(24, 18, 24, -4).oval(24, -8, 4).line(18, 18, 30, 18)
  },
  bell(h) {
    h.oval(0, 8, 20, 18, Math.PI, 2 * Math.PI)
      .line(-24, 9, 24, 9, 24, 14, -24, 14, -24, 9)
      .dot(0, -13, 3)
    h.line(-26, -12, -32, -18).line(26, -12, 32, -18).line(0, -20, 0, -27)
  },
  scarf(h) {
    // Everybody knitted a piece.
    const [top, foot]: [number[], number[]] = [[], []]
    for (const [i, w] of [5, 8, 4, 10, 6, 9, 4, 7, 5].entries()) {
      top.push(-34 + 8 * i, -w, -27 + 8 * i, -w)
      foot.push(-34 + 8 * i, w, -27 + 8 * i, w)
    }
    h.line(...top).line(...foot)
    for (let x = -34; x < 36; x += 4) h.line(x, -4, x + 2, 4)
    for (const y of [-4, 0, 4]) h.line(-35, y, -40, y + 1).line(37, y, 42, y - 1)
  },
  children(h) {
    for (let i = 0; i < 5; i++) child(h, -32 + 16 * i, 8 + 3 * (i % 2), i % 2 === 0)
  },
  coat(h) {
    h.oval(0, -18, 6).line(-9, -21, 9, -21).line(-6, -21, -5, -27, 5, -27, 6, -21)
    h.line(-4, -12, -12, 20, 12, 20, 4, -12, -4, -12).line(0, -12, 0, 20).line(-8, -6, -17, 6).line(8, -6, 18, -2)
    h.oval(22, 0, 5, 3).line(16, 3, 28, 3).line(-5, 20, -6, 27).line(5, 20, 6, 27)
    steam(h, 22, -5)
  },
  factory(h) {
    h.line(-32, 22, -32, 2, -20, -6, -20, 2, -8, -6, -8, 2, 4, -6, 4, 2, 32, 2, 32, 22, -32, 22)
    h.line(14, 2, 15, -22, 22, -22, 23, 2)
    for (const x of [-26, -14, -2, 10, 22]) h.line(x - 3, 9, x + 3, 9, x + 3, 15, x - 3, 15, x - 3, 9)
    for (let i = 0; i < 14; i++) h.dot(-34 + 70 * hash(i, 1), -26 + 24 * hash(i, 2), 0.9)
  },
  lamp(h) {
    h.line(0, 26, 0, -8).line(-8, 26, 8, 26).line(-7, -8, 7, -8, 9, -20, 0, -26, -9, -20, -7, -8).dot(0, -14, 3, 4)
    for (let i = 0; i < 8; i++) {
      const angle = (i * Math.PI) / 4 + 0.39
      h.line(16 * Math.cos(angle), -15 + 14 * Math.sin(angle), 25 * Math.cos(angle), -15 + 21 * Math.sin(angle))
    }
  },
  pot(h) {
    h.oval(0, -4, 22, 5).line(-22, -4, -20, 18, -12, 24, 12, 24, 20, 18, 22, -4).line(-22, 2, -29, 2, -29, 8, -21, 8)
    h.line(22, 2, 29, 2, 29, 8, 21, 8).line(6, -6, 20, -24)
    steam(h, -6, -10)
  },
  iron(h) {
    h.line(-28, 16, 28, 16, 22, 0, 2, -4, -24, 2, -28, 16).line(-12, -2, -10, -16, 14, -16, 16, -3).line(-28, 20, 28, 20)
    for (const x of [-34, 34]) h.line(x, 6, x + (x < 0 ? -3 : 3), 2).line(x, 12, x + (x < 0 ? -4 : 4), 12)
    h.word('♪', 30, -10, 15)
  },
  radio(h) {
    h.line(-26, -6, 26, -6, 26, 22, -26, 22, -26, -6).oval(-12, 8, 9).oval(-12, 8, 4).line(16, -6, 26, -27)
    for (const y of [0, 5]) h.line(4, y, 21, y)
    h.oval(8, 14, 3).oval(18, 14, 3).oval(26, -27, 5, 5, -1, 1.2).oval(26, -27, 9, 9, -1, 1.2)
  },
  boiler(h) {
    h.line(-18, 24, -18, -10)
      .line(18, 24, 18, -10)
      .oval(0, -10, 18, 8, Math.PI, 2 * Math.PI)
      .line(-18, 24, 18, 24)
    h.oval(0, 2, 6)
      .line(0, 2, 3, -2)
      .line(-10, 12, 10, 12, 10, 20, -10, 20, -10, 12)
      .line(18, 0, 30, 0, 30, -22)
      .line(0, -18, 0, -27)
  },
  sprout(h) {
    h.line(-12, 6, 12, 6, 9, 25, -9, 25, -12, 6).line(0, 6, 1, -10).oval(-6, -3, 6, 3).oval(7, -7, 6, 3)
    for (let i = 0; i < 6; i++) h.oval(1 + 5 * Math.cos(i * 1.05), -16 + 5 * Math.sin(i * 1.05), 3)
    h.line(-14, 0, -5, 4).line(-14, 3, -6, 6)
  },
  mugs(h) {
    for (const x of [-18, 16])
      h.oval(x, -4, 10, 3)
        .line(x - 10, -4, x - 9, 18, x + 9, 18, x + 10, -4)
        .oval(x + 13, 6, 4, 6, -1.5, 1.5)
    steam(h, -18, -9)
  },
  train(h) {
    h.line(-32, 12, -32, -8, -12, -8, -12, 2, 20, 2, 26, 12, -32, 12)
      .line(12, 2, 12, -8, 18, -8, 18, 2)
      .line(-28, -3, -18, -3, -18, 3, -28, 3, -28, -3)
    for (const x of [-24, -8, 8, 20]) h.oval(x, 15, 5)
    h.line(-36, 21, 36, 21).oval(19, -16, 4).oval(26, -22, 6)
  },
  snowman(h) {
    h.oval(0, 14, 12)
      .oval(0, -4, 9)
      .oval(0, -18, 6)
      .dot(-2, -19, 0.9)
      .dot(2, -19, 0.9)
      .line(0, -17, 7, -15)
      .line(-9, -6, -22, -14)
      .line(9, -6, 22, -12)
  },
}

export const SKETCH_H = 62

/** Draws them side by side around (x, y). */
export function drawSketches(c: Context, ids: readonly SketchId[], x: number, y: number, ink: string): void {
  ids.forEach((id, i) => {
    c.save()
    c.translate(x + 104 * (i - (ids.length - 1) / 2), y)
    c.rotate(0.08 * (hash(i, ids.length) - 0.5))
    SKETCHES[id](new Hand(c, ink))
    c.restore()
  })
}
