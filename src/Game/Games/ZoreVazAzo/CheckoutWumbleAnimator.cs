using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

/// <summary>Stands at the till in its visor and apron, and is glad with each thing that is counted.</summary>
public sealed class CheckoutWumbleAnimator : WumbleNPCAnimator
{
    public static CheckoutWumbleAnimator Add(Node scene, WumbleSkins skin, Vector3 at, float height, int order)
    {
        var controller = scene.AddWumble("Cashier", skin, at, height, order);
        controller.SetAttachments(WumbleAttachmentsGroupName.Astronaut, CashierVisor); // on the head, open above
        controller.SetAttachments(WumbleAttachmentsGroupName.Apron, CashierApron);
        var cashier = controller.Node.Add(new CheckoutWumbleAnimator { SpineController = controller });
        TicklishWumble.Add(cashier);
        return cashier;
    }

    /// <summary>Its eyes are on what is carried about.</summary>
    public void FollowTransform(Node transformToFollow) => BeginFollowingWithBone(transformToFollow);

    public void StopFollowingTransform()
    {
        var isWatching = IsWatching; // or it is glad about something else already
        StopFollowingWithBone();
        if (isWatching)
            PlayRandomIdleAnimation();
    }

    public void PlaySuccessReaction()
    {
        StopFollowingWithBone();
        PlayReaction(NPCResponseType.Success);
    }
}
