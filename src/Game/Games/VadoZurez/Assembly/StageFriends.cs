/*
 * Brings two onlookers to the stage: a watcher, visible from the start, and a guest who stays
 * hidden until the celebration. The watcher follows the box until LookUp, and reacts to good and
 * bad choices. Celebrate sends both hopping to either side of the character, where they go on
 * cheering.
 */
namespace Activities.VadoZurez;

/// <summary>The Wumble of the maze looks on while the character is put together. Once it lives, it comes nearer with another one.</summary>
public sealed class StageFriends : Component
{
    private const float Height = 2.95f;
    private const float FeetY = -4.2f;
    private const float PlaceX = 5.6f;
    private const int Hops = 3;
    private const float HopSeconds = 0.4f;
    private const int Order = 45;

    private static readonly Vector3 besideCharacter = new(5.7f, -4.2f, 0);

    public required WumbleNPCAnimator Watcher { get; init; }

    public required WumbleNPCAnimator Guest { get; init; }

    public static StageFriends Add(Node stage, WumbleSkins watcher, WumbleSkins guest)
    {
        // Both are built at the same place on the left; the guest, hidden, gets its real starting
        // point in Celebrate.
        var friends = stage.Add("Friends").Add(new StageFriends { Watcher = Stand(stage, watcher), Guest = Stand(stage, guest) });
        friends.Guest.Node.Active = false;
        return friends;
    }

    /// <summary>What may be in there?</summary>
    public void WatchBox(WumbleBox box) => Watcher.BeginFollowingWithBone(box.Node);

    public void LookUp() => Watcher.StopFollowingWithBone();

    public void Answer(NPCResponseType response) => Watcher.PlayReaction(response);

    /// <summary>It belongs there!</summary>
    public void PointAtShapes() => Watcher.SpineController.PlayAnimation(WumbleSpineAnimationName.RightArmUp, loop: false, Watcher.PlayRandomIdleAnimation);

    public void Celebrate()
    {
        // The place on the right, mirrored: (5.7, -4.2) becomes (-5.7, -4.2).
        Run(ComeTo(Watcher, besideCharacter * new Vector3(-1, 1, 1)));
        Guest.Node.Active = true;
        // It enters from beyond the right edge of the view, and ComeTo takes its start from here.
        Guest.Node.X = Session.MainCamera!.Outside(Direction.Right, Height);
        Run(ComeTo(Guest, besideCharacter));
    }

    private static WumbleNPCAnimator Stand(Node stage, WumbleSkins skin)
    {
        var wumble = stage.AddWumbleNpc(skin.ToString(), skin, new(-PlaceX, FeetY, 0), Height, Order);
        wumble.Node.Add("Shadow").Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(2, 0.4f), Order = Order - 1 });
        KeepsCompany.Let(wumble);
        return wumble;
    }

    private static IEnumerator<Wait?> ComeTo(WumbleNPCAnimator friend, Vector3 place)
    {
        // Read once, so that the three hops divide one fixed way into thirds.
        var from = friend.Node.Position;
        for (var hop = 1; hop <= Hops; hop++)
        {
            friend.Node.HopTo(Vector3.Lerp(from, place, hop / (float)Hops), 0.7f, HopSeconds, Ease.Linear).Play();
            // As long as the hop itself, so each starts where the last one landed; the whole way
            // takes 1.2 seconds.
            yield return Wait.Seconds(HopSeconds);
        }
        friend.PlayReaction(NPCResponseType.Success, loopReaction: true);
    }
}
