namespace Activities;

/// <summary>A Wumble that takes part: its eyes are on whatever is carried about, then it idles on.</summary>
public sealed class KeepsCompany : Component
{
    private Node? carried;

    public required WumbleNPCAnimator Wumble { get; init; }

    /// <summary>It laughs when it is touched, too.</summary>
    public static void Let(WumbleNPCAnimator wumble)
    {
        TicklishWumble.Add(wumble);
        wumble.Node.Add(new KeepsCompany { Wumble = wumble });
    }

    protected override void OnEnabled()
    {
        var drags = Session.Get<ActiveDraggablesHolder>();
        drags.OnActiveDraggableAdded += LookAt;
        drags.OnActiveDraggableRemoved += LookUp;
    }

    protected override void OnDisabled()
    {
        var drags = Session.Get<ActiveDraggablesHolder>();
        drags.OnActiveDraggableAdded -= LookAt;
        drags.OnActiveDraggableRemoved -= LookUp;
        if (carried != null)
            LookUp(carried);
    }

    private void LookAt(Node thing)
    {
        if (Wumble.IsWalking)
            return;
        carried = thing;
        Wumble.BeginFollowingWithBone(thing);
    }

    private void LookUp(Node thing)
    {
        if (thing != carried)
            return;
        carried = null;
        var isWatching = Wumble.IsWatching; // or it answers already, and nothing shall cut that off
        Wumble.StopFollowingWithBone();
        if (isWatching)
            Wumble.PlayRandomIdleAnimation();
    }
}
