// How the side modes tell of their rewards: what one consists of, and what a claim has brought.
import { ITEMS } from '../core/content/items.ts'
import { extend } from '../core/extend.ts'
import { fmt } from '../core/format.ts'
import { inLang, t } from '../core/language.ts'
import { UI } from '../shell/ui.ts'
import type { LevelReward } from './rewards.ts'

const claims = extend(UI, {
  /** A reward in one line; empty without one. */
  yurmRewardText(reward: LevelReward | undefined): string {
    if (!reward) return ''
    if ('plate' in reward) return t(`Плашка «${reward.plate}»`, `"${inLang(reward.plate)}" plate`)
    const { jade, credits, items } = reward
    const parts = Object.entries(items ?? {}).map(([id, n]) => inLang(ITEMS[id]?.name ?? id) + (n > 1 ? ` ×${n}` : ''))
    if (credits) parts.unshift(`${fmt(credits)} ${t('кредитов', 'credits')}`)
    if (jade) parts.unshift(`${jade} ${t('нефрита', 'jade')}`)
    return parts.join(', ')
  },

  /** Reports a claim by the lines of what it gave; none when it was refused. */
  yurmClaimSay(lines: readonly string[] | undefined): void {
    if (!lines) {
      this.sfx('deny')
      return
    }
    this.sfx('chest')
    this.toast(`${t('Получено', 'Received')}: ${lines.map(inLang).join(', ')}`)
    this.game?.emit({ t: 'autosave' })
  },
})

type Claims = typeof claims
declare module '../shell/ui.ts' {
  interface UI extends Claims {}
}
