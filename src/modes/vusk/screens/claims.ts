// What the stars of the memory challenge have earned.
import { ITEMS } from '../../../core/content/items.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { plural } from '../../../core/plural.ts'
import type { UI } from '../../../shell/ui.ts'
import { INSIGNIA } from '../goods.ts'
import { vuskClaim, vuskClaimAll, vuskDue } from '../stars.ts'
import type { VuskTier } from '../types.ts'

/** Tells what so many tiers have paid together. */
function paid(ui: UI, what: string, tiers: number): void {
  const { jade = 0, credits = 0, items } = INSIGNIA
  const gifts = [
    `${fmt(tiers * jade)} нефрита`,
    `${fmt(tiers * credits)} кредитов`,
    ...Object.entries(items ?? {}).map(([id, n]) => `${ITEMS[id].name} ×${fmt(tiers * n)}`),
  ]
  ui.sfx('chest')
  ui.toast(`${what}: ${gifts.map(inLang).join(', ')}`)
}

/** Claims what is ready in every series. */
export function claimStars(ui: UI): void {
  const game = ui.game!
  const due = vuskDue(game)
  if (vuskClaimAll(game).length) paid(ui, inLang('Награды за звёзды'), due)
  else ui.sfx('deny')
}

export function claimTier(ui: UI, { i, sid, need }: VuskTier): void {
  const what = t(`Награда за ${need} ${plural(need, 'звезду', 'звезды', 'звёзд')}`, `Reward for ${need} stars`)
  if (vuskClaim(ui.game!, i, sid)) paid(ui, what, 1)
  else ui.sfx('deny')
}
