namespace Activities.RozivedArad;

/// <summary>Each letter that was caught hangs below the plane. When the string is full, the big egg comes.</summary>
public sealed class LetterString : Component
{
    private const int FlightOrder = 25;
    private const float FlightSeconds = 0.5f;
    private const float FlightHeight = 1.2f;
    private const float Sag = 1.45f; // below the wheels
    private const float DrawnWidth = 0.6f; // of a pennant with its piece of string
    private const float FlagSize = 1.5f; // of its place, so that one lies over the edge of the other
    private const float LetterSize = 44;
    private const float SwayAngle = 7;
    private const float SwaySeconds = 1.4f;
    private const float NextShines = 0.05f;
    private const float UnfurlSeconds = 0.25f;
    private const float NextUnfurls = 0.03f;

    private static readonly Color[] free = [Color.Hex("#D8CCF2"), Color.Hex("#C3B2EA")]; // in turns, so that one can count them

    private readonly List<Pennant> pennants = [];
    private int caught;
    private float size;

    /// <summary>In the plane's frame, where the string is tied.</summary>
    public required Vector3 Tail { get; init; }

    public required Vector3 Nose { get; init; }

    public int Caught => caught;

    /// <summary>An empty one. The plane may be in full view already, so it unfurls from the tail.</summary>
    public void Hang(int places)
    {
        Clear();
        size = FlagSize * (Nose.X - Tail.X) / places / DrawnWidth;
        for (var i = 0; i < places; i++)
        {
            var t = (i + 0.5f) / places;
            var node = Node.Add("Pennant", Vector3.Lerp(Tail, Nose, t) - new Vector3(0, 4 * Sag * t * (1 - t), 0));
            node.Scale = new(0, 0, 1);
            node.AddParts(Art.Games.RozivedArad.Pennant);
            var slope = MathF.Atan2(Nose.Y - Tail.Y - 4 * Sag * (1 - 2 * t), Nose.X - Tail.X);
            var line = node.Part("string");
            line.Angle = slope / Maths.DegreesToRadians;
            line.Get<SpriteRenderer>()!.Order = 1; // no flag hides it
            line.Scale = new(1 / (FlagSize * MathF.Cos(slope)), 1, 1);
            var flag = node.Part("flag").Get<SpriteRenderer>()!;
            flag.Color = free[i % free.Length];
            pennants.Add(new(flag, flag.Node.Add("Letter").Add(new Label { Size = LetterSize, Weight = 185, Color = Color.White })));
            node.Wake();
            node.ScaleTo(size, UnfurlSeconds, Ease.OutBack).Play(i * NextUnfurls);
        }
    }

    /// <summary>It leaves its egg and flies there first.</summary>
    public void Take(Label letter)
    {
        if (caught == pennants.Count)
            return; // quick fingers catch more than is needed
        var pennant = pennants[caught++];
        var isLast = caught == pennants.Count;
        var flying = Node.Add("Flying");
        flying.WorldPosition = letter.Node.WorldPosition;
        flying.Scale = new(letter.Node.WorldScale.Y * letter.Size / (Node.WorldScale.Y * LetterSize));
        var (text, color) = (letter.Text, letter.Color);
        flying.Add(new Label { Text = text, Size = LetterSize, Weight = 185, Color = color, OutlineColor = Color.White, OutlineWidth = 60, Order = FlightOrder });
        flying.Wake();
        letter.Node.Active = false;
        Motion.Together(
            flying.HopTo(pennant.Flag.Node.Parent!.Position, FlightHeight, FlightSeconds, Ease.InOutSine),
            flying.ScaleTo(size, FlightSeconds, Ease.InSine)).Play(() =>
            {
                flying.Destroy();
                pennant.Flag.Color = color;
                pennant.Letter.Text = text;
                Swing(pennant, 0);
                if (isLast)
                    Shine();
            });
    }

    public void Clear()
    {
        caught = 0;
        pennants.Clear();
        foreach (var child in Node.Children.ToList())
            child.Destroy();
    }

    protected override void OnStep()
    {
        for (var i = 0; i < pennants.Count; i++)
            pennants[i].Flag.Node.Angle = SwayAngle * MathF.Sin(Time.Sway * MathF.Tau / SwaySeconds + i);
    }

    private void Shine()
    {
        foreach (var (i, pennant) in pennants.Index())
            Swing(pennant, i * NextShines);
        ParticlesPlayer.PlayParticlesSimple(RozivedAradEffects.FullString, Node.ToWorld((Tail + Nose) / 2 - new Vector3(0, Sag, 0)));
        AudioController.TryPlayGenericSoundByName(GenericSoundName.PopSparcles);
    }

    private static void Swing(Pennant pennant, float delay) => pennant.Flag.Node.Parent!.PunchScale(new(0.5f), 0.4f, frequency: 3).Play(delay);

    private sealed record Pennant(SpriteRenderer Flag, Label Letter);
}
