// The English of the strategies.
import { addEnDict, addEnFallbacks } from '../../../core/english/record.ts'
import { tr } from '../../../core/english/translate.ts'
import './cards/bonds.en.ts'
import './cards/fights.en.ts'
import './cards/gear.en.ts'
import './cards/growth.en.ts'
import './cards/heroes.en.ts'
import './cards/purse.en.ts'
import './cards/shop.en.ts'

addEnDict({ Серебро: 'Silver', Золото: 'Gold', Призма: 'Prism' })

// What a card has paid for.
addEnFallbacks([[/^([^:]+): \+(\d+)$/, (_, what, gold) => `${tr(what)}: +${gold}`, ': +']])
