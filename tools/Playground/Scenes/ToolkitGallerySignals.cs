using Activities.Toolkit;
using static Wumbles.Playground.ToolkitGalleryScene;

namespace Wumbles.Playground;

/// <summary>What tells others that something has happened.</summary>
internal static class ToolkitGallerySignals
{
    private const float Width = 423;

    public static void Add(ToolkitGalleryPage page)
    {
        page.Section("Signals", Art.Ui.PillPlum);
        AddWords(page.Add("AnimationEventInvocator", Width).World);
        AddGate(page.Add("TriggerDetector", Width).World);
        AddBumps(page.Add("CollisionDetector", Width).World);
        AddParticles(page);
        var egg = page.Add("HapticsSample", Width).World.AddSprite(Art.Foods.Apple, 2).Node;
        egg.Add(new CircleCollider { Radius = 1.8f });
        egg.Add(new AnimatableButton()).OnClick += egg.Add(new Wumbles.Sdk.HapticsSample()).PlayEffect;
        var bell = page.Add("SfxEventPlayer", Width).World.AddSprite(Art.ItemStar, 2).Node;
        bell.Add(new CircleCollider { Radius = 1.8f });
        var player = bell.Add(new SfxEventPlayer());
        bell.Add(new AnimatableButton()).OnClick += () => player.PlaySound(SoundClip.Find("sounds/Jingle01"));
    }

    private static void AddWords(Node world)
    {
        var pear = world.AddSprite(Art.Foods.Pear, at: new(0, -0.4f)).Node;
        var words = world.Add(new AnimationEventInvocator());
        words.SetAction("Hop", () => pear.HopTo(pear.WorldPosition, 1, 0.5f, Ease.Linear).Play());
        words.SetAction("Turn", () => pear.PunchAngles(new(0, 0, 25), 0.6f, 4).Play());
        Motion.Sequence(Motion.Pause(1), Motion.Call(() => words.InvokeEvent("Hop")), Motion.Pause(1), Motion.Call(() => words.InvokeEvent("Turn"))).Loop();
    }

    private static void AddGate(Node world)
    {
        var gate = AddStill(world, Art.Particles.Bubble, isTrigger: true);
        gate.Alpha = 0.4f;
        var detector = gate.Node.Add(new TriggerDetector());
        detector.OnColliderDetected += _ => gate.Alpha = 1;
        detector.OnColliderLeft += _ => gate.Alpha = 0.4f;
        AddFallingBerry(world);
    }

    private static void AddBumps(Node world)
    {
        var bread = AddStill(world, Art.Foods.Bread, isTrigger: false);
        bread.Node.Add(new CollisionDetector()).OnCollisionDetected += _ => ParticlesPlayer.PlayParticlesSimple(Effects.Dust, bread.Node.WorldPosition);
        AddFallingBerry(world);
    }

    private static SpriteRenderer AddStill(Node world, DrawingName drawing, bool isTrigger)
    {
        var thing = world.AddSprite(drawing, at: new(0, -0.5f));
        thing.Node.Add(new CircleCollider { Radius = 1.4f, IsTrigger = isTrigger });
        thing.Node.Add(new Body { Kind = BodyKind.Still });
        return thing;
    }

    private static void AddFallingBerry(Node world)
    {
        var berry = world.AddSprite(Art.Foods.Strawberry, 0.6f, order: 1).Node;
        berry.Add(new CircleCollider { Radius = 0.6f });
        var body = berry.Add(new Body());
        berry.Add(new CustomGravity { GravityScale = 0.1f });
        berry.Add(new Every(2.5f, () => (berry.Position, body.Velocity) = (new(0.1f, 1.4f, 0), default)));
    }

    private static void AddParticles(ToolkitGalleryPage page)
    {
        var world = page.Add("ParticlesEventPlayer", Width, dark: true).World;
        var player = world.Add(new ParticlesEventPlayer { Particles = [AddSource(world, Effects.Stars), AddSource(world, Effects.Pop)] });
        var next = 0;
        world.Add(new Every(1.5f, () => player.PlayParticles(next++ % 2)));

        world = page.Add("ParticlesStopCallback", Width, dark: true).World;
        var source = AddSource(world, Effects.Sparkle);
        source.Node.Add(new ParticlesStopCallback()).AddStopCallback(source.Play); // begins anew when the last spark is out
        world.Add(new Every(float.MaxValue, source.Play));
    }

    private static ParticleSystem AddSource(Node world, ParticleTemplate template) =>
        world.Add("Particles").Add(new ParticleSystem { Effect = template.Effect, Order = template.Order, PlaysOnStart = false });
}
