/*
 * Builds the beach scene in code and wires it to the game's managers. Build is the entry point: it
 * lays the beach, adds the frame and the activity, then reads the chosen difficulty and the map
 * data, which decide the guests and flavours used further down. The helpers return the pieces that
 * Build passes on: one cup holder is shared by guests, bin and manager, and the sea's Tide goes to
 * the disco show. The interaction manager is put together last because it is handed most of the
 * other pieces.
 */
using static Zudadezadar.Gameplay.Shared.Props;
using Drawn = Wumbles.Art.Games.ShakeThePattern;

namespace Activities.ShakeThePattern;

public static class ShakeThePatternScene
{
    /// <summary>
    /// Higher orders are drawn in front. The disco show lays its night at -80, over the sand but
    /// under the palms, so check the shows before moving these values.
    /// </summary>
    private const int SkyOrder = -100;
    private const int SandOrder = -90;
    private const int PalmOrder = -12;
    private const int BinOrder = -11;
    private const int TableOrder = -3;
    private const float CornerScale = 0.75f;
    private const int DispenserOrder = -1;
    private const int CupOrder = 2;
    private const int CloudOrder = 4;

    /// <summary>
    /// Cup slots and dispensers are both placed from this table, which keeps each dispenser in line
    /// with its slot. Neighbours are 290 apart.
    /// </summary>
    private static readonly (SlotPositionType Type, float X)[] slots = [(SlotPositionType.Left, 1130), (SlotPositionType.Middle, 1420), (SlotPositionType.Right, 1710)];

    public static void Build(Node scene)
    {
        var tide = AddBeach(scene);
        var frame = ActivityFrame.Add(scene);
        var wumblePlace = At(760, 936);
        var activity = scene.Add("Activity").Add(new ShakeThePatternActivityManager { Frame = frame, ActivityData = ShakeThePatternActivityData.Create() });
        // The difficulty is read from the activity once it has been added. The cast throws if the
        // activity data offers another kind of difficulty.
        var level = (ShakeThePatternDifficultyData)activity.ChosenDifficulty!;
        var map = activity.ActivityData!.MapData;
        var flavours = map.SlushieSpriteParticlePairData.SlushieSpriteParticlePairs;
        var skins = ChooseGuests(map, level.DrinksCount);
        // Reversed before the cut, so when there are more guests than the end screen takes, the
        // last ones of the round are kept and the first ones drop out.
        frame.EndScreen!.Invite([.. skins.AsEnumerable().Reverse().Take(EndScreen.MostGuests).Select(skin => (EndScreenGuest)skin)]);
        scene.Add(new LaterPictures
        {
            Sprites = [.. flavours.SelectMany(static flavour => flavour.AllSprites)],
        });
        var bar = scene.Add("Bar");
        var cup = CupSlushHolder.Add(bar, [.. slots.Select(slot => AddSlot(bar, slot.Type, slot.X))], CupOrder);
        var shows = scene.Add("Shows");
        activity.SlushInteractionManager = bar.Add(new SlushInteractionManager
        {
            GameplayController = new(flavours),
            Guests = [.. skins.Select(skin => SlushieWumbleNpcAnimator.Add(scene, skin, wumblePlace, cup))],
            WumbleInitialLocation = wumblePlace,
            MainCamera = frame.Camera,
            Palms = [AddPalm(scene, -50, 1010), AddPalm(scene, 1915, 1000)],
            Table = AddTable(bar),
            Bin = Bin.Add(scene, At(250, 900), BinOrder, cup),
            Dispensers = [.. slots.Select(slot => Dispenser.Add(bar, slot.Type, At(slot.X, 866), DispenserOrder))],
            CupSlushHolder = cup,
            NotificationCupSlushHolder = WumbleCloudNotification.Add(bar, At(300, 386), CloudOrder),
            SlushieAnimatedScenarios =
            [
                SummerVibeAnimatedScenario.Add(shows), LoveAnimatedScenario.Add(shows),
                DiscoAnimatedScenario.Add(shows, tide), BurpAnimatedScenario.Add(shows),
            ],
        });
    }

