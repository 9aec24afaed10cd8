// The convention's two banners, its desk, and its page among the events.
import './desk.ts'
import './page.ts'
import './days.ts'
