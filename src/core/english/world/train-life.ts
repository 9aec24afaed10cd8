// Life on the train: what the crew thinks of the journey, and what there is to see in the cars.
import { addEnDict } from '../record.ts'

// Hidreskan
addEnDict({
  'Поезд идёт ровно. Хидрескан три раза посмотрел под него. На ходу это трудно.':
    'The train runs smoothly. Hidreskan has looked under it three times. That is difficult while it moves.',
  'Снег на коврике! Хидрескан собрал его в ведро и вынес к остальному.':
    'Snow on the mat! Hidreskan has gathered it in a bucket and taken it out to the rest.',
  'Рельс кончился. Хидрескан положил перед ним второй коврик, чтобы рельсу не было обидно.':
    "The rail has ended. Hidreskan has put a second mat in front of it, so that the rail won't feel left out.",
  'Хидрескан слышал, завтра праздник. Хидрескан погладил занавески. Вчера тоже.':
    'Hidreskan hears that the feast is tomorrow. Hidreskan has ironed the curtains. Yesterday, too.',
  'Приходила стража. Хидрескан попросил у неё билеты. Стража ушла искать билеты.':
    'The guard was here. Hidreskan asked for their tickets. The guard has gone to look for tickets.',
  'Пассажира долго не было. Хидрескан держал суп тёплым, потом съел его от волнения и сварил новый.':
    'The passenger was gone for a long time. Hidreskan kept the soup warm, then ate it, out of worry, and made a new one.',
  'Хидрескан связал шапку. Одну на всех. Она длинная.': 'Hidreskan has knitted a hat. One for everybody. It is long.',
  'Праздник был сегодня! Хидрескан вычеркнул «завтра» из расписания и станцевал один такт.':
    'The feast was today! Hidreskan has crossed "tomorrow" out of the timetable and danced for one bar.',
  'Город подарил гирлянду. Под ней ещё одна. Хидрескан копает дальше.':
    'The city has given us a garland. Under it there is another. Hidreskan keeps digging.',
  'Корабль в небе! Хидрескан проверил: тормоза нет. Хидрескан сел и подержал чашку.':
    'A ship in the sky! Hidreskan has checked: it has no brakes. Hidreskan sat down and held a cup.',
  'У пассажира есть билет. Хидрескан пробил его сам и никому не даёт поправить дырку.':
    'The passenger has a ticket. Hidreskan punched it himself and lets nobody straighten the hole.',
  'Раз билет, два билет...': 'One ticket, two tickets...',
  'Три. Багаж!': 'Three. Luggage!',
})

// Quainyk
addEnDict({
  'Полный ход. До Квеклим-VI чашка с хвостиком. Хвостик горький.':
    'Full speed. A cup and a drop to Queklim-VI. The drop is bitter.',
  'Стоим. Дальше рельса нет, я заглядывала. Там снег и табличка.':
    "We've stopped. There's no rail beyond this point, I had a look. There's snow and a sign.",
  'Котёл не гашу, на морозе он потом неделю дуется. До города две чашки пешком, оденьтесь.':
    "I'm keeping the boiler lit, or the frost will have it sulking for a week. Two cups to the city on foot, so wrap up.",
  'Четырнадцать лет ждут завтра! У меня кофе столько не стоит. Почти.':
    "Fourteen years they've waited for tomorrow! My coffee doesn't stand that long. Almost.",
  'Если погонятся и сюда, тронемся: назад рельс есть. А до погони ещё полчашки, пейте спокойно.':
    "If they come after you here, we'll be off: there's rail behind us. The chase is half a cup away, so drink in peace.",
  'Под городами я не ездила. Ставлю на карте вопрос. И чашку, чтобы не сдуло.':
    "I've never driven under a city. I'm putting a question mark on the map. And a cup, so that it won't blow away.",
  'У монумента мой кофе похвалили! Потом извинились.': 'They praised my coffee at the monument! Then they apologised.',
  'За буфером рельс подрос на два шага. Сам. Значит, нас ждут.':
    'Behind the buffer the rail has grown by two steps. By itself. So somebody is expecting us.',
  'По облакам еду впервые. Трясёт меньше, чем в молодости.': "My first time on clouds. It's less bumpy than being young.",
  'Новая остановка на карте! Наливаю по полной. Держите двумя руками.':
    "A new stop on the map! I'm filling them to the brim. Hold them with both hands.",
  'Это я тебя тогда спасла.': 'It was me who rescued you.',
  'Я вас, коллега.': 'I rescued you, colleague.',
  'Я тебя за трость тянула!': 'I pulled you up by that cane!',
  'А кто её держал?': 'And who was holding it?',
})

