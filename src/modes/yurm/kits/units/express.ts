// Those of the Vuplim express: dashas, veklaith, quainyk, grobrax, lablun.
import { battleFields } from '../../../../battle/fields.ts'
import { alive, slowed } from '../../../../battle/stats.ts'
import { TUN } from '../../tables/tuning.ts'
import { cheap, type Kits, kit, times } from '../kit.ts'
import { yurmInevitable } from '../routines.ts'
import {
  blast,
  follow,
  give,
  keep,
  onField,
  scatter,
  shieldAll,
  sweep,
  weaken,
  yurmAct,
  yurmDef,
  yurmLastTarget,
  yurmLowAlly,
  yurmStrong,
} from '../tools.ts'

/**
 * Labels in Russian for actions, hits and effects. FLASH names a follow-up, its hit and the
 * weakness it leaves, so a change here shows in all three.
 */
const FLASH = 'Вспышка'
const CLOSE_UP = 'Крупный план'
const DRAUGHT = 'Сквозной ветер'
const CLOSED = 'Опись закрыта'
const ROAST = 'Тройной обжиг'
const ORBIT = 'Орбитальный эспрессо'
const WALL = 'Стена магмы'
const LANCE = 'Горячее копьё'
const HOT = 'Весь сад к вашим ногам'
const STILL = 'Стоп-кадр'
const BOARD = 'Раскадровка'
const FINALE = 'Конец серии'

/** A flash answers so many blows between two turns. */
const FLASHES = 2
const SLOW = 'Замедление'

// Start value of the guard that keeps Lablun's sketches from setting off further sketches.
battleFields(() => ({ yurmLablunBusy: false }))

/**
 * Kits that may work on the field, off it, or both. Hooks under "on" and "off" are grouped by that
 * state; those outside the groups, such as allyHurt, broke and killAny, check it themselves with
 * onField(u) or u.summon. Off the field the unit acts through act, and its counters live in flags
 * on the unit, so they carry over from one action to the next.
 */
