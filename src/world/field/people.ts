// What the people and machines of a map are good for, read from their scripts.
import { SHOPS } from '../../core/content/shops.ts'
import type { ScriptStep, StepKinds } from '../script.ts'
import { SCRIPTS } from '../tables.ts'

/** Machines by the screen that they open. */
const TERMINALS: Readonly<Record<string, string>> = {
  warp: 'Звёздный прыжок',
  calyx: 'Симулятор',
  nav: 'Навигационный пульт',
  quov: 'Зебрер',
  drelm: 'Гриплут',
}

export interface NpcRole {
  kind: string
  name: string
  /** The shop, or who sells rumours. */
  shop?: string
  rumor?: string
}

/** The screens that a script opens, by itself or in the scripts that it runs. */
function screensOf(script: string, entered = new Set<string>()): StepKinds['ui'][] {
  if (entered.has(script)) return []
  entered.add(script)
  return (SCRIPTS[script] ?? []).flatMap((step: ScriptStep) => {
    if (typeof step === 'string') return []
    if ('script' in step) return screensOf(step.script, entered)
    return 'ui' in step ? step : []
  })
}

/** What one comes to an NPC or a prop for: a shop, rumours, a terminal. */
export function npcRole({ type, script = '' }: { readonly type: string; readonly script?: string }): NpcRole | null {
  for (const { ui, id = '', who } of screensOf(script)) {
    if (ui === 'shop' && SHOPS[id]) return { kind: ui, name: SHOPS[id].name, shop: id }
    if (ui === 'rumor') return { kind: ui, name: 'Слухи', rumor: who }
    // Who only stands beside a machine is none.
    if (TERMINALS[ui] && type === 'prop') return { kind: ui, name: TERMINALS[ui] }
  }
  return null
}
