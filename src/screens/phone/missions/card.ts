// The card of the selected mission: where it is, what to do, what it is about and what it pays.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rarityCell } from '../../../art/icons/rarity.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { MISSION_TYPES } from '../../../core/content/missions.ts'
import { OUTFITS } from '../../../core/content/wardrobe.ts'
import { t } from '../../../core/language.ts'
import { C, HGT } from '../../../shell/constants.ts'
import { trackedMission } from '../../../shell/field/reminders.ts'
import type { UI } from '../../../shell/ui.ts'
import { drawLines, linesOf, type Paragraph, paragraph } from '../../../shell/widgets/paragraph.ts'
import { dotted, type TextStyle } from '../../../shell/widgets/text.ts'
import { type MissionRow, missionLevel, partyLevel, seeMission } from '../../../world/missions/missions.ts'
import { floorAt } from '../../../world/other-worlds/baitre/squads.ts'
import { areaOpen } from '../../../world/travel/areas.ts'
import { navArea } from '../../navigation/chart/area.ts'
import { openNav } from '../../navigation/chart/screen.ts'
import { outfitCell, rewardCell } from '../events/rewards.ts'
import { type MissionLog, missionBox } from './view.ts'

/**
 * The step leaves 6 pixels between cells.
 */
const CELL = { size: 40, step: 46 }
const REWARDS_Y = 330
/** A party that is at most so many levels short can still try. */
const DARING = 4
const TITLE: Paragraph = { size: 18, bold: true, serif: true, step: 22 }
const STEP: TextStyle = { size: 12, bold: true }
const SYNOPSIS: Paragraph = { size: 11, col: '#c8cce0', step: 15 }

/**
 * Works downwards: each part starts where the one above ended, so a name of two lines pushes the
 * step and the synopsis down. The line of the place is at a fixed height and is simply left empty
 * when the row has none.
 */
function drawStory(ui: UI, c: Context, row: MissionRow, x: number, w: number): void {
  const { col, one } = MISSION_TYPES[row.type]
  if (row.place) {
    Gfx.mapIcon(c, 'pin', x, 73, 12)
    dotted(ui, row.place, x + 17, 72, w - 17, { size: 11, col })
  }
  const y = paragraph(ui, row.name, x, 90, w, 2, TITLE)
  dotted(ui, row.giver ? `${one} · ${row.giver}` : one, x, y + 2, w, { size: 10, col: C.sub })
  // The step is broken into lines before it is drawn, because the plate behind it is painted first
  // and needs their number. Three lines make it 15 * 3 + 14 = 59 high.
  const step = linesOf(ui, row.text || '...', w - 30, 3, STEP)
  const [top, h] = [y + 20, 15 * step.length + 14]
  rect(c, 'rgba(8, 10, 28, 0.8)', x, top, w, h)
  rect(c, col, x, top, 2, h)
  ui.diamond(x + 13, top + 14, 4, col)
  drawLines(ui, step, x + 24, top + 7, 15, STEP)
  paragraph(ui, row.desc, x, top + h + 10, w, 7, SYNOPSIS)
}

function drawLevel(ui: UI, level: number, party: number, right: number): void {
  // For a mission of level 40, a party of 40 gets the good colour, one of 36 still gets gold and
  // one of 35 the bad one.
  const col = party >= level ? C.ok : party >= level - DARING ? C.gold : C.bad
  const text = t(`Рекомендуемый ур. ${level} · отряд ${party}`, `Suggested Lv. ${level} · party ${party}`)
  ui.text(text, right, REWARDS_Y + 5, { size: 10, align: 'right', col })
}

