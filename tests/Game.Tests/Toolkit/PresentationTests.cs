namespace Wumbles.Game.Tests.Toolkit;

public sealed class PresentationTests : GameTest
{
    private sealed class Element : IntroSequenceElementBase
    {
        public readonly List<float> Values = [];

        public override void Initialize()
        {
        }

        protected override void StepAction(float value) => Values.Add(value);
    }

    [Fact]
    public void AfterAWeekThingsStillSway()
    {
        Session.Clock.Scale = 7 * 86_400 * Clock.StepsPerSecond;
        Session.Step();
        Session.Clock.Scale = 1;
        var cloud = Session.Scene.Add("Cloud");
        cloud.Add(new FloatingObject { FloatSettings = new() { MinSpeed = 1, MaxSpeed = 1 } });
        Session.StepFor(0.1f);
        var place = cloud.Position;
        Session.Step();
        Assert.NotEqual(place, cloud.Position);
    }

    [Fact]
    public void AnIntroEndsOnceEachTimeItIsPlayed()
    {
        var node = Session.Scene.Add("Intro");
        var elements = new[] { 0f, 0.5f, 1 }.Select(begin => node.Add(new Element { BeginTime = begin })).ToArray();
        var intro = node.Add(new IntroSequence { SequenceElements = elements });
        Session.Step();
        var ends = 0;
        void Play() => intro.BeginSequence(() =>
        {
            if (++ends == 1)
                Play(); // its end may be its next beginning
        });
        Play();
        Assert.All(elements, element => Assert.Equal(0, element.Values[^1]));
        Session.StepFor(1.9f);
        Assert.Equal(0, ends);
        Session.StepFor(0.2f);
        Assert.Equal((1, true), (ends, intro.IsInProgress));
        Session.StepFor(2);
        Assert.Equal((2, false), (ends, intro.IsInProgress));
        Assert.All(elements, element => Assert.Equal(1, element.Values[^1]));
    }

    [Fact]
    public void ASheetPlaysInWaitsAndPlaysOut()
    {
        var image = Session.Scene.AddCanvas("UI").AddUi("Image", new(10, 10)).Add(new UiImage());
        Sprite[] sheet = [Art.Foods.Apple, Art.Foods.Banana, Art.Foods.Carrot, Art.Foods.Cherry, Art.Foods.Grapes, Art.Foods.Lemon];
        var animator = image.Node.Add(new ImageSheetAnimator { Image = image, InFrames = sheet[..4], OutFrames = sheet[4..] });
        var events = new List<(string, int)>();
        int Shown() => Array.IndexOf(sheet, image.Sprite);
        var length = animator.StartAnimation(0.5f, 1, () => events.Add(("in", Shown())), () => events.Add(("out", Shown())));
        Assert.Equal(1.8f, length, 3);
        Session.StepFor(1);
        Assert.Equal(2, Shown());
        Session.StepFor(1);
        Assert.Equal(5, Shown());
        Assert.Equal([("in", 2), ("out", 4)], events);
    }

    [Fact]
    public void CalmAskedForMeanwhileStays()
    {
        var sprite = Session.Scene.Add("Tree").Add(new SpriteRenderer());
        var wind = sprite.Node.Add(new WindController
        {
            TargetRenderer = sprite,
            WindSettings = [new(true, 0.5f), new(false, 0.1f)],
            WindActivationDelay = 0.5f,
        });
        wind.SetWindSettings(true);
        wind.SetWindSettings(false);
        Session.StepFor(1);
        Assert.Equal(0.1f, sprite.Material!.GetFloat("_WindIntensity"));
        wind.SetWindSettings(true);
        Session.StepFor(0.6f);
        Assert.Equal(0.5f, sprite.Material!.GetFloat("_WindIntensity"));
    }

    [Fact]
    public void AnOutlineKeepsOnlyItsCorners()
    {
        List<Vector2> square = [];
        Vector2[] corners = [new(0, 0), new(1, 0), new(1, 1), new(0, 1), new(0, 0)];
        for (var i = 0; i < 4; i++)
        {
            for (var j = 0; j < 10; j++)
                square.Add(Vector2.Lerp(corners[i], corners[i + 1], j / 10f));
        }
        square.Add(corners[0]);
        Assert.Equal(corners, ShapeOptimizationHelper.DouglasPeuckerReduction(square, 0.01));
        Vector2[] onePlace = [default, default, default];
        Assert.Equal(2, ShapeOptimizationHelper.DouglasPeuckerReduction(onePlace, 0.01).Count);
    }
}
