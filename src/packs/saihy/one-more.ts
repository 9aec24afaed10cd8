// What all six share: a break earns one more action, and when every foe is down the whole party may pile in.
import type { Battle } from '../../battle/battle.ts'
import { battleFields } from '../../battle/fields.ts'
import type { ActionKind } from '../../battle/hit-options.ts'
import { effects } from '../../battle/kit.ts'
import { alive } from '../../battle/stats.ts'
import { followUps } from '../../battle/turns/after.ts'
import { canAct, finishAllyTurn } from '../../battle/turns/commands.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { TUNING, tuning } from '../../core/tuning.ts'
import { isSaihy, saihy } from './tools.ts'

const numbers = tuning({ quelmAtk: 0.6 })

/** The actions whose breaks earn one more. */
const ONE_MORE_KINDS = new Set<ActionKind | null>(['basic', 'enhanced', 'skill'])

battleFields(() => ({ quelmN: 0, pendingQuelm: false }))

function earnsOneMore(battle: Battle, u: BattleUnit): boolean {
  const ownAction = u === battle.acting && u === battle.current && ONE_MORE_KINDS.has(battle.actKind)
  if (!ownAction || u.flags.oneMore || battle.oneMore) return false
  return isSaihy(u) || battle.livingAllies.some((ally) => battle.ask('lendOneMore', ally))
}

/** Everybody who stands strikes every foe. */
function pileIn(battle: Battle, lead: BattleUnit): void {
  const { acting, actKind, livingAllies: team, living: foes } = battle
  battle.beginAction(lead, 'quelm')
  const extraBonus = team.reduce((sum, u) => sum + battle.sum('quelmBonus', u), 0)
  battle.push({ t: 'quelm', u: lead, team, foes })
  for (const foe of foes) {
    for (const u of team) {
      if (alive(u)) battle.hit(u, foe, TUNING.quelmAtk, { e: u.elem, kind: 'quelm', label: 'Атака всем отрядом', extraBonus })
    }
  }
  battle.quelmN++
  battle.push({ t: 'quelmEnd', u: lead, win: !battle.living.length })
  battle.acting = acting
  battle.actKind = actKind
}

const everybodyDown = ({ living }: Battle): boolean => living.length > 0 && living.every(({ broken }) => broken)

saihy({
  broke(battle, src, tgt) {
    if (src.side === 'ally' && tgt.side === 'enemy' && earnsOneMore(battle, src)) battle.oneMore = src
  },

  again: (battle, u) => battle.push({ t: 'oneMore', u, quelm: battle.living.every(({ broken }) => broken) }),
  autoTurn: (battle) => allOut(battle),

  fused(battle, lead) {
    if (!battle.pendingQuelm) return
    battle.pendingQuelm = false
    if (battle.over || !everybodyDown(battle)) return
    pileIn(battle, lead)
    battle.cleanup()
    followUps(battle)
  },
})

/** Only in the extra action, where the player is asked too. */
export function quelmReady(battle: Battle): boolean {
  if (!canAct(battle) || !battle.current?.flags.oneMore) return false
  return everybodyDown(battle)
}

/** The all-out attack, as the current ally's command. */
export function allOut(battle: Battle): boolean {
  const u = battle.current
  if (!u || !quelmReady(battle)) return false
  battle.phase = 'run'
  pileIn(battle, u)
  battle.cleanup()
  battle.endAction()
  followUps(battle)
  battle.gainEnergy(u, TUNING.energyBasic)
  battle.actions++
  finishAllyTurn(battle, u)
  return true
}

effects({
  freeSkill(battle, _f, _src, { actor }) {
    actor.flags.freeSkill = true
    battle.push({ t: 'status', u: actor, text: 'Следующий навык бесплатно', col: '#ffe080' })
  },

  allOut(battle) {
    battle.pendingQuelm = true
  },
})

type Numbers = typeof numbers
declare module '../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../core/content/abilities.ts' {
  interface EffectKinds {
    /** The actor's next skill costs nothing. */
    freeSkill: true
    /** Of a combo attack: the all-out attack follows if every foe is broken. */
    allOut: true
  }
}
declare module '../../battle/hit-options.ts' {
  interface ActionKinds {
    /** The all-out attack. */
    quelm: true
  }
}
declare module '../../battle/fields.ts' {
  interface BattleFields {
    /** All-out attacks so far. */
    quelmN: number
    /** A combo attack has prepared one. */
    pendingQuelm: boolean
  }
}
declare module '../../battle/events.ts' {
  interface BattleEvents {
    /** One more action; `quelm` when every foe is broken. */
    oneMore: { u: BattleUnit; quelm: boolean }
    quelm: { u: BattleUnit; team: BattleUnit[]; foes: BattleUnit[] }
    /** `win` when no foe of the wave is left. */
    quelmEnd: { u: BattleUnit; win: boolean }
  }
}
declare module '../../battle/moments.ts' {
  interface OwnMoments {
    /** Gives one more action to an ally from outside the pack. */
    lendOneMore(): boolean
    /** Added to the damage bonus of the all-out attack. */
    quelmBonus(): number
  }
}
