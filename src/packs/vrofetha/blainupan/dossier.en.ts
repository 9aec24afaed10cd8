// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Та, в наушниках': 'The one in the headphones',
  'Комната над гаражом. Хорошая акустика': 'The room over the garage. Good acoustics',
  'Клинок агентства «Врофета». За день произносит слов двадцать, зато слышит, как в соседнем квартале открывается каверна и как у собеседника меняется пульс.\nШестой год собирает кассету для ходьбы. Фильм «Пульс» смотрела тридцать один раз и каждый раз перед концом заранее достаёт платок.':
    'The blade of the Vrofetha agency. She gets through some twenty words a day, but can hear a cavern opening a block away, or a change in your heartbeat.\nShe has spent six years on a mixtape for walking. She has seen the film Pulse thirty-one times, and always has her handkerchief out well before the end.',
  'Что вы сейчас слушаете?': 'What are you listening to?',
  'Вас. Левый ботинок жмёт. Не завтракали. Неплохая вещь.': 'You. Left shoe pinches. No breakfast. Not a bad piece.',
  'Сыграла ей соло! Она сказала: «Третья струна устала». И ТА ЛОПНУЛА!':
    'Played her my solo! She said, "Third string\'s tired." AND IT SNAPPED!',
  'Чем кончается «Пульс»?': 'How does Pulse end?',
  'Он стучит по батарее. А ей уже... Извините. Пауза.': "He knocks on the radiator. And she's already... Sorry. Pause.",
  'Там все живы! Она просто переехала этажом ниже! Но я тоже реву.':
    "Nobody dies! She's only moved one floor down! I bawl too, mind.",
  'Не вошло в сборник': "Didn't Make the Tape",
  '~Снег. Слишком личное.\n~Холодильник в три ночи. Под него не ходят, под него стоят.\n~Гамагын считает деньги. Короткий.\n~Море. Не слышала. Оставила место.':
    "~Snow. Too personal.\n~Fridge, 3 a.m. Not for walking. For standing.\n~Gamagyn counts our money. Too short.\n~The sea. Haven't heard it. Left a gap.",
  '#Трек первый. 0:40\nРодилась — было громко.\nЛампы. Трубы. Чужие желудки. Кто кого разлюбил, через три стены.\nЖила в шкафу, в шапке.\nДед был глухой. Работал на прессе. Ничего про меня не понимал.\nОднажды принёс с завода свои наушники. Надел на меня. Провод отрезан.\nИ стало слышно только одно. Тук. Тук.\nСпросила: это кто?\nПрочёл по губам. Сказал: это ты.\nВышла из шкафа. Под это и хожу.':
    "#Track One. 0:40\nBorn. It was loud.\nLamps. Pipes. Other people's stomachs. Who'd stopped loving whom, three walls off.\nLived in the wardrobe, in a hat.\nGrandad was deaf. Worked a steel press. Understood nothing about me.\nOne day brought his ear defenders home. Put them on me. No wire.\nAnd there was only one thing left. Thud. Thud.\nI said, who's that?\nHe read my lips. Said, that's you.\nLeft the wardrobe. Been walking to it since.",
  '#Трек второй. 1:12, быстрый\nКаверна в метро. Темно совсем.\nТварь без звука. Ни шагов, ни дыхания. Первый раз такое.\nСтою. Слепая.\nТибот где-то сзади, ранен. Говорю: пой.\nОн: что?\nЧто всегда.\nЗапел. Ужасно. На весь тоннель, от всех стен.\nИ в одном месте эха нет. Дырка в песне, два метра ростом.\nРаз. Два. Три.\nОн потом спросил, понравилось ли. Сказала правду: очень.':
    "#Track Two. 1:12, Fast\nCavern in the metro. Full dark.\nA thing with no sound. No steps, no breath. First time ever.\nI stand there. Blind.\nTiboth somewhere behind, hurt. I say, sing.\nHe says, sing what?\nThe usual.\nHe sings. Awful. Whole tunnel, off every wall.\nAnd one place has no echo. A hole in the song, seven feet tall.\nOne. Two. Three.\nLater he asked if I'd liked it. Told the truth. Very much.",
  '#Трек седьмой. 6 часов\nНоябрь. Под окном машина. В машине кто-то живёт.\nДнём смеётся, всем называет цены.\nНочью стучит зубами. Ровно, шестнадцатыми.\nТри ночи слушала.\nПозвать нельзя: гордая. Слышно по каблукам.\nКупила диван. Спустилась. Сказала: скрипит, надо разлежать. Ищу специалиста.\nОна сказала: тридцать в час.\nСошлись на нуле.\nНа записи шесть часов ничего. Зубы не стучат.\nЛюбимый.':
    "#Track Seven. 6 Hours\nNovember. A car under my window. Someone living in it.\nDaytime she laughs, quotes everyone prices.\nNights her teeth chatter. Steady. Semiquavers.\nListened three nights.\nCan't ask her in. Proud. You can hear it in the heels.\nBought a sofa. Went down. Said, it creaks, needs breaking in. Looking for a professional.\nShe said, thirty an hour.\nSettled on nought.\nThe recording is six hours of nothing. No teeth.\nMy favourite.",
  '#Трек последний. Не записан\nКассета сорок пять минут. До деда идти сорок восемь.\nХожу по воскресеньям. Там тихо, даже для меня. Трава.\nТри минуты не хватает. От ворот.\nПробовала всё. Скрипку. Дождь. Не то.\nВ это воскресенье щёлкнуло, иду без ничего. Слышу: сзади, далеко, крадутся.\nКаблуки и кеды. Шипят друг на друга. Несут цветы, цветы краденые.\nОказывается, каждый раз. А у меня играло.\nНе обернулась. Сбавила шаг, чтобы попали в ногу.\nТри минуты ровно.':
    "#Last Track. Not Recorded\nTape's forty-five minutes. Walk to Grandad is forty-eight.\nI go Sundays. Quiet there, even for me. Grass.\nThree minutes short. From the gates.\nTried everything. Violin. Rain. Wrong.\nThis Sunday it clicked off and I walked with nothing. And heard, way back, creeping.\nHeels and sneakers. Shushing each other. Carrying flowers. Stolen.\nEvery week, turns out. I'd had something playing.\nDidn't turn round. Slowed, so they'd fall in step.\nThree minutes exactly.",
  'Блайнупан. У тебя в груди два ритма. Второй кого-то зовёт.':
    "Blainupan. Two beats in your chest. The second's calling someone.",
  'Слышала тебя с лестницы. Хорошее вступление.': 'Heard you from the stairs. Good intro.',
  'Иди. Дослушаю до угла.': "Go. I'll listen as far as the corner.",
  'Перематываю. Карандашом. Успокаивает.': 'Rewinding. With a pencil. Calming.',
  'Говорят «всё нормально». А сердце другое. Два трека сразу.':
    'People say "I\'m fine". Heart says different. Two tracks at once.',
  'Держи левый наушник. Там бас. Я его никому.': "Take the left ear. That's the bass. I never give anyone the bass.",
  'Ту-дум. Ту-дум. Сто двенадцать в минуту. Кто автор?': 'Da-dum. Da-dum. Hundred and twelve a minute. Who wrote it?',
  'Не знаешь, куда идти, — сначала темп. Куда, потом.': "Don't know where to go, pick a tempo. Where comes later.",
  'Во сне раздаёт всё бесплатно. Не говори ей.': "In her sleep she gives everything away. Don't tell her.",
  'Посидели час. Молча. Немного болтлив.': 'Sat an hour together. Not a word. Bit chatty.',
  'Сторона А.': 'Side A.',
  'Темп выше.': 'Up-tempo.',
  'Припев. Громко.': 'Chorus. Loud.',
  'Раз. Раз. Слышу всех.': 'Check. Check. Got them all.',
  'Мимо нот.': 'Off key.',
  'Плёнку... зажевало...': "Tape's... chewed...",
  'Сторона Б.': 'Side B.',
  'Тишина. Хорошая.': 'Silence. Good one.',
})
