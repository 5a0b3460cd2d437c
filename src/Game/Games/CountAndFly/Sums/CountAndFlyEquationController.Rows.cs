namespace Activities.CountAndFly;

/// <summary>Each sum is put together when its turn comes near, and gives its parts back when it is out of sight.</summary>
public sealed partial class CountAndFlyEquationController
{
    private const int InitialRowAmount = 2;
    private const int OldRowRecycleIndexModifier = 2;
    private const int LandRowIndex = 0; // the only sum that stands on the ground
    private const int MinNumberGuessRows = 1; // there
    private const int MaxNumberGuessRows = 3;

    private readonly List<CountAndFlyRowInstance> activeRows = [];

    public required CountAndFlyMapGenerator MapGenerator { get; init; }

    public required CountAndFlyObjectFactory ObjectFactory { get; init; }

    /// <summary>In this order; each number of a sum has another one.</summary>
    public required IReadOnlyList<SimpleColorType> Colors { get; init; }

    /// <summary>All who will join, in this order. They fly to the end, so nobody is lent twice.</summary>
    public required Queue<Passenger> Wumbles { get; init; }

    /// <summary>All so far; who is two or more below has given its parts away.</summary>
    public IReadOnlyList<CountAndFlyRowInstance> Rows => activeRows;

    public int EquationLength => MapGenerator.EquationPath.Count;

    /// <summary>While the scene is built, so that what is seen first is ready when it opens.</summary>
    public void TryInit()
    {
        var map = MapGenerator.Map;
        ObjectFactory.Init(
            new(EquationObjectType.Flying, AddVehicle, PrewarmCount: 4),
            new(EquationObjectType.Simple, parent => CountAndFlySimpleInteractiveObject.Add(parent, map.CountAndFlySpaceSprites[0]), PrewarmCount: 4),
            new(EquationObjectType.MathSymbol, CountAndFlyMathSymbol.Add, PrewarmCount: 6),
            new(EquationObjectType.Equation, AnswerNumber.Add, PrewarmCount: 6));
        for (var i = 0; i < InitialRowAmount; i++)
            TrySpawnNextRow();

        CountAndFlyFlyingCarryObject AddVehicle(Node parent)
        {
            var vehicle = CountAndFlyFlyingCarryObject.Add(parent, map.CountAndFlyFlyingCarryObjects[0], ObjectFactory);
            vehicle.SuccessfulClickEvent += vehicle => Run(HandleRightGuess(vehicle));
            vehicle.FailedClickEvent += HandleCarryObjectFailedGuess;
            return vehicle;
        }
    }

    private void TrySpawnNextRow()
    {
        if (activeRows.Count < EquationLength)
            activeRows.Add(SpawnSingleRow(activeRows.Count, MapGenerator.EquationPath[activeRows.Count]));
    }

    private CountAndFlyRowInstance SpawnSingleRow(int index, CountAndFlyEquation equation)
    {
        var map = MapGenerator.Map;
        var isGrounded = index == LandRowIndex;
        var vehicle = map.GetFlyingCarryObjectByColor(ColorOf(index));
        var anchors = isGrounded ? CountAndFlyEquationObjectPositions.OnGround : vehicle.InSky;
        var node = Node.Add($"{equation.Left} + {equation.Right} = {equation.Result}", MapGenerator.GetEquationObjectPositions()[index]).Wake();
        CountAndFlyRowInstance row = new()
        {
            Index = index,
            Anchors = anchors,
            Equation = equation,
            Node = node,
            Left = SpawnNumber(anchors.NumberLeft, equation.Left, equation.Right, ColorOf(index + 3)),
            Right = isGrounded ? SpawnNumber(anchors.NumberRight, equation.Right, equation.Left, ColorOf(index + 5)) : null,
            Plus = SpawnSymbol(MathSymbolType.Plus, anchors.SignLeft),
            Equal = SpawnSymbol(MathSymbolType.Equal, anchors.SignRight),
            Result = ObjectFactory.GetObject<CountAndFlyFlyingCarryObject>(EquationObjectType.Flying, node, anchors.At(anchors.NumberResult)),
        };
        row.Result.Init(vehicle, equation.Result, isGrounded);
        row.Result.Board.EnableChoices(equation.Result, MapGenerator.ValidNumberRanges, isGrounded ? MinNumberGuessRows : MaxNumberGuessRows);
        row.Result.Node.Active = false; // until it comes
        if (isGrounded)
            return row; // there they stand in their own shadows
        CloudShadow.Add(node, anchors.At(anchors.NumberLeft), () => row.Left.Node);
        CloudShadow.Add(node, anchors.At(anchors.NumberRight), () => row.Right?.Node);
        CloudShadow.Add(node, anchors.At(anchors.NumberResult), () => row.Result.Node);
        return row;

        SimpleColorType ColorOf(int place) => Colors[place % Colors.Count];

        CountAndFlySimpleInteractiveObject SpawnNumber(float x, int count, int other, SimpleColorType color)
        {
            var number = ObjectFactory.GetObject<CountAndFlySimpleInteractiveObject>(EquationObjectType.Simple, node, anchors.At(x));
            var pair = isGrounded ? map.GetRandomLandSpriteWumbleSlotPair() : map.GetRandomSpaceSpriteWumbleSlotPair();
            number.Init(pair, isGrounded, count, color, mostInSum: isGrounded ? other : 0);
            number.PutWumblesInTheBoundsInstant(SpawnWumbles(count));
            return number;
        }

        CountAndFlyMathSymbol SpawnSymbol(MathSymbolType type, float x)
        {
            var symbol = ObjectFactory.GetObject<CountAndFlyMathSymbol>(EquationObjectType.MathSymbol, node, anchors.At(x));
            symbol.Init(type, anchors.SignScale);
            return symbol;
        }
    }

    private Passenger[] SpawnWumbles(int count)
    {
        var joining = new Passenger[count];
        for (var i = 0; i < count; i++)
        {
            joining[i] = Wumbles.Dequeue();
            joining[i].Node.Active = true;
        }
        return joining;
    }

    private void TryReturnOldRow(int currentRowIndex)
    {
        if (currentRowIndex >= OldRowRecycleIndexModifier)
            ReturnRow(activeRows[currentRowIndex - OldRowRecycleIndexModifier]);
    }

    private void ReturnRow(CountAndFlyRowInstance row)
    {
        foreach (var visual in (ICountAndFlyPooledVisual[])[row.Left, row.Plus, row.Right!, row.Equal])
            visual.ReturnToFactory();
        row.Node.Destroy();
    }
}
