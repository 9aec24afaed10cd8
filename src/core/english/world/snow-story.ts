// The story of the snow planet: scenes with their titles, summaries and tips, and what people say.
import { addEnDict } from '../record.ts'

// From the sofa to the fields
addEnDict({
  'Едем.': 'On our way.',
  'Багаж говорит во сне: «Едем». Хидрескан сверил с расписанием. Едем.':
    'The luggage said "On our way" in its sleep. Hidreskan has checked the timetable. It was right.',
  'Рельс кончается у таблички «ЗАВТРА». Хидрескан остаётся с поездом, {name} выходит в снег.':
    'The rail ends at a sign that says "TOMORROW". Hidreskan stays with the train, {name} steps out into the snow.',
  'Рельс растёт, пока его ждут. В городе за стеной ждут чего-то другого. Сходите спросите чего. Две чашки пешком.':
    "A rail grows while people wait for it. Behind that wall they're waiting for something else. Go and ask what. Two cups on foot.",
  'Хидрескан идёт с пассажирами! Хидрескан только запишет, когда обратно.':
    'Hidreskan is coming along! Hidreskan only needs the time of return for the book.',
  'К ужину': 'By supper',
  Завтра: 'Tomorrow',
  'К ужину! Но ужин варит Хидрескан. Тогда Хидрескан остаётся, чтобы было к чему вернуться.':
    "By supper! But Hidreskan cooks supper. Then Hidreskan had better stay, or there'll be nothing to come back to.",
  'На табличке тоже «Завтра», а числа нет. Без числа Хидрескан не выходит.':
    'The sign says "Tomorrow" too, and gives no date. Hidreskan does not leave the train without a date.',
  'Дубль один, выходим! Стой, ты уже {вышел|вышла}? Тогда сразу второй.':
    "Stepping out, take one! Wait, you're out already? Straight to take two, then.",
  'Здесь нет ни одной урны.': 'Not a single bin out here.',
  'Есть следы. Одни. К городу. Обратных нет. Записано.': 'There are tracks. One set. To the city. None back. Noted.',
})

// Ahead of the train
addEnDict({
  'Снег, ветер, табличка «ЗАВТРА». Ни рельса, ни поезда.': 'Snow, wind, a sign that says "TOMORROW". No rail and no train.',
  'Пассажир! Хидрескан ещё не выехал. Хидрескан просит вернуться и приехать вместе.':
    'Passenger! Hidreskan has not left yet. Hidreskan asks you to come back and arrive together.',
})

// The flower and the drift
addEnDict({
  'Тёплый цветок': 'A Warm Flower',
  'У моста цветёт золотой чашелист. Внутри идёт бой, и первый раз он бесплатный.':
    'A golden Chashelist is in bloom by the bridge. There is a fight inside, and the first one is free.',
  'Цветок! В минус двадцать. Никому не дышать, он в фокусе.': "A flower! At minus twenty. Nobody breathe, I've got it in focus.",
  'Снег вокруг растаял. Внутри дерутся. Вполголоса.': 'Snow around it melted. Fighting inside. In low voices.',
  'На лепестке мелко: «Чашелист. Бой на пробу. Синяки остаются внутри».':
    'Small print on a petal: "Chashelist. Trial fight. Bruises stay inside."',
  Понюхать: 'Smell it',
  Постучать: 'Knock',
  'Пахнет летом. Лето берёт {name} за воротник и втягивает внутрь.':
    'It smells of summer. Summer takes {name} by the collar and pulls.',
  'Тук. Изнутри говорят: «Не заперто». Лепестки закрываются за спиной.':
    'Knock. "It\'s open," says somebody inside. The petals close behind you.',
  'Чашелист: бой, за который платят энергией освоения. Она копится сама. Золотые дают книги опыта, кредиты и материалы. Этот первый раз бесплатный, а к цветку можно вернуться когда угодно.':
    'A Chashelist is a fight that costs Exploration Power, which grows back by itself. The golden ones give books of EXP, credits and materials. This first fight is free, and the flower will still be here later.',
  'Цветок выпускает всех по одному, отряхивает и не берёт ни кредита.':
    "The flower lets everybody out one by one, dusts them off and won't take a credit.",
  'Синяк был. Синяка нет. Вычеркнуто.': 'Had a bruise. No bruise. Struck out.',
  'А вон тот сугроб за мостом пригнулся! Я почти сняла.': 'And that snowdrift over the bridge just ducked! I almost got it.',
  'Сугроб с торговлей': 'A Drift Open for Business',
  'Квеблик прячется в сугробе от стражи и продаёт сведения об этом. К воротам он идёт с отрядом.':
    'Queblik is hiding from the guard in a snowdrift, and has that information for sale. He walks to the gate with the party.',
  'Следы кончаются сугробом. Сугроб дышит.': 'Tracks end at a snowdrift. Snowdrift breathing.',
  'Проходите, друг мой, тут никого. А кто именно, скажу за сорок кредитов.':
    "Move along, my friend, there's nobody in here. For forty credits I'll tell you who.",
  'Купить за сорок': 'Pay the forty',
  'Тут ты': "It's you",
  'Квеблик, торговец. Его ищет вся стража. Где он сидит, стоит отдельно.':
    'Queblik, the trader. The whole guard is looking for him. His whereabouts are extra.',
  'Верно. Кому ещё расскажете? Вот десять кредитов, и никому.':
    'Correct. And who else are you going to tell? Ten credits say nobody.',
  'Сугроб встаёт и отряхивает синий плащ. Подкладка звенит товаром.':
    'The drift gets up and brushes the snow off a blue coat. The lining jingles with goods.',
  'Мы в город! Нас трое.': "We're off to the city! All three of us.",
  'Троих чужих впустят только завтра. Зато четверо уже делегация! Провожу бесплатно, удары по тарифу.':
    'Three strangers have to wait for tomorrow. Four are a delegation! Walking along is free, blows are as per price list.',
})

