// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class Shared
        {
            /// <summary>
            /// The folder is written shared in lower case although the class is Shared, while the
            /// folders of the single games keep their capitals. A path therefore cannot be built
            /// from the class name: that would give games/Shared/bg-space, which is a different
            /// string.
            /// </summary>
            public static readonly DrawingName BgSpace = new("games/shared/bg-space");
            public static readonly DrawingName ButtonCollection = new("games/shared/button-collection");
            public static readonly DrawingName Crosswalk = new("games/shared/crosswalk");
            /// <summary>
            /// The ten digits run from 0 to 9 without a gap, and the number at the end is the
            /// value. An array filled in this order can be indexed by the digit itself: index 7
            /// gives Digit7. A number such as 12 has to be split into 1 and 2 first.
            /// </summary>
            public static readonly DrawingName Digit0 = new("games/shared/digit-0");
            public static readonly DrawingName Digit1 = new("games/shared/digit-1");
            public static readonly DrawingName Digit2 = new("games/shared/digit-2");
            public static readonly DrawingName Digit3 = new("games/shared/digit-3");
            public static readonly DrawingName Digit4 = new("games/shared/digit-4");
            public static readonly DrawingName Digit5 = new("games/shared/digit-5");
            public static readonly DrawingName Digit6 = new("games/shared/digit-6");
            public static readonly DrawingName Digit7 = new("games/shared/digit-7");
            public static readonly DrawingName Digit8 = new("games/shared/digit-8");
            public static readonly DrawingName Digit9 = new("games/shared/digit-9");
            public static readonly DrawingName Flame = new("games/shared/flame");
            /// <summary>
            /// Foam counts from 1, not from 0, so a zero-based pick needs one added: 0, 1 and 2
            /// lead to Foam1, Foam2 and Foam3.
            /// </summary>
            public static readonly DrawingName Foam1 = new("games/shared/foam-1");
            public static readonly DrawingName Foam2 = new("games/shared/foam-2");
            public static readonly DrawingName Foam3 = new("games/shared/foam-3");
            public static readonly DrawingName FuelStar = new("games/shared/fuel-star");
            public static readonly DrawingName HelmetEars = new("games/shared/helmet-ears");
            public static readonly DrawingName Iris = new("games/shared/iris");
            public static readonly DrawingName ItemUmbrella = new("games/shared/item-umbrella");
            /// <summary>
            /// The six shapes stand in alphabetical order, which says nothing about their number of
            /// corners. Code that matches keys by shape should go by the member and not by its
            /// place in this list.
            /// </summary>
            public static readonly DrawingName KeyShapeCircle = new("games/shared/key-shape-circle");
            public static readonly DrawingName KeyShapeDiamond = new("games/shared/key-shape-diamond");
            public static readonly DrawingName KeyShapeHeart = new("games/shared/key-shape-heart");
            public static readonly DrawingName KeyShapeSquare = new("games/shared/key-shape-square");
            public static readonly DrawingName KeyShapeStar = new("games/shared/key-shape-star");
            public static readonly DrawingName KeyShapeTriangle = new("games/shared/key-shape-triangle");
            /// <summary>
            /// Tracing has eight more names that begin with Moving, but this one lies in the shared
            /// folder. Code that gathers the moving drawings from Tracing alone does not get the
            /// disco ball.
            /// </summary>
            public static readonly DrawingName MovingDiscoBall = new("games/shared/moving-disco-ball");
            /// <summary>
            /// The order is that of text and not of numbers, so 10 follows 1 and comes before 2. A
            /// table copied in this order would return Numeral10 for the second place. The numerals
            /// cover 1 to 10, while the digits above cover 0 to 9, so zero exists only as a digit
            /// and ten only as a numeral.
            /// </summary>
            public static readonly DrawingName Numeral1 = new("games/shared/numeral-1");
            public static readonly DrawingName Numeral10 = new("games/shared/numeral-10");
            public static readonly DrawingName Numeral2 = new("games/shared/numeral-2");
            public static readonly DrawingName Numeral3 = new("games/shared/numeral-3");
            public static readonly DrawingName Numeral4 = new("games/shared/numeral-4");
            public static readonly DrawingName Numeral5 = new("games/shared/numeral-5");
            public static readonly DrawingName Numeral6 = new("games/shared/numeral-6");
            public static readonly DrawingName Numeral7 = new("games/shared/numeral-7");
            public static readonly DrawingName Numeral8 = new("games/shared/numeral-8");
            public static readonly DrawingName Numeral9 = new("games/shared/numeral-9");
            public static readonly DrawingName PedalBrake = new("games/shared/pedal-brake");
            public static readonly DrawingName PedalGas = new("games/shared/pedal-gas");
            /// <summary>
            /// There is one glow name for two pedals, so the glow does not tell brake from gas; the
            /// caller has to know which pedal it belongs to.
            /// </summary>
            public static readonly DrawingName PedalGlow = new("games/shared/pedal-glow");
            public static readonly DrawingName SmokePuff = new("games/shared/smoke-puff");
            public static readonly DrawingName ThingBench = new("games/shared/thing-bench");
            public static readonly DrawingName ToyBall = new("games/shared/toy-ball");
            public static readonly DrawingName ToyBooks = new("games/shared/toy-books");
            public static readonly DrawingName ToyBunny = new("games/shared/toy-bunny");
            public static readonly DrawingName ToyDrum = new("games/shared/toy-drum");
            public static readonly DrawingName ToyDuck = new("games/shared/toy-duck");
            public static readonly DrawingName ToyGift = new("games/shared/toy-gift");
            public static readonly DrawingName ToySuitcase = new("games/shared/toy-suitcase");
            /// <summary>
            /// ToyTrain is a single name among the toys. The engine, wagon and wheel below are
            /// separate names with the Train prefix, so a search for Train at the start finds those
            /// three and not this toy.
            /// </summary>
            public static readonly DrawingName ToyTrain = new("games/shared/toy-train");
            public static readonly DrawingName TrainEngine = new("games/shared/train-engine");
            public static readonly DrawingName TrainWagon = new("games/shared/train-wagon");
            public static readonly DrawingName TrainWheel = new("games/shared/train-wheel");
            /// <summary>
            /// The seventeen words here each start with a different letter, and Tracing holds seven
            /// more for A, C, E, G, I, U and X. Together they cover 24 letters, with no word for O
            /// or S in either group. A lookup from letter to word has to read both classes.
            /// </summary>
            public static readonly DrawingName WordBee = new("games/shared/word-bee");
            public static readonly DrawingName WordDonut = new("games/shared/word-donut");
            public static readonly DrawingName WordFish = new("games/shared/word-fish");
            public static readonly DrawingName WordHoney = new("games/shared/word-honey");
            public static readonly DrawingName WordJellyfish = new("games/shared/word-jellyfish");
            public static readonly DrawingName WordKiwi = new("games/shared/word-kiwi");
            public static readonly DrawingName WordLlama = new("games/shared/word-llama");
            public static readonly DrawingName WordMoon = new("games/shared/word-moon");
            public static readonly DrawingName WordNoodle = new("games/shared/word-noodle");
            public static readonly DrawingName WordPizza = new("games/shared/word-pizza");
            public static readonly DrawingName WordQueen = new("games/shared/word-queen");
            public static readonly DrawingName WordRobot = new("games/shared/word-robot");
            public static readonly DrawingName WordTiger = new("games/shared/word-tiger");
            public static readonly DrawingName WordVacation = new("games/shared/word-vacation");
            public static readonly DrawingName WordWatermelon = new("games/shared/word-watermelon");
            public static readonly DrawingName WordYogurt = new("games/shared/word-yogurt");
            public static readonly DrawingName WordZebra = new("games/shared/word-zebra");
        }
    }
}
