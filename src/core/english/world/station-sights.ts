// What there is to look at and to read on the station.
import { addEnDict } from '../record.ts'

// Hints
addEnDict({
  Экспонат: 'Exhibit',
  Стенгазета: 'Wall newspaper',
  Табло: 'Board',
  Чемодан: 'Suitcase',
  Шкафчик: 'Locker',
  Постамент: 'Pedestal',
  Письмо: 'Letter',
  'Глобус звёзд': 'Star globe',
  Грядка: 'Flower bed',
  Куклы: 'Dolls',
  Полки: 'Shelves',
  Накладная: 'Waybill',
  'Стол бригадира': "Foreman's desk",
  Погрузчик: 'Loader',
  Коробка: 'Box',
  Ящик: 'Crate',
  Полка: 'Shelf',
  Банка: 'Jar',
  Дыра: 'Hole',
  Посылка: 'Parcel',
  'Песочные часы': 'Hourglass',
  Росток: 'Sprout',
  Манипулятор: 'Robot arm',
})

// The gallery
addEnDict({
  'Глазок в завтра': 'Spyhole into Tomorrow',
  'Показывает завтрашний день. Завтра в нём висит табличка: «Руками не трогать».':
    'Shows the day to come. Tomorrow there is a sign in it: "Do not touch".',
  'Предварительная версия. Могут быть ошибки.': 'Preview version. May contain bugs.',
  'Колокол «Поздно»': 'The Too-Late Bell',
  'Звонит, когда уже ничего нельзя изменить. Молчит с понедельника.':
    'Rings when nothing can be done any more. Silent since Monday.',
  'Умеет держать паузу. Уважаю.': 'It knows how to hold a rest. Respect.',
  'Корона на одного': 'Crown for One',
  'Впору всякому, кто сейчас один. Коронация была пышная. Никто не пришёл.':
    'Fits whoever is alone just now. The coronation was splendid. Nobody came.',
  'Одиночный режим. Рекорд мой.': "Single-player. The record's mine.",
  'Вежливая маска': 'Polite Mask',
  'Улыбается вместо владельца. Владелец третий год не отвечает на письма.':
    "Smiles in its owner's place. The owner hasn't answered a letter for three years.",
  'Вторая скрипка, которая переиграла первую.': 'A second violin that has outplayed the first.',
  'Билет в один конец': 'One-Way Ticket',
  'Пробит дважды. Куда ездили во второй раз, неизвестно.': 'Punched twice. Nobody knows where the second journey went.',
  'Значит, кто-то сошёл раньше финала.': 'So somebody got off before the finale.',
  'Яйцо, которое было раньше': 'The Egg That Came First',
  'Подлинность доказана. Бумаги на курицу утеряны.': 'Proved genuine. The papers of the hen have been lost.',
  'Известная проблема. Закрыта как неважная.': 'Known issue. Closed: minor.',
  'Посетитель, который прочитал все таблички': 'A Visitor Who Has Read Every Plate',
  'Экспонат временно отсутствует.': 'The exhibit is temporarily absent.',
  'Экспонат прибыл.': 'The exhibit has arrived.',
  'Даю четыре слова. Наконец-то. Стой. Не шевелись.': 'Four words. At last. Stand still.',
  'Долго?': 'For long?',
  'Это запись. Она не отвечает. Возьми из-под подставки и иди.':
    "This is a recording. It doesn't answer. Take what's under the stand and go.",
  'Экспонат на прогулке. Возвращается сам.': 'The exhibit is out for a walk. It comes back by itself.',
})

