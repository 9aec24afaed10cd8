// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Гроза Сайхи; на ярлычках «Б., ручная работа»': 'The Terror of Saihy; on labels, "Handmade by B."',
  'Ателье при универмаге и стол находок': "The store's alterations room and the lost-and-found desk",
  'Сайхи, над маминой лавкой тканей': "Saihy, over his mother's fabric shop",
  'Портной. От его «здравствуйте» пустеет улица, поэтому заказчики попадаются в основном те, кто не успел. Обшивает весь стол находок и вяжет зайцев, которых якобы кто-то забывает у него на стуле.\nТихо говорит только с булавками во рту. Всю жизнь ждёт, что его спросят про подкладку. Спрашивают, где тут касса и можно ли уйти.':
    'A tailor. His "good morning" clears a street, so most of his customers are people who weren\'t quick enough. He sews for the whole lost-and-found desk, and knits rabbits which he claims somebody keeps leaving on his chair.\nHe speaks softly only with a mouthful of pins. All his life he has waited to be asked about lining. What he gets asked is whether they may go now.',
  'Это вы связали?': 'Did you knit this?',
  'А ЕСЛИ И Я, ТО ЧТО?! ...Простите. Ушко платочной вязкой. Его можно жевать, нитка не линяет.':
    "AND WHAT IF I DID?! ...Sorry. The ear's garter stitch. It's safe to chew, the dye's fast.",
  'Скидки от одного взгляда! Поставщики снижают цену, не выходя из-под стола!':
    'Discounts at a glance! Suppliers slash their prices without leaving the underside of the table!',
  'Зачем вам складной стул?': 'What is the folding chair for?',
  'ЧТОБ СИДЕЛИ! ...Простите. Некоторым на примерке делается дурно. Ну и если не хотят сидеть, тоже он.':
    "FOR SITTING ON! ...Sorry. Some people come over faint at a fitting. And if they won't sit, it does for that too.",
  'На стуле чехол с оборкой. Он снимает его перед дракой и складывает вчетверо.':
    'The chair has a frilled cover. Before a fight he takes it off and folds it in four.',
  Ярлычок: 'Care Label',
  '~Верх: дерюга, сто процентов.\n~Внутри: не ваше дело. Фланель.\n~Не выкручивать.\n~Гладить можно.':
    '~Outer: 100% sackcloth.\n~Inner: none of your business. Flannelette.\n~Do not wring.\n~Warm hands only.',
  'СТОЯТЬ! ...Простите. Руки в стороны. Сейчас булавки возьму, потише будет.\nВот. Вы про мотоциклистов слышали, да? Что я один двадцать человек. Всё не так было. Они ночью под окнами газуют, а мама спит плохо. Я вышел попросить. А у главного на спине череп пришит. Через край, белой ниткой, и морщит! Я говорю: СНИМАЙ. Ну, они и поснимали. Все. И часы зачем-то.\nЯ до утра перешивал. Выношу, а они так и стоят. Главный надел, плечами подвигал и шепчет: «Не тянет». Он думал, это жизнь такая. Теперь мимо нас катят руками. Повернитесь.':
    "STAND STILL! ...Sorry. Arms out. Let me get the pins in, it'll be quieter.\nThere. You'll have heard about the bikers. Me against twenty. It wasn't like that. They were revving under our window, and Mum's a light sleeper. I went out to ask nicely. And the leader's got this skull on his back. Whipstitched, white thread, puckering! I said, GET IT OFF. So they did. All of them. And their watches, for some reason.\nI was up all night redoing them. Came out and they were still stood there. The leader puts his on, moves his shoulders and whispers, \"It doesn't pull.\" He'd thought that was just life. They push the bikes past our house now. Turn round.",
  'НЕ ДЫШАТЬ! ...Простите. Дышите, я припуск оставлю.\nГолос? Голос я себе сам сшил. В первом классе у девочки порвался портфель, я заштопал, ромашкой. Весь класс смеялся, и она тоже. Я тогда пошёл на пустырь и орал, пока не получилось. На вырост делал. Вот, дорос, а снять не могу.\nА прежний потом на полке нашёлся, в полночь. Байбли. Я думал, будет чудище, а там сидит такой, с пяльцами, и пищит: «Ромашка была хорошая». Я чуть прилавок не сломал. Потому что хорошая же была! Она с тем портфелем, между прочим, до выпуска ходила. Локоть выше.':
    "DON'T BREATHE! ...Sorry. Breathe, I'll leave an allowance.\nThe voice? Ran it up myself. First year of school, a girl tore her satchel and I darned it, with a daisy. Whole class laughed, her too. So I went out on the waste ground and yelled till I'd got it right. Cut it big, to grow into. Well, I grew, and now it won't come off.\nThe old one turned up on the shelf one midnight. Baibli. I was expecting a monster, and there's this little chap with an embroidery hoop, squeaking, \"It was a good daisy.\" I nearly broke the counter. Because it was! She carried that satchel till she left school, I might add. Elbow up.",
  'КУДА?! ...Простите. Тот манекен не трогайте. Это отцовское пальто, он не дошил. Один рукав остался.\nОн мне за всю жизнь слов сто сказал. Последние были «будь мужчиной». Я и решил, что это он про зайцев. Что стыдно ему. Десять лет к пальто не подходил.\nА зимой моль завелась, пришлось подпороть. Гляжу, на груди, под бортовкой, где никто никогда не увидит, — мой первый заяц. Кривой, одноухий. Пристёган намертво, самым мелким стежком, каким он только для свадеб шил. И пальто не на него. Я померил. Он на глаз угадал, какой я вырасту.\nБулавку проглотил. Ничего. Стойте ровно.':
    "NOT THERE! ...Sorry. Leave that dummy be. That's Dad's overcoat, he never finished it. One sleeve to go.\nHe said about a hundred words to me, all told. The last were \"be a man\". I took it he meant the rabbits. That he was ashamed. Didn't go near that coat for ten years.\nThen one winter we got moth and I had to open it up. And there in the chest, under the canvas, where nobody'd ever see, is my first rabbit. Lopsided, one ear. Sewn in for good, with the tiny stitch he kept for weddings. And the coat's not his size. I tried it on. He'd guessed by eye how big I'd get.\nSwallowed a pin. It's nothing. Stand straight.",
  'ГОТОВО! ...Простите. Надевайте. Не жмёт? Ну и идите. Денег не надо, вы в драки лезете, мне спокойнее.\nЧто?\nПовторите.\nПро... подкладку.\nСейчас. Я сяду. Я же речь готовил, с двенадцати лет, там про саржу было... Значит, так. Верх шьют для тех, кто смотрит. А она одна знает, какой человек на самом деле, где он сутулится и где у него колотится. И всю жизнь молчит и трётся. У вас слева двойная. Я заметил, вы туда руку кладёте, когда думаете, что никто не видит.\nВсё. Остальное забыл. Там в кармане заяц. ЕГО КТО-ТО ОСТАВИЛ.':
    "DONE! ...Sorry. Put it on. Not tight? Off you go, then. No charge, you get in fights, I'll sleep better.\nWhat?\nSay that again.\nAbout... the lining.\nHang on. I'll sit down. I had a speech ready, since I was twelve, there was a bit about twill... Right. The outside's made for whoever's looking. The lining's the only one that knows what a person's really like, where they slump and where it's thumping. And it takes the wear all its life and never says. Yours is double on the left. I've seen you put your hand there when you think nobody's watching.\nThat's it. Forgot the rest. There's a rabbit in the pocket. SOMEBODY LEFT IT.",
  'ЭЙ, ТЫ! ...Простите. У вас пуговица на одной нитке. Бредипал.':
    "OI, YOU! ...Sorry. Your button's hanging by a thread. Bredipal.",
  'ДОБРОЕ УТРО! ...Простите. Я подниму. И это подниму.': "GOOD MORNING! ...Sorry. I'll pick that up. And that.",
  'ПРОВАЛИВАЙ! ...То есть шарф поправьте, там ветер.': "CLEAR OFF! ...I mean, do your scarf up, it's blowy.",
  'ШТАНГА! ...Чехольчик для штанги. С кисточками.': 'WEIGHTS! ...Little cosies for the weights. With tassels.',
  'КЛЕЙ! Они подол КЛЕЕМ! ...Простите. Мне надо подышать в лоскуток.':
    'GLUE! They did a hem with GLUE! ...Sorry. I need to breathe into a remnant.',
  'Я каждому зайцу говорю, к кому он едет. Чтобы не волновался.': "I tell each rabbit who it's going to. So it won't worry.",
  'КТО ВЕШАЛ ЭТИ ШТОРЫ?! ...Передайте, что складка безупречная.':
    "WHO HUNG THESE CURTAINS?! ...Tell them that's a perfect pleat.",
  'ШТОПАЙ СРАЗУ! ...Пока дырка маленькая. С людьми так же.': "DARN IT NOW! ...While the hole's small. Same goes for people.",
  'ОН НЕ ВЗДРОГНУЛ! ...Первый за всю жизнь. Я ему за это карманов нашил, он ещё не все нашёл.':
    "HE DIDN'T FLINCH! ...First one ever. I gave him extra pockets for that. He hasn't found them all.",
  'О Пажаглин': 'About Pazhaglyn',
  'В БЛЁСТКАХ, НА СКВОЗНЯКЕ! ...Я ей в сценическое начёс подшил. Она знает, она не выдаёт.':
    "SEQUINS, IN THAT DRAUGHT! ...I put fleece in her stage jacket. She knows. She doesn't let on.",
  'КТО ПЕРВЫЙ НА ПРИМЕРКУ?!': "WHO'S FIRST FOR A FITTING?!",
  'НЕ ДЁРГАЙСЯ! ...Уколю.': 'HOLD STILL! ...Might prick.',
  'ВСЕХ СОШЬЮ! ...Потайным.': "I'LL STITCH THE LOT OF YOU! ...Invisibly.",
  'БЕРИ ЗАЙЦА!': 'TAKE THE RABBIT!',
  'ЭТО Ж РУЧНАЯ РАБОТА!': "THAT'S HAND-FINISHED!",
  'По шву... разошёлся...': 'Gone... at the seam...',
  'ЗАШТОПАЛСЯ!': 'PATCHED!',
  'И ЧТОБ НЕ ВИДЕЛ! ...Рваное занесите в четверг.': 'AND STAY OUT! ...Drop the torn things in on Thursday.',
})
