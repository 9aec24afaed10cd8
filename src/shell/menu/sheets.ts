// What a text is written on: paper, a folded sheet, iron, a box lid, an album, a page that children wrote.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import type { DocDef } from '../../core/content/documents.ts'
import { hash } from '../../core/math.ts'
import { drawSketches, SKETCH_H } from './sketches.ts'

export interface Sheet {
  edge: string
  text: string
  heading: string
  rule: string
  /** The light edge of letters that are punched or burnt in. */
  carved?: string
  /** Each line has another hand. */
  inks?: readonly string[]
}

type Ground = NonNullable<DocDef['on']> | NonNullable<DocDef['kind']>

const INK = { text: '#2a2018', heading: '#6a2a1a', rule: 'rgba(90, 70, 40, 0.22)' }

export const SHEETS: Readonly<Record<Ground, Sheet>> = {
  paper: { edge: '#c8b48a', ...INK },
  worn: { edge: '#a08858', ...INK },
  folded: { edge: '#b8a478', ...INK },
  book: { edge: '#8a5a3a', text: '#2a1e14', heading: '#5a2a5a', rule: 'rgba(90, 60, 40, 0.2)' },
  screen: { edge: '#2a6aa8', text: '#a8e0ff', heading: '#ffd890', rule: 'rgba(86, 212, 255, 0.08)' },
  iron: {
    edge: '#20262c',
    text: '#14181c',
    heading: '#101418',
    rule: 'rgba(10, 14, 18, 0.35)',
    carved: 'rgba(214, 226, 236, 0.55)',
  },
  lid: {
    edge: '#3a2412',
    text: '#2a1406',
    heading: '#3a1408',
    rule: 'rgba(40, 20, 6, 0.35)',
    carved: 'rgba(255, 224, 170, 0.3)',
  },
  album: { edge: '#1e2a24', text: '#f0e8d0', heading: '#ffe0a0', rule: 'rgba(255, 240, 200, 0.2)' },
  child: {
    edge: '#c8c0a8',
    text: '#2a3a8a',
    heading: '#c0304a',
    rule: 'rgba(90, 130, 210, 0.3)',
    inks: ['#2a3a9a', '#b02a4a', '#1e7a3a', '#8a3a9a', '#c05a10', '#20708a', '#5a4a20', '#3a3a3a', '#a02a8a'],
  },
}

/** Around the sheet, for its shadow. */
const PAD = 12
const FACE: Readonly<Partial<Record<Ground, string>>> = {
  paper: '#efe6cf',
  worn: '#e2d3ac',
  folded: '#e9dfc4',
  book: '#e8dcc0',
  screen: '#081a30',
  album: '#33463c',
  child: '#f6f2e4',
}

/** Fibres and specks, `n` of them. */
function grain(g: Context, w: number, h: number, n: number, colours: readonly string[], long: number): void {
  for (let i = 0; i < n; i++) {
    g.fillStyle = colours[i % colours.length]!
    g.fillRect(Math.floor(w * hash(i, 1)), Math.floor(h * hash(i, 2)), 1 + Math.floor(long * hash(i, 3)), 1)
  }
}

function stain(g: Context, x: number, y: number, r: number): void {
  g.strokeStyle = 'rgba(120, 74, 26, 0.2)'
  g.lineWidth = 3
  g.beginPath()
  g.ellipse(x, y, r, r * 0.94, 0.3, 0.4, 6.1)
  g.stroke()
  g.fillStyle = 'rgba(120, 74, 26, 0.06)'
  g.fill()
}

/** A crease: light on one side, shade on the other, worn through in places. */
function crease(g: Context, x: number, y: number, w: number, h: number): void {
  const across = w > h
  g.fillStyle = 'rgba(70, 50, 20, 0.3)'
  g.fillRect(x, y, w, h)
  g.fillStyle = 'rgba(255, 252, 236, 0.75)'
  if (across) g.fillRect(x, y + 1, w, 1)
  else g.fillRect(x + 1, y, 1, h)
  for (let i = 0; i < 26; i++) {
    const at = hash(i, w, h) * (across ? w : h)
    g.fillStyle = i % 3 ? 'rgba(255, 250, 230, 0.8)' : 'rgba(130, 96, 50, 0.4)'
    g.fillRect(across ? x + at : x - 1, across ? y - 1 : y + at, across ? 2 + 5 * hash(i, 9) : 3, across ? 3 : 2 + 5 * hash(i, 9))
  }
}

