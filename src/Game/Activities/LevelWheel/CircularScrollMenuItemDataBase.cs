namespace Activities;

/// <summary>One entry of a wheel: a letter, a level.</summary>
public abstract record CircularScrollMenuItemDataBase(string ItemName);
