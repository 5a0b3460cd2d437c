/*
 * Checks which commands a DrawList keeps, how it blends them and that its layers and clips are
 * closed again. The constructor clears the list to a screen of 100x100 and fills a solid one-pixel
 * picture, which most tests draw first. Two tests go through a whole Session instead, to see what
 * a camera's view and a failing renderer do to the list.
 */
namespace Wumbles.Engine.Tests.Graphics;

public class DrawListTests
{
    private static readonly Rect share = new(0, 0, 1, 1);
    private static readonly Rect screen = new(0, 0, 100, 100);

    private readonly DrawList list = new();
    private readonly Picture sky = new("sky", 1, 1);

    public DrawListTests()
    {
        // Declared opaque, as the expected Blend.Opaque needs a solid picture as well as a solid
        // color.
        sky.SetPixels([0, 0, 255, 255], 1, 1, isOpaque: true);
        list.Clear(screen.Size);
    }

    [Theory]
    [InlineData(1, Blend.Opaque)]
    [InlineData(0.5f, Blend.Normal)] // a fading background lets shine through what lies behind
    public void OnlyWhatIsSolidIsDrawnWithoutBlending(float alpha, Blend expected)
    {
        list.Quad(sky, share, screen, Matrix3x2.Identity, Color.White.WithAlpha(alpha));
        Assert.Equal(expected, list.Commands[0].Blend);
    }

    /// <summary>
    /// A solid quad over the full screen drops what was drawn before it. At half alpha both stay.
    /// So they do at a width of 99, although the small quad from 10 to 20 is hidden even then: the
    /// whole screen must be covered. At x = 200 the black quad itself is left out.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 1, 1)]
    [InlineData(0, 100, 0.5f, 2)]
    [InlineData(0, 99, 1, 2)]
    [InlineData(200, 100, 1, 1)] // beside the screen
    public void WhatNobodySeesIsLeftOut(float x, float width, float alpha, int expected)
    {
        list.Quad(sky, share, new(10, 10, 10, 10), Matrix3x2.Identity, Color.White);
        list.Quad(null, share, new(x, 0, width, 100), Matrix3x2.Identity, Color.Black.WithAlpha(alpha));
        Assert.Equal(expected, list.Commands.Length);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void ThingsBesideTheScreenAreSeenWhereTheSceneShowsThem(bool showsSurroundings, int expected)
    {
        using var session = new Session();
        session.Screen.Margin = new(300, 0);
        session.Scene.Add("Camera").Add(new Camera { ShowsSurroundings = showsSurroundings });
        // A unit is 100 pixels, so the cloud reaches from 10.5 to 11.5. The screen ends at 9.6 and
        // its margin at 12.6, so the cloud is seen only with the surroundings.
        session.Scene.Add("Cloud", new(11, 0, 0)).Add(new SpriteRenderer { Sprite = new(sky, new(100, 100)) });
        session.Step();
        session.Draw(list);
        Assert.Equal(expected, list.Commands.Length);
    }

    [Fact]
    public void ALayerKeepsWhatLiesBelowIt()
    {
        list.Quad(sky, share, screen, Matrix3x2.Identity, Color.White);
        list.BeginLayer();
        list.Quad(null, share, screen, Matrix3x2.Identity, Color.Black);
        list.EndLayer(0.5f);
        // The sky, the layer's begin, the black quad and the layer's end. Black covers the screen,
        // but its layer is faded to half, so the sky must not be dropped.
        Assert.Equal(4, list.Commands.Length);
    }

    /// <summary>What was drawn before and is drawn after it stays.</summary>
    [Fact]
    public void AThingThatFailsInItsLayerLeavesNoneOpen()
    {
        using var session = new Session();
        session.Scene.Add("Camera").Add(new Camera());
        session.Scene.Add("Broken").Add(new Broken());
        session.Step();
        session.Draw(list);
        var commands = list.Commands.ToArray();
        // Broken opened a layer and a clip and closed neither, so both must have been undone after
        // its exception.
        Assert.Equal(commands.Count(command => command.Kind == DrawKind.BeginLayer), commands.Count(command => command.Kind == DrawKind.EndLayer));
        Assert.Equal(session.Screen.Size, list.Clip.Size);
    }

    private sealed class Broken : Renderer
    {
        /// <summary>
        /// Without limits, so that the renderer is not skipped as out of view before it can fail.
        /// </summary>
        public override Rect Bounds => Rect.Everywhere;

        protected override void Draw(DrawList list)
        {
            list.BeginLayer();
            list.PushClip(new(0, 0, 1, 1));
            throw new InvalidOperationException("A brush is missing.");
        }
    }
}
