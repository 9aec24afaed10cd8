// The English of quests.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Первый день': 'Day One',
  'Три янтарные записи основателей обрываются на полуслове. Директор музея точно знает, что там дальше, и хочет убедиться.':
    "Three amber recordings of the founders break off in mid-sentence. The museum's director knows exactly what comes next, and would like to be proved right.",
  'Дослушать запись «Прибытие»': 'Hear out the Arrival',
  'Дослушать запись «Совет»': 'Hear out the Council',
  'Основатели ехали на море. Докло надеется, что хотя бы заседали они как следует.':
    'The founders were on their way to the seaside. Doklo hopes that at least they held a proper meeting.',
  'Дослушать запись «Завет»': 'Hear out the Testament',
  'Плана у основателей не было. Остались слова, которые они велели передать потомкам.':
    'The founders had no plan. There remain the words that they wanted passed on to posterity.',
  'Решить с Докло, кто встретит посетителей': 'Settle with Doklo who takes the visitors round',
  'В музей впервые пришли люди, а экскурсия директора только что устарела.':
    "The museum has its first visitors, and the director's tour has just gone out of date.",
  'Чемодан для мамы': 'A Suitcase for Mum',
  'Вайхо уехала на практику на две недельки и четырнадцать лет собиралась назад. Чемодан почти доехал.':
    'Vaiho left for two weeks of practice and has been packing to go home for fourteen years. Her suitcase has almost made it.',
  'Отнести чемодан матери Вайхо': "Take the suitcase to Vaiho's mother",
  'Белое пятно': 'The White Patch',
  'На карте Байфам осталось одно белое пятно. Она надеется, что там никого нет.':
    "One white patch is left on Baifam's map. She hopes that there is nobody in it.",
  'Вбить колышки для Байфам': "Put in Baifam's stakes",
  'Один колышек нужен в снежных полях, другой в Ливекте, третий на перевале Прегуласт. За стену пока пускают не всех, и Байфам не торопит.':
    'One stake goes in the snowfields, one in Livekta and one on the Pregulast pass. Not everybody is let through the wall yet, and Baifam is in no hurry.',
  'Вернуться в палатку Байфам': "Go back to Baifam's tent",
  'Все три колышка пищат. Посреди пятна оказалась избушка с тёплым чайником.':
    'All three stakes are beeping. In the middle of the patch there was a hut with a warm kettle.',
})
