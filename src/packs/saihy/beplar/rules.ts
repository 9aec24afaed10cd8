// Beplar: a blow out of turn when somebody else breaks a foe.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import { passives } from '../../../battle/cones/passives.ts'
import { battleFields } from '../../../battle/fields.ts'
import { kit } from '../../../battle/kit.ts'
import { alive, atkOf } from '../../../battle/stats.ts'
import { gift, lands } from '../../../battle/trace-tools.ts'
import { outOfTurn } from '../../../battle/turns/after.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { saihy } from '../tools.ts'

const numbers = tuning({ beplarStrike: 0.9 })

const STRIKE = 'Атака Беплар'

battleFields(() => ({ strike: null }))

/** The weakest foe that still stands firm; else the one that was just broken. */
function strikeTarget({ living }: Battle, near: BattleUnit): BattleUnit | undefined {
  const [weakest] = living.filter((foe) => foe !== near && !foe.broken).sort((a, b) => a.hp - b.hp)
  return weakest ?? (alive(near) ? near : living[0])
}

saihy({
  strike(battle) {
    if (!battle.strike || battle.over) return false
    const { u, near } = battle.strike
    battle.strike = null
    const foe = strikeTarget(battle, near)
    if (!alive(u) || !foe) return false
    outOfTurn(battle, u, { name: STRIKE, fid: 'beplar' }, () => {
      const m = TUNING.beplarStrike * battle.traceTalent(u)
      battle.hit(u, foe, m, { e: 'wind', tough: 10, kind: 'follow', alwaysCrit: true, label: STRIKE })
      battle.gainEnergy(u, 10)
      if (alive(u)) battle.tell('strikeHit', u, foe)
      return [foe]
    })
    return true
  },
})

function getReady(_battle: Battle, { flags }: BattleUnit): void {
  flags.strike = true
}

kit('beplar', {
  enter: getReady,
  begun: getReady,

  allyBroke(battle, u, src, near) {
    if (src === u || !u.flags.strike || battle.strike) return
    u.flags.strike = false
    battle.strike = { u, near }
  },

  act(battle, u, kind) {
    u.flags.strike2 = false
    if (kind === 'skill' && battle.hasBonus(u, 'a2')) battle.addBuff(u, gift(u, 'a2', 'spdP', 0.1, 2))
    if (kind === 'ult' && battle.eidOn(u, 2)) for (const foe of battle.living) battle.delay(foe, 0.1)
  },

  strikeHit(battle, u, foe) {
    if (alive(foe) && battle.hasBonus(u, 'a4') && lands(battle, u, foe, 1, true))
      battle.addDot(u, foe, 'shear', atkOf(u) * 0.5, 2)
    if (battle.eidOn(u, 1)) battle.gainEnergy(u, 10)
    if (battle.eidOn(u, 6) && !u.flags.strike2) {
      u.flags.strike2 = true
      u.flags.strike = true
    }
  },

  dmg(battle, u, { buffs }, { label }) {
    if (label !== STRIKE) return 0
    const slow = buffs.some(({ s, v, debuff }) => debuff && s === 'spdP' && v < 0)
    return (slow && battle.hasBonus(u, 'a6') ? 0.25 : 0) + (battle.eidOn(u, 4) ? 0.4 : 0)
  },
})

passives({
  dradrigum: { dmg: (_battle, _w, [, v], _foe, { kind }) => (kind === 'follow' ? v : 0) },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** His blow that waits for the end of the action which broke `near`. */
    strike: { u: BattleUnit; near: BattleUnit } | null
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** His blow out of turn has landed on `target`. */
    strikeHit(target: BattleUnit): void
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** His blow is ready; it was made ready a second time since his last action. */
    strike?: boolean
    strike2?: boolean
  }
}
