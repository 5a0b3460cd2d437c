namespace Wumbles.Engine;

/// <summary>What happens when a repeated movement has reached its end.</summary>
public enum Cycle
{
    /// <summary>Jump back to the start.</summary>
    Restart,

    /// <summary>Go the same way back.</summary>
    Yoyo,

    /// <summary>Go on from where it ended.</summary>
    Incremental,
}

/// <summary>
/// A movement that can be played: of one value, or several one after the other or together. It does nothing until
/// <see cref="Play(Action?, bool)"/>; the start values are taken at the moment when its turn comes.
/// </summary>
public abstract class Motion
{
    /// <summary>The tween ends quietly when this object or component is destroyed.</summary>
    public object? Owner { get; init; }

    /// <summary>What it moves is gone: it ends without calling back.</summary>
    internal virtual bool IsOrphaned => Existence.IsGone(Owner);

    /// <summary>The top of the tree that its owner belongs to.</summary>
    internal virtual Node? Home => (Owner as Node ?? (Owner as Component)?.Node)?.Root;

    /// <summary>Seconds of one pass.</summary>
    public abstract float Length { get; }

    /// <summary>Takes the start values.</summary>
    protected internal abstract void Begin();

    /// <summary>Shows the state at a time from 0 to <see cref="Length"/>. Times may run backwards.</summary>
    /// <param name="pass">How many passes came before, for those that go on from where they ended.</param>
    protected internal abstract void Seek(float time, int pass);

    public Tween Play(Action? onDone = null, bool unscaled = false) => Play(0, 1, Cycle.Restart, onDone, unscaled);

    /// <param name="cycles">Passes; -1 is endless.</param>
    public Tween Play(float delay, int cycles = 1, Cycle cycle = Cycle.Restart, Action? onDone = null, bool unscaled = false) =>
        Session.Current.StartTween(this, delay, cycles, cycle, onDone, unscaled ? TweenClock.Real : TweenClock.Game);

    /// <summary>Takes the place of the movement that this handle holds.</summary>
    public void Play(ref Tween tween, Action? onDone = null)
    {
        tween.Stop();
        tween = Play(onDone);
    }

    /// <summary>Again and again until stopped.</summary>
    public Tween Loop(Cycle cycle = Cycle.Restart, float delay = 0, bool unscaled = false) => Play(delay, -1, cycle, null, unscaled);

    /// <summary>Again and again as an ornament: only while there is time for it, and somebody there to see it.</summary>
    public Tween Adorn(Cycle cycle = Cycle.Restart, float delay = 0) => Session.Current.StartTween(this, delay, -1, cycle, null, TweenClock.Ornaments);

    public static Motion Sequence(params Motion[] parts) => new MotionList(parts, true);

    public static Motion Together(params Motion[] parts) => new MotionList(parts, false);

    public static Motion Pause(float seconds) => new MotionOf(seconds, Ease.Linear, null, static _ => { });

    public static Motion Call(Action action) => new MotionCall(action);

    /// <summary>Any movement: <paramref name="apply"/> gets the eased progress, which may leave 0 to 1.</summary>
    public static Motion Of(float seconds, Easing ease, Action<float> apply, object? owner = null, Action? begin = null) =>
        new MotionOf(seconds, ease, begin, apply) { Owner = owner };

    public static Motion Value(float from, float to, float seconds, Easing ease, Action<float> set, object? owner = null) =>
        Of(seconds, ease, t => set(Maths.Lerp(from, to, t)), owner);
}

internal sealed class MotionOf(float seconds, Easing ease, Action? begin, Action<float> apply) : Motion
{
    public override float Length => seconds;

    protected internal override void Begin() => begin?.Invoke();

    protected internal override void Seek(float time, int pass) =>
        apply(pass + ease.At(seconds <= 0 ? 1 : Math.Clamp(time / seconds, 0, 1)));
}

internal sealed class MotionCall(Action action) : Motion
{
    public override float Length => 0;

    protected internal override void Begin()
    {
    }

    protected internal override void Seek(float time, int pass) => action();
}
