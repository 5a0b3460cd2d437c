"""Vuza Dadaraz."""
from props import *


def _washer():
    return (form(rr(-84, -176, 168, 178, 26), SNOW, (-12, -12)) + form(rr(-84, -176, 168, 42, 22), SKY, (-5, -7)) + flat(ell(52, -155, 10), CREAM[0]) + flat(rr(-62, -162, 58, 14, 7), CREAM[0]) + form(ell(0, -66, 62), STEEL, (-7, -8)) + flat(ell(0, -66, 46), "#BFE6FB") + art("item-sock", -6, -58, .27, -18) + gloss("M-34 -78A36 36 0 0 1 -12 -100", 8, .9)
            + bubble(-98, -150, 15) + bubble(102, -190, 12) + bubble(78, -206, 8))


LANDMARK = ("VuzaDadaraz", _washer, 24)  # the last number: free rows above it, which the map leaves out
