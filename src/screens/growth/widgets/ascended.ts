// The window that reports an ascension, of a hero or of a cone.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { fmt } from '../../../core/format.ts'
import { ascCap } from '../../../core/growth.ts'
import { t } from '../../../core/language.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import { rule } from '../../../shell/widgets/paragraph.ts'
import { ascGems } from '../../../shell/widgets/stat-lines.ts'
import { STATS, type UpStats } from './panel-spec.ts'
import { LIGHT_BLUE } from './parts.ts'

export interface Ascended {
  name: string
  /** Paints who ascended into a square. */
  picture(c: Context, x: number, y: number, size: number): void
  from: number
  to: number
  before: UpStats
  after: UpStats
  /** What it has opened and brought. */
  lines?: readonly string[]
  /** A second button, and the key T. */
  onward?: { label: string; enabled: boolean; run(): void }
}

const WIDTH = 400
const PICTURE = 116
const GEMS = { r: 6, step: 18 }
/** Seconds after the opening. */
const LIT_AT = 0.45
const GLOW = { peak: 0.55, span: 0.2, r: 22 }

function gems(ui: UI, c: Context, { from, to }: Ascended, x: number, y: number, clock: number): void {
  ascGems(ui, c, x, y, clock > LIT_AT ? to : from, GEMS)
  const strength = 1 - Math.abs(clock - GLOW.peak) / GLOW.span
  if (strength <= 0) return
  const at = x + (to - 1) * GEMS.step
  const glow = c.createRadialGradient(at, y, 2, at, y, GLOW.r)
  glow.addColorStop(0, `rgba(255, 250, 220, ${strength})`)
  glow.addColorStop(1, 'rgba(255, 240, 176, 0)')
  c.fillStyle = glow
  c.fillRect(at - GLOW.r, y - GLOW.r, 2 * GLOW.r, 2 * GLOW.r)
}

export function showAscended(ui: UI, report: Ascended): void {
  const { from, to, before, after, lines = [], onward } = report
  const h = 202 + (lines.length ? 14 + 15 * lines.length : 0)
  const [x, y] = [(W - WIDTH) / 2, Math.round((HGT - h) / 2)]
  const [left, right] = [x + PICTURE + 38, x + WIDTH - 22]
  let clock = 0
  const close = (): void => void ui.pop()
  const goOn = (): void => {
    if (!onward?.enabled) return ui.sfx('deny')
    ui.drop(screen)
    onward.run()
  }
  ui.sfx('levelup')
  const screen = ui.push({
    name: 'ascended',
    tick(dt) {
      clock += dt
    },
    draw(c) {
      shadeStage(ui, c, 0.4)
      ui.win(x, y, WIDTH, h, { title: 'Возвышение завершено', alpha: 1 })
      report.picture(c, x + 22, y + 26, PICTURE)
      ui.text(ui.clip(report.name, right - left, 16, true, true), left, y + 24, {
        size: 16,
        bold: true,
        serif: true,
        col: C.gold,
      })
      gems(ui, c, report, left + GEMS.r, y + 54, clock)
      ui.text(`${t('Предел уровня', 'Level cap')}: ${ascCap(from)} → ${ascCap(to)}`, left, y + 69, { bold: true })
      STATS.forEach(([stat, label], i) => {
        const top = y + 92 + i * 18
        Gfx.statIcon(c, stat, left, top)
        ui.text(label, left + 18, top, { col: C.sub })
        ui.text(`${fmt(before[stat])} → ${fmt(after[stat])}`, right, top, { bold: true, align: 'right', col: C.ok })
      })
      if (lines.length) rule(c, x + 22, y + 154, WIDTH - 44)
      lines.forEach((line, i) => {
        ui.text(line, x + 22, y + 163 + 15 * i, { size: 11, col: LIGHT_BLUE, within: WIDTH - 44, stop: true })
      })
      ui.button(W / 2 - (onward ? 156 : 75), y + h - 42, 150, 26, 'Дальше', close, { active: true })
      if (!onward) return
      ui.button(W / 2 + 6, y + h - 42, 150, 26, onward.label, goOn, { disabled: !onward.enabled })
    },
    key(key, code) {
      if (key === 'ok' || key === 'back') close()
      else if (onward && code === 'KeyT') goOn()
    },
  })
}
