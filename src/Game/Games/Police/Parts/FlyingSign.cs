namespace Zudadezadar.Gameplay.Police;

/// <summary>A small copy of a sign floats up and fades.</summary>
internal static class FlyingSign
{
    private const float MoveUpDistance = 2;
    private const float Seconds = 1.6f;

    public static void Play(Node parent, Sprite sprite, Vector3 from, int order)
    {
        var sign = parent.Add("Flying sign", from);
        sign.Scale = new(0.3f);
        var picture = sign.Add(new SpriteRenderer { Sprite = sprite, Order = order });
        Motion.Together(
            sign.ScaleTo(0.5f, 0.3f, Ease.OutBack),
            sign.MoveYTo(sign.Y + MoveUpDistance, Seconds, Ease.OutSine),
            Motion.Sequence(Motion.Pause(Seconds / 2), picture.FadeTo(0, Seconds / 2, Ease.InSine))).Play(sign.Destroy);
    }
}
