namespace Zudadezadar.Gameplay.Baker;

/// <summary>A cake for friends, from the first egg to the last crumb.</summary>
public static class BakerScene
{
    public static BaseActivityData CreateData() =>
        RolePlayData.Create(ActivityName.Professions_Baker, "Baker", Palette.Tangerine, "Kitchen", "Following a recipe, then decorating freely");

    public static void Build(Node scene)
    {
        var bakery = new Bakery(scene, new RolePlayScript(scene, CreateData()));
        Mixing.Add(bakery);
        Stirring.Add(bakery);
        Filling.Add(bakery);
        Baking.Add(bakery);
        Icing.Add(bakery);
        Decorating.Add(bakery);
        Party.Add(bakery);
    }
}
