// All about one relic, in a framed pane.

import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { RELIC_SETS } from '../../../core/content/relics.ts'
import { t } from '../../../core/language.ts'
import { counted } from '../../../core/plural.ts'
import { C } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import { circlePortrait } from '../../../shell/menu/common.ts'
import type { UI } from '../../../shell/ui.ts'
import { fmtStat, relicLabel, setBonusText } from '../../../shell/widgets/stat-lines.ts'
import type { Game } from '../../../world/game.ts'
import type { Relic } from '../../../world/goods.ts'
import { RELIC_CRAFT } from '../../../world/relics/craft-table.ts'
import { relicFix } from '../../../world/relics/filter.ts'
import { relicSetRecs } from '../../../world/relics/recommendations.ts'
import { salvageValue } from '../../../world/relics/sale.ts'
import { relicWornBy } from '../../../world/roster/relics.ts'
import { box, GOLD_TINT, PLANAR, relicRarity, STAT_ICON, statName } from './paint.ts'
import { drawRelicStatIcon } from './relic-widgets.ts'

export interface RelicPaneOptions {
  emptyText?: string
  /**
   * Without a handler the badge is still drawn but takes no clicks; the same goes for the trash
   * mark.
   */
  onToggleLock?(): void
  onToggleTrash?(): void
  /** A roster key, or null for nobody. The pane looks the wearer up when this is left out. */
  wornBy?: string | null
  /** Leaves room for two buttons at its foot, and names the key that salvages the relic. */
  inInventory?: boolean
}

/** What every row of the pane needs. Each row is given its top and returns the y below it. */
interface Pane {
  ui: UI
  game: Game
  relic: Relic
  /**
   * The left edge and width inside the margins: a pane at 100 that is 200 wide gives 109 and 182.
   */
  x: number
  w: number
  opts: RelicPaneOptions
}

const MARGIN = 9
const ART_H = 58
/**
 * Used both to count the lines that fit and to space them, so the two can't drift apart.
 */
const BONUS_ROW = 11

/**
 * Outlines an arch 20 wide and 26 high: the arc runs over the top, the lines add the right side
 * and the base, and closing the path adds the left side.
 */
function drawEmpty(ui: UI, c: Context, middle: number, top: number, text: string): void {
  c.beginPath()
  c.arc(middle, top + 162, 10, Math.PI, 0)
  c.lineTo(middle + 10, top + 178)
  c.lineTo(middle - 10, top + 178)
  c.closePath()
  c.strokeStyle = 'rgba(154, 166, 208, 0.35)'
  c.lineWidth = 1.5
  c.stroke()
  ui.text(text, middle, top + 190, { size: 10, align: 'center', col: C.dim })
}

/**
 * Takes 85 pixels in all: 22 for the title and its rule, 58 for the art, 5 of space.
 */
function drawHead({ ui, relic, x, w, opts }: Pane, top: number): number {
  const c = ui.ctx
  const rarity = relicRarity(relic)
  const { name, slot } = relicLabel(relic)
  // The limit of `w - 16` keeps a long name clear of the slot icon at the right edge.
  ui.text(name, x, top + 1, { size: 11, bold: true, col: RARITY[rarity], within: w - 16, stop: true })
  Gfx.slotTabIcon(c, relic.slot, x + w - 14, top, C.sub)
  box(ui, x, top + 17, w, 1.5, RARITY[rarity])

  const y = top + 22
  Gfx.rarityCell(c, x, y, w, ART_H, rarity)
  Gfx.itemIcon(c, `relic:${relic.slot}`, Math.round(x + w / 2 - 24), y + 4, 48, relic.set)
  ui.text(slot, x + 6, y + 24, { size: 9 })
  ui.text(`+${relic.lvl}`, x + 6, y + 36, { size: 13, bold: true, col: C.gold })
  const badgeX = x + w - 20
  Gfx.lockIcon(c, badgeX, y + 7, relic.lock, { badge: true, r: 7 })
  Gfx.trashIcon(c, badgeX, y + 31, relic.trash, { badge: true, r: 7 })
  // The two zones are 20 high and start 24 apart, so they never overlap.
  if (opts.onToggleLock) ui.hit(badgeX - 3, y + 4, 20, 20, opts.onToggleLock)
  if (opts.onToggleTrash) ui.hit(badgeX - 3, y + 28, 20, 20, opts.onToggleTrash)
  return y + ART_H + 5
}

/**
 * The main stat takes 23 pixels and each substat 15, so a relic with four substats returns `top +
 * 83`.
 */
function drawStats({ ui, relic, x, w }: Pane, top: number): number {
  const gold = { bold: true, col: C.gold }
  box(ui, x, top, w, 20, GOLD_TINT)
  box(ui, x, top, 3, 20, C.brassHi)
  drawRelicStatIcon(ui.ctx, relic.main, x + 6, top + 4, 12, C.gold)
  ui.text(statName(relic.main), x + 22, top + 5, { size: 10, ...gold, within: w - 68, stop: true })
  ui.text(fmtStat(relic.main, relic.mv), x + w - 4, top + 4, { size: 11, align: 'right', ...gold })

  // The advice goes by the relic's set, not by its wearer, so a substat is lit the same way
  // whoever has the relic on.
  const wanted = relicSetRecs(relic.set).subs
  let y = top + 23
  for (const [stat, value] of relic.subs) {
    const good = wanted.includes(stat)
    const col = good ? C.gold : C.cream
    if (good) box(ui, x, y, w, 14, 'rgba(242, 220, 154, 0.08)')
    drawRelicStatIcon(ui.ctx, stat, x + 7, y + 2, 10, good ? C.gold : STAT_ICON)
    ui.text(statName(stat), x + 22, y + 3, { size: 9, col, within: w - 62, stop: true })
    ui.text(fmtStat(stat, value), x + w - 4, y + 3, { size: 9, bold: good, align: 'right', col })
    y += 15
  }
  return y
}

