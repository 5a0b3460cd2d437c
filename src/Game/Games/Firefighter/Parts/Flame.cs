/*
 * Builds a flame from glow, flickering tongue and collider, and lets it shrink away or return. It
 * counts no water itself: the caller decides when to call PutOut. PutOut and BurnAgain share one
 * tween, so relighting can break off a shrinking under way.
 */
using Audio;
using Utility;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Burns until enough water has hit it.</summary>
public sealed class Flame : Component
{
    private const float ShrinkSeconds = 0.7f;

    private Tween shrinkTween;

    public static Flame Add(Node parent, float x, float y, float scale, int order)
    {
        var node = parent.Add("Flame", Props.At(x, y));
        node.Scale = new(scale);
        node.Put(FlameGlow, 960, 430, 1, order - 1);
        var tongue = node.Put(Wumbles.Art.Games.Firefighter.Flame, 960, 540, 1, order, new(110, 262));
        tongue.ScaleTo(new Vector3(0.97f, 1.08f, 1), node.Session.Random.Range(0.25f, 0.4f), Ease.InOutSine).Loop(Cycle.Yoyo);
        node.Add(new CircleCollider { Size = 1.4f, Offset = new(0, 1.3f) });
        return node.Add(new Flame());
    }

    /// <summary>It goes out with a hiss.</summary>
    public void PutOut() => Node.ScaleTo(0, ShrinkSeconds, Ease.InQuad).Play(ref shrinkTween, () =>
    {
        // Runs only when the shrinking has ended, 0.7 seconds after the call.
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.WorldPosition);
        AudioController.TryPlaySound(SoundClip.Find("sounds/Firefighter/FireOut"));
        Node.Active = false;
    });

    public void BurnAgain(float scale)
    {
        // Otherwise the old shrinking would go on, and its end would switch the relit flame off.
        shrinkTween.Stop();
        Node.Scale = new(scale);
        Node.Active = true;
    }
}
