namespace Zudadezadar.Gameplay.Baker;

/// <summary>Whoever has begun with one of them is shown how to go on with it.</summary>
public sealed class TapToChangeGameobjectActionHelper(TapToChangeActiveGameobject action)
{
    public IEnumerable<ChildsTurnAction.Chance> Chances =>
        action.Things.Where(thing => action.TapsLeft(thing) > 0).OrderBy(action.TapsLeft).Take(1).Select(static thing => new ChildsTurnAction.Chance(thing.InteractionDetector.Node));
}
