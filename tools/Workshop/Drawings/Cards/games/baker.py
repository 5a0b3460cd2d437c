"""Baker."""
from props import *
from silhouettes import *


def baker():
    def bread():
        return form("M-70 22C-86 -14 -40 -34 0 -34C40 -34 86 -14 70 22Q66 32 52 32H-52Q-66 32 -70 22Z", HONEY, (-8, -9), inner=line("M-36 -18L-24 4M-4 -24L6 0M28 -22L36 2", CREAM[0], 8))
    def bowl():
        return (form("M-92 -30H92C92 30 58 64 0 64C-58 64 -92 30 -92 -30Z", LAGOON, (-9, -11), inner=flat("M-100 -6H100V12H-100Z", CREAM[0], .85)) + form(ell(0, -30, 96, 22), LAGOON, (-4, -6), 0) + flat(ell(0, -31, 80, 14), "#FFE9B8") + flat(ell(-24, -34, 28, 6), "#FFF6DC"))
    def whisk():
        return "".join(line(d, STEEL[i % 2], 5) for i, d in enumerate(("M0 4C-34 30 -28 74 0 80C28 74 34 30 0 4", "M0 4C-14 30 -12 70 0 80C12 70 14 30 0 4"))) + form(rr(-9, -64, 18, 72, 9), PLUM, (-4, -3), 0)
    return card(
        rays(256, 170, ("#FFB45E", "#FFC27B", "#FFD29B")), flat("M0 306H512V384H0Z", "#C97A45"), flat("M0 296H512V314H0Z", HONEY[2]),
        wumble(222, 340, 0.46, TOMATO, look=(7, 8), arms=(0, -112), hide=("tuft", "foot-left", "foot-right"), worn={"body": lambda: chef_hat(256, 150, 1.04, 5)}),
        flat("M0 314H512V384H0Z", "#C97A45"), flat("M0 298H512V318H0Z", HONEY[2]),
        shadow(96, 330, 76, 8), put(bread, 92, 300, .96, -3), put(bread, 104, 254, .7, 5),
        put(whisk, 346, 200, 1, 18), shadow(316, 348, 80, 9), put(bowl, 314, 290, .94),
        shadow(446, 336, 44, 7), put(lambda: form(rr(-40, -46, 80, 96, 18), ("#FFFFFF", "#DDE4F2", "#FFFFFF"), (-7, -9)) + form(poly([(-34, -62), (34, -62), (40, -34), (-40, -34)], 9), SKY, (-4, -5), 0) + put(lambda: "".join(put(lambda: flat(ell(0, -9, 6, 11), SUNNY[1]), x, y, 1, a) for x, y, a in ((-10, 14, -40), (10, 14, 40), (-10, -2, -40), (10, -2, 40), (0, -12, 0))) + line("M0 28V-4", SUNNY[1], 5), 0, 6), 446, 282))


def chef_hat_icon():
    top = unary_union([circle(66, 92, 56), circle(190, 92, 56), circle(128, 66, 60), box(56, 90, 144, 92, 10)])
    return soft(top, 5).difference(stroke("M100 142V176M156 142V176", 10)).union(box(52, 194, 152, 46, 16))


def _bakery():
    return shop(put(lambda: form("M-54 16C-66 -12 -30 -30 0 -30C30 -30 66 -12 54 16Q50 26 40 26H-40Q-50 26 -54 16Z", HONEY, (-7, -8), inner=line("M-28 -16L-18 4M-3 -22L5 0M22 -20L28 0", CREAM[0], 7)), 0, -158, 1.06), TANGERINE)


CARDS = {"Professions_Baker": baker}
ICONS = {"Professions_Baker": chef_hat_icon}
LANDMARK = ("Professions_Baker", _bakery, 50)  # the last number: free rows above it, which the map leaves out
