// The wardrobe: every outfit as a card, and the chosen one on its hero.

import { type Context, clipped, crisp } from '../../../art/canvas.ts'
import { paintGradually, paintSoon } from '../../../art/first-sight.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { rect } from '../../../art/shapes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { OUTFIT_TIER, OUTFITS } from '../../../core/content/wardrobe.ts'
import { inLang } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import { MET } from '../../../shell/menu/closed.ts'
import { PHONE_MENU } from '../../../shell/menu/phone-doors.ts'
import type { Screen } from '../../../shell/screen.ts'
import { typedText } from '../../../shell/typed-text.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import { ownsOutfit } from '../../../world/roster/outfits.ts'
import { galleryPage } from '../../phone/gallery-page.ts'
import { PROFILE_WAYS, untilMet } from '../../phone/profile/ways.ts'
import { openSupply } from '../hub/hub.ts'
import { drawCardGrid, dressed, gridSize, moveInGrid, stars } from '../outfits/cards.ts'
import { openOutfitBuy } from '../outfits/dialogs.ts'
import { openOutfitCuts } from '../outfits/preview.ts'
import { outfitShowcase } from '../outfits/showcase/showcase.ts'
import { collectedOutfits, putOn, refuseAbsent } from '../outfits/wearing.ts'

/**
 * Horizontal measures of the two columns: the preview starts at left and is previewW wide, the
 * cards start at gridX. The balance is placed back from right. Vertical positions are not here but
 * in GRID_Y and PREVIEW.
 */
export interface WardrobeBox {
  left: number
  right: number
  previewW: number
  gridX: number
  cols: number
  cardW: number
}

const GRID_Y = 46
/**
 * The picture ends at 44 + 286 = 330, and the name, facts and perk below it are placed from there,
 * at 340, 362 and 380. The button stands at a fixed 424, so a taller picture pushes the texts
 * towards it.
 */
const PREVIEW = { y: 44, h: 286, scale: 2.5 }
/**
 * Only the labels: the keys themselves are handled in key(), and a change in one place needs the
 * same change in the other.
 */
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
 * Ownership is asked first, so an outfit can be bought while its hero is not in the crew; absence
 * matters only once it is owned. Jade equal to the price is enough: at a price of 100, 100 jade
 * gives 'buy' and 99 gives 'store'. The button's label and act() both go by this answer, which
 * keeps them in agreement.
 */
function actionFor(game: Game, id: string): keyof typeof ACTIONS {
  const { char, price } = OUTFITS[id]
  if (!ownsOutfit(game, id)) return game.state.jade >= price ? 'buy' : 'store'
  if (!game.state.roster[char]) return 'absent'
  return game.outfitOf(char) === id ? 'off' : 'on'
}

/**
 * For this one id the name comes from the running game, for the others from the content table.
 */
const wearerName = (game: Game, char: string): string => (char === 'grobrax' ? game.heroName() : CHARS[char].name)

/**
 * The screen hands itself to drawCardGrid and moveInGrid as the state of the grid, so check those
 * two before renaming or retyping sel, sc or order.
 */
