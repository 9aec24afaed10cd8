// What the papers of the squad exchange have in common.
import type { Context } from '../../art/canvas.ts'
import { paintSoon } from '../../art/first-sight.ts'
import type { DocDef } from '../../core/content/documents.ts'
import { drawSheet } from '../../shell/menu/sheets.ts'
import { shadeStage } from '../../shell/stage.ts'
import type { UI } from '../../shell/ui.ts'
import type { TextStyle } from '../../shell/widgets/text.ts'

/** Letters on paper. */
export const ink = (size: number, col: string, style?: TextStyle): TextStyle => ({ size, col, shadow: false, ...style })

export const sheetOn = (on?: DocDef['on']): DocDef => ({ title: '', text: '', on })

/** A sheet that is held up before the place where the hero stands. */
export function holdUp(ui: UI, c: Context, sheet: DocDef, x: number, y: number, w: number, h: number): void {
  shadeStage(ui, c, 0.6)
  // The faces on it come with the next frames.
  paintSoon(() => drawSheet(c, sheet, { x, y, w, h }, undefined, [0, 1]))
}
