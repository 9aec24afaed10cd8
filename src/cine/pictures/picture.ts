// The images of a picture: grey, in colour, and one frame of it in motion. A picture's key is its hero's, or an outfit's id.
import type { Context } from '../../art/canvas.ts'
import { paintSoon } from '../../art/first-sight.ts'
import { LH, LW } from '../../art/numbers.ts'
import { wornOutfit } from '../../art/people/look-of.ts'
import { Cache } from '../../core/cache.ts'
import { OUTFITS } from '../../core/content/wardrobe.ts'
import { getLang } from '../../core/language.ts'
import type { Game } from '../../world/game.ts'
import { outfitCutOf } from '../cut-ins/tables.ts'
import { dither } from '../kit/pictures.ts'
import { animate, painting, raster } from './layers.ts'
import { type EidolonScene, has, SCENES } from './table.ts'

const outfitScenes = new WeakMap<object, EidolonScene>()

export function sceneOf(key: string): EidolonScene | undefined {
  if (has(key)) return SCENES[key]
  const cut = outfitCutOf(key, 'eidolon')
  const hero = OUTFITS[key]?.char
  if (!cut || !has(hero)) return undefined
  if (!outfitScenes.has(cut)) outfitScenes.set(cut, { ...SCENES[hero], ...cut })
  return outfitScenes.get(cut)
}

/** The picture of a hero in an outfit: the worn one unless another, or null for none, is given. */
export function keyOf(hero: string, game?: Game, outfit: string | null | undefined = wornOutfit(hero, game)): string {
  return outfit && OUTFITS[outfit]?.char === hero && sceneOf(outfit) ? outfit : hero
}

const CONTRAST = 1.12

function grayInPlace(g: Context): void {
  const image = g.getImageData(0, 0, LW, LH)
  const { data } = image
  for (let at = 0; at < data.length; at += 4) {
    const light = 0.3 * data[at] + 0.59 * data[at + 1] + 0.11 * data[at + 2]
    data[at] = data[at + 1] = data[at + 2] = (light - 128) * CONTRAST + 127.5
  }
  g.putImageData(image, 0, 0)
}

/** Each image is made when it is first asked for. */
export class EidolonPic {
  readonly scene: EidolonScene
  private readonly images: Partial<Record<'raw' | 'live' | 'color' | 'gray', HTMLCanvasElement>> = {}

  constructor(scene: EidolonScene) {
    this.scene = scene
  }

  get raw(): HTMLCanvasElement {
    this.images.raw ??= this.painted(false)
    return this.images.raw
  }

  get colorD(): HTMLCanvasElement {
    this.images.color ??= this.dithered()
    return this.images.color
  }

  get grayD(): HTMLCanvasElement {
    this.images.gray ??= this.dithered(grayInPlace)
    return this.images.gray
  }

  /** Without what moves in the living picture. */
  live(): HTMLCanvasElement {
    this.images.live ??= this.painted(true)
    return this.images.live
  }

  /** It can't wait, but it uses up the frame's share of first paintings: seams and holes come with the next. */
  private painted(live: boolean): HTMLCanvasElement {
    const paint = (): HTMLCanvasElement => painting(this.scene, live)
    return paintSoon(paint, 5) ?? paint()
  }

  private dithered(before?: (g: Context) => void): HTMLCanvasElement {
    const g = raster()
    g.drawImage(this.raw, 0, 0)
    before?.(g)
    dither(g)
    return g.canvas
  }
}

const pictures = new Cache<EidolonPic>(12)

/** Only for a key that has a scene. Some pictures have words in them, so each language has its own. */
export const pic = (key: string): EidolonPic => pictures.get(`${key}|${getLang()}`, () => new EidolonPic(sceneOf(key)!))

const buffers: Context[] = []

function paintBuffer(index: number, picture: EidolonPic, t: number, decor: boolean, life: boolean): Context {
  buffers[index] ??= raster()
  const g = buffers[index]
  g.clearRect(0, 0, LW, LH)
  g.drawImage(life ? picture.live() : picture.raw, 0, 0)
  animate(g, picture.scene, t, decor, life)
  return g
}

/** The picture in motion, with a layer that is unfolding faded in. The next call paints over it. */
export function liveFrame(key: string, t: number, decorK: number, lifeK: number): HTMLCanvasElement {
  const picture = pic(key)
  const g = paintBuffer(0, picture, t, decorK >= 1, lifeK >= 1)
  const unfolding = decorK % 1 || lifeK % 1
  if (unfolding) {
    g.globalAlpha = unfolding
    g.drawImage(paintBuffer(1, picture, t, decorK > 0, lifeK > 0).canvas, 0, 0)
    g.globalAlpha = 1
  }
  dither(g)
  return g.canvas
}
