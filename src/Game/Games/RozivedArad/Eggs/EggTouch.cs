using Activities.Toolkit;

namespace Activities.RozivedArad;

/// <summary>The lamp answers a touch, so the egg itself makes no sound.</summary>
public sealed class EggTouch : TouchButton
{
    public EggTouch() => ClickSound = GenericSoundName.None;
}
