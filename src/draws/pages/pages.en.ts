// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  Герои: 'Heroes',
  '↑↓ конус': '↑↓ cone',
  '↑↓ герой': '↑↓ hero',
  'Стандартный прыжок · постоянный': 'Standard Warp · permanent',
  'ИЗМЕНИТЬ?': 'CHANGE?',
  БАН: 'BAN',
  'БАГ.EXE': 'BUG.EXE',
})
