namespace Activities.JumpAndSpell;

/// <summary>Something to stand on, sometimes with a letter. Its own point is where feet stand.</summary>
public sealed class WorldPlatform : Component
{
    /// <summary>Of the capital, in virtual pixels.</summary>
    public const float LetterSize = 143;

    private const float LetterHeight = 0.97f;
    private const float PulsateDurationSeconds = 0.42f;
    private const float AppearSeconds = 0.3f;
    private const float ClearOfBoardSeconds = 0.17f; // a sinking letter is below it by then
    private const float LostSeconds = 0.7f;

    /// <summary>Of its drawing: where feet stand.</summary>
    public static readonly Vector2 Pivot = new(0.5f, 1 - 46 / 170f);

    private Tween pulse;
    private Tween appearTween;
    private Tween nodTween;
    private Tween letterTween;
    private bool isShown;

    public required int Row { get; init; }

    public required int Column { get; init; }

    /// <summary>What comes and goes: the platform and its letter.</summary>
    public required Node Visual { get; init; }

    /// <summary>On it while one can jump there.</summary>
    public required Node Light { get; init; }

    public Node? Letter { get; private set; }

    public LetterData? Character { get; private set; }

    public static WorldPlatform Add(Node field, Sprite sprite, int row, int column, Vector3 at)
    {
        var node = field.Add($"Platform {row}-{column}", at);
        var visual = node.Add("Visual");
        visual.Add(new SpriteRenderer { Sprite = sprite with { Pivot = Pivot } });
        visual.Scale = Vector3.Zero;
        var light = node.Add("Light").AddParts(Art.Games.JumpAndSpell.LandingLight, order: 1);
        light.Scale = new(Sprite.PixelsPerUnit / JumpAndSpellBackgroundController.PixelsPerUnit);
        foreach (var part in light.Children)
            part.Get<SpriteRenderer>()!.Alpha = 0;
        return node.Add(new WorldPlatform { Row = row, Column = column, Visual = visual, Light = light });
    }

    public void AssignLetter(LetterData character, Color color)
    {
        Character = character;
        Letter = Visual.Add("Letter", new(0, LetterHeight, 0));
        var glow = Letter.Add("Glow");
        glow.AddParts(Art.Games.JumpAndSpell.LetterGlow, order: -1);
        glow.Part("rays").TurnTo(-360, 18, Ease.Linear).Adorn();
        glow.Part("glow").ScaleTo(1.08f, PulsateDurationSeconds * 2, Ease.InOutSine).Adorn(Cycle.Yoyo);
        Letter.Add("Shadow", new(0, -LetterHeight, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(1.2f, 0.22f), Order = 1 });
        Letter.Add("Character").Add(LetterLabels.Make(character.name, LetterSize, color, order: 3));
        pulse = Letter.Child("Character")!.ScaleTo(1.15f, PulsateDurationSeconds, Ease.InOutQuad).Loop(Cycle.Yoyo);
    }

    /// <summary>Its turn comes when the one before it is on the board.</summary>
    public void HideLetter() => Letter!.Scale = Vector3.Zero;

    public void ShowLetter()
    {
        if (Letter?.Scale == Vector3.Zero)
            Letter.ScaleTo(1, AppearSeconds, Ease.OutBack).Play(ref letterTween);
    }

    /// <summary>The Wumble takes it along.</summary>
    public Node TakeLetter()
    {
        var letter = Letter!;
        (Letter, Character) = (null, null);
        pulse.Stop();
        letterTween.Stop();
        letter.Scale = Vector3.One;
        letter.Child("Character")!.Scale = Vector3.One;
        letter.Child("Shadow")!.Destroy();
        return letter;
    }

    /// <summary>Nobody can reach it any more: it flies on.</summary>
    public void LoseLetter()
    {
        if (Letter == null)
            return;
        var letter = TakeLetter();
        letter.MoveYTo(letter.Y + 16, LostSeconds, Ease.InSine).Play(letter.Destroy);
    }

    public void Appear() => Show(true);

    public void Vanish() => Show(false);

    /// <summary>It gives way under feet.</summary>
    public void PulsatePlatform(bool withSound = true)
    {
        Nod(0.05f);
        if (withSound)
            AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/LandSound"));
    }

    /// <summary>One can jump there now.</summary>
    public void Beckon()
    {
        Nod(-0.05f);
        FadeLight(1, 0.2f);
    }

    public void StopBeckoning() => FadeLight(0, 0.15f);

    private void FadeLight(float alpha, float seconds)
    {
        foreach (var part in Light.Children)
            part.Get<SpriteRenderer>()!.FadeTo(alpha, seconds, Ease.OutSine).Play();
    }

    private void Show(bool isShown)
    {
        if (this.isShown == isShown)
            return;
        this.isShown = isShown;
        appearTween.Stop();
        appearTween = isShown ? Visual.ScaleTo(1, AppearSeconds, Ease.OutBack).Play(ClearOfBoardSeconds) : Visual.ScaleTo(0, AppearSeconds, Ease.InSine).Play();
    }

    private void Nod(float strength)
    {
        nodTween.Complete();
        nodTween = Node.PunchScale(new(strength, -MathF.Abs(strength), 0), 0.25f, 6).Play();
    }
}
