using Zudadezadar.Gameplay.Veterinarian;

namespace Wumbles.Game.Tests;

public sealed class VeterinarianTests : GameTest
{
    public VeterinarianTests() => Session.Scene.Add("Camera").Add(new Camera());

    private Vector2 OnScreen(float x) => Session.MainCamera!.WorldToScreen(new(x, 0, 0));

    [Fact]
    public void AClipperThatStaysCutsOneNail()
    {
        Nail[] nails = [.. new[] { 0, 0.15f }.Select(x => Nail.Add(Session.Scene, new(x, 0, 0), 0))];
        var clipper = Session.Scene.Add("Clipper", new(-4, 0, 0));
        clipper.Add(new CircleCollider { Radius = 1 });
        var tool = clipper.Add(new DraggableObject());
        clipper.Add(new NailsCutter { CuttingPoint = clipper, NailsToCut = nails, Clipper = tool });
        Session.StepFor(0.1f);
        Drag(OnScreen(-4), OnScreen(0), release: false);
        Session.StepFor(3);
        Assert.Equal([true, false], nails.Select(static nail => nail.IsCutted));
        Session.Input.Move(OnScreen(1));
        Session.StepFor(0.1f);
        Session.Input.Move(OnScreen(0.15f));
        Session.StepFor(0.3f);
        Assert.False(nails[1].IsCutted); // too near to the first cut
        Session.Input.Release(OnScreen(0.15f));
        Session.StepFor(1);
        Drag(OnScreen(-4), OnScreen(0.15f), release: false);
        Session.StepFor(0.3f);
        Assert.True(nails[1].IsCutted);
    }

    /// <summary>The finger covers the nail that is meant, and what cuts is far from it.</summary>
    [Fact]
    public void AFingerOnANailBringsTheClipperThere()
    {
        var nail = Nail.Add(Session.Scene, default, 0);
        var clipper = Session.Scene.Add("Clipper", new(4, 0, 0));
        clipper.Add(new CircleCollider { Radius = 1 });
        var point = clipper.Add("Point", new(-2, 0.5f, 0));
        var tool = clipper.Add(new DraggableObject { Tip = point });
        clipper.Add(new NailsCutter { CuttingPoint = point, NailsToCut = [nail], Clipper = tool });
        clipper.Add(new FindsItsGoal { Nearest = _ => nail.IsCutted ? null : nail.Node, Reach = 1 });
        Session.StepFor(0.1f);
        Session.Input.Press(OnScreen(4));
        Session.StepFor(0.05f);
        Session.Input.Move(OnScreen(0.4f)); // at once, and not a bit further
        Session.StepFor(0.5f);
        Assert.True(nail.IsCutted);
        Session.StepFor(0.5f);
        Assert.Equal(0.4f, point.WorldPosition.X, 0.05f); // with nothing to cut the blades are at the finger, and not the handles
    }

    /// <summary>The pet has been brave, so a nail is cut, too.</summary>
    [Fact]
    public void WhoLetsGoAtOnceHasCutANail()
    {
        var nail = Nail.Add(Session.Scene, default, 0);
        var clipper = Session.Scene.Add("Clipper", new(4, 0, 0));
        clipper.Add(new CircleCollider { Radius = 1 });
        var tool = clipper.Add(new DraggableObject());
        clipper.Add(new NailsCutter { CuttingPoint = clipper, NailsToCut = [nail], Clipper = tool });
        clipper.Add(new FindsItsGoal { Nearest = _ => nail.Node, Middle = new(0, -0.4f, 0), Reach = 1.2f });
        Session.StepFor(0.1f);
        var whiteEnd = Session.MainCamera!.WorldToScreen(new(0, -0.4f, 0));
        Drag(OnScreen(4), whiteEnd, release: false);
        Session.Input.Release(whiteEnd);
        Session.Step();
        Assert.True(nail.IsCutted);
    }

