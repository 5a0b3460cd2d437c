// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class JumpAndSpell
        {
            /// <summary>
            /// Names the drawings of JumpAndSpell, most of which are scenery parts repeated for
            /// five worlds: desert, lush hills, plains, space and underwater. A scenery name is
            /// built from part, world and, where there are several, a number or side, as in
            /// platform-lush-hills-2 for PlatformLushHills2. The list is sorted by name, so one
            /// world's parts are spread over the Cloud, Far, Ground, Platform, Side and Sky runs,
            /// and a new world needs entries in each. The fields are read-only but not constants,
            /// so they cannot serve as case labels or default arguments.
            /// </summary>
            public static readonly DrawingName Board = new("games/JumpAndSpell/board");
            public static readonly DrawingName BoardRope = new("games/JumpAndSpell/board-rope");
            /// <summary>
            /// The number of clouds depends on the world: four for desert and plains, three for
            /// lush hills, space and underwater, 17 in all. Code that counts to four everywhere
            /// would ask for a CloudSpace4 that does not exist, so the count has to be kept per
            /// world.
            /// </summary>
            public static readonly DrawingName CloudDesert1 = new("games/JumpAndSpell/cloud-desert-1");
            public static readonly DrawingName CloudDesert2 = new("games/JumpAndSpell/cloud-desert-2");
            public static readonly DrawingName CloudDesert3 = new("games/JumpAndSpell/cloud-desert-3");
            public static readonly DrawingName CloudDesert4 = new("games/JumpAndSpell/cloud-desert-4");
            /// <summary>
            /// Lush hills is the one world whose name takes two words. Splitting cloud-lush-hills-1
            /// at the hyphens gives four pieces where cloud-desert-1 gives three, so the world
            /// cannot be read as simply the second piece.
            /// </summary>
            public static readonly DrawingName CloudLushHills1 = new("games/JumpAndSpell/cloud-lush-hills-1");
            public static readonly DrawingName CloudLushHills2 = new("games/JumpAndSpell/cloud-lush-hills-2");
            public static readonly DrawingName CloudLushHills3 = new("games/JumpAndSpell/cloud-lush-hills-3");
            public static readonly DrawingName CloudPlains1 = new("games/JumpAndSpell/cloud-plains-1");
            public static readonly DrawingName CloudPlains2 = new("games/JumpAndSpell/cloud-plains-2");
            public static readonly DrawingName CloudPlains3 = new("games/JumpAndSpell/cloud-plains-3");
            public static readonly DrawingName CloudPlains4 = new("games/JumpAndSpell/cloud-plains-4");
            public static readonly DrawingName CloudSpace1 = new("games/JumpAndSpell/cloud-space-1");
            public static readonly DrawingName CloudSpace2 = new("games/JumpAndSpell/cloud-space-2");
            public static readonly DrawingName CloudSpace3 = new("games/JumpAndSpell/cloud-space-3");
            public static readonly DrawingName CloudUnderwater1 = new("games/JumpAndSpell/cloud-underwater-1");
            public static readonly DrawingName CloudUnderwater2 = new("games/JumpAndSpell/cloud-underwater-2");
            public static readonly DrawingName CloudUnderwater3 = new("games/JumpAndSpell/cloud-underwater-3");
            /// <summary>
            /// There is one far drawing for each world and no number at the end, so the world alone
            /// picks the field. The ground and sky runs follow the same pattern.
            /// </summary>
            public static readonly DrawingName FarDesert = new("games/JumpAndSpell/far-desert");
            public static readonly DrawingName FarLushHills = new("games/JumpAndSpell/far-lush-hills");
            public static readonly DrawingName FarPlains = new("games/JumpAndSpell/far-plains");
            public static readonly DrawingName FarSpace = new("games/JumpAndSpell/far-space");
            public static readonly DrawingName FarUnderwater = new("games/JumpAndSpell/far-underwater");
            public static readonly DrawingName GroundDesert = new("games/JumpAndSpell/ground-desert");
            public static readonly DrawingName GroundLushHills = new("games/JumpAndSpell/ground-lush-hills");
            public static readonly DrawingName GroundPlains = new("games/JumpAndSpell/ground-plains");
            public static readonly DrawingName GroundSpace = new("games/JumpAndSpell/ground-space");
            public static readonly DrawingName GroundUnderwater = new("games/JumpAndSpell/ground-underwater");
            /// <summary>
            /// Headwear does not follow the regular part-and-world grid. Desert and lush hills have
            /// a hat, space has a helmet, underwater has a mask, and plains has nothing listed. The
            /// prefix therefore changes with the world, and a lookup needs one explicit choice per
            /// world, with plains handled as the case that has none.
            /// </summary>
            public static readonly DrawingName HatDesert = new("games/JumpAndSpell/hat-desert");
            public static readonly DrawingName HatLushHills = new("games/JumpAndSpell/hat-lush-hills");
            public static readonly DrawingName Haze = new("games/JumpAndSpell/haze");
            public static readonly DrawingName HelmetSpace = new("games/JumpAndSpell/helmet-space");
            public static readonly DrawingName LetterGlow = new("games/JumpAndSpell/letter-glow");
            /// <summary>
            /// Underwater is the only world with two worn pieces, this mask and SnorkelUnderwater.
            /// Their prefixes differ, so sorting puts them far apart; a change to one is easily
            /// made without noticing the other.
            /// </summary>
            public static readonly DrawingName MaskUnderwater = new("games/JumpAndSpell/mask-underwater");
            /// <summary>
            /// Each world has exactly three platforms, 15 in all, so a number from 1 to 3 is valid
            /// whichever world is chosen. This differs from the clouds, where the upper limit
            /// changes.
            /// </summary>
            public static readonly DrawingName PlatformDesert1 = new("games/JumpAndSpell/platform-desert-1");
            public static readonly DrawingName PlatformDesert2 = new("games/JumpAndSpell/platform-desert-2");
            public static readonly DrawingName PlatformDesert3 = new("games/JumpAndSpell/platform-desert-3");
            public static readonly DrawingName PlatformLushHills1 = new("games/JumpAndSpell/platform-lush-hills-1");
            public static readonly DrawingName PlatformLushHills2 = new("games/JumpAndSpell/platform-lush-hills-2");
            public static readonly DrawingName PlatformLushHills3 = new("games/JumpAndSpell/platform-lush-hills-3");
            public static readonly DrawingName PlatformPlains1 = new("games/JumpAndSpell/platform-plains-1");
            public static readonly DrawingName PlatformPlains2 = new("games/JumpAndSpell/platform-plains-2");
            public static readonly DrawingName PlatformPlains3 = new("games/JumpAndSpell/platform-plains-3");
            public static readonly DrawingName PlatformSpace1 = new("games/JumpAndSpell/platform-space-1");
            public static readonly DrawingName PlatformSpace2 = new("games/JumpAndSpell/platform-space-2");
            public static readonly DrawingName PlatformSpace3 = new("games/JumpAndSpell/platform-space-3");
            public static readonly DrawingName PlatformUnderwater1 = new("games/JumpAndSpell/platform-underwater-1");
            public static readonly DrawingName PlatformUnderwater2 = new("games/JumpAndSpell/platform-underwater-2");
            public static readonly DrawingName PlatformUnderwater3 = new("games/JumpAndSpell/platform-underwater-3");
            /// <summary>
            /// The side comes after the world, so each world's left and right drawings are
            /// neighbours in the list. They are separate drawings with separate names, ten for the
            /// five worlds, and a world needs both to be complete.
            /// </summary>
            public static readonly DrawingName SideDesertLeft = new("games/JumpAndSpell/side-desert-left");
            public static readonly DrawingName SideDesertRight = new("games/JumpAndSpell/side-desert-right");
            public static readonly DrawingName SideLushHillsLeft = new("games/JumpAndSpell/side-lush-hills-left");
            public static readonly DrawingName SideLushHillsRight = new("games/JumpAndSpell/side-lush-hills-right");
            public static readonly DrawingName SidePlainsLeft = new("games/JumpAndSpell/side-plains-left");
            public static readonly DrawingName SidePlainsRight = new("games/JumpAndSpell/side-plains-right");
            public static readonly DrawingName SideSpaceLeft = new("games/JumpAndSpell/side-space-left");
            public static readonly DrawingName SideSpaceRight = new("games/JumpAndSpell/side-space-right");
            public static readonly DrawingName SideUnderwaterLeft = new("games/JumpAndSpell/side-underwater-left");
            public static readonly DrawingName SideUnderwaterRight = new("games/JumpAndSpell/side-underwater-right");
            public static readonly DrawingName SkyDesert = new("games/JumpAndSpell/sky-desert");
            public static readonly DrawingName SkyLushHills = new("games/JumpAndSpell/sky-lush-hills");
            public static readonly DrawingName SkyPlains = new("games/JumpAndSpell/sky-plains");
            public static readonly DrawingName SkySpace = new("games/JumpAndSpell/sky-space");
            public static readonly DrawingName SkyUnderwater = new("games/JumpAndSpell/sky-underwater");
            /// <summary>
            /// The plain slot has no state word, while its variant adds next. The shorter name
            /// sorts first, which is why Slot comes before SlotNext.
            /// </summary>
            public static readonly DrawingName Slot = new("games/JumpAndSpell/slot");
            public static readonly DrawingName SlotNext = new("games/JumpAndSpell/slot-next");
            public static readonly DrawingName SnorkelUnderwater = new("games/JumpAndSpell/snorkel-underwater");
        }
    }
}
