import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ПРЯМОЙ ЭФИР': 'LIVE',
  'ОХОТНИЦА КАВЕРН В ДЕЛЕ': 'CAVERN HUNTER AT WORK',
  'МАЙСКАЙЗО · КАВЕРНА В ДЕЛОВОМ КВАРТАЛЕ ЗАКРЫТА · ЗИЗЕТ ·': 'MAISKAIZO · BUSINESS DISTRICT CAVERN CLOSED · ZYZETH ·',
  'ФАН-КЛУБ ЗИЗЕТ': 'ZYZETH FAN CLUB',
  'ДОСТОВЕРНЫЙ КОСПЛЕЙ!': 'ALMOST LIKE THE REAL ONE!',
  ВИДЕОПРОКАТ: 'VIDEO RENTAL',
  'КАССЕТЫ НАПРОКАТ · ВСЮ НОЧЬ': 'TAPES FOR RENT · ALL NIGHT',
  РЕКЛАМА: 'ADVERT',
  Матушке: 'To Mother',
  ВОЗВРАТ: 'RETURN',
})
