namespace Wumbles.Desktop.Tests;

public sealed class SceneryTests : IDisposable
{
    private readonly Scenery scenery = new();
    private readonly DrawList list = new();
    private readonly Picture sky = new("sky", 1, 1);
    private readonly Picture cloud = new("cloud", 1, 1);

    public SceneryTests()
    {
        sky.SetPixels([0, 0, 255, 255], 1, 1, isOpaque: true);
        cloud.SetPixels([99, 99, 99, 99], 1, 1);
    }

    [Fact]
    public void HoldsWhatStandsStillBehindAllThatMovesUntilItChanges()
    {
        for (var i = 0; i < 100; i++)
            Show(cloudAt: i);
        Assert.Equal(1, scenery.Count);
        for (var i = 0; i < 100; i++)
            Show(cloudAt: 5);
        Assert.Equal(2, scenery.Count);
        Show(cloudAt: 6);
        Assert.Equal(0, scenery.Count);
        for (var i = 0; i < 100; i++)
            Show(cloudAt: i);
        sky.SetPixels([255, 0, 0, 255], 1, 1, isOpaque: true);
        Show(cloudAt: 1);
        Assert.Equal(0, scenery.Count);
    }

    private void Show(float cloudAt)
    {
        list.Clear(new(100));
        list.Quad(sky, new(0, 0, 1, 1), new(0, 0, 100, 100), Matrix3x2.Identity, Color.White);
        list.Quad(cloud, new(0, 0, 1, 1), new(cloudAt, 0, 10, 10), Matrix3x2.Identity, Color.White);
        scenery.Watch(list);
    }

    public void Dispose() => scenery.Dispose();
}
