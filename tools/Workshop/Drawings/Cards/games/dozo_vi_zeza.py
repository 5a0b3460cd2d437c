"""Dozo Vi Zeza."""
from props import *
from silhouettes import *


def kitchen():
    def wish():
        return (flat(ell(-60, 66, 9), "#FFFFFF") + flat(ell(-44, 50, 14), "#FFFFFF")
                + flat("M-62 22A32 32 0 0 1 -60 -36A42 42 0 0 1 8 -58A40 40 0 0 1 68 -24A34 34 0 0 1 56 40A44 44 0 0 1 -8 46A40 40 0 0 1 -62 22Z", "#FFFFFF")
                + art("foods/tomato-red", -26, -6, .25) + art("foods/cheese", 30, -2, .25))
    return card(
        rays(206, 170, ("#F2735F", "#F68A75", "#FAA391")), flat("M0 296H512V384H0Z", COCOA[1]), flat(rr(-20, 280, 552, 30, 15), HONEY[2]), flat("M0 300H512V312H0Z", HONEY[0]),
        wumble(196, 298, 0.43, SKY, look=(9, -8), hide=("arm-left", "arm-right", "foot-left", "foot-right", "tuft"), worn={"body": lambda: chef_hat(256, 152, 1.0, -6)}),
        flat("M0 300H512V384H0Z", COCOA[1]), flat(rr(-20, 282, 552, 30, 15), HONEY[2]), flat("M0 300H512V312H0Z", HONEY[0]),
        "".join(flat(rr(x, 328, 128, 76, 14), COCOA[0]) for x in (-40, 112, 264, 416)),
        shadow(196, 296, 112, 8), form(ell(196, 272, 106, 26), CREAM, (-4, -8), 0), flat(ell(196, 268, 78, 16), CREAM[1]),
        art("foods/cheese", 148, 250, .25), art("foods/broccoli", 244, 248, .25), art("foods/tomato-red", 196, 248, .27),
        paw(102, 262, SKY, -24, .95), paw(290, 262, SKY, 24, .95),
        put(wish, 396, 110, 1.12),
        put(lambda: form(rr(-40, -44, 80, 74, 14), LAGOON, (-6, -8)) + art("foods/carrot", -12, -52, .25, -20) + art("foods/carrot", 16, -50, .25, 10) + form(rr(-44, -34, 88, 66, 14), LAGOON, (-6, -8)), 420, 262))


def cloche_icon():
    dome = area("M24 176A104 104 0 0 1 232 176Z").difference(stroke("M58 156A72 72 0 0 1 100 98", 13))
    return soft(unary_union([dome, circle(128, 58, 20)]), 4).union(box(4, 190, 248, 30, 15))


def _kitchen():
    return hut(CREAM, TOMATO, put(lambda: form("M-46 8C-76 2 -78 -40 -50 -48C-46 -76 -12 -82 2 -64C20 -80 54 -70 50 -46C74 -38 72 4 46 8Z", SNOW, (-7, -8)) + form(rr(-46, -6, 92, 28, 10), SNOW, (-5, -6), 0), 0, -158, .9) + art("foods/carrot", -48, -62, .2) + art("foods/tomato-red", 48, -60, .2))


CARDS = {"DozoViZeza": kitchen}
ICONS = {"DozoViZeza": cloche_icon}
LANDMARK = ("DozoViZeza", _kitchen, 15)  # the last number: free rows above it, which the map leaves out
