// The English of awake.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Время возвращения': 'Time of Return',
  'Хидрескан наконец получает число для журнала. Но угольщик из Мабрески не пришёл: во вторник он не может.':
    "Hidreskan gets a date for his log at last. But the coalman from Mabreska has not come: he can't do Tuesdays.",
  'Число! Настоящее, с тремя печатями. Хидрескан вписывает время возвращения. Хидрескан совсем не волновался.':
    'A date! A real one, with three stamps. Hidreskan enters the time of return. Hidreskan was not worried at all.',
  'Ковёр у двери протоптан до досок.': 'The carpet by the door is worn through to the boards.',
  'Сказали, багаж четыре минуты лежал на снегу. Хидрескан хотел составить акт о порче. Не нашёл нужного слова.':
    'They say the luggage lay in the snow for four minutes. Hidreskan meant to file a damage report. He could not find the right word.',
  'Я {цел|цела}': "I'm in one piece",
  'Какое слово подошло бы?': 'What word would have done?',
  'Хидрескан проверит. Стойте так. Это не объятие, это досмотр.':
    'Hidreskan will check. Stand still. This is not a hug, it is an inspection.',
  'Оно из другой графы. Хидрескан пока написал карандашом.':
    'It belongs in another column. Hidreskan has put it in pencil for now.',
  'Угля на донышке. Угольщик стоит у монумента с самого утра. Просто стоит. Говорят, у него вторник.':
    'The coal is down to the last scrapings. The coalman has been standing by the monument all day. Just standing. They say it is his Tuesday.',
  'Дальше враги заметно сильнее: от 36-го уровня и выше. Перед дорогой стоит поднять уровни героев и конусов. Книги опыта и кредиты дают чашелисты.':
    'The enemies ahead are a good deal stronger: level 36 and up. It is worth raising your heroes and their cones first. Chashelists give experience books and credits.',
  'Узнать, что случилось с угольщиком': 'Find out what is wrong with the coalman',
  'Проданный вторник': 'Tuesday, Sold',
  'Листы календаря скупают за хорошие деньги. Кто продал вторник, стоит весь вторник столбом; след ведёт в шахту.':
    'Calendar leaves are fetching good money. Whoever sells a Tuesday stands stock-still all Tuesday; the trail leads to the mine.',
  'Угольщик стоит с поднятой ногой. На шапке у него голубь, в руке новенький кошелёк.':
    'The coalman stands with one foot in the air. There is a pigeon on his hat and a brand-new purse in his hand.',
  'Опять мороз? Да нет, тёплый. Лучшая модель в моей жизни, но что с ним?':
    "The frost again? No, he's warm. Best model I ever had, but what's wrong with him?",
  'Вторник продал. У нас же в подвалах пять тысяч завтр лежит, неношеных. А тут приезжие, по триста за лист.':
    "Sold his Tuesday. We've five thousand tomorrows in the cellars, never worn. And along come these people, three hundred a leaf.",
  'Он говорит: на что мне вторник, я его и не замечаю. А у дочки сегодня первый зуб.':
    '"What do I want with Tuesday," he says, "I never even notice it." And his little girl cut her first tooth today.',
  Скупщик: 'Buyer',
  'Гадригру, скупка будущего. Среды берём, четверги. У вас, я вижу, вообще всё впереди. Оптом не уступите?':
    'Gadrigru, futures bought. Wednesdays taken, Thursdays too. I see you have absolutely everything ahead of you. Would you sell in bulk?',
  'Верните ему день': 'Give him his day back',
  'Моё не продаётся': 'Mine is not for sale',
  'Возврат в день покупки, лично владельцем. Пусть подойдёт.':
    'Returns on the day of purchase only, by the owner in person. Have him step this way.',
  'Все так говорят, а потом лежат на диване. Охрана, покажите клиенту, какой бывает день.':
    'They all say that, and then they spend it on the sofa. Security, show the customer what a day can be like.',
  'Из портфеля скупщика выпадает лист. {name} вкладывает его угольщику в руку, и нога опускается.':
    "A leaf drops out of the buyer's briefcase. {name} puts it in the coalman's hand, and the foot comes down.",
  '...и не замечаю. А почему вечер? Какой зуб? Без меня?!':
    '...never even notice it. Why is it evening? What tooth? Without me?!',
  'Накладная. Листов четыре тысячи. Склад: Кестрода. Подписи нет. Вместо подписи свинка.':
    'A waybill. Leaves, four thousand. Warehouse, Kestroda. No signature. In its place, a piglet.',
  'Узнать, кто скупает листы в Кестроде': 'Find who buys leaves in Kestroda',
  'Дни в мешках': 'Days by the Sack',
  'Охрана Гадригру хранит скупленные дни в угольных мешках.': "Gadrigru's guards keep the days they have bought in coal sacks.",
  'Вдоль штрека стоят угольные мешки. Из одного пахнет дождём. В другом тихо играет свадьба.':
    'Coal sacks line the drift. One smells of rain. In another a wedding is quietly going on.',
  'Тут чьё-то первое свидание! А сверху понедельники навалили. Помнётся же!':
    "That's somebody's first date in there! And they've piled Mondays on top. It'll get creased!",
  'От мешков отойти. Дни не проветривать, они от этого проходят.':
    "Step away from the sacks. Don't let the air at the days, it makes them pass.",
  'Покупатель снизу': 'The Buyer Below',
  'Греплек объясняет, зачем ему чужие дни. Мешки отбиты, но самый нужный лист он оставил себе.':
    "Greplek explains what he wants with other people's days. The sacks are won back, but he has kept the leaf that matters most.",
  'Греплек, стратегические вложения. Не кладите трубку: ваше терпение только что упало на четыре пункта.':
    "Greplek, Strategic Investments. Don't hang up: your patience has just dropped four points.",
  'Я не злодей, я страховщик. В каждом завтра сидит неприятность. Я выкупаю день, и она достаётся мне.':
    "I am no villain, I'm an underwriter. Every tomorrow has some trouble in it. I buy the day, and the trouble is mine.",
  'Этот город четырнадцать лет не ломал ног. Представляете, сколько накопилось? Они мне спасибо скажут. В среду.':
    "This city hasn't broken a leg in fourteen years. Can you imagine the backlog? They'll thank me. On Wednesday.",
  'Там не только неприятности': "There's more in them than trouble",
  'Тут одна уже так спасала': 'Someone here tried that already',
  'Примеси. Зубы, закаты. Отделять их мы пока не научились.':
    "Impurities. Teeth, sunsets. We haven't yet learned to refine them out.",
  'Читал. Блестящая позиция, но держать в одиночку... Простите. Вижу, эта бумага не торгуется.':
    'I read about her. A brilliant position, but to hold it all alone... Forgive me. I see that one is not for trading.',
  'Ваше упрямство на максимуме года. Управляющий, проверьте, не пузырь ли.':
    "Your stubbornness is at a high for the year. Manager, see whether it's a bubble.",
  'Не пузырь. Мешки ваши, фиксирую убыток. Один лист я оставил при себе: ближайшую пятницу.':
    "No bubble. The sacks are yours; I'll take the loss. One leaf I have kept on me: this coming Friday.",
  'Пятница. Последняя заклёпка в руке Истопника. По плану работ.':
    "Friday. Last rivet in the Stoker's arm. According to the schedule.",
  'Совершенно верно. Приходите на поле, поторгуемся. Ваш гнев советую держать, он ещё подрастёт.':
    "Precisely. Come to the field and we'll haggle. As for your anger, my advice is hold. It has further to go.",
  'Последняя заклёпка': 'The Last Rivet',
  'Дойти до руки Истопника': "Reach the Stoker's arm",
  'Без проданной пятницы руку не закончить. Греплек просит за неё самого Истопника и получает отказ.':
    "The arm cannot be finished without the Friday that was sold. Greplek's price is the Stoker himself, and he is refused.",
  'Истопника отмыли от копоти, и он оказался белым. Новая рука поднята. В локте светится одна пустая дырка.':
    'The Stoker has been scrubbed of soot and turns out to be white. The new arm is raised. One empty hole shines in the elbow.',
  'Замахнусь в четверг, а опускаю уже в субботу. Мимо. Третий молоток так теряю.':
    "I swing on Thursday and it comes down on Saturday. Wide. That's the third hammer I've lost.",
  '{name}, да тронь ты её, и готово!': "{name}, just touch it and it's done!",
  'Это их заклёпка.': "It's their rivet.",
  'Верное решение. Моя цена, Скевдара: пятница в обмен на великана. Он вам всё равно что-нибудь отдавит.':
    'Sound decision. My price, Skevdara: the Friday for the giant. He would only tread on something of yours.',
  'Достопочтенный вкладчик, уважаемые наёмные работники, милая свинка... Нет.':
    'Honourable investor, esteemed employees, dear piglet... No.',
  'Тогда недружественное поглощение. Ничего личного, вы мне все очень нравитесь.':
    'A hostile takeover, then. Nothing personal, I like you all enormously.',
  'Рука Истопника': "The Stoker's Arm",
  'Габеску продаёт Греплек самый старый лист, тот, на котором написано «завтра». Он всё понимает, смеётся и платит.':
    'Gabesku sells Greplek the oldest leaf, the one that says "tomorrow". He sees what he has bought, laughs, and pays.',
  'Охрана обесценилась. Но пятница по-прежнему моя: силой дни не передаются.':
    "My security has been devalued. But the Friday is still mine: days can't be transferred by force.",
  'Тогда обмен. Вы цените выдержку? Вот лист, который висел на монументе. Четырнадцать лет, один владелец.':
    'An exchange, then. Do you prize a good vintage? Here is the leaf that hung on the monument. Fourteen years, one owner.',
  'На листе одно слово. Греплек смотрит его на свет, и у него дрожат пальцы.':
    'There is one word on the leaf. Greplek holds it up to the light, and his fingers tremble.',
  'То самое «завтра»? В нём же неприятностей на целый город! Пятницу, все остальные листы и уголь на зиму. Когда поставка?':
    "The original \"tomorrow\"? There's a whole city's worth of trouble in it! The Friday, all the other leaves and a winter's coal. When is delivery?",
  'Там указано.': 'It is stated there.',
  'Он приходит наутро. Ему с поклоном показывают лист. Он приходит ещё раз.':
    'He comes the next morning. With a bow, he is shown the leaf. He comes again.',
  'На третий раз Греплек садится в снег и хохочет так, что свинка бежит за врачом.':
    'The third time, Greplek sits down in the snow and laughs until the piglet runs for a doctor.',
  'Сделку можно отменить': 'You could call the deal off',
  'Поздравляю с покупкой': 'Congratulations on your purchase',
  'Ни за что! Завтра, в котором ничего не случится. Я искал его всю жизнь. Плачу полностью.':
    "Not for anything! A tomorrow in which nothing will happen. I've looked for one all my life. Paid in full.",
  'Меня обыграли, чисто и вежливо! Повешу над кроватью. Плачу полностью.':
    'Outplayed, cleanly and politely! I shall hang it over my bed. Paid in full.',
  'Пятница выдаётся так себе: дождь, и строитель попадает по пальцу. Вторым ударом он попадает по заклёпке.':
    'The Friday is nothing special: it rains, and the builder hits his thumb. With the second blow he hits the rivet.',
  'Истопник шевелит пальцами. Осматривает город. Поправляет на дальней крыше трубу и машет рукой.':
    'The Stoker wiggles his fingers. He looks the city over. He straightens a chimney on a distant roof, and waves.',
  'Мне не жаль листа. Я боялась, что однажды повешу его обратно.':
    "I shan't miss that leaf. I was afraid that one day I would hang it up again.",
  'Уголь погружен. За табличкой вырос новый рельс, длиной пока в одну чашку. Как дорастёт, позову.':
    "Coal's aboard. A new rail has grown past the sign, one cup long so far. I'll call when it gets somewhere.",
  'Уголь погружен. За табличкой вырос новый рельс, длиной пока в одну чашку.':
    "Coal's aboard. A new rail has grown past the sign, one cup long so far.",
  'Ждать приглашения в дорогу': 'Wait for a call to travel',
})
