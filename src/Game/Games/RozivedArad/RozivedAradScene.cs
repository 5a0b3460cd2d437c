using Activities.Toolkit;

namespace Activities.RozivedArad;

public static class RozivedAradScene
{
    public static void Build(Node scene)
    {
        var frame = new ActivityFrame(scene.Add("Camera").Add(new Camera { ShowsSurroundings = true }), BaseActivityUI.Add(scene), scene.Add("Narrator").Add(new NarratorPlayer()), EndScreen: null);
        var farm = RozivedAradInfiniteScrollController.Add(scene);
        scene.Add("Flyers").Add(new RozivedAradBackgroundElementController
        {
            Template = RozivedAradBackgroundElement.Add,
            InitialSize = 2,
            PrewarmOnCreation = true,
            Layer = farm.ScrollLayers[^1],
        });
        var plane = PlaneTemplate.Add(scene, scene.Session.Random.Pick(PlaneTemplate.Pilots));
        AddSky(scene, plane);
        var eggs = scene.Add("Eggs");
        var spawner = eggs.Add(new RozivedAradEggSpawner { Template = RozivedAradSmallEgg.Add, InitialSize = 12, PrewarmOnCreation = true, EggHolder = eggs });
        var progress = scene.Add("Progress").Add(new MenuDrivenActivityProgressSaver());
        scene.Add("Activity").Add(new RozivedAradActivityManager
        {
            Frame = frame,
            ActivityData = RozivedAradActivityData.Create(),
            ProgressSaver = progress,
            UIController = RozivedAradUI.Add(frame.UI),
            ScrollMenuPanel = RozivedAradScrollMenuPanelController.Add(scene, progress),
            GameplayController = eggs.Add(new RozivedAradGameplayController
            {
                PlaneController = plane,
                BackgroundScroll = farm,
                PaceController = eggs.Add(new AdaptivePaceController()),
                EggController = eggs.Add(new RozivedAradEggController
                {
                    EggSpawner = spawner,
                    BossEggController = RozivedAradBossEgg.Add(scene),
                }),
            }),
        });
        scene.Add("Later").Add(WhatComesLater(scene.Session.Get<Drawings>()));
    }

    /// <summary>A finger that meets nothing gets a little cloud, and the lamp turns to it.</summary>
    private static void AddSky(Node scene, RozivedAradPlane plane)
    {
        var sky = scene.Add("Sky", new(0, 0, 60));
        sky.Add(new BoxCollider { Size = new(60, 30) });
        var touch = sky.Add(new TouchButton { ClickSound = GenericSoundName.Pop02 });
        touch.OnClickSpecific += button =>
        {
            plane.Lamp.PointAt(button.LastClickWorldPosValid);
            ParticlesPlayer.PlayParticlesSimple(Effects.Dust, button.LastClickWorldPosValid);
        };
    }

    private static LaterPictures WhatComesLater(Drawings drawings) => new()
    {
        Sprites =
        [
            .. RozivedAradSmallEgg.Pictures,
            .. RozivedAradBossEgg.Pictures,
            .. RozivedAradScrollMenuItemStyleDataset.ScrollMenuItemThemeDataList.SelectMany(style => (Sprite[])
            [
                drawings.Sprite(style.Cup, "back"),
                drawings.Sprite(style.Cup, "front"),
                drawings.Sprite(style.Cap, "cap"),
                drawings.Sprite(style.RibbonSprite, "ribbon"),
            ]),
            .. RozivedAradLevelDataset.Levels.Select(level => level.GetScrollItemData().PrizePicture),
            RozivedAradScrollMenuItemStyleDataset.GetNonCompletedStyleData().EggSprite,
            Art.Costumes.Rainbow,
        ],
        Effects = [.. RozivedAradEffects.Later, Effects.Dust],
    };
}
