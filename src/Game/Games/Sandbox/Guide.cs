namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Greets, and has an idea when a child hesitates: first what one can do here, then what there is to find.</summary>
public sealed class Guide : Component
{
    private const int Explanations = 3; // come first, once each
    private const float GlideSeconds = 3.5f;

    private static readonly Vector3 middle = Props.At(2460, 650);

    private readonly SharedTransitionScreenAction opening = new();
    private int hesitations;
    private string? idea;

    public required Town Town { get; init; }

    /// <summary>The child has been here before, and all are glad.</summary>
    public bool IsReturn { get; init; }

    protected override void OnCreated()
    {
        Node.Add("Opening").Add(opening).OnActionCompleted += _ => Greet();
        Node.Add(new IdleHint { Show = ShowIdea, Remind = TellIdea });
    }

    protected override void OnStarted()
    {
        opening.StartAction();
        AudioController.TryPlaySoundOnObject(SoundClip.Find("sounds/Sandbox/Ambience"), Node, spatial: false, loop: true, fadeInTime: 1);
    }

    private void Greet()
    {
        NarrationRequests.AnnounceActivity();
        if (!IsReturn)
        {
            Town.Pushing.GlideTo(middle, GlideSeconds); // over the whole town
            return;
        }
        foreach (var friend in Town.Items.Where(item => item.Kind.IsAlive && !item.IsBusy && Town.View.Contains(item.Middle.XY())))
            friend.Greet();
    }

    private IHintHandController? ShowIdea()
    {
        hesitations++;
        (string Line, Func<IHintHandController?> Show)[] ideas = [("Reminder", ShowPlace), ("Tray", ShowTray), ("Move", ShowPush), ("Reminder", ShowPlace), ("Reminder-2", ShowPush), ("Reminder-3", ShowTray)];
        (idea, var show) = ideas[hesitations <= Explanations ? hesitations - 1 : Session.Random.Next(Explanations, ideas.Length)];
        return show();
    }

    private void TellIdea()
    {
        if (idea != null)
            NarrationRequests.RequestNarration(SoundClip.Find($"voice/Activities/Sandbox/{idea}"));
    }

    private IHintHandController? ShowPush()
    {
        var here = Town.Eye.Node.Position;
        return HintHandManager.HintAlong([here + new Vector3(3, 0, 0), here - new Vector3(3, 0, 0)]);
    }

    private IHintHandController? ShowTray() => Town.Tray.SlotsInView.ToArray() is { Length: > 0 } slots
        ? HintHandManager.HintAlong([Session.Random.Pick(slots).Node.WorldPosition, Town.Eye.Node.Position])
        : HintHandManager.HintTap(Town.Tray.Chest.Middle, times: 3);

    private IHintHandController? ShowPlace()
    {
        var places = Town.Places.Where(place => Town.View.Grow(-2).Contains(place.Middle.XY())).ToArray();
        return places.Length > 0 ? HintHandManager.HintTap(Session.Random.Pick(places).Middle, times: 3) : null;
    }
}
