// The dialog in which a contract's options are chosen and the contract is bought.
import type { Context } from '../../../art/canvas.ts'
import { rarityCell } from '../../../art/icons/rarity.ts'
import { rect } from '../../../art/shapes.ts'
import { fmt } from '../../../core/format.ts'
import { inLang } from '../../../core/language.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import { drawStars, pushDialog, TITLE } from '../hub/parts.ts'
import { contractBuy, contractView } from './book.ts'
import { contractChest } from './chests.ts'
import { lotCell, lotName } from './lots.ts'
import { type ContractDef, type ContractLot, contractLots } from './table.ts'

const WIDTH = 420
const [LEFT, RIGHT] = [W / 2 - WIDTH / 2 + 16, W / 2 + WIDTH / 2 - 16]
const TILE = { w: 84, h: 78 }
const CHOICE_HINTS: readonly Hint[] = [
  ['←→', 'Набор'],
  ['Enter', 'Выбрать'],
  ['↓', 'К кнопкам'],
  ['Esc', 'Отмена'],
]
const PLAIN_HINTS: readonly Hint[] = [
  ['←→', 'Кнопка'],
  ['Enter', 'Купить'],
  ['Esc', 'Отмена'],
]

class Purchase {
  private readonly ui: UI
  private readonly def: ContractDef
  private readonly fixed: readonly ContractLot[]
  private readonly options: readonly ContractLot[]
  private readonly screen: Screen
  private readonly chosen = new Set<number>()
  /** On an option, or past them on the buy button and then on cancel. */
  private cursor = 0

  constructor(ui: UI, def: ContractDef) {
    this.ui = ui
    this.def = def
    this.fixed = contractLots(def.give)
    this.options = (def.from ?? []).flatMap(contractLots)
    this.screen = pushDialog(
      ui,
      'contract-buy',
      (c) => this.draw(c),
      (key) => this.key(key),
      () => (this.missing ? null : 'chosen'),
    )
  }

  /** Options still to be chosen. */
  private get missing(): number {
    return (this.def.pick ?? 0) - this.chosen.size
  }

  private toggle(i: number): void {
    const { ui, chosen } = this
    this.cursor = i
    if (chosen.delete(i)) ui.sfx('cancel')
    else if (!this.missing) refuse(ui, `Можно выбрать только ${this.def.pick}. Снимите один из выбранных наборов.`)
    else {
      chosen.add(i)
      ui.sfx('select')
    }
  }

  private buy(): void {
    const { ui } = this
    this.cursor = this.options.length
    if (this.missing) return refuse(ui, `Выберите ещё ${this.missing}.`)
    const picks = [...this.chosen].sort((a, b) => a - b)
    const result = contractBuy(ui.game!, this.def.id, picks)
    if (!result) return refuse(ui, 'Покупка не прошла.')
    ui.drop(this.screen)
    ui.sfx('chest')
    ui.toast(`${inLang('Получено: ')}${result.got.map(inLang).join(', ')}.`)
  }

  private confirm(): void {
    const buyAt = this.options.length
    if (this.cursor > buyAt) this.ui.pop()
    else if (this.cursor === buyAt) this.buy()
    else {
      this.toggle(this.cursor)
      if (!this.missing && this.chosen.has(this.cursor)) this.cursor = buyAt
    }
  }

  private key(key: Key | undefined): void {
    const { cursor, ui } = this
    const count = this.options.length
    const onButtons = cursor >= count
    if (key === 'back') ui.pop()
    else if (key === 'ok') this.confirm()
    else if (key === 'down' && !onButtons) this.cursor = count
    else if (key === 'up' && onButtons && count) this.cursor = 0
    else if (key === 'left' || key === 'right') {
      if (onButtons) this.cursor = cursor === count ? count + 1 : count
      else this.cursor = (cursor + (key === 'right' ? 1 : count - 1)) % count
      ui.sfx('select')
    }
  }

  private draw(c: Context): void {
    const { ui, fixed, options } = this
    const h = options.length ? 330 : 238
    const y = (HGT - h) / 2 - 6
    ui.win(LEFT - 16, y, WIDTH, h, { title: 'Покупка контракта' })
    this.drawHead(c, y + 20)
    let below = y + 114
    if (fixed.length) {
      this.drawFixed(c, below)
      below += 58
    }
    if (options.length) {
      this.drawOptions(c, below)
      below += 104
    }
    this.drawFoot(c, below, y + h)
  }