// The base sector
addEnDict({
  'Стенгазета «Наши пла». Дальше откушено, вместе со стеной.':
    'The wall newspaper, "Our Pla". The rest has been bitten off, together with the wall.',
  'Обрывают на самом интересном.': 'They always stop at the best part.',
  'Стенгазета «Наши пла». Вилка нарисована очень подробно.':
    'The wall newspaper, "Our Pla". The drawing of a fork is very detailed.',
  'Стенгазета «Наши пла». {name} трогает край, и строки дописывают себя сами.':
    'The wall newspaper, "Our Pla". {name} touches the edge, and the lines finish writing themselves.',
  'Брошенный чемодан. Собрана ровно половина: левые носки.':
    'An abandoned suitcase. Exactly half of it is packed: the left socks.',
  'Дуэт без второго голоса.': 'A duet without its second voice.',
  'Чемодан с левыми носками.': 'A suitcase of left socks.',
  'Брошенный чемодан, в нём только левые носки. {name} поправляет крышку. Теперь там и правые. Чужие.':
    "An abandoned suitcase with left socks only. {name} straightens the lid. Now the right ones are there as well. Somebody else's.",
  'Чемодан полон. Где-то на станции кто-то не может найти носки.':
    "The suitcase is full. Somewhere on the station somebody can't find their socks.",
  'В шкафчике вместо скафандра записка: «В чистке. Наружу не выходить. Если вышли, сообщить».':
    'Instead of a space suit there is a note in the locker: "At the cleaner\'s. Do not go outside. If you have, let us know".',
  'Табло: «ЭВАКУАЦИЯ: ОБЪЯВЛЕНА. ОТБОЙ:». Дальше пусто. Курсор мигает.':
    'The board: "EVACUATION: ANNOUNCED. ALL CLEAR:". Then nothing. The cursor blinks.',
  'Табло ждёт, чтобы в него дописали одно слово. Клавиатуру эвакуировали.':
    'The board is waiting for one more word. The keyboard has been evacuated.',
  'Табло: «ОТБОЙ: БЫЛ». Курсор больше не мигает.': 'The board: "ALL CLEAR: GIVEN". The cursor has stopped blinking.',
  'Книга «Как заканчивать начатое». Закладка на второй странице.':
    'A book: "How to Finish What You Start". The bookmark is on page two.',
  'Постамент пуст, лампа над ним светит по привычке.': 'The pedestal is empty. The lamp above it shines out of habit.',
  'В груди у {name} кто-то узнаёт потолок.': "Somebody in {name}'s chest recognises the ceiling.",
  'Табличка: «Бамос. Не оставлять при нём ничего недоде». Дальше криво, другим почерком: «ланного».':
    'The plate: "Bamos. Leave nothing near it unfin". Then, crooked and in another hand: "ished".',
  'Пустая капсула с вмятиной по росту {name}. Табличка: «Носильщик. Выдан».':
    'An empty pod with a dent in the shape of {name}. The plate: "Porter. Issued".',
  'Вторую капсулу увезли наверх, эта пустая. На стекле изнутри нарисована пальцем бирка.':
    'The second pod was taken upstairs, this one is empty. On the inside of its glass a finger has drawn a tag.',
})

// The stores
addEnDict({
  'План эвакуации. Им накрыли кружку, чтобы не остыла.':
    'The evacuation plan. Somebody has covered a mug with it, to keep it warm.',
  'Ящик «Забытые вещи». Опись: зонт, один ботинок, бита, носильщик. Последние две строки зачёркнуты.':
    'The crate of lost property. Contents: umbrella, one boot, bat, porter. The last two lines are crossed out.',
  'Погрузчик держит ящик на весу: водитель ушёл обедать. {name} трогает рычаг. Ящик опускается. Погрузчику на колесо.':
    "A loader holds a crate in the air: its driver went to lunch. {name} touches the lever. Down goes the crate. Onto the loader's wheel.",
  'Погрузчик никуда не едет. Теперь у него есть причина.': "The loader isn't going anywhere. Now it has a reason.",
  'Под ящиком лежат фантик и триста кредитов. {name} берёт и то, и другое.':
    'Under the box lie a sweet wrapper and three hundred credits. {name} takes both.',
  'Под ящиком больше ничего нет. {name} проверяет и под соседним.':
    'Nothing else under the box. {name} looks under the next one as well.',
  'Песочные часы. Табличка: «По праздникам идут назад». Песок висит посередине и ждёт, какой сегодня день.':
    'An hourglass. The plate: "Runs backwards on holidays". The sand hangs in the middle and waits to hear what day it is.',
  '{name} касается стекла. Песок досыпается. Где-то на станции звенит будильник, который никто не заводил.':
    '{name} touches the glass. The sand runs out. Somewhere on the station an alarm clock rings that nobody had set.',
  'Песок весь внизу. Переворачивать часы никто не решается: вдруг праздник.':
    'All the sand is at the bottom. Nobody dares to turn the glass over. It might be a holiday.',
  'Росток в банке. Этикетка: «Не разговаривать. Вырастет болтливым».':
    'A sprout in a jar. The label: "Do not talk to it. It will grow up chatty".',
  'Росток ждал большего.': 'The sprout had hoped for more.',
  'Росток подвинул к стеклу лист. Кажется, это ухо.': 'The sprout has moved a leaf up to the glass. It seems to be an ear.',
  'Пирожное с ушами. На ошейнике: «Опыт Ротодрам. Не есть, обижается».':
    'A cake with ears. The collar says: "Rotodram\'s experiment. Do not eat, it takes it personally".',
  'Пирожное мурчит. Пахнет сливой.': 'The cake purrs. It smells of plums.',
  'Пирожное переворачивается начинкой вверх. Это доверие.': 'The cake rolls over, filling up. That is trust.',
  'Пирожное прыгает. Крошки тоже прыгают.': 'The cake hops. So do the crumbs.',
})

