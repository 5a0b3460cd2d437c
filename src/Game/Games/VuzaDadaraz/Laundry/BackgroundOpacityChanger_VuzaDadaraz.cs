namespace Activities.VuzaDadaraz;

/// <summary>The wall grows darker, so that the machine alone is bright.</summary>
public sealed class BackgroundOpacityChanger_VuzaDadaraz : Component
{
    private const float Dark = 0.2f;

    private Tween fadeTween;

    public void AnimateOpacity(bool isVisible, float duration)
    {
        var wall = Get<SpriteRenderer>()!;
        var color = isVisible ? Color.Lerp(Color.White, Palette.NightShade, Dark) : Color.White;
        NodeMotions.Between(wall, duration, Ease.InOutSine, () => wall.Color, color, value => wall.Color = value).Play(ref fadeTween);
    }
}
