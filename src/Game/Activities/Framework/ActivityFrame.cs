/*
 * Adds the camera, interface, narrator and end screen to a scene and returns them together, so
 * that a game can reach each without searching the node tree.
 */
namespace Activities;

/// <summary>What every activity scene has around its game.</summary>
public sealed record ActivityFrame(Camera Camera, BaseActivityUI UI, NarratorPlayer Narrator, EndScreen? EndScreen)
{
    public static ActivityFrame Add(Node scene)
    {
        scene.Add(new LaterPictures { Effects = Effects.All });
        return new(
            scene.Add("Camera").Add(new Camera { ShowsSurroundings = true }),
            BaseActivityUI.Add(scene),
            scene.Add("Narrator").Add(new NarratorPlayer()),
            EndScreen.Add(scene));
    }
}
