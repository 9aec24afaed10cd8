// The papers of the sky city. They reach the shelf as its story goes on.
import { addEnDict } from '../../../../core/english/record.ts'

// Adds English for the Grethax papers as soon as the module loads, pairing each Russian line with
// its translation. Lines are separate entries, so a leading «^» or «>» belongs to the key and must
// open the English too. Verse is also split by line: reorder the lullaby in its source, and the
// English lines move with it. Some details span several entries. The lieutenant's 320, 170 and 10
// add up to the 500 received, with the crossed-out noodles left out; eight heads and the ninth
// make the storm's nine. The names of the Five must agree between both versions of the tale.
addEnDict({
  'Грузовая ведомость, лист первый': 'Cargo Manifest, Sheet One',
  'Гавань Кемокс. Выгрузить по прибытии': 'Kemox harbour. To be unloaded on arrival',
  'Колышки для разметки огородов, 40 000 шт.': 'Pegs for marking out allotments, 40,000.',
  'Коврики придверные, 9000 шт.': 'Doormats, 9,000.',
  'Флаг для втыкания, 1 шт. Запасной, 1 шт.': 'Flag, for planting, 1. Spare, 1.',
  'Речь торжественная, 1 шт. Переведена с устаревшего языка одиннадцать раз.':
    'Speech, ceremonial, 1. Translated out of the obsolete language eleven times.',
  'Якорь, 1 шт. В заводской смазке.': "Anchor, 1. In the maker's grease.",
  '>Наличие проверено. Срок хранения продлён на сто лет.': '>All present. Storage extended by a hundred years.',
  '>То же. То же. То же. См. оборот.': '>Ditto. Ditto. Ditto. See over.',
  'Грузовая ведомость, лист второй': 'Cargo Manifest, Sheet Two',
  Расхождения: 'Discrepancies',
  'Табуреты. По описи 60, в наличии 60. У четырёх лишняя ножка. Ножка зелёная.':
    'Stools. Listed 60, present 60. Four have an extra leg. The leg is green.',
  'Вёсла. Не вынимаются из стойки.': 'Oars. Will not come out of the rack.',
  'Зубочистки, один ящик. Шумит на ветру.': 'Toothpicks, one crate. Rustles in the wind.',
  'Полагаю, это от сырости. Прошу прислать плотника или садовника, на усмотрение начальства.':
    'I put it down to the damp. Please send a carpenter or a gardener, as the management sees fit.',
  '>Приёмщик третьего причала': '>Tallyman, Quay Three',
  '>Извините за почерк: на карандаше почки.': '>Excuse the writing: the pencil is in bud.',
  'Большая ярмарка за один день': 'The Great Fair in a Day',
  'Из путеводителя Тавренц': "From Tavrenz's guide book",
  'Ярмарка открылась как распродажа перед высадкой. Вывески «Последние дни!» охраняются как памятники старины.':
    'The fair opened as a clearance sale before landing. Its "Last Few Days!" signs are protected as ancient monuments.',
  '^Как торговаться': '^How to haggle',
  'Первую цену называют из вежливости. Услышав её, следует пошатнуться. На второй уходят, на третьей возвращаются за забытым зонтом. Зонт можно взять напрокат у входа.':
    'The first price is named out of politeness. On hearing it, stagger. At the second, walk off; at the third, come back for your umbrella. Umbrellas may be hired at the gate.',
  '^Чего не делать': '^What not to do',
  'Не спрашивайте, скоро ли приедем.': 'Do not ask whether we are nearly there.',
  '>Спросил. Проверено лично. Больше не буду.': '>I asked. Tested in person. Never again.',
  'Чайная карта': 'The Tea List',
  'Чайная у ярмарочных ворот': 'The tea house by the fair gate',
  '^«Попутный»': '^Fair Wind',
  '^Лёгкий, ни к чему не обязывает.': '^Light, and commits you to nothing.',
  '^«Долгая вахта»': '^Long Watch',
  '^Чёрный. Одной чашки хватает до четверга.': '^Black. One cup lasts until Thursday.',
  '^«Сороковая заварка»': '^Fortieth Steeping',
  '^Кипяток с богатым прошлым. Выбор знатоков.': "^Hot water with a distinguished past. The connoisseur's choice.",
  '^«Береговой»': '^Shore Blend',
  '^С привкусом земли, как её представляет себе повар.': '^With a hint of earth, as the cook imagines it.',
  '^Подаётся в чашке, которую не качает. Многих от этого мутит.':
    '^Served in a cup that does not sway. Many find this makes them queasy.',
  '>Последнюю чашку не подаём. Только предпоследние.': '>We do not serve last cups. Only last but ones.',
  'Уговор Книжного переулка': 'The Book Alley Agreement',
  '1. Читать стоя бесплатно. Сидя за полцены. Лёжа книга считается купленной.':
    '1. Reading on your feet is free. Sitting down, half price. Lying down, you have bought it.',
  '2. Вырывать последние страницы запрещается, даже по просьбе покупателя.':
    "2. Last pages are not to be torn out, even at the customer's request.",
  '3. Кто рассказал, чем кончилось, метёт переулок.': '3. Whoever tells how it ends sweeps the alley.',
  '4. Пирожки заворачивать только в критику.': '4. Pies to be wrapped in criticism only.',
  '5. Клетку под чехлом не кормить и не поправлять. Она знает, как было на самом деле. Ей так не нравится.':
    '5. Do not feed or correct the covered cage. It knows what really happened. It does not care for it.',
  '>Подписали девять лавок. Клетка утверждает, что девятьсот.': '>Signed by nine shops. The cage says nine hundred.',
  'Куварн для начинающих': 'Kuvarn for Beginners',
  'Найдено под ножкой игрового стола': 'Found under the leg of a gaming table',
  'Играют вчетвером нефритовыми плитками. Цель: собрать четыре одинаковых раньше, чем вас хватятся на службе.':
    'A game for four, played with jade tiles. The object is to collect four alike before you are missed at the office.',
  'Плитку берут со вздохом и сбрасывают со стуком. Наоборот считается блефом.':
    'A tile is drawn with a sigh and discarded with a click. The other way round is a bluff.',
  'Если соперница уснула, не радуйтесь. Если она при этом лежит, расплатитесь сразу.':
    'If your opponent has fallen asleep, do not rejoice. If she is also lying down, pay at once.',
  'В наборе есть плитка «Берег». Кто её вытянул, заканчивает игру. По обычаю её подкладывают под ножку стола, вместе с правилами.':
    'The set includes a tile called the Shore. Whoever draws it ends the game. By custom it is put under the leg of the table, along with the rules.',
  'Пятеро из Дрогвел': 'The Five of Drogvel',
  'Как рассказывают детям': 'As told to children',
  'Было их пятеро: Зоркая, Крепкий, Быстрая, Мудрый и Тот, Кто Нёс Обед.':
    'There were five of them: the Keen-Eyed, the Strong, the Swift, the Wise, and He Who Carried the Lunch.',
  'Налетела на корабль буря о девяти головах. Зоркая увидела её за три дня. Быстрая обежала все палубы и закрыла окна. Мудрый спросил у голов, которая главная, и восемь голов отгрызли друг друга. Девятую Крепкий завязал узлом.':
    'A storm with nine heads fell upon the ship. The Keen-Eyed saw it three days off. The Swift ran round every deck and shut the windows. The Wise asked the heads which was in charge, and eight of them bit each other off. The Strong tied the ninth in a knot.',
  'А пятый? А пятый нёс обед.': 'And the fifth? The fifth carried the lunch.',
  'Спи. Вырастешь, будешь как любой из четверых.': 'Go to sleep. When you grow up you can be like any of the four.',
  'Пятеро из Дрогвел, как было': 'The Five of Drogvel, as It Was',
  'Рукопись. На полях жирные пятна': 'A manuscript. Grease spots in the margins',
  'Голов у бури не было. Был ветер, двадцать дней, и пробоина, которую мы по очереди затыкали спиной.':
    'The storm had no heads. There was wind, for twenty days, and a hole that we took turns to stop with our backs.',
  'Зоркая её проглядела и не могла себе простить. Быстрая хотела сбежать. Мудрый сказал, что надежды нет, и доказал. Крепкий плакал.':
    'The Keen-Eyed had missed it and could not forgive herself. The Swift wanted to run. The Wise said there was no hope, and proved it. The Strong cried.',
  'Каждый вечер они решали, что завтра бросят. А я говорил: хорошо, только сперва поешьте. Поев, они соглашались постоять ещё немного.':
    'Every evening they decided to give up in the morning. And I said, all right, but eat something first. When they had eaten, they agreed to stay a little longer.',
  'Их давно нет, и в сказке они лучше, чем были. Пусть. По мне, так они были лучше, чем в сказке.':
    'They are long gone, and the tale makes them better than they were. Let it. To my mind they were better than the tale.',
  '>Пятый': '>The Fifth',
  'Постановление Хужизу': 'An Edict of Huzhyzu',
  'О своевременном окончании': 'Concerning timely endings',
  'Всему, что началось, надлежит кончиться. Сие относится к жизни, службе, ремонту и тостам.':
    'Whatever has begun shall end. This applies to lives, terms of office, repairs and toasts.',
  'Уклоняющимся признаётся тот, кто трижды сказал «и последнее», пустил корни в казённый пол или покрылся золотой листвой не по сезону.':
    'A person is deemed an evader who has said "and finally" three times, put down roots in a public floor, or come into golden leaf out of season.',
  'Явившимся добровольно даётся время попрощаться. Время ограничено.':
    'Those who come forward will be given time to say goodbye. The time is limited.',
  'На плавание как таковое постановление не распространяется. Вопрос, почему, считать уклонением.':
    'This edict does not apply to the voyage as such. Asking why constitutes evasion.',
  '>Записано: судья подписала. Зажмурившись.': '>For the record: the judge signed. With her eyes shut.',
  'Сводка предсказаний': 'Summary of Predictions',
  'Отчёт за будущую неделю': 'Report on next week',
  'Во вторник прошёл дождь. Зонты вы забыли.': 'On Tuesday it rained. You forgot your umbrellas.',
  'В среду младший гадатель уронил печать и просил не вносить это в сводку.':
    'On Wednesday a junior diviner dropped a seal and asked for it to be left out of the summary.',
  'Приезжие с поезда споткнулись о порог. Порог я велела убрать заранее. Не помогло.':
    'The people from the train tripped on the threshold. I had it removed beforehand. It made no difference.',
  'Машина ответов приняла 412 вопросов, из них 409 «любит ли».':
    'The Answer Engine took 412 questions, 409 of them "does he love me".',
  'День, отведённый под неожиданность, прошёл как ожидалось.': 'The day set aside for a surprise went as expected.',
  '>Немок. Замечания ваши прочла, не согласна.': '>Nemok. I have read your comments and disagree.',
  'Журнал мастера Ловос': "Master Lovos's Log",
  'Поздоровался с молотом, с клещами, с наковальней. Потом с подмастерьями.':
    'Said good morning to the hammer, the tongs and the anvil. Then to the apprentices.',
  'Горн капризничает. Смола с мачты идёт жидкая и сладкая, как весной. Объяснил горну, что весны у нас не бывает.':
    'The forge is fretful. The sap from the mast is running thin and sweet, as it would in spring. Explained to the forge that we do not have springs here.',
  'Рубанок не хочет строгать. Говорит, доске щекотно. Я ему верю, он никогда не врал.':
    'The plane will not plane. Says the board is ticklish. I believe him, he has never lied to me.',
  'Ночью кто-то ходил по цеху. Следы острые, парные. Товрик не лаял, а залез под верстак.':
    'Something walked through the shop in the night. Sharp prints, in pairs. Tovrik did not bark, he got under the bench.',
  'Сказал инструментам, что всё хорошо. Стамеска промолчала.': 'Told the tools that all was well. The chisel said nothing.',
  'Расходы лейтенанта Бигар': "Lieutenant Bigar's Accounts",
  'На конверте с надписью «На еду»': 'On an envelope marked "For food"',
  'Получено: 500.': 'Received: 500.',
  'Меч (последний): 320.': 'Sword (the last): 320.',
  'Меч (к нему в пару, не считается): 170.': "Sword (to match it, doesn't count): 170.",
  'Лапша: 10. Зачёркнуто. Кисточка для меча: 10.': 'Noodles: 10. Crossed out. Tassel for sword: 10.',
  'Генерал, я всё верну. И за это, и за ту подпись.': 'General, I will pay it all back. This, and that signature too.',
  '>Подпись окупилась давно. Лапша у вас на столе, ход ваш. К.':
    '>The signature paid for itself long ago. The noodles are on your desk. Your move. K.',
  'Записка с задней парты': 'A Note from the Back Row',
  'Сложена птичкой. Бумага очень старая': 'Folded into a bird. The paper is very old',
  'Привет! Говорят, сегодня у мастера последний урок, потом она уходит на покой. Мы скинулись на цветы, они под партой.':
    "Hello! They say today is the Master's last lesson and then she retires. We clubbed together for flowers, they're under the desk.",
  'Она волнуется, уже второй раз говорит «и ещё одно». Жалко её. Кажется, дома её никто не ждёт.':
    "She's nervous, that's the second time she has said \"and one more thing\". I feel sorry for her. I don't think there is anyone waiting at home.",
  'После звонка пойдёшь со мной на ярмарку? Обведи: да, нет.':
    'Will you come to the fair with me after the bell? Circle one: yes, no.',
  'Ответ на заднюю парту': 'A Reply to the Back Row',
  'Тот же сгиб, другой почерк': 'The same fold, another hand',
  'Да. Обвела сразу, но всё не было случая передать: она смотрит.':
    'Yes. I circled it straight away, but there has been no chance to pass it back: she keeps looking.',
  'Тебе не кажется, что урок длинноват? У меня кончилась тетрадь. Кажется, не первая. Цветы под партой проросли сквозь пол.':
    "Doesn't this lesson seem rather long to you? I have filled my exercise book. Not the first, I think. The flowers under the desk have grown through the floor.",
  'У тебя на затылке что-то белое. Наверное, мел.': 'There is something white in your hair. Chalk, I expect.',
  'Ничего. После звонка так после звонка.': 'Never mind. After the bell, then.',
  'Зелёная печать, угол оборван': 'A green seal, one corner torn',
  '^...принимать по капле, и ничто не кончится.': '^...a drop at a time, and nothing will end.',
  '^Испытано на себе. Действует.': '^Tried on myself. It works.',
  '^Кто-нибудь, пожалуйста, дайте звонок.': '^Somebody, please, ring the bell.',
  'Свиток водного двора': 'A Scroll of the Water Court',
  'Наставление наследнику': 'Advice to an heir',
  'Всякий корабль ищет гавань. Наши предки были осторожны и взяли её с собой.':
    'Every ship seeks a harbour. Our ancestors were careful people and brought one along.',
  'Море лежит в трюме, и двор при нём. Ты будешь его ключом. Это не трудно: ключ почти всю жизнь висит на гвозде.':
    'The sea lies in the hold, and the court attends it. You will be its key. That is not hard: a key spends most of its life on a nail.',
  'Держи спину прямо, а рога в чистоте. Не плачь у воды: она принимает на свой счёт.':
    'Keep your back straight and your horns clean. Do not cry near the water: it takes things personally.',
  'Тебя будут просить открыть. Слушай не о чём просят, а как. Тому, кто устал, откажи ласково. Того, кто совсем не спешит, бойся.':
    'You will be asked to open it. Listen not to what is asked but how. Refuse the weary gently. Fear the one who is in no hurry at all.',
  'Колыбельная водного двора': 'Lullaby of the Water Court',
  'Второй свиток. Край размок': 'The second scroll. One edge is sodden',
  '^Спи, вода, не поднимайся,': '^Sleep now, water, do not rise,',
  '^Спи, не бейся о порог.': '^Do not beat against the door.',
  '^Я зажгу четыре лампы,': '^Four lamps I will light for you,',
  '^В каждой лампе огонёк.': '^Four small flames along the shore.',
  '^А уйду, так ты не сетуй,': '^If I go, then do not grieve,',
  '^Не ищи меня, вода.': '^Do not seek me on the track.',
  '^Кто закрыл тебя на ключик,': '^He who turned the little key',
  '^Тот придёт ещё сюда.': '^Is the one who will come back.',
  'Надпись на причальном камне': 'Inscription on a Mooring Stone',
  'Срисовано у самой воды': "Copied at the water's edge",
  '^ТЕМ, КТО ДОПЛЫВЁТ': '^TO THOSE WHO GET THERE',
  'Мы не знаем, какой он, ваш берег. Наверное, хуже, чем мы обещали. Там будет дуть, и что-нибудь не будет расти.':
    "We do not know what your shore is like. Worse than we promised, most likely. It will be draughty, and something or other won't grow.",
  'Всё равно сходите. Мы строили корабль не затем, чтобы вам было жалко его оставить.':
    'Go ashore all the same. We did not build the ship so that you would be sorry to leave it.',
  'Канат вязать сюда.': 'Tie up here.',
  '>Кольцо под надписью ни разу не тронуто.': '>The ring below the inscription has never been used.',
})
