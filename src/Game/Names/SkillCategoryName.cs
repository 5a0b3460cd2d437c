namespace Activities;

public enum SkillCategoryName
{
    None = -1,
    Math = 0,
    Letters = 1,
    Logic = 2,
    Attention = 3,
    Hygiene = 4,
    Sorting = 5,
}
