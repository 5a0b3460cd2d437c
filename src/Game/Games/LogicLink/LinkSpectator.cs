namespace Activities.LogicLink;

/// <summary>The Wumble while the child works: it stands behind the belt, looks after the boxes and is glad of each robot.</summary>
public sealed class LinkSpectator : Component
{
    private const int Order = 1; // the belt hides its feet
    private const float Height = 2.9f;
    private const float WalkSeconds = 1.1f;
    private const float WayOut = 3;

    private const float GroundY = -4.1f;
    private const float LeftMost = -8.65f;
    private const float BesideBox = 4.3f;

    private Tween walking;

    public required WumbleNPCAnimator Wumble { get; init; }

    private Vector3 Outside => new(Session.MainCamera!.WideView.X - WayOut, GroundY, 0);

    public static LinkSpectator Add(Node scene, WumbleSkins skin)
    {
        var wumble = scene.AddWumbleNpc("Spectator", skin, height: Height, order: Order);
        KeepsCompany.Let(wumble);
        wumble.Node.Active = false;
        return scene.Add("SpectatorPlace").Add(new LinkSpectator { Wumble = wumble });
    }

    /// <param name="boxX">Beside which it stands, as far as there is room.</param>
    public void Come(float boxX)
    {
        if (Wumble.Node.Active)
            return;
        Wumble.Node.Active = true;
        Wumble.Node.Position = Outside;
        Wumble.PlayRunRightAnimation();
        Wumble.Node.MoveXTo(MathF.Max(boxX - BesideBox, LeftMost), WalkSeconds, Ease.OutSine).Play(ref walking, () => Wumble.PlayRandomIdleAnimation());
    }

    /// <summary>It has something to do elsewhere.</summary>
    public void Leave()
    {
        Wumble.PlayJumpAnimation();
        Wumble.Node.MoveTo(Outside, WalkSeconds / 2, Ease.InSine).Play(ref walking, () => Wumble.Node.Active = false);
    }

    public void React(NPCResponseType response) => Wumble.PlayReaction(response);
}
