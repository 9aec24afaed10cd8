// What a grant brings: the hero, the cone or the item that the form describes, above the form.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf, outfitLook } from '../../../art/people/look-of.ts'
import { coneStats } from '../../../core/cones.ts'
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import type { ItemKind } from '../../../core/content/items.ts'
import { ELEMENTS, PATHS } from '../../../core/elements.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { openConeView } from '../../../screens/roster/cones/view.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { coneLines } from '../../../shell/widgets/cone-lines.ts'
import { richText } from '../../../shell/widgets/text.ts'
import { baseStats } from '../../../world/roster/stats.ts'
import { EVERY_OUTFIT, outfitChoice } from '../grants/chars.ts'
import { charIds, chosen, coneIds, heldOf, itemIds, itemOf } from '../grants/lists.ts'
import { type DebugMenuState, RAR_TXT } from '../state.ts'

const OUTFIT_ROW = 3

const KIND_NAME: Partial<Record<ItemKind, string>> = {
  food: 'Расходник',
  exp: 'Опыт',
  mat: 'Материал',
  synmat: 'Материал синтеза',
  recipe: 'Рецепт',
  key: 'Ключевой предмет',
  money: 'Валюта',
}

/** A heading over as many lines as it needs; gives the y under it. */
export function wrappedTitle(ui: UI, text: string, x: number, y: number, w: number, col: string = C.cream): number {
  const lines = ui.wrap(text, w, 13, true, true)
  for (const [i, line] of lines.entries()) ui.text(line, x, y + 16 * i, { size: 13, bold: true, serif: true, col })
  return y + 16 * lines.length
}

export function debugCharPreview(ui: UI, c: Context, state: DebugMenuState, x: number, y: number): void {
  const game = ui.game!
  const { ch } = state
  const id = chosen(charIds(game), ch)
  const kit = game.kitOf(id)
  const { name, rarity, path, elem } = CHARS[kit]
  const outfit = state.row === OUTFIT_ROW ? outfitChoice(id, ch) : undefined
  const dressed = outfit && outfit !== EVERY_OUTFIT ? outfitLook(outfit, game.state.gender) : null
  Gfx.rarityCell(c, x + 14, y + 14, 80, 80, rarity)
  Gfx.drawPortrait(c, dressed ?? lookOf(kit, game), x + 18, y + 18, 72)

  const col = RAR_TXT[rarity]
  const shown = ui.clip(id === 'grobrax' ? game.heroName() : name, 196, 15, true, true)
  ui.text(shown, x + 106, y + 14, { size: 15, bold: true, serif: true, col })
  ui.text('★'.repeat(rarity), x + 106, y + 34, { col })
  Gfx.pathIcon(c, path, x + 106, y + 52, 14)
  ui.text(PATHS[path].name, x + 124, y + 52, { size: 11 })
  Gfx.elemIcon(c, elem, x + 113, y + 78, 6)
  ui.text(ELEMENTS[elem].name, x + 124, y + 72, { size: 11, col: ELEMENTS[elem].col })

  const hero = game.state.roster[id]
  const there = hero && t(`В составе: ур. ${hero.lvl} · E${hero.eid}`, `In the crew: lv. ${hero.lvl} · E${hero.eid}`)
  ui.text(there ?? 'Нет в составе', x + 14, y + 104, { size: 11, bold: true, col: hero ? C.ok : C.dim })
  const base = t(`Базовые параметры: ур. ${ch.lvl}, E${ch.eid}`, `Base stats: lv. ${ch.lvl}, E${ch.eid}`)
  ui.text(base, x + 14, y + 124, { size: 10, col: C.sub })
  const { hp, atk, def, spd } = baseStats(kit, ch.lvl, ch.eid)
  const stats = [
    ['HP', hp],
    ['Атака', atk],
    ['Защита', def],
    ['Скорость', spd],
  ] as const
  for (const [i, [label, value]] of stats.entries()) {
    const [left, top] = [x + (i % 2 ? 160 : 14), y + (i < 2 ? 142 : 160)]
    ui.text(label, left, top, { size: 11, col: C.sub })
    ui.text(fmt(value), left + 132, top, { size: 11, bold: true, align: 'right' })
  }
  const inParty = hero && game.state.party.includes(id)
  ui.text(inParty ? 'В отряде.' : 'Отряд собирается в меню «Команда».', x + 14, y + 184, { size: 10, col: C.dim })
}

