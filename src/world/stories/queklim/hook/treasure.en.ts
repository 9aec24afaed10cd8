// The English of treasure.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Keys have to match the Russian text to the character. 'Горячо' is a title while 'Горячо.' and
// 'Горячо. Горячо.' are spoken lines, so a full stop decides which English is found. Misspellings
// like «экспедицыю» are jokes carried over as "expotition"; correcting one in the key alone would
// part it from its line. Braces belong to the key too: {name} must survive in the English to be
// filled in, whereas the gender forms in 'почётн{ый|ая} Вуртан{|ка}' shrink to "honorary Vurtan".
// That phrase is also spelled out as HONORARY in steps.ts, so a change there concerns this key as
// well.
addEnDict({
  'Правило клада': 'The Rule of Treasure',
  'Тодрем ищет клад, которого хватит, чтобы никто из Вуртанов не пошёл в шахту. Копать решено в Кемрите.':
    'Todrem wants a treasure so big that none of the Vurtany need go down the mine. The digging is to be in Kemrith.',
  'Тс-с! Веди себя обыкновенно. Не настолько. Кемрит оттаял, и Великий Мрак снаряжает экспедицыю.':
    'Shh! Act normal. Not that normal. Kemrith has thawed, and the Great Gloom is mounting an expotition.',
  'Рыжему через месяц двенадцать. А в двенадцать у нас дают лампу и номер. Ему нельзя, он кашляет.':
    "Ginger's twelve next month. And at twelve they give you a lamp and a number. He can't, he's got a cough.",
  'Нужен клад. Такой, чтобы хватило на всех и никто из наших туда не полез. Вот карта.':
    "We need a treasure. One big enough for everyone, so none of ours ever goes down there. Here's the map.",
  'Откуда карта?': "Where's the map from?",
  'А что считается кладом?': 'What counts as treasure?',
  'Сама рисовала, так что ей можно верить. Кресты ставила по правилу.':
    'Drew it myself, so it can be trusted. I put the crosses in by the rule.',
  'Хороший вопрос, ставлю тебе плюс. На это есть правило.': "Good question, you get a tick. There's a rule for that.",
  'Клад — это то, за чем кто-нибудь станет копать. Встречаемся на площади в Кемрите. И Тофекс ни слова!':
    'A treasure is whatever somebody would dig for. Meet me in the square in Kemrith. And not a word to Tofex!',
  'Хвоста не было? Великий Мрак шла задом наперёд, чтобы следы вели домой.':
    'Were you followed? The Great Gloom walked backwards so her tracks would lead home.',
  'Поэтому я шёл впереди. Здравствуйте. У меня готов доклад «Дети в закрытом городе». Вайхо берёт не глядя.':
    'Which is why I walked in front. Good afternoon. I have a report ready, "Children in the Closed Town". Vaiho will take it sight unseen.',
  'Это шантажирование! Чего ты хочешь?': "That's blackmailment! What do you want?",
  'Один клад. Вон там была горная контора, крыльцо у неё осело. Под ним кое-что есть, я два года в щёлку смотрю.':
    "One treasure. That was the mine office over there, where the porch has sunk. There's something under it. I've been looking through the crack for two years.",
  'Копай, рядовой. Нас предали, но по-честному.': "Dig, private. We've been betrayed, but fair and square.",
  'Цена молчания': 'The Price of Silence',
  'Тофекс получает фуражку горного инспектора. Инспектор может закрыть штрек, и за этим Тофекс стал бы копать.':
    "Tofex gets a mine inspector's cap. An inspector can close a gallery, and that is what Tofex would dig for.",
  'Под крыльцом банка с шариками и круглая картонка. В картонке чёрная фуражка с двумя молоточками.':
    'Under the porch are a jar of marbles and a round hatbox. In the box is a black cap with two little hammers on it.',
  'Шапка? Ты нас продавал за шапку?': 'A hat? You were selling us out for a hat?',
  'Это горного инспектора. Он приходил, стучал по крепи и говорил: «Закрыть». И закрывали. Даже не спрашивали, почём доклад.':
    "It's the mine inspector's. He'd come and tap a prop and say, \"Close it.\" And they closed it. They didn't even ask how much the report was.",
  'Он надевает фуражку поверх кепки. Она опускается до подбородка.': 'He puts it on over his own cap. It comes down to his chin.',
  'Тебе идёт': 'It suits you',
  'Ты там?': 'Are you in there?',
  'Я знаю. Я пока уберу её в картонку. Лет на пятнадцать.': "I know. I'll put it back in the box for now. Fifteen years or so.",
  'Принимаю по вторникам. ...Тут очень хорошо. Пахнет печатью.':
    "I see callers on Tuesdays. ...It's very nice in here. It smells of rubber stamps.",
  'Вайхо ничего не узнает. А за то, что я всхлипнул, молчите вы. Нет, так убыток. Беру ещё шарик, и молчим все.':
    "Vaiho won't hear a thing. And you keep quiet about my sniffling. No, that's a loss. I'll take one marble and we all keep quiet.",
  'Теперь мой крест. На южной улице, самый жирный!': 'Now my cross. In the south street, the fattest one!',
  'Бур, который гудит': 'The Drill That Hoots',
  'Тодрем откапывает буровую машину, чтобы та работала вместо детей. У машины уцелел только гудок.':
    "Todrem digs up a drilling machine to work in the children's place. Only its hooter has survived.",
  'Через час из земли показываются труба, кабина и стальной нос винтом.':
    'An hour later a funnel, a cab and a steel corkscrew of a nose have come out of the ground.',
  'Вот он! Самоходный бур. Он копает за двадцать человек. Значит, двадцать человек могут не копать, я считала!':
    "There it is! A self-driving drill. It digs for twenty people. So twenty people don't have to, I did the sum!",
  'Она дёргает первый рычаг, и рычаг остаётся у неё в руке. От второго отваливается нос. Остаётся верёвочка.':
    'She pulls the first lever, and it comes off in her hand. The second makes the nose fall off. That leaves a bit of string.',
  'Гудок катится по пустым улицам. Так здесь объявляли конец смены. В приюте распахиваются все окна.':
    'The hoot rolls down the empty streets. It is how the end of the shift used to be called. Every window in the orphanage flies open.',
  'Гудит отлично': "It's an excellent hoot",
  'Мне жаль': "I'm sorry",
  'Правда же? Это гудок «все домой». Самая нужная часть, остальное к ней прилагалось.':
    "Isn't it? That's the everybody-go-home hoot. It's the important part, the rest just came with it.",
  'Отставить жалеть. Великий Мрак ещё разок дёрнет, и пройдёт.':
    "Belay that sorry. The Great Gloom will give it one more pull and then she'll be fine.",
  'Ой, под сиденьем ключ! «Приют, подпол. Детям не давать». Рядовой, это прямо нам написано.':
    'Ooh, a key under the seat! "Orphanage, cellar. Keep away from children." Private, that\'s practically addressed to us.',
  'Три слова': 'Three Words',
  'В подполе приюта живут одичавшие машины. За ними прячется робот-кладоискатель Квиплес.':
    'Machines gone wild are living in the orphanage cellar. Behind them hides Quyples, a treasure-finding robot.',
  'Там скребётся. Мы ему стучим «спокойной ночи», а оно не ложится.':
    "It scratches down there. We knock goodnight to it, but it won't go to bed.",
  'Гражданским отойти за кровати. Великий Мрак производит вскрытие!':
    'Civilians behind the beds. The Great Gloom is performing an opening!',
  'Ключ и замок рассыпаются вместе. В темноте загораются три пары глаз, и ни одна не рада.':
    'Key and lock crumble together. Three pairs of eyes light up in the dark, and none of them is pleased.',
  'В углу, за банками с вареньем, дрожит серый робот величиной с чайник.':
    'In the corner, behind the jam jars, shivers a grey robot the size of a kettle.',
  'Это же Квиплес! Он с приютскими в клады играл. Два года тут сидел, бедный. На, возьми шарф.':
    "That's Quyples! He used to play treasure hunts with the orphans. Two years down here, poor thing. Here, have my scarf.",
  'Тепло.': 'Warm.',
  'Это он про шарф?': 'Does he mean the scarf?',
  'Он на дверь смотрит. Взял след! Два следа! На улицу, рядовой, и неси его носом вперёд.':
    "He's looking at the door. He's got a scent! Two scents! Outside, private, and carry him nose first.",
  'Мне, когда вырасту': 'To Me, When I Grow Up',
  'У приюта зарыт бидон с письмами, которые дети писали себе взрослым. Ни за одним не пришли.':
    'Buried by the orphanage is a churn of letters that children wrote to their grown-up selves. Not one has been collected.',
  'Тепло. Тепло. Тепло!': 'Warm. Warm. Warm!',
  'Молочный бидон, крышка залита воском. Его вскрывали и запечатывали много лет подряд. Внутри письма.':
    'A milk churn, its lid sealed with wax. It has been opened and sealed again year after year. Inside are letters.',
  '«Мне, когда вырасту». И тут. И тут тоже. Сюда весь Бригевро в школу ходил. И что, никто не забрал?':
    '"To me, when I grow up." And this one. And this. All Brigevro went to school here. And nobody came back for them?',
  'Наверное, забыли': 'They must have forgotten',
  'Может, ещё не выросли': "Maybe they haven't grown up yet",
  'Вот поэтому взрослым ничего нельзя поручать. Даже их самих.':
    "This is why you can't trust grown-ups with anything. Not even themselves.",
  'Великий Мрак давно это подозревает. Но ждать больше нельзя, бумага сыреет.':
    "The Great Gloom has long suspected it. But we can't wait any more, the paper's getting damp.",
  'Разнесёшь, кого найдёшь. Чужие не читать! Я проверила три штуки, там личное.':
    "Deliver the ones you can. And no reading them! I checked three and they're private.",
  Горячо: 'Hot',
  'Самым большим кладом Квиплес считает медведя без уха. Тодрем уверяет, что видит его впервые.':
    'To Quyples the greatest treasure of all is a bear with an ear missing. Todrem insists she has never seen him before.',
  'Тут ничего нет. Пойдём, рядовой. Тут грунт неинтересный.': "There's nothing here. Come on, private. It's boring soil.",
  'Горячо.': 'Hot.',
  'Он сломался. Он такого слова вообще никогда не говорил!': "He's broken. He's never said that word in his life!",
  'Яма совсем мелкая, копали совком. В детской кофте лежит плюшевый медведь без уха. Один глаз пуговица, другой светится.':
    "The hole is very shallow, dug with a toy spade. Wrapped in a child's cardigan lies a teddy bear with an ear missing. One eye is a button; the other glows.",
  'Горячо. Горячо.': 'Hot. Hot.',
  'Подумаешь, медведь. Первый раз вижу. Не держи Теквор за лапу, она у него больная.':
    "So it's a bear. Never seen him before. Don't hold Tekvor by that paw, it's his bad one.",
  'Отнесу его Вайхо.': "I'll take him to Vaiho.",
  'Как хочешь. Скажи ей, что он уколов боится. Наверное. По лицу видно.':
    "If you like. Tell her he's scared of needles. Probably. You can tell by his face.",
  'Почта из бидона': 'Post from the Churn',
  'Вайхо пришивает медведю два уха вместо одного. Письма находят адресатов, и письмо Бигрот первым читает Тресодрун.':
    "Vaiho sews two ears on the bear instead of one. The letters find their owners, and Tresodrun reads Bigroth's first.",
  'Ой, какой больной! И не убегает! На столик его. Ушко пришьём, и второе рядышком, про запас.':
    "Oh, what a patient! And he isn't running away! On the table with him. We'll sew on an ear, and another beside it, to be safe.",
  'Пока она шьёт, {name} разбирает бидон. Санитар разносит конверты по улице. Два адресата нашлись прямо здесь.':
    'While she sews, {name} sorts the churn. An orderly takes envelopes up and down the street. Two of the addressees are right here.',
  'Мне? Ах да, я тут на практике ушки проверяла. «Дорогая я. Надеюсь, от тебя уже не убегают». ...Какой почерк был хороший.':
    'For me? Oh yes, I did the school\'s little ears on my practical. "Dear me. I hope they have stopped running away from you." ...What nice handwriting I had.',
  'КОНВЕРТ НА ИМЯ ОБЪЕКТА. ОБЪЕКТ НЕ ВЫРОС. ПРОВЕРЯЮ НА ОСТРЫЕ ПРЕДМЕТЫ.':
    'ENVELOPE ADDRESSED TO THE OBJECT. THE OBJECT HAS NOT GROWN UP. CHECKING FOR SHARP ITEMS.',
  'Тресодрун говорит, что вслух не надо...': "Tresodrun says there's no need to do it out loud...",
  '«КОГДА ВЫРАСТУ, БУДУ НОСИТЬ ТРЕСОДРУН НА РУКАХ. ОН ЖЕ КОГДА-НИБУДЬ УСТАНЕТ».':
    '"WHEN I GROW UP I WILL CARRY TRESODRUN. HE IS BOUND TO GET TIRED SOME DAY."',
  'Слышно, как у него внутри останавливается и снова запускается вентилятор.':
    'Somewhere inside him a fan can be heard to stop, and start again.',
  'Есть острые предметы?': 'Any sharp items?',
  'Отдай ей письмо': 'Give her the letter',
  'ОДИН. ПОПАЛ.': 'ONE. IT WENT IN.',
  'ВЫДАМ В СРОК. ДО ТЕХ ПОР ХРАНЮ ПОД БРОНЁЙ, СЛЕВА.':
    'IT WILL BE ISSUED WHEN DUE. UNTIL THEN I KEEP IT UNDER THE ARMOUR, ON THE LEFT.',
  'МОЯ МАССА ДВЕ ТОННЫ. ПРИНЯТЫ МЕРЫ: ДИЕТА.': 'MY MASS IS TWO TONNES. MEASURES TAKEN: DIET.',
  'Девять конвертов вручить некому. Блосакай просит оставить их ему и читает имена, одно за другим, шевеля губами.':
    'Nine envelopes have nobody to go to. Blosakai asks to keep them, and reads the names one after another, moving his lips.',
  'Готово. Покажи его той, что полчаса ходит под окном. Только тихонько, он после наркоза.':
    "All done. Show him to the person who's been pacing under my window for half an hour. Gently, he's just coming round.",
  'Первый клад': 'The First Treasure',
  'Медведя зарыла сама Тодрем, чтобы на свете был хотя бы один клад. Теперь он будет служить в клинике.':
    'Todrem buried the bear herself, so that there would be at least one treasure in the world. Now he is to serve in the clinic.',
  'Великий Мрак просто гуляет. Ну? Жить будет? ...Три уха. Ух ты. Он всегда хотел.':
    'The Great Gloom is just out for a walk. Well? Will he live? ...Three ears. Wow. He always wanted that.',
  'Мне пять было. Я спросила папу, бывают ли клады. Он сказал: нет, дочка, я всю землю перекопал.':
    "I was five. I asked Dad if there's such a thing as treasure. He said, no, love, I've dug up the whole earth.",
  'Ну я и зарыла. Самое лучшее, что было. Чтобы хоть один точно был. А место потом от себя засекретила.':
    "So I buried one. The best thing I had. So there'd be one for certain. And then I made the place a secret from myself.",
  'Он тебя дождался': 'He waited for you',
  'Значит, клады бывают': 'So there is such a thing',
  'Тодрем утыкается в медведя лицом и некоторое время проверяет швы.':
    'Todrem buries her face in the bear and spends some time inspecting the stitches.',
  'Бывают. Только их сначала кто-то должен положить. Это папа не учёл.':
    "There is. Only somebody has to put it there first. That's what Dad overlooked.",
  'А на всех опять не хватило. Шапка, гудок и бумажки. Рыжего этим не выкупишь.':
    "And it still isn't enough for everyone. A hat, a hoot and some bits of paper. That won't buy Ginger off.",
  'По всей улице стоят взрослые с листками в руках. Кто-то смеётся. Мастер с шахты сидит на ступеньке и читает своё в третий раз.':
    'All along the street grown-ups are standing with sheets of paper. Somebody is laughing. An overseer from the mine sits on a step, reading his for the third time.',
  'Ладно, будем копать дальше. Теквор назначаю в клинику, держать мелких за руку. А это твоя доля, почётн{ый|ая} Вуртан{|ка}. Со дна бидона.':
    "All right, we'll keep digging. I'm posting Tekvor to the clinic, to hold the little ones' hands. And here's your share, honorary Vurtan. From the bottom of the churn.",
  'Клад сам себя не выкопает. Великий Мрак проверяла, целый день сидела.':
    "Treasure doesn't dig itself up. The Great Gloom has checked, she sat there a whole day.",
  'Я пока молчу. Но с большим трудом.': "I'm keeping quiet so far. It's a great strain.",
})
