using Foods = Wumbles.Art.Foods;
using Own = Wumbles.Art.Games.LogicLink;
using Common = Wumbles.Art.Games.Shared;

namespace Activities.LogicLink;

/// <summary>All groups of pictures. Each is a thought of its own; <see cref="LogicLinkActivityData"/> says who meets which.</summary>
public static class MagnetIconGroupsDataset
{
    public static MagnetIconsDataset Hungry { get; } = new("Hungry",
        new(Art.AnimalDog, Own.ItemBone),
        new(Own.ItemRabbit, Foods.Carrot),
        new(Own.ItemMonkey, Foods.Banana),
        new(Own.ItemMouse, Foods.Cheese),
        new(Own.ItemCat, Foods.Milk),
        new(Own.ItemBear, Common.WordHoney));

    public static MagnetIconsDataset AtHome { get; } = new("At home",
        new(Own.ItemBird, Own.ItemNest),
        new(Common.WordBee, Own.ItemHive),
        new(Art.AnimalDog, Own.ItemKennel),
        new(Common.WordFish, Own.ItemFishbowl),
        new(Own.ItemSpider, Own.ItemWeb),
        new(Own.ItemFrog, Own.ItemLilyPad));

    public static MagnetIconsDataset Body { get; } = new("Body",
        new(Own.ItemFoot, Art.ItemSock),
        new(Own.ItemHand, Own.ItemMitten),
        new(Own.ItemEyes, Own.ItemGlasses),
        new(Own.ItemTooth, Art.ItemToothbrush),
        new(Own.ItemHair, Own.ItemComb),
        new(Own.ItemEar, Own.ItemHeadphones));

    public static MagnetIconsDataset Outside { get; } = new("Outside",
        new(Own.ItemRainCloud, Common.ItemUmbrella, Rivals: "umbrella"),
        new(Own.ItemSun, Own.ItemSunglasses, Rivals: "umbrella"),
        new(Own.ItemSnowman, Own.ItemSled),
        new(Own.ItemAutumnLeaf, Own.ItemRake),
        new(Own.ItemFlower, Own.ItemWateringCan));

    public static MagnetIconsDataset EveryDay { get; } = new("Every day",
        new(Own.ItemBucket, Own.ItemSpade),
        new(Own.ItemPuddle, Own.ItemBoots),
        new(Common.WordMoon, Own.ItemBed, Rivals: "bed"),
        new(Own.ItemCake, Own.ItemCandle),
        new(Own.ItemLetter, Own.ItemMailbox),
        new(Own.ItemBaby, Own.ItemBottle, Rivals: "bed"));

    public static MagnetIconsDataset Sport { get; } = new("Sport and play",
        new(Own.ItemFootball, Own.ItemGoal),
        new(Own.ItemRacket, Own.ItemTennisBall),
        new(Own.ItemBasketball, Own.ItemHoop),
        new(Own.ItemArrow, Own.ItemTarget),
        new(Own.ItemRod, Common.WordFish),
        new(Own.ItemDrum, Own.ItemDrumsticks));

    public static MagnetIconsDataset WhereItComesFrom { get; } = new("Where it comes from",
        new(Own.ItemCow, Foods.Milk),
        new(Own.ItemHen, Foods.Egg),
        new(Own.ItemSheep, Own.ItemWool),
        new(Own.ItemTree, Foods.Apple),
        new(Own.ItemWheat, Foods.Bread),
        new(Common.WordBee, Common.WordHoney));

    public static MagnetIconsDataset WhatItBecomes { get; } = new("What it becomes",
        new(Own.ItemCaterpillar, Own.ItemButterfly),
        new(Own.ItemTadpole, Own.ItemFrog),
        new(Own.ItemAcorn, Own.ItemOak, Rivals: "plant"),
        new(Own.ItemSprout, Own.ItemFlower, Rivals: "plant"),
        new(Foods.Egg, Own.ItemChick));

