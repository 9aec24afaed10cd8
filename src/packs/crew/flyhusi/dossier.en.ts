// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Registers one flat table in which each key is a complete Russian string and each value its
// English. A key has to match its source letter for letter, line breaks and punctuation included,
// so an edit to the Russian means an edit to the key here. The marks inside the strings carry
// over: a leading `#` on the four movements, a `~` before each catalogue entry, and `\n` between
// paragraphs at the same places in both languages. The pair in braces, `{похудел|похудела}`,
// offers two forms of a verb; the English needs one form, so its value has no braces.
addEnDict({
  'Дама с нитями; в сводках происшествий «была замечена за час до»':
    'The lady with the threads; in incident reports, "seen an hour before"',
  'Город с оперным театром. Театр уцелел': 'A city with an opera house. The opera house survived',
  'Голос Шожам. Появляется за час до катастрофы, выносит из неё одну вещь и уходит, не ускоряя шага. Нити в её перчатке могут заставить человека сделать что угодно, поэтому она предпочитает просить.\nСобирает недописанные оперы. Ничего не объясняет. Утверждает, что судьба доставленного груза её не занимает, и регулярно приезжает в этом убедиться.':
    'The voice of Shozham. She appears an hour before a disaster, carries one thing out of it and leaves without quickening her step. The threads in her glove can make a person do anything, so she prefers to ask.\nShe collects unfinished operas. She explains nothing. She maintains that what becomes of a delivered cargo is no concern of hers, and calls regularly to make sure.',
  'Откуда вы знаете, где случится беда?': 'How do you know where disaster will strike?',
  'Перед ней всегда берут дыхание. Неужели вы не слышите? Вот, например, сейчас... Нет, это чайник.':
    'There is always an intake of breath. Can you really not hear it? Now, for instance... No, that is the kettle.',
  'Пробовала найти у неё рассылку. Рассылки нет. Жуть.': "Tried to find what feed she's subscribed to. There's no feed. Creepy.",
  'Почему только одну вещь?': 'Why only one thing?',
  'Потому что вторая рука нужна, чтобы закрыть за собой дверь.': 'Because one needs the other hand to close the door.',
  'Однажды вынесла две. Дверь держал я.': 'Once she carried two. I held the door.',
  'Из каталога собрания': 'From the Catalogue of Her Collection',
  '~«Мельничиха». Обрывается на слове «зато».\n~«Осада». Два акта; автор помирился с женой.\n~«Заря». Одна увертюра; заря не состоялась.\n~Без названия. Чистые листы, перевязанные лентой. Лучшая вещь в собрании.':
    '~"The Miller\'s Wife". Breaks off at the word "however".\n~"The Siege". Two acts; the composer made it up with his wife.\n~"Daybreak". Overture only; the day did not break.\n~Untitled. Blank sheets tied with ribbon. The finest thing in the collection.',
  '#I. Анданте\nДо лавы пятьдесят минут. Флихуси поднимается по лестнице, где все бегут вниз, и входит без стука. Старик за роялем не оборачивается: ему осталось двенадцать тактов. Она пришла за партитурой и садится ждать. Он пишет такт. Зачёркивает. В окне розовеет. Она смотрит на часы, на рукопись, на его затылок с детским вихром.\n— Вы взяли не то, — говорит потом Скофиблак.\nСтарик жив до сих пор и не простил. Двенадцать тактов он так и не придумал.':
    '#I. Andante\nFifty minutes to the lava. Flyhusi climbs a staircase that everyone else is running down, and enters without knocking. The old man at the piano doesn\'t turn round: he has twelve bars to go. She has come for the score, and sits down to wait. He writes a bar. Strikes it out. The window is turning pink. She looks at her watch, at the manuscript, at the back of his head with its small boy\'s tuft.\n"You took the wrong item," Skofyblak says afterwards.\nThe old man is still alive and has not forgiven her. He never did think of the twelve bars.',
  '#II. Скерцо\nВ убежище один стол. На одном его конце взрывается игра, на другом четвёртый час точат меч. Флихуси натягивает две нити, едва-едва, и наступает мир: девочка убавляет звук, мужчина откладывает брусок. Так каждый вечер, три года. Она немного презирает себя за это.\nОднажды, сняв перчатку, она засыпает в кресле. Просыпается в ужасе: нити лежат на полу. Тихо. Игра идёт без звука, брусок обёрнут тряпкой. На ней чей-то плащ.\n— Мы их ещё в первый месяц перерезали, — шепчет Скофиблак. — Спи.':
    '#II. Scherzo\nThe hideout has one table. At one end a game is exploding; at the other a sword is in its fourth hour of sharpening. Flyhusi draws two threads taut, very slightly, and there is peace: the girl turns down the sound, the man lays aside the stone. So it goes every evening for three years. She rather despises herself for it.\nOne night she takes off her glove and falls asleep in the chair. She wakes in horror: the threads are lying on the floor. Silence. The game is on mute, the whetstone wrapped in a rag. Somebody\'s coat is over her.\n"We cut those the first month," Skofyblak whispers. "Go back to sleep."',
  '#III. Ларго\nЕй одиннадцать, она стоит за кулисой. На сцене мать берёт дыхание перед последней арией, и девочка впервые слышит под этим вдохом другой, огромный. Она знает, что остался час. Она может крикнуть. Но мать так долго ждала этой роли, а ария такая короткая, и потом ещё поклоны...\nОна решает дослушать.\nТеатр, как сказано, уцелел; не уцелел мост, по которому все возвращались. С тех пор Флихуси приходит вовремя и не выносит финалов. Пластинку она всегда снимает за минуту до конца.':
    '#III. Largo\nShe is eleven, standing in the wings. On stage her mother draws breath for the last aria, and beneath that breath the girl hears, for the first time, another, enormous. She knows there is an hour left. She could cry out. But her mother has waited so long for this part, and the aria is so short, and then there are only the curtain calls...\nShe decides to hear it to the end.\nThe opera house, as has been said, survived. The bridge by which everyone went home did not. Since then Flyhusi has been punctual, and cannot abide finales. She always lifts the needle a minute early.',
  '#IV. Рубато\nОдну нить она всё-таки оставила. Тонкую, под биркой, на всякий случай: груз только что научился ходить. Через три мира нить доносит пустяки. Груз споткнулся. Груз ест. Груз лезет в урну. Груз падает, надолго, и она стоит посреди чужого вокзала, намотав нить на палец до синевы. Одно движение, и он поднимется. Медленнее, говорит она себе. Ещё медленнее.\nНить вздрагивает: встал. Сам. Кто-то подал руку.\nФлихуси достаёт ножницы. Смотрит на них. Ножницы, пожалуй, тупые; как-нибудь в другой раз.':
    '#IV. Rubato\nShe did leave one thread. A fine one, under the tag, just in case: the cargo had only just learned to walk. Across three worlds it brings her trifles. The cargo has tripped. The cargo is eating. The cargo is in a bin. The cargo falls, and stays down, and she stands in the middle of a foreign station with the thread wound round her finger until it is blue. One twitch and it would rise. Slower, she tells herself. Slower still.\nThe thread quivers: it is up. Unaided. Or somebody gave it a hand.\nFlyhusi takes out her scissors. She looks at them. They seem rather blunt; some other time, perhaps.',
  'Здравствуй, груз. Не вставай. Впрочем, нет, встань: хочу посмотреть, как у тебя выходит.':
    "Hello, cargo. Don't get up. No, do: I want to see how you manage it.",
  'Не пугайся. Я просто в гости. Через час ничего не будет.':
    "Don't be alarmed. This is a social call. Nothing will happen in an hour.",
  'Не прощаемся. Поставим фермату.': 'Let us not say goodbye. Let us hold the note.',
  'Слушаю оперы до того места, где умер автор. Дальше каждый раз по-новому.':
    'I listen to operas up to the point where the composer died. After that they are different every time.',
  'Люди, которые хлопают в паузе. Пауза и была самым главным.': 'People who applaud in the rest. The rest was the whole point.',
  'Ты {похудел|похудела}. Мне это совершенно безразлично. Чем они тебя кормят?':
    "You've lost weight. It is a matter of complete indifference to me. What are they feeding you?",
  'Модерато, на две четверти, и никакой коды. Я выбрала тебе хороший поезд.':
    'Moderato, in two-four, and no coda in sight. I chose you a good train.',
  'Когда все бегут, иди шагом. Тебя примут за причину и пропустят.':
    'When everyone is running, walk. They will take you for the cause and let you through.',
  'Престо, престиссимо и крошки в клавишах. Если она замолчит, я, вероятно, кого-нибудь убью.':
    'Presto, prestissimo, and crumbs in the keys. If she ever fell silent, I should probably kill someone.',
  'О Скофиблак': 'About Skofyblak',
  'Четыреста тактов паузы, и вступает всегда вовремя. Мечта дирижёра.':
    "Four hundred bars' rest, and he always comes in on time. A conductor's dream.",
  'О Скажеги': 'About Skazhegy',
  'Настраивайтесь. Я подожду.': "Tune up. I'll wait.",
  'Крещендо... ещё немного.': 'Crescendo... a little more.',
  'А теперь тутти. Падайте.': 'And now, tutti. You may fall.',
  'Пианиссимо.': 'Pianissimo.',
  'Фальшиво.': 'Out of tune.',
  'Только... не финал...': 'Anything... but a finale...',
  'Да капо.': 'Da capo.',
  'На этом и оборвём.': 'Let us break off there.',
})
