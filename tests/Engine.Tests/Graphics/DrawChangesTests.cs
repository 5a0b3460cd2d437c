/*
 * Checks which areas DrawChanges wants painted again when one DrawList follows another. Show
 * records a picture and compares it with the one shown before, so the order of the Show calls
 * within a test matters. An area may be larger than what changed, but it must cover it.
 */
namespace Wumbles.Engine.Tests.Graphics;

public class DrawChangesTests
{
    private static readonly Rect share = new(0, 0, 1, 1);
    private static readonly Rect left = new(30, 30, 60, 60);
    private static readonly Rect right = new(900, 30, 60, 60);

    /// <summary>
    /// Tells which materials look different each time although their commands stay the same; here
    /// it is the shader "Wind".
    /// </summary>
    private readonly DrawChanges changes = new(static material => material.Shader == "Wind");
    private readonly DrawList list = new();

    [Fact]
    public void AStillPictureNeedsNoPaint()
    {
        // With nothing to compare to, the whole screen is painted. Forget brings that state back,
        // so the third picture is painted in full although it equals the second.
        Assert.Equal([new(0, 0, 1920, 1080)], Show(() => Square(left, Color.White)));
        Assert.Empty(Show(() => Square(left, Color.White)));
        changes.Forget();
        Assert.Equal([new(0, 0, 1920, 1080)], Show(() => Square(left, Color.White)));
    }

    [Fact]
    public void OnlyTheChangedPlacesArePainted()
    {
        Show(() => Square(left, Color.White));
        var areas = Show(() => Square(right, Color.White));
        Assert.Equal(2, areas.Count);
        Assert.Contains(areas, area => area.Intersect(left) == left);
        Assert.Contains(areas, area => area.Intersect(right) == right);
        // One area around both squares would reach from 30 to 960 and so be 930 wide.
        Assert.All(areas, area => Assert.True(area.Width < 200));
    }

    [Fact]
    public void WhatChangesPlacesIsPainted()
    {
        // Both pictures hold the same two squares and differ in their order alone, which decides
        // the color on top.
        Show(() => { Square(left, Color.White); Square(left, Color.Black); });
        Assert.Single(Show(() => { Square(left, Color.Black); Square(left, Color.White); }));
    }

    [Fact]
    public void AShaderThatMovesIsPaintedEachTime()
    {
        void Flag() => Square(left, Color.White, new Material("Wind"));
        Show(Flag);
        Assert.Single(Show(Flag));
    }

    [Theory]
    [InlineData(Blend.Keep, null)] // a mask takes away what lies beside it
    [InlineData(Blend.Normal, "Blur")] // a shader mixes neighbours
    public void ALayerMayChangeFarFromWhatMovedInIt(Blend blend, string? shader)
    {
        var material = shader == null ? null : new Material(shader);
        void Layer(bool isThere)
        {
            list.BeginLayer();
            Square(left, Color.White);
            list.BeginLayer();
            // Only this square differs between the two pictures; the small one at 500, 500 stays
            // as it is.
            if (isThere)
                Square(right, Color.White);
            Square(new(500, 500, 10, 10), Color.White);
            list.EndLayer(1, blend, material);
            list.EndLayer();
        }
        Show(() => Layer(true));
        var areas = Show(() => Layer(false));
        // Blur can alter the small square that did not move, so an area must reach it as well.
        // With Blend.Keep any area passes here, and the next check does the work.
        Assert.Contains(areas, area => area.Contains(new(505, 505)) || blend == Blend.Keep);
        Assert.Contains(areas, area => area.Contains(right.Center));
    }

    /// <summary>
    /// Clears the list for a 1920x1080 screen, draws into it and copies the areas found.
    /// </summary>
    private List<Rect> Show(Action draw)
    {
        list.Clear(new(1920, 1080));
        draw();
        return [.. changes.Find(list)];
    }

    private void Square(Rect area, Color color, Material? material = null) => list.Quad(null, share, area, Matrix3x2.Identity, color, material: material);
}