/** Bites out of the edges. */
function frayed(g: Context, w: number, h: number): void {
  g.globalCompositeOperation = 'destination-out'
  g.fillStyle = '#000'
  for (let i = 0; i < 90; i++) {
    const along = hash(i, 4)
    const r = 0.8 + 2 * hash(i, 5) ** 3
    const [x, y] = [
      [along * w, 0],
      [along * w, h],
      [0, along * h],
      [w, along * h],
    ][i % 4]!
    g.beginPath()
    g.arc(x!, y!, r, 0, 2 * Math.PI)
    g.fill()
  }
  g.globalCompositeOperation = 'source-over'
}

function rivet(g: Context, x: number, y: number, [dark, light]: readonly [string, string]): void {
  g.fillStyle = 'rgba(0, 0, 0, 0.45)'
  g.fillRect(x - 3, y - 2, 8, 8)
  g.fillStyle = dark
  g.fillRect(x - 3, y - 3, 7, 7)
  g.fillStyle = light
  g.fillRect(x - 2, y - 2, 3, 3)
}

/** `between` moves a height to the gap between two lines of the text. */
const GROUNDS: Readonly<Partial<Record<Ground, (g: Context, w: number, h: number, between: (y: number) => number) => void>>> = {
  worn(g, w, h, between) {
    stain(g, w - 70, h - 54, 26)
    stain(g, 60, 40, 17)
    crease(g, 0, between(h / 2), w, 1)
    frayed(g, w, h)
  },
  folded(g, w, h, between) {
    // Each quarter takes the light in its own way.
    g.fillStyle = 'rgba(90, 66, 30, 0.1)'
    g.fillRect(w / 2, 0, w / 2, h / 2)
    g.fillRect(0, h / 2, w / 2, h / 2)
    crease(g, Math.round(w / 2), 0, 1, h)
    crease(g, 0, between(h / 2), w, 1)
    frayed(g, w, h)
  },
  book(g, w, h) {
    const fold = g.createLinearGradient(0, 0, 46, 0)
    fold.addColorStop(0, 'rgba(70, 36, 20, 0.85)')
    fold.addColorStop(0.25, 'rgba(70, 36, 20, 0.3)')
    fold.addColorStop(1, 'rgba(70, 36, 20, 0)')
    g.fillStyle = fold
    g.fillRect(0, 0, 46, h)
    // The pages below.
    for (let i = 1; i < 5; i++) {
      g.fillStyle = i % 2 ? 'rgba(90, 60, 30, 0.4)' : 'rgba(255, 250, 230, 0.6)'
      g.fillRect(w - i, 0, 1, h)
    }
    for (let y = 18; y < h; y += 46) {
      g.fillStyle = '#f4ead0'
      g.fillRect(3, y, 2, 14)
    }
  },
  iron(g, w, h) {
    const face = g.createLinearGradient(0, 0, w, h)
    for (const [at, col] of [
      [0, '#8d9aa4'],
      [0.35, '#75828c'],
      [0.5, '#9aa8b2'],
      [0.7, '#6c7882'],
      [1, '#7f8c96'],
    ] as const)
      face.addColorStop(at, col)
    g.fillStyle = face
    g.fillRect(0, 0, w, h)
    grain(g, w, h, 900, ['rgba(255, 255, 255, 0.1)', 'rgba(0, 0, 0, 0.12)'], 26)
    for (let i = 0; i < 46; i++) {
      const r = 3 + 12 * hash(i, 8) ** 2
      g.fillStyle = `rgba(${120 + 40 * hash(i, 1)}, 62, 22, ${0.08 + 0.16 * hash(i, 2)})`
      g.beginPath()
      const side = i % 3
      g.ellipse(side ? w * hash(i, 3) : 8 * hash(i, 3), side === 1 ? h - 9 * hash(i, 4) : h * hash(i, 4), r, r * 0.7, 0, 0, 7)
      g.fill()
    }
    for (const x of [12, w - 13]) for (const y of [12, h - 13]) rivet(g, x, y, ['#4a545c', '#c8d4dc'])
  },
  lid(g, w, h, between) {
    const planks = Math.max(3, Math.round(h / 74))
    const tops = Array.from({ length: planks }, (_, i) => (i ? between((i * h) / planks) : 0))
    for (const [i, top] of tops.entries()) {
      const high = (tops[i + 1] ?? h) - top
      g.fillStyle = ['#b98a52', '#ad7e48', '#c2945c'][i % 3]!
      g.fillRect(0, top, w, high)
      for (let k = 0; k < 60; k++) {
        g.fillStyle = k % 2 ? 'rgba(80, 44, 14, 0.2)' : 'rgba(255, 226, 170, 0.14)'
        g.fillRect(w * hash(i, k) - 40, top + high * hash(k, i, 2), 50 + 120 * hash(i, k, 3), 1)
      }
      g.strokeStyle = 'rgba(80, 44, 14, 0.3)'
      g.lineWidth = 1
      for (const r of [3, 6, 9]) {
        g.beginPath()
        g.ellipse(w * (0.1 + 0.8 * hash(i, 77)), top + high / 2, 2 * r, r, 0, 0, 7)
        g.stroke()
      }
      g.fillStyle = 'rgba(30, 14, 4, 0.8)'
      g.fillRect(0, top - 1, w, 2)
      for (const x of [10, w - 11]) rivet(g, x, Math.round(top + high / 2), ['#4a3a30', '#a89a8a'])
    }
  },
  album(g, w, h) {
    grain(g, w, h, 1600, ['rgba(255, 255, 255, 0.05)', 'rgba(0, 0, 0, 0.09)'], 3)
    g.fillStyle = 'rgba(0, 0, 0, 0.35)'
    g.fillRect(0, 0, 14, h)
    for (let y = 20; y < h; y += 30) {
      g.fillStyle = '#0a0e0c'
      g.fillRect(5, y, 5, 5)
    }
  },
  child(g, w, h) {
    g.fillStyle = 'rgba(210, 60, 70, 0.4)'
    g.fillRect(20, 0, 1, h)
    stain(g, w - 46, 40, 14)
  },
}

