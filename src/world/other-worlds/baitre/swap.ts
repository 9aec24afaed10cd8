// Whether the squads have changed places, and how fast one walks with a mage on the back.
import type { Game } from '../../game.ts'

const CARRYING = 0.6

export function exchangeSwapped({ state: { flags } }: Game): boolean {
  return !!flags.ks_swap && !flags.ks_done
}

export function speedMul({ state: { flags } }: Game): number {
  return flags.ks_carry ? CARRYING : 1
}
