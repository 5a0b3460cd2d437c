namespace Zudadezadar.Gameplay.Shared;

/// <summary>A Wumble that plays along: it stands on its shadow, its eyes are on whatever is carried about, and it laughs when it is touched.</summary>
public sealed class KeepsCompany : Component
{
    private WumbleNPCAnimator wumble = null!;

    public static void Let(WumbleNPCAnimator wumble)
    {
        wumble.Node.PutShadow(default, 5, wumble.Get<SkeletonRenderer>()!.Order - 1);
        wumble.Node.Add(new BoxCollider { Offset = new(0, 2.8f), Size = new(4, 5.4f) });
        wumble.Node.Add(new InteractionDetector()).OnTouchDown += (_, _) => wumble.PlayReaction(NPCResponseType.Funny);
        wumble.Node.Add(new KeepsCompany { wumble = wumble });
    }

    protected override void OnCreated()
    {
        DraggableObject.OnDraggableDragStartedGlobal += thing =>
        {
            if (Node.ActiveInTree)
                wumble.BeginFollowingWithBone(thing.Tip ?? thing.Node);
        };
        DraggableObject.OnDraggableDragEndedGlobal += _ => LookUp();
    }

    private void LookUp()
    {
        wumble.StopFollowingWithBone();
        if (Node.ActiveInTree)
            wumble.PlayRandomIdleAnimation();
    }
}
