using System.IO.Compression;
using Wumbles.Sdk;

namespace Wumbles.Game.Tests.Sdk;

public sealed class DeliveryTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("wumbles-").FullName;
    private readonly Session session;

    public DeliveryTests() => session = new(new() { DataFolder = Path.Combine(folder, "data"), ContentFolder = Path.Combine(folder, "content") });

    public void Dispose()
    {
        session.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [DLController("mylink", scheme = "applink")]
    private sealed class Shop
    {
        public string Heard = "";

        [DLRoute("shop")]
        private void Open(int item, string? note, int[]? ids) => Heard = $"{item} {note ?? "-"} {string.Join('+', ids ?? [])}";

        [DLRoute("closed")]
        private void Closed() => Heard = "closed";
    }

    [Theory]
    [InlineData("applink://mylink/shop?item=5", "5 - ")]
    [InlineData("AppLink://MyLink/shop/?note=a%20b+c&ids=1;2;3", "0 a b+c 1+2+3")]
    [InlineData("applink://mylink/shop?item=abc", "0 - ")]
    [InlineData("applink://mylink/shop?item=1&item=2", "")] // which one?
    [InlineData("applink://mylink/Shop?item=5", "")]
    [InlineData("applink://mylink/closed", "")] // not enabled
    [InlineData("no link", "")]
    public void LinksCallWhatTheyName(string url, string expected)
    {
        var shop = new Shop();
        session.Scene.Add("Links").Add(new DeepLinkingManager
        {
            deep_link_config = new([new("android", [new("AppLink", "MyLink", "/shop/"), new("AppLink", "MyLink", "closed") { enabled = false }])]),
            controllers = [shop],
        });
        session.Step();
        AppLinks.Follow(url);
        Assert.Equal(expected, shop.Heard);
    }

    [Fact]
    public void PacksLoadAndAFailureCanBeTriedAgain()
    {
        AssetBundle? loaded = null;
        AssetLoaderPopup.LoadBundle("stories", bundle => loaded = bundle);
        session.StepFor(1.2f);
        var popup = session.Find<AssetLoaderPopup>()!;
        Assert.True(popup.Node.Child("Failed")!.Active);

        var bundles = Directory.CreateDirectory(Path.Combine(folder, "content", "bundles")).FullName;
        using (var zip = ZipFile.Open(Path.Combine(bundles, "stories.zip"), ZipArchiveMode.Create))
        using (var writer = new StreamWriter(zip.CreateEntry("fox.txt").Open()))
            writer.Write("Once upon a time");
        popup.OnTryAgainPressed();
        session.StepFor(0.8f);
        Assert.Null(loaded);
        session.StepFor(0.4f);
        Assert.True(popup.IsDestroyed);
        using var reader = new StreamReader(loaded!.Open("fox.txt"));
        Assert.Equal("Once upon a time", reader.ReadToEnd());
        Assert.True(AssetDelivery.Loaded("stories"));
    }
}
