import './kit.en.ts'
import './crt.ts'
import './records.ts'
