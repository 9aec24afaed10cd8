import { yurmUnits } from '../run/roster.ts'
import { BONDS } from '../tables/bonds.ts'
import type { Steps, UnitId, YurmBondExtras, YurmRun, YurmUnit } from '../types.ts'
import { freshSpecial } from './stored.ts'
import { baseOf, CARTRIDGE, type HackBase, type HackId, SPECIAL } from './table.ts'
import type { YurmConsole, YurmSpecialState } from './types.ts'

/** The value for a star; the highest stars share the last one. */
export const byStar = (steps: Steps, star: number): number => (star ? steps[Math.min(steps.length, star) - 1] : 0)

/** The form of a hack that was taken. */
export function yurmHackOf(run: YurmRun, base: HackBase): HackId | undefined {
  const { hacks } = yurmSpecial(run)
  return ([`${base}M`, `${base}P`, base] as const).find((id) => hacks.includes(id))
}

export function yurmSpecial({ bond }: YurmRun): YurmSpecialState {
  bond.sp ??= freshSpecial()
  return bond.sp
}

/** Every copy of a unit, in the order of the board. */
export function yurmOwned(run: YurmRun, id: UnitId): YurmUnit[] {
  return yurmUnits(run).flatMap(({ u }) => (u.id === id ? [u] : []))
}

/** Its highest star, or 0. */
export function yurmBest(run: YurmRun, id: UnitId): number {
  return Math.max(0, ...yurmOwned(run, id).map(({ star }) => star))
}

/** Whether a strategy has opened the bond of the mentors. */
export function yurmMentorOpen({ strats = [] }: YurmRun): boolean {
  return strats.some(({ id }) => BONDS.mentor.strats.includes(id))
}

export function yurmBondEx(run: YurmRun): YurmBondExtras {
  const { wild, laiduth, hacks } = yurmSpecial(run)
  const most = yurmWildMax(run)
  const cartridge = hacks.some((id) => baseOf(id) === 'cartridge')
  return {
    wild: most ? wild.slice(-most) : [],
    laiduth: [...laiduth],
    mentor: yurmMentorOpen(run),
    plus: cartridge ? { shozham: CARTRIDGE.plus } : {},
  }
}

/** The console. Once she has been promoted and reached 3 stars it stays, even if she is the one who was just `sold`. */
export function yurmGm(run: YurmRun, sold?: YurmUnit): YurmConsole | null {
  const sp = yurmSpecial(run)
  const { owner } = SPECIAL.player1
  const hers = [...yurmOwned(run, owner), ...(sold?.id === owner ? [sold] : [])]
  if (!sp.gm && hers.some(({ lv, star }) => lv && star >= 3)) {
    sp.gm = { hp: 1, coins: 0, teamAt: -1, ores: 0 }
  }
  return sp.gm
}

/** The most coins that can be invested at once. */
export function yurmDethainCap(run: YurmRun): number {
  const { owner, cap } = SPECIAL.dethain
  return byStar(cap, yurmBest(run, owner))
}

/** How many directions the wild card can join. */
export function yurmWildMax(run: YurmRun): number {
  return byStar([1, 1, 2], yurmBest(run, SPECIAL.wildcard.owner))
}

/** What its next change costs. */
export function yurmWildCost(run: YurmRun): number {
  return yurmSpecial(run).wildAt === run.step ? SPECIAL.wildcard.cost : 0
}

/** How many emblems the dog can wear. */
export function yurmLaiduthSlots(run: YurmRun): number {
  const { owner, slots } = SPECIAL.laiduth
  return Math.max(byStar(slots, yurmBest(run, owner)), yurmSpecial(run).laiduthPerm ?? 0)
}
