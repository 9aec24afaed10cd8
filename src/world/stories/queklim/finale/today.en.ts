// The English of today.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Registers English wording for a run of story lines as soon as the module is loaded, by passing
// one object literal to addEnDict. Each property name is a whole Russian string, and its value is
// the English for that string. Nothing is exported, so the call is the module's entire effect, and
// a program that never imports the module never makes these entries. The entries run in story
// order, from the torn calendar leaf through the ember scenes to the feast, but each pair stands
// alone and takes nothing from its neighbours.
addEnDict({
  'Ещё одно завтра': 'One More Tomorrow',
  'Осколок больше не даёт завтра, и Трирасом просит у него вчера. Холм под ногами начинает ворочаться.':
    'The splinter gives no more tomorrows, so Trirasom asks it for yesterday. The hill begins to stir underfoot.',
  'Габеску. Без шапки, в такой мороз. И гости с тобой. Мы ведь спрашивали, когда ваш поезд.':
    "Gabesku. No hat, in this cold. And you've brought the guests. We did ask when your train was leaving.",
  'Трикешал спрашивает, куда вы.': "Trikeshal asks where you're going.",
  'Спросил всё-таки. Передайте: уже никуда. Лист сорван, и завтра нам больше не дают.':
    'So he has asked at last. Tell him: nowhere, now. The leaf is torn, and we are given no more tomorrows.',
  'Девятьсот шесть ламп. Я каждую снимала сама, когда умирал светень. Я пришла назвать число.':
    'Nine hundred and six lamps. I took down every one myself when its ore died. I came to tell you the number.',
  'Девятьсот семь. Одна была в забое, ты не знала. Мы помним все.':
    'Nine hundred and seven. There was one at the far face that you never knew of. We remember them all.',
  'На площади печки, сестра. Их принесли снизу, сами. Город доживёт до утра без него.':
    'There are stoves in the square, sister. They brought them up from below, unasked. The city can live till morning without that thing.',
  'А если нет? Ты можешь обещать? Он может.': 'And if not? Can you promise? It can.',
  'Обещать не можем': "We can't promise",
  'Он обещает криво. Я знаю': 'Its promises are crooked. I know',
  'Честно. Четырнадцать лет назад нам бы этого хватило.': 'That is honest. Fourteen years ago it would have been enough for us.',
  'Знаешь. Я слышу себя у тебя в груди. Меня там много. Подойди.':
    'You do. I can hear myself in your chest. There is a great deal of me in there. Come closer.',
  'Есть один день, в котором точно никто не замёрз. Вчерашний. Мы отнесём город туда.':
    'There is one day on which we know that nobody froze. Yesterday. We shall carry the city there.',
  'Холм тёплый. Холм в заклёпках. Это не холм.': 'Hill warm. Hill riveted. Not a hill.',
  'Трирасом будит машину, которая построила город. Поезд отстреливает ей руку, и по руке отряд взбегает наверх.':
    'Trirasom wakes the machine that built the city. The train shoots off its arm, and the party runs up the arm to the top.',
  'Истопник. Он сложил наш город по кирпичу. Он поднимет его целиком, а наша мостовая для Бригевро потолок.':
    "The Stoker. He laid our city brick by brick. He will lift it whole, and our pavement is Brigevro's ceiling.",
  'Квайник! Алло! Видишь нас? Мы рядом с таким большим!': "Quainyk! Hello! Can you see us? We're next to the big one!",
  'Левая рука прибыла на землю. Стоянка короткая. Беги, дитя.':
    'The left arm has arrived at ground level. This is a short stop. Run, child.',
  'Мы не хотим вас ранить. Мы четырнадцать лет никого не хотели ранить.':
    'We have no wish to hurt you. For fourteen years we have had no wish to hurt anyone.',
  'Трирасом отступает, и {name} дотягивается до осколка. Ледяное копьё оказывается быстрее.':
    'Trirasom falls back, and {name} reaches for the splinter. The spear of ice is quicker.',
  'Трирасом опускается на колено. Осколок висит над старым кострищем, в трёх шагах.':
    'Trirasom sinks to one knee. The splinter hangs over the old fire pit, three steps away.',
  'Тронь меня, и я всё закончу. Ночь, зиму, город. Сразу. Ты же это умеешь.':
    'Touch me and I shall finish it all. The night, the winter, the city. At once. It is what you do.',
  'Протянуть руку': 'Reach out',
  'Сначала надеть варежку': 'Put a mitten on first',
  'Бирка на запястье покрывается инеем. Остаётся один шаг.': 'Frost creeps over the tag on your wrist. One step to go.',
  'Я не заканчивать. Я только вынести.': "I'm not here to finish it. Only to carry it out.",
  '{name}! Вставай. Дубль два, слышишь? Пожалуйста, дубль два...': '{name}! Get up. Take two, do you hear? Please, take two...',
  'Сверху сорванный лист, снизу следующий. Между ними, оказывается, есть место.':
    'Above is the torn leaf, below is the next. It turns out there is room between them.',
  'Не больно. Плохой знак.': "It doesn't hurt. Bad sign.",
  'Впереди что-то светится, невысоко и неровно. Так светит только то, во что подкладывают.':
    'Something glows ahead, low and unsteady. Only a thing that is being fed glows like that.',
  'Найти дорогу обратно': 'Find the way back',
  'В снегу вмятина по росту. {name} ложится в неё: там осталось незаконченное.':
    'There is a dent in the snow, just your size. {name} lies down in it: something was left unfinished there.',
  'Костёр в поле': 'A Fire in the Fields',
  'Девочка всю ночь жжёт в поле костёр на случай, если кто-то заблудился.':
    'A girl keeps a fire going in the fields all night, in case anybody is lost.',
  'Чей-то вечер. Поле, метель. Девочка в огромной ушанке кормит костёр страницами из атласа.':
    "Somebody's evening. A field, a blizzard. A girl in an enormous fur hat feeds a fire with pages from an atlas.",
  'Приём. Если кто-то заблудился, идите на свет. Только не все сразу.':
    "Come in. If anybody's lost, walk towards the light. Only not all at once.",
  'Никто не пришёл. Один возчик увидел огонь издали, понял, где город, и доехал. Она так и не узнала.':
    'Nobody came. One carter saw the fire from far off, worked out where the city was, and got home. She never knew.',
  'От костра откатывается уголёк. {name} подбирает его. Он не гаснет и не разгорается.':
    'An ember rolls away from the fire. {name} picks it up. It neither dies nor flares.',
  'Стулья и буфет': 'Chairs and a Sideboard',
  'Хозяйка гостиницы топит печь мебелью, чтобы постояльцы не проснулись.':
    'The landlady of the hotel burns her furniture so that her guests will not wake.',
  'Другой вечер. Гостиница, котлы только что встали. Хозяйка пилит стул, обернув пилу полотенцем.':
    'Another evening. The hotel, just after the boilers stopped. The landlady is sawing up a chair, with a towel round the saw.',
  'Тише ты, людей разбудишь. Стульев девять, потом буфет. До утра дотянем.':
    "Hush, you'll wake the guests. Nine chairs, then the sideboard. We'll last till morning.",
  'За окном кто-то бежит к холму с фонарём. В каждом доме на этой улице пилят.':
    'Outside, somebody is running to the hill with a lantern. In every house in the street there is sawing.',
  'Они бы дотянули.': 'They would have lasted.',
  'Может быть. Второй уголёк ложится к первому.': 'Perhaps. A second ember joins the first.',
  'Первая гитара': 'The First Guitar',
  'Брокефас сжигает свою первую гитару, чтобы согреть брата.': 'Brokefas burns her first guitar to keep her brother warm.',
  'Мастерская. Мальчик лежит под тремя куртками. Сестра снимает с гитары струны и сматывает их в колечки.':
    'The workshop. A boy lies under three coats. His sister takes the strings off a guitar and winds them into little rings.',
  'Ты же на неё два года копила.': 'You saved up two years for that.',
  'Она всё равно тихая. Шапку надень. Носом дыши. Носом, кому говорю.':
    'It was too quiet anyway. Put your hat on. Breathe through your nose. Your nose, I said.',
  'Мальчик запоминает это на всю жизнь. Гитары хватает ровно до рассвета.':
    'The boy will remember that all his life. The guitar lasts exactly until dawn.',
  'Угольков три. Держать их уже горячо.': 'Three embers. They are getting hot to hold.',
  'Твоя смена': 'Your Shift',
  'Первый истопник отдаёт свою кочергу. В руках {name} она загорается, как копьё.':
    'The first stoker hands over his poker. In the hands of {name} it burns like a spear.',
  'Самый первый вечер. Города ещё нет. Есть яма, огонь в яме и человек с кочергой.':
    'The very first evening. There is no city yet. There is a pit, a fire in the pit, and a man with a poker.',
  'Угли {принёс|принесла}? Клади. Ты, говорят, всё заканчиваешь. Ну-ка, закончи мне огонь.':
    'Brought embers? In they go. They tell me you finish things. Go on, then, finish my fire.',
  '{name} трогает пламя. Ничего не происходит.': '{name} touches the flame. Nothing happens.',
  'То-то. Его нельзя доделать. Его можно только не бросить. А как устанешь, передать.':
    "There you are. A fire's never finished. All you can do is not leave it. And when you're tired, hand it on.",
  'Та, с фонарём, хорошая работница. Одного не поняла: смену сдавать надо.':
    "Her with the lantern is a good worker. Only one thing she never grasped: a shift's meant to be handed over.",
  'Я её сменю': "I'll relieve her",
  'Я только багаж': "I'm only luggage",
  'Смени. Только и {сам|сама} потом не засиживайся.': "You do that. Only mind you don't stay on too long yourself.",
  'Багаж углей не носит. Руки-то покажи. Ну вот, волдырь. Наш человек.':
    "Luggage doesn't carry embers. Show me your hands. There, a blister. You're one of us.",
  'Новый Путь: Глайква, огонь. Навык вызывает удары врагов на себя и ослабляет их. Каждое действие копит Магму; когда её четыре, атака бьёт сильнее и задевает соседей. Путь можно сменить в любое время на экране навыков героя.':
    "A new Path: Glaiqua, fire. The skill draws the enemies' blows to you and softens them. Every action builds up Magma; at four, the attack hits harder and catches the neighbours too. You can switch Paths at any time on the hero's skill screen.",
  Ксевора: 'Xevora',
  '{name} возвращается с огнём. Осколок забирает Трирасом целиком и проигрывает.':
    '{name} comes back with fire. The splinter takes all that is left of Trirasom, and loses.',
  'Пульса не было четыре минуты. Не записано. Рука не шла.': "No pulse for four minutes. Not noted. Hand wouldn't do it.",
  'Ей больше нечего просить и нечем платить. Теперь здесь только я. Я буду стоять на этом холме всегда.':
    'She has nothing left to ask and nothing left to pay. There is only I now. I shall stand on this hill for ever.',
  'Смена пришла.': 'Your relief is here.',
  'Вы держите мою сестру. У меня нет для вас ни одного титула. Огонь.':
    'You are holding my sister. I have not a single title for you. Fire.',
  'Осколок гаснет. Трирасом берёт сестру за руку, отпускает последний лист и уходит вместе с ним.':
    "The splinter goes out. Trirasom takes her sister's hand, lets the last leaf fall and goes with it.",
  'Осколок ещё светит, но больше ничего не обещает. Слышно, как ветер трогает камни.':
    'The splinter still shines, but it makes no more promises. The wind can be heard feeling its way over the stones.',
  'Трирасом стоит. Сквозь неё видно, как идёт снег. В кулаке у неё листок календаря.':
    'Trirasom is standing. The snow can be seen falling through her. In her fist is a leaf of the calendar.',
  'Это последний. Пока он у нас, ночь не кончится. И мы тоже: всё, что осталось, взято в долг.':
    "This is the last. While we hold it the night won't end. Nor shall we: all that is left was borrowed.",
  'Тогда держи. Мы что-нибудь придумаем. Ещё один вечер, только один...':
    "Then hold on to it. We'll think of something. One more evening, only one...",
  'Вот так это и начинается, маленькая.': 'That is just how it begins, little one.',
  'Габеску долго молчит. Потом снимает перчатку.': 'Gabesku says nothing for a long time. Then she takes off her glove.',
  'Вегикс. Девятьсот семь. Прощать не нужно. Нужно зажечь.':
    "Vegyx. Nine hundred and seven. They needn't be forgiven. They need to be lit.",
  'Зажгу.': "I'll light them.",
  'Габеску, у тебя опять воротник завернулся. Поправь сама. Вот так.':
    "Gabesku, your collar is turned under again. You do it. That's right.",
  'Какая ты выросла. Я всё видела, оттуда, от камня. Я.':
    'How you have grown. I saw it all, from there, from the stone. I did. I.',
  '{name} сгребает погасший осколок в кострище и разводит над ним обыкновенный огонь.':
    '{name} rakes the dead splinter into the fire pit and builds an ordinary fire over it.',
  'На снегу стоит фонарь. Габеску поднимает его и задувает: уже светло.':
    'A lantern stands in the snow. Gabesku picks it up and blows it out: it is light.',
  'Над Мабреской встаёт солнце. Габеску открывает праздник одним словом.':
    'The sun rises over Mabreska. Gabesku opens the feast with one word.',
  'Вниз идут молча. В городе догорают печки. У каждой спят вперемешку, верхние и нижние.':
    'They walk down in silence. In the city the stoves are burning low. Round each one people sleep in a heap, upper and lower together.',
  'Замёрзших нет, командир. Я всех пересчитал и потрогал.':
    "Nobody froze, Commander. I've counted them all, and felt their foreheads.",
  'Праздник открывает Скевдара. Это теперь вы. Речь готова четырнадцать лет, в ней шестьдесят страниц.':
    'The feast is opened by the Skevdara. That is you now. The speech has been ready for fourteen years. It runs to sixty pages.',
  'Многоуважаем{ый|ая} Гробракс. Если я начну и не смогу закончить, вы меня тронете за рукав?':
    'Most esteemed Grobrax. If I begin and cannot finish, will you touch my sleeve?',
  'Вы закончите сами': "You'll finish it yourself",
  'Я буду рядом': "I'll be right here",
  'Габеску кивает и отдаёт шестьдесят страниц в ближайшую печку.':
    'Gabesku nods, and hands the sixty pages to the nearest stove.',
  '{name} встаёт рядом и убирает руки за спину.': '{name} stands beside her and keeps both hands well away from that sleeve.',
  'Праздник идёт три дня. На четвёртый с крыш начинает капать, и всё, что капает, уходит вниз, в Бригевро.':
    'The feast lasts three days. On the fourth the roofs begin to drip, and all that drips goes down to Brigevro.',
  'Отдохнуть и заглянуть к Вайхо': 'Rest, then look in on Vaiho',
})
