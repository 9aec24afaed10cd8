// Vaiho heals whoever can't run away, the base first of all, and weakens the foes with a cloud.
import { after } from '../../arena/holdings.ts'
import type { HdKit } from '../../types.ts'
import { allies, allyOf, circle, cleanse, ei, hpK, P, show, tk, tr } from '../frame.ts'

// no English: what effects are known by
const FX = { drip: 'Приём без очереди', cloud: 'Скажите «а»', sleep: 'Скажите «а»: сон' }
const BREATHE = 'Дышите. Не дышите'
const AGAIN = 'Повторный приём'

export const vaiho: HdKit = {
  q: {
    cost: 30,
    cd: 8,
    aim: 'ally',
    range: 400,
    cast(A, u, k, aim) {
      const patient = allyOf(aim)
      const full = tr(u, 'vaiho', 1)
      // The immediate healing is for the patient alone, even when the trace spreads the drip.
      A.heal(u, patient, 0.105 * k * patient.hpMax + 20)
      // With the trace the drip goes to everybody within 120 of the patient, not of Vaiho. Each
      // gets it by their own hit points, and the division by 3 turns the dose per 3 seconds into
      // one per second: 1000 hit points and a factor of 1 give 82 / 3, about 27.3.
      for (const ally of full ? allies(A, patient.x, patient.y, 120) : [patient])
        A.addFx(ally, { n: FX.drip, k: 'hot', v: 0, t: full ? 9 : 6, hps: (0.072 * k * ally.hpMax + 10) / 3, src: u })
      if (tr(u, 'vaiho', 0)) {
        // Debuffs are taken off before the two seconds of immunity begin; both are for the patient
        // alone.
        cleanse(patient)
        A.addFx(patient, { n: BREATHE, k: 'ccImmune', v: 1, t: 2 })
      }
      show(A, u, 'ring', patient, 36, 'heal')
    },
  },
  e: {
    cost: 35,
    cd: 16,
    aim: 'point',
    range: 300,
    cast(A, u, k, { x, y }) {
      A.addArea({
        ...circle(x, y, 140),
        side: 'foe',
        t: 5,
        kind: 'zone',
        elem: u.elem,
        // The cloud keeps the `k` of its cast, so a skill learned later doesn't strengthen one
        // that already lies. The effects last half a second and are renewed while the foe stays
        // inside.
        onTick(arena, area) {
          for (const foe of arena.unitsIn(area, 'foe')) {
            arena.addFx(foe, { n: FX.cloud, k: 'weaken', v: 0.3 * k, t: 0.5 })
            arena.addFx(foe, { n: FX.sleep, k: 'slow', v: 0.2 * k, t: 0.5 })
          }
        },
      })
    },
  },
  t: {},
  r: {
    cd: 45,
    aim: 'self',
    cast(A, u, k) {
      const again = ei(u, 'vaiho', 0)
      for (const ally of allies(A, u.x, u.y, 400)) {
        A.heal(u, ally, 0.138 * k * ally.hpMax + 30)
        // Reads the hit points after the healing above, so an ally lifted to 30% or more gets no
        // further course. The base gets it in any state. The dose is measured by Vaiho's hit
        // points, unlike the healing before it.
        if (again && (ally.kind === 'base' || ally.hp < 0.3 * ally.hpMax))
          A.addFx(ally, { n: AGAIN, k: 'hot', v: 0, t: 9, hps: (0.06 * u.hpMax) / 3, src: u })
      }
      show(A, u, 'ring', u, 400, 'heal')
    },
  },

  basicPre(A, u, _t, o) {
    if (!ei(u, 'vaiho', 1)) return
    // Worked out once and kept for the splash, so the foes beside the target are dealt the same
    // amount even if her stats change before it comes.
    const amt = A.atkOf(u) + 0.4 * hpK(u)
    o.m = undefined
    o.amt = amt
    // Put off through `after`, because the splash needs the struck target: its circle is drawn
    // around where `t` is by then.
    after(A, o, (_A, t) => {
      // The target lies in its own circle and is passed over in the loop, having taken the attack
      // itself.
      for (const foe of A.unitsIn(circle(t.x, t.y, 48), 'foe'))
        if (foe !== t) A.hit(u, foe, { amt, kind: 'bonus', noTough: true })
    })
  },
  // Strictly under 30%, and judged by the one being healed. Without the talent the factor stays 1,
  // as `tk` adds nothing.
  healMul: (_A, u, t) => (t.hp < 0.3 * t.hpMax ? 1 + 0.5 * tk(u, 'vaiho') : 1),

  text: {
    q: (k) =>
      `Укольчик союзнику: сразу ${P(0.105 * k)} его макс. HP и ещё 20. Потом капельничка на 6 с, каждые 3 с ${P(0.072 * k)} и ещё 10.`,
    e: (k) =>
      `Облачко радиусом 140 на 5 с. Враги в нём вяленькие: бьют на ${P(0.3 * k)} слабее, всё делают на ${P(0.2 * k)} медленнее.`,
    t: (k) => `Тех, у кого меньше 30% HP, Вайхо лечит на ${P(0.5 * k)} сильнее. Они так хорошо лежат!`,
    r: (k) => `Осмотрик для всех в радиусе 400: ${P(0.138 * k)} макс. HP и ещё 30. Никто не уходит.`,
  },
  tr: [
    { name: BREATHE, text: 'Укольчик навыка снимает ослабления и 2 с не даёт оглушить пациента.' },
    { name: 'Полный курс', text: 'Капельничка идёт 9 с, и её получают все в радиусе 120 от пациента, даже здоровенькие.' },
  ],
  ei: [
    {
      name: AGAIN,
      text: 'База и все, у кого после осмотра меньше 30% HP, 9 с долечиваются: 6% макс. HP Вайхо каждые 3 с.',
    },
    { name: 'Большой шприц', text: 'Обычная атака сильнее на 2,4% макс. HP Вайхо и брызгает на врагов в радиусе 48.' },
  ],
}
