// What the train's own shelf holds, and what passengers have left on it.
import { addEnDict } from '../../../../core/english/record.ts'

// Registers the English wording of the train documents, keyed by the Russian text itself and not
// by an id. The call runs once, as a side effect of index.ts importing the module, and nothing is
// exported. Each title, subtitle, paragraph and handwritten remark is an entry of its own, so a
// recipe of five steps takes five entries. A leading ">" or "^" belongs to the string and stands
// on both sides: '>Записано.' gives '>Noted.'. Keys are exact strings, so a changed dash, quote
// mark or full stop makes a different key. One key holds one translation, so identical Russian
// lines share their English.
addEnDict({
  'Заметки об архиве': 'Notes on the Archive',
  'Веклайт. Для тех, кто после': 'Veklaith. For whoever comes after',
  'Полок девять. Порядок: по мирам. Внутри мира: по мере находки.': 'Nine shelves. Order: by world. Within a world: as found.',
  'Годное для архива: всё с буквами. Объявления, меню, записки под дверью. Особенно записки. Летописи о том, как хотелось. Записки о том, как было.':
    'Fit for the archive: anything with letters on. Notices, menus, notes under doors. Notes above all. Chronicles: how it was meant. Notes: how it was.',
  'Пустые места на полках: не ошибка. Приглашение.': 'Gaps on the shelves: no mistake. An invitation.',
  'Матрас в углу: не экспонат. Мой.': 'Mattress in the corner: not an exhibit. Mine.',
  'Новое поступление. Одно место, с биркой. Прошлое: отсутствует. Вопросов о моём: ни одного. Приятный собеседник.':
    'New accession. One piece, tagged. Past: none. Questions about mine: none. Good company.',
  'Раздел для него: пока без названия. Полка: с запасом.': 'Section for it: untitled so far. Shelf: with room to spare.',
  '>Записано.': '>Noted.',
  'Кофе по-дорожному': 'Coffee, Railway Style',
  'Рецепт Квайник. Публикуется в целях безопасности': "Quainyk's recipe. Published in the interests of safety",
  '1. Зёрна обжаривать от станции до станции. Если перегон длинный, тем лучше.':
    '1. Roast the beans from one station to the next. If it is a long stretch, so much the better.',
  '2. Смолоть. Подойдёт тормозная колодка.': '2. Grind. A brake shoe will do.',
  '3. Воду взять из котла. Довести до кипения и держать там, пока не сдастся.':
    '3. Take water from the boiler. Bring to the boil and keep it there until it gives in.',
  '4. Опустить ложку. Если вынимается, варить дальше.': '4. Put in a spoon. If it comes out again, keep boiling.',
  '5. Подавать с видом на звёзды: гостю нужно куда-то смотреть.':
    '5. Serve with a view of the stars: the guest will need somewhere to look.',
  '>Вывел пятно с пальто. Вместе с карманом. Лаблун': '>Got a stain out of my coat. And the pocket. Lablun',
  '>Фикус просил больше не делиться. Дашас': '>The rubber plant asks me to stop sharing. Dashas',
  '>Вкусно. Веклайт': '>Good. Veklaith',
  'Устав гильдии Байтре': 'Code of the Baitre Guild',
  'Карманное издание. Слегка пожёвано': 'Pocket edition. Slightly chewed',
  '§ 1. Искателем приключений считается всякий, кто заплатил взнос и вышел за ворота. Возвращаться для этого необязательно.':
    '§ 1. An adventurer is anyone who has paid the fee and gone out of the gate. Coming back is not a requirement.',
  '§ 2. Задание снимают с доски руками. Вместе с доской нельзя.': '§ 2. Jobs are taken off the board by hand. The board stays.',
  '§ 3. Из награды вычитается ущерб. Если ущерб больше награды, герой считается знаменитым.':
    '§ 3. Damage is deducted from the reward. Where the damage exceeds the reward, the hero is deemed famous.',
  '§ 4. Время, проведённое внутри жабы, оплачивается как простой.': '§ 4. Time spent inside a toad is paid as waiting time.',
  '§ 5. Капуста является дичью, пока летит, и овощем с момента посадки.':
    '§ 5. Cabbage is game while in flight and a vegetable from the moment it lands.',
  '§ 6. Отряд, спасший город более трёх раз, отпуску не подлежит.':
    '§ 6. A party that has saved the town more than three times is not eligible for leave.',
  '>Ещё никто не жаловался! Тарвеша, стойка № 1': '>No complaints so far! Tarvesha, counter No. 1',
  'Приходная книга Ормеда': "Ormeda's Day Book",
  '«Магические товары Осмарель»': "Osmarel's Magic Goods",
  'Понедельник. Продано зелье невидимости. Действует на зелье. Покупатель ищет.':
    'Monday. Sold a potion of invisibility. It works on the potion. Customer is looking for it.',
  'Вторник. Продан фонарь, который светит только днём. Продано средство от этого фонаря.':
    'Tuesday. Sold a lamp that shines only by day. Sold a remedy for the lamp.',
  'Среда. Продано средство от средства. Какой постоянный покупатель!':
    'Wednesday. Sold a remedy for the remedy. What a loyal customer!',
  'Четверг. Выручка хорошая, хватит на хлеб. Заходил поставщик с чудесными сапогами: семь миль за шаг, левый. Взяла двенадцать.':
    'Thursday. Good takings, enough for bread. A traveller called with some marvellous boots: seven leagues a step, left foot. Took twelve.',
  'Пятница. Хлеб подождёт.': 'Friday. The bread can wait.',
  'Суббота. Заказала чары, чтобы эта книга никогда не терялась. Сейчас испытаю.':
    'Saturday. Got in a charm to stop this book from ever being lost. Will try it now.',
  'Потеряно за день': 'Lost Today',
  'Универмаг «Скупоглар». Списано с экрана в 00:00': 'Skupoglar department store. Copied from a screen at 00:00',
  'Зонт чёрный, 3 шт. Второй этаж.': 'Umbrella, black, 3. Second floor.',
  'Варежка детская. Эскалатор.': "Mitten, child's. Escalator.",
  'Терпение. Касса № 4.': 'Patience. Till No. 4.',
  'Нить разговора. Кафе, столик у окна.': 'Thread of a conversation. Café, window table.',
  'Та часть одного человека, которая хотела сказать «нет». Отдел штор. Сидит на полке, кричит, чай не пьёт.':
    'The part of a certain person that wanted to say no. Curtains. Is sitting on the shelf, shouting, and will not take tea.',
  'Владельца просят подойти в бюро находок и расписаться. Слов «это не моё» просят не произносить: оно от них растёт.':
    'Will the owner please come to Lost Property and sign. Please do not say "that\'s not mine": it makes it grow.',
  '>Экран из розетки выключен. Проверял дважды. Пажаглин': '>The screen is unplugged. I checked twice. Pazhaglyn',
  'Памятка гостя Тромито': "Tromito Visitor's Leaflet",
  '^Дусайт, дорогой гость!': '^Dusait, dear visitor!',
  'Это значит «здравствуйте», «какой костюм» и «вы стоите на моём хвосте».':
    'That means "hello", "what a costume" and "you are standing on my tail".',
  'Картонное оружие сдавать не нужно. Настоящее просим оклеить картоном.':
    'Cardboard weapons need not be handed in. Real ones should be covered in cardboard.',
  'Если на зал напало чудовище, сначала проверьте, есть ли у него бейдж.':
    'Should a monster attack the hall, first check whether it has a badge.',
  'Волшебница в розовом работает до шести. Речь о любви после шести не читается.':
    'The sorceress in pink works until six. After six there will be no speech about love.',
  'Главный приз находится под надёжной охраной на третьем столе.': 'The main prize is under close guard on the third table.',
  '>На втором. Расписка прилагается. Кошка': '>The second. Receipt attached. The Cat',
})
