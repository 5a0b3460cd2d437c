namespace Wumbles.Parents;

/// <summary>Marks the field that has the keyboard, and shakes it when it is full.</summary>
public sealed class FieldFrame : Component, IUsesPictures
{
    private const float ShakeWay = 10;
    private const float ShakeSeconds = 0.3f;

    private Tween shake;

    public required TextField Field { get; init; }

    public required UiImage Frame { get; init; }

    public void ListPictures(PictureNeeds needs) => needs.Add(Art.Ui.InputFieldActive);

    protected override void OnEnabled()
    {
        Field.Began += ShowActive;
        Field.Ended += ShowResting;
        Field.Overflowed += Shake;
    }

    protected override void OnDisabled()
    {
        Field.Began -= ShowActive;
        Field.Ended -= ShowResting;
        Field.Overflowed -= Shake;
        shake.Complete();
        Frame.Sprite = Art.Ui.InputField;
    }

    private void Shake()
    {
        if (!shake.IsRunning) // begun anew half-way, it would end beside its place
            shake = Node.PunchPosition(new(ShakeWay, 0, 0), ShakeSeconds, 6).Play(unscaled: true);
    }

    private void ShowActive(string text) => Frame.Sprite = Art.Ui.InputFieldActive;

    private void ShowResting(string text) => Frame.Sprite = Art.Ui.InputField;
}
