// The two pages of the event tab: the chosen hero, and the hero's cone.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { RARITY } from '../../art/icons/rarity.ts'
import { lookOf, lookWithout } from '../../art/people/look-of.ts'
import { ell, glow, poly, rect } from '../../art/shapes.ts'
import { BANNERS, type BannerStar } from '../../core/content/banners.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { PATHS } from '../../core/elements.ts'
import { extend } from '../../core/extend.ts'
import { inLang, t } from '../../core/language.ts'
import { openConeView } from '../../screens/roster/cones/view.ts'
import { C } from '../../shell/constants.ts'
import { still } from '../../shell/still.ts'
import { UI } from '../../shell/ui.ts'
import { linesOf, paragraph } from '../../shell/widgets/paragraph.ts'
import { type BannerBox, type Choose, FAMILIES } from '../screen/families.ts'
import { coneOf, rewardName, rulesOf } from '../screen/terms.ts'
import { backdropOf, type EventStyle, styleOf } from './event-looks.ts'
import { isWide, pathAndElement, portrait, standLook, titleLines, WARM_WHITE, within } from './kit.ts'
import { type ChannelRows, channelButtons, evPicker } from './picker.ts'

const EV_CHANNELS: ChannelRows = [
  ['ev', 'Герои'],
  ['cone', 'Конусы'],
]
const CARD = { w: 150, h: 212, top: 30 }

interface Page {
  box: BannerBox
  star: BannerStar
  style: EventStyle
  /** The hero's centre. */
  mx: number
  my: number
  /** The text column: its left edge, its width, where its stars end, and the part of the box that it takes. */
  x: number
  w: number
  right: number
  column: BannerBox
}

function pageOf(ban: string, id: string, box: BannerBox): Page {
  const { bx, by } = box
  const [centre, w, right] = isWide(box) ? [526, 260, 278] : [420, 214, 232]
  return {
    box,
    star: BANNERS[ban].stars![id],
    style: styleOf(id),
    mx: bx + centre,
    my: by + 118,
    x: bx + 22,
    w,
    right: bx + right,
    column: { ...box, bw: right + 50 },
  }
}

function paintTitle(ui: UI, { column, star, style, x }: Page, most: number): void {
  titleLines(star.title).forEach((line, i) => {
    ui.text(line, x, column.by + 40 + i * (most + 4), { size: i ? 22 : most, bold: true, serif: true, col: style.title })
  })
}

const stars = (ui: UI, rar: number, right: number, y: number): void =>
  ui.text('★'.repeat(rar), right, y, { size: 10, align: 'right', col: RARITY[rar] })

const heroRow = (box: BannerBox, i: number): number => box.by + 181 + 26 * i
const coneRow = (box: BannerBox, i: number): number => box.by + 198 + 22 * i

function paintHeroTexts(ui: UI, g: Context, page: Page, id: string): void {
  const { box, star, style, x, w, right } = page
  const { name, elem, path } = CHARS[id]
  const [fives, fours] = rulesOf(ui.game!, 'ev')
  paintTitle(ui, page, 26)
  Gfx.elemIcon(g, elem, x + 7, box.by + 113, 7)
  ui.text(name, x + 20, box.by + 106, { size: 14, bold: true, col: WARM_WHITE })
  stars(ui, 5, right, box.by + 108)
  Gfx.pathIcon(g, path, x + 1, box.by + 126, 12, style.sub)
  ui.text(pathAndElement(id), x + 20, box.by + 127, { size: 11, col: style.sub })
  paragraph(ui, fives, x, box.by + 147, w, 99, { size: 11, step: 13 })
  star.four.forEach((hero, i) => {
    ui.text(CHARS[hero].name, x + 29, heroRow(box, i) + 5, { bold: true, col: style.four })
    stars(ui, 4, right, heroRow(box, i) + 6)
  })
  ui.text(fours, x, box.by + 266, { size: 10, col: style.sub })
}

