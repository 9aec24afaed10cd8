// Pugrigre: luck, quick fingers and a good rope.
import { TUNING } from '../../core/tuning.ts'
import { effects, kit, techniques } from '../kit.ts'

/** Places of the skills. */
const STEAL = 0
const BIND = 1
const DRAIN = 2

kit('pugrigre', {
  auto(battle, u, _hurt, target) {
    const use = (skill: number, on: typeof target | undefined, cost: number): boolean => {
      if (!on || battle.sp < cost) return false
      battle.setSkill(u, skill)
      return battle.act('skill', on)
    }
    const open = battle.living.find(({ data, flags }) => data.proto && flags.protoInit && !flags.barrier && !flags.legs)
    if (use(STEAL, open, 2)) return true
    const tired = battle.livingAllies.find((ally) => ally !== u && ally.flags.collapse)
    if (tired) return use(DRAIN, tired, 1) || { skill: false }
    const rich = battle.living.find((foe) => battle.worthStealing(foe))
    if (rich) return use(STEAL, rich, 2) || { skill: false }
    return (battle.worthBinding(target) && use(BIND, target, 2)) || { skill: false }
  },
})

effects({
  /** Ties the target up; the great ones are only held back. */
  bind(battle, _f, src, { targets }) {
    const { main } = targets
    if (!main || main.hp <= 0 || main.flags.bound || main.flags.bindImmune) return
    if (main.data.boss) {
      battle.delay(main, TUNING.bindBigDelay)
      return
    }
    if (!battle.rng.chance(battle.effectChance(src, main, TUNING.bindChance))) {
      battle.resisted(src)
      return
    }
    main.flags.bound = true
    battle.push({ t: 'status', u: main, text: 'Связан', debuff: true })
  },

  /** Takes strength from the healthiest foe and hands it to an ally, who wakes up from it. */
  drain(battle, { m = 0 }, src, { kind, targets, hits }) {
    const foe = battle.healthiest()
    const { ally } = targets
    if (!foe) return
    hits.add(foe)
    const dealt = battle.hit(src, foe, m, { kind, tough: TUNING.toughBasic })
    if (!ally) return
    battle.gainEnergy(ally, TUNING.drainEnergy)
    battle.heal(src, ally, dealt * TUNING.drainHeal)
    if (ally.flags.collapse) {
      ally.flags.collapse = 0
      battle.wake?.(ally)
    }
  },
})

techniques({
  pugrigreTech(battle, src) {
    for (const u of battle.livingAllies) battle.advance(u, 0.25)
    battle.gainPunch?.(TUNING.pugrigreTechPunch, src)
  },
})
