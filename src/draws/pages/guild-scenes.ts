// The two scenes of the guild: the board with a recruitment poster, and the counter of the magic shop.
import type { Context } from '../../art/canvas.ts'
import { dark } from '../../art/colours.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { ell, glow, poly, rect, turned } from '../../art/shapes.ts'
import type { BannerStar } from '../../core/content/banners.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { hash } from '../../core/math.ts'
import { C } from '../../shell/constants.ts'
import { still, swaying } from '../../shell/still.ts'
import type { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import type { BannerBox } from '../screen/families.ts'
import { fillBox, pathAndElement, standHero, WARM_WHITE, within } from './kit.ts'

const POSTER_TINT: Readonly<Record<string, string | undefined>> = { zibek: '#3484c4', grorax: '#bc3430', rageplo: '#c4861c' }
const POSTER = { w: 166, h: 208 }
const CARD = { w: 86, h: 120 }
const PAPER = '#f4e8c8'
const OLD_PAPER = '#dcc898'
const PAPER_SHADOW = 'rgba(30, 14, 4, 0.4)'
const BROWN_INK = { col: '#3c2410', shadow: false, align: 'center' } as const
const STAMP_RED = 'rgba(200, 30, 36, 0.9)'
const POTIONS = ['#6ad0c0', '#d86aa8', '#8a8af0', '#e8c860', '#7ad86a', '#e87a5a']
const GLEAM = 'rgba(255, 255, 255, 0.6)'

export interface GuildScene extends BannerBox {
  wide: boolean
  id: string
  star: BannerStar
  /** The next five-star is the featured one. */
  sure: boolean
}

function drawPin(c: Context, x: number, y: number): void {
  ell(c, PAPER_SHADOW, x + 1, y + 1.5, 3, 3)
  ell(c, '#d02830', x, y, 3, 3)
  ell(c, '#ffb0a8', x - 1, y - 1, 1, 1)
}

function drawStamp(ui: UI, c: Context, x: number, y: number): void {
  turned(c, x, y, -0.22, () => {
    c.strokeStyle = STAMP_RED
    c.lineWidth = 2
    c.strokeRect(-36, -11, 72, 22)
    ui.text('ГАРАНТ', 0, -6, { bold: true, serif: true, align: 'center', col: STAMP_RED, shadow: false })
  })
}

export function paintBoard(g: Context, box: BannerBox, scene: GuildScene): void {
  const { bx, by, bw, bh } = scene
  fillBox(g, box, [
    [0, '#38220f'],
    [1, '#1c1008'],
  ])
  for (let x = box.bx + 6; x < box.bx + box.bw; x += 24) {
    rect(g, 'rgba(0, 0, 0, 0.3)', x, box.by, 1, box.bh)
    rect(g, 'rgba(255, 200, 140, 0.05)', x + 1, box.by, 1, box.bh)
  }
  rect(g, '#24140a', bx - 5, by - 5, bw + 10, bh + 10)
  rect(g, '#6c4420', bx - 3, by - 3, bw + 6, bh + 6)
  rect(g, '#a87844', bx, by, bw, bh)
  within(g, scene, () => {
    for (let i = 0; i < 320; i++) {
      rect(g, i % 3 ? 'rgba(70, 40, 14, 0.3)' : 'rgba(255, 226, 170, 0.3)', bx + ((73 * i) % bw), by + ((131 * i) % bh), 2, 2)
    }
    const notes = [
      [8, 12, -0.09],
      [18, 186, 0.07],
      [bw - 64, 200, -0.06],
      [bw - 50, 10, 0.08],
    ]
    notes.forEach(([x, y, angle], i) => {
      turned(g, bx + x, by + y, angle, () => {
        rect(g, PAPER_SHADOW, 3, 3, 52, 40)
        rect(g, i % 2 ? OLD_PAPER : PAPER, 0, 0, 52, 40)
        for (let row = 0; row < 4; row++) rect(g, 'rgba(70, 44, 20, 0.4)', 6, 9 + 7 * row, row % 2 ? 28 : 40, 2)
        drawPin(g, 26, 3)
      })
    })
  })
}

/** Around the middle of its top edge. */
function paintPoster(ui: UI, g: Context, { id, star, sure }: GuildScene): void {
  const { w, h } = POSTER
  const left = -w / 2
  const tint = POSTER_TINT[id] ?? C.gold
  const path = pathAndElement(id)
  const pathLeft = -Math.round(ui.measure(path, 9) + 14) / 2
  rect(g, PAPER_SHADOW, left + 4, 5, w, h)
  rect(g, PAPER, left, 0, w, h)
  for (let i = 0; i < 40; i++) rect(g, 'rgba(150, 110, 60, 0.1)', left + hash(i, 71, 1) * (w - 12), hash(i, 72, 1) * h, 12, 1)
  rect(g, tint, left, 0, w, 24)
  ui.text('НАБОР В ОТРЯД', 0, 6, { size: 13, bold: true, serif: true, align: 'center', col: WARM_WHITE })
  rect(g, BROWN_INK.col, -31, 30, 62, 62)
  rect(g, dark(tint, 0.4), -30, 31, 60, 60)
  Gfx.drawPortrait(g, lookOf(id, ui.game), -30, 31, 60)
  ui.text(CHARS[id].name, 0, 98, { ...BROWN_INK, size: 14, bold: true, serif: true })
  Gfx.pathIcon(g, CHARS[id].path, pathLeft, 116, 11, '#7c5428')
  ui.text(path, pathLeft + 14, 118, { size: 9, col: '#7c5428', shadow: false })
  paragraph(ui, star.poster ?? '', 0, 134, w - 20, 5, { ...BROWN_INK, size: 10, step: 13 })
  if (sure) drawStamp(ui, g, w / 2 - 44, h - 30)
}

export function drawRecruitment(ui: UI, c: Context, scene: GuildScene): void {
  const { bx, by, bh, wide, id, sure } = scene
  const [middle, top] = [bx + (wide ? 196 : 138) + POSTER.w / 2, by + 14]
  const [x, feet] = [bx + (wide ? 96 : 72), by + bh + 2]
  const sheet = { bx: -POSTER.w / 2 - 1, by: -1, bw: POSTER.w + 6, bh: POSTER.h + 7 }
  const key = `poster ${id} ${sure} ${ui.game?.outfitOf(id)}`
  within(c, scene, () => {
    turned(c, middle, top, 0.015 * Math.sin(0.9 * ui.t), () => swaying(ui, c, key, sheet, (g) => paintPoster(ui, g, scene)))
    for (const side of [-1, 1]) drawPin(c, middle + side * (POSTER.w / 2 - 10), top + 5)
    ell(c, 'rgba(20, 8, 0, 0.35)', x, feet, 44, 7)
    standHero(ui, c, id, x, feet, 2.6)
  })
}

/** Each stands on a shelf at (x, y). */
const WARES: readonly ((g: Context, x: number, y: number, potion: string) => void)[] = [
  function bottle(g, x, y, potion) {
    rect(g, potion, x, y - 14, 9, 14)
    rect(g, potion, x + 3, y - 18, 3, 4)
    rect(g, GLEAM, x + 2, y - 12, 1, 8)
  },
  function flask(g, x, y, potion) {
    ell(g, potion, x + 6, y - 6, 6, 6)
    rect(g, potion, x + 4, y - 16, 4, 5)
    rect(g, GLEAM, x + 3, y - 9, 2, 2)
  },
  function scroll(g, x, y) {
    rect(g, OLD_PAPER, x, y - 8, 12, 8)
    rect(g, '#c03038', x + 5, y - 8, 2, 8)
  },
  function book(g, x, y) {
    rect(g, '#7c4828', x, y - 12, 10, 12)
    rect(g, '#e8c060', x, y - 9, 10, 2)
  },
  function gem(g, x, y) {
    poly(g, '#e03050', [x + 5, y - 14, x + 10, y - 7, x + 5, y, x, y - 7])
    poly(g, '#ffb0c0', [x + 5, y - 12, x + 5, y - 7, x + 2, y - 7])
  },
]

const counterTop = ({ by, bh }: GuildScene): number => by + bh - 58
const cardMiddle = ({ bx, bw }: GuildScene): number => bx + bw / 2 + 7

export function paintShopWall(g: Context, box: BannerBox, { bx, by, bw, bh }: GuildScene): void {
  fillBox(g, box, [
    [0, '#241436'],
    [1, '#100820'],
  ])
  rect(g, '#3c2048', bx, by, bw, bh)
  for (let x = 0; x < bw; x += 18) rect(g, 'rgba(0, 0, 0, 0.22)', bx + x, by, 1, bh)
}

function paintFurniture(ui: UI, g: Context, scene: GuildScene): void {
  const { bx, by, bw, wide, star } = scene
  const [counter, middle] = [counterTop(scene), cardMiddle(scene)]
  for (const [row, y] of [by + 44, by + 96].entries()) {
    rect(g, '#8c5c30', bx + 6, y, bw - 12, 5)
    rect(g, '#2c1810', bx + 6, y + 5, bw - 12, 2)
    for (let i = 0; i < Math.floor((bw - 22) / 21); i++) {
      WARES[(7 * i + 3 * row) % 5](g, bx + 14 + 21 * i + 8 * row, y, POTIONS[(i + 2 * row) % 6])
    }
  }
  const sign = 'Магические товары Осмарель'
  rect(g, PAPER, bx + 18, by + 8, 156, 20)
  rect(g, '#8c5c30', bx + 18, by + 26, 156, 2)
  ui.text(sign, bx + 96, by + 12, { ...BROWN_INK, size: 10, bold: true, serif: true })
  rect(g, '#5c3618', bx, counter, bw, 58)
  rect(g, '#a06c38', bx, counter, bw, 6)
  for (let x = 20; x < bw; x += 40) rect(g, 'rgba(0, 0, 0, 0.3)', bx + x, counter + 6, 1, 52)
  glow(g, middle, counter + 22 - CARD.h / 2, 90, '#ffd890', 0.35)
  ell(g, 'rgba(0, 0, 0, 0.35)', middle, counter + 28, 52, 7)
  rect(g, '#2c1810', middle - 30, counter + 20, 60, 8)
  turned(g, bx + (wide ? 22 : 8) + 52, counter - 64, -0.05, () => {
    const lines = Math.min(5, ui.wrap(star.tag ?? '', 94, 9).length)
    rect(g, PAPER_SHADOW, -49, 3, 104, 66)
    rect(g, PAPER, -52, 0, 104, 66)
    drawPin(g, 0, 5)
    paragraph(ui, star.tag ?? '', 0, 37 - 5 * lines, 94, 5, { ...BROWN_INK, size: 9, step: 10 })
  })
}

export function drawShop(ui: UI, c: Context, scene: GuildScene): void {
  const { bx, by, bw, id, star, sure } = scene
  const [left, foot] = [cardMiddle(scene) - CARD.w / 2, counterTop(scene) + 22]
  c.globalAlpha = 0.18 + 0.06 * Math.sin(2 * ui.t)
  still(ui, c, 'lamp', scene, (g) => glow(g, bx + bw / 2, by + 40, 150, '#ffc878', 1))
  c.globalAlpha = 1
  still(ui, c, `shop ${id}`, scene, (g) => paintFurniture(ui, g, scene))
  Gfx.drawConeCard(c, star.cone ?? '', left, foot - CARD.h + Math.round(2 * Math.sin(1.4 * ui.t)), CARD.w, CARD.h)
  if (sure) drawStamp(ui, c, left + CARD.w + 24, foot - 18)
}
