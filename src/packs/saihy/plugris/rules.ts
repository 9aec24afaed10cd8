// Plugris: crits that wear down any toughness, and a kick that finishes the weakened.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import { passives } from '../../../battle/cones/passives.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive, round3 } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import type { AbilityEffect } from '../../../core/content/abilities.ts'
import { inRussian } from '../../../core/english/switch.ts'
import { TUNING } from '../../../core/tuning.ts'

const canBeKnockedOut = (foe: BattleUnit | null): foe is BattleUnit =>
  alive(foe) && foe.side === 'enemy' && !foe.data.boss && !foe.data.elite

/** The health at which a foe is knocked out. */
const knockoutAt = (battle: Battle, { v }: AbilityEffect, actor: BattleUnit, foe: BattleUnit): number =>
  foe.maxHp * (Number(v) + battle.sum('executeUp', actor))

kit('plugris', {
  enter(battle, u) {
    u.buffs.push(
      makeBuff({ s: 'critR', v: round3(TUNING.plugrisCrit * battle.traceTalent(u)), turns: 999, name: 'Колесница', perm: true }),
    )
  },

  critTough: (battle, u) => Math.min(1, TUNING.plugrisCritTough + battle.sum('critToughUp', u)),

  act(battle, u, kind) {
    if (kind === 'skill' && battle.hasBonus(u, 'a2')) battle.addBuff(u, gift(u, 'a2', 'critR', 0.1, 2))
    if (kind === 'ult') u.flags.puntKill = false
  },

  executeUp: (battle, u) => (battle.hasBonus(u, 'a4') ? 0.1 : 0),

  allyBreak(battle, u, src) {
    if (src === u && battle.hasBonus(u, 'a6')) battle.addBuff(u, gift(u, 'a6', 'atkP', 0.2, 2))
  },

  adjM: (battle, u, { adj = 0 }) => (battle.eidOn(u, 1) ? adj * 1.5 : 0),
  ultDefIgnore: (battle, u, kind) => (kind === 'ult' && battle.eidOn(u, 2) ? 0.25 : 0),
  critToughUp: (battle, u) => (battle.eidOn(u, 4) ? 0.5 : 0),

  kill(battle, u) {
    if (battle.acting !== u || battle.actKind !== 'ult' || u.flags.puntKill || !battle.eidOn(u, 6)) return
    u.flags.puntKill = true
    battle.gainEnergy(u, u.maxEnergy / 2)
  },
})

effects({
  execute(battle, f, src, { actor, ability, targets: { main }, hits }) {
    if (!canBeKnockedOut(main) || main.hp > knockoutAt(battle, f, actor, main)) return
    battle.push({ t: 'status', u: main, text: 'Нокаут!', col: '#bfe8ff', debuff: true })
    battle.hit(src, main, 0, { raw: main.hp + main.shield, e: src.elem, label: inRussian(ability.name) })
    hits.add(main)
  },
})

previews({
  execute(battle, f, _src, { action: { actor, targets }, row }) {
    const { main } = targets
    if (!canBeKnockedOut(main)) return
    const all = main.hp + main.shield
    const limit = knockoutAt(battle, f, actor, main)
    const finished = (dealt: number) => (Math.min(main.hp, all - dealt) <= limit ? Math.max(dealt, all) : dealt)
    const forecast = row(main)
    forecast.lo = finished(forecast.lo)
    forecast.hi = finished(forecast.hi)
  },
})

techniques({
  plugrisTech(battle) {
    for (const u of battle.livingAllies) battle.addBuff(u, { s: 'atkP', v: 0.12, turns: 2, name: 'Говядина из «Племайм»' })
  },
})

passives({
  divaim: { dmg: (_battle, _w, [, v], { broken }) => (broken ? v : 0) },
})

declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Finishes the main target at `v` of its health or less, unless it is a boss or an elite. */
    execute: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Added to the share of toughness damage that her crits deal anywhere. */
    critToughUp(): number
    /** Added to the share of health at which she knocks a foe out. */
    executeUp(): number
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The running ultimate has given its energy back. */
    puntKill?: boolean
  }
}
