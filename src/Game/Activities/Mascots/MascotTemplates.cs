namespace Activities;

public static class MascotTemplates
{
    /// <summary>A Wumble with a life of its own, in one line.</summary>
    /// <param name="height">In world units.</param>
    public static WumbleNPCAnimator AddWumbleNpc(this Node parent, string name, WumbleSkins skin, Vector3 at = default, float height = 4, int order = 0)
    {
        var controller = parent.AddWumble(name, skin, at, height, order);
        return controller.Node.Add(new WumbleNPCAnimator { SpineController = controller });
    }
}
