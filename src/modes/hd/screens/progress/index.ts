import './progress.en.ts'
