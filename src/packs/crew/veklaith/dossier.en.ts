// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Архив (на стук откликается)': 'The Archive (answers to a knock)',
  'Прочерк. Чернилами, по линейке': 'A dash. In ink, with a ruler',
  'Охраняет поезд и ведёт его архив. Спит там же, на полу, между буквами «К» и «Л». Копьём владеет гораздо лучше, чем положено архивариусу, и не объясняет почему.\nОбходится почти без глаголов. У него есть карточка на каждого пассажира, каждую станцию и каждую разбитую чашку. Нет только одной, на него самого.':
    "He guards the train and keeps its archive. He sleeps there too, on the floor, between K and L. He handles a spear far better than an archivist should, and doesn't say why.\nHe gets by almost without verbs. He has a card for every passenger, every station and every broken cup. The only one missing is his own.",
  'Чем вы занимались до поезда?': 'What did you do before the train?',
  'Детство. Следующий вопрос.': 'Childhood. Next question.',
  'У меня прошлого нет, а у него есть, и он не пользуется. Ну не обидно?':
    "I haven't got a past, and he's got one and never uses it. Is that fair?",
  'Вам правда нравится этот кофе?': 'Do you really like that coffee?',
  'Горький. Солёный. Немного ила. Да.': 'Bitter. Salty. A little silt. Yes.',
  'Единственный человек со вкусом на девять станций вокруг.': 'The only person of taste for nine stations around.',
  'Правила архива': 'Rules of the Archive',
  '~Руки — сухие.\n~Карточки — на место.\n~Вспышка — нет.\n~Дашас, это тебе.\n~Чужие слёзы над старыми письмами — без записи.':
    "~Hands: dry.\n~Cards: back in place.\n~Flash: no.\n~Dashas, this means you.\n~Other people's tears over old letters: not noted.",
  '#Карточка 1. Заяц\nНочь, ливень, полустанок. В багажном вагоне мальчик. Мокрый, без билета, с копьём не по росту. Вокруг тридцать мешков неразобранных бумаг. Сна нет. К утру бумаги по алфавиту. В дверях проводник, за ним женщина с кофейником. Долгая пауза. Вопрос проводника: «Имя?» Перед глазами корешки двух последних папок: «Век» и «Лайт». Ответ. Женщина, без улыбки: «Бывает». Вторая чашка на столе. Записано.':
    '#Card 1. Stowaway\nNight, downpour, a halt. In the luggage van, a boy. Wet, no ticket, a spear too tall for him. All around, thirty sacks of unsorted papers. No sleep. By morning, the papers in alphabetical order. In the doorway the conductor, behind him a woman with a coffee pot. Long pause. The conductor\'s question: "Name?" At eye level, the spines of the last two folders: "Vek" and "Laith". An answer. The woman, straight-faced: "Common enough." A second cup on the table. Noted.',
  '#Карточка 812. Польза\nЛичный учёт, тайный. Слева расход: суп, мыло, место на полу. Справа приход: дежурства, опись, четыре отбитых нападения. Цель: правый столбец длиннее левого. В ноябре простуда. Девять дней пластом. Бульон, грелка, чтение вслух. Долг катастрофический. На десятый день чемодан собран, тетрадь напоследок открыта. В правом столбце чужой почерк, с завитушками: «Дал о себе позаботиться. Девять дней. Очень выручил». Чемодан разобран. Записано.':
    '#Card 812. Usefulness\nPrivate accounts, secret. On the left, costs: soup, soap, floor space. On the right, returns: watches, inventory, four raids repelled. Object: right column longer than left. In November, a chill. Nine days flat. Broth, hot bottle, reading aloud. Debt catastrophic. On the tenth day, suitcase packed, one last look at the ledger. In the right column another hand, with flourishes: "Let us look after him. Nine days. Enormous help." Suitcase unpacked. Noted.',
  '#Карточка 2040. Стакан\nНеисправность: вода. В моём присутствии наклон в мою сторону. В стаканах, в вазе, в супе. Градуса три, в грустные дни пять. Меры: место у окна, ссылки на повороты. Вчера стоянка. Путь прямой, ужин, на столе шесть стаканов. Все шесть ко мне. Тишина. Затем Лаблун, под столом, с тростью. Тихий гул. Все шесть к нему. «Опять моя дыра шалит, коллеги». Передача соли. Записано. С благодарностью.':
    '#Card 2040. A Glass\nFault: water. In my presence, a tilt towards me. In glasses, in the vase, in soup. Three degrees or so, five on sad days. Measures: a window seat, remarks about curves. Yesterday, a halt. Level track, supper, six glasses on the table. All six my way. Silence. Then Lablun, under the table, with the cane. A low hum. All six his way. "My black hole playing up again, colleagues." Passing of the salt. Noted. With thanks.',
  '#Карточка 3377. Колыбельная\nТри часа ночи. Дашас в архиве, в одеяле: опять сон про лёд. Просьба: что-нибудь спеть. Репертуар: одна песня, домашняя, запретная. Про четыре лампы на берегу. Восемь лет ни разу вслух. Первый куплет шёпотом. Второй в голос. На третьем Дашас уже без сознания, поперёк буквы «М». Четвёртый куплет всё равно. Для кого — не установлено. На карточке пятно. Происхождение: протечка крыши. Крыша исправна. Записано.':
    '#Card 3377. Lullaby\nThree in the morning. Dashas in the archive, in a blanket: the ice dream again. Request: a song, any song. Repertoire: one, from home, off limits. About four lamps on a shore. Not once aloud in eight years. First verse in a whisper. Second out loud. By the third, Dashas unconscious across the letter M. Fourth verse all the same. For whom: not established. On this card, a stain. Cause: leak in the roof. Roof in good repair. Noted.',
  '#Карточка 0. Причина\nВозраст: четырнадцать. Должность: наследник. Имущество: море, одно, с ключом. Вечером гостья, садовница, очень ласковая. Просьба: ключ, на одну ночь. На её рукаве росток, а в ростке чьё-то лицо. Взрослым ни слова: половина из них у неё в друзьях, какая — неизвестно. Море на замок. Ключ в горло, песней. Бегом на платформу. Много лет уверенность: трусость. Сегодня поправка, рукой Жираган: «Ребёнок. Спас город. Уши надрать». Записано.':
    '#Card 0. The Reason\nAge: fourteen. Post: heir. Property: one sea, with key. In the evening a visitor, a gardener, very gentle. Her request: the key, for one night. On her sleeve a seedling, and in the seedling somebody\'s face. Not a word to the adults: half of them her friends, which half unknown. The sea under lock. The key down the throat, as a song. A run to the platform. For years, a certainty: cowardice. Today a correction, in Zhiragan\'s hand: "A child. Saved the city. Ears to be boxed." Noted.',
  '#Карточка без номера. Веклайт\nНедостающая. Заполнение трижды отложено: в графе «Имя» два варианта, в графе «Дом» тоже. Оставлена на столе до утра. Утром на ней кофейный круг, чернильный отпечаток пальца, шерсть проводника и снимок спины. В графе «Дом» печатными буквами: «ТУТ». Документ испорчен безнадёжно. Замене не подлежит. Место: между «В» и «Г». Внизу одна строка от себя, с глаголом, в виде исключения. Я остаюсь.':
    '#Unnumbered Card. Veklaith\nThe missing one. Completion thrice postponed: two candidates for "Name", two for "Home". Left on the desk overnight. On it by morning: a coffee ring, an inky thumbprint, conductor\'s fur and a photograph of a back. Under "Home", in block capitals: HERE. Document hopelessly spoiled. Not for replacement. Place: between U and W. At the foot, one line of my own, with a verb, by way of exception. I am staying.',
  'Веклайт. Охрана и архив. Вопросы в письменном виде.': 'Veklaith. Security and archive. Questions in writing.',
  'Ты. Вовремя. Приятно. Записано.': 'You. On time. A pleasure. Noted.',
  'Дверь, ступенька, осторожность. До вечера.': 'Door, step, caution. Until evening.',
  'Опечатки в старых расписаниях. Станция «Нежность» вместо «Снежность». Четвёртый год в поисках.':
    'Misprints in old timetables. "Sole Junction" as "Soul Junction". Four years of searching, just in case.',
  'Загнутые уголки страниц. Виновные известны.': 'Dog-eared pages. Culprits known.',
  'Один сон, постоянный. Прилив. Без страха. Это хуже всего.':
    'One dream, recurring. The tide. No fear in it. The worst part, that.',
  'Пять вагонов. Ни одного лишнего вопроса. Лучшее место на линии.':
    'Five cars. Not one unnecessary question. Best place on the line.',
  'В любом помещении сначала выход. Потом уже люди.': 'In any room, the exit first. People afterwards.',
  'Шум, вспышки, крошки в архиве. День без неё: тишина, порядок. Невыносимо.':
    'Noise, flashes, crumbs in the archive. A day without her: quiet, order. Unbearable.',
  'О Дашас': 'About Dashas',
  'Взгляд не на меня. На копьё. Повод для беспокойства.': 'His eyes not on me. On the spear. Grounds for concern.',
  'О Скажеги': 'About Skazhegy',
  'Противник. Опись.': 'Enemy. Inventory.',
  'Поправка.': 'Correction.',
  'Последняя строка. Точка.': 'Last line. Full stop.',
  'Тишина в зале.': 'Silence in the reading room.',
  'Клякса.': 'A blot.',
  'Запись... неполная...': 'Record... incomplete...',
  'Продолжение на обороте.': 'Continued overleaf.',
  'Дело закрыто. На полку.': 'File closed. Shelved.',
})
