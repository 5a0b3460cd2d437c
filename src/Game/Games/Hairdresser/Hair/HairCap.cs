/*
 * Tints the cap and the fuzz on the neck at each step like the wettest of the locks, while Dye
 * changes the cap's picture only.
 */
namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Short hair below all locks. It looks like most of them, and is as wet.</summary>
public sealed class HairCap : Component
{
    private SpriteRenderersColorChanger colors = null!;

    public required IReadOnlyList<HairLock> Locks { get; init; }

    /// <summary>On the neck below.</summary>
    public IReadOnlyList<Tuft> Fuzz { get; set; } = [];

    private SpriteRenderer Picture => Get<SpriteRenderer>()!;

    public static DrawingName Drawing(string color) => new($"games/Hairdresser/hair-cap-{color}");

    public void Dye(string color) => Picture.Sprite = Drawing(color);

    /// <summary>
    /// The renderers are gathered once, here, so Fuzz has to be set before: tufts given later would
    /// not be tinted.
    /// </summary>
    protected override void OnCreated() =>
        colors = Node.Add(new SpriteRenderersColorChanger { RenderersToChangeColor = [Picture, .. Fuzz.Select(static tuft => tuft.Get<SpriteRenderer>()!)] });

    protected override void OnStep()
    {
        // Needs at least one lock. Of equally wet ones the first is kept.
        var wettest = Locks[0];
        for (var i = 1; i < Locks.Count; i++)
        {
            if (Locks[i].Poses[HairPose.Wet] > wettest.Poses[HairPose.Wet])
                wettest = Locks[i];
        }
        colors.SetColor(wettest.Tint);
    }
}
