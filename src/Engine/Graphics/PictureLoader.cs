using System.Collections.Concurrent;

namespace Wumbles.Engine;

/// <summary>Has pictures made by worker threads and hands them over on the game's thread.</summary>
public sealed class PictureLoader
{
    private readonly ConcurrentQueue<(Picture Picture, PicturePixels Pixels, float Scale)> made = new();
    private int running;

    /// <summary>Nothing is being made or waits to be handed over.</summary>
    public bool IsIdle => Volatile.Read(ref running) == 0;

    public void Load(in PictureWish wish)
    {
        var (picture, scale) = wish;
        if (picture.Source is not { } source || picture.State is PictureState.Loading or PictureState.Failed)
            return;
        if (picture.State == PictureState.Unloaded)
            picture.MarkLoading();
        else
            picture.Scale = scale; // it stays on the screen while a sharper one is made
        Interlocked.Increment(ref running);
        ThreadPool.QueueUserWorkItem(_ => Make(picture, source, scale));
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
            made.Enqueue((picture, new([255, 190, 205, 255], 1, 1, true), float.PositiveInfinity));
        }
    }

    /// <summary>Takes over what the workers have made.</summary>
    public void Deliver()
    {
        while (made.TryDequeue(out var next))
        {
            next.Picture.SetPixels(next.Pixels.Bytes, next.Pixels.Width, next.Pixels.Height, next.Pixels.IsOpaque);
            next.Picture.Scale = next.Scale;
            Interlocked.Decrement(ref running);
        }
    }
}
