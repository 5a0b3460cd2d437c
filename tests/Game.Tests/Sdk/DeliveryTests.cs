using System.IO.Compression;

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
        internal void Open(int item, string? note, int[]? ids) => Heard = $"{item} {note ?? "-"} {string.Join('+', ids ?? [])}";

        [DLRoute("closed")]
        internal void Closed() => Heard = "closed";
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

    /// <summary>A pack that comes over a slow line.</summary>
    private sealed class SlowPack : IAssetBundleData
    {
        public event Action<bool>? OnLoad;

        public AssetBundle? LoadedBundle { get; private set; }

        public float DownloadProgress => 0;

        public bool IsLoaded => LoadedBundle != null;

        public void Init(string name)
        {
        }

        public void Preload() => Session.Current.Get<List<SlowPack>>().Add(this);

        public void CheckIfAvailableLocally(Action<bool> callback) => callback(false);

        public void Dispose() => LoadedBundle = null;

        public void Arrive(AssetBundle? bundle)
        {
            LoadedBundle = bundle;
            OnLoad?.Invoke(IsLoaded);
        }
    }

    [Fact]
    public void WhoeverWaitsForAPackMayTryAgainOrUnloadIt()
    {
        var loader = new AssetBundleDataLoader<SlowPack>();
        var packs = session.Get<List<SlowPack>>();
        var heard = new List<string>();
        loader.PreloadAsset("stories", _ => loader.GetAssetBundle("stories", bundle =>
        {
            heard.Add($"first {bundle != null}");
            loader.UnloadAsset("stories");
        }));
        loader.PreloadAsset("stories", success => heard.Add($"second {success}"));
        packs[0].Arrive(null);
        Assert.True(loader.IsLoading("stories"));
        loader.GetAssetBundle("stories", bundle => heard.Add($"third {bundle != null}"));
        packs[1].Arrive(AssetBundle.Load(folder));
        Assert.Equal(["second False", "first True", "third False"], heard);
        Assert.Equal(2, packs.Count);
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
