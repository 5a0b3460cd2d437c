/*
 * Fades groups of renderers to the alpha that their settings name, all within the same
 * FadeDuration. FadeRenderers walks the settings and gives each renderer its own tween holder on
 * first use. Stop, Pause and Resume go through these holders, not through the settings.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Pictures or figures that fade alike.</summary>
public sealed record SpriteFadeSettings(params IReadOnlyList<Renderer> SpriteRenderers)
{
    public FadeType FadeType { get; init; }

    /// <summary>For <see cref="FadeType.Custom"/>.</summary>
    public float TargetAlpha { get; init; } = 1;

    /// <summary>Left out, it goes evenly.</summary>
    public Easing FadeCurve { get; init; }

    public float Alpha => FadeType switch
    {
        FadeType.FadeIn => 1,
        FadeType.FadeOut => 0,
        _ => TargetAlpha,
    };
}

/// <summary>Fades pictures together. A picture's next fade takes the place of one that still goes on.</summary>
public sealed class SpriteFadeFunctionality(params IReadOnlyList<SpriteFadeSettings> settings)
{
    private readonly Dictionary<Renderer, TweenHolder> tweenHolders = [];

    public float FadeDuration { get; set; } = 0.3f;

    public IReadOnlyList<SpriteFadeSettings> Settings { get; private set; } = settings;

    /// <summary>Once for each picture that has faded.</summary>
    public event Action? OnFadeCompleted;

    public void FadeRenderers(float fadeDuration, params IReadOnlyList<SpriteFadeSettings> settings)
    {
        // Duration and settings both stay, so a later FadeRenderers without arguments repeats this
        // fade.
        FadeDuration = fadeDuration;
        SetSettings(settings);
        FadeRenderers();
    }

    public void FadeRenderers()
    {
        foreach (var setting in Settings)
        {
            foreach (var renderer in setting.SpriteRenderers)
                Fade(renderer, setting);
        }
    }

    public void Stop()
    {
        foreach (var holder in tweenHolders.Values)
            holder.StopTween();
    }

    public void Pause()
    {
        foreach (var holder in tweenHolders.Values)
            holder.PauseTween();
    }

    public void Resume()
    {
        foreach (var holder in tweenHolders.Values)
            holder.ResumeTween();
    }

    /// <summary>
    /// Changes the list alone. A picture that drops out keeps its holder, so its running fade goes
    /// on and Stop still reaches it.
    /// </summary>
    public void SetSettings(params IReadOnlyList<SpriteFadeSettings> settings) => Settings = settings;

    public void AddSettings(params IReadOnlyList<SpriteFadeSettings> settings) => Settings = [.. Settings, .. settings];

    private void Fade(Renderer renderer, SpriteFadeSettings setting)
    {
        if (!tweenHolders.TryGetValue(renderer, out var holder))
            tweenHolders[renderer] = holder = new();
        // Needed for a duration of zero as well: there no new tween takes the place of the old,
        // which would go on and overwrite the alpha set below.
        holder.StopTween();
        // At once, and without OnFadeCompleted. Otherwise the tween gets the handlers present now;
        // one added during the fade isn't called for it.
        if (FadeDuration <= 0)
            renderer.Alpha = setting.Alpha;
        else
            holder.SetTweenToHold(renderer.FadeTo(setting.Alpha, FadeDuration, setting.FadeCurve).Play(OnFadeCompleted));
    }
}
