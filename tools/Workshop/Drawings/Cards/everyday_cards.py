"""Cards of the games about everyday life, of sorting, patterns and mazes."""
from props import *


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


def shake_the_pattern():
    def cup():
        glass = poly([(-62, -76), (62, -76), (44, 92), (-44, 92)], 16)
        layers = [("M-90 -54Q-45 -66 0 -54T90 -54V10H-90Z", ROSE), ("M-90 -2Q-45 -14 0 -2T90 -2V60H-90Z", SUNNY), ("M-90 46Q-45 34 0 46T90 46V110H-90Z", LAGOON)]
        return (line("M-2 -50L40 -176L70 -184", "#C43F4A", 15) + line("M-3 -52L39 -178L69 -186", TOMATO[0], 11)
                + banded(glass, [(rr(-90, -90, 180, 200, 0), ("#E4F3FE", "#C6E2F7"))] + layers, (-9, -6))
                + dots([(-30, -28, 4), (20, -18, 5), (-18, 22, 4), (24, 30, 3), (-10, 66, 4), (18, 74, 5)])
                + flat("M-58 -80A58 52 0 0 1 58 -80Z", "#FFFFFF", .45) + form(rr(-72, -88, 144, 22, 11), CREAM, (-4, -7), 0) + gloss("M-42 -46L-32 62", 8, .55))
    def cloud_wish():
        return (flat(ell(62, 74, 8), "#FFFFFF") + flat(ell(44, 60, 13), "#FFFFFF")
                + flat("M-40 44A28 28 0 0 1 -50 -4A28 28 0 0 1 -30 -54A36 36 0 0 1 34 -54A28 28 0 0 1 50 -4A28 28 0 0 1 38 46A40 40 0 0 1 -40 44Z", "#FFFFFF")
                + "".join(form(rr(-24, y, 48, 24, 10), c, (-3, -5), 0) for y, c in ((-50, ROSE), (-20, SUNNY), (10, LAGOON))))
    return card(
        rays(290, 180, ("#6FC4E8", "#88CFED", "#A5DBF2")), flat("M0 316H512V384H0Z", PLUM[1]), flat("M0 304H512V324H0Z", PLUM[0]),
        wumble(350, 354, 0.46, TANGERINE, look=(-8, 8), hide=("arm-left", "arm-right", "foot-left", "foot-right")),
        flat("M0 318H512V384H0Z", PLUM[1]), flat("M0 304H512V324H0Z", PLUM[0]),
        shadow(222, 338, 70, 9), put(cup, 206, 240, 1.04),
        put(cloud_wish, 80, 112, 1.16), paw(262, 262, TANGERINE, -68))


def teeth_cleaning():
    paste = {ROSE[0]: "#FFFFFF", ROSE[1]: "#BFE3F5", ROSE[2]: "#FFFFFF"}
    return card(
        rays(256, 190, ("#3EBFB0", "#58CBBD", "#78D7CA")),
        *(bubble(*at) for at in ((52, 60, 17), (452, 72, 24), (416, 36, 10), (36, 214, 12), (70, 276, 27), (470, 178, 13))),
        wumble(244, 452, 0.68, ROSE, look=(7, 8), hide=("arm-right",)),
        art("item-toothbrush", 366, 326, .74, 50, swap=paste), tube("M374 296C442 290 466 340 420 352", ROSE, 44),
        *(bubble(*at) for at in ((214, 322, 10), (194, 300, 6), (244, 336, 6))))


# Sorting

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


# Mazes

def _walls(d, colour, width=24):
    return line(d, colour[1], width) + f'<g transform="translate(-3 -6)">{line(d, colour[0], width)}{line(d, colour[2], width * .28, .7)}</g>'


def maze_dinosaurs():
    return card(
        '<rect width="512" height="384" fill="#F5E3A6"/>', f'<circle cx="380" cy="160" r="150" fill="#FAEDC0"/>',
        _walls("M14 -20V150M14 232V400M14 14H176M248 14H498V370H210M120 14V84H192M352 370V306M498 250H420", LEAF, 30),
        line("M152 268Q210 256 214 190T286 132", TANGERINE[0], 8, 1, "1 17"),
        *(put(lambda: flat("M0 0Q-26 -14 -30 -40Q-6 -36 0 0Q6 -40 34 -42Q28 -12 0 0Z", LEAF[1], .8), x, y, 1) for x, y in ((246, 350), (446, 236), (60, 132))),
        shadow(382, 228, 80), put(dino, 380, 144, 1.0), shadow(104, 362, 62), wumble(104, 362, 0.4, TOMATO, arms=(0, -112), look=(10, -6)))


