using System.Diagnostics;

namespace Wumbles.Desktop;

/// <summary>Gives back the memory of what is no longer shown, when nobody notices that this takes a moment.</summary>
internal sealed class Housekeeper(Painter painter, PictureLoader pictures, Ornaments ornaments)
{
    /// <summary>Reading a drawing leaves a megabyte behind, and the collector would rather let that pile up.</summary>
    private const int PicturesBetweenCollections = 25;

    /// <summary>After the window got another size, and after each picture that was made anew for it: the old ones lie about.</summary>
    private static readonly TimeSpan resizeSettles = TimeSpan.FromSeconds(2);

    private int picturesMade;
    private Node? prepared;
    private long? resizedAt;
    private bool isTidy;

    public void NoteSize() => resizedAt = Stopwatch.GetTimestamp();

    public void NotePicture()
    {
        if (resizedAt != null)
            NoteSize();
        if (++picturesMade < PicturesBetweenCollections)
            return;
        picturesMade = 0;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false); // a child may be scrolling
    }

    /// <summary>For a scene that has all its pictures.</summary>
    /// <returns>False if the last one had to be cleared away: to wake in the same step would make the loading screen stop for a moment.</returns>
    public bool IsReadyFor(Node scene)
    {
        if (prepared == scene)
            return true;
        prepared = scene;
        Tidy(isOpen: false);
        return false;
    }

    /// <summary>For the scene that is open.</summary>
    /// <param name="isAtRest">Nobody plays, and nothing moves.</param>
    /// <returns>True if it was time to tidy.</returns>
    public bool Look(bool isAtRest)
    {
        isTidy &= ornaments.AreAsleep; // hints come and go meanwhile
        var hasSettled = resizedAt is { } resized && Stopwatch.GetElapsedTime(resized) > resizeSettles && pictures.IsIdle;
        if (!hasSettled && (!isAtRest || isTidy))
            return false;
        isTidy |= isAtRest;
        if (hasSettled)
            resizedAt = null;
        Tidy(isOpen: true);
        return true;
    }

    /// <param name="isOpen">The scene goes on, and nobody waits for the next one.</param>
    private void Tidy(bool isOpen)
    {
        painter.DropUnused();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers(); // they let go of more textures
        painter.Pack(isTight: isOpen);
        NativeMemory.GiveBack();
    }
}
