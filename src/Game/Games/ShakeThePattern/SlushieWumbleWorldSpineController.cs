namespace Activities.ShakeThePattern;

/// <summary>The figure of a guest, with paws that can hold a cup.</summary>
public sealed class SlushieWumbleWorldSpineController : WumbleWorldSpineController
{
    private const int PawsOrder = 1; // the cup's is the next one
    private const float LongestArm = 420;

    private static readonly Vector2 grip = new(1, 0.85f); // of the right paw
    private static readonly Vector2 gripAlone = new(0.75f, 0.85f); // of the left paw: from the body's side, with its fingers around the cup

    /// <summary>Goes along with its belly.</summary>
    public required Node Lap { get; init; }

    /// <summary>The left one throws.</summary>
    public required IReadOnlyList<HoldingArm> Paws { get; init; }

    public static SlushieWumbleWorldSpineController Add(Node parent, WumbleSkins skin, Vector3 at, float height, Node cup)
    {
        var node = parent.Add(skin.ToString(), at);
        return node.PutWumble(skin, height, order: 0, (skeleton, skins, attachments) => new SlushieWumbleWorldSpineController
        {
            AnimationsDataset = Session.Current.Get<WumbleAnimationsDataset>(),
            SkeletonAnimation = skeleton,
            BoneName = WumbleFigure.LookBone,
            SkinsSetter = skins,
            AttachmentsSetter = attachments,
            Lap = AddLap(skeleton),
            Paws = [AddPaw(skeleton, skin, isLeft: true), AddPaw(skeleton, skin, isLeft: false)],
        });

        Node AddLap(SkeletonRenderer skeleton)
        {
            var lap = node.Add("Lap");
            lap.Add(new BoneFollower { Figure = skeleton, Bone = "belly", Turns = true });
            return lap;
        }

        HoldingArm AddPaw(SkeletonRenderer skeleton, WumbleSkins skin, bool isLeft) => node.Add(isLeft ? "Left paw" : "Right paw").Add(new HoldingArm
        {
            Figure = skeleton,
            Look = WumbleLooks.All.First(look => look.Skin == skin),
            Thing = cup,
            IsLeft = isLeft,
            Grip = GripOf(isLeft),
            Longest = LongestArm,
            Order = PawsOrder,
            LetsGo = true,
        });
    }

    /// <summary>Reaches for the cup and holds it in both paws, or lets it go.</summary>
    public void SetSlushieCupActivity(bool isActive)
    {
        foreach (var paw in Paws)
        {
            paw.LetsGo = !isActive;
            if (isActive)
                paw.Grip = GripOf(paw.IsLeft);
        }
    }

    /// <summary>The left paw keeps it and reaches around it.</summary>
    public void HoldInLeftPaw(float seconds)
    {
        var left = Paws[0];
        Paws[^1].LetsGo = true;
        Motion.Value(0, 1, seconds, Ease.InOutSine, share => left.Grip = Vector2.Lerp(GripOf(isLeft: true), gripAlone, share), Node).Play();
    }

    public void SetGlassesActivity(bool isActive)
    {
        if (isActive)
            SetAttachments(WumbleAttachmentsGroupName.HeartDude);
        else
            RemoveAttachments(WumbleAttachmentsGroupName.HeartDude);
    }

    private static Vector2 GripOf(bool isLeft) => isLeft ? grip with { X = -grip.X } : grip;
}
