// Two squads change places for science, and the guild's board gets its jobs done, badly and well.
import type { QuestDef } from '../../../core/content/quests.ts'
import type { GiveRecord } from '../../../core/content/rewards.ts'

/**
 * Rewards are kept under short names so that a quest refers to one instead of repeating the
 * numbers. `satisfies` checks each entry as a `GiveRecord` yet keeps the exact keys, so a misspelt
 * `PAY.lake` fails to compile. The three jobs from the board use `toads`, `blast` and `lake`:
 * together 5000 + 5000 + 6000 = 16000 credits and 2 + 2 + 3 = 7 `exp2`. `end` goes to the farewell
 * quest and is the one entry with jade.
 */
export const PAY = {
  toads: { credits: 5000, items: { exp2: 2 } },
  blast: { credits: 5000, items: { exp2: 2 } },
  lake: { credits: 6000, items: { exp2: 3 } },
  job: { credits: 3000, items: { exp1: 3 } },
  end: { jade: 60, credits: 12000, items: { exp3: 3 } },
} satisfies Record<string, GiveRecord>

/** Set when a toad of the hunt is beaten. */
const TOADS = [1, 2, 3, 4, 5].map((n) => `k_ks_toad_a${n}`)

/**
 * Fills in the two fields that the quests below share, so `ks_q1` comes out with `type: 'comp'`
 * and `ch: 'ks'` ahead of its own fields. The row is spread last and would win over both defaults;
 * the `Omit` in its type is what keeps a row from naming them. A quest of another type or chapter
 * therefore can't be built with this helper.
 */
const quest = (row: Omit<QuestDef, 'type' | 'ch'>): QuestDef => ({ type: 'comp', ch: 'ks', ...row })

/**
 * Places are written as a map, a colon and a mark, and several steps may share one: the Golden
 * Toad and the reeds are both at `ax_meadow:т`. Some marks are Cyrillic letters that look Latin,
 * so `к` in `ax_guild:к` is not the `k` of `ax_lake:k`, and retyping one on the wrong keyboard
 * names a different mark. In `ks_qa` the hunt pairs each flag with its own place, `k_ks_toad_a1`
 * with `ax_meadow:1` up to `k_ks_toad_a5` with `ax_meadow:5`, and counts the same five flags.
 * `ks_q5` counts three flags, one for each job. `satisfies` keeps the quest ids and step names as
 * exact types.
 */
