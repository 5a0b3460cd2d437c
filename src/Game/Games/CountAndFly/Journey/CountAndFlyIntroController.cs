namespace Activities.CountAndFly;

/// <summary>The way from the letter to the first sum. Two friends who got it run along.</summary>
public sealed class CountAndFlyIntroController : Component
{
    private const float LetterSeconds = 2;
    private const float TravelSeconds = 3.5f;
    private const float FriendsAhead = 0.2f; // seated when the first sum is read
    private const float FriendHeight = 3.97f;
    private const float BesideLetter = 5.8f;

    private static readonly Vector3 introCameraEndLocation = Vector3.Zero; // the first sum

    /// <summary>The letter lies a screen to the left of the first sum.</summary>
    public static Vector3 IntroCameraStartLocation { get; } = new(-25.6f, 0, 0);

    public required Camera Camera { get; init; }

    public required CountAndFlyIntroTouchAnimator Envelope { get; init; }

    public required CountAndFlyGameplayController GameplayController { get; init; }

    /// <param name="friends">They are the first who want to fly.</param>
    public static CountAndFlyIntroController Add(Node scene, Camera camera, CountAndFlyMapData map, ActivityName activity, IReadOnlyList<Passenger> friends, CountAndFlyGameplayController gameplayController)
    {
        var place = scene.Add("Letter", IntroCameraStartLocation);
        for (var i = 0; i < friends.Count; i++)
            friends[i].WaitAt(place, i == 0 ? -BesideLetter : BesideLetter, FriendHeight);
        return place.Add(new CountAndFlyIntroController
        {
            Camera = camera,
            Envelope = CountAndFlyIntroTouchAnimator.Add(place, new(0, -2.48f), map, activity, friends),
            GameplayController = gameplayController,
        });
    }

    protected override void OnCreated()
    {
        Camera.Node.Position = IntroCameraStartLocation;
        Envelope.OnAnimationComplete = MoveCameraToEndLocation;
    }

    private void MoveCameraToEndLocation()
    {
        Camera.Node.MoveTo(introCameraEndLocation, TravelSeconds, Ease.InOutSine).Play(LetterSeconds, onDone: GameplayController.HandleIntroFinished);
        Motion.Pause(LetterSeconds).Play(() =>
        {
            foreach (var friend in Envelope.Friends)
                friend.RunToSeat(TravelSeconds - FriendsAhead);
        });
    }
}
