// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Keys must repeat the Russian text in full, including line breaks and punctuation, since the
// whole string is the key. The leading marks belong to the text and have to survive translation:
// '#' opens the title of a hearing, and '~' stands before each line of the list of marks, which
// has five lines in both languages. The first line break after '#' parts the title from the body.
// Values that contain an apostrophe are mostly put in double quotes, and those with both kinds of
// quote need escapes. If a key were repeated, the later entry would win.
addEnDict({
  'Ваша честь; дома просто Бе': 'Your Honour; at home, just Beth',
  'Гретакс Рупагар, комиссия Хужизу': 'Grethax Rupagar, the Huzhyzu commission',
  'Гретакс Рупагар, квартира над судом': 'Grethax Rupagar, the flat above the court',
  'Судья и дознаватель Хужизу. Разбирает дела тех, кому давно пора закончиться, а они не хотят. Три слушания в день, после каждого запись в дневнике, и по слогу дневник от протокола не отличить.\nГолоса не повышает и никого не пугает. Просто ждёт с кистью над бумагой. Дольше девяти минут этого ещё никто не выдержал.':
    'Judge and examiner of Huzhyzu. She hears the cases of those who should have ended long ago and would rather not. Three hearings a day, a diary entry after each, and nobody could tell the diary from the minutes.\nShe never raises her voice or threatens anyone. She merely waits, brush above the paper. The record for enduring this is nine minutes.',
  'Вы всё записываете?': 'Do you take everything down?',
  'В протокол: задан вопрос. Спрашивающий пожалел. Спрашивающий ищет глазами дверь.':
    'For the record: a question was put. The questioner regrets it. The questioner is looking round for the door.',
  'Сдаёт в архив по девять томов в месяц. Хорошие тома, мягкие.': 'Sends the archive nine volumes a month. Good volumes. Soft.',
  'Случалось ли вам кого-нибудь жалеть?': 'Have you ever felt sorry for anyone?',
  'Трижды в день. На приговор не влияет. Влияет на почерк.':
    'Three times a day. It does not affect the verdict. It affects the handwriting.',
  'Подтверждаю всеми руками. Вечером у неё буквы лежат.': 'Confirmed by all hands. By evening her letters are lying down.',
  'Пометки, принятые в её протоколах': 'Marks Used in Her Minutes',
  '~Точка на полях: солгал.\n~Две точки: солгал, чтобы кого-то выгородить.\n~Кружок: дать воды.\n~Красная черта: сказал правду и сам удивился.\n~Клякса: судья отвлеклась. Причину не выяснять.':
    "~A dot in the margin: lied.\n~Two dots: lied to cover for someone.\n~A circle: fetch water.\n~A red stroke: told the truth and was surprised.\n~A blot: the judge's mind wandered. Do not enquire.",
  '#Слушание утреннее. Пекарь\nОбвиняемый просрочил кончину на одиннадцать лет. Спрошен о причине.\n«Закваска, ваша честь. Её каждый день кормить надо. Ей двести лет, она чужих боится».\nСуд осмотрел закваску. Закваска вздохнула. Суд спросил, нет ли родни. Родни нет. Учеников нет. Суд молчал шесть минут, затем спросил, чем кормят и в котором часу.\nПриговор исполнен в полдень, обвиняемый не возражал. В дневник: встаю теперь в четыре. Она меня всё ещё боится, но уже поднимается.':
    '#Morning Hearing. The Baker\nThe accused is eleven years overdue for his death. Asked why.\n"It\'s the sourdough, Your Honour. She needs feeding daily. She\'s two hundred, and shy of strangers."\nThe court inspected the sourdough. The sourdough sighed. The court asked after relatives. None. Apprentices, none. The court was silent for six minutes, then asked what it is fed, and at what hour.\nSentence carried out at noon, the accused not objecting. Diary: I now get up at four. She is still shy of me, but she rises.',
  '#Слушание ночное. Шкаф\nИстица: судья Кусайт, в одеяле. Ответчик: то, что в шкафу. Начато в два часа десять минут.\nОтветчику предложено назваться. Молчал. Предложено выйти. Уклонился. Произведён обыск: мантия, зонт, зелёный хвост самой истицы, который хихикал.\n«Т-теперь вы скажете, что там никого не было».\nСуд такого не скажет. Суд признал ответчика виновным заочно и выслал за борт навечно. Дверца опечатана. Истица уснула на плече суда. Суд не менял позы до рассвета и левой рукой пишет плохо.':
    "#Night Hearing. The Wardrobe\nPlaintiff: Judge Kusaith, in a blanket. Defendant: the thing in the wardrobe. Opened at ten past two.\nDefendant invited to give its name. Silent. Invited to come out. Declined. A search yielded one gown, one umbrella and the plaintiff's own green tail, sniggering.\n\"N-now you'll tell me there was never anything there.\"\nThe court will tell her no such thing. The court found the defendant guilty in its absence and banished it overboard for life. Door sealed. The plaintiff fell asleep on the court's shoulder. The court did not move until dawn, and writes badly left-handed.",
  '#Заседание выездное. Полдня\nПрисутствуют: я, сестра. Место: чайная. Повестки нет.\nЗаказано две чашки. Сестра не пьёт с тех пор, как стала деревянной, но просит горячую и держит. Спрошена, чувствует ли.\n«Левая говорит, что да».\nТочка на полях. Две точки.\nСестра спросила, нельзя ли хоть сегодня не записывать. Кисть сдана ей на хранение.\nДалее в протоколе пропуск, четыре часа. Что было, восстановить не могу. Кажется, кормили уток. Болит лицо, в области щёк.':
    '#Sitting Out of Court. Half a Day\nPresent: myself, my sister. Venue: a tea house. No agenda.\nTwo cups ordered. My sister has not drunk since she became wooden, but asks for hers hot, and holds it. Asked whether she can feel it.\n"The left one says yes."\nA dot in the margin. Two dots.\nMy sister asked whether, just for today, I might not write. Brush surrendered into her custody.\nHere the minutes have a gap of four hours. I cannot reconstruct them. Ducks may have been fed. My face aches, in the region of the cheeks.',
  '#Слушание закрытое. Обвиняемая: Бетот\nПроводится ежегодно, при одном фонаре. Суть дела: когда сестра умирала от скирны, обвиняемая должна была поставить печать. Обвиняемая сказала, что печать потерялась. Искала три дня. За три дня мастера успели собрать тело.\nГде была печать? В рукаве.\nЗнает ли обвиняемая, что за такое судит других? Знает.\nРаскаивается ли?\nЗаписано: обвиняемая молчала. Наверху скрипнула половица, это сестра вернулась с дежурства и старается не шуметь.\nЗа недостатком раскаяния дело отложено на год.':
    '#Closed Hearing. The Accused: Bethoth\nHeld yearly, by one lantern. The facts: when her sister was dying of skirna, it fell to the accused to stamp the paper. The accused said that the stamp was lost. She searched for three days. In three days the craftsmen had a body ready.\nWhere was the stamp? Up her sleeve.\nIs the accused aware that she tries others for the same? She is.\nIs she sorry?\nLet it show that the accused said nothing. A floorboard creaked overhead: her sister, home from duty, trying to be quiet.\nAdjourned for one year, for want of remorse.',
  'Бетот, Хужизу. Вы ни в чём не обвиняетесь. В протокол: обрадовались подозрительно.':
    'Bethoth, of Huzhyzu. You are not accused of anything. For the record: suspiciously relieved.',
  'Явка отмечена. Добровольная, что редкость.': 'Appearance noted. Voluntary, which is rare.',
  'Свободны. Из моей памяти не выезжать.': 'You may go. Do not leave my memory without notice.',
  'Читаю детективы с конца. Хочется хоть раз прийти на готовое.':
    'I read mysteries from the back. It is nice to find the work already done.',
  'Слова «короче говоря». После них показания удлиняются втрое.':
    'The words "to cut a long story short". Testimony trebles after them.',
  'Прошу не заносить: я рада, когда вы приходите. Поздно. Сама занесла.':
    'Off the record: I am glad when you come. Too late. I have put it on.',
  'Все едут, все когда-нибудь сойдут, и никто не подаёт апелляций. Образцовое учреждение.':
    'Everyone rides, everyone gets off some day, and nobody appeals. A model institution.',
  'Задали вопрос — молчите. Правду говорят после ответа, чтобы заполнить паузу.':
    'Ask, then keep quiet. The truth comes after the answer, to fill the silence.',
  'О Кваврол': 'About Quavrol',
  'Вызывался по делу о гробе шесть раз. Шесть раз ушёл посреди собственного признания.':
    'Summoned six times in the matter of the coffin. Six times walked out in the middle of his own confession.',
  'О Кусайт': 'About Kusaith',
  'Лучшие приговоры в комиссии. Стакан воды ставить слева, справа она его роняет.':
    'The best verdicts in the commission. Put her water on the left. On the right she drops it.',
  'Встать. Суд уже здесь.': 'All rise. The court is upon you.',
  'Этот. Подчеркнуть дважды.': 'That one. Underline twice.',
  'Обжалованию не подлежит. Печать!': 'No leave to appeal. Stamp!',
  'Рассмотрим без вас.': 'We shall proceed in your absence.',
  'Неуважение к суду.': 'That is contempt.',
  'Объявляется... перерыв...': 'The court... is in recess...',
  'На чём я остановилась? Зачитайте.': 'Where was I? Read it back.',
  'Возражений не поступило.': 'No objections were heard.',
})
