namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Buzzes and shakes in the hand, and takes one tuft off the neck after the other.</summary>
public sealed class Clipper : SalonTool
{
    private const float Reach = 1.1f;
    private const float SecondsPerTuft = 0.8f;
    private const float ShakeAngle = 6;
    private const float Swing = 0.08f; // seconds from one side to the other

    private Node buzz = null!;
    private Tuft? latest;

    /// <summary>Deeper, with hair between the teeth.</summary>
    public required AudioPlayerFunctionality SoundOnFuzz { get; init; }

    protected override Node Goal => (Salon.Fuzz.FirstOrDefault(static tuft => tuft.Left > 0) ?? Salon.Fuzz[0]).Node;

    protected override IEnumerable<Vector3> Goals => Salon.Fuzz.Where(static tuft => tuft.Left > 0).Select(static tuft => tuft.Node.WorldPosition);

    protected override bool IsEnough => Salon.Fuzz.All(static tuft => tuft.Left == 0);

    protected override float Aim => 0;

    protected override bool IsEnjoyed => true;

    protected override AudioPlayerFunctionality WorkSound => latest != null ? SoundOnFuzz : Sound;

    protected override float Shake => -ShakeAngle * MathF.Cos((float)Time.Now / Swing * MathF.PI);

    // Its handle points down and away from the face.
    protected override float AngleInHand(float x) => x < 0 ? -38 : 38;

    protected override void OnCreated()
    {
        base.OnCreated();
        buzz = Tip.Add("Buzz");
        buzz.Add(new SpriteRenderer { Sprite = Art.Games.Hairdresser.Buzz, Order = Salon.Tool + 1 });
    }

    protected override void OnStep()
    {
        if (!Tool.IsDragging)
            latest = null;
        base.OnStep();
        buzz.Active = Tool.IsDragging && (int)(Time.Now / Swing / 2) % 2 == 0;
    }

    protected override bool WorkAt(Vector3 place, Vector2 way)
    {
        latest = null;
        var best = Reach;
        foreach (var tuft in Salon.Fuzz)
        {
            if (tuft.Left > 0 && Vector3.Distance(tuft.Node.WorldPosition, place) is var distance && distance < best)
                (latest, best) = (tuft, distance);
        }
        if (latest == null)
            return false;
        NoteTouch();
        latest.Shorten(Time.Delta / SecondsPerTuft);
        return true;
    }
}
