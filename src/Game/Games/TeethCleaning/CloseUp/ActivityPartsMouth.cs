using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

public enum MouthState
{
    /// <summary>The step is in the bathroom.</summary>
    None = -1,
    ShowingTeeth = 0,
    ShowingMouth = 1,
    ShowingTongue = 2,
    ShowingShinyTeeth = 3,
}

/// <summary>The mouth as big as the screen, in the face that feels it.</summary>
public sealed class ActivityPartsMouth : Component
{
    /// <summary>Of what lies on the teeth.</summary>
    public const int DirtOrder = 11;

    public const int TongueOrder = 20;

    public const float FadeDuration = 0.15f;

    private const float StretchSeconds = 0.35f;
    private const int MouthOrder = DirtOrder - 1;

    private static readonly Vector3 place = new(0, -1.95f, 0);

    public required CloseUpFace Face { get; init; }

    public required SpriteRenderer Clean { get; init; }

    public required SpriteRenderer Dirty { get; init; }

    /// <summary>It is out only where a step is about it.</summary>
    public required Node Tongue { get; init; }

    public MouthState CurrentMouthState { get; private set; } = MouthState.None;

    /// <param name="fur">Its colour, as the drawings name it.</param>
    public static ActivityPartsMouth Add(Node scene, string fur)
    {
        var room = scene.Add("CloseUp");
        room.AddBackdrop(BgCloseUp);
        room.Add(new LaterPictures { Sprites = [MouthTeeth, MouthTeethDirty, MouthOpen, MouthOpenDirty, MouthTongue, MouthTeethShine] });
        var face = CloseUpFace.Add(room, new($"games/TeethCleaning/face-{fur}"));
        var mouth = room.Add("Mouth", place); // after the face: the glass shows all in the order of the tree
        var tongue = room.Add("Tongue", new(0, -2.9f, 0));
        tongue.Add(new SpriteRenderer { Sprite = TongueOut, Order = TongueOrder });
        tongue.Active = false;
        return room.Add(new ActivityPartsMouth { Face = face, Clean = AddLayer("Clean", MouthOrder), Dirty = AddLayer("Dirty", DirtOrder), Tongue = tongue });

        SpriteRenderer AddLayer(string name, int order) => mouth.Add(name).Add(new SpriteRenderer { Order = order });
    }

    /// <summary>It opens wide as the next one. Faded into each other, they would be two mouths at once.</summary>
    public void ChangeMouthState(MouthState state)
    {
        if (state == CurrentMouthState)
            return;
        CurrentMouthState = state;
        Tongue.Active = state == MouthState.ShowingTongue;
        (Clean.Sprite, Dirty.Sprite) = FindPictures(state);
        Dirty.Alpha = 1;
        if (Node.ActiveInTree)
            Clean.Node.Parent!.PunchScale(new(0.03f, 0.07f, 0), StretchSeconds, 1).Play();
    }

    /// <summary>All of it lies under foam.</summary>
    public void HideDirt() => Dirty.Alpha = 0;

    /// <summary>A light runs over the teeth.</summary>
    public SpriteRenderer Shine()
    {
        var shine = Node.Add("Shine", place).Add(new SpriteRenderer { Sprite = MouthTeethShine, Order = DirtOrder + 1, Alpha = 0 });
        FadeMouthLayer(shine, FadeDuration);
        return shine;
    }

    public static void FadeMouthLayer(SpriteRenderer layer, float duration, bool fadeIn = true) => layer.FadeTo(fadeIn ? 1 : 0, duration, Ease.Linear).Play();

    private static (Sprite Clean, Sprite? Dirty) FindPictures(MouthState state) => state switch
    {
        MouthState.ShowingTeeth => (MouthTeeth, MouthTeethDirty),
        MouthState.ShowingMouth => (MouthOpen, MouthOpenDirty),
        MouthState.ShowingTongue => (MouthTongue, null),
        _ => (MouthTeeth, null),
    };
}
