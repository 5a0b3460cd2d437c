/*
 * Runs single steps of a script one at a time and checks that they do their work and then stop
 * working, even if their object or their own node goes away. The usual path is to build a step,
 * put it on a node and wake the scene through Add, start it, move the session on and compare.
 * Tables of factories feed the tests that put many kinds of step through the same course. The
 * later tests use touches at screen places, delayed loading, state machines and a whole script
 * with its reports.
 */
using Shared;
using Wumbles.Characters;
using Zudadezadar;

namespace Wumbles.Game.Tests;

/// <summary>What single steps do, and that none of them holds up the script.</summary>
public sealed class StepsTests : GameTest
{
    private readonly Node scene;
    private readonly Camera camera;

    public StepsTests()
    {
        scene = Session.Scene;
        // Touches are aimed through this camera: places in the world become places on the screen.
        camera = scene.Add("Camera").Add(new Camera());
    }

    /// <summary>
    /// Puts the step on a node named after its type and wakes the whole scene, so whatever a test
    /// added before this call is awake as well.
    /// </summary>
    private T Add<T>(T step) where T : ActionBase
    {
        scene.Add(typeof(T).Name).Add(step);
        scene.Wake();
        return step;
    }

    private SpriteRenderer AddPicture() => scene.Add("Picture").Add(new SpriteRenderer());

    /// <summary>
    /// The rows are functions because the table is static and has no scene; the node is made within
    /// the test and handed in.
    /// </summary>
    public static TheoryData<string, Func<Node, ActionBase>> Movements => new()
    {
        { "move", static thing => new ObjectsManipulationsAction { ObjectToManipulate = thing, MovementTargetTransform = thing.Parent } },
        { "shake", static thing => new ObjectShakeAction { ObjectsToShake = [thing], Duration = 1 } },
        { "grow", static thing => ObjectAppearAction.Grow(thing) },
        { "jump", static thing => new PlayAnimationsAction(new JumpAnimation { ObjectRoot = thing, TargetPosition = () => default }) },
    };

    [Theory]
    [MemberData(nameof(Movements))]
    public void AMovementEndsWithItsObject(string name, Func<Node, ActionBase> make)
    {
        var thing = scene.Add(name);
        var step = Add(make(thing));
        step.StartAction();
        Session.StepFor(0.1f);
        Assert.True(step.IsWorking);
        // The object goes long before the movement would be over, so the step has to notice the
        // loss and end by itself.
        thing.Destroy();
        Session.StepFor(0.1f);
        Assert.False(step.IsWorking);
    }

    /// <summary>
    /// Steps that take 0.5 seconds. In the last row the inner step sits on the node of the test and
    /// the outer one on its own.
    /// </summary>
    public static TheoryData<string, Func<Node, ActionBase>> Waits => new()
    {
        { "fade", static _ => new FadeSpriteRendererAction { FadeDuration = 0.5f } },
        { "sound", static _ => new PlayAudioForTimeAction { AudioToPlay = "role-play/PickUp", Duration = 0.5f } },
        { "side by side", static thing => new MultiAction { ActionsGroups = [new("", [thing.Add(new FadeSpriteRendererAction { FadeDuration = 0.5f })])] } },
    };

    [Theory]
    [MemberData(nameof(Waits))]
    public void AStepThatIsHiddenMeanwhileHoldsNothingUp(string name, Func<Node, ActionBase> make)
    {
        var step = Add(make(scene.Add(name)));
        Session.Step();
        step.StartAction();
        // Hides the node of the step itself. It must still be working right after that and be done
        // once its 0.5 seconds have passed.
        step.Node.Active = false;
        Assert.True(step.IsWorking);
        Session.StepFor(1);
        Assert.False(step.IsWorking);
    }

