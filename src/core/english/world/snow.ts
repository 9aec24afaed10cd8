// The maps of the snow planet: what is written, said and found there.
import { addEnDict } from '../record.ts'

// The fields before the city
addEnDict({
  'Рельсы пусты. Поезд сейчас у другого мира.': 'The rails are empty. The train is at another world just now.',
  'Решётка опущена. Гости записаны на завтра.': 'The portcullis is down. Guests are expected tomorrow.',
  'Канатная дорога стоит. Снег ей по плечи.': "The cable car isn't running. It is up to its shoulders in snow.",
  Табличка: 'Sign',
  'На табличке одно слово: «ЗАВТРА». Рельсы здесь кончаются, дальше идут только следы.':
    'One word on the sign: "TOMORROW". The rails end here. From here on there are only footprints.',
  Сугроб: 'Snowdrift',
  'Завтра праздник.': 'The feast is tomorrow.',
  'И завтра.': 'Tomorrow too.',
  'Так точно.': 'Yes, sir.',
  'Сержант, доложите!': 'Sergeant, report!',
  'Молчит. Значит, всё тихо.': 'He says nothing. So all is quiet.',
  Колышек: 'Stake',
  'Городские ворота': 'City Gate',
  'Конец рельса': 'End of the Rail',
})

// The city
addEnDict({
  'Форт принимает гостей с завтрашнего дня.': 'The fort receives guests from tomorrow on.',
  'Хозяйка накрывает к завтраку. Завтрак завтра.': 'The landlady is laying the table for breakfast. Breakfast is tomorrow.',
  'Цветы спят. Так написано на двери.': 'The flowers are asleep. So it says on the door.',
  'Музей первого дня откроется в первый день.': 'The Museum of Day One will open on day one.',
  'За дверью пилят, сверлят и поют.': 'Behind the door somebody is sawing, drilling and singing.',
  'Станция канатной дороги закрыта на праздник. Праздник завтра.':
    'The cable car station is closed for the feast. The feast is tomorrow.',
  'Квартал Вордулин закрыт. Там никто не живёт, и всем туда нельзя.':
    'The Vordulin quarter is closed. Nobody lives there, and nobody may go there.',
  'За стену выпускают только гарнизон. Гарнизон не выпускают.':
    'Only the garrison may leave through the wall. The garrison may not leave.',
  'Дорогу на Поле Истопника замело. Расчистят после праздника.':
    "The road to the Stoker's Field is snowed up. It will be cleared after the feast.",
  Календарь: 'Calendar',
  'На листе написано «ЗАВТРА». Гвоздь вбит так давно, что на нём выросла сосулька.':
    'The leaf says "TOMORROW". The nail was driven in so long ago that it has grown an icicle.',
  'Фото у монумента': 'Photo at the monument',
  Монумент: 'Monument',
  'Железный шар держит лёд, лёд держит железный шар. Кто из них начал, табличка не помнит.':
    "The iron ball holds the ice, the ice holds the iron ball. The plate doesn't remember which of them began.",
  Розыск: 'Wanted',
  '«РАЗЫСКИВАЮТСЯ ГОСТИ. Особые приметы: пришли раньше завтра».': '"WANTED: GUESTS. Distinguishing marks: came before tomorrow."',
  'Ледяная глыба': 'Block of ice',
  'Лёд застал кого-то на полушаге. Внутри горит красный огонёк и не гаснет.':
    "The ice caught somebody in mid-step. A small red light burns inside and won't go out.",
  'Монумент руками не трогать. Календарь тоже. Шарф поправьте.':
    "Don't touch the monument. Nor the calendar. And straighten your scarf.",
  'До праздника один день.': 'One day to the feast.',
  'Вчера тоже был один.': 'It was one yesterday too.',
  'Вешаю гирлянду. Прошлогоднюю снимать жалко, она держит позапрошлогоднюю.':
    "I'm hanging a garland. I'd take last year's down, but it's holding up the one before.",
  'Левее бы.': 'A bit more to the left.',
  'Вы и вчера так говорили.': 'You said so yesterday.',
  'Вчера было правее.': 'Yesterday it was further right.',
  'Пирог на праздник готов. Четырнадцатый. Остальные отдали птицам, птицы выросли.':
    'The pie for the feast is ready. The fourteenth. We gave the others to the birds, and the birds have grown.',
  'А почему завтра всегда одинаковое?': 'But why is tomorrow always the same?',
  'Я старше праздника.': "I'm older than the feast.",
  'Мне девять.': "I'm nine.",
  'Трамвай Динь-Динь ходит по расписанию. Расписание висит там, куда он не ходит.':
    "The tram Ding-Ding runs to its timetable. The timetable hangs where the tram doesn't go.",
  'Праздничный проезд': 'Feast Lane',
  'Площадь календаря': 'Calendar Square',
  Парк: 'Park',
  'Закрытый квартал': 'Closed Quarter',
  'Южные ворота': 'South Gate',
})

