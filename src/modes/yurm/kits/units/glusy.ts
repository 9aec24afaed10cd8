// Those of Glusy: greglair, vaglol, plagyl, drefledux, zhiragan, bigar, quavrol.

import { cleanseFirst, detonate, tryFreeze } from '../../../../battle/abilities/statuses.ts'
import { alive } from '../../../../battle/stats.ts'
import { clamp } from '../../../../core/math.ts'
import { TUN } from '../../tables/tuning.ts'
import { cheap, type Kits, kit, times } from '../kit.ts'
import { yurmBowstring, yurmLuckyGift, yurmQuavrolHeal } from '../routines.ts'
import { blast, give, keep, scatter, yurmAct, yurmAtk, yurmHitList, yurmLastTarget, yurmLowAlly, yurmStrong } from '../tools.ts'

const SLEEVE = 'Фишки в рукаве'
const HOLD = 'Держитесь за мной'
const RED = 'Седьмой раз на красный'
const TRICK = 'Не повторяйте дома'
const HEAT = 'Разогрев публики'
const EIGHTH = 'Восьмой, это для тебя'
const VRAKMOR = 'Вракмор'
const WATER = 'Вода, сон и не спорить'
const RAIN = 'Дождь из тыквы'
const GOURD = 'Профилактика'
const LAST_ONE = 'Этот тоже последний'
const COLLECTION = 'Вся коллекция'
const PRAYER = 'Молитва в дорогу'

