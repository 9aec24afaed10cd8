// Stickers and photos. Both are kept by how their people look now, so they follow a change of outfit or of save.
import { type Context, context2d, crisp, mkCanvas } from '../../../../art/canvas.ts'
import { paintGradually, paintSoon } from '../../../../art/first-sight.ts'
import { Gfx } from '../../../../art/gfx.ts'
import type { Look } from '../../../../art/people/look.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { nameOf } from '../../../../cine/stage.ts'
import { Cache, canvasCache } from '../../../../core/cache.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { ELEMENTS } from '../../../../core/elements.ts'
import { C } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import { dotted } from '../../../../shell/widgets/text.ts'
import { CHAT, type ChatPhoto, type ChatSticker } from '../../../../world/chats/tables.ts'
import type { Game } from '../../../../world/game.ts'
import { PHOTO, STICKER } from './record.ts'

const FRAME = '#02030c'
const BRASS = { col: C.brass, dark: C.brassDk }
const TAG = { paper: '#fff6dc', ink: '#20140c' }
const PRINT = { paper: '#f6f0e0', shade: '#c8bc9c', ink: '#3a2c18', blank: '#20284a' }
/**
 * Painted large and shown at 144 by 108, which is 0.45 of the size both ways, so the proportions
 * hold. Change one size and the other must follow.
 */
const PICTURE = { w: 320, h: 240, floor: 236 }

/** The signs on stickers, two pixels a letter: `#` is the sign's colour, `o` white, and `.` the dot that bobs by itself. */
const SIGNS: Readonly<Record<ChatSticker['fx'], { col: string; rows: readonly string[] }>> = {
  star: { col: '#fff0a0', rows: ['   #', '   #', '  #o#', '##ooo##', '  #o#', '   #', '   #'] },
  heart: { col: '#ff5a8a', rows: [' ## ##', '#o#####', '#######', ' #####', '  ###', '   #'] },
  q: { col: '#ffffff', rows: ['  ###', ' #   #', '     #', '    #', '   #', '', '   .'] },
}

const stickerLooks = new Cache<Look>(60)
const photos = canvasCache(2)

/**
 * Lays the sticker's own changes over the person's present look. The key joins the sticker's id
 * with the name of that look, so a new outfit makes a new entry instead of finding the old one.
 * The id must exist; chatSticker checks that before it calls.
 */
function stickerLook(id: string, game?: Game): Look {
  const { who, v } = CHAT.STICKERS[id]
  const look = lookOf(who, game)
  return stickerLooks.get(`${id}|${nameOf(look)}`, () => ({ ...look, ...v }))
}

function paintPhoto({ bg, figs }: ChatPhoto, game?: Game): HTMLCanvasElement {
  const g = context2d(mkCanvas(PICTURE.w, PICTURE.h))
  // A background that can't be drawn leaves a plain field. The figures then go on in the order of
  // the table, so a later one covers an earlier one where they overlap.
  if (!Gfx.still(g, bg, PICTURE.w, PICTURE.h, 0, game)) rect(g, PRINT.blank, 0, 0, PICTURE.w, PICTURE.h)
  for (const [who, x] of figs) Gfx.drawFigure(g, lookOf(who, game), x, PICTURE.floor, 1)
  return g.canvas
}

/** Nothing until a frame has had the time to paint it. */
function photoCanvas(id: string, game?: Game): HTMLCanvasElement | undefined {
  const photo = CHAT.PHOTOS[id]
  const looks = photo.figs.map(([who]) => lookOf(who, game))
  // The key holds the look of every figure, as in id|first|second, so a change in any one of them
  // asks for a new picture.
  const key = [id, ...looks.map(nameOf)].join('|')
  const kept = photos.peek(key)
  if (kept) return kept
  // every stops at the first figure that isn't ready, so the figures are prepared in turn over
  // several calls. Until the last is done the caller gets nothing and paints a blank.
  if (!looks.every((look) => paintGradually(() => Gfx.figureCanvas(look)))) return undefined
  // The photo enters the cache only once its background is ready. Otherwise the version with the
  // plain field would be kept under this key.
  return paintSoon(() => (Gfx.stillReady(photo.bg, game) ? photos.get(key, () => paintPhoto(photo, game)) : undefined))
}

