namespace Wumbles.Engine.Tests.Skeletons;

/// <summary>A stick figure with one arm, a mouth that smiles or sulks, and clips whose values can be told apart.</summary>
public sealed class SkeletonTests : IDisposable
{
    private const string Stick = """
        {
          "picture": "stick.svg",
          "bones": [{"name": "root", "at": [50, 100]}, {"name": "body", "parent": "root", "at": [50, 80]},
                    {"name": "arm-left", "parent": "body", "at": [40, 60]}, {"name": "arm-right", "parent": "body", "at": [60, 60]}],
          "slots": [{"name": "body", "bone": "body"}, {"name": "smile", "bone": "body"}, {"name": "sulk", "bone": "body", "hidden": true},
                    {"name": "hand", "bone": "arm-left", "place": [30, 50, 20, 20]}],
          "motions": {"nod": {"seconds": 0.5, "loop": true, "bones": {"body": {"rotate": [[0, 4], [0.5, 4]]}}}},
          "clips": {
            "Raise": {"seconds": 1, "bones": {"arm-left": {"rotate": [[0, 0], [1, 90, "linear"]]}}, "events": [[0.5, "half"]]},
            "Lower": {"mirror": "Raise"},
            "Sulk": {"seconds": 1, "loop": true, "bones": {"body": {"rotate": [[0, 10], [1, 10]], "move": [[0, 8, 0]]}},
                     "slots": {"smile": {"show": [[0, 0]]}, "sulk": {"show": [[0, 1]]}}, "include": [["nod", 0, 0.5]]},
            "Look": {"seconds": 1, "loop": true, "bones": {"body": {"move": [[0, 20, 0]]}}}
          }
        }
        """;

    private readonly Session session;
    private readonly Figure figure;

    public SkeletonTests()
    {
        var content = Path.Combine(Path.GetTempPath(), "wumbles-" + Guid.NewGuid().ToString("N"));
        Directory.CreateDirectory(Path.Combine(content, "characters"));
        File.WriteAllText(Path.Combine(content, "characters", "stick.json"), Stick);
        File.WriteAllText(Path.Combine(content, "characters", "stick.svg"), """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="100" height="100">
            <g id="body"><rect x="40" y="20" width="20" height="80" fill="#FF0000"/><g id="smile" opacity="0"><rect x="45" y="30" width="10" height="4" fill="#0000FF"/></g></g>
            </svg>
            """);
        session = new(new() { ContentFolder = content });
        figure = Figures.Get("stick");
    }

    public void Dispose()
    {
        session.Dispose();
        Directory.Delete(session.Options.ContentFolder, recursive: true);
    }

    private SkeletonRenderer Stand(Vector3 at = default)
    {
        session.Scene.Add("Camera").Add(new Camera());
        return session.Scene.Add("Stick", at).Add(new SkeletonRenderer { Figure = figure });
    }

    [Fact]
    public void AClipAndTheMotionsInItAddUp()
    {
        var stick = Stand();
        stick.Skeleton.Tracks.Set(0, "Sulk", loop: true);
        session.Step();
        Assert.Equal(12, stick.Skeleton.FindBone("body")!.Angle, 0.001);
    }

    [Fact]
    public void AFigureOnABoardInTheWorldMovesWhereverItHangs()
    {
        session.Scene.Add("Camera").Add(new Camera());
        var board = session.Scene.AddWorldCanvas("Board", new(200, 200), new(-6, -3, 0));
        var stick = board.AddUi("Stick", new(100, 100)).Add(new SkeletonRenderer { Figure = figure });
        session.Step();
        stick.Skeleton.Tracks.Set(0, "Sulk", loop: true);
        session.Step();
        Assert.Equal(12, stick.Skeleton.FindBone("body")!.Angle, 0.001);
    }

    [Fact]
    public void AHigherTrackTakesOnlyWhatItMovesAndFadesBack()
    {
        var stick = Stand();
        stick.Skeleton.Tracks.Set(0, "Sulk", loop: true);
        stick.Skeleton.Tracks.Set(1, "Look", loop: true);
        session.StepFor(0.5f);
        var body = stick.Skeleton.FindBone("body")!;
        Assert.Equal((12f, 20f), (body.Angle, body.Move.X));

        stick.Skeleton.Tracks.SetEmpty(1, 0.2f);
        session.StepFor(0.1f);
        Assert.InRange(body.Move.X, 9, 19);
        session.StepFor(0.2f);
        Assert.Equal(8, body.Move.X);
        Assert.Null(stick.Skeleton.Tracks[1]);
    }

    [Fact]
    public void ThereIsAlwaysOneMouthWhileClipsChange()
    {
        var stick = Stand();
        stick.Skeleton.Tracks.Set(0, "Raise", loop: true);
        session.StepFor(0.3f);
        for (var change = 0; change < 6; change++)
        {
            stick.Skeleton.Tracks.Set(0, change % 2 == 0 ? "Sulk" : "Raise", loop: true);
            for (var i = 0; i < 4; i++)
            {
                session.Step();
                Assert.NotEqual(IsSeen("smile"), IsSeen("sulk"));
            }
        }

        bool IsSeen(string slot) => stick.Skeleton.Shows(figure.SlotIndex(slot));
    }

