// The English of overlay.ts.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Печать сломана': 'Seal broken',
  'Элизиум трещит!': 'Elysium is cracking!',
  'Разрыв Элизиума!': 'Elysium Rupture!',
  'Элизиум рассеялся': 'Elysium has faded',
  'АБЕРРАНТНЫЙ КОШМАР': 'ABERRANT NIGHTMARE',
  'Облик сброшен': 'Form dropped',
  'Кошмар 1': 'Nightmare 1',
  'Облик Кошмара': 'Nightmare Form',
  'Атака и навык усилены.': 'Attack and skill are stronger.',
  'Конец облика отнимет часть HP.': 'The end of the form costs HP.',
  'Нужен облик Кошмара.': 'Needs the Nightmare form.',
  Элизиум: 'Elysium',
  'Печатей сломано 1 из 3, углей 2. Удары двух разных союзников ломают печать.':
    'Seals broken: 1 of 3, embers: 2. Blows of two different allies break a seal.',
})

addEnPhrases({ '{a} меняет облик': '{a} changes shape' })
