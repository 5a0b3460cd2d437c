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

    private const float FadeDuration = 0.15f;
    private const int MouthOrder = DirtOrder - 1;
    private const int LastOrder = MouthOrder - 1; // of the mouth over which the next one comes

    private static readonly Vector3 place = new(0, -1.95f, 0);

    private Layers current;
    private Layers last;

    private readonly record struct Layers(SpriteRenderer Clean, SpriteRenderer Dirty);

    public required CloseUpFace Face { get; init; }

    /// <summary>It is out only where a step is about it.</summary>
    public required Node Tongue { get; init; }

    public MouthState CurrentMouthState { get; private set; } = MouthState.None;

    /// <param name="fur">Its colour, as the drawings name it.</param>
    public static ActivityPartsMouth Add(Node scene, string fur)
    {
        var room = scene.Add("CloseUp");
        room.AddBackdrop(BgCloseUp);
        room.Add(new LaterPictures { Sprites = [MouthTeeth, MouthTeethDirty, MouthOpen, MouthOpenDirty, MouthTongue, MouthTeethShine] });
        var tongue = room.Add("Tongue", new(0, -2.9f, 0));
        tongue.Add(new SpriteRenderer { Sprite = TongueOut, Order = TongueOrder });
        tongue.Active = false;
        return room.Add(new ActivityPartsMouth { Face = CloseUpFace.Add(room, new($"games/TeethCleaning/face-{fur}")), Tongue = tongue, current = AddLayers(), last = AddLayers() });

        Layers AddLayers() => new(AddLayer("Mouth"), AddLayer("Dirt"));

        SpriteRenderer AddLayer(string name) => room.Add(name, place).Add(new SpriteRenderer { Alpha = 0 });
    }

    /// <summary>The next mouth comes over the last one.</summary>
    public void ChangeMouthState(MouthState state)
    {
        if (state == CurrentMouthState)
            return;
        CurrentMouthState = state;
        Tongue.Active = state == MouthState.ShowingTongue;
        PrepareMouthForTransition();
        (current.Clean.Sprite, current.Dirty.Sprite) = FindPictures(state);
        FadeMouthLayer(current.Clean);
        FadeMouthLayer(current.Dirty);
    }

    /// <summary>All of it lies under foam.</summary>
    public void HideDirt() => current.Dirty.Alpha = 0;

    /// <summary>A light runs over the teeth.</summary>
    public SpriteRenderer Shine()
    {
        var shine = Node.Add("Shine", place).Add(new SpriteRenderer { Sprite = MouthTeethShine, Order = DirtOrder + 1, Alpha = 0 });
        FadeMouthLayer(shine, 0.4f);
        return shine;
    }

    public static void FadeMouthLayer(SpriteRenderer layer, float duration = FadeDuration, bool fadeIn = true) => layer.FadeTo(fadeIn ? 1 : 0, duration, Ease.OutSine).Play();

    private void PrepareMouthForTransition()
    {
        (current, last) = (last, current);
        last.Clean.Order = last.Dirty.Order = LastOrder;
        (current.Clean.Order, current.Dirty.Order) = (MouthOrder, DirtOrder);
        (current.Clean.Alpha, current.Dirty.Alpha) = (0, 0);
    }

    private static (Sprite Clean, Sprite? Dirty) FindPictures(MouthState state) => state switch
    {
        MouthState.ShowingTeeth => (MouthTeeth, MouthTeethDirty),
        MouthState.ShowingMouth => (MouthOpen, MouthOpenDirty),
        MouthState.ShowingTongue => (MouthTongue, null),
        _ => (MouthTeeth, null),
    };
}
