// Rageplo: misses whatever can move, until enough blows have brought her to the height of joy. She also takes other people's.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { onZero } from '../../../battle/abilities/defeat.ts'
import { toughFor, useShield } from '../../../battle/abilities/hits.ts'
import { mishap, taunt, turnEnds } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { immobile } from '../../../battle/foes/foes.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { always } from '../../../battle/moments.ts'
import { alive, round3, sv } from '../../../battle/stats.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import type { ElementId } from '../../../core/elements.ts'
import { clamp } from '../../../core/math.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'

const numbers = tuning({
  ecstasyMax: 6,
  ecstasyDef: 0.05,
  ecstasyDmg: 0.12,
  rageploRes: 0.4,
  coverShare: 0.5,
})

const JOY = 'Восторг'

function gainEcstasy(battle: Battle, u: BattleUnit, n: number): void {
  if (!alive(u) || u.charId !== 'rageplo') return
  const before = u.flags.ecstasy ?? 0
  const v = Math.min(TUNING.ecstasyMax, before + n)
  if (v === before) return
  u.flags.ecstasy = v
  const defP = round3(TUNING.ecstasyDef * battle.traceTalent(u) * v)
  u.buffs = u.buffs.filter(({ name }) => name !== JOY)
  u.buffs.push(makeBuff({ s: 'defP', v: defP, turns: 999, name: JOY, perm: true }))
  battle.push({ t: 'ecstasy', u, v, add: v - before })
}

/** The part of a blow that the knight took for somebody else. */
function coverHit(battle: Battle, src: BattleUnit, u: BattleUnit, amount: number, e: ElementId): void {
  const cut = battle.sum('coverCut', u)
  const v = Math.round(amount * (1 - clamp(sv(u, 'dr'), 0, 0.9)) * (1 - cut))
  const absorbed = useShield(battle, u, v, false)
  u.hp = Math.max(0, u.hp - (v - absorbed))
  const { hp, shield } = u
  battle.push({ t: 'dmg', u, src, v, crit: false, e, hp, shield, label: 'Прикрытие' })
  if (!battle.hitThisAction.has(u)) {
    battle.hitThisAction.add(u)
    battle.gainEnergy(u, TUNING.energyHit)
  }
  if (u.hp > 0) battle.tell('struck', u, src)
  else onZero(battle, u, src)
}

/** Covering the party ends some time. */
function coverAges(battle: Battle, u: BattleUnit): void {
  u.flags.cover = (u.flags.cover ?? 1) - 1
  if (u.flags.cover > 0) return
  battle.push({ t: 'status', u, text: 'Прикрытие кончилось' })
  battle.tell('coverEnd', u)
}

/** Who takes part of the blows at an ally. */
function coverer(battle: Battle, u: BattleUnit): BattleUnit | null {
  return battle.allies.find((other) => other !== u && other.flags.cover && alive(other)) ?? null
}

kit('rageplo', {
  enter(battle, u) {
    battle.addBuff(u, { s: 'res', v: TUNING.rageploRes, turns: 999, name: 'Крепкое тело', perm: true }, true)
  },

  ability(_battle, { kit, flags }, kind) {
    const ready = kind === 'basic' && (flags.ecstasy ?? 0) >= TUNING.ecstasyMax
    return ready && kit.enhanced ? { ab: kit.enhanced, kind: 'enhanced' } : undefined
  },

  struck(battle, u) {
    gainEcstasy(battle, u, 1)
    if (u.flags.painAct === battle.actN || !battle.hasBonus(u, 'a2')) return
    u.flags.painAct = battle.actN
    battle.heal(u, u, u.maxHp * 0.02)
  },

  autoTarget(battle, _u, foes) {
    const still = foes.filter((foe) => immobile(battle, foe))
    return still.sort((a, b) => a.hp - b.hp)[0]
  },

  coverCut: (battle, u) => (battle.hasBonus(u, 'a4') ? 0.3 : 0),
  coverUp: (battle, u) => (battle.eidOn(u, 4) ? 1 : 0),
  coverShare: (battle, u) => (battle.eidOn(u, 2) ? 0.7 : 0),
  ultEcstasy: (battle, u) => (battle.eidOn(u, 2) ? 3 : 0),
  dmg: (battle, u, _foe, { kind }) => (kind === 'enhanced' && battle.hasBonus(u, 'a6') ? 0.3 : 0),

  act(battle, u, kind) {
    if (kind === 'skill' && battle.eidOn(u, 1)) gainEcstasy(battle, u, 1)
  },

  rise(battle, u) {
    if (u.flags.bastion || !battle.eidOn(u, 6)) return false
    u.flags.bastion = true
    u.hp = Math.round(u.maxHp * 0.3)
    battle.push({ t: 'revive', u, hp: u.hp, text: 'Бастион стоит!' })
    return true
  },

  inedible(battle, u) {
    battle.push({ t: 'status', u, text: 'Выплюнута: жабы не едят железо' })
    gainEcstasy(battle, u, 1)
    return true
  },

  aimed(_battle, { flags }, { ecst }, o) {
    if (ecst) o.extraBonus = (o.extraBonus ?? 0) + TUNING.ecstasyDmg * (flags.ecstasy ?? 0)
  },
})

