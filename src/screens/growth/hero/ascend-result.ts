// The report of a hero's ascension, with the way on to the traces.
import type { Context } from '../../../art/canvas.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { t } from '../../../core/language.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import type { UI } from '../../../shell/ui.ts'
import { ascUnlocks } from '../../../world/growth/hero-ascension.ts'
import { TRACE_PHASE_LVL } from '../../../world/growth/trace-tables.ts'
import { traceNodes } from '../../../world/growth/trace-tree.ts'
import { openCharScreen, SECTIONS } from '../../roster/hero/record.ts'
import { showAscended } from '../widgets/ascended.ts'
import type { UpStats } from '../widgets/panel-spec.ts'

interface AscendResult {
  from: number
  to: number
  cap: number
  /** Whether a pass was given, or how many. */
  pass: boolean | number
}

export function heroPortrait(ui: UI, c: Context, key: string, x: number, y: number, size: number): void {
  const kit = ui.game!.kitOf(key)
  ui.portraitCard(c, lookOf(kit, ui.game), x, y, size, { elem: CHARS[kit].elem })
}

export function openAscendResult(ui: UI, key: string, { from, to, pass }: AscendResult, before: UpStats): void {
  const game = ui.game!
  const lines: string[] = []
  for (let phase = from + 1; phase <= to; phase++) lines.push(...ascUnlocks(game, key, phase))
  if (Number(pass) > 1) lines.push(`${t('Получено Звёздных пропусков', 'Star Passes received')}: ${pass}`)
  else if (pass) lines.push('Получен Звёздный пропуск')
  const gates = TRACE_PHASE_LVL.slice(from + 1, to + 1)
  const toTraces = (): void => {
    ui.openChars(key)
    const screen = openCharScreen(ui)
    if (screen) screen.sec = SECTIONS.findIndex(({ id }) => id === 'traces')
    ui.sfx('select')
  }
  showAscended(ui, {
    name: shortName(ui, key),
    picture: (c, x, y, size) => heroPortrait(ui, c, key, x, y, size),
    from,
    to,
    before,
    after: game.charStats(key),
    lines: lines.slice(-4),
    onward: { label: 'К Следам', enabled: traceNodes(game.kitOf(key)).some(({ gate }) => gates.includes(gate)), run: toTraces },
  })
}
