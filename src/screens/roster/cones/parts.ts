// What the screens about cones draw alike.
import { Gfx } from '../../../art/gfx.ts'
import { CONES } from '../../../core/content/cones.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { coneLines } from '../../../shell/widgets/cone-lines.ts'
import { type RichLine, type RichStyle, richText } from '../../../shell/widgets/text.ts'
import type { ConeItem } from '../../../world/goods.ts'
import type { GameState } from '../../../world/state.ts'

/** The roster key of the hero who wears a cone. */
export const holderOf = ({ roster }: GameState, uid: number): string | undefined =>
  Object.keys(roster).find((key) => roster[key].cone === uid)

export const effectTitle = (id: string): string => CONES[id].skill ?? 'Эффект'

export const loreLines = (ui: UI, id: string, w: number, size: number): string[] =>
  CONES[id].desc?.split('\n').flatMap((paragraph) => ui.wrap(paragraph, w, size)) ?? []

/** The effect in at most `most` lines; an ellipsis tells that it goes on. Returns the y below it. */
export function drawEffect(
  ui: UI,
  id: string,
  sup: number,
  x: number,
  y: number,
  w: number,
  size: number,
  most: number,
  colours: RichStyle = {},
): number {
  const row = size + 3
  const all = coneLines(ui, id, sup, w, size, most + 1)
  const lines: RichLine[] = all.length > most ? [...all.slice(0, most - 1), [...all[most - 1].slice(0, -1), [{ t: '…' }]]] : all
  for (const [i, line] of lines.entries()) richText(ui, line, x, y + i * row, { size, ...colours })
  return y + lines.length * row
}

/** The round lock of a cone, 20 pixels across. */
export function drawLockBadge(ui: UI, cone: ConeItem, x: number, y: number, toggle: () => void): void {
  Gfx.lockIcon(ui.ctx, x, y, !!cone.lock, { badge: true, r: 10 })
  ui.hit(x - 3, y - 3, 26, 26, toggle)
}

/** The chip of one superimposition: filled when it is the one shown, lit when it is reached. */
export function drawSupChip(
  ui: UI,
  sup: number,
  x: number,
  y: number,
  w: number,
  h: number,
  look: 'shown' | 'lit' | 'dark',
): void {
  ui.ctx.fillStyle = { shown: C.brass, lit: 'rgba(201, 164, 92, 0.2)', dark: 'rgba(4, 6, 20, 0.7)' }[look]
  ui.ctx.fillRect(x, y, w, h)
  ui.frameLine(x, y, w, h, { shown: C.brassHi, lit: C.brassDk, dark: '#2a3260' }[look])
  const col = { shown: '#2e1d06', lit: C.cream, dark: C.dim }[look]
  ui.text(`S${sup}`, x + w / 2, y + (h - 12) / 2, { size: 11, bold: true, align: 'center', col, shadow: look !== 'shown' })
}
