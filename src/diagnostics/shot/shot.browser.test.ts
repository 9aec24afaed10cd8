import { expect, onTestFinished, test, vi } from 'vitest'
import { blank, cleanRects, encode, MAX_BYTES } from './encode.ts'
import { shot } from './shot.ts'

const painted = (w: number, h: number, colour = '#ffffff'): HTMLCanvasElement => {
  const c = blank(w, h)
  c.fillStyle = colour
  c.fillRect(0, 0, w, h)
  return c.canvas
}

/**
 * Decodes the file first, so the colours are those that were really written; alpha is dropped.
 */
async function pixels(file: Blob): Promise<(x: number, y: number) => number[]> {
  const picture = await createImageBitmap(file)
  const c = blank(picture.width, picture.height)
  c.drawImage(picture, 0, 0)
  return (x, y) => [...c.getImageData(x, y, 1, 1).data.slice(0, 3)]
}

test('rectangles end with the picture', () => {
  // For the first box, 100 - 90 leaves a width of 10 and `y` rises from -5 to 0. The second starts
  // beyond the edge, gets a width of -1 and is dropped.
  const list = [{ x: 90, y: -5, w: 30, h: 10 }, { x: 101, y: 0, w: 5, h: 5 }] // biome-ignore format: two boxes
  expect(cleanRects(list, painted(100, 50))).toEqual([{ x: 90, y: 0, w: 10, h: 10 }])
})

test('what is hidden is black in every picture, and marks are on a second one', async () => {
  const full = painted(400, 200)
  // In working pixels. The window is cut at (20, 20) of the full picture, so this box lands at 20
  // * 2 - 20 = 20 there, 40 wide, and covers (30, 30) in all three pictures.
  const hides = [{ x: 20, y: 20, w: 20, h: 20 }]
  const marks = [{ x: 100, y: 40, w: 40, h: 40 }]
  const { files, attach } = await encode(
    { canvas: painted(200, 100), full, scale: 2, method: 'native' },
    { hides, marks, focus: { x: 10, y: 10, w: 100, h: 50 } },
  )
  expect(attach).toMatchObject({ shot: 'shot.png', marked: 'shot-marked.png', window: 'shot-window.png', hidden: 1 })
  // The files come in the order in which `encode` added them: main, marked, window.
  const [main, marked, cut] = await Promise.all(Object.values(files).map(pixels))
  expect([main(30, 30), marked(30, 30), cut(30, 30)]).toEqual([[0, 0, 0], [0, 0, 0], [0, 0, 0]]) // biome-ignore format: three dots
  expect([main(101, 60), marked(101, 60), cut(70, 50)]).toEqual([[255, 255, 255], [255, 0, 0], [255, 255, 255]]) // biome-ignore format: three dots
})

test('a picture that is too large becomes a photograph', async () => {
  const noise = blank(900, 700)
  const data = noise.createImageData(900, 700)
  // `getRandomValues` takes at most 65,536 bytes a call. The noise is 900 * 700 * 4 = 2,520,000
  // bytes and hardly compresses, so the PNG exceeds the limit of 1,572,864.
  for (let i = 0; i < data.data.length; i += 65_536) crypto.getRandomValues(data.data.subarray(i, i + 65_536))
  noise.putImageData(data, 0, 0)
  const { files } = await encode({ canvas: noise.canvas, full: null, scale: 1, method: 'canvas' })
  expect(Object.entries(files).map(([name, { type, size }]) => [name, type, size < MAX_BYTES])).toEqual([
    ['shot.jpg', 'image/jpeg', true],
  ])
})

test('the page is drawn as it is seen, without what is secret', async () => {
  const box = document.createElement('div')
  box.style.cssText = 'position:fixed;left:0;top:0;width:60px;height:60px;background:rgb(0, 128, 0);z-index:9'
  box.innerHTML =
    '<input type="password" value="hushhush"><b style="display:none">unseen</b><canvas width="9" height="9"></canvas>'
  const c = box.querySelector('canvas')!
  c.style.cssText = 'position:absolute;left:40px;top:40px;width:20px;height:20px'
  c.getContext('2d')!.fillStyle = '#0000ff'
  c.getContext('2d')!.fillRect(0, 0, 9, 9)
  document.body.append(box)
  onTestFinished(() => box.remove())
  // The spy still calls the real method; it records the markup before outside contents are put in.
  const written = vi.spyOn(XMLSerializer.prototype, 'serializeToString')
  const { error, method, full, scale } = await shot.capture()
  expect([error, method, scale]).toEqual(['', 'dom', 1])
  const markup = String(written.mock.results[0].value)
  expect([markup.includes('hushhush'), markup.includes('••••••••'), markup.includes('unseen')]).toEqual([false, true, false])
  const at = (x: number, y: number) => [...full!.getContext('2d')!.getImageData(x, y, 1, 1).data.slice(0, 3)]
  // The canvas covers 40 to 60 both ways, so (50, 50) is its blue and (5, 50) the box's green.
  expect([at(5, 50), at(50, 50)]).toEqual([[0, 128, 0], [0, 0, 255]]) // biome-ignore format: two dots
})

test('the desktop takes the picture where it can, and the page where it fails', async () => {
  // Wider than the 1600 that a report keeps: the height becomes 1350 * 1600 / 2400 = 900, while
  // `scale` still follows the full width.
  const wide = await new Promise<Blob | null>((resolve) => painted(2400, 1350).toBlob(resolve))
  vi.stubGlobal('ploxaNative', { capture: () => wide!.arrayBuffer() })
  const taken = await shot.capture()
  expect([taken.method, taken.canvas!.width, taken.canvas!.height, taken.scale]).toEqual(['native', 1600, 900, 2400 / innerWidth])
  vi.stubGlobal('ploxaNative', { capture: () => Promise.reject(new Error('no screen')) })
  const many = document.createElement('div')
  // More than the 20,000 elements that `countElements` allows, so drawing the page fails as well
  // and both messages are joined.
  many.innerHTML = '<i></i>'.repeat(25_000)
  document.body.append(many)
  onTestFinished(() => many.remove())
  expect(await shot.capture()).toMatchObject({ full: null, method: 'dom', error: 'native: no screen; too many elements' })
})
