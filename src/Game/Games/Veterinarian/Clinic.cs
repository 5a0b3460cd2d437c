using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>The rooms, the doctor, and the guests, of whom one becomes the patient.</summary>
public sealed class Clinic
{
    /// <summary>From behind to before: what they are made of has a place among these.</summary>
    public const int Behind = 0, Furniture = 1, Seat = 2, Animal = 3, OnFur = 4, Front = 5, OverFront = 6, Foam = 7, Tool = 8;

    /// <summary>Of a pet that waits.</summary>
    public const float SizeOnBench = 0.74f;

    /// <summary>In units of the doctor's drawing.</summary>
    public const float ArmLength = 620;

    /// <summary>So does her long arm leave the face free.</summary>
    public const float BelowCheek = 60;

    private const float ChangesPaws = 0.3f;

    public static readonly Sleeve Sleeve = new(new("#FFFFFF", "#D5DDEC"), new("#3EBFB0", "#23968F"));

    private readonly SkeletonRenderer doctorFigure;
    private readonly Skin workClothes;
    private readonly Node guests;
    private readonly Node middleOfPatient;

    public Clinic(Node scene, RolePlayScript script)
    {
        Script = script;
        Day = Day.Today();
        WaitingRoom = AddRoom("Waiting room", BgClinic);
        Scale = WaitingRoom.Add("Scale");
        Bathroom = AddRoom("Bathroom", BgBath);
        Table = AddRoom("Table", BgTable);
        Table.AddTable(BgTable, Furniture); // the doctor stands behind it, but before the wall
        Doctor = scene.AddWumbleNpc("Doctor", WumbleSkins.PinkyHeart, Props.At(1668, 1000), height: 6.4f);
        Doctor.Node.Scale = new(0.9f);
        doctorFigure = Doctor.Get<SkeletonRenderer>()!;
        Dress(doctorFigure);
        workClothes = doctorFigure.Skeleton.Skin;
        KeepsCompany.Let(Doctor);
        guests = scene.Add("Guests");
        Pets =
        [
            Pet.Add(guests, "Cat", PetCat, 5, PawCat, PawRimCat, "Veterinarian/Meow", [TreatFish, TreatFishBite1, TreatFishBite2], 0, new(132, 140), new(256, 120), new(380, 150), new(140, 296), new(352, 300)),
            Pet.Add(guests, "Dog", Art.AnimalDog, 8, PawDog, PawRimDog, "Veterinarian/Yap", [Biscuit, BiscuitBite1, BiscuitBite2], 0, new(92, 214), new(196, 150), new(316, 120), new(440, 214), new(356, 300)),
            Pet.Add(guests, "Bunny", PetBunny, 3, PawBunny, PawRimBunny, "Veterinarian/Sniff", [Art.Foods.Carrot, CarrotBite1, CarrotBite2], 46, new(190, 70), new(322, 60), new(180, 150), new(330, 150), new(356, 296)),
        ];
        for (var i = 0; i < Pets.Count; i++)
            Pets[i].SitDown(Day.ComplaintAt(i), Day.IsCured(Pets[i].Node.Name), Day.Plaster);
        scene.Add(new LaterPictures
        {
            Sprites = [PawBunny, PawDog, PawCat, PawRimBunny, PawRimDog, PawRimCat, TowelOnArm, .. Pets.SelectMany(static pet => pet.Treat)],
            Effects = [Pet.Hearts],
        });
        Patient = scene.Add("Patient");
        Patient.Add(new BoxCollider { Offset = new(0, 3), Size = Pet.Size });
        Body = Patient.Add("Body");
        middleOfPatient = Patient.Add("Middle", new(0, 3.4f, 0));

        Node AddRoom(string name, DrawingName backdrop)
        {
            var room = scene.Add(name);
            room.AddBackdrop(backdrop);
            room.Active = backdrop == BgClinic;
            return room;
        }
    }

    public RolePlayScript Script { get; }

    public Day Day { get; }

    public Node WaitingRoom { get; }

    /// <summary>It stands in the waiting room.</summary>
    public Node Scale { get; }

    public Node Bathroom { get; }

    public Node Table { get; }

    public WumbleNPCAnimator Doctor { get; }

    public List<Pet> Pets { get; }

    /// <summary>Whoever was chosen belongs to it, and is carried, washed and cured with it.</summary>
    public Node Patient { get; }

    /// <summary>Whatever lies on the fur belongs to it, and hops along.</summary>
    public Node Body { get; }

    public Pet? Chosen { get; private set; }

    /// <summary>Where it has waited.</summary>
    public Vector3 WaitedAt { get; private set; }

    public event Action<Pet>? PatientChosen;

