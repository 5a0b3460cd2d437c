using Activities.Tracing;

namespace Wumbles.Playground;

/// <summary>How each number from 1 to 20 dances.</summary>
internal static class NumberDancesScene
{
    private const int Columns = 7;

    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera());
        scene.Add("Background").Add(new SpriteRenderer { Sprite = Art.Games.Tracing.BgNumberStage, Order = -10 });
        foreach (var (i, number) in new TracingNumberCollectionDataset(1, 20).NumberCollections.Index())
        {
            var figures = scene.Add(number.CollectionName, new(-8 + i % Columns * 2.7f, 2 - i / Columns * 3.4f, 0));
            figures.Scale = new(0.32f);
            NumberFigure.AddAll(figures, number.Text);
            figures.Add(new Dancer { Dance = number.ActiveAnimation });
        }
    }

    private sealed class Dancer : Component
    {
        public required TracingNumberSpineAnimationName Dance { get; init; }

        protected override void OnStarted()
        {
            foreach (var figure in Node.AllBelow<NumberFigure>())
                figure.Dance(Dance);
        }
    }
}
