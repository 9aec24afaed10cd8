// The shop section of the hub: a tab for each currency, the cards of its goods and a panel about the selected one.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rarityCell } from '../../../art/icons/rarity.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { GameState } from '../../../world/state.ts'
import { cardAfter, cardAt, drawStars, HINTS_Y, PAPER, supplyPill, TITLE } from '../hub/parts.ts'
import { PAGES, type SupplyHub } from '../hub/sections.ts'
import { supplyArt, supplyCard, supplyGrid } from './card.ts'
import { openSupplyBuy } from './dialogs.ts'
import { type SupplyGood, supplyMax, supplyRefresh } from './shelves.ts'
import { CUR_NAME, countdown, limitRefusal, shortWait, TABS, titleOf } from './wording.ts'

const INFO = { x: 166, y: 352, w: 458, h: 102 }
const WIDE_INFO = { ...INFO, x: 73, w: 660 }
const HINTS: readonly Hint[] = [
  ['←↑↓→', 'Товар'],
  ['Q/E', 'Валюта'],
  ['Tab', 'Раздел'],
  ['Enter', 'Купить'],
  ['Esc', 'Назад'],
]

function setTab(ui: UI, hub: SupplyHub, tab: number): void {
  if (tab === hub.tab) return
  hub.tab = tab
  hub.sel = 0
  ui.sfx('select')
}

function select(ui: UI, hub: SupplyHub, i: number): void {
  if (i === hub.sel) return
  hub.sel = i
  ui.sfx('select')
}

function buy(ui: UI, hub: SupplyHub): void {
  const game = ui.game!
  const good = hub.list()[hub.sel]
  if (!good) return
  const { name, block, cur } = good
  if (block === 'max') refuse(ui, t(`${name}: все эйдолоны уже открыты.`, `${name}: all Eidolons are already unlocked.`))
  else if (block) refuse(ui, limitRefusal(shortWait(supplyRefresh(game) - game.now())))
  else if (game.state[cur] < good.price) refuse(ui, t(`Не хватает ${CUR_NAME[cur]}.`, `Not enough ${inLang(CUR_NAME[cur])}.`))
  else openSupplyBuy(ui, good.id)
}

function owned({ inv, credits, roster }: GameState, { kind, ref }: SupplyGood): string {
  if (kind === 'credits') return `Кредитов: ${fmt(credits)}`
  const hero = roster[ref]
  if (kind === 'char') return hero && !hero.guest ? `Эйдолон ${hero.eid} из 6` : 'Ещё нет в экипаже'
  return `В инвентаре: ${fmt(kind === 'item' ? (inv.items[ref] ?? 0) : inv.cones.filter(({ id }) => id === ref).length)}`
}

function drawTerms(ui: UI, { kind, limit, left }: SupplyGood, right: number, y: number): void {
  const game = ui.game!
  const stock = !limit ? 'Без ограничений' : left ? `Можно купить: ${left} из ${limit}` : 'Лимит исчерпан'
  ui.text(stock, right, y, { size: 10, bold: true, align: 'right', col: left === 0 ? C.bad : C.cream })
  const note = { size: 9, align: 'right', col: C.sub } as const
  const wait = countdown(supplyRefresh(game) - game.now())
  if (limit) ui.text(t(`Обновление через ${wait}`, `Restocks in ${wait}`), right, y + 16, note)
  if (kind === 'char') paragraph(ui, 'Персонажи меняются каждый час', right, y + 29, 150, 2, note)
}

function drawInfo(ui: UI, c: Context, hub: SupplyHub, good: SupplyGood): void {
  const game = ui.game!
  const wide = ui.wide()
  const { x, y, w, h } = wide ? WIDE_INFO : INFO
  ui.win(x, y, w, h, { alpha: 0.9, corners: false })
  if (wide) {
    rarityCell(c, x + 14, y + 16, 64, 70, good.rar)
    supplyArt(c, good, x + 46, y + 22)
  }
  const left = x + (wide ? 88 : 14)
  const [room, size] = wide ? [380, 14] : [280, 13]
  ui.text(ui.clip(titleOf(good), room, size, true, true), left, y + 9, { ...TITLE, size })
  drawStars(ui, good.rar, left, y + 27, { size: 10 })
  ui.text(owned(game.state, good), left + ui.measure('★'.repeat(good.rar), 10) + 10, y + 27, { size: 10, col: C.sub })
  paragraph(ui, good.text, left, y + 43, room, 4, { size: wide ? 11 : 10 })
  drawTerms(ui, good, x + w - 12, y + 11)
  const label = good.block === 'max' ? 'Все эйдолоны' : good.block ? 'Распродано' : 'Купить'
  const can = supplyMax(game, good) > 0
  ui.button(x + w - 130, y + h - 34, 118, 24, label, () => buy(ui, hub), { active: can, disabled: !can })
}

function drawTabs(ui: UI, c: Context, hub: SupplyHub): void {
  let { x } = supplyGrid(ui)
  TABS.forEach(({ id, label }, i) => {
    const open = i === hub.tab
    const w = Math.round(ui.measure(label, 10, open) + 26)
    c.fillStyle = open ? PAPER : 'rgba(10, 12, 34, 0.8)'
    c.fillRect(x, 40, w, 22)
    ui.frameLine(x, 40, w, 22, open ? C.brass : '#2c376c')
    Gfx.itemIcon(c, id, x + 3, 43, 16)
    ui.text(label, x + 21, 46, { size: 10, bold: open, col: open ? '#2a1c10' : C.sub, shadow: !open })
    ui.hit(x, 40, w, 22, () => setTab(ui, hub, i))
    x += w + 4
  })
  ui.keycap(x + 2, 45, 'Q/E')
}

function drawShop(ui: UI, c: Context, hub: SupplyHub): void {
  const { state } = ui.game!
  const [cur, other] = [TABS[hub.tab].id, TABS[1 - hub.tab].id]
  supplyPill(ui, ui.right - 154, 10, cur, state[cur])
  if (ui.wide()) supplyPill(ui, ui.right - 270, 10, other, state[other])
  drawTabs(ui, c, hub)
  const list = hub.list()
  const grid = supplyGrid(ui)
  hub.sel = Math.max(0, Math.min(hub.sel, list.length - 1))
  list.forEach((good, i) => {
    const { x, y, w, h } = cardAt(grid, i)
    supplyCard(ui, c, good, x, y, i === hub.sel, state[cur])
    ui.hit(x, y, w, h, () => (i === hub.sel ? buy(ui, hub) : select(ui, hub, i)))
  })
  if (list[hub.sel]) drawInfo(ui, c, hub, list[hub.sel])
  ui.hints(HINTS, grid.x, HINTS_Y)
}

function shopKey(ui: UI, hub: SupplyHub, key: Key | undefined, code: string): void {
  const { cols } = supplyGrid(ui)
  const count = hub.list().length
  const inLastRow = Math.floor(hub.sel / cols) >= Math.floor((count - 1) / cols)
  if (code === 'KeyQ' || code === 'KeyE') setTab(ui, hub, 1 - hub.tab)
  else if (key === 'ok') buy(ui, hub)
  else if (key !== 'down' || !inLastRow) select(ui, hub, cardAfter(key, hub.sel, cols, count))
}

PAGES.shop = { draw: drawShop, key: shopKey }
