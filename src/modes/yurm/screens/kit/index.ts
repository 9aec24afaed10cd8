import './kit.en.ts'
