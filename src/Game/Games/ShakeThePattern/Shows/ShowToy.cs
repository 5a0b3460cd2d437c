using Activities.Toolkit;

namespace Activities.ShakeThePattern;

/// <summary>A part of a show that answers a finger: it leaps, unless it has an answer of its own.</summary>
public sealed class ShowToy : TouchButton
{
    private Tween leap;

    public Action? Answer { get; init; }

    public event Action<ShowToy>? OnTouched;

    public override void Click()
    {
        base.Click();
        (Answer ?? Leap)();
        OnTouched?.Invoke(this);
    }

    private void Leap()
    {
        leap.Complete();
        leap = Motion.Together(Node.PunchPosition(new(0, 0.6f, 0), 0.6f, 2), Node.PunchAngles(new(0, 0, 10), 0.6f, 3)).Play();
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Hop"), pitch: Session.Random.Range(0.9f, 1.3f));
    }
}
