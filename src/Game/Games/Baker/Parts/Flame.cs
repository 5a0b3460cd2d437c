/*
 * Puts a candle with a flickering flame on a cake, and later puts that flame out with a puff of
 * smoke. The flame is a node on the candle's first child, with its picture on a node of its own
 * below. GoOut bends and shrinks the flame, then leaves smoke in its place and hides it.
 */
using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Burns on a candle until somebody blows it out.</summary>
public sealed class Flame : Component
{
    private static readonly Color smokeColor = Color.Hex("#A99BBF");

    public static DrawingName[] Candles { get; } = [DecoCandleRose, DecoCandleLeaf, DecoCandleSky];

    /// <summary>The whole candle, which may lie with others on a cake.</summary>
    public Node Candle => Node.GetAbove<DecorationObject>()!.Node;

    public static Node AddCandle(Node cake, float scale)
    {
        var candle = DecorationObject.Add(cake, [.. Candles.Select(static look => ((Sprite)look) with { Pivot = new(0.5f, 0.05f) })], scale);
        var flame = candle.Children[0].Add("Flame", new(0, 1.27f, 0));
        flame.Add(new Flame());
        // The flicker scales this node while GoOut scales the one above it, so neither overwrites
        // the other.
        var light = flame.Add("Light");
        light.Add(new SpriteRenderer { Sprite = ((Sprite)CandleFlame) with { Pivot = new(0.5f, 0.15f) } });
        // A random pace for each, so candles side by side don't flicker in step.
        light.Add(new IdleScaleAnimation { ScaleAmount = new(0.9f, 1.12f, 1), ScaleDuration = Session.Current.Random.Range(0.2f, 0.35f) });
        return candle;
    }

    /// <param name="isFromLeft">Whence the wind comes.</param>
    public void GoOut(bool isFromLeft)
    {
        Motion.Sequence(
            Motion.Together(Node.TurnTo(isFromLeft ? -55 : 55, 0.14f, Ease.OutSine), Node.ScaleTo(new Vector3(0.7f, 1.2f, 1), 0.14f, Ease.OutSine)),
            Node.ScaleTo(0, 0.1f, Ease.InSine)).Play(() =>
            {
                Smoke();
                Node.Active = false;
            });
    }

    private void Smoke()
    {
        // Hung beside the flame, not below it: the flame has shrunk to 0 and is about to be
        // hidden, and the smoke would vanish with it.
        var smoke = Node.Parent!.Add("Smoke", Node.Position);
        smoke.Scale = new(0.24f);
        var picture = smoke.Add(new SpriteRenderer { Sprite = ((Sprite)Steam) with { Pivot = new(0.5f, 0) }, Color = smokeColor });
        smoke.Wake();
        Motion.Together(smoke.MoveYTo(smoke.Y + 0.5f, 1, Ease.OutSine), smoke.ScaleTo(0.4f, 1, Ease.OutSine), picture.FadeTo(0, 1, Ease.InQuad)).Play(smoke.Destroy);
    }
}
