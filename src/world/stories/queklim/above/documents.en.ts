// The English of documents.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Газета «Накануне»': 'The Eve',
  'Номер 1, тираж 5110-й': 'No. 1, 5,110th printing',
  'ЗАВТРА ПРАЗДНИК': 'FEAST TOMORROW',
  'Приготовления вступили в завершающую стадию. Наш корреспондент побывал на площади и всё там узнал.':
    'Preparations have entered their final stage. Our correspondent visited the square and recognised everything.',
  'Погода. Сегодня снег. Завтра солнце.': 'Weather. Today, snow. Tomorrow, sun.',
  'Происшествия. Нет.': 'Incidents. None.',
  Объявления: 'Notices',
  'Меняю праздничные туфли 31-го размера на такие же 39-го. Не надевались.':
    "Will exchange party shoes, child's size, for the same in a woman's. Never worn.",
  'Того, кто стучит снизу по трубе, просят сообщить, чего он хочет. Редакция напоминает, что внизу никого нет.':
    'Would whoever knocks on the pipe from below kindly say what they want. The editor reminds readers that there is nobody below.',
  'Продаётся тайна счастливого билета KELTUR41. Промокод, принимается любым телефоном. Наборщику: сам код не печатать!':
    'For sale: the secret of lucky ticket KELTUR41. A promo code, good on any phone. Typesetter: do NOT print the code itself!',
  'Издатель, редактор и подписчик: Квеблик': 'Publisher, editor and subscriber: Queblik',
  'Газета «Уже»': 'The Already',
  'Бывшая «Накануне». Номер 2': 'Formerly The Eve. No. 2',
  'ПРАЗДНИК БЫЛ': 'FEAST TOOK PLACE',
  'Очевидцы расходятся в оценках. Одни ждали большего, другие не помнят, как дошли до дома.':
    "Witnesses disagree. Some had expected more. Others don't remember getting home.",
  'Погода. Мы написали «солнце», а пошёл дождь. Редакция не знала, что так бывает, и приносит извинения.':
    'Weather. We printed "sun", and it rained. The editor did not know that this could happen, and apologises.',
  'Происшествия. См. страницы со второй по девяностую.': 'Incidents. See pages two to ninety.',
  Поправка: 'Correction',
  'В предыдущих 5110 выпусках сообщалось, что внизу никого нет. Следует читать: внизу шесть тысяч человек. По трубе стучали, чтобы узнать, живы ли мы.':
    'Our previous 5,110 issues stated that there was nobody below. This should have read: there are six thousand people below. They knocked on the pipe to find out whether we were alive.',
  'Книга отзывов гостиницы «Завтрак»': "Visitors' Book of the Breakfast Hotel",
  '«Остановился на одну ночь. Чисто, тихо. Утром напишу про кашу».':
    '"Staying one night. Clean and quiet. Will write about the porridge in the morning."',
  '«Ночью кто-то пилил. Проснулся в тепле, сесть не на что. Претензий не имею».':
    '"Somebody was sawing in the night. Woke up warm, with nothing to sit on. No complaints."',
  '«Третий год. Обои выучил».': '"Third year. Have learned the wallpaper."',
  '«Седьмой год. Починил кран, покрасил крыльцо. Как постоялец считаю, что персоналу надо больше отдыхать».':
    '"Seventh year. Mended the tap, painted the porch. Speaking as a guest, I feel that the staff should rest more."',
  '«Двенадцатый. У персонала, когда она смеётся, ямочка слева».':
    '"Twelfth. When the staff laughs, she has a dimple on the left."',
  'Все записи сделаны одним почерком. Под последней другим: «Справа. Это вы в зеркало смотрели. Администрация».':
    'All the entries are in one hand. Under the last, in another: "On the right. You were looking in the mirror. The Management."',
  'Распорядок дня цветка': 'Daily Routine for a Flower',
  'Утверждаю. Трикешал': 'Approved. Trikeshal',
  '6:00. Подъём. Осмотр листьев с обеих сторон.': '6:00. Reveille. Inspection of leaves, both sides.',
  '6:15. Полив.': '6:15. Watering.',
  '6:30. Полив, если в 6:15 пил плохо.': '6:30. Watering, if it drank poorly at 6:15.',
  '9:00. Закаливание: форточка, четыре секунды, в шарфе.': '9:00. Hardening: window open, four seconds, scarf on.',
  '13:00. Бульон.': '13:00. Broth.',
  '17:00. Выкопать, проверить корни, закопать, похвалить.': '17:00. Dig up, check roots, replant, praise.',
  '21:00. Колыбельная.': '21:00. Lullaby.',
  'Приписка цветочницы: «Капитан, попробуйте один день ничего не делать». Ответ: «Пробовал. Что делать в это время?»':
    'The florist has added: "Captain, try doing nothing for one day." The reply: "Tried it. What does one do meanwhile?"',
  'Журнал заказов «Рувралор»': 'Ruvralor Job Book',
  'Утюг. Не грел. ТЕПЕРЬ ГРЕЕТ И ДЕРЖИТ РИТМ.': "Iron. Wouldn't heat. NOW HEATS AND KEEPS TIME.",
  'Рация сестры. Жалоба: «слышно людей». ИСПРАВНА. Вложила носки.':
    'Sister\'s radio. Complaint: "I can hear people". NOTHING WRONG WITH IT. Put socks in the parcel.',
  'Фонарь из форта. Опять перетёрлась дужка, девятая. КУДА ОНА С НИМ ХОДИТ?':
    'Lantern from the fort. Handle worn through again, the ninth. WHERE DOES SHE GO WITH IT?',
  'Тележка чайная, с поезда. Прислал кто-то ушастый, с описью ложек. Скрипела фальшиво, настроила.':
    'Tea trolley, off the train. Sent by somebody with ears, with a list of the spoons. Squeaked flat. Tuned it.',
  'На нижней полке нацарапано VASKINO27 и «кто нагнулся, тому промокод». Ввела в телефон, пишет: только пассажирам. ОБИДНО!':
    'Scratched on the bottom shelf: VASKINO27 and "a promo code for whoever bends down". Typed it into my phone. Passengers only. NOT FAIR!',
  'Городские котлы. Срок: завтра. Ключ от котельной не дают. Срок: завтра. Срок: завтра. ДА ДАЙТЕ ЖЕ КЛЮЧ.':
    "City boilers. Due: tomorrow. They won't give me the key. Due: tomorrow. Due: tomorrow. JUST GIVE ME THE KEY.",
  'Жильцам квартала Вордулин': 'To the Residents of Vordulin',
  'В связи с остановкой котлов просим переночевать у родных и знакомых. Брать с собой только необходимое на одну ночь.':
    'Owing to the boiler stoppage, please spend the night with friends or relations. Take only what you need for one night.',
  'Вывески не гасить, чтобы утром было легче найти дорогу.':
    'Leave the signs on, so that it is easier to find the way back in the morning.',
  Домоуправление: 'The Housing Office',
  'Ниже, разными карандашами:': 'Below, in various pencils:',
  '«Мы у тёти, на Праздничном проезде».': '"We are at Auntie\'s in Feast Lane."',
  '«Мы всё ещё у тёти».': '"We are still at Auntie\'s."',
  '«Кто-нибудь, почините котлы. Тётя».': '"Somebody please mend the boilers. Auntie."',
  'Журнал радиоперехвата': 'Radio Log',
  'Байфам. Не читать. Если читаете, не обсуждать': 'Baifam. Do not read. If reading, do not discuss',
  '04:10. Тишина. Отличная.': '04:10. Silence. Excellent.',
  '11:30. Брат спрашивает, в шапке ли я. Изобразила помехи. Надела.':
    '11:30. Brother asks whether I have my hat on. Did interference. Put it on.',
  '19:05. Поймала поезд. У них ужин, кто-то сел на кнопку. Сочиняют промокод для пассажира, по две буквы с каждого. Ссорятся, смеются, передают соль.':
    "19:05. Picked up a train. They're at supper and somebody is sitting on the button. Making up a promo code for a passenger, two letters each. Squabbling, laughing, passing the salt.",
  '19:40. Вышло BRONKETHALUD. Проверила по всем шифрам, ничего не значит. Кто пассажир, пусть введёт в телефон.':
    '19:40. It came out as BRONKETHALUD. Tried every cipher. It means nothing. Whoever the passenger is should type it into their phone.',
  '19:55. Всё ещё слушаю. Исключительно для науки.': '19:55. Still listening. Purely for science.',
  '20:00. Огонёк на тропе к холму, как всегда. Пожелала ему спокойной ночи. Не в эфир.':
    '20:00. The little light on the path to the hill, as always. Wished it good night. Off the air.',
  'Тетрадь из избушки': 'The Notebook in the Hut',
  'Первая страница, углём: «Кто зашёл, подбрось. Кружка моя слева. Правая для сменщика».':
    'The first page, in charcoal: "If you come in, put a log on. My mug is the left one. The right is for my relief."',
  '«Подбросил. Охотник».': '"Put one on. A hunter."',
  '«Подбросила. Уходила навсегда, но тут тепло, и я передумала. Пойду домой».':
    '"Put one on. Was running away for ever, but it\'s warm here and I\'ve thought it over. Going home."',
  '«Подбросили. Нас двое, не ищите».': '"Put one on. There are two of us. Don\'t come looking."',
  '«Подбросили. Нас трое».': '"Put one on. There are three of us."',
  'Дальше двести страниц одним почерком: «Подбросила. Греться некогда». С какого-то места: «Подбросили».':
    'Then two hundred pages in one hand: "I put one on. No time to get warm." From a certain page onward: "We put one on."',
  'Последняя запись этой рукой: «Подбросили. Вытерли правую кружку. Вдруг всё-таки придёт».':
    'The last entry in that hand: "We put one on. We wiped the right-hand mug. In case somebody comes after all."',
  'Путеводитель по Музею первого дня': 'A Guide to the Museum of Day One',
  'Составил Докло': 'Compiled by Doklo',
  'Пятеро основателей избрали эту равнину после многолетних расчётов.':
    'The five founders chose this plain after many years of calculation.',
  'Брондил, Провидец. Изображён глядящим вдаль, вслед поезду.':
    'Brondil the Far-Sighted. Shown gazing into the distance, after the train.',
  'Фескине, Мать города. Ей принадлежит Завет.': 'Feskine, Mother of the City. Author of the Testament.',
  'Квистел, Законодатель. Единственный, у кого был карандаш.': 'Quistel the Lawgiver. The only one who had a pencil.',
  'Драумор, Полководец. Хранил Жезл с сеткой, назначение которой утрачено.':
    'Draumor the General. Bearer of the Netted Sceptre, whose purpose is now lost.',
  'Пелворн, Зодчий. Привёз Ведёрко и Совок, из чего видно, что он предвидел строительство.':
    'Pelvorn the Architect. Brought the Bucket and the Spade, from which it is clear that he foresaw construction.',
  'На краю записей иногда мелькает шестая фигура. Наука считает её дефектом янтаря.':
    'A sixth figure is sometimes glimpsed at the edge of the recordings. Scholarship regards it as a flaw in the amber.',
  'Протокол № 1': 'Minutes No. 1',
  'На обороте билета': 'On the back of a ticket',
  'Слушали: ветер.': 'Heard: the wind.',
  'Постановили:': 'Resolved:',
  '1. Мы понятия не имеем, что делать. Единогласно.': '1. That we have no idea what to do. Carried unanimously.',
  '2. Виноват Брондил. Четыре за, один против.': "2. That it is Brondil's fault. Four for, one against.",
  '3. Пункт второй отменить, он плачет.': '3. That item two be withdrawn, as he is crying.',
  '4. Плед передавать по кругу.': '4. That the rug be passed round.',
  '5. Спросить кочегара, который сошёл вернуть нам зонтик и тоже отстал, зачем он копает яму.':
    '5. That the fireman, who got down to return our umbrella and was left behind too, be asked why he is digging a pit.',
  '6. Пойти помочь.': '6. That we go and help.',
  'Табличка у фонаря': 'The Label by the Lantern',
  'Пять тысяч сто десять раз поднялась на холм. Наверху за это время никто не замёрз.':
    'She climbed the hill five thousand one hundred and ten times. In that time nobody froze above.',
  'Внизу погасло девятьсот семь ламп. Она знала и заперла дверь.':
    'Below, nine hundred and seven lamps went out. She knew, and she locked the door.',
  'Музей просит читать обе строки.': 'The museum asks you to read both lines.',
  'Передано сестрой.': 'Given by her sister.',
})
