namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Breathes, looks to the other side, and takes a few little hops now and then.</summary>
public sealed class Animal : Component
{
    private float rest;

    public required SandboxDynamicItem Item { get; init; }

    protected override void OnCreated()
    {
        var drawing = Item.Pose.Picture.Children[0];
        drawing.ScaleTo(drawing.Scale * new Vector3(1.015f, 0.97f, 1), Session.Random.Range(0.8f, 1.1f), Ease.InOutSine).Adorn(Cycle.Yoyo);
        Rest();
    }

    protected override void OnStep()
    {
        if (Item.IsBusy)
            return;
        rest -= Time.Delta;
        if (rest > 0)
            return;
        Rest();
        Item.Do(Tricks.HopAway);
    }

    private void Rest() => rest = Session.Random.Range(4f, 12f);
}
