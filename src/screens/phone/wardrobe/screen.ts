// The wardrobe: every outfit as a card, and the chosen one on its hero.
import { type Context, crisp } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { outfitLook } from '../../../art/people/look-of.ts'
import { rect } from '../../../cine/kit/shapes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { OUTFIT_TIER, OUTFITS } from '../../../core/content/wardrobe.ts'
import { extend } from '../../../core/extend.ts'
import { inLang } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import type { Game } from '../../../world/game.ts'
import { gridStep } from '../../growth/cones/grid.ts'
import { paragraph } from '../../growth/widgets/parts.ts'
import { refuse } from '../../growth/widgets/question.ts'
import { clickCell } from '../../roster/inventory/actions.ts'
import { inside } from '../events/sky.ts'
import { collectedText, galleryPage } from '../gallery-page.ts'

/**
 * The measures that differ between the wide and the narrow layout. Drawing and key movement both
 * read them, so the columns seen and the columns stepped through agree.
 */
export interface WardrobeBox {
  left: number
  right: number
  previewW: number
  gridX: number
  cols: number
  cardW: number
}

/**
 * Two rows of 162 with a gap of 10 make the grid 334 high, from 46 to 380.
 */
const GRID = { y: 46, rows: 2, cardH: 162, gap: 10 }
const PREVIEW = { y: 44, h: 286 }
const HINTS: readonly Hint[] = [
  ['←↑↓→', 'Наряд'],
  ['Enter', 'Надеть или снять'],
  ['F', 'Все или мои'],
  ['V', 'Катсцены'],
  ['Esc', 'Назад'],
]

/** What can be done with an outfit, and how the button says it. */
const ACTIONS = {
  buy: 'Купить',
  store: 'В Снабжение',
  absent: 'Героя нет в экипаже',
  off: 'Снять',
  on: 'Надеть',
}

/**
 * Both the button's label and what a press does come from here, so they can't disagree. Ownership
 * is asked first, then whether the hero is in the roster. Jade equal to the price is enough: with
 * 680 for a price of 680 the answer is 'buy', with 679 it is 'store'.
 */
function actionFor(game: Game, id: string): keyof typeof ACTIONS {
  const { char, price } = OUTFITS[id]
  if (!game.ownsOutfit(id)) return game.state.jade >= price ? 'buy' : 'store'
  if (!game.state.roster[char]) return 'absent'
  return game.outfitOf(char) === id ? 'off' : 'on'
}

/**
 * The player's hero goes by the name the player chose, not by the one in the table.
 */
const wearerName = (game: Game, char: string): string => (char === 'grobrax' ? game.state.name : CHARS[char].name)

/**
 * Holds the selection, the scroll and the filter, and draws everything anew from them. Keys and
 * clicks end in the same few methods. The selection is an index into order, so whatever replaces
 * order must also reset sel and sc, as filter does.
 */
class Wardrobe implements Screen {
  readonly name = 'wardrobe'
  readonly full = true
  sel = 0
  sc: ScrollState = {}
  mine: boolean
  /** Fixed until the filter changes, so that cards don't jump when one is bought or put on. */
  order: string[]

