"""Sorting World."""
from props import *
from silhouettes import *


def sorting_park():
    def wagon(colour, kind, mark):
        return (form(rr(-58, -50, 116, 84, 16), colour, (-8, -10)) + form(rr(-64, -58, 128, 22, 11), colour, (-4, -7)) + put(lambda: form(ell(0, 0, 29), CREAM, (-3, -4), 0) + shape(kind, mark, 16), 0, 2)
                + "".join(form(ell(x, 40, 19), STEEL, (-4, -5)) + flat(ell(x, 40, 7), INK, .55) for x in (-32, 32)))
    def engine():
        return (form(rr(40, -78, 26, 50, 8), LAGOON, (-4, -4), 0) + form(rr(34, -88, 38, 18, 9), LAGOON, (-3, -4), 0)
                + form(rr(-10, -34, 92, 68, 24), TOMATO, (-8, -10)) + form(rr(-64, -44, 74, 78, 14), PLUM, (-8, -10)) + form(ell(82, 2, 12), SUNNY, (-3, -3), 0)
                + "".join(form(ell(x, 40, r), STEEL, (-4, -5)) + flat(ell(x, 40, 7), INK, .55) for x, r in ((-36, 21), (14, 19), (58, 19))))
    return card(
        rays(330, 150, ("#9BD9F9", "#B1E1FA", "#C8EBFC")), cloud(90, 64, .9), flat("M-10 250Q130 190 280 246T522 230V400H-10Z", "#A9DE92"), put(lambda: tree(LEAF), 18, 262, 1), put(lambda: tree(LEAF), 474, 250, .8),
        flat("M-10 300H522V400H-10Z", "#7CC767"), flat("M-10 334H522V344H-10Z", COCOA[0]), "".join(flat(rr(x, 340, 16, 18, 6), COCOA[1]) for x in range(-6, 520, 38)),
        put(lambda: shape("circle", TOMATO, 26), 96, 178), put(lambda: shape("square", SKY, 25), 214, 152, 1, 12),
        line("M96 212V226M216 186V204", "#FFFFFF", 7, .9),
        wumble(354, 304, 0.36, SUNNY, arms=(118, -118), look=(-9, 2), hide=("foot-left", "foot-right")),
        flat(rr(130, 306, 180, 9, 4), INK, .5), put(lambda: wagon(LAGOON, "circle", TOMATO), 84, 284), put(lambda: wagon(ROSE, "square", SKY), 220, 284), put(engine, 380, 284, 1.08))


def sorting_room():
    def shelf_box(colour, kind, mark):
        return carton(colour, put(lambda: shape(kind, mark, 21), 0, 8))
    return card(
        rays(256, 160, ("#B59CEE", "#C4AFF3", "#D5C5F8")), "".join(flat(rr(x, -20, 22, 340, 0), "#FFFFFF", .08) for x in range(10, 520, 56)),
        form(rr(376, 36, 96, 84, 14), CREAM, (-5, -7), 0), flat(rr(386, 46, 76, 62, 8), "#9AD8FB"), flat("M386 100Q412 74 436 92T462 90V100A8 8 0 0 1 454 108H394A8 8 0 0 1 386 100Z", LEAF[2]),
        flat("M0 300H512V384H0Z", HONEY[0]), flat("M0 294H512V308H0Z", CREAM[0]), flat(ell(256, 350, 230, 30), ROSE[2], .75),
        wumble(256, 318, 0.45, LEAF, arms=(136, -136), look=(0, -12)),
        put(lambda: shape("star", SUNNY, 32), 116, 76, 1, -10), 
        put(lambda: shape("triangle", LAGOON, 29), 66, 164, 1, 14), put(lambda: shape("heart", TOMATO, 28), 424, 176, 1, 10),
        shadow(100, 354, 70), shadow(256, 360, 70), shadow(412, 354, 70),
        put(lambda: shelf_box(LAGOON, "triangle", CREAM), 98, 308), put(lambda: shelf_box(SUNNY, "star", CREAM), 256, 316), put(lambda: shelf_box(TOMATO, "heart", CREAM), 414, 308))


