using Foods = Wumbles.Art.Foods;
using Own = Wumbles.Art.Games.LogicLink;
using Common = Wumbles.Art.Games.Shared;

namespace Activities.LogicLink;

/// <summary>Two pictures that belong together.</summary>
/// <param name="Rivals">Pairs with the same word here never come together: a child could well match them the other way, too.</param>
public sealed record MagnetIconsData(DrawingName TopIcon, DrawingName BottomIcon, string Rivals = "");

/// <summary>Pairs that may stand side by side.</summary>
public sealed record MagnetIconsDataset(string Name, bool IsPro, params IReadOnlyList<MagnetIconsData> IconsData)
{
    /// <summary>As many as there are, but never two rivals.</summary>
    public List<MagnetIconsData> GetRandomIconPairs(int count, Random random)
    {
        var available = IconsData.ToList();
        var pairs = new List<MagnetIconsData>();
        while (pairs.Count < count && available.Count > 0)
        {
            var pair = random.Pick(available);
            available.RemoveAll(other => other == pair || pair.Rivals.Length > 0 && other.Rivals == pair.Rivals);
            pairs.Add(pair);
        }
        return pairs;
    }
}

public static class MagnetIconGroupsDataset
{
    public static IReadOnlyList<MagnetIconsDataset> IconGroups { get; } =
    [
        new("Hungry", IsPro: false,
            new(Art.AnimalDog, Own.ItemBone),
            new(Own.ItemRabbit, Foods.Carrot),
            new(Own.ItemMonkey, Foods.Banana),
            new(Own.ItemMouse, Foods.Cheese),
            new(Own.ItemCat, Foods.Milk),
            new(Own.ItemBear, Common.WordHoney)),
        new("At home", IsPro: false,
            new(Own.ItemBird, Own.ItemNest),
            new(Common.WordBee, Own.ItemHive),
            new(Art.AnimalDog, Own.ItemKennel),
            new(Common.WordFish, Own.ItemFishbowl),
            new(Own.ItemSpider, Own.ItemWeb),
            new(Own.ItemFrog, Own.ItemLilyPad)),
        new("Body", IsPro: false,
            new(Own.ItemFoot, Art.ItemSock),
            new(Own.ItemHand, Own.ItemMitten),
            new(Own.ItemEyes, Own.ItemGlasses),
            new(Own.ItemTooth, Art.ItemToothbrush),
            new(Own.ItemHair, Own.ItemComb),
            new(Own.ItemEar, Own.ItemHeadphones)),
        new("Outside", IsPro: false,
            new(Own.ItemRainCloud, Common.ItemUmbrella, Rivals: "umbrella"),
            new(Own.ItemSun, Own.ItemSunglasses, Rivals: "umbrella"),
            new(Own.ItemSnowman, Own.ItemSled),
            new(Own.ItemAutumnLeaf, Own.ItemRake),
            new(Own.ItemFlower, Own.ItemWateringCan)),
        new("Every day", IsPro: false,
            new(Own.ItemBucket, Own.ItemSpade),
            new(Own.ItemPuddle, Own.ItemBoots),
            new(Common.WordMoon, Own.ItemBed, Rivals: "bed"),
            new(Own.ItemCake, Own.ItemCandle),
            new(Own.ItemLetter, Own.ItemMailbox),
            new(Own.ItemBaby, Own.ItemBottle, Rivals: "bed")),
        new("Sport and play", IsPro: false,
            new(Own.ItemFootball, Own.ItemGoal),
            new(Own.ItemRacket, Own.ItemTennisBall),
            new(Own.ItemBasketball, Own.ItemHoop),
            new(Own.ItemArrow, Own.ItemTarget),
            new(Own.ItemRod, Common.WordFish),
            new(Own.ItemDrum, Own.ItemDrumsticks)),
        new("Where it comes from", IsPro: true,
            new(Own.ItemCow, Foods.Milk),
            new(Own.ItemHen, Foods.Egg),
            new(Own.ItemSheep, Own.ItemWool),
            new(Own.ItemTree, Foods.Apple),
            new(Own.ItemWheat, Foods.Bread),
            new(Common.WordBee, Common.WordHoney)),
        new("What it becomes", IsPro: true,
            new(Own.ItemCaterpillar, Own.ItemButterfly),
            new(Own.ItemTadpole, Own.ItemFrog),
            new(Own.ItemAcorn, Own.ItemOak, Rivals: "plant"),
            new(Own.ItemSprout, Own.ItemFlower, Rivals: "plant"),
            new(Foods.Egg, Own.ItemChick)),
        new("Tools", IsPro: true,
            new(Own.ItemKey, Art.Ui.Lock),
            new(Own.ItemHammer, Own.ItemNail),
            new(Own.ItemPaintbrush, Own.ItemPaintPot),
            new(Own.ItemPencil, Own.ItemSharpener),
            new(Own.ItemNeedle, Own.ItemThread),
            new(Own.ItemPlug, Own.ItemSocket)),
        new("Kitchen", IsPro: true,
            new(Own.ItemTeapot, Own.ItemCup),
            new(Own.ItemSoup, Own.ItemSpoon),
            new(Foods.EggFried, Own.ItemPan),
            new(Foods.Bread, Own.ItemToaster),
            new(Foods.Orange, Own.ItemJuice),
            new(Foods.Corn, Own.ItemPopcorn)),
        new("On the way", IsPro: true,
            new(Own.ItemTrain, Own.ItemRails),
            new(Art.ItemRocket, Own.ItemPlanet),
            new(Own.ItemBoat, Own.ItemAnchor),
            new(Own.ItemCar, Own.ItemTrafficLight, Rivals: "lights"),
            new(Own.ItemBicycle, Own.ItemHelmet),
            new(Own.ItemFireEngine, Own.ItemFlame, Rivals: "lights")),
    ];
}
