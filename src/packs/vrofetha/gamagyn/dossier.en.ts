// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Дирекция, бухгалтерия и отдел кошек': 'Management, Accounts and the Cat Department',
  'Диван Блайнупан, временно, пятый год': "Blainupan's sofa, temporarily, five years now",
  'Хозяйка агентства «Врофета». Находит кошек, а если поздно, мстит за них. Водит без прав, стреляет из чемодана, улыбается по отдельному тарифу.\nСчёт выставляет за всё, включая вручение счёта. При таких ценах она давно должна была разбогатеть, и налоговая третий год не может понять, куда всё девается.':
    "Proprietor of the Vrofetha agency. Finds cats or, if it's too late for that, avenges them. Drives without a licence, shoots with a briefcase, smiles at a separate rate.\nShe bills for everything, including delivery of the bill. At her prices she should have been rich long ago, and the tax office has spent three years wondering where it all goes.",
  'Можно задать вам вопрос?': 'May I ask you a question?',
  'Можно, солнышко, и это был он! Второй со скидкой. Третий в подарок, если купишь четвёртый.':
    "You may, sweetie, and that was it! The second's half price. Third one's free when you buy a fourth.",
  'Встретились, поговорили десять минут. Оба должны друг другу по шестьсот. Какая женщина.':
    'We chatted for ten minutes and now owe each other six hundred. What a woman.',
  'Есть что-нибудь, что не продаётся?': "Is there anything that isn't for sale?",
  'Конечно! Список платный.': "Of course! There's a charge for the list.",
  'Видела список. Две строчки. Мы с Тибот.': 'Saw the list. Two lines. Me and Tiboth.',
  '~Кошка найденная — 100.\n~Кошка похожая — 60.\n~Кошка отомщённая — 300, с фотоотчётом.\n~Сказать, что всё будет хорошо — 20.\n~Сделать, чтобы было — по договорённости.':
    "~Cat, found: 100.\n~Cat, similar: 60.\n~Cat, avenged: 300, with photographs.\n~Saying it'll all be fine: 20.\n~Making it so: by arrangement.",
  '#Счёт № 88. Клиент: девочка, 6 лет\n~Розыск кота Пуговица — 100.\n~Спуск в каверну — 900.\n~Чудовище, в котором сидел кот — 2500.\n~Укус (кот) — 400.\n~Колготки, мои любимые — 75.\n~Итого 3975.\nКлиент предъявил копилку. Клиент разбил её сам, не дожидаясь, и порезался. Внутри три монеты и молочный зуб.\n~Пластырь — 5.\n~Зуб принят по курсу 3980. Редкий экземпляр.\nМонеты возвращены как сдача. Не реветь, за это доплата.':
    "#Invoice 88. Client: girl, aged 6\n~Search for cat, Button: 100.\n~Descent into cavern: 900.\n~Monster, containing cat: 2,500.\n~Bite (cat): 400.\n~Tights, my favourites: 75.\n~Total: 3,975.\nClient produced a piggy bank. Client smashed it without being asked and cut her finger. Contents: three coins and a milk tooth.\n~Sticking plaster: 5.\n~Tooth accepted at 3,980. A rare specimen.\nCoins returned as change. No crying, crying's extra.",
  '#Счёт № 140. Клиент: автошкола\n~Явка на экзамен, девятая — 50.\n~Выслушивание слов «только не вы» — 30.\n~Змейка, почти вся — 100.\n~Съезд с маршрута через витрину — 200.\n~Доставка экзаменатора в роддом за четыре минуты, поскольку у неё началось на змейке — 1000.\n~Держание за руку, шесть часов — 600.\n~Сама рука — 600.\nОтвет автошколы: не сдала, не включила поворотник. Девочку назвали Гамагын.\n~Пользование именем — ладно уж.':
    '#Invoice 140. Client: the driving school\n~Attending test, ninth time: 50.\n~Listening to the words "oh no, not you": 30.\n~Slalom, most of: 100.\n~Leaving the route via a shop window: 200.\n~Getting examiner to maternity ward in four minutes, her waters having broken on the slalom: 1,000.\n~Holding hand, six hours: 600.\n~The hand: 600.\nThe school\'s reply: failed, did not indicate. The baby has been named Gamagyn.\n~Use of name: oh, go on then.',
  '#Счёт № 301. Клиент: господин в хорошем пальто\nТо самое большое дело! Миллион! Всего-то уговорить один гараж съехать из-под эстакады. Господин не знал, что я там завтракаю.\n~Раздумья, одна ночь — 1 000 000.\n~Примерка шубы, мысленная — 0.\n~Взгляд на дурака, который чинит мою машину и поёт — 0.\n~Возврат аванса — 50 000.\n~Возврат господина в его автомобиль, через люк — 150.\nТибот спросил, кто приходил. Сказала: ошиблись дверью. Съела все конфеты из боезапаса. Шуба была с капюшоном.':
    "#Invoice 301. Client: a gentleman in a good coat\nThe big job at last! A million! All for persuading one garage to move out from under the flyover. The gentleman didn't know I have my breakfast there.\n~Thinking it over, one night: 1,000,000.\n~Trying on fur coat, mentally: 0.\n~Looking at the idiot who was fixing my car and singing: 0.\n~Return of advance: 50,000.\n~Return of gentleman to his car, via sunroof: 150.\nTiboth asked who that was. I said wrong address. Ate all the sweets out of the ammunition. It had a hood, that coat.",
  '#Счёт № 1. Входящий\nВручён мне в шестнадцать лет, тётей, на пороге.\n~Питание, 11 лет — 48 000.\n~Износ кровати — 900.\n~Ёлка, 3 раза — 210.\n~Сидела с тобой, когда корь — 340.\nПлачу до сих пор, осталась корь. Я не в обиде: зато сразу ясно, сколько тебя любили.\nВчера не выдержала и потребовала счёт у Блайнупан. За диван, за пять лет, за всё. Орала. Она сняла наушники, подумала, написала и отдала. Чистый листок, внизу: «Купи хлеба».\nНу и как с этим жить? Такое же никогда не выплатишь. Купила два.':
    '#Invoice 1. Incoming\nHanded to me at sixteen, by my aunt, on the doorstep.\n~Board, 11 years: 48,000.\n~Wear and tear on bed: 900.\n~Birthdays, 3: 210.\n~Sitting up with you, measles: 340.\nI\'m still paying. Only the measles to go. No hard feelings: at least you know exactly how much you were loved.\nYesterday I cracked and demanded a bill from Blainupan. The sofa, five years, everything. I yelled. She took off her headphones, thought, wrote, handed it over. A blank page, and at the bottom: "Get bread."\nHow\'s a person meant to live with that? You could never pay it off. I got two loaves.',
  '«Врофета», к вашим услугам! Знакомство бесплатно. Всё, бесплатное кончилось.':
    "Vrofetha, at your service! Introductions are free. There, that's the free part over.",
  'Мой любимый клиент! Это не лесть, лесть дороже.': "My favourite client! That's not flattery. Flattery costs more.",
  'Пока-пока! Соскучишься — первая минута даром.': "Bye-bye! If you miss me, the first minute's on the house.",
  'Хожу по дорогим магазинам и говорю «подумаю». Такое чувство власти!':
    'I go round expensive shops saying "I\'ll think about it". The sheer power!',
  'Конверты с окошком. Из окошка всегда смотрит моя фамилия.': "Envelopes with little windows. It's always my name looking out.",
  'Я завела на тебя счёт и всё время забываю туда писать. Наверное, заболеваю.':
    'I opened an account for you and I keep forgetting to put things on it. I must be coming down with something.',
  'Багаж едет бесплатно?! Так. Где берут такие бирки?': 'Luggage travels free?! Right. Where does one get those tags?',
  'Проси вдвое. Откажут — обидно на ту же сумму, а согласятся — ужин!':
    'Ask for double. A no hurts just the same, and a yes is dinner!',
  'О Тибот': 'About Tiboth',
  'Он мне должен одиннадцать тысяч. Был. У меня штамп «Оплачено» сам падает, стол кривой.':
    'He owes me eleven thousand. Owed. My "Paid" stamp keeps falling over. It\'s a wonky desk.',
  'О Зибек': 'About Zibek',
  'Должна всем и спит спокойно! Я смотрю на неё как на горную вершину.':
    'Owes everybody and sleeps like a baby! I gaze up at her as at a mountain.',
  'Счётчик включён!': "The meter's running!",
  'Конфетку? Первая бесплатно!': "Sweetie? First one's free!",
  'Итого! С вас — всё!': 'And the total comes to... everything!',
  'Деньги вперёд, пули следом.': 'Cash up front, bullets to follow.',
  'Порча имущества! Я имущество!': "Damage to property! I'm the property!",
  'Скорую не надо... дорого...': 'No ambulance... too dear...',
  'Повторный вызов, двойной тариф!': 'Second call-out, double rate!',
  'Наличными или карманы вывернем?': 'Cash, or shall I do your pockets?',
})
