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

const isScreen = (step: ScriptStep): step is StepKinds['ui'] =>
  typeof step === 'object' && typeof (step as StepKinds['ui']).ui === 'string'

/** What one comes to an NPC or a prop for: a shop, rumours, a terminal. */
export function npcRole(mark: { readonly script?: string }): NpcRole | null {
  for (const { ui, id = '', who } of SCRIPTS[mark.script ?? '']?.filter(isScreen) ?? []) {
    if (ui === 'shop' && SHOPS[id]) return { kind: ui, name: SHOPS[id].name, shop: id }
    if (ui === 'rumor') return { kind: ui, name: 'Слухи', rumor: who }
    if (TERMINALS[ui]) return { kind: ui, name: TERMINALS[ui] }
  }
  return null
}
