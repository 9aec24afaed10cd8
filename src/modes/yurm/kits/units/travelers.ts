// The travelers: nefeth, scar, greplek, fytry.
import { alive } from '../../../../battle/stats.ts'
import { yurmHurt } from '../../bonds/acts.ts'
import { yurmLucky } from '../../bonds/luck.ts'
import { yurmTier } from '../../bonds/tiers.ts'
import { cheap, type Kits, kit, times } from '../kit.ts'
import { yurmApotheosis, yurmDebt } from '../routines.ts'
import { follow, scatter, sweep, yurmAct, yurmLastTarget, yurmStrong } from '../tools.ts'

/**
 * Builds the hooks and texts of four units whose strength comes from luck, from the number of
 * foes, from coins or from notes gathered in the fight. Coins and notes are kept in the flags of
 * the unit and held down by a cap from the table. Some rows, such as atk and critR of nefeth or
 * debt of greplek, only fill the texts here, while the routines called for those effects are not
 * handed the numbers. Whoever changes such a row must look at the routine too. The index s has
 * four entries for nefeth and three for the others.
 */
const PETALS = 'Каждому по лепестку'
const GARDEN = 'Весь сад к вашим ногам'
const BOUQUET = 'Скромный букет'
const THORNS = 'С вашего позволения'
const PEN = 'Загон Элизиума'
const BILL = 'Счёт к оплате'
const DETHAIN = 'Детайн'
const GOLD = '#ffd471'
const ENCORE = 'На сцену, Вебре'

