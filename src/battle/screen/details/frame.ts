// The details screen: its header with the units of one side, the shown unit on its pedestal, and the pane with the tabs.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { ELEMENTS, PATHS } from '../../../core/elements.ts'
import { getLang } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { alive } from '../../stats.ts'
import { ownOf } from '../on-screen.ts'
import { detailsConeRows } from './cone-tab.ts'
import type { DetailsScreen, DetailsSide } from './details-screen.ts'
import { detailsFoeSkillRows, detailsLoreRows } from './foe-tabs.ts'
import { detailsInfoRows } from './info-tab.ts'
import { type Box, LEFT, LINE, PANE, type PaneRow, SKILL_VIEW, VIEW } from './layout.ts'
import { DETAILS, type Tier, type UnitDetails } from './model.ts'
import { detailsSkillIcons, detailsSkillItems, detailsSkillRows, type SkillItem } from './skills-tab.ts'

/**
 * Draws the whole details screen anew each frame from the choices held by DetailsScreen. It first
 * makes sure that the shown unit is still listed, then gets the unit's model and rows, which are
 * kept between frames, and paints header, figure and pane from them. Clicks are registered while
 * drawing and call back into the screen, whose new choice shows at the next frame. Scrolling is
 * counted in lines and is brought within bounds only when the rows are laid out.
 */
const STRIP = { x: 344, y: 6, size: 30, step: 34, vis: 7 }
const FOE_SIZE: Readonly<Record<Tier, number>> = { boss: 220, elite: 200, normal: 180 }
const TIER_COL: Readonly<Record<Tier, string>> = { boss: '#ff7070', elite: C.gold, normal: C.sub }
const SIDES: readonly (readonly [side: DetailsSide, label: string])[] = [
  ['foe', 'Противники'],
  ['ally', 'Союзники'],
]

/** The middle of the figure's window, and its floor. */
const MIDDLE = 122
const FLOOR = 380

export function detailsDraw(ui: UI, c: Context, screen: DetailsScreen): void {
  const battle = ui.game?.battle
  if (!battle) return
  // A unit can drop out of the list, as a fallen foe does. This must come before the content is
  // worked out, or the rows would still be about the old unit.
  if (screen.unit && !screen.list().includes(screen.unit)) screen.choose()
  const { model, rows } = detailsContent(ui, screen)
  c.fillStyle = 'rgba(2, 3, 12, 0.9)'
  c.fillRect(0, 0, W, HGT)
  const grain = ui.dither()
  if (grain) {
    c.fillStyle = grain
    c.fillRect(0, 0, W, HGT)
  }
  detailsHeader(ui, c, screen)
  detailsScene(ui, c, model)
  detailsPane(ui, c, screen, model, rows)
  const hints: Hint[] = [
    ['←→', 'юнит'],
    ['Tab', 'сторона'],
    ['Q E', 'вкладка'],
    ['↑↓', screen.onSkills() ? 'умение' : 'прокрутка'],
  ]
  if (screen.onStats()) hints.push(['Enter', 'характеристики'])
  ui.hints([...hints, ['Esc', 'в бой']], 320, 454, { align: 'center' })
}

/** The shown unit in records and rows, worked out once for each choice. */
function detailsContent(ui: UI, screen: DetailsScreen): NonNullable<DetailsScreen['kept']> {
  const { unit } = screen
  const battle = ui.game?.battle
  const { ext, ab } = ui.bt?.details ?? {}
  // Every choice that alters the rows has to be in this key, for example "ally,1,false,0,ru". A
  // new option left out of it would keep showing old rows.
  const of = [screen.side, screen.tab(), ext, ab, getLang()].join()
  // The unit is compared by reference, because the key does not name it and two foes can be of the
  // same kind.
  if (screen.kept?.of === of && screen.kept.unit === unit) return screen.kept
  const model = unit && battle ? DETAILS.model(battle, unit, ui.game) : null
  const items = unit && screen.onSkills() ? detailsSkillItems(unit) : []
  // The items are handed over directly, since screen.kept still holds the previous record while
  // the rows are being built.
  screen.kept = { of, unit, model, items, rows: model ? detailsTabRows(ui, screen, model, items) : [] }
  return screen.kept
}

/**
 * The numbers follow the order of TABS in details-screen.ts. A summon has only tab 0, so it never
 * gets as far as the skills or the light cone.
 */
function detailsTabRows(ui: UI, screen: DetailsScreen, model: UnitDetails, items: readonly SkillItem[]): PaneRow[] {
  const tab = screen.tab()
  if (!tab) return detailsInfoRows(ui, screen, model)
  if (model.foe) return tab === 1 ? detailsFoeSkillRows(ui, model.u) : detailsLoreRows(ui, model.u)
  return tab === 1 ? detailsSkillRows(ui, model.u, items) : detailsConeRows(ui, model.u)
}

