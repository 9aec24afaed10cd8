// The English of ascension.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Кристалл дорожной пыли': 'Road Dust Crystal',
  'Материал возвышения Гробракс. Экипаж получает его от проводника по мере Rarorezo.':
    'Ascension material of Grobrax. The crew gets it from the conductor as Rarorezo grows.',
  'Награды проводника.': "The conductor's rewards.",
  'Сосульки-близнецы': 'Twin Icicles',
  'Материал возвышения героев. Остаётся после Паговай, Дворник у сугроба.':
    'Ascension material of heroes. Left behind by Pagovai, The Sweeper at the Drift.',
  'Флюгер порыва': 'Vane of the Gust',
  'Материал возвышения героев. Остаётся после Паговай, Олень впереди бури.':
    'Ascension material of heroes. Left behind by Pagovai, The Deer ahead of the Storm.',
  'Скорлупа костра': 'Bonfire Eggshell',
  'Материал возвышения героев. Остаётся после Паговай, Кочегар без топки.':
    'Ascension material of heroes. Left behind by Pagovai, The Boilerman without a Boiler.',
  'Звезда миража': 'Star of the Mirage',
  'Материал возвышения героев. Остаётся после Паговай, Гостья в дверях.':
    'Ascension material of heroes. Left behind by Pagovai, The Guest in the Doorway.',
  'Зубы на полку': 'Teeth for the Shelf',
  'Материал возвышения героев. Остаётся после Паговай, Ловчий по кругу.':
    'Ascension material of heroes. Left behind by Pagovai, The Hunter in a Circle.',
  'Звезда разряда': 'Star of the Discharge',
  'Материал возвышения героев. Остаётся после Паговай, Хозяйка молний.':
    'Ascension material of heroes. Left behind by Pagovai, The Mistress of Lightning.',
  'Утюг, который устал': 'A Tired Flat-Iron',
  'Материал возвышения героев. Остаётся после Паговай, Топот на складе.':
    'Ascension material of heroes. Left behind by Pagovai, Stamping in the Store.',
  'Осколок без весны': 'Shard without Spring',
  'Материал возвышения героев. Остаётся после Паговай, Зима не по погоде.':
    'Ascension material of heroes. Left behind by Pagovai, Winter out of Season.',
  'Жезл последнего слова': 'Rod of the Last Word',
  'Материал возвышения героев. Остаётся после Паговай, Гость с двумя лицами.':
    'Ascension material of heroes. Left behind by Pagovai, The Two-Faced Guest.',
  'Ключ от неба': 'Key to the Sky',
  'Материал возвышения героев. Остаётся после Паговай, Выше потолка.':
    'Ascension material of heroes. Left behind by Pagovai, Above the Ceiling.',
  'Кольцо с шипом': 'Ring with a Thorn',
  'Материал возвышения героев. Остаётся после Паговай, Обезьяна в цвету.':
    'Ascension material of heroes. Left behind by Pagovai, The Ape in Bloom.',
  'Пропуск в один конец': 'One-Way Pass',
  'Материал возвышения героев. Остаётся после Паговай, Призрак с билетом.':
    'Ascension material of heroes. Left behind by Pagovai, The Ghost with a Ticket.',
  'Сабля из углей': 'Sabre of Embers',
  'Материал возвышения героев. Остаётся после Паговай, Лето до углей.':
    'Ascension material of heroes. Left behind by Pagovai, Summer down to Embers.',
  'Талисман на нитке': 'Talisman on a String',
  'Материал возвышения героев. Остаётся после Паговай, Кукла без рук.':
    'Ascension material of heroes. Left behind by Pagovai, The Puppet without Hands.',
})
