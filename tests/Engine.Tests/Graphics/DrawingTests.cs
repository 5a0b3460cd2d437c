/*
 * Checks the way from SVG files to sprites, parts and pixels. Each test gets its own temporary
 * content folder with a plain, a packed and a broken drawing, and a Session that reads from it.
 * Drawings hands out sprites whose size is known at once, while PictureLoader makes their pixels
 * later, so tests that need pixels load them first or step until they are there. The expected
 * places follow from the numbers in the two SVG texts, at 100 pixels to a unit and with y pointing
 * up.
 */
using System.IO.Compression;
using System.Text;

namespace Wumbles.Engine.Tests.Graphics;

public sealed class DrawingTests : IDisposable
{
    /// <summary>
    /// The outer group moves everything by 100, so the eye's middle is at 120, 30. The mouth's path
    /// is 900 wide, but its clip leaves 140 to 160 across and 40 to 60 down.
    /// </summary>
    private const string Face = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 100" width="200" height="100">
        <rect x="0" y="0" width="200" height="100" fill="#0000FF"/>
        <g transform="translate(100 0)">
        <g id="eye" opacity="0"><circle cx="20" cy="30" r="10" fill="#FF0000"/></g>
        <clipPath id="edge"><rect x="40" y="40" width="20" height="20"/></clipPath>
        <g id="mouth"><g clip-path="url(#edge)"><path d="M0 0H900V900H0Z" fill="#00FF00"/></g></g>
        </g></svg>
        """;

    /// <summary>
    /// The skew takes y away from x, so the wing's upper edge runs from 60 to 80 and its lower one
    /// from 20 to 40. Its box is thus 20 to 80 by 50 to 90, with the middle at 50, 70.
    /// </summary>
    private const string Door = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="100" height="100">
        <clipPath id="edge"><rect width="100" height="100"/></clipPath>
        <g id="frame"><rect x="20" y="10" width="60" height="80" fill="#0000FF"/></g>
        <g id="wing" data-pivot="20,90"><path transform="skewX(-45)" d="M110 50h20v40h-20z" fill="#FF0000"/></g>
        </svg>
        """;

    private readonly string folder = Directory.CreateTempSubdirectory("drawings").FullName;
    private readonly Session session;
    private readonly Drawings drawings;

    public DrawingTests()
    {
        Directory.CreateDirectory(Path.Combine(folder, "art"));
        File.WriteAllText(Path.Combine(folder, "art", "face.svg"), Face);
        // Has to be closed before a drawing is read, because GZipStream writes its end only when
        // it is disposed.
        using (var packed = new GZipStream(File.Create(Path.Combine(folder, "art", "door.svgz")), CompressionLevel.Optimal)) // as copies of the game have them
            packed.Write(Encoding.UTF8.GetBytes(Door));
        File.WriteAllText(Path.Combine(folder, "art", "broken.svg"), "<svg viewBox=\"0 0 50 50\"><path");
        session = new Session(new() { ContentFolder = folder });
        drawings = session.Get<Drawings>();
    }

