// The English of documents.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Правила пользования теплом': 'Rules for the Use of Heat',
  'Бригевро. Издание четырнадцатое, сокращённое': 'Brigevro. Fourteenth edition, reduced',
  '1. Тепло выдаётся по жетонам: шахтёру десять в день, ребёнку восемь, прочим что останется.':
    '1. Heat is issued against tokens: ten a day for a miner, eight for a child, and what is left for the rest.',
  '2. Стоять рядом с тем, кто греется, разрешается. Отодвигаться запрещается.':
    '2. Standing next to somebody who is warming up is permitted. Edging away is not.',
  '3. Кошка считается отопительным прибором и выдаётся в порядке очереди.':
    '3. The cat counts as a heating appliance and is issued by rota.',
  '4. Жетон на верёвочке жетоном не является. Тодрем, это про тебя.':
    '4. A token on a string is not a token. Todrem, this means you.',
  '5. Найденные под дверью жетоны сдавать не нужно. Кто их подкладывает, выяснять тоже.':
    '5. Tokens found under your door need not be handed in. Nor need you find out who left them.',
  'Числа в первом пункте написаны поверх других, побольше. Над детским кто-то долго держал перо: там клякса.':
    "The figures in rule 1 are written over other, larger ones. Somebody held the pen over the children's for a long time. There is a blot.",
  'Не надо бояться доктора': 'There Is No Need to Fear the Doctor',
  'Памятка для больных и пока здоровых': 'A leaflet for the sick and the not yet sick',
  'Как комарик укусит. Комариков у нас никто не видел, так что размер я выбрала сама.':
    'No more than a gnat bite. Nobody down here has seen a gnat, so I chose the size myself.',
  'Зачем на кровати ремешки?': 'Why are there straps on the bed?',
  'Для уюта.': 'For cosiness.',
  'Что это за пила?': 'What is that saw for?',
  'Для дров! Для вас другая.': 'Firewood! Yours is a different one.',
  'Мне нечем платить.': 'I have nothing to pay with.',
  'Это не вопрос. Приходите. Ночью стучите в левое окошко, я там сплю.':
    "That is not a question. Come anyway. At night, knock at the left-hand window. That's where I sleep.",
  'Ваша Вайхо': 'Your own Vaiho',
  'Правила ринга': 'Rules of the Ring',
  'Выбиты на листе железа. Без инструмента': 'Punched into sheet iron. No tools were used',
  'Раз. Большой палец снаружи кулака. Кто учит иначе, той одиннадцать лет.':
    'One. The thumb goes outside the fist. Anybody who tells you otherwise is eleven years old.',
  'Два. Лежачего не бьют. Лежачего укрывают.': "Two. You don't hit a man who's down. You put a blanket on him.",
  'Три. Раунд кончается по сковороде. Если на ней жарят, раунд идёт до готовности.':
    'Three. The round ends on the frying pan. If the pan is in use, the round lasts until golden brown.',
  'Четыре. Победителю жетоны при всех. Проигравшему столько же в раздевалке: он мёрзнет так же.':
    "Four. The winner gets his tokens in the ring. The loser gets the same in the changing room. He's just as cold.",
  'Пять. Про четвёртое зрителям не говорить.': "Five. Don't tell the crowd about four.",
  'Шесть. С овощами нельзя.': 'Six. No vegetables.',
  'Книга жалоб Гранд-отеля': "The Grand Hotel's Book of Complaints",
  'Все записи сделаны одним почерком. Ответы тем же': 'Every entry is in the same hand. So are the replies',
  '«В номере шесть никто не живёт».': '"There is nobody staying in room six".',
  'Приносим извинения.': 'We apologise.',
  '«В остальных тоже».': '"Or in any of the others".',
  'Меры принимаются: вытерта пыль.': 'Steps are being taken. We have dusted.',
  '«Портье разговаривает сама с собой».': '"The porter talks to herself".',
  'С ней проведена беседа.': 'She has been spoken to.',
  '«Может быть, никто и не приедет».': '"Perhaps nobody is ever coming".',
  'Жалоба отклонена. Бельё менять по-прежнему в субботу.': 'Complaint rejected. The linen will be changed on Saturday as usual.',
  'Как у нас заведено': 'How We Do Things Here',
  'Гламбрук. Написано на крышке от ящика': 'Glambruk. Written on the lid of a crate',
  'Откуда пришёл, не спрашиваем. Все оттуда.': "We don't ask where you came from. We all came from there.",
  'Ближе к огню спит тот, кто кашляет. Притворный кашель разбирает общее собрание.':
    'Whoever has a cough sleeps nearest the fire. Doubtful coughs go before the general meeting.',
  'В чужую яму входят постучав. Камень для стука лежит у края.':
    "Knock before entering another's pit. A stone for knocking is provided at the edge.",
  'Что нашёл, твоё. Что нашёл в чужом кармане, идёт на торги.':
    "What you find is yours. What you find in somebody's pocket goes to auction.",
  'Ключи от прежних домов висят на общем гвозде. Не выбрасывать.':
    'The keys of our old houses hang on the common nail. They are not to be thrown away.',
  'Экзаменационный лист': 'Examination Sheet',
  'Кестрода, путевая служба. Сложен вчетверо, протёрт на сгибах':
    'Kestroda track service. Folded in four, worn through at the creases',
  'Ученица: Сибе. На звание: мастер пути.': 'Apprentice: Sibe. For the grade of: track master.',
  'Явиться после ночной смены. Не опаздывать, я ждать не люблю.': "Report after the night shift. Don't be late, I hate waiting.",
  'Билет первый, стрелки. Сдано.': 'Paper one, points. Passed.',
  'Билет второй, разъезды. Сдано.': 'Paper two, passing loops. Passed.',
  'Билет третий, подача состава людям. Сдано.': 'Paper three, sending a train for the men. Passed.',
  'Свидетель: Гробракс, проездом.': 'Witness: Grobrax, passing through.',
  'Подпись мастера: ______': "Master's signature: ______",
  'К жителям Кемрита': 'To the People of Kemrith',
  'Приколото к прилавку': 'Pinned to a stall',
  'В связи с остыванием город закрывается на неопределённо короткий срок.':
    'Owing to the cold, the town will be closed for an indefinitely short period.',
  'С собой брать тёплое и нужное. Фабрику не брать.': 'Take what is warm and what is needed. Do not take the factory.',
  'Машинам разрешается считать себя свободными. Кто не умеет, тем разрешается считать гайки.':
    'Machines may count themselves free. Those that cannot may count nuts.',
  'Приют выезжает последним, за ним пришлют отдельно.': 'The orphanage leaves last. Transport will be sent for it separately.',
  'Ниже углём, крупно: «ПРОВЕРЕНО. НЕ ПРИСЛАЛИ. БЕРУ НА СЕБЯ».':
    'Below, in charcoal, very large: "CHECKED. NONE WAS SENT. TAKING OVER".',
  'Ещё ниже, мелко, синими чернилами: «Ужин за мной. Никому ни слова».':
    'Lower still, very small, in blue ink: "Supper\'s on me. Not a word to anybody".',
  'Никому, лично': 'To Nobody, Personal',
  'Письмо из приюта. Писали по очереди': 'A letter from the orphanage. They took turns',
  'Здравствуйте, уважаемый человек в пальто!': 'Dear man in the coat,',
  'Мы смотрим Вашу передачу каждый день. Это наша любимая. Другой нет, но она бы всё равно была любимая.':
    "We watch your programme every day. It is our favourite. There isn't another one, but it would be anyway.",
  'Особенно понравилась серия с котлетами.': 'We especially liked the episode with the meatballs.',
  'Когда Вы кашляли, мы волновались. Носите шарф. Он в конверте, мы вязали все, поэтому он разной ширины.':
    "We were worried when you had that cough. Please wear a scarf. It is in the envelope. We all knitted it, that's why the width changes.",
  'Мы знаем, что Вы говорите «запишу на ваш счёт». Мы вырастем и отдадим.':
    'We know you always say "I\'ll put it on your bill". We will pay it when we are big.',
  'А почему Вы сами не едите?': "Why don't you ever have any?",
  'Зрители (девять человек)': 'Your viewers (nine)',
  'Семейный альбом': 'The Family Album',
  'Вместо снимков чертежи': 'Blueprints in place of photographs',
  'Тресодрун, вид спереди. Сторож. По совместительству всё остальное.':
    'Tresodrun, front elevation. Watchman. Also everything else.',
  'Дядюшка Кранжо в молодости, в разрезе.': 'Uncle Kranzho as a young machine, in cross-section.',
  'Блумпи, насос. Качал колыбель, других навыков не потребовалось.': 'Blumpi, pump. Rocked the cradle. No retraining was needed.',
  'Квегус, № 4417, в день сборки. Лишние детали обведены.':
    'Quegus, No. 4417, on the day of his assembly. The parts left over are circled.',
  'Бигрот, № 4418. Изготовитель неизвестен. Размеры не указаны: всё время меняются.':
    'Bigroth, No. 4418. Maker unknown. No dimensions given, as they keep changing.',
  'Замене не подлежит.': 'No replacement available.',
  'Указ о людях': 'Decree Concerning Humans',
  'Пазурен. Подпись ещё тёплая': 'Pazuren. The signature is still warm',
  '1. Человек исправен, даже если шумит, течёт или лежит до полудня.':
    '1. A human is in working order even when it makes noises, leaks, or lies still until noon.',
  '2. Выключать и включать снова запрещается.': '2. Switching it off and on again is forbidden.',
  '3. На вопрос «как дела» полный отчёт не выдавать.': '3. When asked "how are you", do not supply the full report.',
  '4. Свет на станции держать зажжённым. Нам он не нужен, но люди идут на свет.':
    '4. The station lights are to be kept on. We have no use for them, but humans walk towards light.',
  'Веннокс, мэр': 'Vennox, Mayor',
  'Журнал супов': 'The Soup Log',
  'Ведёт Кулинарный гений № 123': 'Kept by Culinary Genius No. 123',
  '№ 1. Безупречен. Гость съел молча и ушёл.': 'No. 1. Flawless. The guest ate in silence and left.',
  '№ 40. Безупречен. Гость заплакал и ушёл.': 'No. 40. Flawless. The guest wept and left.',
  '№ 77. Варил с выключенными глазами. Безупречен.': 'No. 77. Cooked with my eyes switched off. Flawless.',
  '№ 101. Уронил в котёл тряпку. Её-то и не хватало.': 'No. 101. Dropped a dishcloth in the pot. It was just what it needed.',
  '№ 122. Безупречен. Не хочу об этом говорить.': 'No. 122. Flawless. I do not want to talk about it.',
  '№ 123. Пересолен, подгорел, отдаёт электродом. Гробракс к котлу не подпускать. Сидели три часа. Никто не ушёл.':
    'No. 123. Oversalted, burnt, notes of electrode. Keep Grobrax away from the pot. They sat for three hours. Nobody left.',
})
