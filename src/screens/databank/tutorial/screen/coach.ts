// The coach of a trial: a banner that names the next step, and a frame around the control that does it.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import type { Battle } from '../../../../battle/battle.ts'
import { allySlotWide } from '../../../../battle/screen/placement.ts'
import { takesCommands } from '../../../../battle/screen/state.ts'
import { ultReady } from '../../../../battle/turns/commands.ts'
import { t } from '../../../../core/language.ts'
import { C, W } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import { outline } from '../../screen/emblems.ts'
import type { Box } from '../../screen/panels.ts'
import type { TrialStep } from '../content/records.ts'
import { tutorialStepOf } from '../trials.ts'
import { HUE } from './colours.ts'
import { COACH_TEXT } from './parts.ts'
import { drawRichTutorialText } from './rich-text.ts'

const BANNER = { w: 376, h: 48 }

/** Where the battle screen has the control that a step asks for, if it can be used now. */
function controlOf(ui: UI, battle: Battle, { cmd, u }: TrialStep): Box | undefined {
  if (!cmd || (u && u !== battle.current?.charId)) return undefined
  const x = ui.right - 178
  if (cmd === 'basic') return { x: x + 4, y: 396, w: 72, h: 82 }
  if (cmd === 'skill') return { x: x + 92, y: 396, w: 72, h: 82 }
  if (cmd === 'contact') return { x, y: 372, w: 88, h: 24 }
  if (cmd === 'fusion') return { x: x + 88, y: 372, w: 88, h: 24 }
  const ally = battle.allies[Number(cmd.slice('ult:'.length))]
  if (!ally || !ultReady(battle, ally)) return undefined
  if (!ui.wide()) return { x: 70 + 112 * ally.idx, y: ally === battle.current ? 370 : 378, w: 44, h: 62 }
  const spot = allySlotWide(ally.idx)
  return { x: spot.x - 60, y: Math.round(spot.y - 92 * spot.s) - 27, w: 116, h: 32 }
}

export function drawTutorialCoachBanner(ui: UI, c: Context): void {
  const { game, bt } = ui
  const battle = game?.battle
  const now = tutorialStepOf(battle)
  if (!bt || !battle || !now) return
  const { idx, total, step, done } = now
  const { w, h } = BANNER
  // Clear of the buttons for speed, auto-battle and pause.
  const [x, y] = ui.wide() ? [(W - w) / 2, 32] : [ui.right - 156 - w, 4]
  rect(c, 'rgba(6,9,24,0.92)', x, y, w, h)
  ui.frameLine(x, y, w, h, done ? HUE.teal : C.brass)
  Gfx.menuIcon(c, 'guide', x + 8, y + 11, 26, done ? HUE.tealLight : C.gold)
  const label = done ? 'Тренировка выполнена' : t(`Шаг ${idx + 1} из ${total}`, `Step ${idx + 1} of ${total}`)
  ui.text(label, x + 42, y + 6, { size: 10, bold: true, col: done ? HUE.tealLight : C.gold })
  const style = { ...COACH_TEXT, align: 'left', col: C.cream, hot: HUE.orangeLight, shadow: true } as const
  drawRichTutorialText(ui, c, step.text, x + 42, y + 21, COACH_TEXT.w, style)

  const asked = takesCommands(ui) && !bt.sub && !bt.auto && !bt.page && bt.intro <= 0
  const control = asked ? controlOf(ui, battle, step) : undefined
  if (!control) return
  c.globalAlpha = 0.55 + 0.45 * Math.sin(6 * ui.t)
  outline(c, C.brassHi, 2, control.x, control.y, control.w, control.h)
  c.globalAlpha = 1
}
