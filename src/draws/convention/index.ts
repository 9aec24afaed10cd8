// The convention's two banners, its desk, and its page among the events.
import './scenes.ts'
import './papers.ts'
import './desk.ts'
import './page.ts'
import './days.ts'
