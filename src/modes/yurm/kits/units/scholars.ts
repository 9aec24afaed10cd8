// Those of the society of scholars: fogor, peretrain, kaiskyn, rotodram, ratio.

import { breakDmg } from '../../../../battle/abilities/breaks.ts'
import { debuffCount } from '../../../../battle/abilities/statuses.ts'
import { alive } from '../../../../battle/stats.ts'
import { cheap, type Kits, kit } from '../kit.ts'
import { yurmKaiskyn } from '../routines.ts'
import { give, scatter, sweep, weaken, yurmAct, yurmHitList, yurmLastTarget } from '../tools.ts'

/**
 * Gives five units their battle hooks and their description texts, both built from one table of
 * numbers per unit, so a change in the table reaches the effect and the text that quotes it.
 * Durations stand apart: the 2 turns are written by hand in the hooks and again in the texts, as
 * is the cap of 5 stars in the text of fogor. The index s picks the entry of a table row. Hooks
 * that ask yurmHitList or yurmLastTarget depend on blows dealt before them, so they must stay
 * behind the attack.
 */
const STARS = 'Созвездие Экспресса'
const ON_ME = 'За мой счёт'
const NEEDLES = 'Ледяные иглы'
const OVERTONE = 'Обертон'
const GARDEN = 'Сад в пробирке'
const FROST = 'Щепотка инея'
const PROOF = 'Вывод'

