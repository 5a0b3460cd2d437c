// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class Veterinarian
        {
            public static readonly DrawingName Bench = new("games/Veterinarian/bench");
            public static readonly DrawingName BgBath = new("games/Veterinarian/bg-bath");
            public static readonly DrawingName BgClinic = new("games/Veterinarian/bg-clinic");
            public static readonly DrawingName BgTable = new("games/Veterinarian/bg-table");
            public static readonly DrawingName Biscuit = new("games/Veterinarian/biscuit");
            public static readonly DrawingName BowlBack = new("games/Veterinarian/bowl-back");
            public static readonly DrawingName BowlFront = new("games/Veterinarian/bowl-front");
            public static readonly DrawingName BubbleLeaf = new("games/Veterinarian/bubble-leaf");
            public static readonly DrawingName BubblePlum = new("games/Veterinarian/bubble-plum");
            public static readonly DrawingName BubbleRose = new("games/Veterinarian/bubble-rose");
            public static readonly DrawingName BubbleSky = new("games/Veterinarian/bubble-sky");
            public static readonly DrawingName BubbleSunny = new("games/Veterinarian/bubble-sunny");
            public static readonly DrawingName Burr = new("games/Veterinarian/burr");
            public static readonly DrawingName ClipperLower = new("games/Veterinarian/clipper-lower");
            public static readonly DrawingName ClipperUpper = new("games/Veterinarian/clipper-upper");
            public static readonly DrawingName Coat = new("games/Veterinarian/coat");
            public static readonly DrawingName CoatSleeveLeft = new("games/Veterinarian/coat-sleeve-left");
            public static readonly DrawingName CoatSleeveRight = new("games/Veterinarian/coat-sleeve-right");
            public static readonly DrawingName Cushion = new("games/Veterinarian/cushion");
            public static readonly DrawingName Duck = new("games/Veterinarian/duck");
            public static readonly DrawingName Foam1 = new("games/Veterinarian/foam-1");
            public static readonly DrawingName Foam2 = new("games/Veterinarian/foam-2");
            public static readonly DrawingName Foam3 = new("games/Veterinarian/foam-3");
            public static readonly DrawingName FoamRow = new("games/Veterinarian/foam-row");
            public static readonly DrawingName FoodBowlBack = new("games/Veterinarian/food-bowl-back");
            public static readonly DrawingName FoodBowlFront = new("games/Veterinarian/food-bowl-front");
            public static readonly DrawingName Headband = new("games/Veterinarian/headband");
            public static readonly DrawingName Mat = new("games/Veterinarian/mat");
            public static readonly DrawingName Medal = new("games/Veterinarian/medal");
            public static readonly DrawingName Mud = new("games/Veterinarian/mud");
            public static readonly DrawingName NailRoot = new("games/Veterinarian/nail-root");
            public static readonly DrawingName NailTip = new("games/Veterinarian/nail-tip");
            public static readonly DrawingName Ointment = new("games/Veterinarian/ointment");
            public static readonly DrawingName OintmentSmear = new("games/Veterinarian/ointment-smear");
            public static readonly DrawingName PawBunny = new("games/Veterinarian/paw-bunny");
            public static readonly DrawingName PawCat = new("games/Veterinarian/paw-cat");
            public static readonly DrawingName PawDog = new("games/Veterinarian/paw-dog");
            public static readonly DrawingName PawRimBunny = new("games/Veterinarian/paw-rim-bunny");
            public static readonly DrawingName PawRimCat = new("games/Veterinarian/paw-rim-cat");
            public static readonly DrawingName PawRimDog = new("games/Veterinarian/paw-rim-dog");
            public static readonly DrawingName PetBunny = new("games/Veterinarian/pet-bunny");
            public static readonly DrawingName PetCat = new("games/Veterinarian/pet-cat");
            public static readonly DrawingName PlasterBone = new("games/Veterinarian/plaster-bone");
            public static readonly DrawingName PlasterFlower = new("games/Veterinarian/plaster-flower");
            public static readonly DrawingName PlasterHeart = new("games/Veterinarian/plaster-heart");
            public static readonly DrawingName PlasterPaw = new("games/Veterinarian/plaster-paw");
            public static readonly DrawingName PlasterPlace = new("games/Veterinarian/plaster-place");
            public static readonly DrawingName PlasterStar = new("games/Veterinarian/plaster-star");
            public static readonly DrawingName ScaleBase = new("games/Veterinarian/scale-base");
            public static readonly DrawingName ScaleColumn = new("games/Veterinarian/scale-column");
            public static readonly DrawingName ScalePlatform = new("games/Veterinarian/scale-platform");
            public static readonly DrawingName Scratch = new("games/Veterinarian/scratch");
            public static readonly DrawingName Shower = new("games/Veterinarian/shower");
            public static readonly DrawingName ShowerHook = new("games/Veterinarian/shower-hook");
            public static readonly DrawingName Sponge = new("games/Veterinarian/sponge");
            public static readonly DrawingName Stethoscope = new("games/Veterinarian/stethoscope");
            public static readonly DrawingName Stool = new("games/Veterinarian/stool");
            public static readonly DrawingName Towel = new("games/Veterinarian/towel");
            public static readonly DrawingName Tray = new("games/Veterinarian/tray");
            public static readonly DrawingName TubBack = new("games/Veterinarian/tub-back");
            public static readonly DrawingName TubFront = new("games/Veterinarian/tub-front");
            public static readonly DrawingName Water = new("games/Veterinarian/water");
        }
    }
}
