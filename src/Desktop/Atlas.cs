using System.Buffers;
using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>
/// A large texture that holds many small pictures in rows. Things drawn from one atlas go to the graphics card in one
/// piece, which saves a software renderer half of its work.
/// </summary>
internal sealed unsafe class Atlas
{
    public const int Side = 1024;
    public const int MaxPicture = 512;

    /// <summary>Empty pixels around each picture, so that neighbours don't shine in at the edges.</summary>
    private const int Gap = 1;

    /// <summary>The upper left corner is white, for plain shapes.</summary>
    private const int WhiteSide = 4;

    private readonly SheetRows rows;
    private readonly List<Slot> slots = [];

    public Atlas() : this(NewRows())
    {
    }

    private Atlas(SheetRows rows)
    {
        this.rows = rows;
        Id = Textures.Make([], Side, Side);
        var active = Rlgl.GetActiveFramebuffer();
        var canvas = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(canvas, Id, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.EnableFramebuffer(canvas);
        Rlgl.DisableScissorTest();
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        Rlgl.EnableFramebuffer(active);
        Rlgl.UnloadFramebuffer(canvas);
        var white = stackalloc uint[WhiteSide * WhiteSide];
        new Span<uint>(white, WhiteSide * WhiteSide).Fill(uint.MaxValue);
        Rlgl.UpdateTexture(Id, 0, 0, WhiteSide, WhiteSide, PixelFormat.UncompressedR8G8B8A8, white);
    }

    public uint Id { get; }

    /// <summary>The middle of the white corner.</summary>
    public static Vector2 White => new(WhiteSide / 2f / Side);

    public bool IsEmpty => rows.IsEmpty;

    /// <summary>A picture's place. Packing moves it.</summary>
    public sealed class Slot(Atlas atlas, SheetRows.Place place, int width, int height)
    {
        public Atlas Atlas { get; private set; } = atlas;

        public SheetRows.Place Place { get; private set; } = place;

        /// <summary>With the gap around the picture.</summary>
        public int Width => width;

        public int Height => height;

        /// <summary>In shares of the atlas, without the gap.</summary>
        public Rect Area => new((Place.X + Gap) / (float)Side, (Place.Y + Gap) / (float)Side, (width - 2 * Gap) / (float)Side, (height - 2 * Gap) / (float)Side);

        public void Move(Atlas atlas, SheetRows.Place place) => (Atlas, Place) = (atlas, place);
    }

    /// <returns>Null if there is no room.</returns>
    public Slot? Add(int width, int height)
    {
        (width, height) = (width + 2 * Gap, height + 2 * Gap);
        if (rows.Take(width, height) is not { } place)
            return null;
        var slot = new Slot(this, place, width, height);
        slots.Add(slot);
        return slot;
    }

    public void Remove(Slot slot)
    {
        rows.Free(slot.Place);
        slots.Remove(slot);
    }

    /// <summary>
    /// Scenes that came and went have left gaps. Where fewer atlases hold the same pictures, they move there and the old
    /// ones go.
    /// </summary>
    public static void Pack(List<Atlas> atlases)
    {
        var sheets = new List<SheetRows> { NewRows() };
        var moves = new Dictionary<Slot, (int Sheet, SheetRows.Place Place)>();
        foreach (var slot in atlases.SelectMany(atlas => atlas.slots).OrderByDescending(slot => slot.Height))
        {
            var sheet = 0;
            SheetRows.Place? place;
            while ((place = sheets[sheet].Take(slot.Width, slot.Height)) == null)
            {
                if (++sheet == sheets.Count)
                    sheets.Add(NewRows());
            }
            moves[slot] = (sheet, place.Value);
        }
        if (sheets.Count >= atlases.Count)
            return;
        var packed = sheets.ConvertAll(rows => new Atlas(rows));
        foreach (var old in atlases)
        {
            old.MoveTo(packed, moves);
            Rlgl.UnloadTexture(old.Id);
        }
        atlases.Clear();
        atlases.AddRange(packed);
    }

    private void MoveTo(List<Atlas> packed, Dictionary<Slot, (int Sheet, SheetRows.Place Place)> moves)
    {
        var pixels = (uint*)Rlgl.ReadTexturePixels(Id, Side, Side, PixelFormat.UncompressedR8G8B8A8);
        foreach (var slot in slots)
        {
            var from = slot.Place;
            var (sheet, place) = moves[slot];
            slot.Move(packed[sheet], place);
            slot.Atlas.slots.Add(slot);
            var part = ArrayPool<uint>.Shared.Rent(slot.Width * slot.Height);
            for (var y = 0; y < slot.Height; y++)
                new Span<uint>(pixels + (from.Y + y) * Side + from.X, slot.Width).CopyTo(part.AsSpan(y * slot.Width));
            fixed (uint* start = part)
                Rlgl.UpdateTexture(slot.Atlas.Id, place.X, place.Y, slot.Width, slot.Height, PixelFormat.UncompressedR8G8B8A8, start);
            ArrayPool<uint>.Shared.Return(part);
        }
        Raylib.MemFree(pixels);
    }

    private static SheetRows NewRows() => new(Side, WhiteSide);

    public void Write(Slot slot, Picture picture)
    {
        var width = picture.Width + 2 * Gap;
        var height = picture.Height + 2 * Gap;
        var pixels = ArrayPool<byte>.Shared.Rent(width * height * 4);
        Array.Clear(pixels);
        for (var y = 0; y < picture.Height; y++)
            picture.Pixels.AsSpan(y * picture.Width * 4, picture.Width * 4).CopyTo(pixels.AsSpan(((y + Gap) * width + Gap) * 4));
        fixed (byte* start = pixels)
            Rlgl.UpdateTexture(Id, slot.Place.X, slot.Place.Y, width, height, PixelFormat.UncompressedR8G8B8A8, start);
        ArrayPool<byte>.Shared.Return(pixels);
    }
}
