import './start.en.ts'