def maze_robots():
    bolt = [(26, 26), (486, 26), (486, 358), (300, 26), (300, 118), (194, 358), (194, 262)]
    return card(
        '<rect width="512" height="384" fill="#5B48A8"/>', '<circle cx="146" cy="150" r="190" fill="#6956B8"/>', '<circle cx="146" cy="150" r="120" fill="#7A68C6"/>',
        _walls("M26 150V26H300V118M486 26V358H372M194 358V262M26 240V358H194M300 26H486", LAGOON, 28),
        "".join(form(ell(x, y, 19), STEEL, (-4, -5), 0) + flat(ell(x - 1, y - 2, 6), STEEL[1]) for x, y in bolt),
        line("M316 246Q262 240 252 196T210 142", SUNNY[0], 8, 1, "1 17"),
        shadow(132, 246, 66, 8, .3), put(robot, 132, 152, .96), shadow(376, 350, 66, 9, .3), wumble(376, 350, 0.41, TANGERINE, arms=(112, 0), look=(-10, -6)))


def maze_vehicles():
    road = "M-20 300H150Q196 300 196 254V134Q196 88 242 88H330Q376 88 376 134V180Q376 216 412 216H540M196 210H290Q322 210 322 242V400M376 100V-20M60 300V180Q60 150 30 150H-20"
    return card(
        '<rect width="512" height="384" fill="#8ED07A"/>', '<circle cx="250" cy="190" r="190" fill="#9DD88A"/>',
        line(road, "#5C9F4F", 78, .5), line(road, CREAM[0], 76), line(road, "#8A83B0", 62), line(road, "#FFFFFF", 6, .9, "18 22"),
        put(lambda: tree(LEAF), 46, 108, .78), put(lambda: tree(LEAF), 438, 358, 1.05), put(lambda: flower(ROSE, 9), 262, 152), put(lambda: flower(SUNNY, 8, TOMATO), 488, 300),
        put(lambda: form(rr(-5, 0, 10, 66, 5), STEEL, (-2, -2), 0) + form(ell(0, -14, 26), SKY, (-4, -5)) + line("M-11 -14H9M1 -23L10 -14L1 -5", "#FFFFFF", 7), 266, 262),
        shadow(374, 128, 90, 8), put(car, 366, 84, 1.06), shadow(118, 354, 66), wumble(118, 356, 0.42, LAGOON, arms=(0, -112), look=(10, -8)))


def maze_toys():
    def bricks():
        out = []
        spots = [(x, 26, 0) for x in (26, 78, 130, 182, 234)] + [(x, 26, 0) for x in (390, 442, 494)] + [(494, y, 0) for y in (78, 130, 182, 234, 286, 338)] + [(234, 78, 0), (234, 130, 0)] + \
                [(26, 78, 0), (26, 130, 0), (442, 338, 0), (390, 338, 0), (338, 338, 0), (338, 286, 0)]
        colours = (TOMATO, SUNNY, SKY, LEAF, PLUM)
        for i, (x, y, _) in enumerate(sorted(spots, key=lambda s: s[1])):
            c = colours[(i * 3 + x // 52) % 5]
            out.append(form(rr(x - 25, y - 25, 50, 50, 11), c, (-4, -8), .6) + f'<circle cx="{x - 1}" cy="{y - 1}" r="12" fill="{c[1]}"/><circle cx="{x - 2}" cy="{y - 5}" r="12" fill="{c[2]}"/>')
        return "".join(out)
    return card(
        '<rect width="512" height="384" fill="#FFD58A"/>', '<circle cx="330" cy="190" r="180" fill="#FFDFA4"/>', '<circle cx="330" cy="190" r="116" fill="#FFE9BF"/>',
        bricks(), line("M196 250Q250 262 284 226T330 210", TOMATO[0], 8, 1, "1 17"), shadow(394, 254, 60), put(bear, 392, 172, 1.04),
        shadow(128, 358, 66), wumble(128, 358, 0.42, SKY, arms=(0, -112), look=(10, -6)))


def maze_food():
    biscuit = "M26 -20V130M26 26H196M196 26V104M284 26H486V358H398M398 358V290M214 358H312M312 358V274M26 214V400"
    return card(
        '<rect width="512" height="384" fill="#FFC2D3"/>', '<circle cx="366" cy="180" r="170" fill="#FFD0DE"/>', '<circle cx="366" cy="180" r="110" fill="#FFDFE9"/>',
        line(biscuit, COCOA[1], 36), f'<g transform="translate(-3 -6)">{line(biscuit, COCOA[0], 36)}{line(biscuit, CREAM[0], 9, 1, "1 22")}</g>',
        line("M202 236Q256 250 270 200T318 148", PLUM[0], 8, 1, "1 17"), put(sundae, 382, 158, 1.04), shadow(130, 350, 66), wumble(130, 350, 0.42, PLUM, arms=(0, -112), look=(10, -6)))


CARDS = {
    "TeethCleaning": teeth_cleaning,
    "ZoreVazAzo": checkout, "DozoViZeza": kitchen, "ShakeThePattern": shake_the_pattern,
    "SortingWorld_Park": sorting_park, "SortingWorld_Room": sorting_room, "SortingWorld_Space": sorting_space,
    "VadoZurez_Dinosaurs": maze_dinosaurs, "VadoZurez_Robots": maze_robots, "VadoZurez_Vehicles": maze_vehicles,
    "VadoZurez_Toys": maze_toys, "VadoZurez_Food": maze_food,
}