    /// <summary>Each pet has a complaint of its own. One is cured, and the menu comes; the next visit finds it with its medal among the others.</summary>
    [Fact]
    public void EachVisitCuresOnePet()
    {
        var complaints = new HashSet<Complaint>();
        for (var medals = 0; medals < 3; medals++)
        {
            var card = OpenCard(Session, ActivityName.Professions_Veterinarian, 1);
            Assert.True(Session.StepUntil(() => Session.SceneName == card && Session.Scene.IsAwake, 20));
            Assert.Equal(medals, Session.Scene.AllBelow<Pet>().Count(static pet => pet.IsCured));
            Assert.Null(new Robot(Session).Play(600));
            complaints.Add(Session.Scene.Child("Patient")!.GetBelow<Pet>()!.Complaint);
            Assert.True(Session.StepUntil(() => Session.SceneName == nameof(Scenes.MainMenu), 20));
        }
        Assert.Equal(3, complaints.Count);
        Assert.Empty(Errors);
    }

    /// <summary>Those that still fly there when the first one arrives are eaten, too.</summary>
    [Fact]
    public void TreatsThatAreTappedQuicklyAreAllEaten()
    {
        OpenStage(ActivityName.Professions_Veterinarian, "Feeding", VeterinarianScene.Build);
        Session.StepFor(3);
        DraggableToTargetObject[] treats = [.. Session.Scene.AllBelow<DraggableToTargetObject>().Where(static thing => thing.Node.Name == "Treat")];
        Assert.Equal(3, treats.Length);
        foreach (var treat in treats)
        {
            Tap(RobotTouch.OnScreen(treat.Node));
            Session.StepFor(0.2f);
        }
        Session.StepFor(2.5f);
        Assert.All(treats, static treat => Assert.False(treat.Node.Active));
    }

    /// <summary>Whoever taps between two pets means one of them, and pulls at it without waiting for the narrator.</summary>
    [Fact]
    public void ATappedPetCanBeCarriedAtOnce()
    {
        Start.Services(Session);
        Session.Open("Veterinarian", VeterinarianScene.Build);
        Assert.True(Session.StepUntil(() => Session.SceneName == "Veterinarian" && Session.Scene.IsAwake, 5));
        Session.StepFor(1);
        Pet[] pets = [.. Session.Scene.AllBelow<Pet>()];
        Tap(Session.MainCamera!.WorldToScreen((pets[0].Node.WorldPosition + pets[1].Node.WorldPosition) / 2 + new Vector3(0, 2, 0)));
        Session.StepFor(0.3f);
        var patient = Session.Scene.AllBelow<DraggableToTargetObject>().Single(static thing => thing.IsDraggingAllowed);
        Drag(RobotTouch.OnScreen(patient.Node), RobotTouch.OnScreen(patient.Target.Node));
        Assert.True(patient.IsDraggedToTarget);
    }

    /// <summary>The hand shows a tap at first, so a tap has to lead on. Who goes on tapping doesn't keep the pet from it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public void ATappedPetLeapsOntoTheScale(int taps)
    {
        Start.Services(Session);
        Session.Open("Veterinarian", VeterinarianScene.Build);
        Assert.True(Session.StepUntil(() => Session.SceneName == "Veterinarian" && Session.Scene.IsAwake, 5));
        Session.StepFor(1);
        var pet = Session.Scene.AllBelow<Pet>().First();
        var place = RobotTouch.OnScreen(pet.Node) + new Vector2(0, 100);
        for (var i = 0; i < taps; i++)
        {
            Tap(place);
            Session.StepFor(0.3f);
        }
        Session.StepFor(2.5f);
        var patient = Session.Scene.AllBelow<DraggableToTargetObject>().Single(static thing => thing.Node.Name == "Patient");
        Assert.Same(patient.Node, pet.Node.Parent);
        Assert.Equal(patient.Target.Node.WorldPosition.X, patient.Node.WorldPosition.X, 0.01f);
    }

