// The two hidden heroes and their banner.
