using Activities.JumpAndSpell;
using Activities.RozivedArad;
using Wumbles.Characters;
using Zudadezadar.Gameplay.Astronaut;
using Zudadezadar.Gameplay.Baker;
using Zudadezadar.Gameplay.Firefighter;
using Zudadezadar.Gameplay.Mechanic;
using Zudadezadar.Gameplay.Police;
using Zudadezadar.Gameplay.Veterinarian;
using Mix = Wumbles.Characters.WumbleSpineAnimationsMixType;

namespace Wumbles.Playground;

/// <summary>One page for each costume: its wearer in every clip that its scene plays. Does all of it stay on?</summary>
internal static class CostumesPages
{
    private const int Columns = 9;

    private static readonly Mix[] everywhere = [Mix.Greetings, Mix.GoodChoice, Mix.BadChoice, Mix.HappyMix, Mix.FunnyMix, Mix.IdleStandingMix];

    private static readonly (string Name, WumbleSkins Skin, Action<WumbleWorldSpineController> Dress, Mix[] More)[] costumes =
    [
        ("Police", WumbleSkins.OrangeFluff, Figure(Patrol.Dress), []),
        ("Firefighter", WumbleSkins.BubbleFluff, Figure(Brigade.Dress), []),
        ("Baker", WumbleSkins.OrangeFluff, Figure(figure => Bakery.Dress(figure)), [Mix.EatMix]),
        ("Doctor", WumbleSkins.PinkyHeart, Figure(figure => Clinic.Dress(figure)), []),
        ("Mechanic", WumbleSkins.OrangeFluff, Figure(figure => Garage.Dress(figure)), []),
        ("Granny", WumbleSkins.BowFluff, Figure(figure => Garage.DressGranny(figure)), []),
        ("Astronaut", WumbleSkins.FlowerFluff, Figure(Mission.Dress), []),
        .. new[] { ThemeType.Underwater, ThemeType.Desert, ThemeType.LushHills, ThemeType.Space }.Select(name => JumperThemesDataset.All[name])
            .Select(theme => ($"{theme.ThemeName}", theme.WumbleSkinName, (Action<WumbleWorldSpineController>)(wumble => JumperWumble.TryAddHelmetSkin(wumble, theme)), new[] { Mix.JumpMix, Mix.JumpStartEnd, Mix.FallUmbrellaMix })),
        ("Pilot", WumbleSkins.BowFluff, RozivedAradPlane.Dress, []),
        ("Rainbow", WumbleSkins.BowFluff, Group(WumbleAttachmentsGroupName.RainbowDude), []),
        ("Train driver", WumbleSkins.SunnyBear, Group(WumbleAttachmentsGroupName.TrainDriver), []),
        ("Summer", WumbleSkins.SunnyBear, Group(WumbleAttachmentsGroupName.HeartDude), [Mix.DanceMix]),
    ];

    /// <summary>The first page is shown; a tap on the arrow leads to the next one.</summary>
    public static void AddPages(this Node scene, Node first)
    {
        var pages = costumes.Select(costume => scene.AddPage(costume.Name, costume.Skin, costume.Dress, [.. everywhere, .. costume.More])).Prepend(first).ToArray();
        scene.AddPageArrow(pages);
    }

    private static Node AddPage(this Node scene, string name, WumbleSkins skin, Action<WumbleWorldSpineController> dress, Mix[] mixes)
    {
        var page = scene.Add(name);
        var clips = new WumbleAnimationsDataset().AnimationsData.Where(mix => mixes.Contains(mix.AnimationsMixType)).SelectMany(mix => mix.AnimationsData).Select(clip => clip.AnimationName).Distinct().ToArray();
        var row = 9.6f / MathF.Ceiling(clips.Length / (float)Columns);
        for (var i = 0; i < clips.Length; i++)
        {
            var wumble = page.AddWumble($"{clips[i]}", skin, new(-8.2f + i % Columns * 2.05f, 5.1f - (i / Columns + 1) * row, 0), row * 0.78f);
            dress(wumble);
            wumble.SkeletonAnimation.Skeleton.Tracks.Set(0, $"{clips[i]}", loop: true);
            wumble.Node.Add("Clip", new(0, -0.2f, 0)).Add(new Label { Text = $"{clips[i]}", Size = 20, Color = Color.Black, Order = 20 });
        }
        page.Active = false;
        return page;
    }

    private static Action<WumbleWorldSpineController> Figure(Action<SkeletonRenderer> dress) => wumble => dress(wumble.SkeletonAnimation);

    private static Action<WumbleWorldSpineController> Group(WumbleAttachmentsGroupName group) => wumble => wumble.SetAttachments(group);
}
