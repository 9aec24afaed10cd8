import './cards.en.ts'
import './card.ts'
