/*
 * Checks how parts are chosen for the car, how the steps of dressing up follow each other, and how
 * chosen parts are put back on later. Each test builds its own small scene from nodes and
 * components and lets the session step before using them. The first two tap through a camera, as a
 * child would; the others call the part or the action directly, to reach moments that are hard to
 * hit by touch.
 */
using Wumbles.Characters;
using Zudadezadar.Gameplay.Mechanic.Dressup;

namespace Wumbles.Game.Tests;

public sealed class DressingTests : GameTest
{
    [Fact]
    public void OnePartAtATimeAndWithoutAnyTheCarHasItsOwn()
    {
        var scene = Session.Scene;
        var camera = scene.Add("Camera").Add(new Camera());
        var body = scene.Add("Body");
        var (plain, flower, donut) = (body.Add("Plain"), body.Add("Flower"), body.Add("Donut"));
        DressupPanelItem[] items = [Add(600, new("Flower", "Mechanic/Wheel", flower)), Add(1200, new FlatDressupItem("Donut", "Mechanic/Wheel", donut))];
        // The plain part is listed as the one to give way: it shows while nothing is chosen, goes
        // with the first choice and must come back when the last choice is taken off.
        scene.Add("Panel").Add(new DressupPanelController { DressupCarShake = body.Add(new DressupCarShake()), ItemWeightDistribution = WeightDistribution.Rear, DressupPanelItems = items, ItemsToDisableAfterFirstSelection = [plain] });
        Session.StepFor(0.1f);
        Assert.Equal((true, false, false), Seen());
        Touch(items[0]);
        Assert.Equal((false, true, false), Seen());
        Touch(items[1]);
        Assert.Equal((false, false, true), Seen());
        Touch(items[1]);
        Assert.Equal((false, false, true), Seen()); // children tap twice, and want it
        // Tells a second tap in haste from one that is meant: right after the first it leaves the
        // donut on, 0.6 seconds later it takes it off.
        Session.StepFor(0.6f);
        Touch(items[1]);
        Assert.Equal((true, false, false), Seen());
        // The taps shake the body, and it must come to rest upright.
        Session.StepFor(1);
        Assert.Equal(0, body.Angle, 0.01f);

        DressupPanelItem Add(float x, DressupItem part) => DressupPanelItem.Add(scene, x, 900, 1, part);

        // Goes from world to screen at each tap, so the item is touched where it is at that
        // moment.
        void Touch(DressupPanelItem item) => Tap(camera.WorldToScreen(item.Node.WorldPosition));

        (bool Plain, bool Flower, bool Donut) Seen() => (plain.Active, flower.Active, donut.Active);
    }

    /// <summary>The green button stays in its place while the parts change, and small children tap it in bursts.</summary>
    [Fact]
    public void ABurstOnTheGreenButtonPassesNoPartsThatNobodyHasSeen()
    {
        var scene = Session.Scene;
        var camera = scene.Add("Camera").Add(new Camera());
        var button = scene.Add("Done");
        button.Add(new CircleCollider { Radius = 1 });
        // One detector serves all three steps, so a tap meant for one step could also finish the
        // next that has just begun.
        var done = button.Add(new InteractionDetector());
        var car = scene.Add("Car").Add(new DressupCarShake());
        DressUpAction[] steps = [AddStep(), AddStep(), AddStep()];
        // Chained by hand; nothing follows the third step, so its panel simply goes when it is
        // done.
        steps[0].OnActionCompleted += _ => steps[1].StartAction();
        steps[1].OnActionCompleted += _ => steps[2].StartAction();
        Session.Step();
        steps[0].StartAction();
        Session.StepFor(1);
        // The first tap finishes the first step. The other four follow at about 0.3 second
        // intervals and must not finish the second, so its panel is the one left showing.
        for (var i = 0; i < 5; i++)
        {
            Tap(camera.WorldToScreen(button.WorldPosition));
            Session.StepFor(0.3f);
        }
        Assert.Equal([false, true, false], steps.Select(static step => step.Panel.Node.Active));
        // After a second of rest a single tap counts again.
        Session.StepFor(1);
        Tap(camera.WorldToScreen(button.WorldPosition));
        Assert.Equal([false, false, true], steps.Select(static step => step.Panel.Node.Active));
        for (var i = 0; i < 8; i++) // without a pause one gets on, too
        {
            Tap(camera.WorldToScreen(button.WorldPosition));
            Session.StepFor(0.3f);
        }
        Assert.False(steps[2].Panel.Node.Active);

        DressUpAction AddStep()
        {
            // Without items there is nothing to choose, so only the button decides when a step
            // ends.
            var panel = scene.Add("Panel").Add(new DressupPanelController { DressupCarShake = car, ItemWeightDistribution = WeightDistribution.Rear, DressupPanelItems = [] });
            return scene.Add("Step").Add(new DressUpAction { Panel = panel, DoneButton = done });
        }
    }

    /// <summary>Put on, taken off while it falls, and then the stage is skipped.</summary>
    [Fact]
    public void APartThatIsShownAtOnceIsInItsPlace()
    {
        var flag = Session.Scene.Add("Flag", new(1, 2, 0));
        var part = new DressupItem("Flag", "Mechanic/Wheel", flag);
        part.Select(static () => { });
        Session.StepFor(0.1f);
        // Still above its place at a height of 2, so the fall is under way when the part is taken
        // off. Show must then put it exactly where it was built, not where the fall was broken
        // off.
        Assert.True(flag.Y > 2);
        part.Deselect();
        part.Show();
        Assert.Equal(new(1, 2, 0), flag.Position);
    }

    [Fact]
    public void TheTyresOfACarThatIsBackSitOnItsBones()
    {
        var scene = Session.Scene;
        // The test needs only a figure with bones, so a wumble serves as the car.
        var car = scene.AddWumble("Car", WumbleSkins.OrangeFluff, new(3, 0, 0)).Get<SkeletonRenderer>()!;
        var (old, donut, star) = (scene.Add("Old"), AddTyre("Donut"), AddTyre("Star"));
        // Matched by position with GameObjects below: donut on, star off. It must be stored under
        // the same key before the action starts.
        bool[] chosen = [true, false];
        DataTransferService.Current.Set("tyres", chosen);
        var load = scene.Add("Step").Add(new DataTransferApplyGameObjectStatesAction { DataGetter = new("tyres"), GameObjects = [donut, star] });
        scene.Add("Helper").Add(new TireSetterHelper { LoadTireAction = load, TiresToDeactivate = [old] });
        Session.Step();
        load.StartAction();
        // No step lies between the start and these checks, so old tyres must go and new ones be in
        // place within the call itself.
        Assert.Equal((false, true, false), (old.Active, donut.Active, star.Active));
        Assert.Equal(car.PlaceOf(car.Skeleton.FindBone(WumbleFigure.LookBone)!), donut.WorldPosition);

        Node AddTyre(string name)
        {
            var tyre = scene.Add(name);
            // Starts switched off and the tyre at the origin, so it can only reach the bone if
            // loading the tyres makes it follow.
            tyre.Add(new BoneFollower { Figure = car, Bone = WumbleFigure.LookBone, IsEnabled = false });
            return tyre;
        }
    }
}
