namespace Activities.HappyScales;

/// <summary>The face that every scale has: it looks to where something is missing, gapes at too much and laughs when it is right.</summary>
public sealed class ScaleFace : Component
{
    private const float LookWay = 0.05f;

    private const float GiggleSeconds = 0.8f;

    private Tween lookTween;
    private Tween giggle;
    private (string Mouth, bool IsHappy) mood = ("mouth-smile", false);
    private Vector3 eyesHome;

    /// <summary>Holds the parts "eyes", "eyes-happy" and three mouths.</summary>
    public required Node Parts { get; init; }

    protected override void OnCreated() => eyesHome = Parts.Part("eyes").Position;

    public void LookAt(Direction side) => Parts.Part("eyes")
        .MoveTo(eyesHome + new Vector3(side switch { Direction.Left => -LookWay, Direction.Right => LookWay, _ => 0 }, 0, 0), 0.25f, Ease.OutQuad).Play(ref lookTween);

    public void Rest() => Show("mouth-smile", isHappy: false);

    public void Gape() => Show("mouth-o", isHappy: false);

    public void Laugh() => Show("mouth-wide", isHappy: true);

    /// <summary>Somebody has touched it. Then it feels as before.</summary>
    public void Giggle()
    {
        Draw("mouth-wide", isHappy: true);
        Motion.Pause(GiggleSeconds).Play(ref giggle, () => Draw(mood.Mouth, mood.IsHappy));
    }

    private void Show(string mouth, bool isHappy)
    {
        giggle.Stop();
        mood = (mouth, isHappy);
        Draw(mouth, isHappy);
    }

    private void Draw(string mouth, bool isHappy)
    {
        foreach (var name in (string[])["mouth-smile", "mouth-o", "mouth-wide"])
            Parts.Part(name).Active = name == mouth;
        Parts.Part("eyes").Active = !isHappy;
        Parts.Part("eyes-happy").Active = isHappy;
    }
}
