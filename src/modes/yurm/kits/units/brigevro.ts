// Those of Brigevro: hook, bloklovar, vaiho, vegyx, bigroth.

import { detonate } from '../../../../battle/abilities/statuses.ts'
import { battleFields } from '../../../../battle/fields.ts'
import { alive } from '../../../../battle/stats.ts'
import { beside } from '../../../../battle/trace-tools.ts'
import { cheap, dear, type Kits, kit, S4, times } from '../kit.ts'
import { follow, give, onField, yurmAtk, yurmLastTarget } from '../tools.ts'

/**
 * Labels in Russian for hits, effects and follow-ups. One label can serve several calls: LAMPS
 * goes to follow, give and hit alike, while Bigroth's answer is announced as GUARDIAN and its hit
 * is labelled HIMSELF.
 */
const BONFIRE = 'Костёр Вуртанов'
const COUNT = 'Считаю до десяти'
const CHECKUP = 'Общий осмотр'
const LAMPS = 'Пять ламп'
const GUARDIAN = 'Он спрашивает, кто там'
const HIMSELF = 'Это Тресодрун сам'
const WAVED = 'Он только помахал'

// Start value of the guard that vegyx raises around her own follow-up. It belongs to the battle
// and not to a unit, unlike the yurmLamps flag.
battleFields(() => ({ yurmVegyxBusy: false }))

/**
 * A kit has three parts: its numbers, the hooks that use them and the texts that quote them. Hooks
 * and texts read the same v, so a changed number reaches both. Where a number is a list, s picks
 * the entry; vegyx has single numbers and ignores s. Hooks inside "on" carry no field check, while
 * hitAny and allyHurt stand outside it and ask onField themselves.
 */
