// The shop's window in the live screen: the goods, what the chosen one does, and the hero's own cells.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import { extend } from '../../../../core/extend.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { C } from '../../../../shell/constants.ts'
import { KeptPiece } from '../../../../shell/kept-piece.ts'
import { scrolledTop } from '../../../../shell/widgets/lists.ts'
import { upgradeCost } from '../../shop/trade.ts'
import type { ShopCursor } from '../arena/feedback.ts'
import { FY, PY, SHOP_DROP, SHOP_W } from '../arena/layout.ts'
import { ArenaScreen } from '../arena/screen.ts'
import { linesOf, owns, ROLE_COL, rowsOf, type ShopLine, type ShopRow, TABS } from './goods.ts'

const TOP = FY + SHOP_DROP
const ROWS = 8
const ROW_H = 19
/** The selection stays on this row while the list runs under it. */
const PAD = 12
const ROOM = SHOP_W - 2 * PAD
const Y = { tabs: TOP + 12, list: TOP + 33, text: TOP + 201, note: PY - 37, hints: PY - 18 } as const
/** The chosen thing is seen in a large picture. */
const PICTURE = 58

const drawThing = (c: Context, row: Exclude<ShopRow, { kind: 'cone' }>, x: number, y: number, size: number): void =>
  Gfx.hdItemIcon(c, row.kind === 'relic' ? { id: 'relic', set: row.set, slot: row.slot } : row, x, y, size)

