// The English of heir.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Gives Veklaith's missions their English, from the withdrawn objection to the scarf that fits, in
// one table filled at import. Several entries hold only as a set. Because the question became
// "What was its name?", the two replies must be "Mine?" and "Its.". The blade's name, "Until
// Tomorrow", has to remain something a person says at night, since its owner then says he told it
// that every evening. Veklaith speaks in clipped notes such as "Ow. Noted.", and full sentences
// from him mark the moments when he tells the truth about himself. Where a line holds both
// quotation marks and apostrophes, the apostrophe is escaped.
addEnDict({
  'Пассажир Веклайт гладит шапку. Утюгом. Хидрескан считает, что это к выходу.':
    'Passenger Veklaith is ironing his hat. With an iron. Hidreskan thinks that means an exit.',
  'Он попросил кофе с собой. Я спросила, куда налить. Он открыл папку.':
    'He asked for coffee to take away. I asked where to pour it. He opened his folder.',
  'Веклайт снимает собственное возражение и сходит с поезда. Он слышал, как скрипнула мачта, и хочет прочесть журнал берегов.':
    'Veklaith withdraws his own objection and leaves the train. He heard the mast creak and wants to read the log of shores.',
  'Схожу с поезда. Временно. Обед с собой.': 'Leaving the train. Temporarily. Lunch included.',
  'В папке два бутерброда, подшитые по алфавиту.': 'In the folder are two sandwiches, filed alphabetically.',
  'Ты же голосовал, что не сойдёшь!': 'But you voted not to get off!',
  'Протокол исправлен. Карандашом.': 'Minutes amended. In pencil.',
  'Была поправка. «Решает сам». Решил.': 'There was an amendment. "Up to him." Decided.',
  'Мачта скрипнула. Слышно отсюда. Последний раз: одиннадцать лет назад. Причина в журнале берегов. Обсерватория.':
    'The mast creaked. Audible from here. Last time: eleven years ago. Cause: see log of shores. Observatory.',
  'Булочку вы забыли. Ничего. Заберу сам.': 'You forgot the bun. Never mind. Will fetch it myself.',
  'До обсерватории? Шестой красный, налево и вверх. Держитесь за что-нибудь, чего не жалко!':
    "To the observatory? Sixth red light, left and up. Hold on to something you won't miss!",
  'Красный означает «стоп».': 'Red means stop.',
  'Красный? Это он покраснел, потому что отстал!': "Red? That's it blushing, because it can't keep up!",
  'На четвёртом красном к ялику пристраиваются попутчики. Летучие и зубастые.':
    'At the fourth red light they are joined by fellow travellers. Winged ones, with teeth.',
  'Полёт: четыре минуты. Крик: четыре минуты. Чей, не записано.':
    'Flight: four minutes. Screaming: four minutes. Whose: not noted.',
  'В журнале записаны сорок берегов и сорок вежливых отказов. Под последним детской рукой приписан вопрос.':
    'The log lists forty shores and forty polite refusals. Under the last one a child has written a question.',
  '«Берег четвёртый. Красивый. Отказать: нет пристани». «Берег девятый. Пристань есть. Отказать: кто её построил?»':
    '"Fourth shore. Beautiful. Refused: no landing stage." "Ninth shore. Has a landing stage. Refused: who built it?"',
  '«Берег тридцать восьмой. Никто из голосующих на берегу не жил. Отказать из осторожности».':
    '"Thirty-eighth shore. None of those voting has ever lived ashore. Refused as a precaution."',
  'Они боятся.': "They're afraid.",
  'Три тысячи лет. Вежливо.': 'For three thousand years. Politely.',
  'Под сороковым отказом приписано круглым детским почерком: «А внутри смотрели?»':
    'Under the fortieth refusal somebody has written in a round, childish hand: "Did you look inside?"',
  'Чей это почерк?': 'Whose writing is that?',
  'Хороший вопрос': 'A good question',
  'Круглый. Без ошибок. Нажим слабый. Автору было тринадцать.': 'Round. No mistakes. Light pressure. The author was thirteen.',
  'Автор тоже так думал. Ответа ждал год. Пришёл другой вопрос.':
    'The author thought so, too. He waited a year for an answer. What came was another question.',
  'Дальше по делу: врач. Терраса. Сначала шапка.': 'Next item: the physician. The terrace. First, the hat.',
  'Шапку снять.': 'Hat off.',
  'Сквозняк.': "There's a draught.",
  'Одиннадцать лет сквозняк? Наклонись.': 'For eleven years? Bend down.',
  'Она сидит на облачке и всё равно ниже. Ухо она находит на ощупь.':
    'She is sitting on a small cloud and still comes out shorter. She finds his ear by touch.',
  'Это за то, что ушёл. Это за то, что без шарфа. А это просто так, хорошее ухо выросло.':
    "That's for leaving. That's for leaving without a scarf. And that's for nothing, it has grown into a fine ear.",
  'Ай. Записано.': 'Ow. Noted.',
  'Дело твоё лежит у меня. Пятёрки, прививки и одна дыра: ночь, тебе четырнадцать. Расскажешь, впишу. Не расскажешь, пусть дыра. Я её берегу.':
    "I keep your file. Top marks, vaccinations and one gap: a night when you were fourteen. Tell me, and I'll write it in. Don't, and the gap stays. I look after it.",
  'Веклайт долго смотрит на чашу алтаря. Вода в ней поворачивается к нему.':
    'Veklaith looks at the basin of the altar for a long time. The water in it turns towards him.',
  'Не сегодня. Но скоро. Поставьте карандаш рядом.': 'Not today. But soon. Leave a pencil next to it.',
  'Скажеги узнаёт в наконечнике копья свой меч и бьёт. Чтобы остановить бой, Веклайт показывает рога.':
    'Skazhegy recognises his own sword in the head of the spear, and strikes. To end the fight Veklaith shows his horns.',
  'У алтаря стоит человек с треснувшим мечом. Он смотрит не на Веклайт, а выше, на наконечник.':
    "By the altar stands a man with a cracked sword. He isn't looking at Veklaith but higher, at the tip of the spear.",
  'Как его звали?': 'What was its name?',
  'Меня?': 'Mine?',
  'Его.': 'Its.',
  'Без имени. Наконечник перекован. Раньше был мечом. Запись утеряна.':
    'None. The head has been reforged. Formerly a sword. Record lost.',
  'Меч не утерян. Я ищу его сто лет.': "The sword isn't lost. I've been looking for it for a hundred years.",
  'Довольно. Под нами живут люди, а у вас обоих тяжёлая рука.':
    'That will do. There are people living below us, and we both have a heavy hand.',
  'Шапка лежит на ступенях. Два рога светятся, как вода в чаше. Дашас держит камеру и не снимает.':
    'The hat is lying on the steps. Two horns glow like the water in the basin. Dashas is holding her camera and not taking the picture.',
  'Лейтенант Бигар. Наследника водного двора велено задержать, отругать и накормить. Простите, а копьё... не продаётся?':
    "Lieutenant Bigar. The heir of the water court is to be detained, scolded and fed. Excuse me, but that spear... it wouldn't be for sale?",
  'Я обязан попробовать. Это последний арест. Честно.': "I have to try. It's my last arrest. Honestly.",
  'Записываю: «Оказал сопротивление. Вежливо». Накормить всё равно велено, у меня с собой булочка. С водорослями. Полторы.':
    'I\'m writing: "Resisted arrest. Politely." I still have orders to feed you. I\'ve got a bun with me. Seaweed. One and a half.',
  'Веклайт ест стоя, молча, до последней крошки.': 'Veklaith eats it standing up, in silence, to the last crumb.',
  'Копьё подождёт. Я не забираю у тех, кто держит крепко.': "The spear can wait. I don't take from those who hold on tight.",
  'Все трое ко мне. Языки, порезы, гордость. В таком порядке.': 'All three of you, in here. Tongues, cuts, pride. In that order.',
  'Теквенес просила у мальчика ключ, чтобы сделать из города почву. Он закрыл море, никому не сказал и уехал первым поездом.':
    'Thequenes asked a boy for the key, to turn the city into soil. He closed the sea, told nobody and left on the first train.',
  'По документам я Дрефледукс. Водный двор, единственный наследник. Это записал не я.':
    "According to the records I am Drefledux. The water court, sole heir. I didn't write that.",
  'Мне было четырнадцать. Она пришла вечером и попросила ключ от моря: хотела посадить сад. Я спросил, что будет с городом.':
    'I was fourteen. She came in the evening and asked me for the key to the sea: she wanted to plant a garden. I asked what would happen to the city.',
  'Она сказала: «Почва».': 'She said: "Soil."',
  'Волна подходит к его сапогам и садится рядом.': 'A wave comes up to his boots and sits down beside him.',
  'Я закрыл море и сел в первый поезд. Чего никто не знает, того никто не выдаст.':
    'I closed the sea and took the first train. What nobody knows, nobody can give away.',
  'А тебя искали, чтобы отругать': 'They only wanted to scold you',
  'Ты был один': 'You were alone',
  'Да. Я думал, за море. Оказалось, за шарф.': 'Yes. I thought it was about the sea. It was about the scarf.',
  'Недолго. На полустанке была женщина с ужасным кофе. Хороший кофе.':
    'Not for long. At the halt there was a woman with terrible coffee. Good coffee.',
  'Как записано: море': 'As Recorded: The Sea',
  'Море открывается тому, кто его закрыл. Дно лежит сухое, и по нему ведёт дорога к корням мачты.':
    'The sea opens to the one who closed it. Its bed lies dry, and a road runs across it to the roots of the mast.',
  'Закрыл Дрефледукс. Открывает Веклайт. Если это один человек, прошу расступиться.':
    'Closed by Drefledux. Opened by Veklaith. If they are the same person, kindly step aside.',
  'Там, где было море, лежит дорога. В лужах удивляются звёзды.':
    'Where the sea was there lies a road. In the puddles there are astonished starfish.',
  'Дубль один. Второго не будет, у меня весь объектив мокрый. Это брызги!':
    "Take one. There won't be another, my lens is all wet. It's spray!",
  'Записано: брызги.': 'Noted: spray.',
  'Выходной раз в год: имя меча': "One Day Off a Year: The Sword's Name",
  'В архиве нашлось имя перекованного клинка. Скажеги слышит его и оставляет копьё там, где оно есть.':
    'The archive had the name of the reforged blade. Skazhegy hears it and leaves the spear where it is.',
  'Кузнец вёл записи, их подшила Греглайр. Клинок звали «До завтра».':
    'The smith kept records, and Greglair filed them. The blade was called "Until Tomorrow".',
  'Скажеги долго молчит. Трещины на его мече гаснут по одной.':
    'Skazhegy says nothing for a long time. One by one the cracks in his sword stop glowing.',
  'Да. Так я говорил ему каждый вечер. Потом был вечер, когда не сказал.':
    "Yes. I used to say that to it every evening. Then there was an evening when I didn't.",
  'Он кладёт ладонь на древко, как на плечо.': 'He lays his palm on the shaft as if on a shoulder.',
  'Пусть остаётся копьём. В поле мечей за него постоит пустое место. Теперь у места есть имя.':
    'Let it stay a spear. In the field of swords an empty place will stand for it. Now the place has a name.',
  'Водный двор предлагает наследнику трон. Он просит один выходной в году и получает шарф.':
    'The water court offers its heir the throne. He asks for one day off a year, and is given a scarf.',
  'Водный двор в сборе: я, облачко и трон. Трон в пыли. Садись.':
    'The water court is in session: I, a small cloud and the throne. The throne is dusty. Sit down.',
  'Благодарю двор. Ответ письменный.': 'My thanks to the court. My answer is in writing.',
  'На листке: «Прошу выходной. Один. Раз в год. Приеду, подмету, полью сад».':
    'The sheet says: "I request a day off. One. Each year. I will come, sweep up and water the garden."',
  'А остальное время?': 'And the rest of the time?',
  'Он едет с нами': "He's coming with us",
  'Пусть скажет сам': 'Let him say it himself',
  'Подтверждаю. Купе, полка «В», кофе.': 'Confirmed. A cabin, shelf V, coffee.',
  'Остальное время я Веклайт. Архивариус поезда. Это записал я.':
    'The rest of the time I am Veklaith. Archivist of the train. That I wrote myself.',
  'Подписываю. Шарф возьми.': 'Signed. Take the scarf.',
  'Шарф связан одиннадцать лет назад, на вырост. Он впору.':
    'The scarf was knitted eleven years ago, with room to grow. It fits.',
})
