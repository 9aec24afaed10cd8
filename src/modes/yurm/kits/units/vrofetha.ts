// Those of Vrofetha and Maiskaizo: tiboth, gamagyn, blainupan, gladryn, zyzeth.

import { detonate } from '../../../../battle/abilities/statuses.ts'
import { alive } from '../../../../battle/stats.ts'
import { beside } from '../../../../battle/trace-tools.ts'
import { cheap, dear, type Kits, kit, times } from '../kit.ts'
import { yurmField, yurmSnow } from '../routines.ts'
import { blast, follow, onField, scatter, sweep, yurmAct, yurmAtk, yurmHitList, yurmLastTarget, yurmStrong } from '../tools.ts'

const KNEE = 'Огонь с колена'
const CANDY = 'Конфета с сюрпризом'
const BILL = 'Окончательный расчёт'
const LOUD = 'На полную громкость'
const ONE = 'Трек первый'
const JOKE = 'Шутка. Смеяться здесь'
const REPORT = 'Годовой отчёт'
const NEXT = 'Следующая'

export const vrofetha: Kits = {
  tiboth: kit(
    { count: [3, 4, 5, 6], hit: 0.5, most: [5, 5, 6, 8], amp: 0.05, ult: [0.12, 0.14, 0.17, 0.2] },
    (v) => ({
      on: {
        after(battle, u, kind, s) {
          if (kind === 'ult') u.flags.yurmSteady = 0
          if (kind !== 'basic') return
          scatter(battle, u, v.count[s], v.hit, { e: 'phys', tough: 3, kind: 'basic', label: KNEE })
          u.flags.yurmSteady = Math.min(v.most[s], (u.flags.yurmSteady ?? 0) + 1)
        },
        amp: (_battle, { flags }, _foe, { kind }, s) => (flags.yurmSteady ?? 0) * (kind === 'ult' ? v.ult[s] : v.amp),
      },
    }),
    (v) => [
      ['После обычной атаки стреляет с колена: случайным врагам @ пуль по # физического урона.', v.count, v.hit],
      [
        'Каждая такая очередь даёт Звезду, до @: урон +#, а урон абсолютной техники +# за Звезду. После неё рыцарь начинает с чистого неба.',
        v.most,
        v.amp,
        v.ult,
      ],
    ],
  ),

  gamagyn: kit(
    { hit: 1.2, beside: 0.6, def: [0.2, 0.25, 0.3, 0.4], all: cheap(0.9), energy: [6, 8, 10, 14] },
    (v) => ({
      off: {
        energy: 50,
        gainAct: 40,
        gainTurn: 4,
        act(battle, h, s) {
          const foe = yurmStrong(battle)
          if (!foe) return
          yurmAct(battle, h, CANDY)
          blast(battle, h, foe, v.hit, v.beside, { e: 'quant', tough: 10, kind: 'skill', label: CANDY }, 5)
          yurmField(battle, h, s)
        },
        ult(battle, h, s) {
          yurmAct(battle, h, BILL, 'ult')
          sweep(battle, h, v.all[s], { e: 'quant', tough: 10, kind: 'ult', label: BILL })
          for (const u of battle.livingAllies) battle.gainEnergy(u, v.energy[s])
        },
      },
    }),
    (v) => [
      [
        'Угощает самого крупного врага: квантовый урон #, соседям #. Затем открывает кейс, и защита всех врагов ниже на # на 3 хода.',
        v.hit,
        v.beside,
        v.def,
      ],
      ['Абсолютная техника рассчитывается со всеми: врагам урон #, союзникам по @ энергии.', v.all, v.energy],
    ],
  ),

  blainupan: kit(
    { chain: [0.5, 0.6, 0.8, 1.2], hit: cheap(0.7) },
    (v) => ({
      on: {
        after(battle, u, kind, s) {
          const foe = (kind === 'basic' || kind === 'enhanced' || kind === 'skill') && yurmLastTarget(battle)
          if (!foe) return
          follow(battle, u, ONE, () => battle.hit(u, foe, v.hit[s], { e: 'elec', tough: 5, kind: 'follow', label: ONE }))
        },
      },
      broke(battle, u, breaker, foe, s) {
        if (!onField(u) || breaker.side !== 'ally' || !alive(foe) || u.flags.yurmChain) return
        const partner = battle.livingAllies.find((ally) => ally !== breaker)
        if (!partner) return
        u.flags.yurmChain = true
        follow(battle, partner, LOUD, () => battle.hit(partner, foe, v.chain[s], { kind: 'follow', tough: 10, label: LOUD }))
      },
    }),
    (v) => [
      ['За каждой обычной атакой и навыком следует первый трек: электрический урон # вне очереди.', v.hit],
      ['Первое за бой пробитие подхватывает другой союзник: урон # его стихии. На полную громкость!', v.chain],
    ],
  ),

  gladryn: kit(
    { hit: [1.4, 1.8, 2.6], beside: times([1.4, 1.8, 2.6], 0.5), dot: 0.6, all: dear(1.3), pop: [1, 1.3, 2.2] },
    (v) => ({
      chaos: true,
      off: {
        energy: 50,
        gainAct: 45,
        gainTurn: 5,
        act(battle, h, s) {
          const foe = yurmStrong(battle)
          if (!foe) return
          yurmAct(battle, h, JOKE)
          blast(battle, h, foe, v.hit[s], v.beside[s], { e: 'elec', tough: 10, kind: 'skill', label: JOKE }, 5)
          if (alive(foe)) battle.addDot(h, foe, 'shock', yurmAtk(h) * v.dot, 2)
        },
        ult(battle, h, s) {
          yurmAct(battle, h, REPORT, 'ult')
          sweep(battle, h, v.all[s], { e: 'elec', tough: 15, kind: 'ult', label: REPORT }, (foe) =>
            detonate(battle, h, foe, v.pop[s]),
          )
        },
      },
    }),
    (v) => [
      [
        'Шутит над самым крупным врагом: электрический урон #, соседям #, и Шок # на 2 хода. Пока Гладрин в отряде, новая аномалия на враге взрывает прежние.',
        v.hit,
        v.beside,
        v.dot,
      ],
      [
        'Абсолютная техника зачитывает годовой отчёт: всем урон #, и периодический урон сразу срабатывает на #. Смеяться необязательно.',
        v.all,
        v.pop,
      ],
    ],
  ),

  zyzeth: kit(
    { beside: times([2, 2.8, 12], 0.25), all: times([3, 4.2, 20], 0.25), snow: times([0.3, 0.4, 0.8], 0.5) },
    (v) => ({
      on: {
        after(battle, u, kind, s) {
          const foe = kind === 'skill' && yurmLastTarget(battle)
          if (foe) {
            for (const other of beside(battle, foe)) {
              battle.hit(u, other, v.beside[s], { tough: 5, kind: 'skill', label: NEXT })
            }
          }
          if (kind === 'ult') sweep(battle, u, v.all[s], { tough: 10, anyTough: true, kind: 'ult', label: NEXT })
          for (const struck of yurmHitList(battle)) if (alive(struck)) yurmSnow(struck, s)
        },
      },
    }),
    (v) => [
      [
        'После навыка принимает и соседей цели: ледяной урон #. После абсолютной техники следующие все: урон #, и стойкость падает у любого.',
        v.beside,
        v.all,
      ],
      ['Каждый, кого Зизет ударила, до конца боя теряет стойкость на # быстрее. Спасибо за терпение.', v.snow],
    ],
  ),
}

declare module '../../../../battle/unit.ts' {
  interface UnitFlags {
    /** Stars of the knight. */
    yurmSteady?: number
    /** The break of this battle was taken up. */
    yurmChain?: boolean
  }
}
