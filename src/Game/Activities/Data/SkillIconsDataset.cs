namespace Activities;

/// <summary>An icon for each skill. What has none gets the one of <see cref="SkillCategoryName.None"/>.</summary>
public sealed class SkillIconsDataset(params IReadOnlyList<SkillIconData> skillIcons)
{
    private readonly Dictionary<SkillCategoryName, Sprite?> mappedSkillIcons = FirstOf.Each(skillIcons, icon => icon.SkillCategory, icon => icon.SkillIcon);

    public Sprite? TryGetSkillIcon(SkillCategoryName category) =>
        mappedSkillIcons.TryGetValue(category, out var icon) ? icon : mappedSkillIcons.GetValueOrDefault(SkillCategoryName.None);
}

public readonly record struct SkillIconData(SkillCategoryName SkillCategory, Sprite? SkillIcon);
