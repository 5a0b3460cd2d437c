using Activities;
using Audio;
using Utility;
using Wumbles.Characters;
using Zudadezadar.Gameplay.Shared;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Friends come, and the cake is eaten.</summary>
internal static class Party
{
    private static readonly WumbleSkins[] friends = [WumbleSkins.SakuraFluff, WumbleSkins.BubbleFluff];

    public static void Add(Bakery bakery)
    {
        var room = bakery.PartyTable;
        WumbleNPCAnimator[] guests = [.. friends.Select((skin, i) => room.AddWumbleNpc("Guest", skin, Props.At(1750 - 290 * i, 870 - 20 * i), 4.8f, Bakery.Behind - i))];
        foreach (var guest in guests)
            guest.Node.Active = false;

        bakery.Script.AddMilestone("Party")
            .Say("ServeIntroduction")
            .Then(Come)
            .Wait(2)
            .Tell("Photo")
            .Then(Eat)
            .Tell("ServeWork")
            .Tell("Thanks")
            .Then(Celebrate)
            .Tell("Farewell")
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        void Come()
        {
            for (var i = 0; i < guests.Length; i++)
            {
                var (node, place) = (guests[i].Node, guests[i].Node.Position);
                node.Active = true;
                node.Position = place + new Vector3(6, 0, 0);
                node.MoveTo(place, 1, Ease.OutBack).Play(0.3f * i);
            }
        }

        void Eat()
        {
            foreach (var guest in guests)
                guest.SpineController.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.EatMix, returnToPrevious: true);
            ParticlesPlayer.PlayParticlesSimple(Effects.Pop, Props.At(1500, 560));
        }

        void Celebrate()
        {
            foreach (var guest in guests)
                guest.PlayReaction(NPCResponseType.Success);
            bakery.Baker.PlayReaction(NPCResponseType.Success);
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Props.At(960, 300));
            ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, Props.At(960, -60));
            AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete);
        }
    }
}
