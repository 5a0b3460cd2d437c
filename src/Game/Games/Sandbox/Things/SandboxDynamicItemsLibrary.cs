/*
 * Builds the one ordered list of kinds from which the town's things are made, and looks single
 * kinds up in it. Each entry is an immutable record: name, size and sound come first, and the
 * optional properties decide what SandboxDynamicItem.Add attaches and how a tap is answered.
 * Wumbles come from a helper, share one name and differ by skin, so a lookup by name alone can't
 * tell them apart.
 */
using static Wumbles.Art.Games.Sandbox;
using static Wumbles.Art.Games.Shared;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>All kinds of things in the tray, page after page.</summary>
public sealed class SandboxDynamicItemsLibrary
{
    /// <summary>
    /// Names are keys as well as labels: Neighbours joins two of them in ordinal order, so a cow
    /// beside a cat asks the narrator for "TogetherCatCow", and ToyChest finds its dwellers by
    /// name. Size also sets the room kept free: a car takes 0.7 * 1.3 = 0.91, a slim street lamp
    /// 0.8 * 0.4 = 0.32. Without Faces a picture is never mirrored; the cow, with -1, is mirrored
    /// when it faces right.
    /// </summary>
    public IReadOnlyList<SandboxItemKind> Kinds { get; } =
    [
        new("Tree", 0.86f, "Sandbox/Rustle") { Drawing = ThingTree, BlocksRoad = true, Trick = Tricks.Sway, Burst = TownEffects.Apples },
        new("Cow", 0.62f, "Sandbox/Cow") { Drawing = ThingCow, IsAlive = true, Faces = -1 },
        new("Car", 0.7f, "Sandbox/Horn") { Drawing = ThingCar, Seats = new(CarOpenFront, CarOpenBack, new Vector2(122, 188)), Trick = Tricks.Drive, HasMotor = true },
        new("Cat", 0.52f, "Sandbox/Cat") { Drawing = ThingCat, IsAlive = true },
        new("Balloons", 0.66f, "Sandbox/Whee") { Drawing = ThingBalloons, IsSlim = true, Trick = Tricks.Float },
        Wumble(WumbleSkins.PinkyHeart),
        new("Bus", 0.86f, "Sandbox/BusHorn") { Drawing = ThingBus, Seats = new(BusOpen, null, new Vector2(48, 88), new Vector2(168, 88), new Vector2(108, 86)), Trick = Tricks.Drive, HasMotor = true },
        new("Tent", 0.76f, "Sandbox/Snore") { Drawing = ThingTent, BlocksRoad = true, Trick = Tricks.Breathe },
        new("Rabbit", 0.5f, "role-play/Rabbit") { Drawing = ThingRabbit, IsAlive = true, Trick = Tricks.HopAway },
        new("StreetLamp", 0.8f, "Sandbox/Lamp") { Drawing = ThingStreetLampOff, BlocksRoad = true, Light = StreetLampLight, IsSlim = true },
        new("Hen", 0.42f, "Sandbox/Hen") { Drawing = ThingHen, IsAlive = true, Faces = 1 },

        Wumble(WumbleSkins.BubbleFluff),
        new("Cake", 0.46f, "Sandbox/Candles") { Drawing = ThingCake, Burst = Effects.Stars.Effect, Trick = Tricks.Invite },
        new("Dog", 0.56f, "Sandbox/Dog") { Drawing = Art.AnimalDog, Feet = new(256, 604), DrawingScale = 0.4f, IsAlive = true },
        new("Slide", 0.84f, "Sandbox/Whee") { Drawing = ThingSlide, Trick = Tricks.Slide },
        Wumble(WumbleSkins.SunnyBear),
        new("Snowman", 0.62f, "Sandbox/Snowman") { Drawing = ThingSnowman, Trick = Tricks.Sway, Burst = TownEffects.Snow },
        new("Sunflower", 0.58f, "Sandbox/Rustle") { Drawing = ThingSunflower, IsSlim = true, Trick = Tricks.Sway, Burst = Effects.Sparkle.Effect },
        new("Mushroom", 0.44f, "role-play/Boing") { Drawing = ThingMushroom },
        new("TrafficLight", 0.74f, "Sandbox/TrafficLight") { Drawing = ThingTrafficLight, BlocksRoad = true, IsSlim = true, Trick = Tricks.LetDrive },
        Wumble(WumbleSkins.CloverFluff),
        new("Parasol", 0.76f, "Sandbox/Rustle") { Drawing = ThingParasol, Trick = Tricks.Spin },

        Wumble(WumbleSkins.LightningFluff),
        new("Tulips", 0.48f, "characters/Sneeze") { Drawing = ThingTulips, Trick = Tricks.Sway },
        new("Sandcastle", 0.58f, "Sandbox/Market") { Drawing = ThingSandcastle },
        new("Bench", 0.58f, "role-play/Boing") { Drawing = ThingBench, Trick = Tricks.Invite },
        Wumble(WumbleSkins.OrangeFluff),
        new("Picnic", 0.52f, "Sandbox/Market") { Drawing = ThingPicnic, Burst = TownEffects.Fruits, Trick = Tricks.Invite },
        new("Fence", 0.62f, "Sandbox/Whee") { Drawing = ThingFence },
        new("Letterbox", 0.48f, "Sandbox/Letter") { Drawing = ThingLetterbox, IsSlim = true, Burst = TownEffects.Letters },
        new("BlossomTree", 0.86f, "Sandbox/Rustle") { Drawing = ThingBlossomTree, BlocksRoad = true, Trick = Tricks.Sway, Burst = TownEffects.Petals },
        Wumble(WumbleSkins.LadyBug),
        new("FirTree", 0.86f, "Sandbox/Rustle") { Drawing = ThingFirTree, BlocksRoad = true, Trick = Tricks.Sway, Burst = TownEffects.Leaves },
    ];

    /// <summary>
    /// The first match in list order wins, so "Wumble" without a skin gives the PinkyHeart one.
    /// Names must match exactly, case included; an unknown name or skin throws instead of returning
    /// null.
    /// </summary>
    public SandboxItemKind Find(string name, WumbleSkins? skin = null) => Kinds.First(kind => kind.Name == name && (skin == null || kind.Skin == skin));

    /// <summary>
    /// Drawing stays unset because Show takes the skin's branch and never reads it. The skin also
    /// goes into Id, which keeps these kinds distinct despite their common name, and makes two
    /// Wumbles of different skins unequal in Neighbours.
    /// </summary>
    private static SandboxItemKind Wumble(WumbleSkins skin) => new("Wumble", 0.6f, "characters/Laugh") { Skin = skin, IsAlive = true };
}