/** As much of the set's bonus as fits above `end`, and its first line in any case. */
function drawSet({ ui, relic, x, w }: Pane, top: number, end: number): void {
  // An unknown set has no entry; its id then serves as the name and it is treated as not planar.
  const set = RELIC_SETS[relic.set]
  const y = top + 10
  box(ui, x, top + 4, w, 1, 'rgba(242, 220, 154, 0.22)')
  ui.text(set?.name ?? relic.set, x, y, { size: 10, bold: true, col: set?.planar ? PLANAR : C.ok, within: w, stop: true })
  // A planar set has a single bonus. Any other set gives two, and their places 0 and 1 become the
  // labels 2 and 4 below.
  const bonuses = set?.planar ? [set.text ?? set.short ?? ''] : [2, 4].map((pieces) => `${setBonusText(relic.set, pieces)}.`)
  // Lines are cut after wrapping, so a bonus may stop midway. With 60 pixels from `y` to `end`,
  // (60 - 13) / 11 leaves room for 4; when the room is too small or negative, one line is still
  // drawn.
  bonuses
    .flatMap((bonus, i) => ui.wrap(`${2 * (i + 1)}${t(' шт.', '-Pc')}: ${bonus}`, w, 9))
    .slice(0, Math.max(1, Math.floor((end - y - 13) / BONUS_ROW)))
    .forEach((line, i) => void ui.text(line, x, y + 13 + i * BONUS_ROW, { size: 9, col: C.sub }))
}

/**
 * Shows one of three things: the wearer, the salvage line with its key, or the plain salvage
 * value. A worn relic shows no salvage value at all.
 */
function drawFooter({ ui, game, relic, x, w, opts }: Pane, top: number, bottom: number): void {
  // Tests for the key, not its value: a `wornBy` that is passed as null means nobody and skips the
  // lookup. Turning this into `??` would look the wearer up after all.
  const wearer = 'wornBy' in opts ? opts.wornBy : relicWornBy(game, relic.uid)
  const remains = salvageValue(relic)
  const { credits } = RELIC_CRAFT
  if (wearer) {
    box(ui, x, top, w, 18, 'rgba(20, 42, 36, 0.75)', 'rgba(90, 208, 160, 0.45)')
    circlePortrait(ui.ctx, lookOf(game.kitOf(wearer), game), x + 2, top + 1, 16, C.brassHi)
    const label = `${t('Экипировано', 'Equipped')}: ${shortName(ui, wearer)}`
    ui.text(label, x + 23, top + 5, { size: 9, bold: true, col: C.ok, within: w - 26, stop: true })
  } else if (opts.inInventory) {
    const line = t(
      `X: расщепить 1 шт. (+${remains} Обл., +${credits} кр.)`,
      `X: salvage 1 (+${remains} Remains, +${credits} cr.)`,
    )
    // In the inventory the footer starts 76 above the bottom, so this line sits 10 below its top
    // and the buttons have the space under it.
    ui.text(line, x, bottom - 66, { size: 8, col: C.dim })
  } else
    ui.text(
      t(
        `Разбор: +${counted(remains, 'Обломок|Обломка|Обломков', 'Remain|Remains')}, +${credits} кр.`,
        `Salvage: +${remains} Remains, +${credits} cr.`,
      ),
      x,
      bottom - 20,
      { size: 9, col: C.dim },
    )
}

export function drawRelicDetailPane(
  ui: UI,
  c: Context,
  rel: Relic | null | undefined,
  px: number,
  py: number,
  pw: number,
  ph: number,
  opts: RelicPaneOptions = {},
): void {
  const { game } = ui
  // Comes before the check below, so the frame is there even when no relic is chosen.
  ui.win(px, py, pw, ph, { alpha: 0.9, corners: false })
  if (!rel || !game) {
    drawEmpty(ui, c, px + pw / 2, py, opts.emptyText ?? 'Выберите предмет для разбора')
    return
  }
  // All rows read the relic as `relicFix` returns it, not the one passed in.
  const pane = { ui: ui, game, relic: relicFix(rel), x: px + MARGIN, w: pw - 2 * MARGIN, opts }
  const footer = py + ph - (opts.inInventory ? 76 : 44)
  // Runs from the inside out, each row starting where the last one ended. With `py` 0, `ph` 300,
  // four substats and no inventory, the head ends at 94, the stats at 177, and the set has until
  // 256, which is room for 5 bonus lines.
  drawSet(pane, drawStats(pane, drawHead(pane, py + MARGIN)), footer)
  drawFooter(pane, footer, py + ph)
}
