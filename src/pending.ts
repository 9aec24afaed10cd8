// Operations that are called and not built yet, one line each. The compiler refuses a line once its operation exists.

import type { Context } from './art/canvas.ts'
import type { DebugForm } from './diagnostics/debug/form.ts'
import type { DebugMenuState } from './diagnostics/debug/state.ts'
import type { Catalog } from './diagnostics/debug/views/catalog.ts'

declare module './shell/ui.ts' {
  interface UI {
    // Tabs of the debug menu.
    debugSceneForm?(state: DebugMenuState): DebugForm
    debugSceneCatalog?(state: DebugMenuState): Catalog
    debugScenePreview?(c: Context, state: DebugMenuState, x: number, y: number): void
    debugSceneNotes?(state: DebugMenuState): string[]
  }
}
export {}
