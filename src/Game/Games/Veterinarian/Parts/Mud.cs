namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Lies on head and body of the patient and goes along with them.</summary>
public sealed class Mud
{
    private readonly Node body;
    private readonly Node head;

    public Mud(Node patient)
    {
        var node = patient.Add("Mud", Pet.PlaceOf(Pet.DrawingSize / 2)).AddParts(Art.Games.Veterinarian.Mud, Clinic.OnFur);
        (body, head) = (node.Part("body"), node.Part("head"));
        Pictures = [.. node.Children.Select(static part => part.Add(new DrawingFunctionality { DrawMode = DrawMode.Erase }))];
        Vanish();
    }

    public IReadOnlyList<DrawingFunctionality> Pictures { get; }

    public void PutOn(Pet pet)
    {
        head.SetParent(pet.Head);
        body.Active = head.Active = true;
    }

    public void Vanish() => body.Active = head.Active = false;
}
