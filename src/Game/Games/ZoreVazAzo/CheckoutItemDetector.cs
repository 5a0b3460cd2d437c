namespace Activities.ZoreVazAzo;

/// <summary>The scanner's light: it notices what is held in it, and what jumps there.</summary>
public sealed class CheckoutItemDetector : DropTarget
{
    private const float Radius = 0.6f; // a target reaches a finger's width farther

    public event Action<CheckoutItem>? OnItemDetected;

    /// <summary>It was held in the light, and is out of it.</summary>
    public event Action<CheckoutItem>? OnItemLeft;

    public static CheckoutItemDetector Add(Node scanner, Vector3 at)
    {
        var node = scanner.Add("Detector", at);
        node.Add(new CircleCollider { Radius = Radius, CatchesTouches = false });
        return node.Add(new CheckoutItemDetector());
    }

    public void Detect(CheckoutItem item) => OnItemDetected?.Invoke(item);

    public void Leave(CheckoutItem item) => OnItemLeft?.Invoke(item);

    protected override void OnCreated()
    {
        Entered = (thing, _) => Detect((CheckoutItem)thing);
        Left = thing => Leave((CheckoutItem)thing);
    }
}
