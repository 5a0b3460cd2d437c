namespace Wumbles.Engine.Tests;

public class SessionTests
{
    private sealed class Counter { public int Value; }

    [Fact]
    public void SessionsKeepTheirOwnThings()
    {
        using var first = new Session();
        first.Get<Counter>().Value = 1;
        using var second = new Session();
        Assert.Equal(0, Session.Current.Get<Counter>().Value);
        first.Enter();
        Assert.Equal(1, Session.Current.Get<Counter>().Value);
    }

    [Fact]
    public void AFailingListenerStopsNeitherTheOthersNorTheGame()
    {
        using var session = new Session();
        List<string> heard = [];
        session.SceneUnloaded += _ => throw new InvalidOperationException("torn");
        session.SceneUnloaded += _ => heard.Add("unloaded");
        session.LogBook.Received += _ => throw new InvalidOperationException("full");
        session.LogBook.Received += entry => heard.Add(entry.Message);
        session.Open("Next", _ => { });
        session.StepFor(0.2f);
        Assert.Equal("Next", session.SceneName);
        Assert.True(session.Scene.IsAwake);
        Assert.Equal("unloaded", heard[0]);
        Assert.Contains("torn", heard[1]);
        Assert.Contains("full", Assert.Single(heard[2..])); // told once, not in every step
    }

    [Fact]
    public void AThingThatFailsWhenItIsAskedStopsNothingElse()
    {
        using var session = new Session();
        session.Scene.Add("Camera").Add(new Camera());
        session.Scene.Add("Lost").Add(new Lost());
        session.Step();
        session.Get<PictureLoader>().Prepare(session.Scene);
        Assert.Null(session.Pick(session.Screen.Size / 2));
        session.Draw(new DrawList());
        Assert.Equal(["picture", "touch", "place"], session.LogBook.Latest.Select(entry => entry.Message.Split(' ')[^1]));
    }

    private sealed class Lost : Renderer, IPickable, IUsesPictures
    {
        public override Rect Bounds => throw new InvalidOperationException("It has no place");
        public bool CatchesTouches => true;

        public void ListPictures(PictureNeeds needs) => throw new InvalidOperationException("It has no picture");

        public bool IsUnder(Vector2 point) => throw new InvalidOperationException("It feels no touch");

        protected override void Draw(DrawList list)
        {
        }
    }
}
