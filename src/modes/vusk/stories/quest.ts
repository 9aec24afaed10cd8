// The errand that leads into the hall of memories, and the stranger who writes about it.
import type { QuestDef } from '../../../core/content/quests.ts'
import type { ChatContact, ChatThread } from '../../../world/chats/tables.ts'

/**
 * The step keys are used as plain strings elsewhere, so renaming one breaks the errand without a
 * type error. `vuskClear` moves `vusk_lights` from `hall` to `back` when any stage is cleared,
 * whether or not it was cleared before, and does nothing to the quest at other steps. rules.ts
 * ties Lablun's scene to `tell`. `satisfies` checks the shape against `QuestDef` yet keeps the
 * exact keys in the type.
 */
export const quests = {
  vusk_lights: {
    name: 'Опоздавшее отражение',
    giver: 'Посланник',
    type: 'adv',
    ch: 'adv_express',
    face: 'messenger',
    area: 'express',
    desc: 'Отражения в вагоне-салоне отстают на полсекунды. Кто-то на той стороне извиняется за задержку.',
    reward: { credits: 2000, items: { exp2: 3 } },
    steps: {
      talk: {
        text: 'Вернуться в поезд и расспросить Хидрескан',
        at: 'express:p',
        desc: 'Незнакомка просит остановить проводника. Он третий час трёт стекло, и ей щекотно.',
      },
      search: {
        text: 'Найти странность в вагоне-салоне',
        at: 'express:m',
        desc: 'Окна чистые. Значит, опаздывает что-то другое. Команда могла заметить, где именно.',
      },
      mirror: {
        text: 'Рассмотреть странное зеркало',
        at: 'express:m',
        desc: 'За чемоданами стоит зеркало. Полсекунды назад его там не было.',
      },
      hall: {
        text: 'Пройти любой этап Делот',
        at: 'express:m',
        desc: 'В каждом огне чей-то последний взгляд на перрон и бой, от которого уехали. Нужно досмотреть хотя бы один.',
      },
      back: {
        text: 'Поговорить с Посланником у зеркала',
        at: 'express:m',
        desc: 'Огонь погас. Посланник ждёт по ту сторону стекла и уже попрощалась.',
      },
      tell: {
        text: 'Рассказать о зеркале команде: Лаблун ждёт',
        at: 'express:w',
        desc: 'Посланник просит передать всем привет. Один из команды её рисует, одна обходит, один трёт.',
      },
    },
  },
} satisfies Record<string, QuestDef>

/**
 * rules.ts files this under `CHAT.CONTACTS.messenger`, the name that `who` and the speaker
 * prefixes of `call` refer to. `vusk_met` is also the name of a flag in the game state, which the
 * look scenes delete before they start.
 */
export const messenger: ChatContact = {
  sign: 'Сад воспоминаний, вход через Хранителя памяти.',
  mask: 'vusk_met',
  maskSign: '...',
}

/**
 * A string step is the speaker, a bar and the text. The text may hold bars of its own, as in {|а},
 * so the speaker ends at the first one. In a `pick`, each option starts with the player's words,
 * followed by the reply to them: 'Бывает.' has none, while 'Кто это?' brings one line. Both
 * choices lead on to the same next step, so whatever is picked, the thread reaches the last entry,
 * which names the quest by its key in `quests`.
 */
export const call: ChatThread = {
  id: 'vusk_call',
  who: 'messenger',
  need: 'express_intro',
  lvl: 21,
  steps: [
    'messenger|До свидания.',
    'messenger|Ты моргнул{|а} в окно вагона-салона. Я не успела моргнуть в ответ.',
    'messenger|Опоздала на полсекунды. Прости, дорога длинная.',
    { pick: [['Бывает.'], ['Кто это?', 'messenger|Я стою за твоим отражением. Не оборачивайся, с твоей стороны меня нет.']] },
    'messenger|Ваш проводник третий час трёт стекло. Думает, оно отстаёт из-за пыли.',
    'messenger|Останови его, пожалуйста. Мне щекотно.',
    {
      pick: [
        ['Где ты?', 'messenger|В вагоне-салоне. Только чуть позже, чем ты. Здравствуй.'],
        ['Я ему скажу.', 'messenger|Спасибо. Вот теперь здравствуй.'],
      ],
    },
    { quest: 'vusk_lights' },
  ],
}
