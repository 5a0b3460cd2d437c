using Activities.Scenery;

namespace Activities.VadoZurez;

public static class VadoZurezScene
{
    private const float ScreenWidth = 19.2f;
    private const float ScreenHeight = 10.8f;
    private const float BoxScale = 1.2f;
    private const int BoxOrder = 50;

    public static void Build(Node scene)
    {
        var controller = scene.Add("Parts").Add(new VadoZurezPartsController());
        var activity = scene.Add("Activity").Add(new VadoZurezActivityManager { Frame = ActivityFrame.Add(scene), PartsController = controller, ActivityData = VadoZurezActivityData.CreateAll().First() });
        var data = activity.ActivityData!;
        var theme = MazeThemesDataset.All[data.ThemeName];
        var character = ChooseCharacter(scene.Session.Get<VadoZurezCharactersTracker>(), theme);
        activity.Frame.EndScreen!.Invite(theme.WumbleSkinName, theme.FriendSkinName);
        controller.TransitionController = IrisTransition.Add(scene, new VadoZurezTransitionController(), theme.AccentColor);

        var level = (VadoZurezDifficultyData)activity.ChosenDifficulty!;
        var parts = character.AssemblyObjectsData;
        var maze = MazeTilesManager.Add(scene, MazeGrid.Create(level, parts.Count, scene.Session.Random), theme, character);
        var walk = scene.Add("Walk");
        var wumble = MazeWumble.Add(walk, maze, parts);
        var things = AssemblyObjectsManager.Add(scene, parts, theme.GlowColor, wumble);
        var collecting = controller.Node.Add(new CollectingPart
        {
            PartType = VadoZurezPartName.Collecting,
            PartObject = walk,
            DisablePartObjectOnComplete = false, // the picture closes around the Wumble
            AssemblyObjectsManager = things,
            Lines = (VadoZurezNarratorData)data.AudioData.NarratorData!,
            Reminder = new(data.ActivityName, "Part0Reminder"),
            ShowsFirstSteps = activity.CurrentLevel == 1,
            Maze = maze,
            Wumble = wumble,
            Ground = AddGround(walk, maze),
            ProgressBar = AddList(activity.Frame, scene, parts, wumble),
            CameraController = AddCamera(scene, maze, wumble),
        });

        var stage = scene.Add("Stage");
        stage.AddBackdrop(theme.TransitionTile);
        var box = WumbleBox.Add(stage, theme.WumbleBox, parts, BoxScale, BoxOrder, isFull: true);
        var assembly = controller.Node.Add(new AssemblyPart
        {
            PartType = VadoZurezPartName.Assembly,
            PartObject = stage,
            DisablePartObjectOnComplete = false, // it stays until the end
            AssemblyObjectsManager = things,
            Reminder = new(data.ActivityName, "Part1Reminder"),
            Character = MazeCharacter.Add(stage, character, theme, data.ActivityName),
            Box = box,
            Friends = StageFriends.Add(stage, theme.WumbleSkinName, theme.FriendSkinName),
        });
        box.Node.Active = stage.Active = false;
        controller.ActivityParts = [collecting, assembly];
        scene.Add(new LaterPictures { Sprites = [theme.FootprintTile] });
    }

    private static MazeCharacterData ChooseCharacter(VadoZurezCharactersTracker tracker, MazeThemeData theme)
    {
        tracker.StartSession(theme);
        if (!tracker.TryGetRandomAvailableCharacterName(out var name))
            throw new InvalidOperationException("Failed to get random available character name");
        return theme.TryGetMazeCharacterData(name, out var character) ? character : throw new InvalidOperationException("Failed to get maze character data");
    }

    private static AnimatableButton AddGround(Node walk, MazeTilesManager maze)
    {
        var ground = walk.Add("Ground", new(maze.Width / 2, 0, 20));
        ground.Add(new BoxCollider { Size = new(maze.Width + 2 * ScreenWidth, 2 * ScreenHeight) });
        return ground.Add(new AnimatableButton { ScaleOnPointerDown = false, ClickSound = GenericSoundName.Pop01 });
    }

    private static VadoZurezCameraController AddCamera(Node scene, MazeTilesManager maze, MazeWumble wumble)
    {
        var area = scene.Add("Area", new((maze.Width - ScreenWidth) / 2, 0, 0)).Add(new BoxCollider { Size = new(maze.Width, ScreenHeight), CatchesTouches = false });
        return scene.Add("Scrolling").Add(new VadoZurezCameraController { CameraConfiner = area, Wumble = wumble });
    }

    /// <summary>List and progress bar give way to the Wumble's ears.</summary>
    private static MazeProgressBar AddList(ActivityFrame frame, Node scene, IReadOnlyList<AssemblyObjectData> parts, MazeWumble wumble)
    {
        var list = MazeProgressBar.Add(scene, parts);
        list.Shelf.Add(new GivesWay { Frame = list.Node.Rect!, Wumble = wumble, Distance = 200 });
        var bar = frame.UI.ProgressBarObject!;
        bar.Add(new GivesWay { Frame = bar.Rect!, Wumble = wumble });
        return list;
    }
}
