// The tabs of the debug menu that are there only while one is in a feature. Each comes from that feature's folder.
import type { Context } from '../../art/canvas.ts'
import type { UI } from '../ui.ts'
import type { DebugForm, DebugNote, DebugState } from './form.ts'

export interface DebugTab {
  id: string
  label: string
  icon: string
  within(ui: UI): boolean
  /** What it shows moves by itself. */
  lively?: boolean
  /** Draws the left window, whose corner is at (x, y). */
  draw(ui: UI, c: Context, x: number, y: number, w: number): void
  form(ui: UI, state: DebugState, note: DebugNote): DebugForm
}

export const DEBUG_TABS: DebugTab[] = []

export const debugTab = (tab: DebugTab): void => void DEBUG_TABS.push(tab)

/** Whether an open screen bears the mark of a feature. */
export const marked = (ui: UI, mark: string): boolean => ui.screens.some((screen) => Boolean(Reflect.get(screen, mark)))
