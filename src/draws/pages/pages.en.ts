// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  Герои: 'Heroes',
  '↑↓ конус': '↑↓ cone',
  '↑↓ герой': '↑↓ hero',
  'Стандартный прыжок · постоянный': 'Standard Warp · permanent',

  'Канал агентов': 'Agent Channel',
  'агент ранга S': 'S-rank agent',
  'Канал усилителей': 'Amplifier Channel',
  'конус ранга S': 'S-rank cone',
  'Каналы делят гарант только внутри себя.': 'Each channel keeps its guarantee to itself.',
  СИГНАЛ: 'SIGNAL',

  Кузница: 'Forge',
  Прилив: 'Tide',

  Лавка: 'Shop',
  'НАБОР В ОТРЯД': 'JOIN THE PARTY',
  'Гарант 4★: только он.': 'A guaranteed 4★ is always him.',
  'Конус Пугригре. Гарант 4★: только он.': "Pugrigre's cone: every guaranteed 4★.",
  ГАРАНТ: 'CERTAIN',
  'До 5★': 'To 5★',
  ПОИСК: 'SEARCH',
})
