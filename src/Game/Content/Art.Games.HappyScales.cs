// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class HappyScales
        {
            /// <summary>
            /// Gives code compiler-checked names for the HappyScales drawings, so a caller writes
            /// Art.Games.HappyScales.BgMarketNoon instead of typing a path. Each field wraps one
            /// path: games, the game's folder, then a kebab-case drawing name with no extension.
            /// The field is that last part in PascalCase, so bg-market-noon becomes BgMarketNoon.
            /// The compiler checks the field but not the string, so a path that matches no drawing
            /// still builds. A hand edit can be lost when the workshop writes the list again.
            /// </summary>
            public static readonly DrawingName BalanceBeam = new("games/HappyScales/balance-beam");
            public static readonly DrawingName BalanceHead = new("games/HappyScales/balance-head");
            public static readonly DrawingName BalancePanLeft = new("games/HappyScales/balance-pan-left");
            public static readonly DrawingName BalancePanRight = new("games/HappyScales/balance-pan-right");
            public static readonly DrawingName BalanceStand = new("games/HappyScales/balance-stand");
            public static readonly DrawingName BgMarket = new("games/HappyScales/bg-market");
            public static readonly DrawingName BgMarketEvening = new("games/HappyScales/bg-market-evening");
            public static readonly DrawingName BgMarketNoon = new("games/HappyScales/bg-market-noon");
            /// <summary>
            /// Names sort as text, not by number, so block-10 stands between block-1 and block-2.
            /// The set runs from 1 to 10 without a gap, but position is not value: the second block
            /// listed is Block10. Code that needs the block for a number must map the number to the
            /// field itself.
            /// </summary>
            public static readonly DrawingName Block1 = new("games/HappyScales/block-1");
            public static readonly DrawingName Block10 = new("games/HappyScales/block-10");
            public static readonly DrawingName Block2 = new("games/HappyScales/block-2");
            public static readonly DrawingName Block3 = new("games/HappyScales/block-3");
            public static readonly DrawingName Block4 = new("games/HappyScales/block-4");
            public static readonly DrawingName Block5 = new("games/HappyScales/block-5");
            public static readonly DrawingName Block6 = new("games/HappyScales/block-6");
            public static readonly DrawingName Block7 = new("games/HappyScales/block-7");
            public static readonly DrawingName Block8 = new("games/HappyScales/block-8");
            public static readonly DrawingName Block9 = new("games/HappyScales/block-9");
            public static readonly DrawingName DigitalPlate = new("games/HappyScales/digital-plate");
            public static readonly DrawingName DigitalScale = new("games/HappyScales/digital-scale");
            /// <summary>
            /// The three screen states share one prefix and differ only in the last word. Default
            /// sorts between correct and incorrect, so the first of the three is not the neutral
            /// one.
            /// </summary>
            public static readonly DrawingName DigitalScreenCorrect = new("games/HappyScales/digital-screen-correct");
            public static readonly DrawingName DigitalScreenDefault = new("games/HappyScales/digital-screen-default");
            public static readonly DrawingName DigitalScreenIncorrect = new("games/HappyScales/digital-screen-incorrect");
            public static readonly DrawingName HintBalance = new("games/HappyScales/hint-balance");
            public static readonly DrawingName ItemFlour = new("games/HappyScales/item-flour");
            public static readonly DrawingName ItemHoney = new("games/HappyScales/item-honey");
            public static readonly DrawingName ItemPumpkin = new("games/HappyScales/item-pumpkin");
            public static readonly DrawingName ItemWatermelon = new("games/HappyScales/item-watermelon");
            public static readonly DrawingName PanGlow = new("games/HappyScales/pan-glow");
            public static readonly DrawingName ScaleGlow = new("games/HappyScales/scale-glow");
            /// <summary>
            /// Weights cover the same numbers as the blocks, 1 to 10, so a number with a block
            /// drawing also has a weight drawing. A new number needs an entry in both sets to keep
            /// them paired.
            /// </summary>
            public static readonly DrawingName Weight1 = new("games/HappyScales/weight-1");
            public static readonly DrawingName Weight10 = new("games/HappyScales/weight-10");
            public static readonly DrawingName Weight2 = new("games/HappyScales/weight-2");
            public static readonly DrawingName Weight3 = new("games/HappyScales/weight-3");
            public static readonly DrawingName Weight4 = new("games/HappyScales/weight-4");
            public static readonly DrawingName Weight5 = new("games/HappyScales/weight-5");
            public static readonly DrawingName Weight6 = new("games/HappyScales/weight-6");
            public static readonly DrawingName Weight7 = new("games/HappyScales/weight-7");
            public static readonly DrawingName Weight8 = new("games/HappyScales/weight-8");
            public static readonly DrawingName Weight9 = new("games/HappyScales/weight-9");
        }
    }
}
