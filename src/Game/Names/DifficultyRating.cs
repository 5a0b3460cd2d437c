namespace Activities;

/// <summary>How hard a level is. Reports name it; the child reads "Level 1".</summary>
public enum DifficultyRating
{
    Beginner = 0,
    Easy = 1,
    Normal = 2,
    Hard = 3,
    VeryHard = 4,
    Expert = 5,
    Master = 6,
    Insane = 7,
    Nightmare = 8,
    Impossible = 9,
}
