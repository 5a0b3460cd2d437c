namespace Activities.VadoZurez;

/// <summary>An empty outline that comes alive when all its parts are in place.</summary>
public sealed class MazeCharacter : Component
{
    private const float FeetY = -3.6f;
    private const float MiddleAboveFeet = 2.92f;
    private const float HighestTitleY = 3.1f; // or it reaches the progress bar
    private const float HopHeight = 0.4f;
    private const float TitleAboveHop = 0.4f;
    private const float SmallestScale = 0.8f;
    private const float TitleYOffset = 0.7f; // half its height
    private const int GroundOrder = 5;
    private const int PartsOrder = 20;
    private const float ConfettiX = 6;
    private const float TitleShowDurationSeconds = 0.5f;
    private const int TitleOrder = 70;

    private readonly List<MazeCharacterPart> parts = [];
    private Tween titleTween;

    public required MazeCharacterName CharacterName { get; init; }

    public required Node Alive { get; init; }

    /// <summary>Rays behind it, once it lives.</summary>
    public required Node Light { get; init; }

    public required Label Title { get; init; }

    public required float TitleYPosition { get; init; }

    /// <summary>The narrator says its name.</summary>
    public required SpokenLine TitleSound { get; init; }

    public IReadOnlyList<MazeCharacterPart> Parts => parts;

    public static MazeCharacter Add(Node stage, MazeCharacterData data, MazeThemeData theme, ActivityName activity)
    {
        var node = stage.Add("Character", new(0, FeetY + MiddleAboveFeet, 0));
        var alive = node.Add("Alive").AddParts(data.Alive, PartsOrder);
        var lowest = alive.AllBelow<SpriteRenderer>().Min(static part => part.WorldBounds.Y) - node.WorldPosition.Y; // wheels end higher than paws
        var height = alive.AllBelow<SpriteRenderer>().Max(static part => part.WorldBounds.Top) - FeetY;
        alive.Active = false;
        node.Add("Shadow", new(0, lowest + 0.1f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(4.4f, 0.75f), Order = GroundOrder + 1 });
        var light = node.Add("Light");
        light.Add(new SpriteRenderer { Sprite = Art.Particles.Sunburst, Size = new(24), Alpha = 0.32f, Order = GroundOrder });
        light.Scale = Vector3.Zero;
        var outlines = node.Add("Outline").AddParts(data.MazeCharacterSprite);
        var title = stage.Add("Title", new(0, HighestTitleY, 0));
        var label = title.Add(new Label { Size = 120, Weight = 180, OutlineColor = Color.White, Order = TitleOrder });
        SetTitleVisuals(label, data.Title, theme.AccentColor);
        title.Active = false;
        // It leaves room for its name from the start: nothing shrinks when it comes alive.
        var aboveHead = HopHeight + TitleAboveHop - label.TextBounds.Y; // to the middle of the name
        var scale = Math.Clamp((HighestTitleY - aboveHead - FeetY) / height, SmallestScale, 1);
        node.Scale = new(scale);
        node.Y = FeetY + MiddleAboveFeet * scale;
        var character = node.Add(new MazeCharacter { CharacterName = data.MazeCharacterName, Alive = alive, Light = light, Title = label, TitleYPosition = MathF.Min(FeetY + height * scale + aboveHead, HighestTitleY), TitleSound = new(activity, $"{data.MazeCharacterName}") });
        foreach (var (i, place) in outlines.Children.Index())
            character.parts.Add(MazeCharacterPart.Add(place, PartsOrder + i));
        return character;
    }

    /// <summary>The places answer in which this thing fits.</summary>
    public void TryPulsatePartByNumber(AssemblyObject thing)
    {
        for (var i = 0; i < parts.Count; i++) // each step: an enumerator would be garbage
        {
            var place = parts[i];
            if (place.Takes(thing))
                place.StartPulsate();
        }
    }

    public void StopPulsatingParts()
    {
        foreach (var place in parts)
            place.StopPulsate();
    }

    /// <summary>It opens its eyes, swells with joy and moves as only it does.</summary>
    public void EnableSkeleton()
    {
        foreach (var part in parts)
            part.Node.Active = false;
        Alive.Active = true;
        Motion.Sequence(
            Alive.ScaleTo(1.08f, 0.3f, Ease.OutBack),
            Alive.ScaleTo(1, 0.2f, Ease.InOutSine),
            Alive.HopTo(() => Node.WorldPosition, HopHeight, 0.5f, Ease.Linear)).Play();
        foreach (var (i, part) in Alive.Children.Index())
            CharacterMoves.Begin(part, i);
        AudioController.TryPlaySound(SoundClip.Find("sounds/VadoZurez/CelebrationSound"));
        Light.ScaleTo(1, 0.8f, Ease.OutBack).Play();
        Light.TurnTo(-360, 30, Ease.Linear).Loop();
        ParticlesPlayer.PlayParticlesSimple(Effects.Notes, Node.WorldPosition);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, new(side * ConfettiX, FeetY, 0));
    }

    public void ShowTitle()
    {
        Title.Node.Active = true;
        (Title.Node.Y, Title.Node.Scale) = (TitleYPosition + TitleYOffset, Vector3.Zero);
        MoveTitle(0, 1, Ease.OutBack);
        NarrationRequests.RequestNarration(BaseNarratorData.Line(TitleSound.Activity, TitleSound.Name), forcePlay: true);
    }

    /// <summary>Makes room for the celebration.</summary>
    /// <returns>How long that takes.</returns>
    public float HideTitle()
    {
        MoveTitle(TitleYOffset, 0, Ease.InBack);
        return TitleShowDurationSeconds;
    }

    /// <summary>Its letters jump, one after the other.</summary>
    private static void SetTitleVisuals(Label label, string title, Color color)
    {
        label.Text = $"<jump>{title}</>";
        label.Color = color;
        label.ShadowColor = Color.Lerp(color, Color.Black, 0.25f);
    }

    /// <summary>It grows down from its upper edge: from above the view it would come behind the buttons.</summary>
    private void MoveTitle(float drop, float scale, Ease ease) => Motion.Together(
        Title.Node.MoveYTo(TitleYPosition + drop, TitleShowDurationSeconds, ease),
        Title.Node.ScaleTo(scale, TitleShowDurationSeconds, ease)).Play(ref titleTween);
}
