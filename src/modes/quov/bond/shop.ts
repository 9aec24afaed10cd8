// Kaiskyn's shop, where bonds are spent: a showcase, what there is to know of the goods, and a shelf with all of them.
import { CONES } from '../../../core/content/cones.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { extend } from '../../../core/extend.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { openConeView } from '../../../screens/roster/cones/view.ts'
import { ITEM_ACTIONS } from '../../../screens/roster/inventory/actions.ts'
import { kept } from '../../../shell/kept.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import { MOST_SUP } from '../../../world/growth/cone-stock.ts'
import { drawDetail } from './detail.ts'
import { kaiskynShopBuy, kaiskynShopList } from './rules.ts'
import { drawFrame, drawShelf, drawShowcase } from './stand.ts'

/** An offer as the screen shows it. */
export interface KaiskynShopRow {
  /**
   * The id of the offer, such as k_texture, by which it is bought; `id` below would be texture.
   */
  key: string
  kind: 'cone' | 'item'
  /** Of the cone or the item. */
  id: string
  name: string
  /** How many the player has. */
  have: number
  price: number
  /**
   * Both limit and left are absent when the offer has no limit.
   */
  limit?: number
  left?: number
  soldOut: boolean
}

/** The most pieces of an unlimited offer in one go. */
const MOST_AT_ONCE = 99

/**
 * Joins the offers with the inventory. `have` counts what the player holds, wherever it came from,
 * while `soldOut` follows from purchases here alone, so a cone can be owned and still be on sale.
 */
function rowsOf(game: Game): KaiskynShopRow[] {
  const { cones, items } = game.state.inv
  return kaiskynShopList(game).map(({ id: key, cone, item = '', price, limit, left, soldOut }) => {
    const stock = { key, price, limit, left, soldOut }
    return cone
      ? { ...stock, kind: 'cone', id: cone, name: CONES[cone].name, have: cones.filter(({ id }) => id === cone).length }
      : { ...stock, kind: 'item', id: item, name: ITEMS[item].name, have: items[item] ?? 0 }
  })
}

/**
 * The screen holds the choice (sel, view, qty), and the drawing functions read it from here and
 * call back into its methods. The view stays when other goods are picked, while the amount goes
 * back to 1.
 */
export class KaiskynShop implements Screen {
  readonly name = 'bond shop'
  readonly asks = true
  readonly full = true
  sel = 0
  /** The superimposition on show. */
  view = 1
  qty = 1
  readonly ui: UI
  readonly game: Game
  readonly rows: () => KaiskynShopRow[]
  readonly draw: Screen['draw']
  private readonly close: () => void

  constructor(ui: UI, game: Game, close: () => void) {
    this.ui = ui
    this.game = game
    this.close = close
    this.rows = kept(ui, () => rowsOf(game))
    // The frame has to come first, since it paints the backdrop under everything else.
    this.draw = keptPage(ui, (c) => {
      drawFrame(this, c)
      drawShowcase(this, c)
      drawDetail(this, c)
      drawShelf(this, c)
    })
  }

  get row(): KaiskynShopRow {
    return this.rows()[this.sel]!
  }

  get bonds(): number {
    return this.game.state.inv.items.kaiskyn_bond ?? 0
  }

  /** The most pieces that can be bought now, and one that can't. */
  cap({ kind, left = MOST_AT_ONCE, price }: KaiskynShopRow): number {
    // With 31 bonds and a price of 2, an offer with 28 left gives 15; a pass with 300 bonds gives
    // 99. Without the floor of 1, an empty purse would give an amount of 0.
    return kind === 'cone' ? 1 : Math.max(1, Math.min(left, Math.floor(this.bonds / price)))
  }

  cost({ kind, price }: KaiskynShopRow): number {
    return kind === 'cone' ? price : price * this.qty
  }

  pick(i: number): void {
    const { length } = this.rows()
    // Adding the length lets a step left from the first offer wrap round: (-1 + 9) % 9 is 8, the
    // last one.
    this.sel = (i + length) % length
    this.qty = 1
    this.ui.sfx('select')
  }

