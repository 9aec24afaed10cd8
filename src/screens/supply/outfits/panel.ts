// The outfits of one hero on the character screen: a card to step through, and a button that dresses the hero.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import type { Look } from '../../../art/people/look.ts'
import { grobraxLook } from '../../../art/people/look-of.ts'
import { ell, poly, rect } from '../../../art/shapes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { OUTFIT_BASE, OUTFIT_TIER, OUTFITS } from '../../../core/content/wardrobe.ts'
import { PATHS } from '../../../core/elements.ts'
import { fmt } from '../../../core/format.ts'
import { inLang } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import type { Key } from '../../../shell/keys.ts'
import { typedText } from '../../../shell/typed-text.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { linesOf, paragraph } from '../../../shell/widgets/paragraph.ts'
import { outfitsOf, ownsOutfit } from '../../../world/roster/outfits.ts'
import type { CharScreen } from '../../roster/hero/record.ts'
import { openSupply } from '../hub/hub.ts'
import { supplyTag } from '../hub/parts.ts'
import { archCard, archLine, dressed, OWNED_GREEN, stars } from './cards.ts'
import { putOn } from './wearing.ts'

const CARD = { y: 40, w: 112, h: 150 }
const PALE_GOLD = 'rgba(242, 220, 154, 0.55)'
/** The rarity whose blue stands behind a hero's own clothes. */
const PLAIN = 3

const STATES = {
  worn: { tag: 'Надето', col: C.brassHi, button: 'Надето' },
  owned: { tag: 'В коллекции', col: OWNED_GREEN, button: 'Надеть' },
  locked: { tag: 'Не получен', col: '#4c5062', button: 'В Снабжение' },
}
type OutfitState = keyof typeof STATES

/** Null is the hero's own clothes. */
function picked(ui: UI, s: CharScreen, key: string): string | null {
  outfitSync(ui, s, key)
  return outfitList(key)[s.outfitPick] ?? null
}

function noteOf(id: string | null, state: OutfitState, hasOutfits: boolean): string {
  if (!id) return hasOutfits ? 'Обычная одежда персонажа.' : 'Других нарядов у персонажа пока нет.'
  const { price, giftNote, rarity } = OUTFITS[id]
  if (state !== 'locked') return inLang(`${inLang(OUTFIT_TIER[rarity].perk)}. На характеристики не влияет.`)
  const sold = inLang(`Продаётся в Снабжении, раздел «Магазин обликов», за ${fmt(price)} звёздного нефрита.`)
  return giftNote ? `${sold} ${inLang(`Бесплатно ${giftNote}.`)}` : sold
}

function drawCard(ui: UI, c: Context, s: CharScreen, key: string, middle: number, y: number): void {
  const { w, h } = CARD
  const x = middle - w / 2
  const id = picked(ui, s, key)
  const state = outfitState(ui, key, id)
  const { tag, col } = STATES[state]
  if (s.outfitFocus) archLine(c, x - 4, y - 4, w + 8, h + 8, C.brassHi, 2)
  archCard(c, x, y, w, h, id ? OUTFITS[id].rarity : PLAIN, () => {
    Gfx.drawPortraitSoon(c, outfitPreview(ui, s, key), x + 4, y + 22, 104)
    rect(c, 'rgba(8, 10, 30, 0.7)', x, y + 126, w, h - 126)
  })
  archLine(c, x, y, w, h, PALE_GOLD, 1)
  supplyTag(ui, Math.round(middle - ui.measure(tag, 9, true) / 2 - 4), y + h - 18, tag, col, state === 'worn')
  ui.hit(x, y, w, h, () => {
    s.outfitFocus = true
  })

  const count = outfitList(key).length
  if (count < 2) return
  for (const step of [-1, 1]) {
    const [at, level] = [middle + step * (w / 2 + 18), y + h / 2]
    poly(c, C.brassHi, [at - 4 * step, level - 8, at + 5 * step, level, at - 4 * step, level + 8])
    ui.hit(at - 9, level - 12, 18, 24, () => outfitStep(ui, s, key, step))
  }
  for (let i = 0; i < count; i++)
    ell(c, i === s.outfitPick ? C.brassHi : C.dim, middle + 10 * i - 5 * (count - 1), y + h + 12, 2.5, 2.5)
}

/** The hero's own clothes, which are null, and then all its outfits. */
function outfitList(key: string): (string | null)[] {
  return [null, ...outfitsOf(key)]
}

