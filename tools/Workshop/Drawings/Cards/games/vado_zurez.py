"""Vado Zurez."""
from props import *
from silhouettes import *


def maze_dinosaurs():
    return card(
        '<rect width="512" height="384" fill="#F5E3A6"/>', f'<circle cx="380" cy="160" r="150" fill="#FAEDC0"/>',
        _walls("M14 -20V150M14 232V400M14 14H176M248 14H498V370H210M120 14V84H192M352 370V306M498 250H420", LEAF, 30),
        line("M152 268Q210 256 214 190T286 132", TANGERINE[0], 8, 1, "1 17"),
        *(put(lambda: flat("M0 0Q-26 -14 -30 -40Q-6 -36 0 0Q6 -40 34 -42Q28 -12 0 0Z", LEAF[1], .8), x, y, 1) for x, y in ((246, 350), (446, 236), (60, 132))),
        shadow(382, 228, 80), put(dino, 380, 144, 1.0), shadow(104, 362, 62), wumble(104, 362, 0.4, TOMATO, arms=(0, -112), look=(10, -6)))


def _walls(d, colour, width=24):
    return line(d, colour[1], width) + f'<g transform="translate(-3 -6)">{line(d, colour[0], width)}{line(d, colour[2], width * .28, .7)}</g>'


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
        shadow(374, 128, 90, 8), put(car, 366, 84, 1.06), shadow(118, 354, 66), wumble(118, 356, 0.42, TANGERINE, arms=(0, -112), look=(10, -8)))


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


def dinosaur_icon():
    body = area("M6 150C4 138 14 136 20 146C34 168 54 166 64 146C78 112 118 100 146 108C160 108 160 84 162 62C166 24 222 18 240 50C252 76 236 94 212 94C204 112 214 132 208 160C204 176 198 186 190 194V226Q190 242 174 242H160Q146 242 146 226V206H116V226Q116 242 100 242H86Q72 242 72 226V198C40 202 12 184 6 150Z")
    spikes = unary_union([area(kit.regular(3, x, y, 19, a, corner=6)) for x, y, a in ((74, 114, -124), (104, 94, -104), (138, 84, -88))])
    return soft(body, 4).union(spikes).difference(circle(204, 56, 8))


def robot_icon():
    head = box(36, 70, 184, 130, 40)
    face = unary_union([circle(92, 126, 16), circle(164, 126, 16), stroke("M98 166H158", 13)])
    return unary_union([head.difference(face), circle(128, 26, 20), stroke("M128 26V80", 15), box(4, 104, 22, 60, 11), box(230, 104, 22, 60, 11), box(76, 212, 104, 30, 14)])


def car_icon():
    body = area("M58 108C66 64 82 50 110 50H150C180 50 196 68 206 106L226 112Q250 118 250 144V162Q250 182 232 182H24Q6 182 6 162V140Q6 114 32 110Z")
    windows = area("M84 106C90 82 98 74 114 74H120V106Z", "M138 106V74H150C166 74 174 84 180 106Z")
    gaps = circle(70, 182, 38).union(circle(186, 182, 38))
    return soft(body.difference(soft(windows, 3)).difference(gaps), 3).union(circle(70, 182, 28)).union(circle(186, 182, 28))


def teddy_icon():
    head = unary_union([circle(128, 140, 98), circle(48, 62, 42), circle(208, 62, 42)])
    face = unary_union([circle(90, 122, 13), circle(166, 122, 13), affinity.scale(circle(128, 160, 20), 1, 0.75), stroke("M128 166V186M104 190Q116 202 128 188Q140 202 152 190", 9)])
    return soft(head, 5).difference(face)


def ice_cream_icon():
    scoops = unary_union([circle(84, 90, 48), circle(172, 90, 48), circle(128, 50, 48)])
    cone = area(kit.poly([(50, 150), (206, 150), (128, 262)], 12))
    return soft(scoops.union(box(30, 96, 196, 30, 15)), 5).union(soft(cone, 3))


def _hedge_maze():
    hedge = "M-96 -14V-100H96V-14H20M-50 -14V-56H50"
    return line(hedge, LEAF[1], 32) + f'<g transform="translate(-3 -9)">{line(hedge, LEAF[0], 31)}{line(hedge, LEAF[2], 8, .8)}</g>' + line("M0 -96V-196", COCOA[0], 9) + form("M4 -196Q40 -208 76 -186Q46 -166 4 -156Z", TOMATO, (-5, -6))


CARDS = {
    "VadoZurez_Dinosaurs": maze_dinosaurs,
    "VadoZurez_Robots": maze_robots,
    "VadoZurez_Vehicles": maze_vehicles,
    "VadoZurez_Toys": maze_toys,
    "VadoZurez_Food": maze_food,
}
ICONS = {
    "VadoZurez_Dinosaurs": dinosaur_icon,
    "VadoZurez_Robots": robot_icon,
    "VadoZurez_Vehicles": car_icon,
    "VadoZurez_Toys": teddy_icon,
    "VadoZurez_Food": ice_cream_icon,
}
LANDMARK = ("VadoZurez", _hedge_maze, 39)  # the last number: free rows above it, which the map leaves out
