using Zudadezadar.Gameplay.Police;

namespace Wumbles.Game.Tests.Games.Police;

public sealed class HidingPlaceTests : GameTest
{
    private static readonly Vector2[] shares = [.. from x in Enumerable.Range(0, 10) from y in Enumerable.Range(0, 10) select new Vector2(0.05f + 0.1f * x, 0.05f + 0.1f * y)];

    /// <summary>Whoever has seen an ear look out is right, however often the thing before it has hopped aside.</summary>
    [Theory]
    [InlineData("games/shared/toy-bunny", -3)]
    [InlineData("games/shared/toy-ball", 3)]
    public void AFingerOnWhatLooksOutMeetsTheToy(string toy, float coverX)
    {
        Session.Scene.Add(new Camera());
        var lost = AddThing(new(toy), 0);
        var cover = AddThing(new("games/shared/toy-suitcase"), coverX);
        var hiding = lost.Add(new HidingPlace(lost, cover));
        for (var touches = 0; touches < 4; touches++)
        {
            Session.StepFor(0.1f);
            var seen = lost.Get<Collider>()!.WorldBounds.Center;
            Assert.True(cover.Get<Collider>()!.DistanceTo(seen) > 0.2f, "A hand points at the cover.");
            var toyArea = lost.Get<SpriteRenderer>()!.WorldBounds;
            foreach (var share in shares)
            {
                var place = toyArea.Min + share * toyArea.Size;
                Assert.Equal(cover.Get<SpriteRenderer>()!.WorldBounds.Contains(place) ? cover : lost, Session.Pick(Session.MainCamera!.WorldToScreen(place.WithZ(0))));
            }
            cover.X = hiding.GiveWay();
        }
    }

    private Node AddThing(DrawingName drawing, float x)
    {
        var thing = Session.Scene.Put(drawing, 960 + 100 * x, 540, 0.65f);
        thing.Add(new BoxCollider { Size = thing.Get<SpriteRenderer>()!.Bounds.Size });
        thing.Add(new InteractionDetector());
        return thing;
    }
}
