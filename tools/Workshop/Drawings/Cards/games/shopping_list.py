"""Shopping List."""
from props import *


def _cart():
    return put(lambda: line("M-60 -44H-42L-22 18H40", STEEL[1], 9) + form(poly([(-44, -36), (58, -36), (44, 6), (-30, 6)], 10), TOMATO, (-5, -7), inner=line("M-10 -40L-4 10M20 -40L20 10", TOMATO[2], 5)) + form(ell(-12, 32, 10), PLUM, (-3, -3), 0) + form(ell(30, 32, 10), PLUM, (-3, -3), 0), 0, -170, 1)


LANDMARK = ("ShoppingList", lambda: shop(_cart(), SUNNY, SKY), 21)  # the last number: free rows above it, which the map leaves out
