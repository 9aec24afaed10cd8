// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Позывной «Занято»': 'Call sign "Occupied"',
  'Мабреска, снежная разведка в составе одного человека': 'Mabreska, the snow survey (staff: one)',
  'Мабреска. Теперь палатка, адрес не разглашается': 'Mabreska. Now a tent, address withheld',
  'Младшая из троих Тиже. Наносит на карту поля за стеной и держит в палатке лавку, в расчёте на то, что туда никто не дойдёт. Тех, кто всё-таки не дошёл, откапывает и кормит.\nС человеком в двух шагах предпочитает говорить по рации. Спасает до шести вечера. Часы у неё много лет показывают без пяти.':
    "The youngest of the three Tizhes. She maps the fields beyond the wall and keeps a shop in a tent, in the hope that nobody will make it that far. Those who don't make it she digs out and feeds.\nIf you are two paces away she would rather use the radio. She does rescues until six. Her watch has said five to for years.",
  'Можно войти?': 'May I come in?',
  'Слышу вас хорошо. Даже слишком. Отойдите за сугроб и повторите вопрос. Приём.':
    'Reading you loud and clear. Rather too loud. Go behind that drift and say again. Over.',
  'Я ЕЙ ЗВОНЮ, А ОНА ШУРШИТ ФАНТИКОМ И ГОВОРИТ, ЧТО ПОМЕХИ!':
    "I CALL HER UP AND SHE CRINKLES A SWEET WRAPPER AND SAYS IT'S STATIC!",
  'Вам там не одиноко?': "Isn't it lonely out there?",
  'Одиноко. Спасибо, я долго к этому шла.': 'Yes, thank you. It was a long walk.',
  'Послал ей одиннадцать шапок. Нашёл их на вешках вдоль тропы. Говорит, так я всегда по дороге.':
    "Sent her eleven hats. Found them on the marker poles along the trail. She says that way I'm always on her route.",
  'Часы работы': 'Opening Hours',
  '~Торговля: когда меня нет. Деньги в валенок.\n~Спасение: до шести.\n~Разговоры о погоде: см. наружу.\n~Обнимание: учёт.':
    "~Shop: whenever I'm out. Money in the boot.\n~Rescues: until six.\n~Remarks on the weather: see outside.\n~Hugs: closed for stocktaking.",
  '#Пик Именинный, высота два метра\nОткрыт мной в семь лет. Обстановка: тридцать гостей, сестра настраивает гитару, меня собираются поставить на стул. Вышла через форточку. Двигалась на север, пока не стихло, поднялась на вершину и съела там кусок торта. Лучший праздник в жизни.\nЧерез час у подножия замечен брат. Ближе не подошёл. Постоял, положил на снег свою новую рацию и ушёл за угол. Рация сказала: «С днём рождения. Можешь не отвечать». Я проговорила до темноты. Позже выяснилось, что пик был нашей угольной кучей. С карты не снимаю.':
    '#Birthday Peak, six feet\nDiscovered by me, aged seven. Conditions: thirty guests, sister tuning up, a plan to stand me on a chair. Left by the pantry window. Proceeded north until it went quiet, made the summit and ate a slice of cake there. Best party I ever had.\nOne hour later, brother sighted at the foot. He came no closer. He put his new radio down in the snow and went round the corner. The radio said, "Happy birthday. You don\'t have to answer." I talked until dark. The peak has since proved to be our coal heap. It stays on the map.',
  '#Овраг Без Пяти Шесть\nСигнал принят в семнадцать пятьдесят пять. Почтальон, нога, глубина восемь метров. Спустилась, наложила шину, разогрела банку. Он спрашивает, который час. Он читал мою вывеску. Он уже застёгивался и говорил, что всё понимает, порядок есть порядок, он полежит до утра.\nЯ посмотрела на часы. Было девять. Я вынула из них одно колёсико и сказала: без пяти, вам повезло.\nТащила до рассвета. Он спрашивал ещё четыре раза и очень удивлялся, как быстро мы идём. Колёсико лежит на дне оврага. Место не отмечено.':
    "#Five-to-Six Gully\nSignal received 1755. One postman, one leg, twenty-five feet down. Descended, applied splint, heated tin. He asked the time. He had read my sign. He was already buttoning his coat and saying he quite understood, rules were rules, he'd be all right there till morning.\nI looked at my watch. It was nine. I took a small wheel out of it and said, five to, you're in luck.\nHauled him until sunrise. He asked four more times and was amazed at the pace we were setting. The wheel is at the bottom of the gully. Position not recorded.",
  '#Мыс Трёхсот Шагов\nЗдесь нашли отцовский обоз. Мне было четыре, я помню только рукавицу. Сестра с тех пор кричит, брат всех кутает. Мне ничего не осталось, и я пошла измерить.\nДождалась такой же метели. Встала на место. Сестра как раз репетировала на стене, в полный голос, с усилителем. Не слышно. Ничего. Там ложбина, звук проходит поверху. Проверила сорок раз.\nОна думает, что ей тогда не хватило голоса. Не хватило бы никакого. Рапорт готов шесть лет, ношу в варежке. Такое по рации нельзя. Тренируюсь лично. Пока на печке.':
    "#Three Hundred Paces Point\nFather's sledges were found here. I was four; all I remember is a mitten. My sister has shouted ever since and my brother wraps people up. That left nothing for me, so I went and measured.\nWaited for the same kind of blizzard. Stood on the spot. My sister was rehearsing on the wall, full voice, amplified. Nothing. Not a note. There's a hollow, and the sound goes over the top. Checked forty times.\nShe thinks her voice wasn't enough that night. No voice would have been. The report has been ready six years, in my glove. It can't go by radio. I'm practising saying it in person. To the stove, so far.",
  '#Белое пятно\nПоследнее. Докладываю: я там была. Долина, горячий ключ, ветра нет. Рация не ловит. Всё, как я хотела. Поставила палатку, села и стала быть счастлива. Продержалась двое суток.\nНа третьи поймала себя на том, что лезу на скалу с антенной в зубах. На самом верху прорезалось, еле-еле: брат с сестрой ругаются на моей частоте, кто повезёт мне носки. Слушала час. Не вмешивалась.\nОказывается, мне нужно, чтобы было кому не отвечать. Пятно оставляю белым. Палатку перенесла поближе. На два метра. Конец связи.':
    "#The White Patch\nThe last one. I have to report that I've been there. A valley, a hot spring, no wind. No reception. Everything I ever wanted. Pitched the tent, sat down and commenced being happy. Kept it up for two days.\nOn the third I found myself climbing a crag with the aerial in my teeth. Right at the top it came through, very faint: my brother and sister on my frequency, fighting over who should bring me socks. Listened for an hour. Did not transmit.\nIt appears I need someone there not to answer. The patch stays white. I have moved the tent closer to town. By six feet. Out.",
  'Байфам. Вот вам рация. Теперь отвернитесь, и познакомимся.':
    "Baifam. Here's a radio. Now face the other way and we can get acquainted.",
  'Вижу вас. Не машите, я и так волнуюсь. Приём.': "I have you in sight. Don't wave, I'm nervous enough. Over.",
  'Было приятно. Особенно сейчас. Конец связи.': 'That was nice. Especially this part. Out.',
  'Слушаю пустую частоту. У нас с ней много общего.': 'I listen to an empty frequency. We have a lot in common.',
  '«А теперь каждый расскажет немного о себе». Лавина хотя бы не спрашивает.':
    '"Now let\'s go round and say a bit about ourselves." At least an avalanche doesn\'t ask.',
  'Я всегда грею две банки. Вторая на случай, если кто-нибудь заблудится. Иногда надеюсь.':
    'I always heat two tins. The second is in case someone gets lost. Sometimes I hope.',
  'Заняла багажную полку. Разбила лагерь. Местное население дружелюбно, к сожалению.':
    'Have reached the luggage rack and made camp. The locals are friendly, I regret to say.',
  'Заблудились — стойте на месте и ешьте. Жующего легче найти.': 'If lost, stay put and eat. Chewing makes you easier to find.',
  'Единственный ориентир, который работает в любую погоду. Ей не передавайте.':
    'The only landmark that works in all weathers. Do not relay.',
  'Каждый вечер спрашивает, тепло ли мне. Один раз сказала «нет». Он пришёл с печкой. Пешком.':
    "Every night he asks if I'm warm. Once I said no. He came with a stove. On foot.",
  'Наблюдаю толпу. Три штуки.': 'Crowd sighted. Three of them.',
  'Ешьте. Не благодарите. Правда, не надо.': "Eat this. Don't thank me. Really, don't.",
  'Всем, всем, всем: привал!': 'All stations, all stations: tea break!',
  'Оставляю банку. Отхожу.': 'Leaving a tin. Withdrawing.',
  'Слишком близко! Приём!': 'Too close! Over!',
  'Закрыто... до весны...': 'Closed... until spring...',
  'Снова в эфире. Без пяти.': 'Back on the air. Five to six.',
  'Стало тише. Подтверждаю.': "Confirm it's quieter now.",
})
