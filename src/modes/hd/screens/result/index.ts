import './result.en.ts'
