// The combo attacks of the lost-property desk of Saihy, and its letter.
import { addPack } from '../pack.ts'

addPack({
  FUSIONS: {
    f_fools: {
      name: 'Два шута в колоде',
      members: ['grobrax', 'pazhaglyn'],
      target: 'all',
      text: 'Бита и молния по всем врагам, по любой стойкости.',
      fx: [
        { k: 'dmg', m: 1.6, e: 'phys', tough: 15, anyTough: true },
        { k: 'dmg', m: 1.6, e: 'elec', tough: 15, anyTough: true, statOf: 'pazhaglyn' },
      ],
    },
    f_sale: {
      name: 'Два по цене одного',
      members: ['pazhaglyn', 'beplar'],
      target: 'all',
      text: 'Молния и ветер по всем врагам. Если все они пробиты, следует Атака всем отрядом.',
      fx: [
        { k: 'dmg', m: 1.5, e: 'elec', tough: 20 },
        { k: 'dmg', m: 1.5, e: 'wind', tough: 20, statOf: 'beplar' },
        { k: 'allOut' },
      ],
    },
    f_supper: {
      name: 'Ужин в номер',
      members: ['plugris', 'tregegli'],
      target: 'all',
      text: 'Лёд и огонь по всем врагам, Горение на 2 хода. Союзники 2 хода лечатся на 10% своего макс. HP.',
      fx: [
        { k: 'dmg', m: 1.9, e: 'ice', tough: 15 },
        { k: 'dmg', m: 1.2, e: 'fire', tough: 15, statOf: 'tregegli' },
        { k: 'dot', type: 'burn', m: 0.5, turns: 2, chance: 1, statOf: 'tregegli' },
        { k: 'wave', m: 0.1, turns: 2, statOf: 'tregegli' },
      ],
    },
    f_fitting: {
      name: 'Примерка при зрителях',
      members: ['bredipal', 'rise'],
      target: 'all',
      text: 'Анализ всех врагов на 3 хода, Стежок на первых двух и удар стулом по всем.',
      fx: [{ k: 'analyze', all: true, statOf: 'rise' }, { k: 'stitchAll' }, { k: 'dmg', m: 2.4, e: 'phys', tough: 20 }],
    },
    f_desk: {
      name: 'Стол находок открыт',
      members: ['pazhaglyn', 'beplar', 'plugris', 'tregegli'],
      target: 'all',
      text: 'Четыре стихии по всем врагам, по любой стойкости. Если все они пробиты, следует Атака всем отрядом.',
      fx: [
        { k: 'dmg', m: 1.3, e: 'elec', tough: 20, anyTough: true },
        { k: 'dmg', m: 1.3, e: 'wind', tough: 20, anyTough: true, statOf: 'beplar' },
        { k: 'dmg', m: 1.3, e: 'ice', tough: 20, anyTough: true, statOf: 'plugris' },
        { k: 'dmg', m: 1.3, e: 'fire', tough: 20, anyTough: true, statOf: 'tregegli' },
        { k: 'allOut' },
      ],
    },
  },
  MAIL: {
    id: 'saihy_desk',
    from: 'Пажаглин',
    title: 'Стол находок: вас ждут',
    need: 'express_intro',
    give: { items: { vagren2: 6, vagren3: 3 } },
    text: [
      'Пишет стол находок универмага «Скупоглар», город Сайхи. В полночь наши выключенные телевизоры показали ваш поезд. Вариант первый: вас потеряли. Вариант второй: нас.',
      'Нас шестеро, и каждый расписался за своего рагефлета. Это двойник, который кричит всё, о чём вы молчали. В бою он очень кстати.',
      'Кто из нас пробьёт врага обычной атакой или навыком, тот ходит ещё раз. А если пробиты все враги, можно навалиться всем отрядом. Беплар называет это распродажей.',
      'Ищите нас на ночном канале. Материалы Пути Вагрен приложены: за ними год никто не приходил.',
    ],
  },
})
