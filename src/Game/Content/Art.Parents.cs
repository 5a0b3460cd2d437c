// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Parents
    {
        /// <summary>
        /// Names like this one are readonly but not constants, as each is built by a constructor
        /// when the class is first set up. They can be handed to methods and stored, but not used
        /// as case labels or default arguments.
        /// </summary>
        public static readonly DrawingName AddChild = new("parents/add-child");
        /// <summary>
        /// Each article picture is known only by the last word or words of its key, so a new
        /// article needs a drawing of its own before a field can appear here.
        /// </summary>
        public static readonly DrawingName ArticleFeelings = new("parents/article-feelings");
        public static readonly DrawingName ArticleKitchen = new("parents/article-kitchen");
        public static readonly DrawingName ArticleLetters = new("parents/article-letters");
        public static readonly DrawingName ArticleScreenTime = new("parents/article-screen-time");
        /// <summary>
        /// The avatars keep the capitals of their names: "parents/avatar-" and "CloverFluff" join
        /// to this key without any change of case.
        /// </summary>
        public static readonly DrawingName AvatarCloverFluff = new("parents/avatar-CloverFluff");
        public static readonly DrawingName AvatarCookieFluff = new("parents/avatar-CookieFluff");
        public static readonly DrawingName AvatarEggy = new("parents/avatar-Eggy");
        public static readonly DrawingName AvatarFairyFluff = new("parents/avatar-FairyFluff");
        public static readonly DrawingName AvatarKitten = new("parents/avatar-Kitten");
        public static readonly DrawingName AvatarMidnightFluff = new("parents/avatar-MidnightFluff");
        /// <summary>
        /// None is a full key with a drawing of its own, not a null or an empty name, so it can be
        /// passed on like the other avatars.
        /// </summary>
        public static readonly DrawingName AvatarNone = new("parents/avatar-None");
        public static readonly DrawingName AvatarPalmFluffEgg = new("parents/avatar-PalmFluffEgg");
        public static readonly DrawingName AvatarPinkyHeart = new("parents/avatar-PinkyHeart");
        /// <summary>
        /// This comes before Raccoon because the capital B sorts before the small a. The field
        /// keeps all three capitals, just as the key does.
        /// </summary>
        public static readonly DrawingName AvatarRBU = new("parents/avatar-RBU");
        public static readonly DrawingName AvatarRaccoon = new("parents/avatar-Raccoon");
        /// <summary>
        /// The small r sets this apart from the avatars around it: the key is "avatar-ring", while
        /// theirs go on with a capital. The field name hides that difference, so going through the
        /// fields that begin with Avatar would take in the ring as well.
        /// </summary>
        public static readonly DrawingName AvatarRing = new("parents/avatar-ring");
        public static readonly DrawingName BgEvening = new("parents/bg-evening");
        /// <summary>
        /// The wide evening is a second drawing with its own key, not a stretched use of the first.
        /// Whoever picks between them must do so by field, as nothing here ties the two together.
        /// </summary>
        public static readonly DrawingName BgEveningWide = new("parents/bg-evening-wide");
        /// <summary>
        /// Off and on are two whole drawings, so a change of state means changing the name that is
        /// drawn. Off stands first only because f sorts before n.
        /// </summary>
        public static readonly DrawingName CheckOff = new("parents/check-off");
        public static readonly DrawingName CheckOn = new("parents/check-on");
        public static readonly DrawingName IconFeedback = new("parents/icon-feedback");
        public static readonly DrawingName IconFolder = new("parents/icon-folder");
        public static readonly DrawingName IconMusic = new("parents/icon-music");
        public static readonly DrawingName IconNews = new("parents/icon-news");
        public static readonly DrawingName IconPrintables = new("parents/icon-printables");
        public static readonly DrawingName IconQuestions = new("parents/icon-questions");
        public static readonly DrawingName IconSettings = new("parents/icon-settings");
        public static readonly DrawingName IconSignIn = new("parents/icon-sign-in");
        public static readonly DrawingName IconSignOut = new("parents/icon-sign-out");
        public static readonly DrawingName IconSounds = new("parents/icon-sounds");
        public static readonly DrawingName ListFade = new("parents/list-fade");
        /// <summary>
        /// The marks and the icons above are separate groups with separate beginnings, so no mark
        /// can be reached by putting its last word after "parents/icon-".
        /// </summary>
        public static readonly DrawingName MarkClock = new("parents/mark-clock");
        public static readonly DrawingName MarkDownload = new("parents/mark-download");
        public static readonly DrawingName MarkEye = new("parents/mark-eye");
        /// <summary>
        /// The closed eye adds to the key of the open one. A search for keys that begin with
        /// "parents/mark-eye" therefore finds both, and only the full key tells them apart.
        /// </summary>
        public static readonly DrawingName MarkEyeClosed = new("parents/mark-eye-closed");
        public static readonly DrawingName MarkFold = new("parents/mark-fold");
        public static readonly DrawingName MarkKey = new("parents/mark-key");
        public static readonly DrawingName MarkMail = new("parents/mark-mail");
        public static readonly DrawingName MarkOpen = new("parents/mark-open");
        public static readonly DrawingName MarkPencil = new("parents/mark-pencil");
        public static readonly DrawingName MarkTick = new("parents/mark-tick");
        public static readonly DrawingName NamePlate = new("parents/name-plate");
        /// <summary>
        /// Sheet, shine and side belong to this folder; the panels in the Ui class have other
        /// endings and another folder in their keys, so the two sets cannot be swapped by name.
        /// </summary>
        public static readonly DrawingName PanelSheet = new("parents/panel-sheet");
        public static readonly DrawingName PanelShine = new("parents/panel-shine");
        public static readonly DrawingName PanelSide = new("parents/panel-side");
        public static readonly DrawingName PropBook = new("parents/prop-book");
        public static readonly DrawingName PropGlasses = new("parents/prop-glasses");
        public static readonly DrawingName PropHeadphones = new("parents/prop-headphones");
        public static readonly DrawingName PropLamp = new("parents/prop-lamp");
        public static readonly DrawingName PropPaw = new("parents/prop-paw");
        public static readonly DrawingName PropPlant = new("parents/prop-plant");
        public static readonly DrawingName Row = new("parents/row");
        /// <summary>
        /// This key is spelled "colour", while other drawings, such as question-BasicColors and
        /// landmark-ColorCups, have "Color". A search for one spelling misses the other.
        /// </summary>
        public static readonly DrawingName WorksheetColourByNumber = new("parents/worksheet-colour-by-number");
        public static readonly DrawingName WorksheetCountAndCircle = new("parents/worksheet-count-and-circle");
        public static readonly DrawingName WorksheetFindThePairs = new("parents/worksheet-find-the-pairs");
        public static readonly DrawingName WorksheetFindTheWay = new("parents/worksheet-find-the-way");
        public static readonly DrawingName WorksheetJoinTheDots = new("parents/worksheet-join-the-dots");
        /// <summary>
        /// The four letter sheets part the alphabet without gap or overlap: A to F, G to L and M to
        /// R hold six letters each, and S to Z the last eight, 26 in all.
        /// </summary>
        public static readonly DrawingName WorksheetLettersAToF = new("parents/worksheet-letters-a-to-f");
        public static readonly DrawingName WorksheetLettersGToL = new("parents/worksheet-letters-g-to-l");
        public static readonly DrawingName WorksheetLettersMToR = new("parents/worksheet-letters-m-to-r");
        /// <summary>
        /// This sheet is two letters longer than the others, so dividing a letter's place by six
        /// does not always give its sheet: Y is at 24 counted from zero, and 24 / 6 = 4 would ask
        /// for a fifth.
        /// </summary>
        public static readonly DrawingName WorksheetLettersSToZ = new("parents/worksheet-letters-s-to-z");
        public static readonly DrawingName WorksheetShapes = new("parents/worksheet-shapes");
        public static readonly DrawingName WorksheetWumbleMask = new("parents/worksheet-wumble-mask");
    }
}
