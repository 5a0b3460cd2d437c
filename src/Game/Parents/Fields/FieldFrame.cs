namespace Wumbles.Parents;

/// <summary>Marks the field that has the keyboard.</summary>
public sealed class FieldFrame : Component, IUsesPictures
{
    public required TextField Field { get; init; }

    public required UiImage Frame { get; init; }

    public void ListPictures(PictureNeeds needs) => needs.Add(Art.Ui.InputFieldActive);

    protected override void OnEnabled()
    {
        Field.Began += ShowActive;
        Field.Ended += ShowResting;
    }

    protected override void OnDisabled()
    {
        Field.Began -= ShowActive;
        Field.Ended -= ShowResting;
        Frame.Sprite = Art.Ui.InputField;
    }

    private void ShowActive(string text) => Frame.Sprite = Art.Ui.InputFieldActive;

    private void ShowResting(string text) => Frame.Sprite = Art.Ui.InputField;
}
