namespace Activities.CountingBites;

/// <summary>Puts a paw anywhere, with the arm from its shoulder behind it. Only the furry part stretches, the paw keeps its shape.</summary>
public sealed class PawControlBone : Component
{
    private const float Size = 0.8f / Sprite.PixelsPerUnit;
    private const float ShortArm = 2.5f; // world units: below that the whole arm is smaller

    // In the drawing, in virtual pixels: how far the fur goes, where the paw grips, half the height.
    private const float StretchEnd = 1100;
    private const float GripX = 1262;
    private const float Middle = 130;

    private readonly Layer arm;
    private readonly Layer fingers;

    public PawControlBone(Node node, DrawingName drawing)
    {
        arm = node.Add("Arm").Add(new Layer(this, drawing, "arm") { Order = 50 });
        fingers = node.Add("Fingers").Add(new Layer(this, drawing, "fingers") { Order = 52 });
        IsSeen = false;
    }

    /// <summary>Where the paw grips.</summary>
    public Vector3 Paw { get; private set; }

    public bool IsSeen
    {
        set => arm.IsEnabled = fingers.IsEnabled = value;
    }

    public void MoveBoneTo(Vector3 worldPosition) => Paw = worldPosition;

    private sealed class Layer(PawControlBone owner, DrawingName drawing, string group) : Renderer, IUsesPictures
    {
        private readonly Sprite sprite = Session.Current.Get<Drawings>().Sprite(drawing, group);
        private readonly Sprite whole = drawing;

        public override Rect Bounds => new(-100, -100, 200, 200);

        public void ListPictures(PictureNeeds needs) => needs.Add(sprite);

        protected override void Draw(DrawList list)
        {
            var shoulder = owner.Node.WorldPosition.XY();
            var way = owner.Paw.XY() - shoulder;
            var length = way.Length();
            if (length < 0.01f)
                return;
            var size = Size * MathF.Min(1, length / ShortArm);
            var turn = Matrix3x2.CreateRotation(MathF.Atan2(way.Y, way.X)) * Matrix3x2.CreateTranslation(shoulder);
            var stretched = MathF.Max(length - (GripX - StretchEnd) * size, 0);
            // The group's own frame within the drawing, from its upper left corner.
            var left = whole.Size.X / 2 + sprite.Offset.X - sprite.Size.X / 2;
            var bottom = (sprite.Offset.Y - sprite.Size.Y / 2 + whole.Size.Y / 2 - Middle) * size;
            var split = Math.Clamp((StretchEnd - left) / sprite.Size.X, 0, 1);
            if (split > 0)
                Part(list, turn, 0, split, 0, stretched, bottom, size);
            var start = stretched + MathF.Max(left - StretchEnd, 0) * size;
            Part(list, turn, split, 1, start, start + sprite.Size.X * (1 - split) * size, bottom, size);
        }

        private void Part(DrawList list, in Matrix3x2 turn, float from, float to, float left, float right, float bottom, float size) =>
            list.Quad(sprite.Picture, new(sprite.Uv.X + from * sprite.Uv.Width, sprite.Uv.Y, (to - from) * sprite.Uv.Width, sprite.Uv.Height),
                new(left, bottom, right - left, sprite.Size.Y * size), turn, Color);
    }
}
