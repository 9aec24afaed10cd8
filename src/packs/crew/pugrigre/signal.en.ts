import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'НОВОСТИ БАЙТРЕ': 'BAITRE NEWS',
  'УРОЖАЙ КАПУСТЫ УЛЕТАЕТ!': 'THE CABBAGES ARE LEAVING!',
  'КАМЕНЬ, НОЖНИЦЫ, БУМАГА': 'ROCK, PAPER, SCISSORS',
  ПУГРИГРЕ: 'PUGRIGRE',
  ЗИБЕК: 'ZIBEK',
  'Чисто случайно.': 'Pure accident.',
  '«Нечестно!»': '"Not fair!"',
  ОФЛАЙН: 'OFFLINE',
  '1-Й ВЫПУСК': '1ST EDITION',
  'ОНЛАЙН-ИГРА': 'ONLINE GAME',
})