    [Fact]
    public void EventsAndEndsComeOnceAPassWhateverTheSpeed()
    {
        var stick = Stand();
        var heard = new List<string>();
        stick.Skeleton.Tracks.EventReached += (_, name) => heard.Add(name);
        var entry = stick.Skeleton.Tracks.Set(0, "Raise", loop: true);
        entry.Completed += _ => heard.Add("end");
        entry.Speed = 2;
        session.StepFor(1.2f);
        Assert.Equal(["half", "end", "half", "end"], heard);

        heard.Clear();
        stick.Skeleton.Tracks.Set(0, "Raise", loop: false).Completed += _ => heard.Add("end");
        session.StepFor(3);
        Assert.Equal(["half", "end"], heard);
        Assert.Equal(90, stick.Skeleton.FindBone("arm-left")!.Angle);
    }

    [Fact]
    public void AMirroredClipMovesTheOtherArmTheOtherWay()
    {
        var stick = Stand();
        stick.Skeleton.Tracks.Set(0, "Lower", loop: false);
        session.StepFor(1.1f);
        Assert.Equal((0f, -90f), (stick.Skeleton.FindBone("arm-left")!.Angle, stick.Skeleton.FindBone("arm-right")!.Angle));
    }

    [Fact]
    public void FollowersStandWhereCodeHasMovedTheBone()
    {
        var stick = Stand(new(3, 1, 0));
        stick.Skeleton.Posed += skeleton => skeleton.FindBone("arm-left")!.Move = new(10, 20);
        var toy = session.Scene.Add("Toy");
        toy.Add(new BoneFollower { Figure = stick, Bone = "arm-left" });
        session.StepFor(0.1f);
        // The foot is at 50, 100 of the drawing, a hundred of its units are one of the world.
        Assert.Equal(new(3 + 0, 1 + 0.2f), toy.WorldPosition.XY());
    }

    [Fact]
    public void OutsideTheViewTimeGoesOnButNothingIsPosed()
    {
        var stick = Stand(new(100, 0, 0));
        var ended = false;
        stick.Skeleton.Tracks.Set(0, "Raise", loop: false).Completed += _ => ended = true;
        session.Step();
        var poses = 0;
        stick.Posed += () => poses++;
        session.StepFor(1.1f);
        Assert.Equal((true, 0), (ended, poses));
        stick.Node.X = 0;
        session.Step();
        Assert.Equal(90, stick.Skeleton.FindBone("arm-left")!.Angle);
    }

    /// <summary>However quickly clips follow each other, a face that came for a frame would be a flicker.</summary>
    [Fact]
    public void AFaceLastsForThreePoses()
    {
        var stick = Stand();
        List<bool> sulks = [];
        for (var i = 0; i < 600; i++)
        {
            if (i % 40 is 0 or 11 or 12 or 25 or 27)
                stick.Skeleton.Tracks.Set(0, i % 2 == 0 ? "Sulk" : "Look", loop: true).MixSeconds = 0;
            session.Step();
            Assert.NotEqual(stick.Skeleton.Shows(figure.SlotIndex("smile")), stick.Skeleton.Shows(figure.SlotIndex("sulk")));
            sulks.Add(stick.Skeleton.Shows(figure.SlotIndex("sulk")));
        }
        var changes = Enumerable.Range(1, sulks.Count - 1).Where(i => sulks[i] != sulks[i - 1]).ToArray();
        Assert.InRange(changes.Length, 10, 60);
        Assert.All(changes.Zip(changes.Skip(1)), static pair => Assert.InRange(pair.Second - pair.First, 3, int.MaxValue));
    }

    [Fact]
    public void PosingMakesNoGarbage()
    {
        var stick = Stand();
        stick.Skeleton.Tracks.Set(0, "Raise", loop: true);
        stick.Skeleton.Tracks.Set(1, "Sulk", loop: true);
        stick.Skeleton.UpdatePose();
        // A collection that another test has caused counts here as some thousand bytes, but not every time.
        Assert.Equal(0, Enumerable.Range(0, 5).Min(_ => BytesOfPosing()));

        long BytesOfPosing()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 1000; i++)
                stick.Skeleton.UpdatePose();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Fact]
    public void AJoinedSkinLeavesItsSourcesAlone()
    {
        var places = figure.FindSkin("places")!;
        var joined = new Skin("joined");
        joined.Add(figure.DefaultSkin);
        joined.Add(places);
        joined.Set(figure.SlotIndex("smile"), "smile", null);
        joined.Set(figure.SlotIndex("hand"), "hand", places.Entries[0].Attachment!.With(new Sprite(new Picture("toy", 10, 10), new(10, 10))));

        var stick = Stand();
        stick.Skeleton.SetSkin(joined);
        Assert.Null(stick.Skeleton.Seen(figure.SlotIndex("smile")));
        Assert.NotNull(((PlaceAttachment)stick.Skeleton.Seen(figure.SlotIndex("hand"))!).Sprite);
        Assert.Null(((PlaceAttachment)places.Entries[0].Attachment!).Sprite);
        Assert.NotNull(new Skeleton(figure).Seen(figure.SlotIndex("smile")));
    }

    [Fact]
    public void TheDrawingIsCutIntoPartsWithoutThoseOfOthers()
    {
        var sheet = ((DrawnAttachment)figure.DefaultSkin.Entries[0].Attachment!).Sheet;
        var pixels = sheet.Make(1);
        var body = sheet.UvOf(0);
        var (x, y) = ((int)((body.X + body.Width / 2) * pixels.Width), (int)(body.Y * pixels.Height) + 15);
        Assert.Equal(255, pixels.Bytes[(y * pixels.Width + x) * 4]); // red where the blue smile lies above
        Assert.InRange(sheet.AreaOf(1).Width, 10, 20); // seen although its group says that it is hidden at rest
        Assert.Equal(0, sheet.AreaOf(2).Width); // not in the drawing
    }
}
