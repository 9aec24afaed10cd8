// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Мастер с пятого этажа; первая подпись в журнале': 'The repairman on five; the first signature in the book',
  'Стол находок универмага «Скупоглар»': "The lost-and-found desk at Skupoglar's",
  'Сайхи. До того одиннадцать городов': 'Saihy. Eleven other towns before that',
  'Чинит телевизоры в универмаге «Скупоглар». Однажды в полночь выключенный экран сообщил ему, что он кое-что потерял, и он пошёл и расписался. Так у стола находок появилась ночная смена.\nНикогда не приказывает, а предлагает варианты; нужный почему-то всегда выбирают. Двойников у него несколько, и он переключает их, как каналы.':
    'He mends television sets at the Skupoglar department store. One midnight an unplugged screen informed him that he had lost something, so he went and signed for it. That is how the lost-and-found desk got a night shift.\nHe never gives orders, only options, and somehow people always pick the right one. He has several doubles and changes them like channels.',
  'Вы здесь главный?': 'Are you in charge here?',
  'Вариант первый: да. Вариант второй: у меня просто ключ от чайника. Выбирайте, мне оба нравятся.':
    'Option one: yes. Option two: I just have the key to the kettle. You choose, I like both.',
  'Лидер продаж! Вынул меня из урны четырнадцать раз и ни разу не спросил, как я туда попал!':
    'Our market leader! Has pulled me out of the bin fourteen times and never once asked how I got there!',
  'Как починить телевизор?': 'How do you mend a television?',
  'Можно стукнуть. Можно снять крышку и посидеть рядом, пока сам не покажет, где греется. С людьми только второе.':
    "You can thump it. Or you can take the back off and sit with it until it shows you where it's running hot. With people, only the second.",
  'ОН СКАЗАЛ, ЧТО Я ДОБРЫЙ! ...Простите. За полгода до того, как я сам заметил.':
    'HE SAID I WAS KIND! ...Sorry. Six months before I noticed it myself.',
  'Из журнала находок': 'From the Lost-Property Book',
  '~Перчатка левая. Выдана.\n~Терпение, женское, почти новое. Выдано.\n~Детство, чьё-то, с санками. Лежит.\n~Дар речи. Владелец приходил, объяснить не смог.':
    "~Glove, left. Claimed.\n~Patience, lady's, hardly used. Claimed.\n~Childhood, somebody's, with sledge. Still here.\n~Power of speech. Owner called in, was unable to explain.",
  'Полночь, ты один в отделе. Шестьдесят выключенных экранов показывают твою фамилию и номер полки.\n~Вариант первый: пойти домой.\n~Вариант второй: пойти посмотреть.\nЯ выбрал первый. Дошёл до остановки, постоял и понял, что дома меня ждёт то же самое, только без экранов. Вернулся. На полке между зонтиками сидел я и орал: «Мне не всё равно! Мне ни разу не было всё равно!» Очень неприятный тип. Я спросил, где расписаться. Он замолчал и подвинулся.':
    'Midnight, and you\'re alone in the department. Sixty unplugged screens are showing your name and a shelf number.\n~Option one: go home.\n~Option two: go and look.\nI chose one. Got as far as the bus stop, stood there, and realised that home would be the same as this, only without the screens. I went back. On the shelf among the umbrellas sat me, yelling, "I do mind! I\'ve minded every single time!" A most unpleasant character. I asked where to sign. He stopped yelling and moved up to make room.',
  'Тебе девять, и ты опять новенький: родители строят мосты, а мосты кончаются. Класс смотрит.\n~Вариант первый: ты весёлый.\n~Вариант второй: ты загадочный.\n~Вариант третий: ты тот, кого им не хватает в команде.\nЯ перепробовал все, по одному на город, и каждого оставлял на вокзале. Поэтому на следующую ночь экраны снова показали мою фамилию. И на следующую. Они приезжали по очереди, с бирками разных станций. Я спросил, который настоящий. Они переглянулись: «Мы думали, ты кого-нибудь из нас хоть проводишь». Забрал всех.':
    "You're nine and you're the new boy again: your parents build bridges, and bridges get finished. The class is looking at you.\n~Option one: you're the funny one.\n~Option two: you're the mysterious one.\n~Option three: you're whoever the team is short of.\nI tried them all, one to a town, and left each at the station. Which is why the screens showed my name again the next night. And the next. They arrived in turn, with labels from different railways. I asked which was the real one. They looked at each other. \"We thought you might at least have waved.\" I took them all.",
  'У тебя на столе телевизор старика с Угольной улицы. Исправный. Он приносит его каждую пятницу и час рассказывает, как рябит. Сегодня у тебя очередь, и ты устал.\n~Вариант первый: снять крышку и слушать.\n~Вариант второй: сказать правду.\nЯ сказал: «Он работает, вам незачем ходить». Старик поблагодарил.\nВ полночь на полке появился его голос. Лежал месяц, за ним никто не шёл. Тогда я взял отвёртку, поехал на Угольную и, пока хозяин ставил чай, вынул одну лампу. Рябит ужасно. Чиню по пятницам.':
    "On your bench is a set belonging to an old man from Coal Street. There's nothing wrong with it. He brings it in every Friday and spends an hour telling you how it flickers. Today there's a queue, and you're tired.\n~Option one: take the back off and listen.\n~Option two: tell the truth.\nI said, \"It works. There's no need to keep coming.\" He thanked me.\nAt midnight his voice turned up on the shelf. It lay there a month and nobody came for it. So I took a screwdriver out to Coal Street, and while he was making the tea I removed one valve. It flickers terribly. I see to it on Fridays.",
  'Кто-то ведь их приносит. Подбирает на улицах, отряхивает, пишет бирки. Ты три года хочешь узнать кто, и вот ты сидишь под прилавком, и дверь скрипит. Видны мокрые боты. Кто-то сажает на полку чужую храбрость и говорит ей: «Не реви, за тобой придут. Тут теперь хорошие ребята».\n~Вариант первый: выглянуть.\nЯ искал второй минуты три. Потом вытянул руку и поставил на прилавок свой термос. Слышал, как пьют. Утром термос был вымыт, с биркой: «Не потеряно». Узнать я всё ещё хочу. Но можно и завтра.':
    'Somebody brings them in, after all. Picks them up in the street, dusts them off, writes the labels. For three years you\'ve wanted to know who, and here you are under the counter, and the door creaks. You can see wet galoshes. Someone lifts somebody\'s courage onto the shelf and tells it, "No crying, they\'ll come for you. There\'s a good lot here now."\n~Option one: look.\nI spent about three minutes hunting for option two. Then I reached up and put my flask on the counter. I heard it being drunk. In the morning it had been washed and labelled: "Not lost." I still want to know. But tomorrow would do.',
  'Пажаглин. Можем пожать руки, можем кивнуть. Есть ещё вариант с чаем, я бы взял его.':
    "Pazhaglyn. We can shake hands or we can nod. There's also an option with tea, which is the one I'd take.",
  'Как дела? Варианты: «нормально» и как на самом деле. Время у меня есть.':
    'How are you? The options are "fine" and how you are. I\'ve got time.',
  'Вариант первый: до завтра. Других не предлагаю.': "Option one: see you tomorrow. I'm not offering any others.",
  'Смотрю помехи. Если долго, начинаешь болеть за чёрные точки.':
    'Watching static. After a while you start rooting for the black dots.',
  'Когда говорят: «У меня не было выбора». Обычно был, просто за шкаф закатился.':
    'People saying "I had no choice." There usually was one. It had rolled behind the cupboard.',
  'Я даю выбирать другим, потому что сам выбрал только раз. Остаться. До сих пор отдыхаю.':
    "I let other people choose because I've only ever chosen once myself. To stay. I'm still resting.",
  'Окно с хорошей картинкой, и программа не повторяется. Я заглянул сзади: ни одной лампы.':
    'The window has a good picture and there are no repeats. I had a look round the back: not a single valve.',
  'Если оба варианта плохие, поешь. После еды их обычно три.':
    'If both options are bad, eat something. After a meal there are usually three.',
  'Он думает, что он помехи. А я по нему настраиваюсь.': "He thinks he's interference. He's what I tune by.",
  'О Беплар': 'About Beplar',
  'Зонтик мы нашли в первый же день. Она знает. Варианта «отдать» никто не предлагал.':
    'We found her umbrella on the first day. She knows. Nobody has proposed the option of handing it over.',
  'О Тутуврак': 'About Thutuvrak',
  'Можно разойтись. Нет? Тогда второй.': 'We could all walk away. No? Option two, then.',
  'Переключаю.': 'Changing channels.',
  'Вариант последний: всё сразу.': 'Final option: all of the above.',
  'Чуть левее... есть сигнал.': "Left a bit... there's the signal.",
  'Тоже вариант.': "That's one option.",
  'Конец... передач...': 'End of... transmission...',
  'Спасибо, что стукнули. Показываю.': "Thanks for the thump. Picture's back.",
  'Забираем своё и расписываемся.': 'Collect your belongings and sign here.',
})
