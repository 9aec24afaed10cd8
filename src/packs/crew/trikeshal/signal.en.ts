import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ПАРАД ПОБЕДЫ · Т. ТИЖЕ': 'VICTORY PARADE · T. TIZHE',
  'БРОКЕФАС · ЖИВОЙ КОНЦЕРТ': 'BROKEFAS · LIVE',
  'УРОК ДЛЯ ЮНЫХ ТИПЛАЖУ': 'JUNIOR THYPLAZHU CLASS',
  '«Больше заниматься спортом': '"More exercise,',
  'и правильно питаться».': 'and an apple a day."',
  'Полей!': 'Water!',
  '— Б.': '— B.',
})
