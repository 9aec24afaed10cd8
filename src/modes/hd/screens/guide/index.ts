import './guide.en.ts'
