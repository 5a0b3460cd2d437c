using static Activities.ShakeThePattern.CupSlushHolderSpineAnimationType;

namespace Activities.ShakeThePattern;

/// <summary>How the layers and the straw of a cup move.</summary>
public sealed class CupSlushHolderSpineAnimationPlayer(IReadOnlyList<SpineSlushieSlot> slushies, Node straw)
{
    private const float RiseSeconds = 0.25f;
    private const float StrawDrop = 0.6f;
    private const float StrawSeconds = 0.3f;
    private const float ShortStraw = 0.8f; // there is no room for more below a machine
    private const float BetweenLayers = 0.15f;

    private readonly Vector3 strawPlace = straw.Position;
    private Tween strawTween;

    public void PlayAnimation(CupSlushHolderSpineAnimationType name, float delay = 0)
    {
        switch (name)
        {
            case StrawAppear or StrawIdle:
                MotionOf(name).Play(ref strawTween);
                break;
            case DefaultIdle:
                foreach (var slot in slushies)
                    PlayIdleAnimation(slot.SlushieLocationType, delay + BetweenLayers * (slot.SlushieLocationType - SlushieLocationType.Bottom));
                break;
            default:
                slushies[(int)name / 2].Play(Motion.Sequence(Motion.Pause(delay), MotionOf(name)));
                break;
        }
    }

    /// <summary>A layer has just been poured, and rises.</summary>
    public void PlayActiveAnimation(SlushieLocationType location)
    {
        slushies[location - SlushieLocationType.Bottom].Picture.Node.Scale = new(1, 0.2f, 1);
        PlayAnimation(Layer1Appear + 2 * (location - SlushieLocationType.Bottom));
    }

    /// <summary>Draws the eye to a layer.</summary>
    public void PlayIdleAnimation(SlushieLocationType location, float delay = 0) =>
        PlayAnimation(Layer1Idle + 2 * (location - SlushieLocationType.Bottom), delay);

    /// <summary>Shows once more what comes first, and what next.</summary>
    public void PlayDefaultIdle() => PlayAnimation(DefaultIdle);

    /// <summary>The straw drops in. Once the cup is lifted, <see cref="StrawIdle"/> lets it spring up.</summary>
    public void EnableStrawAnimation()
    {
        straw.Active = true;
        straw.Scale = new(ShortStraw, ShortStraw, 1);
        straw.Position = strawPlace + new Vector3(0, StrawDrop, 0);
        PlayAnimation(StrawAppear);
    }

    private Motion MotionOf(CupSlushHolderSpineAnimationType name) => name switch
    {
        Layer1Appear or Layer2Appear or Layer3Appear =>
            Motion.Sequence(LayerOf(name).ScaleTo(1, RiseSeconds, Ease.OutBack), LayerOf(name).PunchScale(new(0, 0.04f, 0), 0.6f, 6)),
        Layer1Idle or Layer2Idle or Layer3Idle => LayerOf(name).PunchScale(new(0.06f, 0.14f, 0), 0.7f, 5),
        StrawAppear => straw.MoveTo(strawPlace, StrawSeconds, Ease.OutBack),
        StrawIdle => Motion.Together(straw.MoveTo(strawPlace, StrawSeconds, Ease.OutBack), straw.ScaleTo(1, StrawSeconds, Ease.OutBack)),
        _ => throw new ArgumentOutOfRangeException(nameof(name), name, null),
    };

    private Node LayerOf(CupSlushHolderSpineAnimationType name) => slushies[(int)name / 2].Picture.Node;
}
