// The score on the battle screen: its panel with the stars, and the plate in the turn order that counts the cycles down.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import type { Battle } from '../../../../battle/battle.ts'
import { turnOrder } from '../../../../battle/screen/placement.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang } from '../../../../core/language.ts'
import { HGT, W } from '../../../../shell/constants.ts'
import { padInCorner } from '../../../../shell/touch/overlay.ts'
import type { UI } from '../../../../shell/ui.ts'
import { drelm } from '../../season.ts'
import { TUN } from '../../tuning.ts'
import { poolSize } from '../../waves.ts'
import { TALE } from '../marks.ts'
import { drelmAsk } from './frame.ts'
import { type DrelmShown, isTale, shownOf } from './shown.ts'

export interface DrelmPanel {
  total: number
  wave: number
  waves: number
  kills: number
  pool: number
  cyc: number
  cycles: number
  /** From 1. */
  node: number
  starT: DrelmShown['starT']
}

const HUD = { x: W - 108, y: 36, w: 100, h: 86 }
const MOST = TUN.stars[2]
const PLATE = { w: 38, h: 10 }

function hourglass(c: Context, x: number, y: number, col: string): void {
  for (let row = 0; row < 4; row++) {
    const w = 7 - 2 * row
    rect(c, col, x + row, y + row, w, 1)
    rect(c, col, x + row, y + 7 - row, w, 1)
  }
}

export function drelmHud(ui: UI, c: Context, battle: Battle): void {
  const { bt } = ui
  if (!bt || !isTale(battle)) return
  const { disp, wave, kills, cyc, starT } = shownOf(bt)
  const { waves, cycles, node } = battle.opts.drelm
  const wideY = padInCorner() ? 8 : HGT - HUD.h - 6
  const [x, y] = ui.wide() ? [ui.left + 8, wideY] : [HUD.x, HUD.y]
  drelmPanel(ui, c, x, y, {
    total: drelmOtherScore(ui, battle) + Math.round(disp),
    wave: wave + 1,
    waves: waves.length,
    kills,
    pool: poolSize(waves[wave]),
    cyc: Math.min(cyc, cycles),
    cycles,
    node: node + 1,
    starT,
  })
  ui.hit(x, y, HUD.w, HUD.h, () => drelmAsk(ui))
}

/** Stands in the turn order where the cycle ends. */
export function drelmCycleMark(ui: UI, c: Context, battle: Battle): void {
  const { bt } = ui
  const wide = ui.wide()
  const turns = turnOrder(ui, wide ? 10 : 7)
  const end = bt?.order?.drelmAv
  if (!bt || !isTale(battle) || !turns.length || end === undefined) return
  const { cycles } = battle.opts.drelm
  const left = Math.max(1, cycles - Math.min(shownOf(bt).cyc, cycles) + 1)
  const later = turns.findIndex(({ av }, i) => i > 0 && av > end)
  const i = later < 0 ? turns.length : later
  // In the wide layout the later places lie under the plate that names the action.
  const [x, y] = wide ? [70 + 48 * i - 19, HGT - (i > 4 ? 51 : 62)] : [ui.left + 8, 26 + 42 * i - 9]
  const last = left <= 1
  drelmCyclePlate(ui, c, x, y, left, last, !last || Math.sin(8 * ui.t) > -0.2)
}

/** Points of the run's other nodes. */
export function drelmOtherScore(ui: UI, battle: Battle): number {
  const report = ui.bt?.result?.drelm
  if (report) return (report.sum ?? report.score) - report.score
  const node = battle.opts.drelm?.node
  return ((ui.game && drelm(ui.game))?.run?.scores ?? []).reduce((sum, score, i) => (i === node ? sum : sum + score), 0)
}

export function drelmPanel(ui: UI, c: Context, x: number, y: number, panel: DrelmPanel): void {
  const { total, wave, waves, kills, pool, cyc, cycles, node, starT } = panel
  const last = cyc >= cycles
  const [left, right, room] = [x + 7, x + HUD.w - 7, HUD.w - 14]
  ui.barredBox(x, y, HUD.w, HUD.h, last ? TALE.red : TALE.blue)
  ui.text('СЧЁТ', left, y + 6, { size: 9, bold: true, col: TALE.gold })
  ui.keycap(right - ui.keycapWidth('Z') + 2, y + 4, 'Z')
  ui.text(fmt(total), right, y + 17, { size: 17, bold: true, serif: true, align: 'right' })
  ui.bar(left, y + 38, room, 4, total / MOST, TALE.gold)
  TUN.stars.forEach((least, i) => {
    const at = left + Math.min(room - 1, Math.round((room * least) / MOST))
    const reached = total >= least
    rect(c, reached ? '#ffffff' : 'rgba(255, 255, 255, 0.5)', at, y + 37, 1, 6)
    ui.starMark(at, y + 49, 4 + 4 * starT[i], reached)
  })
  const small = { size: 9, col: TALE.pale }
  ui.text(`${inLang('Волна')} ${wave}/${waves}`, left, y + 57, small)
  ui.text(`${kills}/${pool}`, right, y + 57, { ...small, align: 'right' })
  const cycle = `${inLang('Цикл')} ${cyc}/${cycles}`
  ui.text(cycle, left, y + 70, { size: 9, bold: last, col: last ? TALE.red : TALE.pale })
  ui.text(`${inLang('Узел')} ${node}`, right, y + 70, { ...small, align: 'right' })
}

export function drelmCyclePlate(ui: UI, c: Context, x: number, y: number, left: number, last: boolean, lit: boolean): void {
  const col = !lit ? '#7a86b0' : last ? '#ffc0b0' : '#ffffff'
  rect(c, '#000', x, y, PLATE.w, PLATE.h)
  rect(c, last ? '#7a1420' : '#16307a', x + 1, y + 1, PLATE.w - 2, PLATE.h - 2)
  hourglass(c, x + 5, y + 1, col)
  ui.text(`×${left}`, x + 25, y, { size: 9, bold: true, align: 'center', col, shadow: false })
}
