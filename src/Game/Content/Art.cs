namespace Wumbles;

/// <summary>All drawings in content/art. Written by the workshop: dotnet run --project tools/Workshop -- names</summary>
public static class Art
{
    public static readonly DrawingName AnimalDog = new("animal-dog");
    public static readonly DrawingName BgMeadow = new("bg-meadow");
    public static readonly DrawingName ItemRocket = new("item-rocket");
    public static readonly DrawingName ItemSock = new("item-sock");
    public static readonly DrawingName ItemStar = new("item-star");
    public static readonly DrawingName ItemToothbrush = new("item-toothbrush");
    public static readonly DrawingName Shadow = new("shadow");
    public static readonly DrawingName Wumble = new("wumble");

    public static class Cards
    {
        public static readonly DrawingName ColorCups = new("cards/ColorCups");
        public static readonly DrawingName CountAndFly_Airport = new("cards/CountAndFly_Airport");
        public static readonly DrawingName CountAndFly_BalloonLand = new("cards/CountAndFly_BalloonLand");
        public static readonly DrawingName CountAndFly_Space = new("cards/CountAndFly_Space");
        public static readonly DrawingName CountingBites = new("cards/CountingBites");
        public static readonly DrawingName CountingGalaxy_Sweets = new("cards/CountingGalaxy_Sweets");
        public static readonly DrawingName CountingGalaxy_Universe = new("cards/CountingGalaxy_Universe");
        public static readonly DrawingName DozoViZeza = new("cards/DozoViZeza");
        public static readonly DrawingName HappyScales = new("cards/HappyScales");
        public static readonly DrawingName JumpAndSpell_Desert = new("cards/JumpAndSpell_Desert");
        public static readonly DrawingName JumpAndSpell_LushHills = new("cards/JumpAndSpell_LushHills");
        public static readonly DrawingName JumpAndSpell_Plains = new("cards/JumpAndSpell_Plains");
        public static readonly DrawingName JumpAndSpell_Space = new("cards/JumpAndSpell_Space");
        public static readonly DrawingName JumpAndSpell_Underwater = new("cards/JumpAndSpell_Underwater");
        public static readonly DrawingName LogicLink_Easy = new("cards/LogicLink_Easy");
        public static readonly DrawingName LogicLink_Pro = new("cards/LogicLink_Pro");
        public static readonly DrawingName NumbersParty = new("cards/NumbersParty");
        public static readonly DrawingName Professions_Astronaut = new("cards/Professions_Astronaut");
        public static readonly DrawingName Professions_Baker = new("cards/Professions_Baker");
        public static readonly DrawingName Professions_Firefighter = new("cards/Professions_Firefighter");
        public static readonly DrawingName Professions_Hairdresser = new("cards/Professions_Hairdresser");
        public static readonly DrawingName Professions_Police = new("cards/Professions_Police");
        public static readonly DrawingName Professions_Veterinarian = new("cards/Professions_Veterinarian");
        public static readonly DrawingName RozivedArad = new("cards/RozivedArad");
        public static readonly DrawingName ShakeThePattern = new("cards/ShakeThePattern");
        public static readonly DrawingName ShoppingList = new("cards/ShoppingList");
        public static readonly DrawingName SortingWorld_Park = new("cards/SortingWorld_Park");
        public static readonly DrawingName SortingWorld_Room = new("cards/SortingWorld_Room");
        public static readonly DrawingName SortingWorld_Space = new("cards/SortingWorld_Space");
        public static readonly DrawingName TeethCleaning = new("cards/TeethCleaning");
        public static readonly DrawingName Tracing_Letters = new("cards/Tracing_Letters");
        public static readonly DrawingName Tracing_NumbersPairs = new("cards/Tracing_NumbersPairs");
        public static readonly DrawingName Tracing_NumbersSingles = new("cards/Tracing_NumbersSingles");
        public static readonly DrawingName VadoZurez_Dinosaurs = new("cards/VadoZurez_Dinosaurs");
        public static readonly DrawingName VadoZurez_Food = new("cards/VadoZurez_Food");
        public static readonly DrawingName VadoZurez_Robots = new("cards/VadoZurez_Robots");
        public static readonly DrawingName VadoZurez_Toys = new("cards/VadoZurez_Toys");
        public static readonly DrawingName VadoZurez_Vehicles = new("cards/VadoZurez_Vehicles");
        public static readonly DrawingName VuzaDadaraz = new("cards/VuzaDadaraz");
        public static readonly DrawingName ZoreVazAzo = new("cards/ZoreVazAzo");
        public static readonly DrawingName ComingSoon = new("cards/coming-soon");
        public static readonly DrawingName RibbonComingSoon = new("cards/ribbon-coming-soon");
    }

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
        public static readonly DrawingName ArmCocoa = new("games/arm-cocoa");
        public static readonly DrawingName ArmHoney = new("games/arm-honey");
        public static readonly DrawingName ArmLagoon = new("games/arm-lagoon");
        public static readonly DrawingName ArmLeaf = new("games/arm-leaf");
        public static readonly DrawingName ArmPlum = new("games/arm-plum");
        public static readonly DrawingName ArmRose = new("games/arm-rose");
        public static readonly DrawingName ArmSky = new("games/arm-sky");
        public static readonly DrawingName ArmSunny = new("games/arm-sunny");
        public static readonly DrawingName ArmTangerine = new("games/arm-tangerine");
        public static readonly DrawingName ArmTomato = new("games/arm-tomato");
        public static readonly DrawingName BgParty = new("games/bg-party");
        public static readonly DrawingName BgPicnic = new("games/bg-picnic");
        public static readonly DrawingName BgTable = new("games/bg-table");
        public static readonly DrawingName BgTeaTable = new("games/bg-tea-table");
        public static readonly DrawingName BurstBalloonLagoon = new("games/burst-balloon-lagoon");
        public static readonly DrawingName BurstBalloonLeaf = new("games/burst-balloon-leaf");
        public static readonly DrawingName BurstBalloonPlum = new("games/burst-balloon-plum");
        public static readonly DrawingName BurstBalloonRose = new("games/burst-balloon-rose");
        public static readonly DrawingName BurstBalloonSky = new("games/burst-balloon-sky");
        public static readonly DrawingName BurstBalloonSunny = new("games/burst-balloon-sunny");
        public static readonly DrawingName BurstBalloonTangerine = new("games/burst-balloon-tangerine");
        public static readonly DrawingName BurstBalloonTomato = new("games/burst-balloon-tomato");
        public static readonly DrawingName BurstBubble = new("games/burst-bubble");
        public static readonly DrawingName BurstBubbleLagoon = new("games/burst-bubble-lagoon");
        public static readonly DrawingName BurstBubblePlum = new("games/burst-bubble-plum");
        public static readonly DrawingName BurstBubbleRose = new("games/burst-bubble-rose");
        public static readonly DrawingName BurstBubbleSunny = new("games/burst-bubble-sunny");
        public static readonly DrawingName BurstPinata = new("games/burst-pinata");
        public static readonly DrawingName CarrierBalloonLagoon = new("games/carrier-balloon-lagoon");
        public static readonly DrawingName CarrierBalloonLeaf = new("games/carrier-balloon-leaf");
        public static readonly DrawingName CarrierBalloonPlum = new("games/carrier-balloon-plum");
        public static readonly DrawingName CarrierBalloonRose = new("games/carrier-balloon-rose");
        public static readonly DrawingName CarrierBalloonSky = new("games/carrier-balloon-sky");
        public static readonly DrawingName CarrierBalloonSunny = new("games/carrier-balloon-sunny");
        public static readonly DrawingName CarrierBalloonTangerine = new("games/carrier-balloon-tangerine");
        public static readonly DrawingName CarrierBalloonTomato = new("games/carrier-balloon-tomato");
        public static readonly DrawingName CarrierBubble = new("games/carrier-bubble");
        public static readonly DrawingName CarrierBubbleLagoon = new("games/carrier-bubble-lagoon");
        public static readonly DrawingName CarrierBubblePlum = new("games/carrier-bubble-plum");
        public static readonly DrawingName CarrierBubbleRose = new("games/carrier-bubble-rose");
        public static readonly DrawingName CarrierBubbleSunny = new("games/carrier-bubble-sunny");
        public static readonly DrawingName CarrierPinata = new("games/carrier-pinata");
        public static readonly DrawingName CarrierPinataHeart = new("games/carrier-pinata-heart");
        public static readonly DrawingName CarrierPinataSweet = new("games/carrier-pinata-sweet");
        public static readonly DrawingName Digit0 = new("games/digit-0");
        public static readonly DrawingName Digit1 = new("games/digit-1");
        public static readonly DrawingName Digit2 = new("games/digit-2");
        public static readonly DrawingName Digit3 = new("games/digit-3");
        public static readonly DrawingName Digit4 = new("games/digit-4");
        public static readonly DrawingName Digit5 = new("games/digit-5");
        public static readonly DrawingName Digit6 = new("games/digit-6");
        public static readonly DrawingName Digit7 = new("games/digit-7");
        public static readonly DrawingName Digit8 = new("games/digit-8");
        public static readonly DrawingName Digit9 = new("games/digit-9");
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
        public static readonly DrawingName PlateLeaf = new("games/plate-leaf");
        public static readonly DrawingName PlateRose = new("games/plate-rose");
    }

    public static class Icons
    {
        public static readonly DrawingName ColorCups = new("icons/ColorCups");
        public static readonly DrawingName CountAndFly_Airport = new("icons/CountAndFly_Airport");
        public static readonly DrawingName CountAndFly_BalloonLand = new("icons/CountAndFly_BalloonLand");
        public static readonly DrawingName CountAndFly_Space = new("icons/CountAndFly_Space");
        public static readonly DrawingName CountingBites = new("icons/CountingBites");
        public static readonly DrawingName CountingGalaxy_Sweets = new("icons/CountingGalaxy_Sweets");
        public static readonly DrawingName CountingGalaxy_Universe = new("icons/CountingGalaxy_Universe");
        public static readonly DrawingName DozoViZeza = new("icons/DozoViZeza");
        public static readonly DrawingName HappyScales = new("icons/HappyScales");
        public static readonly DrawingName JumpAndSpell_Desert = new("icons/JumpAndSpell_Desert");
        public static readonly DrawingName JumpAndSpell_LushHills = new("icons/JumpAndSpell_LushHills");
        public static readonly DrawingName JumpAndSpell_Plains = new("icons/JumpAndSpell_Plains");
        public static readonly DrawingName JumpAndSpell_Space = new("icons/JumpAndSpell_Space");
        public static readonly DrawingName JumpAndSpell_Underwater = new("icons/JumpAndSpell_Underwater");
        public static readonly DrawingName LogicLink_Easy = new("icons/LogicLink_Easy");
        public static readonly DrawingName LogicLink_Pro = new("icons/LogicLink_Pro");
        public static readonly DrawingName NumbersParty = new("icons/NumbersParty");
        public static readonly DrawingName Professions_Astronaut = new("icons/Professions_Astronaut");
        public static readonly DrawingName Professions_Baker = new("icons/Professions_Baker");
        public static readonly DrawingName Professions_Firefighter = new("icons/Professions_Firefighter");
        public static readonly DrawingName Professions_Hairdresser = new("icons/Professions_Hairdresser");
        public static readonly DrawingName Professions_Police = new("icons/Professions_Police");
        public static readonly DrawingName Professions_Veterinarian = new("icons/Professions_Veterinarian");
        public static readonly DrawingName RozivedArad = new("icons/RozivedArad");
        public static readonly DrawingName ShakeThePattern = new("icons/ShakeThePattern");
        public static readonly DrawingName ShoppingList = new("icons/ShoppingList");
        public static readonly DrawingName SortingWorld_Park = new("icons/SortingWorld_Park");
        public static readonly DrawingName SortingWorld_Room = new("icons/SortingWorld_Room");
        public static readonly DrawingName SortingWorld_Space = new("icons/SortingWorld_Space");
        public static readonly DrawingName TeethCleaning = new("icons/TeethCleaning");
        public static readonly DrawingName Tracing_Letters = new("icons/Tracing_Letters");
        public static readonly DrawingName Tracing_NumbersPairs = new("icons/Tracing_NumbersPairs");
        public static readonly DrawingName Tracing_NumbersSingles = new("icons/Tracing_NumbersSingles");
        public static readonly DrawingName VadoZurez_Dinosaurs = new("icons/VadoZurez_Dinosaurs");
        public static readonly DrawingName VadoZurez_Food = new("icons/VadoZurez_Food");
        public static readonly DrawingName VadoZurez_Robots = new("icons/VadoZurez_Robots");
        public static readonly DrawingName VadoZurez_Toys = new("icons/VadoZurez_Toys");
        public static readonly DrawingName VadoZurez_Vehicles = new("icons/VadoZurez_Vehicles");
        public static readonly DrawingName VuzaDadaraz = new("icons/VuzaDadaraz");
        public static readonly DrawingName ZoreVazAzo = new("icons/ZoreVazAzo");
        public static readonly DrawingName ComingSoon = new("icons/coming-soon");
        public static readonly DrawingName Parents = new("icons/parents");
        public static readonly DrawingName SkillAttention = new("icons/skill-attention");
        public static readonly DrawingName SkillEveryday = new("icons/skill-everyday");
        public static readonly DrawingName SkillHygiene = new("icons/skill-hygiene");
        public static readonly DrawingName SkillLetters = new("icons/skill-letters");
        public static readonly DrawingName SkillLogic = new("icons/skill-logic");
        public static readonly DrawingName SkillMath = new("icons/skill-math");
        public static readonly DrawingName SkillNone = new("icons/skill-none");
        public static readonly DrawingName SkillPatterns = new("icons/skill-patterns");
        public static readonly DrawingName SkillSorting = new("icons/skill-sorting");
        public static readonly DrawingName TabGames = new("icons/tab-games");
        public static readonly DrawingName TabMindfulness = new("icons/tab-mindfulness");
        public static readonly DrawingName TabRolePlay = new("icons/tab-role-play");
        public static readonly DrawingName TabVideos = new("icons/tab-videos");
    }

    public static class Logo
    {
        public static readonly DrawingName Maker = new("logo/maker");
    }

    public static class Map
    {
        public static readonly DrawingName LandmarkColorCups = new("map/landmark-ColorCups");
        public static readonly DrawingName LandmarkCountAndFly = new("map/landmark-CountAndFly");
        public static readonly DrawingName LandmarkCountingBites = new("map/landmark-CountingBites");
        public static readonly DrawingName LandmarkCountingGalaxy = new("map/landmark-CountingGalaxy");
        public static readonly DrawingName LandmarkDozoViZeza = new("map/landmark-DozoViZeza");
        public static readonly DrawingName LandmarkHappyScales = new("map/landmark-HappyScales");
        public static readonly DrawingName LandmarkJumpAndSpell = new("map/landmark-JumpAndSpell");
        public static readonly DrawingName LandmarkLogicLink = new("map/landmark-LogicLink");
        public static readonly DrawingName LandmarkNumbersParty = new("map/landmark-NumbersParty");
        public static readonly DrawingName LandmarkProfessions_Astronaut = new("map/landmark-Professions_Astronaut");
        public static readonly DrawingName LandmarkProfessions_Baker = new("map/landmark-Professions_Baker");
        public static readonly DrawingName LandmarkProfessions_Firefighter = new("map/landmark-Professions_Firefighter");
        public static readonly DrawingName LandmarkProfessions_Hairdresser = new("map/landmark-Professions_Hairdresser");
        public static readonly DrawingName LandmarkProfessions_Police = new("map/landmark-Professions_Police");
        public static readonly DrawingName LandmarkProfessions_Veterinarian = new("map/landmark-Professions_Veterinarian");
        public static readonly DrawingName LandmarkRozivedArad = new("map/landmark-RozivedArad");
        public static readonly DrawingName LandmarkShakeThePattern = new("map/landmark-ShakeThePattern");
        public static readonly DrawingName LandmarkShoppingList = new("map/landmark-ShoppingList");
        public static readonly DrawingName LandmarkSortingWorld = new("map/landmark-SortingWorld");
        public static readonly DrawingName LandmarkTeethCleaning = new("map/landmark-TeethCleaning");
        public static readonly DrawingName LandmarkTracing = new("map/landmark-Tracing");
        public static readonly DrawingName LandmarkVadoZurez = new("map/landmark-VadoZurez");
        public static readonly DrawingName LandmarkVuzaDadaraz = new("map/landmark-VuzaDadaraz");
        public static readonly DrawingName LandmarkZoreVazAzo = new("map/landmark-ZoreVazAzo");
        public static readonly DrawingName SegmentForest = new("map/segment-forest");
        public static readonly DrawingName SegmentLake = new("map/segment-lake");
        public static readonly DrawingName SegmentMeadow = new("map/segment-meadow");
        public static readonly DrawingName SegmentMountains = new("map/segment-mountains");
    }

    public static class Onboarding
    {
        public static readonly DrawingName AllSet = new("onboarding/all-set");
        public static readonly DrawingName BenefitGrowing = new("onboarding/benefit-growing");
        public static readonly DrawingName BenefitPlaying = new("onboarding/benefit-playing");
        public static readonly DrawingName BenefitSafe = new("onboarding/benefit-safe");
        public static readonly DrawingName BenefitSpoken = new("onboarding/benefit-spoken");
        public static readonly DrawingName BenefitTogether = new("onboarding/benefit-together");
        public static readonly DrawingName BgHills = new("onboarding/bg-hills");
        public static readonly DrawingName Hello = new("onboarding/hello");
        public static readonly DrawingName InterestAnimals = new("onboarding/interest-animals");
        public static readonly DrawingName InterestCooking = new("onboarding/interest-cooking");
        public static readonly DrawingName InterestDinosaurs = new("onboarding/interest-dinosaurs");
        public static readonly DrawingName InterestDrawing = new("onboarding/interest-drawing");
        public static readonly DrawingName InterestMusic = new("onboarding/interest-music");
        public static readonly DrawingName InterestSpace = new("onboarding/interest-space");
        public static readonly DrawingName InterestSports = new("onboarding/interest-sports");
        public static readonly DrawingName InterestStories = new("onboarding/interest-stories");
        public static readonly DrawingName InterestVehicles = new("onboarding/interest-vehicles");
        public static readonly DrawingName QuestionBasicColors = new("onboarding/question-BasicColors");
        public static readonly DrawingName QuestionFullSentences = new("onboarding/question-FullSentences");
        public static readonly DrawingName QuestionLettersAlphabet = new("onboarding/question-LettersAlphabet");
        public static readonly DrawingName QuestionMatchThingsTogether = new("onboarding/question-MatchThingsTogether");
        public static readonly DrawingName QuestionSimpleMathProblems = new("onboarding/question-SimpleMathProblems");
        public static readonly DrawingName RingCap = new("onboarding/ring-cap");
        public static readonly DrawingName RingFill = new("onboarding/ring-fill");
        public static readonly DrawingName RingTrack = new("onboarding/ring-track");
    }

    public static class Particles
    {
        public static readonly DrawingName Bubble = new("particles/bubble");
        public static readonly DrawingName ConfettiCurlLagoon = new("particles/confetti-curl-lagoon");
        public static readonly DrawingName ConfettiCurlTomato = new("particles/confetti-curl-tomato");
        public static readonly DrawingName ConfettiDotLagoon = new("particles/confetti-dot-lagoon");
        public static readonly DrawingName ConfettiDotSunny = new("particles/confetti-dot-sunny");
        public static readonly DrawingName ConfettiHeartTomato = new("particles/confetti-heart-tomato");
        public static readonly DrawingName ConfettiSquareRose = new("particles/confetti-square-rose");
        public static readonly DrawingName ConfettiSquareTangerine = new("particles/confetti-square-tangerine");
        public static readonly DrawingName ConfettiStarTangerine = new("particles/confetti-star-tangerine");
        public static readonly DrawingName ConfettiStripSky = new("particles/confetti-strip-sky");
        public static readonly DrawingName ConfettiStripTomato = new("particles/confetti-strip-tomato");
        public static readonly DrawingName ConfettiTriangleLeaf = new("particles/confetti-triangle-leaf");
        public static readonly DrawingName ConfettiTrianglePlum = new("particles/confetti-triangle-plum");
        public static readonly DrawingName ConfettiWavePlum = new("particles/confetti-wave-plum");
        public static readonly DrawingName ConfettiWaveSunny = new("particles/confetti-wave-sunny");
        public static readonly DrawingName Crumb = new("particles/crumb");
        public static readonly DrawingName Dot = new("particles/dot");
        public static readonly DrawingName Drop = new("particles/drop");
        public static readonly DrawingName Glow = new("particles/glow");
        public static readonly DrawingName Heart = new("particles/heart");
        public static readonly DrawingName Leaf = new("particles/leaf");
        public static readonly DrawingName Note = new("particles/note");
        public static readonly DrawingName Ray = new("particles/ray");
        public static readonly DrawingName Ring = new("particles/ring");
        public static readonly DrawingName Smoke = new("particles/smoke");
        public static readonly DrawingName Sparkle = new("particles/sparkle");
        public static readonly DrawingName Star = new("particles/star");
        public static readonly DrawingName Trail = new("particles/trail");
    }

    public static class Screens
    {
        public static readonly DrawingName BgMenu = new("screens/bg-menu");
        public static readonly DrawingName City = new("screens/city");
        public static readonly DrawingName ComingSoonMindfulness = new("screens/coming-soon-mindfulness");
        public static readonly DrawingName ComingSoonVideos = new("screens/coming-soon-videos");
    }

    public static class Ui
    {
        public static readonly DrawingName ButtonBack = new("ui/button-back");
        public static readonly DrawingName ButtonClose = new("ui/button-close");
        public static readonly DrawingName ButtonHome = new("ui/button-home");
        public static readonly DrawingName ButtonMusicOff = new("ui/button-music-off");
        public static readonly DrawingName ButtonMusicOn = new("ui/button-music-on");
        public static readonly DrawingName ButtonNext = new("ui/button-next");
        public static readonly DrawingName ButtonOk = new("ui/button-ok");
        public static readonly DrawingName ButtonParents = new("ui/button-parents");
        public static readonly DrawingName ButtonPlay = new("ui/button-play");
        public static readonly DrawingName ButtonQuestion = new("ui/button-question");
        public static readonly DrawingName ButtonRestart = new("ui/button-restart");
        public static readonly DrawingName ButtonSettings = new("ui/button-settings");
        public static readonly DrawingName ButtonSoundOff = new("ui/button-sound-off");
        public static readonly DrawingName ButtonSoundOn = new("ui/button-sound-on");
        public static readonly DrawingName Check = new("ui/check");
        public static readonly DrawingName DimmerRing = new("ui/dimmer-ring");
        public static readonly DrawingName InputField = new("ui/input-field");
        public static readonly DrawingName InputFieldActive = new("ui/input-field-active");
        public static readonly DrawingName Lock = new("ui/lock");
        public static readonly DrawingName PageDot = new("ui/page-dot");
        public static readonly DrawingName PageDotCurrent = new("ui/page-dot-current");
        public static readonly DrawingName PanelBar = new("ui/panel-bar");
        public static readonly DrawingName PanelCard = new("ui/panel-card");
        public static readonly DrawingName PanelGlass = new("ui/panel-glass");
        public static readonly DrawingName PanelNight = new("ui/panel-night");
        public static readonly DrawingName PanelRound = new("ui/panel-round");
        public static readonly DrawingName PillCream = new("ui/pill-cream");
        public static readonly DrawingName PillLagoon = new("ui/pill-lagoon");
        public static readonly DrawingName PillLeaf = new("ui/pill-leaf");
        public static readonly DrawingName PillPlum = new("ui/pill-plum");
        public static readonly DrawingName PillRose = new("ui/pill-rose");
        public static readonly DrawingName PillSky = new("ui/pill-sky");
        public static readonly DrawingName PillSunny = new("ui/pill-sunny");
        public static readonly DrawingName PillTangerine = new("ui/pill-tangerine");
        public static readonly DrawingName PillTomato = new("ui/pill-tomato");
        public static readonly DrawingName PlateCream = new("ui/plate-cream");
        public static readonly DrawingName PlateLagoon = new("ui/plate-lagoon");
        public static readonly DrawingName PlateLagoonLight = new("ui/plate-lagoon-light");
        public static readonly DrawingName PlateLeaf = new("ui/plate-leaf");
        public static readonly DrawingName PlateLeafLight = new("ui/plate-leaf-light");
        public static readonly DrawingName PlatePlum = new("ui/plate-plum");
        public static readonly DrawingName PlatePlumLight = new("ui/plate-plum-light");
        public static readonly DrawingName PlateRose = new("ui/plate-rose");
        public static readonly DrawingName PlateRoseLight = new("ui/plate-rose-light");
        public static readonly DrawingName PlateSky = new("ui/plate-sky");
        public static readonly DrawingName PlateSkyLight = new("ui/plate-sky-light");
        public static readonly DrawingName PlateSunny = new("ui/plate-sunny");
        public static readonly DrawingName PlateSunnyLight = new("ui/plate-sunny-light");
        public static readonly DrawingName PlateTangerine = new("ui/plate-tangerine");
        public static readonly DrawingName PlateTangerineLight = new("ui/plate-tangerine-light");
        public static readonly DrawingName PlateTomato = new("ui/plate-tomato");
        public static readonly DrawingName PlateTomatoLight = new("ui/plate-tomato-light");
        public static readonly DrawingName ProgressFill = new("ui/progress-fill");
        public static readonly DrawingName ProgressFrame = new("ui/progress-frame");
        public static readonly DrawingName ProgressKnob = new("ui/progress-knob");
        public static readonly DrawingName Question = new("ui/question");
        public static readonly DrawingName ScrollDown = new("ui/scroll-down");
        public static readonly DrawingName ScrollLeft = new("ui/scroll-left");
        public static readonly DrawingName ScrollRight = new("ui/scroll-right");
        public static readonly DrawingName ScrollUp = new("ui/scroll-up");
        public static readonly DrawingName SpeechBubble = new("ui/speech-bubble");
        public static readonly DrawingName SpeechTail = new("ui/speech-tail");
        public static readonly DrawingName Spotlight = new("ui/spotlight");
        public static readonly DrawingName Thought1 = new("ui/thought-1");
        public static readonly DrawingName Thought10 = new("ui/thought-10");
        public static readonly DrawingName Thought2 = new("ui/thought-2");
        public static readonly DrawingName Thought3 = new("ui/thought-3");
        public static readonly DrawingName Thought6 = new("ui/thought-6");
        public static readonly DrawingName ThoughtDots = new("ui/thought-dots");
        public static readonly DrawingName ThoughtSlot = new("ui/thought-slot");
        public static readonly DrawingName Tick = new("ui/tick");
        public static readonly DrawingName ToggleKnob = new("ui/toggle-knob");
        public static readonly DrawingName ToggleOff = new("ui/toggle-off");
        public static readonly DrawingName ToggleOn = new("ui/toggle-on");
    }
}
