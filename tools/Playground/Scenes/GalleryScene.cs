namespace Wumbles.Playground;

/// <summary>Every shader and way of blending side by side.</summary>
internal static class GalleryScene
{
    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera());
        scene.Add("Background").Add(new SpriteRenderer { Sprite = Art.BgMeadow, Order = -10 });

        var stripes = new Material("Stripes");
        stripes.Set("_NumStripes", 3);
        stripes.Set("_StripeColors", [Color.Hex("#F2604F").ToVector(), Color.Hex("#FFD23F").ToVector(), Color.Hex("#4AA8E0").ToVector()]);
        stripes.Set("_StripeTops", new float[] { 0.33f, 0.67f, 1 });
        stripes.Set("_FillProgress", 0.8f);
        var fill = new Material("Fill");
        fill.Set("_FillAmount", 0.5f);
        var gradient = new Material("Gradient");
        gradient.Set("_ColorTop", Color.Hex("#FFD23F"));
        gradient.Set("_ColorBottom", Color.Hex("#8A5CC9"));
        var trace = new Material("Outline");
        trace.Set("_OutlineColor", Color.Hex("#8A5CC9"));
        Material[] materials = [stripes, fill, new("FillRight"), gradient, new("Glow"), new("Blur"), new("Wind"), new("Scroll"), trace];
        materials[2].Set("_FillAmount", 0.5f);
        materials[7].Set("_UVOffset", new Vector2(0.3f, 0));
        for (var i = 0; i < materials.Length; i++)
        {
            var place = new Vector3(-8 + i % 6 * 3.2f, 3 - i / 6 * 3.2f, 0);
            scene.Add(materials[i].Shader, place).Add(new SpriteRenderer { Sprite = Art.Foods.Apple, Material = materials[i] });
        }
        scene.Add("Add", new(1.6f, -0.2f, 0)).Add(new SpriteRenderer { Sprite = Art.ItemStar, Blend = Blend.Add });
        scene.Add("Faded", new(4.8f, -0.2f, 0)).Add(new LayerSample { Alpha = 0.5f });
        scene.Add("Hole", new(8, -0.2f, 0)).Add(new LayerSample { Blend = Blend.Erase });
        scene.Add("Masked", new(-8, -3.4f, 0)).Add(new LayerSample { Blend = Blend.Keep });
        for (var i = 0; i < 4; i++)
        {
            var turned = scene.Add("Turned", new(-4.8f + i * 2.4f, -3.6f, 0));
            turned.Angle = 7 + i * 20;
            turned.Add(new SpriteRenderer { Sprite = Art.Cards.NumbersParty, Size = new(2, 2) });
        }
        scene.Add("Missing", new(5, -3.6f, 0)).Add(new SpriteRenderer { Sprite = new DrawingName("no-such-thing") });
        scene.Add("Part", new(8, -3.6f, 0)).Add(new SpriteRenderer { Sprite = scene.Session.Get<Drawings>().Sprite(Art.Wumble, "ear-left") });
    }

    /// <summary>Two things drawn as one.</summary>
    private sealed class LayerSample : Renderer
    {
        public Blend Blend { get; init; }

        public override Rect Bounds => new(-1.5f, -1.5f, 3, 3);

        protected override void Draw(DrawList list)
        {
            Sprite apple = Art.Foods.Apple;
            Sprite star = Art.ItemStar;
            var smaller = new Rect(-0.7f, -0.7f, 1.4f, 1.4f);
            list.BeginLayer();
            list.Quad(apple.Picture, apple.Uv, Bounds, Node.WorldMatrix, Color.White);
            if (Blend == Blend.Keep)
                list.BeginLayer();
            list.Quad(star.Picture, star.Uv, smaller, Node.WorldMatrix, Color.White, Blend == Blend.Erase ? Blend.Erase : Blend.Normal);
            if (Blend == Blend.Keep)
                list.EndLayer(1, Blend.Keep);
            list.EndLayer(Alpha);
        }
    }
}
