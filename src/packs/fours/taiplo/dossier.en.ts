// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Pairs the Russian of Taiplo's dossier with its English: her titles, biography, letters, stories,
// greetings, opinions and battle cries. Each whole Russian text is one key, so changing even a
// comma there calls for the same change here. The long texts carry their layout inside the string:
// the English keeps the line breaks of the Russian and puts the tilde at the start of the same
// lines. In the stories those are the lines where she answers a doubting listener and lowers her
// claim, so merging or moving a line would break the haggling. The jokes are retold freely, not
// word for word.
addEnDict({
  'Госпожа Середина': 'Madam Halfway',
  'Гретакс Рупагар, Большая ярмарка': 'Grethax Rupagar, the Great Fair',
  'Снимает. У кого, уже не установить': 'Rented. From whom can no longer be established',
  'Посредница Большой ярмарки. Долг, попавший к ней утром, к полудню уменьшается вдвое, а к ночи утраивается, и обе стороны приходят благодарить.\nНе владеет ничем: платье на пробе, веер в залоге, прилавок принадлежит трём людям, и каждый уверен, что обманул её. О себе рассказывает охотно, но первую версию брать не советуют.':
    'A broker of the Great Fair. A debt brought to her in the morning is halved by noon and trebled by night, and both parties call to thank her.\nShe owns nothing. The dress is on approval, the fan is in pawn, and the counter belongs to three people, each sure he got the better of her. She will gladly tell you about herself, but you should never take the first version.',
  'А сколько дадите? Ну что вы, это несерьёзно. Хорошо, беру, но с доставкой.':
    "What would you give me? Oh, come, be serious. Very well, I'll take it, but you pay delivery.",
  'Зашла спросить, который час, вышла с двумя часами и должна ей четверг!':
    'Popped in to ask the time, came out with two hours of it and I owe her a Thursday!',
  'Хвост настоящий?': 'Is the tail real?',
  'Посмотреть даром, потрогать десять, узнать правду сто. Все почему-то трогают.':
    'Looking is free, touching is ten, the truth is a hundred. Somehow everyone touches.',
  'Спала на нём. Дорого. Не жалею.': 'Slept on it. Pricey. No regrets.',
  'Счёт за хранение': 'Bill for Storage',
  '~Тайпло, одна, в ящике: посуточно.\n~Прокат лица без спроса: по тройному тарифу.\n~Согласие этим лицом на первую цену: ущерб репутации, сумма не помещается.':
    '~Taiplo, one, crated: daily rate.\n~Hire of face without asking: triple rate.\n~Accepting a first offer while wearing it: damage to reputation, see extra sheets.',
  'Первую сделку я заключила в колыбели: уступила повитухе тишину за серебряную ложку.\n~Не верите? Хорошо, только для вас.\nМне было три, и я продала соседу его же эхо.\n~Опять нет? Вы меня разоряете. Последняя цена.\nМне было шесть. Родители не разговаривали с весны, и я носила слова из кухни в лавку. Папа велел передать: «Пусть подавится». Я по дороге немного скинула и донесла: «Спрашивает, поела ли ты». Мама велела: «Чтоб он лопнул». Донесла: «Зовёт ужинать». Они встретились в коридоре, ровно посередине. Мой процент родился через год. Зовут братом.':
    'I closed my first deal in the cradle: I let the midwife have some silence for a silver spoon.\n~You don\'t believe it? Well, since it\'s you.\nI was three, and I sold a neighbour his own echo.\n~Still no? You\'ll ruin me. Final offer.\nI was six. My parents hadn\'t spoken since spring, and I carried messages between the kitchen and the shop. Papa said, "Tell her I hope she chokes." I knocked a little off on the way and delivered "He asks if you\'ve eaten." Mama said, "Tell him to go and burst." I delivered "Supper\'s ready." They met in the passage, exactly halfway. My commission arrived the next year. I call it my brother.',
  'У меня было сорок кораблей, и я раздала их бедным.\n~Согласна, загнула. Отдам за четыре.\nЧетыре баржи, и я их красиво проиграла.\n~Ах, какой покупатель. Ладно, себе в убыток.\nБыл один склад. Мой, с вывеской. Я спала на тюках и по ночам их пересчитывала. Перестала ходить в гости: вдруг украдут. И вот он горит, а я стою в одной туфле и жду, когда станет больно. А вместо этого хочется лапши. Впервые за пять лет! И соседка спрашивает, куда теперь девать столько золы. Я знала куда. Мыловарам, по три монеты. С тех пор у меня только ответы. Они не горят.':
    "I once had forty ships, and gave them all to the poor.\n~Yes, that was steep. I'll come down to four.\nFour barges, and I lost them beautifully at cards.\n~Oh, you're good. All right, at a loss to myself.\nOne warehouse. Mine, with a sign. I slept on the bales and woke up to count them. I stopped visiting friends in case of thieves. And then it's burning, and I'm standing in one slipper waiting for it to hurt. And instead I want noodles. For the first time in five years! And a neighbour asks what on earth one does with so much ash. Well, I knew. Soap-boilers, three coins a sack. I've stocked nothing but answers since. They don't burn.",
  'Я никогда в жизни не переплачивала.\n~Что значит «все говорят»? Ну, раз. На медяк.\n~Кто вам показал расписку? Хорошо. Закройте дверь.\nСтарый меняла учил меня ремеслу. Мы девять лет торговались за его треснутую чашку: он просил сто, я давала два. Каждое утро, до хрипоты, лучший час дня. Потом он слёг. Я прихожу, а он шепчет: «Бери за два».\nЯ сказала: такую вещь? Двести. Он открыл глаз: «Она треснутая, дура. Один». Я сказала: тысяча! Он сел. Он прожил ещё целую зиму, от возмущения. Сошлись на шести тысячах. Выплачиваю вдове. Чашка у неё же.':
    'I have never overpaid in my life.\n~What do you mean, everyone knows? Well, once. By a copper.\n~Who showed you that receipt? Very well. Shut the door.\nAn old money-changer taught me the trade. For nine years we haggled over his cracked cup: he asked a hundred, I offered two. Every morning, till we were hoarse; the best hour of the day. Then he took to his bed. I came in and he whispered, "Have it for two."\nI said, a piece like that? Two hundred. He opened one eye. "It\'s cracked, you fool. One." I said a thousand! He sat up. He lasted the whole winter on sheer indignation. We settled at six thousand. I pay his widow monthly. She has the cup.',
  'В ящике я прекрасно выспалась.\n~Берёте? Сразу? Нет, так нельзя, поторгуйтесь. Пожалуйста.\nЯ проснулась на второй день и слышала сквозь доски, как мой голос здоровается с грузчиками. И никто ничего не заметил. Говорили, что я похорошела и со мной стало легко. Я лежала и считала: выходит, лицо стоит столько же, сколько лицо со мной. Остаток ноль. Заснула обратно, чтобы не пересчитывать.\nА потом мне рассказали, на чём она попалась. Согласилась на первую цену, и все похолодели. Значит, вот это, от чего вы все стонете, это и есть я. И за этим пришли с ломом. Сдачи не надо.':
    "I had a lovely sleep in that crate.\n~You'll take it? Just like that? No, you mustn't. Haggle. Please.\nI woke on the second day and heard my own voice through the boards, greeting the porters. And nobody noticed a thing. They said I was looking well and had become so easy to deal with. I lay there doing the sum: the face alone fetches the same as the face with me in it. Remainder, nil. I went back to sleep so as not to check it.\nLater they told me what gave her away. She accepted a first offer, and everyone's blood ran cold. So the thing you all groan about, that's me. And that is what they came for with a crowbar. Keep the change.",
  'Тайпло. Вы мне пока ничего не должны, но не расстраивайтесь, это поправимо.':
    "Taiplo. You don't owe me anything yet, but don't be downhearted, we can fix that.",
  'Добрый день, благодетель! Просто добрый? Давайте хотя бы чудесный, и по рукам.':
    "Good day, my benefactor! Only good? Make it splendid and we'll shake on it.",
  'Уходите? Правильно, уходите медленно. У двери я вас окликну и сбавлю.':
    "Leaving? Quite right. Do it slowly, and at the door I'll call you back and come down a bit.",
  'Торгуюсь с будильником. Он говорит семь, я говорю десять. Уступает, бедняжка.':
    'Haggling with my alarm clock. It says seven, I say ten. It always gives in, poor thing.',
  'Ценники. Написали число и думают, что поговорили с человеком.':
    'Price tags. They write down a number and call that a conversation.',
  'Я тяну торг, потому что после «по рукам» люди уходят.': 'I spin out a bargain because after "done" people leave.',
  'Вечно между двумя станциями и берёт с обеих. Коллега!': 'Forever between two stations and welcome at both. A colleague!',
  'Никогда не спрашивайте «сколько». Спросите «а почему оно такое грустное».':
    'Never ask "How much?" Ask "Why does it look so sad?"',
  'Моё худшее вложение. Каждую гонку клянусь выйти из дела и каждую срываю голос.':
    "My worst investment. Every race I swear I'll pull out, and every race I lose my voice.",
  'О Ваглол': 'About Vaglol',
  'Я назвала цену, а она добавила, потому что я выгляжу усталой. Я неделю болела.':
    'I named a price and she paid extra because I looked tired. I was ill for a week.',
  'Ваши предложения, господа?': 'Do I hear an offer, gentlemen?',
  'Берите силу, сочтёмся потом.': "Have some strength. We'll settle later.",
  'Всё ваше! До вечера.': "It's all yours! Until this evening.",
  'Маленький аванс.': 'A little something in advance.',
  'Помяли — покупайте!': 'You crease it, you buy it!',
  'Ваша... цена...': 'Have it... your price...',
  'Я передумала, торгуемся дальше.': "I've reconsidered. Bidding's open.",
  'Вот и сошлись. Они чуть ниже.': "There, we've met halfway. They're a little lower.",
})
