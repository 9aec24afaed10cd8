// The English of arrival.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Keys are the Russian lines and values the English, so rewording a Russian line means changing
// its key too. Placeholders such as {name} stay in the translation, while a pair by gender like
// {вышел|вышла} can go where English needs no such form. Some entries lean on each other: the
// answers "By supper" and "Tomorrow" are echoed in the replies to them, "Tomorrow" also has to
// match the sign by the rail, and the trader's price of forty credits stands both in his offer and
// in the answer that pays it.
addEnDict({
  'Идти по следам к городской стене': 'Follow the tracks to the city wall',
  'Осмотреть шевелящийся сугроб': 'Look at the moving snowdrift',
  'Дойти с Квеблик до ворот': 'Walk to the gate with Queblik',
  'Рельс кончается у таблички «ЗАВТРА». Хидрескан остаётся с поездом, {name} выходит в снег.':
    'The rail ends at a sign that says "TOMORROW". Hidreskan stays with the train, {name} steps out into the snow.',
  'Рельс растёт, пока его ждут. В городе за стеной ждут чего-то другого. Сходите спросите чего. Две чашки пешком.':
    "A rail grows while people wait for it. Behind that wall they're waiting for something else. Go and ask what. Two cups on foot.",
  'Хидрескан идёт с пассажирами! Хидрескан только запишет, когда обратно.':
    'Hidreskan is coming along! Hidreskan only needs the time of return for the book.',
  'К ужину': 'By supper',
  Завтра: 'Tomorrow',
  'К ужину! Но ужин варит Хидрескан. Тогда Хидрескан остаётся, чтобы было к чему вернуться.':
    "By supper! But Hidreskan cooks supper. Then Hidreskan had better stay, or there'll be nothing to come back to.",
  'На табличке тоже «Завтра», а числа нет. Без числа Хидрескан не выходит.':
    'The sign says "Tomorrow" too, and gives no date. Hidreskan does not leave the train without a date.',
  'Дубль один, выходим! Стой, ты уже {вышел|вышла}? Тогда сразу второй.':
    "Stepping out, take one! Wait, you're out already? Straight to take two, then.",
  'Здесь нет ни одной урны.': 'Not a single bin out here.',
  'Есть следы. Одни. К городу. Обратных нет. Записано.': 'There are tracks. One set. To the city. None back. Noted.',
  'Снег, ветер, табличка «ЗАВТРА». Ни рельса, ни поезда.': 'Snow, wind, a sign that says "TOMORROW". No rail and no train.',
  'Пассажир! Хидрескан ещё не выехал. Хидрескан просит вернуться и приехать вместе.':
    'Passenger! Hidreskan has not left yet. Hidreskan asks you to come back and arrive together.',
  'Тёплый цветок': 'A Warm Flower',
  'У моста цветёт золотой чашелист. Внутри идёт бой, и первый раз он бесплатный.':
    'A golden Chashelist is in bloom by the bridge. There is a fight inside, and the first one is free.',
  'Цветок! В минус двадцать. Никому не дышать, он в фокусе.': "A flower! At minus twenty. Nobody breathe, I've got it in focus.",
  'Снег вокруг растаял. Внутри дерутся. Вполголоса.': 'Snow around it melted. Fighting inside. In low voices.',
  'На лепестке мелко: «Чашелист. Бой на пробу. Синяки остаются внутри».':
    'Small print on a petal: "Chashelist. Trial fight. Bruises stay inside."',
  Понюхать: 'Smell it',
  Постучать: 'Knock',
  'Пахнет летом. Лето берёт {name} за воротник и втягивает внутрь.':
    'It smells of summer. Summer takes {name} by the collar and pulls.',
  'Тук. Изнутри говорят: «Не заперто». Лепестки закрываются за спиной.':
    'Knock. "It\'s open," says somebody inside. The petals close behind you.',
  'Цветок выпускает всех по одному, отряхивает и не берёт ни кредита.':
    "The flower lets everybody out one by one, dusts them off and won't take a credit.",
  'Синяк был. Синяка нет. Вычеркнуто.': 'Had a bruise. No bruise. Struck out.',
  'А вон тот сугроб за мостом пригнулся! Я почти сняла.': 'And that snowdrift across the bridge just ducked! I almost got it.',
  'Сугроб с торговлей': 'A Drift Open for Business',
  'Квеблик прячется в сугробе от стражи и продаёт сведения об этом. К воротам он идёт с отрядом.':
    'Queblik is hiding from the guard in a snowdrift, and has that information for sale. He walks to the gate with the party.',
  'Следы кончаются сугробом. Сугроб дышит.': 'Tracks end at a snowdrift. Snowdrift breathing.',
  'Проходи, друг мой, тут никого. А кто именно, скажу за сорок кредитов.':
    "Move along, my friend, there's nobody in here. For forty credits I'll tell you who.",
  'Купить за сорок': 'Pay the forty',
  'Тут ты': "It's you",
  'Квеблик, торговец. Его ищет вся стража. Где он сидит, стоит отдельно.':
    'Queblik, the trader. The whole guard is looking for him. His whereabouts are extra.',
  'Верно. Кому ещё расскажешь? Вот десять кредитов, и никому.':
    'Correct. And who else are you going to tell? Ten credits say nobody.',
  'Сугроб встаёт и отряхивает синий плащ. Подкладка звенит товаром.':
    'The drift gets up and brushes the snow off a blue coat. The lining jingles with goods.',
  'Мы в город! Нас трое.': "We're off to the city! All three of us.",
  'Троих чужих впустят только завтра. Зато четверо уже делегация! Провожу бесплатно, удары по тарифу.':
    'Three strangers have to wait for tomorrow. Four are a delegation! Walking along is free, blows are as per price list.',
})
