using Activities.Scenery;
using Activities.Toolkit;

namespace Activities.VadoZurez;

public static class VadoZurezScene
{
    private const float ScreenWidth = 19.2f;
    private const float ScreenHeight = 10.8f;

    public static void Build(Node scene)
    {
        var controller = scene.Add("Parts").Add(new VadoZurezPartsController());
        var activity = scene.Add("Activity").Add(new VadoZurezActivityManager { Frame = ActivityFrame.Add(scene), PartsController = controller, ActivityData = VadoZurezData.CreateAll().First() });
        var theme = activity.Theme = MazeTheme.Of(activity.ActivityData!.ActivityName);
        var level = (VadoZurezDifficultyData)activity.ChosenDifficulty!;
        var character = new MazeCharacterDrawings(activity.Character = scene.Session.Get<VadoZurezCharactersTracker>().Choose(theme));
        (string Group, DrawingName Drawing)[] parts = [.. scene.Session.Get<Drawings>().Groups(character.Outline).Select(group => (group, character.Found(group)))];
        var guest = scene.Session.Random.Pick(MazeTheme.All.Where(other => other.Wumble != theme.Wumble).ToArray()).Wumble;
        activity.Frame.EndScreen!.Invite(theme.Wumble, guest);

        var walk = scene.Add("Walk");
        var grid = MazeGrid.Create(level, parts.Length, scene.Session.Random);
        var maze = MazeTilesManager.Add(walk, grid, theme, character);
        walk.AddAisle(theme.Ground, maze.Width, isSeenFromAbove: !theme.IsMeadow);
        var places = grid.ChoosePlaces(parts.Length);
        var area = scene.Add("Area", new((maze.Width - ScreenWidth) / 2, 0, 0)).Add(new BoxCollider { Size = new(maze.Width, ScreenHeight), CatchesTouches = false });
        var ground = walk.Add("Ground", new(maze.Width / 2, 0, 20));
        ground.Add(new BoxCollider { Size = new(maze.Width + 2 * ScreenWidth, 2 * ScreenHeight) });
        var wumble = MazeWumble.Add(walk, maze, parts);
        var list = MazeProgressBar.Add(scene, parts);
        list.Shelf.Add(new GivesWay { Frame = list.Node.Rect!, Wumble = wumble, Distance = 200 });
        var bar = activity.Frame.UI.ProgressBarObject!;
        bar.Add(new GivesWay { Frame = bar.Rect!, Wumble = wumble });
        activity.Collecting = controller.Node.Add(new CollectingPart
        {
            PartType = VadoZurezPartName.Collecting,
            ShowsFirstSteps = activity.CurrentLevel == 1,
            Maze = maze,
            Wumble = wumble,
            Parts = [.. parts.Select((part, i) => MazePart.Add(walk, part.Group, part.Drawing, places[i]))],
            Ground = ground.Add(new AnimatableButton { ScaleOnPointerDown = false, ClickSound = GenericSoundName.Pop01 }),
            ProgressBar = list,
            Star = GuidingStar.Add(walk),
            CameraController = scene.Add("Scrolling").Add(new CameraController { CameraConfiner = area }),
        });

        var stage = scene.Add("Stage");
        stage.AddBackdrop(theme.Stage);
        activity.Assembly = controller.Node.Add(new AssemblyPart
        {
            PartType = VadoZurezPartName.Assembly,
            Character = MazeCharacter.Add(stage, character, theme, level.HasPlainShapes),
            Objects = [.. parts.Select(part => AssemblyObject.Add(stage, part.Group, character.Part(part.Group), part.Drawing))],
            Box = AssemblyPart.AddBox(stage, theme.Box, parts),
            Friends = StageFriends.Add(stage, theme.Wumble, guest),
            IsRiddle = level.HasPlainShapes,
        });
        stage.Active = false;
        controller.ActivityParts = [activity.Collecting, activity.Assembly];

        var iris = IrisTransition.Add(scene, new VadoZurezTransitionController(), theme.Accent);
        controller.ChangePlace = () => iris.StartTransition((wumble.Node.WorldPosition - activity.Frame.Camera.Node.WorldPosition).XY() * Sprite.PixelsPerUnit, () =>
        {
            walk.Active = false;
            stage.Active = true;
            activity.Frame.Camera.Node.WorldPosition = activity.Frame.Camera.Node.WorldPosition with { X = 0 };
        });
        scene.Add(new LaterPictures { Sprites = [theme.Footprint] });
    }
}
