/*
 * Keeps a blanket stretched between the firefighter and a friend. The constructor makes the
 * friend, both pictures of the cloth and the paws in front of it; Hold brings the firefighter.
 * While Falling is dragged, OnStep moves both holders sideways by the same `steps`. OnLateStep
 * then lays the blanket between their paws, so the cloth follows the holders and never leads them.
 */
using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>
/// The firefighter and a friend hold it between them. They step to where the kitten is carried, and hold it to the end.
/// </summary>
public sealed class RescueBlanket : Component
{
    private const float Size = 0.935f;
    private const float HalfWidth = 2.3f; // up to the paws
    private const float MostSteps = 0.6f;
    private const float ArmUp = 74; // taut
    private const float ArmDown = 56; // with something in it

    private static readonly Vector3 heroPlace = Props.At(420, 1010);
    private static readonly Vector3 friendPlace = Props.At(1272, 1010);
    /// <summary>
    /// 846 is halfway between 420 and 1272, so a kitten straight above it asks for no step.
    /// </summary>
    private static readonly Vector3 middle = Props.At(846, 829);

    /// <summary>With paws that are drawn for them.</summary>
    private static readonly (WumbleSkins Skin, DrawingName Paw)[] friends = [(WumbleSkins.BowFluff, PawHoldPink), (WumbleSkins.CloverFluff, PawHoldLeaf), (WumbleSkins.StarlightFluff, PawHoldPlum)];

    private readonly Brigade brigade;
    private readonly Node taut;
    private readonly Node sagging;
    private readonly HeldArm friendsArm;
    /// <summary>
    /// How far both holders stand from their places, from -0.6 to 0.6; sharing it keeps their
    /// distance the same.
    /// </summary>
    private float steps;

    private RescueBlanket(Brigade brigade, Node garden, Node own)
    {
        this.brigade = brigade;
        // Skin and paw are picked as a pair, so the paw drawn over the cloth matches its owner.
        var (skin, paw) = garden.Session.Random.Pick(friends);
        Friend = garden.AddWumbleNpc("Friend", skin, friendPlace, 6.4f * FigureSize, Brigade.Figure);
        Brigade.Dress(Friend.Get<SkeletonRenderer>()!);
        KeepsCompany.Let(Friend);
        Friend.Node.PutShadow(default, 4, Brigade.Figure - 1);
        friendsArm = Friend.Node.Add(new HeldArm { IsLeft = true, Angle = ArmUp });
        taut = AddPicture("Taut", BlanketTaut, -0.45f);
        sagging = AddPicture("Sagging", BlanketSag, -0.55f);
        sagging.Active = false;
        AddPaw(PawHoldBlue, -1);
        AddPaw(paw, 1);

        // The kitten sits between its inside and its front.
        Node AddPicture(string name, DrawingName drawing, float y)
        {
            var picture = own.Add(name, new(0, y, 0)).AddParts(drawing, Brigade.Thing);
            picture.Part("front").Get<SpriteRenderer>()!.Order = Brigade.Tool + 1;
            return picture;
        }

        void AddPaw(DrawingName drawing, int side)
        {
            // One order above the cloth's front, so the paws seem to grip it. The negative scale
            // mirrors the friend's paw, at side 1.
            var held = own.Put(drawing, 960, 540, 1, Brigade.Tool + 2);
            held.Position = new(side * HalfWidth, 0, 0);
            held.Scale = new(-side * 0.74f, 0.74f, 1);
        }
    }

    public const float FigureSize = 0.74f;

    public WumbleNPCAnimator Friend { get; }

    /// <summary>What they want to catch.</summary>
    public DraggableObject? Falling { get; set; }

    public static RescueBlanket Add(Brigade brigade, Node garden)
    {
        // The node must exist first, as the constructor hangs the pictures and paws on it.
        var node = garden.Add("Blanket", middle);
        node.Scale = new(Size);
        return node.Add(new RescueBlanket(brigade, garden, node));
    }

    /// <summary>The firefighter comes, and takes its end.</summary>
    public void Hold()
    {
        brigade.Places.Enter(Node.Parent!, heroPlace, FigureSize);
        // The firefighter holds with the opposite arm to the friend's, hence the opposite sign,
        // here and in Sag.
        brigade.HoldOut(-ArmUp);
    }

    public void Sag(bool isSagging)
    {
        (taut.Active, sagging.Active) = (!isSagging, isSagging);
        var angle = isSagging ? ArmDown : ArmUp;
        brigade.HoldOut(-angle);
        friendsArm.Angle = angle;
    }

    /// <summary>They want to be right below it.</summary>
    public void TakeStep()
    {
        // Both places were made with the same height, 1010, so heroPlace.Y is the ground for the
        // friend too. Only Y is moved here, as OnStep sets X.
        foreach (var holder in (Node[])[brigade.Hero.Node, Friend.Node])
            Motion.Sequence(holder.MoveYTo(heroPlace.Y + 0.12f, 0.1f, Ease.OutSine), holder.MoveYTo(heroPlace.Y, 0.12f, Ease.InSine)).Play();
    }

    protected override void OnStep()
    {
        // Goes 8 % of the remaining way in each step. A kitten 1 to the right asks for 0.5, so the
        // first step adds 0.04; one 3 to the right asks for 1.5, cut to 0.6. Once it is let go,
        // `steps` stays as it is.
        if (Falling is { IsDragging: true } thing)
            steps += (Math.Clamp((thing.Node.WorldPosition.X - middle.X) / 2, -MostSteps, MostSteps) - steps) * 0.08f;
        var face = Falling is { IsDragging: true } ? Faces.HoldsBreath : null;
        Faces.Show(brigade.Hero, face);
        Faces.Show(Friend, face);
        brigade.Hero.Node.X = heroPlace.X + steps;
        Friend.Node.X = friendPlace.X + steps;
    }

    // It goes along when one of them leaps for joy.
    protected override void OnLateStep()
    {
        // Read in the late step, after OnStep has moved the holders.
        var (left, right) = (PawFollower.PlaceOf(brigade.Hero.Get<SkeletonRenderer>()!, isLeft: false), PawFollower.PlaceOf(Friend.Get<SkeletonRenderer>()!, isLeft: true));
        Node.Position = ((left + right) / 2) with { Z = Node.Z };
        // The cloth tilts with the paws: 4 apart and the right one 0.4 higher gives about 5.7
        // degrees.
        Node.Angle = MathF.Atan2(right.Y - left.Y, right.X - left.X) / Maths.DegreesToRadians;
    }
}
