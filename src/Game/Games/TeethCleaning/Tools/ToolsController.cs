using Wumbles.Engine.Testing;

namespace Activities.TeethCleaning;

/// <summary>Has all six tools, and tells newcomers what they are called.</summary>
public sealed class ToolsController : Component, IOffersTouches
{
    private const float FirstInRow = -7.5f;
    private const float RoomInRow = 3;
    private const float RowY = -3.3f; // below the face
    private const float RndHideMax = 0.3f;

    private static readonly Vector2 roomForTool = new(2.5f, 3.4f);
    private static readonly Vector2 besideAll = new(0, 4.6f);

    private bool isIntroducing;

    public required IReadOnlyList<ToolBase> Tools { get; init; }

    /// <summary>Brush and scraper, as long as nobody needs them.</summary>
    public required IReadOnlyList<Node> InTumbler { get; init; }

    public event Action? OnToolBeginDragging;

    private static ToolType[] IntroductionOrder => [ToolType.Floss, ToolType.Toothpaste, ToolType.Toothbrush, ToolType.TongueScraper, ToolType.Mouthwash, ToolType.MouthwashCup];

    public static ToolsController Add(Bathroom bathroom, ActivityPartsMouth mouth, string fur)
    {
        var brush = ToolBrush.Add(mouth.Node, fur);
        var cup = ToolMouthWashCup.Add(bathroom.Node, bathroom.Wumble);
        return bathroom.Node.Add("Tools").Add(new ToolsController
        {
            Tools = [brush, ToolPaste.Add(mouth.Node, brush), ToolFloss.Add(mouth.Node), ToolTongueScraper.Add(mouth.Node), cup, ToolMouthWash.Add(bathroom.Node, cup)],
            InTumbler = bathroom.InTumbler,
        });
    }

    public T GetToolOfType<T>() where T : ToolBase => Tools.OfType<T>().First();

    /// <summary>One after the other pops up before the Wumble, and is named. A tap beside them goes on at once.</summary>
    public IEnumerator<Wait?> IntroduceTools()
    {
        isIntroducing = true;
        SetTumblerFull(false);
        var rooms = Tools.Select(static tool => tool.Node.Parent!).ToArray();
        foreach (var (i, type) in IntroductionOrder.Index())
        {
            var tool = Tools.First(tool => tool.ToolType == type);
            tool.Node.SetParent(Node);
            tool.IntroduceTool(new(FirstInRow + i * RoomInRow, RowY, 0), roomForTool);
            var isNamed = false;
            NarrationRequests.AnnounceTeethCleaningTool(type, onComplete: () => isNamed = true);
            yield return Wait.Until(() => isNamed || !isIntroducing);
            if (!isIntroducing)
                break;
        }
        isIntroducing = false;
        yield return Wait.For(HideAll());
        SetTumblerFull(true);
        foreach (var (tool, room) in Tools.Zip(rooms))
            tool.Node.SetParent(room);
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (isIntroducing)
            touches.Add(RobotTouch.Tap(Session.MainCamera!.WorldToScreen(besideAll.WithZ(0)), "beside the tools"));
    }

    protected override void OnCreated()
    {
        foreach (var tool in Tools)
            tool.OnDragStart += _ => OnToolBeginDragging?.Invoke();
    }

    protected override void OnStep()
    {
        if (!isIntroducing)
            return;
        foreach (var touch in Session.Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began && Session.Pick(touch.Position)?.Get<ToolBase>() == null)
                isIntroducing = false;
        }
    }

    private IEnumerator<Wait?> HideAll()
    {
        foreach (var tool in Tools)
        {
            if (tool.Node.Active)
                Motion.Sequence(Motion.Pause(Session.Random.Range(0, RndHideMax)), Motion.Call(tool.Hide)).Play();
        }
        yield return Wait.Until(() => Tools.All(static tool => !tool.Node.Active));
    }

    private void SetTumblerFull(bool isFull)
    {
        foreach (var tool in InTumbler)
            tool.Active = isFull;
    }
}
