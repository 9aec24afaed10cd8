// The two pages of the guild, recruitment and the magic shop, with the crystal that fills towards a five-star.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { rect, vgrad } from '../../art/shapes.ts'
import { BANNERS } from '../../core/content/banners.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { extend } from '../../core/extend.ts'
import { inLang, t } from '../../core/language.ts'
import { C } from '../../shell/constants.ts'
import { still } from '../../shell/still.ts'
import { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import { type BannerBox, type Choose, FAMILIES, type PageView } from '../screen/families.ts'
import { RAR_TXT } from '../screen/tabs.ts'
import { coneOf, oddsOf, quoted, rewardName, rulesOf, splitLabel } from '../screen/terms.ts'
import { drawRecruitment, drawShop, type GuildScene, paintBoard, paintShopWall } from './guild-scenes.ts'
import {
  BLUE_GREY,
  drawTitle,
  featuredCone,
  featuredHero,
  isWide,
  medallion,
  nameTag,
  PALE_LILAC,
  sceneAndColumn,
  stroke,
  titleLines,
  titleSize,
  within,
} from './kit.ts'
import { type ChannelRows, channelButtons, evPicker } from './picker.ts'

const GUILD_CHANNELS: ChannelRows = [
  ['guild', 'Отряд'],
  ['wiz', 'Лавка'],
]
/** Where the four-star stands, below the box's top. */
const FOUR_TOP = 120

function paintColumn(ui: UI, box: BannerBox, ban: string, { id, star }: GuildScene): void {
  const { x, w } = sceneAndColumn(box)
  const { by } = box
  const { title, cone, four } = star
  const [hero, fourStar] = [inLang(CHARS[id].name), rewardName(four[0])]
  nameTag(ui, BANNERS[ban].name, x, by + 14, w, cone ? '#6c38a8' : '#b02c28')
  const lines = titleLines(title)
  drawTitle(ui, lines, x, by + 34, titleSize(ui, lines, w, 18))
  if (cone) featuredCone(ui, t(`${hero}: фирменный`, `${hero}: signature`), CONES[cone].path, x, by + 84, w)
  else featuredHero(ui, id, x, by + 84)
  const label = `${cone ? quoted(fourStar) : fourStar} · 4★`
  const note = cone ? 'Конус Пугригре. Гарант 4★: только он.' : 'Гарант 4★: только он.'
  let y = paragraph(ui, label, x + 38, by + FOUR_TOP + 2, w - 38, 99, { size: 10, step: 12, bold: true, col: PALE_LILAC })
  y = paragraph(ui, note, x + 38, y + 1, w - 38, cone ? 3 : 2, { size: 9, step: 11, col: C.sub })
  y = Math.max(y + 6, by + FOUR_TOP + (cone ? 50 : 46))
  const small = { size: 9, step: 11, col: cone ? '#dcd0c8' : C.cream }
  for (const rule of rulesOf(ui.game!, ban)) y = paragraph(ui, rule, x, y, w, 99, small) + (cone ? 4 : 0)
}

function drawPage(ui: UI, c: Context, box: BannerBox, { ban, star: id, pick, chan }: PageView): void {
  const { bx, by, bw, bh } = box
  const { scene: column, x } = sceneAndColumn(box)
  const star = BANNERS[ban].stars![id]
  const scene = { ...column, by: by + 12, bh: bh - 24, wide: isWide(box), id, star, sure: oddsOf(ui.game!, ban).sure }
  const [paintWall, drawScene] = ban === 'wiz' ? [paintShopWall, drawShop] : [paintBoard, drawRecruitment]
  const cone = coneOf(star.four[0])
  still(ui, c, `${ban} ${id}`, box, (g) => {
    paintWall(g, box, scene)
    paintColumn(ui, box, ban, scene)
  })
  drawScene(ui, c, scene)
  manaGauge(ui, c, bx, by, ban)
  guildChannels(ui, scene.bx + scene.bw - 140, by + bh - 34, ban, chan)
  if (cone) Gfx.drawConeCard(c, cone, x, by + FOUR_TOP, 30, 42, { info: false })
  else medallion(ui, c, star.four[0], x + 17, by + FOUR_TOP + 17, '#183420')
  evPicker(ui, c, bx + bw - 62, by + 12, id, pick, ban)
}

function manaGauge(ui: UI, c: Context, bx: number, by: number, ban: string): void {
  const odds = oddsOf(ui.game!, ban)
  const [x, middle, top, bottom] = [bx + 22, bx + 37, by + 32, by + 206]
  const outline = (): void => {
    c.moveTo(middle, top)
    c.lineTo(x + 30, top + 18)
    c.lineTo(x + 30, bottom - 18)
    c.lineTo(middle, bottom)
    c.lineTo(x, bottom - 18)
    c.lineTo(x, top + 18)
    c.closePath()
  }
  const label = (text: string, y: number, size: number, col: string, bold = false, serif = false): void =>
    ui.text(text, middle, y, { size, col, bold, serif, align: 'center' })
  label('До 5★', by + 18, 10, RAR_TXT[5], true)
  c.save()
  c.beginPath()
  outline()
  c.clip()
  rect(c, 'rgba(44, 8, 22, 0.85)', x, top, 30, bottom - top)
  const level = top + ((bottom - top) * odds.left5) / odds.pity5
  within(c, { bx: x, by: level, bw: 30, bh: bottom - level }, () =>
    vgrad(
      c,
      top,
      bottom,
      [
        [0, '#ff6888'],
        [1, '#98102c'],
      ],
      x,
      30,
    ),
  )
  rect(c, `rgba(255, 214, 224, ${0.25 + 0.15 * Math.sin(3 * ui.t)})`, x + 5, top + 12, 3, 150)
  c.restore()
  stroke(c, C.gold, 1.5, outline)
  label(String(odds.left5), bottom + 8, 13, C.cream, true, true)
  label(`До 4★: ${odds.left4}`, bottom + 28, 9, C.sub)
  label(splitLabel(odds), bottom + 44, 9, odds.sure ? C.gold : BLUE_GREY, true)
}

function guildChannels(ui: UI, x: number, y: number, cur: string, chan: Choose): void {
  channelButtons(ui, GUILD_CHANNELS, x, y, 52, cur, chan)
  ui.keycap(x + 110, y + 3, 'Tab')
}

const guild = extend(UI, {
  guildBanner(c: Context, bx: number, by: number, bw: number, bh: number, star: string, pick: Choose, chan: Choose): void {
    drawPage(this, c, { bx, by, bw, bh }, { ban: 'guild', star, pick, chan })
  },

  wizBanner(c: Context, bx: number, by: number, bw: number, bh: number, star: string, pick: Choose, chan: Choose): void {
    drawPage(this, c, { bx, by, bw, bh }, { ban: 'wiz', star, pick, chan })
  },
})

FAMILIES.guild.page = (ui, c, { bx, by, bw, bh }, { ban, star, pick, chan }) =>
  ui[ban === 'wiz' ? 'wizBanner' : 'guildBanner'](c, bx, by, bw, bh, star, pick, chan)

type Guild = typeof guild
declare module '../../shell/ui.ts' {
  interface UI extends Guild {}
}
