// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Господин с усами; господин без усов; «держи его»': 'The gentleman with the moustache; the gentleman without; "stop that man"',
  'Мабреска, частным образом': 'Mabreska, in a private capacity',
  'Мабреска. Точный адрес: двести кредитов': 'Mabreska. Exact address: two hundred credits',
  'Торгует слухами, сапогами и объявлениями о собственном розыске, с автографом дороже. Издаёт газету, в которой правда начинается со второй страницы, а вторая страница продаётся отдельно.\nУверяет, что в жизни ничего не сделал даром, и готов доплатить тому, кто это подтвердит. Больше всего на свете боится остаться должен.':
    'He deals in rumours, boots and his own wanted posters, signed copies extra. He publishes a newspaper in which the truth begins on page two, and page two is sold separately.\nHe swears he has never done a thing for nothing in his life, and will pay anyone who backs him up. His greatest fear is to owe somebody.',
  'Это ваши настоящие волосы?': 'Is that your own hair?',
  'Разумеется, друг мой, у меня и чек есть.': 'Certainly, my friend. I have the receipt.',
  'За ответ взял пять кредитов. За вопрос почему-то тоже.':
    'Charged five credits for the answer. And, somehow, for the question.',
  'Зачем вам каждый вечер сорок порций каши?': 'What do you want with forty helpings of porridge every night?',
  'Играю на повышение. Каша, друг мой, недооценена. А что с маслом и тёплая, так это условия хранения.':
    "I'm holding for a rise. Porridge, my friend, is undervalued. As for its being warm and buttered, those are the storage conditions.",
  'Знаю куда. Не скажу. Он мне за это не платил.': "I know where it goes. Not telling. And he didn't pay me for that.",
  Прейскурант: 'Price List',
  '~Правда: 10.\n~Вся правда: 90.\n~Ничего, кроме правды: временно нет в продаже.\n~Рукопожатие: 2. Возврат руки: 15.':
    '~The truth: 10.\n~The whole truth: 90.\n~Nothing but the truth: out of stock.\n~Handshake: 2. Return of hand: 15.',
  '#Слух бесплатный, для затравки\nГоворят, друг мой, что за некоего господина назначили награду в сто кредитов. Господин оскорбился. Он скупил все объявления, пририсовал нолик и расклеил заново. Весь город кинулся ловить, а для ловли нужны сапоги, фонари и свежие сведения. Угадайте, у кого их брали. Когда спрос упал, он надел усы, привёл себя в участок за шиворот и получил награду. Как он оттуда вышел? Ах, друг мой. Это уже вторая половина.':
    '#A Free Rumour, to Whet the Appetite\nThey say, my friend, that a reward of a hundred credits was once put on a certain gentleman. The gentleman was insulted. He bought up the posters, added a nought and pasted them back. The whole town joined the hunt, and a hunt needs boots, lanterns and the latest information. Guess who supplied them. When demand fell off he put on a moustache, marched himself into the guardhouse by the collar and collected the reward. How did he get out again? Ah, my friend. That is the second half.',
  '#Слух за сорок кредитов\nГоворят, тот же господин однажды прогорел. Продал вдове с Трамвайной известие, что её сын на дальнем посту жив и здоров. Товар был, между нами, непроверенный. А она возьми и поставь тесто. Что делать? Репутация! Пришлось идти за стену, четверо суток, откапывать этот пост и тащить болвана на себе, чтобы сведения соответствовали. Отморозил два пальца, утопил сани. Выручка: три кредита и пирожок. С тех пор он торгует только дурными новостями, они дешевле в обслуживании.':
    '#A Forty-Credit Rumour\nThey say the same gentleman once made a loss. He sold a widow in Tram Street the news that her son at the far outpost was alive and well. The goods, between ourselves, were unverified. And off she went and started baking. What could he do? Reputation! He had to go four days beyond the wall, dig that outpost out and carry the blockhead home on his back, so that the information should be as described. Two fingers frostbitten, one sledge sunk. Takings: three credits and a bun. He has stuck to bad news ever since. The upkeep is lower.',
  '#Слух за триста, шёпотом\nГоворят, жил под прилавком мальчишка, и как-то в мороз незнакомая тётка сунула ему миску каши. Он спросил, сколько с него. Она сказала: «Да нисколько», — и ушла. Вы понимаете, какое зверство? Ни цены, ни срока, ни адреса! Он искал её двадцать лет, чтобы рассчитаться. Нашёл на кладбище; принимать платёж она отказалась. А проценты-то идут. По его подсчётам, набежало сорок мисок в день. Куда он их сдаёт, не знаю. Клевета, скорее всего.':
    '#A Three-Hundred-Credit Rumour, Whispered\nThey say there was a boy who lived under a market stall, and one bitter day some woman pushed a bowl of porridge at him. He asked what he owed. She said, "Oh, nothing," and walked off. You see the brutality of it? No price, no term, no address! He spent twenty years looking for her, to settle up. He found her in the cemetery, where she declined payment. And the interest keeps running. By his reckoning it now stands at forty bowls a day. Where he pays them in, I couldn\'t say. Slander, most likely.',
  '#Слух не продаётся\nГоворят, прошлой зимой он слёг у себя в подвале, и касса пуста, и впервые вечером никуда не пошёл. Лежит, слушает, как растёт долг. Вдруг скребутся. На ступеньке миска, в ней каша, сорок ложек, от каждого по одной. Остывшая, с ниткой от варежки. И записка печатными буквами: «С ВАС НИСКОЛЬКО». Опять! Опять, друг мой! Теперь ему вовек не расплатиться. Он ел и рыдал от убытков. Уберите кошелёк. Я сказал, уберите.':
    "#A Rumour Not for Sale\nThey say that last winter he fell ill in his cellar, with the till empty, and for the first time he went nowhere in the evening. He lay listening to the debt grow. Then, a scratching at the door. On the step, a bowl, and in it porridge, forty spoonfuls, one from each. Stone cold, with a thread of mitten in it. And a note in capitals: YOU OWE NOTHING. Again! Again, my friend! Now he'll never be clear as long as he lives. He ate it sobbing at the loss. Put your purse away. I said put it away.",
  'Квеблик, друг мой! Знакомство бесплатно. Раззнакомиться будет дороже.':
    'Queblik, my friend! Making my acquaintance is free. Unmaking it comes dearer.',
  'Друг мой! Прекрасно выглядишь. С тебя пять кредитов, за десять скажу искренне.':
    "My friend! You look splendid. That's five credits. For ten I'll mean it.",
  'Ты меня не {видел|видела}. Первые три раза по старой цене.': "You haven't seen me. The first three times are at the old rate.",
  'Собираю свои портреты из розыска. В раннем периоде мне очень удавался нос.':
    'I collect my wanted posters. The nose is particularly fine in my early period.',
  'Мне сегодня придержали дверь. Просто так! Полдня бегал за человеком, чтобы придержать в ответ.':
    'Somebody held a door for me today. For nothing! I followed the man half the day to hold one back.',
  'Под накладными усами у меня растут свои. Сбриваю: настоящие не внушают доверия.':
    "I grow a real moustache under the false one. I shave it off. The real one doesn't inspire confidence.",
  'Возит людей даром и до сих пор на ходу. Тут какая-то афера, друг мой, и я хочу в долю.':
    "Carries people free and is still running. There's a racket here, my friend, and I want in.",
  'Никогда не покупай первый совет. Вот этот, например, был с браком.':
    "Never buy the first piece of advice you're offered. That one, for instance, was faulty.",
  'Мой лучший подписчик и единственный преследователь. Когда она в отпуске, я бегаю сам, чтобы не терять форму.':
    "My best subscriber and my only pursuer. When she's on leave I run anyway, to keep in trim.",
  'О Драхубрем': 'About Drahubrem',
  'Эта особа выменяла у меня фонарь на дохлого жука. До сих пор не пойму как. Какой талант пропадает!':
    "That young person got a lantern out of me for a dead beetle. I still can't see how. Such talent going to waste!",
  'О Тодрем': 'About Todrem',
  'Господа, может, договоримся? Нет? Тогда по тарифу.': "Gentlemen, can't we come to terms? No? List price, then.",
  'Первый порез в подарок!': "First cut's on the house!",
  'Распродажа! Всё должно уйти!': 'Clearance sale! Everything must go!',
  'Пыль в глаза, недорого.': 'Dust in your eyes, very reasonable.',
  'Помял — купил!': 'You bend it, you buy it!',
  'Закрыто... на учёт...': 'Closed... for stocktaking...',
  'Слухи о моей кончине: по два кредита!': 'Reports of my death, two credits each!',
  'Чек выслать или так запомните?': 'Shall I send a receipt, or will you remember?',
})
