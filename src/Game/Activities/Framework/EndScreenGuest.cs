namespace Activities;

/// <summary>Who comes to celebrate: any Wumble by its skin, or one from the game, in all that it wears by then.</summary>
public readonly record struct EndScreenGuest(WumbleSkins Skin, SkeletonRenderer? Figure = null)
{
    public static implicit operator EndScreenGuest(WumbleSkins skin) => new(skin);

    public static implicit operator EndScreenGuest(WumbleNPCAnimator wumble) => wumble.SpineController;

    public static implicit operator EndScreenGuest(WumbleWorldSpineController wumble) => new(wumble.SkinsSetter!.CurrentSkin, wumble.SkeletonAnimation);
}
