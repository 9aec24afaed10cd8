// All about one relic, in a framed pane.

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
import { drawNothing } from '../../../shell/widgets/nothing.ts'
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
  relic: Relic
  x: number
  w: number
  opts: RelicPaneOptions
}

const MARGIN = 9
const ART_H = 84
const STAT_ROW = 19
const BONUS_ROW = 12

function drawHead({ ui, relic, x, w, opts }: Pane, top: number): number {
  const c = ui.ctx
  const rarity = relicRarity(relic)
  const { name, slot } = relicLabel(relic)
  const size = ui.measure(name, 12, true) > w - 18 ? 11 : 12
  ui.text(ui.fitText(name, size, w - 18, true), x, top, { size, bold: true, col: RARITY[rarity] })
  Gfx.slotTabIcon(c, relic.slot, x + w - 14, top, C.sub)
  box(ui, x, top + 17, w, 1.5, RARITY[rarity])

  const y = top + 22
  Gfx.rarityCell(c, x, y, w, ART_H, rarity)
  Gfx.itemIcon(c, `relic:${relic.slot}`, Math.round(x + w / 2 - 32), y + 8, 64, relic.set)
  ui.text(slot, x + 6, y + 5, { size: 10 })
  ui.text(`+${relic.lvl}`, x + 6, y + ART_H - 23, { size: 16, bold: true, col: C.gold })
  const badgeX = x + w - 20
  if (relic.lock || opts.onToggleLock) Gfx.lockIcon(c, badgeX, y + 7, relic.lock, { badge: true, r: 7 })
  if (relic.trash || opts.onToggleTrash) Gfx.trashIcon(c, badgeX, y + ART_H - 24, relic.trash, { badge: true, r: 7 })
  if (opts.onToggleLock) ui.hit(badgeX - 3, y + 4, 20, 20, opts.onToggleLock)
  if (opts.onToggleTrash) ui.hit(badgeX - 3, y + ART_H - 27, 20, 20, opts.onToggleTrash)
  return y + ART_H + 5
}

function drawStats({ ui, relic, x, w }: Pane, top: number): number {
  const gold = { bold: true, col: C.gold }
  box(ui, x, top, w, 24, GOLD_TINT)
  box(ui, x, top, 3, 24, C.brassHi)
  drawRelicStatIcon(ui.ctx, relic.main, x + 7, top + 5, 14, C.gold)
  const value = fmtStat(relic.main, relic.mv)
  const room = w - 36 - ui.measure(value, 13, true)
  ui.text(ui.fitText(statName(relic.main), 11, room, true), x + 26, top + 6, { size: 11, ...gold })
  ui.text(value, x + w - 4, top + 5, { size: 13, align: 'right', ...gold })

  const wanted = relicSetRecs(relic.set).subs
  let y = top + 27
  for (const [stat, value] of relic.subs) {
    const good = wanted.includes(stat)
    const col = good ? C.gold : C.cream
    if (good) box(ui, x, y, w, STAT_ROW - 1, 'rgba(242, 220, 154, 0.08)')
    drawRelicStatIcon(ui.ctx, stat, x + 8, y + 3, 12, good ? C.gold : STAT_ICON)
    ui.text(ui.fitText(statName(stat), 10, w - 66), x + 26, y + 4, { size: 10, col })
    ui.text(fmtStat(stat, value), x + w - 4, y + 3, { size: 11, bold: good, align: 'right', col })
    y += STAT_ROW
  }
  return y
}

/** The piece itself: name, picture, marks and stats. */
export const drawPiece = (pane: Pane, top: number): number => drawStats(pane, drawHead(pane, top))

/** As much of the set's bonus as fits above `end`, and its first line in any case. */
function drawSet({ ui, relic, x, w }: Pane, top: number, end: number): void {
  const set = RELIC_SETS[relic.set]
  const y = top + 10
  box(ui, x, top + 4, w, 1, 'rgba(242, 220, 154, 0.22)')
  ui.text(ui.fitText(set?.name ?? relic.set, 11, w, true), x, y, { size: 11, bold: true, col: set?.planar ? PLANAR : C.ok })
  const bonuses = set?.planar ? [set.text ?? set.short ?? ''] : [2, 4].map((pieces) => `${setBonusText(relic.set, pieces)}.`)
  bonuses
    .flatMap((bonus, i) => ui.wrap(`${2 * (i + 1)}${t(' шт.', '-Pc')}: ${bonus}`, w, 10))
    .slice(0, Math.max(1, Math.floor((end - y - 16) / BONUS_ROW)))
    .forEach((line, i) => void ui.text(line, x, y + 16 + i * BONUS_ROW, { size: 10, col: C.sub }))
}

function drawFooter({ ui, relic, x, w, opts }: Pane, game: Game, top: number, bottom: number): void {
  const wearer = 'wornBy' in opts ? opts.wornBy : relicWornBy(game, relic.uid)
  const remains = salvageValue(relic)
  const { credits } = RELIC_CRAFT
  if (wearer) {
    box(ui, x, top, w, 18, 'rgba(20, 42, 36, 0.75)', 'rgba(90, 208, 160, 0.45)')
    circlePortrait(ui.ctx, lookOf(game.kitOf(wearer), game), x + 2, top + 1, 16, C.brassHi)
    const label = `${t('Экипировано', 'Equipped')}: ${shortName(ui, wearer)}`
    ui.text(ui.fitText(label, 9, w - 26, true), x + 23, top + 5, { size: 9, bold: true, col: C.ok })
  } else if (opts.inInventory) {
    const line = t(
      `X: расщепить 1 шт. (+${remains} Обл., +${credits} кр.)`,
      `X: salvage 1 (+${remains} Remains, +${credits} cr.)`,
    )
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
  rel: Relic | null | undefined,
  px: number,
  py: number,
  pw: number,
  ph: number,
  opts: RelicPaneOptions = {},
): void {
  const { game } = ui
  ui.win(px, py, pw, ph, { alpha: 0.9, corners: false })
  if (!rel || !game) {
    return drawNothing(ui, 'relic', 'Выберите предмет для разбора', px + pw / 2, py + ph / 2, pw - 2 * MARGIN)
  }
  const pane = { ui, relic: relicFix(rel), x: px + MARGIN, w: pw - 2 * MARGIN, opts }
  const footer = py + ph - (opts.inInventory ? 76 : 44)
  drawSet(pane, drawPiece(pane, py + MARGIN), footer)
  drawFooter(pane, game, footer, py + ph)
}
