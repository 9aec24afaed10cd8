// What the perks do in a fight.

import { joinFight } from '../battle/join.ts'
import { lasting } from '../battle/lasting.ts'

const FAUNA = { dr: 0.1, lucky: 0.1 }
const SAFETY = 1.1

joinFight({
  start(battle) {
    const { dr = 0, fauna, thanks } = battle.yurm?.perk ?? {}
    const v = dr + (fauna ? FAUNA.dr : 0)
    if (v) for (const u of battle.allies) lasting(u, 'Преимущества', 'dr', v)
    if (thanks) battle.sp = Math.min(battle.spMax, battle.sp + 1)
  },
  amp: ({ yurm }) => (yurm?.perk?.safety ? SAFETY : 1),
  luckyDmg: ({ yurm }) => (yurm?.perk?.fauna ? FAUNA.lucky : 0),
})
