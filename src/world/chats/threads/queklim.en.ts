// The English of queklim.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  '{name}! Пассажира так давно не было, что Хидрескан дважды протёр его место.':
    '{name}! The passenger has been gone so long that Hidreskan has dusted the seat twice.',
  'Я тоже скучаю.': 'I miss you too.',
  'Хидрескан не говорил, что скучает. Хидрескан просто сидит у двери. По работе.':
    'Hidreskan never said he missed anybody. Hidreskan is only sitting by the door. For work.',
  'Меня не было полдня.': "I've been gone half a day.",
  'По расписанию полдня. По Хидрескан гораздо дольше.': 'Half a day by the timetable. Much longer by Hidreskan.',
  'Пусть пассажир зайдёт в вагон-салон. У Хидрескан для него кое-что есть, и оно больше не помещается.':
    'Would the passenger come by the parlour car? Hidreskan has something put aside, and it no longer fits.',

  'Друг мой! Это Квеблик, из сугроба. Первое сообщение бесплатно.':
    "My friend! It's Queblik, from the snowdrift. The first message is free.",
  'Это было оно.': 'That was it.',
  'Откуда у тебя мой номер?': 'How did you get my number?',
  'Купил у тебя же. Ты просто ещё не в курсе, это тоже продаётся.':
    "Bought it from you. You just don't know about it yet. That's for sale as well.",
  'Денег нет.': 'I have no money.',
  'Обожаю таких клиентов. С ними надолго.': 'My favourite kind of customer. They stay for years.',
  'Совет в долг: не спрашивай горожан, какое сегодня число. Почему, расскажу за сорок кредитов.':
    "A tip on credit: don't ask the locals what day it is. I'll tell you why for forty credits.",

  'Коллега, Дашас прислала виды города. Гирлянды поверх гирлянд, и все ждут.':
    'Colleague, Dashas has sent me views of the city. Garlands on top of garlands, and everybody waiting.',
  'У нас это называлось «держать кадр». Когда продолжение не нарисовано, один рисунок показывают подольше.':
    "In my trade we called that a hold. When the next bit isn't drawn yet, you leave one picture up a little longer.",
  'И долго так можно?': 'How long can you do that?',
  'Секунды четыре. Потом зритель замечает, что никто не дышит.':
    'About four seconds. Then the audience notices that nobody is breathing.',
  'Тут держат четырнадцать лет.': "They've held it fourteen years.",
  'Тогда где-то сидит очень усталый человек с карандашом. Будьте с ним помягче.':
    'Then somewhere there sits a very tired person with a pencil. Go gently with them.',
  'Я бы спустился к вам, но спина прочла прогноз погоды.': 'I would come down and join you, but my back has read the forecast.',

  'Драхубрем, разведка Типлажу. Параграф шесть: за каждым приезжим устанавливается тайное наблюдение.':
    'Drahubrem, guard intelligence. Paragraph six: every visitor is placed under secret observation.',
  'Параграф семь: о чём его вежливо уведомляют.': 'Paragraph seven: of which the visitor is politely informed.',
  'Это ты за фонарём?': 'Is that you behind the lamp post?',
  'Параграф восемь: махать наблюдателю запрещено.': 'Paragraph eight: waving at the observer is forbidden.',
  'Наблюдай на здоровье.': 'Observe away.',
  'Благодарю. Не можешь ещё раз так же посмотреть вдаль? Я не успела описать.':
    "Thank you. Could you gaze into the distance like that once more? I didn't get it all down.",
  'Служебный вопрос. Твои глаза скорее «цвета моря» или «цвета надежды»? Это для протокола.':
    'An official question. Are your eyes more "the colour of the sea" or "the colour of hope"? It\'s for the report.',

  'Один лист календаря. Один рукав. Один колокол.': 'One calendar leaf. One sleeve. One bell.',
  'Температура с тех пор: минус градус в четверть часа.': 'Temperature since then: one degree less every quarter hour.',
  'Я не нарочно.': "I didn't mean to.",
  'Известно. В архиве так и будет: «рукав».': 'Known. The entry in the archive: "a sleeve".',
  'Что будет к утру?': 'What will it be by morning?',
  'Расчёт есть. Шкалы не хватило. Дашас не показывать.': "Calculation made. Scale too short. Not for Dashas's eyes.",
  'Ночью моё дежурство у двери. Тебе сон. Записано.': 'Night watch at the door: mine. Sleep: yours. Noted.',

  'Говорит капитан Трикешал. Боец, ты в розыске. Горло закрыто?':
    'Captain Trikeshal speaking. Soldier, you are a wanted person. Is your throat covered?',
  'Мне доложили, что ты убегаешь без шапки и дышишь ртом.':
    'I have reports that you are fleeing without a hat and breathing through your mouth.',
  'Мы ничего не крали.': "We didn't steal anything.",
  'Надеюсь, что так. Но приказ есть приказ, а ангина есть ангина.':
    "I hope that's so. But orders are orders, and tonsils are tonsils.",
  'Перестаньте гнаться, надену.': "Stop chasing and I'll wear one.",
  'Не имею права. Могу гнаться с наветренной стороны, чтобы на тебя не дуло.':
    "I'm not authorised to. I can chase you from the windward side, to keep the draught off.",
  'Оставил шарф на заборе у Вордулина. Это не засада. Засада дальше.':
    "I've left a scarf on the fence by Vordulin. It is not an ambush. The ambush is further on.",

  'Друг мой, такое вслух не говорят: твои плакаты расходятся лучше моих!':
    'This is not a thing one says aloud, my friend: your wanted posters are outselling mine!',
  'Стража клеит, я снимаю и продаю, стража покупает и клеит. Город давно так не работал.':
    "The guard puts them up, I take them down and sell them, the guard buys them and puts them up. The city hasn't been this busy in years.",
  'Мне положена доля.': "I'm owed a share.",
  'Конечно. Она как раз покрыла расходы на её подсчёт.': 'Of course. It came to exactly the cost of working it out.',
  'Я хоть похож{|а}?': 'Is it a good likeness, at least?',
  'Слишком. Я дорисовываю усы. Безопасность клиента входит в цену.':
    "Too good. I've been adding moustaches. Customer safety is included in the price.",
  'У люка внизу скользкая третья ступенька. Это даром. Никому не говори.':
    "The third rung under the hatch is slippery. That one's free. Don't tell anybody.",

  'Говорит кабина. Три ваши точки ушли под землю и два часа не двигались.':
    "This is the cab. Your three dots went underground and didn't move for two hours.",
  'Дитя, ответь. Хоть букву.': 'Answer me, child. One letter will do.',
  'Все живы. Мы в клинике.': "All alive. We're in a clinic.",
  'Принято. Ставлю чашку на место. Кажется, я отломила ей ручку.':
    'Copy that. Putting my cup down. I seem to have snapped its handle off.',
  'Ы.': 'Q.',
  'Лучшая буква за тридцать лет.': "Best letter I've had in thirty years.",
  'Она уже разворачивала поезд носом в грунт, коллега. Я держал тормоз.':
    'She was already pointing the train at the ground, colleague. I was holding the brake.',
  'Это был плановый манёвр. Конец сводки.': 'That was a scheduled manoeuvre. End of bulletin.',

  'Следующий! Это Вайхо. Пишу, чтобы не пугать при всех: готовы твои анализики.':
    "Next! Vaiho here. I'm writing so as not to frighten you in company: your little test results are in.",
  'Пульс хороший. Только их два, и второй светится.': 'Lovely pulse. Only there are two of them, and the second one glows.',
  'Это не моё, я только несу.': "It's not mine. I just carry it.",
  'Все так говорят. А потом оказывается камешек в почечке.':
    'They all say that. And then it turns out to be a teeny stone in a teeny kidney.',
  'Это опасно?': 'Is it dangerous?',
  'Не знаю! Какое счастье, я восемь лет такого не говорила.': "I don't know! What bliss, I haven't said that in eight years.",
  'Заходи на осмотрик. Больно не будет. Будет громко, но это пилочка.':
    "Pop in for a wee check-up. It won't hurt. It will be loud, but that's just the little saw.",

  'РЯДОВОЙ ГРОБРАКС! Пишет Великий Мрак с трофейного телефона.': 'PRIVATE GROBRAX! This is the Great Gloom on a captured phone.',
  'Проводится ревизьзия казны. Было семь печений. Доложи сколько.':
    'There will now be an inspectation of the treasury. There were seven biscuits. Report how many.',
  'Семь.': 'Seven.',
  'Не может быть. Великий Мрак сама два съела.': "Can't be. The Great Gloom ate two herself.",
  'Я доложил{|а} свои.': 'I put in two of my own.',
  '...Ты повышаешься до старшего рядового.': '...You are promoted to senior private.',
  'Пять. И крошки на каске у Мрака.': "Five. And crumbs on the Gloom's helmet.",
  'Это была проверка на бдителность! Ты её {прошёл|прошла}.': 'That was a test of vigilancy! You passed.',
  'Всё, Вайхо ищет телефон. Сожги это сообщение.': "Got to go, Vaiho's looking for her phone. Burn this message.",

  'не звони. никогда. у меня звук не выключается': "don't ring me. ever. my sound won't turn off",
  'в штольне ты сначала подумал{|а} о своих. верхние обычно о себе':
    'in the gallery you thought of your own people first. topsiders usually think of themselves',
  'О себе не успел{|а}.': "I hadn't got round to me.",
  'честно. это ещё реже': "honest. that's rarer still",
  'Ты бы меня вытащила.': "You'd have pulled me out.",
  да: 'yes',
  'не привыкай': "don't get used to it",
  'до клети в Кестроде девятнадцать ламп. год назад было тридцать. иди по горящим':
    'nineteen lamps to the cage in Kestroda. a year ago there were thirty. follow the lit ones',

  'Вопрос.': 'Question.',
  'Кто такая Вайхо?': 'Who is Vaiho?',
  'Прислала бланк. Сердечко.': 'Sent form. Heart-shaped.',
  'Врач. Она хорошая.': "A doctor. She's nice.",
  'Все так начинают.': 'So it begins.',
  'Я рассказал{|а} ей про твои рёбра.': 'I told her about your ribs.',
  'За что.': 'Why would you.',
  'Меня нет. Передай.': 'Not in. Tell her.',
  'Лайдут тоже нет.': 'Nor is Laiduth.',

  'Простите, вы, наверное, в шахте. Я коротко.': "Sorry, you're probably down a mine. I'll be brief.",
  'Я смотрю на вашу планету каждый вечер. В восемь на холме за городом зажигается точка. А под землёй в ту же секунду холодает.':
    'I look at your planet every evening. At eight a dot lights up on the hill outside the city. And that same second it gets colder underground.',
  'Я трижды извинилась перед термометром, но он настаивает.': "I've apologised to the thermometer three times, but it insists.",
  'Мы видели это снизу.': 'We saw it from below.',
  'Значит, прибор не врёт. Как жаль. Я так надеялась, что сломала его.':
    "Then the instrument is right. What a pity. I did so hope I'd broken it.",
  'Что за точка?': 'What sort of dot?',
  'Похоже на фонарь. Его несут медленно. Так носят очень тяжёлое.':
    "It looks like a lantern. It's being carried slowly, the way one carries something very heavy.",
  'Я бы купила им новое тепло. Я узнавала. Его не доставляют.': "I would buy them new warmth. I've asked. Nobody delivers it.",

  'Многоуважаем{ый|ая} Гробракс, покорнейше прошу простить ранний час, а также, ещё раз, пулю.':
    'Most esteemed Grobrax, I humbly beg your pardon for the early hour and, once more, for the bullet.',
  'Сказанное на крыше не является позицией гарнизона.':
    'What was said on the roof does not represent the position of the garrison.',
  'Она всегда приходила в девять, с холодными руками. Я думала, она просто любит гулять. Я дарила ей варежки.':
    'She always came home at nine, with cold hands. I thought she was simply fond of walking. I used to give her mittens.',
  'Варежки ей пригодились.': 'The mittens will have helped.',
  'Четырнадцать пар. Все протёрты на правой ладони, от фонаря.':
    'Fourteen pairs. All worn through on the right palm, from the lantern.',
  'Вы не могли знать.': "You couldn't have known.",
  'Я командую стражей. Знать было моей обязанностью. Но благодарю вас.':
    'I command the guard. Knowing was my duty. But I thank you.',
  'Примите уверения в совершенном моём почтении и в том, что день будет трудный. Позавтракать.':
    'Please accept the assurance of my highest regard, and of a hard day ahead. Eat breakfast.',

  'Великий Мрак не сидела в бочке. Великий Мрак её инспиктировала.':
    'The Great Gloom was not hiding in a barrel. The Great Gloom was inspectorating it.',
  'И не плакала когда упал потолок. Это снег таял. На лице.':
    'And did not cry when the ceiling fell. That was snow melting. On her face.',
  'Я так и понял{|а}.': "That's how I saw it.",
  'Хорошо. Так и расскажешь Тофекс.': "Good. That's what you tell Tofex.",
  'Мне тоже было страшно.': 'I was scared too.',
  'Правда?': 'Really?',
  'Тогда в следущий раз держись за Великого Мрака. Она разрешает.': 'Then next time hold on to the Great Gloom. She permits it.',
  'Девочку с роботом берём в Вуртаны. Робота тоже, он будет штаб.':
    'The girl with the robot is joining the Vurtany. The robot too, he can be headquarters.',

  'Все договорили и выписались. Своими ножками, и только один через окно.':
    "They've all finished their sentences and checked out. On their own little legs, and only one by the window.",
  'Посмотрела «живодёрку» в справочнике. Там сказано: «работает с животными». А я и правда всех люблю.':
    'I looked up "butcher" in the dictionary. It says "skilled with a knife". So he did notice.',
  'Будем считать, что похвалил.': "Let's call it a compliment.",
  'Вот и я решила, что это он любя. Записала его на процедурки.':
    "I decided he meant it fondly, too. I've booked him in for some little procedures.",
  'Ты два года ждала конца его слова.': 'You waited two years to hear him out.',
  'Ой.': 'Oh.',
  'Не пиши мне такого, у меня в руках стерильное.': "Don't write me things like that, I'm holding something sterile.",
  'Койки я всё равно застелила. Вдруг кто-нибудь поскользнётся.': "I've made the beds anyway. Somebody might slip.",

  'Даю пять слов. Датчик показывает: ты лечишь людей.': "Five words. Sensor says you're curing people.",
  'Даю три. Я не закладывала.': 'Three. Not my design.',
  'Я просто сидел{|а} рядом.': 'I only sat beside them.',
  'Даю четыре слова. Сидеть я тоже умею.': 'Four words. I can sit too.',
  'Ты удивлена?': 'Are you surprised?',
  'Даю одно. Нет.': 'One word. No.',
  'Даю второе. Почти.': 'A second. Almost.',
  'Даю два слова. Кукла врёт.': "Two words. Doll's lying.",

  'ПИШЕТ ТРЕСОДРУН. ОБЪЕКТ СТОИТ РЯДОМ И НЕ СМОТРИТ В ЭКРАН.':
    'TRESODRUN TYPING. THE OBJECT IS STANDING NEXT TO ME AND NOT LOOKING AT THE SCREEN.',
  'ОБЪЕКТ СООБЩАЕТ, ЧТО Я СПРАШИВАЮ, КАК ТЕБЯ ЗОВУТ. Я ЗНАЮ. НО МНЕ, ОКАЗЫВАЕТСЯ, НРАВИТСЯ СПРАШИВАТЬ.':
    'THE OBJECT REPORTS THAT I AM ASKING YOUR NAME. I KNOW IT. BUT APPARENTLY I LIKE ASKING.',
  '{name}. А тебя?': '{name}. And yours?',
  'Бигрот.': 'Bigroth.',
  'НАЖАЛА САМА. ШЕСТЬ БУКВ, ЧЕТЫРЕ МИНУТЫ.': 'SHE PRESSED THAT HERSELF. SEVEN LETTERS, FOUR MINUTES.',
  'Передай ей, что она смелая.': 'Tell her she was brave.',
  'ПЕРЕДАНО. ОБЪЕКТ УШЁЛ ЗА МОЮ НОГУ.': 'DELIVERED. THE OBJECT HAS GONE BEHIND MY LEG.',
  'ОТ ОТКРЫТОЙ ДВЕРИ ДУЕТ. МЕРЫ НЕ ПРИНЯТЫ. ПУСТЬ ДУЕТ.': 'THE OPEN DOOR CAUSES A DRAUGHT. NO MEASURES TAKEN. LET IT BLOW.',

  'я наверху': "i'm up top",
  'тут нет потолка. как вы с этим живёте': "there's no ceiling. how do you people live like this",
  'Смотри под ноги, так легче.': 'Look at your feet. It helps.',
  помогло: 'it helped',
  'потом опять посмотрела вверх': 'then i looked up again',
  'Это небо. Оно не падает.': "That's the sky. It stays up.",
  'крепи не вижу. поверю на слово': "i don't see any props. i'll take your word",
  'там лампы. мелкие, очень высоко. пока четыреста. считаю дальше':
    'there are lamps in it. small ones, very high. four hundred so far. still counting',
  'кто их зажигает': 'who lights them',

  'РАЗ, ДВА, РАЗ-ДВА-ТРИ! ВТОРОЙ ГОЛОС, ТЫ ЭТО СЛЫШАЛ{|А}?': 'ONE, TWO, ONE-TWO-THREE! SECOND VOICE, DID YOU HEAR THAT?',
  'СТЕНА ВЗЯЛА НИЖНЕЕ МИ! ДЕСЯТЬ ЛЕТ ГОВОРИЛИ, ЧТО ОНА ДЛЯ ОБОРОНЫ!':
    'THE WALL HIT LOW E! TEN YEARS THEY TOLD ME IT WAS FOR DEFENCE!',
  'До сих пор звенит в ушах.': 'My ears are still ringing.',
  'ЭТО БИС! БЕСПЛАТНО!': "THAT'S THE ENCORE! NO CHARGE!",
  'Можно потише?': 'Could you turn it down?',
  'Можно.': 'I could.',
  'НЕТ, НЕ ПОНРАВИЛОСЬ!': "NO, DIDN'T CARE FOR IT!",
  'Слушай. На мосту стоит мой брат. Он упрямый, но не злой. Бей в щит, ладно? Щит я потом выправлю.':
    "Listen. That's my brother on the bridge. He's stubborn, but he isn't mean. Aim for the shield, all right? I can beat the dents out later.",

  'Параграф тридцать: о встрече с медведем докладывают письменно. Желательно с чувствами.':
    'Paragraph thirty: any encounter with a bear shall be reported in writing. Preferably with feelings.',
  'Он правда четырнадцать лет охранял паёк и ни разу не отхлебнул?':
    'Did he really guard the rations for fourteen years and never take one sip?',
  'Он жестяной.': "He's made of tin.",
  '«Под жестяной грудью билось...» Не мешай, я оформляю.':
    '"Beneath that breast of tin there beat..." Don\'t interrupt, I\'m filing.',
  'Он берёг его на завтра.': 'He was saving it for tomorrow.',
  'Минуту. Это надо в конец главы, а у меня там уже лавина.':
    'One moment. That belongs at the end of a chapter, and I already have an avalanche there.',
  'Если такой медведь появится в одной книге, это совпадение. Я с автором не знакома.':
    'Should such a bear turn up in a certain book, that is a coincidence. I have never met the author.',

  'Боец, рука не болит? Ты бил{|а} по щиту без разминки.': "How's the arm, soldier? You hit that shield without warming up.",
  'Я перечитал газету. Смотрел на свет и с обратной стороны. Число везде сегодняшнее.':
    "I have reread the newspaper. I tried it against the light and from the back. It is today's date every time.",
  'Четырнадцать лет я держал людей на морозе до завтра.': 'For fourteen years I kept my people out in the frost until tomorrow.',
  'И ни один не простудился.': 'And not one caught a cold.',
  'Один. В шестом году. Я до сих пор ношу ему малину.': 'One. In the sixth year. I still bring him raspberry jam.',
  'Теперь веди их домой.': 'So lead them home.',
  'Поведу. Сначала удержим мост, потом домой. Сухие носки выданы.':
    'I will. First we hold the bridge, then home. Dry socks have been issued.',
  'На подъёме не разговаривать, воздух холодный. Мы прикроем.': "No talking on the climb, the air is cold. We'll have your back.",

  'Не оборачивайся, я тут, сзади. Вслух не получается. Всё думаю про Тромбалис.':
    "Don't turn round, I'm right behind you. I can't do this out loud. I keep thinking about Trombalis.",
  'Пять тысяч сто десять дублей, и в каждом она оглядывается на одно окно. Ни разу не забыла.':
    'Five thousand one hundred and ten takes, and in every one she looks back at the same window. She never forgot once.',
  'Выходит, лёд всё запоминает. А мой почему-то ничего.':
    'So ice remembers everything. And for some reason mine remembered nothing.',
  'Он запомнил тебя.': 'It remembered you.',
  '...Версия пятьдесят два. Мне нравится. Запишу ручкой, не карандашом.':
    "...Version fifty-two. I like it. That one's going down in ink.",
  'Может, он был рад помолчать.': 'Maybe it had nothing sad to keep.',
  'Лёд, которому не на что жаловаться. Такой версии у меня ещё не было.':
    "Ice with no complaints. I haven't had that version yet.",
  'На холме стой так, чтобы я тебя видела. Это не для кадра.': "On the hill, stand where I can see you. It's not for the shot.",

  'Коллега, мне сказали, вы упали и не отвечаете. Я всё равно напишу.':
    "Colleague, they tell me you have fallen and aren't answering. I shall write anyway.",
  'Между двумя кадрами всегда есть чёрная полоска. Зритель её не видит, но половину фильма он сидит в темноте.':
    'Between any two frames there is a strip of black. The audience never sees it, yet they spend half the film in the dark.',
  'Это не конец плёнки. Так она движется.': 'It is not the end of the reel. It is how the reel moves.',
  'Я здесь.': "I'm here.",
  'Вот и следующий кадр. Хороший кадр, коллега.': 'And there is the next frame. A good frame, colleague.',
  'Тут кто-то топил печку.': 'Somebody kept a stove going here.',
  'Значит, вы не {один|одна}. Погрейтесь и возвращайтесь.': 'Then you are not alone. Warm your hands and come back.',
  'Квайник стоит у окна и не пьёт кофе. Я такого не видел тридцать лет.':
    "Quainyk is standing at the window, not drinking coffee. I haven't seen that in thirty years.",
  'Пассажир! Из вагона для вечеринок открыли проход в тестовый вагон.':
    'Passenger! The way from the party car to the test car has been opened.',
  'Там игры: «Рубеж», Сискайм и полигон. Хидрескан зашёл их выключить и вышел утром.':
    'There are games in it: the Line, Siskaim and a training range. Hidreskan went in to switch them off and came out in the morning.',
  'Выключил?': 'Did you switch them off?',
  'Хидрескан не нашёл кнопку. Зато нашёл вторую волну.': 'Hidreskan found no button. Hidreskan did find the second wave.',
  'Кто победил?': 'Who won?',
  'Не Хидрескан. Но они играли нечестно: их было больше.': 'Not Hidreskan. But they played unfairly: there were more of them.',
})
