namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Short hair below all locks. It looks like most of them, and is as wet.</summary>
public sealed class HairCap : Component
{
    public required IReadOnlyList<HairLock> Locks { get; init; }

    /// <summary>On the neck below.</summary>
    public IReadOnlyList<Tuft> Fuzz { get; set; } = [];

    private SpriteRenderer Picture => Get<SpriteRenderer>()!;

    public static DrawingName Drawing(string color) => new($"games/Hairdresser/hair-cap-{color}");

    public void Dye(string color) => Picture.Sprite = Drawing(color);

    protected override void OnStep()
    {
        var wettest = Locks[0];
        for (var i = 1; i < Locks.Count; i++)
        {
            if (Locks[i].Poses[HairPose.Wet] > wettest.Poses[HairPose.Wet])
                wettest = Locks[i];
        }
        Picture.Color = wettest.Tint;
        for (var i = 0; i < Fuzz.Count; i++)
            Fuzz[i].Get<SpriteRenderer>()!.Color = wettest.Tint;
    }
}
