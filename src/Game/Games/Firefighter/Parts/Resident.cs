/*
 * Shows somebody waiting outside, whose face follows the fires. Add dresses the figure in a rug or
 * gives it a toy, and Watch hands over the flames and the water, from which OnStep chooses the
 * face. Jump hops and puts worry off for a while. RunTo returns a motion that first ends the
 * hopping and frees the paws, then walks.
 */
using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Lives in the house, and waits outside until it is safe: worried, with a round mouth while there is water, and glad for a moment of each fire that is out.</summary>
public sealed class Resident : Component
{
    private const float GladSeconds = 1.8f;
    private const float Hug = 72; // of the arms, in degrees

    private IReadOnlyList<FireToolTarget> fires = [];
    private WaterJet? water;
    /// <summary>
    /// Compared with Time.Now: a jump at 10 keeps worry away until 11.8, even if other flames still
    /// burn.
    /// </summary>
    private double gladUntil;
    private Skin? ownLook;
    private Vector3 waitingPlace;
    private Tween moving;

    public required WumbleNPCAnimator Wumble { get; init; }

    /// <summary>Held meanwhile, with both arms.</summary>
    public IReadOnlyList<Component> Hugging { get; init; } = [];

    /// <summary>
    /// The first flame still burning decides, by whether the glad moment is over. With none
    /// burning, or before Watch has given any, there is no worry.
    /// </summary>
    private bool IsWorried
    {
        get
        {
            for (var i = 0; i < fires.Count; i++)
            {
                if (!fires[i].IsCompleted)
                    return Time.Now > gladUntil;
            }
            return false;
        }
    }

    /// <param name="hasRug">Around its shoulders, as it had to leave quickly; otherwise it holds its toy.</param>
    public static Resident Add(Node place, WumbleSkins skin, Vector3 at, float height, int order, bool hasRug)
    {
        var wumble = place.AddWumbleNpc("Resident", skin, at, height, order);
        wumble.Node.PutShadow(default, height * 0.8f, order - 1);
        KeepsCompany.Let(wumble);
        List<Component> hugging = [];
        // Taken before the rug is put on, so that FreePaws can give this look back.
        var look = wumble.Get<SkeletonRenderer>()!.Skeleton.Skin;
        if (hasRug)
        {
            wumble.Get<SkeletonRenderer>()!.PutOn("belly", Rug).Skeleton.Cover(true, "arm-left", "arm-right");
        }
        else
        {
            var figure = wumble.Get<SkeletonRenderer>()!;
            // The follower moves this node, so the toy beneath it can keep its own offset and
            // scale.
            var belly = wumble.Node.Add("Toy");
            belly.Add(new BoneFollower { Figure = figure, Bone = "belly" });
            var toy = belly.Put(Wumbles.Art.Games.Shared.ToyBunny, 960, 540, 1, order + 1);
            toy.Position = new(0, height * 0.085f, 0);
            // Makes the toy a third of the figure's height: for a height of 2 and bounds of 1.32
            // the scale is 0.5.
            toy.Scale = new(height * 0.33f / toy.Get<SpriteRenderer>()!.Bounds.Height);
            hugging =
            [
                toy.Get<SpriteRenderer>()!,
                wumble.Node.Add(new SlotsInFront("arm-left", "arm-right") { Figure = figure, Order = order + 2 }),
                wumble.Node.Add(new HeldArm { IsLeft = true, Angle = -Hug }),
                wumble.Node.Add(new HeldArm { Angle = Hug }),
            ];
        }
        return wumble.Node.Add(new Resident { Wumble = wumble, Hugging = hugging, ownLook = look });
    }

    public void Watch(IReadOnlyList<FireToolTarget> fires, WaterJet water) => (this.fires, this.water) = (fires, water);

    public void Jump()
    {
        const float High = 0.35f, Seconds = 0.35f;
        gladUntil = Time.Now + GladSeconds;
        Wumble.PlayReaction(NPCResponseType.GoodChoice);
        // Both hops end at the waiting place, not at the current one, so a jump begun in mid-air
        // still comes down to the ground.
        Motion.Sequence(Node.HopTo(waitingPlace, High, Seconds, Ease.Linear), Node.HopTo(waitingPlace, High, Seconds, Ease.Linear)).Play(ref moving);
    }

    /// <summary>Rug and toy are needed no more.</summary>
    public void FreePaws()
    {
        // Serves both kinds: the first two calls undo the rug, and the loop ends the toy with its
        // arms. With a rug the list is empty.
        var skeleton = Wumble.Get<SkeletonRenderer>()!.Skeleton;
        skeleton.Cover(false, "arm-left", "arm-right");
        skeleton.SetSkin(ownLook!);
        foreach (var part in Hugging)
            part.IsEnabled = false;
    }

    /// <summary>Nearer, so larger.</summary>
    public Motion RunTo(Vector3 place, float size, float seconds) => Motion.Sequence(
        Motion.Call(() =>
        {
            // Runs when the motion starts, not when it is made. A hop still going would pull the
            // figure back to its waiting place.
            moving.Stop();
            FreePaws();
            ParticlesPlayer.PlayParticlesSimple(Effects.Pop, Node.WorldPosition + new Vector3(0, 1, 0)); // or rug and toy would just be gone
            Wumble.StopFollowingWithBone();
            Wumble.PlayWalkLeftAnimation();
        }),
        Motion.Together(Node.MoveTo(place, seconds, Ease.InOutSine), Node.ScaleTo(size, seconds, Ease.InOutSine)),
        Motion.Call(() => Wumble.PlayReaction(NPCResponseType.Success)));

    /// <summary>
    /// Where it stands when created is where its hops come down.
    /// </summary>
    protected override void OnCreated() => waitingPlace = Node.Position;

    /// <summary>
    /// Water matters only to the worried: a glad one keeps its usual face even when the jet has
    /// arrived.
    /// </summary>
    protected override void OnStep() => Faces.Show(Wumble, !IsWorried ? null : water is { HasArrived: true } ? Faces.HoldsBreath : Faces.Worried);
}
