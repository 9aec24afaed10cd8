// Draws of the guests: signal, tide and guild.
import type { BannerDef } from '../banners.ts'

export const guestBanners = {
  sig: {
    name: 'Бигро',
    kind: 'Плавокс',
    pass: 'tape',
    search: true,
    stars: {
      zyzeth: { name: 'Каверна закрыта', title: 'Каверна\nзакрыта', four: ['tiboth', 'gamagyn', 'blainupan'] },
      gladryn: { name: 'Смеяться через три', title: 'Смеяться\nчерез три', four: ['tiboth', 'gamagyn', 'blainupan'] },
    },
    extra4: ['dashas'],
  },
  amp: {
    name: 'Брадрадра',
    kind: 'Плавокс',
    pass: 'tape',
    search: true,
    stars: {
      zyzeth: { title: 'Ворота\nвежливости', cone: 'shrine', four: ['cone:starlight', 'cone:vault', 'cone:battery'] },
      gladryn: { title: 'Нить длиной\nв смену', cone: 'weaver', four: ['cone:starlight', 'cone:vault', 'cone:battery'] },
    },
  },
  conv: {
    name: 'Весикс',
    kind: 'Призыв',
    pass: 'rtide',
    convene: true,
    stars: {
      fytry: { name: 'Третий ряд кашляет', title: 'Третий ряд\nкашляет', four: ['brokefas', 'vaiho', 'kaiskyn'] },
      scar: { name: 'Жили-были овцы', title: 'Жили-были\nовцы', four: ['queblik', 'hook', 'peretrain'] },
    },
  },
  forge: {
    name: 'Кузница прилива',
    kind: 'Призыв',
    pass: 'ftide',
    convene: true,
    stars: {
      fytry: {
        title: 'Оркестр вышел\nна минуту',
        cone: 'lethe',
        four: ['cone:masquerade', 'cone:memories', 'cone:goodnight'],
      },
      scar: {
        title: 'Колыбельная\nдля семи овец',
        cone: 'lullaby',
        four: ['cone:dripazhe', 'cone:swordplay', 'cone:geniuses'],
      },
    },
  },
  guild: {
    name: 'Набор в отряд',
    kind: 'Гильдия искателей приключений',
    pass: 'mana',
    party: true,
    stars: {
      zibek: {
        name: 'Чудо было!',
        title: 'Чудо\nбыло!',
        four: ['pugrigre'],
        poster: 'Требуется верующий. Плачу чудесами. Чудеса закончились, но они были!',
      },
      grorax: {
        name: 'Взрыв в день',
        title: 'Взрыв\nв день',
        four: ['pugrigre'],
        poster: 'Маг ищет отряд для прогулок. Один взрыв в день. Мага потом нести на руках.',
      },
      rageplo: {
        name: 'Отличная вмятина',
        title: 'Отличная\nвмятина',
        four: ['pugrigre'],
        poster: 'Приму на себя любые удары. Опыт не нужен. Просьба бить аккуратно и слева.',
      },
    },
  },
  wiz: {
    name: 'Магические товары Осмарель',
    kind: 'Гильдия искателей приключений',
    pass: 'mana',
    party: true,
    stars: {
      zibek: {
        title: 'Святая вода\nна разлив',
        cone: 'kyfaim',
        four: ['cone:vaizo'],
        tag: 'Вода святая, почти вся. Взболтать.',
      },
      grorax: {
        title: 'Посох на\nодин взрыв',
        cone: 'manastaff',
        four: ['cone:vaizo'],
        tag: 'Не тереть. Не спрашивать почему.',
      },
      rageplo: {
        title: 'Идеальная\nвмятина',
        cone: 'adamantite',
        four: ['cone:vaizo'],
        tag: 'Примерка молотком. Молоток свой.',
      },
    },
  },
} satisfies Record<string, BannerDef>
