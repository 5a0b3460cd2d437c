"""Mechanic."""
from props import *
from silhouettes import *


def mechanic():
    return card(rays(256, 170, ("#7FD6C8", "#95DFD3", "#B1E8DF")), put(car, 256, 250, 2))


def wrench_icon():
    return soft(circle(70, 70, 60).union(stroke("M70 70L196 196", 54)).union(circle(196, 196, 44)), 4).difference(area("M70 70L20 -20L-40 40Z"))


def _garage():
    return shop(put(car, 0, -164, .5), LAGOON)


CARDS = {"Professions_Mechanic": mechanic}
ICONS = {"Professions_Mechanic": wrench_icon}
LANDMARK = ("Professions_Mechanic", _garage, 22)  # the last number: free rows above it, which the map leaves out
