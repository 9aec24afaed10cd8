// Her cone: Presage, which raises the party's crit damage for as long as that of any wearer lasts.
import type { Battle } from '../../../battle/battle.ts'
import { passives } from '../../../battle/cones/passives.ts'
import { alive, coneP } from '../../../battle/stats.ts'
import { setBuff } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'

const PRESAGE = 'Предсказание'

function share({ allies }: Battle): void {
  const strongest = Math.max(...allies.map((w) => (w.flags.tfPresage ? coneP(w, 'zader', 4) : 0)))
  for (const u of allies) setBuff(u, PRESAGE, 'critD', strongest)
}

function tfPresage(battle: Battle, u: BattleUnit): void {
  u.flags.tfPresage = coneP(u, 'zader', 3)
  share(battle)
  battle.push({ t: 'status', u, text: PRESAGE })
}

passives({
  zader: {
    outset(battle, w, [, , , , energy]) {
      battle.gainEnergy(w, energy)
      tfPresage(battle, w)
    },

    hitOver(battle, w, [, energy], _foe, { kind }) {
      if (kind !== 'follow' || w.flags.tfAct === battle.actN) return
      w.flags.tfAct = battle.actN
      battle.gainEnergy(w, energy)
      tfPresage(battle, w)
    },

    turn(battle, { flags }) {
      if (flags.tfPresage && !--flags.tfPresage) share(battle)
    },

    /** The fallen have no turns that would count it down. */
    settle(battle, w) {
      const { flags } = w
      if (!flags.tfPresage || alive(w)) return
      flags.tfPresage = 0
      share(battle)
    },
  },
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The wearer's turns for which Presage lasts, and the last action whose follow-up has paid. */
    tfPresage?: number
    tfAct?: number
  }
}
