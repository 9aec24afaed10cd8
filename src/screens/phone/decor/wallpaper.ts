// The wallpaper behind the phone's tiles, and the small picture of a skin.
import { type Context, context2d, crisp, mkCanvas } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rarityCell } from '../../../art/icons/rarity.ts'
import { vgrad } from '../../../art/shapes.ts'
import { canvasCache } from '../../../core/cache.ts'
import { PHONE_SKINS, type PhoneSkin } from '../../../core/content/wardrobe.ts'
import type { UI } from '../../../shell/ui.ts'
import { paintWall, WALL } from './painted-wall.ts'
import { PHONE_PIX } from './pictures.ts'

// Decoding begins with the game, so that the painted wallpaper is seldom needed.
const decoded = new Map(Object.entries(PHONE_PIX).map(([wall, src]) => [wall, Object.assign(new Image(), { src })]))
const painted = canvasCache(2)

/** The skin's picture, or a painted one until that is ready. */
export function phoneWallSource(ui: UI, { wall = '' }: PhoneSkin): HTMLImageElement | HTMLCanvasElement {
  const picture = decoded.get(wall)
  if (picture?.complete && picture.naturalWidth) return picture
  if (picture) picture.onload = () => ui.changed()
  return painted.get(wall, () => {
    const canvas = mkCanvas(WALL.w, WALL.h)
    paintWall(context2d(canvas))
    return canvas
  })
}

export function phoneWall(ui: UI, c: Context, skin: PhoneSkin, x: number, y: number, w: number, h: number): void {
  crisp(c, () => c.drawImage(phoneWallSource(ui, skin), x, y, w, h))
}

export function phoneThumb(ui: UI, c: Context, id: string, x: number, y: number, w: number, h: number): void {
  const skin = PHONE_SKINS[id]
  const [left, top, width, height] = [x + 2, y + 2, w - 4, h - 4]
  rarityCell(c, x, y, w, h, skin.rar ?? 4)
  if (skin.wall) return phoneWall(ui, c, skin, left, top, width, height)
  const body = skin.win.map((colour, i) => [i, colour] as const)
  vgrad(c, top, top + height, body, left, width)
  Gfx.menuIcon(c, 'phone', x + (w - 26) / 2, y + (h - 26) / 2, 26, '#c8cce4')
}
