import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ПРИЁМ У ЖИРАГАН': 'ZHIRAGAN WILL SEE YOU',
  НАЗНАЧЕНИЕ: 'PRESCRIPTION',
  'Пейте больше воды': 'Drink more water',
  Высыпайтесь: 'Go to bed',
  'P128 КОМИССИЯ ПО АЛХИМИИ': 'P128 ALCHEMY COMMISSION',
  'ИСТОРИЯ БОЛЕЗНИ 128/39': 'CASE HISTORY 128/39',
  'ПАЦИЕНТ: КЛЕХОГИТ': 'PATIENT: KLEHOGYTH',
  'ЖАЛОБА: ВЕКИ ТЯЖЁЛЫЕ': 'HAS: HEAVY EYELIDS',
  'ДИАГНОЗ: ПЕРЕРАБОТКА': 'CAUSE: OVERWORK',
  'НАЗНАЧЕНИЕ:': 'TAKE WITH FOOD:',
  '- ГРУДИНКА С ЧЕСНОКОМ': '- GARLIC BRISKET',
  '- КУРИЦА В ОСТРОМ СОУСЕ': '- CHICKEN, HOT SAUCE',
  '- ТОФУ': '- TOFU',
  'ВРАЧ: ЖИРАГАН': 'DOCTOR: ZHIRAGAN',
  'ДАЛЕЕ: P129 СЛАДОСТИ': 'NEXT: P129 SWEETS',
  'САД ГУРМАНОВ': 'FOOD GARDEN',
  'НЕБЕСНАЯ ТЯНУЧКА': 'SKY TAFFY',
  'новинка!': 'new!',
  '«Поставьте меня на землю!»': '"Put me down this instant!"',
})
