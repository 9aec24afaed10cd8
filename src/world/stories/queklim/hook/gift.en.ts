// The English of gift.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Adds a second quest's English through the same load-time call, covering an auction whose
// outcomes branch, so near-identical lines exist for different paths. Keys sharing an opening are
// separate entries: Девятьсот is the plain bid, while Девятьсот и казна Вуртанов adds the
// treasury, and two lines beginning "Сначала подарок." introduce a signed drawing or the wrapped
// probe. Amounts must agree across entries: the bear fetches 900, the rival stands at 899, and the
// 900 bid tops that by one. Gendered pairs such as {шёл|шла} remain in keys although the English
// here needs none. A repeated key would clash within the literal.
addEnDict({
  'Лот номер семь': 'Lot Number Seven',
  'На торги выставлен зонд, который слышит обвалы заранее. Вуртаны хотят подарить его Тодрем: ей исполняется двенадцать.':
    'A probe that hears a cave-in coming is up for auction. The Vurtany want it for Todrem, who is turning twelve.',
  'Листовка раз, листовка два, вручено! Простите, что по плечу: мне надо по чему-нибудь стукнуть.':
    'Leaflet going once, going twice, handed over! Pardon your shoulder, I have to knock on something.',
  'Гвоздь торгов, лот семь: зонд! Втыкаете в породу, и он за сутки слышит, какой штрек упадёт. Один на всю планету.':
    'Star of the sale, lot seven: a probe! Stick it in the rock and it hears which gallery will fall, a day ahead. The only one on the planet.',
  'Нам он нужен. Великому Мраку сегодня двенадцать. Она всем рассказывает про Рыжего, а про себя молчит.':
    'We need it. The Great Gloom is twelve today. She tells everyone about Ginger and never says a word about herself.',
  'В понедельник ей дадут лампу и номер. Не пустить мы не можем. Пусть хоть знает, куда не ходить.':
    "On Monday she gets her lamp and number. We can't stop her going. At least she could know where not to.",
  'Я заплачу': "I'll pay",
  'Сколько у вас есть?': 'How much have you got?',
  'Отклонено! В Гламбруке платят только тем, что выручили на тех же торгах. Иначе придут богатые и всё испортят.':
    'Declined! In Glambruk you may only spend what you made at the same sale. Otherwise the rich would come and spoil it.',
  'Не имеет значения! В Гламбруке сначала продают своё, потом покупают чужое. С улицы денег не берём.':
    "Immaterial! In Glambruk you sell your own first and buy another's after. We take no money from outside.",
  'Значит, надо что-то продать, а имуществом ведает она. Скажи ей про зонд. Про подарок не говори, это закрытая часть доклада.':
    "So we have to sell something, and she's in charge of property. Tell her about the probe. Not about the present, that part of the report is classified.",
  'Имущество Вуртанов': 'The Property of the Vurtany',
  'Тодрем решает, что зонд нужен Рыжему. Продать ради него можно только медведя.':
    'Todrem decides that Ginger needs the probe. The only thing that can be sold for it is the bear.',
  'Что за бумажка? «Слы-шит об-вал». Заранее? Рядовой, это же для Рыжего! Это для всех! Почему мы ещё не купили?':
    "What's this paper? \"Hears a cave-in.\" Beforehand? Private, that's just the thing for Ginger! For everyone! Why haven't we bought it?",
  'Надо что-то продать.': 'We have to sell something.',
  'Так. Проводим инвентаризьзацию. Лопата казённая. Гудок не отвинчивается. Печенье в обороте. Ещё есть...':
    "Right. Time for an inventorory. The shovel's government property. The hooter won't unscrew. The biscuits are in circulation. And then there's...",
  'Она замолкает и смотрит в сторону клиники.': 'She stops, and looks towards the clinic.',
  'Квиплес сказал «горячо». Значит, дорогой.': 'Quyples said "hot". So he must be worth a lot.',
  'Поищем что-нибудь другое': "Let's find something else",
  'Ты уверена?': 'Are you sure?',
  'Я уже поискала. Два раза, пока молчала.': "I've looked. Twice, while I wasn't talking.",
  'Нет. Поэтому иди быстро.': 'No. So go quickly.',
  'Клад для того и клад, чтобы его потратить. Скажи Теквор, что это командировка.':
    "Treasure's for spending, that's what makes it treasure. Tell Tekvor it's a business trip.",
  'Забираешь? А у меня при нём детки сами заходить стали. Один даже дважды.':
    "You're taking him? And the children had started coming in by themselves. One of them came twice.",
  'Командировка. Нужен зонд для Тодрем.': 'Business trip. We need the probe for Todrem.',
  'И она сама отдала? На свой же подарочек? Ох, дети. Никакого наркоза на вас не хватит.':
    "And she gave him up herself? For her own present? Oh, you children. There isn't enough anaesthetic in the world.",
  'Она выписывает медведю справку, что он здоров. За ширмой замолкает что-то большое, пришедшее взвешиваться.':
    'She writes the bear a certificate of good health. Behind the screen, something large that has come to be weighed goes very quiet.',
  'Что у вас? Медведь раз. Ухо раз, ухо два, ухо... три. Принято! Пойдёт шестым, как «лот с ухом».':
    'What have we here? One bear. Ear once, ear twice, ear... three times. Accepted! He goes in sixth, as "the lot with an ear".',
  'Сколько за него дадут?': 'What will he fetch?',
  'С одним желающим пуговицу. С двумя сотню. А с тремя люди забывают, что покупают, и тут начинается искусство!':
    "With one bidder, a button. With two, a hundred. With three, people forget what they're buying, and that is where the art begins!",
  'Обойдите приют, покажите товар. Это я по ведру, не оборачивайтесь.':
    "Go round the shelter and show the goods. That was a bucket, don't turn round.",
  'Обыкновенных вещей не беру. Я украшаю кухню, чтобы едоки не смотрели в тарелку. Он достаточно странный?':
    "I don't buy ordinary things. I am decorating the kitchen so that the diners won't look at their plates. Is he strange enough?",
  'У него три уха': 'He has three ears',
  'У него справка, что он здоров': "He's certified healthy",
  'И два с одной стороны! Восхитительно не по себе. Под таким съедят что угодно!':
    "And two on the same side! Deliciously unsettling. Under him they'll eat anything!",
  'От Вайхо? Здоров? Такого ещё никто не видел! Беру вместе со справкой!':
    "By Vaiho? Healthy? Nobody has ever seen such a thing! I'll have him and the certificate!",
  'Плюш лысый, шов докторский... Стой. Поверни к свету. Это у него светень вместо глаза? Чистой воды?':
    "Bald plush, a doctor's stitching... Wait. Turn him to the light. Is that glowstone he's got for an eye? Of the first water?",
  'Кто-то в забое выбирал, не один день. Чтобы ребёнку ночью светило. Мне бы такой на напёрсток, я бы в иголку попадал.':
    'Somebody spent days at the face choosing that. So a child would have a light at night. With that on my thimble I could hit the needle.',
  'Продаётся только целиком.': "He's only sold whole.",
  'Ну, посажу рядом, пусть смотрит на нитку. Приду, приду. Займи мне место без гвоздя.':
    "Then I'll sit him beside me and he can look at the thread. I'll be there. Save me a seat without a nail in it.",
  'Помощник сияет и молчит. На груди у него картонка: «НАНЯТ. ВЕЛЕНО НЕ РАЗГОВАРИВАТЬ».':
    'The helper beams and says nothing. A card on his chest reads: "HIRED. INSTRUCTED NOT TO TALK."',
  'Медведь нужен?': 'Want a bear?',
  'Он переворачивает картонку: «НУЖЕН».': 'He turns the card over: "YES."',
  'Кому?': 'Who for?',
  'Он достаёт вторую: «ЧАСТНОМУ ЛИЦУ». От картонки пахнет машинным маслом и немного супом.':
    'He produces a second: "A PRIVATE INDIVIDUAL." The card smells of machine oil and, faintly, of soup.',
  'Медведя за девятьсот покупает тот, кто не сказал ни слова. Перед седьмым лотом торги останавливаются.':
    'The bear goes for nine hundred to the bidder who never said a word. Before lot seven the sale comes to a halt.',
  'Лот шесть! Медведь, ушей с избытком, опыт работы в земле и в медицине. Кто даст десять?':
    "Lot six! One bear, ears in surplus, with experience in mining and medicine. Who'll give me ten?",
  'Пятьдесят! Он бесподобно жуткий!': 'Fifty! He is sublimely ghastly!',
  'Сто! И жилетку ему сошью!': "A hundred! And I'll make him a waistcoat!",
  'Двести и обеды до конца жизни!': 'Two hundred and dinners for life!',
  'Попрошу без угроз. Двести раз...': 'No threats, please. Two hundred once...',
  'В заднем ряду поднимается картонка: «ДЕВЯТЬСОТ». Ниже, помельче: «БОЛЬШЕ НЕТ».':
    'A card goes up in the back row: "NINE HUNDRED." Underneath, smaller: "THAT IS ALL THERE IS."',
  'Продано молчащему господину! Теперь лот семь. Выносите зонд! ...Выносите. Зонд.':
    'Sold to the silent gentleman! And now lot seven. Bring out the probe! ...Bring out. The probe.',
  'Медведя уносят, и он до самого поворота светит одним глазом. За занавесом что-то роняют.':
    'The bear is carried off, one eye shining all the way to the corner. Behind the curtain somebody drops something.',
  'Объявляется перерыв по радостным причинам!': 'There will now be an interval, for happy reasons!',
  'Всё в полном порядке раз. Всё в полном порядке два. Его украли.':
    "Everything's quite all right once. Everything's quite all right twice. It's been stolen.",
  'Лежал за занавесом. А занавес у нас теперь почему-то по колено, подлезай кто хочешь. В футляре кочерга.':
    "It was behind the curtain. And for some reason our curtain only comes to the knee these days, so anyone can crawl under. There's a poker in the case.",
  'Кто выходил?': 'Who went out?',
  'Я смотрел на медведя. Все смотрели на медведя! Кроме вон того шахтёра, он на лоты никогда не смотрит.':
    'I was looking at the bear. Everyone was looking at the bear! Except that miner there, he never looks at the lots.',
  'Негнущаяся нога': 'The Stiff Leg',
  'Шахтёр видел, как один покупатель ушёл с негнущейся ногой. Приятели вора пробуют замять разговор и сами выдают, где он.':
    "The miner saw one buyer leave with a stiff leg. The thief's friends try to hush it up and end by giving away where he is.",
  'Я на помост не гляжу, а то опять что-нибудь куплю. Я в пол гляжу. Ноги все знаю.':
    "I don't look at the stage, or I'd go and buy something again. I look at the floor. I know all the legs.",
  'Так вот, одна нога пришла как нога. А ушла не сгибаясь. И на ладонь длиннее.':
    'Well, one leg came in like any other leg. And went out without bending. And a hand longer.',
  'А с ней были ещё две, в обмотках. Да вот же они. Сзади тебя стоят.':
    'And there were two more with it, in puttees. Why, there they are. Standing behind you.',
  'Глядел бы ты, дядя, в потолок. А ты, с битой, иди куда {шёл|шла}.':
    'You want to try looking at the ceiling, mister. And you with the bat, keep walking.',
  'Всё равно не скажем! Он в Бригевро у реки, за ребячьим штабом, там его нипочём не найти!':
    "We're still not telling! He's in Brigevro by the river, behind the kids' den, you'll never find him there!",
  'Хорошие торги сегодня. Прямо жарко.': 'Good sale today. Positively toasty.',
  'Обвал по подписке': 'Cave-ins by Subscription',
  'Вор собирался продавать шахтёрам вести об обвалах. После драки зонд вынимают у него из штанины.':
    'The thief meant to sell the miners news of cave-ins. After the fight the probe is drawn out of his trouser leg.',
  'Чего смотришь? Старая рана. Не гнётся с детства.': "What are you staring at? Old wound. Hasn't bent since I was a boy.",
  'Его колено загорается зелёным и сообщает, что берег устойчив.':
    'His knee lights up green and reports that the riverbank is stable.',
  '...Слушай, войди в долю. Каждое утро у клети: хочешь знать, где упадёт, плати. Кто ж откажется? Золотое дно!':
    "...Listen, come in on it. Every morning at the cage: want to know where it'll fall, pay up. Who's going to say no? It's a gold mine!",
  'А кто не заплатит?': "And whoever doesn't pay?",
  Вынимай: 'Take it out',
  'А те будут реклама. Эй, ты чего? Ты чего биту берёшь?':
    "They'll be the advertising. Hey, what's that for? What are you picking up the bat for?",
  'Сперва догони! ...А, да. Ну тогда драться.': 'Catch me first! ...Oh. Right. Fighting it is, then.',
  'Забирай. Хоть бы предупредил, железка, что я упаду.': 'Take it. Useless thing, it might have warned me I was going to fall.',
  'Зонд можно отнести прямо Тодрем, тут десять шагов. Но краденого она не возьмёт, а медведь уже продан честно.':
    'The probe could go straight to Todrem, ten paces away. But she would not take stolen goods, and the bear was sold fairly.',
  'Кто больше': 'Any Advance',
  'Зонд возвращается на помост. Против девятисот медвежьих кредитов торгуется Расайфлель, которая ещё никому не уступала.':
    "The probe goes back on the stage. Against the bear's nine hundred credits bids Rasaiflel, who has never yet given way.",
  'Нашёлся! Тёплый почему-то. Не рассказывайте, не надо. Начинаем!':
    "It's found! Warm, for some reason. No, don't tell me. We're starting!",
  'Лот семь, зонд! Начальная цена пятьсот!': 'Lot seven, the probe! Bidding opens at five hundred!',
  'Шестьсот.': 'Six hundred.',
  '...восемьсот девяносто девять. У меня для него готова витрина. Я продала сегодня ложечку, мне хватит надолго.':
    '...eight hundred and ninety-nine. I have a glass case waiting for it. I sold a teaspoon today, so I can go on for some time.',
  'Числом её не возьмёшь. Она любое число знает и ещё одно. Тут надо такое, чего у неё нет.':
    "You won't beat her with a number. She knows every number there is, and one more. You want something she hasn't got.",
  Девятьсот: 'Nine hundred',
  'Девятьсот и казна Вуртанов': 'Nine hundred and the treasury',
  '{name} ставит на помост жестянку. Семь печений, одно надкушено.':
    '{name} sets a tin on the stage. Seven biscuits, one bitten.',
  '...сколько это в числах?': '...what is that in numbers?',
  'Это всё, что у них есть.': "It's everything they have.",
  '...всё. Я никогда не ставила всё. Я даже не знаю, сколько это. Пас.':
    "...everything. I have never bid everything. I don't even know how much that is. I pass.",
  'Продано! Печенье заберите, у нас от него касса не закрывается.': "Sold! Take the biscuits back, the till won't shut on them.",
  '...семьдесят тысяч.': '...seventy thousand.',
  'Раз, два, продано даме в перчатках! Кто-нибудь, поднимите моего помощника.':
    'Once, twice, sold to the lady in the gloves! Would somebody pick up my assistant.',
  '...вы так смотрите. Он был вам для коллекции?': '...the way you look at me. Was it for your collection?',
  'Для девочки. Ей в понедельник в шахту.': 'For a girl. She goes down the mine on Monday.',
  'Расайфлель не отвечает даже шёпотом. Она берёт футляр и уходит, ступая медленнее, чем пришла.':
    'Rasaiflel does not answer, even in a whisper. She takes the case and leaves, walking more slowly than she came.',
  'Купили! Какая иголочка... Мне бы такую. Всё, всё, отдаю. Завернуть? Это я умею.':
    "You got it! What a needle... I'd love one like that. All right, all right, I'm letting go. Wrap it? That I can do.",
  'Через минуту зонд забинтован по всей длине и уложен в лубок. Сверху бантик из жгута.':
    'A minute later the probe is bandaged from end to end and set in a splint. On top is a bow made of tourniquet.',
  'Похоже на ногу.': 'It looks like a leg.',
  'Вот и не догадается! Беги в штаб. Я следом, только пирог простерилизую.':
    "Then she'll never guess! Run along to headquarters. I'll follow as soon as I've sterilised the cake.",
  'Медведя продали. Зонд не купили.': "We sold the bear. We didn't get the probe.",
  'Сядь. Когда у меня нет лекарства, я всё равно прихожу к больному. Это половина дозы. Вот тебе бланк и зелёнка, рисуй.':
    "Sit down. When I haven't got the medicine, I go to the patient anyway. That's half the dose. Here's a form and some green antiseptic. Draw.",
  '{name} рисует зонд. Выходит похоже на градусник. Дверь тихо открывается.':
    '{name} draws the probe. It comes out like a thermometer. The door opens softly.',
  '...я поставила его в витрину. Он там молчит. У меня дома ничего не падает.':
    '...I put it in the glass case. It says nothing there. Nothing ever falls in my house.',
  '...дарить я не умею. Но могу одолжить. Дайте ваш рисунок, я напишу срок.':
    "...I don't know how to give. But I can lend. Let me have your drawing, I shall write down the term.",
  'Она пишет число. Нули не помещаются и уходят на оборот.':
    "She writes a number. The noughts don't fit and carry on over the page.",
  'Это в днях? Ну вот и рецептик. А девятьсот отнеси в казну, пусть Рыжему купят молока.':
    "Is that in days? Well, there's your prescription. And put the nine hundred in the treasury, they can buy Ginger some milk.",
  Двенадцать: 'Twelve',
  'Вуртаны поздравляют Тодрем, и она меняет устав. Молчаливый покупатель приносит медведя обратно.':
    'The Vurtany wish Todrem a happy birthday, and she changes the rules. The silent buyer brings the bear back.',
  'Ну что, рядовой? Сегодня обыкновенный день, никакой не особенный. Докладывай.':
    "Well, private? It's an ordinary day today, not special in any way. Report.",
  'Из бочек, из ящиков и из-под моста лезут Вуртаны. Блосакай несёт пирог. Свечек двенадцать, все шахтёрские.':
    "Out of barrels, out of crates and from under the bridge climb the Vurtany. Blosakai carries the cake. It has twelve candles, all of them miners'.",
  'Кто разболтал? Мне нельзя двенадцать! В двенадцать из Вуртанов выгоняют, я сама такой закон придумала!':
    "Who blabbed? I can't be twelve! At twelve you're out of the Vurtany, I made that law myself!",
  'Сначала подарок. Это рисунок, но он с подписью. По нему зонд выдают каждое утро, восемь миллиардов дней.':
    "Present first. It's a drawing, but it's signed. It gets you the probe every morning for eight billion days.",
  'А потом отдавать? Ну ладно... Погодите. Почему тут моё имя? Это же Рыжему.':
    "And then we have to give it back? Oh well... Hang on. Why's my name on it? It's for Ginger.",
  'Сначала подарок. Не пугайся, это не нога.': "Present first. Don't be alarmed, it isn't a leg.",
  'Зонд! Купили! ...Погодите. Почему на бинте моё имя? Это же Рыжему.':
    "The probe! You got it! ...Hang on. Why's my name on the bandage? It's for Ginger.",
  'Мелких не бросать': 'Never leave a little one behind',
  'За тебя тоже боятся': 'People worry about you too',
  'Я не мелкая! ...Это ты клятву применяешь? Ко мне? Так вот она какая изнутри.':
    "I'm not little! ...Are you using the oath? On me? So that's what it feels like from inside.",
  'Великого Мрака положено бояться. А за неё... про это в уставе ничего нет.':
    "You're supposed to be afraid of the Great Gloom. Afraid for her... there's nothing in the rules about that.",
  'И доклад. Мастер с шахты перечитал своё письмо из бидона. Детей в забой больше не пишут. Только с зондом у входа, до обеда.':
    'And a report. The overseer has been rereading his letter from the churn. No more children at the face. Only at the entrance with the probe, until lunch.',
  'То есть я буду говорить взрослым, куда им нельзя? Каждый день? ...Это лучший клад.':
    "So I get to tell grown-ups where they're not allowed? Every day? ...That's the best treasure yet.",
  'Она улыбается и по привычке шарит рукой сбоку, где никого нет. Земля начинает мерно вздрагивать.':
    'She smiles, and her hand feels about beside her, where there is nobody. The ground begins to shake in a steady rhythm.',
  'На груди у Тресодрун картонка «ЧАСТНОЕ ЛИЦО». Двумя пальцами он держит что-то с тремя ушами.':
    'On Tresodrun\'s chest is a card: "PRIVATE INDIVIDUAL". Between two fingers he holds something with three ears.',
  'Тресодрун говорит, что медведь ему мал.': 'Tresodrun says the bear is too small for him.',
  'ОШИБКА ПРИ ЗАКУПКЕ. ДЕНЬГИ БЫЛИ НА МАСЛО, НО Я НА ДИЕТЕ. ПРИМИТЕ НА ХРАНЕНИЕ.':
    'PURCHASING ERROR. THE MONEY WAS FOR OIL, BUT I AM ON A DIET. ACCEPT FOR SAFE KEEPING.',
  'Тодрем надвигает каску до самого носа. Медведь помещается туда же. Все внимательно разглядывают пирог.':
    'Todrem pulls her helmet right down to her nose. The bear fits under it too. Everybody takes a close interest in the cake.',
  'Указ. В Вуртаны теперь берут до ста. Потом по собеседованию. Почётн{ый|ая} Вуртан{|ка}, выдать всем казну!':
    'A decree. The Vurtany now take you up to a hundred. After that, by interview. Honorary Vurtan, hand out the treasury!',
  'А это тебе, от всех. И приезжай на тринадцать. Это не приказ. Это я так прошу.':
    "And this is for you, from all of us. And come back for thirteen. That's not an order. That's just me asking.",
  'Он не плакал, когда его уносили? Нет, не говори. Иди, рядовой.':
    "Did he cry when they took him? No, don't tell me. Off you go, private.",
  '...я пока ничего не предлагаю. Я разминаюсь. Миллион. Нет, это я не вам.':
    "...I am not bidding yet. I am warming up. A million. No, that wasn't meant for you.",
  'Здравствуйте раз, здравствуйте два, поздоровались! Торгов сегодня нет: всё продано, ждём, пока надоест новым хозяевам.':
    "Hello once, hello twice, greeted! No sale today: everything's sold, and we're waiting for the new owners to tire of it.",
  'Молоток я по ошибке продал в первый же день. С тех пор стучу чем придётся. Не ставьте сюда кружку.':
    "I sold the gavel by mistake on my first day. I've knocked with whatever's handy ever since. Don't put your mug there.",
  'Выставляли первую лужу. Пока торговались, высохла. Ушла за триста, как память!':
    'We put up the first puddle. It dried during the bidding. Went for three hundred, as a keepsake!',
  'Большие торги! Руками не махать, носа не чесать: всё засчитывается.':
    'Grand sale today! No waving, no scratching your nose: it all counts.',
  'Девятьсот за медведя! Теперь все несут игрушки с пришитыми ушами. Вчера был мяч.':
    "Nine hundred for a bear! Now everyone's bringing toys with extra ears sewn on. Yesterday it was a ball.",
  'Я пока учусь. Мне доверяют «раз» и «два». До «продано» ещё года четыре.':
    'I\'m still learning. They trust me with "once" and "twice". "Sold" is about four years off.',
  'Лоты трогать нельзя. Вон тот, с бородой, не лот. Он просто давно сидит.':
    "Please don't touch the lots. That one with the beard isn't a lot. He's just been sitting there a long time.",
  'Верхние не умеют торговаться. Им говоришь цену, а они её платят. Руки опускаются.':
    "The top folk can't haggle. You tell them a price and they pay it. It takes the heart out of you.",
  'Занавес надставили. А мне за находку разрешили сказать «продано». Один раз, шёпотом, после закрытия.':
    'We\'ve let the curtain down. And for getting the probe back I was allowed to say "sold". Just the one time, in a whisper, after closing.',
})
