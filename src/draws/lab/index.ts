// The screen of the hidden banner.
import './lab.en.ts'
import './page.ts'
import './screen.ts'
