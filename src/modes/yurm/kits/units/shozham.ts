// Those of Shozham: flyhusi, skazhegy, skofyblak.
import type { Battle } from '../../../../battle/battle.ts'
import { alive } from '../../../../battle/stats.ts'
import type { BattleUnit } from '../../../../battle/unit.ts'
import { yurmHurt } from '../../bonds/acts.ts'
import { cheap, dear, type Kits, kit, times } from '../kit.ts'
import { yurmFatalBug, yurmFlyhusi, yurmHack, yurmImplantPass } from '../routines.ts'
import { BUG } from '../titles.ts'
import { blast, bleed, embody, follow, sweep, weaken, yurmAct, yurmAtk, yurmLastTarget, yurmStrong } from '../tools.ts'

/**
 * Builds the hooks and texts of three units who act from off the field: one echoes the basic
 * attacks of allies, one pays health until a verdict falls, one plants weaknesses and bugs. What
 * must last between hooks is kept in the flags of the unit, declared at the end. The hooks that
 * strike look for a living foe first and change nothing when there is none. Tables by s have four
 * entries for flyhusi and three for the other two; an index past the end would turn the damage
 * into NaN.
 */
const SLOWER = 'Ещё медленнее'
const PIZZICATO = 'Пиццикато'
const SWORDS = 'Поле мечей'
const VERDICT = 'Приговор самому себе'
const EDIT = 'Внести правку'

