namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Mouths that lie over whatever a Wumble does meanwhile.</summary>
public static class Faces
{
    public const string Worried = "Worried";
    public const string HoldsBreath = "Tugged";

    private const int Track = (int)SpineAnimationTrack.Emotion;
    private const float MixSeconds = 0.2f;

    /// <summary>To be called in each step: reactions wipe it off.</summary>
    /// <param name="face">Without one it has its own again.</param>
    public static void Show(WumbleNPCAnimator wumble, string? face)
    {
        var tracks = wumble.SpineController.SkeletonAnimation.Skeleton.Tracks;
        var now = tracks[Track]?.Clip?.Name;
        if (face != null && now != face)
            tracks.Set(Track, face, loop: true);
        else if (face == null && now is Worried or HoldsBreath)
            tracks.SetEmpty(Track, MixSeconds);
    }
}
