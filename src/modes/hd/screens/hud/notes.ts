// What is told over the field: banners, notes, tooltips, the offers of traces and eidolons, and how a fallen hero returns.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { extend } from '../../../../core/extend.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { C, W } from '../../../../shell/constants.ts'
import { fitLetters, inStandard } from '../../../../shell/widgets/text.ts'
import { lvlK } from '../../arena/stats.ts'
import { KITS } from '../../registry.ts'
import { pieceName, pieceText } from '../../run/piece-texts.ts'
import { at, TUN } from '../../tables/constants.ts'
import type { HdPart } from '../../types.ts'
import { FIELD_H, FY, PY, SHOP_W } from '../arena/layout.ts'
import { ArenaScreen } from '../arena/screen.ts'
import { hdPieceInfo, PART_NAME } from '../roll/piece-info.ts'

const BOX_W = 240
const PICK = { w: 200, h: 64, gap: 8 } as const
/** How much the offers lift what is told above the panel. */
const LIFT = 72
const LINES = 3

const notes = extend(ArenaScreen, {
  /** The middle and the width of the field that neither the shop nor the hero card covers. */
  openField(): { middle: number; room: number } {
    const { left, right } = this.ui
    const from = this.card ? left + SHOP_W : left
    const to = this.shop ? right - SHOP_W : right
    return { middle: Math.round((from + to) / 2), room: to - from }
  },

  drawDead(c: Context): void {
    const { ui, arena, hero } = this
    const { middle } = this.openField()
    const y = FY + FIELD_H / 2 - 40
    const wait = `${t('Возрождение', 'Back in')} ${Math.ceil(hero.respawn)} ${t('с', 's')}`
    rect(c, 'rgba(6, 8, 24, 0.72)', middle - 150, y - 8, 300, 66)
    ui.text(wait, middle, y, { size: 20, bold: true, serif: true, align: 'center' })
    const cost = Math.round(at(TUN.buyback, hero.lvl))
    const label = hero.bought
      ? 'Срочный вызов уже был в этой волне'
      : t(`Срочный вызов: ${fmt(cost)} золота (Enter)`, `Buy back: ${fmt(cost)} gold (Enter)`)
    const disabled = hero.bought || hero.gold < cost
    const w = Math.min(284, Math.ceil(ui.measure(label, 12, true)) + 24)
    ui.button(middle - w / 2, y + 29, w, 22, label, () => arena.cmd({ t: 'buyback' }), { disabled, bold: !disabled })
  },

  drawBanner(c: Context): void {
    const { ui, banner } = this
    if (!banner) return
    const { text, sub, red, small } = banner
    const { middle, room } = this.openField()
    const y = PY - (small ? 84 : 110)
    const h = small ? 24 : 40
    const edge = red ? '#ff5a4a' : C.brass
    c.save()
    c.globalAlpha *= clamp(2 * banner.t, 0, 1)
    rect(c, red ? 'rgba(70, 8, 14, 0.86)' : 'rgba(12, 18, 58, 0.86)', 0, y, W, h)
    rect(c, edge, 0, y, W, 1)
    rect(c, edge, 0, y + h - 1, W, 1)
    const size = small ? 13 : 18
    const col = red ? '#ffd8d0' : C.gold
    const shown = ui.clip(text, room - 40, size, true, !small)
    ui.text(shown, middle, y + (small ? 5 : sub ? 3 : 9), { size, bold: true, serif: !small, align: 'center', col })
    if (sub && !small) ui.text(sub, middle, y + 24, { size: 11, align: 'center', within: room - 40 })
    c.restore()
  },

  drawNotes(c: Context): void {
    const { ui, flashes } = this
    const { middle, room } = this.openField()
    // Whoever clicks an ability that refuses has its tooltip open: the reason stands above it.
    const foot = this.drawTips(c, PY - (this.picks() ? LIFT : 0))
    const told = flashes.filter((flash) => flash.kind === 'note').slice(-2)
    told.forEach(({ text, col, t: left }, i) => {
      const shown = ui.clip(text, room - 30, 12, true)
      const w = Math.ceil(ui.measure(shown, 12, true)) + 20
      const y = foot - 26 - 20 * i
      c.save()
      c.globalAlpha *= clamp(4 * left, 0, 1)
      rect(c, 'rgba(6, 8, 24, 0.88)', Math.round(middle - w / 2), y, w, 18)
      ui.text(shown, middle, y + 2, { size: 12, bold: true, align: 'center', col })
      c.restore()
    })
  },

  /** What the mouse points at in the panel; returns where the box begins. */
  drawTips(c: Context, foot: number): number {
    const { tip, gtip } = this
    this.tip = this.gtip = undefined
    if (this.shop || this.card) return foot
    if (tip) return this.drawSlotTip(c, tip.sl, tip.x, foot)
    if (!gtip) return foot
    const { name, from, text } = hdPieceInfo(gtip.id, this.hero, this.game)
    const title = inStandard(() => this.ui.clip(`${name} · ${from}`, BOX_W - 12, 11, true))
    return this.drawTip(c, title, text, 4, foot)
  },

  /** A trace or an eidolon waits to be chosen, and the offers are shown. */
  picks(): boolean {
    return !this.card && !this.shop && this.arena.needPick(this.hero) > 0
  },

  drawSlotTip(c: Context, slot: HdPart, x: number, foot: number): number {
    const { ui, hero } = this
    const id = hero.kit?.[slot]
    const { skill, tech, ult } = CHARS[hero.key]
    const name = id ? pieceName(id) : { q: skill.name, e: tech.name, r: ult.name, t: PART_NAME.t }[slot]
    const k = lvlK(slot, Math.max(1, hero.abil[slot]))
    const text = id ? pieceText(id, k) : KITS[hero.key].text[slot](k)
    const title = `${inLang(PART_NAME[slot])}: ${inStandard(() => ui.clip(name, 140, 11, true))}`
    return this.drawTip(c, title, text, x, foot)
  },

  drawTip(c: Context, title: string, text: string, left: number, foot: number): number {
    const { ui } = this
    const w = Math.max(BOX_W, Math.ceil(ui.measure(title, 11, true)) + 12)
    const lines = ui.wrap(text, w - 12, 11)
    const h = 24 + 13 * lines.length
    const x = clamp(left, ui.left + 4, ui.right - 4 - w)
    const y = foot - 4 - h
    rect(c, '#05060f', x, y, w, h)
    rect(c, 'rgba(20, 28, 74, 0.97)', x + 1, y + 1, w - 2, h - 2)
    rect(c, C.brass, x + 1, y + 1, w - 2, 1)
    ui.text(title, x + 6, y + 5, { size: 11, bold: true, col: C.gold })
    lines.forEach((line, i) => {
      ui.text(line, x + 6, y + 20 + 13 * i, { size: 11 })
    })
    return y
  },

  drawPick(c: Context): void {
    const { ui, arena, hero } = this
    const level = arena.needPick(hero)
    const { tr, ei } = KITS[hero.key]
    const { w, h, gap } = PICK
    const y = PY - h - 4
    const offers = level === 10 ? tr : ei
    offers.forEach(({ name, text }, i) => {
      const x = W / 2 + (i ? gap / 2 : -w - gap / 2)
      rect(c, '#05060f', x, y, w, h)
      rect(c, 'rgba(24, 30, 78, 0.96)', x + 1, y + 1, w - 2, h - 2)
      ui.frameLine(x + 1, y + 1, w - 2, h - 2, C.brass)
      const title = `${inLang(level === 10 ? 'След' : 'Эйдолон')} · Shift + ${i + 1}`
      ui.text(title, x + 6, y + 4, { size: 9, col: C.sub })
      ui.text(name, x + 6, y + 14, { size: 11, bold: true, col: C.gold, within: w - 12 })
      fitLetters(ui.wrap(text, w - 12, 9).length <= LINES, () => {
        const lines = ui.wrap(text, w - 12, 9)
        lines.slice(0, LINES).forEach((line, row) => {
          const more = row === LINES - 1 && lines.length > LINES
          ui.text(more ? ui.clip(`${line} …`, w - 12, 9) : line, x + 6, y + 28 + 11 * row, { size: 9 })
        })
      })
      ui.hit(x, y, w, h, () => arena.cmd({ t: 'pick', i }))
    })
  },
})

type Notes = typeof notes
declare module '../arena/screen.ts' {
  interface ArenaScreen extends Notes {}
}
