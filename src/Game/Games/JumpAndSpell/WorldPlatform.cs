/*
 * Builds one platform of the field and takes it through its life. Add makes it with picture and
 * letter both shrunk to nothing, AssignLetter may fill the letter, ComeIntoView lets the two grow
 * as the Wumble climbs, and MoveLetterTo sends the letter off. Growing scales the two children
 * while PulsatePlatform punches the node above them, so neither movement overwrites the other.
 */
namespace Activities.JumpAndSpell;

/// <summary>Something to stand on, sometimes with a letter. Its own point is where feet stand.</summary>
public sealed class WorldPlatform : Component
{
    private const float LetterHeight = 0.95f;
    private const float LetterSize = 120;
    private const float PulseSeconds = 0.42f;
    private const float FlightSeconds = 0.6f;
    private const float AppearSeconds = 0.3f;
    /// <summary>
    /// Rows above the Wumble, at or below which a letter may grow.
    /// </summary>
    private const int RowsToLetter = 3;

    /// <summary>Of its drawing: where feet stand.</summary>
    public static readonly Vector2 Pivot = new(0.5f, 1 - 46 / 170f);

    /// <summary>Behind a letter that flies.</summary>
    public static ParticleEffect Trail => Effects.Stars.Effect with { Loops = true, Rate = 26, Burst = 0, Speed = (0.3f, 1) };

    /// <summary>
    /// Set by AssignLetter and kept so that MoveLetterTo can stop it.
    /// </summary>
    private Tween pulse;

    public required int Row { get; init; }

    public required int Column { get; init; }

    public required Node Letter { get; init; }

    /// <summary>
    /// Null without a letter, and again from the moment the letter leaves.
    /// </summary>
    public char? Character { get; private set; }

    public static WorldPlatform Add(Node field, Sprite sprite, int row, int column, Vector3 at)
    {
        var node = field.Add($"Platform {row}-{column}", at);
        var picture = node.Add("Picture");
        picture.Add(new SpriteRenderer { Sprite = sprite with { Pivot = Pivot } });
        var letter = node.Add("Letter", new(0, LetterHeight, 0));
        // ComeIntoView takes a scale of zero as the sign that a part has not appeared yet.
        picture.Scale = letter.Scale = Vector3.Zero;
        return node.Add(new WorldPlatform { Row = row, Column = column, Letter = letter });
    }

    /// <summary>
    /// Must come before MoveLetterTo, which needs the pulse and the "Character" child made here.
    /// </summary>
    public void AssignLetter(char character, Color color)
    {
        Character = character;
        var glow = Letter.Add("Glow");
        glow.AddParts(Art.Games.JumpAndSpell.LetterGlow, order: -1);
        glow.Part("rays").TurnTo(-360, 18, Ease.Linear).Loop();
        glow.Part("glow").ScaleTo(1.08f, PulseSeconds * 2, Ease.InOutSine).Loop(Cycle.Yoyo);
        Letter.Add("Shadow", new(0, -LetterHeight, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(1.2f, 0.22f), Order = 1 });
        Letter.Add("Character").Add(LetterLabels.Make($"{character}", LetterSize, color, order: 3));
        pulse = Letter.Child("Character")!.ScaleTo(1.15f, PulseSeconds, Ease.InOutQuad).Loop(Cycle.Yoyo);
    }

    /// <summary>It comes when it has room below the board, and its letter a jump later: nothing peeps out between the buttons above.</summary>
    /// <param name="rowsAhead">Above the Wumble.</param>
    public void ComeIntoView(int rowsAhead, int rowsInSight)
    {
        // With five rows in sight, a platform four rows up shows its picture, but its letter waits
        // until it is three rows up.
        Appear(Node.Child("Picture")!, rowsAhead <= rowsInSight);
        Appear(Letter, rowsAhead <= RowsToLetter);

        static void Appear(Node node, bool isDue)
        {
            // Once growth has begun the scale is no longer zero, so later calls do not start it
            // again.
            if (isDue && node.Scale == Vector3.Zero)
                node.ScaleTo(1, AppearSeconds, Ease.OutBack).Play();
        }
    }

    /// <summary>It gives way under feet.</summary>
    public void PulsatePlatform()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/LandSound"));
        Node.PunchScale(new(0.05f, -0.05f, 0), 0.25f, 6).Play();
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.WorldPosition);
    }

    /// <summary>The letter leaves for the board.</summary>
    public void MoveLetterTo(Func<Vector3> target, Action onArrived)
    {
        // Cleared at the start and not on arrival, so the platform already counts as empty while
        // its letter is in the air.
        Character = null;
        pulse.Stop();
        AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/CollectSound"));
        Letter.Child("Glow")?.Destroy();
        Letter.Child("Shadow")?.Destroy();
        var flying = Letter.Child("Character")!;
        var trail = flying.Add("Trail").Add(new ParticleSystem { Effect = Trail, Order = 2 });
        flying.HopTo(target, 0.6f, FlightSeconds, Ease.OutSine).Play(() =>
        {
            // The caller hears of the arrival last, when the flying letter has been destroyed.
            trail.Stop();
            flying.Destroy();
            onArrived();
        });
    }
}