  private drawHead(c: Context, y: number): void {
    const { ui } = this
    const { rar, look, name, text } = this.def
    rarityCell(c, LEFT, y, 104, 84, rar)
    contractChest(c, look, LEFT + 52, y + 6)
    const below = paragraph(ui, name, LEFT + 116, y, 270, 2, TITLE)
    drawStars(ui, rar, LEFT + 116, below + 1, { size: 10 })
    paragraph(ui, text, LEFT + 116, below + 17, 270, 4, { size: 9, col: C.sub })
  }

  private drawFixed(c: Context, y: number): void {
    const { ui, fixed } = this
    const x = LEFT + 52
    ui.text('Сразу:', LEFT, y + 14, { size: 11, col: C.sub })
    for (const [i, lot] of fixed.entries()) lotCell(ui, c, lot, x + 52 * i, y, 40)
    const list = fixed.map((lot) => `${lotName(lot)} ×${fmt(lot.n)}`).join(', ')
    ui.text(list, x, y + 44, { size: 9, col: C.sub, within: RIGHT - x })
  }

  private drawOptions(c: Context, top: number): void {
    const { ui, options, chosen } = this
    const { pick } = this.def
    const { w, h } = TILE
    const y = top + 17
    ui.text(`На выбор ${pick} из ${options.length}:`, LEFT, top + 2, { size: 11, col: C.sub })
    const tally = { size: 11, bold: true, align: 'right', col: this.missing ? C.gold : C.ok } as const
    ui.text(`Выбрано: ${chosen.size}/${pick}`, RIGHT, top + 2, tally)
    options.forEach((lot, i) => {
      const x = Math.round(LEFT + (i * (RIGHT - LEFT - w)) / Math.max(1, options.length - 1))
      const taken = chosen.has(i)
      rect(c, taken ? 'rgba(232, 176, 64, 0.26)' : 'rgba(4, 6, 20, 0.55)', x, y, w, h)
      ui.frameLine(x, y, w, h, taken ? C.brass : '#2c376c')
      if (i === this.cursor) for (const by of [1, 2]) ui.frameLine(x - by, y - by, w + 2 * by, h + 2 * by, C.brassHi)
      lotCell(ui, c, lot, x + w / 2 - 20, y + 7, 40)
      paragraph(ui, lotName(lot), x + w / 2, y + 53, w - 6, 2, { size: 8, align: 'center' })
      if (taken) {
        rect(c, '#2e9a4e', x + w - 17, y + 3, 14, 14)
        ui.text('✓', x + w - 10, y + 5, { size: 11, bold: true, align: 'center', col: '#fff' })
      }
      ui.hit(x, y, w, h, () => this.toggle(i))
    })
  }

  private drawFoot(c: Context, top: number, bottom: number): void {
    const { ui, cursor } = this
    const { price } = this.def
    const buyAt = this.options.length
    const y = top + 3
    rect(c, C.brassDk, LEFT, top, RIGHT - LEFT, 1)
    ui.text('Цена', LEFT, y, { size: 11 })
    ui.money(LEFT + ui.measure('Цена', 11) + 8, y, 'jade', price, { col: C.gold })
    ui.text(`Останется ${fmt(ui.game!.state.jade - price)} нефрита`, RIGHT, y + 1, { size: 10, align: 'right', col: C.sub })
    ui.button(W / 2 - 158, bottom - 36, 150, 26, 'Купить', () => this.buy(), {
      active: cursor === buyAt,
      disabled: this.missing > 0,
      spends: true,
    })
    ui.button(W / 2 + 8, bottom - 36, 150, 26, 'Отмена', () => ui.pop(), { active: cursor > buyAt })
    rect(c, C.night, LEFT, bottom + 4, RIGHT - LEFT, 21)
    ui.hints(buyAt ? CHOICE_HINTS : PLAIN_HINTS, W / 2 + 6, bottom + 8, { align: 'center' })
  }
}

export function openContractBuy(ui: UI, id: string): void {
  const view = contractView(ui.game!, id)
  if (view) new Purchase(ui, view.c)
}
