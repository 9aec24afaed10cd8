// The English of town.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Numbers carry the plot and must agree between entries. One token buys an hour of heat, so a
// child's eight tokens lead to "Eight hours out of twenty-four". The ring pays twelve, and the
// same twelve go into the tin beside the seven biscuits. "Behind you!" is both a choice and a
// spoken line, and Vegyx later quotes it as the shout that passes, so the wording must match in
// all three. Todrem's slips are deliberate: "audidience" and "candidadacy" mirror mangled Russian
// words. Paired endings such as {ый|ая} vanish in English, where "Most esteemed" suits either
// hero.
addEnDict({
  'Полная палата': 'A Full Ward',
  'У Вайхо четверо больных, и ни один не может убежать. Габеску извиняется за пулю и узнаёт, что под её городом живут люди.':
    'Vaiho has four patients, and not one of them can run away. Gabesku apologises for the bullet and learns that people live under her city.',
  'Глазки открываем. Не бойтесь, это не пила. Пила вон там.':
    "Let's open those little eyes. Don't be frightened, this isn't the saw. The saw is over there.",
  'Четверо! Сразу! Упали прямо к крылечку, и ни один не может убежать. Я Вайхо, ваш доктор. Я так счастлива.':
    "Four! All at once! Dropped right on my doorstep, and not one can run away. I'm Vaiho, your doctor. I'm so happy.",
  'Версия сорок четыре: я умерла, и тут очень чисто. А Квеблик где?':
    "Version forty-four: I'm dead, and it's very clean here. Where's Queblik?",
  'Пятый спустился по лесенке, продал мне ваши носилки и ушёл. А из тебя, следующий, я достала пульку. Из сапожка. Разрезала на всякий случай оба.':
    'The fifth came down by the ladder, sold me your stretchers and left. And I took a wee bullet out of you, Next Please. Out of your boot. I cut both open to be safe.',
  'Пуля моя. Многоуважаем{ый|ая} Гробракс, она вылетела без обращения. Со мной такое впервые. Простите.':
    'The bullet is mine. Most esteemed Grobrax, it left without a form of address. That has never happened to me before. Forgive me.',
  'Ничего. Как ваша нога?': 'No harm. How is your leg?',
  'Мы арестованы?': 'Are we under arrest?',
  'Благодарю. Доктор назвала её «ножкой», и я с тех пор не сплю.':
    'Thank you. The doctor has called it "our little leggy", and I have not slept since.',
  'Разумеется. Как только я смогу встать, а вы будете так добры меня подождать.':
    'Naturally. As soon as I can stand, if you would be so good as to wait.',
  'Доктор, позвольте вопрос. Где мы? Нижний город вывезли четырнадцать лет назад, я читала приказ. Здесь никто не живёт.':
    'Doctor, permit me a question. Where are we? The lower town was cleared fourteen years ago, I have read the order. Nobody lives here.',
  'В Бригевро. Нас тут шесть тысяч никого. Дверь наверх закрыли до завтра, вот мы и ждём.':
    "In Brigevro. There are six thousand of us nobodies. They shut the door to the top until tomorrow, so we're waiting.",
  'А ваш лючок оттаял только этой ночью. Двести скобочек, и шириной с градусник. Ни носилок не пронести, ни печки.':
    "And your little hatch only thawed last night. Two hundred rungs, and as wide as a thermometer. You couldn't get a bed through it, or a stove.",
  'Габеску открывает рот и не находит ни одного обращения.': 'Gabesku opens her mouth and cannot find a single form of address.',
  'Арест откладывается. Я должна это увидеть.': 'The arrest is postponed. I have to see this.',
  'Вам лежать. А вы трое уже смотрите на дверь, я этот взгляд знаю. Идите, только ночевать без жетона негде. И вы под наблюдением. Наблюдение только возьмёт сумочку.':
    "You stay in bed. You three are eyeing the door already, I know that look. Off you go, but there's nowhere to sleep without a token. And you're under observation. The observation will just fetch her bag.",
  'Найти, где остаться в Бригевро': 'Find a place to stay in Brigevro',
  'Я попросила список жителей. Читаю по алфавиту и перед каждым извиняюсь. Дошла до буквы «Б».':
    'I have asked for the list of residents. I am reading it in order and apologising to each. I have reached the letter B.',
  'Скажите, многоуважаем{ый|ая} Гробракс, это окно открывается? Я спрашиваю из любви к архитектуре.':
    'Tell me, most esteemed Grobrax, does that window open? I ask out of a love of architecture.',
  'Великий Мрак принимает': 'The Great Gloom Will See You',
  'Тепло в Бригевро выдают по жетонам, а чужим жетонов не положено. Тодрем знает место, где ими платят.':
    'Heat in Brigevro is handed out by tokens, and strangers get none. Todrem knows a place that pays in them.',
  'Стоять. Вы на земле Вуртанов. Перед вами Великий Мрак. Ниже. Ещё ниже. Вот, под каской.':
    'Halt. You are on Vurtany land. Before you stands the Great Gloom. Lower. Lower. There, under the helmet.',
  'Трепещите! Это вы упали с потолка? Великий Мрак даёт вам аудиеденцию. Чего надо?':
    "Tremble! Are you the ones who fell off the ceiling? The Great Gloom grants you an audidience. What d'you want?",
  'Переночевать. Мы стучались в пять домов, и везде спрашивают какой-то жетон.':
    "Somewhere to sleep. We've knocked at five houses, and they all ask for some sort of token.",
  'Ну да. Сунул жетон, и час тепло. Дают по спискам: шахтёру десять, ребёнку восемь. Раньше давали двадцать. А вас в списках нет.':
    "Course they do. Token in the slot, you get an hour of warm. It goes by lists: ten for a miner, eight for a kid. Used to be twenty. And you're not on the lists.",
  'Восемь часов из двадцати четырёх. А остальные?': 'Eight hours out of twenty-four. And the rest?',
  'Остальные мы бегаем. Вы что, совсем маленькие?': "The rest, we run about. Don't you know anything?",
  Поклониться: 'Bow',
  'А где твои взрослые?': 'Where are your grown-ups?',
  'Тофекс, ты видел? Запиши в летопись! С картинкой!': 'Tofex, did you see that? Put it in the chronicle! With a picture!',
  'Все тутошние взрослые мои. За ними глаз да глаз.': "All the grown-ups here are mine. You can't take your eyes off them.",
  'Слушайте повеление. Есть одно место, где жетоны дают без списка. Там за них бьют. Выстоите на ринге, и Великий Мрак рассмотрит вашу кандидатуру... туру.':
    "Hear the decree. There's one place that gives out tokens with no list. They hit you for them. Last out in the ring, and the Great Gloom will consider your candidadacy.",
  'Дверь за моей спиной, где гремит. Я уже поставил на вас. И против, для отчётности.':
    "It's the door up there, where the clanging is. I've bet on you already. And against, to keep the books straight.",
  'Победить на Кулачном ринге': 'Win at the Fist Ring',
  'Ринг вон там. Великий Мрак прибудет раньше вас, у неё есть дырка в заборе.':
    "The ring's over there. The Great Gloom will arrive before you. She has a hole in the fence.",
  'Не отвлекай, Великий Мрак при сковороде. Иди на середину!':
    "Don't distract the Great Gloom, she's on pan duty. Get in the middle!",
  'Восемь раундов': 'Eight Rounds',
  'Ученики Блокловар держатся восемь раундов под звон сковороды. Гости выигрывают горсть жетонов.':
    "Bloklovar's pupils last eight rounds to the sound of a frying pan. The guests win a handful of tokens.",
  'Новенькие? Главных правил три. Раз: лежачего не бить. Два: лежачему не притворяться, пол тёплый, всем хочется.':
    "New, are you? Three main rules. One: no hitting a man who's down. Two: no staying down on purpose. The floor's warm, we'd all like to.",
  'А третье?': 'And the third?',
  'Три: в буфете не спрашивать про капусту. Против вас мои ученики. Один с лопатой, другой с печкой. Кулак они пока не прошли.':
    "Three: no asking for cabbage at the bar. You're up against my pupils. One has a shovel, one has a stove. We haven't got to fists yet.",
  'Можно с битой?': 'May I keep the bat?',
  'Постараюсь не больно': "I'll try not to hurt them",
  'Держишь в кулаке? Значит, кулачный бой.': "Hold it in your fist, do you? Then it's a fist fight.",
  'Ты лучше постарайся подольше. Зрители пришли греться, они от крика потеют.':
    'Try and make it last instead. The crowd comes here to get warm, and shouting does it.',
  'Великий Мрак объявляет мордобитву!': 'The Great Gloom declares the fisticuffings open!',
  'Она бьёт половником в сковороду. Из сковороды выпадает чей-то ужин.':
    "She strikes a frying pan with a ladle. Somebody's supper falls out.",
  '...Девять, десять. Восемь раундов, чистая работа. Вставайте, оба. Я сказал: пол не для этого.':
    "...Nine, ten. Eight rounds, clean work. Up you get, both of you. I told you what the floor's not for.",
  'Он отсчитывает двенадцать медных кружков. Они тёплые: он носил их за пазухой.':
    'He counts out twelve copper discs. They are warm: he has been keeping them inside his shirt.',
  'Летом приз был тридцать. Руда гаснет, боец. Бьёшь так же, а греет меньше.':
    "In summer the purse was thirty. The ore's going out, fighter. You hit as hard as ever, and it warms you less.",
  'Никуда не уходите! То есть уходите, но медленно. Великий Мрак должна добежать и ждать вас с величием.':
    "Don't go anywhere! I mean go, but slowly. The Great Gloom has to run back and await you majestically.",
  'Вернуться к Тодрем с победой': 'Return to Todrem in triumph',
  'Клятва с печеньем': 'An Oath with Biscuits',
  '{name} вступает в Вуртаны и принимает казну из семи печений. Гостями интересуется кто-то очень тихий.':
    '{name} joins the Vurtany and takes charge of a treasury of seven biscuits. Somebody very quiet has been asking about the guests.',
  'Великий Мрак... уф... давно вас ожидает. На колено! Нет, так ты всё равно выше. Ладно, стой.':
    "The Great Gloom... phew... has long been expecting you. Kneel! No, you're still taller. Fine, stand.",
  'Колено можно зачесть поклоном. Он в летописи, страница девять. Вот эта загогулина.':
    "The bow can count as a kneel. It's in the chronicle, page nine. That squiggle there.",
  'Руку на печенье и повторяй. Клянусь копать, где сказано. Мелких не бросать. Найденное делить, даже если оно с изюмом.':
    "Hand on the biscuit and say after me. I swear to dig where I'm told. Never to leave a little one behind. To share what I find, even if it has raisins in.",
  Клянусь: 'I swear',
  'А найденное в урне?': 'What if I find it in a bin?',
  'Печенье под ладонью твёрдое, как печать. На нём клялись уже много раз.':
    'The biscuit is as hard as an official seal. It has been sworn on many times.',
  'Тофекс, да это же специалист! Из урны делить в первую очередь.':
    "Tofex, we've got a professional! Things from bins get shared first of all.",
  'Нарекаю тебя: рядовой Гробракс, почётн{ый|ая} Вуртан{|ка} и хранитель{|ница} казны. Вот казна. Семь штук. Своим доверить нельзя, свои растут.':
    "I dub you Private Grobrax, honorary Vurtan and Keeper of the Treasury. Here's the treasury. Seven of them. Can't trust our own lot with it, they're growing.",
  'Семь. Одно надкушено. Записано.': 'Seven. One bitten. Noted.',
  'Это была ревизия.': 'That was an audit.',
  '{name} кладёт в жестянку и двенадцать жетонов. Тодрем долго смотрит на них, потом надвигает каску на нос.':
    '{name} puts the twelve tokens into the tin as well. Todrem looks at them for a long time, then pulls her helmet down over her nose.',
  'Найденное делить.': 'Share what I find.',
  'Это Рыжему, он кашляет... Спать будете в Гранд-отеле, у Великого Мрака там тётя. И не смотри, это от пыли.':
    "Those are for Ginger, he's got a cough... You'll sleep at the Grand Hotel, the Great Gloom has an auntie there. And stop looking, it's the dust.",
  'Донесение. О вас спрашивала Вегикс из Калвосс. Ждёт после отбоя под пятой лампой. Ей я донёс, что спрашивали вы.':
    "Report. Vegyx of Kalvoss has been asking about you. She'll be under the fifth lamp after lights out. I've reported to her that you were the ones asking.",
  'Найти Вегикс под пятой лампой': 'Find Vegyx under the fifth lamp',
  'Пять ламп горят': 'Five Lamps Burning',
  'Вегикс будит в тёмной штольне старую машину и слушает, кто закричит. После боя она даёт гостям пропуск в шахту.':
    'Vegyx wakes an old machine in a dark gallery and listens for who shouts. After the fight she gives the guests a pass to the mine.',
  'Отбой. Бригевро гасит окна. Под пятой лампой кто-то стоит так тихо, что на плече у него спит мотылёк.':
    'Lights out. Brigevro darkens its windows. Under the fifth lamp somebody stands so still that a moth has gone to sleep on her shoulder.',
  '{name} из вежливости протягивает печенье.': '{name} holds out a biscuit, to be polite.',
  'Половина мне, половина в казну. Я Вегикс. Вы упали сверху, и в ту же ночь погасли сразу три галереи. Раньше гасло по лампе.':
    "Half for me, half for the treasury. I'm Vegyx. You fell from the top, and that same night three whole galleries went out. It used to be a lamp at a time.",
  'Хочешь знать почему, верхн{ий|яя}? Ответ в шахте. Но там от крика падает потолок. Сначала я вас послушаю. Идём.':
    "Want to know why, topsider? The answer's in the mine. But in there a shout brings the roof down. First I want to hear what you sound like. Come.",
  'Штольня без единой лампы. Шаги Вегикс кончаются. Щёлкает рубильник, и в темноте кто-то очень большой разминает пилу.':
    "A gallery without a single lamp. Vegyx's footsteps stop. A switch clicks, and in the dark something very large limbers up a saw.",
  'Красный глаз загорается прямо за спиной у Дашас. Она его не видит.':
    'A red eye lights up right behind Dashas. She has not seen it.',
  'Крикнуть: «Сзади!»': 'Shout "Behind you!"',
  'Молча встать между ними': 'Step between them in silence',
  'Сзади!': 'Behind you!',
  'С потолка сыплется песок. Дашас отпрыгивает, и пила проходит там, где были её косички.':
    'Sand trickles from the roof. Dashas jumps, and the saw passes through the place where her plaits were.',
  'Пила встречает биту. Дашас оборачивается, набирает воздуха и сама зажимает себе рот.':
    'The saw meets the bat. Dashas turns, takes a huge breath and claps a hand over her own mouth.',
  'Ни звука. И спиной к своим, лицом к пиле. Так у нас ходят за фонарщиком.':
    "Not a sound. Your back to your own, your face to the saw. That's how we walk down here.",
  'Один крик. Кричат все. Я слушаю, что именно. «Помогите» не годится. «Сзади» годится.':
    'One shout. Everybody shouts. I listen for the word. "Help" fails. "Behind you" passes.',
  'А если бы она нас распилила?! То есть... а если бы она нас распилила?':
    'What if it had sawn us in half?! I mean... what if it had sawn us in half?',
  'Я всё время сидела у неё на спине. Рука на рубильнике.': 'I was sitting on its back the whole time. Hand on the switch.',
  'Клеть за мостом. Внизу спросите Сибе. Ваша хромая с винтовкой уже там: сбежала от доктора через окно. Почти своя.':
    "The cage is over the bridge. Ask for Sibe at the bottom. Your limping friend with the rifle is there already. Left the doctor's by the window. Practically a local.",
  'Спуститься в Кестроду': 'Go down to Kestroda',
})
