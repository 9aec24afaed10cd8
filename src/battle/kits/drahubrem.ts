// Drahubrem: foes who are already weakened are good material.
import { kit } from '../kit.ts'

kit('drahubrem', {
  talent(battle, u, _kind, hits) {
    if (hits.some((foe) => battle.debuffCount(foe) > 0)) battle.gainEnergy(u, 10 * battle.traceTalent(u))
  },
})
