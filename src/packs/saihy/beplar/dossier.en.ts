// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Работник месяца (11 раз); «мальчик, где тут выход»': 'Employee of the Month (11 times); "young man, where\'s the exit"',
  'Сайхи. Всё в шаговой доступности, к сожалению': 'Saihy. Everything within easy reach, unfortunately',
  'Самый громкий продавец «Скупоглар». Одиннадцать раз работник месяца; принтер стоит у него в отделе. Умирает от скуки и мечтает, чтобы хоть что-нибудь случилось. Обычно об этом заботится велосипед.\nГоворит рекламой, даже во сне. Правду тоже говорит всю, как положено по закону: внизу и мелким шрифтом.':
    "The loudest clerk at Skupoglar's, and eleven times Employee of the Month; the printer is in his department. He is dying of boredom and longs for something to happen. The bicycle usually sees to it.\nHe talks in advertisements, even asleep. He also tells the whole truth, as the law requires: at the bottom, in small print.",
  'Опишите себя в двух словах.': 'Describe yourself in two words.',
  'Два слова — и третье в подарок! Надёжный, стильный, ушибленный!':
    'Buy two words, get a third free! Dependable, stylish, concussed!',
  'Можно слушать, что он кричит. Можно то, что бормочет потом. Советую второе.':
    'You can listen to what he shouts, or to what he mutters afterwards. I recommend the second.',
  'Почему вы не почините тормоза?': "Why don't you get your brakes fixed?",
  'И лишиться единственного маршрута с непредсказуемым концом? Спрашивайте в урнах города!':
    'And lose the only ride in town with a surprise ending? Now at a bin near you!',
  'Обогнал меня на лестнице. Вниз. Полпорции мозгов, но смелости с горкой.':
    'Overtook me on the stairs. Going down. Half a portion of brains, but the nerve comes heaped.',
  'Гарантийный талон': 'Warranty Card',
  '~Изделие: друг.\n~Срок службы: не ограничен.\n~Беречь от тишины и воскресений.\n~Возврату не подлежит. Пожалуйста.':
    '~Product: friend.\n~Service life: unlimited.\n~Keep away from silence and Sundays.\n~Not returnable. Please.',
  'Устали от серых будней? Встречайте: СОБСТВЕННЫЙ ДВОЙНИК! Сайплир — это вихрь! Это стиль! Это вы, только в шарфе! Получен в полночь, в героической схватке, без очереди!\n~Схватки не было. Он сидел на полке и зевал. Он сказал: «Ты орёшь, потому что если замолчишь, станет слышно, что тебе скучно не в Сайхи. Тебе скучно с тобой». Клиент бросил в него степлером. Клиент ушёл в примерочную и пробыл там два часа. Потом вернулся и спросил, не хочет ли тот прокатиться с горки. Вдвоём оказалось ничего. Шарф в комплект не входит.':
    "Tired of the same old same old? Introducing YOUR VERY OWN DOUBLE! Saiplyr is speed! Saiplyr is style! He's you, with a scarf! Won at midnight in heroic combat, no queuing!\n~No combat took place. He sat on the shelf and yawned. He said, \"You shout because if you stopped, you'd hear that it isn't Saihy you're bored with. It's you.\" Customer threw a stapler. Customer went into a fitting room and remained there two hours. Customer came back and asked if he fancied a ride down the hill. With two it wasn't bad. Scarf not included.",
  'ГРАНДИОЗНОЕ ОТКРЫТИЕ! «Скупоглар» теперь и в Сайхи! Девять этажей счастья! Забудьте о тесных лавочках!\n~Лавочек было шесть. Директор универмага — отец рекламодателя. В школе с рекламодателем не садились. Дольше всех держалась скобяная, там хозяйка давала ему ириску, хотя знала, чей он. Когда она закрывалась, он пришёл извиниться, но от волнения начал зазывать. Орал на всю улицу про её гвозди. Раскупили за день, до последнего крючка. Она сказала: «Где ж ты раньше был, горластый». Предложение поступило с опозданием на два года. Ириска хранится в сухом месте.':
    "GRAND OPENING! Skupoglar's comes to Saihy! Nine floors of happiness! Say goodbye to poky little shops!\n~There were six little shops. The store manager is the advertiser's father. At school the seat next to the advertiser was always available. The ironmonger's held out longest; she used to give him a toffee, though she knew whose boy he was. On her last day he went to apologise, but got nervous and started touting instead. Yelled about her nails to the whole street. She sold out by evening, to the last hook. She said, \"And where were you till now, foghorn?\" Offer arrived two years late. Toffee is stored in a cool dry place.",
  'ДВЕНАДЦАТАЯ ГРАМОТА! Соберите всю коллекцию! Золотое тиснение! Снова он, снова лучший, кто бы мог подумать!\n~Никто. В том месяце кончилась краска, и рекламодатель решил, что хватит позориться. Утром грамота висела. Написана от руки, криво, рамка обшита тесьмой, в углу пятно от подливы. Графа «за что» заполнена пятью почерками: за то, что всегда приходит первым, чтобы никто не входил в тёмный отдел один. Рекламодатель думал, что этого не видно. В рекламе по-прежнему указывается одиннадцать. Двенадцатая не является рекламой.':
    "CERTIFICATE NUMBER TWELVE! Collect the set! Real gold effect! He's done it again, folks, who'd have thought it!\n~Nobody. That month the ink ran out, and the advertiser decided he had embarrassed himself enough. In the morning there was a certificate on the wall. Handwritten, crooked, frame trimmed with braid, gravy on one corner. Under \"awarded for\", in five different hands: always getting in first, so that nobody has to walk into the dark department alone. The advertiser had thought it didn't show. Advertised total remains eleven. The twelfth is not an advertisement.",
  'ТОЛЬКО РАЗ В ЖИЗНИ! Место в столичном филиале! Огни! Метро! Каждый день что-нибудь случается! Поезд в семь десять, торопитесь!\n~Акция сорвана по вине велосипеда. По дороге на вокзал изделие понесло и сбросило владельца в урну, где он пробыл до семи пятнадцати. Все очень сочувствовали.\n~Ещё мельче: накануне друг, ничего не говоря, починил тормоза. Чтобы доехал. Они работали отлично. Пришлось самому слезть, самому залезть и держать крышку изнутри.\n~Совсем мелко: он знает. Он вынимал. Сказал только: «Хороший вариант».':
    'ONCE IN A LIFETIME! A post at the city branch! Bright lights! Escalators! Something happening daily! Train leaves seven ten, hurry, hurry!\n~Promotion cancelled owing to bicycle. On the way to the station the product bolted and threw its owner into a bin, where he remained until seven fifteen. Everyone was very sympathetic.\n~Smaller print: the night before, without a word, a friend had fixed the brakes. So he\'d get there. They worked perfectly. Owner had to dismount, climb in unaided and hold the lid down from inside.\n~Smallest print: he knows. He did the pulling out. All he said was, "Good option."',
  'Новинка сезона — Беплар! Попробуйте, первый день дружбы бесплатно! Остальные тоже.':
    'New this season: Beplar! First day of friendship absolutely free! So are the rest.',
  'Поздравляем, вы наш миллионный посетитель! Вчера тоже были вы!':
    "Congratulations, you're our millionth visitor! It was you yesterday too!",
  'Спасибо за покупку, приходите ещё! Нет, правда. Приходите.': 'Thank you for shopping with us, do come again! No, really. Do.',
  'Экстремальный туризм, не выезжая из района! Горка, поворот, травмпункт!':
    'Extreme sports on your doorstep! See the hill! See the bend! See the nurse!',
  '«Я просто смотрю». А я, по-вашему, просто стою?!': '"Just looking, thanks." And I suppose I\'m just standing?!',
  'Теперь и без восклицательных знаков. Я рад, что ты тут. Пробная партия, больше не будет.':
    "Now also available without exclamation marks. I'm glad you're here. Trial size, while stocks last.",
  'Тысяча тонн, и с тормозами! До чего дошла техника!':
    'A thousand tons, and it comes with brakes! What will they think of next!',
  'Падаете — улыбайтесь! Пусть думают, что это презентация!': "If you're falling, smile! They'll think it's a product launch!",
  'Девять из десяти друзей рекомендуют! Десятого у меня нет. Девяти, в общем, тоже.':
    "Nine out of ten friends recommend him! I haven't got a tenth. Or nine, strictly.",
  'О Пажаглин': 'About Pazhaglyn',
  'Живая звезда у нас в отделе, и мне нельзя об этом объявить! Я худею!':
    "A real live star in our department and I'm not allowed to announce it! I'm wasting away!",
  'Мы открылись!': 'We are now open!',
  'Второй удар в подарок!': 'Second hit free!',
  'Полная ликвидация!': 'Everything must go!',
  'Посторонись, доставка меня!': "Mind your backs, I'm being delivered!",
  'Товар руками не трогать!': "Please don't handle the goods!",
  'Нет... в наличии...': 'Out... of stock...',
  'Снова в продаже!': 'Back by popular demand!',
  'Результат может отличаться! Но не отличается!': "Results may vary! But they don't!",
})