/** The machines of a family on blueprints: those who have a figure, and those who are known from their parts. */
function drawBlueprints(g: Context, x: number, y: number, w: number): void {
  const relatives = ['tresodrun', '', 'pump', 'quegus', 'bigroth']
  const step = w / relatives.length
  relatives.forEach((who, i) => {
    const [left, wide, high] = [Math.round(x + step * i + 3), Math.round(step - 7), 88]
    g.fillStyle = 'rgba(0, 0, 0, 0.4)'
    g.fillRect(left + 2, y + 3, wide, high)
    g.fillStyle = '#1d4f8f'
    g.fillRect(left, y, wide, high)
    g.fillStyle = 'rgba(190, 224, 255, 0.16)'
    for (let at = 6; at < wide; at += 8) g.fillRect(left + at, y, 1, high)
    for (let at = 6; at < high; at += 8) g.fillRect(left, y + at, wide, 1)
    const middle = left + wide / 2
    if (who && who !== 'pump') drawOutline(g, who, middle, y + high - 5)
    else drawMachine(g, who === 'pump', middle, y + high / 2 + 2)
    g.strokeStyle = '#d8ecff'
    g.lineWidth = 1
    // Nobody can measure the last one: the sizes change.
    if (i < 4) {
      g.beginPath()
      g.moveTo(left + 5.5, y + 12)
      g.lineTo(left + 5.5, y + high - 6)
      g.moveTo(left + 3, y + 12.5)
      g.lineTo(left + 9, y + 12.5)
      g.moveTo(left + 3, y + high - 5.5)
      g.lineTo(left + 9, y + high - 5.5)
      g.stroke()
    }
    g.fillStyle = '#f0e8d0'
    for (const cx of [left - 2, left + wide - 6]) for (const cy of [y - 2, y + high - 6]) g.fillRect(cx, cy, 8, 8)
  })
}

/** Somebody's figure as white lines. */
function drawOutline(g: Context, who: string, x: number, feet: number): void {
  const size = 96
  const figure = context2d(memoryCanvas(size, size))
  Gfx.drawFigure(figure, lookOf(who), size / 2, size - 6, 0.8)
  const white = context2d(memoryCanvas(size, size))
  for (const [dx, dy] of [
    [1, 0],
    [-1, 0],
    [0, 1],
    [0, -1],
  ] as const)
    white.drawImage(figure.canvas, dx, dy)
  white.globalCompositeOperation = 'source-in'
  white.fillStyle = '#e8f4ff'
  white.fillRect(0, 0, size, size)
  white.globalCompositeOperation = 'destination-out'
  white.drawImage(figure.canvas, 0, 0)
  g.save()
  g.drawImage(white.canvas, Math.round(x - size / 2), Math.round(feet - size + 6))
  g.globalCompositeOperation = 'luminosity'
  g.globalAlpha = 0.55
  g.drawImage(figure.canvas, Math.round(x - size / 2), Math.round(feet - size + 6))
  g.restore()
}

