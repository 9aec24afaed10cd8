// Vaglol: Bowstrings that last two turns of the party, and a golden arrow on every other turn of hers.
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive, round3 } from '../../../battle/stats.ts'
import { gift, giftName, setBuff } from '../../../battle/trace-tools.ts'
import { type BattleUnit, makeBuff, type NewBuff } from '../../../battle/unit.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { holds, levelRatio, strip } from '../../tools.ts'
import { member, withVaglol } from '../tools.ts'
import { BOW, BOW_COLOUR, KESTREL, STRINGS } from './row.ts'

const numbers = tuning({ bowAtk: 0.8, bowCritR: 0.28, bowCritD: 0.65, arrowExtra: 0.8 })

function setBow(battle: Battle, u: BattleUnit, count: number): void {
  const before = u.flags.bow ?? 0
  const v = Math.max(0, count)
  u.flags.bow = v
  const string = makeBuff(stringOf(battle, u))
  for (const ally of battle.allies) {
    if (!v) for (const title of [BOW, KESTREL]) strip(ally, title)
    else if (alive(ally) && !holds(ally, BOW)) ally.buffs.push(makeBuff(string))
  }
  if (v === before) return
  const text = v > before ? BOW : v ? undefined : 'Тетива ослабла'
  battle.push({ t: 'stack', u, key: 'Bow', v, col: BOW_COLOUR, ...(text && { text }) })
}

/** `fresh` when it happens in her own turn, whose end then takes none. */
export function bowstrings(battle: Battle, u: BattleUnit, fresh: boolean): void {
  if (!alive(u)) return
  u.flags.bowSkip = fresh
  setBow(battle, u, STRINGS)
}

withVaglol({
  reply(battle, actor, kind) {
    const u = member(battle, 'vaglol')!
    const { flags } = u
    if (actor === u && kind === 'basic' && !flags.arrowCd) {
      flags.arrowCd = 2
      if (battle.eidOn(u, 2)) battle.gainEnergy(u, 10)
    }
    if (flags.bow && kind !== 'fusion' && battle.hasBonus(u, 'a6')) battle.gainEnergy(u, 2)
  },
})

kit('vaglol', {
  enter(battle, u) {
    u.flags.bow = 0
    u.flags.arrowCd = 0
    if (battle.hasBonus(u, 'a4')) for (const ally of battle.allies) setBuff(ally, giftName(u, 'a4'), 'imagP', 0.12)
  },

  start(battle, u) {
    if (battle.hasBonus(u, 'a2')) setBuff(u, giftName(u, 'a2'), 'res', 0.2)
    if (alive(u) && battle.eidOn(u, 1)) for (const ally of battle.allies) battle.addBuff(ally, gift(u, 1, 'spdP', 0.1, 2), true)
  },

  allyBegun(_battle, u, ally) {
    if (ally === u && u.flags.arrowCd) u.flags.arrowCd--
  },

  allyTurnEnd(battle, u, ally) {
    const { flags } = u
    if (!flags.bow) return
    if (ally === u && flags.bowSkip) flags.bowSkip = false
    else setBow(battle, u, flags.bow - 1)
  },

  ability(_battle, { kit, flags }, kind) {
    return kind === 'basic' && !flags.arrowCd && kit.arrow ? { ab: kit.arrow, kind } : undefined
  },

  mult: (battle, u, { arrow }, _foe, m) => (arrow ? m + TUNING.arrowExtra * battle.traceTalent(u) : m),

  auto: (battle, u) => ({ skill: battle.sp >= 1 && !u.flags.bow, target: u }),
  holdUlt: (_battle, { flags }) => !flags.bow,

  bowAtk: (_battle, u) => round3(TUNING.bowAtk * levelRatio(u, 'skill')),
  kestrel: (_battle, u) => ({ cr: TUNING.bowCritR * levelRatio(u, 'ult', true), cd: TUNING.bowCritD * levelRatio(u, 'ult') }),
  dmg: (battle, u) => (u.flags.bow && battle.eidOn(u, 4) ? 0.3 : 0),
})

/** What she draws before her ultimate. In her own turn, its end does not take that string. */
function draw(battle: Battle, u: BattleUnit): void {
  u.flags.bowSkip = u === battle.current
  setBow(battle, u, Math.min(STRINGS, (u.flags.bow ?? 0) + 1))
}

const stringOf = (battle: Battle, u: BattleUnit): NewBuff => ({
  ...{ s: 'atkP', v: battle.ask('bowAtk', u) || TUNING.bowAtk, turns: 999, name: BOW, src: u },
})

/** Crit rate and crit damage for everybody while her strings last. */
function falcon(battle: Battle, u: BattleUnit): [rate: NewBuff, damage: NewBuff] {
  const { cr = TUNING.bowCritR, cd = TUNING.bowCritD } = battle.ask('kestrel', u) ?? {}
  return [
    { s: 'critR', v: cr, turns: 999, name: KESTREL },
    { s: 'critD', v: cd, turns: 999, name: `${KESTREL}: крит. урон` },
  ]
}

effects({
  bowstrings(battle, _f, _src, { actor }) {
    const u = actor.charId === 'vaglol' ? actor : battle.ally('vaglol')
    if (u) bowstrings(battle, u, u === battle.current)
  },

  kestrel(battle, _f, _src, { actor, kind }) {
    if (kind === 'ult' && battle.eidOn(actor, 6)) draw(battle, actor)
    if (!actor.flags.bow) return
    const [rate, damage] = falcon(battle, actor)
    for (const u of battle.livingAllies) {
      battle.addBuff(u, rate, u !== actor)
      battle.addBuff(u, damage, true)
    }
  },
})

previews({
  kestrel(battle, _f, _src, { action: { actor, kind }, change, lend }) {
    if (kind === 'ult' && battle.eidOn(actor, 6)) {
      change(actor.flags, { bow: 1 })
      lend(actor, stringOf(battle, actor))
    }
    if (actor.flags.bow) for (const buff of falcon(battle, actor)) lend(actor, buff)
  },
})

techniques({ vaglolTech: (battle, src) => bowstrings(battle, src, false) })

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Her Bowstrings; crit rate and crit damage for the party while they last. */
    bowstrings: true
    kestrel: true
  }
  interface AbilityEffect {
    /** Her talent adds to this hit. */
    arrow?: boolean
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** The attack that her Bowstrings give; the crit rate and crit damage of her ultimate. */
    bowAtk(): number
    kestrel(): { cr: number; cd: number }
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Bowstrings left; the end of her running turn takes none; her turns until the arrow is back. */
    bow?: number
    bowSkip?: boolean
    arrowCd?: number
  }
}
