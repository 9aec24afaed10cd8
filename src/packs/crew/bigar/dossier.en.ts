// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Лейтенант Последний; лучший покупатель оружейного ряда': "Lieutenant Last-One; the best customer in Armourers' Row",
  'Гретакс Рупагар, звёздные войска': 'Grethax Rupagar, the star troops',
  'Корзина у дверей казармы': 'A basket outside the barracks door',
  'Самый молодой лейтенант Гретакса. В списки полка внесён раньше, чем научился ходить. Шесть мечей летают за ним повсюду, потому что он не смог решить, какой оставить дома.\nЖалованье получает первого числа, обедать перестаёт второго. После каждой покупки пишет генералу честное слово. Генерал их подшивает.':
    "The youngest lieutenant in Grethax, entered on the regimental roll before he could walk. Six swords fly after him everywhere, because he couldn't decide which to leave at home.\nHe is paid on the first of the month and gives up lunch on the second. After each purchase he sends the general his word of honour in writing. The general keeps them in a binder.",
  'Какой меч у вас любимый?': 'Which sword is your favourite?',
  'Тише! Они же слышат. Все. Все любимые.': 'Not so loud! They can hear you. All of them. They all are.',
  'Задал ему тот же вопрос в семь лет. Он до сих пор думает над ходом. Я не тороплю.':
    "I asked him the same when he was seven. He is still considering his move. I don't rush him.",
  'Когда вы в последний раз ели?': 'When did you last eat?',
  'Сегодня нюхал лапшу. Очень сытная. А вы видели, какая у повара заточка?':
    "I smelled some noodles today. Very filling. And did you see the edge on that cook's knife?",
  'Просвечивает. Рецепт: суп. Ложку давать деревянную, стальную он начинает балансировать.':
    'I can see daylight through him. Prescription: soup. Use a wooden spoon, or he starts testing the balance.',
  Перекличка: 'Roll Call',
  '~Первый: казённый, с зазубриной. Старший по званию.\n~Ласточка и Тоже Ласточка: продавались парой.\n~Обед: куплен вместо.\n~Последний.\n~Самый Последний.\nОстальные сто четыре живут в комнате лейтенанта. Лейтенант живёт в коридоре.':
    "~First: standard issue, one notch. Senior officer present.\n~Swallow and Also Swallow: sold as a pair.\n~Lunch: bought instead of.\n~Last.\n~Very Last.\nThe other hundred and four live in the lieutenant's room. The lieutenant lives in the corridor.",
  '#Честное слово № 12\nГосподин генерал! Я правда шёл в столовую. Ваш конверт «На еду» я держал перед собой, надписью к лицу. Но в оружейном ряду пошёл дождь, и торговец занёс под крышу всё, кроме одного. Кривого, без ножен. Сказал: этот пусть мокнет, его всё равно не возьмут. Я только постоял над ним с плащом. Два часа. Потом он ко мне привык.\nЭто последний. Конверт возвращаю, он ещё хороший.':
    '#Word of Honour No. 12\nGeneral, sir! I really was on my way to the mess. I held your envelope out in front of me with "For food" facing in. But it came on to rain in Armourers\' Row, and the dealer took everything indoors except one. Crooked, no scabbard. That one can get wet, he said, nobody\'s going to want it. All I did was hold my cloak over it. For two hours. By then it was used to me.\nThis is the last one. I return the envelope, which is still good.',
  '#Честное слово № 58\nГосподин генерал! Вы уже слышали про дуэль. Капитан второй роты сказал, что подкидышу погоны дали из жалости. Я вызвал его на рассвете и пришёл вовремя. Но мне предложили выбрать оружие.\nК полудню я оставил девять. К вечеру капитан сел рядом и сказал, что у синего лучше гарда. Мы спорили до ночи, он плакал и просил прощения. Теперь у него тоже четыре меча, его жена к вам придёт. Синий последний.':
    '#Word of Honour No. 58\nGeneral, sir! You will have heard about the duel. The captain of Second Company said a foundling only gets his stripes out of pity. I called him out for dawn, and I was on time. But then I was offered the choice of weapons.\nBy noon I was down to nine. By evening the captain had sat down beside me and said the blue one had the better guard. We argued till dark, and he cried and begged my pardon. He now has four swords himself, and his wife will be coming to see you. The blue one is the last.',
  '#Честное слово № 90\nГосподин генерал, я был в архиве и видел свой лист. Я не знал, что в ту зиму корзин у казармы было три, а место в полку одно. Там ваша подпись: «Ручаюсь за этого». И нигде не сказано, почему за этого. Я ведь ничего ещё не умел, я лежал.\nЯ пошёл в лавку, чтобы не думать. Там висели три одинаковых. Вы понимаете, что я не мог взять один. Последние.':
    "#Word of Honour No. 90\nGeneral, I have been to the archive and seen my sheet. I didn't know there were three baskets outside the barracks that winter, and one place in the regiment. There is your signature: \"I vouch for this one.\" And nowhere does it say why this one. I couldn't do anything yet. I was just lying there.\nI went to the shop so as not to think. They had three hanging up, all alike. You'll understand that I couldn't take just one. These are the last.",
  '#На обороте, другим почерком\nЛейтенант. Вы не перевернули лист. Там ещё две мои подписи: одна корзина теперь печёт хлеб на ярмарке, другая водит ялик. Я не выбирал. Я простоял на крыльце до утра, не сумел и пошёл будить знакомых. В полк попали вы, потому что схватили меня за темляк и разжать вас не удалось.\nТак что это у нас семейное.\nПекарь ждёт вас к шести. Деньги я на сей раз отдал прямо ей.':
    "#On the back, in another hand\nLieutenant. You did not turn the sheet over. There are two more signatures of mine: one basket now bakes bread at the fair, the other flies a skiff. I did not choose. I stood on that doorstep until morning, found I couldn't, and went off to wake my friends. The regiment got you because you had hold of my sword knot and could not be prised open.\nSo it runs in the family.\nThe baker expects you at six. This time I have given the money straight to her.",
  'Лейтенант Бигар! А это со мной. И это. Не бойтесь, они просто здороваются.':
    "Lieutenant Bigar! And this one's with me. So's this. Don't be scared, they're only saying hello.",
  'Здравия желаю! Что за спиной? Ничего. Длинное? Это... багет.':
    "Good day to you! Behind my back? Nothing. The long thing? It's... a baguette.",
  'Проводите меня мимо оружейного ряда? Можно за руку. Можно силой.':
    "Would you walk me past Armourers' Row? By the hand is fine. So is by force.",
  'Вечером протираю всех по очереди. Заканчиваю как раз к подъёму.':
    'Every evening I polish them all in turn. I finish just in time for reveille.',
  'Табличка «Руками не трогать». А как он тогда узнает, что понравился?':
    'Signs that say "Do not touch". Then how is it to know somebody likes it?',
  'Когда в лавке гасят свет, они там остаются одни. Вы об этом не думали? Я всё время думаю.':
    "When the shop puts its lights out, they're left there all alone. Do you ever think about that? I do, all the time.",
  'Рельс! Такая сталь, такая длина, и никто не догадался заточить!':
    "The rail! All that steel, all that length, and nobody's thought to sharpen it!",
  'Не спрашивайте цену. Спросили — всё, вы уже знакомы.':
    "Never ask the price. Once you've asked, that's it, you've been introduced.",
  'Он за меня расписался. Я каждое утро проверяю, не стал ли за ночь этого достоин.':
    "He signed his name for me. Every morning I check whether I've come to deserve it overnight.",
  'О Клехогит': 'About Klehogyth',
  'Такой меч, и весь в трещинах! Я предлагал жалованье за год. Он спросил, ел ли я.':
    "A sword like that, and cracked all over! I offered a year's pay. He asked if I'd eaten.",
  'Мечи, по росту становись!': 'Swords, fall in by height!',
  'Ты пойдёшь. Нет, ты. Ладно, оба!': 'You go. No, you. Oh, all right, both!',
  'Не могу выбрать. Летите все!': "I can't choose. Everybody, fly!",
  'Я только посмотреть!': "I'm only looking!",
  'Клинок не задели?': 'Did that scratch the blade?',
  'Кто же их... протрёт...': "Who's going to... polish them...",
  'Это был голодный обморок, не считается!': "I only fainted from hunger, it doesn't count!",
  'Победа! Это надо отметить. Чем-нибудь обоюдоострым.': 'We won! That calls for a little something. Double-edged.',
})
