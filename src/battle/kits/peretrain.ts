// Peretrain: the less health he has, the harder he hits.
import { kit } from '../kit.ts'

kit('peretrain', {
  dmg: (battle, u) => 0.72 * battle.traceTalent(u) * (1 - u.hp / u.maxHp),
  auto: (_battle, u) => ({ skill: u.hp > u.maxHp * 0.3 }),
})