class Wardrobe implements Screen {
  readonly name = 'wardrobe'
  readonly full = true
  readonly draw: (c: Context) => void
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
    this.draw = keptPage(ui, (c) => this.paint(c))
    // The filter is kept on the UI because each opening makes a new Wardrobe. Before its first use
    // there is no value, and all outfits are shown.
    this.mine = ui.wardMine ?? false
    this.order = wardrobeList(ui, this.mine)
  }

  private filter(mine: boolean): void {
    // Pressing the button of the filter already in force keeps the selection and the scroll
    // position, and makes no sound.
    if (mine === this.mine) return
    this.mine = mine
    this.ui.wardMine = mine
    this.order = wardrobeList(this.ui, mine)
    // The new list may be shorter: index 20 kept from the full list would point at nothing among
    // five owned outfits.
    this.sel = 0
    this.sc = {}
    this.ui.sfx('select')
  }

  private act(): void {
    const { ui, game } = this
    const id = this.order[this.sel]
    // Under "mine" the list can be empty. Without this exit, taking char from OUTFITS[id] would
    // throw.
    if (!id) return refuse(ui)
    const { char } = OUTFITS[id]
    const who = wearerName(game, char)
    // Worked out again at the moment of the press, since a purchase or a change of clothes may
    // have happened since the list was made.
    const action = actionFor(game, id)
    if (action === 'buy') openOutfitBuy(ui, id)
    else if (action === 'store') openSupply(ui, 'fashion', id)
    else if (action === 'absent') refuseAbsent(ui, who)
    else if (action === 'on') putOn(ui, char, id, who)
    else putOn(ui, char, null, who, 'cancel')
  }

  /**
   * 'back' and 'ok' are the shell's own key names, while KeyF and KeyV are places on the keyboard,
   * so they work under a Russian layout too. Whatever is left goes to the grid, with the column
   * count of the present layout, because a step up or down depends on it.
   */
  key(key: Key | undefined, code: string): void {
    if (key === 'back') this.ui.pop()
    else if (code === 'KeyF') this.filter(!this.mine)
    else if (code === 'KeyV') openOutfitCuts(this.ui, this.order[this.sel])
    else if (key === 'ok') this.act()
    else moveInGrid(this.ui, this, key, wardrobeBox(this.ui).cols)
  }

  private paint(c: Context): void {
    const { ui, game } = this
    const box = wardrobeBox(ui)
    galleryPage(ui, c, 'Наряды', collectedOutfits(game), HINTS)
    ui.money(box.right - 138, 14, 'jade', game.state.jade)
    ui.button(box.gridX, 12, 62, 24, 'Все', () => this.filter(false), { active: !this.mine })
    ui.button(box.gridX + 66, 12, 62, 24, 'Мои', () => this.filter(true), { active: this.mine })
    ui.keycap(box.gridX + 134, 18, 'F')
    // The preview has the first claim on the frame's time for new paintings.
    const id = this.order[this.sel]
    // With an empty list there is nothing to preview, and drawCards puts a message in place of the
    // cards.
    if (id) this.drawPreview(c, id, box)
    this.drawCards(c, box)
  }

  private drawCards(c: Context, { gridX, cols, cardW }: WardrobeBox): void {
    const { ui } = this
    const y = GRID_Y
    const [w, h] = gridSize({ cols, cardW })
    if (!this.order.length) {
      return ui.text('Нарядов пока нет. Они продаются в Снабжении.', 320, y + h / 2, { align: 'center', col: C.dim })
    }
    // The panel reaches 6 beyond the cards on the left, top and bottom but 18 on the right, which
    // leaves room for the bar that starts 4 after the last column.
    if (ui.wide()) {
      rect(c, 'rgba(8,12,34,0.62)', gridX - 6, y - 6, w + 24, h + 12)
      ui.frameLine(gridX - 6, y - 6, w + 24, h + 12, C.brassDk)
    }
    drawCardGrid(ui, c, this, { x: gridX, y, cols, cardW, barX: gridX + w + 4 })
  }

  private drawPreview(c: Context, id: string, { left: x, previewW: w }: WardrobeBox): void {
    const { ui, game } = this
    const { char, name, rarity, kind, cuts } = OUTFITS[id]
    const { y, h } = PREVIEW
    rect(c, '#000', x - 1, y - 1, w + 2, h + 2)
    // The showcase may not be painted yet. Until it is, the black rectangle drawn above serves as
    // the background, and the figure and texts don't wait for it.
    const showcase = paintSoon(() => outfitShowcase(id, ui.wide()))
    if (showcase) crisp(c, () => c.drawImage(showcase, x, y, w, h))
    // The clip keeps the enlarged figure inside the picture. The platform goes first so that the
    // figure stands on it, and the frame is drawn after the clip, over both.
    clipped(c, { x, y, w, h }, () => {
      ui.platform(c, x + w / 2, y + h - 20, ui.wide() ? 82 : 72)
      paintGradually(() => Gfx.drawFigure(c, dressed(ui, id), x + w / 2, y + h - 16, PREVIEW.scale))
    })
    for (const inset of [0, 1]) ui.frameLine(x + inset, y + inset, w - 2 * inset, h - 2 * inset, C.brass)
    if (cuts) ui.button(x + w - 74, y + 6, 68, 20, 'Катсцены', () => openOutfitCuts(ui, id), { size: 10 })

    // Takes the largest size at which the name fits the column, or 11 if none does. In a column of
    // 212, a name measuring 220 at size 14 and 205 at 13 is set at 13.
    const size = [14, 13, 12].find((px) => ui.measure(name, px, true, true) <= w) ?? 11
    ui.text(name, x, y + h + 10, { size, bold: true, serif: true, col: C.gold, within: w })
    const facts = `${wearerName(game, char)} · ${stars(id)} ${inLang(kind)}`
    typedText(ui, facts, x, y + h + 32, w, { size: 10, col: RARITY[rarity] })
    paragraph(ui, `${inLang(OUTFIT_TIER[rarity].perk)}.`, x, y + h + 50, w, 2, { size: 10, col: C.sub })

    const action = actionFor(game, id)
    // Putting on and taking off are highlighted, an absent hero greys the button out, and the two
    // ways to the shop keep the plain look.
    const style = { active: action === 'on' || action === 'off', disabled: action === 'absent', bold: true }
    ui.button(x, 424, w, 28, ACTIONS[action], () => this.act(), style)
  }
}

