namespace Activities;

/// <summary>What the menu, the loading screen and the activity's own scene need to know about one activity.</summary>
public class BaseActivityData
{
    private readonly string displayName = "";

    public required ActivityName ActivityName { get; set; }

    /// <summary>The name on menu cards.</summary>
    public string DisplayName
    {
        get
        {
            if (displayName.Length > 0)
                return displayName;
            Log.Error($"[BaseActivityData] DisplayName is not set for Activity: {ActivityName}");
            return ActivityName.ToString().SeparateWords(" ");
        }
        init => displayName = value;
    }

    public Scenes Scene { get; set; } = Scenes.None;

    public BaseDifficultyDataset? DifficultyDataset { get; init; }

    /// <summary>After a success: play again (true) or go back to the menu.</summary>
    public bool RepeatAfterComplete { get; set; } = true;

    /// <summary>The loading screen's colour.</summary>
    public Color AccentColor { get; set; } = new(1, 0, 1);

    /// <summary>Left out, it is the icon with the activity's name.</summary>
    public Sprite? ActivityIcon
    {
        get => field ?? new DrawingName($"icons/{ActivityName}");
        init;
    }

    /// <summary>Left out, it is the activity's icon.</summary>
    public Sprite? LoadingIcon
    {
        get => field ?? ActivityIcon;
        init;
    }

    public SkillCategoryName SkillsCategory { get; set; } = SkillCategoryName.None;

    /// <summary>What the child learns here, for the parents' list of games: "Counting one by one". Cards that share it share a line.</summary>
    public string Practises { get; init; } = "";

    public ActivityAudioData AudioData { get; set; } = new();
}