export function debugConePreview(ui: UI, c: Context, { cn }: DebugMenuState, x: number, y: number): void {
  const game = ui.game!
  const id = chosen(coneIds(game), cn)
  const { name, rarity, path, skill, p } = CONES[id]
  const col = RAR_TXT[rarity]
  Gfx.drawConeCard(c, id, x + 14, y + 14, 84, 118, { sup: cn.sup })
  ui.hit(x + 14, y + 14, 84, 118, () => {
    ui.sfx('select')
    openConeView(ui, id, null, { art: true, debug: true })
  })
  ui.text('Щелчок: весь арт', x + 56, y + 135, { size: 9, align: 'center', col: C.dim })

  const left = x + 110
  let at = wrappedTitle(ui, name, left, y + 14, 190, col) + 4
  Gfx.pathIcon(c, path, left, at, 14)
  ui.text(`${inLang(PATHS[path].name)} · ${'★'.repeat(rarity)}`, left + 18, at, { size: 11, col })
  const { hp, atk, def } = coneStats(id, cn.lvl ?? 80)
  at += 20
  ui.text(t(`HP +${hp} · Ат. +${atk} · Защ. +${def}`, `HP +${hp} · ATK +${atk} · DEF +${def}`), left, at, { size: 10 })
  at += 18
  const title = `${inLang(skill ?? 'Эффект')}${t(' при ', ' at ')}S${cn.sup}:`
  ui.text(title, left, at, { size: 10, col: C.sub, within: 190 })
  const effect = coneLines(ui, id, cn.sup, 190, 10, 7)
  for (const [i, line] of effect.entries()) richText(ui, line, left, at + 15 + 13 * i, { size: 10, col: C.ok })

  // A long effect reaches down beside the list of copies.
  const room = at + 15 + 13 * effect.length > y + 148 ? 92 : 286
  const copies = game.state.inv.cones.filter((cone) => cone.id === id).map(({ sup }) => `S${sup || 1}`)
  const owned = copies.length ? inLang('В инвентаре: ') + copies.join(', ') : 'В инвентаре нет'
  const [first, ...rest] = ui.wrap(owned, room, 11)
  const style = { size: 11, col: copies.length ? C.cream : C.dim }
  ui.text(first, x + 14, y + 150, style)
  if (rest.length) ui.text(rest.join(' '), x + 14, y + 164, { ...style, within: room })
  if (!p) ui.text('Наложение S2–S5 усиливает эффект на 25% за шаг.', x + 14, y + 184, { size: 10, col: C.dim })
}

export function debugItemPreview(ui: UI, c: Context, { it }: DebugMenuState, x: number, y: number): void {
  const id = chosen(itemIds(), it)
  const { name, kind, rar = 2, text } = itemOf(id)
  Gfx.rarityCell(c, x + 14, y + 14, 80, 80, rar)
  Gfx.itemIcon(c, id, x + 22, y + 22, 64)
  const at = wrappedTitle(ui, name, x + 106, y + 14, 196, RAR_TXT[rar]) + 4
  const about = `${inLang(KIND_NAME[kind] ?? 'Предмет')} · ${'★'.repeat(rar)}`
  ui.text(about, x + 106, at, { size: 11, col: C.sub })
  const held = heldOf(ui.game!, id)
  const amount = inLang('В наличии: ') + fmt(held)
  ui.text(amount, x + 106, at + 18, { size: 11, bold: true, col: held ? C.cream : C.dim })
  for (const [i, line] of ui.wrap(text, 286, 11).slice(0, 4).entries()) ui.text(line, x + 14, y + 108 + 15 * i, { size: 11 })
}
