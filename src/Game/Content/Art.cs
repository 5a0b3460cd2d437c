namespace Wumbles;

/// <summary>All drawings in content/art. Written by the workshop: dotnet run --project tools/Workshop -- names</summary>
public static class Art
{
    public static readonly DrawingName AnimalDog = new("animal-dog");
    public static readonly DrawingName BgMeadow = new("bg-meadow");
    public static readonly DrawingName CardCounting = new("card-counting");
    public static readonly DrawingName ItemRocket = new("item-rocket");
    public static readonly DrawingName ItemSock = new("item-sock");
    public static readonly DrawingName ItemStar = new("item-star");
    public static readonly DrawingName ItemToothbrush = new("item-toothbrush");
    public static readonly DrawingName Wumble = new("wumble");

    public static class Foods
    {
        public static readonly DrawingName Apple = new("foods/apple");
        public static readonly DrawingName Avocado = new("foods/avocado");
        public static readonly DrawingName Bacon = new("foods/bacon");
        public static readonly DrawingName Banana = new("foods/banana");
        public static readonly DrawingName BeefPatty = new("foods/beef-patty");
        public static readonly DrawingName BellPepperGreen = new("foods/bell-pepper-green");
        public static readonly DrawingName BellPepperGreenSlice = new("foods/bell-pepper-green-slice");
        public static readonly DrawingName BellPepperRed = new("foods/bell-pepper-red");
        public static readonly DrawingName BellPepperRedSlice = new("foods/bell-pepper-red-slice");
        public static readonly DrawingName BellPepperYellow = new("foods/bell-pepper-yellow");
        public static readonly DrawingName BellPepperYellowSlice = new("foods/bell-pepper-yellow-slice");
        public static readonly DrawingName Bread = new("foods/bread");
        public static readonly DrawingName Broccoli = new("foods/broccoli");
        public static readonly DrawingName Carrot = new("foods/carrot");
        public static readonly DrawingName CarrotSlice = new("foods/carrot-slice");
        public static readonly DrawingName Cheese = new("foods/cheese");
        public static readonly DrawingName CheeseRound = new("foods/cheese-round");
        public static readonly DrawingName Cherry = new("foods/cherry");
        public static readonly DrawingName ChickenNugget = new("foods/chicken-nugget");
        public static readonly DrawingName Chilly = new("foods/chilly");
        public static readonly DrawingName Corn = new("foods/corn");
        public static readonly DrawingName Croissant = new("foods/croissant");
        public static readonly DrawingName Cucumber = new("foods/cucumber");
        public static readonly DrawingName CucumberSlice = new("foods/cucumber-slice");
        public static readonly DrawingName Egg = new("foods/egg");
        public static readonly DrawingName EggFried = new("foods/egg-fried");
        public static readonly DrawingName FishNugget = new("foods/fish-nugget");
        public static readonly DrawingName Grapes = new("foods/grapes");
        public static readonly DrawingName Lemon = new("foods/lemon");
        public static readonly DrawingName LemonSlice = new("foods/lemon-slice");
        public static readonly DrawingName Lettuce = new("foods/lettuce");
        public static readonly DrawingName Meatball = new("foods/meatball");
        public static readonly DrawingName Milk = new("foods/milk");
        public static readonly DrawingName Mushroom = new("foods/mushroom");
        public static readonly DrawingName Orange = new("foods/orange");
        public static readonly DrawingName Pear = new("foods/pear");
        public static readonly DrawingName Pineapple = new("foods/pineapple");
        public static readonly DrawingName PotatoSlice = new("foods/potato-slice");
        public static readonly DrawingName Salami = new("foods/salami");
        public static readonly DrawingName Sausage = new("foods/sausage");
        public static readonly DrawingName Shrimp = new("foods/shrimp");
        public static readonly DrawingName Spinach = new("foods/spinach");
        public static readonly DrawingName Strawberry = new("foods/strawberry");
        public static readonly DrawingName TomatoRed = new("foods/tomato-red");
        public static readonly DrawingName TomatoRedSlice = new("foods/tomato-red-slice");
        public static readonly DrawingName TomatoYellow = new("foods/tomato-yellow");
        public static readonly DrawingName TomatoYellowSlice = new("foods/tomato-yellow-slice");
    }

