// The page's side of `npm run look`: draws the named scenes and hands them back as PNG data.
import { context2d, mkCanvas } from '../../src/art/canvas.ts'
import { nextShare } from '../../src/art/first-sight.ts'
import type { Looks, Painting, Scene } from '../../src/look.ts'
import type { UI } from '../../src/shell/ui.ts'
import { advance, imagesLoaded } from './clock.ts'
import { play } from './play.ts'

export interface Order {
  name: string
  size: number
  frames: number
  every: number
  play: string
}

interface Picture {
  label: string
  canvas: HTMLCanvasElement
}

const scenes = new Map<string, Looks[string]>()
const files = new Map<string, string>()

export function register(file: string, looks: Looks): void {
  for (const [name, look] of Object.entries(looks)) {
    if (scenes.has(name)) console.error(`${file}: another scene is called ${name}`)
    scenes.set(name, look)
    files.set(name, file)
  }
}

export function names(): string[] {
  return [...scenes.keys()].sort()
}

/** The scenes that show the running game, each with its file. */
export function screens(): { name: string; file: string }[] {
  return names()
    .filter((name) => 'show' in scenes.get(name)!)
    .map((name) => ({ name, file: files.get(name)! }))
}

export async function draw(order: Order): Promise<string> {
  const list = find(order.name)
  const ui = list ? undefined : await lead(order.name, order.play)
  const pictures: Picture[] = []
  for (let i = 0; i < order.frames; i++) {
    const time = Math.round(i * order.every * 1000) / 1000
    if (ui && i) advance(order.every)
    const now = ui ? [photo(ui)] : await paintings(list ?? [], time, order.size)
    const when = order.frames > 1 ? `${time} s` : ''
    pictures.push(...now.map(({ label, canvas }) => ({ label: `${label} ${when}`.trim(), canvas })))
  }
  return (pictures.length === 1 ? pictures[0].canvas : sheet(pictures)).toDataURL('image/png')
}

async function canvasOf(url: string): Promise<HTMLCanvasElement> {
  const image = new Image()
  image.src = url
  await image.decode()
  const canvas = document.createElement('canvas')
  canvas.width = image.width
  canvas.height = image.height
  context2d(canvas).drawImage(image, 0, 0)
  return canvas
}

/** Puts finished pictures on one sheet. */
export async function join(pictures: readonly { label: string; url: string }[]): Promise<string> {
  const loaded = pictures.map(async ({ label, url }) => ({ label, canvas: await canvasOf(url) }))
  return sheet(await Promise.all(loaded)).toDataURL('image/png')
}

/** The same picture in a smaller file. */
export const webp = async (url: string): Promise<string> => (await canvasOf(url)).toDataURL('image/webp', 0.85)

type Labelled = Painting & { label?: string }

/** The paintings of that name; none when it is a screen. */
function find(name: string): Labelled[] | undefined {
  const known = scenes.get(name)
  if (typeof known === 'function') return [...known()]
  if (known) return 'show' in known ? undefined : [known]
  const cut = name.lastIndexOf('/')
  const parent = scenes.get(name.slice(0, cut))
  const one = typeof parent === 'function' && parent().find(({ label }) => label === name.slice(cut + 1))
  if (!one) throw new Error(`No scene is called ${name}. \`npm run look\` names them all.`)
  return [{ ...one, label: undefined }]
}

/** Leads the interface to a scene and plays `more` from there. A tool that has to know when the scene is set up does it in `show`. */
export async function lead(name: string, more = '', show = (scene: Scene, ui: UI) => scene.show(ui)): Promise<UI> {
  const scene = scenes.get(name)
  const ui = globalThis.zlkui
  if (!ui) throw new Error('The game did not start.')
  if (!scene || !('show' in scene)) throw new Error(`${name} is no screen of \`npm run look\`.`)
  advance(0.1)
  await show(scene, ui)
  advance(0.1)
  for (const steps of [scene.play ?? '', more]) {
    play(ui, steps)
    while (await imagesLoaded()) advance(0.05)
  }
  return ui
}

function photo(ui: UI): Picture {
  // First paintings that were left to later frames belong in the picture.
  for (let i = 0; i < 200 && nextShare(); i++) ui.render()
  const canvas = document.createElement('canvas')
  canvas.width = ui.canvas.width
  canvas.height = ui.canvas.height
  context2d(canvas).drawImage(ui.canvas, 0, 0)
  return { label: '', canvas }
}

async function paintings(list: readonly Labelled[], time: number, scale: number): Promise<Picture[]> {
  const paint = (): Picture[] => list.map((painting) => ({ label: painting.label ?? '', canvas: still(painting, time, scale) }))
  let pictures = paint()
  while (await imagesLoaded()) pictures = paint()
  return pictures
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

/** Lays the pictures out in rows, on a sheet somewhat wider than high. */
function sheet(pictures: readonly Picture[]): HTMLCanvasElement {
  const area = pictures.reduce((sum, { canvas }) => sum + (canvas.width + GAP) * (canvas.height + GAP + LABEL), 0)
  const wide = Math.max(Math.sqrt(area * 1.8), ...pictures.map(({ canvas }) => canvas.width + GAP))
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
