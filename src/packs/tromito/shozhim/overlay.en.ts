// The English of what battles show of this hero.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'РОЗОВАЯ ЗАЩИТНИЦА': 'PINK DEFENDER',
  'ЗОВ ЗАЩИТНИЦЫ': "THE DEFENDER'S CALL",
  '«У меня вообще-то был перерыв...»': '"I was actually on my break..."',
  'Навык даёт кокон любому союзнику.': 'Her Skill gives a cocoon to any ally.',
  'Если HP союзника упадёт ниже 30%, Шожим превратится и даст ему кокон.':
    'If an ally falls below 30% HP, Shozhim will transform and give them a cocoon.',
  Кокон: 'Cocoon',
  'Если враг разобьёт щит, осколки ударят всех врагов.': 'If an enemy breaks the shield, its shards strike all enemies.',
  'Нужен розовый облик.': 'Needs the pink form.',
})

addEnPhrases({ '{a} превращается': '{a} transforms' })