// Lablun
addEnDict({
  'Кадр первый: станция в окне. Кадр второй: её там нет. Проще монтажа не бывает, коллега, а я каждый раз вздыхаю.':
    "Frame one: a station in the window. Frame two: no station. There's no simpler cut, colleague, and it makes me sigh every time.",
  'Когда поезд качает, трость дремлет, и ваш сосед в груди тоже. Я и сам, признаться, держусь только из вежливости.':
    'When the train rocks, the cane dozes, and so does the lodger in your chest. I only stay awake out of politeness myself.',
  'Кадр первый: снег. Кадр второй: снег. Рисовать такое одно удовольствие, коллега, если бы не спина.':
    "Frame one: snow. Frame two: snow. A pleasure to draw, colleague, if it weren't for my back.",
  'Погоня? Кадр первый: все бегут. Кадр второй: сели пить чай. Зритель такого не ждёт. Стража тоже.':
    "A chase? Frame one: everybody runs. Frame two: they sit down to tea. The audience won't expect it. Nor will the guard.",
  'Он светится, когда рядом что-то обрывают на полуслове. Заметили, коллега? Не спешите за ним.':
    "It glows when something nearby breaks off in mid-word. Have you noticed, colleague? Don't hurry after it.",
  'Хороший вышел финал, коллега: тихий, и музыка только под самый конец. Запомню. Мне свой ещё рисовать.':
    "That was a good ending, colleague: quiet, and the music only at the very last. I'll remember it. I still have mine to draw.",
  'Город под парусом! Я такой рисовал, коллега. Он у меня стоял криво. Этот тоже.':
    'A city under sail! I drew one once, colleague. Mine stood crooked. So does this one.',
  'Вы теперь доделываете раньше, чем он. Тот самый долгий кадр, коллега. Он удался.':
    'You finish things before it does now. That was the long frame, colleague. It has come out well.',
})

// Veklaith
addEnDict({
  'Скорость ровная. Тряска умеренная. Дашас неумеренная. Записано.': 'Speed steady. Shaking moderate. Dashas immoderate. Noted.',
  'Полка о тебе. Одна папка. В ней потолок. Начало есть.': "The shelf about you. One folder. In it, a ceiling. It's a start.",
  'Минус двадцать. Чернила замёрзли. Записано карандашом.': 'Twenty below. Ink frozen. Noted in pencil.',
  'Праздник завтра. Вчера был тоже завтра. Подчёркнуто дважды.': 'Feast tomorrow. Yesterday also tomorrow. Underlined twice.',
  'Листовка о розыске. Награда: шапка. Одна, за всех. Обидно.': 'Wanted poster. Reward: a hat. One, for all of us. Hurtful.',
  'Город под городом. Адреса в два этажа. Нужна вторая картотека.':
    'A city under a city. Addresses on two floors. A second card index needed.',
  'Календарь висит. Листы по одному. Порядок. Записано с удовольствием.':
    'Calendar on the wall. One leaf at a time. Order. Noted with pleasure.',
  'Занавеска закрыта. От солнца. Только от солнца. Не записано.': 'Curtain drawn. Because of the sun. Only the sun. Not noted.',
  'Полка о тебе. Полная. Нужна вторая.': 'The shelf about you. Full. A second one needed.',
})

// Dashas
addEnDict({
  'За окном темно, а я всё равно снимаю. Вдруг проявим, а там кто-нибудь машет?':
    "It's dark outside, and I shoot anyway. What if we develop it and somebody's waving?",
  'Дубль семь: ты спишь стоя. Дубль восемь: всё ещё. Как ты это делаешь?':
    'Take seven: you sleep standing up. Take eight: you still do. How do you do that?',
  'Столько белого! Плёнка не понимает, где кончился кадр. Я тоже.':
    "So much white! The film can't tell where the frame ends. Nor can I.",
  'Меня вырезали из такого же льда. Сняла его крупно. Вдруг он узнает?':
    'They cut me out of ice like this. I took a close-up of it. Maybe it knows me?',
  'У нас есть плакат о розыске! Свет плохой, а ты {вышел|вышла} хорошо. Взяла три штуки.':
    "We've got a wanted poster! Bad light, but you came out well. I took three.",
  'Под землёй темно, зато какие там лица! Извела всю плёнку. Напишу Фогор, она пришлёт ещё ящик.':
    "It's dark underground, but the faces! I've used up all my film. I'll write to Fogor, she'll send another crate.",
  'Люди в инее стоят не шевелясь. Ни одного смазанного кадра. Никогда так не хотела смазанных.':
    "People stand in the frost and don't move. Not one blurred picture. I've never wanted blurred ones so much.",
  'Я сняла, как зажгли огни, и забыла снять крышку. Зато запомнила! Сама, без плёнки.':
    'I shot the lights going on, with the lens cap on. But I remember it! All by myself, without film.',
  'Снимок у монумента готов! Моргнули все сорок. Повешу самый большой.':
    "The picture at the monument is ready! All forty of us blinked. I'll hang up the biggest print.",
  'Город на корабле! Какой ему нужен фон? Он же сам фон!':
    'A city on a ship! What background does it need? It is the background!',
  'Тебе пробили билет, а я сняла дырку. Крупно. Очень красивая дырка.':
    'They punched your ticket, and I took a picture of the hole. A close-up. A very beautiful hole.',
  'Десять... Одиннадцать!': 'Ten... Eleven!',
  'Дубль два.': 'Take two.',
  'Полка три. Ровно.': 'Shelf three. Level.',
  'Полка четыре. Почти.': 'Shelf four. Nearly.',
  'Веклайт, улыбнись!': 'Veklaith, smile!',
  'Не убегай!': "Don't run!",
  'Снято. Спина.': 'Got it. His back.',
})

