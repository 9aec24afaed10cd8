// The pane at the right of the inventory, for an item and for a cone, and its buttons for a relic.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { PATHS } from '../../../core/elements.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph, rule } from '../../../shell/widgets/paragraph.ts'
import type { Game } from '../../../world/game.ts'
import { coneLvlOf, coneStatsOf } from '../../../world/growth/cone-levels.ts'
import { traceSource } from '../../../world/growth/material-lines.ts'
import { openConeSalvage } from '../../growth/salvage/screen.ts'
import { openRelicSalvage } from '../../relics/salvage/screen.ts'
import { openSynth } from '../../relics/synthesis/screen.ts'
import { drawEffect, drawLockBadge, effectTitle, holderOf } from '../cones/parts.ts'
import { openConeView } from '../cones/view.ts'
import { openConeTarget } from '../cones/wearer.ts'
import { type Action, itemAction, lockCone, perform } from './actions.ts'
import { NAME_STYLE } from './parts.ts'
import type { EntryOf } from './tabs.ts'

export const PANE = { x: 440, y: 40, w: 192, h: 386 }

const X = PANE.x + 10
const WIDTH = PANE.w - 20
const MIDDLE = PANE.x + PANE.w / 2
const BOTTOM = PANE.y + PANE.h
/**
 * The last line at which a cone's effect may begin. It leaves room for the wearer's line, 16
 * pixels further down, and the buttons.
 */
const EFFECT_END = PANE.y + 262
const SYNTH_RELIC_TAB = 3

/**
 * By default a press runs the action itself. The item pane passes its own `press` instead, so that
 * the screen decides what a click does. An action without `run` is never drawn as active.
 */
function drawAction(ui: UI, { label, run }: Action, y: number, h: number, first: boolean, press = () => perform(ui, run)): void {
  ui.button(X, y, WIDTH, h, label, press, { size: 11, active: first && !!run, disabled: !run })
}

export function drawItemPane(ui: UI, c: Context, { id, n, d }: EntryOf<'item'>, use: () => void): void {
  Gfx.rarityCell(c, X, PANE.y + 10, WIDTH, 80, d.rar)
  Gfx.itemIcon(c, id, MIDDLE - 32, PANE.y + 17, 64)
  // `paragraph` returns where its text ended, so what follows moves down when a name takes two
  // lines.
  let y = paragraph(ui, d.name, X, PANE.y + 98, WIDTH, 2, NAME_STYLE)
  ui.text('★'.repeat(d.rar), X, y + 1, { size: 11, col: RARITY[d.rar] })
  ui.text(`${inLang('В наличии')}: ${fmt(n)}`, X + WIDTH, y + 2, { size: 10, align: 'right', col: C.sub })
  rule(ui.ctx, X, y + 18, WIDTH)
  y = paragraph(ui, d.text, X, y + 25, WIDTH, 10, { size: 11 })
  const source = d.kind === 'mat' || d.kind === 'synmat' ? traceSource(id) : ''
  if (source) paragraph(ui, `${inLang('Где взять')}: ${source}`, X, y + 8, WIDTH, 4, { size: 10, col: C.sub })
  const action = itemAction(ui, id, d)
  // The button and the note share the foot of the pane, so an item with an action never shows its
  // note.
  if (action) return drawAction(ui, action, BOTTOM - 36, 26, true, use)
  const note = d.note ?? (d.kind === 'key' ? 'Ключевой предмет сюжета.' : '')
  // The note is set from the bottom up at 13 pixels a line: with two lines it starts 36 above the
  // edge and keeps a margin of 10.
  paragraph(ui, note, X, BOTTOM - 10 - 13 * ui.wrap(note, WIDTH, 10).length, WIDTH, 4, { size: 10, col: C.dim })
}

/**
 * The upper part flows down from the name, while the wearer and the buttons hang from the bottom
 * edge. The effect between them takes whatever room is left.
 */
export function drawConePane(ui: UI, c: Context, game: Game, { cn, d }: EntryOf<'cone'>): void {
  const { uid, id, sup } = cn
  const view = (): unknown => openConeView(ui, id, uid)
  Gfx.drawConeCard(c, id, MIDDLE - 45, PANE.y + 9, 90, 126, { sup, supBadge: true })
  ui.hit(MIDDLE - 45, PANE.y + 9, 90, 126, view)
  drawLockBadge(ui, cn, X + WIDTH - 20, PANE.y + 10, () => lockCone(ui, game, cn))

  const { hp, atk, def } = coneStatsOf(game, cn)
  const { lvl, cap, asc } = coneLvlOf(game, cn)
  let y = paragraph(ui, d.name, X, PANE.y + 141, WIDTH, 2, { ...NAME_STYLE, size: 12 })
  Gfx.pathIcon(c, d.path, X, y, 12, RARITY[d.rarity])
  ui.text(`${PATHS[d.path].name} · ${'★'.repeat(d.rarity)} · S${sup}`, X + 16, y + 1, { size: 10, col: RARITY[d.rarity] })
  ui.text(`HP +${hp} · Ат. +${atk} · Защ. +${def}`, X, y + 15, { size: 10 })
  ui.text(`Ур. ${lvl}/${cap} · фаза ${asc}`, X, y + 28, { size: 10, col: C.sub })
  ui.text(effectTitle(id), X, y + 43, { size: 10, bold: true, col: C.gold, within: WIDTH, stop: true })
  y += 56
  // As many lines of 13 pixels as begin no later than EFFECT_END, which is 302: from y = 250 that
  // is 52 / 13 = 4, plus the first, so 5. A long name can't push it below one line.
  drawEffect(ui, id, sup, X, y, WIDTH, 10, Math.max(1, Math.floor((EFFECT_END - y) / 13) + 1))

  const holder = holderOf(game.state, uid)
  const worn = holder ? `${t('Надет', 'Worn by')}: ${shortName(ui, holder)}` : 'Не надет'
  ui.text(worn, X, BOTTOM - 108, { size: 10, col: holder ? C.ok : C.dim })
  // The letters in the labels are just text here; nothing in this function listens for keys.
  // Salvage opens its own screen without being told which cone is selected.
  const actions: Action[] = [
    { label: 'Улучшить · U', run: () => ui.openConeUp(uid) },
    { label: 'Подробнее · V', run: view },
    { label: 'Надеть на…', run: () => openConeTarget(ui, uid) },
    { label: 'Разобрать · R', run: () => openConeSalvage(ui) },
  ]
  // Steps of 22 with buttons of 20 leave gaps of 2. The fourth ends 8 pixels above the pane's
  // edge, so a fifth wouldn't fit.
  for (const [i, action] of actions.entries()) drawAction(ui, action, BOTTOM - 94 + 22 * i, 20, i === 0)
}

/**
 * Both buttons open screens of their own and take no relic, so they can be drawn whatever is
 * selected, even when the tab is empty.
 */
export function drawRelicButtons(ui: UI): void {
  const [x, w] = [PANE.x + 9, PANE.w - 18]
  const synth = (): void => void openSynth(ui, undefined, SYNTH_RELIC_TAB)
  ui.button(x, BOTTOM - 52, w, 20, 'Синтез реликвий', synth, { size: 10, icon: 'synth' })
  ui.button(x, BOTTOM - 29, w, 22, 'Разобрать · R', () => openRelicSalvage(ui), { size: 11, icon: 'synth', active: true })
}
