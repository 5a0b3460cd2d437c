"""Color Cups."""
from props import *
from silhouettes import *


def glass_of_water_icon():
    glass = area(kit.poly([(30, 6), (226, 6), (196, 250), (60, 250)], 26))
    wave = stroke("M10 92Q40 66 70 92Q99 118 128 92Q157 66 186 92Q216 118 246 92", 17)
    return soft(glass.difference(wave), 4).difference(unary_union([circle(104, 164, 13), circle(148, 196, 10), circle(156, 146, 8)]))


def _fountain():
    glass = lambda c: banded(poly([(-32, -50), (32, -50), (25, 44), (-25, 44)], 9), [(rr(-50, -60, 100, 120, 0), ("#EAF6FE", "#C6E0F4", "#FFFFFF")), ("M-50 -20Q-25 -30 0 -20Q25 -10 50 -20V60H-50Z", c)], (-5, -4)) + form(rr(-37, -57, 74, 13, 6), CREAM, (-2, -4), 0)
    return put(lambda: glass(TOMATO), -76, -46, 1.02) + put(lambda: glass(PLUM), 76, -46, 1.02) + form(rr(-34, -72, 68, 74, 12), TANGERINE, (-6, -7)) + put(lambda: glass(SUNNY), 0, -118, 1.02) + twinkles([(-56, -150, 15), (62, -160, 12)], SUNNY[0], 1)


ICONS = {"ColorCups": glass_of_water_icon}
LANDMARK = ("ColorCups", _fountain, 64)  # the last number: free rows above it, which the map leaves out
