// The stored picture of a cone, at the size of a card.
import { context2d, memoryCanvas } from '../canvas.ts'
import { pictureAwaited } from '../first-sight.ts'
import { CONE_PIX } from './cone-pictures.ts'

const SHARPEN = 0.6

const pictures = new Map<string, HTMLImageElement>()

/** The picture, once it is decoded; the first call sets that going. */
export function pixOf(id: string): HTMLImageElement | undefined {
  if (!Object.hasOwn(CONE_PIX, id)) return undefined
  let image = pictures.get(id)
  if (!image) {
    image = new Image()
    image.src = CONE_PIX[id]!
    pictures.set(id, image)
  }
  if (!image.complete) pictureAwaited()
  return image.complete && image.naturalWidth ? image : undefined
}

export function pixArt(image: HTMLImageElement, w: number, h: number): HTMLCanvasElement {
  const canvas = memoryCanvas(w, h)
  const c = context2d(canvas)
  c.imageSmoothingEnabled = false
  if (w >= image.naturalWidth) c.drawImage(image, 0, 0, w, h)
  else c.putImageData(crispShrink(image, w, h), 0, 0)
  return canvas
}

/** Reduces a picture without making up a colour: each pixel takes the one under it that is nearest to their sharpened mean. */
function crispShrink(image: HTMLImageElement, w: number, h: number): ImageData {
  const { naturalWidth: wide, naturalHeight: high } = image
  const c = context2d(memoryCanvas(wide, high))
  c.drawImage(image, 0, 0)
  const source = c.getImageData(0, 0, wide, high).data
  const [fx, fy] = [wide / w, high / h]

  /** Visits the source's pixels under (x, y), each with the share of it that they cover. */
  const under = (x: number, y: number, visit: (at: number, share: number) => void): void => {
    for (let row = Math.floor(y * fy); row < Math.min(high, (y + 1) * fy); row++) {
      const down = Math.min(row + 1, (y + 1) * fy) - Math.max(row, y * fy)
      for (let column = Math.floor(x * fx); column < Math.min(wide, (x + 1) * fx); column++) {
        const across = Math.min(column + 1, (x + 1) * fx) - Math.max(column, x * fx)
        visit(4 * (row * wide + column), (across * down) / (fx * fy))
      }
    }
  }

  const means = new Float32Array(3 * w * h)
  for (let i = 0; i < w * h; i++) {
    under(i % w, Math.floor(i / w), (at, share) => {
      for (let channel = 0; channel < 3; channel++) means[3 * i + channel]! += source[at + channel]! * share
    })
  }

  const result = new ImageData(w, h)
  for (let i = 0; i < w * h; i++) {
    const [x, y] = [i % w, Math.floor(i / w)]
    const [red, green, blue] = [0, 1, 2].map((channel) => sharpened(means, w, h, x, y, channel))
    let [nearest, least] = [0, Infinity]
    under(x, y, (at) => {
      const distance = (source[at]! - red!) ** 2 + (source[at + 1]! - green!) ** 2 + (source[at + 2]! - blue!) ** 2
      if (distance < least) [nearest, least] = [at, distance]
    })
    result.data.set([source[nearest]!, source[nearest + 1]!, source[nearest + 2]!, 255], 4 * i)
  }
  return result
}

/** A channel of a pixel, pushed away from the mean of its neighbourhood. */
function sharpened(means: Float32Array, w: number, h: number, x: number, y: number, channel: number): number {
  let [sum, count] = [0, 0]
  for (let row = Math.max(0, y - 1); row <= Math.min(h - 1, y + 1); row++) {
    for (let column = Math.max(0, x - 1); column <= Math.min(w - 1, x + 1); column++, count++) {
      sum += means[3 * (row * w + column) + channel]!
    }
  }
  const own = means[3 * (y * w + x) + channel]!
  return own + SHARPEN * (own - sum / count)
}
