using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>Here the Wumble says hello, rinses its mouth, and waves goodbye.</summary>
public sealed class Bathroom : Component
{
    public required WumbleTeethCleaningAnimator Wumble { get; init; }

    /// <summary>With the brush and the scraper in it.</summary>
    public required Node Tumbler { get; init; }

    /// <param name="fur">The Wumble's colour, as the drawings name it.</param>
    public static Bathroom Add(Node scene, WumbleSkins skin, string fur)
    {
        var room = scene.Add("Bathroom");
        room.AddBackdrop(BgBathroom);
        room.Add("Washstand", new(0, -5.9f, 0)).Add(new Backdrop { Sprite = Washstand, Order = 20, SidesOnly = true });
        var tumbler = room.Add("Tumbler", new(4.9f, -3.1f, 0));
        tumbler.Scale = new(0.68f);
        AddToTumbler(CupBack, default, 0, 1, 23);
        AddToTumbler(ToolBrush.HeldOut(fur), new(-0.7f, 0.9f, 0), -78, 0.52f, 24);
        AddToTumbler(TongueScraper, new(0.7f, 1.1f, 0), -12, 0.5f, 24);
        AddToTumbler(Cup, default, 0, 1, 25);
        return room.Add(new Bathroom { Wumble = WumbleTeethCleaningAnimator.Add(room, skin, fur), Tumbler = tumbler });

        void AddToTumbler(DrawingName drawing, Vector3 at, float angle, float scale, int order)
        {
            var node = tumbler.Add($"{drawing}", at);
            (node.Angle, node.Scale) = (angle, new(scale));
            node.Add(new SpriteRenderer { Sprite = drawing, Order = order });
        }
    }
}