  private readonly ui: UI
  private readonly game: Game

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
    // The filter outlives the screen because it is kept on the UI; the first time, all outfits are
    // shown.
    this.mine = ui.wardMine ?? false
    this.order = ui.wardrobeList(this.mine)
  }

  /**
   * Pressing the filter that is already on changes nothing, so the selection and the scroll stay.
   * Otherwise both go back to the start, since an old index would point at another outfit or past
   * the end.
   */
  private filter(mine: boolean): void {
    if (mine === this.mine) return
    this.mine = mine
    this.ui.wardMine = mine
    this.order = this.ui.wardrobeList(mine)
    this.sel = 0
    this.sc = {}
    this.ui.sfx('select')
  }

  private act(): void {
    const { ui, game } = this
    const id = this.order[this.sel]
    // With an empty list, as when no outfit is owned and the filter is on, there is nothing to act
    // on.
    if (!id) return refuse(ui)
    const { char, name } = OUTFITS[id]
    const who = wearerName(game, char)
    const action = actionFor(game, id)
    if (action === 'buy') ui.openOutfitBuy?.(id)
    else if (action === 'store') ui.openSupply('fashion', id)
    else if (action === 'absent') refuse(ui, `Наряд в коллекции. Наденьте его, когда ${who} будет в экипаже.`)
    else {
      // Here just 'on' and 'off' are left. Taking off passes null, which stands for the hero's
      // ordinary outfit. The list isn't sorted again, so the card stays where it was.
      const on = action === 'on'
      game.wearOutfit(char, on ? id : null)
      ui.sfx(on ? 'confirm' : 'cancel')
      ui.toast(on ? `${who}: надет наряд «${name}».` : `${who}: обычный наряд.`)
    }
  }

  private playCuts(): void {
    const id = this.order[this.sel]
    // The question mark covers an empty list, where id is undefined; an outfit without cutscenes
    // is refused in the same way.
    if (OUTFITS[id]?.cuts) this.ui.openOutfitCuts?.(id)
    else refuse(this.ui)
  }

  /**
   * When a plain step down finds no card below, it goes to the last card, provided that there is a
   * lower row. With 8 outfits in 3 columns, down from index 5 would need index 8, so it lands on
   * 7. From 6, already in the last row, it doesn't move.
   */
  private move(key: Key | undefined): void {
    const { cols } = this.ui.wardrobeBox()
    const last = this.order.length - 1
    const aboveLastRow = Math.floor(this.sel / cols) < Math.floor(last / cols)
    const to = gridStep(key, this.sel, cols, last + 1) ?? (key === 'down' && aboveLastRow ? last : undefined)
    if (to === undefined) return
    this.sel = to
    this.ui.sfx('select')
  }

  /**
   * The letter keys are matched by code, the place on the keyboard, so they work in a Russian
   * layout too.
   */
  key(key: Key | undefined, code: string): void {
    if (key === 'back') this.ui.pop()
    else if (code === 'KeyF') this.filter(!this.mine)
    else if (code === 'KeyV') this.playCuts()
    else if (key === 'ok') this.act()
    else this.move(key)
  }

  draw(c: Context): void {
    const { ui, game } = this
    const box = ui.wardrobeBox()
    // The heading counts against all outfits, whatever the filter shows.
    const all = Object.keys(OUTFITS)
    galleryPage(ui, c, 'Наряды', collectedText(all.filter((id) => game.ownsOutfit(id)).length, all.length), HINTS)
    ui.money(box.right - 138, 14, 'jade', game.state.jade)
    ui.button(box.gridX, 12, 62, 24, 'Все', () => this.filter(false), { active: !this.mine })
    ui.button(box.gridX + 66, 12, 62, 24, 'Мои', () => this.filter(true), { active: this.mine })
    ui.keycap(box.gridX + 134, 18, 'F')
    this.drawCards(c, box)
    const id = this.order[this.sel]
    if (id) this.drawPreview(c, id, box)
  }

  private drawCards(c: Context, { gridX, cols, cardW }: WardrobeBox): void {
    const { ui, order, sc } = this
    const { y, rows, cardH, gap } = GRID
    // The last column and row have no gap after them, hence one gap less: 4 columns of 128 give
    // 542, 3 of 120 give 380.
    const [w, h] = [cols * (cardW + gap) - gap, rows * (cardH + gap) - gap]
    if (!order.length) {
      return ui.text('Нарядов пока нет. Они продаются в Снабжении.', 320, y + h / 2, { align: 'center', col: C.dim })
    }
    const total = Math.ceil(order.length / cols)
    // Scrolling goes by whole rows, so top and total count rows, not cards.
    const top = ui.listTop(sc, Math.floor(this.sel / cols), total, rows)
    if (ui.wide()) {
      rect(c, 'rgba(8,12,34,0.62)', gridX - 6, y - 6, w + 24, h + 12)
      ui.frameLine(gridX - 6, y - 6, w + 24, h + 12, C.brassDk)
    }
    // The step is added to the top of this drawing, and the next drawing passes the result through
    // listTop again.
    ui.wheelZone(gridX, y, w, h, (step) => {
      sc.top = top + step
    })
    if (total > rows) ui.scrollBar(gridX + w + 4, y, h, sc, total, rows)
    // Just the rows in view are drawn and made clickable. With top at 1 and 4 columns these are
    // cards 4 to 11.
    order.slice(top * cols, (top + rows) * cols).forEach((id, n) => {
      // The place in the whole list, which sel is compared with; n is the place on the screen.
      const i = top * cols + n
      const [cardX, cardY] = [gridX + (n % cols) * (cardW + gap), y + Math.floor(n / cols) * (cardH + gap)]
      ui.wardrobeCard?.(c, id, cardX, cardY, i === this.sel, false, cardW, cardH)
      ui.hit(cardX, cardY, cardW, cardH, () => clickCell(ui, this, i))
    })
  }

  private drawPreview(c: Context, id: string, { left: x, previewW: w }: WardrobeBox): void {
    const { ui, game } = this
    const { char, name, rarity, kind, cuts } = OUTFITS[id]
    const { y, h } = PREVIEW
    const backdrop = ui.outfitShowcase?.(id, ui.wide())
    // The look depends on the player's gender as well as on the outfit.
    const look = outfitLook(id, game.state.gender)
    // A black ground one pixel larger on each side, which also fills the box when there is no
    // backdrop.
    rect(c, '#000', x - 1, y - 1, w + 2, h + 2)
    if (backdrop) crisp(c, () => c.drawImage(backdrop, x, y, w, h))
    inside(c, { x, y, w, h }, () => {
      ui.platform(c, x + w / 2, y + h - 20, ui.wide() ? 82 : 72)
      if (look) Gfx.drawFigure(c, look, x + w / 2, y + h - 16, 2.5)
    })
    // Drawn after the figure, so that the two brass lines lie over its edges.
    for (const inset of [0, 1]) ui.frameLine(x + inset, y + inset, w - 2 * inset, h - 2 * inset, C.brass)
    if (cuts) ui.button(x + w - 74, y + 6, 68, 20, 'Катсцены', () => this.playCuts(), { size: 10 })

    // Takes the largest size at which the name fits, and 11 if none of the three does. Clipping
    // then cuts a name that is too long even at 11.
    const size = [14, 13, 12].find((px) => ui.measure(name, px, true, true) <= w) ?? 11
    ui.text(ui.clip(name, w, size, true, true), x, y + h + 10, { size, bold: true, serif: true, col: C.gold })
    const facts = `${wearerName(game, char)} · ${'★'.repeat(rarity)} ${inLang(kind)}`
    ui.typedText(facts, x, y + h + 32, w, { size: 10, col: RARITY[rarity] })
    const perk = OUTFIT_TIER[rarity]?.perk
    if (perk) paragraph(ui, `${inLang(perk)}.`, x, y + h + 50, w, 2, { size: 10, col: C.sub })

    const action = actionFor(game, id)
    // A hero who is absent greys the button, but the key still reaches act, which explains the
    // refusal.
    const style = { active: action === 'on' || action === 'off', disabled: action === 'absent', bold: true }
    ui.button(x, 424, w, 28, ACTIONS[action], () => this.act(), style)
  }
}

