// The inbox.
import './letter.ts'
import './mail.en.ts'
