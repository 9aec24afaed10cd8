import { expect, it } from 'vitest'
import '../../load.ts'
import { CONES } from '../../core/content/cones.ts'
import { context2d, mkCanvas } from '../canvas.ts'
import { nextShare } from '../first-sight.ts'
import { Gfx } from '../gfx.ts'
import type { ConeScene } from './brush.ts'
import { CONE_PIX } from './cone-pictures.ts'
import { coneArt, coneArtStep, paintScene, standInArt } from './picture.ts'
import { pixOf } from './pix.ts'
import { CONE_SCENES } from './scene-table.ts'

const data = (canvas: HTMLCanvasElement): Uint8ClampedArray =>
  context2d(canvas).getImageData(0, 0, canvas.width, canvas.height).data

const pixel = (canvas: HTMLCanvasElement, x: number, y: number): number[] => [...context2d(canvas).getImageData(x, y, 1, 1).data]

const coloursOf = (canvas: HTMLCanvasElement): Set<number> => new Set(new Uint32Array(data(canvas).buffer))

it.each(Object.entries(CONE_SCENES))('%s is the scene of a cone, opaque and the same every time', (id, scene) => {
  expect(CONES[id]).toBeDefined()
  const picture = data(paintScene(scene, 44, 56))
  expect(picture.every((value, at) => at % 4 < 3 || value === 255)).toBe(true)
  expect(data(paintScene(scene, 44, 56)).join()).toBe(picture.join())
})

it.each(['void', 'goodnight'])('paints %s in many steps as it does at once', (id) => {
  let steps = 1
  while (!coneArtStep(id, 160, 224)) steps++
  const [stepped, whole] = [coneArt(id, 160, 224), paintScene(CONE_SCENES[id], 160, 224)].map(data)
  expect(steps).toBeGreaterThan(8)
  expect(stepped.filter((value, at) => Math.abs(value - whole[at]) > 8).length).toBeLessThan(whole.length / 500)
})

it('has a scene for every cone but the hidden ones', () => {
  expect(Object.keys(CONES).filter((id) => !CONE_SCENES[id])).toEqual([])
})

it.each(Object.keys(CONE_PIX))('the stored picture of %s decodes to the size of a card', async (id) => {
  expect(CONES[id]).toBeDefined()
  await expect.poll(() => [pixOf(id)?.naturalWidth, pixOf(id)?.naturalHeight]).toEqual([160, 224])
})

it('outlines the front layer only', () => {
  const square =
    (inFront: boolean): ConeScene =>
    (b) => {
      b.sky(['#ffffff', '#ffffff'])
      if (inFront) b.front()
      b.rect('#ff0000', 40, 40, 20, 20)
    }
  expect(pixel(paintScene(square(false), 100, 140), 39, 50)).toEqual([255, 255, 255, 255])
  expect(pixel(paintScene(square(true), 100, 140), 39, 50)[1]).toBeLessThan(60)
})

it('shows a stored picture once it is decoded, and reduces it without making up colours', async () => {
  const stripes = mkCanvas(160, 224)
  const g = context2d(stripes)
  for (let x = 0; x < 160; x += 5) {
    g.fillStyle = x % 2 ? '#ff2000' : '#0020ff'
    g.fillRect(x, 0, 5, 224)
  }
  CONE_PIX.stripes = stripes.toDataURL()
  expect(coloursOf(coneArt('stripes', 72, 100)).size).toBe(1)
  await expect.poll(() => pixOf('stripes')).toBeDefined()
  expect(coloursOf(coneArt('stripes', 72, 100))).toEqual(coloursOf(stripes))
  delete CONE_PIX.stripes
})

it('shows a cone’s small picture while its large one is being painted', () => {
  const canvas = document.body.appendChild(mkCanvas(150, 210))
  while (!coneArtStep('thermae', 50, 70));
  nextShare()
  Gfx.drawConeArt(context2d(canvas), 'thermae', 0, 0, 150, 210)
  expect(coloursOf(canvas)).toEqual(coloursOf(coneArt('thermae', 50, 70)))
})

it('spreads the new pictures of a list over frames, and in the end shows them all', () => {
  const canvas = document.body.appendChild(mkCanvas(31, 43))
  // What other tests have painted on this page stands in for its picture in another size.
  const ids = Object.keys(CONE_SCENES)
    .filter((id) => !standInArt(id))
    .slice(0, 12)
  const blanks = (): number => {
    nextShare()
    return ids.filter((id) => {
      Gfx.drawConeArt(context2d(canvas), id, 0, 0, 31, 43)
      return coloursOf(canvas).size === 1
    }).length
  }
  expect(blanks()).toBeGreaterThan(8)
  // A busy machine takes several frames for one.
  for (let frame = 0; frame < 300 && blanks(); frame++);
  expect(blanks()).toBe(0)
})
