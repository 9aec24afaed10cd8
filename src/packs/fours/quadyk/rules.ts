// Quadyk: extra swings, sure on a broken foe, and she runs faster whenever one breaks.
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive, round3 } from '../../../battle/stats.ts'
import { gift, giftName, setBuff, sp1, suffers } from '../../../battle/trace-tools.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { holds, levelRatio } from '../../tools.ts'
import { fours, member, withQuadyk } from '../tools.ts'
import { DAWN, DEEDS } from './row.ts'

const numbers = tuning({ stanceDmg: 1, stanceChance: 0.33, quadykSpd: 0.15, quadykAdvance: 0.15 })

const SWING = 'Добавочный взмах'
const RUN = 'Бегу на помощь'

/** The strength of each swing that she tries. */
const swingsOf = (u: BattleUnit): number[] => (holds(u, DAWN) ? [1, 0.5, 0.5] : [1])
const swingM = (battle: Battle, u: BattleUnit): number => TUNING.stanceDmg * (battle.ask('stanceK', u) || 1)

/** The speed of her talent at its level. With the last eidolon a second one adds to the first. */
function run(battle: Battle, u: BattleUnit): void {
  const stacks = battle.eidOn(u, 6) && holds(u, RUN) ? 2 : 1
  battle.addBuff(u, { s: 'spdP', v: round3(0.2 * levelRatio(u, 'talent', true) * stacks), turns: 2, name: RUN })
}

function stanceHit(battle: Battle, src: BattleUnit, foe: BattleUnit, factor: number): void {
  if (!alive(foe)) return
  battle.hit(src, foe, swingM(battle, src) * factor, { e: 'phys', label: SWING })
  battle.tell('stance', src, foe)
}

export function swordStance(battle: Battle, src: BattleUnit, foe: BattleUnit, hits: Set<BattleUnit>): void {
  if (!alive(foe)) return
  for (const factor of swingsOf(src)) {
    if (alive(foe) && (foe.broken || battle.rng.chance(TUNING.stanceChance))) stanceHit(battle, src, foe, factor)
  }
  hits.add(foe)
}

fours({
  broke(battle) {
    const u = battle.ally('quadyk')
    if (u && !battle.ask('smooth', u)) battle.addBuff(u, { s: 'spdP', v: TUNING.quadykSpd, turns: 2, name: RUN })
  },
})

withQuadyk({
  reply(battle, actor, kind) {
    const u = member(battle, 'quadyk')
    if (actor !== u || (kind !== 'basic' && kind !== 'skill') || !battle.hasBonus(u, 'a6')) return
    if (battle.living.some(({ broken }) => broken)) u.flags.advanceAfter = (u.flags.advanceAfter ?? 0) + TUNING.quadykAdvance
  },
})

kit('quadyk', {
  start(battle, u) {
    if (battle.hasBonus(u, 'a2')) u.buffs.push(makeBuff({ cond: 'hp50', perm: true, ...gift(u, 'a2', 'aggro', -0.5, 999) }))
    if (battle.eidOn(u, 4)) setBuff(u, giftName(u, 4), 'breakE', 0.4)
    if (battle.eidOn(u, 6)) run(battle, u)
  },

  smooth(battle, u) {
    const taught = !!u.tr || battle.eidOn(u, 6)
    if (taught) run(battle, u)
    return taught
  },

  stanceK: (_battle, u) => levelRatio(u, 'skill') * (1 + DEEDS.each * (u.flags.deeds ?? 0)),

  stance(battle, u) {
    if (battle.hasBonus(u, 'a4')) u.flags.deeds = Math.min(DEEDS.most, (u.flags.deeds ?? 0) + 1)
    if (battle.eidOn(u, 2)) battle.addBuff(u, gift(u, 2, 'dr', 0.2, 1), true)
  },

  act(battle, u, kind, { main }) {
    if (kind === 'skill' && main?.broken && battle.eidOn(u, 1)) sp1(battle, u, '+1 очко навыка')
  },
})

effects({
  swordStance(battle, _f, src, { targets: { main }, hits }) {
    if (main) swordStance(battle, src, main, hits)
  },

  stanceAll(battle, _f, src, { hits }) {
    for (const foe of battle.living) {
      if (!suffers(foe, 'burn')) continue
      stanceHit(battle, src, foe, 1)
      hits.add(foe)
    }
  },
})

previews({
  // Only the swings that are certain.
  swordStance(battle, _f, src, { action, add }) {
    const { main } = action.targets
    if (main?.broken) for (const factor of swingsOf(src)) add(src, main, swingM(battle, src) * factor, { e: 'phys' })
  },
})

techniques({
  quadykTech(battle, src) {
    for (const foe of battle.living) battle.hit(src, foe, 0.8, { e: 'phys', tough: 10, kind: 'tech' })
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** She tries her extra swings on the main target; swings once at every foe that burns. */
    swordStance: true
    stanceAll: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** What an extra swing is multiplied by; one has hit `target`. */
    stanceK(): number
    stance(target: BattleUnit): void
    /** A foe is broken. True when the kit has seen to her speed itself. */
    smooth(): boolean
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Extra swings that make the later ones stronger. */
    deeds?: number
  }
}
