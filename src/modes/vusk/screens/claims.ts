// What the stars of the memory challenge have earned.
import { inLang, t } from '../../../core/language.ts'
import { plural } from '../../../core/plural.ts'
import type { UI } from '../../../shell/ui.ts'
import type { VuskTier } from '../types.ts'

function paid(ui: UI, what: string, gifts: readonly string[] | null): void {
  if (!gifts?.length) return ui.sfx('deny')
  ui.sfx('chest')
  ui.toast(`${what}: ${gifts.map(inLang).join(', ')}`)
}

/** Claims what is ready in every series. */
export function claimStars(ui: UI): void {
  paid(ui, t('Награды за звёзды', 'Star rewards'), ui.game!.vuskClaimAll())
}

export function claimTier(ui: UI, { i, sid, need }: VuskTier): void {
  const what = t(`Награда за ${need} ${plural(need, 'звезду', 'звезды', 'звёзд')}`, `Reward for ${need} stars`)
  paid(ui, what, ui.game!.vuskClaim(i, sid))
}
