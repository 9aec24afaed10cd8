// The English of scenes.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Keys must match the Russian lines exactly, marks included. In a key {|а} and {ёл|ла} hold the
// two gender endings: 'прожил{|а}' is прожил or прожила, 'пош{ёл|ла}' пошёл or пошла. English
// needs no such forms and drops them, but {name} stays on both sides, or the hero's name would be
// lost. Where Russian says 'нужен. Или нужна' aloud, the English plays on it too. The sums belong
// together across scenes: thirty told less three real leaves the twenty-seven of Quadyk and of the
// mirror, so none of these numbers can change alone.
addEnDict({
  'Клетка под чехлом рассказывает переулку историю {name}. Трое врагов в ней стали тридцатью.':
    "A covered cage is telling the alley {name}'s story. In it, three enemies have become thirty.",
  'Под чехлом светится фиолетовая щель. Перед клеткой на уценённых книгах сидит полпереулка.':
    'A violet slit glows under the cover. Before the cage, on the marked-down books, sits half the alley.',
  '...и вышли на перрон тридцать врагов. А навстречу им один герой с пылающей битой!':
    '...and thirty foes stepped out onto the platform. And facing them, a single hero with a flaming bat!',
  'Их было трое.': 'There were three.',
  'Трое! На третьем слушатель ещё зевает.': 'Three! At three, a listener is still yawning.',
  'Это моя история': "That's my story",
  'Бита не пылала': "The bat wasn't flaming",
  'Была твоя. Ты прожил{|а} её и пош{ёл|ла} дальше, а она сидит голодная. Я подкармливаю.':
    'It was yours. You lived it and walked on, and here it sat, hungry. I feed it.',
  'Вот именно! Она не пылала, а все видели дым. Загадка. Беру.':
    "Exactly! It wasn't flaming, and yet everyone saw smoke. A mystery. I'll take it.",
  'Не нравится, приведи свидетеля. Честного. С ними скучно, но поправки я принимаю только от них.':
    "If you don't like it, bring a witness. An honest one. They're dull company, but I take corrections from nobody else.",

  'А свидетель где? Без свидетеля ты просто ещё один герой, который был там лично.':
    "And the witness? Without one you're just another hero who happened to be there.",
  'Пока ты ходил{|а}, их стало тридцать один. Последний опоздал.':
    'While you were away they became thirty-one. The last one was late.',

  'Клетка в Книжном переулке говорит, что я победил{|а} тридцать врагов.':
    'A cage in Book Alley says that I defeated thirty enemies.',
  'Тридцать! Поздравляю! А сколько было?': 'Thirty! Congratulations! How many were there?',
  'Трое.': 'Three.',
  'Значит, двадцать семь врагов побеждены незаконно! Доброе дело: вернуть их на место!':
    'Then twenty-seven enemies were defeated unlawfully! A good deed: put them back where they belong!',
  'Просто расскажи, как было': 'Just tell it how it was',
  'Куда вернуть?': 'Where do they belong?',
  'В неправду! Им там, наверное, привычнее.': 'In the untruth! They probably feel more at home there.',
  'Записала: трое, бита, перрон. Всё? Для книги дел коротковато... Но правда есть правда. Бегу к клетке!':
    "Written down: three, bat, platform. That's all? A bit short for my book of deeds... But the truth is the truth. Off to the cage!",

  'Мастерское приукрашивание Флизирон: тридцать': "Flyziron's Masterly Embellishment: Thirty",
  'Квадик вносит поправки. С каждой история становится правдивее, а слушателей становится меньше.':
    'Quadyk makes corrections. With each one the story has more truth in it, and fewer listeners.',
  'Квадик уже стоит у клетки. Книга дел открыта, карандаш наготове, слушатели ждут.':
    'Quadyk is at the cage already. Her book of deeds is open, her pencil ready, and the listeners are waiting.',
  'И вышли на перрон тридцать врагов!': 'And thirty foes stepped out onto the platform!',
  'Поправка! Трое.': 'Correction! Three.',
  'И вышли на перрон трое. А навстречу герой с пылающей битой...':
    'And three stepped out onto the platform. And facing them, a hero with a flaming bat...',
  'Поправка! С обычной. И герой не кричал «Ни шагу назад». Герой спросил, где выход.':
    'Correction! With an ordinary one. And the hero did not shout "Not one step back". The hero asked for the exit.',
  'Встаёт один слушатель. За ним сразу четверо, потому что теперь не так неловко.':
    "One listener gets up. Then four at once, since now it isn't so awkward.",
  'И герой с обычной битой спросил, где выход. Ему показали.':
    'And the hero with the ordinary bat asked for the exit. It was pointed out.',
  'Остаётся старушка. Она спит.': 'One old lady is left. She is asleep.',
  'Всё правда, до последнего слова. Почему мне так грустно?': 'Every word of it is true. Why am I so sad?',
  'Верни тридцать': 'Bring back the thirty',
  'Может, хотя бы десять?': 'Ten, at least?',
  'Десять! Десять просят те, кому стыдно попросить тридцать.':
    'Ten! Ten is what people ask for when they are too shy to ask for thirty.',
  'Ладно. Тридцать.': 'All right. Thirty.',
  'А можно... можно тридцатый будет с котёнком? И котёнок спасён?':
    'Could... could the thirtieth have a kitten? And the kitten is saved?',
  'Можно! Но у меня правило. Враньё должно быть честным: кого прибавили, тех и победите.':
    'It could! But I have a rule. A lie must be honest: whoever you add, you defeat.',

  'Щель в чехле раздвигается. За ней перрон, и на перроне кто-то уже считает: двадцать восемь, двадцать девять...':
    'The slit in the cover opens. Behind it is the platform, and somebody on it is counting already: twenty-eight, twenty-nine...',
  'Это Гриплут. Я рассказываю, ты дерёшься. Собьёшься со счёта, значит, хорошо рассказываю.':
    "This is Griplut. I tell it, you fight it. If you lose count, I'm telling it well.",
  'Доброе дело засчитано! Номер... Флизирон, какой номер?': 'One good deed, counted! Number... Flyziron, what number is it?',
  'Тысяча первый.': 'One thousand and one.',

  'Садись ближе. Или бери биту. Лучше и то и другое.': 'Sit closer. Or take your bat. Best do both.',
  'А, это ты. То есть я. Ну, что дальше?': "Ah, it's you. That is, me. Well, what happens next?",
  'Войти в Гриплут': 'Enter Griplut',
  'Послушать историю': 'Hear a story',
  'Отойти от клетки': 'Step away from the cage',

  'Флизирон просит для клетки новый чехол, и непременно уродливый.':
    'Flyziron asks for a new cover for the cage, and it has to be an ugly one.',
  'Как раз ты мне и нужен. Или нужна. В щель плохо видно. Чехол протёрся, достань новый.':
    "The very man I need. Or woman. One can't see much through a slit. My cover has worn through, get me a new one.",
  'Только самый уродливый, какой есть на ярмарке.': 'But the ugliest one at the fair.',
  'Почему уродливый?': 'Why an ugly one?',
  'Насколько уродливый?': 'How ugly?',
  'Чтобы чайки извинялись.': 'So ugly that gulls apologise to it.',
  'Под красивый чехол заглядывают. А мне надо, чтобы слушали.': 'People peep under a pretty cover. I need them to listen.',

  'Мне нужна самая уродливая ткань.': 'I need your ugliest cloth.',
  'Вот она. Коричневая в горошек, горошек разного размера. Лежит здесь дольше ярмарки.':
    'Here. Brown with dots, no two dots the same size. It has lain here longer than the fair has.',
  'Сколько?': 'How much?',
  'Сколько скажете. Всё равно всё истлеет.': 'Whatever you say. It will all be dust one day.',
  'Она отдаёт рулон и не торгуется. Покупатель рядом медленно ставит чайник на место.':
    'She hands over the roll and does not haggle. Next to you a customer slowly puts a teapot back.',
  'Красивых тканей у меня сотня, а уродливая одна. Сам{|а} считай, какая дороже.':
    'I have a hundred pretty cloths and a single ugly one. Work out for yourself which costs more.',
  'Её же никто не берёт.': 'But nobody ever buys it.',
  'Потому и дорогая! Сойдёмся на середине: ткань даром, а за то, что я её больше не увижу, плачу я. Стоп. Кто это сказал?':
    "That's what makes it dear! Let's meet in the middle: the cloth is free, and I pay you for never having to see it again. Wait. Who said that?",
  'Хозяйки нет. Я тут за чайник, за прилавок и за себя.': "She's away. I'm standing in for the teapot, the counter and myself.",
  'Коричневая, в горошек? Берите скорее. Она мне снится. Горошек там ходит.':
    'The brown one with dots? Take it, quick. I dream about it. The dots walk about.',

  'История кончилась. Клетка молчит, и переулок молчит вместе с ней.':
    'The story is over. The cage is silent, and the alley is silent with it.',
  'Ну, сколько их было?': 'Well, how many were there?',
  Тридцать: 'Thirty',
  Пятьдесят: 'Fifty',
  'Я не считал{|а}': "I wasn't counting",
  'Тридцать! И ни один не обижен. Честная работа.': 'Thirty! And not one of them left out. Honest work.',
  'Пятьдесят! Слышу голос мастера. Осторожно, так и начинается.':
    'Fifty! I hear the voice of a master. Careful, this is how it starts.',
  'Лучшее, что мне говорили. Со вчерашнего дня.': "That's the nicest thing anyone has told me. Since yesterday.",
  'Теперь можно менять чехол. Подходи, пока я не начал следующую.':
    'Now you can change the cover. Come here, before I start the next one.',

  'Под чехлом: новый чехол': 'Under the Cover: A New One',
  'Старый чехол снят, новый ещё не надет. Между ними помещается один взгляд.':
    'The old cover is off, the new one is not on yet. Between the two there is room for one look.',
  'Старый чехол держится на одной петле. За ним что-то блестит.':
    'The old cover hangs by a single loop. Something glints behind it.',
  'Можешь посмотреть. Можешь не смотреть. Я расскажу и так и так.': 'You may look. You may not. I can tell it either way.',
  Заглянуть: 'Peep in',
  'Надеть новый не глядя': 'Put the new one on without looking',
  'Птицы в клетке нет. Там зеркало, и в нём {name} с рулоном в горошек.':
    'There is no bird in the cage. There is a mirror, and in it {name}, with a roll of dotted cloth.',
  'Рассказывал я неплохо. Слушали лучше.': 'I told it rather well. You listened better.',
  'Так кто же рассказывал?': 'Then who was telling it?',
  'А кто прибавил двадцать семь?': 'Well, who added the twenty-seven?',
  'Горошек ложится поверх старой ткани. Под пальцами на миг что-то гладкое и холодное.':
    'The dots settle over the old cloth. For a moment there is something smooth and cold under your fingers.',
  'Не посмотрел{|а}! Тридцать лет рассказываю, и первый раз не знаю, чем кончилось. Спасибо.':
    "You didn't look! Thirty years I've been telling stories, and for once I don't know how it ended. Thank you.",
  'Горошек на клетке синеет, по краям проступает золото. Теперь новый чехол не отличить от старого.':
    'The dots on the cage turn blue, and gold comes out along the edges. Now nobody could tell the new cover from the old one.',
  'Приукрасил. Не удержался.': "I embellished it. I couldn't help myself.",
})
