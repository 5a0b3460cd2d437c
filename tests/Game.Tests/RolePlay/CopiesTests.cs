/*
 * Checks how MainFactory lends out objects and takes them back, and how LibrariesHolder finds
 * libraries and their items. Components are kept by the method that makes them and plain objects
 * by their type. A product that was made free is handed out again before a new one is built,
 * unless automatic clearing has destroyed it in the meantime.
 */
using Zudadezadar;

namespace Wumbles.Game.Tests;

/// <summary>What is built once and used again and again.</summary>
public sealed class CopiesTests : GameTest
{
    private static MainFactory factory => MainFactory.Instance;

    /// <summary>
    /// The method itself is the key: MakeDrop and MakeStone both yield a Thing, yet their copies
    /// are kept apart.
    /// </summary>
    private static Thing MakeDrop(Node parent) => parent.Add("Drop").Add(new Thing());

    private static Thing MakeStone(Node parent) => parent.Add("Stone").Add(new Thing());

    [Fact]
    public void ACopyThatIsFreeComesBackFromWhereverItWas()
    {
        var drop = factory.GetPrefabProduct(MakeDrop);
        var other = Session.Scene.Add("Other");
        drop.Node.SetParent(other);
        factory.MakePrefabProductFree(drop);
        Assert.False(drop.Node.Active);
        // The drop was freed while it lay beneath this node. It survives only because freeing it
        // has taken it out of there.
        other.DestroyNow();
        factory.MakePrefabProductFree(drop); // twice: nobody else gets it because of that
        Assert.NotSame(drop, factory.GetPrefabProduct(MakeStone));
        Assert.Same(drop, factory.GetPrefabProduct(MakeDrop));
        Assert.True(drop.Node.Active);
        Assert.NotSame(drop, factory.GetPrefabProduct(MakeDrop));
    }

    [Fact]
    public void ThereAreNeverMoreThanAllowed()
    {
        Assert.True(factory.TryGetPrefabProduct(MakeDrop, 2, out var first));
        Assert.True(factory.TryGetPrefabProduct(MakeDrop, 2, out _));
        Assert.False(factory.TryGetPrefabProduct(MakeDrop, 2, out _));
        // The limit of 2 counts copies in use, so giving one back makes room for the next request.
        factory.MakePrefabProductFree(first);
        Assert.True(factory.TryGetPrefabProduct(MakeDrop, 2, out _));
    }

    [Fact]
    public void CopiesThatNobodyAsksForGoAndThoseInUseStay()
    {
        factory.AutoClearNotUsedPrefabs = true;
        var (free, used) = (factory.GetPrefabProduct(MakeDrop), factory.GetPrefabProduct(MakeDrop));
        factory.MakePrefabProductFree(free);
        Session.StepFor(9);
        // Without a new start, the free copy would have waited 18 seconds by the next check. As it
        // is, it waits 9 and is still there, then 11 and is gone. The used one is not touched by
        // the clearing at all.
        Assert.Same(free, factory.GetPrefabProduct(MakeDrop)); // begins the time anew
        factory.MakePrefabProductFree(free);
        Session.StepFor(9);
        Assert.False(free.Node.IsDestroyed);
        Session.StepFor(2);
        Assert.Equal((true, false), (free.Node.IsDestroyed, used.Node.IsDestroyed));
    }

    [Fact]
    public void PlainObjectsAreKeptByTheirType()
    {
        var list = factory.GetClassProduct<List<int>>();
        Assert.NotSame(list, factory.GetClassProduct<List<int>>());
        factory.MakeClassProductFree(list);
        // A list of another type is asked for in between and must not use up the free one.
        factory.GetClassProduct<List<string>>();
        Assert.Same(list, factory.GetClassProduct<List<int>>());
    }

    [Fact]
    public void ALibraryGivesEachOfItsVariantsAndThePlacesOwnComesFirst()
    {
        DataTransferKeyLibrary own = new() { UniqueId = "keys", ItemsReferences = [new("hat", "red", "blue", "green"), new("shoe")] };
        // The shared library has the same id as the place's own but no items, so finding the wrong
        // one would show at once.
        LibrariesHolder.Instance.SharedLibraries = [new DataTransferKeyLibrary { UniqueId = "keys", ItemsReferences = [] }, new AudioLibrary { UniqueId = "sounds", ItemsReferences = [] }, new SpineAnimationsLibrary { UniqueId = "clips", ItemsReferences = [] }];
        LibrariesHolder.Instance.Libraries = [own];
        Assert.True(LibrariesHolder.Instance.TryGetLibrary("DataTransferKeys", "keys", out var found));
        Assert.Same(own, found);
        Assert.True(LibrariesHolder.Instance.TryGetLibrary("Audio", "sounds", out _));
        Assert.True(LibrariesHolder.Instance.TryGetLibrary("SpineAnimations", "clips", out _));
        // The id exists, but for another kind of library: kind and id must both match.
        Assert.False(LibrariesHolder.Instance.TryGetLibrary("Audio", "keys", out _));
        // Fifty draws are plenty to meet all three variants. A failed draw would add null as a
        // fourth value and be noticed.
        Assert.Equal(3, Enumerable.Range(0, 50).Select(_ => own.TryGetLibraryItem("hat", out string? hat) ? hat : null).Distinct().Count());
        // The type asked for decides the outcome: an item without variants has no single text to
        // give, but its list can be had and is empty.
        Assert.False(own.TryGetLibraryItem("shoe", out string? _));
        Assert.True(own.TryGetLibraryItem("shoe", out IReadOnlyList<string>? none) && none.Count == 0);
    }

    private sealed class Thing : Component;
}
