namespace Activities;

/// <summary>One entry of a wheel: a letter, a level.</summary>
public abstract class CircularScrollMenuItemDataBase
{
    public string ItemName { get; set; } = "";
}
