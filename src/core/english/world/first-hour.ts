// The first hour: the station under siege and the way onto the train.
import { addEnDict } from '../record.ts'

// What stands on the maps
addEnDict({
  'Базовый сектор оцеплен.': 'The Base Sector is sealed off.',
  'Лифт обесточен.': 'The lift has no power.',
  'Перетрайн просит подождать: в шахте ещё шумно.': 'Peretrain asks you to wait: there is still noise in the shaft.',
  'Зону снабжения закрывает щит. Спросите Фогор.': 'The Supply Zone is shut off by a shield. Ask Fogor.',
  'Я только дособеру чемодан.': "I'll just finish packing this suitcase.",
  'А почему они едят дверь?': 'But why are they eating the door?',
  'Нам велели ждать объяв...': 'We were told to wait for the announce...',
  Терминал: 'Terminal',
  'Замок ждёт пароль. Терминал у дальней стены.': 'The lock wants a password. There is a terminal by the far wall.',
  'Лифт стоит. Кабину увезли вниз.': "The lift isn't running. The cabin is down below.",
  Портрет: 'Portrait',
  'Звёздный зал': 'Star Hall',
  'Дальний склад': 'Far Store',
  'Дверь обесточена. Щиток в дальнем углу зала.': 'The door has no power. The fuse box is in the far corner of the hall.',
  'Дальний склад опечатан до конца тревоги.': 'The far store is sealed until the alarm is over.',
  Тумрабет: 'Tumrabet',
  'Главный пульт': 'Main Console',
  'Эвакуация идёт по плану. План кто-то унёс.': 'The evacuation is going to plan. Somebody has walked off with the plan.',
  'Коробка последняя.': 'Last box.',
  'Эта тоже.': 'This one too.',
  'Передаю: мы в порядке. Жду, чтобы кто-нибудь подтвердил.': 'Sending: we are all right. Waiting for somebody to confirm it.',
  'Перетрайн к врачу не пойдёт. Поэтому врач стоит у лифта.':
    "Peretrain won't go to the doctor. So the doctor stands by the lift.",
  'Кайскин никого не принимает до конца тревоги.': 'Kaiskyn receives nobody until the alarm is over.',
  'Дверь на платформу ждёт питания.': 'The door to the platform waits for power.',
  'Даю одно слово. Уезжайте.': 'One word. Leave.',
  'Я накрыла ужин на сорок человек. Теперь накрываю заново.': "I'd laid supper for forty. Now I'm laying it again.",
  'Поезд закрыт. За стеклом кто-то маленький машет расписанием.':
    'The train is closed. Behind the glass somebody small is waving a timetable.',
  'Зона снабжения': 'Supply Zone',
  Зебрер: 'Zebrer',
  'Второй сосуд': 'Second vessel',
  'Хидрескан моет пол. Хидрескан просит подождать.': 'Hidreskan is washing the floor. Hidreskan asks you to wait.',
  'Сначала отправление, потом подушки. Так в расписании.': 'First departure, then pillows. So says the timetable.',
  Штурвал: 'Helm',
  Касса: 'Ticket machine',
  Симулятор: 'Simulator',
  Фонограф: 'Phonograph',
  Экран: 'Screen',
  Кофе: 'Coffee',
  Фотостена: 'Photo wall',
  'Гостевая книга': 'Guest book',
  Книги: 'Books',
  Тележка: 'Trolley',
  Отдохнуть: 'Rest',
  Зеркало: 'Mirror',
  Наружу: 'Way out',
  'Экран на стене': 'Wall screen',
})

// Tips
addEnDict({
  'WASD или стрелки: идти. Shift: идти шагом. Пробел: говорить и действовать. M: карта. Tab: телефон, а во время сцены пропуск.':
    'WASD or arrows: move. Shift: walk. Space: talk and act. M: map. Tab: phone, or skip during a scene.',
  'Ряд портретов слева, а на широком экране снизу: очередь ходов. Q: атака, даёт отряду очко навыка. E: навык, тратит очко. ← и →: выбрать цель, над ней видно, сколько урона и стойкости снимет удар. Пробел: применить. Очки общие, это ромбы справа внизу.':
    'The row of portraits is the turn order: on the left, or below on a wide screen. Q: attack, gives the party a skill point. E: skill, spends one. ← and →: choose a target and see the damage and Toughness it will lose. Space: go. The diamonds at the bottom right are the points, shared by all.',
  'Круг слева: идти. Шаг: идти шагом. A: говорить и действовать. B: телефон. M: карта. Tab: пропустить сцену.':
    'The circle on the left: move. Walk: move slowly. A: talk and act. B: phone. M: map. Tab: skip a scene.',
  'Ряд портретов слева, а на широком экране снизу: очередь ходов. Атака даёт отряду очко навыка, навык его тратит. Коснитесь врага, чтобы выбрать цель: над ней видно, сколько урона и стойкости снимет удар. Коснитесь ещё раз, чтобы ударить. Очки общие, это ромбы справа внизу.':
    'The row of portraits is the turn order: on the left, or below on a wide screen. An attack gives the party a skill point, a skill spends one. Touch an enemy to choose it and see the damage and Toughness it will lose. Touch it again to strike. The diamonds at the bottom right are the points, shared by all.',
  'Каждое действие копит энергию. Когда портрет засветился, нажмите его цифру, от 1 до 4: абсолютная техника сработает сразу, даже вне очереди.':
    'Every action stores energy. When a portrait lights up, press its digit, 1 to 4: the ultimate works at once, even out of turn.',
  'Значки над врагом: его уязвимости. Удары этими стихиями стирают полосу стойкости. Пустая полоса значит пробитие: враг получает урон, отлетает назад в очереди и теряет заряд. Зверь копит антиматерию. Пробейте его раньше, чем он выстрелит!':
    'The signs above an enemy are its weaknesses. Blows of these elements wear down its Toughness. Empty means a break: the enemy takes damage, falls back in the turn order and loses its charge. The beast is charging antimatter. Break it before it fires!',
  'F: ударить. Если попасть по врагу, бой начнётся с преимуществом, а ящики от удара раскалываются. E: техника ведущего, она тратит очки техники. У якорей отряд отдыхает, там же можно сохранить игру и прыгнуть к другому якорю.':
    "F: strike. Hit an enemy and the fight starts in your favour; crates split. E: the leader's technique, which costs technique points. At an anchor the party rests, and you can save the game or jump to another anchor.",
  'Найдены книги опыта. Tab, «Персонажи»: выберите героя и поднимите уровень. Двое крепких полезнее, чем четверо удивлённых.':
    'You found books of EXP. Tab, "Characters": choose a hero and raise the level. Two strong ones are worth more than four surprised ones.',
  'Светлые плиты помнят шаги. Пройдите по всем плитам кольца, и мост соберётся.':
    'The pale slabs remember steps. Walk over every slab of the ring, and the bridge comes together.',
  'В телефоне новые разделы: Прыжок зовёт попутчиков за пропуски, Путеводитель подскажет дела, в Снабжении магазин, Атлас хранит сцены, Друзья ходят в гости.':
    'New on the phone: Warp calls companions for passes, the Guide knows what to do next, Supplies is a shop, the Atlas keeps scenes, Friends drop in.',
})

