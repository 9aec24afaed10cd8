// The effects that any ability may have. Heroes bring further kinds of their own (kit.ts).
import { reachesBeside } from '../hit-options.ts'
import { effects } from '../kit.ts'
import { alive, atkOf } from '../stats.ts'
import { aim, buffOf, chanceOf, consumeHp, healOf, receivers, shieldWith, victims, worstOff } from './abilities.ts'
import { cleanse, dispel, resisted, taunt, tryFreeze } from './statuses.ts'

const num = (v: number | string | undefined): number => Number(v) || 0

effects({
  dmg(battle, f, src, action) {
    const { ability, targets, hits } = action
    const strike = (target: (typeof targets.all)[number], beside?: boolean) => {
      if (!alive(target)) return
      const { m, o } = aim(battle, f, src, action, target, { beside })
      hits.add(target)
      battle.hit(src, target, m, o)
    }
    const { main, adj, all } = targets
    for (const foe of all) strike(foe)
    if (main) strike(main)
    if (ability.target === 'bounce') {
      for (let n = 1; n < (f.hits ?? 1); n++) {
        const next = battle.rng.pick(battle.living)
        if (next) strike(next)
      }
    } else if (reachesBeside(f)) for (const foe of adj) strike(foe, true)
  },

  heal(battle, f, src, { actor, targets }) {
    const amount = healOf(battle, f, src)
    for (const u of receivers(battle, f, actor, targets)) battle.heal(src, u, amount)
    for (let n = 1; n <= (f.bounce ?? 0); n++) {
      const u = worstOff(battle.livingAllies)
      if (u) battle.heal(src, u, amount * (1 - (f.decay ?? 0) * n))
    }
  },

  shield(battle, f, src, { actor, targets }) {
    for (const u of receivers(battle, f, actor, targets)) shieldWith(battle, f, src, u)
  },

  hot(battle, f, src, { actor, ability, targets }) {
    const hot = healOf(battle, f, src)
    const buff = { s: 'hotMark', v: 0, hot, turns: f.turns, name: f.name ?? ability.name, src } as const
    for (const u of receivers(battle, f, actor, targets)) battle.addBuff(u, buff)
  },

  buff(battle, f, src, { actor, ability, targets }) {
    const buff = buffOf(f, src, ability)
    if (buff) for (const u of receivers(battle, f, actor, targets)) battle.addBuff(u, buff, f.quiet)
  },

  debuff(battle, f, src, action) {
    const buff = buffOf(f, src, action.ability)
    if (!buff || (f.onCrit && !src.flags.actAnyCrit)) return
    for (const foe of victims(action)) {
      if (battle.rng.chance(chanceOf(battle, f, src, foe, action.kind))) battle.addBuff(foe, { debuff: true, ...buff })
      else resisted(battle, src)
    }
  },

  dot(battle, f, src, action) {
    const { type, m = 0, turns = 1 } = f
    if (!type) return
    for (const foe of victims(action)) {
      if (battle.rng.chance(chanceOf(battle, f, src, foe, action.kind))) battle.addDot(src, foe, type, atkOf(src) * m, turns)
      else resisted(battle, src)
    }
  },

  freeze(battle, f, src, action) {
    const base = (f.chance ?? 1) + battle.sum('chanceUp', src, f, action.kind)
    for (const foe of victims(action)) tryFreeze(battle, src, foe, base)
  },

  delay(battle, { v }, _src, action) {
    for (const foe of victims(action)) battle.delay(foe, num(v))
  },

  advance(battle, f, _src, { actor, targets }) {
    for (const u of receivers(battle, f, actor, targets)) battle.hasten(u, num(f.v))
  },

  energy(battle, f, _src, { actor, targets }) {
    for (const u of receivers(battle, f, actor, targets)) battle.gainEnergy(u, num(f.v))
  },

  taunt(battle, { turns = 1 }, src) {
    taunt(battle, src, turns)
  },

  tauntTo(battle, { v, turns = 1 }) {
    const u = battle.ally(String(v))
    if (u) taunt(battle, u, turns)
  },

  cleanse(battle, f, _src, { actor, targets }) {
    for (const u of receivers(battle, f, actor, targets)) cleanse(battle, u)
  },

  cleanseAll(battle) {
    for (const u of battle.livingAllies) cleanse(battle, u)
  },

  dispel(battle, _f, _src, action) {
    for (const foe of victims(action)) dispel(battle, foe)
  },

  hpCost(battle, { v }, src) {
    consumeHp(battle, src, num(v))
  },
})
