// The cards that act in a fight.
import { Battle } from '../../../battle/battle.ts'
import { alive, best } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { extend, wrap } from '../../../core/extend.ts'
import { infoFields } from '../battle/info.ts'
import { keep } from '../kits/tools.ts'

type U = BattleUnit

const HAIL = 'Град стрел'
const BLAST = 'Точечный подрыв'
const MODEL = 'Ролевая модель'
const BONDED = 'Сила связи'

const ARROWS = { more: 8, hit: 16 }
const PINPOINT = 9999.99
/** A power that makes a fight remarkable. */
const MIGHTY = 5
const BOND = { dr: 0.03, amp: 0.05 }
const LATE = { t: 100, amp: 0.4 }
const HOPE_AMP = 0.15
const MODEL_POW = 0.7
const ECHO = 0.01
const LUCK = 0.25
/** What the others learn from. */
const LESSONS: readonly string[] = ['basic', 'skill', 'ult', 'enhanced', 'follow']

infoFields(() => ({ top500: false }))

const strats = extend(Battle, {
  /** Whether the run holds a card. */
  yurmHolds(id: string): boolean {
    return !!this.yurm?.strat?.ids.includes(id)
  },

  yurmStratStart(): void {
    const { yurm, yurmInfo: info } = this
    if (!yurm?.strat || !info) return
    const { bondN } = yurm.strat
    if (bondN && this.yurmHolds('bondPower')) for (const u of this.allies) keep(u, BONDED, { dr: BOND.dr * bondN })
    info.top500 = info.units.some((u) => this.yurmPow(u) >= MIGHTY)
    if (this.yurmHolds('arrows')) this.yurmHail(info.units.reduce((sum, { yurmU }) => sum + (yurmU?.star ?? 1), ARROWS.more))
    this.yurmStratWave(this.enemies)
  },

  yurmHail(arrows: number): void {
    const [archer] = this.livingAllies
    if (!archer) return
    this.push({ t: 'act', u: archer, name: `${HAIL} × ${arrows}`, kind: 'follow' })
    const raw = this.yurm!.base * ARROWS.hit
    for (let n = 0; n < arrows && this.living.length; n++) {
      this.hit(archer, this.rng.pick(this.living), 0, { raw, e: 'wind', label: HAIL })
    }
  },

  /** Foes have come: the healthiest of them is blown up. */
  yurmStratWave(foes: readonly U[]): void {
    if (!this.yurm || !this.yurmHolds('pinpoint')) return
    const target = best(foes.filter(alive), ({ hp }) => hp)
    const [source] = this.livingAllies
    if (!target || !source) return
    this.push({ t: 'act', u: source, name: BLAST, kind: 'follow' })
    const most = target.data.boss ? target.maxHp / 2 : Number.POSITIVE_INFINITY
    this.hit(source, target, 0, { raw: Math.min(most, this.yurm.base * PINPOINT), e: 'fire', label: BLAST })
  },

  /** Added to the damage of a unit, as a share. */
  yurmStratAmp({ yurmU, summon }: U): number {
    const { strat } = this.yurm ?? {}
    if (!strat) return 0
    let amp = this.yurmHolds('bondPower') ? BOND.amp * strat.bondN : 0
    if (this.yurmHolds('deferred') && (this.yurmInfo?.t ?? 0) >= LATE.t) amp += LATE.amp
    if (strat.hope !== null && yurmU?.uid === strat.hope && !summon) amp += HOPE_AMP
    return amp
  },
})

wrap(
  Battle,
  'yurmKitsStart',
  (previous) =>
    function () {
      previous.call(this)
      this.yurmStratStart()
    },
)

wrap(
  Battle,
  'yurmKitsWave',
  (previous) =>
    function (foes) {
      previous.call(this, foes)
      this.yurmStratWave(foes)
    },
)

wrap(
  Battle,
  'yurmKitsAmp',
  (previous) =>
    function (w, tgt, o) {
      return (1 + previous.call(this, w, tgt, o)) * (1 + this.yurmStratAmp(w)) - 1
    },
)

const isModel = (battle: Battle, { yurmU }: U): boolean => !!yurmU && yurmU.uid === battle.yurm?.strat?.roleTop

wrap(
  Battle,
  'yurmKitsPow',
  (previous) =>
    function (w) {
      return previous.call(this, w) + (isModel(this, w) ? MODEL_POW : 0)
    },
)

wrap(
  Battle,
  'yurmKitsLucky',
  (previous) =>
    function (w) {
      const { ch, dmg } = previous.call(this, w)
      return { ch, dmg: dmg + (this.yurmHolds('luckSpray') ? LUCK : 0) }
    },
)

wrap(
  Battle,
  'yurmKitsAfter',
  (previous) =>
    function (u, kind) {
      previous.call(this, u, kind)
      const top = this.yurm?.strat?.roleTop
      if (!top || !u.yurmU || isModel(this, u) || this.over || !LESSONS.includes(kind)) return
      const raw = ECHO * (this.yurmInfo?.dmg[top] ?? 0)
      const target = raw >= 1 && (this.yurmLastTarget() ?? this.rng.pick(this.living))
      if (target) this.hit(u, target, 0, { raw, label: MODEL })
    },
)

type Strats = typeof strats
declare module '../../../battle/battle.ts' {
  interface Battle extends Strats {}
}
declare module '../battle/info.ts' {
  interface YurmBattleInfo {
    /** Somebody went into the fight with a power of 500% or more. */
    top500: boolean
  }
}
