namespace Activities.DozoViZeza;

/// <param name="Distance">From the middle of one bowl to that of the next.</param>
public readonly record struct ContainerLayout(float Distance, float Scale)
{
    public static ContainerLayout ChooseLayout(int containers) => new(MathF.Min(3.5f, 17.5f / containers), containers > 5 ? 0.78f : 0.86f);
}
