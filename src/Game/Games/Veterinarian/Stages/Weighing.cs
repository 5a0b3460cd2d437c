/*
 * Builds the scale and the milestone in which the patient gets onto it and is weighed. The lift
 * action ends when the patient reaches its target, either pulled by the child or sent by
 * LeapOntoScale, which starts along with the action. After that the digits change until ShowWeight
 * puts the real weight there, and a heart beats while the result is told.
 */
using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>The patient is carried onto the scale, or leaps there by itself. The digits dance, then they stand still.</summary>
internal static class Weighing
{
    private const float LaughSeconds = 1.2f; // in which one may still carry it, or take another one instead
    private const float CrouchSeconds = 0.14f;
    private const float LeapSeconds = 0.6f;

    public static Milestone Add(Clinic clinic)
    {
        var room = clinic.Scale;
        room.PutShadow(Props.At(1190, 1002), 6, Clinic.Behind);
        room.Put(ScaleBase, 1190, 902, 0.8f, Clinic.Furniture, new(360, 110));
        var platform = room.Put(ScalePlatform, 1190, 774, 0.8f, Clinic.Seat, new(360, 34));
        var digits = room.AddWorldCanvas("Digits", new(300, 160), Props.At(1190, 906), Clinic.Seat).AddUiFill("Text")
            .Add(new Label { Text = "0", Size = 100, Weight = 130, Color = Palette.SunnyLight });
        // Does not start by itself: the script starts it once the patient is on the scale, and
        // ShowWeight stops it.
        var dance = room.Add("Dance").Add(new Text3DNumbersChanger { TextToChange = digits, AutoStart = false, MaxValue = 9 });

        var place = room.Add("On the scale", Props.At(1190, 790));
        place.Scale = new(0.86f);
        place.Add(new BoxCollider { Offset = new(0, 1.5f), Size = new(6.4f, 5.5f), CatchesTouches = false });
        var patient = clinic.Patient.Add(new DraggableToTargetObject { Target = place.Add(new DraggableTarget()), ScaleToTarget = true });

        var lift = new DragToTargetAction { DraggableToTargetObjects = [patient] };
        lift.OnActionStarted += _ => lift.Run(LeapOntoScale());
        patient.OnDragStarted += () => clinic.Chosen!.PassInFront(true);
        patient.OnDragStarted += () => clinic.Chosen!.Feel(Mood.Glad);
        patient.OnDraggedToTarget += _ => clinic.Chosen!.PassInFront(false);
        // Another pet may be taken while the action runs and the patient is at rest. During a
        // drag, on the way back or on the scale the answer is no, so pets are not exchanged
        // halfway.
        clinic.MayStillChoose = () => lift.IsWorking && patient is { IsDragging: false, IsReturning: false, IsDraggedToTarget: false };

        var heart = clinic.Body.Add("Heart", Pet.PlaceOf(new(256, 440)));
        heart.Scale = new(1.1f);
        heart.Add(new SpriteRenderer { Sprite = Wumbles.Art.Particles.Heart, Color = Palette.Tomato, Order = Clinic.Tool });
        heart.Add(new IdleScaleAnimation { ScaleAmount = new(1.3f), ScaleDuration = 0.21f });
        heart.Active = false;

        // The heartbeat counts as complete when it starts, so the heart and the spoken line come
        // while it sounds. Skipping hides the heart and still shows the weight, since the script
        // may be left at a point where neither has happened.
        return clinic.Script.AddMilestone("Weighing")
            .Do("Weigh", lift, praise: "WaitingDone")
            .Then(dance.StartChangingNumbers)
            .Then(new PlayAnimationsAction(new PlatformSquashAnimation { ObjectToSquash = platform }))
            .Then(new PlayAudioForTimeAction { AudioToPlay = "Veterinarian/ScaleBeep", Duration = 2.2f })
            .Then(ShowWeight)
            .Then(new PlayAudioAction("Veterinarian/ScaleDing"))
            .Then(clinic.Praise)
            .Then(new PlayAudioForTimeAction { AudioToPlay = "Veterinarian/Heartbeat", Duration = 2.2f, CompleteActionOnStart = true })
            .Then(() => heart.Active = true)
            .Tell("WeighDone")
            .Then(() => heart.Active = false)
            .IfSkipped(() => heart.Active = false)
            .IfSkipped(ShowWeight)
            .Milestone;

        // Some children only tap.
        IEnumerator<Wait?> LeapOntoScale()
        {
            yield return Yielder.Wait(LaughSeconds);
            // Any finger on the screen holds the leap back, not just one on the patient, so the
            // pet does not jump away as it is being reached for.
            while (patient.IsDragging || patient.IsReturning || room.Session.Input.Touches.Count > 0)
                yield return null;
            // The child may have brought the patient there in the meantime.
            if (!lift.IsWorking)
                yield break;
            clinic.Chosen!.PassInFront(true);
            clinic.Chosen.Feel(Mood.Glad);
            clinic.Chosen.Leap(CrouchSeconds, LeapSeconds);
            yield return Yielder.Wait(CrouchSeconds);
            // Asked again, because the patient can be seized during the crouch. Left alone, it
            // lands after at least 1.2 + 0.14 + 0.6 = 1.94 seconds. Leap and Come take the same
            // LeapSeconds, so that jump and travel end together.
            if (lift.IsWorking && !patient.IsDragging)
                patient.Come(LeapSeconds);
        }

        void ShowWeight()
        {
            // The dance has to stop first, or it could write over the weight.
            dance.StopChangingNumbers();
            digits.Text = $"{clinic.Chosen!.Weight}";
            digits.Node.PunchScale(new(0.2f, 0.2f, 0), 0.4f, 4).Play();
        }
    }
}
