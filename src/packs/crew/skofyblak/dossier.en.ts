// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Подвал игрового зала. Планета прилагалась': 'The basement of an arcade. There was a planet attached',
  'Взломщица Шожам. Вскрывает банки, флоты и законы природы, ничего не берёт и вписывает себя в таблицу рекордов. Если таблицы нет, устанавливает.\nК миру относится как к сырой сборке, которую выпустили без проверки, и ведёт список исправлений. На себя тоже. Ищет противника, который не выйдет из игры первым.':
    "Shozham's hacker. She cracks banks, fleets and laws of nature, takes nothing, and enters her name in the high-score table. Where there is no table, she installs one.\nShe treats the world as an early build that shipped untested, and keeps a list of fixes. She keeps one on herself too. She is looking for an opponent who won't log out first.",
  'Как вы попали на этот опрос? Вас нет в списке.': "How did you get into this interview? You're not on the list.",
  'Обнови страницу. Теперь тебя нет.': "Refresh the page. Now you're not.",
  'Даю три слова. Верните анкетёра. Немедленно.': 'Three words. Restore the interviewer.',
  'Жульничать не скучно?': "Isn't cheating boring?",
  'Сначала я прохожу честно, на высшей сложности, одной рукой. Жульничаю потом. Чтобы автор знал, что кто-то заглянул за декорации и там тоже красиво.':
    'First I beat it straight, top difficulty, one-handed. The cheating comes after. So the author knows somebody looked behind the scenery and it was nice there too.',
  'Она оставляет им записки с благодарностью. Думает, что я не знаю.':
    "She leaves them thank-you notes. She thinks I don't know.",
  '~Не спит. Исправление не планируется.\n~Жвачка теряет вкус через четыре минуты. Передано разработчику.\n~При слове «молодец» зависает.\n~Уши на ободке выдают настроение. Это не ошибка, это предательство.':
    '~Does not sleep. No fix planned.\n~Gum loses flavour after four minutes. Reported upstream.\n~Freezes on hearing "well done".\n~Ears on headband reveal mood. Not a bug. A betrayal.',
  '#Версия 0.7\nДобавлено: девочка, одна, забыта в игровом зале. Родители вышли на минуту.\nДобавлено: жетон, один.\nОбнаружено: пока не проиграешь, из зала не выгоняют.\nИзменено: девочка больше не проигрывает.\nНа третьи сутки у автомата кончились уровни и пошёл мусор из памяти. Оказалось, по мусору тоже можно ходить. Оказалось, за краем экрана есть ещё, и у кассы есть край, и у двери.\nИсправлено: хозяин зала вызвал не полицию, а разносчика лапши.\nНе исправлено: минута ещё идёт.':
    "#Version 0.7\nAdded: girl, one, left in an arcade. Parents stepped out for a minute.\nAdded: token, one.\nDiscovered: they can't throw you out until you lose.\nChanged: girl no longer loses.\nOn day three the machine ran out of levels and started drawing garbage from memory. Turns out you can walk on garbage. Turns out there's more past the edge of the screen, and the till has an edge too, and so does the door.\nFixed: owner called the noodle shop instead of the police.\nNot fixed: the minute is still running.",
  '#Версия 3.1\nВзломано: оборона трёх систем. Время: одиннадцать минут. Скука: критическая.\nОбнаружено: в самом секретном ядре уже кто-то есть. Не программа. Женщина. Сидит в серверной, пришла ногами, слушает граммофон.\nСпрошено: какой у неё уровень доступа.\nПолучено: «Я попросила».\nПопытка стереть её из списков: её нет в списках. Попытка отследить: стоит у меня за спиной, в моём подвале, говорит, что тут нечем дышать.\nДобавлено: работа. Форточка. Обед в одно и то же время. Откатить не удалось. Не очень-то и пробовала.':
    "#Version 3.1\nCracked: defences of three systems. Time: eleven minutes. Boredom: critical.\nDiscovered: somebody is already inside the most secret core. Not a program. A woman. Sitting in the server room, got there on foot, listening to a gramophone.\nQueried: her access level.\nReturned: \"I asked.\"\nAttempt to delete her from the records: she isn't in the records. Attempt to trace her: she is behind me, in my basement, saying there's no air in here.\nAdded: a job. A window that opens. Lunch at a fixed time. Rollback failed. Didn't try very hard.",
  '#Версия 5.0\nДобавлено: соперник! Ник «Бабуля_74». Шашки, заброшенный сервер. Ходит раз в сутки, разносит меня всухую. Двести партий.\nЗапрещено себе: смотреть, кто это.\nОшибка: нет хода. День. Четыре. Девять.\nНарушено: посмотрела. Правда бабуля. Была.\nОбнаружено: в последней партии ей оставался один ход до победы. Могла бы сделать за неё. Могла бы написать бота с её дебютами, за вечер.\nИзменено: сервер переведён на вечное питание, отключение за неявку убрано. Статус партии: соперник думает.':
    '#Version 5.0\nAdded: an opponent! Handle "Granny_74". Draughts, on an abandoned server. Moves once a day and wipes the floor with me. Two hundred games.\nSelf-imposed rule: no looking up who it is.\nError: no move. One day. Four. Nine.\nRule broken: looked. Really was a granny. Was.\nDiscovered: in the last game she was one move from winning. I could make it for her. I could write a bot with her openings in an evening.\nChanged: server moved to permanent power, timeout removed. Game status: opponent is thinking.',
  '#Версия 6.2, для внутреннего пользования\nЗадача: перед выдачей груза поставить в него закладку. Слежка, управление, обычный набор. Времени было девяносто секунд.\nОбнаружено: внутри пусто. Совсем. Чистое сохранение, я таких не видела. Лежит в ящике, и сейчас мы выйдем на минуту.\nЗакладка: не поставлена. Причина: не успела. (Успевала.)\nВместо неё добавлена одна строка: если упал, предложить «Продолжить?». Без жетона. Без ограничения попыток.\nПроверяю журнал каждый вечер. Игрок ещё ни разу не выбрал «Нет». Кажется, нашла.':
    "#Version 6.2, Internal Use Only\nTask: plant a back door in the cargo before release. Tracking, remote control, the usual. Time available: ninety seconds.\nDiscovered: it's empty in there. Completely. A clean save, I'd never seen one. Lying in a crate, and we're about to step out for a minute.\nBack door: not installed. Reason: ran out of time. (Didn't.)\nAdded instead, one line: on falling, offer \"Continue?\" No token needed. No limit on tries.\nI check the log every night. The player has never once picked \"No\". Think I've found one.",
  'Привет, игрок. Соглашение можешь не читать, ты его уже {принял|приняла}.':
    "Hi, player. No need to read the terms, you've already accepted.",
  'О, ты в сети. Не то чтобы я обновляла список.': "Oh, you're online. Not that I was refreshing the list.",
  'Не выходи. Просто отойди от клавиш, это другое.': "Don't log out. Just go idle. It's different.",
  'Прохожу банки на скорость. Деньги не беру, они замедляют.': 'I speedrun banks. I skip the money, it slows you down.',
  'Закаты нельзя промотать. Сижу, смотрю, как дура. Каждый раз разные, кто это вообще рисует?':
    'Sunsets are unskippable. So I sit and watch like an idiot. Different every time. Who even makes these?',
  'У меня всегда подключён второй пульт. Просто так. Он заряжен, если что.':
    "I always keep a second controller plugged in. No reason. It's charged, if you were wondering.",
  'Пыталась взломать. Там рычаг. Просто рычаг, и всё. Уважаю.':
    "Tried to hack it. There's a lever. That's it, just a lever. Respect.",
  'Если стена выглядит слишком обычной, потрись об неё. В людях тоже работает, но дольше.':
    'If a wall looks too ordinary, keep bumping into it. Works on people too, only slower.',
  'Латает дыры, через которые я хожу, и оставляет рядом новые, поинтереснее. По-моему, мы дружим.':
    "She patches the holes I come in by and leaves more interesting ones next to them. I think we're friends.",
  'О Кайскин': 'About Kaiskyn',
  'Дала ему поиграть. Четыре часа стоял в оружейной лавке и читал названия. Сказал, хорошая игра.':
    'Let him have a go once. He stood in the weapon shop for four hours reading the names. Said it was a good game.',
  'О Скажеги': 'About Skazhegy',
  'Загрузились. Погнали.': "Loaded. Let's go.",
  'Добавлена уязвимость.': 'Added: one vulnerability.',
  'Удалено как неиспользуемое!': 'Removed as unused!',
  'Ставлю обновление.': 'Pushing an update.',
  'Это задержка сети!': 'That was lag!',
  'Соединение... потеряно...': 'Connection... lost...',
  'Продолжить? Да.': 'Continue? Yes.',
  'Исправлены мелкие ошибки.': 'Minor bugs fixed.',
})
