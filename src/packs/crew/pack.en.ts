// The English of pack.ts.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Снято и записано': 'Shot and Filed',
  'Лёд и ветер по всем врагам, шанс заморозки 50%.': 'Ice and Wind on all enemies, 50% chance to Freeze.',
  'Второй план в фокусе': 'Background in Focus',
  'Удар битой и ледяная вспышка по всем врагам, щит союзникам.':
    'A bat swing and an icy flash on all enemies, a shield for the allies.',
  'Кофе за горизонтом событий': 'Coffee Beyond the Event Horizon',
  'Огонь падает в чёрную дыру вместе со всеми врагами, их ходы задержаны на 30%.':
    'Fire falls into a black hole with all enemies, their turns are delayed by 30%.',
  'Семейный концерт Тиже': 'Tizhe Family Concert',
  'Молния и лёд по всем врагам, Шок на 2 хода, щит союзникам.':
    'Lightning and ice on all enemies, Shock for 2 turns, a shield for the allies.',
  'Бабочка на мушке': 'Butterfly in the Sights',
  'Коса и винтовка по одному врагу, Вегикс ходит сразу.': 'Scythe and rifle on one enemy, Vegyx acts at once.',
  'Прививка от скуки': 'Boredom Vaccine',
  'Лечит всех союзников, поджигает всех врагов на 2 хода.': 'Heals all allies, burns all enemies for 2 turns.',
  'Смета не ограничена': 'Unlimited Budget',
  'Лёд и звёздный огонь по всем врагам, союзники ходят на 25% раньше.': 'Ice and starfire on all enemies, allies act 25% sooner.',
  'Молния по одному врагу, атака союзников +20% на 2 хода.': "Lightning on one enemy, allies' ATK +20% for 2 turns.",
  'Проверенный источник': 'A Reliable Source',
  'Ветер сплетен по всем врагам, их защита −30% на 2 хода.': 'A wind of gossip on all enemies, their DEF −30% for 2 turns.',
  'Огонь по приказу': 'Fire by Order',
  'Магма от защиты и залп по всем врагам, щит союзникам.':
    'Magma that grows with DEF and a volley on all enemies, a shield for the allies.',
  'Меч и витаминка': 'Sword and Vitamin',
  'Ледяные мечи по одному врагу, лечение и Оживление союзникам.': 'Ice swords on one enemy, heals and invigorates the allies.',
  'Робот за главного': 'The Robot Is in Charge',
  'Кулак Тресодрун и горящая лопата: Метки и Горение на всех врагах.':
    "Tresodrun's fist and a burning shovel: Marks and Burn on all enemies.",
  'Колыбельная на бис': 'Lullaby as an Encore',
  'Все ноты звучат сразу, все печати Элизиума взрываются.': 'All notes sound at once, all seals of Elysium burst.',
  'Двойная смена': 'Double Shift',
  'Лёд и молния по всем врагам, аномалии взрываются Хаосом, Изморозь Зизет +6.':
    "Ice and lightning on all enemies, anomalies burst into Chaos, Zyzeth's Frost +6.",
  'Сеть под напряжением': 'Live Network',
  'Все враги становятся уязвимы к электричеству, получают Шок, и он сразу срабатывает.':
    'All enemies become weak to Electric and suffer Shock, which goes off at once.',
  'Меч дрожит, как струна': 'A Sword Trembles Like a String',
  'Скажеги бьёт всем, что потерял, периодический урон на врагах срабатывает, заряды Пидразем полны.':
    "Skazhegy strikes with all that he has lost, the enemies' DoTs go off, and Pidrazem's charges are full.",
  'Мокрое дело': 'Wet Work',
  'Лёд и ветер по всем врагам: они мокнут и замерзают. Юмор +4.':
    'Ice and Wind on all enemies: they get wet and freeze. Humour +4.',
  'Взрывайте прямо сюда': 'Blast Me, Please',
  'Взрыв по всем врагам без обморока: удары принимает Рагепло.':
    'A blast on all enemies without the faint: Rageplo takes the blows.',
  'Отряд в полном составе': 'The Whole Party',
  'Лечит и очищает союзников, взрывает всех врагов, оставшиеся бьют Рагепло. Юмор +10.':
    'Heals and cleanses allies, blasts all enemies, and those left attack Rageplo. Humour +10.',
  Караул: 'Guard Duty',
  Разоблачение: 'Exposed',
})