  /** A click chooses, and a second one buys. */
  click(i: number): void {
    if (i === this.sel) this.buy()
    else this.pick(i)
  }

  showSup(sup: number): void {
    this.view = sup
    this.ui.sfx('select')
  }

  setQty(qty: number): void {
    // Compared before the new amount is stored; a step against either end thus sounds as denied.
    this.ui.sfx(qty === this.qty ? 'deny' : 'select')
    this.qty = qty
  }

  /**
   * Up and down mean the amount for an item and the superimposition on show for a cone. At its
   * ends an item sounds denied, and a cone stays silent.
   */
  step(by: number): void {
    const { row, ui } = this
    if (row.kind === 'item') {
      if (row.soldOut) ui.sfx('deny')
      else this.setQty(clamp(this.qty + by, 1, this.cap(row)))
      return
    }
    const sup = clamp(this.view + by, 1, MOST_SUP)
    if (sup !== this.view) this.showSup(sup)
  }

  /**
   * Checks stock and bonds first so that it can name the reason, then leaves the payment to
   * kaiskynShopBuy, which checks both again before it takes anything.
   */
  buy(): void {
    const { row, ui } = this
    if (row.soldOut) {
      return refuse(ui, row.kind === 'cone' ? 'Этот световой конус уже выкуплен.' : 'Запас этого товара исчерпан.')
    }
    const need = this.cost(row)
    if (this.bonds < need) {
      return refuse(ui, t(`Не хватает облигаций Кайскин: нужно ${need}.`, `Not enough Kaiskyn Bonds: you need ${need}.`))
    }
    const bought = kaiskynShopBuy(this.game, row.key, row.kind === 'cone' ? 1 : this.qty)
    if (!bought) return refuse(ui)
    ui.sfx(row.kind === 'cone' ? 'star4' : 'chest')
    ui.toast(`${inLang('Получено')}: ${inLang(row.name)}${bought.n > 1 ? ` ×${bought.n}` : ''}`)
    // The purse is smaller now and the old amount may be beyond it: after buying 2 of 3 with 7
    // bonds, only 1 more can be paid.
    this.qty = 1
  }

  inspect(): void {
    if (this.row.kind === 'cone') openConeView(this.ui, this.row.id)
  }

  leave(): void {
    // The shop leaves the stack before close() runs, so a scene that goes on does so without it on
    // top.
    this.ui.drop(this)
    this.ui.sfx('cancel')
    this.close()
  }

  key(key: Key | undefined, code: string): void {
    // Any other key gives NaN, which is falsy and falls through to the branches below. The digits
    // in the pattern go with MOST_SUP.
    const sup = Number(/^Digit([1-5])$/.exec(code)?.[1])
    if (sup && this.row.kind === 'cone') this.showSup(sup)
    else if (code === 'KeyV') this.inspect()
    else if (key === 'left') this.pick(this.sel - 1)
    else if (key === 'right') this.pick(this.sel + 1)
    else if (key === 'up') this.step(1)
    else if (key === 'down') this.step(-1)
    else if (key === 'ok') this.buy()
    else if (key === 'back') this.leave()
  }
}

export function openKaiskynShop(ui: UI, close: () => void = () => {}): void {
  if (ui.game) ui.push(new KaiskynShop(ui, ui.game, close))
}

/**
 * A scene that opens the shop stays pending while the player is in it; finishPending, handed over
 * as close, lets it go on.
 */
const shop = extend(UI, {
  openUi_kaiskyn_shop(): void {
    openKaiskynShop(this, () => this.finishPending())
  },
})

// From the inventory no scene is waiting, so there is nothing to do on closing.
ITEM_ACTIONS.kaiskyn_bond = (ui) => ({ label: 'Магазин Кайскин', run: () => openKaiskynShop(ui) })

type Shop = typeof shop
/**
 * extend() adds the method at run time, and this merge lets the type checker know of it.
 */
declare module '../../../shell/ui.ts' {
  interface UI extends Shop {}
}
