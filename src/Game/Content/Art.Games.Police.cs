// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class Police
        {
            /// <summary>
            /// Names the drawings of Police, which cover several scenes: a station, a park, an
            /// attic and a drive. The list is sorted by name and not grouped by scene, so the
            /// drawings one scene needs are spread through it, and only some carry the scene in
            /// their name. Several families are matched by ending alone, such as targets with
            /// uniform pieces and road signs with sign posts. Those matches are a naming habit that
            /// nothing here enforces, so a rename on one side has to be repeated on the other.
            /// </summary>
            public static readonly DrawingName AirPuff = new("games/Police/air-puff");
            public static readonly DrawingName AtticShelf = new("games/Police/attic-shelf");
            public static readonly DrawingName Barrow = new("games/Police/barrow");
            public static readonly DrawingName BgAttic = new("games/Police/bg-attic");
            public static readonly DrawingName BgDriveFront = new("games/Police/bg-drive-front");
            public static readonly DrawingName BgDriveHills = new("games/Police/bg-drive-hills");
            public static readonly DrawingName BgDriveSky = new("games/Police/bg-drive-sky");
            /// <summary>
            /// Three numbered street pieces share the drive scene with one front, one hills and one
            /// sky drawing. Only the street has several versions, so a number is needed here and
            /// nowhere else in the BgDrive run.
            /// </summary>
            public static readonly DrawingName BgDriveStreet1 = new("games/Police/bg-drive-street-1");
            public static readonly DrawingName BgDriveStreet2 = new("games/Police/bg-drive-street-2");
            public static readonly DrawingName BgDriveStreet3 = new("games/Police/bg-drive-street-3");
            public static readonly DrawingName BgPark = new("games/Police/bg-park");
            public static readonly DrawingName BgStation = new("games/Police/bg-station");
            public static readonly DrawingName BobbleHatLagoon = new("games/Police/bobble-hat-lagoon");
            public static readonly DrawingName BobbleHatTomato = new("games/Police/bobble-hat-tomato");
            public static readonly DrawingName Broom = new("games/Police/broom");
            public static readonly DrawingName Car = new("games/Police/car");
            /// <summary>
            /// CarBack, CarSteeringWheel and CarWheel are parts with names of their own beside the
            /// plain Car. The first two names also exist in Mechanic, where they lead to that
            /// game's folder, so the enclosing class decides which drawing is used.
            /// </summary>
            public static readonly DrawingName CarBack = new("games/Police/car-back");
            public static readonly DrawingName CarSteeringWheel = new("games/Police/car-steering-wheel");
            public static readonly DrawingName CarWheel = new("games/Police/car-wheel");
            public static readonly DrawingName Desk = new("games/Police/desk");
            public static readonly DrawingName HookRack = new("games/Police/hook-rack");
            public static readonly DrawingName Lamp = new("games/Police/lamp");
            public static readonly DrawingName LampLight = new("games/Police/lamp-light");
            /// <summary>
            /// Leaf names give the kind of tree and then a colour. Beech, maple and oak each come
            /// in sunny, tangerine and tomato, while ginkgo has only leaf and sunny, which makes 11
            /// leaves. Picking tree and colour independently would reach pairs that do not exist,
            /// such as a tangerine ginkgo.
            /// </summary>
            public static readonly DrawingName LeafBeechSunny = new("games/Police/leaf-beech-sunny");
            public static readonly DrawingName LeafBeechTangerine = new("games/Police/leaf-beech-tangerine");
            public static readonly DrawingName LeafBeechTomato = new("games/Police/leaf-beech-tomato");
            /// <summary>
            /// This shares the Leaf prefix and sorts between beech and ginkgo, but it is not one of
            /// the tree-and-colour names. Code that collects leaves by prefix has to leave it out.
            /// </summary>
            public static readonly DrawingName LeafBlower = new("games/Police/leaf-blower");
            /// <summary>
            /// The final leaf is in the place where the other names have their colour, as it is in
            /// NumbersParty's carrier-balloon-leaf. The repeated word is therefore intended and
            /// should not be shortened.
            /// </summary>
            public static readonly DrawingName LeafGinkgoLeaf = new("games/Police/leaf-ginkgo-leaf");
            public static readonly DrawingName LeafGinkgoSunny = new("games/Police/leaf-ginkgo-sunny");
            public static readonly DrawingName LeafMapleSunny = new("games/Police/leaf-maple-sunny");
            public static readonly DrawingName LeafMapleTangerine = new("games/Police/leaf-maple-tangerine");
            public static readonly DrawingName LeafMapleTomato = new("games/Police/leaf-maple-tomato");
            public static readonly DrawingName LeafOakSunny = new("games/Police/leaf-oak-sunny");
            public static readonly DrawingName LeafOakTangerine = new("games/Police/leaf-oak-tangerine");
            public static readonly DrawingName LeafOakTomato = new("games/Police/leaf-oak-tomato");
            public static readonly DrawingName LensEye = new("games/Police/lens-eye");
            public static readonly DrawingName Magnifier = new("games/Police/magnifier");
            public static readonly DrawingName Medal = new("games/Police/medal");
            public static readonly DrawingName ParkLitter = new("games/Police/park-litter");
            public static readonly DrawingName ParkRoad = new("games/Police/park-road");
            public static readonly DrawingName PhoneBase = new("games/Police/phone-base");
            public static readonly DrawingName PhoneCord = new("games/Police/phone-cord");
            public static readonly DrawingName PhoneHandset = new("games/Police/phone-handset");
            public static readonly DrawingName RingWaves = new("games/Police/ring-waves");
            /// <summary>
            /// Road signs and sign posts cover the same three endings, children, crossing and stop,
            /// so RoadSignCrossing goes with SignPostCrossing. A new sign needs both names.
            /// </summary>
            public static readonly DrawingName RoadSignChildren = new("games/Police/road-sign-children");
            public static readonly DrawingName RoadSignCrossing = new("games/Police/road-sign-crossing");
            public static readonly DrawingName RoadSignStop = new("games/Police/road-sign-stop");
            public static readonly DrawingName SatchelStraps = new("games/Police/satchel-straps");
            public static readonly DrawingName SearchDark = new("games/Police/search-dark");
            public static readonly DrawingName SignClamps = new("games/Police/sign-clamps");
            public static readonly DrawingName SignGo = new("games/Police/sign-go");
            public static readonly DrawingName SignPostChildren = new("games/Police/sign-post-children");
            public static readonly DrawingName SignPostCrossing = new("games/Police/sign-post-crossing");
            public static readonly DrawingName SignPostStop = new("games/Police/sign-post-stop");
            /// <summary>
            /// SignStop pairs with SignGo and is a different drawing from RoadSignStop and
            /// SignPostStop. Three names here end in Stop after a sign word, so check the prefix
            /// when choosing one.
            /// </summary>
            public static readonly DrawingName SignStop = new("games/Police/sign-stop");
            public static readonly DrawingName SirenBlue = new("games/Police/siren-blue");
            public static readonly DrawingName SirenRed = new("games/Police/siren-red");
            public static readonly DrawingName StopLine = new("games/Police/stop-line");
            /// <summary>
            /// Each of the three targets has a uniform piece with the same ending: badge, cap and
            /// jacket. Replacing Target with Uniform gives the partner, as TargetCap gives
            /// UniformCap.
            /// </summary>
            public static readonly DrawingName TargetBadge = new("games/Police/target-badge");
            public static readonly DrawingName TargetCap = new("games/Police/target-cap");
            public static readonly DrawingName TargetJacket = new("games/Police/target-jacket");
            public static readonly DrawingName UniformBadge = new("games/Police/uniform-badge");
            public static readonly DrawingName UniformCap = new("games/Police/uniform-cap");
            public static readonly DrawingName UniformJacket = new("games/Police/uniform-jacket");
            /// <summary>
            /// The jacket is listed both whole, as UniformJacket, and in parts: this body and a
            /// left and right sleeve. The parts have no targets of their own, so the step from
            /// target to uniform leads to the whole jacket.
            /// </summary>
            public static readonly DrawingName UniformJacketBody = new("games/Police/uniform-jacket-body");
            public static readonly DrawingName UniformSleeveLeft = new("games/Police/uniform-sleeve-left");
            public static readonly DrawingName UniformSleeveRight = new("games/Police/uniform-sleeve-right");
        }
    }
}
