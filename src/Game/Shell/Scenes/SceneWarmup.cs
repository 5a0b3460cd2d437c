namespace Wumbles.Shell;

/// <summary>
/// Has the drawings of a scene made before it opens. It builds the scene once, asleep, only to see what it shows.
/// </summary>
internal sealed class SceneWarmup
{
    private readonly List<Picture> pictures = [];

    public SceneWarmup(Node parent, SceneEntry? scene)
    {
        var session = parent.Session;
        if (scene == null || !session.IsSeen)
            return;
        var copy = parent.Add("Warmup");
        copy.Active = false;
        session.Guard(() => scene.Build(copy), $"preparing the scene {scene.Name}");
        var needs = new PictureNeeds(session.Screen.PictureScale);
        needs.AddTree(copy);
        foreach (var wish in needs.Wishes)
        {
            pictures.Add(wish.Picture);
            session.Get<PictureLoader>().Load(wish);
        }
        copy.DestroyNow();
    }

    /// <summary>From 0 to 1.</summary>
    public float Progress => pictures.Count == 0 ? 1 : pictures.Count(static picture => picture.State == PictureState.Ready) / (float)pictures.Count;
}
