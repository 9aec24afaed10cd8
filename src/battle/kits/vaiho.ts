// Vaiho: heals best whoever is nearly gone.
import { kit } from '../kit.ts'

kit('vaiho', {
  healBonus: (battle, u, ally, hp) => (hp <= ally.maxHp * 0.3 ? 0.5 * battle.traceTalent(u) : 0),
})
