// The screen of the hidden banner.
import './lab.en.ts'
import './screen.ts'