// And later
addEnDict({
  'Дом. Был. Есть. Записано в обе графы.': 'Home. Had one. Have one. Entered in both columns.',
  'Внизу темно. Хидрескан положил пассажиру в карман спички. Хидрескан просит их не зажигать.':
    "It is dark down there. Hidreskan has put matches in the passenger's pocket. Hidreskan asks not to light them.",
  'Иней на окне красивый, Хидрескан его не стирает. Только подышал в одном месте, чтобы видеть, когда пассажир вернётся.':
    "The frost on the window is beautiful. Hidreskan doesn't wipe it off. He has only breathed on one spot, to see when the passenger comes home.",
  'Здесь все пассажиры! Уже три тысячи лет! Хидрескан боится спросить про билеты.':
    'Everybody here is a passenger! For three thousand years! Hidreskan is afraid to ask for tickets.',
  'Багажная полка свободна. Хидрескан поставил на неё цветок. Верхом вверх.':
    'The luggage shelf is free. Hidreskan has put a flower on it. This side up.',
  'Под рельсом кто-то стучит. Два коротких, один длинный. Отвечаю ложкой.':
    'Somebody is knocking under the rail. Two short, one long. I answer with a spoon.',
  'Вот здесь у меня на старой карте клякса. Тридцать лет думала, кофе. А это город!':
    "There's a blot just here on my old map. For thirty years I took it for coffee. It's a city!",
  'Сколько чашек до конца линии, не скажу, потому что не знаю. Но посуду я взяла с запасом.':
    "How many cups to the end of the line, I can't say, because I don't know. But I've packed plenty of crockery.",
  'Трость здесь нервничает, коллега. Непонятно, в какую сторону падать.':
    "The cane is nervous here, colleague. One can't tell which way to fall.",
  'Я поставил на чистом листе точку. Маленькую. Последняя серия начинается с неё, коллега.':
    "I've put a dot on the blank sheet. A small one. The last episode begins with it, colleague.",
  'Вайхо прописала постельный режим. Лежу в архиве. Режим соблюдён.':
    'Vaiho prescribed bed rest. Resting in the archive. Complied with.',
  'Подарили лист «сегодня». Срок: один день. Хранить вечно.':
    'Was given the leaf "today". Valid for one day. To be kept for ever.',
  'Нет. Не бывал. Откуда вопрос? Вопрос вычеркнут.': 'No. Never been here. Why the question? Question struck out.',
  'Новая полка. Подписана: «Продолжение». Пустая. Хорошо.': 'New shelf. Labelled: "Continued". Empty. Good.',
  'Вайхо запретила вспышку. Пациенты думают, что это укол!': "Vaiho has banned my flash. Her patients think it's an injection!",
  'Снимаю их каждый день. Когда оттают, подарю: вот что вы пропустили.':
    "I take their picture every day. When they thaw, I'll give it to them: here's what you missed.",
  'У них три тысячи лет фотографий! И на всех берег. Издалека.':
    "They've got three thousand years of photographs! And all of them show a shore. From afar.",
  'Версия сорок три готова! В ней я еду дальше. Начинаем сорок четвёртую?':
    'Version forty-three is finished! In it I travel on. Shall we start forty-four?',
})

