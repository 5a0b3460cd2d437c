namespace Cutscenes;

public enum CutsceneType
{
    Intro = 0,
    Outro = 1,
    Gameplay = 2,
}
