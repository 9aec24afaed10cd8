// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Дрефледукс, наследник водного двора': 'Drefledux, Heir of the Water Court',
  'Веклайт. Он настаивает': 'Veklaith. He insists',
  'Водный двор Гретакса; по собственным словам, поезд': 'The water court of Grethax; by his own account, the train',
  'Гретакс Рупагар, ниже ватерлинии': 'Grethax Rupagar, below the waterline',
  'Так выглядит архивариус поезда, когда ничего не прячет: рога, вода по первому слову и полные предложения, с подлежащим и сказуемым. Глаголы он все эти годы, оказывается, берёг.\nПридворная летопись отвела ему девять томов. Он читает их вслух, не пропуская ни строки, и вносит поправки как очевидец.':
    "This is the train's archivist with nothing put away: horns, water at his first word, and whole sentences, subject and predicate. It appears he had been saving the verbs all these years.\nThe court chronicle gives him nine volumes. He reads them aloud, skipping nothing, and makes corrections as an eyewitness.",
  'Как к вам теперь обращаться?': 'What should we call you now?',
  'Так же, как вчера. То имя мне дали за то, что я родился. Это я придумал сам, и на него меня звали ужинать.':
    'What you called me yesterday. That name I was given for being born. This one I made myself, and people have called me to supper by it.',
  'Он СПРЯГАЕТ. Я сняла на видео, а то не поверят.': "He CONJUGATES. I've got it on video or no one would believe me.",
  'Рога не мешают?': "Don't the horns get in the way?",
  'Я задеваю ими верхнюю полку. Проводник обшил её войлоком и ничего мне не сказал. Я тоже ничего не сказал, но я заметил.':
    'I catch them on the top bunk. The conductor padded it with felt and said nothing. I have said nothing either, but I did notice.',
  'Выросли ровно. А ведь чесал, сколько ни била по рукам.':
    'They came in straight. And he would scratch them, however I slapped his hands.',
  'Титулы, с поправками носителя': 'His Titles, Amended by the Bearer',
  '~Владыка приливов. Я их только прошу.\n~Жемчужина в раковине закона. Не знаю, что это.\n~Тот, кому не возражают. Сведения устарели.\n~Дежурный по вагону во вторник и пятницу. Вписано мной. Этим дорожу.':
    '~Lord of the Tides. I only ask them.\n~Pearl in the Shell of the Law. I do not know what this is.\n~He Who Is Not Contradicted. Out of date.\n~On washing-up duty Tuesdays and Fridays. My addition. I value this one.',
  '#Том первый, лист девятый\n~«Пяти лет от роду наследник простёр длань, и воды фонтана поднялись, и двор пал ниц, постигнув его величие».\nЭто записал не я. Я помню иначе. У меня уплыл башмак, и я боялся, что будут ругать. Я попросил воду вернуть его, и она принесла всё, что в неё роняли за тысячу лет: кольца, ключи, чью-то челюсть. Я стоял в одном чулке и плакал, а взрослые лежали лицом вниз, и никто не мог меня утешить, потому что не смел встать.\nБашмака там не оказалось. Прошу внести.':
    '#Volume One, Leaf Nine\n~"In his fifth year the Heir stretched forth his hand, and the waters of the fountain rose, and the court fell prostrate before his majesty."\nI did not write this. I remember it differently. My shoe had floated off and I was afraid of a scolding. I asked the water to give it back, and it brought everything dropped in it for a thousand years: rings, keys, somebody\'s teeth. I stood in one stocking and cried, and the grown-ups lay on their faces, and nobody could comfort me because nobody dared get up.\nThe shoe was not among them. I ask that this be entered.',
  '#Том третий, лист сто шестой\n~«Наследник не имел нужды в товарищах, ибо довлел себе».\nЯ имел нужду. Во дворец возил бельё мальчик, и я полгода готовился с ним заговорить. Наконец я спросил, не угодно ли ему быть моим другом. Он ответил: «Как прикажете». И был им, очень старательно, с двух до четырёх.\nТогда я пошёл к пруду и вылепил из воды змея. Я велел ему со мной не соглашаться. Он немедленно отказался, и я был так рад, что не сразу понял, послушался он или нет.\nМы спорим об этом до сих пор.':
    '#Volume Three, Leaf One Hundred and Six\n~"The Heir had no need of companions, being sufficient unto himself."\nI had need. A boy used to bring the palace laundry, and I spent six months preparing to speak to him. At last I enquired whether it would please him to be my friend. He said, "As you command." And he was, most diligently, from two until four.\nSo I went to the pond and shaped a serpent out of water. I ordered it to disagree with me. It refused at once, and I was so happy that it took me some time to wonder whether it had obeyed.\nWe are still arguing about that.',
  '#Том пятый, вклейка\n~«Всякое слово наследника исполнялось».\nЭто правда, и вот как это выглядит. В одиннадцать лет я сказал учителю чистописания: «Чтоб ты провалился». Под ним была вода. Его достали через четыре минуты, он выжил и извинился.\nЯ стал следить за собой. Оказалось, что опасны глаголы: существительное лежит смирно, а глагол вода понимает как просьбу. Я перестал ими пользоваться. На поезде решили, что у меня такой характер.\nНедавно я сказал Дашас: «Отстань». Она не отстала. Вы не представляете, какое это облегчение.':
    '#Volume Five, a Pasted Slip\n~"Every word of the Heir\'s was fulfilled."\nThat is true, and this is what it looks like. At eleven I told my writing master to go and sink. There was water under him. They had him out in four minutes. He lived, and apologised.\nI began to watch myself. I found that the danger lay in verbs: a noun keeps still, but water takes a verb as a request. I gave them up. On the train they assumed it was my character.\nThe other day I told Dashas to go away. She did not. You cannot imagine the relief.',
  '#Том девятый, последний лист\n~«На пятнадцатом году наследник затворил море и бежал, о чём двор скорбит и негодует».\nДальше я ожидал найти пустые страницы. Но летописец был обязан писать ежедневно, и он писал.\n~«Наследник отсутствовал. Накрыто на одного».\n~«Отсутствовал. Похолодало, а он ушёл без плаща».\n~«Отсутствовал. Должно быть, уже бреется».\nТак идёт до вчерашнего дня. Я всегда считал этого старика предметом обстановки. Я прочёл вслух каждую строку, это заняло ночь, и он сидел напротив и проверял ударения. Потом я сказал ему, что плащ мне дали.':
    '#Volume Nine, the Last Leaf\n~"In his fifteenth year the Heir shut the sea and fled, whereat the court grieves and is indignant."\nAfter that I expected blank pages. But the chronicler was bound to write daily, and he wrote.\n~"The Heir was absent. One place laid."\n~"Absent. Turned cold, and he went without his cloak."\n~"Absent. He must be shaving by now."\nIt goes on so until yesterday. I had always taken that old man for part of the furniture. I read every line aloud, which took all night, and he sat opposite and checked my stresses. Then I told him that someone had given me a cloak.',
  '#Том десятый, лист первый\nЭто записал я.\nМне предложили трон, а я попросил один выходной в году. Сегодня он. Я пришёл во дворец пешком, и никто не лёг на пол, потому что я предупредил письмом. Мальчик, возивший бельё, заведует прачечной. Я спросил, угодно ли ему выпить со мной чаю, и он сказал, что сейчас не может, у него завал. Я ждал его полтора часа с огромным удовольствием.\nНа дне, там, где было море, садовники нашли детский башмак. Он стоит у меня в архиве на букву «Б».\nПоезд уходит в семь. Я успею.':
    "#Volume Ten, Leaf One\nI wrote this.\nThey offered me a throne and I asked for one day off a year. This is it. I walked to the palace and nobody lay down, because I had written ahead. The boy who brought the laundry now runs it. I asked if it would please him to take tea with me, and he said not now, he was snowed under. I waited an hour and a half for him with the greatest pleasure.\nDown where the sea used to be, the gardeners have found a child's shoe. I have it in the archive, under S.\nThe train leaves at seven. I shall be on it.",
  'Да, это я. Пожалуйста, смотри мне в глаза, они на прежнем месте.':
    'Yes, it is I. Please look at my eyes. They are where they always were.',
  'Я рад тебя видеть. Вот так это звучит целиком.': 'I am glad to see you. That is how it sounds in full.',
  'Возвращайся. Не бойся, я сказал это не воде.': 'Come back. Do not be alarmed, I was not addressing the water.',
  'Я пробую новые глаголы. Вчера я бездельничал, а завтра думаю слоняться.':
    'I am trying out new verbs. Yesterday I loafed, and tomorrow I mean to dawdle.',
  'Когда я вхожу, чай в чашках встаёт. Я много раз просил его сидеть.':
    'When I come in, the tea stands up in the cups. I have often asked it to remain seated.',
  'Я боялся, что вы увидите меня таким и поклонитесь. Ты спросил{|а}, можно ли вешать на рога полотенце. Спасибо.':
    'I was afraid you would all see me like this and bow. You asked if you could hang a towel on the horns. Thank you.',
  'Во дворце у меня было девяносто комнат. Здесь у меня есть место.': 'In the palace I had ninety rooms. Here I have a place.',
  'Прочти, что о тебе написано, до конца. Потом возьми карандаш.':
    'Read what has been written about you to the very end. Then pick up a pencil.',
  'О Жираган': 'About Zhiragan',
  'Она помнит меня без передних зубов. Никакой титул этого не перевесит.':
    'She remembers me without my front teeth. No title will ever outweigh that.',
  'Её кофе на вкус как дно родной гавани. Я не решаюсь сказать ей, за что люблю его.':
    'Her coffee tastes like the bottom of my home harbour. I have not dared tell her why I love it.',
  'Я скажу это один раз, но полностью.': 'I shall say this once, but in full.',
  'Я ещё не закончил предложение.': 'I have not finished my sentence.',
  'Поднимись, вода. Теперь я прошу всерьёз.': 'Rise, water. This time I mean it.',
  'Пропустите нас, пожалуйста.': 'Let us through, please.',
  'Мне больно. Так и запишите.': 'That hurt. You may quote me.',
  'Дочитайте... за меня...': 'Read the rest... for me...',
  'За отливом следует прилив.': 'The tide goes out, and then it comes in.',
  'Мы победили. Мне нравится это «мы».': 'We have won. I am fond of that "we".',
})
