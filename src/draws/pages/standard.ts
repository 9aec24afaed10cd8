// The page of the standard banner: its five-star heroes in two rows under a fan of light.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { RARITY } from '../../art/icons/rarity.ts'
import { ell, poly, rect } from '../../art/shapes.ts'
import { BANNERS } from '../../core/content/banners.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { inLang } from '../../core/language.ts'
import { hash } from '../../core/math.ts'
import { still } from '../../shell/still.ts'
import type { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import { type BannerBox, FAMILIES } from '../screen/families.ts'
import { rulesOf } from '../screen/terms.ts'
import { isWide, PALE_GOLD, PALE_LILAC, standHero, WARM_WHITE, within } from './kit.ts'

function paintSky(g: Context, { bx, by, bw, bh }: BannerBox): void {
  const dusk = g.createLinearGradient(bx, by, bx + bw, by + bh)
  dusk.addColorStop(0, '#170f3c')
  dusk.addColorStop(0.6, '#4a2878')
  dusk.addColorStop(1, '#a8587c')
  g.fillStyle = dusk
  g.fillRect(bx, by, bw, bh)
  const source = bx + bw * 0.62
  for (let i = 0; i < 12; i++) {
    const x = bx + i * Math.round(bw / 10)
    poly(g, `rgba(255, 230, 170, ${0.06 + 0.05 * (i % 3)})`, [source, by, x, by + bh, x + 24, by + bh])
  }
  for (let i = 0; i < 90; i++) {
    const star = `rgba(255, 255, 255, ${0.25 + 0.65 * hash(i, 3, 7)})`
    rect(g, star, bx + Math.floor(hash(i, 1, 5) * bw), by + Math.floor(hash(i, 2, 6) * bh), 1, 1)
  }
}

function paintTexts(ui: UI, g: Context, box: BannerBox, heroes: readonly string[]): void {
  const { bx, by } = box
  const wide = isWide(box)
  const x = bx + 22
  ui.text('Путь', x, by + 16, { size: 14, serif: true, col: PALE_LILAC })
  ui.text(inLang('Гробракс'), x, by + 33, { size: 26, bold: true, serif: true, col: PALE_GOLD })
  ui.text('Стандартный прыжок · постоянный', x, by + 68, { size: 11, col: PALE_LILAC })
  paragraph(ui, rulesOf(ui.game!, 'std')[0], x, by + 88, wide ? 260 : 210, 99, { size: 11, step: 13 })
  heroes.forEach((id, i) => {
    const y = by + 134 + 21 * i
    Gfx.elemIcon(g, CHARS[id].elem, x + 7, y + 6, 7)
    ui.text(CHARS[id].name, x + 20, y, { bold: true, col: WARM_WHITE })
    ui.text('★★★★★', bx + (wide ? 276 : 220), y + 1, { size: 10, align: 'right', col: RARITY[5] })
  })
}

function standardBanner(ui: UI, c: Context, bx: number, by: number, bw: number, bh: number): void {
  const box = { bx, by, bw, bh }
  const heroes = BANNERS.std.featured ?? []
  const [first, step] = isWide(box) ? [326, 82] : [262, 47]
  // The last one keeps clear of the frame.
  const apart = Math.min(step, (bw - 42 - first) / Math.max(1, heroes.length - 1))
  still(ui, c, 'standard', box, (g) => paintSky(g, box))
  within(c, box, () => {
    for (const back of [true, false]) {
      heroes.forEach((id, i) => {
        if (back !== (i % 2 === 1)) return
        const [x, y] = [Math.round(bx + first + i * apart), by + bh - (back ? 34 : 12)]
        ell(c, `rgba(255, 214, 150, ${back ? 0.16 : 0.28})`, x, y, 30, 6)
        standHero(ui, c, id, x, y, 2)
      })
    }
  })
  still(ui, c, 'standard texts', { ...box, bw: isWide(box) ? 328 : 282 }, (g) => paintTexts(ui, g, box, heroes))
}

FAMILIES.std.page = (ui, c, { bx, by, bw, bh }) => standardBanner(ui, c, bx, by, bw, bh)
