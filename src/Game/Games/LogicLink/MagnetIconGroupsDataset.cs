using Acts = Utility.PictureActs;
using Foods = Wumbles.Art.Foods;
using Own = Wumbles.Art.Games.LogicLink;
using Common = Wumbles.Art.Games.Shared;

namespace Activities.LogicLink;

/// <summary>All groups of pictures. Each is a thought of its own; <see cref="LogicLinkActivityData"/> says who meets which.</summary>
public static class MagnetIconGroupsDataset
{
    public static MagnetIconsDataset Hungry { get; } = new("Hungry",
        new(Art.AnimalDog, Own.ItemBone, Acts.Eat),
        new(Own.ItemRabbit, Foods.Carrot, Acts.Eat),
        new(Own.ItemMonkey, Foods.Banana, Acts.Eat),
        new(Own.ItemMouse, Foods.Cheese, Acts.Eat),
        new(Own.ItemCat, Foods.Milk, Acts.Eat with { Effect = ActEffects.Drops }),
        new(Own.ItemBear, Common.WordHoney, Acts.Eat));

    public static MagnetIconsDataset AtHome { get; } = new("At home",
        new(Own.ItemBird, Own.ItemNest, Acts.Sit with { Sound = "Chirp", Effect = ActEffects.Hearts }),
        new(Common.WordBee, Own.ItemHive, Acts.Fly),
        new(Art.AnimalDog, Own.ItemKennel, Acts.Meet with { Sound = "Bark" }),
        new(Common.WordFish, Own.ItemFishbowl, Acts.Shoot with { Sound = "Splash", Effect = ActEffects.Drops }),
        new(Own.ItemSpider, Own.ItemWeb, Acts.Meet with { Effect = ActEffects.Stars }),
        new(Own.ItemFrog, Own.ItemLilyPad, Acts.Sit with { Sound = "Splash", Effect = ActEffects.Drops }));

    public static MagnetIconsDataset Body { get; } = new("Body",
        new(Art.ItemSock, Own.ItemFoot, Acts.Meet),
        new(Own.ItemMitten, Own.ItemHand, Acts.Meet),
        new(Own.ItemGlasses, Own.ItemEyes, Acts.Meet with { Effect = ActEffects.Stars }) { AlsoFits = [Own.ItemHair] }, // there is a face below it
        new(Art.ItemToothbrush, Own.ItemTooth, Acts.Rub),
        new(Own.ItemComb, Own.ItemHair, Acts.Rub with { Effect = ActEffects.Stars }),
        new(Own.ItemHeadphones, Own.ItemEar, Acts.Meet with { Sound = "Lullaby", Effect = ActEffects.Notes }) { AlsoFits = [Own.ItemHair] });

    public static MagnetIconsDataset Outside { get; } = new("Outside",
        new(Common.ItemUmbrella, Own.ItemRainCloud, Acts.Open) { AlsoFits = [Own.ItemSun] },
        new(Own.ItemSunglasses, Own.ItemSun, Acts.Meet with { Effect = ActEffects.Stars }),
        new(Own.ItemSnowman, Own.ItemSled, Acts.Sit with { CarrierMove = Acts.Drive.CarrierMove, Sound = "Whee", Effect = ActEffects.Snow }),
        new(Own.ItemRake, Own.ItemAutumnLeaf, Acts.Rub with { Effect = ActEffects.Leaves }),
        new(Own.ItemWateringCan, Own.ItemFlower, Acts.Pour));

    public static MagnetIconsDataset EveryDay { get; } = new("Every day",
        new(Own.ItemSpade, Own.ItemBucket, Acts.Hit with { Sound = "Rub", Effect = ActEffects.Crumbs }),
        new(Own.ItemBoots, Own.ItemPuddle, Acts.Sit with { Sound = "Splash", Effect = ActEffects.Drops }),
        new(Common.WordMoon, Own.ItemBed, Acts.Rock with { Sound = "Lullaby", Effect = ActEffects.Notes }),
        new(Own.ItemCandle, Own.ItemCake, Acts.Sit),
        new(Own.ItemLetter, Own.ItemMailbox, Acts.Shoot with { Sound = "Click", Effect = ActEffects.Hearts }),
        new(Own.ItemBaby, Own.ItemBottle, Acts.Rock with { Sound = "Lullaby", Effect = ActEffects.Hearts }) { AlsoFits = [Own.ItemBed] });