export const quests = {
  ks_q1: quest({
    name: 'Замените нас на работе',
    giver: 'Хидрескан',
    face: 'hidreskan',
    area: 'express',
    desc: 'Поезд поймал сигнал. Кто-то просит замену на работе, подробно и с жалобами.',
    steps: {
      talk: { text: 'Узнать у Хидрескан, что за сигнал', at: 'express:p' },
      fly: { text: 'Выйти из поезда на Греврар', at: 'express:o', desc: 'Рельс кончается на лугу. Луг квакает.' },
    },
  }),
  ks_q2: quest({
    name: 'Лучший отряд Байтре',
    giver: 'Рагепло',
    face: 'rageplo',
    area: 'ax_meadow',
    desc: 'Отряд искателей приключений спас Байтре столько раз, что его больше не отпускают в отпуск.',
    steps: {
      land: { text: 'Осмотреть луг', at: 'ax_meadow:a' },
      town: {
        text: 'Войти в Байтре',
        at: 'ax_meadow:x',
        desc: 'С отрядом ворота открывают. Стражник просит вытереть жабу о коврик.',
      },
    },
  }),
  ks_q3: quest({
    name: 'Научный подход',
    giver: 'Тарвеша',
    face: 'luna',
    area: 'ax_guild',
    desc: 'Кайскин прислала куклу измерить КПД местного отряда. Кукла уже плачет.',
    steps: {
      guild: { text: 'Зайти в гильдию', at: 'ax_town:r' },
      card: {
        text: 'Поговорить с Тарвеша у стойки',
        at: 'ax_guild:л', // no English: a mark
        desc: 'Без карточки искателя в гильдии не дают ни заданий, ни соли.',
      },
    },
  }),
  ks_q4: quest({
    name: 'Подпись под ужин',
    giver: 'Пугригре',
    face: 'pugrigre',
    area: 'ax_guild',
    desc: 'Кукла Кайскин предлагает обменяться отрядами, ради науки. Пугригре спрашивает, есть ли в поезде диван.',
    steps: { dinner: { text: 'Сесть за стол к Пугригре', at: 'ax_guild:к' } }, // no English: a mark
  }),
  ks_q5: quest({
    name: 'Три задания с доски',
    giver: 'Тарвеша',
    face: 'luna',
    area: 'ax_guild',
    desc: 'Вы командуете лучшим отрядом Байтре. Доска ждёт, горожане прячут посуду.',
    steps: {
      jobs: {
        text: 'Выполнить задания гильдии',
        at: 'ax_guild:б', // no English: a mark
        count: ['ks_toads', 'ks_blast', 'ks_lake'],
      },
    },
  }),
  ks_qa: quest({
    name: 'Гигантские жабы',
    giver: 'Тарвеша',
    face: 'rageplo',
    area: 'ax_meadow',
    desc: 'Пять гигантских жаб на лугах у западной стены. Платят за каждую, извиняются за всех.',
    reward: PAY.toads,
    steps: {
      go: { text: 'Выйти на луга за стенами', at: 'ax_meadow:a' },
      hunt: {
        text: 'Победить гигантских жаб',
        ats: TOADS.map((flag, i) => [flag, `ax_meadow:${i + 1}`]),
        count: TOADS,
        desc: 'Жабы глотают целиком. Рагепло просит не спешить с освобождением.',
      },
      gold: { text: 'Победить Золотую жабу у пруда', at: 'ax_meadow:т', desc: 'Она золотая и очень чем-то недовольна.' }, // no English: a mark
      tadpole: { text: 'Посмотреть, что плещется в камышах', at: 'ax_meadow:т', desc: 'Недовольна она была не просто так.' }, // no English: a mark
    },
  }),
  ks_qb: quest({
    name: 'Обход холма у старого замка',
    giver: 'Тарвеша',
    face: 'grorax',
    area: 'ax_fort',
    desc: 'Каждый день в одно и то же время с холма гремит. Жители просят найти виновного.',
    reward: PAY.blast,
    steps: {
      hill: { text: 'Подняться на холм у старого замка', at: 'ax_fort:x' },
      chant: {
        text: 'Дать Гроракс договорить',
        at: 'ax_fort:h',
        desc: 'Виновный найден. Он в шляпе, ростом с посох, и ему осталась последняя строчка.',
      },
      carry: {
        text: 'Отнести Гроракс в особняк',
        at: 'ax_mansion:x',
        desc: 'После взрыва маг не ходит. Маг даёт советы, как его нести.',
      },
    },
  }),
  ks_qc: quest({
    name: 'Очистить озеро',
    giver: 'Тарвеша',
    face: 'zibek',
    area: 'ax_lake',
    desc: 'Вода в озере испортилась. Нужен жрец. Аллигаторам он тоже нужен, поэтому нужна ещё и клетка.',
    reward: PAY.lake,
    steps: {
      go: { text: 'Дойти до озера', at: 'ax_lake:x' },
      cage: {
        text: 'Охранять клетку Зибек',
        at: 'ax_lake:k',
        desc: 'Она чиста сердцем и будет сидеть в воде, пока вода не поймёт.',
      },
      home: {
        text: 'Отвести Зибек в особняк',
        at: 'ax_mansion:x',
        desc: 'Из клетки она выходить не хочет. Там безопасно и никто не просит денег.',
      },
      dungeon: {
        text: 'Дойти до мастерской Туглол',
        at: 'ax_lovraim:t',
        desc: 'Отряд поезда идёт по плану. Пугригре ищет, что бы такое уронить.',
      },
    },
  }),
  ks_q6: quest({
    name: 'Разбудили',
    giver: 'Стражник',
    face: 'axguard',
    area: 'ax_gate',
    desc: 'Под старым замком триста лет спала осадная машина. Ежедневный взрыв сработал как будильник.',
    steps: {
      boss: { text: 'Защитить южные ворота Байтре', at: 'ax_town:x' },
    },
  }),
  ks_q7: quest({
    name: 'Обмен отрядами',
    giver: 'Кайскин',
    face: 'kaiskyn',
    area: 'ax_meadow',
    desc: 'Отчёт готов. Пора возвращать отряды, и все почему-то долго завязывают шнурки.',
    reward: PAY.end,
    steps: { farewell: { text: 'Попрощаться на лугу', at: 'ax_meadow:a' } },
  }),
} satisfies Record<string, QuestDef>
