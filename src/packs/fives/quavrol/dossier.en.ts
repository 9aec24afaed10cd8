// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Господин с ящиком': 'The Gentleman with the Box',
  'Странствующий торговец, проездом на Гретаксе': 'A travelling merchant, passing through Grethax',
  '«Это недалеко от...» (ушёл)': '"It\'s not far from..." (left)',
  'Торгует семенами и снадобьями, от покупки которых учтиво отговаривает. За спиной носит чёрный гроб. Гроб тёплый, по утрам запотевает, и за ним летают пчёлы.\nЭто заказ, оплаченный вперёд; имя заказчика на квитанции размыло. Кваврол ищет его очень давно. Конца его фраз не слышал никто, поэтому здесь собраны слова тех, кто слышал начало.':
    "Deals in seeds and remedies, which he courteously advises against buying. On his back he carries a black coffin. It is warm, it mists over in the mornings, and bees follow it about.\nIt is an order, paid in advance; the customer's name has run on the docket. Quavrol has been looking for a very long time. No one has heard the end of his sentences, so what follows comes from those who caught the beginning.",
  'Кто у вас в гробу?': 'Who is in the coffin?',
  'Сейчас в основном флоксы. Не советую нюхать, захочется жить в деревне. Один мой покупатель вот так же...':
    "Phlox, mostly, just now. I shouldn't sniff, you'll want to move to the country. A customer of mine did just that, and...",
  'Записано: свидетель удалился. Голос был слышен ещё два квартала.':
    'For the record: the witness left. His voice could be heard for two more streets.',
  'Почему вы всегда уходите?': 'Why are you always leaving?',
  'Рассаде нужно солнце, а оно, вы заметили, движется. Будь моя воля, я бы с вами...':
    "The seedlings need the sun, and it moves, you'll have noticed. If it were up to me, you and I would...",
  'Отговаривал меня от луковицы, пока я не дала тройную цену. Хожу за ним и конспектирую.':
    'Talked me out of a bulb until I paid treble. I follow him about taking notes.',
  'Ярлыки на товаре': 'Labels on His Wares',
  '~Мазь. Поможет, и придётся идти на работу.\n~Вьюнок. Привязывается.\n~Незабудки. Подумайте как следует.\n~Капли от тоски. Не берите: она у вас, кажется, по делу.':
    "~Ointment. It works, and you'll have to go back to the office.\n~Bindweed. Gets attached.\n~Forget-me-nots. Think carefully.\n~Drops for sorrow. Better not. Yours seems to be about something.",
  '#Рассказывает паромщик\nЯ ему: с покойником двойная плата. Он: там никого нет. Тогда, говорю, как за мебель. Он: там все живые. Тьфу! Взял как за огород.\nНа середине реки ящик стучит. Изнутри. Я за весло, а он крышку приподнял, и оттуда яблоко. Созрело, говорит, и упало, только не ешьте, вспомните всё...\nИ пошёл себе, мы уж причалили. Что всё-то? Я и съел.\nНу и вот. Двадцать шесть лет брату не писал, а забыл ведь, из-за чего. Теперь вспомнил. Из-за яблока. Еду к нему в субботу.':
    "#The Ferryman's Account\nI says, it's double fare with a corpse. He says there's nobody in it. Furniture rate, then, I says. He says, they're all alive in there. Pah! I charged him as an allotment.\nMidstream, the box knocks. From inside. I grab an oar, and he lifts the lid a crack and out rolls an apple. Ripened and dropped, he says, only don't eat it, you'll remember all about...\nAnd off he goes, we'd touched by then. All about what? So I ate it.\nWell. Twenty-six years I've not written to my brother, and I'd clean forgot why. Now I remember. It was over an apple. I'm going Saturday.",
  '#Рассказывает хозяйка постоялого двора\nВ тот год у нас был мор, я и дверь не отпирала. А он через дверь: пустите, мол, но предупреждаю, я плохой постоялец, от меня сырость.\nПоставил свою домовину посреди залы, где больные лежали. Те как увидели, завыли. А он открыл, и, милые мои, мята! Ромашка по пояс! Девять ночей рвал и заваривал, рвал и заваривал, до голой земли всё выщипал. Сто лет, говорят, растил.\nВсе встали. Я ему: чем платить-то? А он уж за воротами, и только слышно: «Навозу бы, если вас не...»\nВсем селом догоняли. С вёдрами.':
    "#The Innkeeper's Account\nThat was the fever year, and I wasn't opening to anyone. And he says through the door, do let me in, but I warn you I'm a poor guest, I bring damp.\nSets that great box down right in the parlour where the sick were. They took one look and howled. Then he opens it and oh, my dears, mint! Camomile up to your waist! Nine nights he picked and brewed, picked and brewed, plucked it down to bare earth. A hundred years' growing, they say.\nEvery one got up. I said, how do we pay you? But he's out the gate, and all you hear is, \"A little manure, if it's no...\"\nThe whole village ran after him. With buckets.",
  '#Рассказывает один король\nМы умирали и желали лучший гроб на свете. Нам доложили, что он как раз идёт мимо. Мы объявили, что заказчик — мы.\nКупец обрадовался так, что нам стало неловко. Снял ремни. Под ремнями у него борозды в палец. Спросил только, для порядка, что мы просили посадить в левом углу.\nМы сказали: лавры.\nОн постоял и стал надевать ремни. Мы грозили казнью. Потом спросили, что же там. Он сказал: укроп.\nМы всю ночь думали, что за человек заказывает себе навеки укроп. И так позавидовали, что отреклись и живём уже шестой год.':
    "#A Certain King's Account\nWe were dying, and desired the finest coffin in the world. We were told it was just then walking past. We declared that the customer was Ourself.\nThe merchant was so glad that We felt awkward. He undid the straps. There were grooves beneath them a finger deep. He merely asked, for form's sake, what We had wanted planted in the left corner.\nWe said, laurels.\nHe stood a while, and began doing up the straps. We threatened the block. Then We asked what it was. He said, dill.\nAll night We wondered what sort of person orders dill for eternity. We grew so envious that We abdicated, and have now lived six years more.",
  '#Рассказывает девочка, которая шла за ним\nВсе отстают, а я не отстала, мне было по пути. Поэтому я знаю, что он говорит в конце.\nОн отойдёт подальше и договаривает. Тихо, ящику. Тётеньке он сказал: «Не берите эту мазь, она...», а за мельницей: «...вам не нужна, у вас красивые руки». Дядьке со шлагбаумом: «Я бы задержался, но...», а в лесу: «...тогда я не захочу уходить».\nЯ спросила, почему не в лицо. Он испугался и сказал, что если договоришь, то всё, попрощался. А так разговор ещё идёт. У него со всеми идёт.\nМне он сказал: «Ты очень...» Я не пошла дальше. Пусть.':
    "#The Account of a Girl Who Followed Him\nEverybody drops behind but I didn't because it was on my way. So I know what he says at the end.\nHe goes off a good way and then he finishes. Quietly, to the box. He told the lady, \"Don't buy that cream, it's...\" and past the mill he said, \"...no use to you, your hands are lovely.\" He told the toll man, \"I'd stay longer, but...\" and in the wood, \"...then I shouldn't want to go.\"\nI asked why not to their faces. He jumped, and said if you finish then that's it, you've said goodbye. This way you're still talking. He's still talking with everybody.\nTo me he said, \"You are a very...\" I didn't follow any further. I'm keeping it.",
  '#Рассказывает он сам\nЗаказ вручён. Семьсот лет, претензий у заказчицы нет. Она первым делом посмотрела в левый угол, растёрла веточку в пальцах и сказала: «Надо же, не забыли».\nПотом я стоял на дне моря, и мне было нечего нести. Оказывается, я довольно высокий. Солнце передвинулось, я шагнул было за ним и понял, что не нужно.\nНовый ящик я всё же завёл: спина привыкла, да и черенки остались. Но это уже так, для себя.\nВот и вся история. Я договорил. Предупреждаю, я при этом всё ещё здесь и не знаю, что теперь делают.':
    '#His Own Account\nThe order has been delivered. Seven hundred years, and no complaints from the customer. The first thing she did was look in the left corner. She rubbed a sprig between her fingers and said, "Why, you remembered."\nThen I stood on the bed of the sea with nothing to carry. It turns out I am rather tall. The sun moved, and I took a step after it, and realised there was no need.\nI have got myself a new box, I admit. The back expects it, and there were cuttings over. But this one is only for me.\nAnd that is the whole story. I have finished. I should warn you that I am still here, and do not know what one does next.',
  'Кваврол, торговец. Вы гроб не заказывали? Не спешите, многие сначала отрицают...':
    "Quavrol, merchant. You didn't order a coffin? Take your time, many deny it at first...",
  'Рад вас видеть. Близко не подходите, у меня сегодня пыльца.': 'Delighted to see you. Not too close, I have pollen today.',
  'И последнее, самое важное: ни в коем случае не...': 'And lastly, and this is vital: whatever you do, never...',
  'Прополка. На ходу, через плечо, с зеркальцем. Не пробуйте, затягивает.':
    "Weeding. On the move, over my shoulder, with a mirror. Don't try it, it's habit-forming.",
  'Прохожие снимают шляпы и вздыхают. А у меня там клубника пошла.':
    'People bare their heads and sigh as I pass. And the strawberries just coming on.',
  'Вот семечко. Не сажайте: взойдёт, и мне придётся приезжать проведывать. Земля нужна рыхлая.':
    "Here is a seed. Don't plant it, or it will come up and I shall have to keep visiting. It likes a loose soil.",
  'Удивительно: я сижу, беседую и при этом ухожу. Если бы раньше знать...':
    'Remarkable. I am sitting, conversing, and leaving all at once. Had I only known sooner...',
  'Остерегайтесь предоплаты. Берёшь три монеты, а потом оглянешься...':
    'Beware of payment in advance. You take three coins, and the next time you look round...',
  'О Бетот': 'About Bethoth',
  'Требует разрешение на гроб. В садовом ведомстве шлют в похоронное, а там чихают.':
    'She wants to see a permit. The garden office sends me to the burial office, and there they just sneeze.',
  'Коллега поклонился моему шиповнику и попросил его руки. Я предупредил, что колется.':
    'My colleague bowed to my dog rose and asked for its hand. I did warn him it pricks.',
  'Очень вам не рекомендую.': "I really can't recommend this.",
  'Приложите. Будет хуже: вы поправитесь.': "Apply this. I'm afraid you'll recover.",
  'Я просил не открывать. Ну, дышите.': 'I did say not to open it. Well, breathe in.',
  'Под ноги, тут посеяно.': "Mind your feet, that's sown.",
  'Осторожно, там стекло и шмель!': "Careful, there's glass in there, and a bumblebee!",
  'Только не в него... там занято...': "Not in there... it's occupied...",
  'Многолетник, знаете ли.': 'A perennial, you know.',
  'А мораль тут в том, что...': 'And the moral of all this is...',
})