// The gate
addEnDict({
  'Графа «Завтра»': 'The Column "Tomorrow"',
  'Стража у ворот не знает, что делать с гостями раньше срока, и действует по уставу.':
    "The guards at the gate don't know what to do with guests who come early, and go by the rules.",
  'Стой! Кто идёт?': 'Halt! Who goes there?',
  'Делегация. Трое гостей и почтенный господин с усами.':
    'A delegation. Three guests and a respectable gentleman with a moustache.',
  'Почтенный господин придерживает усы рукой.': 'The respectable gentleman is holding his moustache on.',
  'В журнале гости завтра. А вы почему-то сегодня.': 'The book says guests come tomorrow. You seem to be today.',
  'Подождём до полуночи': "We'll wait till midnight",
  'Запишите на сегодня': 'Put us down for today',
  'После полуночи опять сегодня. Мы проверяли.': "After midnight it's today again. We've checked.",
  'В журнале одна графа: «Завтра». Остальные отсохли.': 'The book has one column: "Tomorrow". The others fell off.',
  'Так что вы нарушители. Простите. Это из устава, и «простите» тоже.':
    'So you are intruders. Sorry. It says so in the rules, "sorry" included.',
  'T: заговорить с врагом вместо удара. Три удачных разговора, и он уходит с миром. Стража Типлажу любит шутки, они есть у Дашас и Квеблик. Взятки её злят.':
    'T: talk to an enemy instead of striking. After three good talks it leaves in peace. The Thyplazhu guard likes jokes, and Dashas and Queblik know some. Bribes make it angry.',
  'Нарушители победили. Куда это записывать?': 'The intruders have won. Which column does that go in?',
  'Сюда. Записано.': 'This one. Noted.',
  'Сначала чай': 'Tea First',
  'Трикешал поит гостей чаем и закрывает собой ворота.': 'Trikeshal gives the guests tea, then stands in front of the gate.',
  'Боец, у тебя нос красный. Сначала чай. Маленькими глотками.': 'Soldier, your nose is red. Tea first. Small sips.',
  'Спасибо.': 'Thank you.',
  'На здоровье. А теперь дальше ни шагу.': "You're welcome. And now, not one step further.",
  'Гости записаны на завтра': 'Guests Are Down for Tomorrow',
  'Габеску останавливает бой и приглашает гостей в форт. Ворота открываются сегодня.':
    'Gabesku stops the fight and invites the guests to the fort. The gate opens today.',
  'Достопочтенный капитан, дорогие гости, глубокоуважаемые усы... Отставить.':
    'Honourable captain, dear guests, most esteemed moustache... Stand down.',
  'Есть отставить. Всем дышать носом.': 'Standing down. Everybody breathe through the nose.',
  'Многоуважаем{ый|ая} {незнакомец|незнакомка}, я Габеску, командир этой стражи. Капитан защищал ваш завтрашний приём от сегодняшнего дня.':
    "Most esteemed stranger, I am Gabesku, commander of this guard. The captain was defending tomorrow's reception against today.",
  'У вас всех так встречают?': 'Is this how you greet people?',
  'Чай был хороший': 'The tea was good',
  'Не могу знать. За четырнадцать лет вы первые.': "I couldn't say. You are the first in fourteen years.",
  'Малина, мёд и дисциплина.': 'Raspberries, honey and discipline.',
  'Термос возьми с собой. Вернёшь завтра.': 'Take the thermos along. Bring it back tomorrow.',
  'Хранительница календаря, Скевдара Трирасом, примет вас в форте без записи. Ворота... Открыть.':
    'The keeper of our calendar, Skevdara Trirasom, will receive you in the fort without an appointment. The gate... Open it.',
  'Открыто? Тогда мы незнакомы. Палатка у меня в городе, друзьям всё вдвое дороже.':
    "Open, is it? Then we've never met. My stall is in the city, and friends pay double.",
  'Накануне праздника': 'The Eve of the Feast',
  'Город вешает гирлянды к завтрашнему празднику. Под новыми висят прежние, четырнадцать слоёв.':
    "The city hangs garlands for tomorrow's feast. Under the new ones hang the old ones, fourteen deep.",
  'Осторожно, гирлянда! Праздник завтра, а у меня ещё два столба.':
    "Mind the garland! The feast is tomorrow, and I've got two posts to go.",
  'Красота! А под ней другая. А под той... Вы что, старые не снимаете?':
    "How pretty! And there's another one under it. And under that... Don't you ever take the old ones down?",
  'Зачем? Их же ни разу не включали.': 'What for? They have never been lit.',
  'Слоёв четырнадцать. Нижний выцвел. Лампочки целые. Записано.': 'Fourteen layers. Lowest one faded. Bulbs as new. Noted.',
  'Одна лампочка сама тянется к руке {name} и загорается. Улица замолкает.':
    "One bulb leans towards {name}'s hand by itself and lights up. The street goes quiet.",
  'Спрятать руку': 'Hide the hand',
  'Вывернуть лампочку': 'Unscrew the bulb',
  'Лампочка гаснет. Улица выдыхает и снова стучит молотками.':
    'The bulb goes out. The street breathes again and takes up its hammers.',
  'Вот спасибо. А то вдруг началось бы сегодня.': 'Much obliged. It might have started today.',
  'Гости? Вам в форт. Прямо, через площадь, большая дверь. Шарфы не снимать.':
    'Guests? To the fort with you. Straight on, across the square, the big door. Keep your scarves on.',
  'Ещё два столба, и я начну сначала. Снизу уже выцвело.':
    "Two more posts, and I'll start over. The bottom ones have faded already.",
  'Форт прямо, ворота сзади, завтра впереди.': 'Fort straight on, gate behind you, tomorrow ahead.',
})

