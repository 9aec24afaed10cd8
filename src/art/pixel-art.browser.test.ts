/*
 * Checks on real canvases how blocks of samples become pixels, and how that work is cut into
 * steps. The tests read single pixels or whole pictures back and compare them with exact colours.
 * Kept pictures outlive a test, so each needs a key of its own unless the reuse is what is tested.
 */
import { describe, expect, it } from 'vitest'
import { context2d } from './canvas.ts'
import { mix } from './colours.ts'
import { pen } from './pen.ts'
import { inSteps, paintPixels, pixelArt } from './pixel-art.ts'

const at = (canvas: HTMLCanvasElement, x: number, y: number): number[] => [...context2d(canvas).getImageData(x, y, 1, 1).data]

/** One pixel made of a block in which `paint` filled samples. */
function pixel(paint: (g: CanvasRenderingContext2D) => void): number[] {
  return at(paintPixels(1, 1, paint, false), 0, 0)
}

describe('pixel art', () => {
  it('fills a pixel from seven samples on, with the colour that comes first among equals', () => {
    const samples = (n: number) => (g: CanvasRenderingContext2D) => {
      g.fillStyle = '#ff0000'
      for (let i = 0; i < n; i++) g.fillRect(i % 4, i >> 2, 1, 1)
    }
    // 40% of the 16 samples in a block is 6.4, rounded up to 7.
    expect(pixel(samples(6))).toEqual([0, 0, 0, 0])
    expect(pixel(samples(7))).toEqual([255, 0, 0, 255])
    const halves = pixel((g) => {
      g.fillStyle = '#0000ff'
      g.fillRect(0, 2, 4, 2)
      g.fillStyle = '#00ff00'
      g.fillRect(0, 0, 4, 2)
    })
    // Both have 8 samples; green is read first, though painted last, and a tie does not unseat it.
    expect(halves).toEqual([0, 255, 0, 255])
  })

  it('outlines a shape in ink that takes after its colour, the one below first', () => {
    const art = pixelArt('test|outline', 4, 4, (p) => {
      p.px('#ffffff', 0, 1)
      p.px('#000000', 1, 2)
    })
    expect(at(art, 0, 0)).toEqual([82, 77, 87, 255])
    // White is on the left of this pixel and black below it: black wins.
    expect(at(art, 1, 1)).toEqual([16, 10, 21, 255])
    expect(at(art, 3, 3)).toEqual([0, 0, 0, 0])
    const bare = pixelArt('test|bare', 4, 4, (p) => p.px('#ffffff', 0, 1), false)
    expect(at(bare, 0, 0)[3]).toBe(0)
    // The key alone decides: neither the new size nor the new painter counts.
    expect(pixelArt('test|bare', 9, 9, () => {})).toBe(bare)
  })

  it('never loses a snapped line, and limits painting to a band', () => {
    const art = pixelArt(
      'test|snap',
      8,
      8,
      (p, g) => {
        // One unit is a single sample here, too few to fill a pixel without snapping.
        pen(g, 0.25, 0, 0).snap('#ff0000', 4, 4, 1, 1)
        p.band(3, 5, () => p.rect('#00ff00', 4, 0, 4, 8))
      },
      false,
    )
    expect(at(art, 1, 1)).toEqual([255, 0, 0, 255])
    expect([2, 3, 4, 5].map((y) => at(art, 6, y)[3])).toEqual([0, 255, 255, 0])
  })

  it('mixes colours at both ends exactly', () => {
    expect([mix('#0a0b0c', '#ffffff', 0), mix('#0a0b0c', '#fffefd', 1)]).toEqual(['#0a0b0c', '#fffefd'])
  })
})

describe('work in steps', () => {
  const blocks = (key: string): HTMLCanvasElement =>
    pixelArt(`test|${key}`, 120, 131, (_, g) => {
      g.fillStyle = '#ff0000'
      g.fillRect(40, 20, 400, 480)
      g.fillStyle = '#0000ff'
      g.fillRect(0, 200, 100, 324)
    })
  const all = (canvas: HTMLCanvasElement): string => context2d(canvas).getImageData(0, 0, 120, 131).data.join()

  it('paints the pictures that it needs band by band, as they are when painted at once', () => {
    const steps = inSteps(() => [blocks('first'), blocks('second')])
    let [step, count] = [steps.next(), 0]
    for (; !step.done; count++) step = steps.next()
    // Each picture takes 6 bands and 2 more pauses, so 16 steps prove that both were split.
    expect(count).toBeGreaterThan(10)
    expect(step.value.map(all)).toEqual([all(blocks('whole')), all(blocks('whole'))])
  })

  it('leaves a picture to somebody who cannot wait for it', () => {
    const steps = inSteps(() => blocks('wanted'))
    steps.next()
    steps.next()
    // Outside the steps this is painted at once and kept; the next step finds it and gives up its
    // own bands.
    const wanted = blocks('wanted')
    expect(steps.next().value).toBe(wanted)
  })
})