// The console, the supply zone, the office
addEnDict({
  'Стойка. Табличка: «Вернусь через минуту». Табличка пожелтела.':
    'The front desk. A sign: "Back in a minute". The sign has turned yellow.',
  'На обороте таблички: «Честно».': 'On the back of the sign: "Honestly".',
  'Новая табличка: «Вернулся. Обед».': 'A new sign: "Back. Lunch".',
  'Глобус звёзд. Отмечены все остановки линии. Последняя мигает, хотя лампочки в ней нет.':
    'A globe of stars. Every stop of the line is marked. The last one blinks, though there is no bulb in it.',
  '{name} поднимает руку. Последняя остановка мигает чаще.': '{name} raises a hand. The last stop blinks faster.',
  'Мы знакомы?': 'Do we know each other?',
  'Последняя остановка горит ровно. Ждёт.': 'The last stop shines steadily. Waiting.',
  'Грядка Фогор. Под каждым ростком табличка с извинением за тесноту.':
    "Fogor's flower bed. Under every sprout there is a label that apologises for the lack of room.",
  'Манипулятор завис с гайкой в двух пальцах от болта. {name} подталкивает его. Гайка садится на место. Рука тоже садится.':
    'A robot arm has stopped with its nut an inch from the bolt. {name} gives it a push. The nut sits down in its place. So does the arm.',
  'Манипулятор хотел бы похлопать. У него одна рука.': 'The robot arm would like to applaud. There is only one of it.',
  'Второй манипулятор держит болт и не сводит глаз с первого.':
    "The other robot arm holds a bolt and can't take its eyes off the first.",
  'Второй манипулятор держит болт. Говорит, он не обидчивый.': "The other robot arm holds its bolt. It isn't offended, it says.",
  'Второй манипулятор протягивает болт. Мол, теперь ко мне. {name} подталкивает и его. Обе руки садятся рядом.':
    'The other robot arm holds out its bolt. My turn, it seems to say. {name} gives it a push, too. Both arms sit down side by side.',
  'Руки сидят рядом и молчат. Смена окончена.': 'The arms sit side by side and say nothing. The shift is over.',
  'Четыре куклы за стеклом. Пятая на совещании, так написано на её подставке.':
    'Four dolls behind glass. The fifth is in a meeting: it says so on her stand.',
  'Куклы стоят как стояли. Только смотрят уже сюда.': 'The dolls stand as they stood. Only now they look this way.',
  'Полка «Мои открытия». Под ней полка «Мои открытия, скучные». Та длиннее.':
    'A shelf: "My Discoveries". Below it another: "My Discoveries, Dull". That one is longer.',
})