// Scenes, with their titles, summaries and objectives
addEnDict({
  'Час до антракта': 'An Hour Before the Interval',
  'Вома идут к станции «Кайскин». Флихуси уже внутри и шагает к хранилищу, Скофиблак ведёт её по камерам.':
    'The Voma are on their way to Kaiskyn Station. Flyhusi is already inside and walking to the vault, and Skofyblak guides her by the cameras.',
  'По моим нотам у Вома ещё час паузы. А они уже доедают вестибюль.':
    "By my score the Voma still have an hour's rest. And here they are, finishing off the lobby.",
  'Патч вышел раньше срока. Исправляют, похоже, станцию.':
    "The patch is out early. Looks like the bug they're fixing is the station.",
  'А хранилище?': 'And the vault?',
  'Прямо, через звёздный зал. Я вижу тебя на камерах. Сутулишься.':
    "Straight on, through the star hall. I've got you on the cameras. You're slouching.",
  'Пройти через звёздный зал к хранилищу': 'Cross the star hall to the vault',
  Вступление: 'Overture',
  'За переборкой Вома едят стенгазету. Флихуси не даёт им доесть.':
    "Behind the bulkhead the Voma are eating a wall newspaper. Flyhusi doesn't let them finish.",
  'Вот и они. Заметь: едят только то, что люди бросили на середине.':
    'And there they are. Notice that they only eat what people left half done.',
  'Стенгазета «Наши пла». Наши что? Теперь не узнаем.': 'A wall newspaper: "Our Pla". Our what? Now we\'ll never know.',
  'Выйдем к ним не спеша. Анданте.': 'We shall go out to meet them. Without haste. Andante.',
  'Вот теперь падайте.': 'Now you may fall.',
  Дуэт: 'Duet',
  'Парадная дверь завалена. Скофиблак приходит лично, и дальше они идут вдвоём.':
    'The front door is buried. Skofyblak comes in person, and they go on together.',
  'За дверью что-то большое падает на что-то дорогое.': 'Behind the door something big falls on something expensive.',
  'Парадный вход отменяется.': 'The grand entrance is cancelled.',
  'Ты говорила, что сидишь в подвале за три системы отсюда.': 'You said you were in a basement three systems away.',
  'Там кончилась жвачка.': 'It ran out of gum.',
  'Обойдём слева, служебным ходом.': "We'll go round on the left, by the service door.",
  'Я его уже починила. То есть сломала замок.': "I've already fixed it. I mean, I broke the lock.",
  'Обойти завал служебным коридором': 'Go round the rubble by the service corridor',
  'Завал. В обход.': 'Rubble. We go round.',
  'Завал. Кто-то уже повесил на него табличку «Скоро откроемся».':
    'Rubble. Somebody has already hung a sign on it: "Opening soon".',
  'Короткий путь': 'The Short Way',
  'В служебном коридоре ждут двое. Ждать им остаётся недолго.':
    "Two are waiting in the service corridor. They don't have to wait long.",
  'Налево склад, направо каюты. Прямо двое. На схеме их нет.':
    "Stores to the left, cabins to the right. Straight ahead, two of them. They aren't on the plan.",
  'Значит, прямо.': 'Straight ahead, then.',
  'Не люблю, когда за кулисами кто-то стоит.': "I can't bear people lurking in the wings.",
  'Пройти через каюты': 'Go through the cabins',
  Партер: 'Stalls',
  'В каютах трое ждут объявления об эвакуации. Флихуси делает объявление.':
    'Three people in the cabins are waiting for the evacuation to be announced. Flyhusi announces it.',
  'А почему у неё уши светятся?': 'But why do her ears glow?',
  'Обновление. Тебе рано.': "An update. You're too young for it.",
  'Нам велели ждать объявления об эвакуа...': 'We were told to wait until the evacuation is annou...',
  '...ции. Считайте, что объявили.': '...nced. Consider it done.',
  'А вещи? Я не дособрала.': "And my things? I haven't finished packing.",
  'Они как раз за вашим чемоданом. Оставьте его и идите.': "It's your suitcase that they've come for. Leave it and go.",
  'Взрослые убегают. Ребёнок смотрит в тёмный коридор и не идёт.':
    "The adults run. The child looks into the dark corridor and doesn't move.",
  'Отдать фонарик': 'Lend the torch',
  'Показать дорогу': 'Show the way',
  'Когда погаснет, ты уже будешь на месте.': "By the time it goes out, you'll be there.",
  'А если не погаснет?': "And if it doesn't go out?",
  'Тогда вернёшь.': 'Then you can bring it back.',
  'По зелёной полосе. Сейчас я её включу. Готово.': "Follow the green line. I'll switch it on. Done.",
  'А почему она розовая?': 'But why is it pink?',
  'Открыть галерею с терминала': 'Open the gallery from the terminal',
  Пароль: 'Password',
  'Замок спрашивает, чем кончается любимая фраза хозяйки. Ответ найден, галерея открыта.':
    "The lock asks how its owner's favourite sentence ends. It gets an answer, and the gallery is open.",
  'Введите пароль. Подсказка: «Гений — это...» Дальше хозяйка не диктовала.':
    'Enter the password. Hint: "Genius is..." That is as far as the owner dictated.',
  '«...я»': '"...me"',
  '«...труд»': '"...hard work"',
  'Пусть введёт Скофиблак': 'Let Skofyblak type',
  'Принято. Хозяйка тоже перебивает.': 'Accepted. The owner interrupts too.',
  'Неверно. Обидно. Ухожу в себя.': 'Wrong. And hurtful. I shall be sulking.',
  'Обиженных открываем через кабель.': 'Sulkers are opened by cable.',
  'Список изменений: дверь была закрыта. Исправлено.': 'Release notes: the door was closed. Fixed.',
  'Дойти до хранилища': 'Reach the vault',
  'Пароль уже принят. Не настаивайте.': "The password has been accepted. Please don't insist.",
  Предупреждение: 'A Warning',
  'Запись Кайскин предупреждает: Бамос доделывает всё подряд, и криво. У двери хранилища падает зверь.':
    'A recording of Kaiskyn warns them: Bamos finishes everything, and finishes it badly. A beast falls at the door of the vault.',
  'Вы воры или стажёры. Стажёрам даю одно слово. Работайте.': 'You are thieves or trainees. Trainees get one word. Work.',
  'Ворам даю восемь. За дверью Бамос. Он доделывает всё. Криво. Предупредила.':
    'Thieves get eight. Bamos lies inside. It finishes everything. Badly. Warned.',
  'Криво. Мне нравится.': 'Badly. I like it.',
  'Поэтому трогать его будем не мы.': "So it won't be us who touch it.",
  'Потолок прогибается. Кто-то тяжёлый идёт по нему и выбирает место.':
    'The ceiling sags. Something heavy is walking across it, choosing a spot.',
  'Этот в списке изменений не значился.': "That one wasn't in the release notes.",
  'Медленнее... ещё медленнее... Вот и пауза.': 'Slower... slower still... And there is the rest.',
  'Войти в хранилище': 'Enter the vault',
  'Вторая капсула': 'The Second Pod',
  Капсула: 'Pod',
  '{name} возвращается в хранилище. Одна капсула пуста, во второй кто-то ждёт.':
    '{name} comes back to the vault. One pod is empty, and somebody waits in the other.',
  'Две капсулы. Одна пустая, и стекло ещё тёплое.': 'Two pods. One is empty, and its glass is still warm.',
  'Во второй стоят с закрытыми глазами. Бирки нет.': 'In the other somebody stands with closed eyes. No tag.',
  'Рост тот же. Плечи те же. Записано карандашом.': 'Same height. Same shoulders. Noted in pencil.',
  'Это твой дублёр?': 'Is that your understudy?',
  Помахать: 'Wave',
  'Постучать по стеклу': 'Knock on the glass',
  'Никто не машет в ответ. Только стекло запотело. Изнутри.': 'Nobody waves back. But the glass has misted over. From inside.',
  'Тук. Тишина. Все отходят, и тогда из капсулы: тук.': 'Knock. Silence. Everyone walks away, and then, from the pod: knock.',
  'Подождёт. Я тоже {ждал|ждала}.': 'It can wait. So did I.',
  'За стеклом кто-то терпеливый.': 'Behind the glass there is somebody patient.',
  Груз: 'Cargo',
  'В хранилище стоят два пустых сосуда. Один получает имя, Бамос и бирку.':
    'Two empty vessels stand in the vault. One of them gets a name, Bamos and a tag.',
  'Два сосуда. Внутри пусто, инструкции нет. Бамос влезет в любой.':
    'Two vessels. Nothing inside, no manual. Bamos will fit into either.',
  'Тогда выбирай. Второму скажем, что он запасной.': "Then choose. The other we'll call the spare.",
  'Инструкцию приложим?': 'Do we enclose any instructions?',
  'Только бирку.': 'Just the tag.',
  'Прийти в себя': 'Wake up',
  'Верх. Не кантовать': 'This Side Up',
  '{name} приходит в себя среди ящиков. Веклайт читает бирку, Дашас делает первый снимок.':
    '{name} wakes among crates. Veklaith reads the tag, Dashas takes the first picture.',
  'Бирка на запястье. «Верх. Не кантовать». Адреса нет. Записано.':
    'A tag on the wrist. "This side up. Do not drop." No address. Noted.',
  'Груз, и живой! Я Дашас, а вот он, который всё записывает, Веклайт. Мы с поезда. А тебя как зовут?':
    "Live cargo! I'm Dashas, and he's Veklaith, the one who keeps writing things down. We're from the train. What's your name?",
  'Назвать имя': 'Say the name',
  'На бирке не написано?': "Isn't it on the tag?",
  'Коротко и в фокусе. Беру.': "Short and in focus. I'll take it.",
  'На обороте. «{name}». Почерк казённый. Записано.': 'On the back. "{name}". An official hand. Noted.',
  'А что было до ящиков?': 'And before the crates?',
  'Потолок.': 'A ceiling.',
  'А у меня был лёд, меня прямо из него вырезали! Зато есть сорок две версии, кем я была раньше. Хочешь одну?':
    "With me it was ice, they cut me right out of it! But I've got forty-two versions of who I was before. Want one?",
  'Станция в осаде. Поезд внизу, лифт за складом. Версии потом.':
    'Station under siege. Train below, lift behind the store. Versions later.',
  'Выбраться из Тумрабет к лифту': 'Find the way out of Tumrabet to the lift',
  Накладные: 'Waybills',
  'Двое Вома едят накладные. {name} находит биту, у которой нет хозяина.':
    'Two Voma are eating waybills. {name} finds a bat that belongs to nobody.',
  'Вома. Двое. Едят накладные, начали с неподписанных.': 'Voma. Two. Eating waybills, unsigned ones first.',
  'Они едят всё, что не доделали! Так что не стой без дела.':
    "They eat whatever was left unfinished! So don't leave anything hanging.",
  'Ящик «Забытые вещи». В нём бита. На бирке: «Ничья».': 'A crate of lost property. In it a bat. On its tag: "Nobody\'s".',
  'Теперь чья-то.': "Somebody's now.",
  'Замах широкий. Цель поражена. Лампа тоже.': 'A wide swing. Target hit. Lamp as well.',
  'Включить питание двери у лифта': 'Power the door by the lift',
  Щиток: 'The Fuse Box',
  'Щиток разобран на середине ремонта. {name} протягивает руку, и ремонт заканчивается.':
    'Somebody left the fuse box half repaired. {name} reaches out, and the repair is finished.',
  'Щиток бросили чинить на середине: провода торчат врозь, инструкция открыта на шестом шаге. {name} протягивает руку, и провода сами находят друг друга.':
    'Somebody gave up in the middle of a repair: loose wires, a manual open at step six. {name} reaches out, and the wires find each other by themselves.',
  'Стой! Как ты это {сделал|сделала}?': 'Wait! How did you do that?',
  'Никак. Там немного оставалось.': "I didn't. There wasn't much left to do.",
  'Щиток починен. Лампа над ним теперь светит вбок. Записано.': 'Fuse box mended. The lamp above it now shines sideways. Noted.',
  'Дойти до лифта': 'Reach the lift',
  'Тревога номер десять': 'Alarm Number Ten',
  'Перетрайн держит лифт в одиночку. Вчетвером выходит быстрее.':
    'Peretrain is holding the lift alone. With four it goes faster.',
  'Стоять. Лифт занят.': "Halt. Lift's taken.",
  'Чем?': 'By what?',
  'Ими.': 'Them.',
  'У вас кровь!': "That's blood!",
  'Не вся.': 'Not all mine.',
  'Гав. (С упрёком.)': 'Woof. (Reproachfully.)',
  'Он преувеличивает. Наверх. К Фогор.': 'He exaggerates. Upstairs. To Fogor.',
  'Расспросить Фогор о положении на станции (главный пульт)': 'Ask Fogor how the station stands (main console)',
  'Сзади. Осторожно.': 'Behind you. Careful.',
  'Лифт свободен.': "Lift's free.",
  'Гав. (Провожает до дверей.)': 'Woof. (Sees you to the door.)',
  'Врач? Нет. Занят.': 'Doctor? No. Busy.',
  'Десять тревог. Вернулся.': 'Ten alarms. Came back.',
  'Пёс здоров.': "Dog's well.",
  'Щиту нужно три часа калибровки, станция продержится двадцать минут. Фогор извиняется перед пультом.':
    'The shield needs three hours to calibrate, the station will hold for twenty minutes. Fogor apologises to the console.',
  'Простите, пульт, я вас перебью. Здравствуйте! Щит почти готов: осталось три часа.':
    'Forgive me, console, I must interrupt. Hello! The shield is nearly ready: three hours to go.',
  'Станции осталось двадцать минут. Записано.': 'The station has twenty minutes left. Noted.',
  'Запишите, пожалуйста, и ущерб. Весь, какой будет, на моё имя.':
    'Do note the damage too, please. Whatever there is going to be. In my name.',
  'А {name} умеет доделывать! Само выходит.': 'But {name} can finish things! It just happens.',
  'Что именно доделывать?': 'Finish what, exactly?',
  'Пока всё.': 'So far, everything.',
  'Положить руку на главный пульт': 'Put a hand on the main console',
  'Пульт вон там. Не бойтесь, он не бьётся током: я попросила.':
    "The console is over there. Don't worry, it won't shock you. I asked it not to.",
  'Лифт вниз открыт. Всё, что разобьёте по дороге, уже оплачено.':
    'The lift goes down now. Whatever you break on the way is paid for already.',
  'Лифт у входа. Простите, лифт, вам сегодня не присесть.':
    "The lift is by the entrance. Forgive me, lift, you're on your feet all day.",
  'За окнами черно от Вома. Чернота шевелится и подходит ближе.':
    'Outside it is black with Voma. The blackness stirs and comes closer.',
  'Вот это кадр! То есть ужас. Ужасный кадр!': 'What a shot! I mean, how awful. What an awful shot!',
  'У пульта Фогор. Рыжая. Разговаривает с приборами. Те слушаются.':
    'By the console: Fogor. Red hair. Talks to the instruments. They obey.',
  'Телескоп, знакомьтесь, это гости. Гости, он стесняется.': "Telescope, these are guests. Guests, he's shy.",
  'Семья прислала ответ. Сорок страниц о манерах. Не дочитала, и как же хорошо!':
    'My family has answered. Forty pages on manners. I never finished them, and how lovely that is!',
  'Три часа за секунду': 'Three Hours in a Second',
  'Под рукой {name} калибровка завершается сразу. Заодно уходит письмо, которое Фогор писала два года.':
    "Under {name}'s hand the calibration is over at once. So is the letter that Fogor had been writing for two years.",
  'На экране: «Осталось 2 ч 58 мин». {name} кладёт руку на пульт. На экране: «Осталось 0 с».':
    'On the screen: "2 h 58 min left". {name} puts a hand on the console. On the screen: "0 s left".',
  'По всей станции разом звенят микроволновки.': 'All over the station every microwave goes ping.',
  'Три часа за секунду. Записано дважды.': 'Three hours in a second. Noted twice.',
  'Ой. Простите... Оно и письмо моё отправило. Домой! Я два года не могла придумать последнюю фразу.':
    "Oh. Forgive me... It has sent my letter as well. Home! For two years I couldn't think of the last sentence.",
  'На экране: «...и больше не присылайте женихов. Фогор».': 'On the screen: "...and send no more suitors. Fogor".',
  'Хорошая фраза': 'A good sentence',
  'Письмо можно вернуть?': 'Can you get it back?',
  'Ужасно грубая. Простите, я повешу её в рамку.': "It's dreadfully rude. Forgive me, I'm going to have it framed.",
  'Можно, конечно! Только... не надо. Простите, почта, пусть идёт.':
    "Of course I can! Only... I won't. Forgive me, mail, do carry on.",
  'Щит закрыт. Новых Вома не будет. Старые внизу, у поезда.': 'Shield closed. No new Voma. The old ones are below, by the train.',
  'А там Квайник! Одна, с полным кофейником!': 'And so is Quainyk! All alone, with a full coffee pot!',
  'Спуститься в зону снабжения': 'Go down to the supply zone',
  'На экране по-прежнему: «Осталось 0 с». Щит держится.': 'The screen still says: "0 s left". The shield is holding.',
  'Чужой пульт. Сначала стоит спросить Фогор.': "It's somebody else's console. Better ask Fogor first.",
  Фонарик: 'The Torch',
  'Ребёнок возвращает фонарик, который ему дали воры.': 'A child brings back the torch that the thieves had lent it.',
  'Тётя с нитками сказала вернуть, если не погаснет. А её нет. А ты тоже светишься.':
    "The lady with the threads said to bring it back if it doesn't go out. But she's gone. And you glow too.",
  'Давай мне.': "I'll take it.",
  'А почему ты светишься?': 'But why do you glow?',
  'Обновление.': 'An update.',
  'А почему лифт не едет вбок?': "But why doesn't the lift go sideways?",
  'Последняя коробка. Я так говорю с утра.': "The last box. I've been saying that since morning.",
  'Берите. Недобранную коробку они едят первой.': "Do buy something. It's the half-packed boxes that they eat first.",
  'Пять дронов': 'Five Drones',
  'В зоне снабжения полно Вома. После боя приходит Квайник с кофейником и показывает дорогу к поезду.':
    'The Supply Zone is full of Voma. After the fight Quainyk turns up with a coffee pot and points the way to the train.',
  'Их тут больше, чем ящиков!': 'There are more of them than crates!',
  'Ящиков сорок. Записано.': 'Forty crates. Noted.',
  'Квайник, мы нашли груз без адреса! Зовут {name}.': "Quainyk, we've found cargo without an address! This is {name}.",
  'Тогда несите ровно. И глотните: поможет или запомнится.':
    "Then carry it level. And have a sip: it helps, or you'll remember it.",
  'Запомнится.': "I'll remember it.",
  'До платформы полчашки ходу, только света там нет: рычаг у дальней стены. А я к поезду, он не любит, когда при нём стреляют.':
    "It's half a cup to the platform, but there's no light: the lever is at the far wall. I'm off to the train, he hates shooting.",
  'Подать питание на платформу': 'Power the platform',
  'Половина рычага': 'Half a Lever',
  'Рычаг платформы опущен наполовину. {name} опускает вторую половину.':
    "The platform's lever is halfway down. {name} lowers the other half.",
  'Рычаг опущен до середины. Под ним записка: «Ушёл на перерыв, доделаю».':
    'The lever is halfway down. Under it, a note: "On my break, will finish".',
  'Перерыв окончен.': "Break's over.",
  'Перейти мост к платформе': 'Cross the bridge to the platform',
  'Платформа без номера': 'The Unnumbered Platform',
  'Кайскин требует вернуть экспонат, с неба падает зверь, {name} встаёт у него на пути.':
    'Kaiskyn wants her exhibit back, a beast falls from the sky, and {name} stands in its way.',
  'Даю шесть слов. Это мой экспонат. Положите на место.': 'Six words. That is mine. Put it back.',
  'Экспонат пришёл сам!': 'The exhibit walked here!',
  'Ходит. Впервые с весны мне не скучно.': "It walks. First time since spring that I'm not bored.",
  'Даю одно слово. Бегите.': 'One word. Run.',
  'Место у окна': 'A Window Seat',
  'Зверь упал, {name} падает следом. Трость Лаблун усыпляет Бамос, Квайник предлагает место в поезде.':
    "The beast is down, and {name} falls next. Lablun's cane puts Bamos to sleep, Quainyk offers a seat on the train.",
  'Тише, коллега, он задремал. У вас в груди живёт Бамос, и моя трость его укачала. А спина, увы, не спит.':
    'Hush, colleague, it has dozed off. Bamos is living in your chest, and my cane has rocked it to sleep. My back, alas, is wide awake.',
  'Он всё доделывает.': 'It finishes everything.',
  'Да, и криво. А на его свет приходят вот такие звери. Кадр третий: вы учитесь доделывать раньше него. Это долгий кадр.':
    'Yes, and badly. And beasts like that one come for its light. Frame three: you learn to finish things before it does. That is a long frame.',
  'Расписка. Носильщик, одна штука. Содержимое шумит. Претензий нет.': 'Receipt. Porter, one piece. Contents noisy. No claims.',
  'Второй сосуд обижен. Мой офис наверху. Зайдите. Если доживёте.':
    'The second vessel is hurt. My office is upstairs. Drop in. If you live.',
  'Ну, садись. У окна свободно, отходим через чашку.': "Well, take a seat. There's one by the window, and we leave in one cup.",
  Еду: "I'm coming",
  'А куда?': 'Where to?',
  'До конца линии. Сама ни разу не доезжала.': "To the end of the line. I've never made it there myself.",
  'Сесть на поезд': 'Board the train',
  'Пассажир или багаж': 'Passenger or Luggage',
  'Хидрескан просит билет. Билета нет, зато есть бирка, и {name} едет как багаж.':
    'Hidreskan asks for a ticket. There is no ticket, but there is a tag, and {name} travels as luggage.',
  'Хидрескан рад видеть пассажира! Хидрескан просит билет.':
    'Hidreskan is glad to see a passenger! Hidreskan asks for the ticket.',
  'Билета нет': "There's no ticket",
  'Вот бирка': "Here's my tag",
  'Не отвечать': 'Give no answer',
  'Без билета Хидрескан волнуется. Ой, а что у пассажира на руке?':
    "Without a ticket Hidreskan worries. Oh, and what is that on the passenger's wrist?",
  '«Верх. Не кантовать». Хидрескан всё понял: это багаж! Багаж едет бесплатно.':
    '"This side up. Do not drop." Now Hidreskan understands: this is luggage! Luggage travels free.',
  'Я не багаж.': "I'm not luggage.",
  'Весь багаж так говорит.': "That's what all luggage says.",
  'Касса у стены просыпается. На табличке имя: Zadavorero. Печатает: «КУДА?»':
    'The ticket machine by the wall wakes up. Its name plate says Zadavorero. It prints: "WHERE TO?"',
  'До конца': 'To the end',
  'Касса печатает: «ЗНАЧИТ, ДО КОНЦА».': 'The ticket machine prints: "TO THE END, THEN".',
  'Касса печатает: «ТУДА ДАВНО НЕ БЕРУТ. ОФОРМЛЯЮ».': 'The ticket machine prints: "NOBODY GOES THERE NOW. ISSUING".',
  'Следом падают телефон, десять пропусков и квитанция: «БАГАЖ, 1 МЕСТО, ТЁПЛОЕ».':
    'Then a phone drops out, ten passes and a receipt: "LUGGAGE, 1 PIECE, WARM".',
  'Познакомиться с командой и найти Квайник': 'Meet the crew and find Quainyk',
  Отправление: 'Departure',
  'Поезд отходит от станции. Впереди Квеклим-VI, где рельс кончается.':
    'The train leaves the station. Ahead lies Queklim-VI, where the rail ends.',
  'До Квеклим-VI две чашки. Там рельс обрывается, так что третью не наливаю.':
    "Two cups to Queklim-VI. The rail breaks off there, so I'm not pouring a third.",
  'Почему обрывается?': 'Why does it break off?',
  'Рельс держится, пока по нему ездят. А туда давно никто не ездит.':
    'A rail lasts as long as trains use it. And nobody goes there any more.',
  Поехали: "Let's go",
  'Ещё минуту': 'One more minute',
  'Правильно. Кофе как раз остывает до съедобного.': 'Quite right. The coffee is just cooling down to edible.',
  'Станция за окном становится точкой, а потом воспоминанием. Первым.':
    'In the window the station turns into a dot, and then into a memory. The first one.',
  'Хидрескан поёт багажу колыбельную. Багаж может спать стоя.':
    'Hidreskan is singing the luggage a lullaby. Luggage may sleep standing up.',
  'Отдохнуть на диване, пока поезд идёт': 'Rest on the sofa while the train runs',
  'Диван принимает всех. Отряд отдохнул.': 'The sofa has room for everyone. The party has rested.',
  'Диван принимает всех. Одна чашка пути, вторая. {name} закрывает глаза.':
    'The sofa has room for everyone. One cup of road, then another. {name} falls asleep.',
  'Хидрескан просит не спать до отправления. Багаж тогда теряют.':
    'Hidreskan asks you not to sleep before departure. That is how luggage gets lost.',
  Буфет: 'Buffet',
  'Подарки за уровень': 'Presents for levels',
  'Как дела?': 'How are things?',
  Потом: 'Later',
  'Хидрескан проверил расписание. Оно в порядке, а Хидрескан всё равно волнуется.':
    'Hidreskan has checked the timetable. It is in order, and Hidreskan worries all the same.',
  'Кормить багаж не положено. Поэтому Хидрескан поставил суп и отвернулся.':
    'Luggage is not to be fed. So Hidreskan has put down some soup and is looking the other way.',
  'Хидрескан вымыл багажную полку и сразу с неё съехал. Пассажиру туда пока нельзя.':
    "Hidreskan has washed the luggage shelf and slid right off it. The passenger can't go up there just yet.",
  'Половину дороги помню я, половину кофе. Пока что мы с ним не спорим.':
    "I remember half of the road, and the coffee remembers the other half. So far we haven't argued.",

  'Кадр первый: вы садитесь, коллега. Кадр второй: я рассказываю о молодости. Третьего кадра нет, уснули оба.':
    'Frame one: you sit down, colleague. Frame two: I talk about my youth. There is no frame three, both fell asleep.',
  'Трость, пожалуйста, не трогайте. Проснётся, и мы с вами позавтракаем на потолке.':
    "Please don't touch the cane. If it wakes up, you and I will be having breakfast on the ceiling.",
  Раскадровка: 'Storyboard',
  'Лаблун объясняет, чего хочет свет в груди, и обещает трость.':
    'Lablun explains what the light in the chest wants, and promises his cane.',
  'Кадр первый: коллега входит. Кадр второй: коллега молчит, а спросить хочет.':
    'Frame one: a colleague enters. Frame two: my colleague says nothing, but there is a question coming.',
  'Что оно хочет?': 'What does it want?',
  'Кадр третий: чай': 'Frame three: tea',
  'Чтобы всё кончилось, коллега. Хорошо или плохо, ему всё равно. Вам нет, и в этом весь сюжет.':
    "Everything to be over, colleague. Well or badly, it doesn't mind. You do, and that is the whole plot.",
  'Вот кто понимает ритм! Чай у Хидрескан. Кофе у Квайник. Кофе не берите.':
    "Now there's a sense of timing! Hidreskan has tea. Quainyk has coffee. Don't take the coffee.",
  'Если опять засветитесь, идите ко мне. Я бы и сам пришёл, да спина не пускает.':
    "Should you glow again, come to me. I would come to you, but my back won't let me.",
  'Архив цел. Новых полок две. Одна о тебе. Пока пустая.': 'Archive intact. Two new shelves. One about you. Empty so far.',
  'Хороший кофе. Не шучу.': 'Good coffee. No joke.',
  'Новая папка': 'A New Folder',
  'Веклайт заводит на {name} папку и спрашивает о цели поездки.':
    'Veklaith opens a folder on {name} and asks for the purpose of the journey.',
  'Новая папка. Имя: есть. Прошлое: потолок. Цель поездки?': 'New folder. Name: yes. Past: a ceiling. Purpose of journey?',
  Посмотреть: 'To look around',
  'Мне сказали сесть': 'I was told to take a seat',
  'Честная цель. Первая за год. Записано.': 'An honest one. First this year. Noted.',
  'Кто сказал?': 'By whom?',
  'Голос. С паузами.': 'A voice. With rests in it.',
  'С паузами. Подчёркнуто.': 'With rests. Underlined.',
  'Окно слева. Кофе справа. Дашас везде. Закрывай лицо заранее.':
    'Window, left. Coffee, right. Dashas, everywhere. Cover your face early.',
  'Слушай, версия сорок три: меня тоже забыли на складе, а отопление выключили. Снимаем?':
    'Listen, version forty-three: I was forgotten in storage too, and they turned the heating off. Shall we shoot it?',
  'Не смотри в объектив! Смотри, будто едешь домой. Ладно, дубль два.':
    "Don't look at the lens! Look as if you're going home. All right, take two.",
  'Первый снимок': 'First Picture',
  'Дашас снимает {name} у окна. У обоих это самый ранний снимок.':
    "Dashas takes {name}'s picture by the window. Neither of them has an earlier one.",
  'Встань к окну! Первый снимок на борту, это традиция. Я её только что завела.':
    "Stand by the window! First picture on board, it's a tradition. I've just started it.",
  Улыбнуться: 'Smile',
  'Стоять ровно': 'Stand straight',
  'Это улыбка? Считаем, что улыбка. Снято!': "Is that a smile? We'll call it a smile. Got it!",
  'Как на паспорт! Паспорта нет, а снимок уже есть. Снято!': "Like a passport! No passport yet, but here's the picture. Got it!",
  'Теперь у тебя есть «раньше». Целых две секунды. Завидую.': 'Now you have a "before". Two whole seconds of it. I envy you.',
  'Хидрескан не открывает дверь на ходу. Хидрескан однажды открыл.':
    "Hidreskan doesn't open the door while the train moves. Hidreskan once did.",
  'Кофе налит доверху. Ложка стоит сама.': 'Filled to the brim. The spoon stands by itself.',
  'Кофейник пуст. Квайник варит раз в день: чаще не выдерживает посуда.':
    "The coffee pot is empty. Quainyk brews once a day. The crockery can't take more.",
  'Сорок снимков Веклайт. На каждом он выходит из кадра.': 'Forty pictures of Veklaith. In each he is leaving the frame.',
  'А сорок первый твой: стоишь у окна и не убегаешь.':
    "But the forty-first is yours: you stand by the window, and you aren't running away.",
  'Между снимками висит рисунок: светящийся человек и фонарик. Подпись: «А почему ты не пишешь?»':
    'A drawing hangs between the pictures: somebody who glows, and a torch. It says: "But why don\'t you write?"',
  'Последняя запись: «Ехал хорошо, вышел не там. Спасибо». Без подписи.':
    'The last entry: "Good journey, wrong stop. Thank you". No signature.',
  'Тележка едет по вагону сама и останавливается у того, кто голоден.':
    'The trolley rolls through the car by itself and stops where somebody is hungry.',
  'Отражение моргает на полсекунды позже.': 'The reflection blinks half a second late.',
  'На экране помехи. Хидрескан каждое утро протирает их тряпочкой.':
    'Static on the screen. Hidreskan wipes it with a cloth every morning.',
  'Даю два слова. Ещё здесь.': 'Two words. Still here.',
  'Носильщик. Дверь закрывается сама.': 'Porter. The door closes by itself.',
  'Двести пятнадцатый': 'Two Hundred and Fifteen',
  'В симуляции Зебрер никто не дошёл до конца. Кайскин посылает того, кто не умеет бросать на середине.':
    "Nobody has ever reached the end of the simulation Zebrer. Kaiskyn sends the one who can't leave things halfway.",
  'Симуляция Зебрер. Двести четырнадцать испытателей. Все ушли на середине.':
    'The simulation Zebrer. Two hundred and fourteen testers. All left in the middle.',
  'Почему?': 'Why?',
  'Даю одно слово. Ужин.': 'One word. Supper.',
  'И ещё пять. Войдите. Доиграйте. Потом скажите спасибо.': 'And five more. Enter. Finish. Then say thanks.',
  'Добро пожаловать. Обычно здесь говорят: «Я на минутку».': 'Welcome. This is where people say: "I can\'t stay long".',
  'До титров': 'As Far as the Credits',
  '{name} доходит до конца, и Зебрер впервые показывает титры. Кайскин удивлена.':
    '{name} reaches the end, and for the first time Zebrer shows its credits. Kaiskyn is surprised.',
  'Дойти до титров': 'As Far as the Credits',
  'Из симуляции Зебрер ушли на середине двести четырнадцать испытателей. Кайскин хочет знать, что там в конце.':
    'Two hundred and fourteen testers have walked out of the simulation Zebrer halfway. Kaiskyn wants to know how it ends.',
  'Зайти в офис Кайскин': "Drop in at Kaiskyn's office",
  'Включить Зебрер': 'Switch Zebrer on',
  'Дойти в Зебрер до конца': 'Reach the end of Zebrer',
  'Рассказать Кайскин о титрах': 'Tell Kaiskyn about the credits',
  'Там были титры.': 'There were credits.',
  'Я не писала титров.': 'I wrote no credits.',
  'Он сам. Вы в них первая.': 'It did that itself. You come first in them.',
  'Даю два слова. Я удивлена.': "Two words. I'm surprised.",
  'Второй сосуд стоит за стеклом, лицом к стене. Обижен.': 'The second vessel stands behind the glass, facing the wall. Hurt.',
  'Подарок с опозданием': 'A Present, Late',
  'Хидрескан стеснялся дарить подарки за уровень и копил их на полке. Теперь их можно забрать.':
    'Hidreskan was too shy to give presents for each level and saved them on a shelf. Now they can be collected.',
  'Хидрескан готовил подарок к каждому уровню и каждый раз стеснялся. Теперь их целая полка. Они разложены по грусти.':
    'Hidreskan had a present ready for every level, and every time he was too shy. Now there is a whole shelf. They are sorted by sadness.',
  'Начнём с самого грустного.': "Let's start with the saddest.",
  'Он липкий.': 'It is sticky.',
})

