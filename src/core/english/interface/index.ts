// English of the screens and menus.
import './common.ts'