    public static void Dress(SkeletonRenderer figure) => figure
        .TakeOff("top").PutOn("belly", Coat).PutOn("belly", Stethoscope).PutOn("helmet", Headband)
        .PutOn("arm-left", CoatSleeveLeft).PutOn("arm-right", CoatSleeveRight);

    /// <summary>Nobody sits on the scale yet.</summary>
    public Func<bool> MayStillChoose { get; set; } = static () => false;

    /// <summary>The one of whom the doctor takes care. The others wait, and answer when they are touched.</summary>
    public void Choose(Pet pet)
    {
        if (Chosen is { } before)
            SitDownAgain(before);
        Chosen = pet;
        Day.Patient = pet.Node.Name;
        Script.TransitionScreen.GetTransitionScreen().Focus = middleOfPatient;
        Patient.WorldPosition = WaitedAt = pet.Node.WorldPosition;
        Patient.Scale = pet.Node.Scale;
        pet.Node.SetParent(Patient);
        pet.HopWith(Body);
        foreach (var other in Pets)
            other.Get<InteractionDetector>()!.SetDetectionAllowed(other != pet);
        PatientChosen?.Invoke(pet);
    }

    private void SitDownAgain(Pet pet)
    {
        pet.Node.SetParent(guests);
        pet.Node.Index = Pets.IndexOf(pet);
        pet.HopAlone();
        pet.PassInFront(false);
        Patient.Get<DraggableObject>()!.ResetReturnToStartPosition(); // that is the next one's seat
    }

    /// <summary>Changes the room, with the patient and the doctor where they are needed there.</summary>
    public void Enter(Node room, Vector3 patient, float patientSize, Vector3 doctor, float doctorSize)
    {
        foreach (var other in (Node[])[WaitingRoom, Bathroom, Table])
            other.Active = other == room;
        foreach (var pet in Pets)
            pet.Node.Active = pet == Chosen || room == WaitingRoom;
        Chosen?.PassInFront(false);
        Chosen?.Get<InteractionDetector>()!.SetDetectionAllowed(true); // nobody carries it any more, but it likes to be stroked
        Patient.WorldPosition = patient;
        Patient.Scale = new(patientSize);
        Doctor.Node.WorldPosition = doctor;
        Doctor.Node.Scale = new(doctorSize);
        doctorFigure.Order = room == Table ? Behind : OverFront;
    }

    public void SitOnTheTable(float x = 850, float y = 800, float size = 1.2f, float doctor = 1400) => Enter(Table, Props.At(x, y), size, Props.At(doctor, 778), 0.84f);

    /// <summary>While a finger carries it, one of the doctor's paws is on it: the left one, unless it is on the other side.</summary>
    /// <param name="handle">The part that is held, if not the tool itself.</param>
    /// <returns>The left arm.</returns>
    public HoldingArm LetDoctorHold(DraggableObject tool, Vector2 grip, float handleAngle = 0, Node? handle = null)
    {
        HoldingArm left = AddArm(isLeft: true), right = AddArm(isLeft: false);
        tool.OnDragStarted += () => left.Longest = right.Longest = ArmLength;
        tool.OnDragMoved += _ =>
        {
            // Before her belly one paw keeps it until the other one has a shorter way.
            var beside = (handle ?? tool.Node).ToWorld(grip.WithZ(0)).X - Doctor.Node.WorldPosition.X;
            if (MathF.Abs(beside) > ChangesPaws)
                (left.LetsGo, right.LetsGo) = (beside > 0, beside < 0);
        };
        tool.OnDragEnded += () => left.Longest = right.Longest = 0;
        return left;

        HoldingArm AddArm(bool isLeft) => Doctor.Node.Add($"Paw with {tool.Node.Name}").Add(new HoldingArm
        {
            Wumble = Doctor.SpineController,
            Thing = handle ?? tool.Node,
            Grip = grip,
            HandleAngle = handleAngle,
            IsLeft = isLeft,
            Sleeve = Sleeve,
            BelowCheek = BelowCheek,
            Order = Tool - 1,
            Longest = 0,
        });
    }

    /// <summary>Over the doctor's arm.</summary>
    public void HangTowel(bool isThere)
    {
        doctorFigure.Skeleton.SetSkin(workClothes);
        if (isThere)
            doctorFigure.PutOn("hand-right", TowelOnArm);
    }

    /// <summary>While the child doesn't know what to do, an animal hops now and then: me!</summary>
    public void LetBeg(ChildsTurnAction step, Func<Pet> who)
    {
        step.OnActionStarted += _ => step.Run(Beg());

        IEnumerator<Wait?> Beg()
        {
            while (true)
            {
                yield return Yielder.Wait(2.5f);
                if (!step.IsWorking)
                    yield break;
                who().Hop();
            }
        }
    }

    public void Praise()
    {
        Chosen?.Rejoice();
        Doctor.PlayReaction(NPCResponseType.GoodChoice);
    }
}
