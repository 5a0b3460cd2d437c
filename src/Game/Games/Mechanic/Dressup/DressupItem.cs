namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>A part of the car, of one piece or two. It falls onto the car.</summary>
public class DressupItem
{
    protected const float ComeSeconds = 0.18f;

    private const float DropHeight = 1.2f;

    private readonly Vector3[] places;
    private readonly Vector3[] sizes;
    private readonly AudioPlayerFunctionality sfxOnAppear;
    private Tween tween;

    /// <param name="line">What is said of it.</param>
    public DressupItem(string line, AudioPlayerFunctionality sfxOnAppear, params IReadOnlyList<Node> pieces)
    {
        (Line, this.sfxOnAppear, Pieces) = (line, sfxOnAppear, pieces);
        places = [.. pieces.Select(static piece => piece.Position)];
        sizes = [.. pieces.Select(static piece => piece.Scale)];
        Hide();
    }

    public string Line { get; }

    public IReadOnlyList<Node> Pieces { get; }

    /// <param name="landed">The car feels its weight.</param>
    public void Select(Action landed)
    {
        Show();
        if (Pieces.Count == 0) // only a figure wears it
            Weigh(landed);
        Motion.Together([.. Pieces.Select((piece, i) => Come(piece, places[i], sizes[i], Motion.Call(() => Land(piece, i == 0 ? landed : null))))]).Play(ref tween);
    }

    public virtual void Deselect() => Hide();

    /// <summary>At once, as when a stage is skipped.</summary>
    public virtual void Show()
    {
        foreach (var piece in Pieces)
            piece.Active = true;
    }

    protected virtual Motion Come(Node piece, Vector3 place, Vector3 size, Motion land)
    {
        (piece.Position, piece.Scale) = (place + new Vector3(0, DropHeight, 0), size);
        return Motion.Sequence(
            piece.MoveTo(place, ComeSeconds, Ease.InQuad),
            land,
            piece.ScaleTo(size * new Vector3(1.12f, 0.8f, 1), 0.07f, Ease.OutSine),
            piece.ScaleTo(size, 0.3f, Ease.OutBack));
    }

    private void Hide()
    {
        tween.Stop();
        for (var i = 0; i < Pieces.Count; i++)
            (Pieces[i].Active, Pieces[i].Position, Pieces[i].Scale) = (false, places[i], sizes[i]); // it may have been on its way
    }

    private void Land(Node piece, Action? landed)
    {
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, piece.WorldPosition);
        if (landed != null)
            Weigh(landed);
    }

    private void Weigh(Action landed)
    {
        sfxOnAppear.Play();
        landed();
    }
}
