"""Happy Scales."""
from props import *
from silhouettes import *


def scales_icon():
    pans = area("M6 132H98Q96 176 52 176Q8 176 6 132Z", "M158 96H250Q248 140 204 140Q160 140 158 96Z")
    return soft(unary_union([box(116, 44, 24, 176, 10), box(66, 208, 124, 32, 16), circle(128, 46, 24), stroke("M52 76L204 40", 18), stroke("M52 80L24 132M52 80L80 132M204 42L176 96M204 42L232 96", 9), pans]), 2)


def _scales():
    return (form(rr(-60, -22, 120, 24, 12), PLUM, (-4, -7), 0) + form(rr(-12, -150, 24, 136, 10), PLUM, (-5, -4), 0) + line("M-78 -76L-88 -120M-98 -76L-88 -120M78 -112L88 -156M98 -112L88 -156", CREAM[0], 5) + tube("M-88 -122L88 -158", SUNNY, 17) + form(ell(0, -142, 18), TOMATO, (-4, -5))
            + form("M-124 -80H-52Q-58 -44 -88 -44Q-118 -44 -124 -80Z", TOMATO, (-5, -7)) + form("M52 -116H124Q118 -80 88 -80Q58 -80 52 -116Z", SKY, (-5, -7)) + art("item-star", -88, -98, .2))


ICONS = {"HappyScales": scales_icon}
LANDMARK = ("HappyScales", _scales, 73)  # the last number: free rows above it, which the map leaves out
