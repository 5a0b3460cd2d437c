using static Wumbles.Art.Games.Mechanic;
using Zudadezadar.Gameplay.Shared.HittingMinigame;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Cheeky springs push dents into the car and peep out, and the hammer sends each one back.</summary>
internal static class Dents
{
    private const float PauseBetweenDents = 0.25f;
    private const float PauseBetweenRemarks = 6;
    private const float OnScreenSeconds = 2.5f;

    public static void Add(Garage garage)
    {
        var room = garage.Workshop;
        var car = garage.Vehicle;
        var locations = car.Body.Add("Dents").Add(new ObjectsToHitLocations { HitLocations = [], MostAtOnce = 2 });
        var flash = car.Body.Put(HitFlash, 960, 540, 0.96f, car.OnPaint);
        var onDoor = Dent.Add(car.Body, 552, 470, 0.8f, SpringTomato, DentLagoonBack, DentLagoonFront, car.OnPaint, locations);
        var onRoof = Dent.Add(car.Body, 388, 104, 0.66f, SpringRose, DentCreamBack, DentCreamFront, car.OnPaint, locations, OnScreenSeconds);
        var others = new[] { OnSide(166, 432, SpringPlum), onRoof, OnSide(880, 412, SpringSunny), OnSide(350, 392, SpringSky) }.Shuffled();
        Dent[] dents = [onDoor, .. others];

        var hammer = room.Add("Hammer", Props.At(1450, 850));
        hammer.Put(Hammer, 960, 540, 1.16f, Garage.Tool, new(60, 300), -32).Position = default;
        var paw = garage.LetHold(room, hammer, new(20, 470), 24);
        hammer.Add(new HammerAnimator { Holder = paw, Offset = new(2.5f, -0.1f, 0) });
        hammer.Add(new HammerHitParticles { Flash = flash });
        var game = room.Add("Game").Add(new HittingMinigameManager
        {
            TutorialObjectsToHit = [onDoor.Spring],
            ObjectsToHit = [.. others.Select(static dent => dent.Spring)],
            CompletedDelay = 1.8f, // the last star is still on its way
            Hammer = hammer.Add(new HammerController { HitSound = "Mechanic/Hammer" }),
        });
        HittingProgressBarInfoProvider.Add(garage.Scene, game, (Sprite)Wumbles.Art.Games.Shared.FuelStar with { Size = new(130) });
        ShowHammer(false);

        onRoof.PeepsOut += () => car.Granny.Node.PunchPosition(new(0, 0.3f, 0), 0.5f, 2).Play();
        Tween flinching = default;
        var latestWait = -PauseBetweenRemarks;
        foreach (var dent in dents)
        {
            dent.Touched += TellToWait;
            dent.Spring.Struck += () =>
            {
                garage.Hero.SpineController.TryPlayAnimation((int)SpineAnimationTrack.Emotion, "EarsCovered", loop: false);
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
            .Then(() => ShowHammer(false))
            .Then(garage.Praise)
            .Tell("DentsDone")
            .IfSkipped(garage.StepNear)
            .IfSkipped(new AutocompleteMinigameAction { MinigameManager = game })
            .IfSkipped(() =>
            {
                ShowHammer(false);
                foreach (var dent in dents)
                    dent.Close();
            });

        Dent OnSide(float x, float y, DrawingName head) => Dent.Add(car.Body, x, y, 0.8f, head, DentLagoonBack, DentLagoonFront, car.OnPaint, locations, OnScreenSeconds);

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

        void ShowHammer(bool isShown) => hammer.Active = paw.Node.Active = isShown;
    }
}
