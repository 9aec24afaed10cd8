// The outfit store of the supply hub: one outfit in the showcase, the list beside it, and the button that buys or wears it.

import { type Context, clipped, crisp } from '../../../art/canvas.ts'
import { paintGradually } from '../../../art/first-sight.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { isPainted } from '../../../art/people/memo.ts'
import { ell, rect } from '../../../art/shapes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { OUTFIT_TIER, OUTFITS } from '../../../core/content/wardrobe.ts'
import { PATHS } from '../../../core/elements.ts'
import { fmt } from '../../../core/format.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import { type TextStyle, textPx } from '../../../shell/widgets/text.ts'
import type { Game } from '../../../world/game.ts'
import { ownsOutfit } from '../../../world/roster/outfits.ts'
import { HINTS_Y, PAPER, supplyPill, TAG } from '../hub/parts.ts'
import { PAGES, type SupplyHub } from '../hub/sections.ts'
import { archCard, archLine, cardFoot, dressed, stars } from './cards.ts'
import { openOutfitBuy, openOutfitGrid } from './dialogs.ts'
import { openOutfitCuts } from './preview.ts'
import { outfitShowcase, SHOW, WIDE_SHOW } from './showcase/showcase.ts'
import { putOn, refuseAbsent } from './wearing.ts'

/**
 * Draws the outfit page of the supply hub and handles its keys. The index hub.fsel ties it
 * together: the showcase, the text panel, the button and the lit card all follow it, while arrow
 * keys and card clicks change it through select. On drawing, the index is first brought back into
 * range, then the outfit's state is worked out and the parts are drawn from it. The button, Enter
 * and a click on the selected card all end in fashionAct, which works out the state afresh before
 * acting.
 */
const FRAME = { y: 70, h: 384 }
const LIST = { x: 480, w: 144 }
const WIDE_LIST = { x: 481, w: 252 }
/**
 * The height includes the foot. Two rows with one gap take 210 pixels and end at y = 280, above
 * the text panel at 294; a taller row or a third one would run into it.
 */
const ROW = { y: 70, h: 102, gap: 6, foot: 26, visible: 2 }

/** What the button says of an outfit. */
const STATES = { unowned: 'Купить', absent: 'В коллекции', worn: 'Надето', owned: 'Надеть' }

/**
 * Ownership is tested before the roster, so an outfit not yet owned counts as unowned even when
 * its character is missing, and it can still be bought. The id must exist in OUTFITS.
 */
function stateOf(game: Game, id: string): keyof typeof STATES {
  const { char } = OUTFITS[id]
  if (!ownsOutfit(game, id)) return 'unowned'
  if (!game.state.roster[char]) return 'absent'
  return game.outfitOf(char) === id ? 'worn' : 'owned'
}

/**
 * The refusals for absent and worn are reached by Enter or a card click, since the button is
 * disabled in those states. Having exactly the price is enough. Nothing is paid here; the last
 * branch only opens the purchase dialog.
 */
function fashionAct(ui: UI, hub: SupplyHub): void {
  const game = ui.game!
  const id = hub.outfits[hub.fsel]
  const { char, price } = OUTFITS[id]
  const state = stateOf(game, id)
  if (state === 'absent') refuseAbsent(ui, CHARS[char].name)
  else if (state === 'worn') refuse(ui, 'Этот наряд уже надет.')
  else if (state === 'owned') putOn(ui, char, id, CHARS[char].name)
  else if (game.state.jade < price) refuse(ui, `Не хватает звёздного нефрита: нужно ${fmt(price)}.`)
  else openOutfitBuy(ui, id)
}

function select(ui: UI, hub: SupplyHub, i: number): void {
  // Adding the length before the remainder makes a step up from the first outfit land on the last:
  // with 5 outfits, -1 becomes 4 and 5 becomes 0. The list must not be empty.
  hub.fsel = (i + hub.outfits.length) % hub.outfits.length
  ui.sfx('select')
}

/** The largest of the sizes at which a bold text fits; the last when none does. */
const sizeFor = (ui: UI, text: string, w: number, sizes: readonly number[], serif = false): number =>
  sizes.find((size) => ui.measure(text, size, true, serif) <= w) ?? sizes[sizes.length - 1]

