namespace Audio;

/// <summary>The sounds that the whole app shares. Each is a file of this name in content/sounds.</summary>
public enum GenericSoundName
{
    None = -1,
    Click = 0,
    Pop01 = 1,
    Pop02 = 2,
    Pop03 = 3,
    Transition01 = 4,
    Transition02 = 5,
    TaskComplete01 = 6,
    TaskComplete02 = 7,
    TaskComplete03 = 8,
    LevelComplete = 9,
    Fireworks = 10,
    Crumple01 = 11,
    Crumple02 = 12,
    Crumple03 = 13,
    Crumple04 = 14,
    Sparkles01 = 15,
    Sparkles02 = 16,
    Sparkles03 = 17,
    ExtraPop01 = 18,
    ExtraPop02 = 19,
    ExtraPop03 = 20,
    ClapJingle = 21,
    RotatingObjectClick = 22,
    PopSparcles = 23,
    Jingle01 = 24,
    Jingle02 = 25,
    ClickStart = 26,
}