def sorting_space():
    return card(
        rays(270, 170, ("#4B3A9A", "#5A48AB", "#6D5ABD")), dots([(40, 40, 4), (210, 24, 3), (470, 50, 4), (480, 190, 3), (30, 220, 3), (300, 50, 3)]), twinkles([(150, 44, 12), (430, 112, 12)], SUNNY[2]),
        put(lambda: planet(TANGERINE, 24, ROSE), 56, 66, 1, -16),
        flat("M-10 330Q256 270 522 330V400H-10Z", "#8C79CF"), flat(ell(110, 356, 34, 9), "#7462B8"), flat(ell(300, 372, 40, 8), "#7462B8"), flat(ell(452, 346, 26, 7), "#7462B8"),
        art("item-star", 340, 84, .3, -12), art("item-rocket", 232, 70, .34, 4), art("item-star", 416, 62 + 106, .24, 14),
        shadow(352, 340, 92, 10, .3),
        wumble(150, 344, 0.4, ROSE, look=(10, -4), hide=("arm-right", "belly"), angle=8, worn={"mouth-smile": helmet}),
        put(lambda: carton(SKY, put(lambda: shape("star", SUNNY, 30), 0, 6)), 356, 278, 1.32), tube("M208 268Q238 292 270 272", ROSE, 25))


def train_icon():
    body = unary_union([box(20, 44, 100, 146, 18), box(100, 96, 132, 94, 26), box(168, 42, 40, 70, 8), box(156, 28, 64, 26, 12), box(6, 28, 126, 28, 14)])
    window = box(46, 78, 46, 46, 12)
    wheels = [(62, 204, 34), (136, 208, 28), (204, 208, 28)]
    return soft(body.difference(window), 4).difference(unary_union([circle(x, y, r + 9) for x, y, r in wheels])).union(unary_union([circle(*w) for w in wheels]))


def toy_box_icon():
    chest = area(kit.poly([(22, 138), (234, 138), (218, 246), (38, 246)], 18)).difference(star_outline(128, 192, 36))
    return unary_union([soft(chest, 2), box(8, 106, 240, 24, 12), circle(74, 62, 36).difference(area("M0 97H256V130H0Z")), area(kit.regular(3, 168, 68, 50, -90, corner=12)).difference(area("M0 97H256V130H0Z"))])


def saucer_icon():
    dome = area("M72 104A56 62 0 0 1 184 104Z")
    dish = area("M128 100C200 100 252 122 252 146C252 170 200 190 128 190C56 190 4 170 4 146C4 122 56 100 128 100Z").difference(unary_union([circle(x, y, 11) for x, y in ((62, 146), (128, 154), (194, 146))]))
    return soft(dome, 4).difference(stroke("M60 112Q128 92 196 112", 9)).union(dish).union(stroke("M82 204L66 232M174 204L190 232", 17))


def _toy_train():
    return put(lambda: form(rr(36, -92, 30, 60, 9), SUNNY, (-4, -4), 0) + form(rr(28, -104, 46, 20, 9), SUNNY, (-3, -4), 0) + form(rr(-14, -48, 108, 74, 26), TOMATO, (-9, -11)) + form(rr(-92, -92, 92, 118, 16), SKY, (-9, -11)) + form(rr(-72, -72, 48, 40, 12), CREAM, (4, 5), 0) + form(rr(-102, -106, 112, 24, 12), TOMATO, (-4, -7), 0)
               + "".join(form(ell(x, 28, r), STEEL, (-5, -6)) + flat(ell(x, 28, 8), INK, .5) for x, r in ((-54, 30), (10, 24), (64, 24))), 4, -58) + put(lambda: cloud(0, 0, .34, "#FFFFFF", .95), 66, -196)


CARDS = {"SortingWorld_Park": sorting_park, "SortingWorld_Room": sorting_room, "SortingWorld_Space": sorting_space}
ICONS = {"SortingWorld_Park": train_icon, "SortingWorld_Room": toy_box_icon, "SortingWorld_Space": saucer_icon}
LANDMARK = ("SortingWorld", _toy_train, 29)  # the last number: free rows above it, which the map leaves out
