// The articles on aeons.
import { addEnDict } from '../../../core/english/record.ts'

// Runs on import and exports nothing. The keys are the Russian lines themselves, so they must
// match the source text character for character, down to the guillemets, dashes and «ё». When a
// Russian line is edited, its key has to change too, or the translation no longer belongs to it.
// Entries follow the reading order of the articles, but lookup by key doesn't depend on that. A
// line used twice needs one entry, since an object can't hold the same key twice. Values with an
// apostrophe stand in double quotes; where speech marks occur as well, the apostrophe is escaped.
addEnDict({
  'Об эонах': 'On Aeons',
  'Эон — тот, кто взялся за одно дело и не бросил. Совсем. Со временем от него остаётся только это дело, а позади ложится Путь.':
    'An Aeon is someone who took up one thing and never put it down. Ever. In time only the thing is left of them, and a Path lies behind.',
  'Идти по Пути может кто угодно. Разрешения не спрашивают: эон всё равно не обернётся.':
    'Anyone may walk a Path. Nobody asks leave: the Aeon would not turn round anyway.',
  'Путей девять. В лицо эонов никто не видел, так что всё дальнейшее записано со слов тех, кто шёл сзади.':
    "There are nine Paths. Nobody has seen an Aeon's face, so all that follows comes from those who were walking behind.",
  'Проходите, я подержу.': "Go on through, I've got it.",
  'Единственные известные слова Тайхайт': "Taihait's only known words",
  'Рассказывают, что была давка: один выход, горящий вокзал и дверь на тугой пружине. Кто-то вставил в дверь плечо.':
    'The story goes that there was a crush: one exit, a burning station and a door on a stiff spring. Somebody put a shoulder in the door.',
  'Прошла тысяча человек, потом сто тысяч. Вокзал догорел, город переименовали, а люди всё шли, потому что где-нибудь всегда давка. Плечо стёрлось. Он подставил другое.':
    'A thousand people went through, then a hundred thousand. The station burned out, the city changed its name, and still they came, because there is always a crush somewhere. The shoulder wore away. He offered the other.',
  'Идущие Путём Шихакс встают туда, где теснее, бьют с размаху и платят собой. Спросите такого, больно ли ему, и он попросит не задерживаться в проходе.':
    'Those on the Path of Shyhax stand where it is tightest, swing wide and pay with themselves. Ask one whether it hurts and you will be told not to block the doorway.',
  'Сначала нужно проснуться.': 'First you have to wake up.',
  'Полное жизнеописание, составленное последователями:': 'The complete Life, as compiled by followers:',
  '«Увидел. Попал».': '"Saw. Hit."',
  'Существует и сокращённое издание.': 'There is also an abridged edition.',
  'Посторонние добавляют, что Тошил выпустил всего одну стрелу и так боялся за неё, что полетел следом. Цель у них одна на двоих, и она пока ничего не подозревает.':
    'Outsiders add that Toshil loosed only one arrow, and was so anxious about it that he flew after. They have one target between them, and so far it suspects nothing.',
  'На Пути Сасил выбирают одного противника и не отвлекаются. Списков покупок таким людям лучше не давать: принесут первый пункт, зато мгновенно.':
    'On the Path of Sasil you pick one foe and are not distracted. Never give such people a shopping list: they bring the first item, though instantly.',
  'Выберитесь со склада станции.': "Get out of the station's stores.",
  'Как прекрасно я сегодня играл!': 'How wonderfully I played tonight!',
  'Любой, рядом с кем она стояла': 'Anyone she has stood beside',
  'Она была суфлёром. Сидела в будке, знала все роли и шептала так вовремя, что актёрам казалось, будто слова приходят сами.':
    'She was a prompter. She sat in her box, knew every part, and whispered so exactly on time that the actors thought the words were their own.',
  'Однажды подсказала пожарному за кулисами, что ответить невесте. Потом кому-то на улице. Когда будку открыли, там лежали очки и шаль, а шёпот шёл уже отовсюду.':
    'One night she gave the fireman in the wings his answer to his sweetheart. Then somebody in the street. When the box was opened it held spectacles and a shawl, and the whisper was coming from everywhere.',
  'На Пути Биве сами бьют редко. Здесь делают так, чтобы получилось у соседа. Если вы хоть раз нашли нужное слово сразу, а не на лестнице, вы знакомы.':
    'On the Path of Bive you seldom strike. You see to it that your neighbour succeeds. If you have ever found the right word at once, and not on the way home, the two of you have met.',
  'Дойдите до главного пульта.': 'Reach the Main Console.',
  'Никто не уходит, я сбился.': "Nobody leave, I've lost count.",
  'Приписывается Мерлад': 'Attributed to Merlad',
  'Задача. Учителю задали вопрос. Чтобы не повторять дважды, он решил узнать, кому ещё непонятно, и начал считать руки. За время счёта рождается больше непонимающих, чем он успевает сосчитать. Когда класс получит ответ?':
    'Problem. A teacher is asked a question. So as not to say it twice, he decides to find out who else is puzzled, and starts counting hands. Puzzled people are born faster than he can count them. When will the class get its answer?',
  'Решение. Идущие Путём Ниден полагают, что скоро и всем сразу. Пока же они упражняются в малом: пересчитывают противников и отвечают каждому одним ударом.':
    'Solution. Those on the Path of Nyden hold that it will be soon, and to everybody at once. Meanwhile they practise on a small scale: they count their foes and answer them all with one blow.',
  'Сам вопрос, к сожалению, не сохранился.': 'The question, unfortunately, has not survived.',
  'Познакомьтесь с хозяйкой станции.': "Meet the station's owner.",
  'От наборщика. Имя оставлено на старом дорожном языке. Мы пробовали набрать его своими буквами: лопнули три литеры, наборная доска и отношения с заказчиком.':
    "Printer's note. The name has been left in the old language of the road. We tried setting it in our own letters, and cracked three sorts, the galley and our relations with the customer.",
  'По существу известно мало. Эон Зебрат ничего не ломает. Он замечает трещину, которая уже была, и остаётся рядом. Ему интересно, куда она пойдёт.':
    'Little is known of the subject. The Aeon of Zebrath breaks nothing. It notices the crack that was already there, and stays. It is curious where the crack will go.',
  'Его последователи так же терпеливы. Ожог, яд, слабина в доспехе: всё это уже ваше, они только не мешают.':
    'Its followers are as patient. A burn, a poison, a weak joint in the armour: these are yours already, and they merely let them be.',
  'Просим не перегибать эту страницу.': 'Kindly do not fold this page.',
  'Доберитесь до платформы.': 'Get to the platform.',
  'Спи. Сюда не задует.': "Go to sleep. It won't blow in here.",
  'Слова, с которых начинают кладку': 'Said over the first stone of a wall',
  'Каменщик ночевал в поле с маленькой дочерью и пообещал ей, что ветра не будет. Ветер был. Тогда он встал и положил первый ряд.':
    'A mason was spending a night in the open with his small daughter, and promised her there would be no wind. There was wind. So he got up and laid the first course.',
  'Ветер зашёл слева, он пристроил слева. Дочь выросла, уехала, нянчила внуков в другом мире, и всю жизнь удивлялась, что ей нигде не дует.':
    'The wind came round to the left, so he built on the left. The daughter grew up, moved away, had grandchildren on another world, and wondered all her life why she never felt a draught.',
  'Поэтому на Пути Глайква щит и обещание называют одним словом. И то и другое дают заранее, а держат, когда уже тяжело.':
    'That is why the Path of Glaiqua has one word for a shield and a promise. Both are given beforehand, and held when it has got hard.',
  'О нём знают там, где есть стена.': 'Known wherever there is a wall.',
  'Все эоны идут впереди своего Пути. Боквай идёт позади.': 'Every Aeon walks at the head of its Path. Bokvai walks at the back.',
  'Он был замыкающим в каком-то большом переходе, и дело его было простое: подбирать отставших. Колонна давно пришла, расселилась и вымерла от старости. Он не пришёл до сих пор, потому что за каждым поворотом кто-нибудь сидит на обочине и говорит: «Идите, я догоню».':
    'He brought up the rear on some great march, and his job was simple: pick up the stragglers. The column arrived long ago, settled, and died of old age. He has not arrived yet, because round every bend somebody is sitting on the verge saying, "You go on, I\'ll catch up."',
  'Лекари Пути Гадратес этой фразе не верят. Услышав её, они молча снимают с вас мешок.':
    'Healers of the Path of Gadrates do not believe that sentence. When they hear it, they take your pack off you without a word.',
  'Попадите к врачу.': "End up at a doctor's.",
  'Ха. Ещё раз, но с чувством.': 'Ha. Again, but with feeling.',
  'Плолок, о сотворении мира': 'Plolok, on the creation of the world',
  'Вопрос: правда ли, что он ростом с табурет? Ответ: правда. Несколько богословов на нём сидели.':
    'Q: Is it true that he is the size of a stool? A: It is. Several theologians have sat on him.',
  'Вопрос: за какое дело он взялся? Ответ: однажды случилось что-то очень страшное, все замолчали, и кому-то надо было засмеяться первым.':
    'Q: What was the thing he took up? A: Once something very frightening happened, everybody went quiet, and someone had to laugh first.',
  'Вопрос: было смешно? Ответ: нет. Но после этого остальные смогли пошевелиться.':
    'Q: Was it funny? A: No. But after that the others could move.',
  'Вопрос: как ступить на Путь Глайклор? Ответ: осторожно, там намылено.':
    'Q: How does one set foot on the Path of Glaiklor? A: Carefully. It has been soaped.',
  'Вступите во что-нибудь несерьёзное.': 'Join something that is not serious.',
  'У неё был один хороший день, и она снесла его в погреб, чтобы не испортился.':
    'She had one good day, and took it down to the cellar so that it would keep.',
  'Потом соседи попросили место для своих. Теперь погреб тянется под всеми мирами, и на полках стоит всё: первый снег, чей-то голос из кухни, минута перед тем, как постучали. Глужа ходит между полками и подписывает крышки.':
    'Then the neighbours asked for room for theirs. Now the cellar runs under all the worlds, and everything is on its shelves: first snow, a voice from the kitchen, the minute before the knock. Gluzha walks between them, labelling the lids.',
  'Идущие Путём Вагрен умеют достать такую минуту и пустить в дело. Она выходит холодная, но живая: поёт, дерётся, заслоняет.':
    'Those on the Path of Vagren can fetch up such a minute and put it to work. It comes out cold but alive: it sings, it fights, it stands in the way.',
  'Свой день Глужа не открывала ни разу. Бережёт для особого случая.':
    'Gluzha has never opened her own day. She is saving it for a special occasion.',
  'Загляните в очень старый лёд.': 'Look into some very old ice.',
})
