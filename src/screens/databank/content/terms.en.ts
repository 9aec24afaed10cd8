// The articles on terms.
import { addEnDict } from '../../../core/english/record.ts'

// Keys are the Russian texts themselves, so they have to agree letter for letter with the content,
// down to dashes and full stops. DB_TERMS shows how texts are split: the title «О терминах» is one
// key, and the two paragraphs that term_rails passes to page() are two more. Whoever rewords a
// paragraph there has to change its key here as well. Some entries lean on their neighbours: the
// quotation from Vaiho's lecture opens in one paragraph and closes two entries later, so those
// three translations keep one pair of quotation marks among them and should be edited together.
addEnDict({
  'О терминах': 'On Terms',
  'В каждом мире есть слова, которые никто не объясняет: все и так знают. Этот раздел — для тех, кто только что приехал.':
    'Every world has words that nobody explains, because everybody knows them. This section is for those who have only just arrived.',
  'Чужое воспоминание, запечатанное так, чтобы его можно было носить с собой. Запечатывает их архив Окмерай. Подвигов там почти не берут: подвиг и так все помнят. Берут минуту до или минуту после.':
    "Somebody else's memory, sealed so that it can be carried about. The sealing is done by the Okmerai archive. It hardly ever takes great deeds, which get remembered anyway. It takes the minute before, or the minute after.",
  'Способ употребления: держать при себе. Сил прибавится у любого, но по-настоящему конус отзывается тому, кто идёт тем же Путём.':
    'Directions: keep on your person. Anyone will be the stronger for it, but a cone truly answers only to someone on the same Path.',
  'Побочное действие: иногда скучаешь по людям, которых не знал.': 'Side effects: you may miss people you never knew.',
  Сосуд: 'Vessel',
  'Верх. Не кантовать.': 'This side up. Do not tip.',
  Бирка: 'A luggage tag',
  'Тело, собранное для переноски грузов. Руки, ноги, ровная походка; памяти нет, чтобы груз ни за что не цеплялся.':
    'A body built for carrying things. Arms, legs, a level walk; no memories, so that the load has nothing to catch on.',
  'По замыслу сосуд не разговаривает, не имеет мнений и не заглядывает в урны.':
    'As designed, a vessel does not talk, hold opinions or look into bins.',
  'Статья устарела. Новую пишет сам предмет статьи, по строчке в день.':
    'This entry is out of date. A new one is being written by its subject, a line a day.',
  'Он доделывает всё. Криво.': 'It finishes everything. Badly.',
  'Кайскин, ворам': 'Kaiskyn, to burglars',
  'Небольшой шар света. Тёплый. Хранился на станции за самой толстой дверью, теперь хранится за рёбрами.':
    'A small ball of light. Warm. Formerly kept on the station behind its thickest door, now kept behind ribs.',
  'Рядом с ним всё начатое немедленно кончается, причём кратчайшим способом. Задача получает ответ, не обязательно свой. Суп доваривается вместе с половником. Злого умысла тут не видно: так торопится тот, кто сам очень давно чего-то ждёт.':
    'Near it everything begun comes to an end at once, by the shortest way. A problem gets an answer, not necessarily its own. Soup is done, and so is the ladle. There seems to be no malice in it: this is the haste of someone who has been waiting a very long time himself.',
  'Уход: не волновать, от Вома прятать. Если ворочается, позвать Лаблун с тростью. Всё, что можно доделать руками, доделывать руками.':
    'Care: do not excite, keep away from Voma. If it stirs, send for Lablun and his cane. Whatever can be finished by hand, finish by hand.',
  'Спросите, что это светится.': 'Ask what that glow is.',
  'Рельсы между мирами. Они держатся, пока по ним ходят поезда.': 'The rails between worlds. They last while trains use them.',
  'Мир, куда поезда ходить перестали, относит в сторону, и он застревает посреди того, чем был занят.':
    'A world that the trains stop coming to drifts off, and gets stuck in the middle of whatever it was doing.',
  'На чём рельсы лежат, неизвестно. Один учёный вылез посмотреть и вернулся со словами: «На честном слове». Чьём, он не разглядел.':
    'Nobody knows what the rails rest on. One scholar climbed out to look and came back saying, "Somebody\'s word of honour." He could not make out whose.',
  'Расстояния на линии меряют в чашках. Так повелось при нынешнем машинисте, и оспорить некому: для проверки пришлось бы пить.':
    'Distances on the line are measured in cups. This began under the present driver and has never been challenged: to check, one would have to drink them.',
  'Об этом расскажут в поезде.': 'You will hear of this on the train.',
  'Дорожная контора': 'The Road Office',
  'На старом языке Dadurovud ovarozodu. Проложила рельсы, напечатала билеты, утвердила правила и пропала.':
    'In the old language, Dadurovud ovarozodu. It laid the rails, printed the tickets, approved the rules and vanished.',
  'Последним её распоряжением считается табличка «Буду через 15 минут», найденная на двери посреди пустоты. Дверь заперта. Очередь, говорят, ещё стоит.':
    'Its last ruling is taken to be a card saying "Back in 15 minutes", found on a door in the middle of the void. The door is locked. The queue, they say, is still there.',
  'От конторы остались пропуска, которые всюду действуют, и касса Zadavorero в вагоне-салоне. На вопрос, где начальство, касса печатает: «СПРАВОК НЕ ДАЁМ». Но бумага при этом выходит влажная.':
    'What is left of the office is its passes, good everywhere, and the ticket machine Zadavorero in the parlour car. Asked where the management is, it prints "NO ENQUIRIES". But the paper comes out damp.',
  'Путевой лист': 'The Waybill',
  'Он же Rarorezo. Выдаётся на каждое место багажа, чтобы было видно, где оно побывало. За всякое законченное дело в лист ставят штамп; чем больше штампов, тем выше уровень и тем почтительнее касса.':
    'Also called Rarorezo. One is issued for every piece of luggage, to show where it has been. Each finished matter earns a stamp; the more stamps, the higher the level and the more respectful the ticket machine.',
  'Обычному чемодану хватает половины страницы на всю жизнь. К вашему листу Хидрескан уже подклеил продолжение. На всякий случай рулон.':
    'Half a page lasts an ordinary suitcase all its life. Hidreskan has already pasted an extension on to yours. A roll, to be on the safe side.',
  'Дождитесь отправления.': 'Wait for the train to leave.',
  Недоделанное: 'The Unfinished',
  'У каждого отставшего мира есть одно дело, на котором он застрял. Изнутри его не видно: жителям кажется, что они просто немного заняты.':
    'Every world that has fallen behind has one thing that it is stuck on. It cannot be seen from inside: the inhabitants think they are just a bit busy.',
  'Как найти. Выйдите из вагона и спросите первого встречного, как дела. Слушайте, что он скажет после слов «вот только». Спросите второго. Если совпало, вы нашли.':
    'How to find it. Step off the train and ask the first person you meet how things are. Listen to what comes after "just as soon as". Ask a second person. If it matches, that is it.',
  'Как закончить. Медленно, вместе с ними и так, чтобы последний гвоздь забили они сами.':
    'How to finish it. Slowly, together with them, and so that they drive the last nail themselves.',
  'Щели между мирами, которые разошлись. Туда всё время что-нибудь падает: перчатки, погода, целые сражения.':
    'The cracks between worlds that have drifted apart. Things are always falling in: gloves, weather, entire battles.',
  'Панефокс ничего не присваивает. Он честно старается вернуть упавшее, только не помнит, как оно выглядело, и делает по памяти, в нескольких экземплярах. Удачные копии называют реликвиями. Неудачные нападают.':
    "Panefox keeps nothing. It honestly tries to give back what fell, only it can't recall how the thing looked, and makes it from memory, several times over. The good copies are called relics. The bad ones attack.",
  'Если вам в двадцатый раз достались одни и те же сапоги, не сердитесь. Он думает, что вы за ними и приходите.':
    "If you get the same boots for the twentieth time, don't be cross. It thinks they are what you keep coming for.",
  'Вы ещё здесь? Обычно в этом месте уходят.': 'Still here? This is where people usually leave.',
  'Симуляция прошлых миров. Кайскин построила её, чтобы посмотреть на эонов, не вставая с кресла.':
    'A simulation of past worlds. Kaiskyn built it so as to have a look at the Aeons without leaving her chair.',
  'Отзывы испытателей. № 1: «Потрясающе, отойду на минуту». № 58: «Обязательно допройду на выходных». № 140: «Дело не в ней, дело во мне». № 214 оставил на стуле пиджак, чтобы казалось, что он вернётся.':
    'Testers\' comments. No. 1: "Astonishing, back in a minute." No. 58: "Will definitely finish it at the weekend." No. 140: "It\'s not the simulation, it\'s me." No. 214 left a jacket on the chair to look as if he was coming back.',
  'Зебрер всё понимает и ни на кого не в обиде. Он просил это подчеркнуть. Два раза.':
    'Zebrer quite understands and is not hurt at all. It asked for that to be underlined. Twice.',
  'Загляните в офис на станции.': 'Call at the office on the station.',
  'Семейство: неясно. Цветёт: всегда. Почва: любая, где когда-нибудь дрались.':
    'Family: unclear. Flowers: always. Soil: any that has ever been fought on.',
  'Другие цветы приманивают пчёл нектаром, этот приманивает путников потасовкой. Внутри бутона хранится один бой, всегда тот же самый. Кто его выиграет, уносит на рукавах пыльцу и немного полезных вещей.':
    'Other flowers lure bees with nectar; this one lures travellers with a scuffle. Inside the bud is one fight, always the same. Whoever wins it goes off with pollen on their sleeves and a few useful things.',
  'Различают золотой и багровый. В букет не годятся оба.':
    'There are golden and crimson varieties. Neither is any good in a bouquet.',
  'Найдите в снегу что-нибудь тёплое.': 'Find something warm in the snow.',
  'Праздник Солнца': 'The Feast of the Sun',
  'Главный день года в Мабреске. Программа, как она напечатана на афишах:':
    "The great day of Mabreska's year. The programme, as printed on the posters:",
  'Рассвет. Слово с балкона. Шествие с медведем. Пироги. Салют. Танцы до тех пор, пока не станет жарко.':
    'Sunrise. A word from the balcony. Procession with bear. Pies. Fireworks. Dancing until everyone is too warm.',
  'В графе «дата» стоит «завтра». Типография уверяет, что это очень удобно: афишу ни разу не пришлось перепечатывать.':
    'The date is given as "tomorrow". The printers say this is most convenient: the poster has never needed resetting.',
  'Накануне полагается вешать гирлянды, ставить тесто и не начинать ничего серьёзного. Город соблюдает обычай образцово.':
    "On the eve it is customary to hang garlands, set dough to rise and start nothing serious. The city's observance is exemplary.",
  'Войдите в город за снежной стеной.': 'Enter the city behind the snow wall.',
  Скевдара: 'Skevdara',
  'Должность хранителя календаря, высшая в Мабреске. Там, где всё время снег, один день не отличить от другого, и кто-то должен решать, который нынче.':
    'The office of keeper of the calendar, the highest in Mabreska. Where it always snows, one day looks like another, and somebody has to decide which it is.',
  'Знаки власти: фонарь и право отрывать лист. Больше никому касаться календаря не позволено, даже чтобы смахнуть снег.':
    'Its insignia are a lantern and the right to tear off the leaf. Nobody else may touch the calendar, even to brush off the snow.',
  'Скевдара говорит о себе «мы». Приезжие принимают это за гордость. На самом деле так короче, чем перечислять всех, за кого боишься.':
    'The Skevdara says "we". Visitors take this for pride. In fact it is just shorter than listing everyone you are afraid for.',
  'Побывайте на приёме в форте.': 'Attend a reception at the fort.',
  Светень: 'Glowstone',
  'Тёплая руда. В Бригевро она вместо солнца, печки и денег.': 'The warm ore. In Brigevro it does for sun, stove and money.',
  'Сорта, как их различают забойщики: «щека» (кладут в колыбель), «кошка» (в постель), «чайник» (в общую печь) и «тёща» (брать только щипцами).':
    'Grades, as the hewers know them: Cheek (goes in the cradle), Cat (in the bed), Kettle (in the common stove) and Mother-in-Law (handle with tongs).',
  'Светень не горит и не тратится. Старики помнят куски, которые грели три поколения. Поэтому для погасшей руды в языке долго не было слова, и теперь говорят просто «камень», отводя глаза.':
    'It does not burn and is not used up. Old people remember lumps that warmed three generations. So for a long time the language had no word for ore gone out, and now they just say "stone", and look away.',
  'Узнайте, чем греются под землёй.': 'Find out what keeps them warm underground.',
  'Из лекции Вайхо: «Болезнь простенькая. Живёт человечек у мёртвой руды, зябнет, а потом на полуслове раз, и стоп. Пульсик есть, глазки смотрят. Только фраза не кончается, и он из неё не может выйти.':
    "From a lecture by Vaiho: \"A simple little illness. The poor dear lives next to dead ore, gets a bit chilly, and then halfway through a word, pop, he stops. Nice little pulse, little eyes open. Only the sentence won't end, and he can't get out of it.",
  'Я пробовала укольчики, горчичники и подсказывать. Подсказывать хуже всего.':
    'I tried little injections, mustard plasters and prompting. Prompting is the worst.',
  'А надо было, оказывается, сесть рядом и дослушать. Кто бы мог подумать! В учебнике про это ни словечка».':
    'And it turns out all one had to do was sit down and hear them out. Who would have thought it! Not one teeny word about it in the textbook."',
  'Помогите в подземной клинике.': 'Help out at the clinic underground.',
  'Те, кого большой мороз застал на середине шага. Они не умерли и не живут; они вот-вот.':
    'Those whom the great frost caught in the middle of a step. They are not dead and not alive; they are just about to.',
  'В городе о них не говорят «был». Говорят «задерживается». Почту им носят по прежним адресам, и место за столом не занимают.':
    'In the city nobody says "was" of them. They say "has been held up". Their post goes to the old address, and nobody takes their place at table.',
  'Если встретите, не грубите и не торопите. Иногда достаточно молча постоять рядом: им давно не с кем было подождать.':
    "If you meet one, don't be rude and don't hurry them. Sometimes it is enough to stand by in silence: they have had nobody to wait with for a long time.",
  'Пройдите по льдам за городской стеной.': 'Cross the ice beyond the city wall.',
  'Белый великан, который построил Мабреску: сложил стену, поставил котлы и лёг за городом, потому что больше ничего не просили.':
    'The white giant who built Mabreska: he raised the wall, set the boilers and lay down outside the city, because nothing more had been asked for.',
  'Имя ему досталось от человека. Первый истопник был обыкновенного роста, имел кочергу и одно правило: уходя, подбрось для следующего.':
    'He got his name from a man. The first stoker was of ordinary height, and had a poker and one rule: before you go, put some on for the next one.',
  'Великана видно с орбиты. Но город, если разобраться, простоял на правиле.':
    'The giant can be seen from orbit. But when you come down to it, what the city stood on was the rule.',
  'Поднимитесь на самый верх.': 'Climb to the very top.',
  'Праздник будет завтра.': 'The feast will be tomorrow.',
  'Обещание, исполненное дословно': 'A promise kept to the letter',
  'Холодный огонёк с голосом, частица Бамоса. Он лежал на холме Блорехо в ночь, когда в городе встали котлы, и Трирасом добежала до него первой.':
    "A small cold light with a voice, a piece of Bamos. It lay on Bloreho Hill on the night the city's boilers stopped, and Trirasom reached it first.",
  'Он не солгал ей ни словом. Пока праздник впереди, город не может погибнуть; значит, праздник должен всегда быть впереди. Тепло на это он брал снизу, лампу за лампой.':
    'It never told her a word of a lie. While the feast is still to come, the city cannot perish; so the feast must always be still to come. The warmth for this it took from below, lamp by lamp.',
  'Пять тысяч сто десять раз она могла не пойти на холм. В архиве нет графы для того, была ли она права. Есть графа «замёрзло наверху» и графа «замёрзло внизу», и обе заполнены честно.':
    'Five thousand one hundred and ten times she could have stayed away from the hill. The archive has no column for whether she was right. It has one headed "froze above" and one headed "froze below", and both have been filled in honestly.',
  'Дождитесь утра.': 'Wait for the morning.',
  Плавание: 'The Voyage',
  'Идти, пока не увидим берег.': 'Hold course until we sight a shore.',
  'Приказ № 1, действующий': 'Order No. 1, still in force',
  'Гретакс Рупагар выглядит как город, но числится кораблём. Он в пути три тысячи лет. Улицы здесь называют палубами, переезд на соседнюю улицу пересадкой, а старость морской болезнью.':
    'Grethax Rupagar looks like a city but is registered as a ship. It has been under way for three thousand years. Streets are called decks here, moving house is changing berths, and old age is seasickness.',
  'В каждом доме у двери стоит собранный сундук. Его передают по наследству и раз в год перекладывают от моли.':
    'In every house a packed trunk stands by the door. It is handed down in the family and repacked once a year against moth.',
  'Здороваются так: «Не видать?» Отвечают: «Пока не видать», с заметным облегчением.':
    'The greeting is "Any sign?" The answer is "Not yet", with noticeable relief.',
})