// Rooms of the city
addEnDict({
  'Мы рады гостям. Напомните, во сколько отходит ваш поезд?': 'We are glad of guests. Remind us, when does your train leave?',
  'Досточтимые гости, кресло не занимать. Сестра в нём не сидит, но помнит, как стояло.':
    'Honoured guests, kindly leave that seat free. My sister never sits in it, but she remembers exactly how it stood.',
  Фотография: 'Photograph',
  'Две сестры в снегу. Старшая держит младшую за руку, младшая держит снежок.':
    'Two sisters in the snow. The elder holds the younger by the hand, the younger holds a snowball.',
  'В форте не бегать. За вами не бегаем тоже.': "No running in the fort. We don't run after you either.",
  'Кто идёт?': 'Who goes there?',
  'Завтра.': 'Tomorrow.',
  'Проходи.': 'Pass.',
  'Скевдара принимает сегодня, решает завтра.': 'Skevdara receives today and decides tomorrow.',
  'Параграф четыре: посетитель стоит. Параграф пять: если устал, стоит дальше.':
    'Paragraph four: the visitor stands. Paragraph five: when tired, he goes on standing.',
  'Параграф один...': 'Paragraph one...',
  'Параграф один, пункт «а»...': 'Paragraph one, item "a"...',
  'Хозяйка гостиницы': 'Landlady',
  'Номер сегодня, завтрак завтра. Четырнадцать лет без единой жалобы на кашу.':
    'A room today, breakfast tomorrow. Fourteen years without one complaint about the porridge.',
  Кровать: 'Bed',
  Часы: 'Clock',
  'У часов нет стрелок. Зато они ни разу не опоздали.': 'The clock has no hands. But it has never once been late.',
  'Я приехал к празднику. Чемодан не распаковываю, чего зря мять.':
    "I've come for the feast. I'm not unpacking, it would only crease things.",
  'Чур, первая каша моя!': 'The first porridge is mine!',
  'А скоро завтра?': 'Is it tomorrow soon?',
  Цветочница: 'Florist',
  'Ледяные не вянут. Живые вянут от заботы. Капитан Трикешал заботится изо всех сил.':
    'The ice ones never wilt. The live ones wilt from too much care, and Captain Trikeshal cares with all his might.',
  'Этому воды не давать.': 'No water for this one.',
  'И этому. И капитану не говорить.': 'Nor for this one. And not a word to the captain.',
  Заказ: 'Order',
  'Заказ на имя Трикешал. К горшку привязана записка: «Дышите носом».':
    'An order in the name of Trikeshal. A note is tied to the pot: "Breathe through the nose".',
  'Магнитная панель': 'Magnetic panel',
  'Красная гитара': 'Red guitar',
  'Старая красная гитара. Струн пять. Шестая держит дверь.': 'An old red guitar. Five strings. The sixth holds the door.',
})

// The quarter behind the city
addEnDict({
  'Сапоги тёплые, сапоги сухие, сапоги молчат, откуда они. Три цены.':
    "Warm boots, dry boots, boots that won't say where they come from. Three prices.",
  'Ворота держит магнит. Панель рядом, на стене.': 'A magnet holds the gate. The panel is beside it, on the wall.',
  Насос: 'Pump',
  'Люк вмёрз в брусчатку. Нужна горячая вода, и побольше.':
    'The hatch is frozen into the cobbles. It takes hot water, and plenty of it.',
  'Площадь отдыха': 'Leisure Square',
})

