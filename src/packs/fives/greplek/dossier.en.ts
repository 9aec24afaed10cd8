// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Господин Завтра-Будет-Дороже': 'Mr Dearer-Tomorrow',
  'Гадригру, отдел стратегических вложений': 'Gadrigru, Strategic Investments',
  'Город, который он потом удачно продал': 'A town he later sold at a profit',
  'Скупает завтрашние неприятности, пока они дёшевы. Если он снял номер в вашей гостинице, проверьте крышу; если похвалил вид из окна, уезжайте. Обаятелен, точен, ни разу никого не обманул: хватало правды.\nДолги за него собирает Детайн, круглая оранжевая свинка. Свинка считает хозяина лучшим человеком на свете, и это единственная оценка, которую он не решается проверить.':
    "Buys up tomorrow's troubles while they are cheap. If he takes a room at your hotel, check the roof; if he admires the view, leave town. Charming, exact, and has never cheated anyone. The truth has always been enough.\nHis debts are collected by Dethain, a round orange piggy who thinks him the best man alive. It is the one valuation Greplek dare not audit.",
  'Вам не стыдно зарабатывать на бедах?': "Aren't you ashamed to profit from disaster?",
  'Стыд я держу, процента три от портфеля. Дохода никакого, но без него инвесторы нервничают.':
    'I do hold some shame, about three per cent of the portfolio. No yield, but investors get jumpy without it.',
  'Рассуждение безупречно, человек ошибочен. Занял у него двести.':
    'The reasoning is flawless, the man is in error. Borrowed two hundred from him.',
  'Что у Детайн внутри?': 'What does Dethain have inside him?',
  'Закрытая информация. Чтобы узнать, надо разбить, так что рынок останется в неведении.':
    'Undisclosed. One would have to break him to find out, so the market must stay in the dark.',
  'Я потрясла, пока он не видел. Одна монетка! Одна! Я не понимаю этот бизнес.':
    "I gave the pig a shake when Greplek wasn't looking. One coin! One! I don't understand this business.",
  'Котировки на утро': "This Morning's Prices",
  '~Паника: растёт, брать.\n~Авось: перегрет.\n~Праведный гнев: к обеду упадёт.\n~Надежда: мусорная бумага. Почему-то ни разу не обнулилась. Наблюдаю.':
    "~Panic: rising, buy.\n~It'll Be Fine: overheated.\n~Righteous anger: will fall by lunch.\n~Hope: junk. Has somehow never gone to zero. Watching.",
  '#Акционерам, первый квартал\nДрузья! Весной мы приобрели наводнение в долине Ольм, на корню, за бесценок. Плотина дышала на ладан, перспективы были блестящие.\nЯ выехал осмотреть актив. Чтобы уточнить дату, обошёл плотину с молотком, отметил мелом все трещины и вслух объяснил сторожу, какая рванёт первой. Сторож слушал с похвальным интересом.\nНаутро там было всё село с цементом.\nНаводнение, увы, не состоялось. Убыток покрыт: цемент накануне скупил я. Слухи, будто я нарочно говорил громко, прошу считать атакой конкурентов.':
    '#To Our Shareholders, First Quarter\nFriends! This spring we acquired a flood in the Olm valley, on the stalk, for a song. The dam was on its last legs and the outlook was radiant.\nI went down to view the asset. To firm up the date I walked the dam with a hammer, chalked every crack, and explained to the watchman which would go first. He listened with commendable interest.\nNext morning the whole village was up there with cement.\nThe flood, alas, did not proceed. The loss is covered, as I had cornered cement the day before. Rumours that I spoke loudly on purpose should be regarded as hostile.',
  '#Акционерам, о взысканиях\nДрузья! Вы спрашиваете о строке «пуговицы, 14 шт.».\nЯ направил Детайн к вдове часовщика, за которой числилось девять тысяч. Он вернулся вечером, сияя. Вдова объяснила ему, что это старинные монеты, каждая по тысяче. Выходило, что мы ещё и в прибыли. Детайн встал передо мной и ждал, что я скажу. Хвостик у него дрожал на историческом максимуме.\nЯ осмотрел пуговицы в лупу и подтвердил подлинность. Вдове отправлена сдача.\nНедостача внесена из моих личных средств. Если кто-нибудь проговорится, я куплю его будущее.':
    '#To Our Shareholders, on Collections\nFriends! You ask about the item "buttons, 14".\nI sent Dethain to a clockmaker\'s widow who was down for nine thousand. The piggy came home that evening aglow. The widow had explained that these were antique coins, worth a thousand each. It appeared we were actually ahead. Dethain stood before me and waited to hear what I would say. His tail was quivering at an all-time high.\nI examined the buttons through a glass and pronounced them genuine. The widow has been sent her change.\nThe shortfall was met from my own pocket. If anyone lets this slip, I shall buy his future.',
  '#Акционерам, к юбилею\nДрузья! Меня просят рассказать о первой сделке. Мне было восемь. Отец держал лавку, и я раньше всех понял, что она прогорит: он начал насвистывать. Я поспорил на это с сыном мясника, на одну монету.\nЧерез месяц выносили мебель. Я получил выигрыш и побежал показать отцу, что в семье всё-таки есть доход. Он сидел на ступеньке. Посмотрел и сказал: «Молодец. Раз знал, чего ж не сказал?»\nПотом снял с описи глиняную свинку и дал мне, чтобы было куда положить.\nДоходность сделки — сто процентов. Позиция не закрыта.':
    "#To Our Shareholders, on an Anniversary\nFriends! I am asked about my first deal. I was eight. My father kept a shop, and I saw before anyone that it would fail: he had begun to whistle. I bet the butcher's boy one coin on it.\nA month later they were carrying out the furniture. I collected, and ran to show Father that the family had an income after all. He was sitting on the step. He looked, and said, \"Clever lad. If you knew, why didn't you say?\"\nThen he slipped a clay piggy off the bailiff's pile and gave it to me, so I'd have somewhere to put it.\nReturn on the deal: one hundred per cent. The position remains open.",
  '#Акционерам, внеочередное\nДрузья! Всю жизнь я мечтал один раз продать на самой вершине. Сообщаю, что вершина была во вторник, в двадцать один ноль семь.\nЯ сидел в вагоне и проигрывал доктору. Шёл дождь. Свинка спала у меня на ботинке, кто-то принёс сухари, и я вдруг увидел ясно, как всегда вижу: лучше уже не будет. Отсюда только вниз. Все показатели кричали: вставай, прощайся, фиксируй.\nЯ попросил сдать ещё.\nВ среду, как и предсказано, было несколько хуже. Держу. Рекомендация аналитика: держать.':
    "#To Our Shareholders, Extraordinary\nFriends! All my life I have dreamed of selling, just once, at the very top. I have to report that the top was on Tuesday, at seven minutes past nine in the evening.\nI was in the parlour car, losing to the doctor. It was raining. The piggy was asleep on my shoe, someone had brought rusks, and I saw, as plainly as I always do, that it would never be better than this. Nowhere to go but down. Every indicator screamed: get up, say good night, cash out.\nI asked him to deal again.\nWednesday, as forecast, was somewhat worse. I am holding. Analyst's recommendation: hold.",
  '#Акционерам, о сделке в Мабреске\nДрузья! Меня обыграли, и я спешу поделиться радостью.\nЯ купил у Хранительницы самое выдержанное завтра на рынке, четырнадцатилетнее. Поставка, как указано на листке, завтра. Я пришёл наутро, мне с величайшей учтивостью показали листок. Я пришёл ещё раз. Потом сел в снег и хохотал, пока Детайн не побежал за врачом.\nСовет директоров требует списать бумагу. Я выкупил её себе и повесил над кроватью. Впервые у меня есть завтра, в котором ничего не случится.\nСплю, друзья, как вкладчик.':
    '#To Our Shareholders, on the Mabreska Deal\nFriends! I have been outplayed, and hasten to share the good news.\nI bought from the Keeper the best-aged tomorrow on the market, a fourteen-year-old. Delivery, as stated on the leaf, tomorrow. I called next morning and was shown the leaf with the utmost courtesy. I called again. Then I sat down in the snow and laughed until Dethain ran for a doctor.\nThe board wants it written off. I have bought it myself and hung it over my bed. For the first time I own a tomorrow in which nothing is going to happen.\nI sleep, friends, like a small saver.',
  'Греплек. Не пугайтесь, я здесь частным образом. Хотя вон та балка очень перспективна.':
    "Greplek. Don't be alarmed, I'm here privately. Though that beam shows real promise.",
  'Вы сегодня открылись ростом! Выспались? Инсайд останется между нами.':
    "You've opened higher today! Slept well? The tip stays between us.",
  'Торги закрыты. Берегите себя, я в вас вложился.': "Market's closed. Look after yourself, I have a stake in you.",
  'Читаю сказки и отмечаю, на какой странице надо было продавать королевство.':
    'I read fairy tales and mark the page where one should have sold the kingdom.',
  'Слово «обошлось». Вы не представляете, сколько за ним загубленного труда.':
    'The words "no harm done". You have no idea how much wasted work lies behind them.',
  'Я просчитал ваши завтрашние неприятности. Покупать не стал. Просто возьмите зонт.':
    "I've run the numbers on your troubles for tomorrow. I'm not buying. Just take an umbrella.",
  'Едет туда, где хуже всего, и там становится лучше. Вы мне рушите отрасль.':
    'It goes wherever things are worst, and they improve. You people are ruining my sector.',
  'Не храните всю радость в одном человеке. Я так не умею, но совет хороший.':
    "Never keep all your happiness in one person. I can't manage it myself, but it's sound advice.",
  'О Блоравис': 'About Bloravis',
  'Забывает делать ставки и выигрывает. Я нанял троих аналитиков. Двое уволились.':
    'He forgets to bet, and wins. I put three analysts on it. Two have resigned.',
  'Сообщить ему о продаже сада поручено мне. Третий год жду благоприятной конъюнктуры.':
    "It falls to me to tell him about the garden. I've been awaiting favourable conditions for three years.",
  'Торги открыты, господа!': 'The bell has rung, gentlemen!',
  'Детайн, у этого просрочка.': "Dethain, this one's in arrears.",
  'Покупаю всё! Свинка, на взлёт!': 'Buy everything! Piggy, to the moon!',
  'Небольшой задаток.': 'A modest deposit.',
  'Коррекция, не более.': 'A correction, nothing more.',
  'Свинке... не говорите...': "Don't tell... the piggy...",
  'Отскок от дна!': "And there's the bounce!",
  'Закрылись в плюсе.': 'Closed in the black.',
})
