// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Each key is the Russian text itself, so it has to match the string in the Russian dossier
// character for character, guillemets, ellipses and line breaks included; after an edit on the
// Russian side the old key no longer names that text. The values keep the layout of their keys: a
// leading # on the heading line, ~ before each entry of the sword list, and the same number of
// line breaks. The marks (71, 31, 60, 99, 98) recur as a running joke alongside the weather-report
// voice, so a new translation should keep both the figures and the forecasting phrases.
addEnDict({
  'Багровый Циклон; в жалобах горожан «это опять она»': 'The Crimson Cyclone; "her again" in the townspeople\'s complaints',
  'Гильдия Байтре, тяжёлые осадки': 'The Baitre guild, heavy precipitation',
  'Деревня магов. Теперь на берегу круглого озера': 'A village of mages. Now on the shore of a round lake',
  'Архимаг. Знает одно заклинание и не понимает, зачем людям второе. Заклинание сносит холм и все её силы до завтра, так что обратно архимага несут.\nКак человек ответственный, заранее оповещает округу. По её взрывам в Байтре ставят тесто. Ведёт тетрадь с оценками; ста баллов в ней нет.':
    'An arch-mage. She knows one spell and cannot see what anybody wants with a second. It takes out a hill, and all her strength until tomorrow, so the arch-mage has to be carried back.\nBeing a responsible person, she warns the district in advance. The bakers of Baitre time their dough by her. She keeps a notebook of marks out of a hundred. There is no hundred in it.',
  'Почему бы не выучить что-нибудь ещё?': 'Why not learn something else as well?',
  'Спросите у грозы, почему она не вяжет! Ожидается порывистое презрение, местами до сильного!':
    "Ask the thunderstorm why it doesn't knit! Expect gusts of scorn, severe in places!",
  'Просил выучить хотя бы «зажечь свечку». Свечки нет. Сарая тоже. Семьдесят один балл.':
    'Asked her to at least learn Light Candle. No more candle. No more shed. Seventy-one.',
  'Зачем повязка на ноге?': "What's the bandage on your leg for?",
  'Она сдерживает древнюю силу, способную... Второй чулок в стирке. Этого не пишите!':
    "It holds back an ancient power that could... The other stocking's in the wash. Don't put that!",
  'Я трижды просила разрешения постоять в эпицентре. Говорит, не доросла. Я расту!':
    'Three times I have begged leave to stand at the centre of the blast. She says I am not ready. I am working on it!',
  'Имена, данные чужим мечам': "Names Given to Other People's Swords",
  '~Меч Пугригре: Чирикало.\n~Меч Рагепло: Мимоход Великолепный.\n~Хлебный нож в гильдии: Погибель Сущего.\nИмена выгравированы ночью и обжалованию не подлежат.':
    "~Pugrigre's sword: Tweetsy.\n~Rageplo's sword: Wide-of-the-Mark the Magnificent.\n~The bread knife at the guild: Bane of All That Is.\nThe names were engraved by night and there is no appeal.",
  '#Прогноз на прошлое\nДевять лет назад над грядками наблюдалась я, пяти лет, с переходом в рёв: из леса надвигался кабан. Внезапно с запада прошла незнакомая волшебница и сказала одно длинное слово. Видимость стала нулевая, потом прекрасная! Кабан рассеялся! Выпали тёплая земля и печёная репа, и я впервые за зиму наелась.\nВолшебница лежала лицом в борозде и показывала большой палец. Я спросила, что это было. Она сказала: «Баллов шестьдесят». ШЕСТЬДЕСЯТ! Значит, бывает больше!\nС тех пор без перемен.':
    '#The forecast for long ago\nNine years ago the vegetable patch saw me, aged five, turning to tears later, with a wild boar moving in from the woods. Suddenly an unknown sorceress swept in from the west and said one long word. Visibility nil, becoming glorious! The boar dispersed! There were showers of warm earth and baked turnip, and for the first time that winter I had enough to eat.\nThe sorceress lay face down in a furrow with her thumb up. I asked what that was. She said, "About a sixty." SIXTY! So it goes higher!\nOutlook since then: no change.',
  '#Прогноз на сезон найма\nВ первом отряде ожидались восторги, к вечеру увольнение. Во втором то же. В шестом меня забыли на холме. Ночью было ясно, до минус двух, я лежала и от нечего делать открыла три созвездия.\nВ седьмом я предупредила честно: после вспышки возможен мой уход своими силами, ползком, не ждите. Грянула! Лежу. Слышу, шаги удаляются. Ну, думаю, устойчивая погода. А они возвращаются. Он за тачкой ходил. И бурчит: «Тридцать один балл. Левый край рыхлый».\nОн СМОТРЕЛ!':
    '#The forecast for the hiring season\nFirst party: scattered applause, with dismissal by evening. Second party: similar. The sixth forgot me on a hill. The night was clear, with lows of minus two, and I lay there and discovered three constellations for something to do.\nThe seventh I warned fairly: after the flash I may clear away by myself, at a crawl, don\'t wait. I thundered! I lay there. I heard footsteps receding. Ah well, I thought, settled conditions. And then they came back. He\'d gone for a wheelbarrow. And he mutters, "Thirty-one. Bit crumbly on the left."\nHe had been WATCHING!',
  '#Штормовое предупреждение, отменённое\nНа ярмарку ожидался лучший взрыв моей жизни! Я копила три дня, в ушах звенело, с пальцев сыпалось. Старая башня, закат, весь город! Дочитываю последнюю строфу и вижу: на карнизе сидит что-то чёрное, с крыльями. Умывается.\nЗаклинание нельзя остановить. Это знает каждый. Оказывается, его можно проглотить.\nНаблюдались дым из ушей, икота с искрами и смех населения. Неделю я лежала. Оно пришло и село мне на грудь. Назвала Толим. В тетради прочерк, а рядом чужой рукой: «99».':
    '#A storm warning, cancelled\nThe fair was due to see the finest blast of my life! I had saved up for three days, my ears were ringing, my fingers were dripping sparks. The old tower, the sunset, the whole town! I\'m on the last stanza, and I see something black on the ledge, with wings. Washing its face.\nThe spell cannot be stopped. Everybody knows that. It turns out it can be swallowed.\nThere followed smoke from the ears, outbreaks of hiccups and widespread laughter. I was in bed for a week. The thing came and sat on my chest. I named it Tolim. In the notebook I put a dash, and next to it someone else has written "99".',
  '#Долгосрочный прогноз\nВчера было сто. Я знаю, я там стояла! Круглое, как вздох, с золотой каймой, и эхо вернулось трижды. Я падала и плакала. И вдруг похолодало: а завтра что? Завтра-то зачем идти на холм? И ему, выходит, незачем.\nОн долго молчал. У него лицо было мокрое и в саже. Потом говорит: «Девяносто восемь. Что-то с краем». И я сказала: «Да. Край подгулял».\nНа ближайшие пятьдесят лет ожидаются свет, грохот и дорога домой. Ветер попутный. Спина тёплая.':
    '#The long-range forecast\nYesterday was a hundred. I know, I was there! Round as a sigh, with a golden rim, and the echo came back three times. I wept as I fell. And then came a sudden cold snap: what about tomorrow? Why go up the hill tomorrow? And why would he?\nHe said nothing for a long time. His face was wet and sooty. Then he said, "Ninety-eight. Something about the edge." And I said, "Yes. The edge let it down."\nThe next fifty years will bring light, thunder and the walk home. Wind: following. Back: warm.',
  'Надвигаюсь! Я Гроракс, область высочайшего давления! Ты умеешь носить людей?':
    'I am moving in! I am Grorax, an area of the very highest pressure! Are you any good at carrying people?',
  'С утра я ясная, после обеда возможна! Тебе тот холм не нужен?':
    'I shall be bright this morning and possible after lunch! Are you using that hill?',
  'Смещаюсь к востоку. Услышишь грохот — приходи с тачкой.': 'I am drifting east. When you hear the bang, bring the wheelbarrow.',
  'Называю оружие. Твоё отныне Шмякозар. Не благодари!':
    'I name weapons. Yours shall henceforth be Thwackimus. No need to thank me!',
  'Подземелья. «Не здесь, Гроракс, тут потолок». Потолок — это временно!':
    'Dungeons. "Not in here, Grorax, there\'s a ceiling." Ceilings are temporary!',
  'Больше всего я люблю не вспышку. Я люблю потом, когда тихо и несут.':
    "The flash isn't my favourite part. It's afterwards, when it's quiet and I'm being carried.",
  'За окном столько всего, и ничего не взорвано! Как вы это выдерживаете?':
    'All that scenery going by, and none of it blown up! How do you bear it?',
  'Умей одно, но так, чтобы перерисовывали карты!': 'Do one thing, and do it so they have to redraw the maps!',
  'Судья строгий, но спина удобная. Местами даже очень. Без комментариев!':
    'A harsh judge, but a comfortable back. Very, in places. No further bulletins!',
  'У него сто десять мечей, и он сам их назвал! Какое расточительство!':
    'A hundred and ten swords, and he named them all himself! What a waste!',
  'Синоптики советуют лечь!': 'Forecasters advise lying down!',
  'Давление растёт! Сгущаюсь!': 'Pressure rising! I am gathering!',
  'Повсеместно и без прояснений! ВЗРЫВ!': 'In all areas, with no bright spells! BLAST!',
  'Внезапное потепление!': 'A sudden warm front!',
  'Не сбивайте, я на третьей строфе!': "Don't interrupt, I'm on the third stanza!",
  'Выпадаю... в осадок...': 'Falling... steadily...',
  'К вечеру я возобновляюсь!': 'I shall be returning by evening!',
  'Сколько баллов? И поднимите меня.': 'What did I score? And pick me up.',
})
