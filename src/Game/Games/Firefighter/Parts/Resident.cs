using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Lives in the house, and waits outside until it is safe.</summary>
public sealed class Resident : Component
{
    private Skin? ownLook;
    private Vector3 waitingPlace;
    private Tween moving;

    public required WumbleNPCAnimator Wumble { get; init; }

    /// <summary>Held meanwhile.</summary>
    public Node? Toy { get; init; }

    /// <param name="hasRug">Around its shoulders, as it had to leave quickly; otherwise it holds its toy.</param>
    public static Resident Add(Node place, WumbleSkins skin, Vector3 at, float height, int order, bool hasRug)
    {
        var wumble = place.AddWumbleNpc("Resident", skin, at, height, order);
        wumble.Node.PutShadow(default, height * 0.8f, order - 1);
        KeepsCompany.Let(wumble);
        Node? toy = null;
        var look = wumble.Get<SkeletonRenderer>()!.Skeleton.Skin;
        if (hasRug)
        {
            wumble.Get<SkeletonRenderer>()!.PutOn("belly", Rug).Skeleton.Cover(true, "arm-left", "arm-right");
        }
        else
        {
            toy = wumble.Node.Put(Wumbles.Art.Games.Shared.ToyBunny, 960, 540, 1, order + 1);
            toy.Position = new(0, height * 0.24f, 0);
            toy.Scale = new(height * 0.42f / toy.Get<SpriteRenderer>()!.Bounds.Height);
        }
        return wumble.Node.Add(new Resident { Wumble = wumble, Toy = toy, ownLook = look });
    }

    public void Jump()
    {
        const float High = 0.35f, Seconds = 0.35f;
        Wumble.PlayReaction(NPCResponseType.GoodChoice);
        Motion.Sequence(Node.HopTo(waitingPlace, High, Seconds, Ease.Linear), Node.HopTo(waitingPlace, High, Seconds, Ease.Linear)).Play(ref moving);
    }

    /// <summary>Rug and toy are needed no more.</summary>
    public void FreePaws()
    {
        var skeleton = Wumble.Get<SkeletonRenderer>()!.Skeleton;
        skeleton.Cover(false, "arm-left", "arm-right");
        skeleton.SetSkin(ownLook!);
        Toy?.Active = false;
    }

    /// <summary>Nearer, so larger.</summary>
    public Motion RunTo(Vector3 place, float size, float seconds) => Motion.Sequence(
        Motion.Call(() =>
        {
            moving.Stop();
            FreePaws();
            ParticlesPlayer.PlayParticlesSimple(Effects.Pop, Node.WorldPosition + new Vector3(0, 1, 0)); // or rug and toy would just be gone
            Wumble.StopFollowingWithBone();
            Wumble.PlayWalkLeftAnimation();
        }),
        Motion.Together(Node.MoveTo(place, seconds, Ease.InOutSine), Node.ScaleTo(size, seconds, Ease.InOutSine)),
        Motion.Call(() => Wumble.PlayReaction(NPCResponseType.Success)));

    protected override void OnCreated() => waitingPlace = Node.Position;
}
