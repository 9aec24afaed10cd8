// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Человек из пруда; «держи его»': 'The Man from the Pond; "stop him"',
  'Гильдия Байтре, отряд без отпуска': 'The Baitre guild, the party that gets no leave',
  'Диван. Остался в другом мире': 'A sofa. It is still in another world',
  'Выиграл в лотерею билет «куда угодно», не успел ничего пожелать и всплыл в городском пруду Байтре, в спортивном костюме. С тех пор несколько раз спас город, всегда по дороге в постель.\nСила средняя, ум средний, удача такая, что работает без спроса: чужие вещи сами оказываются у него в карманах. Командует отрядом, потому что отвернулся, когда выбирали.':
    'He won a ticket to "anywhere you like" in a prize draw, had no time to like anywhere, and surfaced in the town pond of Baitre in a tracksuit. He has since saved the town several times, always on his way to bed.\nAverage strength, average wits, and luck so great that it works without asking: other people\'s things turn up in his pockets. He leads his party because he was looking the other way during the vote.',
  'Чего вы хотите от жизни?': 'What do you want out of life?',
  'Чтобы было одиннадцать утра, а я ещё не в курсе. Кстати, это ваши часы? Я не брал. Они сами.':
    "For it to be eleven in the morning and me not to know about it yet. Is this your watch, by the way? I didn't take it. It just came.",
  'Наш лучший сотрудник! Просил отпуск девять раз, и девять раз начиналось нашествие!':
    "Our very best man! He's asked for leave nine times, and nine times there's been an invasion!",
  'Почему вы не сменили отряд?': 'Why not find a better party?',
  'Да я каждый день собираюсь! Но одну надо донести, другую выкупить, третью вынуть из жабы. А там уже и ужин.':
    "I mean to, every day! But one needs carrying home, one needs bailing out and one needs pulling out of a toad. And then it's supper.",
  'Звали в три приличных отряда. Письма он у почтальона вытащил сам. Первая кража, которую я ему засчитала.':
    'Three respectable parties wrote to invite him. He lifted the letters off the postman himself. First theft I ever gave him marks for.',
  'Найдено в карманах за вторник': 'Found in His Pockets on Tuesday',
  '~Ложки, четыре.\n~Ключ от городских ворот.\n~Чья-то вставная челюсть, ещё жевала.\n~Карман. Чужой. С содержимым.':
    "~Spoons, four.\n~The key to the town gates.\n~Somebody's false teeth, still chewing.\n~A pocket. Not his. With contents.",
  '— Выворачивай. Это что?\n— Свисток.\n— Мой свисток. А это?\n— Слушайте, я час как из пруда. Я вообще за хлопьями шёл!\n— Это печать бургомистра. Это его же парик. А это что за бумажка?\n— Без понятия. Вон тот, в плаще, меня толкнул, оно и упало. Чисто случайно.\n— «План захвата Байтре. В полночь открыть южные...» В плаще, говоришь? Парень, да ты герой. Тебе теперь в гильдию надо.\n— А можно лучше в тюрьму? Там койка есть?':
    '"Turn them out. What\'s this?"\n"A whistle."\n"My whistle. And this?"\n"Look, I\'ve only been out of the pond an hour. I was going to the shop for cereal!"\n"That\'s the mayor\'s seal. That\'s the mayor\'s wig. And what\'s this bit of paper?"\n"No idea. That bloke in the cloak bumped into me and it fell in. Pure accident."\n"\'Plan for the capture of Baitre. At midnight, open the south...\' In a cloak, you say? Lad, you\'re a hero. It\'s the guild for you."\n"Couldn\'t I go to prison instead? Is there a bunk?"',
  '— Опять ты. Выворачивай. Долговая расписка Зибек.\n— Упала.\n— Ещё одна. Ещё. Двадцать три штуки! Из трактира, из бани, от ростовщика. Их завтра в суд несли.\n— Надо же.\n— Ростовщик живёт за рекой, на третьем этаже. Как твоя удача туда залезла?\n— По водостоку. Наверное.\n— У тебя штаны в ржавчине. И он говорит, что взамен на столе лежали деньги, ровно сколько надо. Твоя доля за дракона.\n— Вот! Меня ещё и обокрали! Ей только не говорите. Решит, что чудо.':
    '"You again. Turn them out. One IOU, signed Zibek."\n"It fell in."\n"And another. And another. Twenty-three of them! The inn, the baths, the moneylender. These were going to court tomorrow."\n"Fancy that."\n"The moneylender lives across the river, three floors up. How did your luck get in there?"\n"Up the drainpipe. I expect."\n"There\'s rust on your trousers. And he says there was money on the table in their place, right to the penny. Your share of the dragon."\n"There you go! I\'ve been robbed as well! Just don\'t tell her. She\'ll think it\'s a miracle."',
  '— Выворачивай. Что значит пусто?\n— Третий день так. Монетку кидаю, проигрываю. Зибек меня в «ножницы» обыграла, сама испугалась.\n— Это с того обвала? Когда твоих в пещере засыпало?\n— Ну. Там было двенадцать ходов, и воздуха на один. Я встал и говорю ей: слушай, я тебя никогда ни о чём не просил. Забирай всё, только ткни пальцем.\n— И ткнула?\n— Все три дома, орут. Хорошо так орут.\n— Ступай. Погоди... Где мой свисток?\n— Ой. Вернулась, зараза.':
    '"Turn them out. What do you mean, empty?"\n"Three days now. I toss a coin, I lose. Zibek beat me at scissors and gave herself a fright."\n"Since the cave-in? When your lot got buried?"\n"Yeah. Twelve tunnels, and air enough to try one. So I stood there and I said to it, look, I\'ve never asked you for anything. Take the lot, just point."\n"And did it?"\n"All three at home, yelling. It\'s a lovely yell."\n"On your way. Hang on... Where\'s my whistle?"\n"Oh. Look who\'s back."',
  '— Выворачивай, для порядка. Ложка. Ложка. Билет. «Куда угодно и обратно». Погоди, тут корешок целый.\n— Да? Не замечал.\n— Он у тебя в каждом протоколе. Три года. Это ж домой, парень. К дивану. Надорви, и всё.\n— Да я всё собираюсь. Утром неохота, днём заказ. Вечером эта бахнет, кто её понесёт?\n— Он весь в заплатках. Ты его что, выбрасывал?\n— Раз двести. Возвращается. Думает, мне повезёт, если уеду.\n— А ты?\n— А я думаю, мне уже. Чисто случайно.':
    '"Turn them out, for form\'s sake. Spoon. Spoon. Ticket. \'Anywhere you like, return.\' Hold on, the stub\'s not been torn."\n"No? Never noticed."\n"It\'s been on every one of your charge sheets for three years. That\'s home, lad. That\'s the sofa. One tear and you\'re there."\n"I keep meaning to. Mornings I can\'t be bothered, afternoons there\'s a job. Evenings that one goes bang, and who\'s going to carry her?"\n"It\'s all stains. Have you been throwing it away?"\n"Couple of hundred times. It comes back. Thinks I\'d be lucky to get out."\n"And what do you think?"\n"I think I\'ve had my luck. Pure accident."',
  'Пугригре. Давай сразу: если что пропало, оно у меня, и я не хотел.':
    "Pugrigre. Let's get this over with: if anything's missing, I've got it and I didn't mean to.",
  'Здорово, напарник. Держи, твоё. И это. А это, кажется, проводника.':
    "Hey, partner. Here, this is yours. And this. I think that's the conductor's.",
  'Если спросят, я в опасном походе. Поход вон там, под пледом.':
    "If anyone asks, I'm on a perilous quest. The quest's over there, under the blanket.",
  'Лежу. Люди думают, это просто, а ты попробуй, когда в доме трое героев.':
    "Lying down. People think it's easy. You try it with three heroes in the house.",
  'Слова «только ты можешь». Да кто угодно может! Просто остальные успели убежать!':
    'The words "only you can". Anybody can! The others just ran faster!',
  'Дома я неделями ни с кем не говорил, и никто не замечал. Тут просплю завтрак — ломают дверь. Бесит. Не передать как.':
    "Back home I'd go weeks without talking to anyone, and nobody noticed. Here I miss breakfast and they break the door down. Drives me mad. Can't tell you.",
  'Тут лежишь, а при этом считается, что едешь. Кто это придумал, дайте я его обниму.':
    'You lie there, and it counts as going somewhere. Who came up with this? I want to hug them.',
  'Никогда не делай хорошо с первого раза. Запомнят.': "Never get it right first time. They'll remember.",
  'Триста раз подряд показала ножницы. Триста! Я уже и бумагу пробовал, рука сама сжимается.':
    "Three hundred times running she's gone scissors. Three hundred! I've tried doing paper, but my hand closes by itself.",
  'Лёгкая, только шляпа в нос лезет. И всю дорогу спрашивает, сколько баллов.':
    'She\'s light enough, only the hat gets up my nose. And all the way home it\'s "what did I score?"',
  'А можно я из дома поучаствую?': 'Could I do this one from home?',
  'Ой, верёвка. Ой, затянулась.': "Oops, a rope. Oops, it's gone tight.",
  'Я ничего не делаю, оно само!': "I'm not doing anything, it just happens!",
  'Я не убегаю, я первый!': "I'm not running away, I'm leading!",
  'Почему я?! Вон же рыцарь стоит!': "Why me?! There's a knight right there!",
  'Наконец-то... лёг...': 'Lying down... at last...',
  'Ещё пять минуточек, а?': 'Five more minutes, eh?',
  'Победили. Чьи штаны?': 'We won. Whose trousers are these?',
})
