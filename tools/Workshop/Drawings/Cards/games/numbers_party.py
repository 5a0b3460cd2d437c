"""Number Party."""
from props import *
from silhouettes import *


def balloon_icon():
    return soft(area("M128 10C186 10 212 52 208 98C202 146 164 182 128 194C92 182 54 146 48 98C44 52 70 10 128 10Z", kit.poly([(128, 184), (152, 216), (104, 216)], 8)), 3).union(stroke("M128 214Q108 232 128 250", 11))


def _tent():
    stripes = [("M-24 -150L-64 10H-24L0 -150Z", CREAM), ("M24 -150L64 10H24L0 -150Z", CREAM)]
    return (line("M0 -150V-190", COCOA[0], 7) + form("M2 -192Q26 -196 44 -182Q26 -172 2 -166Z", SUNNY, (-3, -3), 0) + banded("M0 -156C16 -116 60 -84 92 -72L80 0H-80L-92 -72C-60 -84 -16 -116 0 -156Z", [(rr(-110, -170, 220, 190, 0), PLUM)] + stripes, (-10, -8))
            + flat("M-22 0C-22 -40 -10 -56 0 -66C10 -56 22 -40 22 0Z", PLUM[1]) + put(lambda: balloon(TOMATO), -92, -130, .62, -8) + put(lambda: balloon(SKY), 94, -136, .62, 8))


ICONS = {"NumbersParty": balloon_icon}
LANDMARK = ("NumbersParty", _tent, 46)  # the last number: free rows above it, which the map leaves out
