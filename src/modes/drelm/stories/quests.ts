// The missions of the storyteller in the covered cage.
import type { QuestDef } from '../../../core/content/quests.ts'
import type { GiveRecord } from '../../../core/content/rewards.ts'

/**
 * Kept apart from the missions so that a reward has one place to change; quests points at these
 * same objects. The satisfies clause checks the shape yet keeps the exact keys, so PAY.tale is
 * known to the compiler and a misspelt one is an error. The tests repeat two of the amounts, 40
 * jade for the tale and one exp3 for the cover, and have to follow a change here.
 */
export const PAY = {
  tale: { jade: 40, credits: 4000 },
  decor: { credits: 4000, items: { exp3: 1 } },
} satisfies Record<string, GiveRecord>

/**
 * The key of a step is also the value found in game.state.quests while the mission stands at it:
 * drelm_tale goes through witness and tell to 'done'. Renaming a step therefore touches scripts,
 * tests and games already under way, not just this table. A place joins map and mark with a colon,
 * so 'lf_alley:f' is the spot the tests visit as map lf_alley, mark f. Several steps share that
 * spot, and it is the state of the mission that tells them apart. The Russian strings are keys in
 * quests.en.ts as well.
 */
export const quests = {
  drelm_tale: {
    name: 'Мастерское приукрашивание Флизирон',
    giver: 'Флизирон',
    type: 'adv',
    ch: 'adv_grethax',
    face: 'flyziron',
    area: 'lf_alley',
    desc: 'Клетка под чехлом рассказывает прохожим вашу историю. В ней всё правда, кроме подробностей.',
    reward: PAY.tale,
    steps: {
      cage: { text: 'Послушать клетку под чехлом', at: 'lf_alley:f' },
      witness: {
        text: 'Найти честного свидетеля: Квадик на причале',
        at: 'lf_cloud:q',
        desc: 'Рассказчик согласен на поправки, если их внесёт честный человек. Квадик честная даже с ящиками.',
      },
      tell: {
        text: 'Вернуться к клетке с поправками',
        at: 'lf_alley:f',
        desc: 'Квадик записала, как всё было. Получилось полстраницы.',
      },
    },
  },
  drelm_decor: {
    name: 'Под чехлом',
    giver: 'Флизирон',
    type: 'adv',
    ch: 'adv_grethax',
    face: 'flyziron',
    area: 'lf_alley',
    desc: 'Флизирон просит новый чехол для клетки. Самый уродливый, какой найдётся.',
    reward: PAY.decor,
    steps: {
      cloth: { text: 'Найти уродливую ткань у прилавка Тайпло', at: 'lf_haven:n' },
      listen: {
        text: 'Сыграть первый этап Гриплут до конца',
        at: 'lf_alley:f',
        desc: 'Посреди истории чехол не меняют. Её придётся дослушать, с битой в руках.',
      },
      lift: {
        text: 'Сменить чехол на клетке',
        at: 'lf_alley:f',
        desc: 'История кончилась, и старый чехол можно снять. Смотреть под него никто не просил.',
      },
    },
  },
} satisfies Record<string, QuestDef>
