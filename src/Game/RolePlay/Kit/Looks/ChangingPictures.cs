namespace Zudadezadar.Gameplay.Shared;

/// <summary>Pictures that change while a tool is held, each one ahead of the one before.</summary>
/// <param name="duration">Seconds of each.</param>
public sealed class ChangingPictures(IReadOnlyList<SpriteRenderer> renderers, IReadOnlyList<Sprite> sprites, float duration)
{
    private float timer;
    private int current;

    /// <summary>In each step.</summary>
    public void Step()
    {
        timer += Time.Delta;
        if (timer < duration || sprites.Count == 0)
            return;
        timer = 0;
        current++;
        for (var i = 0; i < renderers.Count; i++)
            renderers[i].Sprite = sprites[(current + i) % sprites.Count];
    }
}
