namespace Activities;

/// <summary>Who comes to celebrate: any Wumble by its skin, or one from the game, in all that it wears by then.</summary>
/// <param name="Size">Smaller than 1 for who leaps in a tall hat.</param>
public readonly record struct EndScreenGuest(WumbleSkins Skin, SkeletonRenderer? Figure = null, float Size = 1)
{
    public static implicit operator EndScreenGuest(WumbleSkins skin) => new(skin);

    public static implicit operator EndScreenGuest(WumbleNPCAnimator wumble) => wumble.SpineController;

    public static implicit operator EndScreenGuest(WumbleWorldSpineController wumble) => new(wumble.SkinsSetter!.CurrentSkin, wumble.SkeletonAnimation);
}