effects({
  /** A blow that only hits what can't get out of its way. */
  swing(battle, { m = 0, def, tough }, src, { actor, kind, targets, hits }) {
    const { main } = targets
    if (!main) return
    if (immobile(battle, main)) {
      hits.add(main)
      battle.hit(src, main, m, { plusDef: def, kind, tough: tough ?? toughFor(kind, true) })
    } else {
      battle.push({ t: 'miss', u: main })
      mishap(battle, actor, 'промах')
    }
  },

  cover(battle, { turns = 2 }, src) {
    src.flags.cover = turnEnds(battle, src, 'cover', turns + battle.sum('coverUp', src))
    battle.push({ t: 'status', u: src, text: 'Прикрытие' })
  },

  ecstasy(battle, { v }, src, { kind }) {
    gainEcstasy(battle, src, Number(v) + ((kind === 'ult' && battle.ask('ultEcstasy', src)) || 0))
  },

  onMe(battle) {
    const u = battle.ally('rageplo')
    if (u) taunt(battle, u, 2)
  },
})

techniques({
  rageploTech(battle, src) {
    taunt(battle, src, 2)
    gainEcstasy(battle, src, 3)
  },
})

previews({
  swing(battle, { m = 0, def, tough }, src, { action: { kind, targets }, add, row }) {
    const { main } = targets
    if (!main) return
    if (immobile(battle, main)) add(src, main, m, { plusDef: def, kind, tough: tough ?? toughFor(kind, true) })
    else row(main).miss = true
  },
})

// She can give cover by what others have taught her, too.
always({
  cover(battle, _foe, u, given, e) {
    const cover = coverer(battle, u)
    if (!cover) return undefined
    const share = Math.round(given * (battle.ask('coverShare', cover) || TUNING.coverShare))
    coverHit(battle, _foe, cover, share, e)
    return given - share
  },

  aged(battle, u) {
    if (u.flags.cover) coverAges(battle, u)
  },

  fallDone(_battle, { flags }) {
    flags.cover = 0
  },
})

declare module '../../../battle/events.ts' {
  interface BattleEvents {
    ecstasy: { u: BattleUnit; v: number; add: number }
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Action of a foe in which she last healed. */
    painAct?: number
    /** The last stand is used up. */
    bastion?: boolean
    /** Steps of joy that strengthen her blows. */
    ecstasy?: number
    /** Turns left covering the party. */
    cover?: number
  }
}
type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Hits only what can't move, covers the party for `turns`, gains `v` ecstasy, calls all blows on herself. */
    swing: true
    cover: true
    ecstasy: true
    onMe: true
  }
  interface AbilityEffect {
    /** Multiple of her defence that a `swing` adds. */
    def?: number
    /** Share of the allies' damage that a cover takes. */
    share?: number
    /** The hit grows with her ecstasy. */
    ecst?: boolean
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Share taken off what she covers; turns of cover more; the share of the blows that it takes. */
    coverCut(): number
    coverUp(): number
    coverShare(): number
    /** The cover is over. */
    coverEnd(): void
    /** Added to the ecstasy of the ultimate. */
    ultEcstasy(): number
  }
}
