// The page's side of `npm run look`: draws the named scenes and hands them back as PNG data.
import { context2d, mkCanvas } from '../../src/art/canvas.ts'
import { setCurrentLang } from '../../src/core/language.ts'
import type { Look, Looks, Painting } from '../../src/look.ts'

export interface Order {
  name: string
  en: boolean
  wide: boolean
  size: number
  frames: number
  every: number
}

const scenes = new Map<string, Look>()

export function register(file: string, looks: Looks): void {
  for (const [name, look] of Object.entries(looks)) {
    if (scenes.has(name)) throw new Error(`${file}: another scene is called ${name}`)
    scenes.set(name, look)
  }
}

export function names(): string[] {
  return [...scenes.keys()].sort()
}

export function draw(order: Order): string {
  if (order.en) setCurrentLang('en')
  const look = find(order.name)
  const times = Array.from({ length: order.frames }, (_, i) => i * order.every)
  const pictures = times.flatMap((time) => {
    const list = Array.isArray(look) ? look : [look]
    return list.map((painting) => ({
      label: [painting.label, order.frames > 1 ? `${Math.round(time * 1000) / 1000} s` : ''].filter(Boolean).join(' '),
      canvas: still(painting, time, order.size),
    }))
  })
  return (pictures.length === 1 ? pictures[0].canvas : sheet(pictures)).toDataURL('image/png')
}

type Labelled = Painting & { label?: string }

function find(name: string): Labelled | Labelled[] {
  const known = scenes.get(name)
  if (known) return typeof known === 'function' ? [...known()] : known
  const cut = name.lastIndexOf('/')
  const parent = scenes.get(name.slice(0, cut))
  const one = typeof parent === 'function' && parent().find(({ label }) => label === name.slice(cut + 1))
  if (!one) throw new Error(`no scene is called ${name}`)
  return { ...one, label: undefined }
}

function still({ size: [width, height], paint, back }: Painting, time: number, scale: number): HTMLCanvasElement {
  const small = mkCanvas(width, height)
  paint(context2d(small), time, width, height)
  const big = document.createElement('canvas')
  big.width = Math.round(width * scale)
  big.height = Math.round(height * scale)
  const g = context2d(big)
  if (back) {
    g.fillStyle = back
    g.fillRect(0, 0, big.width, big.height)
  } else checker(g)
  g.imageSmoothingEnabled = false
  g.drawImage(small, 0, 0, big.width, big.height)
  return big
}

function checker(g: CanvasRenderingContext2D): void {
  const { width, height } = g.canvas
  g.fillStyle = '#2c2c34'
  g.fillRect(0, 0, width, height)
  g.fillStyle = '#34343e'
  for (let y = 0; y < height; y += 8) for (let x = (y / 8) % 2 ? 8 : 0; x < width; x += 16) g.fillRect(x, y, 8, 8)
}

const GAP = 8
const LABEL = 14

/** Lays the pictures out in rows, as wide as the whole is high. */
function sheet(pictures: readonly { label: string; canvas: HTMLCanvasElement }[]): HTMLCanvasElement {
  const area = pictures.reduce((sum, { canvas }) => sum + (canvas.width + GAP) * (canvas.height + GAP + LABEL), 0)
  const wide = Math.max(Math.sqrt(area * 1.4), ...pictures.map(({ canvas }) => canvas.width + GAP))
  let [x, y, row, right] = [GAP, GAP, 0, 0]
  const places = pictures.map((picture) => {
    const { width, height } = picture.canvas
    if (x > GAP && x + width > wide) [x, y, row] = [GAP, y + row + GAP, 0]
    const place = { ...picture, x, y }
    x += width + GAP
    row = Math.max(row, height + LABEL)
    right = Math.max(right, x)
    return place
  })
  const canvas = document.createElement('canvas')
  canvas.width = right
  canvas.height = y + row + GAP
  const g = context2d(canvas)
  g.fillStyle = '#16161c'
  g.fillRect(0, 0, canvas.width, canvas.height)
  g.font = '11px sans-serif'
  g.fillStyle = '#d0d0e0'
  for (const { canvas: picture, label, x, y } of places) {
    g.drawImage(picture, x, y)
    g.fillText(label, x, y + picture.height + 11, picture.width)
  }
  return canvas
}
