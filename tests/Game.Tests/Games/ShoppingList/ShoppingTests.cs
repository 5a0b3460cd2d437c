using Activities.Products;
using Activities.ShoppingList;

namespace Wumbles.Game.Tests.Games.ShoppingList;

public sealed class ShoppingTests() : ActivityTest<ShoppingListActivityManager>(ActivityName.ShoppingList)
{
    private Vector2 Cart => Session.MainCamera!.WorldToScreen(Game.CustomerController.ShoppingCart.Opening);

    private Vector2 Customer => RobotTouch.OnScreen(Game.CustomerController.Node) + new Vector2(0, 100);

    /// <summary>On the screen, and not behind the customer.</summary>
    private StoreItem Product(Func<StoreItemData, bool> isMeant) =>
        Game.ShelvesManager.Items.First(item => item.IsThere && isMeant(item.Data) && RobotTouch.OnScreen(item.Node) is { X: > 100 and < 1800, Y: > 500 });

    private bool IsWanted(StoreItemData item) => Game.ShoppingList.IsWanted(item.Type);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AWantedProductIsPulledAnyWayAndLandsInTheCart(bool toCart)
    {
        Open(1);
        var product = Product(IsWanted);
        var camera = Session.MainCamera!.Node.WorldPosition;
        var place = RobotTouch.OnScreen(product.Node);

        Drag(place, place + new Vector2(300, 0), release: false); // sideways first, as if to look along the aisle
        Assert.True(product.IsDragging);
        Assert.Equal(camera, Session.MainCamera.Node.WorldPosition);
        Session.Input.Move(toCart ? Cart : Customer);
        Session.StepFor(0.1f);
        Session.Input.Release(toCart ? Cart : Customer);
        Session.StepFor(3);

        Assert.False(product.Node.Active);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatIsNotWantedIsBackOnItsShelf(bool toCart)
    {
        Open(3);
        var food = Product(item => !IsWanted(item));
        var home = food.Node.WorldPosition;

        Drag(RobotTouch.OnScreen(food.Node), toCart ? Cart : Customer);
        Session.StepFor(3);

        Assert.True(food.IsThere);
        Assert.Equal(0, Vector3.Distance(home, food.Node.WorldPosition), 0.001f);
    }

    [Fact]
    public void APriceBelongsToWhatStandsAboveIt()
    {
        Open(3);
        var product = Product(IsWanted);
        Tap(Session.MainCamera!.WorldToScreen(product.Node.ToWorld(new(0, -product.Data.Foot - 0.3f, 0))));
        Assert.True(product.IsJumping);
    }

    [Fact]
    public void TheHandleFoldsTheListAndOpensItAgain()
    {
        Open(3);
        Session.StepFor(2);
        var handle = Game.ShoppingList.Node.Child("List")!.Child("Handle")!;
        var open = RobotTouch.OnScreen(handle);
        Tap(open);
        Session.StepFor(1);
        Assert.InRange(RobotTouch.OnScreen(handle).Y, 0, open.Y - 200);
        Tap(RobotTouch.OnScreen(handle));
        Session.StepFor(1);
        Assert.Equal(open.Y, RobotTouch.OnScreen(handle).Y, 1f);
    }

    /// <summary>Chewing isn't more important than the child.</summary>
    [Fact]
    public void WhoeverStillChewsTakesTheRightThingAtOnce()
    {
        Open(1, seed: 2);
        Drag(RobotTouch.OnScreen(Product(item => item.IsEdible && !IsWanted(item)).Node), Customer);
        Session.StepFor(0.5f);
        Assert.False(Game.CustomerController.Paw.IsEnabled); // the food is in it
        var product = Product(IsWanted);
        Drag(RobotTouch.OnScreen(product.Node), Cart);
        Session.StepFor(0.2f);

        Assert.True(Game.CustomerController.Paw.IsEnabled);
        Assert.True(product.IsJumping);
    }

    [Fact]
    public void WhoeverChewsGoesAlongWithTheAisle()
    {
        Open(9);
        Drag(RobotTouch.OnScreen(Product(item => (item.IsEdible || item.IsDrinkable) && !IsWanted(item)).Node), Customer);
        Session.StepFor(0.1f);
        var from = Game.CustomerController.Node.X;
        var awning = Session.MainCamera!.WorldToScreen(Session.MainCamera.Node.WorldPosition with { Y = 3.3f });
        Drag(awning, awning - new Vector2(800, 0));
        Session.StepFor(0.6f);

        Assert.False(Game.CustomerController.Paw.IsEnabled); // it still chews
        Assert.True(Game.CustomerController.Node.X > from + 0.3f);
    }

    [Fact]
    public void FromLevelSevenOnEveryWishHasRelativesOnItsShelf()
    {
        Open(7);
        foreach (var shelf in Game.ShelvesManager.Items.GroupBy(item => item.Node.Parent))
            Assert.All(shelf.DistinctBy(item => item.Data.Type).CountBy(item => item.Data.Family), family => Assert.Equal(3, family.Value));
    }

    /// <summary>On a shelf as on the list: what is wanted can be seen.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(5)]
    [InlineData(7)]
    [InlineData(9)]
    public void NobodyStandsBeforeTheGoods(int level)
    {
        Open(level);
        var heads = Game.CustomerController.Character.SkeletonAnimation.Body.Transform(Game.CustomerController.Character.Node.WorldMatrix).Top;
        var lowest = Game.ShelvesManager.Items.Min(item => item.Node.WorldPosition.Y - item.Data.Foot * item.Node.WorldScale.Y);
        Assert.InRange(lowest, heads, 0);
    }

    /// <summary>A tall window shows as much of the shelves' height as a wide one, and the customer stays in it.</summary>
    [Fact]
    public void InATallWindowTheShelvesFillTheHeight()
    {
        Session.Screen.Margin = new(0, 180);
        Open(3);
        var view = Session.MainCamera!.WideView;
        Assert.Equal(10.8f, view.Height, 0.01f);
        Assert.InRange(Game.CustomerController.Node.X, view.X + 1.4f, 0);
    }
}