function outfitState(ui: UI, key: string, id: string | null): OutfitState {
  const game = ui.game!
  if ((game.outfitOf(key) ?? null) === id) return 'worn'
  return !id || ownsOutfit(game, id) ? 'owned' : 'locked'
}

/** Another hero is first shown in what it wears. */
function outfitSync(ui: UI, s: CharScreen, key: string): void {
  if (s.outfitFor === key) return
  s.outfitFor = key
  s.outfitPick = outfitList(key).indexOf(ui.game!.outfitOf(key) ?? null)
}

function outfitStep(ui: UI, s: CharScreen, key: string, step: number): void {
  const count = outfitList(key).length
  if (count < 2) return
  outfitSync(ui, s, key)
  s.outfitPick = (s.outfitPick + step + count) % count
  ui.sfx('select')
}

function outfitAct(ui: UI, s: CharScreen, key: string): void {
  const id = picked(ui, s, key)
  const state = outfitState(ui, key, id)
  if (state === 'worn') ui.sfx('deny')
  else if (id && state === 'locked') openSupply(ui, 'fashion', id)
  else putOn(ui, key, id, shortName(ui, key))
}

export function outfitPreview(ui: UI, s: CharScreen, key: string): Look {
  const game = ui.game!
  const id = picked(ui, s, key)
  if (id) return dressed(ui, id)
  return key === 'grobrax' ? grobraxLook(game.state.gender) : CHARS[game.kitOf(key)].look
}

export function outfitKey(ui: UI, s: CharScreen, pressed: Key | undefined, code: string): void {
  if (code === 'KeyQ' || code === 'KeyE') s.switchChar(code === 'KeyQ' ? -1 : 1)
  else if (pressed === 'left' || pressed === 'right') outfitStep(ui, s, s.k, pressed === 'left' ? -1 : 1)
  else if (pressed === 'ok') outfitAct(ui, s, s.k)
  else if (pressed === 'back') {
    s.outfitFocus = false
    ui.sfx('cancel')
  }
}

export function outfitHints(ui: UI, s: CharScreen, key: string): readonly Hint[] {
  if (!s.outfitFocus) return [['Enter', 'К нарядам']]
  const locked = outfitState(ui, key, picked(ui, s, key)) === 'locked'
  return [
    ['←→', 'Наряд'],
    ['Enter', locked ? 'В Снабжение' : 'Надеть'],
    ['Esc', 'Назад'],
  ]
}

export function panelOutfits(ui: UI, s: CharScreen, c: Context, x: number, y: number, w: number, h: number, key: string): void {
  const game = ui.game!
  const kit = CHARS[game.kitOf(key)]
  const id = picked(ui, s, key)
  const state = outfitState(ui, key, id)
  const hasOutfits = outfitList(key).length > 1
  const [middle, room] = [x + w / 2, w - 24]
  const small = { size: 10, align: 'center' } as const
  rect(c, 'rgba(241, 234, 216, 0.14)', x + 14, y + 10, w - 28, 20)
  ui.text('Костюмы', middle, y + 13, { bold: true, align: 'center' })
  drawCard(ui, c, s, key, middle, y + CARD.y)

  let top = y + CARD.y + CARD.h + 22
  const title = { size: 15, bold: true, serif: true, align: 'center', col: C.gold } as const
  for (const line of linesOf(ui, id ? OUTFITS[id].name : OUTFIT_BASE, room, 2, title)) {
    ui.text(line, middle, top, title)
    top += 18
  }
  rect(c, PALE_GOLD, x + 24, top + 6, w - 48, 1)
  ui.diamond(middle, top + 6.5, 3, C.brassHi)
  typedText(ui, key === 'grobrax' ? game.state.name : kit.name, middle, top + 14, room, { size: 11, align: 'center' })
  const sort = id ? `${stars(id)} ${OUTFITS[id].kind} · ${kit.name} (${PATHS[kit.path].name})` : 'Наряд по умолчанию'
  top = paragraph(ui, sort, middle, top + 32, room, 2, { ...small, col: id ? RARITY[OUTFITS[id].rarity] : C.dim })
  paragraph(ui, noteOf(id, state, hasOutfits), middle, top + 6, room, 5, { ...small, col: C.sub })

  const style = { icon: state === 'locked' ? 'shop' : 'outfit', active: state === 'worn' && hasOutfits, disabled: !hasOutfits }
  ui.button(x + 12, y + h - 38, room, 24, STATES[state].button, () => outfitAct(ui, s, key), style)
}