// Runs on import, so loading this module is what puts the wardrobe into the phone menu.
PHONE_MENU.push({
  at: 4,
  // Locked until the express_intro flag is set, and also while there is no game, since the missing
  // flag then counts as unset.
  plan: (ui) => ({
    label: 'Наряды',
    icon: 'outfit',
    locked: !ui.game?.state.flags.express_intro && MET,
    fn: () => void openWardrobe(ui),
  }),
})

PROFILE_WAYS.outfits = { closed: untilMet, go: (ui) => openWardrobe(ui) }

/** What is worn, then what is owned, then the rest. */
function wardrobeList(ui: UI, mine: boolean): string[] {
  const { game } = ui
  // 0 is worn, 1 owned, 2 neither. Without a game every outfit gets 2, which leaves the "mine"
  // list empty.
  const rank = (id: string): number => (!(game && ownsOutfit(game, id)) ? 2 : game.outfitOf(OUTFITS[id].char) === id ? 0 : 1)
  // The sort is stable, so outfits of equal rank keep their order in OUTFITS. With A not owned, B
  // owned and C worn, the result is C, B, A, or C, B under "mine".
  return Object.keys(OUTFITS)
    .filter((id) => !mine || rank(id) < 2)
    .sort((a, b) => rank(a) - rank(b))
}

/**
 * gridX is fixed while the preview moves with the screen's left edge. At ui.left = 0 the narrow
 * preview spans 12 to 224, short of the cards at 236. The wide one is clear of the cards at 177
 * only if ui.left is -91 or less, so check this sum when changing a width.
 */
function wardrobeBox(ui: UI): WardrobeBox {
  const edges = { left: ui.left + 12, right: ui.right - 12 }
  if (ui.wide()) return { ...edges, previewW: 256, gridX: 177, cols: 4, cardW: 128 }
  return { ...edges, previewW: 212, gridX: 236, cols: 3, cardW: 120 }
}

/**
 * Gives undefined and opens nothing when no game is running.
 */
export function openWardrobe(ui: UI): Screen | undefined {
  return ui.game && ui.push(new Wardrobe(ui, ui.game))
}

/**
 * This adds the field to the type only. It holds undefined until the filter is first changed,
 * hence the fallback in the constructor.
 */
declare module '../../../shell/ui.ts' {
  interface UI {
    /** The wardrobe showed only owned outfits when it was last open. */
    wardMine?: boolean
  }
}
