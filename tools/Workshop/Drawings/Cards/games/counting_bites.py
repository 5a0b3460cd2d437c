"""Counting Bites."""
from props import *


def _bowl():
    return art("foods/apple", -40, -116, .42) + art("foods/banana", 44, -124, .42, 10) + art("foods/orange", 2, -132, .38) + form("M-104 -96H104C104 -40 66 -8 34 -8H-34C-66 -8 -104 -40 -104 -96Z", SUNNY, (-10, -12), inner=flat(rr(-110, -74, 220, 18, 0), CREAM[0], .9)) + form(rr(-42, -14, 84, 16, 8), SUNNY, (-4, -5), 0)


LANDMARK = ("CountingBites", _bowl, 64)  # the last number: free rows above it, which the map leaves out
