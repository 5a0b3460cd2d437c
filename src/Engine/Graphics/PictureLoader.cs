using System.Collections.Concurrent;
using System.Diagnostics;

namespace Wumbles.Engine;

/// <summary>Has pictures made by worker threads and hands them over on the game's thread.</summary>
public sealed class PictureLoader
{
    private const int FarTooLarge = 3; // times the size that is needed

    private readonly ConcurrentQueue<(Picture Picture, PicturePixels Pixels, float Scale)> made = new();
    private Node? prepared;
    private bool isFirst = true;
    private int preparedVersion;
    private int running;

    /// <summary>This picture has its pixels and is to be seen soon: a window may take it over.</summary>
    public event Action<Picture>? Needed;

    /// <summary>Nothing is being made or waits to be handed over.</summary>
    public bool IsIdle => Volatile.Read(ref running) == 0;

    public void Load(in PictureWish wish)
    {
        var (picture, scale) = wish;
        if (picture.Source is not { } source || picture.State == PictureState.Loading)
            return;
        if (picture.State == PictureState.Unloaded)
            picture.MarkLoading();
        else if (picture.Scale >= scale)
            return;
        picture.Scale = scale; // one that is ready stays on the screen while a sharper one is made
        Interlocked.Increment(ref running);
        ThreadPool.QueueUserWorkItem(_ => Make(picture, source, scale));
    }

    /// <summary>Takes over what the workers have made.</summary>
    public void Deliver()
    {
        while (made.TryDequeue(out var next))
        {
            Interlocked.Decrement(ref running);
            var (picture, pixels, scale) = next;
            if (picture.State == PictureState.Ready && scale < picture.Scale)
                continue; // a sharper one was asked for since, and may be here already
            picture.SetPixels(pixels);
            Needed?.Invoke(picture);
        }
    }

    /// <returns>True if everything was made in time; it is handed over by then.</returns>
    public bool Wait(TimeSpan longest)
    {
        var start = Stopwatch.GetTimestamp();
        while (!IsIdle && Stopwatch.GetElapsedTime(start) < longest)
        {
            Thread.Sleep(0);
            Deliver();
        }
        return IsIdle;
    }

    /// <summary>
    /// Starts all pictures that a scene and what stays across scenes use, and says when they are there. Looks again when
    /// the scene has grown since.
    /// </summary>
    public bool Prepare(Node scene)
    {
        if (prepared != scene || preparedVersion != scene.Session.TreeVersion)
        {
            isFirst &= prepared == null || prepared == scene;
            (prepared, preparedVersion) = (scene, scene.Session.TreeVersion);
            var needs = new PictureNeeds(scene.Session.Screen.PictureScale);
            needs.AddTree(scene);
            if (!isFirst) // the very first picture doesn't wait for what is only seen between scenes
                needs.AddTree(scene.Session.Kept);
            foreach (var wish in needs.Wishes)
            {
                if (wish.Picture.Scale / wish.Scale is > FarTooLarge and < float.PositiveInfinity)
                    wish.Picture.Scale = 0; // the last scene had it huge; that would stay as long as others use it
                Load(wish);
                if (wish.Picture.State == PictureState.Ready)
                    Needed?.Invoke(wish.Picture);
            }
        }
        Deliver();
        return IsIdle;
    }

    /// <summary>Draws, and waits until every picture in it is there. For picture files and tests; a window never waits.</summary>
    public void DrawComplete(Session session, DrawList list)
    {
        list.PixelScale = session.Screen.PixelScale;
        session.Draw(list); // letters are made sharp once they are seen to stand still
        session.Draw(list);
        while (list.Wishes.Count > 0 || !IsIdle)
        {
            foreach (var wish in list.Wishes)
                Load(wish);
            while (!IsIdle)
            {
                Deliver();
                Thread.Sleep(1);
            }
            session.Draw(list);
        }
    }

    private void Make(Picture picture, IPictureSource source, float scale)
    {
        try
        {
            made.Enqueue((picture, source.Make(scale), scale));
        }
        catch (Exception exception)
        {
            Log.Error($"The picture '{picture.Name}' can't be shown: {exception.Message}");
            picture.Scale = float.PositiveInfinity; // never try again
            made.Enqueue((picture, new([255, 190, 205, 255], 1, 1, true), scale));
        }
    }
}