/**
 * These methods are added to UI itself, so other screens can open the wardrobe without importing
 * its class.
 */
const wardrobe = extend(UI, {
  openWardrobe(): Screen | undefined {
    return this.game && this.push(new Wardrobe(this, this.game))
  },

  /** What is worn, then what is owned, then the rest. */
  wardrobeList(mine: boolean): string[] {
    const { game } = this
    // 0 is worn, 1 is owned, 2 is neither. Without a game everything is 2, so the filter for owned
    // outfits gives an empty list.
    const rank = (id: string): number => (!game?.ownsOutfit(id) ? 2 : game.outfitOf(OUTFITS[id].char) === id ? 0 : 1)
    // Object.keys makes a new array, so sorting leaves OUTFITS alone. The sort is stable: outfits
    // of equal rank keep the order of the table.
    return Object.keys(OUTFITS)
      .filter((id) => !mine || rank(id) < 2)
      .sort((a, b) => rank(a) - rank(b))
  },

  // The preview hangs on the left edge of the screen, while the grid starts at a fixed x.
  wardrobeBox(): WardrobeBox {
    const edges = { left: this.left + 12, right: this.right - 12 }
    if (this.wide()) return { ...edges, previewW: 256, gridX: 177, cols: 4, cardW: 128 }
    return { ...edges, previewW: 212, gridX: 236, cols: 3, cardW: 120 }
  },
})

/**
 * Taking the type from the object itself keeps the declaration of UI in step with the methods
 * above.
 */
type WardrobeOps = typeof wardrobe
declare module '../../../shell/ui.ts' {
  interface UI extends WardrobeOps {
    /** The wardrobe showed only owned outfits when it was last open. */
    wardMine?: boolean
  }
}
