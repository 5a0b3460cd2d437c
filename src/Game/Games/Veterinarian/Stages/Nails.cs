/*
 * Builds the nail-clipping stage on the clinic's table: a cushion, two paws with their nails, a
 * glow and a clipper that can be dragged. Add wires them up and returns the milestone, which calls
 * ShowPaw behind the transition screen and then lets the clipper work on the nails. From there a
 * loop runs beside the script: a cut calls Laugh, and after a pause ShowNext moves the glow to
 * another uncut nail or exchanges the paws. The local functions share the glow, both nail arrays
 * and the pending wait in resting.
 */
using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>The nails have grown too long. The clipper cuts the one on which it rests, first at one paw, then at the other.</summary>
internal static class Nails
{
    /// <summary>
    /// Seconds from a cut until the glow comes back. The tickled mood is given 0.4 more, 1.1 in
    /// all, so it outlasts the pause.
    /// </summary>
    private const float PawReturns = 0.7f;
    /// <summary>
    /// Used twice in a row, for taking the first paw back and for giving the second. With the pause
    /// after the cut, the glow needs 0.7 + 0.25 + 0.25 = 1.2 seconds to reach the other paw.
    /// </summary>
    private const float ChangesPaws = 0.25f;
    private const float HeldAngle = 22;

    public static Milestone Add(Clinic clinic)
    {
        var room = clinic.Table.Add("Nails");
        room.Active = false;
        room.Put(Cushion, 826, 918, 0.58f, Clinic.Seat, new(480, 128));
        GivenPaw first = new(room, 775, 600, 0.84f, 3), second = new(room, 880, 600, 0.84f, -3, isMirrored: true);
        Nail[] onFirst = first.AddNails(), onSecond = second.AddNails();
        Nail[] nails = [.. onFirst, .. onSecond];
        // A point in the nail's own space, a little below its node. The glow and the clipper's
        // goal both use it, so they stay together if it is changed.
        var whiteEnd = new Vector3(0, -0.4f, 0);
        var glow = room.Put(NailGlow, 0, 0, 1, Clinic.OnFur);
        glow.Add(new IdleScaleAnimation { ScaleAmount = new(1.2f), ScaleDuration = 0.4f });

        var clipper = room.Add("Clipper", Props.At(1330, 930));
        clipper.Scale = new(0.74f);
        var (lower, upper) = (AddBlade(ClipperLower), AddBlade(ClipperUpper));
        clipper.Add(new BoxCollider { Offset = new(1.2f, 0), Size = new(6.4f, 3.2f) });
        var point = clipper.Add("Cutting point", new(-1.6f, 0.04f, 0));
        var tool = clipper.Add(new DraggableObject { Tip = point });
        // A finger on the long nail: the clipper says that it is wanted.
        glow.Add(new CircleCollider { Radius = 0.7f });
        glow.Add(new InteractionDetector()).OnTouchDown += (_, _) =>
        {
            if (tool.IsDragging)
                return;
            upper.PunchAngles(new(0, 0, 20), 0.5f, 5).Play();
            lower.PunchAngles(new(0, 0, -20), 0.5f, 5).Play();
        };
        clipper.Add(new DraggingStartAnimator { Lean = 0 });
        var cutter = clipper.Add(new NailsCutter { CuttingPoint = point, NailsToCut = nails, Clipper = tool });
        clipper.Add(new FindsItsGoal { Nearest = place => cutter.Nearest(place)?.Node, Middle = whiteEnd, Reach = 1.2f });
        clipper.Add(new ScissorsAnimator
        {
            DraggableObject = tool,
            Cutter = cutter,
            CuttingAnimation = clipper.Add(new ScissorsCuttingAnimation { FirstPart = upper, SecondPart = lower, OpenAngle = 28, AnimationDuration = 0.1f }),
        });
        clinic.LetDoctorHold(tool, new(3, 0.52f), 90, upper);
        clipper.Add(new DraggableObjectRotator { OnDragStartedRotations = [Turn(HeldAngle)], OnDragEndedRotations = [Turn(0)] });
        // The patient is looked up when the drag starts, because the stage is built before a pet
        // has been chosen.
        tool.OnDragStarted += () => clinic.Chosen!.Feel(Mood.Brave, 4);
        Routine? resting = null;
        cutter.OnCutted += Laugh;

        // The IfSkipped steps leave the pet as the played stage would: paw taken back, long nails
        // gone, room switched off. A new step with a lasting effect needs its counterpart there.
        return clinic.Script.AddMilestone("Nails")
            .Behind(clinic.Script.TransitionScreen, ShowPaw)
            .Do("Nails", new UseToolAction { DraggableObjects = [tool], ToolTargets = nails, TargetCompletedAudio = "Veterinarian/Clipper", TargetCompletedParticles = [Effects.Sparkle], SecondsForEach = 0.8f })
            .Wait(0.5f)
            .Then(() => second.TakeBack(clinic.Chosen!, 0.2f))
            .Wait(0.25f)
            .Then(clinic.Praise)
            .Tell("NailsDone")
            .Then(new PlayAnimationsAction(room.Sink()))
            .IfSkipped(() => clinic.Chosen!.GivePaw(false))
            .IfSkipped(() => clinic.Chosen!.LoseLongNails())
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [room] })
            .Milestone;

        void ShowPaw()
        {
            clinic.SitOnTheTable(y: 806, doctor: 1304);
            room.Active = true;
            // ShowNext reads this flag to learn whether the paws have been exchanged yet, so it
            // must be off before the first call.
            second.Node.Active = false;
            first.Belong(clinic.Chosen!);
            second.Belong(clinic.Chosen!);
            clinic.Chosen!.GivePaw(true);
            clinic.Chosen.LoseLongNails(); // they are on the large paws
            ShowNext();
        }

        void Laugh()
        {
            clinic.Chosen!.Feel(Mood.Tickled, PawReturns + 0.4f);
            clinic.Doctor.PlayReaction(NPCResponseType.Funny);
            (onSecond[0].Node.ActiveInTree ? second : first).Twitch();
            glow.Active = false;
            // A second cut within the pause replaces the waiting call. Otherwise two quick cuts at
            // the end of the first paw could both reach the exchange, since the second paw is
            // still hidden.
            WaitAndDo.Stop(resting);
            resting = WaitAndDo.Wait(PawReturns, ShowNext, cutter);
        }

        void ShowNext()
        {
            // With the last nail cut the glow stays off. This also protects the First call below,
            // which throws when no uncut nail is left.
            if (nails.All(static nail => nail.IsCutted))
                return;
            // Here the first paw is done and the second not yet shown. The exchange ends by
            // calling ShowNext again, which counts on Give having made the second paw active; if
            // it were not, this branch would run once more.
            if (!second.Node.Active && onFirst.All(static nail => nail.IsCutted))
            {
                first.TakeBack(clinic.Chosen!, ChangesPaws);
                WaitAndDo.Wait(ChangesPaws, () =>
                {
                    second.Give(ChangesPaws);
                    WaitAndDo.Wait(ChangesPaws, () =>
                    {
                        clinic.Chosen!.GivePaw(true, isOther: true);
                        ShowNext();
                    }, cutter);
                }, cutter);
                return;
            }
            // From right to left: a mirrored paw has its last nail there first.
            var next = onFirst.LastOrDefault(static nail => !nail.IsCutted) ?? onSecond.First(static nail => !nail.IsCutted);
            glow.Active = true;
            glow.WorldPosition = next.Node.ToWorld(whiteEnd);
        }

        ObjectRotationFunctionality Turn(float angle) => new() { ObjectToRotate = clipper, TargetRotation = angle, Duration = 0.2f };

        Node AddBlade(DrawingName drawing)
        {
            var sprite = (Sprite)drawing;
            var blade = clipper.Add("Blade");
            // The pivot is a share of the drawing's size, with the height counted from the other
            // edge: a drawing of 400 by 244 would get 0.5 and 0.5. Both blades use the same point,
            // so they turn about one joint.
            blade.Add(new SpriteRenderer { Sprite = sprite with { Pivot = new(200 / sprite.Size.X, 1 - 122 / sprite.Size.Y) }, Order = Clinic.Tool });
            return blade;
        }
    }
}
