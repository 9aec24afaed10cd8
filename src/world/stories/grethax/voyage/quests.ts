// The voyage without a shore: the main missions of the third world, and those of Veklaith.
import type { QuestDef } from '../../../../core/content/quests.ts'
import type { GiveRecord } from '../../../../core/content/rewards.ts'

/**
 * Holds the rewards and the mission table of the voyage. A mission takes its reward from a row of
 * PAY and is put together by main or veklaith, which fill in what its kind has in common, and
 * quests gathers the results by id. The rows stand apart and are exported, so other code can use
 * the same amounts without copying them. Jade or items are left out where none are given. The
 * twelve q rows come to 65500 credits and 340 jade, the five others to 9500 credits and no jade.
 * With satisfies, the exact keys stay known, so a misspelt PAY.q13 fails to compile.
 */
export const PAY = {
  q1: { credits: 2500, items: { aether2: 2 } },
  q2: { jade: 40, credits: 5000, items: { exp3: 1, aether3: 1 } },
  q3: { jade: 40, credits: 5000, items: { exp3: 1, aether3: 1 } },
  q4: { jade: 40, credits: 3500, items: { aether3: 1 } },
  q5: { credits: 5000, items: { exp3: 1, aether3: 1 } },
  q6: { credits: 2500, items: { exp3: 1 } },
  q7: { credits: 4000, items: { exp3: 2 } },
  q8: { jade: 40, credits: 4000, items: { aether3: 1 } },
  q9: { jade: 40, credits: 5000, items: { exp3: 2, aether3: 2 } },
  q10: { jade: 65, credits: 12000, items: { exp3: 4, aether3: 3 } },
  q11: { jade: 30, credits: 10000, items: { exp3: 3 } },
  q12: { jade: 45, credits: 7000, items: { exp3: 2 } },
  lunch: { credits: 1500 },
  log: { credits: 1500 },
  spear: { credits: 2000 },
  sea: { credits: 2000, items: { aether3: 1 } },
  name: { credits: 2500 },
} satisfies Record<string, GiveRecord>

/**
 * Builds a mission of the main line. The type is fixed, while the chapter comes first as an
 * argument: q1 to q4 pass wander, q5 to q9 tower, q10 to q12 karmic. Because row is spread last, a
 * type or ch inside it would win over the values set here; Omit keeps both out of the literals
 * written below, so the compiler stops such a slip. Giver and face stay with the row, as they need
 * not be the same person: grethax_q11 is given by Веклайт but shows the face thequenes.
 */
const main = (ch: 'wander' | 'tower' | 'karmic', row: Omit<QuestDef, 'type' | 'ch'>): QuestDef => ({
  type: 'grobrax',
  ch,
  ...row,
})
/**
 * Builds one of the five companion missions, which share the type comp, the giver and the face, so
 * their rows carry only name, area, desc, reward and steps. The chapter is tower for all of them,
 * even for grethax_veklaith4, which plays on lf_scale like the karmic missions grethax_q10 and
 * grethax_q11. As in main, the row is spread last and Omit keeps the fixed fields out of it. A
 * companion mission that needs another giver or chapter can't be written through this helper.
 */
const veklaith = (row: Omit<QuestDef, 'type' | 'ch' | 'giver' | 'face'>): QuestDef => ({
  type: 'comp',
  ch: 'tower',
  giver: 'Веклайт',
  face: 'veklaith',
  ...row,
})

/**
 * The keys of missions and steps are what the game's state records, as grethax_q1 at step vote, so
 * renaming one cuts off states that hold the old key. The word done marks a finished mission and
 * can't serve as a step. A place in at is a map, or a map and a mark joined by a colon; Latin and
 * Cyrillic marks are different even where they look alike. A step with count lists the flags it
 * gathers, and ats pairs each of those flags with its own place, so a new flag belongs in both.
 * The first step has no desc, the later ones do.
 */
