namespace Activities.SortingWorld;

/// <summary>A place to tidy up, and who watches.</summary>
/// <param name="Line">What twins stand on: a cloud, a board, a strip of light.</param>
/// <param name="Driver">Of the train, if there is one.</param>
/// <param name="PartDifficultySettings">One part after the other, the same for every child.</param>
public sealed record SortingThemeData(
    SortingThemeName ThemeName, DrawingName Background, DrawingName Line, string Music,
    WumbleSkins Watcher, WumbleAttachmentsGroupName Costume, WumbleSkins Driver, params IReadOnlyList<SortingWorldPartDifficultyData> PartDifficultySettings)
{
    /// <summary>Wumbles in helmets push the boxes in; elsewhere a train brings them.</summary>
    public bool IsSpace => ThemeName == SortingThemeName.Space;

    public SoundClip? AmbienceClip => SoundClip.Find($"sounds/SortingWorld/{ThemeName}Ambience");

    /// <summary>A soft rhythm over the tune.</summary>
    public SoundClip? AdditionalSoundtrackClip => SoundClip.Find($"music/{Music}Beat");

    /// <summary>Where toys hover. In the room it is the wall between shelf and window.</summary>
    public Rect ItemsArea => ThemeName == SortingThemeName.Room ? new(-4.8f, -0.8f, 9.7f, 4) : new(-6.2f, -0.8f, 14.4f, 4);

    public SortItemsDataset ItemsDataset { get; } = new(ThemeName);

    public void Dress(WumbleWorldSpineController wumble)
    {
        if (IsSpace)
            wumble.SkeletonAnimation.PutOn("helmet", Art.Games.Shared.HelmetEars, new(-44, -40, 600, 520)); // with room for ears
        if (Costume == WumbleAttachmentsGroupName.None)
            return;
        wumble.SkeletonAnimation.TakeOff("tuft").TakeOff("top"); // nothing looks out below a hat
        wumble.SetAttachments(Costume);
    }
}
