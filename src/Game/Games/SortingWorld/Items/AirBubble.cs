namespace Activities.SortingWorld;

/// <summary>Holds a toy in the air, so that nobody asks why it doesn't fall.</summary>
public sealed class AirBubble : Component
{
    public const float Radius = 1.5f;

    private Tween tween;

    /// <param name="order">The toy's own: one half lies behind it.</param>
    public static AirBubble Add(Node toy, int order)
    {
        var node = toy.Add("Bubble");
        node.AddParts(Art.Games.SortingWorld.AirBubble, order - 1, "back");
        node.AddParts(Art.Games.SortingWorld.AirBubble, order + 2, "front");
        return node.Add(new AirBubble());
    }

    public void Close()
    {
        Node.Active = true;
        Node.Scale = Vector3.Zero;
        Node.ScaleTo(1, 0.25f, Ease.OutBack).Play(ref tween, Wobble);
    }

    public void Burst()
    {
        Vanish();
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, Node.WorldPosition);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Pop02);
    }

    public void Vanish()
    {
        tween.Stop();
        Node.Active = false;
    }

    private void Wobble()
    {
        Node.Scale = new(0.98f, 1.02f, 1);
        tween = Node.ScaleTo(new Vector3(1.03f, 0.97f, 1), 0.7f, Ease.InOutSine).Loop(Cycle.Yoyo);
    }
}
