// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class JumpAndSpell
        {
            public static readonly DrawingName BgDesert = new("games/JumpAndSpell/bg-desert");
            public static readonly DrawingName BgLushHills = new("games/JumpAndSpell/bg-lush-hills");
            public static readonly DrawingName BgPlains = new("games/JumpAndSpell/bg-plains");
            public static readonly DrawingName BgSpace = new("games/JumpAndSpell/bg-space");
            public static readonly DrawingName BgUnderwater = new("games/JumpAndSpell/bg-underwater");
            public static readonly DrawingName Board = new("games/JumpAndSpell/board");
            public static readonly DrawingName BoardRope = new("games/JumpAndSpell/board-rope");
            public static readonly DrawingName CloudDesert1 = new("games/JumpAndSpell/cloud-desert-1");
            public static readonly DrawingName CloudDesert2 = new("games/JumpAndSpell/cloud-desert-2");
            public static readonly DrawingName CloudDesert3 = new("games/JumpAndSpell/cloud-desert-3");
            public static readonly DrawingName CloudDesert4 = new("games/JumpAndSpell/cloud-desert-4");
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
            public static readonly DrawingName GroundDesert = new("games/JumpAndSpell/ground-desert");
            public static readonly DrawingName GroundLushHills = new("games/JumpAndSpell/ground-lush-hills");
            public static readonly DrawingName GroundPlains = new("games/JumpAndSpell/ground-plains");
            public static readonly DrawingName GroundSpace = new("games/JumpAndSpell/ground-space");
            public static readonly DrawingName GroundUnderwater = new("games/JumpAndSpell/ground-underwater");
            public static readonly DrawingName HatDesert = new("games/JumpAndSpell/hat-desert");
            public static readonly DrawingName HatLushHills = new("games/JumpAndSpell/hat-lush-hills");
            public static readonly DrawingName HatUnderwater = new("games/JumpAndSpell/hat-underwater");
            public static readonly DrawingName LetterGlow = new("games/JumpAndSpell/letter-glow");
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
            public static readonly DrawingName SideShade = new("games/JumpAndSpell/side-shade");
            public static readonly DrawingName Slot = new("games/JumpAndSpell/slot");
            public static readonly DrawingName SlotNext = new("games/JumpAndSpell/slot-next");
        }
    }
}
