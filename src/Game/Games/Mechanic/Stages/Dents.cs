using static Wumbles.Art.Games.Mechanic;
using Zudadezadar.Gameplay.Shared.HittingMinigame;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Cheeky springs push dents into the car and peep out, and the hammer sends each one back.</summary>
internal static class Dents
{
    private const float PauseBetweenDents = 0.25f;
    private const float PauseBetweenRemarks = 6;
    private const float OnScreenSeconds = 2.5f;
    private const float SecondsToPutAway = 0.55f;

    public static void Add(Garage garage)
    {
        var room = garage.Workshop;
        var car = garage.Vehicle;
        var locations = car.Body.Add("Dents").Add(new ObjectsToHitLocations { HitLocations = [], MostAtOnce = 2 });
        var flash = car.Body.Put(HitFlash, 960, 540, 0.96f, car.OnPaint);
        var first = AddDent(616, 448, SpringTomato, null);
        var belowGranny = AddDent(466, 470, SpringSky);
        var others = new[] { AddDent(182, 398, SpringRose), belowGranny, AddDent(836, 386, SpringSunny), AddDent(330, 388, SpringPlum) }.Shuffled();
        Dent[] dents = [first, .. others];

        Tween puttingAway = default;
        var hammer = room.Add("Hammer", Props.At(1450, 850));
        hammer.Put(Hammer, 960, 540, 1, Garage.Tool, new(60, 300), -32).Position = default;
        var paw = garage.LetHold(room, hammer, new(20, 470), 24);
        paw.Longest = float.PositiveInfinity; // he reaches every dent
        hammer.Add(new HammerAnimator
        {
            Holder = paw,
            Offset = new(2.39f, 1, 0),
            HitAnimation = new() { WindupAngle = -60, HitAngle = 96, SettleAngle = 50, SettleDuration = 0.15f, SettleEase = Ease.OutBack, SquashAmount = 1, StretchAmount = 1.1f, PressDuration = Dent.PressSeconds },
        });
        hammer.Add(new HammerHitParticles { Flash = flash });
        var game = room.Add("Game").Add(new HittingMinigameManager
        {
            TutorialObjectsToHit = [first.Spring],
            ObjectsToHit = [.. others.Select(static dent => dent.Spring)],
            CompletedDelay = 1.8f, // the last star is still on its way
            Hammer = hammer.Add(new HammerController { HitSound = "Mechanic/Hammer" }),
        });
        HittingProgressBarInfoProvider.Add(garage.Scene, game, (Sprite)Wumbles.Art.Games.Shared.FuelStar with { Size = new(130) });
        ShowHammer(false);

        belowGranny.PeepsOut += () => car.Granny.Node.PunchPosition(new(0, 0.3f, 0), 0.5f, 2).Play();
        Tween flinching = default;
        var latestWait = -PauseBetweenRemarks;
        foreach (var dent in dents)
        {
            dent.Touched += TellToWait;
            dent.Touched += () => game.Hammer.Knock(() => dent.Node.WorldPosition, dent.Quiver);
            dent.PeepsOut += () => garage.Hero.BeginFollowingWithBone(dent.Spring.Node);
            dent.Spring.Struck += () =>
            {
                garage.Hero.BeginFollowingWithBone(dent.Spring.Node);
                car.Granny.Node.PunchScale(new(0.08f, -0.08f, 0), 0.4f, 3).Play(ref flinching);
                car.Granny.PlayReaction(NPCResponseType.Funny);
            };
        }

        garage.Script.AddMilestone("Dents")
            .Behind(garage.Script.TransitionScreen, () =>
            {
                garage.StepNear();
                ShowHammer(true);
            })
            .Then(PushOut)
            .Wait(dents.Length * PauseBetweenDents)
            .Do("Dents", new CompleteMinigameAction { MinigameManager = game })
            .Then(PutHammerAway)
            .Wait(SecondsToPutAway)
            .Then(garage.Praise)
            .Tell("DentsDone")
            .IfSkipped(garage.StepNear)
            .IfSkipped(new AutocompleteMinigameAction { MinigameManager = game })
            .IfSkipped(() =>
            {
                ShowHammer(false);
                garage.Hero.StopFollowingWithBone();
                foreach (var dent in dents)
                    dent.Close();
            });

        Dent AddDent(float x, float y, DrawingName head, float? seconds = OnScreenSeconds) => Dent.Add(car.Body, x, y, 0.68f, head, car.OnPaint, locations, seconds);

        void PushOut()
        {
            for (var i = 0; i < dents.Length; i++)
                WaitAndDo.Wait(i * PauseBetweenDents, dents[i].Show, hammer.Get<HammerAnimator>()); // none comes after a skip
        }

        void TellToWait()
        {
            if (Time.Now < latestWait + PauseBetweenRemarks || dents.Any(static dent => dent.Spring.IsOut))
                return;
            latestWait = (float)Time.Now;
            Garage.Say("DentsWait");
        }

        void ShowHammer(bool isShown)
        {
            puttingAway.Stop();
            hammer.Scale = Vector3.One;
            paw.IsCarried = paw.LetsGo = false;
            hammer.Active = paw.Node.Active = isShown;
        }

        // Into the pocket on his belly.
        void PutHammerAway()
        {
            garage.Hero.StopFollowingWithBone();
            paw.IsCarried = true;
            Motion.Sequence(
                Motion.Together(hammer.MoveWorldTo(garage.Hero.Node.ToWorld(new(-0.2f, 1.3f, 0)), 0.35f, Ease.InOutSine), hammer.TurnTo(100, 0.35f, Ease.InOutSine), hammer.ScaleTo(0.1f, 0.35f, Ease.InQuad)),
                Motion.Call(() =>
                {
                    hammer.Active = false;
                    paw.LetsGo = true;
                }),
                Motion.Pause(paw.ReachSeconds)).Play(ref puttingAway, () => ShowHammer(false));
        }
    }
}
