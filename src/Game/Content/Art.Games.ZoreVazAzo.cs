// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class ZoreVazAzo
        {
            /// <summary>
            /// The bag is split into back and front, so items shown inside it must be drawn after
            /// the first and before the second. Drawn the other way round, the back would cover
            /// them.
            /// </summary>
            public static readonly DrawingName BagBack = new("games/ZoreVazAzo/bag-back");
            public static readonly DrawingName BagFront = new("games/ZoreVazAzo/bag-front");
            public static readonly DrawingName BgShop = new("games/ZoreVazAzo/bg-shop");
            public static readonly DrawingName BgTerminal = new("games/ZoreVazAzo/bg-terminal");
            public static readonly DrawingName CashierApron = new("games/ZoreVazAzo/cashier-apron");
            public static readonly DrawingName CashierVisor = new("games/ZoreVazAzo/cashier-visor");
            /// <summary>
            /// The three code drawings are back, next and slot. None carries a digit, colour or
            /// shape, so what a code consists of has to come from other drawings, such as the keys
            /// below.
            /// </summary>
            public static readonly DrawingName CodeBack = new("games/ZoreVazAzo/code-back");
            public static readonly DrawingName CodeNext = new("games/ZoreVazAzo/code-next");
            public static readonly DrawingName CodeSlot = new("games/ZoreVazAzo/code-slot");
            public static readonly DrawingName Counter = new("games/ZoreVazAzo/counter");
            /// <summary>
            /// Sixteen names start with Key, in three kinds mixed by the alphabetical order: six
            /// colours (blue, green, orange, purple, red, yellow), six shapes, and clear, hollow,
            /// off and submit. Code that needs only the colours has to list them, because a range
            /// of neighbouring fields also takes in KeyClear, KeyHollow and KeyOff.
            /// </summary>
            public static readonly DrawingName KeyBlue = new("games/ZoreVazAzo/key-blue");
            public static readonly DrawingName KeyClear = new("games/ZoreVazAzo/key-clear");
            public static readonly DrawingName KeyGreen = new("games/ZoreVazAzo/key-green");
            public static readonly DrawingName KeyHollow = new("games/ZoreVazAzo/key-hollow");
            public static readonly DrawingName KeyOff = new("games/ZoreVazAzo/key-off");
            public static readonly DrawingName KeyOrange = new("games/ZoreVazAzo/key-orange");
            public static readonly DrawingName KeyPurple = new("games/ZoreVazAzo/key-purple");
            public static readonly DrawingName KeyRed = new("games/ZoreVazAzo/key-red");
            /// <summary>
            /// The six shapes are drawings apart from the coloured keys, and no name joins a colour
            /// with a shape. Showing a shape on a coloured key therefore takes two names, and any
            /// of the 6 x 6 combinations can be made without a drawing of its own.
            /// </summary>
            public static readonly DrawingName KeyShapeCircle = new("games/ZoreVazAzo/key-shape-circle");
            public static readonly DrawingName KeyShapeDiamond = new("games/ZoreVazAzo/key-shape-diamond");
            public static readonly DrawingName KeyShapeHeart = new("games/ZoreVazAzo/key-shape-heart");
            public static readonly DrawingName KeyShapeSquare = new("games/ZoreVazAzo/key-shape-square");
            public static readonly DrawingName KeyShapeStar = new("games/ZoreVazAzo/key-shape-star");
            public static readonly DrawingName KeyShapeTriangle = new("games/ZoreVazAzo/key-shape-triangle");
            public static readonly DrawingName KeySubmit = new("games/ZoreVazAzo/key-submit");
            public static readonly DrawingName KeyYellow = new("games/ZoreVazAzo/key-yellow");
            public static readonly DrawingName Laser = new("games/ZoreVazAzo/laser");
            public static readonly DrawingName PaymentCard = new("games/ZoreVazAzo/payment-card");
            /// <summary>
            /// ScanPlate comes before Scanner because the hyphen in "scan-plate" sorts ahead of the
            /// letter n. It is not one of the scanner's numbered or marked parts.
            /// </summary>
            public static readonly DrawingName ScanPlate = new("games/ZoreVazAzo/scan-plate");
            public static readonly DrawingName Scanner = new("games/ZoreVazAzo/scanner");
            public static readonly DrawingName ScannerArrow = new("games/ZoreVazAzo/scanner-arrow");
            public static readonly DrawingName ScannerCheck = new("games/ZoreVazAzo/scanner-check");
            /// <summary>
            /// Eyes and mouths are each numbered from 1 to 5, with no zero, so an index counted
            /// from 0 must be raised by one. They are separate sets: sharing a number is possible,
            /// since both have the same length, but nothing here ties eyes 2 to mouth 2.
            /// </summary>
            public static readonly DrawingName ScannerEyes1 = new("games/ZoreVazAzo/scanner-eyes-1");
            public static readonly DrawingName ScannerEyes2 = new("games/ZoreVazAzo/scanner-eyes-2");
            public static readonly DrawingName ScannerEyes3 = new("games/ZoreVazAzo/scanner-eyes-3");
            public static readonly DrawingName ScannerEyes4 = new("games/ZoreVazAzo/scanner-eyes-4");
            public static readonly DrawingName ScannerEyes5 = new("games/ZoreVazAzo/scanner-eyes-5");
            public static readonly DrawingName ScannerMouth1 = new("games/ZoreVazAzo/scanner-mouth-1");
            public static readonly DrawingName ScannerMouth2 = new("games/ZoreVazAzo/scanner-mouth-2");
            public static readonly DrawingName ScannerMouth3 = new("games/ZoreVazAzo/scanner-mouth-3");
            public static readonly DrawingName ScannerMouth4 = new("games/ZoreVazAzo/scanner-mouth-4");
            public static readonly DrawingName ScannerMouth5 = new("games/ZoreVazAzo/scanner-mouth-5");
            public static readonly DrawingName Terminal = new("games/ZoreVazAzo/terminal");
            /// <summary>
            /// The pattern has its own string and is not part of Terminal, so showing the terminal
            /// alone does not bring it in.
            /// </summary>
            public static readonly DrawingName TerminalPattern = new("games/ZoreVazAzo/terminal-pattern");
        }
    }
}