    /// <summary>
    /// Each row pairs a step with the question whether its work is done. Copying puts two things
    /// under each of two parents, which makes 4. Giving away must leave the thing at (2, 1) in the
    /// world although its new owner stands at (5, 5).
    /// </summary>
    public static TheoryData<string, Func<Node, ActionBase>, Func<Node, bool>> WorkOfAMoment => new()
    {
        { "copy", static thing => new CopyObjectsAction { ObjectsToCopy = [static place => place.Add("Drop"), static place => place.Add("Leaf")], ObjectsParent = [thing, thing.Add("Below")] }, static thing => thing.Children.Concat(thing.Child("Below")!.Children).Count(static child => child.Name is "Drop" or "Leaf") == 4 },
        { "let through", static thing => new ChangeColliderStateAction(new ColliderModifications(ModificationType.SetAsTrigger, thing.Get<Collider>()!)), static thing => thing.Get<Collider>() is { IsTrigger: true, IsEnabled: true } },
        { "make untouchable", static thing => new ChangeColliderStateAction(new ColliderModifications(ModificationType.Disable, thing.Get<Collider>()!)), static thing => !thing.Get<Collider>()!.IsEnabled },
        { "throw", static thing => new SetRigidbodyVelocityAction { ObjectRigidbody = thing.Add(new Body()), VelocityToSet = new(3, 4) }, static thing => thing.Get<Body>()!.Velocity == new Vector2(3, 4) },
        { "make pale", static thing => new SetSpriteRendererAlphaAction { AlphaToSet = 0.3f, SpriteRenderers = [thing.Get<SpriteRenderer>()!] }, static thing => thing.Get<SpriteRenderer>()!.Alpha is > 0.29f and < 0.31f },
        { "lay behind the others", static thing => new ObjectSiblingIndexChangeAction(new SiblingIndexChangeFunctionality(thing, SiblingIndexChangeType.SetAsFirstSibling)), static thing => thing.Index == 0 },
        { "give away", static thing => new ObjectChangeParentAction { ObjectsTransform = [thing], NewParentTransform = thing.Session.Scene.Add("Owner", new(5, 5, 0)) }, static thing => thing is { Parent.Name: "Owner", WorldPosition: { X: 2, Y: 1 } } },
        { "sprinkle", static thing => new ChangeParticlesStateAction { ParticlesState = ParticlesState.PlayParticles, Particles = [thing.Get<ParticlesPlayer>()!] }, static thing => thing.Get<ParticlesPlayer>()!.AnyParticlesPlaying() },
    };

    [Theory]
    [MemberData(nameof(WorkOfAMoment))]
    public void WorkOfAMomentIsDoneAndTheScriptGoesOn(string name, Func<Node, ActionBase> make, Func<Node, bool> isDone)
    {
        // Thing has to have others in front of it, or the row that moves it to index 0 would be
        // done before it starts.
        scene.Add("Other");
        var thing = scene.Add("Thing", new(2, 1, 0));
        // The rows fetch these components from the thing without checking for null, so they have
        // to be there before the step is made.
        thing.Add(new SpriteRenderer());
        thing.Add(new CircleCollider());
        thing.Add("Burst").Add(new ParticleSystem { PlaysOnStart = false, Effect = Effects.Pop.Effect });
        thing.Add(new ParticlesPlayer());
        var step = Add(make(thing));
        Session.Step();
        // Guards against a row that would hold without the step having done anything.
        Assert.False(isDone(thing), name);
        step.StartAction();
        // The name stands on both sides so that a failure shows which row it was.
        Assert.Equal((name, true, false), (name, isDone(thing), step.IsWorking));
    }

    /// <summary>
    /// Each row sets something going and returns the step that ends it, along with a question that
    /// tells whether it still goes.
    /// </summary>
    public static TheoryData<string, Func<Node, (ActionBase Step, Func<bool> IsGoing)>> LeftGoing => new()
    {
        {
            "movement", static thing =>
            {
                // Set going before the step is made, so there is something to end.
                var trembling = new ShakingAnimation { TransformToShake = thing };
                trembling.PlayAnimation();
                return (new StopAnimationsAction(trembling), () => trembling.IsPlaying);
            }
        },
        {
            "rain", static thing =>
            {
                // Nine seconds of particles outlast the test, so it is the fade that brings their
                // alpha down to 0.
                thing.Add(new ParticleSystem { Effect = Effects.Pop.Effect with { Duration = 9, Rate = 9 } });
                return (new FadeParticlesAction { TargetAlpha = 0, Duration = 0.3f, Particles = [thing.Add(new ParticlesPlayer())] }, () => thing.Get<ParticleSystem>()!.Alpha > 0);
            }
        },
        {
            "script", static thing =>
            {
                var script = thing.Add(new ScriptForTests());
                return (new StopScriptAction { StoppableReference = script }, () => script.IsGoing);
            }
        },
    };

    /// <summary>
    /// The least that can be stopped: it goes from the beginning until Stop is called.
    /// </summary>
    private sealed class ScriptForTests : Component, IStoppable
    {
        public bool IsGoing { get; private set; } = true;

        public void Stop() => IsGoing = false;
    }