/** A pump, or an uncle cut open: wheels and a boiler inside a coat of sheet metal. */
function drawMachine(g: Context, pump: boolean, x: number, y: number): void {
  g.strokeStyle = '#e8f4ff'
  g.lineWidth = 1
  const ring = (cx: number, cy: number, r: number): void => {
    g.beginPath()
    g.arc(x + cx, y + cy, r, 0, 2 * Math.PI)
    g.stroke()
  }
  const box = (left: number, top: number, w: number, h: number): void => g.strokeRect(x + left + 0.5, y + top + 0.5, w, h)
  if (pump) {
    box(-9, -8, 18, 36)
    box(-14, 28, 28, 5)
    ring(0, 8, 6)
    box(-3, -22, 6, 14)
    box(-20, -25, 40, 4)
    box(9, 12, 14, 5)
    return
  }
  box(-17, -12, 34, 38)
  box(-9, -30, 18, 15)
  for (const [cx, cy, r] of [
    [-7, -2, 7],
    [6, 4, 5],
    [-4, 14, 6],
    [8, 17, 4],
    [-4, -23, 2],
    [4, -23, 2],
  ] as const) {
    ring(cx, cy, r)
    ring(cx, cy, r / 3)
  }
  for (let at = -14; at < 17; at += 6) {
    g.beginPath()
    g.moveTo(x + at, y - 12)
    g.lineTo(x + at - 4, y - 6)
    g.stroke()
  }
}

export const ALBUM_H = 104

/** How much room the drawings of a text take. */
export const sketchRoom = ({ sketch, on }: DocDef): number => (on === 'album' ? ALBUM_H : sketch ? SKETCH_H : 0)

const painted = new WeakMap<DocDef, HTMLCanvasElement>()

/** The empty sheet with its drawings, which are painted once. `lines` is where the text goes, and `sketch` the top of the drawings. */
function paint(
  doc: DocDef,
  w: number,
  h: number,
  sketch: number | undefined,
  lines: readonly [from: number, step: number],
): HTMLCanvasElement {
  const ground: Ground = doc.on ?? doc.kind ?? 'paper'
  const { edge, rule, text } = SHEETS[ground]
  const sheet = context2d(memoryCanvas(w, h))
  sheet.fillStyle = FACE[ground] ?? edge
  sheet.fillRect(0, 0, w, h)
  if (ground !== 'screen' && ground !== 'iron' && ground !== 'lid') {
    grain(sheet, w, h, 900, ['rgba(120, 90, 40, 0.1)', 'rgba(255, 255, 255, 0.3)', 'rgba(90, 60, 30, 0.08)'], 5)
    const old = sheet.createRadialGradient(w / 2, h / 2, h / 3, w / 2, h / 2, Math.max(w, h) * 0.62)
    old.addColorStop(0, 'rgba(120, 80, 30, 0)')
    old.addColorStop(1, 'rgba(120, 80, 30, 0.26)')
    sheet.fillStyle = old
    sheet.fillRect(0, 0, w, h)
  }
  if (ground === 'child' || ground === 'book') {
    sheet.fillStyle = rule
    for (let y = lines[0]; y < h - 10; y += lines[1]) sheet.fillRect(12, y, w - 24, 1)
  }
  const [from, step] = lines
  GROUNDS[ground]?.(sheet, w, h, (y) => from + step * Math.round((y - from) / step))
  if (sketch !== undefined) {
    if (ground === 'album') drawBlueprints(sheet, 22, sketch + 6, w - 40)
    else drawSketches(sheet, doc.sketch ?? [], w / 2, sketch + SKETCH_H / 2, text)
  }
  const all = context2d(memoryCanvas(w + 2 * PAD, h + 2 * PAD))
  all.shadowColor = 'rgba(0, 0, 0, 0.6)'
  all.shadowBlur = 8
  all.shadowOffsetY = 4
  all.drawImage(sheet.canvas, PAD, PAD)
  return all.canvas
}

export function drawSheet(
  c: Context,
  doc: DocDef,
  { x, y, w, h }: { x: number; y: number; w: number; h: number },
  sketch: number | undefined,
  lines: readonly [from: number, step: number],
): void {
  let canvas = painted.get(doc)
  if (canvas?.height !== h + 2 * PAD) {
    canvas = paint(doc, w, h, sketch, lines)
    painted.set(doc, canvas)
  }
  c.drawImage(canvas, x - PAD, y - PAD)
}
