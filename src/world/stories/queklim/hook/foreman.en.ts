// The English of foreman.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  Мальчик: 'Boy',
  'Бесплатный доклад': 'A Free Report',
  'Шахтёр Блосакай лежит с шишкой, его рудный детектор пропал. Тодрем ушла искать вора одна.':
    'The miner Blosakai is laid up with a bump and his ore detector is gone. Todrem has gone after the thief alone.',
  'Доклад. Пункт первый: в Гламбруке нашли старого бригадира Блосакай. Лежал у своей палатки, с шишкой.':
    'Report. Item one: Blosakai, the old foreman, was found in Glambruk. Lying outside his tent, with a bump.',
  'Пункт второй: у него пропал рудный детектор. Я как бригадир бригадира очень понимаю.':
    'Item two: his ore detector is missing. Speaking as one foreman of another, I feel it deeply.',
  'Пункт третий: Великий Мрак взяла лопату и пошла всех арестовывать. Обещала к обеду. Обед был.':
    "Item three: the Great Gloom took her shovel and went to arrest everybody. She said she'd be back by lunch. We've had lunch.",
  'Сколько с меня?': 'What do I owe you?',
  'Боишься за неё?': 'Are you worried about her?',
  'Нисколько. Только никому не говори, я рынок обрушу.': "Nothing. Just don't tell anyone, I'd crash the market.",
  'В докладе такого пункта нет. Карандаш я и раньше грыз.': "There's no such item in the report. I've always chewed this pencil.",
  'Спустишься в Кестроду, оттуда в восточную штольню. Дальше иди на голос.':
    'Go down to Kestroda, then take the east drift. After that, follow the voice.',
  'Все арестованы': 'Everyone Is Under Arrest',
  'Тодрем объявляет ворами весь Гламбрук, и его жители берутся за лопаты. После драки следствие решает начать с потерпевшего.':
    'Todrem calls all Glambruk thieves, and its people reach for their shovels. After the fight the inquiry decides to start with the victim.',
  '...И ты арестован, и ты в яме тоже! Выходить по одному, с поднятым детектором!':
    "...And you're under arrest, and you in the pit as well! Come out one at a time with your detector up!",
  'Третий час кричит. Как что пропадёт, так сразу Гламбрук. А мы, может, за него сами переживаем!':
    "Three hours she's been at it. Anything goes missing, it's always Glambruk. We might be worried about him too, you know!",
  'Ага, подкрепление! Трепещите, это наш рядовой. Сейчас вам будет экзекуцыя.':
    "Aha, reinforcements! Tremble, this is our private. Now you're in for a chastisation.",
  'Я только спросить.': 'I only came to ask a question.',
  'С битой он{|а} спросить. Ребята, заводи печку!': 'With a bat, {he|she} came to ask. Lads, fire up the stove!',
  'Уф. Да не трогали мы его. Он нам каждому по жетону должен и каждый день извиняется. Кто ж такого тронет?':
    "Oof. We never touched him. He owes every one of us a token and says sorry for it daily. Who'd lay a hand on a man like that?",
  'А сам он что говорит?': 'What does he say himself?',
  'Кто? Потерпетый? ...Великий Мрак оставила его на сладкое. Марш в клинику, рядовой.':
    'Who? The victimated? ...The Great Gloom was saving him for pudding. To the clinic, private, quick march.',
  'А вы временно разарестованы. И это... извините. Печку поднимите, простудится.':
    "And you lot are unarrested for now. And, um... sorry. Pick your stove up, it'll catch cold.",
  'Блосакай? Шишечка чудесная, с куриное яичко. Я её обвела, чтобы следить за успехами.':
    "Blosakai? A lovely little bump, the size of a hen's egg. I've drawn round it so we can follow its progress.",
  'Кто его ударил?': 'Who hit him?',
  'Да этот, как его. Столб. Просыпаюсь, прибора нет. Я вскочил, а он палатку держит.':
    "Oh, whatsisname. The pole. I wake up, the instrument's gone. I jump up, and there he is, holding up the tent.",
  'Доктор, который час? Мне к восьми в дальний штрек. Я ни разу не пропускал.':
    "Doctor, what's the time? I'm due in the far gallery at eight. I've never missed.",
  'Лежать. Он уже дважды уползал, один раз вместе с кроваткой.': "Lie down. He's crawled off twice already, once with the bed.",
  'Знаешь, что странно? Двенадцать лет он ходит с этим детектором и не сдал ни камушка. Ты найди, пожалуйста. От этого у меня укола нет.':
    "Do you know what's odd? Twelve years he's gone about with that detector and never handed in a pebble. Do find it, please. I haven't an injection for this.",
  'За окном кто-то падает с ящика и шёпотом говорит, что так и было задумано.':
    'Outside the window somebody falls off a crate and whispers that it was all part of the plan.',
  'Великий Мрак всё слышала. Столб оправдан, он был при исполнении.':
    'The Great Gloom heard everything. The pole is acquitted, it was only doing its job.',
  'Рядовой, дело есть. Секретное. Мы над ним смеялись. Ходит с пищалкой, а руды не нашёл. Дразнилка даже была.':
    "Private, there's something else. It's secret. We used to laugh at him. All that beeping and never any ore. There was even a rhyme.",
  'Хорошая дразнилка, складная. Это я сочинила.': 'A good rhyme, it scanned and everything. I made it up.',
  'Ещё можно исправить': 'You can still put it right',
  'Прочтёшь?': "Let's hear it",
  'Вот и Великий Мрак так думает. Просто хотела, чтобы кто-нибудь высокий тоже сказал.':
    "That's what the Great Gloom thinks. She just wanted somebody tall to say it too.",
  'Нет. Она с сегодняшнего дня запрещённая.': "No. It's banned as of today.",
  'До восьми прибор будет у него. Встречаемся в Гламбруке, у костра. Теперь всё по науке: сначала спросим, потом лопатой.':
    "He'll have it back by eight. Meet me in Glambruk, by the fire. We're doing it by science now: questions first, then the shovel.",
  'Утром все были наверху, смотрели на лужи. Тут оставались четверо: повар, портной, помощник и торговец.':
    'This morning everyone was up top looking at puddles. Four stayed behind: the cook, the tailor, the helper and the merchant.',
  'Почётн{ый|ая} Вуртан{|ка} назначается добрым следователем. Великий Мрак будет злым.':
    'The Honorary Vurtan is appointed good detective. The Great Gloom will be the bad one.',
  'Что делает добрый?': 'What does the good one do?',
  'Смотрит по сторонам и запоминает. Злому некогда, он делает лицо.':
    "Looks around and remembers things. The bad one's too busy doing the face.",
  'Великий Мрак всё знает. Сознавайся сам, так короче.': "The Great Gloom knows everything. Own up, it's quicker.",
  'Сознаюсь! Я хвалю похлёбку, не пробуя. У меня нет рта. Какое облегчение!':
    'I confess! I praise the broth without tasting it. I have no mouth. Oh, what a relief!',
  'Где ты был утром?': 'Where were you this morning?',
  'Здесь! Не отходил ни на шаг: котёл кипит с самого утра. Изумительно кипит, ключом!':
    'Here! Never moved an inch: the pot has been boiling since morning. Boiling superbly, a rolling boil!',
  'Тодрем записывает показания, сидя на плите. Рядом с ней на конфорке дремлет паук.':
    'Todrem takes down the statement, sitting on the stove. Beside her a spider is dozing on the hotplate.',
  'В глаза смотреть. Ниже. Ну?': 'Look me in the eye. Lower. Well?',
  'Да! Да, это я! Я отрезал от занавеса на торгах. Он был в пол, теперь по колено. Думал, сойдёт за моду.':
    "Yes! Yes, it was me! I cut a piece off the auction curtain. It was floor length, now it's knee length. I hoped it would pass for fashion.",
  'Зачем?': 'What for?',
  'Курточку сшил, маленькую. Положил на ящик, отвернулся, её и нет. А всё утро я сидел тут и колол пальцы.':
    'I made a jacket, a small one. Put it on a crate, turned my back, and it was gone. And all this morning I sat here pricking my fingers.',
  'Он показывает руки. Перевязаны семь пальцев из десяти, бинты свежие.':
    'He holds out his hands. Seven fingers out of ten are bandaged, and the bandages are fresh.',
  'Это я украл. Вам ведь нужно, чтобы кто-то украл? Я помогу.':
    "I stole it. You need somebody to have stolen it, don't you? Happy to help.",
  'Так нечестно, я ещё лицо не сделала! Какого он цвета?': "That's not fair, I haven't done the face yet! What colour is it?",
  'А какого надо? ...Ладно. Я с утра держал торговцу зеркало. Хотел потом погреться у плиты, да что-то не согрелся.':
    "What colour would suit? ...All right. I was holding a mirror for the merchant all morning. Went for a warm at the stove after, only it didn't seem to take.",
  'Признание отклоняется. Подержи пока лопату. Нет, отдай.': 'Confession rejected. Here, hold my shovel. No, give it back.',
  'Краденое скупаешь? Молчать! То есть отвечать!': 'Do you buy stolen goods? Silence! I mean, answer!',
  'Всё скажу. Правый сапог тоже у меня. Я прячу его шесть лет, чтобы левый считался редкостью.':
    "I'll tell you everything. I have the right boot too. I've been hiding it for six years so the left one counts as rare.",
  'Утром я примерял оба. Помощник держал зеркало. Ничего не видел, только слышал: за палатками что-то пищало и ложка стучала.':
    'This morning I was trying on the pair. The helper held the mirror. I saw nothing, but behind the tents I heard beeping, and a spoon.',
  'Из-под его плаща выглядывают два одинаковых сапога. Он краснеет и поджимает один.':
    'Two matching boots peep out from under his cloak. He blushes and tucks one up.',
  'Холодная плита': 'A Cold Stove',
  'Лжёт повар: его котёл якобы кипел на холодной плите. Едоки заступаются за него, и он признаётся, что носил кому-то похлёбку.':
    'The cook is the liar: his pot was supposedly boiling on a cold stove. His regulars stand up for him, and he admits to taking somebody broth.',
  'Четыре признания, и все не про то. Рядовой, кто из них врёт про утро?':
    'Four confessions and all to the wrong thing. Private, which of them is lying about this morning?',
  'Портной: он шил': 'The tailor, who was sewing',
  'Помощник: он держал зеркало': 'The helper, with the mirror',
  'Повар: у него кипел котёл': 'The cook, with his boiling pot',
  'Торговец: он мерил сапоги': 'The merchant, with his boots',
  'Семь пальцев ради вранья? Он бы на третьем сознался. Думай ещё.':
    "Seven fingers for the sake of a fib? He'd have cracked at the third. Think again.",
  'Он бы рад. Но торговец говорит то же самое. И почему он у плиты не согрелся?':
    "He'd love it to be him. But the merchant says the same. And why didn't he get warm at the stove?",
  'Сапоги на нём, и свидетель есть. Такой позор нарочно не выдумаешь.':
    "He's got the boots on, and a witness. Nobody would make up a thing that embarrassing.",
  'Ты сидела на его плите.': 'You were sitting on his stove.',
  'Ну сидела, и что... Ой. Я же не поджарилась! Повар! Ко мне!': "So I was, so what... Oh. I'm not fried! Cook! Get over here!",
  'Блестящая догадка! Превосходная! Ничего не скажу. Едоки, на помощь, у нас отнимают повара!':
    "A brilliant deduction! Exquisite! I shan't say a word. Diners, help, they're taking away your cook!",
  'Отменно отбито... Да, я отходил, и плита погасла. Я каждое утро ставлю миску у палатки Блосакай. Её возвращают вылизанной.':
    "Beautifully tenderised... Yes, I stepped away and the stove went out. Every morning I leave a bowl by Blosakai's tent. It comes back licked clean.",
  'Это единственный, кто просит добавки. Я его не выдам.':
    'He is the only one who has ever asked for more. I will not give him up.',
  'В палатке тюфяк, кружка и столб с вмятиной. На столбе зарубки, по одной на вечер. Они идут в несколько слоёв.':
    'In the tent are a mattress, a mug and a pole with a dent in it. The pole is notched, once for each evening. The notches are several layers deep.',
  'Сзади полог отвязан. Дырка маленькая, взрослый застрянет. Великий Мрак пролезает впритык.':
    "The flap's untied at the back. It's a small hole, a grown-up would stick. The Great Gloom only just fits.",
  'На колышке висит обрывок ярлыка: «...рх. Не кан...».': 'A scrap of a label is caught on a peg: "...side up. Do not d...".',
  'Шифр! «Рх» — это, наверное, главарь.': 'A code! "Sideup" must be the ringleader.',
  'Я это где-то читал{|а}.': "I've read that somewhere.",
  'За палаткой три ящика. У каждого ярлык с оторванным краем.':
    'Behind the tent are three crates. Each has a label with a torn edge.',
  '«Морковь. Не варить»': '"Carrots. Do not boil"',
  '«Порох. Не курить»': '"Powder. Do not smoke"',
  '«Верх. Не кантовать»': '"This side up. Do not tip"',
  'В ящике морковь. К одной приделан заводной ключик: повар не теряет надежды.':
    'The crate holds carrots. One has been fitted with a winding key: the cook has not given up hope.',
  'Пусто. Жалко. То есть хорошо, конечно.': 'Empty. Shame. I mean, good, obviously.',
  '{name} сверяет ярлык с биркой на своём запястье и вежливо стучит. В ящике подушка, миска и две испуганные пятки.':
    '{name} checks the label against the tag on {his|her} own wrist and knocks politely. Inside are a pillow, a bowl and two frightened heels.',
  'Задняя стенка откидывается. Курточка из занавеса уносится на восток и пищит на бегу.':
    'The back drops open. A little jacket made of curtain tears off eastwards, beeping as it goes.',
  'Стой! Там тупик! То есть беги, там тупик!': "Stop! It's a dead end! I mean, keep going, it's a dead end!",
  'Мальчик из ящика': 'The Boy from the Crate',
  'Детектор взял ничей мальчик. Он заметил, что прибор пищит не на руду, а на него.':
    "The detector was taken by a boy who is nobody's. He had noticed that it beeps at him, not at ore.",
  'Я бы вернул! До восьми бы вернул, я знаю, что ему к восьми. Я не думал, что он об столб.':
    "I'd have brought it back! Before eight, I know he needs it at eight. I never thought he'd hit the pole.",
  'Руду искать собрался? Разбогатеть в одиночку?': 'Going after ore, were you? Getting rich all by yourself?',
  'А почему руду? Он на руду молчит. Вот жила, видишь? А теперь на меня наведи.':
    "Why ore? It doesn't do anything for ore. There's a vein, see? Now point it at me.",
  'Дед мимо ящика шёл, а он как запищит. Я и взял, поиграть в прятки. Положу его, спрячусь, а он меня находит.':
    'The old man went past my crate and off it went. So I borrowed it for hide-and-seek. I put it down, I hide, and it finds me.',
  'Я вообще хорошо прячусь. Просто раньше никто не искал.': "I'm good at hiding. It's just that nobody was looking before.",
  'Мы тебя весь день искали': "We've looked for you all day",
  'Хороший ящик. Я из такого же': 'Nice crate. I came in one too',
  'Весь день? Правда? А завтра можете?': 'All day? Really? Can you do tomorrow?',
  'И тебя вынули? А почему? ...Значит, так бывает.': 'And somebody took you out? Why? ...So it does happen.',
  'Приговор: умыться и ждать в клинике, будешь извиняться. А прибор покажем Новран. Что-то он не то детектит.':
    "The sentence is: wash your face and wait at the clinic, you'll be saying sorry. And we're showing this to Novran. It's detecting wrong.",
  'Позвольте. Детектор рудный, казённый, триста кредитов. Был. Рудную катушку из него вынули, и давно.':
    'Allow me. Ore detector, company issue, three hundred credits. Or it was. The ore coil has been taken out, and long ago.',
  'А эта намотана вручную. Тысяч десять витков. Он слышит сердце, через сто шагов породы. Он ищет людей.':
    'And this one is wound by hand. Ten thousand turns or so. It hears a heartbeat through a hundred paces of rock. It looks for people.',
  'Блосакай носит его в дальний штрек. К восьми.': 'Blosakai takes it to the far gallery. At eight.',
  'В восемь заступала ночная смена. Та самая, двенадцать лет назад. Он был у них бригадиром, а в тот вечер слёг с зубом.':
    'The night shift went on at eight. That night shift, twelve years ago. He was their foreman, and that evening he was in bed with toothache.',
  'Сколько он стоит?': 'What is it worth?',
  'Новран вынимает монокль и долго гладит прибор. Цену он не называет.':
    'Novran takes out his monocle and strokes the instrument for a long time. He does not name a price.',
  'Слушать по очереди': 'Taking Turns to Listen',
  'Блосакай двенадцать лет слушает, не отзовётся ли его смена. Тодрем принимает его в Вуртаны, чтобы он не слушал один.':
    'For twelve years Blosakai has listened for his lost shift. Todrem enrols him in the Vurtany so that he need not listen alone.',
  'Это я взял. Вот. Я ничего не крутил.': "It was me that took it. Here. I didn't twiddle anything.",
  'Целый... Знаете уже, да? По лицам вижу.': 'Not a scratch... You know, then. I can see it in your faces.',
  'Девять человек. Имена у меня выпадают, хоть плачь. А долги держатся. Длинному три жетона. Рябому рукавицы. Младшему выходной.':
    'Nine men. The names drop out of my head, I could weep. But the debts stay in. The tall one, three tokens. The pocked one, a pair of mitts. The youngest, a day off.',
  'Я не дурак, я считать умею. Двенадцать лет. Только вдруг кто стукнет, а наверху никто не слушает.':
    "I'm no fool, I can count. Twelve years. Only suppose one of them knocks, and there's nobody up here listening.",
  'Сегодня послушаю я': "I'll listen tonight",
  'Молча сесть рядом': 'Sit down beside him',
  'Там сыро. И тихо очень. Одному тяжело, я предупреждаю.':
    "It's damp down there. And very quiet. It's hard on your own, I warn you.",
  'Часы на стене показывают без четверти восемь. Блосакай смотрит на них и мнёт одеяло.':
    'The clock on the wall says a quarter to eight. Blosakai watches it and kneads the blanket.',
  'Дед. Руку на печенье. Мы принимаем до двенадцати, а у тебя как раз двенадцать. Остальные годы не считаются.':
    "Grandad. Hand on the biscuit. We take people up to twelve, and twelve's just what you've got. The other years don't count.",
  'Нас четырнадцать, будет расписание. Твой день понедельник. В остальные тоже приходи, но сидеть будешь с кем-нибудь.':
    "There's fourteen of us, so there'll be a rota. You're Mondays. Come the other days too, but you'll be sitting with somebody.",
  'Сегодня идут этот из ящика, я и почётн{ый|ая} Вуртан{|ка}. А ящик потом перенесём к моей тёте. Вместе с содержимым.':
    "Tonight it's crate boy, me and the honorary Vurtan. And afterwards the crate's moving to my aunt's. With contents.",
  'Это сколько же я вам буду должен...': 'Whatever am I going to owe you for this...',
  'Нисколько. Это я отдаю. За дразнилку.': 'Nothing. This is me paying back. For the rhyme.',
  'В восемь в дальнем штреке тихо. Прибор слышит три сердца. В клинике Блосакай впервые засыпает до полуночи.':
    'At eight the far gallery is quiet. The instrument hears three hearts. In the clinic, for the first time, Blosakai is asleep before midnight.',
  'Следствие идёт, рядовой. А ты стоишь. Догоняй следствие!':
    "The inquiry is moving, private. And you're standing still. Catch it up!",
  'Ты не этот... не видал{|а} прибор? Серый, с ремнём. Мне бы к восьми.':
    "You haven't, er... seen an instrument? Grey, with a strap. I need it by eight.",
  'Палатка застёгнута. На пологе мелом список: кому сколько должен. Вместо имён приметы.':
    'The tent is buttoned up. Chalked on the flap is a list of who is owed what. It has descriptions instead of names.',
  'На пологе записка: «Лежу у этой, со шприцем. Долги в силе».':
    'A note on the flap: "Laid up at whatsername\'s, with the syringe. Debts still stand."',
  'Столб обмотан подушкой. Под ней расписание на неделю, пятнадцатью почерками.':
    "A pillow has been tied round the pole. Under it hangs the week's rota, in fifteen different hands.",
})
