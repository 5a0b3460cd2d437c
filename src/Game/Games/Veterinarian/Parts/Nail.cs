using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Its tip flies off at the cut, and it is short and round.</summary>
public sealed class Nail : ToolTargetBase
{
    private const float Size = 1.12f;

    private SpriteRenderer root = null!;

    public required NailFallingAnimation NailFallingAnimation { get; init; }

    public bool IsCutted => IsCompleted;

    /// <summary>Where a clipper has to be.</summary>
    public Node CutTargetTransform => Node;

    public static Nail Add(Node paw, Vector3 place, float angle)
    {
        var nail = paw.Add("Nail", place);
        nail.Scale = new(Size);
        nail.Angle = -angle;
        var root = nail.Add(new SpriteRenderer { Sprite = OnJoint(NailRoot), Order = Clinic.Front });
        nail.Add(new CircleCollider { Radius = 0.4f, CatchesTouches = false });
        var tip = nail.Add("Tip");
        tip.Add(new SpriteRenderer { Sprite = OnJoint(NailTip), Order = Clinic.Front });
        nail.Add(new LaterPictures { Sprites = [NailShort] });
        return nail.Add(new Nail { root = root, NailFallingAnimation = tip.Add(new NailFallingAnimation()) });
    }

    public void CutNail()
    {
        if (IsCutted)
        {
            ConsoleLogger.LogWarning($"Nail {Node.Name} is already cutted.");
            return;
        }
        NailFallingAnimation.PlayAnimation();
        root.Sprite = OnJoint(NailShort);
        Node.PunchScale(new(0.15f, 0.15f, 0), 0.3f, 3).Play();
        TargetComplete();
    }

    private static Sprite OnJoint(Sprite sprite) => sprite with { Pivot = new(40 / sprite.Size.X, 1 - 40 / sprite.Size.Y) };
}
