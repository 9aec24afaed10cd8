// The curios of the blessing run. What is `bad` comes only from an event, and bites.
import { CURIOS, PATHS } from '../tables.ts'
import type { CurioDef, RunPathId } from '../types.ts'

CURIOS.push(
  {
    id: 'c_cheese',
    name: 'Сыр из дежурки',
    text: 'Каждая победа лечит героев, которые остались на ногах, на 15% макс. HP.',
    run: { winHeal: 0.15 },
  },
  {
    id: 'c_ticket',
    name: 'Билет в первый ряд',
    text: 'В следующем выборе без заданной редкости первая карта будет 3★. Хватит на 2 раза.',
    uses: 2,
    run: { nextThree: 1 },
  },
  {
    id: 'c_fruit',
    name: 'Слива из тихого сада',
    text: 'После победы поднимает всех павших с полным HP. Хватит на 1 раз.',
    uses: 1,
    run: { winRevive: 1 },
  },
  {
    id: 'c_gown',
    name: 'Халат стажёра',
    text: 'Благословения 1★ приходят уже усиленными.',
    run: { enhanceOne: 1 },
  },
  {
    id: 'c_dice',
    name: 'Две костяшки',
    text: 'Сразу выпадает 1 или 2 случайных благословения.',
    instant: 'blessRandom',
  },
  {
    id: 'c_eye',
    name: 'Глаз в клеточку',
    text: 'Выбирая благословение, можно взять два. Хватит на 2 раза.',
    uses: 2,
    run: { twoPicks: 1 },
  },
  {
    id: 'c_glue',
    name: 'Клей «Вчера»',
    text: 'Сразу усиливает 2 случайных благословения.',
    instant: 'enhance2',
  },
  {
    id: 'c_box',
    name: 'Коробка без описи',
    text: 'Отряд начинает бой с прибавкой в 20 энергии. Откуда она, в описи не сказано.',
    fx: [{ on: 'start', do: 'energy', who: 'allies', v: 20 }],
  },
  {
    id: 'c_automaton',
    name: 'Автомат со скидкой',
    text: 'Покупки и усиления у Кайскин дешевле на 20%.',
    run: { discount: 0.2 },
  },
  {
    id: 'c_bond',
    name: 'Облигация Банка времени',
    text: 'При входе в новую зону приносит 10% от накопленных фрагментов.',
    run: { interest: 0.1 },
  },
  {
    id: 'c_coin',
    name: 'Монета с трещиной',
    text: 'В Зоне сделок всё дешевле на 30%. Торговцы боятся, что она сломается у них.',
    run: { tradeOff: 0.3 },
  },
  {
    id: 'c_satellite',
    name: 'Спутник-сборщик',
    text: 'Бои приносят на 35% больше фрагментов.',
    run: { fragP: 0.35 },
  },
  {
    id: 'c_clock',
    name: 'Ходики, которые спешат',
    text: 'Скорость отряда +6%.',
    fx: [{ on: 'stat', s: 'spdP', v: 0.06 }],
  },
  {
    id: 'c_parchment',
    name: 'Договор с зубами',
    text: 'Усиление благословений у Кайскин дороже на 50%. Зато атака отряда +12%.',
    bad: true,
    run: { tax: 0.5 },
    fx: [{ on: 'stat', s: 'atkP', v: 0.12 }],
  },
  {
    id: 'c_entropy',
    name: 'Кубик энтропии',
    text: 'Атака врагов +10%. Зато открытый резонанс начинает бой полным и сильнее на 40%.',
    bad: true,
    fx: [
      { on: 'foe', s: 'atkP', v: 0.1 },
      { on: 'start', do: 'resFull', dmg: 0.4 },
    ],
  },
  {
    id: 'c_gadrigruclock',
    name: 'Часы с траурной лентой',
    text: 'В начале боя отряд теряет 2 очка навыка, а враги 12% макс. HP (боссы 6%).',
    bad: true,
    fx: [
      { on: 'start', do: 'spCost', n: 2 },
      { on: 'start', do: 'foeHpCut', m: 0.12, boss: 0.06 },
    ],
  },
)

/** Seals that call up the blessings of one Path. */
const wax = (path: RunPathId): CurioDef => ({
  id: `c_wax_${path}`,
  name: `Сургуч ${PATHS[path].gen}`,
  text: `Сразу даёт благословение Пути «${PATHS[path].name}». Благословения этого Пути попадаются чаще.`,
  path,
  instant: 'wax',
  run: { wax: path },
})

CURIOS.push(...(Object.keys(PATHS) as RunPathId[]).map(wax))
