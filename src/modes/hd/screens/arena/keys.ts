// Every key of the live screen. Who has the keys goes from the table's signals over the shop and the hero card to the hero.

import { extend } from '../../../../core/extend.ts'
import { isShiftCode, type Key } from '../../../../shell/keys.ts'
import { netPauseToggle } from '../../net/play/pause.ts'
import type { HdActive, HdPart } from '../../types.ts'
import { openHdPause } from '../pause/pause.ts'
import type { CardCursor, ShopCursor } from './feedback.ts'
import { ArenaScreen } from './screen.ts'

const SHOP_TABS = 4
const CARD_TABS = 3
const CARD_LINES = 3
const PHRASES = 6
const CELLS = 6

const SLOTS: Readonly<Record<string, HdPart | undefined>> = { KeyQ: 'q', KeyE: 'e', KeyR: 'r', KeyT: 't' }

const isEnter = (code: string): boolean => code === 'Enter' || code === 'NumpadEnter'

/** The number key 1 to `most`, counted from 0; -1 for any other key. */
function digit(code: string, most: number): number {
  const n = /^Digit[1-9]$/.test(code) ? Number(code.at(-1)) : 0
  return n <= most ? n - 1 : -1
}

const keys = extend(ArenaScreen, {
  key(key: Key | undefined, code: string): void {
    if (this.net && this.tableKey(key, code)) return
    if (this.shop) this.shopKey(this.shop, key, code)
    else if (!this.card || !this.cardKey(this.card, key, code)) this.playKey(key, code)
  },

  /** True when the key was the table's. */
  tableKey(key: Key | undefined, code: string): boolean {
    const { ui } = this
    const phrase = this.phrases ? digit(code, PHRASES) : -1
    if (code === 'KeyP') netPauseToggle(ui)
    else if (phrase >= 0) this.sayPhrase(phrase)
    else if (code === 'KeyV' || (this.phrases && key === 'back')) {
      this.phrases = !this.phrases
      ui.sfx(this.phrases ? 'select' : 'cancel')
    } else if (code === 'KeyG') this.markHere()
    else return false
    return true
  },

  shopKey(shop: ShopCursor, key: Key | undefined, code: string): void {
    const { arena, ui } = this
    const rows = this.shopRows(shop.tab)
    const cell = digit(code, CELLS)
    const turn = key === 'left' || code === 'KeyQ' ? SHOP_TABS - 1 : key === 'right' || code === 'KeyE' ? 1 : 0
    if (code === 'KeyB' || key === 'back') this.toggleShop()
    else if (ui.listNav(shop, key, rows.length)) shop.scroll.sel = undefined
    else if (turn) {
      Object.assign(shop, { tab: (shop.tab + turn) % SHOP_TABS, sel: 0 })
      ui.sfx('select')
    } else if (isEnter(code)) {
      const row = rows[shop.sel]
      if (row) this.shopBuy(row)
    } else if (code === 'KeyU') {
      const i = this.upgraded(shop)
      if (i === 'cone' || i >= 0) arena.cmd({ t: 'upgrade', i })
      else ui.sfx('deny')
    } else if (cell >= 0) {
      shop.slot = cell
      ui.sfx('select')
    } else if (code === 'Delete' && shop.slot >= 0) arena.cmd({ t: 'sell', i: shop.slot })
  },

  /** True when the key was the card's: with the card open the hero still moves and casts. */
  cardKey(card: CardCursor, key: Key | undefined, code: string): boolean {
    const { ui } = this
    if (code === 'KeyC' || key === 'back') {
      this.card = undefined
      ui.sfx('cancel')
    } else if ((code === 'KeyQ' || code === 'KeyE') && !this.shifted()) {
      card.tab = (card.tab + (code === 'KeyE' ? 1 : CARD_TABS - 1)) % CARD_TABS
      card.top = 0
      ui.sfx('select')
    } else if (code === 'ArrowUp') card.top = Math.max(0, card.top - CARD_LINES)
    else if (code === 'ArrowDown') card.top += CARD_LINES
    else return false
    return true
  },

  shifted(): boolean {
    return this.ui.held.some(isShiftCode)
  },

  playKey(key: Key | undefined, code: string): void {
    const { arena, hero, ui } = this
    const shift = this.shifted()
    const slot = SLOTS[code]
    const number = digit(code, CELLS)
    if (key === 'back') openHdPause(ui, this)
    else if (code === 'KeyC') {
      this.card = { tab: 0, top: 0 }
      ui.sfx('select')
    } else if (slot) {
      if (shift) arena.cmd({ t: 'up', slot })
      else if (slot !== 't') this.cast(slot as HdActive)
    } else if (number >= 0) {
      if (!shift) arena.cmd({ t: 'use', i: number, ...this.aim() })
      else if (number < 2 && arena.needPick(hero)) arena.cmd({ t: 'pick', i: number })
    } else if (code === 'Space') this.cycle()
    else if (code === 'KeyX') {
      if (!this.cutOff) this.note(hero.hold ? 'Герой снова преследует врагов' : 'Герой стоит на месте', 1.4)
      arena.cmd({ t: 'hold' })
    } else if (code === 'KeyB') this.toggleShop()
    else if (code === 'KeyF') arena.cmd({ t: 'recall' })
    else if (code === 'KeyN') arena.cmd({ t: 'early' })
    else if (isEnter(code)) {
      const ruin = this.nearDeadTurret()
      if (hero.dead) arena.cmd({ t: 'buyback' })
      else if (ruin) arena.cmd({ t: 'restore', i: ruin.idx })
    }
  },
})

type Keys = typeof keys
declare module './screen.ts' {
  interface ArenaScreen extends Keys {}
}