    public static MagnetIconsDataset Sport { get; } = new("Sport and play",
        new(Own.ItemFootball, Own.ItemGoal, Acts.Shoot) { AlsoFits = [Own.ItemHoop] },
        new(Own.ItemRacket, Own.ItemTennisBall, Acts.Hit),
        new(Own.ItemBasketball, Own.ItemHoop, Acts.Shoot),
        new(Own.ItemArrow, Own.ItemTarget, Acts.Meet with { Sound = "Goal", Effect = ActEffects.Stars }),
        new(Own.ItemRod, Common.WordFish, Acts.Give with { Sound = "Splash", Effect = ActEffects.Drops }),
        new(Own.ItemDrumsticks, Own.ItemDrum, Acts.Hit with { Sound = "Drum", Effect = ActEffects.Notes }));

    public static MagnetIconsDataset WhereItComesFrom { get; } = new("Where it comes from",
        new(Own.ItemCow, Foods.Milk, Acts.Give with { Sound = "Moo", Effect = ActEffects.Drops }),
        new(Own.ItemHen, Foods.Egg, Acts.Give with { Sound = "Cluck" }),
        new(Own.ItemSheep, Own.ItemWool, Acts.Give with { Sound = "Baa" }),
        new(Own.ItemTree, Foods.Apple, Acts.Give with { Effect = ActEffects.Leaves }),
        new(Own.ItemWheat, Foods.Bread, Acts.Become with { Effect = ActEffects.Crumbs }),
        new(Common.WordBee, Common.WordHoney, Acts.Fly));

    public static MagnetIconsDataset WhatItBecomes { get; } = new("What it becomes",
        new(Own.ItemCaterpillar, Own.ItemButterfly, Acts.Become),
        new(Own.ItemTadpole, Own.ItemFrog, Acts.Become with { Sound = "Splash", Effect = ActEffects.Bubbles }),
        new(Own.ItemAcorn, Own.ItemOak, Acts.Become with { Effect = ActEffects.Leaves }),
        new(Own.ItemSprout, Own.ItemFlower, Acts.Become with { Effect = ActEffects.Leaves }) { AlsoFits = [Own.ItemOak] },
        new(Foods.Egg, Own.ItemChick, Acts.Become with { Sound = "Chirp" }));

    public static MagnetIconsDataset Tools { get; } = new("Tools",
        new(Own.ItemKey, Art.Ui.Lock, Acts.Turn),
        new(Own.ItemHammer, Own.ItemNail, Acts.Hit),
        new(Own.ItemPaintbrush, Own.ItemPaintPot, Acts.Rub with { Effect = ActEffects.Drops }),
        new(Own.ItemPencil, Own.ItemSharpener, Acts.Turn with { Sound = "Rub", Effect = ActEffects.Crumbs }),
        new(Own.ItemNeedle, Own.ItemThread, Acts.Rub with { Effect = ActEffects.Stars }),
        new(Own.ItemBroom, Own.ItemDustpan, Acts.Rub with { Effect = ActEffects.Crumbs }));

    public static MagnetIconsDataset Kitchen { get; } = new("Kitchen",
        new(Own.ItemTeapot, Own.ItemCup, Acts.Pour with { Effect = ActEffects.Steam }),
        new(Own.ItemSpoon, Own.ItemSoup, Acts.Turn with { Sound = "Rub", Effect = ActEffects.Steam }) { AlsoFits = [Own.ItemCup] },
        new(Foods.EggFried, Own.ItemPan, Acts.Toss),
        new(Foods.Bread, Own.ItemToaster, Acts.Toss) { AlsoFits = [Own.ItemSoup] },
        new(Foods.Orange, Own.ItemJuice, Acts.Become with { Sound = "Pour", Effect = ActEffects.Drops }),
        new(Foods.Corn, Own.ItemPopcorn, Acts.Become with { Sound = "Pop", Effect = ActEffects.Crumbs }));

