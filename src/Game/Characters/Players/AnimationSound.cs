namespace Wumbles.Characters;

/// <summary>The sound that goes with an animation. Its owner may stop it, but only while it still is this one.</summary>
internal sealed class AnimationSound
{
    public static AnimationSound? Play(string clip, Node at, bool isSpatial, bool loop) => null;

    public void Stop()
    {
    }
}
