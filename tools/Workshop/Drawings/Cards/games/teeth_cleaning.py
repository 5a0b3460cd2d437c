"""Teeth Cleaning."""
from props import *


def teeth_cleaning():
    paste = {ROSE[0]: "#FFFFFF", ROSE[1]: "#BFE3F5", ROSE[2]: "#FFFFFF"}
    return card(
        rays(256, 190, ("#3EBFB0", "#58CBBD", "#78D7CA")),
        *(bubble(*at) for at in ((52, 60, 17), (452, 72, 24), (416, 36, 10), (36, 214, 12), (70, 276, 27), (470, 178, 13))),
        wumble(244, 452, 0.68, ROSE, look=(7, 8), hide=("arm-right",)),
        art("item-toothbrush", 366, 326, .74, 50, swap=paste), tube("M374 296C442 290 466 340 420 352", ROSE, 44),
        *(bubble(*at) for at in ((214, 322, 10), (194, 300, 6), (244, 336, 6))))


def _tooth_tower():
    return (form("M0 -176C42 -210 108 -192 100 -116C95 -70 78 -56 72 -20C68 4 44 4 40 -16C34 -44 22 -60 0 -60C-22 -60 -34 -44 -40 -16C-44 4 -68 4 -72 -20C-78 -56 -95 -70 -100 -116C-108 -192 -42 -210 0 -176Z", ("#FFFFFF", "#CBDDF0", "#FFFFFF"), (-12, -14))
            + art("item-toothbrush", 40, -84, .56, 8) + twinkles([(-56, -142, 17)], SKY[2], 1))


CARDS = {"TeethCleaning": teeth_cleaning}
LANDMARK = ("TeethCleaning", _tooth_tower, 47)  # the last number: free rows above it, which the map leaves out
