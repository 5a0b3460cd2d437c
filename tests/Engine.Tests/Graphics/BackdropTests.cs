/*
 * Draws a Backdrop with a margin around the screen and checks the texture places of its vertices,
 * which must stay about one and a half pixels away from the picture's edges.
 */
namespace Wumbles.Engine.Tests.Graphics;

public sealed class BackdropTests
{
    [Fact]
    public void NeverShowsTheSeeThroughEdgeOfItsPicture()
    {
        using var session = new Session();
        session.Screen.Margin = new(300, 200);
        session.Scene.Add("Camera").Add(new Camera { ShowsSurroundings = true });
        var size = new Vector2(96, 54);
        var picture = new Picture("counter", 96, 54);
        picture.SetPixels(new byte[96 * 54 * 4], 96, 54);
        session.Scene.Add("Counter").Add(new Backdrop { Sprite = new(picture, session.Screen.Size) });
        session.Step();

        var list = new DrawList();
        session.Draw(list);

        Assert.Equal(9 * 4, list.Vertices.Length);
        foreach (var vertex in list.Vertices)
        {
            // Uv runs from 0 to 1, so it is scaled to pixels; 1.49 of 96 pixels is a Uv of about
            // 0.0155.
            var pixel = vertex.Uv * size;
            Assert.InRange(pixel.X, 1.49f, size.X - 1.49f); // nearer than that, the outermost pixels are mixed in
            Assert.InRange(pixel.Y, 1.49f, size.Y - 1.49f);
        }
    }
}
