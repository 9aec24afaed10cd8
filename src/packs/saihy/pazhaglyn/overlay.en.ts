// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'до след. хода': 'until next turn',
  'Задаёт стихию героя и его навык. Меняется в начале хода.':
    "Sets the hero's element and Skill. Changed at the start of the turn.",
  'Дикая карта': 'Wild Card',
  'Этот рагефлет своё очко навыка уже принёс.': 'This ragefleth has brought its Skill Point already.',
  'Первое пробитие этим рагефлетом принесёт очко навыка.': 'The first break with this ragefleth will bring a Skill Point.',
  Доверие: 'Trust',
  'Союзник не из Сайхи, пробив врага атакой или навыком, сходит ещё раз.':
    'An ally who is not from Saihy will act again after breaking an enemy with an attack or Skill.',
})