export const quests = {
  grethax_q1: main('wander', {
    name: 'Гость на диване',
    giver: 'Флихуси',
    face: 'flyhusi',
    area: 'express',
    desc: 'На диване в салоне сидит гостья, сквозь которую видно обивку. Она просит ехать на Гретакс, пока не поздно.',
    reward: PAY.q1,
    steps: {
      sofa: { text: 'Посмотреть, кто сидит на диване в салоне', at: 'express:ё' }, // no English: a mark
      quainyk: {
        text: 'Расспросить экипаж о Гретаксе',
        at: 'express:q',
        desc: 'Веклайт, который никогда не возражает, возразил и закрыл за собой дверь купе. Экипаж что-то знает. Или хотя бы догадывается.',
      },
      veklaith: { text: 'Поговорить с Веклайт', at: 'express_cabin:s', desc: 'Дверь купе открыта ровно на ширину вежливости.' },
      vote: {
        text: 'Проголосовать в салоне',
        at: 'express',
        desc: 'Поезд едет туда, куда решило общее собрание. Голоса разделились поровну, и остался один.',
      },
      lablun: {
        text: 'Попросить Лаблун подтянуть рельс',
        at: 'express:w',
        desc: 'Город плывёт, и рельс до него не достаёт на три метра неба. Лаблун говорит, что спина сегодня терпимая.',
      },
      meet: { text: 'Пройти к выходу', at: 'express:ж', desc: 'За окном паруса. На некоторых сушат бельё.' }, // no English: a mark
    },
  }),
  grethax_q2: main('wander', {
    name: 'Груз прорастает',
    giver: 'Квадик',
    face: 'quadyk',
    area: 'lf_cloud',
    desc: 'Ящики в гавани пускают побеги, один уже держит грузчика за ногу. Квадик спасает всех, кто попадётся, и ведёт счёт.',
    reward: PAY.q2,
    steps: {
      dock: { text: 'Осмотреть груз на причале', at: 'lf_cloud:q' },
      lanes: {
        text: 'Добраться по грузовым линиям до ворот ярмарки',
        at: 'lf_cloud:k',
        desc: 'Мостов в гавани нет: здесь ждут, пока подвинется контейнер. Пульты стоят по обе стороны.',
      },
      fair: {
        text: 'Найти ночлег на ярмарке',
        at: 'lf_haven:n',
        desc: 'Ворота открыты. Квадик знает, у кого есть кровати, и просит не торговаться первым.',
      },
    },
  }),
  grethax_q3: main('wander', {
    name: 'Ничья доска',
    giver: 'Клехогит',
    face: 'klehogyth',
    area: 'lf_haven',
    desc: 'Генерал Клехогит играет в камни третью сотню лет и приглашает гостей на один ход.',
    reward: PAY.q3,
    steps: {
      fair: { text: 'Спросить на ярмарке, как попасть к генералу', at: 'lf_haven:l' },
      seat: {
        text: 'Поговорить с Клехогит в Ставке',
        at: 'lf_seat:k',
        desc: 'Ставка открыта для всех, кто умеет ждать. Чай уже налили.',
      },
    },
  }),
  grethax_q4: main('wander', {
    name: 'Один вопрос машине',
    giver: 'Флихуси',
    face: 'flyhusi',
    area: 'lf_divination',
    desc: 'Флихуси дала себя поймать, чтобы задать Машине ответов один вопрос. Машина отвечает только тем, кто поедет.',
    reward: PAY.q4,
    steps: {
      hall: { text: 'Найти в Зале предсказаний Немок', at: 'lf_divination:n' },
      terminals: {
        text: 'Включить три терминала Машины ответов',
        at: 'lf_matrix:t',
        count: ['lf_pz_t', 'lf_pz_s', 'lf_pz_k'],
        ats: [
          ['lf_pz_t', 'lf_matrix:t'],
          ['lf_pz_s', 'lf_matrix:s'],
          ['lf_pz_k', 'lf_matrix:k'],
        ],
        desc: 'Время, место и последствия. По отдельности они не разговаривают.',
      },
      question: { text: 'Задать вопрос', at: 'lf_matrix:x', desc: 'Кольца сошлись. Вопрос можно задать один.' },
    },
  }),
  grethax_q5: main('tower', {
    name: 'Архив без архивариуса',
    giver: 'Греглайр',
    face: 'greglair',
    area: 'lf_sanctum',
    desc: 'Дела о мачте Трокзел лежат в архиве. Архивариус Греглайр лежит на них.',
    reward: PAY.q5,
    steps: {
      row: { text: 'Найти архивариуса в Нефритовом ряду', at: 'lf_sanctum:g' },
      plates: {
        text: 'Открыть двери хранилища',
        at: 'lf_sanctum:п', // no English: a mark
        count: ['lf_pz_gate1', 'lf_pz_gate2'],
        ats: [
          ['lf_pz_gate1', 'lf_sanctum:п'], // no English: a mark
          ['lf_pz_gate2', 'lf_sanctum:н'], // no English: a mark
        ],
        desc: 'Нефритовые подложки помнят порядок. Греглайр помнит, что порядок был.',
      },
      archive: {
        text: 'Найти в каталоге дела о мачте',
        at: 'lf_sanctum:k',
        desc: 'Двери открыты. Где-то здесь лежат три тысячи лет, подшитые по алфавиту.',
      },
    },
  }),
  grethax_q6: main('tower', {
    name: 'Олень из мачты',
    giver: 'Мастер Ловос',
    face: 'lovos',
    area: 'lf_artisan',
    desc: 'Кузница топит печи соком мачты. Мачта прислала за ним чёрного оленя.',
    reward: PAY.q6,
    steps: {
      hall: { text: 'Найти мастера у кузницы', at: 'lf_artisan:k' },
      delve: {
        text: 'Включить свет в Нижнем цехе',
        at: 'lf_delve:т', // no English: a mark
        desc: 'Олень ушёл вниз, в темноту. Луч там тоже есть, но смотрит в стену.',
      },
      forge: {
        text: 'Встретить оленя у кузницы',
        at: 'lf_artisan:x',
        desc: 'Снизу никто не вернулся, зато наверху стало тихо. Остальные звери разошлись.',
      },
    },
  }),
  grethax_q7: main('tower', {
    name: 'Собака идёт по запаху',
    giver: 'Мастер Ловос',
    face: 'lovos',
    area: 'lf_alchemy',
    desc: 'Солдаты Блокилос пускают корни на постах и просят не беспокоиться. Собака Товрик беспокоится.',
    reward: PAY.q7,
    steps: {
      yard: { text: 'Осмотреть пост у Комиссии по алхимии', at: 'lf_alchemy:k' },
      dog: {
        text: 'Одолжить собаку у мастера Ловос',
        at: 'lf_artisan:k',
        desc: 'Из сада идёт туман, в котором люди встречают сами себя. Нужна собака.',
      },
      fog: {
        text: 'Закрыть заслонки в тумане',
        at: 'lf_evemist',
        count: ['lf_smoke1', 'lf_smoke2', 'lf_smoke3'],
        ats: [
          ['lf_smoke1', 'lf_evemist:т'], // no English: a mark
          ['lf_smoke2', 'lf_evemist:у'], // no English: a mark
          ['lf_smoke3', 'lf_evemist:ф'], // no English: a mark
        ],
        desc: 'Туман варят три тигля. Товрик знает, где они: нажмите G, и он покажет след.',
      },
    },
  }),
  grethax_q8: main('tower', {
    name: 'Она не торгуется',
    giver: 'Мастер Глахо',
    face: 'glaho',
    area: 'lf_alchemy',
    desc: 'Мастер Глахо сварила эликсир от окончаний. Её последний урок идёт восемьдесят лет.',
    reward: PAY.q8,
    steps: {
      glaho: { text: 'Поговорить с Мастером Глахо', at: 'lf_alchemy:g' },
      furnace: {
        text: 'Остановить печь эликсира',
        at: 'lf_alchemy:x',
        desc: 'Урок окончен. Печь об этом не знает. Тайпло предлагает купить её целиком.',
      },
    },
  }),
  grethax_q9: main('tower', {
    name: 'Ящик на складе',
    giver: 'Кладовщик',
    face: 'taiplo',
    area: 'lf_cloud',
    desc: 'Настоящая Тайпло торговалась бы. Значит, она где-то ещё, и за место там берут посуточно.',
    reward: PAY.q9,
    steps: {
      crate: { text: 'Осмотреть ящик на складе в Кемоксе', at: 'lf_cloud:Ф' }, // no English: a mark
    },
  }),
  grethax_q10: main('karmic', {
    name: 'Берег внутри',
    giver: 'Жираган',
    face: 'zhiragan',
    area: 'lf_scale',
    desc: 'В трюме корабля лежит море. Его закрыли, и с тех пор о нём не принято спрашивать.',
    reward: PAY.q10,
    steps: {
      go: { text: 'Спуститься с Аптечной террасы на берег', at: 'lf_scale:v' },
      seals: {
        text: 'Снять обе печати',
        at: 'lf_scale',
        count: ['lf_seal_low', 'lf_seal_high'],
        ats: [
          ['lf_seal_low', 'lf_scale:г'], // no English: a mark
          ['lf_seal_high', 'lf_scale:з'], // no English: a mark
        ],
        desc: 'Лампы зажигают по порядку, а порядок поют детям. Стихи выбиты на камне.',
      },
    },
  }),
  grethax_q11: main('karmic', {
    name: 'Садовница',
    giver: 'Веклайт',
    face: 'thequenes',
    area: 'lf_scale',
    desc: 'Теквенес поклялась посадить сад на берегу и ждёт берега три тысячи лет. Ждать она больше не хочет.',
    reward: PAY.q11,
    steps: {
      enter: { text: 'Идти по дну моря', at: 'lf_scale:n' },
      roots: {
        text: 'Войти под корни Трокзела',
        at: 'lf_roots:v',
        desc: 'Мачта пьёт из дна. Всё, что на ней построено, слегка покачивается.',
      },
      heart: {
        text: 'Подойти к золотому сердцу',
        at: 'lf_roots:x',
        desc: 'Она стоит у сердца мачты и поливает его из маленькой лейки.',
      },
    },
  }),
  grethax_q12: main('karmic', {
    name: 'Пассажир',
    giver: 'Клехогит',
    face: 'hidreskan',
    area: 'lf_seat',
    desc: 'Корабль пришёл. Теперь надо придумать, что делают, когда пришли.',
    reward: PAY.q12,
    steps: {
      seat: { text: 'Поговорить с Клехогит', at: 'lf_seat:k' },
      gifts: {
        text: 'Собрать подарки для родни на берегу',
        at: 'lf_haven',
        count: ['lf_gift_haven', 'lf_gift_sanctum', 'lf_gift_terrace', 'lf_gift_cloud'],
        ats: [
          ['lf_gift_haven', 'lf_haven'],
          ['lf_gift_sanctum', 'lf_sanctum'],
          ['lf_gift_terrace', 'lf_terrace'],
          ['lf_gift_cloud', 'lf_cloud'],
        ],
        desc: 'Подарки несут пешком, через четыре квартала, и ни один нельзя поставить на землю.',
      },
      express: {
        text: 'Вернуться в поезд',
        at: 'express',
        desc: 'Хидрескан просил зайти. Он держал в лапах журнал и был очень серьёзен.',
      },
    },
  }),
  grethax_veklaith1: veklaith({
    name: 'Обед в папке',
    area: 'express',
    desc: 'Веклайт сходит с поезда. Без объявления, с папкой, в которой лежит обед.',
    reward: PAY.lunch,
    steps: {
      board: { text: 'Выйти с Веклайт из поезда', at: 'express:ы' }, // no English: a mark
      yard: {
        text: 'Найти на верфи того, кто летает',
        at: 'lf_navalia:g',
        desc: 'До обсерватории ходит ялик. Ходит он только на красный.',
      },
    },
  }),
  grethax_veklaith2: veklaith({
    name: 'Сорок отказов',
    area: 'lf_astrum',
    desc: 'В журнале обсерватории записаны сорок берегов, и ни один не подошёл. Веклайт хочет видеть подписи.',
    reward: PAY.log,
    steps: {
      astrum: { text: 'Прочесть журнал берегов', at: 'lf_astrum:x' },
      terrace: {
        text: 'Проводить Веклайт к врачу',
        at: 'lf_terrace:k',
        desc: 'Жираган знает его с пелёнок. Шапку она видит впервые.',
      },
    },
  }),
  grethax_veklaith3: veklaith({
    name: 'Чужое копьё',
    area: 'lf_terrace',
    desc: 'У алтаря водного двора кто-то ждёт. Он пришёл за своим мечом, а меч пришёл с Веклайт.',
    reward: PAY.spear,
    steps: {
      altar: { text: 'Подойти к алтарю водного двора', at: 'lf_terrace:x' },
      duel: {
        text: 'Остановить поединок',
        at: 'lf_terrace:x',
        desc: 'Скажеги не спорит, он бьёт. Лейтенант Бигар уже записывает, чем.',
      },
    },
  }),
  grethax_veklaith4: veklaith({
    name: 'Как записано',
    area: 'lf_scale',
    desc: 'Море откроется тому, кто его закрыл. В документах он значится под другим именем.',
    reward: PAY.sea,
    steps: {
      name: { text: 'Поговорить с Веклайт на берегу', at: 'lf_scale:k' },
      sea: { text: 'Открыть море', at: 'lf_scale:и', desc: 'Имя он уже сказал. Осталось сказать его морю.' }, // no English: a mark
    },
  }),
  grethax_veklaith5: veklaith({
    name: 'Выходной раз в год',
    area: 'lf_terrace',
    desc: 'Водный двор приготовил трон, Скажеги спросил о мече. Веклайт попросил время подумать и листок в клетку.',
    reward: PAY.name,
    steps: {
      sword: { text: 'Встретиться со Скажеги у алтаря', at: 'lf_terrace:x' },
      home: {
        text: 'Услышать ответ Веклайт водному двору',
        at: 'lf_terrace:k',
        desc: 'Листок исписан с двух сторон. На одной стоит слово «трон», и оно зачёркнуто.',
      },
    },
  }),
} satisfies Record<string, QuestDef>
