// The English of Gabesku's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Достопочтенное зеркало, я начинаю.': 'Most honourable mirror, I shall begin.',
  'Многоуважаемая дверь... нет. Короче.': 'Highly esteemed door... no. Shorter.',
  'Дамы, господа, любезный ветер... Марш.': 'Ladies, gentlemen, dear wind... March.',
  'Глубокочтимый фотограф... Снимайте.': 'Deeply respected photographer... Shoot.',
  'Почтеннейшая публика, любезнейшие стены, милейший сквозняк! Ворота открыты.':
    'Most worthy public, kindest of walls, dearest of draughts! The gates are open.',
})
