namespace Wumbles.Desktop;

/// <summary>A picture's copy on the graphics card: a texture of its own, or a place on a shared atlas.</summary>
internal sealed class Texture(uint id, Atlas.Slot? slot, TextureStore store) : IDisposable
{
    public uint Id => slot?.Atlas.Id ?? id;

    /// <summary>Its place on the atlas.</summary>
    public Atlas.Slot? Slot => slot;

    /// <summary>Which part of the texture shows the picture, in shares of it.</summary>
    public Rect Area => slot?.Area ?? new(0, 0, 1, 1);

    public required int Width { get; init; }

    public required int Height { get; init; }

    /// <summary>The picture's version that this shows.</summary>
    public int Version { get; set; }

    /// <summary>The last scene that had a use for it, counted from the start.</summary>
    public int Scene { get; set; }

    /// <summary>Its memory is not the collector's, which may not run for minutes: so let go as soon as it is known.</summary>
    public void Dispose()
    {
        store.Free(id, slot);
        GC.SuppressFinalize(this);
    }

    /// <summary>Pictures are simply dropped by the game; what they held here is freed by the store, on the right thread.</summary>
    ~Texture() => store.Free(id, slot);
}