    public static MagnetIconsDataset OnTheWay { get; } = new("On the way",
        new(Own.ItemTrain, Own.ItemRails, Acts.Drive with { Sound = "Whistle" }),
        new(Art.ItemRocket, Own.ItemPlanet, Acts.Fly with { Sound = "Rocket", Effect = ActEffects.Steam }) { AlsoFits = [Own.ItemFlame] },
        new(Own.ItemBoat, Own.ItemAnchor, Acts.Rock with { Sound = "Foghorn", Effect = ActEffects.Drops }),
        new(Own.ItemCar, Own.ItemTrafficLight, Acts.Drive),
        new(Own.ItemBicycle, Own.ItemHelmet, Acts.Drive with { Sound = "Bell", Effect = ActEffects.Stars }) { AlsoFits = [Own.ItemTrafficLight] },
        new(Own.ItemFireEngine, Own.ItemFlame, Acts.Drive with { PartnerMove = Acts.Eat.PartnerMove, Sound = "Siren", Effect = ActEffects.Drops }) { AlsoFits = [Own.ItemTrafficLight] });

    /// <summary>Ladybirds' spots and balloons: as many, though it looks different.</summary>
    public static MagnetIconsDataset AsManyToThree { get; } = new("As many", [.. Ladybirds(1, 3)]) { NeighboursFromEach = 1 };

    public static MagnetIconsDataset AsManyToFive { get; } = new("As many, to five", [.. Ladybirds(1, 5)]) { NeighboursFromEach = 1 };

    public static MagnetIconsDataset AsManyToTen { get; } = new("As many, to ten", [.. Ladybirds(3, 10, withNumerals: true)]) { NeighboursFromEach = 1 };

    public static MagnetIconsDataset Outlines { get; } = new("Its outline",
        Outline(Own.ItemKey, Own.OutlineKey, Acts.Spin),
        Outline(Common.ItemUmbrella, Own.OutlineUmbrella, Acts.Open),
        Outline(Own.ItemHen, Own.OutlineHen, Acts.Hop with { Sound = "Cluck" }),
        Outline(Own.ItemBicycle, Own.OutlineBicycle, Acts.Drive with { Sound = "Bell", Effect = ActEffects.Stars }),
        Outline(Own.ItemButterfly, Own.OutlineButterfly, Acts.Fly with { Sound = "Twinkle" }),
        Outline(Own.ItemSnowman, Own.OutlineSnowman, Acts.Shiver),
        Outline(Own.ItemHammer, Own.OutlineHammer, Acts.Hit),
        Outline(Own.ItemBoat, Own.OutlineBoat, Acts.Rock with { Sound = "Foghorn", Effect = ActEffects.Drops }));

    /// <summary>Two by two they are nearly alike.</summary>
    public static MagnetIconsDataset NearOutlines { get; } = new("Its outline, nearly alike",
        Outline(Own.ItemTeapot, Own.OutlineTeapot, Acts.Shiver with { Sound = "Whistle", Effect = ActEffects.Steam }),
        Outline(Own.ItemWateringCan, Own.OutlineWateringCan, Acts.Rock with { Sound = "Pour", Effect = ActEffects.Drops }),
        Outline(Own.ItemCar, Own.OutlineCar, Acts.Drive),
        Outline(Own.ItemTrain, Own.OutlineTrain, Acts.Drive with { Sound = "Whistle" }),
        Outline(Common.ItemUmbrella, Own.OutlineUmbrella, Acts.Open),
        Outline(Own.ItemTree, Own.OutlineTree, Acts.Rock with { Effect = ActEffects.Leaves }),
        Outline(Own.ItemHen, Own.OutlineHen, Acts.Hop with { Sound = "Cluck" }),
        Outline(Own.ItemRabbit, Own.OutlineRabbit, Acts.Hop))
    {
        NeighboursFromEach = 2,
    };

    public static IReadOnlyList<MagnetIconsDataset> IconGroups { get; } =
    [
        Hungry, AtHome, Body, Outside, EveryDay, Sport, WhereItComesFrom, WhatItBecomes, Tools, Kitchen, OnTheWay,
        AsManyToThree, AsManyToFive, AsManyToTen, Outlines, NearOutlines,
    ];

    private static IEnumerable<MagnetIconsData> Ladybirds(int from, int to, bool withNumerals = false) =>
        Enumerable.Range(from, to - from + 1).Select(amount => new MagnetIconsData(
            new($"games/LogicLink/many-ladybird-{amount}"),
            withNumerals ? new($"games/shared/numeral-{amount}") : new($"games/LogicLink/many-balloons-{amount}"),
            Acts.Fly)
        {
            Amount = amount,
            HasNumeral = withNumerals,
        });

    private static MagnetIconsData Outline(DrawingName thing, DrawingName outline, PictureAct act) => new(thing, outline, act) { IsOutline = true };
}
