using System.Runtime.InteropServices;
using Raylib_cs;
using Memory = System.Runtime.InteropServices.NativeMemory;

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

    /// <summary>Rows of pixels that make it worth while to pack.</summary>
    private const int LeastSaved = Side / 8;

    private readonly SheetRows rows;
    private readonly List<Slot> slots = [];

    public Atlas() : this(NewRows())
    {
    }

    private Atlas(SheetRows rows)
    {
        this.rows = rows;
        var clear = Memory.AllocZeroed((nuint)(Side * rows.Height), sizeof(uint));
        Id = Textures.Make(new(clear, Side * rows.Height * sizeof(uint)), Side, rows.Height);
        Memory.Free(clear);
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
        public Rect Area => new((Place.X + Gap) / (float)Side, (Place.Y + Gap) / (float)Atlas.rows.Height, (width - 2 * Gap) / (float)Side, (height - 2 * Gap) / (float)Atlas.rows.Height);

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
    /// <param name="isTight">The last one becomes only as high as it must be. Not while scenes change, as that copies everything.</param>
    public static void Pack(List<Atlas> atlases, bool isTight)
    {
        var sheets = new List<SheetRows> { NewRows() };
        var moves = new Dictionary<Slot, (int Sheet, SheetRows.Place Place)>();
        foreach (var slot in atlases.SelectMany(atlas => atlas.slots).OrderByDescending(slot => slot.Height))
        {
            var sheet = 0;
            SheetRows.Place? place;
            while ((place = sheets[sheet].Take(slot.Width, slot.Height, spare: 1)) == null) // nothing higher follows
            {
                if (++sheet == sheets.Count)
                    sheets.Add(NewRows());
            }
            moves[slot] = (sheet, place.Value);
        }
        if (isTight)
            sheets[^1].Shorten();
        if (atlases.Sum(atlas => atlas.rows.Height) - sheets.Sum(sheet => sheet.Height) < LeastSaved)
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
        var pixels = (uint*)Rlgl.ReadTexturePixels(Id, Side, rows.Height, PixelFormat.UncompressedR8G8B8A8);
        foreach (var slot in slots)
        {
            var from = slot.Place;
            var (sheet, place) = moves[slot];
            slot.Move(packed[sheet], place);
            slot.Atlas.slots.Add(slot);
            using var part = new Piece(slot);
            for (var y = 0; y < slot.Height; y++)
                new Span<uint>(pixels + (from.Y + y) * Side + from.X, slot.Width).CopyTo(part.Row(y));
            part.Send();
        }
        Raylib.MemFree(pixels);
    }

    private static SheetRows NewRows() => new(Side, WhiteSide);

    public static void Write(Slot slot, Picture picture)
    {
        using var piece = new Piece(slot);
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.Pixels);
        for (var y = 0; y < picture.Height; y++)
            pixels.Slice(y * picture.Width, picture.Width).CopyTo(piece.Row(y + Gap)[Gap..]);
        piece.Send();
    }

    /// <summary>A clear sheet as large as a place. Its memory goes at once: a pool of arrays would keep some megabytes.</summary>
    private readonly struct Piece(Slot slot) : IDisposable
    {
        private readonly uint* pixels = (uint*)Memory.AllocZeroed((nuint)(slot.Width * slot.Height), sizeof(uint));

        public Span<uint> Row(int y) => new(pixels + y * slot.Width, slot.Width);

        public void Send() =>
            Rlgl.UpdateTexture(slot.Atlas.Id, slot.Place.X, slot.Place.Y, slot.Width, slot.Height, PixelFormat.UncompressedR8G8B8A8, pixels);

        public void Dispose() => Memory.Free(pixels);
    }
}
