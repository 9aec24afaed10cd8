// How the side modes tell of their rewards: what one consists of, and what a claim has brought.
import { ITEMS } from '../core/content/items.ts'
import { fmt } from '../core/format.ts'
import { inLang, t } from '../core/language.ts'
import type { UI } from '../shell/ui.ts'
import type { LevelReward } from './rewards.ts'

/** A reward in one line; empty without one. */
export function yurmRewardText(reward: LevelReward | undefined): string {
  if (!reward) return ''
  if ('plate' in reward) return t(`Плашка «${reward.plate}»`, `"${inLang(reward.plate)}" plate`)
  const { jade, credits, items } = reward
  const parts = Object.entries(items ?? {}).map(([id, n]) => inLang(ITEMS[id]?.name ?? id) + (n > 1 ? ` ×${n}` : ''))
  if (credits) parts.unshift(`${fmt(credits)} ${t('кредитов', 'credits')}`)
  if (jade) parts.unshift(`${jade} ${inLang('нефрита')}`)
  return parts.join(', ')
}

/** Reports a claim by the lines of what it gave; none when it was refused. */
export function yurmClaimSay(ui: UI, lines: readonly string[] | undefined): void {
  if (!lines) {
    ui.sfx('deny')
    return
  }
  ui.sfx('chest')
  ui.toast(`${inLang('Получено')}: ${lines.map(inLang).join(', ')}`)
  ui.game?.emit({ t: 'autosave' })
}