    /// <summary>
    /// Draws skins at random and keeps only new ones, so no guest comes twice. The loop ends only
    /// when count different skins are found, so the map must be able to offer that many; a count of
    /// 0 gives an empty list.
    /// </summary>
    private static List<WumbleSkins> ChooseGuests(MapData map, int count)
    {
        List<WumbleSkins> skins = [];
        while (skins.Count < count)
        {
            if (map.GetRandomValidWumbleSkin() is var skin && !skins.Contains(skin)) // all may have been there in the middle of a visit
                skins.Add(skin);
        }
        return skins;
    }

    // The drawing reaches beyond any usual window.
    private static Tide AddBeach(Node scene)
    {
        var drawings = scene.Session.Get<Drawings>();
        var beach = scene.Add("Beach", new(0, 0, 50));
        foreach (var group in drawings.Groups(Drawn.BgBeach))
        {
            var sprite = drawings.Sprite(Drawn.BgBeach, group);
            // The drawing's groups become separate nodes so that they can have their own nearness.
            // The sprite's offset is in pixels and is turned into units here; without it the
            // layers would all sit at the beach's origin.
            var layer = beach.Add(group, (sprite.Offset / Sprite.PixelsPerUnit).WithZ(0));
            layer.Add(new SpriteRenderer { Sprite = sprite, Order = group == "layer-5-sand" ? SandOrder : SkyOrder });
            // A group with no nearness in the drawing falls back to 1.
            layer.Add(new Distance { Nearness = drawings.Nearness(Drawn.BgBeach, group) ?? 1 });
        }
        // The sea is looked up by its group name, so renaming that layer in the drawing breaks the
        // scene.
        return beach.Child("layer-4-sea")!.Add(new Tide());
    }

    // The left one is seen as in a mirror. Both are moved by their holders, with what grows in the corner below: the bar slides past it.
    private static Node AddPalm(Node scene, float x, float y)
    {
        var holder = scene.Add("Palm");
        var palm = holder.AddThing(Drawn.Palm, At(x, y), 0.92f, PalmOrder);
        // The sign of x alone tells the left palm from the right one; it also picks the swaying
        // time and the flower corner's side below.
        if (x < 0)
            palm.Mirrored();
        var leaves = palm.Part("leaves");
        // The sway starts at one end, -3, and the yoyo carries it to 3 and back. One way takes 2
        // seconds on the left and 2.3 on the right, so the palms drift out of step.
        leaves.Angle = -3;
        leaves.TurnTo(3, x < 0 ? 2 : 2.3f, Ease.InOutSine).Adorn(Cycle.Yoyo);
        FlowerCorner.Add(holder, isRight: x > 0, CornerScale, TableOrder);
        return holder;
    }

    private static Node AddTable(Node bar)
    {
        var table = bar.Add("Table");
        foreach (var i in (int[])[-1, 1, 0]) // goes on to both sides in a wide window
        {
            const float Length = 2238; // with what lies beyond the screen
            // The pieces are centred at -1278, 960 and 3198. The outer two are mirrored, so the
            // same edge of the drawing meets itself at both joints.
            var piece = table.AddThing(Drawn.Counter, At(960 + Length * i, 806), 1, TableOrder);
            if (i != 0)
                piece.Mirrored();
        }
        return table;
    }

    private static CupSlot AddSlot(Node bar, SlotPositionType type, float x)
    {
        var node = bar.Add($"Slot{type}", At(x, 850));
        // The box only marks the slot's area, reaching further up than down from the node, and
        // leaves touches to other things.
        return node.Add(new CupSlot { CupSlotType = type, BoxCollider = node.Add(new BoxCollider { Offset = new(0, 1.2f), Size = new(2.6f, 5), CatchesTouches = false }) });
    }
}
