using System.Collections.Concurrent;

namespace Wumbles.Game.Tests;

/// <summary>Finds what doesn't stay where it is worn: a hat that lifts off the head, glasses that slide to the mouth. It sees only what a game plays.</summary>
internal sealed class LooseClothes(Session session)
{
    private const int StepsBetween = 6;
    private const float MostAway = 32; // in a drawing on which a Wumble is 625 tall

    private static readonly ConcurrentDictionary<string, Rect> drawn = new();

    private readonly Dictionary<string, string> found = [];
    private int steps;

    public IEnumerable<string> Found => found.Values;

    public void Look()
    {
        if (++steps % StepsBetween > 0)
            return;
        foreach (var figure in session.Scene.AllBelow<SkeletonRenderer>().Where(static figure => figure.Figure.Name == "wumble"))
        {
            var skeleton = figure.Skeleton;
            for (var slot = 0; slot < skeleton.Figure.Slots.Count; slot++)
            {
                foreach (var piece in Worn(skeleton.Seen(slot)))
                    Measure(skeleton, slot, piece);
            }
        }
    }

    private static IEnumerable<PlaceAttachment> Worn(Attachment? seen) => seen switch
    {
        PlaceAttachment { Sprite: not null } piece => [piece],
        StackedAttachment stack => stack.Layers.SelectMany(Worn),
        _ => [],
    };

    private void Measure(Skeleton skeleton, int slot, PlaceAttachment piece)
    {
        var bone = skeleton.Bones[skeleton.Figure.Slots[slot].Bone];
        if (bone.Name.StartsWith("arm", StringComparison.Ordinal) || bone.Name.StartsWith("hand", StringComparison.Ordinal) || bone.Name.StartsWith("foot", StringComparison.Ordinal))
            return; // sleeves, gloves and boots are limbs themselves
        var area = AreaOf(piece);
        var isInFace = area.Y > 200 && area.Top < 440 && area.Width < 330;
        var wearer = skeleton.FindBone(isInFace ? "face" : "body")!;
        foreach (var corner in (Vector2[])[new(area.X, area.Y), new(area.Right, area.Y), new(area.X, area.Top), new(area.Right, area.Top)])
        {
            var away = Vector2.Distance(Vector2.Transform(corner, bone.Matrix), Vector2.Transform(corner, wearer.Matrix));
            var name = piece.Sprite!.Picture.Name;
            if (away > MostAway)
                found.TryAdd(name, $"{name} is {away:0} away from the {wearer} that wears it, in {skeleton.Tracks[0]?.Clip}.");
        }
    }

    /// <summary>What is seen of it, on the figure's sheet: many pieces are drawn on a sheet as large as that.</summary>
    private static Rect AreaOf(PlaceAttachment piece)
    {
        var sprite = piece.Sprite!;
        var seen = drawn.GetOrAdd(sprite.Picture.Name, _ => SeenOf(sprite.Picture));
        var size = sprite.Size * MathF.Min(piece.Room.Width / sprite.Size.X, piece.Room.Height / sprite.Size.Y);
        var corner = piece.Room.Center - size / 2;
        return new(corner.X + seen.X * size.X, corner.Y + seen.Y * size.Y, seen.Width * size.X, seen.Height * size.Y);
    }

    private static Rect SeenOf(Picture picture)
    {
        if (picture.Source?.Make(0.1f) is not { } pixels)
            return new(0, 0, 1, 1);
        var (left, top, right, bottom) = (pixels.Width, pixels.Height, 0, 0);
        for (var i = 0; i < pixels.Width * pixels.Height; i++)
        {
            if (pixels.Bytes[i * 4 + 3] < 128)
                continue;
            var (x, y) = (i % pixels.Width, i / pixels.Width);
            (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), Math.Max(bottom, y + 1));
        }
        return right == 0 ? new(0, 0, 1, 1) : new((float)left / pixels.Width, (float)top / pixels.Height, (float)(right - left) / pixels.Width, (float)(bottom - top) / pixels.Height);
    }
}
