// The English of mail.ts.
import { addEnDict } from '../english/record.ts'

addEnDict({
  'Версия 1.6: Путь Глайклор': 'Version 1.6: the Glaiklor Path',
  'С прибытием на борт': 'Welcome Aboard',
  'Здравствуйте, пассажир! Или багаж: проводник ещё уточняет.': 'Hello, passenger! Or luggage: the conductor is still checking.',
  'Спасибо, что не бросили станцию на середине. Мы старались, чтобы дальше бросать тоже не хотелось.':
    "Thank you for not leaving the station half-way. We have done our best so that you won't want to leave what follows either.",
  'К письму приложены нефрит и книги опыта. Нефрит меняют на Прыжки, книги читают героям вслух.':
    'Jade and books of EXP are enclosed. Jade buys Warps; the books are read aloud to heroes.',
  'Тёплые вещи': 'Warm Things',
  'В Мабреске минус тридцать, и это к празднику.': 'It is thirty below in Mabreska, in honour of the feast.',
  'Мы собрали вам суп, аптечки и немного кредитов на шапку. Шапку Трикешал проверит лично.':
    'We have packed you some soup, first aid kits and a few credits for a hat. Trikeshal will inspect the hat in person.',
  'Если врагов много, посмотрите на значки над ними. Удар нужной стихией греет лучше супа.':
    'When there are many enemies, look at the signs above them. A blow of the right element warms better than soup.',
  'Масло для лампы': 'Oil for the Lamp',
  'Внизу темно, поэтому пишем крупно.': 'It is dark down there, so we are writing in large letters.',
  'Световые конусы тоже растут: скормите им материалы из этого письма.':
    'Light Cones grow too: feed them the materials from this letter.',
  'И передайте привет Вайхо. Лучше издалека.': 'And give our regards to Vaiho. Preferably from afar.',
  Сегодня: 'Today',
  'Праздник начался. Спасибо, что дошли до него вместе с городом.':
    'The feast has begun. Thank you for walking all the way to it with the city.',
  'Гирлянды решили не снимать: привыкли. А календарь висит до сих пор, и листы с него отрывают по одному.':
    'They have decided to leave the garlands up: one gets used to them. The calendar still hangs there too, and its leaves are torn off one at a time.',
  'К письму приложены нефрит и особые пропуски. Впереди ещё один рельс.':
    'Jade and special passes are enclosed. There is one more rail ahead.',
  'Хидрескан сообщает пассажиру: Путей теперь девять. Девятый называется Глайклор, и проводник за него не отвечает.':
    'Hidreskan informs the passenger: there are nine Paths now. The ninth is called Glaiklor, and the conductor is not responsible for it.',
  'Пугригре уже перешёл на него. Чисто случайно: шёл спать и не туда свернул.':
    'Pugrigre has changed over to it already. Purely by chance: he was on his way to bed and took a wrong turn.',
  'Герои этого Пути копят Юмор, один на весь отряд. Неудачи тоже годятся: кто промахнулся, тот и пошутил.':
    'The heroes of this Path save up Humour, one pool for the whole party. Failures count as well: whoever misses has made a joke.',
  'Пока Юмор есть, Плолок ждёт своего хода. Этот ход зовётся Миг Плолок: каждый герой Пути применяет навык Глайклор, и чем больше Юмора, тем хуже врагам.':
    "While there is Humour, Plolok awaits his turn. That turn is called Plolok's Moment: every hero of the Path uses a Glaiklor skill, and the more Humour, the worse for the enemies.",
  'Потом Юмор становится Настоящим хитом. Два хода героя он бьёт врагов ещё раз. Хидрескан слышал его трижды и просит потише.':
    "Then the Humour becomes a True Hit. For two of the hero's turns it strikes the enemies once more. Hidreskan has heard it three times and asks for a little less volume.",
  'Среди световых конусов прибавились «Печенье на завтра» и «Маска смеётся последней».':
    'There are new Light Cones: "Tomorrow\'s Biscuit" and "The Mask Laughs Last".',
  'К письму приложены материалы Пути Глайклор. Смеяться в вагоне разрешено с семи утра.':
    'Materials of the Glaiklor Path are enclosed. Laughter in the cars is permitted from seven in the morning.',
})
