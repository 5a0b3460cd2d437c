using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>A duck and her three ducklings want to cross, and stay off the road from then on. The last one is late, and runs.</summary>
public static class DuckFamily
{
    private const float HalfCar = 5.3f;
    private const float HalfCrossing = 1.7f;
    private const float RoadMiddle = 858;

    private static readonly (DrawingName Drawing, float Size, float X, float Y, float GoalX, float GoalY)[] ducks =
        [(DuckMother, 0.84f, 140, 1004, 250, 752), (Duckling, 0.5f, 36, 996, 150, 748), (Duckling, 0.46f, -30, 1006, 88, 754), (Duckling, 0.42f, -10, 1200, 26, 748)];

    /// <param name="x">The middle of the crossing, in the world.</param>
    public static CrosswalkSituation Add(Node coast, Node car, float x)
    {
        coast.Put(Wumbles.Art.Games.Shared.Crosswalk, 960 + 100 * x, RoadMiddle, 0.8f, Garage.Behind + 3).Scale = new(0.62f, 0.8f, 1);
        var quack = (AudioPlayerFunctionality)"Mechanic/Quack";
        var crossing = coast.Add("Crossing").Add(new CrosswalkSituation
        {
            StopPosition = coast.Add("Line", new(x - HalfCrossing - HalfCar, 0, 0)),
            Pedestrians = [.. ducks.Select(duck => (AddDuck(duck), coast.Add("Other side", Props.At(960 + 100 * x + duck.GoalX, duck.GoalY))))],
        });
        crossing.OnSituationStarted += _ => quack.Play();
        crossing.OnSituationEnded += () => quack.Play();
        return crossing;

        Node AddDuck((DrawingName Drawing, float Size, float X, float Y, float GoalX, float GoalY) duck)
        {
            var node = coast.Add("Duck", Props.At(960 + 100 * x + duck.X, duck.Y));
            node.Scale = new(duck.Size);
            node.PutShadow(default, 1.7f, Garage.Behind + 4);
            // It stands on its feet.
            var figure = node.Add("Figure", new(-0.02f, 1.15f, 0)).AddParts(duck.Drawing, Garage.Behind + 5);
            node.Add(new RoadDepth { Car = car });
            node.Add(new Waddle { Figure = figure });
            return node;
        }
    }

    /// <summary>Its feet go as fast as it moves.</summary>
    private sealed class Waddle : Component
    {
        private const float StepLength = 0.45f;

        private Vector3 latest;
        private float way;
        private float gait;

        public required Node Figure { get; init; }

        protected override void OnStarted() => latest = Node.WorldPosition;

        protected override void OnStep()
        {
            var step = Vector3.Distance(Node.WorldPosition, latest);
            latest = Node.WorldPosition;
            way += step;
            gait += ((step > 0 ? 1 : 0) - gait) * 0.2f;
            var swing = MathF.Sin(way / StepLength * MathF.PI) * gait;
            Figure.Part("leg-left").Angle = 25 * swing;
            Figure.Part("leg-right").Angle = -25 * swing;
            Figure.Angle = 5 * swing;
            Figure.Part("head").Angle = 6 * MathF.Sin(Time.Sway * 3 + Node.Index);
        }
    }
}
