using Zudadezadar.Gameplay.Baker;

namespace Wumbles.Playground;

/// <summary>How things move, fade and shake.</summary>
internal static class PlaceKitThings
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
        var place = scene.Add("Things");
        var weighing = AddScale(place);
        var star = place.Put(Art.ItemStar, 500, 700, order: 6);
        star.Add(new IdleRotateAnimation { PauseDuration = 1 });
        var moon = place.Put(Art.Foods.Lemon, 500, 300, 0.6f, order: 6);
        moon.Add(new ObjectPositionFollower { ObjectToFollow = star, Offset = new(0, 2.4f, 0) });
        moon.Add(new IdleScaleAnimation { ScaleAmount = new(1.2f, 1.2f, 1) });
        var dish = place.Put(Art.Foods.Pear, 960, 700, 1.6f, order: 5);
        var below = dish.Add("Below").Add(new SpriteRenderer { Order = 4 });
        var area = dish.Add(new CircleCollider { Radius = 1.2f, CatchesTouches = false });
        var sponge = place.Put(Art.ItemToothbrush, 960, 950, 0.7f, order: 8);
        sponge.Add(new BoxCollider { Size = new(4, 2) });
        place.Active = false;
        var goal = place.Add("Goal", Props.At(600, 760));
        script.AddMilestone("Things")
            .Then(() => (scene.GetBelow<Camera>()!.Node.X, place.Active) = (0, true))
            .Then(new MoveToChangeSprite
            {
                Tool = sponge.Add(new DraggableObject()),
                ActiveArea = area,
                Sprites = [new(Art.Foods.Apple, Ease.InOutSine), new(Art.Foods.Lemon)],
                SpriteRendererA = dish.Get<SpriteRenderer>()!,
                SpriteRendererB = below,
            })
            .Then(weighing)
            .Then(new ObjectsManipulationsAction { ObjectToManipulate = star, MovementTargetTransform = goal, RotationTarget = 180, TargetScale = new(1.5f) })
            .Then(new CameraShakeAction { Duration = 0.4f })
            .Then(new FadeSpriteRendererAction(new SpriteFadeSettings(moon.Get<SpriteRenderer>()!) { FadeType = FadeType.FadeOut }))
            .Behind(script.TransitionScreen, () => place.Active = false)
            .IfSkipped(() => place.Active = false);
    }

    /// <summary>The key A puts more onto it.</summary>
    private static AnimateScalesSpringAction AddScale(Node place)
    {
        var load = place.Add("Load", Props.At(1500, 700));
        load.Put(Art.Games.Baker.ScalePlate, 960, 540, order: 3);
        load.Position = Props.At(1500, 700);
        var spring = place.Put(Art.Games.Baker.ScaleSpring, 1500, 860, order: 2, pivot: new(110, 160));
        place.Put(Art.Games.Baker.ScaleBase, 1500, 890, order: 3, pivot: new(280, 85));
        var digits = place.AddWorldCanvas("Weight", new(160, 90), Props.At(1500, 885), 4).AddUiFill("Text").Add(new Label { Text = "0", Size = 76, Color = Color.Hex("#5A409F") });
        var scale = place.Add(new ScalesSpringAnimation { Spring = spring, SpringAttachPoint = spring.Add("Top", new(0, 1.6f, 0)), Bowl = load, WeightText = digits });
        var weighing = new AnimateScalesSpringAction { ScalesSpringAnimation = scale, TotalWeightToAdd = 50, FollowUpWeightCount = 3 };
        place.Add(new LeanSpringBounce { Scale = weighing });
        return weighing;
    }
}
