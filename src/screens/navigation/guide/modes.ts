// The guide's windows onto the modes: the worlds of the blessing run, and the two challenges.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { ell, rect } from '../../../art/shapes.ts'
import { RELIC_SETS } from '../../../core/content/relics.ts'
import { extend } from '../../../core/extend.ts'
import { fmt } from '../../../core/format.ts'
import { t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { PATHS } from '../../../modes/quov/tables.ts'
import { claimStars } from '../../../modes/vusk/screens/claims.ts'
import { C } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../growth/widgets/parts.ts'
import { outOf } from '../../relics/domains/kinds.ts'
import { type Box, PAPER } from './paper.ts'
import type { CosmicRow, Stars, StarTier, TreasureRow } from './rules/modes.ts'
import type { GuideRow } from './rules/sites.ts'
import { type GuideScreen, select, wrapped } from './screen.ts'

const ROW_STEP = 64
const TIER = { got: '#6a8a6a', ready: '#ffd060', far: '#6a6e86', ground: 'rgba(8, 10, 26, 0.75)' }

const stay = (): void => {}

function shopButton(ui: UI, c: Context, { x, y, h }: Box, icon: string, open: () => void): void {
  const [cx, cy] = [x + 34, y + h - 27]
  ell(c, PAPER.rim, cx, cy, 15, 15)
  ell(c, PAPER.card, cx, cy, 13, 13)
  Gfx.menuIcon(c, icon, cx - 11, cy - 11, 22, C.brass)
  ui.hit(cx - 15, cy - 15, 30, 30, open)
}

function drawWorld(ui: UI, c: Context, { x, y, w }: Box, { w: world, first, rw, cost }: CosmicRow, waiting: number): void {
  const game = ui.game!
  const [left, right] = [x + 14, x + w - 14]
  const fact = (text: string, down: number, col: string = C.cream, size = 10): void =>
    ui.text(ui.clip(text, w - 28, size), left, y + down, { size, col })
  ui.text(world.title, right, y + 14, { size: 18, bold: true, serif: true, align: 'right', col: C.gold })
  ui.text(`${world.name} · ${t('ур.', 'Lv.')} ${world.lvl}`, right, y + 40, { size: 11, align: 'right' })
  paragraph(ui, world.text, left, y + 64, w - 28, 3, { size: 10 })
  fact(`${t('Босс', 'Boss')}: ${world.bossName}`, 112, C.cream, 11)

  fact(first ? 'Награда за первое прохождение' : 'Награда за прохождение', 140, C.gold, 11)
  ui.rewardCell(c, 'jade', rw.jade, left, y + 158, 40)
  ui.rewardCell(c, 'credits', rw.credits, x + 60, y + 158, 40)
  ui.quovSetCells(c, world, rw.sets, x + 112, y + 158, 40)

  const set = world.set ? `${t('Украшения', 'Ornaments')}: ${RELIC_SETS[world.set].name}` : 'Украшения: случайный планарный набор'
  fact(set, 214)
  fact(first ? 'Первое прохождение бесплатно' : t(`Повтор: ${cost} энергии освоения`, `Repeat: ${cost} Exploration Power`), 232)
  const paths = `${t('Открытые Пути', 'Paths unlocked')}: ${outOf(game.quovPaths().length, Object.keys(PATHS).length)}`
  fact(waiting ? `${paths} · ${t('награды ждут', 'rewards waiting')}: ${waiting}` : paths, 248, waiting ? C.gold : C.cream)
  const bonds = fmt(game.state.inv.items.kaiskyn_bond ?? 0)
  fact(t(`Облигации Кайскин: ${bonds} · Магазин Кайскин (B)`, `Kaiskyn Bonds: ${bonds} · Kaiskyn's Shop (B)`), 264)
}

function drawTiers(ui: UI, c: Context, stage: Box, tiers: readonly StarTier[]): void {
  const [cols, step] = stage.w > 400 ? [10, 44] : [8, 36]
  tiers.forEach(({ need, ready, got }, i) => {
    const [x, y] = [stage.x + 18 + (i % cols) * step, stage.y + 142 + Math.floor(i / cols) * 36]
    const due = ready && !got
    rect(c, TIER.ground, x, y, 28, 28)
    if (due) rect(c, `rgba(255, 208, 96, ${0.35 + 0.25 * Math.sin(5 * ui.t)})`, x, y, 28, 28)
    ui.frameLine(x, y, 28, 28, got ? TIER.got : ready ? TIER.ready : TIER.far)
    ui.text(got ? '✓' : String(need), x + 14, y + 8, { bold: true, align: 'center', col: got ? C.ok : C.cream })
    if (due) ui.hit(x, y, 28, 28, () => claimStars(ui))
  })
}

function drawMemory(ui: UI, c: Context, stage: Box, row: TreasureRow): void {
  const { x, y, w } = stage
  const [left, right] = [x + 18, x + w - 14]
  ui.text(row.name, right, y + 14, { size: 16, bold: true, serif: true, align: 'right', col: C.gold })
  const cleared = `${t('Делот · пройдено этапов', 'Delot · stages cleared')}: ${outOf(row.cleared, row.stages)}`
  ui.text(cleared, right, y + 38, { size: 11, align: 'right' })
  ui.text('★', x + w / 2 - 26, y + 70, { size: 28, align: 'right', col: TIER.ready })
  ui.text(`${row.stars} / ${row.total}`, x + w / 2 - 20, y + 76, { size: 20, bold: true })
  ui.text('Награды за звёзды', left, y + 120, { size: 11, bold: true, col: C.gold })
  drawTiers(ui, c, stage, row.tiers)
  const { due } = row
  const news = due ? `${t('Можно забрать', 'Ready to claim')}: ${due} (F)` : 'Новых наград нет'
  ui.text(news, left, y + 222, { size: 11, col: due ? C.gold : C.sub })
  ui.text(`${t('Эхо Делот на этой неделе', 'Delot echoes this week')}: ${outOf(row.echo, row.echoMax)}`, left, y + 244, {
    size: 10,
  })
  const shop = t(`«Шутки сбываются»: обновление через ${row.shopLeft} дн.`, `"Jokes Come True" restocks in ${row.shopLeft} d.`)
  ui.text(shop, left, y + 260, { size: 10 })
}

const starsOf = ({ stars, total }: Stars): string => `${total && stars >= total ? '✓ ' : ''}★ ${stars} / ${total}`

const modes = extend(UI, {
  guideShopBtn(c: Context, stage: Box): void {
    shopButton(this, c, stage, 'bag', () => this.openVuskShop(stay))
  },

  guideKaiskynShopBtn(c: Context, stage: Box): void {
    shopButton(this, c, stage, 'shop', () => this.openKaiskynShop(stay))
  },

  /** The way from a mode's window to the place where it is played. */
  guideGoTo(c: Context, { x, y, w, h }: Box, row: GuideRow, label: string): void {
    const game = this.game!
    const first = this.guideFirst(row)
    Gfx.mapIcon(c, 'pin', x + 14, y + h - 55, 12)
    this.text(this.clip(game.guidePlace(game.guideSite(row.kind, row.id)), w - 44, 10), x + 30, y + h - 54, {
      size: 10,
      col: C.gold,
    })
    const text = first ? t(`Сначала дойдите: ${first}`, `Reach first: ${first}`) : label
    this.guideGoBig(c, x + 60, y + h - 40, w - 80, text, () => this.guideEnter(row), false, !!first)
  },

  guideCosmicView(c: Context, scr: GuideScreen): void {
    const { x, y } = this.guideBox().act
    const { rows, waiting } = scr.pages.worlds()
    scr.wsel = clamp(scr.wsel, 0, rows.length - 1)
    rows.forEach(({ w, open, first }, i) => {
      const state = !open ? t('закрыт', 'locked') : first ? t('первая награда ×3', 'first reward ×3') : t('пройден', 'cleared')
      this.guideSideRow(c, x, y + i * ROW_STEP, w.title, `${w.name} · ${state}`, i === scr.wsel, open, i, scr, 'wsel')
    })
    const row = rows[scr.wsel]
    const stage = this.guideStage(c, () => this.quovBackdrop(c))
    drawWorld(this, c, stage, row, waiting)
    if (row.open) {
      this.guideKaiskynShopBtn(c, stage)
      this.guideGoTo(c, stage, row, 'Перейти к испытанию')
      return
    }
    this.guidePadlock(c, stage.x + stage.w / 2, stage.y + 296, C.sub)
    this.text('Сначала пройдите прошлый мир', stage.x + stage.w / 2, stage.y + 316, { size: 11, align: 'center' })
  },

  guideCosmicKey(scr: GuideScreen, key: Key | undefined, code: string): boolean {
    const { rows } = scr.pages.worlds()
    if (key === 'up' || key === 'down') select(this, scr, 'wsel', wrapped(scr.wsel + (key === 'up' ? -1 : 1), rows.length))
    else if (code === 'KeyB') this.openKaiskynShop(stay)
    else if (key === 'ok') this.guideEnter(rows[scr.wsel])
    else return false
    return true
  },

  guideTreasureView(c: Context, scr: GuideScreen): void {
    const { x, y } = this.guideBox().act
    const { memory, fiction } = scr.pages.challenges()
    this.guideSideRow(c, x, y, 'Делот', starsOf(memory.all), scr.tsel === 0, memory.open, 0, scr, 'tsel')
    const status = fiction.open ? starsOf(fiction) : 'Закрыт'
    this.guideSideRow(c, x, y + ROW_STEP, 'Гриплут', status, scr.tsel === 1, fiction.open, 1, scr, 'tsel')
    if (scr.tsel === 1) return this.guideDrelmView(c, fiction)
    const stage = this.guideStage(c, () => this.vuskBackdrop(c))
    drawMemory(this, c, stage, memory)
    if (!memory.open) return
    this.guideShopBtn(c, stage)
    this.guideGoTo(c, stage, memory, 'Перейти к испытанию')
  },

  guideTreasureKey(scr: GuideScreen, key: Key | undefined, code: string): boolean {
    const game = this.game!
    const row = scr.tsel === 1 ? 'fiction' : 'memory'
    if (key === 'up' || key === 'down') select(this, scr, 'tsel', 1 - scr.tsel)
    else if (code === 'KeyB') this.openVuskShop(stay)
    else if (key === 'ok') this.guideEnter(scr.pages.challenges()[row])
    else if (code !== 'KeyF') return false
    else if (row === 'memory') claimStars(this)
    else this.drelmPaid(game.drelmUnlocked() ? game.drelmClaimAll() : [])
    return true
  },
})

type GuideModes = typeof modes
declare module '../../../shell/ui.ts' {
  interface UI extends GuideModes {}
}
