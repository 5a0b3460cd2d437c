/*
 * Draws one place of the code: the ground, the light for its turn, a small key that jumps in, and
 * a mark. A round goes from UpdateSlotVisuals and ScaleUpSlot to Judge and then ClearSlotVisuals.
 * Mark.Sprite doubles as state: while it is null the place has not been judged. The key node
 * carries both colour and shape, so they move, tilt and shrink as one, while the mark hangs on the
 * slot and stays upright.
 */
using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

/// <summary>A place for one key of the code.</summary>
public sealed class CardReaderScreenSlot : Component
{
    private const float GroundSize = 0.92f;
    private const float KeySize = 0.6f;
    private const float JumpSeconds = 0.35f;
    private const float JumpHeight = 0.8f;
    private const float SquashSeconds = 0.2f;
    private const float WipeSeconds = 0.2f;
    private const float WrongAngle = -12;
    private const float TickSize = 0.24f;
    private const float WipeSize = 0.3f;
    private const int Order = 106;
    private const int KeyOrder = 120; // over the keys from which they jump

    private static readonly Vector3 corner = new(0.5f, -0.5f, 0);

    /// <summary>
    /// Used for the jump as well as for the wipe. Judge asks it whether the key may still be on its
    /// way.
    /// </summary>
    private Tween jumpTween;
    private Tween askTween;

    /// <summary>Its turn has come.</summary>
    public required Node Light { get; init; }

    public required SpriteRenderer ColorSpriteRenderer { get; init; }

    public required SpriteRenderer ShapeSpriteRenderer { get; init; }

    /// <summary>Tells right from wrong.</summary>
    public required SpriteRenderer Mark { get; init; }

    public static CardReaderScreenSlot Add(Node screen, float x)
    {
        var node = screen.Add("Slot", new(x, 0, 0));
        var ground = node.Add("Ground");
        // The ground has a scale of its own, because the slot's node is scaled from 0 to 1 by the
        // screen.
        ground.Scale = new(GroundSize);
        ground.Add(new SpriteRenderer { Sprite = CodeSlot, Order = Order });
        var light = node.Add("Next");
        light.Add(new SpriteRenderer { Sprite = CodeNext, Order = Order + 1 });
        light.Active = false;
        var key = node.Add("Key");
        key.Active = false;
        // ShapeY is in pixels, so it is divided by the pixels per unit to get a distance in the
        // scene.
        var shape = key.Add("Shape", new(0, CardReaderHintData.ShapeY / Sprite.PixelsPerUnit, 0));
        return node.Add(new CardReaderScreenSlot
        {
            Light = light,
            ColorSpriteRenderer = key.Add(new SpriteRenderer { Order = KeyOrder }),
            ShapeSpriteRenderer = shape.Add(new SpriteRenderer { Order = KeyOrder + 1 }),
            Mark = node.Add("Mark", corner).Add(new SpriteRenderer { Order = KeyOrder + 2 }),
        });
    }

    public void UpdateSlotVisuals(CardReaderHintData look)
    {
        ColorSpriteRenderer.Sprite = look.ColorSprite;
        ShapeSpriteRenderer.Sprite = look.ShapeSprite;
    }

    /// <summary>A small copy of the pressed key jumps from there to its place.</summary>
    public void ScaleUpSlot(Vector3 from)
    {
        // The key may be left tilted by a wrong answer and shrunk to 0 by the wipe. Place, size
        // and angle are therefore all set anew before it jumps.
        var key = ColorSpriteRenderer.Node;
        key.Active = true;
        (key.WorldPosition, key.Scale, key.Angle) = (from, new(KeySize), 0);
        Motion.Sequence(
            key.HopTo(Node.WorldPosition, JumpHeight, JumpSeconds, Ease.OutQuad),
            key.PunchScale(new(0.09f, -0.07f, 0), SquashSeconds, 5)).Play(ref jumpTween);
    }

    /// <summary>A right key gets a tick. A wrong one tips over, and carries the key that wipes it away.</summary>
    public void Judge(bool isRight)
    {
        // Already judged, so the mark stays as it is and only a wrong place hops again. If the
        // first three places were marked at once and Submit then judges four, only the fourth gets
        // a new mark.
        if (Mark.Sprite != null)
        {
            if (!isRight)
                AskForKey();
            return;
        }
        Mark.Sprite = isRight ? Wumbles.Art.Ui.Tick : KeyClear;
        Mark.Node.Scale = Vector3.Zero;
        // A key that is still jumping gets its mark, and its tilt if it is wrong, 0.35 seconds
        // later, so that it can land first.
        var wait = jumpTween.IsRunning ? JumpSeconds : 0;
        Mark.Node.ScaleTo(isRight ? TickSize : WipeSize, 0.3f, Ease.OutBack).Play(wait);
        if (!isRight)
            ColorSpriteRenderer.Node.TurnTo(WrongAngle, 0.3f, Ease.OutBack).Play(wait);
    }

    /// <summary>It is still empty, or wrong.</summary>
    public void AskForKey()
    {
        // Ends an earlier hop first, so that repeated asking always starts from the place of rest.
        askTween.Complete();
        askTween = Node.PunchPosition(new(0, 0.2f, 0), 0.4f, 3).Play();
    }

    public void ClearSlotVisuals()
    {
        // Makes the place count as not judged. Without this the next Judge would leave the old
        // mark.
        Mark.Sprite = null;
        // The key node stays active at size 0, and ScaleUpSlot gives it its size back.
        ColorSpriteRenderer.Node.ScaleTo(0, WipeSeconds, Ease.InBack).Play(ref jumpTween);
    }

    public void Cheer(float delay) => Node.PunchPosition(new(0, 0.3f, 0), 0.6f, 3).Play(delay);
}
