// The cards that act in a fight.
import type { Battle } from '../../../battle/battle.ts'
import { alive, best } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { yurmPow } from '../battle/damage.ts'
import { infoFields } from '../battle/info.ts'
import { joinFight } from '../battle/join.ts'
import { keep, yurmLastTarget } from '../kits/tools.ts'

type U = BattleUnit

const HAIL = 'Град стрел'
const BLAST = 'Точечный подрыв'
const MODEL = 'Ролевая модель'
const BONDED = 'Сила связи'

/**
 * `more` arrows fly besides one for every star; `hit` is multiplied by the base of the fight.
 */
const ARROWS = { more: 8, hit: 16 }
const PINPOINT = 9999.99
/** A power that makes a fight remarkable. */
const MIGHTY = 5
/**
 * Both are counted once for each point of `bondN`.
 */
const BOND = { dr: 0.03, amp: 0.05 }
const LATE = { t: 100, amp: 0.4 }
const HOPE_AMP = 0.15
const MODEL_POW = 0.7
const ECHO = 0.01
const LUCK = 0.25
/** What the others learn from. */
const LESSONS: readonly string[] = ['basic', 'skill', 'ult', 'enhanced', 'follow']

infoFields(() => ({ top500: false }))

/** Whether the run holds a card. */
function yurmHolds(battle: Battle, id: string): boolean {
  return !!battle.yurm?.strat?.ids.includes(id)
}

/**
 * The hail comes before the blast, so the healthiest foe is chosen among those that outlived the
 * arrows. The first wave is handed on from here, later ones through the `foes` hook. `top500`
 * needs no card, only a `strat` record.
 */
function yurmStratStart(battle: Battle): void {
  const { yurm, yurmInfo: info } = battle
  if (!yurm?.strat || !info) return
  const { bondN } = yurm.strat
  if (bondN && yurmHolds(battle, 'bondPower')) for (const u of battle.allies) keep(u, BONDED, { dr: BOND.dr * bondN })
  info.top500 = info.units.some((u) => yurmPow(battle, u) >= MIGHTY)
  if (yurmHolds(battle, 'arrows'))
    yurmHail(
      battle,
      info.units.reduce((sum, { yurmU }) => sum + (yurmU?.star ?? 1), ARROWS.more),
    )
  yurmStratWave(battle, battle.enemies)
}

/**
 * The first living ally is the source of all the arrows. Each one picks its target anew among the
 * living, and the loop ends early once nobody is left.
 */
function yurmHail(battle: Battle, arrows: number): void {
  const [archer] = battle.livingAllies
  if (!archer) return
  battle.push({ t: 'act', u: archer, name: `${HAIL} × ${arrows}`, kind: 'follow' })
  const raw = battle.yurm!.base * ARROWS.hit
  for (let n = 0; n < arrows && battle.living.length; n++) {
    battle.hit(archer, battle.rng.pick(battle.living), 0, { raw, e: 'wind', label: HAIL })
  }
}

/** Foes have come: the healthiest of them is blown up. */
function yurmStratWave(battle: Battle, foes: readonly U[]): void {
  if (!battle.yurm || !yurmHolds(battle, 'pinpoint')) return
  const target = best(foes.filter(alive), ({ hp }) => hp)
  const [source] = battle.livingAllies
  if (!target || !source) return
  battle.push({ t: 'act', u: source, name: BLAST, kind: 'follow' })
  // A boss loses at most half of its full health, however much it has left; for other foes there
  // is no such limit.
  const most = target.data.boss ? target.maxHp / 2 : Number.POSITIVE_INFINITY
  battle.hit(source, target, 0, { raw: Math.min(most, battle.yurm.base * PINPOINT), e: 'fire', label: BLAST })
}

const isModel = (battle: Battle, { yurmU }: U): boolean => !!yurmU && yurmU.uid === battle.yurm?.strat?.roleTop

joinFight({
  start: yurmStratStart,
  foes: yurmStratWave,

  // The shares are added before they become a factor: bond 0.2 and hope 0.15 give 1.35, where
  // multiplying would give 1.38. Summons of the hero of hope get no share of it.
  amp(battle, { yurmU, summon }) {
    const { strat } = battle.yurm!
    if (!strat) return 1
    let amp = yurmHolds(battle, 'bondPower') ? BOND.amp * strat.bondN : 0
    if (yurmHolds(battle, 'deferred') && battle.yurmInfo!.t >= LATE.t) amp += LATE.amp
    if (strat.hope !== null && yurmU?.uid === strat.hope && !summon) amp += HOPE_AMP
    return 1 + amp
  },

  power: (battle, w) => (isModel(battle, w) ? MODEL_POW : 0),
  luckyDmg: (battle) => (yurmHolds(battle, 'luckSpray') ? LUCK : 0),

  /** The others learn from the model. */
  acted(battle, u, kind) {
    const top = battle.yurm?.strat?.roleTop
    if (!top || !u.yurmU || isModel(battle, u) || battle.over || !LESSONS.includes(kind)) return
    // Taken from the model's damage so far, so echoes grow during the fight. Below 100 damage the
    // echo is less than 1 and is left out.
    const raw = ECHO * (battle.yurmInfo?.dmg[top] ?? 0)
    const target = raw >= 1 && (yurmLastTarget(battle) ?? battle.rng.pick(battle.living))
    if (target) battle.hit(u, target, 0, { raw, label: MODEL })
  },
})

/**
 * Gives the type of the field that `infoFields` sets to false above.
 */
declare module '../battle/info.ts' {
  interface YurmBattleInfo {
    /** Somebody went into the fight with a power of 500% or more. */
    top500: boolean
  }
}
