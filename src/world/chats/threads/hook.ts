// The messages that begin Todrem's three quests, one after another.
import type { ChatContact, ChatThread } from '../tables.ts'

export const hookContacts: Record<string, ChatContact> = {
  tofex: { sign: 'Бригадир Вуртаны, первый после Мрака.' },
  zerududi: { sign: 'Официальное вещание, ответы не читаются.' },
}

export const hookThreads: ChatThread[] = [
  {
    id: 'tofex_foreman',
    who: 'tofex',
    need: 'ending',
    steps: [
      'tofex|Говорит Тофекс, бригадир. Твой номер я купил. Недорого, не обижайся.',
      'tofex|Есть доклад. В нём кража, шишка и Великий Мрак.',
      {
        pick: [
          ['Шишка у Великого Мрака?', 'tofex|Пока нет. Поэтому и пишу.'],
          ['Можно краткое содержание?', 'tofex|Приходи скорее.', 'tofex|Это оно и было.'],
        ],
      },
      'tofex|Жду в Бригевро, у штаба. Узнаешь меня по кепке, я под ней.',
      { quest: 'hook_foreman' },
    ],
  },
  {
    id: 'hook_treasure',
    who: 'hook',
    need: '?hook_foreman=done',
    steps: [
      'hook|СОВЕРШЕННО СИКРЕТНО. Перед прочтением оглянись.',
      'hook|Обьявляется тайный сбор. Зачем не скажу. Начинается на К кончается на ЛАД.',
      {
        pick: [
          ['Клад?', 'hook|КТО ТЕБЕ СКАЗАЛ'],
          ['Теряюсь в догадках.', 'hook|Вот что значит хороший шыфр.'],
        ],
      },
      { sticker: 'hook_ha', who: 'hook' },
      'hook|Приходи в штаб. Одевайся в то что не жалко.',
      { quest: 'hook_treasure' },
    ],
  },
  {
    id: 'zerududi_auction',
    who: 'zerududi',
    need: '?hook_treasure=done',
    steps: [
      'zerududi|Говорит Бригевро. В Гламбруке состоятся большие торги. Справки у распорядителя, возле Кулачного ринга.',
      'zerududi|Без связи с предыдущим: жительнице Тодрем исполняется двенадцать лет. Жительница просила не объявлять.',
      'zerududi|Ответы на это сообщение не читаются. Прочитано не будет.',
      {
        pick: [
          ['Спасибо, что сказали.', 'zerududi|Пожалуйста. Это автоматическое пожалуйста.'],
          ['Что ей подарить?', 'zerududi|Ваш вопрос не прочитан. Лот семь.'],
        ],
      },
      { quest: 'hook_gift' },
    ],
  },
]
