import './records.en.ts'