// The six portraits
addEnDict({
  'Даю три слова. Это я. Дальше.': "Three words. That's me. Next.",
  'Остальное в буклете. Буклет раскуплен. Мной.': 'The rest is in the booklet. The booklet is sold out. I bought it.',
  'Портрет смотрит на дверь.': 'The portrait looks at the door.',
  'Под рамкой камера. Помашем.': "There's a camera under the frame. Let's wave.",
  'Даю пять слов. Придумал зонтик от метеоров. Жив.': 'Five words. Invented a meteor umbrella. Alive.',
  'Зонтик тоже. Стоит в углу.': 'So is the umbrella. It stands in the corner.',
  'Смелый зонтик.': 'A brave umbrella.',
  'Версия один и две дырки.': 'Version one and two holes.',
  'Два слова. Странный тип.': 'Two words. Odd fellow.',
  'Доказал, что его нет. Взносы платит вовремя.': "Proved that he doesn't exist. Pays his dues on time.",
  'Вот кто умеет уходить.': 'There is one who knows how to leave.',
  'Удалил себя и оставил копию.': 'Deleted himself and left a copy.',
  'Дарю четыре слова. Часы у меня. Опаздываю.': "Four words, free. His clock's here. Late.",
  'Его часы отстают из вежливости. Пропускают остальных.': 'His clocks run slow out of politeness. They let the others pass.',
  'Ленто. Одобряю.': 'Lento. I approve.',
  'Это не вежливость, это задержка сети.': "That isn't politeness, that's network lag.",
  'Построил город в банке. Город подал жалобу.': 'Built a city in a jar. The city filed a complaint.',
  'Одно слово. Обоснованно.': 'One word. Justified.',
  'Они там репетируют?': 'Are they rehearsing in there?',
  'Они там судятся.': 'They are suing.',
  'Чинит всё. Особенно целое.': 'Mends everything. Whole things above all.',
  'Три слова. Не пускать. Никогда.': 'Three words. No entry. Ever.',
  'Родственная душа нашему грузу.': 'A kindred soul for our cargo.',
  'Нет. Этот ломал вручную.': 'No. This one broke things by hand.',
})