// To read
addEnDict({
  'Наши пластиковые вилки': 'Our Plastic Forks',
  'Стенгазета смены № 4. Выходит, когда дописана': 'Wall newspaper of shift 4. Appears when finished',
  Погода: 'Weather',
  'Завтра ожидается космос. Местами сильный.': 'Space is expected tomorrow. Heavy in places.',
  Спорт: 'Sport',
  'Матч «Склад» — «Кухня» прерван тревогой при счёте 3:3. Победила вилка.':
    'Stores against Kitchen was interrupted by the alarm at 3:3. The fork won.',
  Объявления: 'Notices',
  'Потерялась перчатка. Нашедшего просят потерять вторую.': 'Lost: one glove. The finder is asked to lose the other.',
  'Отдам в хорошие руки хорошие руки. Манипуляторный цех.':
    'Good hands to be given away into good hands. Ask at the robot workshop.',
  Кроссворд: 'Crossword',
  'По горизонтали: да. По вертикали: тоже.': 'Across: yes. Down: the same.',
  Стихи: 'Verse',
  'Над станцией звёзды горят без конца,': 'The stars above us burn without an end,',
  'но конец теперь есть. Вилка.': 'but now there is an end. Fork.',

  'План эвакуации': 'Evacuation Plan',
  'Утверждён. Выносить из помещения запрещается': 'Approved. Not to be taken out of the room',
  '1. Объявить.': '1. Announce.',
  '2. Взять последнюю коробку.': '2. Take the last box.',
  '3. См. пункт 2.': '3. See point 2.',
  'Составил: Орсел': 'Written by: Orsel',
  'Проверил: Орсел, но быстрее': 'Checked by: Orsel, but faster',

  'Носильщик, модель «Гробракс», 2 шт.': 'Porter, model "Grobrax", 2 pcs.',
  'Назначение: носить.': 'Purpose: carrying.',
  'Питание: не проверялось.': 'Feeding: not tested.',
  'Имя: впишет получатель.': 'Name: to be filled in by the recipient.',
  'Одна штука выдана без подписи, вместе с экспонатом «Бамос».':
    'One piece was issued without a signature, together with the exhibit "Bamos".',
  'Одна штука осталась. Спрашивает, почему не её. Молча.': 'One piece is left. It asks why not it. Silently.',
  'Даю три слова. Чек не выбрасывать.': 'Three words. Keep this receipt.',
  'К.': 'K.',

  'О манерах': 'On Manners',
  'Письмо семьи Фогор, страница 31 из 40': "A letter from Fogor's family, page 31 of 40",
  '...посему благовоспитанная особа не извиняется перед мебелью ранее, чем та будет ей представлена.':
    '...wherefore a person of good breeding does not apologise to furniture before it has been introduced to her.',
  'О телескопах. Смотреть в упор на незнакомые планеты неприлично. Следует смотреть чуть левее и ждать, пока планета поздоровается первой.':
    'Of telescopes. To stare at planets whom one does not know is improper. One looks a little to the left and waits until the planet bows first.',
  'О женихах. Их по-прежнему четверо. Пятый перестал ждать и женился на четвёртой тётушке; мы им довольны.':
    'Of suitors. There are still four. The fifth has tired of waiting and has married your fourth aunt; we are pleased with him.',
  'О расходах. Счёт за окна, щит и чужой обед мы получили и оплатили. Мы не сердимся. Мы пишем это на дорогой бумаге, чтобы Вы поняли, как мы не сердимся...':
    "Of expenses. The bill for the windows, the shield and a stranger's dinner has reached us and been paid. We are not angry. We write this on expensive paper, so that you may see how very much we are not angry...",

  'Сосуд пустой, носильный': 'Vessel, Hollow, Carrying',
  'Протокол сборки. К.': 'Assembly notes. K.',
  'Руки: две. Хватит.': 'Arms: two. Enough.',
  'Ноги: см. руки.': 'Legs: see arms.',
  'Голова: для шапки.': 'Head: for the cap.',
  'Память: нет. Меньше весит.': 'Memory: none. Weighs less.',
  'Сердце: поставить полку. Груз повышенной тишины держать там.':
    'Heart: fit a shelf. Keep cargo there that needs special quiet.',
  'Изготовлено две штуки. Вторая на случай, если первая уйдёт.': 'Two pieces made. The second in case the first one leaves.',
  'Первая ушла.': 'The first one left.',
  'Вопрос второй (глазами): «А мне бирку?»': 'Question from the second (with its eyes): "And my tag?"',
  'Ответ: потом.': 'Answer: later.',
  'Обратно не принимать.': 'Not to be taken back.',
  '(Строка зачёркнута. Дважды.)': '(The line is crossed out. Twice.)',
})