// The parlour and the sleeping car
addEnDict({
  'Тележка останавливается у {name}. На ней миска супа и ложка, повёрнутая ручкой.':
    'The trolley stops beside {name}. On it stand a bowl of soup and a spoon, its handle turned this way.',
  'Тележка проверяет {name} и едет дальше. Кто-то ещё не ужинал.':
    "The trolley inspects {name} and rolls on. Somebody else hasn't had supper.",
  'Идёт старая серия «Хитайхай». Герой падает с неба. Надпись: «Продолжение следует».':
    'An old episode of "Khitaikhai" is on. The hero falls out of the sky. A caption: "To be continued".',
  'Герой всё ещё падает. Судя по лицу, привык.': 'The hero is still falling. By the look of him, he has got used to it.',
  'Герой приземлился. В соседнюю серию.': 'The hero has landed. In a different episode.',
  'Футон Веклайт. Сложен по линейке. Линейка тоже сложена.': "Veklaith's futon. Folded with a ruler. The ruler is folded, too.",
  'Под подушкой папка: «Сны». Последняя запись: «Не помню. Записано».':
    'Under the pillow lies a folder: "Dreams". The last entry: "Can\'t remember. Noted".',
  'Дверь Квайник. Табличка: «Не будить. Карты спят».': 'Quainyk\'s door. A sign: "Do not wake. Maps asleep".',
  'Из-под двери пахнет кофе. Краска вокруг щели потемнела.':
    'A smell of coffee comes from under the door. The paint around the gap has darkened.',
  'Дверь Лаблун. За ней стрекочет проектор.': "Lablun's door. Behind it a projector whirrs.",
  'На двери два рисунка. Кадр первый: дверь закрыта. Кадр второй: коллега всё понял и ушёл.':
    'Two drawings on the door. Frame one: the door is closed. Frame two: a colleague has understood and left.',
  'Билеты исчезнувших линий. Ни один не пробит: никто не успел поехать.':
    'Tickets of lines that are gone. None of them punched: nobody had the time to go.',
  'Карты дорог. Половина нарисована чернилами, половина разлита кофе. Кофейная точнее.':
    'Road maps. One half drawn in ink, one half spilt in coffee. The coffee half is more exact.',
  'В углу самой старой карты стоит крестик: «Конец линии. Доеду завтра». Почерк детский.':
    'In the corner of the oldest map there is a cross: "End of the line. I\'ll get there tomorrow". In a child\'s hand.',
  'Кровать заправлена много лет назад. Квайник спит у штурвала.': 'The bed was made many years ago. Quainyk sleeps at the helm.',
  'Плёнки «Хитайхай», серии с первой по сорок седьмую. Место для сорок восьмой протёрто от пыли.':
    'Reels of "Khitaikhai", episodes one to forty-seven. The place for the forty-eighth has been dusted.',
  'Чистый лист. Сверху написано: «Последняя серия».': 'A blank sheet. At the top it says: "The Last Episode".',
  '{name} прячет руки за спину и отходит на шаг. Лист остаётся чистым.':
    '{name} puts both hands behind the back and takes a step away. The sheet stays blank.',
  'На листе стоит одна точка. Под ней: «Кадр первый».': 'There is a single dot on the sheet. Below it: "Frame one".',
  'Подставка для трости. Рядом маленькая подушка. Тоже для трости.':
    'A stand for the cane. Beside it a small pillow. That is for the cane, too.',
  'Проектор показывает поезд. В окне поезда кто-то смотрит кино. Там тоже поезд.':
    'The projector shows a train. In its window somebody is watching a film. That one has a train in it, too.',
  'Сорок две папки с версиями. Сорок третья открыта. В ней пока только ты, чуть не в фокусе.':
    'Forty-two folders of versions. The forty-third lies open. So far there is only you in it, slightly out of focus.',
  'Сорок третья папка уже не закрывается. Ты в ней в фокусе.':
    "The forty-third folder won't close any more. You are in focus in it.",
  'Полная кровать плюшевых зверей. К одному приколота записка: «Веклайт. Не похож. Этот улыбается».':
    'A bed full of plush animals. To one of them a note is pinned: "Veklaith. Not a good likeness. This one smiles".',
})

