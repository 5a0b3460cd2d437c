namespace Activities.JumpAndSpell;

/// <summary>Light that falls from a letter which is still above the window, so that there is always something to aim at.</summary>
public sealed class LetterBeam : Component
{
    private const float FadeSeconds = 0.2f;
    private const float BreathSeconds = 1.6f;
    private const float MoteRise = 0.6f;
    private const float HalfHeight = 2.35f;

    private SpriteRenderer light = null!;
    private readonly List<(SpriteRenderer Picture, float Y)> motes = [];
    private Tween fadeTween;
    private bool isOn;
    private float strength;
    private float breath; // from 0 to 1, again and again

    public static LetterBeam Add(Node scene)
    {
        var node = scene.Add("Beam");
        node.Scale = Sprite.PixelsPerUnit / JumpAndSpellBackgroundController.PixelsPerUnit * new Vector3(1, 1.25f, 1);
        var beam = node.Add(new LetterBeam());
        var picture = node.Add("Picture", new(0, -HalfHeight, 0)).AddParts(Art.Games.JumpAndSpell.LetterBeam, order: -10); // it hangs from its own point
        foreach (var part in picture.Children)
        {
            var sprite = part.Get<SpriteRenderer>()!;
            if (part.Name == "light")
                beam.light = sprite;
            else
                beam.motes.Add((sprite, part.Y));
        }
        beam.Shine();
        return beam;
    }

    /// <summary>Shows the way to what is out of sight.</summary>
    public void PointAt(WorldPlatform? platform)
    {
        var isWanted = platform != null;
        if (isWanted && (!isOn || strength == 0))
            Node.Position = new(platform!.Node.X, Session.MainCamera!.View.Top, 0);
        if (isWanted == isOn)
            return;
        isOn = isWanted;
        NodeMotions.Between(this, FadeSeconds, Ease.OutSine, () => strength, isOn ? 1 : 0, value =>
        {
            strength = value;
            Shine();
        }).Play(ref fadeTween);
    }

    protected override void OnCreated() => Motion.Of(BreathSeconds, Ease.Linear, t =>
    {
        breath = t;
        if (strength > 0)
            Shine();
    }, this).Adorn();

    private void Shine()
    {
        light.Alpha = strength * (0.85f + 0.15f * MathF.Cos(breath * MathF.Tau));
        for (var i = 0; i < motes.Count; i++)
        {
            var (picture, y) = motes[i];
            var risen = (breath + i / (float)motes.Count) % 1;
            picture.Alpha = strength * MathF.Sin(risen * MathF.PI);
            picture.Node.Y = y + MoteRise * risen;
        }
    }
}
