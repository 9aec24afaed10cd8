import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ПРАЗДНИК СОЛНЦА': 'FEAST OF THE SUN',
  '«Уважаемые граждане и сугробы! Вернём': '"Dear citizens, dear snowdrifts! We shall',
  'празднику его смысл. Обняться!»': 'give the feast its meaning back. Hug!"',
  'СВОДКА ТИПЛАЖУ': 'THYPLAZHU BULLETIN',
  'СЕВЕРНЫЕ РУИНЫ': 'NORTHERN RUINS',
  'ЗАСАДА ПАНЕФОКС': 'PANEFOX AMBUSH',
  'БРИГЕВРО. СМЕНА 14 ЧАСОВ': 'BRIGEVRO. A 14-HOUR SHIFT',
})
