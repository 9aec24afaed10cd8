// Icons of items, menus, maps, stats, Paths and elements.
import './icons.ts'
import './plolok-mask.ts'
