// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Стежок 3': 'Stitch 3',
  '40% урона по одному из сшитых врагов достаётся и другому.':
    '40% of the DMG to one of the stitched enemies reaches the other too.',
  'Один из сшитых врагов пал: нить ничего не передаёт.': 'One of the stitched enemies has fallen: the thread passes nothing on.',
  'Действует, пока враги сшиты.': 'Works while the enemies are stitched.',
})
