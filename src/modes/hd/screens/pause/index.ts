import './pause.en.ts'
