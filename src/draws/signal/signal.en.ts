// The English of the signal's film.
import { addEnDict } from '../../core/english/record.ts'

// Registers English for the film's Russian words. The keys are the texts as the film writes them,
// capitals and punctuation included, so a text changed in the film must be changed here too.
addEnDict({
  СИГНАЛ: 'SIGNAL',
  АГЕНТ: 'AGENT',
  КОНТРАКТ: 'CONTRACT',
  ЗАКЛЮЧЁН: 'SIGNED',
  'ИТОГИ ПОИСКА': 'SEARCH RESULTS',
  'Контракт заключён!': 'Contract signed!',
  'новый агент в экипаже': 'a new agent in the crew',
  'Зизет. Закрываю каверны и этот контракт. Следующая.': 'Zyzeth. I close caverns, and now this contract. Next, please.',
  'Гладрин. Шутка в девятом пункте. Смеяться строго после подписи.':
    'Gladryn. The joke is in clause nine. Kindly sign before laughing.',
  'Пугригре. Я просто искал пульт. В кармане нашлось пять. Чисто случайно.':
    'Pugrigre. I was looking for the remote. Found five, all in my pocket. Pure accident.',
})