function detailsHeader(ui: UI, c: Context, screen: DetailsScreen): void {
  const battle = ui.game?.battle
  ui.plate(12, 8, 'Детали боя')
  const about = screen.side === 'foe' ? 'Описание противника' : 'Описание союзника'
  // The wave is counted from 0, so wave 1 of 3 reads "2/3". A battle with a single wave says
  // nothing of it.
  const waves = battle && battle.waves.length > 1 ? ` · волна ${battle.wave + 1}/${battle.waves.length}` : ''
  ui.text(about + waves, 14, 31, { size: 10, col: C.sub })
  ui.keycap(128, 11, 'Tab')
  SIDES.forEach(([side, label], i) => {
    ui.button(158 + 88 * i, 7, 84, 20, label, () => screen.setSide(side), { size: 10, active: side === screen.side })
  })
  detailsStrip(ui, c, screen)
  ui.closeBtn(610, 8, () => ui.pop())
}

/** The units of the side, as many as there is room for around the shown one. */
function detailsStrip(ui: UI, c: Context, screen: DetailsScreen): void {
  const { x, y, size, step, vis } = STRIP
  const units = screen.list()
  // Keeps three units before the shown one where it can. Of 10 units with the one at index 5
  // shown, the strip starts at 2; at index 8 it stops at 3, so that all seven places stay filled.
  // With fewer than seven units it starts at 0.
  const from = Math.max(0, Math.min(screen.unit ? units.indexOf(screen.unit) - 3 : 0, units.length - vis))
  const [top, bottom, edge] = screen.side === 'ally' ? ['#2a4a9a', '#101a44', '#6a8ad8'] : ['#8a2a2a', '#3a0c10', '#d86a6a']
  const fill = c.createLinearGradient(0, y, 0, y + size)
  fill.addColorStop(0, top)
  fill.addColorStop(1, bottom)
  units.slice(from, from + vis).forEach((u, i) => {
    const at = x + step * i
    const shown = u === screen.unit
    c.fillStyle = '#000'
    c.fillRect(at - 1, y - 1, size + 2, size + 2)
    c.fillStyle = fill
    c.fillRect(at, y, size, size)
    ui.turnIcon(c, u, at, y, size)
    // The list of allies keeps fallen heroes, and they are darkened but can still be chosen.
    if (!alive(u)) {
      c.fillStyle = 'rgba(0, 0, 0, 0.62)'
      c.fillRect(at, y, size, size)
    }
    c.strokeStyle = shown ? C.brassHi : edge
    c.lineWidth = shown ? 2 : 1
    c.strokeRect(at + 0.5, y + 0.5, size - 1, size - 1)
    // This mark in the corner is for the unit whose turn it is, while the one below the icon is
    // for the unit on show. One icon can have both.
    if (ui.game?.battle?.current === u) ui.diamond(at + 26, y + 4, 3, C.brassHi, '#1a1208')
    if (shown) ui.diamond(at + size / 2, y + size + 5, 3, C.brassHi, '#1a1208')
    ui.hit(at - 1, y - 1, size + 2, size + 2, () => {
      // Choosing the same unit again would throw the scroll position back to the top.
      if (u === screen.unit) return
      screen.choose(u)
      ui.sfx('select')
    })
  })
  // These two marks tell that there are more units to the left or to the right of the strip.
  if (from > 0) ui.diamond(337, 21, 3, C.brassHi)
  if (from + vis < units.length) ui.diamond(581, 21, 3, C.brassHi)
}

function detailsScene(ui: UI, c: Context, model: UnitDetails | null): void {
  ui.win(LEFT.x, LEFT.y, LEFT.w, LEFT.h)
  // With nobody to show, the window stays as an empty frame.
  if (!model) return
  const [label, col] = detailsRank(model)
  ui.text(label, MIDDLE, 60, { size: 10, bold: true, align: 'center', col })
  ui.platform(c, MIDDLE, FLOOR, 72)
  detailsFigure(ui, c, model)
  const [state, colour] = detailsTurn(ui, model)
  if (state) ui.text(state, MIDDLE, 408, { size: 11, bold: true, align: 'center', col: colour })
}

/** What kind of unit it is. */
function detailsRank(model: UnitDetails): [label: string, col: string] {
  if (model.foe) return [DETAILS.TIER[model.tier], TIER_COL[model.tier]]
  if (model.summon) return ['ПРИЗЫВ', C.sub]
  const path = model.path ? `${PATHS[model.path].name} · ` : ''
  return [path + ELEMENTS[model.elem].name, C.sub]
}

