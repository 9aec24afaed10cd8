// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Each key is a whole Russian text, so a change of one comma or line break there needs the same
// change here. The translations keep the marks that open a line, # before a title and ~ before a
// point of the order, and they keep the same number of \n breaks, so both languages split into the
// same lines. Plants keep a person's pronoun in English: the geranium is "her", while the cactus
// and the onion are "him". The cactus entry is in single quotes with its apostrophe escaped,
// because the notes quoted in it use double quotes.
addEnDict({
  'Стена; за глаза «мама»': 'The Wall; behind his back, "Mother"',
  'Мабреска, стража Типлажу': 'Mabreska, the Thyplazhu guard',
  'Капитан стражи Типлажу. За его щитом помещается взвод, и весь этот взвод в шапках. В бою напевает колыбельные, сам того не замечая; враги находят это самым страшным.\nНе потерял на стене ни одного бойца. Комнатных растений потерял тридцать восемь и на каждое завёл историю болезни.':
    'Captain of the Thyplazhu guard. A platoon fits behind his shield, and every man in it has his hat on. In battle he hums lullabies without knowing it, which enemies find the worst part.\nHe has never lost a soldier on the wall. He has lost thirty-eight house plants, and kept a case history for each.',
  'Что главное в обороне?': 'What matters most in defence?',
  'Сухие ноги. Вы, кстати, на камне сидите. Встаньте, я подожду. Вот, возьмите мою рукавицу, подложите.':
    "Dry feet. You're sitting on cold stone, by the way. Get up, I'll wait. Here, take my mitten and sit on that.",
  'Опрос прерван: опрашивающую напоили молоком и уложили.':
    'Interview suspended: the interviewer was given hot milk and put to bed.',
  'Правда, что вас нельзя свалить с первого раза?': "Is it true you can't be knocked down at the first try?",
  'Можно. Но я как подумаю, что земля холодная, а бойцы смотрят и потом повторят...':
    "I can. But then I think how cold the ground is, and the men are watching, and they'll all want to try it...",
  'С ДЕТСТВА ТАКОЙ. Из люльки выпал и поправил на мне одеяло.': 'ALWAYS BEEN LIKE THAT. Fell out of his cradle and tucked me in.',
  'Приказ по гарнизону № 212': 'Garrison Order No. 212',
  '~1. Сосульки не есть.\n~2. Чужие тоже.\n~3. Кому страшно, подойти ко мне после отбоя. Кому не страшно, измерить температуру.':
    "~1. Icicles are not to be eaten.\n~2. Nor are other people's.\n~3. Anyone who is frightened will see me after lights out. Anyone who is not will take his temperature.",
  '#Больная № 1, герань\nПонедельник. Принята на довольствие. Бодра. Полил.\nВторник. Показалось, что зябнет. Полил тёплым, укутал горшок портянкой.\nСреда. Бледна. Малина, мёд, горчичник на нижний лист.\nЧетверг. Дежурил у подоконника всю ночь, дышал на неё.\nПятница. Всё.\nЦветочница спросила, что я с ней делал. Я зачитал. Она долго молчала, а потом сказала, что сама бы от такого не отказалась, но она не герань. Не понял. Купил фиалку.':
    "#Patient No. 1, Geranium\nMonday. Taken on the strength. Cheerful. Watered.\nTuesday. Seemed chilly. Watered warm, wrapped the pot in a sock.\nWednesday. Pale. Raspberries, honey, a mustard plaster on the bottom leaf.\nThursday. Sat up all night at the sill, breathing on her.\nFriday. Gone.\nThe florist asked what I had done to her. I read this out. She was quiet for a long time and then said she wouldn't mind some of that herself, but then she wasn't a geranium. Did not follow. Bought a violet.",
  '#Больной № 17, кактус\nВзят как не требующий ухода. Ухаживаю.\nНа пятый день нашёл в горшке записку: «Хватит воды. Кактус». Обрадовался: больной идёт на контакт. Спросил письменно, нет ли жалоб. Ответ: «Сам когда спал?» Переписывались месяц. Я рассказал ему то, чего никому не говорю: что по ночам пересчитываю бойцов и боюсь сбиться. Он ответил: «Дурак, я тобой горжусь», — и капнул машинным маслом.\nПочерк сестры я узнал с первой записки. Кактус погиб. Пишет до сих пор.':
    '#Patient No. 17, Cactus\nChosen as needing no care. Am caring for him.\nOn day five found a note in the pot: "Enough water. Cactus." Delighted: patient is responding. Asked in writing whether he had any complaints. Reply: "When did YOU last sleep?" We corresponded for a month. I told him what I tell nobody, that I count my men at night and am afraid of coming out short. He wrote, "Proud of you, you lump," and there was a spot of machine oil on it.\nI knew my sister\'s writing from the first note. The cactus died. He still writes.',
  '#Больной № 26, лук\nЗаписей за неделю нет: был буран, нас отрезало на дальней башне. Двенадцать человек, один новенький, совсем мальчик, стал засыпать на морозе. Я пел ему все колыбельные, какие знаю, только наоборот, побудительно. Не помогало. Еда вышла. Лук был при мне, за пазухой, и как раз впервые дал стрелку. Зелёную, с палец. Ни один ещё так далеко не заходил.\nМальчик от горечи заплакал и проснулся. Теперь сержант. Больного № 26 считать павшим при исполнении.':
    '#Patient No. 26, Onion\nNo entries for a week: blizzard, and we were cut off in the far tower. Twelve men. One was new, just a boy, and began dropping off in the cold. I sang him every lullaby I know, only backwards, to rouse him. No good. Food ran out. I had the onion with me, inside my coat, and he had just put out his first shoot. Green, a finger long. None of them had ever got so far.\nIt was so sharp the boy cried and woke up. He is a sergeant now. Patient No. 26 to be listed as fallen in the line of duty.',
  '#Без номера, не знаю кто\nОбнаружен после оттепели в щели стены, на самом ветру. Жёлтый, лохматый. Никто не сажал. Я побежал за шарфом, лейкой и грелкой, принёс. Стою. Он качается и, по-моему, совершенно здоров.\nВспомнил, как не пускал младшую в поля, а она ушла и выросла.\nЛечение назначил такое: отойти на три шага. Выполняю шестой день, очень тяжело. Сегодня он поседел и разлетелся, я чуть не умер. Цветочница говорит, теперь их будет сто. Пригласил её посмотреть.':
    "#No Number, Don't Know Who\nFound after the thaw in a crack of the wall, full in the wind. Yellow, shaggy. Nobody planted him. I ran for a scarf, a watering can and a hot bottle, and brought them. Stood there. He sways about and appears to be perfectly well.\nRemembered how I wouldn't let our youngest go out to the fields, and she went, and grew up.\nTreatment prescribed: stand three paces back. Sixth day of it, very hard going. Today he turned white and blew away, and I nearly died. The florist says now there will be a hundred. Have asked her to come and look.",
  'Капитан Трикешал. Горло закрой, боец. Вот теперь здравствуй.':
    'Captain Trikeshal. Cover your throat, soldier. There. Now, how do you do.',
  'Завтрак был? Горячий? По глазам вижу, что печенье.': 'Had breakfast? A hot one? I can see from your eyes it was a biscuit.',
  'Как дойдёшь, дай знать. Я всё равно не лягу.': "Let me know when you get there. I shan't be going to bed anyway.",
  'Вяжу в карауле. Спицы казённые, считаются холодным оружием.':
    'I knit on watch. The needles are army issue and count as side arms.',
  'Голые щиколотки. Иду по городу, и сердце кровью обливается.': 'Bare ankles. I walk through town and my heart bleeds.',
  'Я сам шапку терпеть не могу. Колется. Но если я сниму, они же все снимут.':
    "I can't stand a hat myself. It itches. But if I take mine off, they all will.",
  'Хороший поезд, тёплый. Из третьего окна дует. Я пока постою у него спиной.':
    "A good train, and warm. There's a draught from the third window. I'll just stand with my back to it.",
  'Плакать на морозе нельзя. Зайди в тепло, поплачь как следует, потом вытрись насухо.':
    'Never cry in the cold. Come indoors, have a proper cry, then dry yourself thoroughly.',
  'Сестра поёт без шарфа, и так громко. Я хожу на все концерты. Стою сзади с полосканием.':
    'My sister sings without a scarf, and so loudly. I go to every concert. I stand at the back with the gargle.',
  'О Брокефас': 'About Brokefas',
  'Младшая живёт в палатке. В палатке! Я дышу носом и ничего не говорю.':
    'Our youngest lives in a tent. A tent! I breathe through my nose and say nothing.',
  'О Байфам': 'About Baifam',
  'Размялись? Тогда держим строй.': 'All warmed up? Then hold the line.',
  'Остынь, простудишься.': "Cool off. You'll catch a chill.",
  'Все за меня, тут не дует!': 'Everyone behind me, out of the draught!',
  'Застегнулись до верха.': 'Top buttons, everybody.',
  'Я только присел.': 'I only sat down for a moment.',
  'Упал, отряхнулся, шапку поправил.': 'Down, up, dust off, hat straight.',
  'Баю-бай... ничего.': "Hush-a-bye... it's nothing.",
  'На холодное... не ложитесь...': "Don't lie... on cold ground...",
  'Полежал и хватит, почки застужу.': 'Enough lying about. Bad for the kidneys.',
  'Вспотели? Всем переодеться в сухое.': 'Worked up a sweat? Dry shirts, all of you.',
})