function paintConeTexts(ui: UI, g: Context, page: Page, id: string, cone: string): void {
  const { box, star, style, x, w, right } = page
  const { path, text } = CONES[cone]
  const kind = `${inLang('Световой конус')} · ${inLang(PATHS[path].name)}`
  const hero = inLang(CHARS[id].name)
  paintTitle(ui, page, 24)
  Gfx.pathIcon(g, path, x, box.by + 97, 14, C.gold)
  ui.text(kind, x + 19, box.by + 99, { size: 11, bold: true, col: C.gold })
  stars(ui, 5, Math.max(right, x + 72 + ui.measure(kind, 11, true)), box.by + 99)
  ui.text(t(`Раскрывает силу героя: ${hero}`, `Brings out the best in ${hero}`), x + 29, box.by + 122, {
    size: 11,
    col: style.sub,
  })
  paragraph(ui, text, x, box.by + 145, w, 4, { size: 10, step: 12 })
  star.four.forEach((pick, i) => {
    const [room, name] = [isWide(box) ? 190 : 144, rewardName(pick)]
    // A long one takes two lines.
    const size = ui.measure(name, 11, true) > room ? 9 : 11
    const lines = linesOf(ui, name, room, 2, { size, bold: true })
    lines.forEach((line, row) => {
      ui.text(line, x + 22, coneRow(box, i) + 10 - 5 * lines.length + 10 * row, { size, bold: true, col: style.four })
    })
    stars(ui, 4, right, coneRow(box, i) + 5)
  })
  ui.text(rulesOf(ui.game!, 'cone')[0], x, box.by + 269, { size: 10, col: style.sub })
}

function drawRays(c: Context, x: number, y: number, time: number): void {
  for (let i = 0; i < 10; i++) {
    const angle = -Math.PI / 2 + (i - 4.5) * 0.28 + Math.sin(0.4 * time) * 0.03
    const end = (side: number): number[] => [x + Math.cos(angle + side) * 240, y + Math.sin(angle + side) * 240]
    poly(c, `rgba(255, 228, 160, ${0.05 + 0.03 * (i % 3)})`, [x, y, ...end(-0.05), ...end(0.05)])
  }
}

function chanToggle(ui: UI, x: number, y: number, cur: string, chan: Choose): void {
  channelButtons(ui, EV_CHANNELS, x, y, 60, cur, chan)
  ui.keycap(x + 128, y + 3, 'Tab')
  rect(ui.ctx, C.brass, x, y + 20, 122, 1)
}

const event = extend(UI, {
  eventBanner(c: Context, bx: number, by: number, bw: number, bh: number, id: string, pick: Choose, chan: Choose): void {
    const page = pageOf('ev', id, { bx, by, bw, bh })
    const { box, mx, my, x } = page
    within(c, box, () => {
      backdropOf(id)(c, bx, by, bw, bh, mx, my, this.t, this)
      ell(c, page.style.glow, mx, by + bh - 10, 70, 10)
      standLook(c, lookWithout(lookOf(id, this.game), page.style.putDown), mx, by + bh - 10, 3)
    })
    still(this, c, `event ${id}`, page.column, (g) => paintHeroTexts(this, g, page, id))
    for (const [i, hero] of page.star.four.entries()) portrait(this, c, hero, x, heroRow(box, i), 22, RARITY[4])
    chanToggle(this, x, by + 12, 'ev', chan)
    evPicker(this, c, bx + bw - 62, by + 12, id, pick)
  },

  coneBanner(c: Context, bx: number, by: number, bw: number, bh: number, id: string, pick: Choose, chan: Choose): void {
    const page = pageOf('cone', id, { bx, by, bw, bh })
    const { box, mx, my, x, star } = page
    const { cone = '' } = star
    const [left, top] = [mx - CARD.w / 2, by + CARD.top]
    within(c, box, () => {
      backdropOf(id)(c, bx, by, bw, bh, mx, my, this.t, this)
      still(this, c, 'cone veil', box, (g) => {
        rect(g, 'rgba(4, 4, 14, 0.38)', bx, by, bw, bh)
        glow(g, mx, top + CARD.h / 2, 150, '#ffd890', 0.45)
      })
      drawRays(c, mx, my + 20, this.t)
      Gfx.drawConeCard(c, cone, left, top + Math.round(3 * Math.sin(1.3 * this.t)), CARD.w, CARD.h, { tilt: -0.06 })
    })
    this.hit(left, top, CARD.w, CARD.h, () => openConeView(this, cone))
    still(this, c, `cone ${id}`, page.column, (g) => paintConeTexts(this, g, page, id, cone))
    portrait(this, c, id, x, by + 116, 22, RARITY[5])
    for (const [i, four] of star.four.entries())
      Gfx.drawConeCard(c, coneOf(four) ?? '', x, coneRow(box, i), 14, 20, { info: false })
    chanToggle(this, x, by + 12, 'cone', chan)
    evPicker(this, c, bx + bw - 62, by + 12, id, pick, 'cone')
  },
})

FAMILIES.ev.page = (ui, c, { bx, by, bw, bh }, { ban, star, pick, chan }) =>
  ui[ban === 'cone' ? 'coneBanner' : 'eventBanner'](c, bx, by, bw, bh, star, pick, chan)

type EventPages = typeof event
declare module '../../shell/ui.ts' {
  interface UI extends EventPages {}
}