function drawTabs(ui: UI, c: Context, hub: SupplyHub, id: string, left: number): void {
  const { y } = SHOW
  const titleW = Math.round(ui.measure('Витрина моды', 11, true)) + 28
  rect(c, PAPER, left, y, titleW, 22)
  ui.text('Витрина моды', left + 14, y + 5, { size: 11, bold: true, col: '#30240c', shadow: false })
  // Returns the button's right edge without the keycap, which starts 4 pixels further on. That is
  // why the next button is placed 26 pixels after it.
  const door = (x: number, label: string, icon: string, key: string, open: () => void): number => {
    const w = Math.round(ui.measure(label, 11)) + 34
    ui.button(x, y, w, 22, label, open, { icon, size: 11 })
    ui.keycap(x + w + 4, y + 5, key)
    return x + w
  }
  const end = door(left + titleW + 8, 'Все наряды', 'outfit', 'F', () => openOutfitGrid(ui, hub))
  if (OUTFITS[id].cuts) door(end + 26, 'Катсцены', 'warp', 'V', () => openOutfitCuts(ui, id))
}

function drawShowcase(ui: UI, c: Context, id: string, { x, w, h }: typeof SHOW): void {
  const { char, name, kind, rarity } = OUTFITS[id]
  const frame = { x, w, ...FRAME }
  // The figure stands 34 pixels right of the centre, because the name plates take up the left
  // side.
  const [middle, bottom] = [x + w / 2 + 34, FRAME.y + FRAME.h]
  rect(c, '#000000', x - 1, FRAME.y - 1, w + 2, FRAME.h + 2)
  clipped(c, frame, () => {
    // The backdrop is painted at half size and stretched exactly twofold. It runs from y = 56 to
    // 468, while the frame shows 70 to 454, so the clip trims 14 pixels at top and bottom.
    crisp(c, () => c.drawImage(outfitShowcase(id, ui.wide()), x, 56, w, h))
    ui.platform(c, middle, bottom - 24, 80)
    ell(c, 'rgba(8, 8, 34, 0.35)', middle, bottom - 21, 36, 6)
    const look = dressed(ui, id)
    // A figure already painted is drawn at once. Otherwise paintGradually decides, and until it
    // returns true this pass shows the platform and shadow without a figure.
    if (isPainted(look, 'f1') || paintGradually(() => Gfx.figureCanvas(look))) Gfx.drawFigure(c, look, middle, bottom - 20, 3)
  })
  for (const inset of [0, 1]) ui.frameLine(x + inset, FRAME.y + inset, w - 2 * inset, FRAME.h - 2 * inset, C.brass)

  let y = FRAME.y + 8
  // Moves the shared y down by its own height plus one, so the order of the calls is the order on
  // screen and a larger font pushes the later plates down.
  const plate = (text: string, style: TextStyle & { size: number }): void => {
    const high = textPx(ui, style.size) + 6
    rect(c, TAG.dark, x + 8, y, Math.round(ui.measure(text, style.size, style.bold, style.serif)) + 12, high)
    ui.text(text, x + 14, y + 2, style)
    y += high + 1
  }
  plate(`${CHARS[char].name}: ${PATHS[CHARS[char].path].name}`, { size: 10, bold: true })
  // A width of w - 32 plus the plate's 12 of padding and 8 of offset leaves 12 pixels to the
  // frame's right edge. A name too long even at 14 is still drawn at 14.
  plate(name, { size: sizeFor(ui, name, w - 32, [18, 16, 14], true), bold: true, serif: true, col: C.gold })
  plate(`${kind} · ${stars(id)}`, { size: 10, col: RARITY[rarity] })
  plate(OUTFIT_TIER[rarity].perk, { size: 9 })
}

function drawListCard(ui: UI, c: Context, id: string, x: number, y: number, w: number, lit: boolean): void {
  const { char, name, rarity } = OUTFITS[id]
  const foot = y + ROW.h - ROW.foot
  archCard(c, x, y, w, ROW.h, rarity, () => {
    if (ui.wide()) {
      Gfx.drawPortraitSoon(c, dressed(ui, id), x + 6, foot - 72, 72)
      ui.text(CHARS[char].name, x + 86, y + 9, { size: 10 })
      // paragraph returns where the text ended, so the stars follow directly under a name of one
      // line or two.
      const below = paragraph(ui, name, x + 86, y + 24, w - 92, 2, { bold: true })
      ui.text(stars(id), x + 86, below + 3, { size: 11, col: C.gold })
    } else {
      Gfx.drawPortraitSoon(c, dressed(ui, id), x + w / 2 - 38, y - 1, 76)
      const size = sizeFor(ui, name, w - 6, [11, 10, 9])
      rect(c, TAG.dark, x, foot - 15, w, 15)
      ui.text(name, x + w / 2, foot - 8 - size / 2, { size, bold: true, align: 'center', within: w - 4 })
    }
    cardFoot(ui, c, id, 'В коллекции', x, foot, w, ROW.foot, 13)
  })
  // Drawn after the card's contents so that they cannot cover the outline, which is 3 wide when
  // selected and 1 otherwise.
  archLine(c, x, y, w, ROW.h, lit ? C.brassHi : '#000000', lit ? 3 : 1)
}

