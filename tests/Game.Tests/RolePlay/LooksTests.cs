using Wumbles.Characters;
using Zudadezadar;

namespace Wumbles.Game.Tests;

/// <summary>What moves just for show leaves things as they were.</summary>
public sealed class LooksTests : GameTest
{
    private readonly Node thing;

    public LooksTests()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        thing = Session.Scene.Add("Thing", new(2, 1, 0));
        thing.Scale = new(1.5f);
        thing.Angle = 20;
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AJumpEndsAsItBegan(int somersaults)
    {
        Play(new JumpAnimation { ObjectRoot = thing, TargetPosition = () => new(-3, 0, 0), SomersaultRotations = somersaults });
        Assert.Equal((20, 1.5f, -3), (MathF.Round(thing.Angle), thing.Scale.Y, thing.X));
    }

    [Fact]
    public void WhatVanishesTwiceAtOnceKeepsItsSize()
    {
        var vanishing = new ObjectDisappearAnimationFunctionality { TargetObject = thing };
        vanishing.PlayAnimation();
        Session.StepFor(0.3f);
        Play(vanishing);
        Assert.Equal((false, 1.5f), (thing.Active, thing.Scale.X));
    }

    [Fact]
    public void AThingComesFromBeyondTheWindowAndGoesThere()
    {
        var coming = new ObjectAppearFromSideFunctionality { CurrentObject = thing, MovementDirection = CameraBorder.Right };
        coming.PlayAnimation();
        Assert.False(Session.MainCamera!.WideView.Contains(thing.WorldPosition.XY()));
        var farthest = thing.X;
        for (var i = 0; i < 30; i++)
        {
            Session.StepFor(1 / 60f);
            farthest = MathF.Min(farthest, thing.X);
        }
        Assert.InRange(farthest, 1.7f, 1.99f); // a tenth of its long way would be as far as a hand is wide
        Assert.Equal(2, thing.X, 0.01f);
        Play(new ObjectDisappearToSideFunctionality { CurrentObject = thing, MovementDirection = CameraBorder.Top });
        Assert.False(thing.Active);
        Assert.False(Session.MainCamera.WideView.Contains(thing.WorldPosition.XY()));
    }

    /// <summary>A target may turn what lies on it, and no wiggle turns it back.</summary>
    [Fact]
    public void ATurnedThingStaysTurned()
    {
        var target = Session.Scene.Add("Target", new(-4, 0, 0));
        target.Angle = 90;
        target.Add(new CircleCollider { Radius = 1, CatchesTouches = false });
        thing.Add(new CircleCollider { Radius = 1 });
        thing.Add(new DraggableToTargetObject { Target = target.Add(new DraggableTarget()), RotateToTarget = true, DisableTargetOnStart = false });
        thing.Add(new DraggingStartAnimator());
        Session.StepFor(0.1f);
        Drag(Session.MainCamera!.WorldToScreen(thing.WorldPosition), Session.MainCamera.WorldToScreen(target.WorldPosition));
        Session.StepFor(2);
        Assert.Equal(90, thing.Angle, 0.5f);
    }

    [Fact]
    public void AFigureInTheHandLosesItsOutlineAndItsShadowStaysBehind()
    {
        var friend = Session.Scene.AddWumble("Friend", WumbleSkins.OrangeFluff, default, height: 3, order: 5).Node;
        var shadow = friend.PutShadow(default, 3, order: 4).Get<GroundShadow>()!;
        friend.Add(new BoxCollider { Offset = new(0, 1.5f), Size = new(2, 3) });
        friend.Add(new DraggableObject());
        friend.Add(new DraggableObjectSpineOutlineInteractions());
        Session.StepFor(0.5f);
        var line = Assert.Single(Session.Scene.AllBelow<SpineOutlineCopyMesh>()).Line;
        Assert.Equal((9, 1), (Width(), shadow.Alpha));
        var place = Session.MainCamera!.WorldToScreen(new(0, 1.5f, 0));
        Drag(place, place + new Vector2(200, 0), seconds: 0.5f, release: false);
        Assert.Equal((0, 0), (Width(), shadow.Alpha));
        Session.Input.Release(place);
        Session.StepFor(1.1f);
        Assert.Equal((9, 1), (Width(), shadow.Alpha));

        float Width() => line.GetFloat("_OutlineWidth");
    }

