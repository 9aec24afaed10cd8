// What stands between the player and a step of growth: how the main button names it, and where the button then leads.
import { t } from '../../../core/language.ts'
import type { UI } from '../../../shell/ui.ts'
import { ascSynthCovers } from '../../../world/growth/materials.ts'
import type { AscInfo, UpPlan } from '../../../world/growth/plan.ts'
import { openSynth } from '../../relics/synthesis/screen.ts'
import type { UpButton } from './panel-spec.ts'
import { traceQuick, traceQuickRow, upNoCredits, upQuickFarm, upSource } from './sources.ts'

export interface Shortage {
  /** The first thing that is short: an item, or "credits". */
  id: string
  /** Synthesis can make up all materials that are short. */
  synth?: boolean
}

const MATERIALS_TAB = 1

/** `book` is the item to name when experience is short. */
export function planShortage(ui: UI, plan: UpPlan, book: string): Shortage | undefined {
  if (plan.short.length) return { id: plan.short[0], synth: ascSynthCovers(ui.game!, plan.items) }
  if (plan.expShort) return { id: book }
  return plan.creditsShort ? { id: 'credits' } : undefined
}

export function ascensionShortage({ short, synth, why }: AscInfo): Shortage | undefined {
  if (short.length) return { id: short[0], synth }
  return why === 'credits' ? { id: 'credits' } : undefined
}

export const needAccountLevel = (level: number): string => `${t('Нужен Уровень Rarorezo', 'Requires Rarorezo Level')} ${level}`

/** The main button: `label` when nothing is short. */
export function stepButton(shortage: Shortage | undefined, label: string, fn: () => void): UpButton {
  if (!shortage) return { label, fn, active: true }
  if (shortage.synth) return { label: 'Синтез материалов', fn }
  return { label: shortage.id === 'credits' ? 'Не хватает кредитов' : 'Где взять', fn }
}

/** What that button does. `key` is the hero who grows; a cone has none. */
export function meetShortage(ui: UI, key: string | undefined, { id, synth }: Shortage): void {
  if (synth) openSynth(ui, undefined, MATERIALS_TAB)
  else if (id === 'credits') upNoCredits(ui)
  else upSource(ui, key, id)
}

/** The shortest way to what is short: by fuel coupons where they can bring it. */
export function fetchShort(ui: UI, key: string | undefined, id: string | undefined): void {
  if (!id) {
    ui.sfx('deny')
    ui.toast('Сейчас всего хватает.')
  } else if (!traceQuickRow(ui, id)) meetShortage(ui, key, { id })
  else if (key) traceQuick(ui, key, id)
  else upQuickFarm(ui, id)
}