    public static class Games
    {
        public static readonly DrawingName ArmLagoon = new("games/arm-lagoon");
        public static readonly DrawingName ArmTangerine = new("games/arm-tangerine");
        public static readonly DrawingName BgParty = new("games/bg-party");
        public static readonly DrawingName BgTable = new("games/bg-table");
        public static readonly DrawingName BurstBalloonPlum = new("games/burst-balloon-plum");
        public static readonly DrawingName BurstBalloonSunny = new("games/burst-balloon-sunny");
        public static readonly DrawingName BurstBalloonTomato = new("games/burst-balloon-tomato");
        public static readonly DrawingName BurstBubble = new("games/burst-bubble");
        public static readonly DrawingName BurstPinata = new("games/burst-pinata");
        public static readonly DrawingName CarrierBalloonPlum = new("games/carrier-balloon-plum");
        public static readonly DrawingName CarrierBalloonSunny = new("games/carrier-balloon-sunny");
        public static readonly DrawingName CarrierBalloonTomato = new("games/carrier-balloon-tomato");
        public static readonly DrawingName CarrierBubble = new("games/carrier-bubble");
        public static readonly DrawingName CarrierPinata = new("games/carrier-pinata");
        public static readonly DrawingName Confetti = new("games/confetti");
        public static readonly DrawingName Numeral1 = new("games/numeral-1");
        public static readonly DrawingName Numeral10 = new("games/numeral-10");
        public static readonly DrawingName Numeral2 = new("games/numeral-2");
        public static readonly DrawingName Numeral3 = new("games/numeral-3");
        public static readonly DrawingName Numeral4 = new("games/numeral-4");
        public static readonly DrawingName Numeral5 = new("games/numeral-5");
        public static readonly DrawingName Numeral6 = new("games/numeral-6");
        public static readonly DrawingName Numeral7 = new("games/numeral-7");
        public static readonly DrawingName Numeral8 = new("games/numeral-8");
        public static readonly DrawingName Numeral9 = new("games/numeral-9");
        public static readonly DrawingName Plate = new("games/plate");
    }

    public static class Screens
    {
        public static readonly DrawingName BgMenu = new("screens/bg-menu");
        public static readonly DrawingName ButtonNext = new("screens/button-next");
        public static readonly DrawingName CardBrushingTeeth = new("screens/card-brushing-teeth");
        public static readonly DrawingName CardColourCups = new("screens/card-colour-cups");
        public static readonly DrawingName CardComingSoon = new("screens/card-coming-soon");
        public static readonly DrawingName CardCountingBites = new("screens/card-counting-bites");
        public static readonly DrawingName CardHappyScales = new("screens/card-happy-scales");
        public static readonly DrawingName CardLetterBlocks = new("screens/card-letter-blocks");
        public static readonly DrawingName CardMaze = new("screens/card-maze");
        public static readonly DrawingName CardNumbersParty = new("screens/card-numbers-party");
        public static readonly DrawingName CardShoppingList = new("screens/card-shopping-list");
        public static readonly DrawingName CardSortingSocks = new("screens/card-sorting-socks");
        public static readonly DrawingName CardTracingLetters = new("screens/card-tracing-letters");
        public static readonly DrawingName EndScreen = new("screens/end-screen");
        public static readonly DrawingName IconBrushingTeeth = new("screens/icon-brushing-teeth");
        public static readonly DrawingName IconColourCups = new("screens/icon-colour-cups");
        public static readonly DrawingName IconComingSoon = new("screens/icon-coming-soon");
        public static readonly DrawingName IconCountingBites = new("screens/icon-counting-bites");
        public static readonly DrawingName IconHappyScales = new("screens/icon-happy-scales");
        public static readonly DrawingName IconLetterBlocks = new("screens/icon-letter-blocks");
        public static readonly DrawingName IconMaze = new("screens/icon-maze");
        public static readonly DrawingName IconNumbersParty = new("screens/icon-numbers-party");
        public static readonly DrawingName IconParents = new("screens/icon-parents");
        public static readonly DrawingName IconShoppingList = new("screens/icon-shopping-list");
        public static readonly DrawingName IconSkillEveryday = new("screens/icon-skill-everyday");
        public static readonly DrawingName IconSkillLetters = new("screens/icon-skill-letters");
        public static readonly DrawingName IconSkillNumbers = new("screens/icon-skill-numbers");
        public static readonly DrawingName IconSkillPatterns = new("screens/icon-skill-patterns");
        public static readonly DrawingName IconSortingSocks = new("screens/icon-sorting-socks");
        public static readonly DrawingName IconTabGames = new("screens/icon-tab-games");
        public static readonly DrawingName IconTabMindfulness = new("screens/icon-tab-mindfulness");
        public static readonly DrawingName IconTabRolePlay = new("screens/icon-tab-role-play");
        public static readonly DrawingName IconTabVideos = new("screens/icon-tab-videos");
        public static readonly DrawingName IconTracingLetters = new("screens/icon-tracing-letters");
        public static readonly DrawingName Loading = new("screens/loading");
        public static readonly DrawingName Menu = new("screens/menu");
        public static readonly DrawingName Onboarding = new("screens/onboarding");
    }

    public static class Ui
    {
        public static readonly DrawingName ButtonBack = new("ui/button-back");
        public static readonly DrawingName ButtonHome = new("ui/button-home");
        public static readonly DrawingName ButtonPlay = new("ui/button-play");
        public static readonly DrawingName ButtonRestart = new("ui/button-restart");
        public static readonly DrawingName PanelRound = new("ui/panel-round");
        public static readonly DrawingName ProgressBar = new("ui/progress-bar");
        public static readonly DrawingName ThoughtBubble = new("ui/thought-bubble");
        public static readonly DrawingName Tick = new("ui/tick");
    }
}
