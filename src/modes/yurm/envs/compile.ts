// What the environments of a run have made of its units, as they go into a fight.
import { raise } from '../run/raise.ts'
import { yurmDeployed } from '../run/roster.ts'
import type { YurmBattleSpec, YurmFightUnit, YurmRun, YurmUnit } from '../types.ts'

const EVO = { pow: 0.04, dr: 0.02 }
/** What a hero of the reserve gains at 2 stars, and from 3 on. */
const RESERVE = [
  { amp: 0.22, spd: 0.11 },
  { amp: 0.66, spd: 0.33 },
]

/** What a unit has become during the run. */
function apply(run: YurmRun, spec: YurmBattleSpec, u: YurmUnit, about: YurmFightUnit): void {
  const grown = Object.values(u.grow ?? {})
  const evo = u.evo ?? 0
  const hp = grown.reduce((sum, by) => sum + by.hp, 0)
  let spd = grown.reduce((sum, by) => sum + by.spd, 0)
  about.powPlus += grown.reduce((sum, by) => sum + by.pow, 0) + EVO.pow * evo
  about.it.dr += EVO.dr * evo
  if (u.star > 1 && run.reserveIds?.includes(u.id)) {
    const gain = RESERVE[Math.min(RESERVE.length, u.star - 1) - 1]
    about.hackAmp = (about.hackAmp ?? 0) + gain.amp
    spd += gain.spd
  }
  if (spd || hp) raise(spec, u.uid, spd, hp)
}

export function compileEnvs(run: YurmRun, spec: YurmBattleSpec): void {
  for (const u of yurmDeployed(run)) {
    const about = spec.units[u.uid]
    if (about) apply(run, spec, u, about)
  }
}
