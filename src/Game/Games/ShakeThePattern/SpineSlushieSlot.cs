namespace Activities.ShakeThePattern;

/// <summary>A layer of a cup, empty or full.</summary>
public sealed class SpineSlushieSlot
{
    private Tween tween;

    public required SlushieLocationType SlushieLocationType { get; init; }

    public required SpriteRenderer Picture { get; init; }

    /// <summary>A wave of light between this layer and the next one. Above the top there is none.</summary>
    public Node? Seam { get; init; }

    /// <summary>Where lands what is poured into it.</summary>
    public required Node LocationForDispenser { get; init; }

    public SlushieSpriteParticlePair? CurrentSlushieSprite { get; private set; }

    private Node Node => Picture.Node;

    public void SetSlushieSprite(SlushieSpriteParticlePair? slushie)
    {
        tween.Stop();
        CurrentSlushieSprite = slushie;
        Node.Active = slushie != null;
        Node.Scale = Vector3.One;
        if (slushie != null)
            Picture.Sprite = slushie.SlushieSprite(SlushieLocationType);
    }

    /// <summary>One movement at a time: what it was doing is finished at once.</summary>
    public void Play(Motion motion)
    {
        tween.Complete();
        motion.Play(ref tween);
    }

    /// <summary>It is drunk.</summary>
    public void Sink(float delay, float seconds)
    {
        var rest = 0.05f + 0.3f * (SlushieLocationType - SlushieLocationType.Bottom);
        Play(Motion.Sequence(
            Motion.Pause(delay),
            Node.ScaleTo(new Vector3(0.96f, rest, 1), seconds, Ease.InOutSine),
            Motion.Call(() => Node.Active = false)));
    }
}
