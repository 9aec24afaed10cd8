// The English of growth.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Листки из дневника': 'Diary Leaves',
  'Чужой урок на трёх листах: +1 000 опыта герою. Четвёртый лист хозяин ещё живёт.':
    "Somebody else's lesson on three leaves: +1,000 EXP for a hero. The owner is still living the fourth.",
  'Тратится на экране героя.': 'Used on the hero screen.',
  'Чашелист (золотой): Плимвар, сундуки, магазины, награды проводника.':
    "Chashelist (Golden): Plimvar, chests, shops, the conductor's rewards.",
  'Журнал приключений': 'Adventure Log',
  'Толстая книга с закладками: +5 000 опыта герою. Закладки стоят там, где было страшно.':
    'A thick book with bookmarks: +5,000 EXP for a hero. They mark the places where it was frightening.',
  'Звёздный путеводитель Тавренц: +20 000 опыта герою. На полях: «Проверено лично. Больше не буду».':
    'A guide to the stars by Tavrenz: +20,000 EXP for a hero. In the margin: "Tested in person. Never again".',
  'Разрежённый эфир': 'Thin Aether',
  'Редкий осадок эфира в кассете. +500 опыта световому конусу.':
    'A rare sediment of aether in a cassette. +500 EXP for a Light Cone.',
  'Тратится на экране конуса.': 'Used on the cone screen.',
  'Чашелист (золотой): Тарвенис, магазины, награды проводника.': "Chashelist (Golden): Tarvenis, shops, the conductor's rewards.",
  'Конденсированный эфир': 'Condensed Aether',
  'Сгущённый эфир в кассете. +2 000 опыта световому конусу.': 'Thickened aether in a cassette. +2,000 EXP for a Light Cone.',
  'Очищенный эфир': 'Refined Aether',
  'Чистый эфир в кассете. +6 000 опыта световому конусу.': 'Pure aether in a cassette. +6,000 EXP for a Light Cone.',
})
