namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>A Wumble's forearm, on the left as the viewer sees it, on which something sits. It lies before that, and so holds it.</summary>
public sealed class ForearmSeat
{
    private const float ArmOut = 78; // degrees

    private readonly SkeletonRenderer figure;
    private readonly Component[] parts;

    /// <param name="order">Above what will sit there.</param>
    public ForearmSeat(WumbleNPCAnimator wumble, int order)
    {
        figure = wumble.Get<SkeletonRenderer>()!;
        parts = [wumble.Node.Add(new HeldArm { IsLeft = true, Angle = ArmOut, IsEnabled = false }), wumble.Node.Add(new SlotsInFront("arm-left") { Figure = figure, Order = order, IsEnabled = false })];
    }

    /// <summary>In the world.</summary>
    public Vector3 Place => PawFollower.PlaceOf(figure, isLeft: true);

    public void StretchOut()
    {
        foreach (var part in parts)
            part.IsEnabled = true;
    }

    /// <summary>From now on it goes along.</summary>
    public void Seat(Node thing) => thing.Add(new PawFollower { Figure = figure, IsLeft = true });
}