export const express: Kits = {
  dashas: kit(
    {
      def: [0.81, 1.21, 1.62, 2.02],
      flat: times([430, 650, 860, 1080], TUN.flatK),
      beside: 0.6,
      flash: cheap(0.8),
      lit: [0.12, 0.15, 0.2, 0.3],
      pose: [0.15, 0.2, 0.27, 0.4],
    },
    (v) => ({
      off: {
        // The neighbours' shield is a share of the finished one, flat part included. With 1000
        // DEF, s = 0 and a flat part of 400, the ally gets 1000 * 0.81 + 400 = 1210 and the
        // neighbours 1210 * 0.6 = 726.
        act(battle, h, s) {
          const ally = yurmLowAlly(battle)
          if (!ally) return
          yurmAct(battle, h, CLOSE_UP)
          const shield = yurmDef(h) * v.def[s] + v.flat[s]
          battle.giveShield(ally, shield, 3)
          for (const other of battle.adjacent(battle.livingAllies, ally)) battle.giveShield(other, shield * v.beside, 3)
          // Draws attention only to an ally with at least 30% HP, so that enemies are not steered
          // towards someone about to fall. With 1000 max HP, 300 is enough and 299 is not.
          if (ally.hp >= ally.maxHp * 0.3) give(battle, ally, CLOSE_UP, 'aggro', 1, 1, h)
          // Opens the next two flashes. Without an ally to shield the method has already returned,
          // and the old count stays.
          h.flags.yurmFlash = 0
        },
      },
      // Any shield on the hitter counts, whoever gave it, and its size does not matter.
      squadAmp: (_battle, u, s, { shield }) => (u.summon && shield > 0 ? v.pose[s] : 0),
      // The count goes up before the flash is dealt, so blows that come in meanwhile see it. The
      // hit precedes weaken, so a flash does not profit from the vulnerability it leaves; later
      // hits do.
      allyHurt(battle, u, s, _ally, foe) {
        const { yurmFlash = 0 } = u.flags
        if (!u.summon || !alive(foe) || yurmFlash >= FLASHES) return
        u.flags.yurmFlash = yurmFlash + 1
        follow(battle, u, FLASH, () => {
          battle.hit(u, foe, v.flash[s], { e: 'ice', kind: 'follow', label: FLASH })
          weaken(battle, foe, FLASH, 'vuln', v.lit[s], 2, u)
        })
      },
    }),
    (v) => [
      [
        'Берёт в кадр самого раненого союзника: щит в # своей защиты и ещё @ на 3 хода, соседям # от этого. Если раненый ещё держится, враги смотрят на него. Под щитом все позируют увереннее: урон +#.',
        v.def,
        v.flat,
        v.beside,
        v.pose,
      ],
      [
        'На удары по союзникам отвечает вспышкой: ледяной урон #, и засвеченный 2 хода получает на # больше урона. Не чаще @ раз между своими ходами.',
        v.flash,
        v.lit,
        FLASHES,
      ],
    ],
  ),

  veklaith: kit(
    { count: [1, 1, 2, 3], blow: [1, 1.25, 1.5, 2], slow: 0.12, ult: [1.2, 1.5, 2, 3], amp: [0.1, 0.13, 0.18, 0.28] },
    (v) => ({
      on: {
        // The Skill prepares what the Ultimate needs: it slows the target last, and the extra hit
        // of the Ultimate comes only if the target is slowed at that moment.
        after(battle, u, kind, s) {
          const foe = yurmLastTarget(battle)
          if (!foe) return
          if (kind === 'skill') {
            // Checked before each blow: at s = 3, if the second of three blows kills, the third is
            // not dealt.
            for (let n = 0; n < v.count[s] && alive(foe); n++) {
              battle.hit(u, foe, v.blow[s], { e: 'wind', tough: 5, kind: 'skill', label: DRAUGHT })
            }
            // Slows after the blows, so they get the bonus from amp only if the target was slow
            // already. The sign is turned here, since v.slow is kept positive for the text.
            if (alive(foe)) weaken(battle, foe, SLOW, 'spdP', -v.slow, 2, u)
          } else if (kind === 'ult' && slowed(foe)) {
            battle.hit(u, foe, v.ult[s], { e: 'wind', kind: 'ult', label: CLOSED })
          }
        },
        // All or nothing: a deeper slow gives no more than a slight one.
        amp: (_battle, _u, foe, _o, s) => (slowed(foe) ? v.amp[s] : 0),
      },
    }),
    (v) => [
      [
        'После навыка бьёт ту же цель ещё: ударов @, ветряной урон # за каждый. Затем цель медленнее на # 2 хода.',
        v.count,
        v.blow,
        v.slow,
      ],
      [
        'Медленным от Веклайт достаётся больше: урон +#, а после абсолютной техники следует удар на #. Опоздавших он не ждёт.',
        v.amp,
        v.ult,
      ],
    ],
  ),

  quainyk: kit(
    { hit: [3.2, 4, 5.76], beside: [1.6, 2, 2.88], all: [2, 2.5, 3.6], vuln: [0.1, 0.15, 0.2], full: 3 },
    (v) => ({
      off: {
        // With one charge from the start, the first espresso needs two breaks; later ones need
        // three, since fieldAfter empties the count to 0.
        start(_battle, h) {
          h.flags.yurmVic = 1
        },
        act(battle, h, s) {
          const foe = yurmStrong(battle)
          if (!foe) return
          yurmAct(battle, h, ROAST)
          // Kept in a variable, the object would have its e and kind widened to string; "as const"
          // holds them to the literal values.
          const o = { e: 'fire', tough: 15, anyTough: true, kind: 'skill', label: ROAST } as const
          blast(battle, h, foe, v.hit[s], v.beside[s], o, 10)
        },
        // Waits for an ally's action instead of firing in the middle of a break. With no living
        // enemies it returns before the reset, and the charges are kept.
        fieldAfter(battle, h, s) {
          if ((h.flags.yurmVic ?? 0) < v.full || !battle.living.length) return
          // Emptied before the sweep, so breaks that the sweep itself causes count towards the
          // next cup. A reset afterwards would wipe them out.
          h.flags.yurmVic = 0
          follow(battle, h, `${h.name}: ${ORBIT}`, () =>
            sweep(battle, h, v.all[s], { e: 'fire', tough: 10, kind: 'follow', label: ORBIT }, (foe) =>
              weaken(battle, foe, ORBIT, 'vuln', v.vuln[s], 2, h),
            ),
          )
        },
      },
      // Takes breaks by anyone, as the breaker is not looked at, but only while the unit is off
      // the field. The count stops at 3: two more breaks on top of 2 still leave 3, and the
      // surplus is lost.
      broke(_battle, u) {
        if (u.summon) u.flags.yurmVic = Math.min(v.full, (u.flags.yurmVic ?? 0) + 1)
      },
    }),
    (v) => [
      [
        'Обжигает самого крупного врага: огненный урон #, соседям #. Стойкость снижает любую, уязвимость не нужна.',
        v.hit,
        v.beside,
      ],
      [
        'Каждое пробитие даёт заряд, один есть с начала боя. С 3 зарядами после действия союзника на всех врагов падает эспрессо: урон #, и 2 хода они получают на # больше урона.',
        v.all,
        v.vuln,
      ],
    ],
  ),

  grobrax: kit(
    {
      ...{ def: [0.4, 0.6, 0.9], flat: times([120, 180, 280], TUN.flatK), magma: [3, 4, 6], full: 4 },
      ...{ atk: 0.2, most: [2, 3, 5], cargo: [0.3, 0.45, 0.7] },
    },
    (v) => ({
      off: {
        // Each wall shields first and then adds a portion of magma. The store runs from 0 to 3,
        // while the local count runs from 1 to 4 and decides the spill.
        act(battle, h, s) {
          yurmAct(battle, h, WALL)
          shieldAll(battle, h, yurmDef(h) * v.def[s] + v.flat[s], 2)
          const magma = (h.flags.yurmMagma ?? 0) + 1
          // The remainder empties the store on the fourth portion: 3 stored makes magma 4, 4 % 4
          // leaves 0, and the text and the test below still see 4. It happens before a target is
          // sought, so the portion is spent even if none is found.
          h.flags.yurmMagma = magma % v.full
          // The "/4" is written out, so it has to change along with v.full.
          battle.push({ t: 'status', u: h, text: `Магма ${magma}/4`, col: '#ff9a5a' })
          const foe = magma >= v.full && yurmStrong(battle)
          if (!foe) return
          // Has the damage reckon with DEF, as the text promises. The blast then gives target and
          // neighbours the same multiplier.
          const o = { stat: 'def', e: 'fire', tough: 15, kind: 'follow', label: LANCE } as const
          blast(battle, h, foe, v.magma[s], v.magma[s], o, 15)
        },
      },
      on: {
        after(battle, u, kind, s) {
          if (kind === 'ult') shieldAll(battle, u, yurmDef(u) * v.cargo[s], 2)
        },
      },
      // Counts only breaks made by this unit on the field, and hands keep the total, not the step.
      // At s = 1 the third break gives 0.2 * 3 = 0.6 ATK, and a fourth changes nothing.
      broke(_battle, u, breaker, _foe, s) {
        if (!onField(u) || breaker !== u) return
        const know = Math.min(v.most[s], (u.flags.yurmKnow ?? 0) + 1)
        u.flags.yurmKnow = know
        keep(u, HOT, { atkP: v.atk * know })
      },
      // Stops one short of full, since only act spills the magma. However many enemies fall, the
      // next wall is what brings the fourth portion.
      killAny(_battle, u) {
        if (u.summon) u.flags.yurmMagma = Math.min(v.full - 1, (u.flags.yurmMagma ?? 0) + 1)
      },
    }),
    (v) => [
      [
        'На поле с каждым своим пробитием бьёт сильнее: атака +# до конца боя, не больше @ раз. После абсолютной техники все союзники получают щит в # защиты героя.',
        v.atk,
        v.most,
        v.cargo,
      ],
      [
        'Вне поля строит стену: всем щит в # защиты и ещё @ на 2 хода. Стены и сражённые враги копят магму, и стена с @-й порцией проливает её на самого крупного врага и его соседей: огненный урон в # защиты.',
        v.def,
        v.flat,
        v.full,
        v.magma,
      ],
    ],
  ),

  lablun: kit(
    {
      ...{
        skill: times([2.4, 3, 12], 0.25),
        count: 4,
        ult: times([5, 6.25, 25], 0.3),
        add: [20, 20, 100],
        most: [100, 100, 999],
      },
      ...{ debuff: times([1.5, 1.87, 7.5], 0.3), vuln: [0.08, 0.12, 0.16] },
    },
    (v) => ({
      on: {
        // Without yurmInfo nothing below runs, the Skill's hits included, because the countdown
        // and the sum already added are kept there.
        after(battle, u, kind, s) {
          const info = battle.yurmInfo
          if (!info) return
          if (kind === 'skill') {
            // Counted before the first hit, so enemies that fall during the scatter do not shorten
            // it. Two marked enemies make 4 + 2 = 6 hits.
            const ending = battle.living.filter(({ flags }) => flags.yurmInev).length
            scatter(battle, u, v.count + ending, v.skill[s], { e: 'imag', tough: 5, kind: 'skill', label: BOARD })
          }
          if (kind !== 'ult') return
          for (const foe of battle.living) {
            battle.hit(u, foe, v.ult[s], { e: 'imag', tough: 15, kind: 'ult', label: FINALE })
            // Three steps after the hit, so they cannot raise the hit that comes with them.
            for (let n = 0; n < 3; n++) yurmInevitable(foe, s)
          }
          // Cut to what is left of the limit. At s = 0 five Ultimates add 20 each and the sixth
          // adds nothing; at s = 2 nine add 900 and the tenth only 99.
          const add = Math.min(v.add[s], v.most[s] - info.lablunAdd)
          // A null means there is no countdown to extend. Returning here also leaves lablunAdd as
          // it was, so the allowance is not used up.
          if (info.left === null || add <= 0) return
          info.left += add
          info.lablunAdd += add
          battle.push({ t: 'status', u, text: `Отсчёт +${add}`, col: '#c8a8ff' })
        },
      },
      // Reacts to debuffs laid by the ally side on a living enemy; one without a source is
      // skipped. The hit comes first and the step after it.
      debuff(battle, u, src, foe, s) {
        if (!onField(u) || src?.side !== 'ally' || !alive(foe) || battle.yurmLablunBusy) return
        // Both the hit and the step, which slows the enemy, can lay debuffs of their own. Without
        // the guard these would call for a sketch again, and so on without end. While it is up, no
        // debuff in the battle is sketched.
        battle.yurmLablunBusy = true
        battle.hit(u, foe, v.debuff[s], { e: 'imag', kind: 'follow', label: STILL })
        yurmInevitable(foe, s)
        battle.yurmLablunBusy = false
      },
    }),
    (v) => [
      [
        'Любое ослабление, которое отряд накладывает на врага, Лаблун зарисовывает: мнимый урон # и шаг к финалу. До 5 шагов, каждый замедляет врага и повышает получаемый им урон на #.',
        v.debuff,
        v.vuln,
      ],
      [
        'После навыка наносит случайным врагам @ удара по #, по одному сверх того за каждого, кто идёт к финалу. После абсолютной техники: всем урон # и 3 шага, а отсчёт боя длиннее на @ (всего до @).',
        v.count,
        v.skill,
        v.ult,
        v.add,
        v.most,
      ],
    ],
  ),
}

/**
 * Adds to the same UnitFlags that other kits extend, so a name used here must not be taken
 * elsewhere with another type. Missing counters are read as 0.
 */
declare module '../../../../battle/unit.ts' {
  interface UnitFlags {
    /** Answers since the last turn. */
    yurmFlash?: number
    /** Breaks on the way to the next cup. */
    yurmVic?: number
    /**
     * Portions of magma, 0 to 3 between walls; added to by walls and by fallen enemies.
     */
    yurmMagma?: number
    /** Own breaks. */
    yurmKnow?: number
  }
}
/**
 * Always present and starting as false, through the battleFields call near the top.
 */
declare module '../../../../battle/fields.ts' {
  interface BattleFields {
    /** A debuff is being drawn. */
    yurmLablunBusy: boolean
  }
}