function detailsFigure(ui: UI, c: Context, model: UnitDetails): void {
  const { t } = ui
  const { u } = model
  if (model.foe) {
    Gfx.drawEnemy(c, u.data, MIDDLE, FLOOR + 4, FOE_SIZE[model.tier], { t })
    return
  }
  // A summon is shown by its turn icon, enlarged to 120 and framed, instead of a standing figure.
  if (model.summon) {
    const fill = c.createLinearGradient(0, 210, 0, 330)
    fill.addColorStop(0, '#2a4a9a')
    fill.addColorStop(1, '#101a44')
    c.fillStyle = '#000'
    c.fillRect(61, 209, 122, 122)
    c.fillStyle = fill
    c.fillRect(62, 210, 120, 120)
    ui.turnIcon(c, u, 62, 210, 120)
    c.strokeStyle = C.brass
    c.lineWidth = 1
    c.strokeRect(61.5, 209.5, 121, 121)
    return
  }
  // A hero whose current form names a foe is drawn as that foe. Otherwise the hero's own figure is
  // used, faded when dead.
  const foe = ownOf(u).form?.(u)?.foe
  if (foe) Gfx.drawEnemy(c, foe, MIDDLE, FLOOR + 4, 200, { t })
  else Gfx.drawFigure(c, lookOf(u.charId, ui.game), MIDDLE, FLOOR + 2, 3, { alpha: model.dead ? 0.4 : 1 })
}

/** When the unit acts. */
function detailsTurn(ui: UI, { u, dead, current }: UnitDetails): [text: string, col: string] {
  // The order of the checks matters, because a dead unit must not be announced as acting or
  // waiting.
  if (dead) return ['Повержен', C.bad]
  if (current) return ['Ходит сейчас', C.gold]
  const left = ui.bt?.order?.av.get(u)
  // A unit missing from the order gets an empty text, which the scene leaves out. Otherwise 37.6
  // reads as 38, and a value below zero as 0.
  return left === undefined ? ['', ''] : [`До хода: ${Math.max(0, Math.round(left))}`, C.cream]
}

function detailsPane(ui: UI, c: Context, screen: DetailsScreen, model: UnitDetails | null, rows: readonly PaneRow[]): void {
  ui.win(PANE.x, PANE.y, PANE.w, PANE.h)
  const tab = screen.tab()
  ui.keycap(254, 59, 'Q')
  screen.tabs().forEach((label, i) => {
    // A click on the open tab is ignored, since setTab would reset the scrolling and play its
    // sound.
    ui.button(274 + 110 * i, 55, 106, 20, label, () => i !== tab && screen.setTab(i), { size: 10, active: i === tab })
  })
  ui.keycap(606, 59, 'E')
  if (!model) return
  // The icons of the skills take up part of the pane, so the rows get a box of their own here.
  if (screen.onSkills()) {
    detailsSkillIcons(ui, c, screen, model.u)
    detailsRows(ui, c, screen, rows, SKILL_VIEW)
    return
  }
  detailsRows(ui, c, screen, rows, VIEW)
  // The summary of statuses belongs to the first tab only.
  if (tab) return
  const { buff, debuff } = model.counts
  c.fillStyle = 'rgba(242, 220, 154, 0.35)'
  c.fillRect(254, 410, 368, 1)
  ui.text('Статусы', 258, 418, { size: 10, bold: true, serif: true, col: C.gold })
  ui.text(`Усиления: ${buff} | Ослабления: ${debuff}`, 618, 418, { size: 10, align: 'right' })
}

/** Lays rows out in a part of the pane that scrolls. */
function detailsRows(ui: UI, c: Context, screen: DetailsScreen, rows: readonly PaneRow[], { x, y, w, h }: Box): void {
  const { sc } = screen
  // The total is rounded up and the room rounded down, so a last line that fits only in part can
  // still be scrolled to.
  const lines = Math.ceil(rows.reduce((sum, row) => sum + row.h, 0) / LINE)
  const most = Math.floor(h / LINE)
  // Keys and the wheel change top without looking at the bounds, and this is where they are
  // enforced. With 30 lines and room for 20, top stays between 0 and 10; when everything fits, it
  // is 0.
  sc.top = clamp(Math.round(sc.top), 0, Math.max(0, lines - most))
  // The bar begins exactly where the clipped area ends, so it has to be drawn before the clip is
  // set.
  if (lines > most) ui.scrollBar(x + w + 4, y, h, sc, lines, most)
  ui.wheelZone(x, y, w, h, (step) => {
    sc.top += 2 * step
  })
  // A clip can only be lifted by restoring the saved state. Without the pair, whatever is drawn
  // later would be cut to this box.
  c.save()
  c.beginPath()
  c.rect(x - 4, y, w + 8, h)
  c.clip()
  let top = y - LINE * sc.top
  for (const row of rows) {
    // A row that is partly in view is drawn whole and cut by the clip. Skipped rows still move top
    // on, or those after them would slide up.
    if (top + row.h > y && top < y + h) row.draw(top)
    top += row.h
  }
  c.restore()
}
