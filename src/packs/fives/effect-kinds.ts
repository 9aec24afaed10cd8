// The kinds of effect that the abilities of this pack have.
import type { AbilityDef } from '../../core/content/abilities.ts'

/**
 * Declaration merging adds these keys to the core's own interface, so the core need not list the
 * pack's effects. The import above makes this file a module, without which the block would declare
 * a new module instead of extending the existing one.
 */
declare module '../../core/content/abilities.ts' {
  interface EffectKinds {
    lordHits: true
    abyssPrayer: true
    dispelAll: true
    flower: true
    dxStrike: true
    vrakmor: true
    scales: true
    matrix: true
    nmCharge: true
    syzygy: true
    gmDrain: true
    transNow: true
    gkStrike: true
    debt: true
    dethainStrike: true
    windfall: true
    talisman: true
    tailRule: true
    provision: true
    gardenBounce: true
    summation: true
    inference: true
    cogito: true
    folly: true
    syncTo: true
  }
  // Optional, so effects written without these fields still compile.
  interface AbilityEffect {
    adjFrom?: number
    roar?: boolean
  }
}
declare module '../../core/content/heroes.ts' {
  interface CharDef {
    vrakmor?: AbilityDef[]
  }
}
