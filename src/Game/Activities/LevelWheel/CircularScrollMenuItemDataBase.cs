namespace Activities;

/// <summary>One entry of a wheel: a letter, a level.</summary>
public abstract record CircularScrollMenuItemDataBase(string ItemName)
{
    public string ItemName { get; private set; } = ItemName;

    public void SetName(string name) => ItemName = name;
}
