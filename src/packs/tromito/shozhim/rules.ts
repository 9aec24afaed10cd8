// Shozhim in battle: the transformation, the cocoons and their bursts, and the call of an ally in need.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import { shieldWith, worstOff } from '../../../battle/abilities/abilities.ts'
import { cleanseFirst } from '../../../battle/abilities/statuses.ts'
import { Battle } from '../../../battle/battle.ts'
import { battleFields } from '../../../battle/fields.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { alive, conditions, coneP, coneSkill } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import { bonusAttack } from '../../../battle/turns/after.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import { extend } from '../../../core/extend.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { applause } from '../applause.ts'
import { BURST, DEFENDER } from '../titles.ts'
import { tromito } from '../tools.ts'

const numbers = tuning({
  /** Below this share of an ally's health she answers. */
  shozhimCall: 0.3,
  shozhimBurst: 0.6,
  shozhimBurstTough: 5,
})

/** Below this share of its health an ally is worth the last skill point. */
const HURT = 0.6

battleFields(() => ({ tromitoPops: [], tromitoBusy: false }))
conditions({ pink: ({ flags }) => !!flags.pink })

/** Once a battle. `quiet`: nobody applauds. */
function transform(battle: Battle, u: BattleUnit, quiet = false): boolean {
  if (u.charId !== 'shozhim' || !alive(u) || u.flags.pink) return false
  u.flags.pink = true
  battle.push({ t: 'tromitoForm', u, on: true })
  battle.push({ t: 'status', u, text: DEFENDER, col: '#ff8ac8' })
  if (!quiet) applause(battle, u)
  battle.tell('transformed', u)
  return true
}

const guardian = extend(Battle, {
  /** A shield of `m` of the giver's defence and `flat`, which bursts when a foe breaks it. */
  cocoon(giver: BattleUnit, ally: BattleUnit, m: number, flat: number, turns: number): void {
    shieldWith(this, { k: 'shield', cocoon: true, m, flat, turns }, giver, ally)
  },
})

/** `u` acts in the middle of somebody else's action. */
function cutIn(battle: Battle, u: BattleUnit, deed: () => void): void {
  const { acting, actKind } = battle
  battle.acting = u
  battle.actKind = 'follow'
  deed()
  battle.acting = acting
  battle.actKind = actKind
}

function burst(battle: Battle, by: BattleUnit, at: BattleUnit): void {
  battle.push({ t: 'act', u: by, name: BURST, kind: 'follow', fid: 'cocoon', burst: at })
  const m = TUNING.shozhimBurst * battle.traceTalent(by)
  const foes = battle.living
  for (const foe of foes) {
    battle.hit(by, foe, m, { stat: 'def', e: 'wind', tough: TUNING.shozhimBurstTough, kind: 'follow', label: BURST })
  }
  bonusAttack(battle, by, foes)
  battle.tell('popped', by, at)
  const dmgP = coneP(by, 'dusaithmagic', 3)
  if (dmgP) battle.addBuff(at, { s: 'dmgP', v: dmgP, turns: 2, name: coneSkill(by), src: by })
}

kit('shozhim', {
  ability: (_battle, { kit, flags }, kind) =>
    kind === 'skill' && flags.pink && kit.pskill ? { ab: kit.pskill, kind } : undefined,

  start(battle, u) {
    if (battle.eidOn(u, 2)) u.buffs.push(makeBuff({ cond: 'pink', ...gift(u, 2, 'dr', 0.15, 999) }))
  },

  transformed(battle, u) {
    if (battle.hasBonus(u, 'a2')) battle.gainEnergy(u, 30)
  },

  cocooned(battle, u, ally) {
    if (battle.hasBonus(u, 'a4')) cleanseFirst(battle, ally)
  },

  popped(battle, u) {
    if (!battle.eidOn(u, 4)) return
    for (const foe of battle.living) battle.addBuff(foe, { debuff: true, ...gift(u, 4, 'defDown', 0.15, 2) }, true)
  },

  dmg: (battle, u, _foe, { label }) =>
    label === BURST ? (battle.hasBonus(u, 'a6') ? 0.3 : 0) + (battle.eidOn(u, 6) ? 1 : 0) : 0,
  cocoonUp: (battle, u) => (battle.eidOn(u, 1) ? 0.2 : 0),
  cheer: () => 'Зал рыдает и просит повторить!',

  auto(battle, u, hurt) {
    const needy = u.flags.pink ? worstOff(battle.livingAllies.filter(({ shield, flags }) => !shield && !flags.away)) : hurt
    if (!needy) return { skill: false }
    return { skill: battle.sp >= (needy.hp < needy.maxHp * HURT ? 1 : 2), target: u.flags.pink ? needy : u }
  },
})

