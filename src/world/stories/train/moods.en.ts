// The English of moods.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Хидрескан проверил расписание. Оно в порядке, а Хидрескан всё равно волнуется.':
    'Hidreskan has checked the timetable. It is in order, and Hidreskan worries all the same.',
  'Кормить багаж не положено. Поэтому Хидрескан поставил суп и отвернулся.':
    'Luggage is not to be fed. So Hidreskan has put down some soup and is looking the other way.',
  'Хидрескан вымыл багажную полку и сразу с неё съехал. Пассажиру туда пока нельзя.':
    "Hidreskan has washed the luggage shelf and slid right off it. The passenger can't go up there just yet.",
  'Половину дороги помню я, половину кофе. Пока что мы с ним не спорим.':
    "I remember half of the road, and the coffee remembers the other half. So far we haven't argued.",
  'Кадр первый: вы садитесь, коллега. Кадр второй: я рассказываю о молодости. Третьего кадра нет, уснули оба.':
    'Frame one: you sit down, colleague. Frame two: I talk about my youth. There is no frame three, both fell asleep.',
  'Трость, пожалуйста, не трогайте. Проснётся, и мы с вами позавтракаем на потолке.':
    "Please don't touch the cane. If it wakes up, you and I will be having breakfast on the ceiling.",
  'Архив цел. Новых полок две. Одна о тебе. Пока пустая.': 'Archive intact. Two new shelves. One about you. Empty so far.',
  'Хороший кофе. Не шучу.': 'Good coffee. No joke.',
  'Слушай, версия сорок три: меня тоже забыли на складе, а отопление выключили. Снимаем?':
    'Listen, version forty-three: I was forgotten in storage too, and they turned the heating off. Shall we shoot it?',
  'Не смотри в объектив! Смотри, будто едешь домой. Ладно, дубль два.':
    "Don't look at the lens! Look as if you're going home. All right, take two.",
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
  'Полный ход. До Квеклима-VI чашка с хвостиком. Хвостик горький.':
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
  'Люди двигаются! Все кадры смазаны, до одного. Лучшая плёнка в моей жизни!':
    "People are moving! Every single picture is blurred. It's the best film I ever shot!",
  'Я сняла, как зажгли огни, и забыла снять крышку. Зато запомнила! Сама, без плёнки.':
    'I shot the lights going on, with the lens cap on. But I remember it! All by myself, without film.',
  'Снимок у монумента готов! Моргнули все до одного. Повешу самый большой.':
    "The picture at the monument is ready! Every single one of us blinked. I'll hang up the biggest print.",
  'Город на корабле! Какой ему нужен фон? Он же сам фон!':
    'A city on a ship! What background does it need? It is the background!',
  'Тебе пробили билет, а я сняла дырку. Крупно. Очень красивая дырка.':
    'They punched your ticket, and I took a picture of the hole. A close-up. A very beautiful hole.',
  'Дом. Был. Есть. Записано в обе графы.': 'Home. Had one. Have one. Entered in both columns.',
  'Внизу темно. Хидрескан положил пассажиру в карман спички. Хидрескан просит их не зажигать.':
    "It is dark down there. Hidreskan has put matches in the passenger's pocket. Hidreskan asks the passenger not to light them.",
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
  'Версия сорок три готова! В ней я еду дальше. Начинаем следующую?':
    'Version forty-three is finished! In it I travel on. Shall we start the next?',
})
