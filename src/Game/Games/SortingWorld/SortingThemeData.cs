namespace Activities.SortingWorld;

/// <summary>A place to tidy up, and who watches.</summary>
/// <param name="Driver">Of the train, if there is one.</param>
/// <param name="AdditionalSoundtrackClip">A soft rhythm over the tune.</param>
/// <param name="Order">What is sorted by first, second and last.</param>
public sealed record SortingThemeData(ActivityName Activity, string Key, DrawingName Background, WumbleSkins Watcher, WumbleAttachmentsGroupName Costume, WumbleSkins Driver, SoundClip? AmbienceClip, SoundClip? AdditionalSoundtrackClip, SortType[] Order)
{
    /// <summary>Wumbles in helmets push the boxes in; elsewhere a train brings them.</summary>
    public bool IsSpace => Activity == ActivityName.SortingWorld_Space;

    public bool IsRoom => Activity == ActivityName.SortingWorld_Room;

    /// <summary>What twins stand on: a cloud, a board, a strip of light.</summary>
    public DrawingName Line => IsSpace ? Art.Games.SortingWorld.PairLineSpace : IsRoom ? Art.Games.SortingWorld.PairLineRoom : Art.Games.SortingWorld.PairLinePark;

    public static SortingThemeData Of(ActivityName activity) => activity switch
    {
        ActivityName.SortingWorld_Room => new(activity, "room", Art.Games.SortingWorld.BgRoom, WumbleSkins.CloverFluff, WumbleAttachmentsGroupName.None, WumbleSkins.SunnyBear,
            SoundClip.Find("sounds/SortingWorld/RoomAmbience"), SoundClip.Find("music/SeesawBeat"), [SortType.Shape, SortType.Color, SortType.Size]),
        ActivityName.SortingWorld_Space => new(activity, "space", Art.Games.SortingWorld.BgSpace, WumbleSkins.BubbleFluff, WumbleAttachmentsGroupName.None, default,
            SoundClip.Find("sounds/SortingWorld/SpaceAmbience"), SoundClip.Find("music/StarsBeat"), [SortType.Size, SortType.Color, SortType.Shape]),
        _ => new(activity, "park", Art.Games.SortingWorld.BgPark, WumbleSkins.SunnyBear, WumbleAttachmentsGroupName.TrainDriver, WumbleSkins.OrangeFluff,
            SoundClip.Find("sounds/SortingWorld/ParkAmbience"), SoundClip.Find("music/BeachBeat"), [SortType.Color, SortType.Shape, SortType.Size]),
    };

    public void Dress(WumbleWorldSpineController wumble)
    {
        if (IsSpace)
            wumble.SkeletonAnimation.PutOn("helmet", Art.Games.Shared.HelmetEars, new(-44, -40, 600, 520)); // with room for ears
        if (Costume == WumbleAttachmentsGroupName.None)
            return;
        wumble.SkeletonAnimation.TakeOff("tuft").TakeOff("top"); // nothing looks out below a hat
        wumble.SetAttachments(Costume);
    }

    public DrawingName Toy(SortAttributes item) => new($"games/SortingWorld/item-{Key}-{item.Shape}-{item.Color}".ToLowerInvariant().Replace("sortingworld", "SortingWorld", StringComparison.Ordinal));
}
