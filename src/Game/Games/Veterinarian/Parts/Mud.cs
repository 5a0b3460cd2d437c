using Wumbles;
using Zudadezadar.Gameplay.Shared;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Lies on head and body of the patient and goes along with them.</summary>
public sealed class Mud
{
    private readonly Node node;

    public Mud(Node patient)
    {
        node = patient.Add("Mud", Pet.PlaceOf(Pet.DrawingSize / 2));
        node.AddParts(Art.Games.Veterinarian.Mud, Clinic.OnFur);
        Pictures = [.. node.Children.Select(static part => part.Add(new DrawingFunctionality { DrawMode = DrawMode.Erase }))];
        node.Active = false;
    }

    public IReadOnlyList<DrawingFunctionality> Pictures { get; }

    public bool IsThere { set => node.Active = value; }
}
