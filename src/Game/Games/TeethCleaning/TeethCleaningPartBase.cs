namespace Activities.TeethCleaning;

/// <summary>A step: the mouth shows what it is about, then the child cleans that with a tool.</summary>
public abstract class TeethCleaningPartBase : GuidedPart<TeethCleaningPartName>, IUsesPictures
{
    /// <summary>Fewer are easily missed.</summary>
    protected const int MostLit = 4;

    protected const float ToolAppearDelay = 0.2f;

    private Node? marker;

    public required TeethCleaningPartsController PartsController { get; init; }

    public required MouthState MouthState { get; init; }

    /// <summary>For the bar.</summary>
    public required (DrawingName NotFilled, DrawingName Filled) Icons { get; init; }

    /// <summary>Which the child uses.</summary>
    protected ToolBase? Tool { get; set; }

    /// <summary>What comes only when its turn comes.</summary>
    protected virtual IEnumerable<Sprite> LaterPictures => [];

    protected ActivityPartsMouth Mouth => PartsController.Mouth;

    protected CloseUpFace Face => Mouth.Face;

    protected TeethCleaningDifficultyData Level => PartsController.Level;

    void IUsesPictures.ListPictures(PictureNeeds needs)
    {
        foreach (var sprite in LaterPictures)
            needs.Add(sprite);
    }

    /// <summary>The narrator speaks already while the glass still flies.</summary>
    protected sealed override IEnumerator<Wait?> Tell()
    {
        TryInitializeTools();
        yield return Wait.For(PartsController.ChangeMouthState(MouthState));
        yield return Wait.For(Clean());
    }

    protected abstract IEnumerator<Wait?> Clean();

    /// <summary>Takes those that this step needs, and listens to them.</summary>
    protected virtual void TryInitializeTools()
    {
    }

    /// <summary>The first recording tells what to do. "Scrape some more" fits only who has begun.</summary>
    protected sealed override SoundClip? Choose(SpokenLine line) =>
        Chore?.Thing.Get<ToolBase>() is { HasWorked: false } ? BaseNarratorData.FirstLine(line.Activity, line.Name) : base.Choose(line);

    /// <summary>While the tool rests, the eyes lead to where it is wanted.</summary>
    protected override void OnStep()
    {
        if (Tool != null)
            Face.Watched = Tool.IsDragging ? Tool.Node : Chore?.Goal ?? Tool.Node;
    }

    protected T GetTool<T>() where T : ToolBase => PartsController.ToolsController.GetToolOfType<T>();

    /// <summary>From now on the child can use it.</summary>
    protected void AnimateToolAppearing(ToolBase tool)
    {
        Tool = tool;
        tool.AppearInActivityPart();
    }

    protected void HideTool()
    {
        Tool?.Hide();
        Tool = null;
        Chore = null;
        Face.Watched = null;
    }

    /// <summary>An object there, for a hand that has to find the way.</summary>
    protected Node Mark(Vector2 place)
    {
        marker ??= Mouth.Node.Add("Marker");
        marker.WorldPosition = place.WithZ(0);
        return marker;
    }

    /// <summary>What is left of a step. Where the child has to search, only the very last.</summary>
    protected void LightRest(IReadOnlyCollection<Node> left, float width, int order, bool hasRing = true)
    {
        if (left.Count > (Level.HasPaleBits ? 1 : MostLit))
            return;
        foreach (var thing in left)
            Glimmer.Add(thing, width, order - 1, hasRing);
    }
}
