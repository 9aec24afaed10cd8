// Gifts that come with time: letters, the comet, account levels.
import './comet.ts'
import './page.ts'
import './will.ts'
import './mail.ts'
