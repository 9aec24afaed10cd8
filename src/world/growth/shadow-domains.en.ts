// The English of shadow-domains.ts.
import { addEnDict, addEnPatterns } from '../../core/english/record.ts'
import { tr } from '../../core/english/translate.ts'

// The titles stand here without the "Паговай: " that the rows put before them, and both
// descriptions without the material sentence that is appended on load.
addEnDict({
  'Топот на складе': 'Stamping in the Store',
  'Зима не по погоде': 'Winter out of Season',
  'Гость с двумя лицами': 'The Two-Faced Guest',
  'Выше потолка': 'Above the Ceiling',
  'Обезьяна в цвету': 'The Ape in Bloom',
  'Кукла без рук': 'The Puppet without Hands',
  'Призрак с билетом': 'The Ghost with a Ticket',
  'Эта тень лежит на далёком Гретаксе. Симулятор собирает её по записям, пока она нужна кому-то в экипаже. Оставляет реликвии.':
    'This shadow lies on faraway Grethax. The simulator pieces it together from records while somebody of the crew needs it. Leaves relics.',
  'Зверь Вома со свитой до сих пор ищет выход с дальнего склада станции. Оставляет реликвии.':
    "A Voma beast and its retinue are still looking for the way out of the station's far storeroom. Leaves relics.",
})
// Splits off the appended material sentence and translates each half by itself, so one description
// serves whichever material is named after it. The wording must stay in step with the template in
// shadow-domains.ts.
addEnPatterns([[/^(.*) Материал возвышения: (.+)\.$/, (_, text, name) => `${tr(text)} Ascension material: ${tr(name)}.`]])
