using Wumbles.Characters;
using Zudadezadar;
using Zudadezadar.Gameplay.Mechanic.Dressup;

namespace Wumbles.Game.Tests;

/// <summary>What stages tell later ones, and what depends on that.</summary>
public sealed class MemoryTests : GameTest
{
    private readonly Node scene;

    public MemoryTests() => scene = Session.Scene;

    [Theory]
    [InlineData(null, false, true)] // what was never handed on is a no
    [InlineData(null, true, false)]
    [InlineData(true, true, true)]
    [InlineData(false, true, false)]
    public void AnEarlierAnswerDecides(bool? answer, bool required, bool isMet)
    {
        if (answer is { } given)
            Start(new DataTransferBooleanSetAction { DataSetter = new("hat", given) });
        var condition = new DataTranferBooleanCondition(new DataTransferBoolChecker(new("hat") { RemoveDataAfterGetting = false }, required));
        Assert.Equal(isMet, condition.IsConditionMet());
        new SetBooleanConditionRunner { ConditionMetDataSetter = new("met"), ConditionNotMetDataSetter = new("met", false) }.Run(condition.IsConditionMet());
        Assert.Equal(isMet, new DataTransferGetter<bool>("met").GetData());
        Assert.False(new DataTransferGetter<bool>("met").TryGetData(out _));
    }

    [Fact]
    public void AnObjectBelowAHiddenOneIsHidden()
    {
        var (house, other) = (scene.Add("House"), scene.Add("Other"));
        var lamp = house.Add("Lamp");
        var condition = new GameObjectStateCondition(new(GameObjectState.Active, other), new(GameObjectState.Inactive, lamp));
        Assert.False(condition.IsConditionMet());
        house.Active = false;
        Assert.True(condition.IsConditionMet());
    }

    [Fact]
    public void WhatWasPaintedIsSeenOnOtherPicturesLaterAndTheToolsComeAlong()
    {
        var (painted, brush) = (Draw("Cake"), scene.Add("Brush"));
        painted.PrepareDrawing();
        painted.DrawCircle(new(0.5f), new(0.2f));
        Start(new SetDrawingTransferDataAction { DrawingDataSetter = new("cake", [painted], brush) });
        Session.Open("Next", static _ => { });
        Session.StepFor(0.1f);
        Assert.Equal((false, false), (brush.IsDestroyed, brush.ActiveInTree));

        Renderer[] others = [Draw("A").DrawingRenderer, Draw("B").DrawingRenderer];
        var leadsNowhere = new ActionStartFunctionality { StartNextActionOnComplete = false };
        var (found, nothing) = (new Done { ActionStartFunctionality = leadsNowhere }, new Done { ActionStartFunctionality = leadsNowhere });
        Session.Scene.Add("Then").Add(found);
        Session.Scene.Add("Else").Add(nothing);
        var step = new ApplyDrawingTransferDataAction { ActionStartFunctionality = leadsNowhere, DrawingDataApplier = new("cake", others), ConditionalActionsStart = new() { StartActionsIfConditionMet = [found], StartActionsIfConditionNotMet = [nothing] } };
        Start(step);
        Assert.Same(painted.RenderTexturesHolder.MaskRenderTexture, others[0].OwnMaterial("Mask").Values["_MaskTex"]);
        Assert.True(brush.ActiveInTree);
        Assert.Equal((1, 0), (found.Times, nothing.Times));
        step.StartAction();
        Assert.Equal((1, 1), (found.Times, nothing.Times));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APoleStaysBareOnlyWithoutAFlag(bool wasChosen)
    {
        var pole = scene.AddBlob("Pole").SkeletonAnimation;
        var slot = pole.Figure.Slots[^1].Name;
        bool[] chosen = [false, wasChosen];
        DataTransferService.Current.Set("flags", chosen);
        var load = scene.Add("Load").Add(new DataTransferApplyGameObjectStatesAction { DataGetter = new("flags"), GameObjects = [scene.Add("Star"), scene.Add("Heart")] });
        scene.Add("Helper").Add(new EmptyFlagSkinSetter { LoadFlagAction = load, SpineAttachmentsSetter = pole.Node.Add(new SpineAttachmentsSetter { SkeletonAnimation = pole }), EmptySpineAttachmentSettings = new(slot, Art.ItemStar) });
        Session.StepFor(0.1f);
        load.StartAction();
        Assert.Equal(!wasChosen, pole.Skeleton.Skin.TryFind(pole.Figure.SlotIndex(slot), slot, out var worn) && worn is PlaceAttachment);
    }

    private DrawingFunctionality Draw(string name) => new() { DrawingRenderer = Session.Scene.Add(name).Add(new SpriteRenderer { Sprite = Art.Games.Veterinarian.Sponge }) };

    private void Start(ActionBase step)
    {
        Session.Scene.Add("Step").Add(step);
        Session.StepFor(0.1f);
        step.StartAction();
    }

    private sealed class Done : ActionBase
    {
        public int Times { get; private set; }

        public override void StartAction()
        {
            base.StartAction();
            Times++;
            ActionCompleted();
        }
    }

    public static TheoryData<string, Func<Node, ITransferDataSetter>, Func<string, Node?>> HandedOver => new()
    {
        { "object", static thing => new GameObjectTransferDataSetter("object", thing), static key => new DataTransferGetter<Node>(key).GetData() },
        { "part", static thing => new ScriptComponentTransferDataSetter("part", thing.Get<SpriteRenderer>()!), static key => new DataTransferGetter<Component>(key).GetData()?.Node },
    };

    [Theory]
    [MemberData(nameof(HandedOver))]
    public void AThingThatIsHandedOverIsInTheNextScene(string key, Func<Node, ITransferDataSetter> make, Func<string, Node?> take)
    {
        var hat = scene.Add("Hat");
        hat.Add(new SpriteRenderer());
        make(hat).SetData();
        Session.Open("Next", static _ => { });
        Session.StepFor(0.1f);
        Assert.Same(hat, take(key));
        Assert.Equal((Session.Scene, true), (hat.Parent, hat.ActiveInTree));
    }
}