export const brigevro: Kits = {
  hook: kit(
    { fire: cheap(0.5), burn: cheap(0.3), amp: [0.1, 0.13, 0.18, 0.28] },
    (v) => ({
      on: {
        // Works on the neighbours of the last target, not on the target. For kinds other than
        // skill and enhanced, foe is false and the method ends. The hit comes before addDot, so a
        // neighbour that was not burning gives this hit no bonus from amp below.
        after(battle, u, kind, s) {
          const foe = (kind === 'skill' || kind === 'enhanced') && yurmLastTarget(battle)
          if (!foe) return
          for (const other of beside(battle, foe)) {
            battle.hit(u, other, v.fire[s], { e: 'fire', tough: 5, kind: 'skill', label: BONFIRE })
            battle.addDot(u, other, 'burn', yurmAtk(u) * v.burn[s], 2)
          }
        },
        // Looks only for the type of the dot, not for who laid it or how many there are. Two Burns
        // at s = 3 still give 0.28, not 0.56.
        amp: (_battle, _u, { dots }, _o, s) => (dots.some(({ type }) => type === 'burn') ? v.amp[s] : 0),
      },
    }),
    (v) => [
      ['Костёр от навыка перекидывается на соседей цели: огненный урон # и Горение # на 2 хода.', v.fire, v.burn],
      ['Горящим врагам Тодрем наносит на # больше урона. Великий Мрак это одобряет.', v.amp],
    ],
  ),

  bloklovar: kit(
    { hit: times(S4, 0.4), pop: [0.6, 0.75, 1, 1.5], amp: [0.15, 0.2, 0.25, 0.35] },
    (v) => ({
      on: {
        // Adds to the last target only, and what it adds depends on the kind: an enhanced attack
        // gets one more hit, an Ultimate sets off the Bleed that is already there. Other kinds
        // pass through without effect.
        after(battle, u, kind, s) {
          const foe = yurmLastTarget(battle)
          if (!foe) return
          if (kind === 'enhanced') battle.hit(u, foe, v.hit[s], { e: 'phys', tough: 10, kind: 'enhanced', label: COUNT })
          else if (kind === 'ult') detonate(battle, u, foe, v.pop[s], 'bleed')
        },
        amp: (_battle, _u, { dots }, _o, s) => (dots.some(({ type }) => type === 'bleed') ? v.amp[s] : 0),
      },
    }),
    (v) => [
      [
        'Серия ударов кончается ещё одним: физический урон #. После абсолютной техники Кровотечение цели сразу срабатывает на #.',
        v.hit,
        v.pop,
      ],
      ['Врагов с Кровотечением бьёт на # сильнее: лежачих Блокловар уважает, остальных считает.', v.amp],
    ],
  ),

  vaiho: kit(
    { more: [0.15, 0.2, 0.3], heal: [0.05, 0.065, 0.09], dmg: [0.2, 0.28, 0.4] },
    (v) => ({
      on: {
        fx: { healBonus: (_battle, _u, s) => v.more[s] },
        // The heal is a share of her own max HP, whoever receives it: with 4000 max HP and s = 1
        // it is 4000 * 0.065 = 260 for each ally. The bonus v.more is passed on through fx above,
        // so multiplying it in here would count it twice.
        after(battle, u, kind, s) {
          if (kind !== 'skill' && kind !== 'ult') return
          for (const ally of battle.livingAllies) {
            battle.heal(u, ally, u.maxHp * v.heal[s])
            give(battle, ally, CHECKUP, 'dmgP', v.dmg[s], 2, u)
          }
        },
      },
    }),
    (v) => [
      [
        'Лечит на # сильнее. После навыка и абсолютной техники принимает всех без очереди: союзники восстанавливают # её HP и признаны здоровыми, урон +# на 2 хода.',
        v.more,
        v.heal,
        v.dmg,
      ],
    ],
  ),

  vegyx: kit(
    { hit: 3.6, spd: 0.25, low: 0.7, quiet: 0.4 },
    (v) => ({
      on: { amp: () => -v.quiet },
      // Reacts to the hits of others; her own are turned away by hitter === u. The limit is one
      // lamp for each value of battle.round, kept on the unit.
      hitAny(battle, u, _s, hitter, foe) {
        if (!onField(u) || hitter === u || battle.yurmVegyxBusy || u.flags.yurmLamps === battle.round) return
        // The threshold is inclusive: with 1000 max HP an enemy at 700 qualifies and one at 701
        // does not. An enemy that the ally's hit has just killed is passed over and does not use
        // up the lamp.
        if (!alive(foe) || foe.hp > foe.maxHp * v.low) return
        // Both marks are set before follow, because the lamp is a hit too and could bring hitAny
        // up again. Set afterwards, they would come too late to stop a second lamp inside the
        // first.
        u.flags.yurmLamps = battle.round
        battle.yurmVegyxBusy = true
        follow(battle, u, LAMPS, () => {
          give(battle, u, LAMPS, 'spdP', v.spd, 3, u)
          battle.hit(u, foe, v.hit, { e: 'quant', tough: 15, kind: 'skill', label: LAMPS })
        })
        battle.yurmVegyxBusy = false
      },
    }),
    (v) => [
      [
        'Следит за чужими целями. Когда союзник бьёт врага, у которого осталось не больше # HP, Вегикс гасит лампу: квантовый урон #, скорость +# на 3 хода. Не чаще раза за каждый ход любого участника боя.',
        v.low,
        v.hit,
        v.spd,
      ],
      ['Чтобы никого не разбудить, весь её урон ниже на #. Тихо.', v.quiet],
    ],
  ),

  bigroth: kit(
    { most: [1, 2, 3], hit: [1.6, 2.2, 3.5], rage: 1.6, angry: 2, all: dear(0.8), wave: dear(2), amp: [0.2, 0.3, 0.5] },
    (v) => ({
      on: {
        // An Ultimate only loads the stronger answers. The Skill strikes all living enemies and
        // settles the marks that allyHurt has left.
        after(battle, u, kind, s) {
          // Sets the number and does not add to it: an Ultimate used with one strong answer left
          // gives 2, not 3.
          if (kind === 'ult') u.flags.yurmRage = v.angry
          if (kind !== 'skill') return
          for (const foe of battle.living) {
            // The mark is read first and cleared next, and only then comes the hit. Cleared
            // earlier, it would lose the wave; cleared after the hit, it would still be there for
            // squadAmp, and the same mark would pay twice.
            const m = v.all[s] + (foe.flags.yurmMarkC ? v.wave[s] : 0)
            foe.flags.yurmMarkC = false
            battle.hit(u, foe, m, { e: 'phys', tough: 10, kind: 'skill', label: WAVED })
          }
        },
      },
      // Depends on the mark of the target alone and ignores the hitter, so the whole squad profits
      // until the Skill clears the mark.
      squadAmp: (_battle, _u, s, _hitter, { flags }) => (flags.yurmMarkC ? v.amp[s] : 0),
      // Answers an attacker who is still alive, up to v.most[s] times. The counter only goes up
      // here and does not restart with a new turn: at s = 1 the third blow gets no answer. A
      // refused answer leaves no mark and costs no strong charge.
      allyHurt(battle, u, s, _ally, foe) {
        const { yurmTresodrun = 0, yurmRage = 0 } = u.flags
        if (!onField(u) || !alive(foe) || yurmTresodrun >= v.most[s]) return
        u.flags.yurmTresodrun = yurmTresodrun + 1
        // Marked before the answer is dealt, so squadAmp can already count for the answer itself.
        foe.flags.yurmMarkC = true
        if (yurmRage) u.flags.yurmRage = yurmRage - 1
        // yurmRage still holds the value from before the charge was taken, so the last charge
        // counts as well: with 1 left the flag drops to 0, yet at s = 2 the answer is 3.5 * 1.6 =
        // 5.6.
        const m = v.hit[s] * (yurmRage ? v.rage : 1)
        follow(battle, u, GUARDIAN, () => battle.hit(u, foe, m, { e: 'phys', tough: 10, kind: 'follow', label: HIMSELF }))
      },
    }),
    (v) => [
      [
        'Кто ударит любого союзника, тому отвечает Тресодрун: физический урон #. За бой ответов @, и 2 следующих после абсолютной техники в @ раза сильнее.',
        v.hit,
        v.most,
        v.rage,
      ],
      [
        'Получивший ответ запомнен, и все бьют его на # сильнее. После навыка Бигрот каждому врагу достаётся ещё #, а запомненному сверх того #, и счёт закрыт. Он только помахал.',
        v.amp,
        v.all,
        v.wave,
      ],
    ],
  ),
}

/**
 * Merges these flags into the shared UnitFlags. They are optional, so a fresh unit has none of
 * them, and the hooks read a missing counter as 0 and a missing mark as not set.
 */
declare module '../../../../battle/unit.ts' {
  interface UnitFlags {
    /** Round in which the last lamp went out. */
    yurmLamps?: number
    /** Answers so far, and those that are still angry. */
    yurmTresodrun?: number
    yurmRage?: number
    /** The foe was answered. */
    yurmMarkC?: boolean
  }
}
/**
 * Not optional, unlike the unit flags: a battle is expected to have it from the start, which the
 * battleFields call above provides for.
 */
declare module '../../../../battle/fields.ts' {
  interface BattleFields {
    /** A lamp is going out. */
    yurmVegyxBusy: boolean
  }
}
