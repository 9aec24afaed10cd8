// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ОБЪЕКТ; заместитель Великого Мрака': 'THE OBJECT; deputy to the Great Gloom',
  'Дромкалит, деревня роботов': "Dromkalit, the robots' village",
  'В два года её нашёл в развалинах сторожевой робот Тресодрун и, за неимением инструкции, вырастил. Родня у неё железная: Квегус, Блумпи и дядюшка Кранжо.\nЛюдей любит, но издали и понемногу. Всё, что чувствует, приписывает роботу. Тот не возражает, стоит сзади и очень внимательно смотрит на всякого, кто повысил голос.':
    "When she was two, the guardian robot Tresodrun found her in the ruins and, having no instructions to the contrary, brought her up. Her relatives are iron: Quegus, Blumpi and Uncle Kranzho.\nShe likes people, from a distance and a few at a time. Whatever she feels, she puts down to the robot. He doesn't object. He stands behind her and looks very attentively at anyone who raises their voice.",
  'Можно с тобой поговорить?': 'May I talk to you?',
  'Тресодрун говорит, что можно. Только с того места. И он спрашивает, надолго ли. И ещё ему нравится ваша пуговица.':
    "Tresodrun says you may. Only from there. And he's asking if it'll be long. And he likes your button.",
  'ПУГОВИЦА МНЕ БЕЗРАЗЛИЧНА. ОТДАЙТЕ ЕЙ ПУГОВИЦУ.': 'I AM INDIFFERENT TO THE BUTTON. GIVE HER THE BUTTON.',
  'Кем ты хочешь стать?': 'What do you want to be when you grow up?',
  'Он говорит, подъёмным краном. Но если не вырасту, то можно и механиком.':
    "He says a crane. But if I don't get tall enough, a mechanic would do.",
  'СЕСТРА ЕСТ КАШУ. ШАНСЫ ЕСТЬ.': 'SISTER IS EATING HER PORRIDGE. THERE IS A CHANCE.',
  'Как подходить': 'How to Approach',
  '~Десять шагов: помахать.\n~Пять шагов: сказать, кто вы, и подождать.\n~Три шага: сесть на корточки.\n~Один шаг: она сделает сама. Может быть, не сегодня.':
    '~Ten paces: wave.\n~Five paces: say who you are, and wait.\n~Three paces: crouch down.\n~One pace: she will take that one herself. Perhaps not today.',
  '#ЖУРНАЛ ОХРАНЫ, ДЕНЬ 1\nВ развалинах обнаружен нарушитель. Рост 84 см. На требование предъявить пропуск предъявил ложку. На предупредительный сигнал ответил своим, громче. Сигнал не отключается. Опробовано: приказ, смазка, перезапуск переворачиванием. Нарушитель поднят для выноса за периметр. Сигнал прекратился. Нарушитель опущен. Сигнал возобновился. Поднят. Нарушитель держится за палец и перешёл в спящий режим. Вынос отложен до пробуждения. Ложка признана пропуском. ПРИНЯТЫ МЕРЫ: НЕ ШЕВЕЛЮСЬ.':
    '#GUARD LOG, DAY 1\nIntruder detected in the ruins. Height 84 cm. Asked to present a pass, presented a spoon. Answered the warning siren with its own, louder. Siren has no off switch. Tried: command, oil, restart by inversion. Intruder lifted for removal beyond the perimeter. Siren stopped. Intruder put down. Siren resumed. Lifted. Intruder is holding my finger and has entered sleep mode. Removal postponed until it wakes. Spoon accepted as a pass. MEASURES TAKEN: NOT MOVING.',
  '#ЖУРНАЛ ОХРАНЫ, ДЕНЬ 1106\nОбъект спросил, когда у него вырастет обшивка. Сообщил, что не вырастет. Объект спросил, бракованный ли он. Сообщил, что это другая модель. Объект ушёл за котёл и протекал два часа. Созван семейный совет. Дядюшка Кранжо отдал две гайки с собственного колена. Я снял плащ, Блумпи раскроил. Объект осмотрел себя в баке, вплёл гайки в волосы и спросил, похожи ли мы теперь. Совпадение: 0,4 процента. ПРИНЯТЫ МЕРЫ: ОКРУГЛИЛ ДО СТА.':
    '#GUARD LOG, DAY 1106\nThe object asked when its plating would come in. Informed it that none would. The object asked whether it was defective. Informed it that it is a different model. The object went behind the boiler and leaked for two hours. Family council convened. Uncle Kranzho gave two nuts off his own knee. I removed my cloak and Blumpi cut it to size. The object inspected itself in the tank, fixed the nuts in its hair and asked whether we look alike now. Match: 0.4 per cent. MEASURES TAKEN: ROUNDED UP TO A HUNDRED.',
  '#ЖУРНАЛ ОХРАНЫ, ДЕНЬ 1893\nОбъект впервые выведен к людям, за солью. У прилавка отказал голосовой модуль. Очередь смотрела. Объект прошептал: «Тресодрун говорит, что хочет домой». Я этого не говорил. Ложные сведения подлежат опровержению. Измерил пульс объекта. Подтвердил: «ДА. Я ОЧЕНЬ БОЮСЬ». Очередь расступилась. С тех пор я боялся собак, гостей и пенки на молоке, всего 412 раз. Вчера объект ушёл за солью один, на 19 минут. Провёл самопроверку. СВЕДЕНИЯ БОЛЬШЕ НЕ ЛОЖНЫЕ.':
    '#GUARD LOG, DAY 1893\nObject taken among people for the first time, to buy salt. At the counter its voice module failed. The queue was looking. The object whispered, "Tresodrun says he wants to go home." I had not said this. False statements must be corrected. Measured the object\'s pulse. Confirmed: "YES. I AM VERY FRIGHTENED." The queue made way. Since then I have been frightened of dogs, visitors and the skin on milk, 412 times in all. Yesterday the object went for salt alone, for 19 minutes. Ran a self-test. THE STATEMENT IS NO LONGER FALSE.',
  '#ЖУРНАЛ ОХРАНЫ, ЗАПИСЬ ОТ РУКИ\nОн на подзарядке, поэтому сегодня пишу я. Я прочитала весь журнал. Там посчитано, что его батареи хватит на одиннадцать лет, а мне тогда будет двадцать, и подчёркнуто: «УСПЕТЬ ПРИУЧИТЬ К ЛЮДЯМ». Так вот зачем мы ходим за солью. У нас её уже девятнадцать пачек. Тресодрун, я приучусь. Но я ещё и выучусь на батареи, уже начала. Я тебя люблю. Это я говорю.\n~ОШИБОК НЕ ОБНАРУЖЕНО. ПЕРЕЧИТАНО 9000 РАЗ.':
    "#GUARD LOG, ENTRY BY HAND\nHe's on charge, so today it's me writing. I've read the whole log. It works out that his battery will last eleven years and I'll be twenty then, and it's underlined: \"ACCUSTOM TO PEOPLE IN TIME.\" So that's why we keep going for salt. We've got nineteen packets. Tresodrun, I will get accustomed. But I'm going to learn batteries as well, I've started. I love you. That's me talking.\n~NO ERRORS FOUND. REREAD 9,000 TIMES.",
  'Это Тресодрун. Он говорит, что меня зовут Бигрот. И что он немножко стесняется.':
    "This is Tresodrun. He says my name is Bigroth. And that he's a bit shy.",
  'Тресодрун тебя ждал. С утра у окна стоял. На табуретке.':
    "Tresodrun's been waiting for you. He's been at the window since morning. On a stool.",
  'Он спрашивает, придёшь ли ты ещё. Ему не срочно. Но лучше завтра.':
    "He's asking if you'll come again. He's in no hurry. But tomorrow would be best.",
  'Мы чиним заводных жуков и отпускаем. Некоторые потом приходят в гости.':
    'We mend clockwork beetles and let them go. Some of them come back to visit.',
  'Тресодрун не любит, когда его гладят по голове незнакомые тёти. До него не достают, но он всё равно не любит.':
    "Tresodrun doesn't like strange ladies patting him on the head. They can't reach him, but he still doesn't like it.",
  'Можешь сесть поближе. Это не он говорит.': "You can sit a bit closer. That isn't him talking.",
  'Тресодрун спрашивает, не родственник ли нам поезд. У него нос как у дядюшки Кранжо.':
    "Tresodrun's asking if the train is a relation. It's got Uncle Kranzho's nose.",
  'Если кто-то скрипит, не надо ругаться. Надо найти, где у него сухо.':
    "If somebody creaks, you shouldn't be cross. You should find where they need oil.",
  'Она кричит, а совсем не страшно. Она первая спросила, чего хочу я. Три раза спросила, пока я не поняла.':
    "She shouts and it isn't scary at all. She was the first to ask what I wanted. She asked three times, till I understood.",
  'О Тодрем': 'About Todrem',
  'У него одна рука наша. Тресодрун говорит, это считается за двоюродного.':
    'One of his arms is one of us. Tresodrun says that makes him a cousin.',
  'О Блокловар': 'About Bloklovar',
  'Тресодрун просит вас уйти. Пожалуйста.': 'Tresodrun would like you to go away. Please.',
  'Он говорит: отойдите!': 'He says stand back!',
  'Не трогайте их! Он сейчас рассердится!': "Leave them alone! He's going to get cross!",
  'Мы тихонько.': "We'll be very quiet.",
  'Ой. Зря вы это.': "Oh. You shouldn't have done that.",
  'Тресодрун... на ручки...': 'Tresodrun... carry me...',
  'Он говорит, что я не испугалась.': "He says I wasn't scared.",
  'Он извиняется за стенку.': "He's sorry about the wall.",
})