// The party car
addEnDict({
  'Мягко. Встать можно с третьей попытки.': 'Soft. Getting up takes three attempts.',
  '{name} сидит. Никуда не надо. Странное чувство, но терпимое.':
    '{name} sits. There is nowhere to go. A strange feeling, but bearable.',
  Напитки: 'Drinks',
  '«Метель»': '"Blizzard"',
  '«Два рельса»': '"Two Rails"',
  '«Не спрашивайте»': '"Don\'t Ask"',
  'Сначала холодно, потом тепло, потом не видно, откуда {ты пришёл|ты пришла}.':
    "First it's cold, then it's warm, then you can't see where you came from.",
  'Два вкуса идут рядом и нигде не сходятся. До самого дна.':
    'Two flavours run side by side and never meet. All the way to the bottom.',
  '{name} не спрашивает. А зря.': "{name} doesn't ask. That was a mistake.",
  'За стойкой никого. Звонок и табличка: «Звоните дважды. Первый раз не считается».':
    'Nobody behind the bar. A bell and a sign: "Ring twice. The first time doesn\'t count".',
  'Дзынь. Дзынь. Стойка выдвигает салфетку. На салфетке: «Сейчас».':
    'Ding. Ding. The bar pushes out a napkin. It says: "Coming".',
  'Салфетка та же. «Сейчас» подчёркнуто.': 'The same napkin. "Coming" has been underlined.',
  '«Звёздный вагон». Рекорд: 999 999, СКФ. Второе место: 12, ХДР.':
    '"Star Wagon". High score: 999,999, SKF. Second place: 12, HDR.',
  '{name} нажимает «Старт». Игра сразу заканчивается победой. Так неинтересно.':
    '{name} presses "Start". The game ends at once, in victory. That\'s no fun.',
  'На экране: «Позовите, пожалуйста, кого-нибудь похуже».': 'The screen says: "Please send somebody worse".',
  'Пальто тех, кто вышел не на своей остановке. Хидрескан чистит их по средам.':
    'The coats of people who got off at the wrong stop. Hidreskan brushes them on Wednesdays.',
  'Лестница упирается в потолок. Хидрескан говорит, что наверху ничего нет, но каждый вечер что-то туда носит.':
    'The stairs end at the ceiling. Hidreskan says that there is nothing up there, but every evening he carries something up.',
})

// The test car
addEnDict({
  'Ноль инструкций': 'No Manual',
  'В тестовом вагоне пять терминалов и хозяйка на экране. Инструкций нет.':
    'The test car has five terminals and a hostess on a screen. It has no manual.',
  'Игрок. Пять терминалов, ноль инструкций. Не благодари.': "Player. Five terminals, no manual. Don't mention it.",
  'Что ты делаешь в нашем поезде?': 'What are you doing on our train?',
  'Меня здесь нет. Здесь есть экран, у которого слабый пароль.': "I'm not here. What's here is a screen with a weak password.",
  'Обновление один точка два: добавлена я. Исправлено: меня не было.': "Version one point two. New: me. Fixed: I wasn't there.",
  'Хидрескан протёр экран. Теперь у меня чистое лицо. Неприятно.':
    'Hidreskan has wiped the screen. Now my face is clean. Unpleasant.',
  'Видела твой праздник по камерам. Финал без читов. Странно, но засчитано.':
    'Saw your feast on the cameras. An ending without cheats. Weird, but it counts.',
  'Флихуси спрашивает, ешь ли ты. Я этого не говорила.': "Flyhusi asks if you're eating. You didn't hear it from me.",
  'Билет настоящий. Я проверила подделкой: подделка покраснела.':
    'The ticket is genuine. I compared it with a fake. The fake blushed.',
  'Терминал: «Введите, сколько вам не хватает». {name} вводит. Терминал сочувствует и выдаёт десять.':
    'The terminal: "Enter how much you are short of". {name} enters it. The terminal feels for you and pays out ten.',
  'Терминал: «Сочувствие на сегодня закончилось».': 'The terminal: "Out of sympathy for today".',
  'Сискайм. Настольная игра. Фигуры живые, правила тоже.': 'Siskaim. A board game. The pieces are alive, and so are the rules.',
  'Рубеж. Они идут, ты стоишь. Потом наоборот.': 'The Express Line. They come, you stand. Then the other way round.',
  'Полигон. Бей, я посчитаю. Промахи посчитаю вслух.': "The range. You hit, I count. The misses I'll count aloud.",
  'Этого терминала нет в списке. Список писала я.': 'This terminal is on no list. I wrote the list.',
  'Мишень падает, встаёт и кланяется.': 'The target falls, gets up and bows.',
  'На мишени появилась надпись: «Слева ещё не пробовали».':
    'A note has appeared on the target: "You haven\'t tried the left side".',
  'По экранам бежит код. Каждая десятая строка: «доделаю позже». {name} прячет руки в карманы.':
    'Code runs down the screens. Every tenth line says: "will finish later". {name} puts both hands in the pockets.',
  'Код бежит дальше. В нём новая строка: «спасибо, что не трогаешь. СКФ».':
    'The code runs on. There is a new line in it: "thx for not touching. SKF".',
})
