/*
 * Builds the goal and celebrates on it. Add lays out picture, flags and the parent for the
 * Wumbles, turning pixels of the drawing into offsets from one middle point. After the Wumbles
 * have been sent over, the caller starts PlayCastleWin and PlayWumblesParticles; OnWumbleLanded
 * runs for a Wumble that has come down and lets it dance.
 */
namespace Activities.CountAndFly;

/// <summary>Where the flight ends: a castle, an airport or a moon base, with flags and a place to dance.</summary>
public sealed class CountAndFlyEndResultObject : CountAndFlyWumbleAnimationHandlerBase
{
    private const float Scale = 1.14f;
    private const int Order = 1;
    private const float WindowSeconds = 0.6f;

    private static readonly Vector2 middle = new(500, 380);
    private static readonly SimpleColorType[] flagColors = [SimpleColorType.Yellow, SimpleColorType.Red, SimpleColorType.Blue];

    public required SpriteRenderer Windows { get; init; }

    /// <summary>The vehicle has done its work and leaves.</summary>
    public Vector3 CarryObjectFlyAwayPosition => Node.Position + new Vector3(15.8f, 9.6f, 0);

    public static CountAndFlyEndResultObject Add(Node parent, Vector3 at, CountAndFlyMapData map)
    {
        var node = parent.Add("Reward", at);
        var picture = node.Add("Picture").AddParts(map.Reward, Order);
        picture.Scale = new(Scale);
        for (var i = 0; i < map.Flags.Length; i++)
        {
            // Flag i takes flagColors[i], so a map may list three flags at most; a fourth would
            // throw.
            var (x, y) = map.Flags[i];
            var flag = node.Add("Flag", Way(new(x, y)).WithZ(0));
            flag.Scale = new(0.9f);
            var parts = flag.Add("Picture", new((72 - 14) / 100f, (130 - 68) / 100f, 0)).AddParts(flagColors[i].Drawing("flag"), Order + 1);
            parts.Part("cloth").Angle = -4;
            parts.Part("cloth").TurnTo(4, 0.6f, Ease.InOutSine).Loop(Cycle.Yoyo);
        }
        return node.Add(new CountAndFlyEndResultObject
        {
            Windows = picture.Part("light").Get<SpriteRenderer>()!,
            JumpSettings = new() { JumpMin = 0.9f, JumpMax = 1.2f }, // below the bar
            WumbleParent = node.Add("Wumbles", Way(new(500, 690)).WithZ(0)),
        });
    }

    /// <summary>Light goes on in all windows.</summary>
    public void PlayCastleWin()
    {
        CountAndFlyMapSoundType.LevelFinished.Play(Node);
        Windows.Node.Active = true;
        // The fade starts from the current alpha, so it must be zero first, or the light would not
        // be seen to grow.
        Windows.Alpha = 0;
        Windows.FadeTo(1, WindowSeconds, Ease.OutSine).Play();
    }

    public void PlayWumblesParticles() => ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Node.WorldPosition + new Vector3(0, 1, -4));

    protected override void OnWumbleLanded(Passenger wumble)
    {
        // The shadow hangs on the common parent at the Wumble's slot, not on the Wumble, so the
        // dance doesn't move it. Slot must be set by now.
        var shadow = WumbleParent.Add("Shadow", wumble.Slot!.WumbleSlot).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(1.6f, 0.26f), Order = Order + 2, Alpha = 0 });
        shadow.FadeTo(1, 0.15f, Ease.OutSine).Play();
        wumble.Wumble.CurrentPlayingMix = WumbleSpineAnimationsMixType.DanceMix;
        wumble.Wumble.SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.DanceMix, loop: true);
    }

    /// <summary>
    /// Pixels count downwards and the world upwards, so y is turned round. For (500, 690) that
    /// gives (0, 380 - 690) * 1.14 / 100, about (0, -3.53).
    /// </summary>
    private static Vector2 Way(Vector2 to) => new Vector2(to.X - middle.X, middle.Y - to.Y) * Scale / 100;
}
