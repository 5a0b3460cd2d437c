namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>A part of the car, of one piece or two, and how it comes and goes.</summary>
public sealed class DressupItem
{
    private const float DropHeight = 1.2f;
    private const float DropSeconds = 0.18f;

    private readonly IReadOnlyList<Node> pieces;
    private readonly Vector3[] places;
    private readonly Vector3[] sizes;
    private readonly OutlineShaderController[] outlines;
    private readonly AudioPlayerFunctionality sfxOnAppear;
    private readonly SpriteFadeFunctionality outlining = new();
    private Tween tween;

    /// <param name="line">What is said of it.</param>
    public DressupItem(string line, AudioPlayerFunctionality sfxOnAppear, params IReadOnlyList<Node> pieces)
    {
        (Line, this.sfxOnAppear, this.pieces) = (line, sfxOnAppear, pieces);
        places = [.. pieces.Select(static piece => piece.Position)];
        sizes = [.. pieces.Select(static piece => piece.Scale)];
        outlines = [.. pieces.SelectMany(static piece => piece.AllBelow<SpriteRenderer>(inactiveToo: true).ToArray()).Select(static picture => OutlineShaderController.Add(picture))];
        Hide();
    }

    public string Line { get; }

    /// <summary>It falls onto the car; wheels and paint, which lie flat on it, pop out.</summary>
    public bool Falls { get; init; }

    /// <param name="landed">The car feels its weight.</param>
    public void Select(Action landed)
    {
        var coming = pieces.Select((piece, i) =>
        {
            piece.Active = true;
            piece.Position = Falls ? places[i] + new Vector3(0, DropHeight, 0) : places[i];
            piece.Scale = Falls ? sizes[i] : sizes[i] * 0.3f;
            return Motion.Sequence(
                Falls ? piece.MoveTo(places[i], DropSeconds, Ease.InQuad) : piece.ScaleTo(sizes[i] * 1.15f, DropSeconds, Ease.OutSine),
                Motion.Call(() => Land(piece, i == 0 ? landed : null)),
                Falls ? piece.ScaleTo(sizes[i] * new Vector3(1.12f, 0.8f, 1), 0.07f, Ease.OutSine) : Motion.Pause(0),
                piece.ScaleTo(sizes[i], 0.3f, Ease.OutBack));
        });
        Motion.Together([.. coming]).Play(ref tween);
    }

    /// <summary>It hops off with a puff.</summary>
    public void Deselect()
    {
        foreach (var piece in pieces)
            ParticlesPlayer.PlayParticlesSimple(Effects.Dust, piece.WorldPosition);
        Hide();
    }

    /// <summary>While its plate is golden, one sees on the car what belongs to it.</summary>
    public void SetOutline(bool isOn, float seconds) => outlining.FadeRenderers(seconds, new SpriteFadeSettings(outlines) { FadeType = isOn ? FadeType.FadeIn : FadeType.FadeOut });

    /// <summary>At once, as when a stage is skipped.</summary>
    public void Show()
    {
        foreach (var piece in pieces)
            piece.Active = true;
    }

    private void Hide()
    {
        tween.Stop();
        foreach (var piece in pieces)
            piece.Active = false;
    }

    private void Land(Node piece, Action? landed)
    {
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, piece.WorldPosition);
        if (landed == null)
            return;
        sfxOnAppear.Play();
        landed();
    }
}
