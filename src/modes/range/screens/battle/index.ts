import './kind.ts'