export const glusy: Kits = {
  greglair: kit(
    { loan: [1, 1, 2, 2], count: [1, 1, 2, 2], hit: times([1, 1.2, 1.4, 1.6], 1.2) },
    (v) => ({
      on: {
        turn(battle, u, s) {
          const lent = Math.min(v.loan[s], battle.spMax - battle.sp)
          battle.gainSp(lent)
          u.flags.yurmTemp = lent
        },
        after(battle, u, kind, s) {
          if (u.flags.yurmTemp) battle.sp = clamp(battle.sp - u.flags.yurmTemp, 0, battle.spMax)
          u.flags.yurmTemp = 0
          const foe = (kind === 'basic' || kind === 'enhanced') && (yurmLastTarget(battle) ?? yurmStrong(battle))
          if (!foe) return
          for (let n = 0; n < v.count[s] && alive(foe); n++) {
            battle.hit(u, foe, v.hit[s], { e: 'quant', tough: 10, kind: 'follow', label: SLEEVE })
          }
        },
      },
    }),
    (v) => [
      ['В начале хода достаёт из рукава очки навыка: @. После первого же действия прячет обратно, если есть что.', v.loan],
      [
        'За обычной и усиленной атакой следуют ещё фишки: ударов @, квантовый урон # за каждый. Спать, и побыстрее.',
        v.count,
        v.hit,
      ],
    ],
  ),

  vaglol: kit(
    { atk: [0.4, 0.5, 0.7, 1], crit: [0.2, 0.25, 0.3, 0.35], critD: [0.4, 0.5, 0.65, 0.9] },
    (v) => ({
      off: {
        energy: 50,
        gainAct: 40,
        gainTurn: 6,
        act(battle, h, s) {
          yurmAct(battle, h, HOLD)
          yurmBowstring(battle, h, s)
        },
        ult(battle, h, s) {
          yurmAct(battle, h, RED, 'ult')
          for (const u of battle.livingAllies) {
            give(battle, u, `${RED}: крит`, 'critR', v.crit[s], 2, h)
            give(battle, u, `${RED}: крит. урон`, 'critD', v.critD[s], 2, h)
          }
        },
      },
    }),
    (v) => [
      ['Натягивает тетиву для всех: атака союзников +# на 2 хода.', v.atk],
      ['Абсолютная техника проскакивает на красный: шанс крита союзников +#, крит. урон +# на 2 хода.', v.crit, v.critD],
    ],
  ),

  plagyl: kit(
    {
      ...{ hit: [1, 1.25, 1.8, 2.8], burn: [0.4, 0.5, 0.72, 1.12], vuln: 0.07, most: [4, 4, 5, 6] },
      ...{ ult: cheap(1), each: 0.1, pop: [0.9, 1, 1.3, 2] },
    },
    (v) => ({
      off: {
        energy: 50,
        gainAct: 40,
        gainTurn: 3,
        act(battle, h, s) {
          const first = yurmStrong(battle)
          if (!first) return
          yurmAct(battle, h, TRICK)
          const o = { e: 'fire', tough: 10, kind: 'skill', label: TRICK } as const
          for (const foe of blast(battle, h, first, v.hit[s], v.hit[s] * 0.5, o, 5)) {
            if (!alive(foe)) continue
            battle.addDot(h, foe, 'burn', yurmAtk(h) * v.burn[s], 2)
            if (!alive(foe)) continue
            const kiss = Math.min(v.most[s], (foe.flags.yurmKiss ?? 0) + 1)
            foe.flags.yurmKiss = kiss
            keep(foe, HEAT, { vuln: v.vuln * kiss }, true)
          }
        },
        ult(battle, h, s) {
          yurmAct(battle, h, EIGHTH, 'ult')
          for (const foe of battle.living) {
            const m = v.ult[s] * (1 + v.each * (foe.flags.yurmKiss ?? 0))
            battle.hit(h, foe, m, { e: 'fire', tough: 10, kind: 'ult', label: EIGHTH })
            detonate(battle, h, foe, v.pop[s], 'burn')
          }
        },
      },
    }),
    (v) => [
      [
        'Фокус с огнём для самого крупного врага: урон #, соседям половина, всем троим Горение # на 2 хода. Каждый раз они разогреты сильнее: получаемый урон +# до конца боя, до @ раз.',
        v.hit,
        v.burn,
        v.vuln,
        v.most,
      ],
      [
        'Абсолютная техника бьёт всех на #, разогретых на # сильнее за каждый раз, и Горение сразу срабатывает на #.',
        v.ult,
        v.each,
        v.pop,
      ],
    ],
  ),

  drefledux: kit(
    { hits: 7, hit: 2.5, wide: 0.9, from: 3, spent: 3, scales: 5, ashore: 0.2 },
    (v) => ({
      on: {
        amp: () => -v.ashore,
        after(battle, u, kind) {
          const spent = (battle.yurmInfo?.spBefore ?? battle.sp) - battle.sp
          if (kind === 'ult') u.flags.scales = Math.min(v.scales, (u.flags.scales ?? 0) + 1)
          if (kind !== 'enhanced' || spent < v.spent) return
          const foe = yurmLastTarget(battle) ?? yurmStrong(battle)
          for (let n = 0; n < v.hits && battle.living.length; n++) {
            const main = alive(foe) ? foe : battle.rng.pick(battle.living)
            const others = n < v.from ? [] : battle.living.filter((other) => other !== main)
            battle.hit(u, main, v.hit, { e: 'imag', tough: 5, kind: 'enhanced', label: VRAKMOR })
            for (const other of others) battle.hit(u, other, v.wide, { e: 'imag', kind: 'enhanced', label: VRAKMOR })
          }
        },
      },
    }),
    (v) => [
      [
        'Усиленная атака, на которую ушло @ очка навыка, поднимает прилив: @ ударов по # мнимого урона. С четвёртого волна достаёт и остальных врагов, # каждому.',
        v.spent,
        v.hits,
        v.hit,
        v.wide,
      ],
      [
        'Абсолютная техника приносит ещё одну Чешую. С ней их может быть до @. На суше весь его урон ниже на #.',
        v.scales,
        v.ashore,
      ],
    ],
  ),

  zhiragan: kit(
    {
      ...{ hp: [0.08, 0.1, 0.13], flat: times([120, 180, 240], TUN.flatK), all: [0.12, 0.14, 0.18] },
      ...{ allFlat: times([96, 112, 144], TUN.flatK), dmg: [0.2, 0.3, 0.4], back: [0.4, 0.55, 0.8] },
    },
    (v) => ({
      off: {
        energy: 50,
        gainAct: 45,
        gainTurn: 5,
        act(battle, h, s) {
          const u = yurmLowAlly(battle)
          if (!u) return
          yurmAct(battle, h, WATER)
          battle.heal(h, u, (h.base.hp ?? 0) * v.hp[s] + v.flat[s])
          battle.gainSp(1)
        },
        ult(battle, h, s) {
          yurmAct(battle, h, RAIN, 'ult')
          yurmLuckyGift(battle, h, s)
        },
      },
      nearAny(battle, u, s, falling) {
        if (!u.summon || u.flags.yurmGourd) return false
        u.flags.yurmGourd = true
        falling.hp = Math.max(1, Math.round(falling.maxHp * v.back[s]))
        battle.push({ t: 'revive', u: falling, hp: falling.hp, text: GOURD })
        return true
      },
    }),
    (v) => [
      [
        'Прописывает самому раненому воду и сон: # HP Жираган и ещё @. Спорить нельзя, поэтому отряд получает 1 очко навыка. Один раз за бой не даёт союзнику погибнуть, возвращает ему # HP и бережёт отсчёт.',
        v.hp,
        v.flat,
        v.back,
      ],
      [
        'Абсолютная техника проливает дождь из тыквы: всем # HP Жираган и ещё @. Каждый получает от 1 до 3 капель, до 5 вместе: урон +# за каплю на 2 хода.',
        v.all,
        v.allFlat,
        v.dmg,
      ],
    ],
  ),

  bigar: kit(
    { hit: [6, 7.5, 10.8], freeze: 1.2, chance: 0.6, swords: [0.5, 0.65, 0.9] },
    (v) => ({
      off: {
        act(battle, h, s) {
          const foe = yurmStrong(battle)
          if (!foe) return
          yurmAct(battle, h, LAST_ONE)
          battle.hit(h, foe, v.hit[s], { e: 'ice', tough: 15, kind: 'skill', label: COLLECTION })
          tryFreeze(battle, h, foe, v.freeze)
        },
        fieldAfter(battle, h, s) {
          const foe = yurmLastTarget(battle)
          if (foe && battle.rng.chance(v.chance))
            scatter(battle, h, 1, v.swords[s], { e: 'ice', tough: 5, kind: 'follow', label: COLLECTION })
        },
      },
    }),
    (v) => [
      [
        'Обрушивает на самого крупного врага всю коллекцию клинков: ледяной урон # и заморозка с базовым шансом #. Этот клинок точно последний.',
        v.hit,
        v.freeze,
      ],
      ['После атаки союзника с шансом # ещё один меч падает на случайного врага: урон #.', v.chance, v.swords],
    ],
  ),

  quavrol: kit(
    { atk: [0.64, 0.96, 1.28], flat: times([160, 240, 320], TUN.flatK), most: 4, each: 0.08, squad: [0.12, 0.16, 0.25] },
    (v) => ({
      off: {
        act(battle, h, s) {
          const u = yurmLowAlly(battle)
          if (!u) return
          yurmAct(battle, h, PRAYER)
          yurmQuavrolHeal(battle, h, u, s, 1)
          cleanseFirst(battle, u)
          h.flags.yurmAid = Math.min(v.most, (h.flags.yurmAid ?? 0) + 1)
        },
        fieldAfter(battle, h, s, ally) {
          const { yurmAid = 0 } = h.flags
          if (yurmAid && yurmHitList(battle).length) yurmQuavrolHeal(battle, h, ally, s, v.each * yurmAid)
        },
      },
      squad: (_battle, { flags }, s) => v.squad[s] * (flags.yurmAid ?? 0),
    }),
    (v) => [
      ['Молится за самого раненого: лечит на # своей атаки и ещё @ и снимает ослабление.', v.atk, v.flat],
      [
        'С каждой молитвой расцветает Цветок, до @. За каждый урон отряда +#, а союзник, который атакует, лечится на # такой молитвы. Близко не стойте.',
        v.most,
        v.squad,
        v.each,
      ],
    ],
  ),
}

declare module '../../../../battle/unit.ts' {
  interface UnitFlags {
    /** Skill points on loan. */
    yurmTemp?: number
    /** How warm a foe is. */
    yurmKiss?: number
    /** The gourd is empty. */
    yurmGourd?: boolean
    /** Flowers of prayers. */
    yurmAid?: number
  }
}
