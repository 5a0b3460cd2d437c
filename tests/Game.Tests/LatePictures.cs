namespace Wumbles.Game.Tests;

/// <summary>
/// Finds what pops in late in a window: pictures that are drawn although no <see cref="IUsesPictures"/> had named them
/// when their scene was made ready.
/// </summary>
internal sealed class LatePictures
{
    private const int StepsBetween = 5;

    private readonly Session session;
    private readonly DrawList list = new();
    private readonly PictureNeeds needs = new(1);
    private readonly HashSet<Picture> late = [];
    private HashSet<Picture> known = [];
    private int steps;

    public LatePictures(Session session)
    {
        this.session = session;
        session.IsReadyToWake = scene =>
        {
            needs.AddTree(scene);
            needs.AddTree(session.Kept);
            known = [.. needs.Wishes.Select(wish => wish.Picture)];
            return true;
        };
    }

    public IEnumerable<string> Names => late.Select(picture => picture.Name);

    public void Step()
    {
        session.Step();
        if (++steps % StepsBetween > 0)
            return;
        session.Draw(list);
        late.UnionWith(list.Wishes.Select(wish => wish.Picture).Where(picture => !known.Contains(picture)));
    }
}