// People and sights before the wall
addEnDict({
  'Шапки застегнули? Вот и хорошо. Гостей ждём завтра.': 'Hats buttoned? Very good. Guests are expected tomorrow.',
  'Раз уж стоим, поприседаем. Кровь должна ходить, даже если гости стоят.':
    "Since we're standing about, a few knee bends. The blood has to move on even if the guests can't.",
  'Проходи, боец, не стой в воротах. Сквозит.': "In you go, soldier, don't stand in the gate. There's a draught.",
  'Уважаемые ворота открыты. Глубокоуважаемый сквозняк просит не задерживаться.':
    'The respected gate is open. The most esteemed draught asks you not to linger.',
  'По правилам снег убирают накануне праздника. Убираем четырнадцатый год.':
    'By the rules, snow is cleared on the eve of the feast. We have been clearing it for fourteen years.',
  'Снег идёт не по правилам. Я его записал, он не остановился.':
    "This snow falls against the rules. I've taken its name. It went on falling.",
  'В журнале вы завтра. Если спросят, вас ещё нет.': "The book has you down for tomorrow. If anybody asks, you aren't here yet.",
  'Капитан велел надеть шарф. Под шарфом второй. Он тоже велел.':
    "The captain's orders: a scarf. There's another under it. His orders too.",
  'Ищем четверых с плаката. Вы похожи. Но те улыбаются.':
    "We're looking for the four on the poster. You look like them, only they're smiling.",
  'Страж моргает. На это уходит минута.': 'The guard blinks. It takes him a minute.',
  'Праздник был сегодня! Теперь убираю снег просто так. Совсем другая лопата.':
    "The feast was today! Now I clear snow for the fun of it. It's a different shovel altogether.",
  'Гирлянду не трогать. Под ней ещё одна, она помнит моего деда.':
    "Don't touch the garland. There is another one under it that remembers my grandfather.",
  'Пост сдаю завтра. Сменщик уже четырнадцать лет в пути.':
    'I hand over this post tomorrow. My relief has been on the way for fourteen years.',
  'Добро пожаловать раньше срока. Шапку поправьте, капитан смотрит.':
    'Welcome ahead of time. Straighten your hat, the captain is watching.',
  'Приказ: четверых не выпускать. Вы снаружи. Значит, всё в порядке.':
    "Orders: the four mustn't get out. You are out. So all is in order.",
  'Страж кивает. Иней на шапке кивает быстрее.': 'The guard nods. The frost on his hat nods faster.',
  'Сменщик пришёл! Говорит, всё это время ждал, пока я уйду.':
    'My relief is here! He says that all this time he was waiting for me to leave.',
  'Это сержант. Он из снега, поэтому ему не скучно.': "This is the sergeant. He is made of snow, so he doesn't get bored.",
  'А почему он всё время молчит?': 'But why does he never say anything?',
  'Служба.': 'Duty.',
  'А-а. Сержант, вольно!': 'Oh. Sergeant, at ease!',
  'Видишь? Стоит вольно.': "See? That's him at ease.",
  'А почему тебя впустили сегодня, если сегодня нельзя?': "But why did they let you in today if today isn't allowed?",
  'Сержант тоже просился. Ему сказали, что растает.': 'The sergeant asked too. They told him he would melt.',
  'Ребёнок лепит снежок. Снежок почти готов. Уже третий час.':
    'The child is making a snowball. The snowball is nearly done. This is the third hour.',
  'Сержант растаял. Я не плачу. Он в отпуске.': "The sergeant has melted. I'm not crying. He's on leave.",
  'Спасение до шести': 'Rescues Until Six',
  'Байфам держит лавку в палатке за стеной. Гостям она рада на расстоянии.':
    'Baifam keeps a shop in a tent outside the wall. She likes guests at a distance.',
  'Приём. Тушёнка тёплая, надежда тоже. Подходите по одному. Конец связи.':
    'Come in. The stew is warm, so is hope. One at a time, please. Over and out.',
  'Приём. Спасаю до шести. После шести спасаю молча. Конец связи.':
    'Come in. I rescue people until six. After six I do it without talking. Over and out.',
  'Приём. Слышу вас хорошо. Можно чуть хуже? Конец связи.':
    'Come in. I read you loud and clear. Could it be a little less? Over and out.',
  'Приём. Вижу людей. Много. Сделайте три шага назад, пожалуйста.':
    'Come in. I see people. A lot of them. Three steps back, please.',
  'Готово.': 'Done.',
  'Приём. Так лучше. Я Байфам, исследую поля. Заблудились?':
    "Come in. That's better. I'm Baifam, I explore these fields. Are you lost?",
  'Пока нет': 'Not yet',
  'Часто тут теряются?': 'Do many get lost here?',
  'Приём. Жаль. То есть рада за вас. Суп на дорогу есть. Конец связи.':
    "Come in. Pity. I mean, I'm glad for you. There's soup for the road. Over and out.",
  'Приём. За четырнадцать лет никто. Сюда никто не доходит. Прекрасное место. Конец связи.':
    'Come in. Nobody in fourteen years. Nobody ever comes this far. A lovely place. Over and out.',
  Скамейка: 'Bench',
  Башня: 'Tower',
  'Скамейка с видом на город. Табличка: «Занято до завтра».':
    'A bench with a view of the city. A sign says: "Taken until tomorrow".',
  '{name} садится. Город отсюда маленький и весь в огоньках. Билет никто не спрашивает.':
    '{name} sits down. From here the city is small and full of lights. Nobody asks for a ticket.',
  'Табличку сняли. Скамейка тёплая: на ней только что сидели.':
    'The sign is gone. The bench is warm: somebody was sitting here just now.',
  'Башня наклонилась к городу: послушать, не началось ли.': 'The tower leans towards the city to hear whether it has started.',
  'В одном окне горит свет. Его забыли выключить четырнадцать лет назад. Лампочка старается.':
    'One window is lit. Somebody forgot to switch it off fourteen years ago. The bulb is doing its best.',
  'Башня по-прежнему кривая. Свет в окне наконец выключили.':
    'The tower is as crooked as ever. At last somebody has switched off the light.',
  'Магазин Солвенг. Штамп «Продано» на месте, штамп «Сегодня» утерян. Выбирайте.':
    'Solveng shop. The stamp "Sold" is in its place, the stamp "Today" has been lost. Take your pick.',
  'Чек действителен с завтрашнего дня. Товар можно взять сейчас, я не смотрю.':
    "The receipt is valid from tomorrow. You may take the goods now, I'm not looking.",
  'Друг мой! Мы незнакомы. Знакомство сорок кредитов, для знакомых даром.':
    "My friend! We've never met. An introduction is forty credits, free for people I know.",
  'Свежие слухи, друг мой. Вчерашние дешевле, но они уже сбылись.':
    "Fresh rumours, my friend. Yesterday's are cheaper, but they have already come true.",
  'Совет бесплатно. Понимать его будете за отдельную плату.': 'The advice is free. Understanding it costs extra.',
})
