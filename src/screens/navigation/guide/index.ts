// The guide book on screen.
import './guide.en.ts'
import './widgets.ts'
import './travel.ts'
import './book.ts'
import './target-page.ts'
