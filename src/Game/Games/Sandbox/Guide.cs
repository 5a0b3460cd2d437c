namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Greets, and has an idea when a child hesitates: first what one can do here, then what there is to find.</summary>
public sealed class Guide : Component
{
    private const int Explanations = 3; // come first, once each
    private const float GlideSeconds = 3.5f;
    private const float PushLength = 6;

    private static readonly float[] pushRows = [0, -1, 1, -2, 2, -3, 3];

    private static readonly Vector3 middle = Props.At(2726, 940); // the shops are whole, doors and all, and none is behind the chest

    private readonly SharedTransitionScreenAction opening = new();
    private int ideasTold;
    private string? idea;
    private Place? latestPlace;

    public required Town Town { get; init; }

    /// <summary>The child has been here before, and all are glad.</summary>
    public bool IsReturn { get; init; }

    private IEnumerable<SandboxDynamicItem> FriendsInView => Town.Items.Where(item => item.Kind.IsAlive && Town.View.Contains(item.Middle.XY()));

    protected override void OnCreated()
    {
        Node.Add("Opening").Add(opening).OnActionCompleted += _ => Greet();
        Node.Add(new IdleHint { Show = ShowIdea, Remind = TellIdea, EachTouchCounts = true });
    }

    protected override void OnStarted()
    {
        opening.StartAction();
        AudioController.TryPlaySoundOnObject(SoundClip.Find("sounds/Sandbox/Ambience"), Node, spatial: false, loop: true, fadeInTime: 1);
    }

    private void Greet()
    {
        NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.Sandbox, "Introduction")); // announced as a game's, it would take the next game's greeting away
        if (!IsReturn)
        {
            WaveToChild();
            Town.Pushing.GlideTo(middle, GlideSeconds); // over the whole town, until the train comes in
            WaitAndDo.Wait(GlideSeconds, WaveToChild, this);
            Town.Scene.GetBelow<TownTrain>()?.Cross();
            return;
        }
        foreach (var friend in FriendsInView.Where(static friend => !friend.IsBusy))
            friend.Greet();
    }

    private void WaveToChild()
    {
        foreach (var friend in FriendsInView)
            friend.Wave(isGoodbye: false);
    }

    /// <summary>While the cover closes, all in view wave after the child.</summary>
    public void SayGoodbye()
    {
        foreach (var friend in FriendsInView)
            friend.Wave(isGoodbye: true);
        foreach (var place in Town.Places)
            place.Riders?.Cheer();
    }

    private IHintHandController? ShowIdea()
    {
        (string Line, Func<IHintHandController?> Show)[] ideas = [("Reminder", ShowPlace), ("Tray", ShowTray), ("Move", ShowPush), ("Reminder", ShowPlace), ("Reminder-2", ShowPush), ("Reminder-3", ShowTray)];
        (idea, var show) = ideas[ideasTold < Explanations ? ideasTold : Session.Random.Next(Explanations, ideas.Length)];
        return show();
    }

    private void TellIdea()
    {
        if (idea == null)
            return;
        ideasTold++; // the hand comes more often than the narrator speaks
        AudioManager.PlayVoiceover(SoundClip.Recordings($"voice/Activities/Sandbox/{idea}")[0], forcePlay: false); // the others belong to other hands
    }

    // Towards where the town goes on, and on free ground: whoever starts at a thing, or just beside it, takes that along.
    private IHintHandController? ShowPush()
    {
        var here = Town.Eye.Node.Position;
        var half = new Vector3(Town.View.Right + PushLength < Town.Right ? PushLength / 2 : -PushLength / 2, 0, 0);
        var row = pushRows.Select(row => here + new Vector3(0, row, 0)).FirstOrDefault(row => TouchedAt(row + half)?.GetAbove<Lawn>() != null && Town.ItemNear((row + half).XY()) == null, here);
        return HintHandManager.HintAlong([row + half, row - half]);
    }

    private IHintHandController? ShowTray() => Town.Tray.SlotsInView.ToArray() is { Length: > 0 } slots
        ? HintHandManager.HintAlong([Session.Random.Pick(slots).Node.WorldPosition, Town.Eye.Node.Position])
        : HintHandManager.HintTap(Town.Tray.Chest.Node, times: 3);

    private IHintHandController? ShowPlace()
    {
        const int Taps = 3;
        const float Seconds = 3;
        var places = Town.Places.Where(CanBeShown).OrderBy(place => Vector3.Distance(place.Middle, Town.Eye.Node.Position)).ToArray();
        if (places.Length == 0)
            return null;
        var place = places.FirstOrDefault(place => place.Machine != null && place != latestPlace) ?? Session.Random.Pick(places);
        latestPlace = place;
        place.ShowItself(Seconds);
        return HintHandManager.HintTap(place.Node, Taps);
    }

    // Nothing lies over it, and a tap starts it rather than ending it.
    private bool CanBeShown(Place place) =>
        place.Machine is not { IsPlaying: true } && Town.View.Grow(-2).Contains(place.Middle.XY()) && TouchedAt(place.Middle)?.GetAbove<Place>() == place;

    private Node? TouchedAt(Vector3 place) => Session.Pick(Town.Eye.WorldToScreen(place));
}