export const shozham: Kits = {
  flyhusi: kit(
    {
      ...{ hit: 1.6, beside: 0.6, pop: [0.9, 1.2, 1.5, 1.8], near: [0.6, 0.8, 1, 1.2], item: [0.3, 0.4, 0.5, 0.6] },
      ...{ echo: cheap(0.6), dot: cheap(0.4) },
    },
    (v) => ({
      off: {
        act(battle, h, s) {
          const foe = yurmStrong(battle)
          if (!foe) return
          // Frees the echo for the stretch up to her next turn. It sits behind the check for a
          // foe, so a turn without one leaves the flag as it was.
          h.flags.yurmEcho = false
          yurmAct(battle, h, SLOWER)
          blast(battle, h, foe, v.hit, v.beside, { e: 'elec', tough: 10, kind: 'skill', label: SLOWER }, 5)
          // Runs after the blast with the same foe, so the hit itself comes before the periodic
          // damage is set off.
          yurmFlyhusi(battle, h, foe, s)
        },
        fieldAfter(battle, h, s, _ally, kind) {
          const foe = (kind === 'basic' || kind === 'enhanced') && yurmLastTarget(battle)
          // A basic attack that left no target on record ends here as well, and does not use up
          // the echo.
          if (!foe || h.flags.yurmEcho) return
          // Raised before the follow-up is handed over, so a second basic attack cannot start
          // another one, whether the first has been played yet or not.
          h.flags.yurmEcho = true
          follow(battle, h, PIZZICATO, () => {
            battle.hit(h, foe, v.echo[s], { e: 'elec', tough: 5, kind: 'follow', label: PIZZICATO })
            // The hit just above may have killed the foe, and a corpse gets no Shock. Its strength
            // is taken from her attack at this moment.
            if (alive(foe)) battle.addDot(h, foe, 'shock', yurmAtk(h) * v.dot[s], 3)
          })
        },
      },
    }),
    (v) => [
      [
        'Играет всё медленнее: электрический урон # самому крупному врагу, соседям #. Периодический урон на них сразу срабатывает: на цели на #, рядом на #. Каждый предмет Флихуси усиливает это на #.',
        v.hit,
        v.beside,
        v.pop,
        v.near,
        v.item,
      ],
      ['Раз между своими ходами подхватывает обычную атаку союзника: урон # и Шок # на 3 хода.', v.echo, v.dot],
    ],
  ),

  skazhegy: kit(
    { cost: 0.15, full: 5, all: [1.8, 2.25, 3.24], own: 0.1, friend: 0.05, hit: dear(1.5) },
    (v) => {
      /** Pays with health for something, and for the last of several pains the foes answer. */
      const suffer = (battle: Battle, u: BattleUnit, s: number, cost: number): void => {
        const { flags } = u
        // bleed takes the health and returns the loss, which is passed on so that whatever answers
        // lost health hears of this payment too.
        yurmHurt(battle, { u, lost: bleed(u, cost) })
        flags.yurmPidrazem = (flags.yurmPidrazem ?? 0) + 1
        // Pains of any size count alike. If the fifth comes with no foe alive, the count is kept
        // and not reset, so the next pain, the sixth, brings the verdict once there is someone to
        // judge.
        if (flags.yurmPidrazem < v.full || !battle.living.length) return
        // Cleared before the verdict starts, so a pain that comes during it already belongs to the
        // next five.
        flags.yurmPidrazem = 0
        follow(battle, u, `${u.name}: ${VERDICT}`, () =>
          sweep(battle, u, v.all[s], { stat: 'hp', e: 'wind', tough: 10, kind: 'follow', label: VERDICT }),
        )
        u.hp = u.maxHp
      }
      return {
        off: {
          start: (_battle, h) => embody(h, 1),
          act(battle, h, s) {
            const foe = yurmStrong(battle)
            if (!foe) return
            yurmAct(battle, h, SWORDS)
            battle.hit(h, foe, v.hit[s], { stat: 'hp', e: 'wind', tough: 10, kind: 'skill', label: SWORDS })
            // Paid after the blow, so when this is the fifth pain the verdict comes behind the
            // strike. A turn without a foe costs nothing.
            suffer(battle, h, s, v.own)
          },
          fieldAfter(battle, h, s, _ally, kind) {
            if (kind === 'skill') suffer(battle, h, s, v.friend)
          },
        },
        allyHurt(battle, u, s) {
          // Several blows between two actions hurt him once: the first stores actSerial, and the
          // rest find the same number and stop. A summon never pays, and nothing is paid after the
          // battle is over.
          if (!u.summon || u.flags.yurmPain === battle.actSerial || battle.over) return
          u.flags.yurmPain = battle.actSerial
          suffer(battle, u, s, v.cost)
        },
      }
    },
    (v) => [
      [
        'Платит за всех. Свой ход стоит ему # HP, и самый крупный враг получает ветряной урон в # макс. HP. Каждый навык союзника забирает у Скажеги ещё #, а первая атака врагов после любого действия отряда #.',
        v.own,
        v.hit,
        v.friend,
        v.cost,
      ],
      ['На @-й такой боли выносит приговор: всем врагам урон в # макс. HP, и здоровье снова полное.', v.full, v.all],
    ],
  ),

  skofyblak: kit(
    {
      ...{ hack: times([4.8, 6, 8.64], 0.5), e: 0.2, res: [0.13, 0.18, 0.3] },
      ...{ atk: [0.1, 0.12, 0.15], def: [0.08, 0.1, 0.12], spd: [0.06, 0.07, 0.08], fatal: [0.03, 0.06, 0.09] },
    },
    (v) => ({
      off: {
        act(battle, h, s) {
          yurmAct(battle, h, EDIT)
          yurmHack(battle, h, s, v.hack[s])
          // Read after the hack, which may have killed some or all of the foes. A bug has to go to
          // one that is still standing.
          const { living } = battle
          if (!living.length) return
          const foe = battle.rng.pick(living)
          // The signs differ on purpose: atkP and spdP are bonuses, so a loss is negative, while
          // defDown already measures a loss and stays positive. The const assertion keeps the stat
          // names as literal types instead of plain strings.
          const bugs = [
            ['атака', 'atkP', -v.atk[s]],
            ['защита', 'defDown', v.def[s]],
            ['скорость', 'spdP', -v.spd[s]],
          ] as const
          const [what, stat, value] = battle.rng.pick(bugs)
          weaken(battle, foe, `${BUG}: ${what}`, stat, value, 3, h)
          // Called for whichever foe was drawn, on every such turn. The hook itself keeps no count
          // of bugs.
          yurmFatalBug(battle, foe, s)
        },
      },
      killAny: (battle, u, _s, foe) => alive(u) && yurmImplantPass(battle, foe),
    }),
    (v) => [
      [
        'Вписывает всем врагам уязвимость к стихии первого героя на поле и бьёт их квантовым уроном #. Сопротивление этой стихии ниже на #, и ещё любой на #.',
        v.hack,
        v.e,
        v.res,
      ],
      [
        'В случайного врага попадает баг: атака −#, защита −# или скорость −#. Первый же баг фатальный: получаемый урон +# до конца боя. Уязвимость сражённого переезжает к другому.',
        v.atk,
        v.def,
        v.spd,
        v.fatal,
      ],
    ],
  ),
}

/**
 * Merges these fields into the shared UnitFlags. They are optional, so a unit that never set one
 * reads undefined, which is why the counter is read with ?? 0.
 */
declare module '../../../../battle/unit.ts' {
  interface UnitFlags {
    /** The basic attack of an ally was taken up since the last turn. */
    yurmEcho?: boolean
    /** Pains borne, and the action after which the foes last brought one. */
    yurmPidrazem?: number
    /**
     * Holds a value of actSerial to compare with, not a count.
     */
    yurmPain?: number
  }
}
