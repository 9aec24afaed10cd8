// The combo attacks of nine five-star heroes from the sky city and the company, and the letter that announces them.
import { BRAND } from '../../core/brand.ts'
import { addPack } from '../pack.ts'

addPack({
  FUSIONS: {
    f_quintet: {
      name: 'Урок, которого не было',
      members: ['klehogyth', 'geglamain'],
      target: 'blast',
      text: 'Лёд и молния по врагу и соседям. Гегламайн становится мечом, Зантрувел получает 3 удара.',
      fx: [
        { k: 'dmg', m: 2.2, adj: 1.1, e: 'ice', tough: 30, adjTough: 15, statOf: 'geglamain' },
        { k: 'dmg', m: 1.4, adj: 0.7, e: 'elec', tough: 15, adjTough: 10, statOf: 'klehogyth' },
        { k: 'transNow' },
        { k: 'lordHits', v: 3 },
      ],
    },
    f_guard: {
      name: 'Единственный риск',
      members: ['klehogyth', 'bigar'],
      target: 'blast',
      text: 'Молния по врагу и соседям, следом мечи. Бигар входит в Единение, Зантрувел получает 2 удара.',
      fx: [
        { k: 'dmg', m: 1.6, adj: 0.8, e: 'elec', tough: 20, adjTough: 10, statOf: 'klehogyth' },
        { k: 'dmg', m: 2.2, e: 'ice', tough: 20, statOf: 'bigar' },
        { k: 'syncTo', v: 'bigar' },
        { k: 'lordHits', v: 2 },
      ],
    },
    f_divination: {
      name: 'Прогул по расчёту',
      members: ['nemok', 'greglair'],
      target: 'all',
      text: 'Кванты по всем врагам, Матрица на 2 хода, у Греглайр четыре одинаковые фишки.',
      fx: [
        { k: 'dmg', m: 0, hpM: 0.6, e: 'quant', tough: 15, statOf: 'nemok' },
        { k: 'dmg', m: 1.2, e: 'quant', tough: 15, statOf: 'greglair' },
        { k: 'matrix', turns: 2, statOf: 'nemok' },
        { k: 'kong' },
      ],
    },
    f_vresole: {
      name: 'Старая история болезни',
      members: ['drefledux', 'zhiragan'],
      target: 'blast',
      text: 'Три удара воды по врагу и соседям, 2 Чешуи, лечение всем союзникам.',
      fx: [
        { k: 'drefleduxStrike', hits: 3, m: 3, adj: 1.2, adjFrom: 1, tough: 30, adjTough: 15, statOf: 'drefledux' },
        { k: 'scales', v: 2 },
        { k: 'heal', m: 0.12, flat: 30, who: 'allies', statOf: 'zhiragan' },
      ],
    },
    f_huzhyzu: {
      name: 'Ночное заседание',
      members: ['kusaith', 'bethoth'],
      target: 'single',
      text: 'Бетот налагает Ношу, обе бьют подсудимого. Кусайт получает Жертвенность жизни и 15 энергии.',
      fx: [
        { k: 'burden', statOf: 'bethoth' },
        { k: 'dmg', m: 1.6, e: 'phys', tough: 20, statOf: 'bethoth' },
        { k: 'dmg', m: 0, hpM: 0.6, e: 'wind', tough: 15, statOf: 'kusaith' },
        { k: 'provision' },
        { k: 'energy', v: 15 },
      ],
    },
  },
  MAIL: {
    id: 'v16_fives',
    from: BRAND.team,
    title: 'Версия 1.6: девять героев 5★',
    need: 'express_intro',
    give: { jade: 300, items: { spass: 10 } },
    text: [
      'Здравствуйте, пассажир! Немок уверяет, что это письмо вы уже прочли и остались довольны.',
      'Билеты взяли сразу девять героев 5★. У каждого свой Прыжок события с тремя героями 4★, а их именные конусы ждут в Прыжке конусов.',
      'Героя выбирают в столбце справа. Все в него не влезли, поэтому теперь он прокручивается: стрелками, колесом и клавишами вверх и вниз.',
      'К письму приложены 300 нефрита и 10 особых пропусков. Греплек предлагал их вложить, но мы успели заклеить конверт.',
    ],
  },
})