    [Fact]
    public void ThePaletteOutlinesTheToolInUse()
    {
        var slot = Session.Scene.AddBlob("Slot").SkeletonAnimation.Node;
        slot.Add(new CircleCollider());
        slot.Add(new InteractionDetector());
        var button = slot.Add(new DecorateButton());
        slot.Add(new DecorateButtonObjectSpineOutlineInteractions());
        Assert.Equal(0, Width());
        button.SetDown();
        Assert.True(Width() > 0);
        button.SetUp();
        Assert.Equal(0, Width());

        float Width()
        {
            Session.StepFor(0.6f);
            return Assert.Single(Session.Scene.AllBelow<SpineOutlineCopyMesh>()).Line.GetFloat("_OutlineWidth");
        }
    }

    [Fact]
    public void AnOutlineSaysWhatAHandCanTake()
    {
        var target = Session.Scene.Add("Target", new(-4, 0, 0));
        target.Add(new CircleCollider { Radius = 1, CatchesTouches = false });
        thing.Add(new SpriteRenderer { Sprite = Art.ItemStar });
        thing.Add(new CircleCollider { Radius = 1 });
        var outline = thing.Add(new SpriteRendererOutlineCreator());
        var draggable = thing.Add(new DraggableToTargetObject { Target = target.Add(new DraggableTarget()) });
        Session.Step();
        draggable.SetIsDraggingAllowed(false);
        Assert.Equal(0, Line());
        draggable.SetIsDraggingAllowed(true);
        Assert.Equal(1, Line());
        outline.RemoveOutline();
        outline.CreateOutline();
        Assert.Equal(1, Line());
        var (home, goal) = (Session.MainCamera!.WorldToScreen(thing.WorldPosition), Session.MainCamera.WorldToScreen(target.WorldPosition));
        Drag(home, home + new Vector2(0, 200), release: false);
        Assert.Equal(0, Line());
        Session.Input.Release(home + new Vector2(0, 200));
        Assert.Equal(1, Line());
        Drag(home, goal);
        Assert.Equal(0, Line());
        thing.DestroyNow();
        Session.Step();
        Assert.Empty(Session.Scene.AllBelow<OutlineShaderController>());

        float Line()
        {
            Session.StepFor(0.6f);
            return Assert.Single(Session.Scene.AllBelow<OutlineShaderController>()).Alpha;
        }
    }

    [Fact]
    public void OneGlassFillsAndItsTwinStaysEmpty()
    {
        var shared = new Material("Fill");
        shared.Set("_Fill", 0);
        var (glass, twin) = (thing.Add(new SpriteRenderer { Material = shared }), Session.Scene.Add("Twin").Add(new SpriteRenderer { Material = shared }));
        Play(new AnimateSpriteMaterialValue { TargetSprite = glass, AnimatedValueName = "_Fill", StartValue = 0.2f, EndValue = 0.8f });
        Assert.Equal((0.8f, 0), (glass.Material!.GetFloat("_Fill"), twin.Material!.GetFloat("_Fill")));
    }

    [Fact]
    public void ADragonMovesWithItsFire()
    {
        var dragon = Session.Scene.AddBlob("Dragon").SkeletonAnimation;
        thing.Add(new ParticleSystem { PlaysOnStart = false, Effect = Effects.Pop.Effect });
        var fire = thing.Add(new AnimatorParticlesPlayer { Animator = dragon, AnimationClip = "Happy01" });
        Session.Step();
        fire.Play();
        Assert.Equal(("Happy01", true), (dragon.Skeleton.Tracks[0]?.Clip?.Name, fire.AnyParticlesPlaying()));
        fire.Stop();
        Session.StepFor(2);
        Assert.Equal(("IdleStanding01", false), (dragon.Skeleton.Tracks[0]?.Clip?.Name, fire.AnyParticlesPlaying()));
    }

    [Fact]
    public void AFireThatWasPutOutStaysOutUnderTheStream()
    {
        var (fire, smoke, water) = (Session.Scene.Add("Fire"), Session.Scene.Add("Smoke"), Session.Scene.Add("Water"));
        smoke.Active = false;
        thing.Add(new CircleCollider());
        thing.Add(new ParticleCollisionObjectStateSwitcher { Stream = water.Add(new CircleCollider()), CollisionDetectedObjectStateSwitchers = [new() { On = [smoke], Off = [fire] }] });
        Session.StepFor(0.5f);
        Assert.Equal((true, false), (fire.Active, smoke.Active));
        water.WorldPosition = thing.WorldPosition;
        Session.StepFor(0.5f);
        Assert.Equal((false, true), (fire.Active, smoke.Active));
        smoke.Active = false; // it has drifted away
        Session.StepFor(0.5f);
        Assert.False(smoke.Active);
    }

    private void Play(PlayerAnimationFunctionality animation)
    {
        animation.PlayAnimation();
        Assert.True(Session.StepUntil(() => !animation.IsPlaying, 5));
    }
}
