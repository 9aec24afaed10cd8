// What the special units and the hacks make of a fight before it begins.
import { raise } from '../run/raise.ts'
import { BONDS } from '../tables/bonds.ts'
import type { NodeKind, YurmBattleSpec, YurmFightUnit, YurmRun } from '../types.ts'
import { byStar, yurmHackOf, yurmSpecial } from './state.ts'
import { type HackBase, hackOf, SPECIAL, type YurmHackDef } from './table.ts'

/**
 * Holds the definition of the hack taken for each base, keyed by base. A base that was not taken
 * has no entry, so the readers below fall back to 0 or null.
 */
type Taken = Partial<Record<HackBase, YurmHackDef>>

/** Everybody gains the power of all the other mentors. */
function shareMentors({ units }: YurmBattleSpec): void {
  const mentors = Object.values(units).filter(({ bonds }) => bonds.includes('mentor'))
  // The sum is finished before the first mentor is written. Powers of 125 and 240 give both 365;
  // adding while writing would count raised powers again.
  const all = mentors.reduce((sum, { pow }) => sum + pow, 0)
  for (const unit of mentors) unit.pow = all
}

/** The best equipped of Shozham strike unasked. */
function strikers({ tiers, units }: YurmBattleSpec): number[] {
  if (!('shozham' in tiers)) return []
  // Items worn decide first, then stars, then cost. The uid breaks the last ties, so the same team
  // yields the same strikers.
  return Object.values(units)
    .filter(({ id, bonds, wrong }) => bonds.includes('shozham') && id in BONDS.shozham.star && !wrong)
    .sort((a, b) => b.it.items.length - a.it.items.length || b.star - a.star || b.cost - a.cost || a.uid - b.uid)
    .slice(0, tiers.shozham >= 2 ? 2 : 1)
    .map(({ uid }) => uid)
}

/** What the hacks add to a unit's damage and speed. */
function hack(about: YurmFightUnit, { copier, glasses, gloves, cartridge }: Taken, copies: number): { amp: number; spd: number } {
  const { id, star, lv, it, bonds } = about
  let [amp, spd] = [0, 0]
  if (id === SPECIAL.player1.owner) {
    amp += byStar(copier?.dmg ?? [0], star)
    // The glasses need two copies of her in the fight, while the gloves need one that is promoted
    // and has 3 stars.
    const pair = copies >= 2 ? (glasses?.pair ?? 0) : 0
    const all = lv && star >= 3 ? (gloves?.all ?? 0) : 0
    amp += pair + all
    spd += pair + all
    // These go straight into the unit and its item totals; amp and spd are handed back for the
    // caller to apply.
    about.powPlus += all
    it.lucky += all
    it.luckyDmg += all
    it.dr += all
  }
  // This stands outside the check for her, so it reaches the other members too. With 0.3 from the
  // copier and 0.2 from the glasses, 0.35 here brings her to 0.85.
  if (bonds.includes('shozham')) amp += cartridge?.shozhamAmp ?? 0
  return { amp, spd }
}

/**
 * Needs the tiers and units of the spec to be filled in already, and writes its results into that
 * same spec.
 */
export function compileSpecial(run: YurmRun, spec: YurmBattleSpec, kind: NodeKind): void {
  const taken = Object.fromEntries(
    (['copier', 'glasses', 'gloves', 'cartridge', 'firewall', 'piggy'] as const).flatMap((base) => {
      const id = yurmHackOf(run, base)
      return id ? [[base, hackOf(id)]] : []
    }),
  ) as Taken
  const { firewall, piggy } = taken
  if ('mentor' in spec.tiers) shareMentors(spec)
  const units = Object.values(spec.units)
  const copies = units.filter(({ id }) => id === SPECIAL.player1.owner).length
  for (const about of units) {
    const { amp, spd } = hack(about, taken, copies)
    if (amp) about.hackAmp = amp
    if (spd) raise(spec, about.uid, spd)
  }
  // A null switches the effect off in the fight. The starCut of 1 makes the strikers' charge full
  // one blow sooner.
  Object.assign(spec, {
    hacks: [...yurmSpecial(run).hacks],
    firewall: firewall ? { vuln: firewall.vuln!, weak: firewall.weak! } : null,
    piggy: piggy && kind !== 'boss' && kind !== 'reward' ? { chance: piggy.chance!, coins: piggy.coins! } : null,
    starShozham: strikers(spec),
    starCut: yurmHackOf(run, 'cartridge') === 'cartridgeM' ? 1 : 0,
  })
}