effects({
  shozhimTransform(battle, _f, src) {
    transform(battle, src)
  },
})

techniques({
  shozhimTech(battle, src) {
    transform(battle, src, true)
    battle.cocoon(src, src, TUNING.shozhimCocoon, TUNING.shozhimCocoonFlat, TUNING.shozhimCocoonTurns)
  },
})

tromito({
  withstood(battle, ally) {
    if (battle.over || ally.hp >= ally.maxHp * TUNING.shozhimCall) return
    const u = battle.allies.find((u) => u.charId === 'shozhim' && alive(u) && !u.flags.pink && !u.flags.away)
    if (!u) return
    cutIn(battle, u, () => {
      battle.push({ t: 'act', u, name: 'Зов защитницы', kind: 'follow', fid: 'guardian', call: true })
      transform(battle, u)
      const talent = battle.traceTalent(u)
      battle.cocoon(u, ally, TUNING.shozhimCocoon * talent, TUNING.shozhimCocoonFlat * talent, TUNING.shozhimCocoonTurns)
    })
  },

  shieldTimes: (battle, src, { cocoon }) =>
    cocoon ? (1 + coneP(src, 'dusaithmagic', 2)) * (1 + battle.sum('cocoonUp', src)) : 1,

  shielded(battle, src, ally, { cocoon }) {
    if (!cocoon || !ally.shield) return
    ally.flags.cocoon = src
    battle.tell('cocooned', src, ally)
  },

  // A shield that follows a broken cocoon is no cocoon.
  shielding(_battle, { flags, shield }) {
    if (!shield) flags.cocoon = null
  },

  shieldGone(battle, at) {
    if (at.flags.cocoon) battle.tromitoPops.push({ by: at.flags.cocoon, at })
  },

  settle(battle) {
    if (battle.tromitoBusy || !battle.tromitoPops.length) return
    battle.tromitoBusy = true
    while (!battle.over) {
      const pop = battle.tromitoPops.shift()
      if (!pop) break
      if (battle.enemies.some(alive)) cutIn(battle, pop.by, () => burst(battle, pop.by, pop.at))
    }
    battle.tromitoBusy = false
  },
})

type Guardian = typeof guardian
declare module '../../../battle/battle.ts' {
  interface Battle extends Guardian {}
}
declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** Cocoons that have broken: who gave each, and who wore it. They burst at the end of the action. */
    tromitoPops: { by: BattleUnit; at: BattleUnit }[]
    /** The waiting bursts are going off. */
    tromitoBusy: boolean
  }
}
type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    shozhimTransform: true
  }
  interface AbilityEffect {
    /** The shield is a cocoon. */
    cocoon?: boolean
  }
  interface BuffConditions {
    pink: true
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The shield is a cocoon, and who gave it. */
    cocoon?: BattleUnit | null
    /** She has transformed. */
    pink?: boolean
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    tromitoForm: { u: BattleUnit; on: boolean }
  }
  interface ActMarks {
    /** She answers an ally in need. */
    call?: boolean
    /** Whose cocoon bursts. */
    burst?: BattleUnit
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    transformed(): void
    /** own, of a cocoon's giver: the share added to it; `ally` is in it; that of `ally` has burst. */
    cocoonUp(): number
    cocooned(ally: BattleUnit): void
    popped(ally: BattleUnit): void
  }
}
