// Taiplo: one ally at a time holds her Benediction, and strikes again after its own attacks and after hers.
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { alive, atkOf } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { byLevel, GAIN, holds, levelRatio, OWN, strip, strongest } from '../../tools.ts'
import { withTaiplo } from '../tools.ts'
import { BENE, OMEN_DMG } from './row.ts'

const numbers = tuning({ beneAtk: 0.5, beneCap: 0.25, beneHit: 0.4, taiploHit: 0.6, taiploUltEnergy: 50 })

const OMEN = 'Выгодный курс'

/** Who holds her Benediction now. */
const clientOf = ({ flags: { bene } }: BattleUnit): BattleUnit | undefined =>
  alive(bene) && holds(bene, BENE) ? bene : undefined

/** The other ally whose energy bar is the emptiest; of equals, the one with the higher attack. */
function neediest(battle: Battle, u: BattleUnit): BattleUnit | undefined {
  const filled = ({ energy, maxEnergy }: BattleUnit): number => (maxEnergy ? energy / maxEnergy : 1)
  return battle.livingAllies.filter((ally) => ally !== u).sort((a, b) => filled(a) - filled(b) || atkOf(b) - atkOf(a))[0]
}

/** Energy that no regeneration rate changes. */
function payOut(battle: Battle, u: BattleUnit, energy: number): void {
  u.energy = Math.min(u.maxEnergy, u.energy + energy)
  battle.push({ t: 'status', u, text: `Энергия +${energy}`, col: GAIN })
}

export function benediction(battle: Battle, giver: BattleUnit, u: BattleUnit): void {
  if (!alive(u)) return
  const { bene: before } = giver.flags
  if (before && before !== u) strip(before, BENE)
  giver.flags.bene = u
  const { atk = TUNING.beneAtk, cap = TUNING.beneCap } = battle.ask('bene', giver) ?? {}
  const v = Math.min(atk, (cap * atkOf(giver)) / Math.max(1, u.base.atk ?? 0))
  battle.addBuff(u, { s: 'atkP', v, turns: 3, name: BENE, src: giver })
}

function omen(battle: Battle, giver: BattleUnit, u: BattleUnit): void {
  if (!alive(u)) return
  const { energy = 0, dmg = 0.5 } = battle.ask('omen', giver) ?? {}
  payOut(battle, u, TUNING.taiploUltEnergy + energy)
  battle.addBuff(u, { s: 'dmgP', v: dmg, turns: 2, name: OMEN, src: giver })
}

withTaiplo({
  reply(battle, actor, kind, hits) {
    const u = battle.ally('taiplo')
    const client = u && OWN.has(kind) && clientOf(u)
    if (!client) return
    const o = { e: 'elec', label: BENE } as const
    const standing = hits.filter(alive)
    if (!standing.length) return
    if (actor === client) battle.hit(client, battle.rng.pick(standing), battle.ask('bene', u)?.hit ?? TUNING.beneHit, o)
    const foe = actor === u && hits.find(alive)
    if (foe) battle.hit(client, foe, TUNING.taiploHit * battle.traceTalent(u), o)
  },
})

kit('taiplo', {
  allyBegun(battle, u, ally) {
    if (ally === u && battle.hasBonus(u, 'a6')) battle.gainEnergy(u, 5)
  },

  auto(battle, u) {
    const target = strongest(battle.livingAllies, u)
    const served = target?.buffs.some(({ name, turns }) => name === BENE && turns > 1)
    return { skill: battle.sp >= 1 && !!target && !served, target }
  },

  holdUlt: (battle) => battle.livingAllies.length < 2,
  ultTarget: neediest,

  bene(battle, u) {
    const ratio = levelRatio(u, 'skill')
    return {
      atk: TUNING.beneAtk * ratio,
      cap: TUNING.beneCap * ratio,
      hit: TUNING.beneHit * ratio + (battle.eidOn(u, 4) ? 0.2 : 0),
    }
  },

  omen: (battle, u) => ({ energy: battle.eidOn(u, 6) ? 10 : 0, dmg: byLevel(u, 'ult', OMEN_DMG) }),
  dmg: (battle, u, _foe, { kind }) => (kind === 'basic' && battle.hasBonus(u, 'a4') ? 0.4 : 0),

  act(battle, u, kind) {
    if (kind === 'skill' && battle.hasBonus(u, 'a2')) battle.addBuff(u, gift(u, 'a2', 'spdP', 0.2, 1), true)
  },

  allyAfter(battle, u, actor, kind) {
    if (kind === 'ult' && battle.eidOn(u, 1) && actor === clientOf(u)) battle.addBuff(actor, gift(u, 1, 'spdP', 0.2, 1))
  },

  allyKill(battle, u, killer) {
    if (battle.eidOn(u, 2) && killer === clientOf(u)) battle.gainEnergy(killer, 5)
  },
})

effects({
  benediction(battle, _f, src, { targets: { ally } }) {
    if (ally) benediction(battle, src, ally)
  },

  beneBest(battle, _f, src) {
    const ally = strongest(battle.livingAllies, src)
    if (ally) benediction(battle, src, ally)
  },

  omen(battle, _f, src, { actor, targets: { ally } }) {
    omen(battle, src, (ally === actor ? neediest(battle, actor) : ally) ?? actor)
  },
})

techniques({ taiploTech: (battle, src) => payOut(battle, src, 50) })

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Benediction for the chosen ally, for the strongest one; energy and damage for the chosen ally. */
    benediction: true
    beneBest: true
    omen: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Benediction: the most attack that it gives, the share of her attack that limits it, the extra hit. */
    bene(): { atk: number; cap: number; hit: number }
    /** Her ultimate: energy more, and its damage bonus. */
    omen(): { energy: number; dmg: number }
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Who got her Benediction last. */
    bene?: BattleUnit
  }
}