/** A sign of 14 pixels that hops. */
function chatFx(ui: UI, c: Context, fx: ChatSticker['fx'], x: number, y: number): void {
  const { col, rows } = SIGNS[fx]
  // Switches between 0 and 1 three times a second: at 0.2 seconds it is 0, at 0.4 it is 1.
  const hop = Math.floor(ui.t * 3) % 2
  // The whole shadow, one pixel right and down, goes first, so that no shadow square covers a
  // coloured one.
  for (const shadow of [1, 0]) {
    rows.forEach((row, down) => {
      for (const [across, letter] of [...row].entries()) {
        if (letter === ' ') continue
        // The dot moves two pixels while the rest of the sign moves one, which makes it seem to
        // bob apart from it.
        const top = y + 2 * down + (letter === '.' ? 2 * hop : hop)
        rect(c, shadow ? FRAME : letter === 'o' ? '#ffffff' : col, x + 2 * across + shadow, top + shadow, 2, 2)
      }
    })
  }
}

export function chatSticker(ui: UI, c: Context, id: string, x: number, y: number): void {
  const sticker = CHAT.STICKERS[id]
  if (!sticker) return
  const hero = CHARS[sticker.who]
  // A person who isn't among the heroes has no element to take colours from and gets brass.
  const { col, dark } = hero ? ELEMENTS[hero.elem] : BRASS
  const middle = x + STICKER / 2
  rect(c, FRAME, x, y, STICKER, STICKER)
  const ground = c.createRadialGradient(middle, y + 28, 6, middle, y + 28, 48)
  ground.addColorStop(0, col)
  ground.addColorStop(1, dark)
  c.fillStyle = ground
  c.fillRect(x + 1, y + 1, STICKER - 2, STICKER - 2)
  Gfx.drawPortraitSoon(c, stickerLook(id, ui.game), x + 6, y + 2, 56)
  chatFx(ui, c, sticker.fx, x + STICKER - 17, y + 3)
  // The tag is as wide as its caption plus 3 pixels on each side, and centred. A width of 40 on a
  // sticker at x 0 starts at 34 - 20 = 14. Rounding keeps its edges on whole pixels.
  const w = Math.ceil(ui.measure(sticker.cap, 9, true)) + 6
  const left = Math.round(middle - w / 2)
  rect(c, FRAME, left - 1, y + 52, w + 2, 14)
  rect(c, TAG.paper, left, y + 53, w, 12)
  ui.text(sticker.cap, middle, y + 54, { size: 9, bold: true, align: 'center', col: TAG.ink, shadow: false })
}

export function chatPhoto(ui: UI, c: Context, id: string, x: number, y: number): void {
  const photo = CHAT.PHOTOS[id]
  if (!photo) return
  const { w, h } = PHOTO
  rect(c, FRAME, x, y, w, h)
  rect(c, PRINT.paper, x + 1, y + 1, w - 2, h - 2)
  rect(c, PRINT.shade, x + 1, y + h - 2, w - 2, 1)
  const picture = photoCanvas(id, ui.game)
  // The blank has the same place and size as the picture, so nothing shifts when the picture
  // arrives. Borders of 6 on both sides of 144 make up the print's width of 156, and the caption
  // goes into the strip below.
  if (picture) crisp(c, () => c.drawImage(picture, x + 6, y + 6, 144, 108))
  else rect(c, PRINT.blank, x + 6, y + 6, 144, 108)
  const print = { size: 9, bold: true, align: 'center', col: PRINT.ink, shadow: false } as const
  dotted(ui, photo.cap, x + w / 2, y + 118, w - 8, print)
}
