// The combo attacks of the guests of the Tromito convention, and the letter that announces them.
import { BRAND } from '../../core/brand.ts'
import { addPack } from '../pack.ts'

addPack({
  FUSIONS: {
    f_dusaith3: {
      name: 'Дусайт! Общий выход',
      members: ['blipefor', 'shozhim', 'klidryfax'],
      target: 'all',
      text: 'Три удара по всем врагам и Оковы, коконы союзникам, 2 Блестяшки. Шожим превращается, гиноиды стреляют отрядом.',
      fx: [
        { k: 'shozhimTransform', statOf: 'shozhim' },
        { k: 'dmg', m: 1.8, e: 'imag', tough: 10 },
        { k: 'dmg', m: 0, plusDef: 1.4, e: 'wind', tough: 10, statOf: 'shozhim' },
        { k: 'dmg', m: 1.8, e: 'quant', tough: 10, statOf: 'klidryfax' },
        { k: 'shackleAll', n: 1, statOf: 'klidryfax' },
        { k: 'shield', cocoon: true, m: 0.35, flat: 50, turns: 2, who: 'allies', statOf: 'shozhim' },
        { k: 'shiny', v: 2 },
        { k: 'squad', statOf: 'klidryfax' },
      ],
    },
    f_duel: {
      name: 'Погоня по сценарию',
      members: ['blipefor', 'klidryfax'],
      target: 'single',
      text: 'Стреляют друг в друга, попадают во врага. Кража хода и Оковы на 3 хода.',
      fx: [
        { k: 'dmg', m: 3.6, e: 'imag', tough: 20 },
        { k: 'dmg', m: 3, e: 'quant', tough: 20, statOf: 'klidryfax' },
        { k: 'blipeforSteal', v: 0.3 },
        { k: 'shackle', n: 3, statOf: 'klidryfax' },
        { k: 'applause' },
      ],
    },
    f_started: {
      name: 'Она первая начала',
      members: ['shozhim', 'klidryfax'],
      target: 'all',
      text: 'Спина к спине: ветер и кванты по всем врагам, Оковы, коконы союзникам. Шожим превращается.',
      fx: [
        { k: 'shozhimTransform' },
        { k: 'dmg', m: 0, plusDef: 1.2, e: 'wind', tough: 15 },
        { k: 'dmg', m: 1.8, e: 'quant', tough: 15, statOf: 'klidryfax' },
        { k: 'shackleAll', n: 1, statOf: 'klidryfax' },
        { k: 'shield', cocoon: true, m: 0.3, flat: 40, turns: 2, who: 'allies' },
      ],
    },
    f_shut: {
      name: 'Сердце не заперто',
      members: ['shozhim', 'blipefor'],
      target: 'blast',
      text: 'Кошка выходит из кокона прямо на врага и его соседей. Коконы союзникам, 3 Блестяшки. Шожим превращается.',
      fx: [
        { k: 'shozhimTransform' },
        { k: 'shiny', v: 3 },
        { k: 'dmg', m: 4, adj: 1.6, e: 'imag', tough: 30, statOf: 'blipefor' },
        { k: 'shield', cocoon: true, m: 0.3, flat: 40, turns: 2, who: 'allies' },
      ],
    },
  },
  MAIL: {
    id: 'tromito_guests',
    from: BRAND.team,
    title: 'Гостьи Тромито',
    need: 'express_intro',
    give: { jade: 160 },
    text: [
      'Дусайт! На главной сцене Тромито три гостьи: воровка Блипефор, защитница Шожим и рейнджер Клидрифакс.',
      'Первая приехала за главным призом, третья за первой. Вторую просто не отпустили со смены.',
      'Хлопайте погромче: аплодисменты дают энергию всему отряду. Нефрита в конверте было больше, но вместо остального лежит расписка.',
    ],
  },
})
