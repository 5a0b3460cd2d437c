using Audio;
using Utility;
using Zudadezadar.Gameplay.Shared;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>A jet of water from where it sits to whatever it is aimed at.</summary>
public sealed class WaterJet : Component
{
    private const float Seconds = 0.9f;

    private static readonly Vector2 end = new(6.6f, 0.9f); // of the drawn jet, seen from its start

    private Tween sprayTween;
    private AudioObject? sound;

    public static WaterJet Add(Node parent, Vector3 muzzle, int order)
    {
        var node = parent.Put(Wumbles.Art.Games.Firefighter.WaterJet, 960, 540, 1, order, new(20, 210));
        node.Position = muzzle;
        node.Active = false;
        return node.Add(new WaterJet());
    }

    public void SprayAt(Vector3 place)
    {
        Node.Active = true;
        var way = place - Node.WorldPosition;
        var size = way.XY().Length() / end.Length();
        Node.Scale = new Vector3(0.2f * size, MathF.Min(size, 1), 1) / (Node.Parent?.WorldScale.X ?? 1);
        Node.Angle = (MathF.Atan2(way.Y, way.X) - MathF.Atan2(end.Y, end.X)) / Maths.DegreesToRadians - (Node.Parent?.WorldAngle ?? 0);
        sound ??= AudioController.TryPlaySound(SoundClip.Find("sounds/Firefighter/Hose"));
        Motion.Sequence(Node.ScaleTo(Node.Scale with { X = Node.Scale.X * 5 }, 0.15f, Ease.OutSine), Motion.Pause(Seconds)).Play(ref sprayTween, () =>
        {
            Node.Active = false;
            sound = null;
        });
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, place);
    }
}
