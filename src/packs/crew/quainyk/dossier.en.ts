// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Машинист; по внутренней связи «говорит голова поезда»': 'The driver; on the intercom, "the front of the train speaking"',
  'Полустанок, которого нет в нынешнем атласе': 'A halt that the present atlas leaves out',
  'Ведёт поезд так давно, что забыла больше дорог, чем помнит атлас. Расстояния меряет чашками, с чемоданом не расстаётся: в нём инструменты и кое-что дальнобойное.\nВарит чудовищный кофе и гордится им. По ночам, когда все спят, делает объявления по вагонам. Считает, что их никто не слышит.':
    'She has driven the train so long that she has forgotten more roads than the atlas holds. She measures distance in cups and is never without her case, which contains tools and something long-range.\nShe brews appalling coffee and is proud of it. At night, when everybody is asleep, she makes announcements to the cars. She believes nobody hears them.',
  'Далеко ли до конечной?': 'How far is it to the last stop?',
  'Кофейник, может быть, два. Я говорю так тридцать лет и ещё ни разу не ошиблась в меньшую сторону.':
    "A pot, perhaps two. I've been saying so for thirty years, and it has never once turned out to be less.",
  'Хидрескан пробовал перевести чашки в вёрсты. Хидрескан потом лежал.':
    'Hidreskan once tried converting cups into miles. Hidreskan had to lie down.',
  'Кто кого спас: вы Лаблун или он вас?': 'Who rescued whom: you Lablun, or he you?',
  'Я его. Он висел в пустоте и держался за палку. Всё прочее — художественный вымысел.':
    'I him. He was hanging in the void, holding on to a stick. The rest is artistic licence.',
  'Я не висел. Я ждал.': 'I was not hanging. I was waiting.',
  'Таблица мер': 'Table of Measures',
  '~Глоток: до конца платформы.\n~Чашка: до поворота.\n~Чашка с блюдцем: то же, но в гору.\n~Кофейник: до соседнего мира.\n~Остывшая чашка: расстояние, о котором не хочется говорить.':
    '~A sip: to the end of the platform.\n~A cup: to the next bend.\n~A cup and saucer: the same, uphill.\n~A pot: to the next world.\n~A cup gone cold: a distance one would rather not discuss.',
  'Уважаемые пассажиры, проезжаем место, где я впервые сварила кофе. Мне было девятнадцать, перегон шёл шестые сутки, и старый машинист уснул на рычаге. Зёрен оставалась горсть. Я добавила соли, сажи и что-то из аптечки. Он глотнул, открыл глаза и довёл состав без единого моргания, а на станции сказал: «Никогда не меняй рецепт». Лишь много позже я узнала, что конец фразы был «на людях не испытав». Поздно. Следуем по расписанию.':
    'Good evening, passengers. We are now passing the spot where I first made coffee. I was nineteen, we were six days into the run, and the old driver had fallen asleep on the lever. There was one handful of beans left. I added salt, soot and something from the first-aid box. He took a sip, opened his eyes and brought us in without blinking once, and at the station he said, "Never make it any different." I have since been told that it may have been "Never make it. Anything different." Too late. We are running on time.',
  'Уважаемые пассажиры, справа по ходу ничего нет. Именно здесь тридцать лет назад у меня отказали тормоза, а впереди обрывался рельс. Гляжу: прямо по курсу болтается господин в сюртуке и тычет в меня тростью. Поезд стал тяжелеть, тяжелеть и замер в полуглотке от края. Я открыла дверь и сказала: «Влезайте, вы спасены». Надо же было что-то сказать, у меня зубы стучали. Если он спросит, этого объявления не было.':
    'Good evening, passengers. On your right you will see nothing. This is where, thirty years ago, my brakes failed with the rail running out ahead. I look up, and dead in front there\'s a gentleman in a frock coat, dangling, and pointing a cane at me. The train grew heavier and heavier and stopped half a sip from the edge. I opened the door and said, "Climb in, you\'re saved." One had to say something, and my teeth were chattering. Should he ask, this announcement was never made.',
  'Уважаемые пассажиры, сейчас будет стоянка две минуты. Платформы нет, не выходите. Тут была развилка на Семь Колодцев. Оттуда мало кто ездил, и однажды зимой, опаздывая, я проскочила: заеду в следующий раз. И в следующий тоже спешила. А на третий стрелка уже никуда не вела. Там жил смотритель, он всегда выносил к поезду печёные яблоки. Я с тех пор останавливаюсь везде. Даже там, где негде. Две минуты истекли. Извините за беспокойство.':
    "Good evening, passengers. We shall now stop for two minutes. There is no platform, so please stay aboard. This was the junction for Seven Wells. Hardly anybody travelled from there, and one winter, running late, I went straight through: I'd call next time. Next time I was in a hurry too. The third time, the points led nowhere. There was a stationmaster who always brought baked apples out to the train. Since then I stop everywhere. Even where there isn't anywhere. That is two minutes. We apologise for the delay.",
  'Уважаемые пассажиры, о нашем маршруте. Первую карту я нарисовала в шесть лет, на обёртке от сахара. Отец дежурил на полустанке и продиктовал мне все станции, а последнюю не знал. «Оставь кружок, — сказал он, — доедешь и впишешь». Я уехала в пятнадцать, на минутку, до соседней. Полустанок унесло через год. Все прочие кружки на обёртке я уже зачеркнула. Так что мы идём не по атласу, как вы полагали. Мы идём по сахару.':
    'Good evening, passengers. A word about our route. I drew my first map when I was six, on a sugar wrapper. My father kept the halt, and he dictated all the stations to me, but he didn\'t know the last one. "Leave a circle," he said, "and fill it in when you get there." I left at fifteen, just for a minute, just to the next stop. A year later the halt drifted away. I have crossed off every other circle on that wrapper. So we are not, as you supposed, following the atlas. We are following the sugar.',
  'Уважаемые пассажиры, поступил вопрос, как я попала с орбиты в руку Истопника. Отвечаю: плохо. Целилась в плечо. У меня внизу было трое детей, а на столике стояла чашка, и по ней шли круги. Тридцать лет вожу её полной через любые стрелки, ни капли. Я проверила рессоры, проверила ход. Поезд стоял как вкопанный. Тогда я убрала руку со столика, и круги прекратились. Просьба к упомянутым детям: впредь стоять подальше от великанов.':
    "Good evening, passengers. I have been asked how I hit the Stoker's arm from orbit. The answer is: badly. I was aiming for the shoulder. I had three children down there, and on my table stood a cup with rings running across it. Thirty years I've carried it full over every set of points without losing a drop. I checked the springs. I checked the engine. The train was standing stock-still. Then I took my hand off the table, and the rings stopped. The children in question are asked to stand further from giants in future.",
  'Квайник, машинист. Место у окна твоё, чашку держи двумя руками.':
    'Quainyk, driver. The window seat is yours. Hold the cup with both hands.',
  'Прибываешь точно по расписанию. Я его только что под тебя поправила.':
    "You're exactly on schedule. I have just adjusted it to suit.",
  'Стоянка три чашки. На четвёртой выйду искать.': 'We stop for three cups. On the fourth I come looking.',
  'Разбираю чемодан и собираю снова. Каждый раз остаётся лишняя деталь, и каждый раз он бьёт дальше.':
    "I take my case apart and put it back together. There's a piece left over every time, and every time it shoots further.",
  'Пальма в салоне чахнет. И всегда после того, как я всех угощу.':
    "The palm in the parlour is failing. Always just after I've poured for everyone.",
  'Иногда я сбавляю ход без причины. Просто все сидят за столом, и жалко приезжать.':
    "Now and then I slow down for no reason. Everybody's at the table, and it seems a pity to arrive.",
  'На подъёме ворчит, на мостах задерживает дыхание. Мы с ним очень похожи, только его чаще красят.':
    "He grumbles uphill and holds his breath on bridges. We're very alike, only he gets painted more often.",
  'Если не знаешь дороги, объяви её уверенным голосом. Рельсы стесняются спорить.':
    "If you don't know the way, announce it in a firm voice. Rails are too shy to argue.",
  'Мой самый давний безбилетник. Когда он соберётся домой, у меня непременно сломается стрелка.':
    'My longest-standing fare dodger. On the day he decides to go home, I expect trouble with the points.',
  'О Лаблун': 'About Lablun',
  'Просит добавки. Я бы усыновила, да он заведёт на это карточку.':
    "He asks for a second cup. I'd adopt him, but he would start a card on it.",
  'Впереди препятствие. Ход не сбавляем.': 'Obstruction ahead. We shall not be slowing down.',
  'Осторожно, горячо.': "Careful, it's hot.",
  'Конечная. Просьба освободить вагоны.': 'This is the last stop. All change, please.',
  'Путь подогрет.': 'The line has been warmed.',
  'Третья чашка. Угощаю всех.': 'Third cup. This round is for everybody.',
  'Кипит! Сойдите с путей.': 'Boiling over! Clear the track.',
  'Чуть не расплескала.': 'I nearly spilled.',
  'Стоянка... по техническим причинам...': 'Delayed... for technical reasons...',
  'Движение восстановлено.': 'Normal service has resumed.',
  'Путь свободен. Кому налить?': "Line clear. Who's for a cup?",
})