function drawList(ui: UI, c: Context, hub: SupplyHub, { x, w }: typeof LIST): void {
  const { outfits, fsc, fsel } = hub
  const h = ROW.visible * (ROW.h + ROW.gap) - ROW.gap
  const top = ui.listTop(fsc, fsel, outfits.length, ROW.visible)
  const scrolls = outfits.length > ROW.visible
  // The scroll bar takes 14 pixels from the cards: in the narrow layout they shrink from 144 to
  // 130, and the bar starts at 134.
  const cardW = scrolls ? w - 14 : w
  // The wheel moves the visible window and leaves the selected outfit as it is.
  ui.wheelZone(x, ROW.y, w, h, (step) => {
    fsc.top = top + step
  })
  if (scrolls) {
    ui.scrollBar(x + w - 10, ROW.y, h, fsc, outfits.length, ROW.visible)
    ui.text(`${fsel + 1} / ${outfits.length}`, x + cardW / 2, ROW.y + h + 2, { size: 9, align: 'center', col: C.sub })
  }
  outfits.slice(top, top + ROW.visible).forEach((id, row) => {
    const [i, y] = [top + row, ROW.y + row * (ROW.h + ROW.gap)]
    drawListCard(ui, c, id, x, y, cardW, i === fsel)
    // Reads hub.fsel at the moment of the click, not the value from drawing. The first click on a
    // card selects it, and a click on the selected card buys or wears.
    ui.hit(x, y, cardW, ROW.h, () => (i === hub.fsel ? fashionAct(ui, hub) : select(ui, hub, i)))
  })
}

function drawFashion(ui: UI, c: Context, hub: SupplyHub): void {
  const game = ui.game!
  const wide = ui.wide()
  const list = wide ? WIDE_LIST : LIST
  const left = wide ? WIDE_SHOW.x : SHOW.x + 4
  // Must come before the id is read, as the list may have become shorter than the remembered
  // index. It needs at least one outfit: an empty list gives -1 and no id.
  hub.fsel = Math.min(hub.fsel, hub.outfits.length - 1)
  const id = hub.outfits[hub.fsel]
  const state = stateOf(game, id)
  supplyPill(ui, ui.right - 154, 10, 'jade', game.state.jade)
  drawTabs(ui, c, hub, id, left)
  drawShowcase(ui, c, id, wide ? WIDE_SHOW : SHOW)
  drawList(ui, c, hub, list)

  ui.win(list.x - 4, 294, list.w + 8, 120)
  paragraph(ui, game.fill(OUTFITS[id].text), list.x + 4, 300, list.w - 6, 9, { size: wide ? 11 : 10 })
  // Too little jade does not disable the button; fashionAct then answers with the price needed.
  const active = state === 'unowned' || state === 'owned'
  ui.button(list.x - 4, 420, list.w + 8, 28, STATES[state], () => fashionAct(ui, hub), { bold: true, active, disabled: !active })

  const films: Hint[] = OUTFITS[id].cuts ? [['V', 'Катсцены']] : []
  const enter: Hint = ['Enter', state === 'unowned' ? 'Купить' : 'Надеть']
  ui.hints([['↑↓', 'Наряд'], ['F', 'Все'], ...films, ['Tab', 'Раздел'], enter, ['Esc', 'Назад']], left, HINTS_Y)
}

PAGES.fashion = {
  draw: drawFashion,
  // Letters are matched by physical key code, so F and V work under a Cyrillic layout too. The
  // arrows and Enter arrive as named actions.
  key(ui, hub, key, code) {
    if (code === 'KeyF') openOutfitGrid(ui, hub)
    else if (code === 'KeyV') openOutfitCuts(ui, hub.outfits[hub.fsel])
    else if (key === 'up' || key === 'down') select(ui, hub, hub.fsel + (key === 'up' ? -1 : 1))
    else if (key === 'ok') fashionAct(ui, hub)
  },
}