// Subtitles of the films
addEnDict({
  'Внимание. Это не учения. Учения были вчера.': 'Attention. This is no drill. The drill was yesterday.',
  'Я почти закон...': "I've nearly fini...",
  'Капсулы. Быстро. Все.': 'Pods. Quick. Everyone.',
  'Не торопитесь. Я тоже не буду.': 'Take your time. So will I.',
  'Раз.': 'One.',
  'И два. Пауза.': 'And two. Rest.',
  'Идёт обновление. Не выключайте станцию.': 'Updating. Do not switch off the station.',
  'Установлено.': 'Installed.',
  'Витрина закрыта паролем. Была.': 'The display case has a password. Had.',
  'Двое. Нам нужен один.': 'Two. We need one.',
  'Слушай, груз. Сейчас будет громко, потом тихо.': 'Listen, cargo. It will be loud now, then quiet.',
  'Тебя найдут и скажут: «Садись»... Садись.': 'They will find you and say: "Take a seat"... Take it.',
  'Дышит. Глаза открываются. Записано.': 'Breathing. Eyes opening. Noted.',
  'Не моргай! Хотя моргай, так живее.': "Don't blink! Or do, it looks livelier.",
  'Снято!': 'Got it!',
  'Четверо. Мало.': 'Four. Too few.',
  'Трое. Записано.': 'Three. Noted.',
  'Доброе утро. Кофе горячий, путь свободен. Пока что.': 'Good morning. The coffee is hot, the track is clear. For now.',
  'К платформе подходит... Это не поезд.': "Now arriving at the platform... That's no train.",
  'На это у меня версий нет!': "I've got no version for this!",
  'Стой! Это не дубль, слышишь?': "Stop! This isn't a take, do you hear?",
  'Кадр первый: вы светитесь. Кадр второй: уже нет.': 'Frame one: you glow. Frame two: no longer.',
  'Держите чашки. Поручни для новичков.': 'Hold your cups. The rails are for beginners.',
})