    public void Dispose()
    {
        // The session goes first, as it works with files in the folder.
        session.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void KnowsItsSizeBeforeItsPixels()
    {
        Sprite face = new DrawingName("face");
        Assert.Equal(new Vector2(200, 100), face.Size);
        Assert.Equal(PictureState.Unloaded, face.Picture.State);
        // The conversion from a name and the call by name give the very same sprite, so both share
        // one picture.
        Assert.Same(face, drawings.Sprite("face"));
    }

    [Theory]
    [InlineData("eye", 120, 30, 20, "#FF0000FF")] // hidden at rest, but shown alone
    [InlineData("mouth", 150, 50, 20, "#00FF00FF")] // as large as its clip lets it be
    public void AGroupCoversItsOwnPlace(string group, float x, float y, float size, string color)
    {
        var sprite = drawings.Sprite("face", group);
        // The offset leads from the page's middle at 100, 50 to the group's middle, with y turned
        // upwards: 120, 30 gives 20, 20.
        Assert.Equal(new Vector2(x - 100, 50 - y), sprite.Offset);
        Assert.InRange(sprite.Size.X, size, size + 2);
        var pixels = Drawings.ReadPixels(sprite, 1);
        // Takes the four bytes of the middle pixel, in the order red, green, blue, alpha. In a
        // picture of 20x20 they start at (10 * 20 + 10) * 4 = 840.
        Assert.Equal(color, "#" + Convert.ToHexString(pixels.Bytes, (pixels.Height / 2 * pixels.Width + pixels.Width / 2) * 4, 4));
    }

    [Fact]
    public void PartsTurnAboutTheirJoints()
    {
        var door = session.Scene.Add("Door").AddParts(new DrawingName("door"));
        Assert.Equal(["frame", "wing"], door.Children.Select(part => part.Name));
        var wing = door.Part("wing");
        // The joint at 20, 90 lies 30 left of and 40 below the page's middle, and the node is
        // placed there, not at the middle of its picture.
        Assert.Equal(new Vector2(-0.3f, -0.4f), wing.Position.XY());
        Assert.Equal(Vector2.Zero, Middle() - new Vector2(0, -0.2f), Near);
        wing.Angle = 180;
        // The middle lies 0.3 right of the joint and 0.2 above it. Half a turn puts it as far on
        // the other side: -0.3 - 0.3 = -0.6 and -0.4 - 0.2 = -0.6.
        Assert.Equal(Vector2.Zero, Middle() - new Vector2(-0.6f, -0.6f), Near);

        Vector2 Middle() => wing.Get<SpriteRenderer>()!.WorldBounds.Center;
        static bool Near(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.02f;
    }

    [Fact]
    public void ACopyShowsWhatAnotherObjectIsNow()
    {
        var loader = session.Get<PictureLoader>();
        session.Scene.Add("Camera").Add(new Camera());
        var cake = session.Scene.Add("Cake", new(-4, 0, 0));
        // The cherry is added first but has the higher order, so its vertices come after the
        // plate's.
        cake.Add("Cherry", new(0, 1, 0)).Add(new SpriteRenderer { Sprite = drawings.Sprite("face"), Order = 1 });
        cake.Add("Plate", new(0, -1, 0)).Add(new SpriteRenderer { Sprite = drawings.Sprite("face") });
        session.Scene.Add("Dream", new(4, 0, 0)).Add(new TreeCopy { Of = cake });
        session.Step();
        var list = new DrawList();
        loader.DrawComplete(session, list);
        AssertBothAreTheSame();
        cake.Part("Cherry").Y = 2;
        // No step lies between the move and this drawing, so the copy has to follow the cherry
        // while it is drawn.
        session.Draw(list);
        AssertBothAreTheSame();

        void AssertBothAreTheSame()
        {
            var places = list.Vertices; // plate, its copy, the cherry's copy, cherry
            Assert.Equal(16, places.Length);
            // The cake is at -4 and its copy at 4, which makes 8 units or 800 pixels.
            Assert.Equal(new Vector2(800, 0), places[4].Position - places[0].Position);
            Assert.Equal(new Vector2(800, 0), places[8].Position - places[12].Position);
        }
    }

    [Theory]
    [InlineData("missing")]
    [InlineData("broken")]
    public void ABadDrawingIsToldOnceAndReplaced(string name)
    {
        var list = new DrawList();
        session.Scene.Add("Camera").Add(new Camera());
        session.Scene.Add("Thing").Add(new SpriteRenderer { Sprite = drawings.Sprite(name) });
        session.Scene.Add("Other").Add(new SpriteRenderer { Sprite = drawings.Sprite(name) });
        session.Step();
        session.Get<PictureLoader>().DrawComplete(session, list);
        // Two quads of six indices: both objects still show something, though the log has one
        // entry for the two.
        Assert.Equal(12, list.Indices.Length);
        var entry = Assert.Single(session.LogBook.Latest);
        Assert.Contains(name, entry.Message);
    }

    [Fact]
    public void ASceneWakesWhenItsPicturesAreThere()
    {
        var loader = session.Get<PictureLoader>();
        // Holds a scene back from waking until the loader has its pictures ready.
        session.IsReadyToWake = loader.Prepare;
        var (face, curtain) = (drawings.Sprite("face"), drawings.Sprite("face", "mouth"));
        session.Kept.Add("Curtain").Add(new SpriteRenderer { Sprite = curtain });
        Open("Face", scene => scene.Add("Face").Add(new SpriteRenderer { Sprite = face }));
        Assert.Equal(PictureState.Ready, face.Picture.State);
        // The new scene is empty, so the picture it waits for belongs to the curtain, which is
        // kept outside the scenes.
        Open("Next", static _ => { });
        Assert.Equal(PictureState.Ready, curtain.Picture.State);

        void Open(string name, Action<Node> build)
        {
            session.Open(name, build);
            session.Step();
            Assert.True(SpinWait.SpinUntil(() =>
            {
                session.Step();
                return session.Scene.IsAwake;
            }, TimeSpan.FromMinutes(1)));
        }
    }

    /// <summary>
    /// The loads at scales 2 and 4 overlap, and the gate makes the one that was asked for first
    /// finish last. Its 20 pixels must not take the place of the 40 that are already there.
    /// </summary>
    [Fact]
    public void ASharperPictureIsNotReplacedByOneThatTookLonger()
    {
        var loader = session.Get<PictureLoader>();
        var source = new SlowSource();
        var picture = new Picture("zoomed", 10, 10) { Source = source };
        loader.Load(new(picture, 1));
        Assert.True(loader.Wait(TimeSpan.FromMinutes(1)));
        loader.Load(new(picture, SlowSource.SlowScale));
        loader.Load(new(picture, 4));
        Assert.True(SpinWait.SpinUntil(() =>
        {
            loader.Deliver();
            return picture.Width == 40;
        }, TimeSpan.FromMinutes(1)));
        source.Gate.Set();
        Assert.True(loader.Wait(TimeSpan.FromMinutes(1)));
        Assert.Equal(40, picture.Width);
    }

    /// <summary>
    /// Make blocks its thread at SlowScale until Gate is set, so it must not run on the thread that
    /// opens the gate, and another load must be able to pass it.
    /// </summary>
    private sealed class SlowSource : IPictureSource
    {
        public const float SlowScale = 2;

        public ManualResetEventSlim Gate { get; } = new();

        public PicturePixels Make(float scale)
        {
            if (scale == SlowScale)
                Gate.Wait();
            var side = (int)(10 * scale);
            return new(new byte[side * side * 4], side, side, false);
        }
    }
}
