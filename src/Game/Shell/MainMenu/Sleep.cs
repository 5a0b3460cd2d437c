/*
 * Darkens a picture and lets three letters sway over it, until WakeUp lifts the cover for a while.
 * Add builds the layer under the picture: one UiGroup spans the night and the letters, so WakeUp
 * fades both through a single alpha. From the start on, Breathe places the letters anew at each
 * step from the clock, whatever the cover's alpha is.
 */
namespace Wumbles.Shell;

/// <summary>Night lies over a card whose game isn't there yet, and it snores. A tap wakes it for a moment.</summary>
public sealed class Sleep : Component
{
    private const float BreathSeconds = 3.4f;
    private const float Rise = 20;

    private static readonly Color night = Color.Hex("#2C2A6E");

    private readonly List<Node> snores = [];
    private UiGroup cover = null!;
    private Vector2 nose;
    private float start;
    private Tween waking;

    /// <param name="picture">What sleeps.</param>
    public static Sleep Add(Node picture, float scale)
    {
        var node = picture.AddUiFill("Sleep");
        var cover = node.Add(new UiGroup { BlocksTouches = false });
        node.AddUiFill("Night").Add(new UiImage { Color = night.WithAlpha(0.36f), Radius = 36, CatchesTouches = false });
        var sleep = node.Add(new Sleep { cover = cover, nose = new Vector2(116, 62) * scale });
        for (var i = 0; i < 3; i++)
        {
            var snore = node.AddUi("Z", new(90, 90));
            snore.Add(new Label { Text = "z", Size = (32 + 10 * i) * scale, Weight = 150, Color = Color.Hex("#FFF3D6"), Wraps = false });
            sleep.snores.Add(snore);
        }
        return sleep;
    }

    public void WakeUp()
    {
        // An earlier waking is stopped first, or two sequences would write the same alpha. A full
        // one takes 0.15 + 1.6 + 0.9 = 2.65 seconds.
        waking.Stop();
        waking = Motion.Sequence(
            NodeMotions.Between(cover, 0.15f, Ease.OutQuad, () => cover.Alpha, 0.15f, alpha => cover.Alpha = alpha),
            Motion.Pause(1.6f),
            NodeMotions.Between(cover, 0.9f, Ease.InOutQuad, () => cover.Alpha, 1, alpha => cover.Alpha = alpha)).Play();
    }

    protected override void OnStarted()
    {
        start = Session.Random.Range(0f, BreathSeconds); // they don't snore in step
        Breathe();
    }

    protected override void OnStep() => Breathe();

    private void Breathe()
    {
        // The sine goes once through -1 to 1 in 3.4 seconds. The third letter (i = 2) rests at 48
        // and 40 from the nose and sways by 15; the tilt runs from -18 to -6.
        var breath = MathF.Sin(((float)Time.Now + start) / BreathSeconds * MathF.Tau);
        for (var i = 0; i < snores.Count; i++)
        {
            snores[i].Position = new(nose.X + 24 * i, nose.Y + Rise * i + 5 * breath * (i + 1), 0);
            snores[i].Angle = -12 + 6 * breath;
        }
    }
}
