// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class VadoZurez
        {
            public static partial class Parts
            {
                /// <summary>
                /// Names the separate pieces of the 15 VadoZurez characters, 80 in all, with five
                /// or six to a character. Each name is the character's name followed by the piece,
                /// so the pieces of one character stand together, and the first half matches a
                /// field in Characters: BrachiosaurusBody belongs with Characters.Brachiosaurus.
                /// That link exists in the spelling alone; no type ties a piece to its character,
                /// so renaming one side leaves the other behind without a compile error. The
                /// entries are in alphabetical order, which says nothing about the order in which
                /// pieces are drawn or placed.
                /// </summary>
                public static readonly DrawingName BrachiosaurusBody = new("games/VadoZurez/parts/brachiosaurus-body");
                public static readonly DrawingName BrachiosaurusHead = new("games/VadoZurez/parts/brachiosaurus-head");
                /// <summary>
                /// Back and front legs are separate drawings, and both names use the plural; the
                /// tyrannosaurus has the singular, LegBack and LegFront, so the suffix can't be
                /// carried over from one dinosaur to another.
                /// </summary>
                public static readonly DrawingName BrachiosaurusLegsBack = new("games/VadoZurez/parts/brachiosaurus-legs-back");
                public static readonly DrawingName BrachiosaurusLegsFront = new("games/VadoZurez/parts/brachiosaurus-legs-front");
                public static readonly DrawingName BrachiosaurusNeck = new("games/VadoZurez/parts/brachiosaurus-neck");
                public static readonly DrawingName BrachiosaurusTail = new("games/VadoZurez/parts/brachiosaurus-tail");
                /// <summary>
                /// Bus is a one-word character, so bus-door splits at its first hyphen. Characters
                /// run from one word to four, so the number of hyphens doesn't tell where the piece
                /// begins; match against the known character names instead.
                /// </summary>
                public static readonly DrawingName BusDoor = new("games/VadoZurez/parts/bus-door");
                public static readonly DrawingName BusLowerDeck = new("games/VadoZurez/parts/bus-lower-deck");
                public static readonly DrawingName BusUpperDeck = new("games/VadoZurez/parts/bus-upper-deck");
                public static readonly DrawingName BusWheelLeft = new("games/VadoZurez/parts/bus-wheel-left");
                public static readonly DrawingName BusWheelRight = new("games/VadoZurez/parts/bus-wheel-right");
                public static readonly DrawingName CarBody = new("games/VadoZurez/parts/car-body");
                public static readonly DrawingName CarCabin = new("games/VadoZurez/parts/car-cabin");
                public static readonly DrawingName CarSuitcase = new("games/VadoZurez/parts/car-suitcase");
                /// <summary>
                /// The two wheels are separate entries with separate paths, as on the bus, so a
                /// change meant for both sides has to be made twice.
                /// </summary>
                public static readonly DrawingName CarWheelLeft = new("games/VadoZurez/parts/car-wheel-left");
                public static readonly DrawingName CarWheelRight = new("games/VadoZurez/parts/car-wheel-right");
                /// <summary>
                /// The three robots share ArmLeft, ArmRight, Body and Head; the fifth piece is what
                /// differs, being Wheels here, Legs on the rectangular robot and Wheel on the
                /// triangular one.
                /// </summary>
                public static readonly DrawingName CircularRobotArmLeft = new("games/VadoZurez/parts/circular-robot-arm-left");
                public static readonly DrawingName CircularRobotArmRight = new("games/VadoZurez/parts/circular-robot-arm-right");
                public static readonly DrawingName CircularRobotBody = new("games/VadoZurez/parts/circular-robot-body");
                public static readonly DrawingName CircularRobotHead = new("games/VadoZurez/parts/circular-robot-head");
                public static readonly DrawingName CircularRobotWheels = new("games/VadoZurez/parts/circular-robot-wheels");
                public static readonly DrawingName DjTeddyBody = new("games/VadoZurez/parts/dj-teddy-body");
                public static readonly DrawingName DjTeddyHead = new("games/VadoZurez/parts/dj-teddy-head");
                /// <summary>
                /// The path dj-teddy-headphones begins with all the letters of dj-teddy-head, so a
                /// starts-with test for the head also finds the headphones; compare the whole path.
                /// </summary>
                public static readonly DrawingName DjTeddyHeadphones = new("games/VadoZurez/parts/dj-teddy-headphones");
                public static readonly DrawingName DjTeddyLegs = new("games/VadoZurez/parts/dj-teddy-legs");
                public static readonly DrawingName DjTeddyTurntable = new("games/VadoZurez/parts/dj-teddy-turntable");
                /// <summary>
                /// Here the character takes up four words, so in happy-ice-cream-trio-cherry the
                /// piece is the fifth word, and in happy-ice-cream-trio-scoop-left it is the fifth
                /// and sixth.
                /// </summary>
                public static readonly DrawingName HappyIceCreamTrioCherry = new("games/VadoZurez/parts/happy-ice-cream-trio-cherry");
                public static readonly DrawingName HappyIceCreamTrioCone = new("games/VadoZurez/parts/happy-ice-cream-trio-cone");
                public static readonly DrawingName HappyIceCreamTrioScoopLeft = new("games/VadoZurez/parts/happy-ice-cream-trio-scoop-left");
                public static readonly DrawingName HappyIceCreamTrioScoopRight = new("games/VadoZurez/parts/happy-ice-cream-trio-scoop-right");
                public static readonly DrawingName HappyIceCreamTrioScoopTop = new("games/VadoZurez/parts/happy-ice-cream-trio-scoop-top");
                public static readonly DrawingName HelicopterCabin = new("games/VadoZurez/parts/helicopter-cabin");
                /// <summary>
                /// Found has a field of the same name, with the path
                /// games/VadoZurez/found/helicopter-rotor. If code imports both classes with using
                /// static, the bare name HelicopterRotor is ambiguous and the class has to be
                /// written out.
                /// </summary>
                public static readonly DrawingName HelicopterRotor = new("games/VadoZurez/parts/helicopter-rotor");
                public static readonly DrawingName HelicopterSkids = new("games/VadoZurez/parts/helicopter-skids");
                public static readonly DrawingName HelicopterTail = new("games/VadoZurez/parts/helicopter-tail");
                /// <summary>
                /// The tail rotor is an entry of its own beside HelicopterTail, though its path
                /// starts with helicopter-tail; a change made by prefix to the tail would catch it
                /// as well.
                /// </summary>
                public static readonly DrawingName HelicopterTailRotor = new("games/VadoZurez/parts/helicopter-tail-rotor");
                /// <summary>
                /// The piece itself ends in the word cake, so cutting the name at its last hyphen
                /// would give pink-cherry-cake-big and cake, and neither is a name used here.
                /// </summary>
                public static readonly DrawingName PinkCherryCakeBigCake = new("games/VadoZurez/parts/pink-cherry-cake-big-cake");
                public static readonly DrawingName PinkCherryCakeCherry = new("games/VadoZurez/parts/pink-cherry-cake-cherry");
                public static readonly DrawingName PinkCherryCakeIcing = new("games/VadoZurez/parts/pink-cherry-cake-icing");
                public static readonly DrawingName PinkCherryCakeSmallCake = new("games/VadoZurez/parts/pink-cherry-cake-small-cake");
                public static readonly DrawingName PinkCherryCakeStand = new("games/VadoZurez/parts/pink-cherry-cake-stand");
                /// <summary>
                /// The sheep is one of the five characters with six pieces, along with the three
                /// dinosaurs and the burger; the other ten have five, so 5 x 6 + 10 x 5 = 80. Code
                /// that goes through the pieces can't assume one fixed count.
                /// </summary>
                public static readonly DrawingName PrincessSheepBody = new("games/VadoZurez/parts/princess-sheep-body");
                public static readonly DrawingName PrincessSheepCrown = new("games/VadoZurez/parts/princess-sheep-crown");
                public static readonly DrawingName PrincessSheepHead = new("games/VadoZurez/parts/princess-sheep-head");
                public static readonly DrawingName PrincessSheepLegs = new("games/VadoZurez/parts/princess-sheep-legs");
                public static readonly DrawingName PrincessSheepSkirt = new("games/VadoZurez/parts/princess-sheep-skirt");
                public static readonly DrawingName PrincessSheepWand = new("games/VadoZurez/parts/princess-sheep-wand");
                public static readonly DrawingName RectangularRobotArmLeft = new("games/VadoZurez/parts/rectangular-robot-arm-left");
                public static readonly DrawingName RectangularRobotArmRight = new("games/VadoZurez/parts/rectangular-robot-arm-right");
                public static readonly DrawingName RectangularRobotBody = new("games/VadoZurez/parts/rectangular-robot-body");
                public static readonly DrawingName RectangularRobotHead = new("games/VadoZurez/parts/rectangular-robot-head");
                public static readonly DrawingName RectangularRobotLegs = new("games/VadoZurez/parts/rectangular-robot-legs");
                public static readonly DrawingName SmartyBunnyBody = new("games/VadoZurez/parts/smarty-bunny-body");
                public static readonly DrawingName SmartyBunnyBook = new("games/VadoZurez/parts/smarty-bunny-book");
                public static readonly DrawingName SmartyBunnyEars = new("games/VadoZurez/parts/smarty-bunny-ears");
                public static readonly DrawingName SmartyBunnyGlasses = new("games/VadoZurez/parts/smarty-bunny-glasses");
                public static readonly DrawingName SmartyBunnyHead = new("games/VadoZurez/parts/smarty-bunny-head");
                public static readonly DrawingName TriangularRobotArmLeft = new("games/VadoZurez/parts/triangular-robot-arm-left");
                public static readonly DrawingName TriangularRobotArmRight = new("games/VadoZurez/parts/triangular-robot-arm-right");
                public static readonly DrawingName TriangularRobotBody = new("games/VadoZurez/parts/triangular-robot-body");
                public static readonly DrawingName TriangularRobotHead = new("games/VadoZurez/parts/triangular-robot-head");
                public static readonly DrawingName TriangularRobotWheel = new("games/VadoZurez/parts/triangular-robot-wheel");
                public static readonly DrawingName TriceratopsBody = new("games/VadoZurez/parts/triceratops-body");
                /// <summary>
                /// The triceratops has Face and Frill where the other two dinosaurs have Head.
                /// There is no TriceratopsHead, so code that puts a character name and Head
                /// together finds nothing for this one.
                /// </summary>
                public static readonly DrawingName TriceratopsFace = new("games/VadoZurez/parts/triceratops-face");
                public static readonly DrawingName TriceratopsFrill = new("games/VadoZurez/parts/triceratops-frill");
                public static readonly DrawingName TriceratopsLegsBack = new("games/VadoZurez/parts/triceratops-legs-back");
                public static readonly DrawingName TriceratopsLegsFront = new("games/VadoZurez/parts/triceratops-legs-front");
                public static readonly DrawingName TriceratopsTail = new("games/VadoZurez/parts/triceratops-tail");
                /// <summary>
                /// A single arm entry with no left or right in its name, unlike the arms of the
                /// robots.
                /// </summary>
                public static readonly DrawingName TyrannosaurusRexArm = new("games/VadoZurez/parts/tyrannosaurus-rex-arm");
                public static readonly DrawingName TyrannosaurusRexBody = new("games/VadoZurez/parts/tyrannosaurus-rex-body");
                public static readonly DrawingName TyrannosaurusRexHead = new("games/VadoZurez/parts/tyrannosaurus-rex-head");
                public static readonly DrawingName TyrannosaurusRexLegBack = new("games/VadoZurez/parts/tyrannosaurus-rex-leg-back");
                public static readonly DrawingName TyrannosaurusRexLegFront = new("games/VadoZurez/parts/tyrannosaurus-rex-leg-front");
                public static readonly DrawingName TyrannosaurusRexTail = new("games/VadoZurez/parts/tyrannosaurus-rex-tail");
                /// <summary>
                /// The bun is two pieces, and BunBottom has a counterpart in Found while BunTop
                /// doesn't; the burger's other four, cheese, lettuce, patty and tomato, have one.
                /// </summary>
                public static readonly DrawingName YummyCutieBurgerBunBottom = new("games/VadoZurez/parts/yummy-cutie-burger-bun-bottom");
                public static readonly DrawingName YummyCutieBurgerBunTop = new("games/VadoZurez/parts/yummy-cutie-burger-bun-top");
                public static readonly DrawingName YummyCutieBurgerCheese = new("games/VadoZurez/parts/yummy-cutie-burger-cheese");
                public static readonly DrawingName YummyCutieBurgerLettuce = new("games/VadoZurez/parts/yummy-cutie-burger-lettuce");
                public static readonly DrawingName YummyCutieBurgerPatty = new("games/VadoZurez/parts/yummy-cutie-burger-patty");
                public static readonly DrawingName YummyCutieBurgerTomato = new("games/VadoZurez/parts/yummy-cutie-burger-tomato");
            }
        }
    }
}