// The town below
addEnDict({
  'Гранд-отель держит номер для своих. Своих принимают в Вуртаны.':
    'The Grand Hotel keeps its room for friends of the house. It is the Vurtany who decide who is one.',
  'За дверью бьют в сковороду. Раунд ещё идёт.': 'Behind the door somebody is banging a frying pan. The round is still on.',
  'Клеть не едет. Пропуск в Кестрода даёт Вегикс.': "The cage isn't moving. Ask Vegyx for a pass to Kestroda.",
  'Дорогу на Кемрит сторожит Калвосс. Одних не пускают.': 'Kalvoss guards the road to Kemrith. Nobody may go alone.',
  'Ход наверх завален. С той стороны тоже стучат.': 'The way up is blocked. Somebody is knocking on the other side too.',
  'Суп! Горячий, честное слово!': "Soup! It's hot, I swear!",
  'Тёплый. Тёплый суп!': 'Warm. Warm soup!',
  Соседка: 'Neighbour',
  'Грейтесь у ямы, пока светит. Внизу лампы гаснут, а тут ещё ничего.':
    "Warm yourselves at the pit while it's lit. The lamps are going out below, but up here it isn't too bad yet.",
  'Раз лампа, два лампа...': 'One lamp, two lamps...',
  'Вчера их было больше.': 'There were more of them yesterday.',
  'Еду в клети стоя. Сяду, так усну. Усну, так проеду.':
    "I stand in the cage. If I sit down, I'll fall asleep, and if I fall asleep, I'll miss my stop.",
  Кузнец: 'Smith',
  'Кую подковы. Лошадей внизу нет, зато подковы какие!':
    'I make horseshoes. There are no horses down here. But just look at these horseshoes!',
  Тепломат: 'Heat machine',
  'Щель для жетонов. Над ней надпись: «Один жетон, один час. Дуть на руки бесплатно».':
    'A slot for tokens. Above it: "One token, one hour. Blowing on your hands is free".',
  Клеть: 'Cage',
  'Дорога на Кемрит': 'Road to Kemrith',
})

// Rooms of the town below
addEnDict({
  Больной: 'Patient',
  'Доктор сказала: не бегать. Я и не бегаю. Я быстро лежу.':
    "The doctor said no running. I'm not running. I'm lying down at speed.",
  'Она взяла шприц.': 'She took a syringe.',
  'Большой?': 'A big one?',
  'Другого нет.': 'There is no other.',
  'Пришёл за витаминкой. Витаминка оказалась с иглой.': 'I came in for a vitamin. The vitamin turned out to have a needle.',
  Буфетчица: 'Barmaid',
  'Бойцам молоко, зрителям тоже. Пиво запретил Блокловар, оно мешает считать до десяти.':
    'Milk for the fighters, milk for the public. Bloklovar banned beer: it gets in the way of counting to ten.',
  'Ставлю жетон на красный угол. В обоих углах красное.': "My token's on the red corner. They're both red.",
  'В корпус!': 'To the body!',
  'В челюсть!': 'To the jaw!',
  'В буфет!': 'To the bar!',
  'Великий Мрак меня научил: кулак сжимать, палец прятать.': 'The Great Gloom taught me: close the fist, hide the thumb.',
  Портье: 'Porter',
  'Вид на сталактиты включён. Вид на звёзды обещали подвезти.':
    'The view of the stalactites is included. A view of the stars is on order.',
  'Считаю сталактиты. Сбился. Начну завтра.': "I'm counting stalactites. I lost count. I'll start tomorrow.",
  'Книга жалоб': 'Complaints book',
  'Последняя запись: «Подушка хорошая. Потолок далеко». Ответ: «Передали потолку».':
    'The last entry: "The pillow is good. The ceiling is far away". The answer: "We have told the ceiling".',
})

// The mine and its shelter
addEnDict({
  'Мост держит магнит. Панель рядом.': 'A magnet holds the bridge. The panel is beside it.',
  'Восточная штольня завалена ящиками. Изнутри просят не стучать.':
    'The east drift is blocked with crates. Somebody inside asks you not to knock.',
  'Копаем, пока светит. Потом копаем на ощупь. Потом обедаем.':
    'We dig while there is light. Then we dig by touch. Then we have lunch.',
  'Смена кончилась.': 'The shift is over.',
  'Какая?': 'Which one?',
  'Вчерашняя.': "Yesterday's.",
  'Вагонетка едет сама. Я иду рядом, чтобы ей не было скучно.':
    "The cart runs by itself. I walk beside it so that it doesn't get bored.",
  'Клеть Кестрода': 'Kestroda Cage',
  'Верхняя галерея': 'Upper Gallery',
  'Восточная штольня': 'East Drift',
  'Нижняя галерея': 'Lowest Gallery',
  Повар: 'Cook',
  Портной: 'Tailor',
  Помощник: 'Helper',
  Торговец: 'Merchant',
  'Помощник распорядителя': "Auctioneer's assistant",
  'Всё продаётся. Кроме того, что уже украли.': 'Everything is for sale. Except what has been stolen already.',
  'Палатка Блосакай': "Blosakai's tent",
  'Тут у каждого своя яма. Моя с видом на соседнюю.': 'Everybody here has a pit of their own. Mine overlooks the next one.',
  'Тише, спят.': 'Quiet, people are asleep.',
  'Кто спит?': 'Who is asleep?',
  'Теперь никто.': 'Nobody, now.',
})

