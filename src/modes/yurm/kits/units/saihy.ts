// Those of Saihy: beplar, plugris, tregegli, rise, bredipal, pazhaglyn.
import { alive } from '../../../../battle/stats.ts'
import { ELEMENT_KEYS } from '../../../../core/elements.ts'
import { grand, type Kits, kit } from '../kit.ts'
import { yurmAnalyze, yurmExecute } from '../routines.ts'
import { give, onField, starOf, sweep, weaken, yurmAct, yurmAtk, yurmLastTarget, yurmShear, yurmStrong } from '../tools.ts'

const COUNTER = 'Сайплир, на кассу!'
const DISCOUNTS = 'Ураган скидок'
const SLOW = 'Замедление'
const WELCOME = 'Тёплый приём'
const SPOTLIGHT = 'Ланукс, свет на него!'
const SING = 'Поём все вместе!'
const WARM_UP = 'Разогрев зала'
const STITCH = 'Наживить и пристукнуть'
const KNOCK = 'Стукнуть сбоку'
const CHANNELS = 'Все каналы сразу'

export const saihy: Kits = {
  beplar: kit(
    { hit: 1, slow: 0.1, wind: 0.5, follow: [0.9, 1.15, 1.6, 2.5], most: [2, 2, 3, 3], spd: [1.3, 1.4, 1.5, 1.7] },
    (v) => ({
      off: {
        spd: v.spd,
        act(battle, h) {
          const foe = yurmStrong(battle)
          if (!foe) return
          yurmAct(battle, h, COUNTER)
          battle.hit(h, foe, v.hit, { e: 'wind', tough: 10, kind: 'skill', label: 'Ветер' })
          if (!alive(foe)) return
          weaken(battle, foe, SLOW, 'spdP', -v.slow, 2, h)
          yurmShear(battle, h, foe, v.wind, 2, 1)
        },
      },
      broke(battle, u, breaker, foe, s) {
        const { yurmBikes = 0 } = u.flags
        if (!u.summon || breaker === u || breaker.side !== 'ally' || !alive(foe) || yurmBikes >= v.most[s]) return
        u.flags.yurmBikes = yurmBikes + 1
        const o = { e: 'wind', alwaysCrit: true, kind: 'follow', label: DISCOUNTS } as const
        battle.hit(u, foe, v.follow[s], o)
      },
    }),
    (v) => [
      [
        'Гонит к кассе самого крупного врага: ветряной урон #, скорость ниже на # и Порыв ветра # на 2 хода.',
        v.hit,
        v.slow,
        v.wind,
      ],
      [
        'На велосипеде ходит в @ раза чаще. Когда врага пробивает союзник, прилетает со скидками: критический урон #. Скидок за бой: @.',
        v.spd,
        v.follow,
        v.most,
      ],
    ],
  ),

  plugris: kit(
    { low: [0.15, 0.18, 0.22, 0.3], big: 1 / 3, rush: [0.2, 0.25, 0.3, 0.4] },
    (v) => ({
      on: {
        hit(battle, u, foe, _o, s) {
          const { boss, elite } = foe.data
          yurmExecute(battle, u, foe, v.low[s] * (boss || elite ? v.big : 1))
        },
      },
      kill(battle, u) {
        if (onField(u)) battle.hasten(u, v.rush[starOf(u)])
      },
    }),
    (v) => [
      [
        'Доставляет до двери: враг, у которого после её удара осталось меньше # HP, отправляется в нокаут, один за действие. С элитой и боссами порог втрое ниже.',
        v.low,
      ],
      ['Сразив врага, Плугрис ходит на # раньше. Заказы стынут.', v.rush],
    ],
  ),

  tregegli: kit(
    { heal: [0.1, 0.12, 0.15, 0.2], hit: [1.2, 1.5, 2.1, 3.2], burn: 0.5 },
    (v) => ({
      on: {
        after(battle, u, kind, s) {
          if (kind !== 'ult') return
          for (const ally of battle.livingAllies) battle.heal(u, ally, u.maxHp * v.heal[s])
          sweep(battle, u, v.hit[s], { e: 'fire', tough: 10, kind: 'ult', label: WELCOME }, (foe) =>
            battle.addDot(u, foe, 'burn', yurmAtk(u) * v.burn, 2),
          )
        },
      },
    }),
    (v) => [
      [
        'После абсолютной техники тепло становится всем. Союзники восстанавливают # HP Трегегли, враги получают огненный урон # и Горение # на 2 хода.',
        v.heal,
        v.hit,
        v.burn,
      ],
    ],
  ),

  rise: kit(
    { vuln: [0.15, 0.2, 0.3], crit: 0.1, dmg: [0.2, 0.3, 0.45], spd: 0.1 },
    (v) => ({
      off: {
        energy: 70,
        gainAct: 50,
        gainTurn: 7,
        act(battle, h, s) {
          const foe = yurmStrong(battle)
          if (!foe) return
          yurmAct(battle, h, SPOTLIGHT)
          yurmAnalyze(foe, s)
        },
        ult(battle, h, s) {
          yurmAct(battle, h, SING, 'ult')
          for (const u of battle.livingAllies) {
            give(battle, u, WARM_UP, 'dmgP', v.dmg[s], 2, h)
            give(battle, u, `${WARM_UP}: скорость`, 'spdP', v.spd, 2, h)
          }
        },
      },
    }),
    (v) => [
      [
        'Наводит прожектор на самого крупного врага: до конца боя он получает на # больше урона, шанс крита по нему +#.',
        v.vuln,
        v.crit,
      ],
      ['Абсолютная техника поднимает зал: урон союзников +#, скорость +# на 2 хода. Поём все вместе!', v.dmg, v.spd],
    ],
  ),

  bredipal: kit(
    { count: [1, 2, 3], share: [0.4, 0.55, 0.8], tough: [0.5, 0.6, 0.8] },
    (v) => ({
      on: {
        hit(battle, u, target, o, s, dmg) {
          if (o.echo || !dmg) return
          const others = battle.living.filter((foe) => foe !== target).slice(0, v.count[s])
          const raw = dmg * (o.kind === 'ult' ? 1 : v.share[s])
          const tough = (o.tough ?? 0) * v.tough[s]
          for (const foe of others) battle.hit(u, foe, 0, { raw, tough, echo: true, label: STITCH })
        },
      },
    }),
    (v) => [
      [
        'Сшивает врагов на скорую руку. Каждый удар Бредипал достаётся и другим, им # урона и # урона стойкости, а от абсолютной техники весь урон. Стежков: @.',
        v.share,
        v.tough,
        v.count,
      ],
    ],
  ),

  pazhaglyn: kit(
    { hit: grand(0.9), all: grand(0.7), amp: [0.1, 0.15, 0.5], sp: 1, most: 3 },
    (v) => ({
      on: {
        after(battle, u, kind, s) {
          const foe = yurmLastTarget(battle)
          if (kind === 'skill' && foe) {
            const e = battle.rng.pick(foe.weak.length ? foe.weak : ELEMENT_KEYS)
            battle.hit(u, foe, v.hit[s], { e, tough: 15, kind: 'skill', label: KNOCK })
          } else if (kind === 'ult') {
            for (const other of battle.living) {
              const e = battle.rng.pick(other.weak.length ? other.weak : ELEMENT_KEYS)
              battle.hit(u, other, v.all[s], { e, tough: 15, kind: 'ult', label: CHANNELS })
            }
          }
        },
      },
      squadAmp: (_battle, u, s) => (onField(u) ? v.amp[s] : 0),
      broke(battle, u) {
        const { yurmSignals = 0 } = u.flags
        if (!onField(u) || yurmSignals >= v.most) return
        u.flags.yurmSignals = yurmSignals + 1
        battle.gainSp(v.sp)
      },
    }),
    (v) => [
      [
        'После навыка стучит по цели сбоку, пока не поймает её уязвимость: урон #. После абсолютной техники включает все каналы: каждому врагу по его уязвимости, урон #.',
        v.hit,
        v.all,
      ],
      ['Пока Пажаглин на поле, урон отряда +#. Первые @ пробития приносят по @ очку навыка.', v.amp, v.most, v.sp],
    ],
  ),
}

declare module '../../../../battle/unit.ts' {
  interface UnitFlags {
    /** Answers to breaks so far, and breaks that have paid. */
    yurmBikes?: number
    yurmSignals?: number
  }
}
