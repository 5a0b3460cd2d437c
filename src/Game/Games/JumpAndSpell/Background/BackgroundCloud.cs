namespace Activities.JumpAndSpell;

/// <summary>Sinks as the Wumble climbs. Before it would lie on the ground it shrinks away, and comes again above.</summary>
public sealed class BackgroundCloud : Component
{
    private const float Lowest = -1;
    private const float Highest = 7.6f;
    private const float HalfWidth = 4; // beside that, the sides of the world begin
    private const float ShrinkSeconds = 0.3f;
    private const float MinScale = 0.55f;
    private const float MaxScale = 0.7f;
    private const float ScaleMultiplier = 0.03f;
    private const float PulsateDurationSeconds = 5;
    private const float MinFrequency = 2;
    private const float MaxFrequency = 4;
    private const float MostDelay = 0.35f; // or all would tremble at once
    private const float FarAlpha = 0.55f; // nobody shall want to jump onto it

    private Tween leaveTween;

    public required SpriteRenderer CloudRenderer { get; init; }

    public static BackgroundCloud Add(Node sky, IReadOnlyList<Sprite> sprites)
    {
        var node = sky.Add("Cloud");
        var picture = node.Add("Picture");
        var cloud = node.Add(new BackgroundCloud { CloudRenderer = picture.Add(new SpriteRenderer { Sprite = Session.Current.Random.Pick(sprites), Order = -90, Alpha = FarAlpha }) });
        cloud.Pulsate();
        cloud.UpdateVisuals();
        return cloud;
    }

    /// <param name="share">Of the way from below to above.</param>
    public void PlaceAt(float share) => Node.Position = new(Session.Random.Range(-HalfWidth, HalfWidth), Maths.Lerp(Lowest + 1, Highest, share), 0);

    public void MoveDown(float distance)
    {
        Node.Y -= distance;
        if (Node.Y < Lowest && !leaveTween.IsRunning)
            Node.ScaleTo(0, ShrinkSeconds, Ease.InSine).Play(ref leaveTween, TryReuseCloud);
    }

    private void TryReuseCloud()
    {
        PlaceAt(1);
        UpdateVisuals();
    }

    private void Pulsate() => CloudRenderer.Node.ShakeScale(new(ScaleMultiplier), PulsateDurationSeconds, Session.Random.Range(MinFrequency, MaxFrequency)).Adorn(delay: Session.Random.Range(0, MostDelay));

    private void UpdateVisuals()
    {
        Node.Scale = new(Session.Random.Range(MinScale, MaxScale));
        CloudRenderer.FlipX = Session.Random.Next(2) == 0;
    }
}
