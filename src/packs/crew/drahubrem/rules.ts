// Drahubrem: foes who are already weakened are good material.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { debuffCount } from '../../../battle/abilities/statuses.ts'
import { kit } from '../../../battle/kit.ts'
import { alive } from '../../../battle/stats.ts'
import { gift, giftName, lands } from '../../../battle/trace-tools.ts'
import { makeBuff } from '../../../battle/unit.ts'

kit('drahubrem', {
  start(battle, u) {
    if (!battle.hasBonus(u, 'a4')) return
    for (const ally of battle.allies) ally.buffs.push(makeBuff({ perm: true, ...gift(u, 'a4', 'ehr', 0.1, 999) }))
  },

  after(battle, u, _kind, hits) {
    const weakened = hits.filter((foe) => debuffCount(foe) > 0)
    if (weakened.length) battle.gainEnergy(u, 10 * battle.traceTalent(u))
    if (!battle.eidOn(u, 6)) return
    for (const foe of weakened) if (alive(foe)) battle.hit(u, foe, 0.4, { e: 'ice', label: giftName(u, 6) })
  },

  act(battle, u, kind, { main }) {
    if (kind !== 'skill') return
    if (battle.hasBonus(u, 'a6')) battle.addBuff(u, gift(u, 'a6', 'dmgP', 0.2, 1))
    if (battle.eidOn(u, 2)) battle.addBuff(u, gift(u, 2, 'spdP', 0.1, 2))
    if (alive(main) && battle.eidOn(u, 4) && lands(battle, u, main, 1)) {
      battle.addBuff(main, { debuff: true, ...gift(u, 4, 'iceResDown', 0.12, 2) })
    }
  },

  kill(battle, u) {
    if (battle.eidOn(u, 1)) battle.gainEnergy(u, 5)
  },

  dmg: (battle, u, foe) => (battle.hasBonus(u, 'a2') && debuffCount(foe) > 0 ? 0.2 : 0),
})
