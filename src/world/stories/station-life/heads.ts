// What Fogor, Peretrain and Kaiskyn say when nothing is on fire, and how the second vessel is.
import type { ScriptStep } from '../../script.ts'
import { talk, unless } from '../talk.ts'

export const heads = {
  vo_fogor_after: talk('fogor', {
    '': [
      'fogor|Телескоп, знакомьтесь, это гости. Гости, он стесняется.',
      'fogor|Семья прислала ответ. Шестнадцать страниц о манерах. Не дочитала, и как же хорошо!',
      'fogor|Простите, пульт, что я при вас о личном. Он говорит, ему интересно.',
    ],
    queklim_arrive: [
      'fogor|Ваш поезд видно в телескоп! Простите, что подглядываю. Зато я машу.',
      'fogor|Снег у вас не по сезону. Я могу оплатить весну. Честно, мне не трудно.',
    ],
    ending: [
      'fogor|Праздник в Мабреске было видно отсюда! Я заказала им свечей. На всю планету. На мой счёт.',
      'fogor|Свечи вернули с запиской: «Спасибо, уже светло». Какая вежливая планета.',
    ],
    '?st_allclear=done': [
      'fogor|Тревога, вы свободны. Простите, что задержали.',
      'fogor|Весь ущерб подсчитан и оплачен. Осталась одна вилка. Пластиковая. Не могу понять, чья.',
    ],
  }),

  peretrain_after: talk('peretrain', {
    '': [['peretrain|Лифт свободен.', 'laiduth|Гав. (Провожает до дверей.)'], 'peretrain|Идите. Я держу.'],
    doom: ['peretrain|Врач? Нет. Занят.', 'peretrain|Десять тревог. Вернулся.', 'peretrain|Пёс здоров.'],
    queklim_arrive: ['peretrain|Снег? Пёс хочет.', 'peretrain|Целы? Хорошо.'],
    brigevro: ['peretrain|Ночью шаги. Свои.', 'peretrain|Вайхо пишет. Боюсь.'],
    '?st_allclear=done': ['peretrain|Тихо. Непривычно.', 'peretrain|Сажаю грядку. Псу.'],
  }),

  // She always says how many words there will be.
  kaiskyn_idle: talk('kaiskyn', {
    '': ['kaiskyn|Даю два слова. Ещё здесь.', 'kaiskyn|Носильщик. Дверь закрывается сама.'],
    queklim_arrive: ['kaiskyn|Даю четыре слова. Снег. Скучно. Привези другой.', 'kaiskyn|Даю одно слово. Сквозняк.'],
    ending: ['kaiskyn|Даю пять слов. Говорят, ты доделал{|а} праздник. Праздную.', 'kaiskyn|Ноль слов.'],
    '?st_allclear=done': ['kaiskyn|Даю три слова. Наконец-то. Тишина. Верните.', 'kaiskyn|Даю два слова. Принесли торт.'],
  }),

  vo_second: unless(
    { '?s6_vessel=case': 's6_vessel_case', 'doom&!vo_vessel': 'vo_vessel_met' },
    talk('second', {
      '': [
        '|Второй сосуд стоит за стеклом, лицом к стене. Обижен.',
        '|{name} стоит рядом и молчит. Второй сосуд поворачивается на полпальца.',
      ],
      queklim_arrive: ['|Второй сосуд стоит боком. Это почти «здравствуйте».'],
      brigevro: ['|Второй сосуд стоит лицом к стеклу. На руках у него свежие мозоли.'],
      '?s6_vessel=wait': ['|За стеклом всё ещё никого. Ключ торчит изнутри.'],
      '?s6_vessel=done': ['|За стеклом пусто. На табличке ровным почерком: «На работе».'],
    }),
  ),
} satisfies Record<string, ScriptStep[]>