// The abandoned town
addEnDict({
  'Лестница обледенела. Сначала узнайте, кто живёт внизу.': 'The stairs are iced over. First find out who lives down here.',
  'Дальше машины. Они просят прийти с чистыми руками и законченными делами.':
    "From here on it's machines. They ask visitors to come with clean hands and no unfinished business.",
  Клад: 'Treasure',
  Медведь: 'Bear',
  Прилавок: 'Counter',
  'На прилавке ценник: «Сегодня дёшево». Дату ниже съел снег.':
    'A price tag on the counter: "Cheap today". The snow has eaten the date below it.',
  Фабрика: 'Factory',
  'Рынок Кемрит': 'Kemrith Market',
  Приют: 'Orphanage',
  'Въезд в Кемрит': 'Entrance to Kemrith',
  Телевизор: 'Television',
  'Гирлянду меняет кто-то большой. Мы делаем вид, что спим.': 'Somebody big changes the garland. We pretend to be asleep.',
  'Тс-с!': 'Hush!',
  'Он пришёл?': 'Is he here?',
  'Это ужин пришёл.': 'Supper is here.',
  Девочка: 'Girl',
  'Мы не потерялись. Мы ждём на месте.': "We aren't lost. We are waiting where we are.",
  Труба: 'Chimney',
  'Труба холодная. В ней кто-то свил гнездо и повесил табличку «Временно».':
    'The chimney is cold. Somebody has built a nest in it and put up a sign: "For now".',
  'Крыша под пробоем': 'Roof under the Breach',
  'Верхние крыши': 'Upper Roofs',
})

// The robots' villages
addEnDict({
  'Дальше станция. Пропуск выписывают после смены. Смена идёт.':
    'The power station is through here. Passes are issued after the shift. The shift is still on.',
  'ПРОХОД ЗАКРЫТ. ПРИЧИНА: ДО ЗАВТРА.': 'PASSAGE CLOSED. REASON: UNTIL TOMORROW.',
  'Бип. Уроки подождут, сестра сказала. Бип.': 'Beep. Homework can wait, my sister said. Beep.',
  'Бип.': 'Beep.',
  'Бип?': 'Beep?',
  'Бип-бип.': 'Beep-beep.',
  Бармен: 'Barman',
  'Масло холодное, масло тёплое, масло с сахаром. Людям сахар отдельно.':
    'Oil cold, oil warm, oil with sugar. For humans, the sugar on its own.',
  'Дядюшка Кранжо': 'Uncle Kranzho',
  'Считаю гайки. Одной не хватает. Вы не гайка?': "I'm counting nuts. One is missing. Are you a nut?",
  'Литейная тропа': 'Foundry Path',
  'Дорога на Пазурен': 'Road to Pazuren',
  'Въезд в Дромкалит': 'Entrance to Dromkalit',
  'ПРИКАЗ: СТОЯТЬ. СРОК: ДО ЗАВТРА. ЗАВТРА: НЕ ОБНАРУЖЕНО.': 'ORDER: STAND. TERM: UNTIL TOMORROW. TOMORROW: NOT FOUND.',
  Записка: 'Note',
  'На двери записка: «До завтра». Ниже чужой рукой приписано: «Мы подождём».':
    'A note on the door: "Until tomorrow". Below, in another hand: "We\'ll wait".',
  'Литейный двор': 'Foundry Yard',
  Каверна: 'Cavern',
  Линза: 'Lens',
  'Линза смотрит на вас и записывает: «Светится сам. Оплаты не требует».':
    'The lens looks at you and notes: "Glows by itself. Asks for no pay".',
  'Въезд в Пазурен': 'Entrance to Pazuren',
  'Восточная пещера': 'East Cave',
})

