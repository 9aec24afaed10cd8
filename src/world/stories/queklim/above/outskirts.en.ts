// The English of outskirts.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Истопника не будить. Он построил город и устал.': "Don't wake the Stoker. He built the city, and he's tired.",
  'Рука почти готова. Осталось уговорить плечо.': 'The arm is almost ready. Now we only have to talk the shoulder round.',
  'Чайник тёплый. Кружек две. Вторую никто не трогал, но пыли на ней нет.':
    'The kettle is warm. There are two mugs. Nobody has touched the second, but there is no dust on it.',
  'Держим пост до смены. Смена завтра. Чай сегодня.': 'We hold the post until relieved. Relief is tomorrow. Tea is today.',
  'На лапе печать: «Довольствие: 1 банка масла в день. Выдано на завтра».':
    'A stamp on the paw: "Ration: 1 tin of oil a day. Issued for tomorrow".',
  'Уехали на одну ночь, я и суп с плиты не сняла. Стою под дверью, боюсь знакомиться.':
    "We left for one night, and I didn't even take the soup off the stove. I'm standing outside. I'm afraid to meet it.",
  'Духи мороза в подъезде ещё попадаются. Ничего, при прежних соседях было хуже.':
    "You still meet a frost spirit on the stairs now and then. I don't mind. The old neighbours were worse.",
  'Доски с окон сняла. На подоконнике книжка, заложена на предпоследней странице. Дочитала. Садовник.':
    "I've taken the boards off the windows. There was a book on the sill, marked at the last page but one. I've finished it. The gardener did it.",
  'Почему я не застыл? Капитан всех уложил, а дневальному каждые полчаса приседания. Сил нет, зато живой.':
    "Why didn't I freeze? The captain put the rest to bed, and the sentry gets knee bends every half hour. I'm half dead, but I'm alive.",
  'Медведь танцует. Я доложил. Мне велели померить температуру.':
    'The bear is dancing. I reported it. I was told to take my temperature.',
  'Капитан опустил щит. Я думал, он у него растёт.': 'The captain has put his shield down. I always thought it grew on him.',
  'Она каждый вечер проходила мимо и знала, как зовут мою маму. Вы там с ней поаккуратнее.':
    "She came past every evening, and she knew my mother's name. Go gently with her up there.",
  'Смена пришла, а я не ухожу. Отсюда рассвет на четыре минуты раньше, чем в городе.':
    "My relief has come, but I'm staying. You get the sunrise four minutes sooner here than in town.",
  'Воскел кружится на месте. Не останавливаясь, он ставит {name} на рукав штамп: «ВКУСНО».':
    'Voskel is twirling on the spot. Without stopping, he stamps {name} on the sleeve: "DELICIOUS".',
  'На шее у медведя табличка: «Катание детей с 10 до 12. Сержантов после 12».':
    'A sign hangs round the bear\'s neck: "Rides for children, 10 to 12. Sergeants after 12".',
  'Чайник тёплый. {name} подкладывает полено и заглядывает в тетрадь.':
    'The kettle is warm. {name} puts on a log and looks into the notebook.',
  'Обе кружки мокрые. Поленница выросла, и на ней забыт детский шарф.':
    "Both mugs are wet. The woodpile has grown, and a child's scarf has been left on it.",
  'Бригада пополам, верхние и нижние. Мы кричим «береги голову», они кричат «береги ноги». Все целы.':
    'The gang\'s half from above, half from below. We shout "mind your head", they shout "mind your feet". Nobody\'s been hurt yet.',
  'Сварщик продал среду, крановщик четверг. Стоят красиво, я на них куртку вешаю.':
    "The welder's sold his Wednesday and the crane man his Thursday. They stand very nicely. I hang my jacket on them.",
  'Одна заклёпка осталась. Одна! Я на неё уже смотреть не могу, и она на меня тоже.':
    "One rivet to go. One! I can't stand the sight of it, and it feels the same about me.",
  'Ноготь сойдёт, доктор сказала. Мой собственный, за мою собственную пятницу. Всем показываю.':
    "The nail's going to come off, the doctor says. My own nail, from my own Friday. I show it to everybody.",
  'Он вчера сам подал мне ведро. Двумя пальцами, на крышу. Я сказал спасибо, он задымил.':
    'He passed me my bucket yesterday. With two fingers, up to the roof. I said thanks, and he went all smoky.',
  'От вашего поезда пришла открытка. «Выздоравливайте, целились в другую». Прочли ему вслух.':
    'A card came from your train: "Get well soon, we were aiming at the other one". We read it out to him.',
  'Приказано его охранять. А он меня в дождь ладонью накрывает. Не знаю, как писать в рапорте, кто кого.':
    "My orders are to guard him. But when it rains he holds his hand over me. I don't know which way round to put it in the report.",
})
