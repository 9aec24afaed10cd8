// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

// Each key is the Russian text just as the screens hand it over, so a change to a full stop, a
// guillemet or a space on one side has to be made on the other too. The stamp 'ВЫПОЛНЕНО' and the
// toast 'Это задание уже взято.' on the board are found this way. Sentences with a value inside do
// not belong here, because their text differs with the value: the board's reward line gives both
// languages on the spot through t(). Single words may stand as bare keys, while phrases with
// spaces or punctuation need quotes.
addEnDict({
  'Откроется после главы «Квеклим-VI».': 'Opens after the chapter "Queklim-VI".',
  'История пройдена.': 'The story is finished.',
  'Сообщение от Хидрескан ждёт в телефоне.': 'A message from Hidreskan is waiting on your phone.',
  'Награды ниже забираются здесь.': 'The rewards below are claimed here.',
  'Смотреть титры': 'Watch the Credits',
  'Событие откроется после главы «Квеклим-VI» или по раннему доступу.':
    'The event opens after the chapter "Queklim-VI" or by early access.',

  'История «Обмен отрядами» откроется сейчас, без главы «Квеклим-VI». Она не раскрывает сюжет Квеклима-VI.':
    'The story "Squad Exchange" opens now, without the chapter "Queklim-VI". It gives away nothing of that plot.',
  'Пока отряды не вернутся, глава «Квеклим-VI» может быть закрыта.':
    'Until the squads are back, the chapter "Queklim-VI" may be closed.',
  'Хидрескан прислал сообщение.': 'Hidreskan has sent a message.',

  'Новое событие': 'New Event',
  'Rudazara поймал странный сигнал. Сообщение от Хидрескан ждёт в телефоне.':
    'Rudazara has picked up a strange signal. A message from Hidreskan is waiting on your phone.',
  'Событие откроется после главы «Квеклим-VI». Во вкладке события есть ранний доступ.':
    'The event opens after the chapter "Queklim-VI". Its page offers early access.',
  'Открыть событие': 'Open the Event',

  ВЫПОЛНЕНО: 'DONE',
  ВЗЯТО: 'TAKEN',
  Задание: 'Job',
  'Это задание уже выполнено.': 'This job is already done.',
  'Это задание уже взято.': 'You have already taken this job.',
  'Сначала закончите взятое задание.': 'Finish the job that you have taken first.',

  'Оценка взрыва': 'Rate the Blast',
  'Остановите шкалу ближе к центру. Enter, чтобы оценить.': 'Stop each needle close to the centre. Enter gives your mark.',
  Остановить: 'Stop',

  'Карточка искателя приключений': "Adventurer's Card",
  Здоровье: 'HP',
  Изучен: 'Learned',
  'В бою можно держать два навыка.': 'Only two skills can go into battle.',

  'Отчёт куклы Кайскин: обмен отрядами': "Report by Kaiskyn's doll: the squad exchange",
  'Отряд Байтре': 'Baitre squad',
  'Отряд Экспресса': 'Express squad',
  'носильщик: Пугригре': 'porter: Pugrigre',
  'Дела выполнены': 'Jobs done',
  'Ходы в боях': 'Turns in battle',
  'Промахи Рагепло': 'Misses by Rageplo',
  'Провалы Зибек': 'Mishaps of Zibek',
  'Обмороки Гроракс': 'Faints of Grorax',
  Проглочены: 'Swallowed',
  КПД: 'Efficiency',
  'КПД с прикрытием': 'Efficiency with cover',
  'КПД: доля ходов без промахов, провалов, обмороков и проглатываний.':
    'Efficiency: the share of turns without misses, mishaps, faints and swallowings.',
})