export const scholars: Kits = {
  fogor: kit(
    { hits: 5, hit: cheap(0.3), atk: [0.05, 0.06, 0.08, 0.11], most: 5, spd: [15, 20, 25, 30] },
    (v) => ({
      off: {
        energy: 50,
        gainAct: 40,
        gainTurn: 6,
        act(battle, h, s) {
          // With no foe left the turn ends here, so the allies get no attack rise either.
          if (!battle.living.length) return
          yurmAct(battle, h, STARS)
          scatter(battle, h, v.hits, v.hit[s], { e: 'fire', tough: 3, kind: 'skill', label: STARS })
          // Has to follow scatter, since it counts the foes just struck. One that is weak to fire
          // counts as two: three foes with one such among them make 4 stars, and at s = 0 that is
          // 4 * 0.05 = 0.2 attack. Three weak ones make 6, which the cap cuts to 5, or 0.25.
          const stars = yurmHitList(battle).reduce((sum, { weak }) => sum + (weak.includes('fire') ? 2 : 1), 0)
          const atk = v.atk[s] * Math.min(v.most, stars)
          for (const u of battle.livingAllies) give(battle, u, STARS, 'atkP', atk, 2, h)
        },
        ult(battle, h, s) {
          yurmAct(battle, h, ON_ME, 'ult')
          for (const u of battle.livingAllies) give(battle, u, ON_ME, 'spd', v.spd[s], 2, h)
        },
      },
    }),
    (v) => [
      [
        'Рассыпает по случайным врагам @ искр: огненный урон # каждая. За каждого задетого врага атака союзников +# на 2 хода, уязвимый к огню считается за двоих, всего не больше 5.',
        v.hits,
        v.hit,
        v.atk,
      ],
      ['Абсолютная техника: скорость всех союзников +@ на 2 хода. Всё за счёт Фогор.', v.spd],
    ],
  ),

  peretrain: kit(
    { amp: [0.4, 0.5, 0.6, 0.8], heal: [0.08, 0.1, 0.12, 0.15], near: 0.5 },
    (v) => ({
      on: {
        nearMul: v.near,
        // Grows with the share of health that is missing. At s = 0 a full bar gives 0, a quarter
        // of the health left gives 0.4 * 0.75 = 0.3, and the whole 0.4 is only approached as
        // health nears zero.
        amp: (_battle, u, _foe, _o, s) => v.amp[s] * (1 - u.hp / u.maxHp),
        after(battle, u, kind, s) {
          // The heal is multiplied by the number of foes struck: three of them at s = 0 return 3 *
          // 0.08 = 24% of max HP, and an empty list makes the amount 0.
          if (kind === 'ult') battle.heal(u, u, u.maxHp * v.heal[s] * yurmHitList(battle).length)
        },
      },
    }),
    (v) => [
      ['Чем меньше у Перетрайн здоровья, тем больнее он бьёт: до +# урона на последнем дыхании.', v.amp],
      [
        'После абсолютной техники лечится на # макс. HP за каждого поражённого врага. Спасение от гибели отнимает у отсчёта лишь # обычного: само заживёт.',
        v.heal,
        v.near,
      ],
    ],
  ),

  kaiskyn: kit(
    { doll: cheap(0.6), needles: cheap(0.9), piece: 0.01, most: 0.5 },
    (v) => ({
      on: { cross: (battle, u, foe, s) => alive(u) && yurmKaiskyn(battle, u, foe, v.doll[s]) },
      off: {
        act(battle, h, s) {
          if (!battle.living.length) return
          yurmAct(battle, h, NEEDLES)
          sweep(battle, h, v.needles[s], { e: 'ice', tough: 5, kind: 'skill', label: NEEDLES })
        },
        // Shares its routine and its v.doll numbers with the hook on the field, so a change to
        // either reaches both places. The one on the field also asks that the owner is alive.
        cross: (battle, u, foe, s) => yurmKaiskyn(battle, u, foe, v.doll[s]),
      },
      // Adds the kills stored on the unit to those tallied in this battle, at 0.01 apiece. 12
      // stored and 3 new ones give 0.15; from 50 on the result stays at 0.5. Without a yurmU there
      // is nothing to look up, so the answer is 0.
      pow: (battle, { yurmU }) =>
        yurmU ? Math.min(v.most, v.piece * (yurmU.hammer + (battle.yurmInfo?.hammer[yurmU.uid] ?? 0))) : 0,
      kill(battle, { yurmU }) {
        const hammer = battle.yurmInfo?.hammer
        // Only the tally of the battle is raised, under the uid, and a missing entry starts from
        // 0. The number stored on the unit is left alone, because pow already sums the two and
        // raising both would count a kill twice.
        if (hammer && yurmU) hammer[yurmU.uid] = (hammer[yurmU.uid] ?? 0) + 1
      },
    }),
    (v) => [
      [
        'Когда здоровье врага падает до половины (у элиты и боссов у каждой четверти), кукла Кайскин бьёт всех льдом: урон #. Вне поля Кайскин и сама колет всех иглами: урон #.',
        v.doll,
        v.needles,
      ],
      [
        'Каждый сражённый ею враг попадает в коллекцию. Экспонат даёт +# силы и остаётся с ней до конца игры, вместе не больше #.',
        v.piece,
        v.most,
      ],
    ],
  ),

  rotodram: kit(
    {
      ...{ dmg: [0.15, 0.19, 0.25, 0.36], eff: [0.15, 0.2, 0.25, 0.35], pen: [0.08, 0.1, 0.14, 0.2] },
      ...{ frost: [0.6, 0.75, 1.1, 1.7] },
    },
    (v) => ({
      off: {
        energy: 60,
        gainAct: 40,
        gainTurn: 6,
        act(battle, h, s) {
          yurmAct(battle, h, OVERTONE)
          for (const u of battle.livingAllies) {
            give(battle, u, OVERTONE, 'dmgP', v.dmg[s], 2, h)
            give(battle, u, `${OVERTONE}: пробитие`, 'breakEff', v.eff[s], 2, h)
          }
        },
        ult(battle, h, s) {
          yurmAct(battle, h, GARDEN, 'ult')
          for (const u of battle.livingAllies) give(battle, u, GARDEN, 'resPen', v.pen[s], 2, h)
        },
      },
      broke(battle, u, _breaker, foe, s) {
        // A summon brings no frost, and neither does a break whose victim is already dead.
        if (!u.summon || !alive(foe)) return
        // The multiplier is 0 because the amount comes ready from breakDmg through fixed. Raising
        // the 0 would not tune the frost; v.frost does that.
        battle.hit(u, foe, 0, { fixed: breakDmg(u, foe, v.frost[s]), e: 'ice', isDot: true, label: FROST })
      },
    }),
    (v) => [
      ['Настраивает отряд: урон всех союзников +# и стойкость врагов снижают на # быстрее, 2 хода.', v.dmg, v.eff],
      [
        'На каждое пробитие сыплет инеем: ещё # ледяного урона пробития. Абсолютная техника пускает побеги: пробивание сопротивлений у всех союзников +# на 2 хода.',
        v.frost,
        v.pen,
      ],
    ],
  ),

  ratio: kit(
    { vuln: [0.25, 0.35, 0.5], most: [1.8, 2.4, 3], base: [0.6, 1.2, 1.8], each: 0.4, hit: [4.8, 6, 8.64] },
    (v) => ({
      on: {
        after(battle, u, kind, s) {
          const foe = kind === 'skill' && yurmLastTarget(battle)
          // Covers both cases: an action that was not a Skill, and a Skill with no target on
          // record.
          if (!foe) return
          // Comes before the proofs, so they strike a target that already carries the
          // vulnerability, and before debuffCount looks at it.
          weaken(battle, foe, PROOF, 'vuln', v.vuln[s], 2, u)
          // An expected number of proofs, not a probability, so it may pass 1. Two debuffs at s =
          // 0 give 0.6 + 2 * 0.4 = 1.4; from three on the cap of 1.8 holds.
          const chance = Math.min(v.most[s], v.base[s] + v.each * debuffCount(foe))
          const sure = Math.floor(chance)
          // The whole part is certain and the fraction is rolled for: 1.4 means one proof and a
          // 40% chance of a second. A whole number such as 3 leaves a fraction of 0, which no roll
          // can be below.
          const count = sure + (battle.rng() < chance - sure ? 1 : 0)
          // The living are looked at again before each proof, since the one before may have felled
          // the last foe.
          for (let n = 0; n < count && battle.living.length; n++) {
            const target = alive(foe) ? foe : battle.rng.pick(battle.living)
            battle.hit(u, target, v.hit[s], { e: 'imag', tough: 10, kind: 'follow', label: PROOF })
          }
        },
      },
    }),
    (v) => [
      ['Навык доказывает врагу, что тот не прав: 2 хода цель получает на # больше урона.', v.vuln],
      [
        'Затем следуют Выводы по # мнимого урона. В среднем их @, и ещё @ за каждое ослабление цели, но не больше @. Если цель не дослушала, доска достаётся другому.',
        v.hit,
        v.base,
        v.each,
        v.most,
      ],
    ],
  ),
}