// Museum and cable car
addEnDict({
  'Я охрана. По выходным я посетитель. Билет проверяю сам у себя.':
    "I'm the guard. At weekends I'm the visitor. I check my own ticket.",
  'Руками не трогать.': "Don't touch.",
  'Лабрак, вы один.': 'Labrak, you are alone.',
  'Вот именно.': 'Exactly.',
  'Янтарная запись': 'Amber recording',
  Янтарь: 'Amber',
  'Янтарь ещё тёплый. Этот вечер наконец закончился.': 'The amber is still warm. This evening has ended at last.',
  'Снаружи снег по дверную ручку. Ручка высоко.': 'Outside, the snow comes up to the door handle. It is a high door handle.',
  Кабина: 'Cabin',
  'Кабина качается над городом. На двери написано: «Мест восемь, вид один».':
    'The cabin sways above the city. On its door: "Eight seats, one view".',
  Смотритель: 'Keeper',
  'Трос целый, мотор целый. Ехать некуда: все уже приехали.':
    "The cable's sound, the motor's sound. There's nowhere to go, that's all: everybody has arrived.",
  'Осторожно, двери думают.': 'Mind the doors, they are thinking.',
})

// Beyond the wall
addEnDict({
  'Дальше трещины. Без гарнизона туда не ходят, а гарнизон разошёлся по палаткам.':
    'Beyond this lie the crevasses. Nobody goes there without the garrison, and the garrison has gone to its tents.',
  'На лапе печать: «Довольствие: 1 банка масла в день. Выдано на завтра».':
    'A stamp on the paw: "Ration: 1 tin of oil a day. Issued for tomorrow".',
  'Стойте. Шарф. И всё равно стойте.': 'Halt. Scarf. And halt all the same.',
  'Держим пост до смены. Смена завтра. Чай сегодня.': 'We hold the post until relieved. Relief is tomorrow. Tea is today.',
  'Шапка на мне?': 'Is my hat on?',
  'На тебе.': 'It is.',
  'Тогда держу.': 'Then I hold.',
  'Тропа к Тромбалис': 'Trail to Trombalis',
  'Передовой пост': 'Front Post',
  Мост: 'Bridge',
  'Восточная платформа': 'East Platform',
})

// The way to the hill
addEnDict({
  'Вечера стоят стеной. Последний ещё не прошёл.': "The evenings stand here like a wall. The last of them isn't over yet.",
  'Мы ненадолго. К ужину вернёмся.': "We won't be long. We'll be back for supper.",
  'Окно светится. Значит, читает под одеялом.': 'The window is lit. So she is reading under the blanket.',
  'Ещё одно завтра. Мы просим только одно.': 'One more tomorrow. We only ask for one.',
  'Сегодня ступеней больше, чем вчера. Или меньше нас.': 'There are more steps today than yesterday. Or there are fewer of us.',
  'Следы на льду': 'Tracks on the ice',
  'Следы идут вверх. Обратных нет, обратно она шла по тем же.':
    'The footprints lead up. None lead back: she walked home in the same ones.',
  'Верхняя развилка': 'Upper Fork',
  'Средняя развилка': 'Middle Fork',
  'Южная развилка': 'South Fork',
})

// Pass, hill and field
addEnDict({
  Чайник: 'Kettle',
  'Чайник тёплый. Кружек две. Вторую никто не трогал, но пыли на ней нет.':
    'The kettle is warm. There are two mugs. Nobody has touched the second, but there is no dust on it.',
  'Тропа на холм': 'Trail to the Hill',
  'Первая избушка': 'First Hut',
  'Мы просили вас уехать вчера.': 'We asked you to leave yesterday.',
  Вершина: 'Summit',
  'Западный склон': 'West Slope',
  'Восточный склон': 'East Slope',
  'Подножие холма': 'Foot of the Hill',
  Строитель: 'Builder',
  'Рука почти готова. Осталось уговорить плечо.': 'The arm is almost ready. Now we only have to talk the shoulder round.',
  'Майна!': 'Lower!',
  'Вира!': 'Hoist!',
  'Обед!': 'Lunch!',
  'Истопника не будить. Он построил город и устал.': "Don't wake the Stoker. He built the city, and he's tired.",
  'Въезд на поле': 'Entrance to the Field',
  'Лагерь строителей': "Builders' Camp",
  'Яма Истопника': "The Stoker's Pit",
})
