"""Zore Vaz Azo."""
from props import *
from silhouettes import *


def checkout():
    def scanner():
        return form(rr(-15, 0, 30, 72, 14), PLUM, (-5, -4), 0) + form("M-34 -8C-34 -34 -10 -40 18 -38H34Q44 -38 44 -28V-2Q44 12 30 12H-16Q-34 12 -34 -8Z", PLUM, (-6, -8)) + flat(rr(36, -32, 12, 36, 6), TOMATO[0])
    def bag():
        return line("M-22 -58Q-22 -86 0 -86Q22 -86 22 -58", COCOA[0], 9) + form(poly([(-50, -60), (50, -60), (58, 58), (-58, 58)], 14), HONEY, (-8, -9), inner=put(lambda: shape("heart", TOMATO, 20), 0, 4))
    return card(
        rays(200, 170, ("#8FD07C", "#A5DA93", "#BDE5AD")),
        wumble(178, 330, 0.44, TOMATO, look=(9, 5), hide=("arm-right", "foot-left", "foot-right")),
        flat("M0 296H512V384H0Z", SKY[1]), flat(rr(-20, 276, 552, 34, 17), CREAM[0]), flat("M0 300H512V310H0Z", CREAM[1]),
        "".join(flat(rr(x, 334, 44, 26, 12), SKY[0]) for x in range(16, 500, 72)),
        shadow(354, 288, 40, 6), shadow(446, 290, 52, 7),
        put(bag, 444, 230, 1), art("foods/banana", 430, 156, .24, -30), art("foods/carrot", 466, 150, .24, 30), put(lambda: form(poly([(-50, -22), (50, -22), (58, 58), (-58, 58)], 14), HONEY, (-8, -9), inner=put(lambda: shape("heart", TOMATO, 20), 0, 16)), 444, 230),
        flat("M300 172L390 214L344 282L288 194Z", "#FFFFFF", .5),
        art("foods/milk", 352, 240, .43), line("M330 238L372 250", "#FF3F55", 6),
        put(scanner, 262, 176, .92, 18), tube("M236 232C254 252 272 238 268 216", TOMATO, 27))


def shopping_bag_icon():
    bag = area(kit.poly([(40, 84), (216, 84), (230, 246), (26, 246)], 22)).union(stroke("M84 92V62Q84 18 128 18Q172 18 172 62V92", 20))
    heart = affinity.translate(area("M0 36C-54 4 -40 -38 -16 -32C-7 -31 0 -22 0 -16C0 -22 7 -31 16 -32C40 -38 54 4 0 36Z"), 128, 164)
    return soft(bag.difference(heart), 3)


def _bag():
    return put(lambda: line("M-16 -40Q-16 -62 0 -62Q16 -62 16 -40", COCOA[0], 8) + form(poly([(-36, -42), (36, -42), (42, 36), (-42, 36)], 10), HONEY, (-6, -7), inner=put(lambda: shape("heart", TOMATO, 15), 0, 0)), 0, -164, 1)


CARDS = {"ZoreVazAzo": checkout}
ICONS = {"ZoreVazAzo": shopping_bag_icon}
LANDMARK = ("ZoreVazAzo", lambda: shop(_bag(), LEAF), 10)  # the last number: free rows above it, which the map leaves out
