namespace Activities.JumpAndSpell;

/// <summary>Something to stand on, sometimes with a letter. Its own point is where feet stand.</summary>
public sealed class WorldPlatform : Component
{
    /// <summary>Of the capital, in virtual pixels.</summary>
    public const float LetterSize = 143;

    private const float LetterHeight = 0.97f;
    private const float LetterScaleDurationSeconds = 0.42f;
    private const float LetterPulsateScaleMultiplier = 1.15f;
    private const float PlatformScaleDurationSeconds = 0.1f;
    private const float PlatformPulsateScaleMultiplier = 0.95f;
    private const float AppearSeconds = 0.3f;
    private const float ClearOfBoardSeconds = 0.17f; // a sinking letter is below it by then
    private const float LostSeconds = 0.7f;

    /// <summary>Of its drawing: where feet stand.</summary>
    public static readonly Vector2 Pivot = new(0.5f, 1 - 46 / 170f);

    private Tween letterScaleTween;
    private Tween letterAppearTween;
    private Tween appearTween;
    private Tween nodTween;
    private LetterData? assignedLetter;
    private Node? letter;
    private bool isShown;

    public int Row { get; private set; }

    public int ColumnIndex { get; private set; }

    /// <summary>From here the Wumble finds the closing platform by itself.</summary>
    public bool IsLastPlatform { get; set; }

    /// <summary>What comes and goes: the platform and its letter.</summary>
    public required Node Visual { get; init; }

    public required SpriteRenderer PlatformRenderer { get; init; }

    public LetterName? LetterName => assignedLetter?.Letter;

    public bool HasLetter => assignedLetter != null;

    /// <summary>Of its letter: where it stands.</summary>
    public Vector3? LetterPosition => letter?.WorldPosition;

    public static WorldPlatform Add(Node field)
    {
        var node = field.Add("Platform");
        var visual = node.Add("Visual");
        return node.Add(new WorldPlatform { Visual = visual, PlatformRenderer = visual.Add(new SpriteRenderer()) });
    }

    /// <summary>Unseen there until it is near.</summary>
    public void SetPositionInColumn(Vector3 position, int row, int columnIndex, Sprite sprite)
    {
        nodTween.Complete();
        appearTween.Stop();
        (Row, ColumnIndex, IsLastPlatform, isShown) = (row, columnIndex, false, false);
        Node.Name = $"Platform {row}-{columnIndex}";
        Node.Position = position;
        Visual.Scale = Vector3.Zero;
        PlatformRenderer.Sprite = sprite with { Pivot = Pivot };
    }

    public void AssignLetter(LetterData letterData, Color color)
    {
        assignedLetter = letterData;
        letter = Visual.Add("Letter", new(0, LetterHeight, 0));
        var glow = letter.Add("Glow");
        glow.AddParts(Art.Games.JumpAndSpell.LetterGlow, order: -1);
        glow.Part("rays").TurnTo(-360, 18, Ease.Linear).Adorn();
        glow.Part("glow").ScaleTo(1.08f, LetterScaleDurationSeconds * 2, Ease.InOutSine).Adorn(Cycle.Yoyo);
        letter.Add("Shadow", new(0, -LetterHeight, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(1.2f, 0.22f), Order = 1 });
        letter.Add("Character").Add(LetterLabels.Make(letterData.name, LetterSize, color, order: 3));
        PulsateLetter();
    }

    /// <summary>Its turn comes when the one before it is on the board.</summary>
    public void HideLetter() => letter!.Scale = Vector3.Zero;

    public void ShowLetter()
    {
        if (letter?.Scale == Vector3.Zero)
            letter.ScaleTo(1, AppearSeconds, Ease.OutBack).Play(ref letterAppearTween);
    }

    /// <summary>The Wumble takes it along.</summary>
    public Node TakeLetter()
    {
        var taken = letter!;
        (letter, assignedLetter) = (null, null);
        letterScaleTween.Stop();
        letterAppearTween.Stop();
        taken.Scale = Vector3.One;
        taken.Child("Character")!.Scale = Vector3.One;
        taken.Child("Shadow")!.Destroy();
        return taken;
    }

    /// <summary>Nobody can reach it any more: it flies on.</summary>
    public void ClearLetter()
    {
        if (!HasLetter)
            return;
        var lost = TakeLetter();
        lost.SetParent(Node.Parent!); // the platform may soon be needed elsewhere
        lost.MoveYTo(lost.Y + 16, LostSeconds, Ease.InSine).Play(lost.Destroy);
    }

    public void Appear() => Show(true);

    public void Vanish() => Show(false);

    /// <summary>It gives way under feet.</summary>
    public void PulsatePlatform(bool withSound = true)
    {
        Nod();
        if (withSound)
            AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/LandSound"));
    }

    private void PulsateLetter() =>
        letterScaleTween = letter!.Child("Character")!.ScaleTo(LetterPulsateScaleMultiplier, LetterScaleDurationSeconds, Ease.InOutQuad).Loop(Cycle.Yoyo);

    private void Show(bool isShown)
    {
        if (this.isShown == isShown)
            return;
        this.isShown = isShown;
        appearTween.Stop();
        appearTween = isShown ? Visual.ScaleTo(1, AppearSeconds, Ease.OutBack).Play(ClearOfBoardSeconds) : Visual.ScaleTo(0, AppearSeconds, Ease.InSine).Play();
    }

    private void Nod()
    {
        if (!nodTween.IsRunning)
            nodTween = Node.ScaleTo(PlatformPulsateScaleMultiplier, PlatformScaleDurationSeconds, Ease.InOutSine).Play(0, cycles: 2, Cycle.Yoyo);
    }
}
