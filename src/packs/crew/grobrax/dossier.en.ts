// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Гробракс, то есть носильщик; в книгах поезда «багаж, одно место»':
    'Grobrax, which means the porter; in the train\'s books "luggage, one piece"',
  'Ящик на станции «Кайскин»': 'A crate on Kaiskyn Station',
  'Носильщик поезда. {Найден|Найдена} на складе среди вещей без адреса: ни прошлого, ни билета, на запястье бирка «Верх. Не кантовать». В груди живёт Бамос и норовит всё доделать.\nГоворит мало, понимает буквально. Заглядывает в каждую урну, потому что там лежит всё, у чего нет хозяина, и кто-то должен проверить.':
    'The train\'s porter. Found in a warehouse among things with no address: no past, no ticket, and a tag on the wrist that says "This side up". Bamos lives in {his|her} chest and itches to finish everything.\nSays little and takes things literally. Looks into every bin, because that is where things without an owner are, and somebody has to check.',
  'Ваше первое воспоминание?': 'What is your earliest memory?',
  'Потолок. Хороший. Я потом {заходил|заходила}, он всё ещё там.': "A ceiling. A good one. I went back later. It's still there.",
  'Вообще-то на фоне потолка была я! Прошу исправить.': 'Excuse me, I was in front of that ceiling! Please correct this.',
  'Тяжело носить в себе Бамос?': 'Is Bamos heavy to carry?',
  'Нет. Тяжело пианино.': 'No. A piano is heavy.',
  'По ночам коллега ходит по коридору и укачивает собственную грудную клетку. Я ничего не видел.':
    'At night our colleague walks the corridor, rocking {his|her} own ribcage to sleep. I have seen nothing.',
  'Содержимое карманов': 'Contents of Pockets',
  '~Ключ. Замок ищу.\n~Варежка, левая. Жду правую.\n~Билет, использованный не мной.\n~Печенье. Не находка. Дали.':
    '~A key. Looking for the lock.\n~A mitten, left. Waiting for the right.\n~A ticket, used, not by me.\n~A biscuit. Not found. Given.',
  '#Находка первая. Бита\nДеревянная, ничья. В первую ночь я {повесил|повесила} в вагоне объявление: «Найдена бита. Хозяин, отзовитесь». Никто не отозвался. Тогда я {повесил|повесила} второе, про себя. Тот же текст, одно слово другое. Утром первое висело. Второе кто-то снял. Я {спросил|спросила} у Хидрескан, куда оно делось. Он сказал, что объявления снимают, когда вещь забрали. Я {спросил|спросила} кто. Он сказал, что завтрак стынет.':
    '#First Find. A Bat\nWooden, nobody\'s. On the first night I put up a notice in the car: "Found, one bat. Owner please come forward." Nobody came forward. Then I put up a second, about me. Same text, one word different. In the morning the first was still there. Somebody had taken the second down. I asked Hidreskan where it had gone. He said notices come down when the item has been claimed. I asked who by. He said breakfast was getting cold.',
  '#Находка девятая. Головоломка\nТысяча кусочков, собрано триста. Дашас сидела над ней с зимы. Я {проходил|проходила} мимо и {задел|задела} стол. Получился маяк. Дашас сказала: «Ой, спасибо», — и весь вечер не знала, куда деть руки. Ночью я {разобрал|разобрала} семьсот кусочков обратно. Щипцами для сахара, иначе они собирались. Один {спрятал|спрятала} под диван. Она ищет его второй месяц и очень ругается. Счастливая.':
    '#Ninth Find. A Jigsaw\nA thousand pieces, three hundred placed. Dashas had been at it since winter. I walked past and brushed the table. It was a lighthouse. Dashas said, "Oh, thanks," and didn\'t know what to do with her hands all evening. That night I took seven hundred pieces out again. With the sugar tongs, or they went back in. I hid one under the sofa. She has been looking for it for two months, and the language is terrible. She\'s happy.',
  '#Находка двадцать вторая. Груша\nЛежала на тележке. Квайник спросила, люблю ли я груши. Я {пошёл|пошла} смотреть в чертежах. Там есть грузоподъёмность и угол поворота шеи. Про груши нет. Я {написал|написала} Кайскин. Она ответила: «Даю три слова. Не закладывала. Пробуйте». Я {попробовал|попробовала}. Гадость. Как мокрый песок. Я {съел|съела} ещё две, для верности, и весь день всем {сообщал|сообщала}: я не люблю груши. Это я {сам|сама}.':
    '#Twenty-Second Find. A Pear\nIt was on the trolley. Quainyk asked whether I liked pears. I went to look it up in my blueprints. They give load capacity and how far the neck turns. Nothing on pears. I wrote to Kaiskyn. She answered: "Three words. Unspecified. Try one." I tried one. Horrible. Like wet sand. I ate two more to be sure, and spent the day informing everybody: I don\'t like pears. Nobody put that in. That\'s mine.',
  '#Находка тридцать восьмая. Голос\nСлышно около четырёх утра, изнутри. Одно слово: «Приезжайте». Не мне, а вообще. Так зовут, когда уже не ждут ответа. Лаблун советовал считать шпалы. Я {досчитал|досчитала} до девяти тысяч. Потом {вышел|вышла} в тамбур, {открыл|открыла} форточку и {расстегнул|расстегнула} куртку, чтобы ему было слышно колёса. {Сказал|Сказала}: «Едем». Стало тихо. Потом оно спросило второе слово: «Правда?» Теперь мы каждую ночь ходим проверять.':
    '#Thirty-Eighth Find. A Voice\nHeard at about four in the morning, from inside. One word: "Come." Not to me, just in general. It\'s how you call when you\'ve stopped expecting an answer. Lablun advised counting sleepers. I got to nine thousand. Then I went to the end of the car, opened the window and undid my jacket so it could hear the wheels. I said, "We\'re on our way." It went quiet. Then it tried a second word: "Really?" Now we go and check every night.',
  '#Находка без номера. Лист календаря\nПодобран в Мабреске, в урне у форта. Пустой с обеих сторон. Я {пошёл|пошла} к Габеску и {сказал|сказала}, что всё началось с моего рукава. Она не стала спорить. Спросила, {стал бы|стала бы} я трогать календарь, если бы {знал|знала}. Я {думал|думала} до вечера. Ответ был: да, но сначала {спросил|спросила} бы. Габеску кивнула и написала на листе число. Сегодняшнее. Сказала: носите. Это тяжелее пианино. Ношу.':
    "#Unnumbered Find. A Calendar Leaf\nPicked out of a bin by the fort in Mabreska. Blank on both sides. I went to Gabesku and said it had all started with my sleeve. She didn't argue. She asked whether I would have touched the calendar if I had known. I thought until evening. The answer was: yes, but I would have asked first. Gabesku nodded and wrote a date on the leaf. That day's. She said: carry it. It is heavier than a piano. I carry it.",
  '#Находка последняя. Кружок\nКартонный, с горошину. Выпал из моего билета, когда Хидрескан щёлкнул компостером. Все смотрели на билет, а кружок укатился под диван. Я {нашёл|нашла} его к полуночи, рядом с кусочком головоломки. Хидрескан застал меня на полу и сказал, что пассажирам не положено подбирать мусор. И что бирку теперь можно срезать. Я {сказал|сказала}, что оставлю: там полезное написано. А кружок не мусор. У него есть хозяин.':
    "#Last Find. A Small Circle\nCardboard, the size of a pea. It fell out of my ticket when Hidreskan punched it. Everybody was looking at the ticket, and the circle rolled under the sofa. I found it towards midnight, next to a piece of jigsaw. Hidreskan caught me on the floor and said passengers are not supposed to pick up litter. And that the tag could come off now. I said I'd keep it: the advice on it is sound. And the circle isn't litter. It has an owner.",
  '{name}. Так на бирке. Что нести?': '{name}. It says so on the tag. What needs carrying?',
  'Я здесь. Верхом вверх.': "I'm here. Right side up.",
  'Иди. Вещи посторожу.': "Go on. I'll watch your things.",
  'Урны. В основном там мусор. Но не всегда.': "Bins. Mostly there's rubbish in them. But not always.",
  'Мне не дают читать книги с закладками. Говорят, потом неинтересно.':
    "I'm not allowed near books with bookmarks in them. People say it spoils things.",
  'Мне здесь хорошо. Проверено дважды.': 'I like it here. Checked twice.',
  'Первое место, куда меня не положили, а позвали.': 'The first place I was invited instead of put.',
  'Говорит, что багаж не кормят. Потом кормит.': "He says luggage doesn't get fed. Then he feeds me.",
  'Тяжёлое поднимают ногами. Очень тяжёлое — вдвоём.': 'Lift heavy things with your legs. Very heavy things, with a friend.',
  'Она меня сделала. Левое ухо выше правого. Я не говорю, она расстроится.':
    "She made me. The left ear is higher than the right. I haven't said. She'd be upset.",
  'О Кайскин': 'About Kaiskyn',
  'Зовёт меня грузом. Груз так не провожают.': 'She calls me cargo. Nobody sees cargo off like that.',
  'О Флихуси': 'About Flyhusi',
  'Посторонитесь.': 'Mind your backs.',
  'Не кантовать.': 'Do not tip.',
  'Доделаю.': "I'll finish this.",
  'Перекур. Без курения.': 'Tea break. No tea.',
  'Вмятина.': "That's a dent.",
  'Верх... не там.': 'Wrong side... up.',
  'Груз цел.': 'Contents intact.',
  'Всё. Там ещё урна.': "Done. There's another bin over there.",
})