const shop = extend(ArenaScreen, {
  shopRows(tab: number): ShopRow[] {
    return rowsOf(this.hero, tab)
  },

  shopDesc(row: ShopRow): ShopLine[] {
    return linesOf(this.arena, this.hero, row)
  },

  shopBuy(row: ShopRow): void {
    const { arena } = this
    if (this.hero.dead) this.note('Хидрескан ждёт героя живым', 1.8)
    if (row.kind === 'relic') arena.cmd({ t: 'buy', id: 'relic', set: row.set, slot: row.slot })
    else if (row.kind === 'cone') arena.cmd({ t: 'buy', id: 'cone', cone: row.id })
    else arena.cmd({ t: 'buy', id: row.id })
  },

  /** The window, painted anew when something in it changes, and the last note over it. */
  drawShop(c: Context): void {
    const { ui, arena, hero, shop: cursor } = this
    if (!cursor) return
    const left = ui.right - SHOP_W
    const { tab, sel, slot, scroll } = cursor
    const held = JSON.stringify([hero.items, hero.cone, scroll])
    const inputs = [ui.revision, tab, sel, slot, hero.gold, arena.wave, arena.phase, held]
    cursor.piece ??= new KeptPiece()
    // The knobs of the frame reach past it.
    const box = { x: left - 6, y: FY, w: SHOP_W + 6, h: PY - FY + 4 }
    cursor.piece.draw(ui, c, box, inputs, (own) => this.paintShop(own, cursor))
    this.drawTold(c, left + SHOP_W / 2, ROOM + 8, Y.hints + 4, 1)
  },

  paintShop(c: Context, cursor: ShopCursor): void {
    const { ui } = this
    const left = ui.right - SHOP_W
    const x = left + PAD
    ui.hit(left, FY, SHOP_W, PY - FY, () => {})
    ui.win(left, TOP, SHOP_W, PY - TOP, { title: 'Лавка Хидрескан', alpha: 0.97 })
    this.drawShopTabs(cursor, x)
    const rows = this.shopRows(cursor.tab)
    cursor.sel = clamp(cursor.sel, 0, Math.max(0, rows.length - 1))
    this.drawGoods(c, cursor, rows, x)
    const row = rows[cursor.sel]
    if (row) this.drawGoodsText(c, row, x)
    this.drawShopNote(c, cursor, x)
    this.drawShopKeys(row, x)
  },

  drawShopTabs(cursor: ShopCursor, x: number): void {
    const { ui } = this
    const widths = TABS.map((tab) => ui.measure(tab, 10))
    const spare = (ROOM - 6 - widths.reduce((sum, w) => sum + w, 0)) / TABS.length
    let at = x
    TABS.forEach((tab, i) => {
      const w = Math.floor(widths[i] + spare)
      const turn = (): void => {
        Object.assign(cursor, { tab: i, sel: 0, scroll: {} })
        ui.sfx('select')
      }
      ui.button(at, Y.tabs, w, 17, tab, turn, { size: 10, active: cursor.tab === i })
      at += w + 2
    })
  },

  drawGoods(c: Context, cursor: ShopCursor, rows: readonly ShopRow[], x: number): void {
    const { ui, hero } = this
    const { length } = rows
    const first = scrolledTop(ui, x - 4, Y.list, ROOM + 8, ROW_H * ROWS, cursor.scroll, cursor.sel, length, ROWS)
    rows.slice(first, first + ROWS).forEach((row, line) => {
      const i = first + line
      const y = Y.list + ROW_H * line
      const lit = i === cursor.sel
      if (lit) {
        rect(c, 'rgba(242, 220, 154, 0.26)', x - 4, y, ROOM + 8, ROW_H - 1)
        rect(c, C.brassHi, x - 4, y, 2, ROW_H - 1)
      }
      if (row.kind === 'cone') Gfx.drawConeCard(c, row.id, x + 2, y, 13, 17, { info: false })
      else drawThing(c, row, x, y + 1, 16)
      const price = fmt(row.price)
      const room = ROOM - 30 - ui.measure(price, 11, true)
      const col = owns(hero, row) ? C.ok : lit ? C.gold : C.cream
      ui.text(ui.clip(row.name, room, 11, lit), x + 21, y + 3, { size: 11, bold: lit, col })
      ui.text(price, x + ROOM, y + 3, { size: 11, bold: true, align: 'right', col: hero.gold >= row.price ? C.gold : C.bad })
      ui.hit(x - 4, y, ROOM + 8, ROW_H, () => {
        if (cursor.sel === i) this.shopBuy(row)
        else {
          cursor.sel = i
          ui.sfx('select')
        }
      })
    })
    if (length <= ROWS) return
    ui.text(`${cursor.sel + 1}/${length}`, x + ROOM, Y.list + ROW_H * ROWS + 1, { size: 9, align: 'right', col: C.sub })
    for (const [y, more] of [
      [Y.list - 2, first > 0],
      [Y.list + ROW_H * ROWS + 1, first < length - ROWS],
    ] as const)
      if (more) ui.diamond(x + ROOM / 2, y, 3, C.brassHi)
  },

  drawGoodsText(c: Context, row: ShopRow, x: number): void {
    const { ui } = this
    const high = Y.note - 4 - Y.text
    rect(c, 'rgba(4, 5, 14, 0.45)', x - 4, Y.text - 4, ROOM + 8, high + 4)
    const title = `${inLang(row.sub)} · ${inLang(row.name)}`
    ui.text(ui.clip(title, ROOM, 12, true), x, Y.text, { size: 12, bold: true, col: C.gold })
    const top = Y.text + 19
    const tall = row.kind === 'cone' ? 80 : PICTURE
    rect(c, '#05060f', x, top, PICTURE, tall)
    rect(c, '#2c3870', x + 1, top + 1, PICTURE - 2, tall - 2)
    if (row.kind === 'cone') Gfx.drawConeCard(c, row.id, x + 2, top + 2, PICTURE - 4, tall - 4, { info: false })
    else drawThing(c, row, x + 5, top + 5, 48)

    const left = x + PICTURE + 8
    const room = ROOM - PICTURE - 8
    const told = this.shopDesc(row)
    const broken = (size: number): (readonly [line: string, role: ShopLine[1]])[] =>
      told.flatMap(([text, role]) => ui.wrap(text, room, size).map((line) => [line, role] as const))
    // The longest texts are written smaller: their last line tells what the hero wears already.
    const size = [11, 10].find((one) => broken(one).length * (one + 2) <= high - 20) ?? 9
    broken(size).forEach(([line, role], i) => {
      ui.text(line, left, top - 1 + (size + (size > 9 ? 2 : 1)) * i, { size, col: ROLE_COL[role] })
    })
  },

  /** What can be done with the chosen cell of the panel below. */
  drawShopNote(c: Context, cursor: ShopCursor, x: number): void {
    const { ui, arena, hero } = this
    const i = cursor.slot
    const item = i < 0 ? undefined : hero.items[i]
    if (!item) return
    const cap = ui.keycap(x - 4, Y.note, 'Delete')
    Gfx.hdItemIcon(c, item, x + cap, Y.note - 2, 16)
    const sell = `${t('продать за', 'sell for')} ${arena.sellValue(item)}`
    ui.text(sell, x + cap + 20, Y.note, { size: 11 })
    const w = cap + 20 + Math.ceil(ui.measure(sell, 11))
    ui.hit(x - 4, Y.note - 3, w + 6, 17, () => arena.cmd({ t: 'sell', i }))
    const cost = upgradeCost(item)
    if (cost === undefined) return
    const more = `+${3 * ((item.up ?? 0) + 1)} ${t('за', 'for')} ${cost}`
    const left = x + w + 14 + ui.keycap(x + w + 10, Y.note, 'U')
    ui.text(more, left, Y.note, { size: 11, col: hero.gold >= cost ? C.gold : C.bad })
    ui.hit(x + w + 8, Y.note - 3, left - x - w + ui.measure(more, 11), 17, () => arena.cmd({ t: 'upgrade', i }))
  },

  /** The keys, which can be clicked as well. */
  drawShopKeys(row: ShopRow | undefined, x: number): void {
    const { ui } = this
    const keys: readonly (readonly [cap: string, label: string, act?: () => void])[] = [
      ['Enter', 'Купить', () => row && this.shopBuy(row)],
      ['U', 'Улучшить', () => this.key(undefined, 'KeyU')],
      ['1-6', 'Ячейка'],
      ['B', 'Закрыть', () => this.toggleShop()],
    ]
    const widths = keys.map(([cap, label]) => ui.keycapWidth(cap) + 3 + ui.measure(label, 10))
    const gap = Math.min(14, (ROOM + 8 - widths.reduce((sum, w) => sum + w, 0)) / (keys.length - 1))
    let at = x - 4
    keys.forEach(([cap, label, act], i) => {
      ui.text(label, at + ui.keycap(Math.round(at), Y.hints, cap) + 3, Y.hints + 1, { size: 10, col: C.sub })
      if (act) ui.hit(at - 2, Y.hints - 4, widths[i] + 4, 19, act)
      at += widths[i] + gap
    })
  },
})

type Shop = typeof shop
declare module '../arena/screen.ts' {
  interface ArenaScreen extends Shop {}
}
