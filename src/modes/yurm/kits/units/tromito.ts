// Those of Tromito: blipefor, shozhim, klidryfax.
import { alive } from '../../../../battle/stats.ts'
import { bondUnit, wayOf } from '../../battle/units.ts'
import { TUN } from '../../tables/tuning.ts'
import { grand, type Kits, kit, times } from '../kit.ts'
import { yurmCocoon, yurmWait } from '../routines.ts'
import { keep, onField, yurmAct, yurmStrong } from '../tools.ts'

/**
 * Builds the hooks and texts of three units: one delays foes and grows with her attacks, one wraps
 * the team in cocoons, one brings gynoids and arrests the biggest foe. Lasting state sits in the
 * flags of the unit, and limits such as once per action or once per battle are kept by testing a
 * flag and setting it before the effect. Rows like def and flat of shozhim only fill texts here,
 * and the routines get s instead of the numbers.
 */
const EXIT = 'Выход через чёрный ход'
const TREASURE = 'Осмотреть витрины'
const ARREST = 'Вы арестованы'
const GYNOID = 'Гиноид Плабром'

export const tromito: Kits = {
  blipefor: kit(
    { boss: [0.08, 0.1, 0.12], foe: [0.15, 0.18, 0.25], spd: 0.05, turns: 5, critD: 0.2, shine: [3, 4, 5] },
    (v) => ({
      on: {
        hit(battle, u, foe, _o, s) {
          const { flags } = u
          // An attack of many hits steals once, because the first stores actSerial. A dead foe is
          // turned away before that, so a later hit of the same action on a living one can still
          // steal.
          if (flags.yurmPaw === battle.actSerial || !alive(foe)) return
          flags.yurmPaw = battle.actSerial
          // A negative advance pushes the turn of the foe back. At s = 0 a boss loses 0.08 and
          // others 0.15.
          battle.advance(foe, -(foe.data.boss ? v.boss : v.foe)[s])
          flags.yurmTurn = Math.min(v.turns, (flags.yurmTurn ?? 0) + 1)
          flags.yurmShine = Math.min(v.shine[s], (flags.yurmShine ?? 0) + 1)
          // Passes the whole sum so far, not one step: after three attacks 3 * 0.05 = 0.15, and
          // from the fifth on 0.25.
          keep(u, EXIT, { spdP: v.spd * flags.yurmTurn })
          keep(u, TREASURE, { critD: v.critD * flags.yurmShine })
        },
      },
    }),
    (v) => [
      ['Каждой своей атакой крадёт у врага время: его ход дальше на #, у босса на #.', v.foe, v.boss],
      [
        'Украденное не возвращает: скорость +# за атаку, до @ раз, и крит. урон +# за каждую блестяшку, их до @. До конца боя.',
        v.spd,
        v.turns,
        v.critD,
        v.shine,
      ],
    ],
  ),

  shozhim: kit(
    { def: [0.3, 0.45, 0.7], flat: times([200, 280, 400], TUN.flatK), low: 0.3, calls: 1 },
    (v) => ({
      on: {
        start: (battle, u, s) => yurmCocoon(battle, u, s),
        after(battle, u, kind, s) {
          if (kind === 'ult') yurmCocoon(battle, u, s)
        },
      },
      allyHurt(battle, u, s, ally) {
        // Health of exactly 30% is low enough: with 1000 max HP, 300 calls her and 301 does not.
        // An ally who is already dead does not use up the call.
        if (!onField(u) || !alive(ally) || ally.hp > ally.maxHp * v.low || u.flags.yurmCalled) return
        // Set before the cocoons go up, so damage reported meanwhile cannot call her a second
        // time.
        u.flags.yurmCalled = true
        yurmCocoon(battle, u, s)
      },
    }),
    (v) => [
      [
        'В начале боя и после абсолютной техники заворачивает всех в коконы: щит в # своей защиты и ещё @ на 3 хода. Разбитый врагом кокон больно лопается.',
        v.def,
        v.flat,
      ],
      ['Один раз за бой делает это и сама, когда у союзника остаётся не больше # HP. Отстаньте, пожалуйста.', v.low],
    ],
  ),

  klidryfax: kit(
    {
      ...{ count: [2, 3, 6], speed: [2, 2.5, 3], hit: [0.8, 1.1, 5], arrest: grand(1.2), def: [0.3, 0.4, 0.6] },
      ...{ shackled: [0.08, 0.1, 0.3] },
    },
    (v) => ({
      off: {
        start(battle, h, s) {
          // The defaults step in only for undefined; a crit rate of 0 stays 0. The numbers come
          // from base, so the gynoids do not follow bonuses that she gains later.
          const { atk, critR = 0.05, critD = 0.5, spd } = h.base
          for (let i = 0; i < v.count[s]; i++) {
            const g = bondUnit('gynoid', GYNOID, 'quant', spd * v.speed[s])
            g.owner = h
            g.lvl = h.lvl
            Object.assign(g.base, { atk, critR, critD })
            // Staggers the first turns by a fifth of the way: if it is 50, three gynoids start at
            // 50, 60 and 70 and do not all act at once.
            g.av = wayOf(g) * (1 + 0.2 * i)
            battle.summons.push(g)
          }
        },
        act(battle, h, s) {
          const foe = yurmStrong(battle)
          if (!foe) return
          yurmAct(battle, h, ARREST)
          battle.hit(h, foe, v.arrest[s], { e: 'quant', tough: 10, kind: 'skill', label: ARREST })
          // The arrest may have killed the foe, and then there is no one left to hold.
          if (alive(foe)) yurmWait(foe, s)
        },
      },
      // Looks at the foe and not at who strikes, so a shackled one takes the extra damage
      // whichever unit of the squad hits it.
      squadAmp: (_battle, _u, s, _hitter, { flags }) => (flags.yurmShackle ? v.shackled[s] : 0),
    }),
    (v) => [
      [
        'Приводит с собой гиноидов: @. Они ходят сами в @ раза быстрее неё, бьют самого крупного врага на # квантового урона и надевают на него кандалы. Закованному достаётся от всех на # больше.',
        v.count,
        v.speed,
        v.hit,
        v.shackled,
      ],
      ['Сама арестовывает самого крупного врага: урон #, и до конца боя его защита ниже на #.', v.arrest, v.def],
    ],
  ),
}

/**
 * Adds these optional fields to the shared UnitFlags. yurmPaw holds a value of actSerial, while
 * yurmTurn and yurmShine are counts that are multiplied by the table when used.
 */
declare module '../../../../battle/unit.ts' {
  interface UnitFlags {
    /** The last action that has stolen time; how often, and what else came with it. */
    yurmPaw?: number
    yurmTurn?: number
    yurmShine?: number
    /** The guardian was called. */
    yurmCalled?: boolean
  }
}
