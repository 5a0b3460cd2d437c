namespace Zudadezadar.Gameplay.Police;

/// <summary>A Wumble that gets its toy back: it hops into both arms and stays there.</summary>
internal sealed class Hug
{
    private const float HopSeconds = 0.5f;
    private const float PawsApart = 0.5f; // of the toy's width, on both sides
    private const float PawHeight = 0.2f;
    private const float AboveFeet = 0.1f;

    private static readonly Vector2 most = new(1.7f, 1.8f); // so that one sees who laughs behind it

    private readonly WumbleNPCAnimator wumble;
    private readonly Node toy;
    private readonly Vector2 size;
    private readonly float scale;
    private readonly int order;
    private readonly HoldingArm[] arms;

    /// <param name="order">Of the arms; the toy comes one above.</param>
    public Hug(WumbleNPCAnimator wumble, Node toy, int order)
    {
        (this.wumble, this.toy, this.order) = (wumble, toy, order);
        size = toy.Get<SpriteRenderer>()!.Sprite!.Size / Sprite.PixelsPerUnit;
        scale = MathF.Min(most.X / size.X, most.Y / size.Y);
        arms = [AddArm(-1), AddArm(1)];
    }

    public void Begin()
    {
        toy.Get<SpriteRenderer>()!.Order = order + 1;
        foreach (var arm in arms)
            arm.Node.Active = true;
        Motion.Together(
            toy.HopTo(wumble.Node.Position + new Vector3(0, AboveFeet, 0), 1.2f, HopSeconds, Ease.InOutSine),
            toy.ScaleTo(scale, HopSeconds, Ease.InOutSine)).Play(() =>
            {
                foreach (var arm in arms)
                    arm.IsCarried = false;
                wumble.PlayReaction(NPCResponseType.Success);
            });
    }

    // The left one carries it, the other one only holds on.
    private HoldingArm AddArm(int outward)
    {
        var grip = new Vector2(outward * PawsApart * size.X, PawHeight * size.Y);
        var node = wumble.Node.Add("Arm around the toy");
        node.Active = false;
        return node.Add(new HoldingArm
        {
            Wumble = wumble.SpineController,
            Thing = toy,
            Order = order,
            IsLeft = outward < 0,
            Grip = grip,
            Home = outward < 0 ? wumble.Get<SkeletonRenderer>()!.ToDrawing(wumble.Node.ToWorld((grip * scale + new Vector2(0, AboveFeet)).WithZ(0))) : null,
            MostSwing = 8,
            IsCarried = true,
        });
    }
}
