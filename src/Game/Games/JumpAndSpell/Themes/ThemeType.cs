namespace Activities.JumpAndSpell;

/// <summary>The names are part of saved keys.</summary>
public enum ThemeType
{
    Space = 0,
    Desert = 1,
    Plains = 2,
    LushHills = 3,
    Underwater = 4,
}
