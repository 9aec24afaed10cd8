// The English of evenings.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  Камень: 'The Stone',
  'Вечер первый': 'The First Evening',
  'Во льду хранятся все вечера Трирасом. В самом первом она бежит на холм без шапки.':
    "The ice keeps all of Trirasom's evenings. In the very first she runs up the hill without a hat.",
  'Во льду загорается огонёк. Мимо пробегает женщина с фонарём: молодая, темноволосая, в домашних туфлях.':
    'A light comes on in the ice. A woman runs past with a lantern: young, dark-haired, in her slippers.',
  'Котлы встали, котлы встали... Кто-нибудь! У меня там ребёнок, ей двенадцать лет!':
    "The boilers have stopped, the boilers have stopped... Somebody! I have a child down there, she's twelve!",
  'Это плёнка. Тут весь лёд отснят, кадр на кадре.': "It's film. All this ice is one long roll of film. Frame upon frame.",
  'Слоёв пять тысяч сто десять. По одному на вечер.': 'Five thousand one hundred and ten layers. One to an evening.',
  'Я помню эту ночь. Она сказала: «Я быстро». Смотрите, она и правда старалась.':
    'I remember that night. She said, "I won\'t be long." And look, she really did try.',
  'Женщина спотыкается. Там, где она упала, из снега встаёт то, чего она боялась.':
    'The woman stumbles. Where she fell, what she was afraid of gets up out of the snow.',
  'Дальше темно. Вдоль тропы были сигнальные огни, первая панель на восточном крюке. Я... пойду вперёд.':
    'It is dark further on. There used to be signal lights along the path; the first panel is on the east bend. I... shall go ahead.',
  'Зажечь огни на восточном крюке': 'Light the lamps on the east bend',
  'Вечер сотый': 'The Hundredth Evening',
  'Трирасом знает, чьё тепло тратит, и не может остановиться.': 'Trirasom knows whose warmth she is spending, and cannot stop.',
  'Огни бегут по тропе. Женщина идёт шагом. В волосах у неё белая прядь, и говорит она на два голоса.':
    'Lights run along the path. The woman is walking now. There is a white streak in her hair, and she speaks in two voices.',
  'Дверь заперта, а я всё равно слышу, как там гаснет. Неужели нельзя иначе?':
    'The door is locked and still I can hear the lights going out down there. Is there no other way?',
  Осколок: 'The Splinter',
  'Я обещал, что праздник будет завтра. Я не обещал, что даром.':
    'I promised the feast would be tomorrow. I did not promise it for nothing.',
  'Тогда хватит. Тогда сегодня последний... У неё горло болит. Вот поправится, и хватит.':
    "Then that's enough. Then tonight is the last... She has a sore throat. As soon as she's better, that's enough.",
  'У меня не болело горло. Я не хотела идти на арифметику.': "I did not have a sore throat. I didn't want to go to arithmetic.",
  'Это не ваша вина': 'It is not your fault',
  'Она нашла бы другую причину': "She'd have found another reason",
  'Благодарю. Я повторю это себе столько раз, сколько потребуется.':
    'Thank you. I shall repeat that to myself as often as is required.',
  'Да. Вон там, в следующем слое, у меня именины. А дальше причин уже нет.':
    'Yes. There, in the next layer, it is my birthday. And after that there are no more reasons.',
  'Вторая панель выше, на развилке. Следы туда. Шаг короче.':
    'Second panel higher up, at the fork. Tracks lead there. Stride shorter.',
  'Зажечь огни на развилке': 'Light the lamps at the fork',
  'Ручка панели стёрта до блеска. Всегда одной и той же перчаткой.':
    'The handle of the panel is worn bright. Always by the same glove.',
  'Вечер четырёхтысячный': 'The Four Thousandth Evening',
  'Осколок требует больше, и Трирасом платит собой. С этого вечера она говорит «мы».':
    'The splinter wants more, and Trirasom pays with herself. From that evening on she says "we".',
  'Женщина совсем белая. Она отдыхает через каждые десять шагов.': 'The woman is quite white. She rests every ten steps.',
  'Мне мало. Я возьму ещё галерею. Ту, где приют.': 'It is not enough. I shall take another gallery. The one with the orphanage.',
  'Нет. Возьми отсюда. Сон возьми, вкус хлеба. Что там у меня ещё осталось?':
    'No. Take it from here. Take my sleep, take the taste of bread. What else have I got left?',
  'Одно слово. Короткое. Я буду говорить его сам.': 'One word. A short one. I shall say it myself.',
  'Бери. Мы обойдёмся.': 'Take it. We shall manage.',
  'Я думала, это она от важности. Я её передразнивала. «Мы поужинали, мы довольны».':
    'I thought she had grown grand. I used to mimic her. "We have dined, we are content."',
  'Дашас закрывает объектив крышкой.': 'Dashas puts the cap on her lens.',
  'Осталось немного. Наверху камень, у которого все следы топчутся на месте.':
    'Not far now. There is a stone at the top where all the tracks mark time.',
  'Дойти до камня, где она останавливалась': 'Reach the stone where she used to stop',
  'Тока нет. Провод уходит вниз, к восточному крюку.': 'No current. The cable runs down to the east bend.',
  'Огни горят до самого верха.': 'The lamps are lit all the way to the top.',
  'У камня каждый вечер Трирасом оглядывается. Вчерашний вечер не хочет пропускать отряд.':
    "At the stone, every evening, Trirasom looks back. Yesterday's evening will not let the party by.",
  'У камня стоят все пять тысяч. Молодые и белые, одна в другой. Все разом оборачиваются.':
    'All five thousand are standing at the stone. Young and white, one inside another. They all turn round at once.',
  'Каждый вечер. Одно место. Одна минута. Причина не видна.': 'Every evening. Same spot. One minute. Reason not apparent.',
  'Последняя, вчерашняя, замечает отряд и поднимает фонарь.':
    "The last of them, yesterday's, notices the party and lifts her lantern.",
  'Вчерашний вечер': 'Yesterday Evening',
  'Сюда нельзя. Это наша минута. Больше у нас ничего нет.': "You can't come here. This is our minute. It is all we have.",
  'Пять тысяч вечеров': 'Five Thousand Evenings',
  'Габеску встаёт на место сестры и видит своё окно. Страж холма повержен, дорога открыта.':
    'Gabesku stands where her sister stood and sees her own window. The warden of the hill is beaten and the way is open.',
  'В камне две ямки от каблуков. Габеску встаёт в них и оборачивается.':
    'There are two hollows in the stone, worn by heels. Gabesku steps into them and turns round.',
  'Отсюда не видно города. Скала закрывает. Только угол форта и одно...':
    "You can't see the city from here. The rock hides it. Only a corner of the fort and one...",
  'Это моё окно.': 'That is my window.',
  'Я не гасила лампу, пока она не вернётся. Назло. Чтобы ей стало стыдно, что так поздно.':
    "I used to leave the lamp on until she came home. Out of spite. So she'd be ashamed of being so late.",
  'Она по ней возвращалась': 'She found her way home by it',
  'Я и сегодня не погасила. По привычке.': 'I left it on tonight as well. From habit.',
  '{name} стоит рядом. Минута проходит вся, до последней секунды.':
    '{name} stands beside her. The minute passes, all of it, to the last second.',
  'Над тропой собирается гроза с рогами. Осколок не ждёт сегодня никого, кроме одной.':
    'A storm with antlers gathers over the path. The splinter is expecting one caller tonight and no more.',
  'Многоуважаемый... Нет. Прочь.': 'Most esteemed... No. Move.',
  'Вечера гаснут по одному, от первого к последнему. За ними перевал.':
    'The evenings go out one by one, from the first to the last. Beyond them lies the pass.',
  'Подняться на холм Блорехо': 'Climb Bloreho hill',
})
