import './cards.en.ts'