    public static MagnetIconsDataset Tools { get; } = new("Tools",
        new(Own.ItemKey, Art.Ui.Lock),
        new(Own.ItemHammer, Own.ItemNail),
        new(Own.ItemPaintbrush, Own.ItemPaintPot),
        new(Own.ItemPencil, Own.ItemSharpener),
        new(Own.ItemNeedle, Own.ItemThread),
        new(Own.ItemPlug, Own.ItemSocket));

    public static MagnetIconsDataset Kitchen { get; } = new("Kitchen",
        new(Own.ItemTeapot, Own.ItemCup),
        new(Own.ItemSoup, Own.ItemSpoon),
        new(Foods.EggFried, Own.ItemPan),
        new(Foods.Bread, Own.ItemToaster),
        new(Foods.Orange, Own.ItemJuice),
        new(Foods.Corn, Own.ItemPopcorn));

    public static MagnetIconsDataset OnTheWay { get; } = new("On the way",
        new(Own.ItemTrain, Own.ItemRails),
        new(Art.ItemRocket, Own.ItemPlanet),
        new(Own.ItemBoat, Own.ItemAnchor),
        new(Own.ItemCar, Own.ItemTrafficLight, Rivals: "lights"),
        new(Own.ItemBicycle, Own.ItemHelmet),
        new(Own.ItemFireEngine, Own.ItemFlame, Rivals: "lights"));

    /// <summary>Ladybirds' spots and balloons: as many, though it looks different.</summary>
    public static MagnetIconsDataset AsManyToThree { get; } = new("As many", [.. Ladybirds(1, 3)]) { NeighboursFromEach = 1 };

    public static MagnetIconsDataset AsManyToFive { get; } = new("As many, to five", [.. Ladybirds(1, 5)]) { NeighboursFromEach = 1 };

    public static MagnetIconsDataset AsManyToTen { get; } = new("As many, to ten", [.. Ladybirds(3, 10, withNumerals: true)]) { NeighboursFromEach = 1 };

    public static MagnetIconsDataset Outlines { get; } = new("Its outline",
        Outline(Own.ItemKey, Own.OutlineKey),
        Outline(Common.ItemUmbrella, Own.OutlineUmbrella),
        Outline(Own.ItemHen, Own.OutlineHen),
        Outline(Own.ItemBicycle, Own.OutlineBicycle),
        Outline(Own.ItemButterfly, Own.OutlineButterfly),
        Outline(Own.ItemSnowman, Own.OutlineSnowman),
        Outline(Own.ItemHammer, Own.OutlineHammer),
        Outline(Own.ItemBoat, Own.OutlineBoat));

    /// <summary>Two by two they are nearly alike.</summary>
    public static MagnetIconsDataset NearOutlines { get; } = new("Its outline, nearly alike",
        Outline(Own.ItemTeapot, Own.OutlineTeapot),
        Outline(Own.ItemWateringCan, Own.OutlineWateringCan),
        Outline(Own.ItemCar, Own.OutlineCar),
        Outline(Own.ItemTrain, Own.OutlineTrain),
        Outline(Common.ItemUmbrella, Own.OutlineUmbrella),
        Outline(Own.ItemTree, Own.OutlineTree),
        Outline(Own.ItemHen, Own.OutlineHen),
        Outline(Own.ItemRabbit, Own.OutlineRabbit))
    {
        NeighboursFromEach = 2,
    };

    private static IEnumerable<MagnetIconsData> Ladybirds(int from, int to, bool withNumerals = false) =>
        Enumerable.Range(from, to - from + 1).Select(amount => new MagnetIconsData(
            new($"games/LogicLink/many-ladybird-{amount}"),
            withNumerals ? new($"games/shared/numeral-{amount}") : new($"games/LogicLink/many-balloons-{amount}"))
        {
            Amount = amount,
            HasNumeral = withNumerals,
        });

    private static MagnetIconsData Outline(DrawingName thing, DrawingName outline) => new(thing, outline) { IsOutline = true };
}