    /// <summary>One pull chooses a pet and brings it onto the scale, also when another one had been tapped.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APetCanBePulledStraightOntoTheScale(bool isSecondThought)
    {
        Start.Services(Session);
        Session.Open("Veterinarian", VeterinarianScene.Build);
        Assert.True(Session.StepUntil(() => Session.SceneName == "Veterinarian" && Session.Scene.IsAwake, 5));
        Session.StepFor(1);
        Pet[] pets = [.. Session.Scene.AllBelow<Pet>()];
        var (first, pet) = (pets[0], pets[2]);
        var seat = first.Node.WorldPosition;
        if (isSecondThought)
        {
            Tap(RobotTouch.OnScreen(first.Node) + new Vector2(0, 100));
            Session.StepFor(1);
            Assert.Equal("Patient", first.Node.Parent!.Name);
        }
        var patient = Session.Scene.AllBelow<DraggableToTargetObject>().Single(static thing => thing.Node.Name == "Patient");
        var (from, to) = (RobotTouch.OnScreen(pet.Node), RobotTouch.OnScreen(patient.Target.Node));
        Session.Input.Press(from);
        for (var i = 1; i <= 30; i++)
        {
            Session.Step();
            Session.Input.Move(Vector2.Lerp(from, to, i / 30f));
        }
        Session.StepFor(0.2f);
        Session.Input.Release(to);
        Session.StepFor(0.1f);
        Assert.True(patient.IsDraggedToTarget);
        Assert.Same(patient.Node, pet.Node.Parent);
        Session.StepFor(1);
        Assert.Equal(seat.X, first.Node.WorldPosition.X, 0.01f);
    }

    /// <summary>Who only draws the tube onto the wound, as quickly as one likes, gets done as well; a tube that rests there does nothing.</summary>
    [Fact]
    public void AFewQuickDragsHealTheSorePaw()
    {
        Start.Services(Session);
        Session.Open("Veterinarian", VeterinarianScene.Build);
        Assert.True(Session.StepUntil(() => Session.SceneName == "Veterinarian" && Session.Scene.IsAwake, 5));
        Session.StepFor(1);
        Tap(RobotTouch.OnScreen(Session.Scene.AllBelow<Pet>().Single(static pet => pet.Complaint == Complaint.SorePaw).Node) + new Vector2(0, 100));
        DraggableObject? tube = null;
        Assert.True(Session.StepUntil(() => (tube = Session.Scene.AllBelow<FindsItsGoal>().Select(static tip => tip.Get<DraggableObject>()!).FirstOrDefault(static tool => tool.IsDraggableEnabled())) != null, 60));
        Session.StepFor(1);
        Vector2 home = RobotTouch.OnScreen(tube!.Node), wound = RobotTouch.OnScreen(Session.Scene.AllBelow<SoreSpot>().Single().Node);
        Drag(home, wound, release: false);
        Session.StepFor(5);
        Assert.True(tube.IsDraggingAllowed);
        Session.Input.Release(wound);
        for (var i = 0; i < 3; i++)
        {
            Session.StepFor(1);
            Drag(home, wound, release: false);
            Session.StepFor(0.2f);
            Session.Input.Release(wound);
        }
        Session.StepFor(0.1f);
        Assert.False(tube.IsDraggingAllowed);
    }

    /// <summary>Foam comes where mud was, and never on eyes, nose or mouth. Mud that is left stays in sight, or a bath would seem to be over.</summary>
    [Fact]
    public void FoamHidesNeitherTheFaceNorTheMudThatIsLeft()
    {
        var clinic = new Clinic(Session.Scene, new RolePlayScript(Session.Scene, VeterinarianScene.CreateData()));
        var water = Session.Scene.Add("Water").Add(new CircleCollider());
        Session.StepFor(0.1f);
        foreach (var pet in clinic.Pets)
        {
            pet.Node.Scale = Vector3.One * (1.3f / pet.Node.Parent!.WorldScale.X); // as in the tub
            var foam = Foam.Add(Session.Scene, water);
            Session.StepFor(0.1f);
            foreach (var smudge in pet.Smudges)
            {
                smudge.Rub(10);
                foam.Cover(smudge, pet);
                Session.StepFor(1);
                foreach (var left in pet.Smudges.Where(static other => !other.IsCompleted))
                    Assert.DoesNotContain(foam.Grown, blob => blob.Get<SpriteRenderer>()!.WorldBounds.Contains(left.Area.Center));
            }
            Assert.True(foam.Grown.Count > pet.Smudges.Count, $"{pet.Node.Name}: {foam.Grown.Count}");
            Assert.All(foam.Grown, static blob => Assert.True(blob.Node.Parent!.Part("Face").Children.Take(6)
                .Where(static part => part.Name is "eye-left" or "eye-right" or "nose").All(part => Vector3.Distance(part.WorldPosition, blob.Node.WorldPosition) > 0.9f)));
        }
    }
}