export const travelers: Kits = {
  nefeth: kit(
    {
      ...{ act: cheap(0.6), atk: [0.05, 0.075, 0.1, 0.125], critR: 0.025, luck: [0.6, 0.8, 1, 1] },
      ...{ big: 2.8, small: 1.6, more: 5, petal: 0.95 },
    },
    (v) => ({
      off: {
        energy: 70,
        gainAct: 60,
        gainTurn: 10,
        act(battle, h, s) {
          if (!battle.living.length) return
          yurmAct(battle, h, PETALS)
          sweep(battle, h, v.act[s], { e: 'phys', tough: 5, kind: 'skill', label: PETALS })
          // Grows after the sweep, so the petals of this turn are thrown with the Apotheosis as it
          // stood before.
          yurmApotheosis(battle)
        },
        ult(battle, h, s) {
          // Rolled before the action is announced, because the result decides its title. A lucky
          // chance of 0.5 at s = 0 gives 0.5 * 0.6 = 30% for the garden.
          const big = battle.rng() < yurmLucky(battle, h).ch * v.luck[s]
          yurmAct(battle, h, big ? GARDEN : BOUQUET, 'ult')
          // Shared by the sweep and the thorns. Toughness is left out and added for the sweep
          // alone, so the thorns do not pass any.
          const o = { e: 'phys', kind: 'ult', label: THORNS } as const
          sweep(battle, h, big ? v.big : v.small, { ...o, tough: 15 })
          if (big) scatter(battle, h, v.more, v.petal, o)
        },
      },
    }),
    (v) => [
      [
        'Дарит каждому врагу по лепестку: физический урон #. Апофеоз отряда растёт до конца боя, до 10 раз: атака союзников +#, шанс крита +#.',
        v.act,
        v.atk,
        v.critR,
      ],
      [
        'Абсолютная техника вручает всем скромный букет, урон #. Если повезёт, расцветёт весь сад: урон # и ещё @ шипов по #. Чем выше шанс счастливого удара, тем вероятнее сад.',
        v.small,
        v.big,
        v.more,
        v.petal,
      ],
    ],
  ),

  scar: kit(
    { count: [1, 1, 2], hit: 1.5, lost: 0.15, herd: [0.12, 0.2, 0.4] },
    (v) => ({
      on: {
        after(battle, u, kind, s) {
          if (kind === 'skill') {
            const main = yurmLastTarget(battle)
            // filter makes a new array, so the splice below can take foes out without touching
            // battle.living.
            const others = battle.living.filter((foe) => foe !== main)
            // Ends early when the others run out: with a count of 2 and one other foe there is one
            // hit.
            for (let n = 0; n < v.count[s] && others.length; n++) {
              // The foe drawn is removed from the list, so no one is herded in twice by one Skill.
              const [foe] = others.splice(Math.floor(battle.rng() * others.length), 1)
              battle.hit(u, foe, v.hit, { e: 'quant', tough: 10, kind: 'skill', label: PEN })
            }
          }
          // The loss is only reported, and hp is not lowered here: with 1003 max HP, 150 is
          // announced as lost. A tier below 0 means that the bond is not active.
          if (kind === 'ult' && yurmTier(battle, 'hpburn') >= 0) yurmHurt(battle, { u, lost: Math.round(u.maxHp * v.lost) })
        },
        // Counted afresh whenever it is asked for, so it shrinks as foes fall. Four alive at s = 0
        // give 4 * 0.12 = 0.48.
        amp: (battle, _u, _foe, _o, s) => v.herd[s] * battle.living.length,
      },
    }),
    (v) => [
      [
        'Навык загоняет в стадо и других врагов, кроме цели: их @, квантовый урон #. Чем больше стадо, тем страшнее сказка: урон Литукс +# за каждого живого врага.',
        v.count,
        v.hit,
        v.herd,
      ],
      ['Со связью «Горящая кровь» его абсолютная техника засчитывается как потеря # HP. Сам он при этом цел: сказка же.', v.lost],
    ],
  ),

  greplek: kit(
    { hit: times([11, 13.75, 55], 0.2), debt: 0.5, most: [3, 5, 99], chance: [0.3, 0.5, 1], coins: [1, 1, 5] },
    (v) => ({
      off: {
        act(battle, h, s) {
          const info = battle.yurmInfo
          if (!info || !battle.living.length) return
          yurmAct(battle, h, BILL)
          for (const foe of battle.living) {
            battle.hit(h, foe, v.hit[s], { e: 'fire', tough: 10, kind: 'follow', label: DETHAIN })
            // The bite lands either way; this only decides about coins. The cap is tested before
            // anything is added, so the sum can step over it: at s = 2 it goes from 95 to 100 with
            // a cap of 99, and then stops. A chance of 1 always succeeds, since a roll stays below
            // 1.
            if ((h.flags.yurmCoins ?? 0) >= v.most[s] || battle.rng() >= v.chance[s]) continue
            const n = v.coins[s]
            // This count serves the cap, while kitCoins below is the sum for the whole battle, so
            // both must grow by the same n.
            h.flags.yurmCoins = (h.flags.yurmCoins ?? 0) + n
            info.kitCoins += n
            battle.push({ t: 'status', u: foe, text: `Детайн: +${n} мон.`, col: GOLD })
          }
        },
      },
      wave(battle) {
        const foe = yurmStrong(battle)
        if (foe) yurmDebt(foe)
      },
    }),
    (v) => [
      ['Самый крупный враг каждой волны уже в долгу у Греплек: до конца боя он получает на # больше урона.', v.debt],
      [
        'Детайн обходит всех с пастью наготове: огненный урон #. С шансом # приносит монеты: @. Хватает, пока за бой не наберётся @.',
        v.hit,
        v.chance,
        v.coins,
        v.most,
      ],
    ],
  ),

  fytry: kit(
    { notes: 4, hit: [0.4, 0.5, 3], ult: 8, amp: times([0.02, 0.025, 0.08], 1), most: 24 },
    (v) => ({
      on: {
        after(battle, u, kind, s) {
          const notes = kind === 'ult' ? v.ult : kind === 'skill' ? v.notes : 0
          // Without a foe no notes are played, and none are kept either.
          if (!notes || !battle.living.length) return
          follow(battle, u, ENCORE, () =>
            scatter(battle, u, notes, v.hit[s], { e: 'quant', tough: 3, kind: 'follow', label: ENCORE }),
          )
          // All the notes played are counted, however few foes there were to hear them. From 22 a
          // Skill with 4 notes leads to 24, not 26.
          u.flags.yurmNotes = Math.min(v.most, (u.flags.yurmNotes ?? 0) + notes)
        },
        amp: (_battle, { flags }, _foe, _o, s) => v.amp[s] * (flags.yurmNotes ?? 0),
      },
      killAny(_battle, u) {
        // One more for a foe felled by anyone, under the same cap as above. A summon or a fallen
        // owner gathers nothing.
        if (!u.summon && alive(u)) u.flags.yurmNotes = Math.min(v.most, (u.flags.yurmNotes ?? 0) + 1)
      },
    }),
    (v) => [
      [
        'После навыка Вебре играет случайным врагам ноты: @ по # квантового урона. После абсолютной техники их @.',
        v.notes,
        v.hit,
        v.ult,
      ],
      [
        'Каждая нота и каждый сражённый враг остаются в зале: урон Фитри +# до конца боя, до @ раз. Третий ряд, тише.',
        v.amp,
        v.most,
      ],
    ],
  ),
}

/**
 * Both counters are optional and start as undefined, so the hooks read them with ?? 0. Nothing
 * here sets them back.
 */
declare module '../../../../battle/unit.ts' {
  interface UnitFlags {
    /** Coins that the unit has taken in this fight. */
    yurmCoins?: number
    /** Notes that still ring. */
    yurmNotes?: number
  }
}
