// Gifts that come with time: letters, the comet, account levels.
import './page.ts'
import './mail.ts'
