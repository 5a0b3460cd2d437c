using Wumbles.Characters;

namespace Wumbles.Playground;

/// <summary>All kinds of characters, alive, and a page for each costume.</summary>
internal static class CastScene
{
    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera());
        scene.Add("Background").Add(new SpriteRenderer { Sprite = Art.BgMeadow, Order = -10 });
        var cast = scene.Add("All kinds");
        scene.AddPages(cast);
        scene = cast;
        WumbleSpineAnimationsMixType[] mixes =
        [
            WumbleSpineAnimationsMixType.DanceMix, WumbleSpineAnimationsMixType.HappyMix, WumbleSpineAnimationsMixType.WalkRight, WumbleSpineAnimationsMixType.IdleSittingMix,
            WumbleSpineAnimationsMixType.FallUmbrellaMix, WumbleSpineAnimationsMixType.MessAroundMix, WumbleSpineAnimationsMixType.RightSurfMix, WumbleSpineAnimationsMixType.Greetings,
        ];
        for (var i = 0; i < mixes.Length; i++)
        {
            var wumble = scene.AddWumble(mixes[i].ToString(), 0, new(-8.2f + i * 2.35f, 1, 0), height: 2.6f);
            wumble.SetRandomUniqueSkin();
            wumble.PlayRandomAnimation(mixes[i], loop: true);
        }
        scene.AddBlob("Blob", "Rose", new(-8, -2, 0), height: 3).PlayRandomAnimation(WumbleBlobSpineAnimationsMixType.HappyMix, loop: true);
        scene.AddBlobEgg("Egg", "Sky", new(-5.5f, -2, 0), height: 3).PlayRandomIdleMixAnimation();
        AddDresser(scene.AddUniverse("Universe", "Cake", new(-2.6f, -2, 0), height: 3).SkeletonAnimation);
        string[] animals = ["Fox", "Elephant", "Crab", "Penguin"];
        for (var i = 0; i < animals.Length; i++)
        {
            var animal = scene.AddJumperAnimal(animals[i], animals[i], new(0.2f + i * 1.95f, -2, 0), height: 3);
            animal.TrySetPlatformSkin("PlatformPlains");
        }
        scene.AddMagnetRobot("Robot", "Leaf", new(8.1f, -2, 0), height: 3);
        scene.AddWumbleNpcs();
        scene.AddBather();
        scene.Add(new Shell.Logo.IntroSoundController { Intro = SoundClip.Get("sounds/Jingle01") });
    }

    private static void AddDresser(SkeletonRenderer figure)
    {
        string[] skins = ["Cupcake", "Cake"];
        var dresser = figure.Node.Add(new WorldSpineSkinsSetter { SkeletonAnimation = figure });
        var next = 0;
        figure.Node.Add(new ToolkitGalleryScene.Every(2, () => dresser.SetSkin(skins[next++ % 2])));
    }

    /// <summary>Its towel lies before the rest until it is dry; a hat comes on top of its own skin, and it waves faster than others.</summary>
    private static void AddBather(this Node scene)
    {
        var bather = scene.AddWumble("Bather", WumbleSkins.SpaceFluff, new(8, -5, 0), height: 2.6f);
        var towel = bather.Node.Add("Towel", new(0, 0.5f, -1));
        towel.AddSprite(Art.Particles.Bubble, 1.4f, order: 1);
        bather.Node.Add(new Activities.HygieneWumbleAnimator { SpineController = bather, BodyFrontTransform = towel });
        bather.Node.Add(new SkinApplier { SkeletonAnimation = bather.SkeletonAnimation, SkinNamesToAdd = [nameof(WumbleSkins.BeeFluff)] });
        scene.Add(new ToolkitGalleryScene.Every(3, () => bather.PlayAnimationWithModifiedTimeScale(WumbleSpineAnimationName.Wave02, loop: false, timeScale: 2)));
    }

    private static void AddWumbleNpcs(this Node scene)
    {
        for (var i = 0; i < 4; i++)
            Activities.MascotTemplates.AddWumbleNpc(scene, "Npc", (WumbleSkins)(i * 9), new(-6 + i * 4, -5, 0), height: 2.6f);
    }
}