/** A painter for each reward, given its left edge. */
function rewardCells(ui: UI, c: Context, { joins, reward }: MissionRow, y: number): ((x: number) => void)[] {
  const { jade, cone, items, credits, outfit } = reward ?? {}
  const { size } = CELL
  // Painters are collected instead of painting at once, so the caller can cut the row to length
  // and place each cell. Their order matters: what comes last is what gets cut.
  const cells: ((x: number) => void)[] = []
  const goods = (id: string, count?: number): void => {
    // A count that is absent or 0 gives no cell.
    if (count) cells.push((x) => rewardCell(ui, c, id, count, x, y, size))
  }
  if (joins) cells.push((x) => ui.portraitCard(c, lookOf(joins, ui.game), x, y, size, { elem: CHARS[joins]?.elem, soon: true }))
  goods('jade', jade)
  if (cone) {
    cells.push((x) => {
      rarityCell(c, x, y, size, size, CONES[cone]?.rarity ?? 3)
      Gfx.drawConeCard(c, cone, x + 6, y + 2, 28, 36, { info: false })
    })
  }
  for (const [id, count] of Object.entries(items ?? {})) goods(id, count)
  goods('credits', credits)
  // The reward may name one outfit, a list of them or none; flat turns all three into one list.
  // Ids that aren't in the wardrobe are passed over.
  for (const id of [outfit ?? []].flat()) if (OUTFITS[id]) cells.push((x) => outfitCell(ui, c, id, x, y, size))
  return cells
}

function drawMissionRewards(ui: UI, c: Context, row: MissionRow, x: number, y: number): void {
  // Seven cells take 6 * 46 + 40 = 316 pixels and ten take 454. Rewards past that are not painted.
  const cells = rewardCells(ui, c, row, y).slice(0, ui.wide() ? 10 : 7)
  if (!cells.length) ui.text('Без награды', x, y + 12, { size: 11, col: C.sub })
  cells.forEach((paint, i) => {
    paint(x + CELL.step * i)
  })
}

/** A mission that is shown here is no longer new. */
export function drawMissionCard(ui: UI, c: Context, scr: MissionLog): void {
  const row = scr.cur()
  if (!row) return
  const { game } = scr
  const { x, w } = missionBox(ui).card
  // Painting the card is what marks the mission as seen. The test keeps seeMission and ui.changed
  // from running again at every paint once the row is no longer new.
  if (row.isNew) {
    seeMission(game, row.id)
    ui.changed()
  }
  drawStory(ui, c, row, x, w)
  rect(c, 'rgba(201, 164, 92, 0.35)', x, REWARDS_Y, w, 1)
  ui.text('Награды', x, REWARDS_Y + 4, { bold: true, col: C.sub })
  // A mission without a level shows no line about it.
  const level = missionLevel(game, row)
  // Some places raise whoever fights there.
  if (level) drawLevel(ui, level, partyLevel(game, floorAt(row.map ?? '')), x + w)
  drawMissionRewards(ui, c, row, x, REWARDS_Y + 18)
  const tracked = trackedMission(ui)?.id === row.id
  // Two buttons with at least 10 pixels between them: a card 300 wide gives halves of 145, the
  // second starting at 155.
  const [y, half] = [HGT - 56, Math.floor(w / 2) - 5]
  ui.button(x, y, half, 28, tracked ? 'Не отслеживать' : 'Отслеживать', () => scr.track(), { icon: 'nav', active: !tracked })
  ui.button(x + w - half, y, half, 28, t('Перейти', 'Show on map'), () => scr.go(), {
    icon: 'nav',
    disabled: !missionGo(ui, row),
  })
}

/** What opens the chart at the row's place; null where the chart can't show it. */
export function missionGo(ui: UI, row: MissionRow | undefined): (() => void) | null {
  const game = ui.game!
  // Without a map there is nothing to aim at, and while state.quov is set the chart isn't offered
  // at all.
  if (!row?.map || game.state.quov) return null
  const area = navArea(row.map)
  if (!area || !areaOpen(game, area)) return null
  // The main mission is aimed at as the goal, any other by its own id.
  const aim = row.id === 'main' ? { goal: true } : { quest: row.id }
  // Returned and not run, so the card can ask about the way without opening the chart.
  return () => openNav(ui, undefined, { area: area.map, ...aim })
}
