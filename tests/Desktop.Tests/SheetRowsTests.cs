namespace Wumbles.Desktop.Tests;

public class SheetRowsTests
{
    [Fact]
    public void PlacesNeverOverlapAndAllComeBack()
    {
        const int Side = 256;
        var rows = new SheetRows(Side, 4);
        var random = new Random(7);
        List<(SheetRows.Place Place, int Height)> taken = [];
        for (var i = 0; i < 2000; i++)
        {
            var height = random.Next(1, 90);
            if (random.Next(3) > 0 && rows.Take(random.Next(1, 90), height) is { } place)
            {
                Assert.True(place.X + place.Width <= Side && place.Y >= 4 && place.Y + height <= Side);
                Assert.DoesNotContain(taken, other =>
                    place.X < other.Place.X + other.Place.Width && other.Place.X < place.X + place.Width
                    && place.Y < other.Place.Y + other.Height && other.Place.Y < place.Y + height);
                taken.Add((place, height));
            }
            else if (taken.Count > 0)
            {
                var old = random.Next(taken.Count);
                rows.Free(taken[old].Place);
                taken.RemoveAt(old);
            }
        }
        foreach (var (place, _) in taken)
            rows.Free(place);
        Assert.True(rows.IsEmpty);
        Assert.NotNull(rows.Take(Side, 240));
    }

    [Fact]
    public void AShortenedSheetKeepsWhatItHolds()
    {
        var rows = new SheetRows(256, 4);
        var place = rows.Take(100, 50)!.Value;
        rows.Shorten();
        Assert.Equal(68, rows.Height); // in steps of 16
        Assert.Null(rows.Take(200, 50));
        Assert.NotNull(rows.Take(156, 50));
        rows.Free(place);
        Assert.False(rows.IsEmpty);
    }
}