    [Theory]
    [MemberData(nameof(LeftGoing))]
    public void WhatWasLeftGoingEndsWithALaterStep(string name, Func<Node, (ActionBase Step, Func<bool> IsGoing)> begin)
    {
        var (step, isGoing) = begin(scene.Add("Thing"));
        Add(step);
        Session.StepFor(0.5f);
        Assert.True(isGoing(), name);
        step.StartAction();
        // The step is done at once although the fade of the particles takes another 0.3 seconds.
        // What was going is therefore looked at only half a second later.
        Assert.False(step.IsWorking);
        Session.StepFor(0.5f);
        Assert.False(isGoing(), name);
    }

    [Theory]
    [InlineData(2, false)]
    [InlineData(0.5f, true)] // home in the middle of it
    public void SlowMotionLastsRealSecondsAndEndsWithItsScene(float seconds, bool leaves)
    {
        // If the slowed time also counted for the duration, 2 seconds at a scale of 0.2 would last
        // 10.
        var step = Add(new ChangeTimeScaleAction { TimeScale = 0.2f, Duration = 2 });
        step.StartAction();
        Session.StepFor(0.4f);
        Assert.Equal(0.2f, Time.Scale);
        // Leaving must bring back the normal speed early: the loop then runs for only half a
        // second, less than the duration.
        if (leaves)
            Session.Open("Menu", static _ => { });
        // Counts plain steps of the clock, so the length of the wait doesn't depend on the time
        // scale under test.
        for (var i = 0; i < seconds * Clock.StepsPerSecond; i++)
            Session.Step();
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void APictureIsColouredAndGetsItsOwnColourBack()
    {
        var picture = AddPicture();
        // The order matters: the picture has to be green before it can go back. The second step is
        // a new object made while the picture is green, so it can't take the colour it finds for
        // the original one.
        foreach (var (change, colour) in (ReadOnlySpan<(ChangeType, Color)>)[(ChangeType.ToColor, Color.Hex("#00FF00")), (ChangeType.ToOriginalColor, Color.White)])
        {
            var step = Add(new ColorChangeSpriteRendererAction(new ColorChangeSpriteRendererAction.Settings(picture, change, Color.Hex("#00FF00"))) { ChangeDuration = 0.5f });
            step.StartAction();
            // The change takes 0.5 seconds: at 0.3 the step is still busy, at 0.6 it is done and
            // the colour must match exactly.
            Session.StepFor(0.3f);
            Assert.True(step.IsWorking);
            Session.StepFor(0.3f);
            Assert.Equal((false, colour), (step.IsWorking, picture.Color));
        }
    }

    [Fact]
    public void OtherPicturesFadeOnWhenOneIsGone()
    {
        var (gone, other) = (AddPicture(), AddPicture());
        var step = Add(new FadeSpriteRendererAction(new SpriteFadeSettings(gone, other) { FadeType = FadeType.FadeOut }) { FadeDuration = 1 });
        step.StartAction();
        Session.StepFor(0.5f);
        // One of the two pictures goes halfway. The other has to reach 0 by 1.1 seconds, and the
        // step must end despite the loss.
        gone.Node.Destroy();
        Session.StepFor(0.6f);
        Assert.Equal(0, other.Alpha);
        Assert.False(step.IsWorking);
    }

    [Fact]
    public void TheLatestCameraStepHasTheCamera()
    {
        // This step is complete as soon as it starts but its movement goes on, so the next one
        // finds the camera on its way to 20.
        var first = Add(new CameraManipulationsAction { MovementTargetTransform = scene.Add("Far", new(20, 0, 0)), CompleteActionOnStart = true });
        var second = Add(new CameraManipulationsAction { MovementTargetTransform = scene.Add("Near", new(-5, 0, 0)), MovementDuration = 1 });
        first.StartAction();
        Session.StepFor(0.5f);
        second.StartAction();
        // Ample time for both movements. If the first still pulled at the camera, it would not
        // rest at -5.
        Session.StepFor(4);
        Assert.Equal(-5, camera.Node.X, 0.01f);
    }

    /// <summary>
    /// The cases differ in how long the finger stays down and how far it slides on the screen; all
    /// of them must count as a press.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 0)]
    [InlineData(0.9f, 0)] // a small child holds on
    [InlineData(0.2f, 25)] // and slips
    public void TheSearchTakesEveryPress(float seconds, float slip)
    {
        var (right, wrong) = (AddThing(-3), AddThing(3));
        var mistakes = 0;
        var step = Add(new ClickOnCorrectObjectAction
        {
            InteractionDetectors = [right],
            WrongInteractionDetectors = [wrong],
            WrongClicked = _ => mistakes++,
            WrongObjectToSpawnOnWrongClick = [static place => place.Add("Puff")],
        });
        Session.StepFor(0.1f);
        step.StartAction();
        // Two presses on the wrong thing: each counts as a mistake and leaves a puff at x = 3, and
        // the step goes on.
        Press(3);
        Press(3);
        Assert.True(step.IsWorking);
        Assert.Equal(2, mistakes);
        Assert.Equal([3, 3], scene.Children.Where(static node => node.Name == "Puff").Select(static puff => puff.X));
        Press(-3);
        Assert.False(step.IsWorking);
        // The right press from the first run must not count for the second, so the step works
        // again.
        step.StartAction(); // once more from the beginning
        Assert.True(step.IsWorking);

        InteractionDetector AddThing(float x)
        {
            var thing = scene.Add("Thing", new(x, 0, 0));
            thing.Add(new CircleCollider { Radius = 1 });
            return thing.Add(new InteractionDetector());
        }

        void Press(float x)
        {
            // The press begins at the middle of the thing as the camera shows it and ends slip
            // further to the right.
            var place = camera.WorldToScreen(new(x, 0, 0));
            Drag(place, place + new Vector2(slip, 0), seconds);
        }
    }

    [Fact]
    public void AThingThatIsFirstSeenInItsStepFindsItsPlace()
    {
        var target = scene.Add("Target");
        target.Add(new CircleCollider());
        var thing = scene.Add("Thing");
        // Hidden before its component is added and shown only after the step has started, so
        // waking the scene in Add comes too early for it.
        thing.Active = false;
        var step = Add(new DragToTargetAction { DraggableToTargetObjects = [thing.Add(new DraggableToTargetObject { Target = target.Add(new DraggableTarget()) })] });
        step.StartAction();
        thing.Active = true;
        Session.StepFor(0.1f);
        // The target must be there even though its thing was not awake when the step began.
        Assert.True(target.Active);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatIsNoLongerNeededGoesOnceAllLieThere(bool scriptGoesOn)
    {
        // The array matters: a lazy query would add new things to the scene each time it is gone
        // through.
        var things = Enumerable.Range(0, 2).Select(AddThing).ToArray();
        var outline = scene.Add("Outline");
        var step = Add(new DisableIfDraggedToTargetCompletedAction { ObjectsToDrag = things, ObjectsToDisable = [outline], CompleteActionOnStart = scriptGoesOn });
        var drag = Add(new DragToTargetAction { DraggableToTargetObjects = things });
        Session.StepFor(0.1f);
        drag.StartAction();
        // Starts after the drag step, which makes the things movable. With CompleteActionOnStart
        // it lets the script go on at once and still watches the things.
        step.StartAction();
        Assert.Equal(scriptGoesOn, !step.IsWorking);
        foreach (var thing in things)
        {
            // Checked before each drag, so the second round shows that one thing in place is not
            // enough.
            Assert.True(outline.Active);
            Drag(camera.WorldToScreen(thing.Node.WorldPosition), camera.WorldToScreen(thing.Target.Node.WorldPosition));
            // Leaves the thing time to come to rest at its target before the next check.
            Session.StepFor(1);
        }
        Assert.False(outline.Active);
        Assert.False(step.IsWorking);

        DraggableToTargetObject AddThing(int x)
        {
            // The pairs stand at x = 0 and x = 5, each thing at y = 2 above its target at y = -2.
            var (thing, target) = (scene.Add("Thing", new(x * 5, 2, 0)), scene.Add("Target", new(x * 5, -2, 0)));
            thing.Add(new CircleCollider());
            // The target has a shape but takes no touches for itself.
            target.Add(new CircleCollider { CatchesTouches = false });
            return thing.Add(new DraggableToTargetObject { Target = target.Add(new DraggableTarget()) });
        }
    }

    [Fact]
    public void BatterGoesAlongWithASpoonUntilItWasStirredForLongEnough()
    {
        var batter = scene.AddBlob("Batter").SkeletonAnimation;
        var spoon = scene.Add("Spoon", new(-3, 0, 0));
        spoon.Add(new CircleCollider());
        var step = Add(new WhiskChangeBonePositionAction { Draggable = spoon.Add(new DraggableObject()), SkeletonAnimation = batter, BoneName = "body", ActionDuration = 1 });
        Session.StepFor(0.1f);
        step.StartAction();
        // The finger stays down, as the spoon has to be held while its place is compared with that
        // of the bone.
        Drag(camera.WorldToScreen(spoon.WorldPosition), camera.WorldToScreen(new(2, 1, 0)), release: false);
        Assert.True(Vector3.Distance(spoon.WorldPosition, batter.PlaceOf(batter.Skeleton.FindBone("body")!)) < 0.05f);
        // The drag alone is shorter than the second of stirring that is asked for. The second that
        // follows, with the finger still down, completes it.
        Assert.True(step.IsWorking);
        Session.StepFor(1);
        Assert.False(step.IsWorking);
    }

    [Fact]
    public void AClipThatSomebodyElseHasStartedStays()
    {
        var figure = scene.AddBlob("Blob").SkeletonAnimation;
        var sequence = Add(new SpinePlaySequenceAction { SpineAnimationsPlayer = figure.Node.Add(new SpineAnimationsPlayer()), AnimationNames = ["Happy01", "Happy02"], WaitsForLastClip = true });
        sequence.StartAction();
        Session.StepFor(1);
        // Takes the track over while the sequence is still running.
        var other = figure.Skeleton.Tracks.Set(0, "Shake01", loop: true);
        Session.StepFor(2);
        // The sequence may neither put its own next clip over the foreign one nor wait for a clip
        // that no longer plays.
        Assert.Equal(other, figure.Skeleton.Tracks[0]);
        Assert.False(sequence.IsWorking);
    }

    [Theory]
    [InlineData("land", true)]
    [InlineData("splash", false)] // no clip has it: nothing to wait for
    public void AStepWaitsOnlyForMomentsThatCanCome(string moment, bool waits)
    {
        var figure = scene.AddBlob("Blob").SkeletonAnimation;
        var step = Add(new WaitForAnimationEventAction { SkeletonAnimation = figure, EventName = moment });
        step.StartAction();
        // A moment that none of the clips has ends the step at the start; one that exists keeps it
        // waiting, even though no clip plays yet.
        Assert.Equal(waits, step.IsWorking);
        figure.Skeleton.Tracks.Set(0, "Happy01", loop: false, start: 0.6f); // after its first landing
        // The clip began at 0.6 and is now at about 1.1, before the next landing. The 0.3 seconds
        // after that carry it past, to about 1.4.
        Session.StepFor(0.5f);
        Assert.Equal(waits, step.IsWorking);
        Session.StepFor(0.3f);
        Assert.False(step.IsWorking);
    }

    [Fact]
    public void EachLoadCountsForItself()
    {
        var isHere = false;
        // Holds the delivery back until isHere is set, so the steps can be stopped while the load
        // is still under way.
        Session.Get<ContentDelivery>().Trouble = _ => isHere ? DeliveryState.Succeeded : DeliveryState.Loading;
        var load = Add(new LoadAddressableAction { AssetReference = "Stage", Template = static content => content.Add("Camp").Add(new Camera()) });
        var begin = Add(new StartLoadedMilestoneAction { LoadObjectAction = load });
        load.StartAction();
        begin.StartAction();
        begin.StopAction();
        load.StopAction();
        // The first load was stopped before anything arrived. Only this second one may put a stage
        // into the scene, so exactly one is expected.
        load.StartAction();
        isHere = true;
        Session.StepFor(0.1f);
        var first = load.LoadedAddressableObject;
        Assert.Single(scene.Children, static node => node.Name == "Stage");
        Assert.DoesNotContain(Session.LogBook.Latest, static entry => entry.Type != LogType.Log); // who was stopped looks for no stage
        // Loading again replaces the stage: the object is another one, but there is still just one
        // of that name.
        load.StartAction();
        Session.StepFor(0.1f);
        Assert.NotEqual(first, load.LoadedAddressableObject);
        Assert.Single(scene.Children, static node => node.Name == "Stage");
        // Finds what it has to remove through the load step, so it takes away the stage of the
        // latest load.
        Add(new UnloadAddressableAction { LoadObjectAction = load }).StartAction();
        Session.StepFor(0.1f);
        Assert.DoesNotContain(scene.Children, static node => node.Name == "Stage");
    }

    [Fact]
    public void AMachineLooksFirstAtWhatLeadsThereFromAnywhere()
    {
        var node = scene.Add("Friend");
        // Rest lasts 1 second, play has no end of its own, and flee does nothing.
        var (rest, play, flee) = (node.Add(new WaitState { WaitingTime = 1 }), node.Add(new WaitState { WaitType = WaitType.Forever }), node.Add(new EmptyState()));
        var machine = node.Add(new StateMachine());
        var isAfraid = false;
        machine.AddTransition(rest, play, () => !rest.IsStateWorking());
        machine.AddTransition(play, rest, () => isAfraid);
        // Shares its condition with the way from play to rest. Once afraid, both are open, and the
        // one from anywhere must win although it was added last.
        machine.AddAnyTransition(flee, () => isAfraid);
        machine.StartStateMachine(rest);
        // At 0.9 seconds rest is still waiting; at 1.1 its wait is over and the machine has gone
        // on to play.
        Session.StepFor(0.9f);
        Assert.Equal(rest, machine.CurrentState);
        Session.StepFor(0.2f);
        Assert.Equal(play, machine.CurrentState);
        isAfraid = true;
        Session.StepFor(0.1f);
        Assert.Equal(flee, machine.CurrentState);
        // Leaving play has to end its wait, which would otherwise never run out.
        Assert.False(play.IsStateWorking());
    }

    /// <summary>
    /// Writes reports down as text instead of sending them.
    /// </summary>
    private sealed class Reports : IAnalyticsService
    {
        public readonly List<string> Sent = [];

        /// <summary>
        /// Missing parts become empty text, and Trim removes the spaces they leave at the end:
        /// Baker with the category Skip alone becomes "Baker Skip".
        /// </summary>
        public void TrackEvent(SharedAnalyticsEventKeyword keyword, string? category, string? action, string? label, double? value = null) => Sent.Add($"{keyword} {category} {action} {label}".Trim());

        /// <summary>
        /// Ignores the key, so an event that is reported twice would show up twice in the list.
        /// </summary>
        public void TrackEventOnce(string key, SharedAnalyticsEventKeyword keyword, string? category, string? action, string? label, double? value = null) => TrackEvent(keyword, category, action, label, value);
    }

    [Fact]
    public void AScriptWaitsForStepsInsideSteps()
    {
        var reports = new Reports();
        // Set before the script is built, so that its reports land in the list from the first one
        // on.
        Services.Analytics = reports;
        List<string> said = [];
        var script = new RolePlayScript(scene, new() { ActivityName = ActivityName.Professions_Baker, Scene = Scenes.None, DisplayName = "Test" });
        // The two branches run side by side: kneaded comes at 0.2 seconds, shaped at 0.4 and hot
        // at 1. Only when both are through is the count looked at; it is 3, so baked follows 0.2
        // seconds later and then eaten. The long wait keeps the milestone open, so the way home is
        // reported with its name.
        script.AddMilestone("Bake")
            .Together(
                oven => oven.Wait(1).Then(() => said.Add("hot")),
                dough => dough.Wait(0.2f).Then(() => said.Add("kneaded")).Wait(0.2f).Then(() => said.Add("shaped")))
            .If(() => said.Count == 3, yes => yes.Wait(0.2f).Then(() => said.Add("baked")), no => no.Then(() => said.Add("forgotten")))
            .Then(() => said.Add("eaten"))
            .Wait(100);
        Session.StepFor(2);
        Assert.Equal(["kneaded", "shaped", "hot", "baked", "eaten"], said);
        Tap(Wumbles.Engine.Testing.RobotTouch.OnScreen(scene.GetBelow<HomeButton>()!.Node));
        Assert.Equal(["Baker Funnel Bake Started", "Baker Home Bake"], reports.Sent);
    }
    [Fact]
    public void AButtonThatWasAwayIsReportedAgain()
    {
        var reports = new Reports();
        Services.Analytics = reports;
        var button = MilestoneSkipButton.Add(scene.AddCanvas("Buttons")).Node;
        // Without the name of the milestone as action, the report consists of keyword and category
        // alone.
        button.Add(new TrackButtonClick { Keyword = SharedAnalyticsEventKeyword.Baker, CategoryName = "Skip", SendMilestoneNameAsAction = false });
        // Shown, hidden and shown again, with a tap each time it is there. Two equal reports mean
        // that the button still listens after its return and doesn't listen twice.
        foreach (var isThere in (bool[])[true, false, true])
        {
            button.Active = isThere;
            Session.StepFor(0.1f);
            if (isThere)
                Tap(Wumbles.Engine.Testing.RobotTouch.OnScreen(button));
        }
        Assert.Equal(["Baker Skip", "Baker Skip"], reports.Sent);
    }
}
