// The English of quests.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Мастер Ловос': 'Master Lovos',
  'Мастер Глахо': 'Master Glaho',
  'Сонный голос': 'A sleepy voice',
  Ученик: 'A pupil',
  'Гость на диване': 'A Guest on the Sofa',
  'На диване в салоне сидит гостья, сквозь которую видно обивку. Она просит ехать на Гретакс, пока не поздно.':
    "A guest is sitting on the parlour sofa, and the upholstery shows through her. She asks the train to go to Grethax before it's too late.",
  'Посмотреть, кто сидит на диване в салоне': 'See who is sitting on the parlour sofa',
  'Расспросить экипаж о Гретаксе': 'Ask the crew about Grethax',
  'Веклайт, который никогда не возражает, возразил и закрыл за собой дверь купе. Экипаж что-то знает. Или хотя бы догадывается.':
    'Veklaith, who never objects, has objected and closed his cabin door behind him. The crew knows something. Or has a good guess.',
  'Поговорить с Веклайт': 'Talk to Veklaith',
  'Дверь купе открыта ровно на ширину вежливости.': 'The cabin door stands open by exactly the width of good manners.',
  'Проголосовать в салоне': 'Cast your vote in the parlour',
  'Поезд едет туда, куда решило общее собрание. Голоса разделились поровну, и остался один.':
    'The train goes where the general meeting decides. The votes are even, and one is left.',
  'Попросить Лаблун подтянуть рельс': 'Ask Lablun to pull the rail closer',
  'Город плывёт, и рельс до него не достаёт на три метра неба. Лаблун говорит, что спина сегодня терпимая.':
    'The city is sailing, and the rail stops three metres of sky short of it. Lablun says his back is bearable today.',
  'Пройти к выходу': 'Walk to the exit',
  'За окном паруса. На некоторых сушат бельё.': 'There are sails outside the window. Some have washing on them.',
  'Груз прорастает': 'Sprouting Freight',
  'Ящики в гавани пускают побеги, один уже держит грузчика за ногу. Квадик спасает всех, кто попадётся, и ведёт счёт.':
    'Crates in the harbour are putting out shoots, and one has a docker by the leg. Quadyk is rescuing everyone in reach and keeping count.',
  'Осмотреть груз на причале': 'Inspect the freight on the quay',
  'Добраться по грузовым линиям до ворот ярмарки': 'Cross the cargo lanes to the gate of the fair',
  'Мостов в гавани нет: здесь ждут, пока подвинется контейнер. Пульты стоят по обе стороны.':
    'The harbour has no bridges: one waits for a container to move over. There is a console on either side.',
  'Найти ночлег на ярмарке': 'Find beds for the night at the fair',
  'Ворота открыты. Квадик знает, у кого есть кровати, и просит не торговаться первым.':
    'The gate is open. Quadyk knows who has beds, and begs you not to be the first to haggle.',
  'Ничья доска': "Nobody's Board",
  'Генерал Клехогит играет в камни третью сотню лет и приглашает гостей на один ход.':
    'General Klehogyth has been playing stones for over two hundred years and invites his guests to make one move.',
  'Спросить на ярмарке, как попасть к генералу': 'Ask at the fair how to see the general',
  'Поговорить с Клехогит в Ставке': 'Talk to Klehogyth at the Headquarters',
  'Ставка открыта для всех, кто умеет ждать. Чай уже налили.':
    'The Headquarters are open to anyone who can wait. The tea has been poured.',
  'Один вопрос машине': 'One Question for the Machine',
  'Флихуси дала себя поймать, чтобы задать Машине ответов один вопрос. Машина отвечает только тем, кто поедет.':
    'Flyhusi let herself be caught so as to ask the Answer Engine one question. It answers only those who will travel.',
  'Найти в Зале предсказаний Немок': 'Find Nemok in the Hall of Divination',
  'Включить три терминала Машины ответов': 'Switch on the three terminals of the Answer Engine',
  'Время, место и последствия. По отдельности они не разговаривают.':
    "Time, place and consequences. On their own they aren't on speaking terms.",
  'Задать вопрос': 'Ask the question',
  'Кольца сошлись. Вопрос можно задать один.': 'The rings have closed. There is room for one question.',
  'Архив без архивариуса': 'An Archive without an Archivist',
  'Дела о мачте Трокзел лежат в архиве. Архивариус Греглайр лежит на них.':
    'The files on the mast Trokzel lie in the archive. Greglair the archivist lies on them.',
  'Найти архивариуса в Нефритовом ряду': 'Find the archivist in the Jade Row',
  'Открыть двери хранилища': 'Open the doors of the stacks',
  'Нефритовые подложки помнят порядок. Греглайр помнит, что порядок был.':
    'The jade plates remember the order. Greglair remembers that there was one.',
  'Найти в каталоге дела о мачте': 'Find the files on the mast in the catalogue',
  'Двери открыты. Где-то здесь лежат три тысячи лет, подшитые по алфавиту.':
    'The doors are open. Somewhere in here lie three thousand years, filed alphabetically.',
  'Олень из мачты': 'The Deer from the Mast',
  'Кузница топит печи соком мачты. Мачта прислала за ним чёрного оленя.':
    'The forge heats its furnaces with the sap of the mast. The mast has sent a black deer to fetch it.',
  'Найти мастера у кузницы': 'Find the master at the forge',
  'Включить свет в Нижнем цехе': 'Turn on the light in the Lower Works',
  'Олень ушёл вниз, в темноту. Луч там тоже есть, но смотрит в стену.':
    'The deer has gone down into the dark. There is a beam down there too, but it points at a wall.',
  'Встретить оленя у кузницы': 'Meet the deer at the forge',
  'Снизу никто не вернулся, зато наверху стало тихо. Остальные звери разошлись.':
    'Nothing came back up, but it has gone quiet above. All the other beasts have left.',
  'Собака идёт по запаху': 'The Dog Follows Its Nose',
  'Солдаты Блокилос пускают корни на постах и просят не беспокоиться. Собака Товрик беспокоится.':
    'The soldiers of Blokilos are taking root at their posts and beg nobody to worry. Tovrik the dog worries.',
  'Осмотреть пост у Комиссии по алхимии': 'Examine the post at the Alchemy Commission',
  'Одолжить собаку у мастера Ловос': 'Borrow a dog from Master Lovos',
  'Из сада идёт туман, в котором люди встречают сами себя. Нужна собака.':
    'A fog comes out of the garden, and people in it meet themselves. What is needed is a dog.',
  'Закрыть заслонки в тумане': 'Close the dampers in the fog',
  'Туман варят три тигля. Товрик знает, где они: нажмите G, и он покажет след.':
    'Three crucibles are brewing the fog. Tovrik knows where they are: press G, and he will show a trail.',
  'Она не торгуется': "She Doesn't Haggle",
  'Мастер Глахо сварила эликсир от окончаний. Её последний урок идёт восемьдесят лет.':
    'Master Glaho has brewed an elixir against endings. Her last lesson has been going on for eighty years.',
  'Поговорить с Мастером Глахо': 'Talk to Master Glaho',
  'Остановить печь эликсира': 'Stop the elixir furnace',
  'Урок окончен. Печь об этом не знает. Тайпло предлагает купить её целиком.':
    'Class is over. Nobody has told the furnace. Taiplo offers to buy the whole thing.',
  'Ящик на складе': 'A Crate in the Store',
  'Настоящая Тайпло торговалась бы. Значит, она где-то ещё, и за место там берут посуточно.':
    'The real Taiplo would have haggled. So she must be somewhere else, and the place is charged by the day.',
  'Осмотреть ящик на складе в Кемоксе': 'Examine the crate in the store at Kemox',
  'Берег внутри': 'The Shore Inside',
  'В трюме корабля лежит море. Его закрыли, и с тех пор о нём не принято спрашивать.':
    "There is a sea in the ship's hold. It was closed, and since then it has been rude to ask about it.",
  'Спуститься с Аптечной террасы на берег': 'Go down to the shore from the Apothecary Terrace',
  'Снять обе печати': 'Break both seals',
  'Лампы зажигают по порядку, а порядок поют детям. Стихи выбиты на камне.':
    'The lamps are lit in order, and the order is sung to children. The words are carved in stone.',
  Садовница: 'The Gardener',
  'Теквенес поклялась посадить сад на берегу и ждёт берега три тысячи лет. Ждать она больше не хочет.':
    'Thequenes swore to plant a garden ashore and has waited three thousand years for a shore. She is done waiting.',
  'Идти по дну моря': 'Walk across the bed of the sea',
  'Войти под корни Трокзела': 'Go in under the roots of Trokzel',
  'Мачта пьёт из дна. Всё, что на ней построено, слегка покачивается.':
    'The mast is drinking from the sea bed. Everything built on it sways a little.',
  'Подойти к золотому сердцу': 'Walk up to the golden heart',
  'Она стоит у сердца мачты и поливает его из маленькой лейки.':
    'She is standing at the heart of the mast, watering it from a small can.',
  Пассажир: 'Passenger',
  'Корабль пришёл. Теперь надо придумать, что делают, когда пришли.':
    'The ship has arrived. Now somebody must work out what one does after arriving.',
  'Поговорить с Клехогит': 'Talk to Klehogyth',
  'Собрать подарки для родни на берегу': 'Collect the presents for relatives ashore',
  'Подарки несут пешком, через четыре квартала, и ни один нельзя поставить на землю.':
    'The presents are carried on foot through four districts, and not one may be put down.',
  'Вернуться в поезд': 'Return to the train',
  'Хидрескан просил зайти. Он держал в лапах журнал и был очень серьёзен.':
    'Hidreskan asked you to drop by. He was holding the register in his paws and looked very grave.',
  'Обед в папке': 'Lunch in a Folder',
  'Веклайт сходит с поезда. Без объявления, с папкой, в которой лежит обед.':
    'Veklaith is leaving the train. Unannounced, with a folder that holds his lunch.',
  'Выйти с Веклайт из поезда': 'Leave the train with Veklaith',
  'Найти на верфи того, кто летает': 'Find somebody at the shipyard who flies',
  'До обсерватории ходит ялик. Ходит он только на красный.': 'A skiff runs to the observatory. It only runs on red.',
  'Сорок отказов': 'Forty Refusals',
  'В журнале обсерватории записаны сорок берегов, и ни один не подошёл. Веклайт хочет видеть подписи.':
    "The observatory's log lists forty shores, and not one would do. Veklaith wants to see the signatures.",
  'Прочесть журнал берегов': 'Read the log of shores',
  'Проводить Веклайт к врачу': 'See Veklaith to the physician',
  'Жираган знает его с пелёнок. Шапку она видит впервые.':
    'Zhiragan has known him since he was in nappies. The hat is new to her.',
  'Чужое копьё': "Somebody Else's Spear",
  'У алтаря водного двора кто-то ждёт. Он пришёл за своим мечом, а меч пришёл с Веклайт.':
    'Somebody is waiting at the altar of the water court. He has come for his sword, and the sword has come with Veklaith.',
  'Подойти к алтарю водного двора': 'Walk up to the altar of the water court',
  'Остановить поединок': 'Stop the duel',
  'Скажеги не спорит, он бьёт. Лейтенант Бигар уже записывает, чем.':
    "Skazhegy doesn't argue, he strikes. Lieutenant Bigar is already writing down what with.",
  'Как записано': 'As Recorded',
  'Море откроется тому, кто его закрыл. В документах он значится под другим именем.':
    'The sea will open to whoever closed it. The records have him under another name.',
  'Поговорить с Веклайт на берегу': 'Talk to Veklaith on the shore',
  'Открыть море': 'Open the sea',
  'Имя он уже сказал. Осталось сказать его морю.': 'He has said his name. Now he has to say it to the sea.',
  'Выходной раз в год': 'One Day Off a Year',
  'Водный двор приготовил трон, Скажеги спросил о мече. Веклайт попросил время подумать и листок в клетку.':
    'The water court has a throne ready, and Skazhegy has asked about the sword. Veklaith has asked for time to think and a sheet of squared paper.',
  'Встретиться со Скажеги у алтаря': 'Meet Skazhegy at the altar',
  'Услышать ответ Веклайт водному двору': "Hear Veklaith's answer to the water court",
  'Листок исписан с двух сторон. На одной стоит слово «трон», и оно зачёркнуто.':
    'The sheet is covered on both sides. On one of them is the word "throne", crossed out.',
  // Chapters.
  'Акт II: Гретакс Рупагар': 'Act II: Grethax Rupagar',
  'Город под парусом': 'A City Under Sail',
  'Комиссии не спят': 'The Commissions Never Sleep',
  Берег: 'The Shore',
  'Поручения на борту': 'Errands Aboard',
})
