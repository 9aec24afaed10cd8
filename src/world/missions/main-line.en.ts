// The English of the main missions and their chapters.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Акт I: Квеклим-VI': 'Act I: Queklim-VI',
  'Продолжение Rarorezo: Квеклим-VI': 'Rarorezo Continued: Queklim-VI',
  'Компаньон: Тодрем': 'Companion: Todrem',
  'Компаньон: Пугригре': 'Companion: Pugrigre',
  'Багаж без адреса': 'Luggage Without an Address',
  'Город накануне': 'The City on the Eve',
  'Завтра с наценкой': 'Tomorrow at a Markup',
  'Великий Мрак и компания': 'The Great Gloom and Company',
  'Шожам пришли на станцию за час до Вома и без приглашения. Флихуси нужно то, что Кайскин держит в самом дальнем хранилище.':
    'The Shozham have come to the station an hour ahead of the Voma, uninvited. Flyhusi wants what Kaiskyn keeps in her farthest vault.',
  'Вы очнулись на складе: без памяти, зато с багажной биркой на запястье. На станции тревога, и двое незнакомцев зовут вас к лифту.':
    'You wake in a storeroom with no memory and a luggage tag on your wrist. The station is on alert, and two strangers are calling you to the lift.',
  'На Главном пульте Фогор держит оборону и никуда не успевает. А рядом с вами всё начатое почему-то заканчивается само.':
    'At the Main Console Fogor is holding the line and running late for everything. Yet near you whatever was begun somehow finishes by itself.',
  'Вома почуяли вас и послали самое большое, что у них есть. За Зоной снабжения ждёт поезд, и до него ещё надо дойти.':
    'The Voma have caught your scent and sent the biggest thing they have. A train waits beyond the Supply Zone, and you have yet to reach it.',
  'Рельс до завтра': 'A Rail to Tomorrow',
  'Хидрескан записал вас в багаж, и поезд готов к отправлению. Следующий рельс ведёт на снежную планету, откуда четырнадцать лет не было вестей.':
    'Hidreskan has booked you in as luggage, and the train is ready to leave. The next rail leads to a snowy planet that has sent no word for fourteen years.',
  'Гости к празднику': 'Guests for the Feast',
  'Рельс кончился в чистом поле, у таблички «ЗАВТРА». Следы на снегу ведут к городской стене, за которой готовятся к празднику.':
    'The rail ends in an open field, at a sign that says TOMORROW. Tracks in the snow lead to a city wall, and behind it a feast is being prepared.',
  'В Мабреске вешают гирлянды поверх прошлогодних: Праздник Солнца, как всегда, завтра. Гостей ждут на приёме в форте и просят не трогать календарь.':
    "Mabreska is hanging garlands over last year's: the Feast of the Sun is, as always, tomorrow. Guests are expected at the fort and asked not to touch the calendar.",
  'Дворами, без шапки': 'Back Streets, No Hat',
  'По улицам идёт мороз и останавливает часы, а стража ищет воров завтрашнего дня. Портреты на столбах вышли похожими. Уходить придётся через брошенный квартал.':
    'Frost walks the streets stopping clocks, and the guard is after the thieves of tomorrow. The posters are a good likeness. The only way out is through the abandoned quarter.',
  'Койка под пятой лампой': 'A Bed Under the Fifth Lamp',
  'Под городом оказался ещё один. Тепло в Бригевро выдают по жетонам, а чужим жетонов не положено: ночлег придётся заработать.':
    'There is another city under the city. Brigevro hands out heat by token, and strangers get no tokens: a bed will have to be earned.',
  'Победителей ринга принимают в Вуртаны. Тодрем уже приготовила клятву, должность и казну, которую нельзя есть.':
    'Champions of the ring are admitted to the Vurtany. Todrem has an oath ready, and a post, and a treasury that must not be eaten.',
  'Тише мотылька': 'Quieter than a Moth',
  'В шахту не пускают без слова Вегикс. Она ждёт под пятой лампой и хочет послушать, кто из вас закричит в темноте.':
    "Nobody enters the mine without Vegyx's word. She is waiting under the fifth lamp, and she wants to hear which of you shouts in the dark.",
  'Лампы гаснут снизу': 'The Lamps Go Out from Below',
  'Каждый вечер ровно в восемь в Кестроде гаснет самая нижняя галерея. Сибе ведёт этому счёт, но причину можно увидеть только на дне.':
    'Every evening at eight sharp the lowest gallery of Kestroda goes dark. Sibe keeps count, but the cause can only be seen at the bottom.',
  'Габеску узнала этот час и с тех пор молчит. Она поднялась на крышу Гранд-отеля и никого с собой не позвала.':
    'Gabesku recognised that hour and has not spoken since. She has gone up to the roof of the Grand Hotel and asked nobody along.',
  'Единственная дверь наверх лежит за брошенным Кемритом. Вегикс берётся провести. Свод там тонкий, а в пустом приюте кто-то живёт.':
    'The only door to the surface lies beyond deserted Kemrith. Vegyx will lead the way. The roof is thin there, and somebody lives in the empty orphanage.',
  'Кто долго жил у мёртвой руды, замолкает на середине слова. У Вайхо таких целая палата, и лекарства нет. Может быть, достаточно посидеть рядом.':
    'Those who lived too long by the dead ore stop in the middle of a word. Vaiho has a whole ward of them and no cure. Perhaps it is enough to sit beside them.',
  'Верхнюю дверь сторожит Тресодрун: ему приказано не открывать до завтра. Переубедить его может только Бигрот, если решится говорить от себя.':
    'Tresodrun guards the upper door under orders to keep it shut until tomorrow. Only Bigroth can change his mind, if she dares to speak for herself.',
  'Чемодан Вайхо': "Vaiho's Suitcase",
  'Дверь открыта впервые за много лет. Вайхо собирает вам в дорогу всё, что может понадобиться, и ещё столько же.':
    'The door is open for the first time in years. Vaiho is packing all that you may need on the road, and as much again.',
  'Мабреска стоит в инее по подоконники. Чтобы поднять на ноги оба города, нужен очень громкий голос, и у Брокефас в мастерской есть идея.':
    'Mabreska stands in frost up to its window sills. It will take a very loud voice to rouse both cities, and Brokefas has an idea in her workshop.',
  'Дорога к холму идёт через заставу Ливекта. Там четырнадцать лет стоит на довольствии жестяной медведь, а ключ носит старая охотничья машина.':
    'The road to the hill runs through the post at Livekta. A tin bear has been on its ration list for fourteen years, and an old hunting machine carries the key.',
  'На мосту стоит Трикешал. В приказе сказано, что до завтра никто не пройдёт, и одной свежей газеты ему будет мало.':
    "Trikeshal holds the bridge. His orders say that nobody passes before tomorrow, and today's newspaper alone will not convince him.",
  'Гарнизон готов выступать, осталось его собрать. Механизмы заставы замёрзли, а с холма уже идёт новая волна.':
    "The garrison is ready to march, once it has been found. The post's machinery is frozen, and another wave is coming down from the hill.",
  'Лёд Тромбалиса хранит каждый вечер за четырнадцать лет. Во всех одна и та же женщина идёт в гору с фонарём и оглядывается у одного камня.':
    'The ice of Trombalis keeps every evening of fourteen years. In each the same woman walks uphill with a lantern and looks back at the same stone.',
  'Последний вечер: вершина': 'The Last Evening: Summit',
  'Трирасом поднялась на холм Блорехо в последний раз. Просить ещё одно завтра ей уже не на что, и она хочет унести город во вчера.':
    'Trirasom has climbed Bloreho hill for the last time. She has nothing left to pay for one more tomorrow, and means to carry the city back to yesterday.',
  'Последний вечер: сегодня': 'The Last Evening: Today',
  'Вы очнулись между двумя датами. Здесь тлеют вечера, в которые кто-то своими руками не дал огню погаснуть. По ним и лежит дорога обратно.':
    'You come to between two dates. Here glow the evenings on which somebody kept a fire in by hand. The way back leads through them.',
  'Пришла весна, и вся она стекла в Бригевро. В клинике Вайхо вода по колено: больных пора поднимать наверх вместе с койками.':
    "Spring has come, and all of it has drained into Brigevro. Vaiho's clinic is knee-deep in water: the patients must go up, beds and all.",
  'По бумагам в городе всё ещё канун. Три ведомства должны подтвердить, что сегодня действительно сегодня, и каждое пришлёт своего проверяющего.':
    'On paper it is still the eve. Three offices must certify that today really is today, and each will send an examiner.',
  'Перед отъездом Дашас хочет один общий снимок у монумента. Всего один. Надо только, чтобы никто не моргнул.':
    'Before leaving, Dashas wants one group picture at the monument. Just one. All it takes is for nobody to blink.',
  'В Мабреске кто-то даёт хорошие деньги за старые листки календаря. Продавшие вторник весь вторник стоят столбом.':
    'Somebody in Mabreska is paying good money for old calendar leaves. Those who sell a Tuesday stand stock-still all Tuesday.',
  'Проданные дни свозят в Кестроду в мешках из-под угля. Охрана там чужая, а покупатель предпочитает говорить по телефону.':
    'The sold days are carted to Kestroda in coal sacks. The guards there are strangers, and the buyer prefers to talk by phone.',
  'Город заново собирает руку Истопника, и для последней заклёпки не хватает как раз проданного дня. Габеску идёт торговаться с Греплек.':
    "The city is rebuilding the Stoker's arm, and the last rivet needs the very day that was sold. Gabesku is going to bargain with Greplek.",
})
