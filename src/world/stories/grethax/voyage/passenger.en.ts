// The English of passenger.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Ехать дальше, со всеми': 'Travel on, with everyone',
  'Сорок первый берег нашёлся в собственном трюме, и корабль бросил якорь. Родне на берегу решено отвезти подарки.':
    "The forty-first shore was found in the ship's own hold, and the ship dropped anchor. It is decided to send presents to relatives ashore.",
  'Сорок первый берег нашёлся в трюме. Совет голосовал. Единогласно: никто не понял, против чего.':
    'The forty-first shore was found in the hold. The council voted. Unanimously: nobody could think what to be against.',
  'Мы стоим. Команда спрашивает, что делают, когда приплыли. Я предложил начать с подарков.':
    'We are standing still. The crew asks what one does after arriving. I suggested starting with presents.',
  'У каждого на том конце рельса кто-нибудь да есть. Три тысячи лет не писали. С пустыми руками неудобно.':
    "Everyone has somebody at the other end of the rail. Nobody has written for three thousand years. One can't turn up empty-handed.",
  'Я отнесу': "I'll carry them",
  'Это багаж?': 'Is it luggage?',
  'Это посылки. Разница в том, что их кто-то ждёт.': "They're parcels. The difference is that somebody is waiting for them.",
  'Четыре квартала: ярмарка, Нефритовый ряд, терраса, гавань. В каждом вас проводят. Не спешите, они хотят ещё поговорить.':
    "Four districts: the fair, the Jade Row, the terrace, the harbour. In each of them somebody will walk with you. Don't hurry, they'd like to talk a little longer.",
  'От ярмарки сундук. Что внутри, не скажу. За сколько сторговала, скажу. Идём, покажу, где срезать.':
    "A chest from the fair. What's in it, I won't say. What I beat them down to, I will. Come on, I'll show you a short cut.",
  'Вот. Денег не надо. Не смотри так, я сама не знаю, что со мной.':
    "There. No charge. Don't look at me like that, I don't know what's come over me either.",
  'М-м. Встала. Сама. Держите письмо, это сестре моей прабабушки. Имя вспомню по дороге.':
    "Mm. I got up. By myself. Take this letter, it's for my great-grandmother's sister. Her name will come to me on the way.",
  'Дальше не пойду, дальше не моё. Разбудите, когда ответят.': 'This is as far as I go. Wake me when they write back.',
  'Сбор от кашля, на весь берег, по ложке. Нести ровно. Меня не нести.':
    "Cough herbs for the whole shore, a spoon each. Carry it level. Don't carry me.",
  'Не рассыпали. Рецепт: и дальше так.': "You didn't spill any. Prescription: keep it up.",
  'Доброе дело номер семь! Несу ваш подарок рядом с вами, но не трогаю. Это для мамы и папы, осторожно, там я!':
    "Good deed number seven! I'm walking next to your present without touching it. It's for Mother and Father, careful, I'm in there!",
  'В рамке Товрик, в профиль. Квадик держит его за краем снимка, видно одну перчатку.':
    'In the frame is Tovrik, in profile. Quadyk is holding him from beyond the edge: one glove can be seen.',
  'Всё! Донесли! Можно я посчитаю это и вам, и мне?': 'Done! We made it! Can I count it for you and for me?',
  'Пассажир: фонари': 'Passenger: The Lanterns',
  'Подарки уложены в ялик, и он уходит по новому рельсу к берегу. Город провожает его фонарями.':
    'The presents are loaded on a skiff, and it leaves along the new rail for the shore. The city sees it off with lanterns.',
  'Фонари поднимаются долго. Впервые их пускают не вслед уходящим берегам, а просто так.':
    "The lanterns rise for a long time. It's the first time they aren't sent after a shore that has been left behind. They're just lanterns.",
  'На причале поют пирогам хором, а потом режут. Один вам отдают целым, в дорогу.':
    'On the quay they sing to the cakes, then cut them. One is given to you whole, for the journey.',
  'Пассажир: билет': 'Passenger: The Ticket',
  'Хидрескан вычёркивает слово «багаж» и пробивает {name} билет. Поезд едет дальше с пассажиром.':
    'Hidreskan strikes out the word "luggage" and punches a ticket for {name}. The train goes on with a passenger.',
  'Хидрескан открыл журнал. Строка семнадцать: «Багаж, одно место, тёплое».':
    'Hidreskan has opened the register. Line seventeen: "Luggage, one piece, warm."',
  'Хидрескан пересчитал три раза. Багаж голосовал. Багаж носил чужие подарки и не поставил на пол ни одного.':
    "Hidreskan has counted three times. The luggage voted. The luggage carried other people's presents and didn't put down a single one.",
  'Багаж так не делает. Хидрескан ошибся. Хидрескан очень рад.':
    "Luggage doesn't do that. Hidreskan made a mistake. Hidreskan is very happy.",
  'Он вычёркивает слово по линейке и пишет сверху другое. Потом достаёт щипцы, ради которых носит форму.':
    'He strikes the word out with a ruler and writes another above it. Then he takes out the punch for which he wears the uniform.',
  'Билет, пожалуйста.': 'Ticket, please.',
  'Вот квитанция': 'Here is my receipt',
  'А бирка?': 'What about the tag?',
  'Бирку пассажир оставляет себе. На память. «Верх» там написано правильно.':
    "The passenger keeps the tag. As a souvenir. It's right about which side is up.",
  'На обороте багажной квитанции он пишет «Билет» и щёлкает. Дырка похожа на длинное ухо.':
    'On the back of the luggage receipt he writes "Ticket", and punches it. The hole looks like a long ear.',
  'Касса у стены просыпается и печатает: «КУДА?»': 'The ticket machine by the wall wakes up and prints: "WHERE TO?"',
  'До конца. Со всеми.': 'To the end. With everyone.',
  'Zadavorero думает. «СО ВСЕМИ БЕРУТ. ОФОРМЛЯЮ».': 'Zadavorero thinks. "EVERYONE GOES THERE NOW. ISSUING."',
  'Новый рельс длиной в одну чашку. Растёт. Я пока поставлю вариться.':
    "The new rail is one cup long. It's growing. I'll put the coffee on.",
  'Здесь написанная история заканчивается. Спасибо, что доехали! Все миры остаются открытыми, со всеми поручениями, испытаниями и сундуками.':
    'This is where the written story ends. Thank you for travelling with us! All the worlds remain open, with all their errands, trials and chests.',
})
