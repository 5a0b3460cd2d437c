namespace Activities.CountingBites;

/// <summary>The long arm's paw: it goes anywhere, with the arm from its shoulder behind it and the food in it.</summary>
public sealed class PawControlBone : Component
{
    public required HoldingArm Arm { get; init; }

    public required UiImage Food { get; init; }

    /// <summary>On the screen.</summary>
    public Vector3 Paw => Node.WorldPosition;

    /// <summary>Otherwise the Wumble has its short arm.</summary>
    public bool IsSeen
    {
        get => Arm.IsEnabled;
        set => Arm.IsEnabled = value;
    }

    /// <summary>In front of the Wumble, whose own arm grows so long.</summary>
    public static PawControlBone Add(Node corner, WumbleSkins skin, SkeletonRenderer wumble)
    {
        var (arm, paw, fingers) = (corner.AddUi("Arm", default), corner.AddUi("Paw", default), corner.AddUi("Fingers", default));
        var food = paw.AddUi("Food", default).Add(new UiImage { CatchesTouches = false, Alpha = 0 });
        return paw.Add(new PawControlBone
        {
            Food = food,
            Arm = arm.Add(new HoldingArm
            {
                Figure = wumble,
                Look = WumbleLooks.All.First(look => look.Skin == skin),
                Thing = paw,
                FingersNode = fingers,
                IsOverEdge = true,
                BendsUp = true,
                ShadowBelow = 65,
                Longest = float.PositiveInfinity,
                IsEnabled = false,
            }),
        });
    }

    public void MoveBoneTo(Vector3 place) => Node.WorldPosition = place;

    /// <summary>The fingers close: from now on the piece goes where the paw goes.</summary>
    public void Take(Ingredient piece)
    {
        Food.Sprite = piece.SpriteRenderer.Sprite;
        Food.Node.Rect!.SizeDelta = piece.SizeOnScreen;
        Food.Node.WorldAngle = piece.Node.WorldAngle;
        Food.Alpha = 1;
        piece.SpriteRenderer.IsEnabled = piece.Shadow.IsEnabled = false;
    }

    /// <summary>The piece is where the paw was.</summary>
    public void LetGo(Ingredient piece)
    {
        Food.Alpha = 0;
        piece.Node.WorldPosition = Session.MainCamera!.ScreenToWorld(Paw.XY());
    }
}
