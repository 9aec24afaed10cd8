// The English of gate.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Adds the English for the arrival at the city gate, the tea, the invitation to the fort and the
// garland street, through a single addEnDict call made while the module loads. Titles, summaries,
// spoken lines and reply choices sit together in one flat object, with nothing in an entry to mark
// which kind it is. The pairing of Russian key and English value is therefore all the structure
// there is, and the order of entries serves the reader, not the lookup of a property.
addEnDict({
  'Войти в Мабреску': 'Enter Mabreska',
  'Явиться на приём в форт': 'Go to the reception in the fort',
  'Графа «Завтра»': 'The Column "Tomorrow"',
  'Стража у ворот не знает, что делать с гостями раньше срока, и действует по уставу.':
    "The guards at the gate don't know what to do with guests who come early, and go by the rules.",
  'Стой! Кто идёт?': 'Halt! Who goes there?',
  'Делегация. Трое гостей и почтенный господин с усами.':
    'A delegation. Three guests and a respectable gentleman with a moustache.',
  'Почтенный господин придерживает усы рукой.': 'The respectable gentleman is holding his moustache on.',
  'В журнале гости завтра. А вы почему-то сегодня.': 'The book says guests come tomorrow. You seem to be today.',
  'Подождём до полуночи': "We'll wait till midnight",
  'Запишите на сегодня': 'Put us down for today',
  'После полуночи опять сегодня. Мы проверяли.': "After midnight it's today again. We've checked.",
  'В журнале одна графа: «Завтра». Остальные отсохли.': 'The book has one column: "Tomorrow". The others fell off.',
  'Так что вы нарушители. Простите. Это из устава, и «простите» тоже.':
    'So you are intruders. Sorry. It says so in the rules, "sorry" included.',
  'Нарушители победили. Куда это записывать?': 'The intruders have won. Which column does that go in?',
  'Сюда. Записано.': 'This one. Noted.',
  'Сначала чай': 'Tea First',
  'Трикешал поит гостей чаем и закрывает собой ворота.': 'Trikeshal gives the guests tea, then stands in front of the gate.',
  'Боец, у тебя нос красный. Сначала чай. Маленькими глотками.': 'Soldier, your nose is red. Tea first. Small sips.',
  'Спасибо.': 'Thank you.',
  'На здоровье. А теперь дальше ни шагу.': "You're welcome. And now, not one step further.",
  'Гости записаны на завтра': 'Guests Are Down for Tomorrow',
  'Габеску останавливает бой и приглашает гостей в форт. Ворота открываются сегодня.':
    'Gabesku stops the fight and invites the guests to the fort. The gate opens today.',
  'Достопочтенный капитан, дорогие гости, глубокоуважаемые усы... Отставить.':
    'Honourable captain, dear guests, most esteemed moustache... Stand down.',
  'Есть отставить. Всем дышать носом.': 'Standing down. Everybody breathe through the nose.',
  'Многоуважаем{ый|ая} {незнакомец|незнакомка}, я Габеску, командир этой стражи. Капитан защищал ваш завтрашний приём от сегодняшнего дня.':
    "Most esteemed stranger, I am Gabesku, commander of this guard. The captain was defending tomorrow's reception against today.",
  'У вас всех так встречают?': 'Is this how you greet people?',
  'Чай был хороший': 'The tea was good',
  'Не могу знать. За четырнадцать лет вы первые.': "I couldn't say. You are the first in fourteen years.",
  'Малина, мёд и дисциплина.': 'Raspberries, honey and discipline.',
  'Термос возьми с собой. Вернёшь завтра.': 'Take the thermos along. Bring it back tomorrow.',
  'Хранительница календаря, Скевдара Трирасом, примет вас в форте без записи. Ворота... Открыть.':
    'The keeper of our calendar, Skevdara Trirasom, will receive you in the fort without an appointment. The gate... Open it.',
  'Открыто? Тогда мы незнакомы. Палатка у меня в городе, друзьям всё вдвое дороже.':
    "Open, is it? Then we've never met. My stall is in the city, and friends pay double.",
  'Накануне праздника': 'The Eve of the Feast',
  'Город вешает гирлянды к завтрашнему празднику. Под новыми висят прежние, четырнадцать слоёв.':
    "The city hangs garlands for tomorrow's feast. Under the new ones hang the old ones, fourteen deep.",
  'Осторожно, гирлянда! Праздник завтра, а у меня ещё два столба.':
    "Mind the garland! The feast is tomorrow, and I've got two posts to go.",
  'Красота! А под ней другая. А под той... Вы что, старые не снимаете?':
    "How pretty! And there's another one under it. And under that... Don't you ever take the old ones down?",
  'Зачем? Их же ни разу не включали.': 'What for? They have never been lit.',
  'Слоёв четырнадцать. Нижний выцвел. Лампочки целые. Записано.': 'Fourteen layers. Lowest one faded. Bulbs as new. Noted.',
  'Одна лампочка сама тянется к руке {name} и загорается. Улица замолкает.':
    "One bulb leans towards {name}'s hand by itself and lights up. The street goes quiet.",
  'Спрятать руку': 'Hide the hand',
  'Вывернуть лампочку': 'Unscrew the bulb',
  'Лампочка гаснет. Улица выдыхает и снова стучит молотками.':
    'The bulb goes out. The street breathes again and takes up its hammers.',
  'Вот спасибо. А то вдруг началось бы сегодня.': 'Much obliged. It might have started today.',
  'Гости? Вам в форт. Прямо, через площадь, большая дверь. Шарфы не снимать.':
    'Guests? To the fort with you. Straight on, across the square, the big door. Keep your scarves on.',
})
