// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Whole passages serve as keys here, so the line breaks, dashes, dots and inner quotation marks in
// a key are part of it: a correction to the Russian must be repeated in the key letter for letter.
// The marks at the start of a line belong to the text and are carried over into the English: #
// opens a passage with its title, ~ opens each item of the list of resolutions. Keep the same
// marks and the same breaks on both sides. Each key may stand only once. The arms, the leg and the
// chair speak in different voices, the leg in clipped fragments, and the English keeps them apart.
addEnDict({
  'Собрание; в описи суда «инвентарь, ходячий»': 'The Assembly; in the court\'s inventory, "furniture, walking"',
  'Квартира над судом, угол у окна': 'The flat above the court, the corner by the window',
  'Ловчая суда Хужизу: приводит тех, кто отказывается кончаться. Собственное тело у неё отняла скирна; новое собрали за три дня из дерева и латуни, из того, что было в мастерской. У частей оказалось прошлое и своё мнение.\nС тех пор всё решается голосованием. Сама она председательствует и не голосует. Лекарства на неё не действуют, льняное масло немного.':
    'A huntress of the Huzhyzu court, who brings in those who refuse to end. Skirna took her own body; the new one was built in three days, of wood and brass, from whatever the workshop had. The parts turned out to have pasts, and views.\nEverything has gone to a vote ever since. She takes the chair and does not vote herself. Medicine does nothing for her. Linseed oil does a little.',
  'Как вы себя чувствуете?': 'How are you feeling?',
  'Двое хорошо. Одна скрипит. Запасные руки не имеют права голоса, но просили передать привет.':
    'Two are well. One creaks. The spare arms have no vote but send their regards.',
  'Записано верно. Скрипит левая. Масло куплено.': 'Correctly recorded. It is the left that creaks. Oil has been bought.',
  'А если голоса разделятся поровну?': 'What if the vote is tied?',
  'Стою. Однажды до четверга. На мне свили гнездо, и вопрос отпал.':
    'I stand still. Once, until Thursday. Something nested on me and the motion lapsed.',
  'Я п-повесила на неё пальто. Она сказала, что большинство не возражает.':
    'I h-hung my coat on her. She said the majority had no objection.',
  'Решения за неделю': "This Week's Resolutions",
  '~Встать. Принято.\n~Погладить собаку. Принято, левая не дождалась подсчёта.\n~Улыбнуться. Нечем; отложено.\n~Пнуть пристава. Отклонено. Исполнено.':
    '~To get up. Carried.\n~To pat a dog. Carried; the left did not wait for the count.\n~To smile. No equipment; deferred.\n~To kick the bailiff. Defeated. Done.',
  '#Слово имеет правая рука\nЯ дуб. Сто лет была дверью суда и привыкла, что меня слушают. Докладываю случай. Брали часовщика, триста лет просрочки. Он заперся. Я предложила выбить. Левая предложила постучать. Нога уже выбила.\nОн стоял с узелком и смотрел на то, что осталось от его двери. Сказал: сам навешивал, ни разу не скрипнула. И я, коллеги, попросила перерыв. Я знаю, что такое петли. Мы чинили до утра, он подавал гвозди. Потом он вышел, сам запер и сам пошёл. С тех пор я за то, чтобы стучать. Нога в меньшинстве. Это не помогает.':
    '#The right arm has the floor\nI am oak. I was the courthouse door for a century and am used to being heeded. I wish to report a case. We were bringing in a clockmaker, three hundred years overdue. He locked himself in. I moved that we break the door. The left moved that we knock. The leg had broken it.\nHe stood with his bundle, looking at the pieces. He said he had hung it himself and it had never once squeaked. And I, colleagues, requested a recess. I know what hinges are. We worked till morning; he passed the nails. Then he came out, locked up and went along by himself. I have voted for knocking ever since. The leg is outnumbered. It makes no difference.',
  '#Слово имеет левая рука\nЯ против. Извините, привычка. Я липа, из колыбели, и мне эта работа вообще не нравится.\nЯ только хочу признаться насчёт чая. Сестра заказывает нам горячую чашку и спрашивает, чувствуем ли. И я говорю «да». Коллеги знают, что это подлог. Дерево ничего не чувствует. Правая требовала опровержения.\nНо в прошлый раз чайник остыл, и нам налили холодного. Никто не заметил, я сказала «да». А сестра потрогала чашку, всё поняла и обхватила её вместе со мной, обеими ладонями. И держала.\nТак вот, я прошу внести: что-то было.':
    "#The left arm has the floor\nI object. Sorry, habit. I'm limewood, from a cradle, and I don't care for this job at all.\nI only want to own up about the tea. Our sister orders us a hot cup and asks if we can feel it, and I say yes. My colleagues know that's perjury. Wood feels nothing. The right has demanded a retraction.\nBut last time the pot had stood, and they poured it cold. None of us noticed. I said yes. And our sister touched the cup, and knew, and put both her hands round it with me inside. And kept them there.\nSo I'd like it minuted that there was something.",
  '#Слово имеет нога\nКоротко. Была веслом. Говорю за обеих, вторая спит.\nНочь. Архив. Чёрные книги. Там про каждого: когда кончился и кто ставил печать. Председатель давно хотела свою страницу. Руки за. Обе. Впервые.\nДошли. Полка. Том. На корешке пыли нет. Кто-то берёт каждый год. Закладка торчит: лента. Знаю эту ленту. Дома такая же, на зеркале.\nПравая уже тянулась.\nЯ ушла. Со всеми вместе, куда они денутся. Три квартала меня били.\nПишут, что я всегда решаю «вперёд». Верно. Просто я сначала развернулась.':
    "#The leg has the floor\nBe brief. Was an oar. Speak for both, other one's asleep.\nNight. Archive. Black books. Everyone's in there: when they ended, who set the seal. Chair's long wanted her page. Arms in favour. Both. First time ever.\nGot there. Shelf. Volume. No dust on it. Someone takes it down every year. Bookmark sticking out. Ribbon. Know that ribbon. Other half's at home, on the mirror.\nRight was already reaching.\nI left. Rest came too, no choice. Hit me for three streets.\nThey say I always decide \"forward\". True. Turned round first, that's all.",
  '#Председатель, вне повестки\nМеня редко спрашивают. Я то, что не из дерева.\nМне незачем читать, где была печать. Я лежала три дня лицом к сестре, и у неё оттягивало рукав. Я могла сказать. Одно слово, и она бы поставила, она всегда меня слушалась. Было очень больно, и я очень устала.\nЯ промолчала. Это был мой голос, и я подала его за. С тех пор не голосую: лучше уже не выйдет.\nА в книгах я хочу проверить одно. Записано ли, что нас было двое. Если нет, потребую исправить. Прения окончены. Всем спать.':
    "#The chair, off the agenda\nI am seldom asked. I am the part that isn't wood.\nI don't need a book to tell me where the seal was. I lay facing my sister for three days, and one of her sleeves hung low. I could have spoken. One word and she would have used it; she always did as I said. It hurt a great deal and I was very tired.\nI said nothing. That was my vote, and I cast it in favour. I have not voted since. I shall not do better.\nThere is only one thing I want from the books: to see whether they say there were two of us. If not, I shall move a correction. Debate is closed. Bed, everyone.",
  'Митолар. Вопрос о рукопожатии поставлен. Принято. Выбирайте, их четыре.':
    'Mitolar. A handshake has been proposed. Carried. Take your pick, there are four.',
  'Вам рады, двумя голосами против одного. Не смотрите на колено.':
    'You are welcome, by two votes to one. Pay no attention to the knee.',
  'Руки предлагают остаться. Нога, как видите, уже в коридоре.':
    'The arms move that we stay. The leg, as you see, is in the corridor.',
  'Стою в парке. Весной левая даёт почки. Мы делаем вид, что не замечаем.':
    'Standing in the park. In spring the left comes into bud. We pretend not to notice.',
  'Дятлы. Единогласно.': 'Woodpeckers. Unanimously.',
  'Дома я наступаю на одну половицу нарочно. Сестра должна слышать, что я вернулась.':
    'At home I tread on one floorboard on purpose. My sister needs to hear that I am back.',
  'Правая нашла в обшивке вагона родственника. Просим не беспокоить.':
    'The right has found a relative in the panelling. We ask not to be disturbed.',
  'Если сердце за, а колени против, пересчитайте. Коленей всегда больше.':
    'If the heart is for and the knees are against, demand a recount. There are always more knees.',
  'Полдня в году наши. Остальные дни идёт подготовка вопроса.':
    'Half a day a year is ours. The other days are spent in committee.',
  'Боится темноты. Я ночью стою у её двери. Меня она тоже боится, но меньше.':
    'She fears the dark, so I stand at her door at night. She fears me too, but less.',
  'Кворум есть. Приступаем.': 'We have a quorum. Proceed.',
  'Кто за — поднимите цепи.': 'All in favour, raise your chains.',
  'Возражений нет. Ни у одной.': 'No objections. From any of us.',
  'Явка обязательна.': 'Attendance is compulsory.',
  'Щепка. Она не голосовала.': 'A splinter. It had no vote.',
  'Собрание... распущено...': 'The assembly... is dissolved...',
  'Перекличка. Все свои.': 'Roll call. All mine.',
  'Вопрос закрыт. Нога, довольно.': 'The matter is closed. Leg, that will do.',
})
