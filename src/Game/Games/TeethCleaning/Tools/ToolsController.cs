/*
 * Makes the six tools, numbers them, passes on the start of any drag, and runs the round that
 * introduces them. IntroduceTools borrows each tool from its own parent, shows and names it, then
 * hides all and gives them back. Meanwhile OnStep watches the touches; the two share
 * isIntroducing, which a tap beside the tools clears to end the round early.
 */
using Wumbles.Engine.Testing;

namespace Activities.TeethCleaning;

/// <summary>Has all six tools, and tells newcomers what they are called.</summary>
public sealed class ToolsController : Component, IOffersTouches
{
    private const float BesideWumble = 4.7f;
    private const float RoomInRow = 1.9f;
    private const int HalfRow = 3;
    private const float RowY = -3.3f;
    private const float TumblerSeconds = 0.3f;
    private const float RndHideMax = 0.3f;
    private const float SparkleSeconds = 0.5f;

    private static readonly Vector2 roomForTool = new(1.75f, 3.4f);
    private static readonly Vector2 besideAll = new(0, 4.6f);

    private bool isIntroducing;

    public required IReadOnlyList<ToolBase> Tools { get; init; }

    /// <summary>Holds brush and scraper, as long as nobody needs them.</summary>
    public required Node Tumbler { get; init; }

    public event Action? OnToolBeginDragging;

    private static ToolType[] IntroductionOrder => [ToolType.Floss, ToolType.Toothpaste, ToolType.Toothbrush, ToolType.TongueScraper, ToolType.Mouthwash, ToolType.MouthwashCup];

    public static ToolsController Add(Bathroom bathroom, ActivityPartsMouth mouth, string fur)
    {
        // Brush and cup come first, because the paste tube and the bottle each need theirs when
        // made.
        var brush = ToolBrush.Add(mouth.Node, fur);
        var cup = ToolMouthWashCup.Add(bathroom.Node, bathroom.Wumble);
        return bathroom.Node.Add("Tools").Add(new ToolsController
        {
            Tools = [brush, ToolPaste.Add(mouth.Node, brush), ToolFloss.Add(mouth.Node), ToolTongueScraper.Add(mouth.Node), cup, ToolMouthWash.Add(bathroom.Node, cup)],
            Tumbler = bathroom.Tumbler,
        });
    }

    /// <summary>
    /// Throws if there is no such tool; Add makes one of each type.
    /// </summary>
    public T GetToolOfType<T>() where T : ToolBase => Tools.OfType<T>().First();

    /// <summary>One after the other pops up beside the Wumble, and is named. A tap beside them goes on at once.</summary>
    public IEnumerator<Wait?> IntroduceTools()
    {
        isIntroducing = true;
        var tumblerScale = Tumbler.Scale;
        Tumbler.ScaleTo(0, TumblerSeconds, Ease.InBack).Play(); // or there would be each of them twice
        // Parents are kept in the order of Tools, not of the introduction, so that the Zip at the
        // end pairs each tool with its own.
        var rooms = Tools.Select(static tool => tool.Node.Parent!).ToArray();
        foreach (var (i, type) in IntroductionOrder.Index())
        {
            var tool = Tools.First(tool => tool.ToolType == type);
            tool.Node.SetParent(Node);
            // Three stand on each side: i from 0 to 2 gives x -8.5, -6.6 and -4.7, and from 3 to 5
            // gives 4.7, 6.6 and 8.5.
            var x = i < HalfRow ? (i - HalfRow + 1) * RoomInRow - BesideWumble : (i - HalfRow) * RoomInRow + BesideWumble;
            var place = new Vector3(x, RowY, 0);
            tool.IntroduceTool(place, roomForTool, () => Sparkle(place));
            // Declared inside the loop, so a late callback from one tool can't count as the naming
            // of the next.
            var isNamed = false;
            NarrationRequests.AnnounceTeethCleaningTool(type, onComplete: () => isNamed = true);
            yield return Wait.Until(() => isNamed || !isIntroducing);
            if (!isIntroducing)
                break;
        }
        isIntroducing = false;
        HideAll();
        // HideAll only starts the hiding, after random pauses, so this waits until none is active.
        // Given back sooner, they might jump in plain sight.
        yield return Wait.Until(() => Tools.All(static tool => !tool.Node.Active));
        Tumbler.ScaleTo(tumblerScale, TumblerSeconds, Ease.OutBack).Play();
        foreach (var (tool, room) in Tools.Zip(rooms))
            tool.Node.SetParent(room);
    }

    /// <summary>One after the other, in any order.</summary>
    public void HideAll()
    {
        foreach (var tool in Tools)
        {
            if (tool.Node.Active)
                Motion.Sequence(Motion.Pause(Session.Random.Range(0, RndHideMax)), Motion.Call(tool.Hide)).Play();
        }
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (isIntroducing)
            touches.Add(RobotTouch.Tap(Session.MainCamera!.WorldToScreen(besideAll.WithZ(0)), "beside the tools"));
    }

    protected override void OnCreated()
    {
        foreach (var (i, tool) in Tools.Index())
        {
            tool.Number = i + 1;
            tool.OnDragStart += _ => OnToolBeginDragging?.Invoke();
        }
    }

    protected override void OnStep()
    {
        if (!isIntroducing)
            return;
        foreach (var touch in Session.Input.Touches)
        {
            // A touch on a tool leaves the round going; one on anything else, or on nothing, ends
            // it.
            if (touch.Phase == TouchPhase.Began && Session.PickNear(touch.Position)?.Get<ToolBase>() == null)
                isIntroducing = false;
        }
    }

    private static void Sparkle(Vector3 place)
    {
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, place);
        TeethSounds.Play("Sparkles")?.StopSound(SparkleSeconds); // the name shall be heard
    }
}
