// The inbox.
import './inbox.ts'
import './letter.ts'
import './mail.en.ts'
