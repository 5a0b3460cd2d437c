using System.Collections.Concurrent;
using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>Keeps pictures on the graphics card: small ones together on atlases, large ones alone.</summary>
internal sealed class TextureStore
{
    private readonly ConcurrentQueue<(uint Id, Atlas.Slot? Slot)> dropped = new();
    private readonly List<Atlas> atlases = [new()];
    private readonly List<WeakReference<Picture>> remakeable = []; // a game that is over goes, though nobody says so here

    /// <summary>The running scene, counted from the start.</summary>
    public int Scene { get; set; }

    /// <summary>Where plain shapes find their white.</summary>
    public uint White => atlases[0].Id;

    /// <summary>The picture's texture, made or brought up to date if needed.</summary>
    public Texture? Of(Picture picture)
    {
        var texture = picture.Texture as Texture;
        if (texture == null || texture.Version != picture.Version && picture.Pixels != null)
            texture = Upload(picture, texture);
        if (texture != null)
            texture.Scene = Scene;
        return texture;
    }

    /// <summary>Makes a texture for a picture that nobody sees yet.</summary>
    /// <param name="isForLater">Not for this scene. It outlasts another one in between, as there is at the start.</param>
    public void TakeOver(Picture picture, bool isForLater)
    {
        if (Of(picture) is { } texture && isForLater)
            texture.Scene = Scene + 1;
    }

    /// <summary>Called from any thread.</summary>
    public void Free(uint id, Atlas.Slot? slot) => dropped.Enqueue((id, slot));

    /// <summary>Really frees what was dropped.</summary>
    public void Sweep()
    {
        while (dropped.TryDequeue(out var next))
        {
            if (next.Slot == null)
                Rlgl.UnloadTexture(next.Id);
            else
                next.Slot.Atlas.Remove(next.Slot);
        }
        for (var i = atlases.Count - 1; i > 0; i--)
        {
            if (!atlases[i].IsEmpty)
                continue;
            Rlgl.UnloadTexture(atlases[i].Id);
            atlases.RemoveAt(i);
        }
    }

    /// <summary>Lets go of drawings that this scene has no use for, so that a long play doesn't fill the memory.</summary>
    public void DropUnused()
    {
        for (var i = remakeable.Count - 1; i >= 0; i--)
        {
            if (remakeable[i].TryGetTarget(out var picture))
            {
                var texture = picture.Texture as Texture;
                if (texture?.Scene >= Scene)
                    continue;
                texture?.Dispose();
                picture.Unload();
            }
            remakeable.RemoveAt(i);
        }
    }

    /// <summary>Puts what is left onto as few atlases as can hold it.</summary>
    public void Pack(bool isTight)
    {
        Sweep();
        Atlas.Pack(atlases, isTight);
    }

    private Texture? Upload(Picture picture, Texture? old)
    {
        if (picture.Pixels == null)
            return null;
        if (old != null && (old.Width, old.Height) == (picture.Width, picture.Height))
        {
            if (old.Slot is { } place)
                Atlas.Write(place, picture);
            else
                Textures.Update(old.Id, picture.Pixels, picture.Width, picture.Height);
            old.Version = picture.Version;
            picture.DropPixels();
            return old;
        }
        old?.Dispose();
        var slot = picture.IsOpaque || Math.Max(picture.Width, picture.Height) > Atlas.MaxPicture ? null : FindPlace(picture);
        if (slot != null)
            Atlas.Write(slot, picture);
        var id = slot == null ? Textures.Make(picture.Pixels, picture.Width, picture.Height) : 0;
        var texture = new Texture(id, slot, this) { Width = picture.Width, Height = picture.Height, Version = picture.Version };
        picture.Texture = texture;
        picture.DropPixels();
        if (picture.Source != null && old == null)
            remakeable.Add(new(picture));
        return texture;
    }

    private Atlas.Slot FindPlace(Picture picture)
    {
        foreach (var atlas in atlases)
        {
            if (atlas.Add(picture.Width, picture.Height) is { } slot)
                return slot;
        }
        atlases.Add(new());
        return atlases[^1].Add(picture.Width, picture.Height)!;
    }
}
