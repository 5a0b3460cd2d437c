namespace Activities;

/// <summary>The wheel as its panel sees it.</summary>
public interface IScrollMenuController
{
    void Init(Action<string> onItemClick);

    void ShowItems(string itemNameToCenter);

    void HideItems();

    string GetNextItemName(string currentItemName);

    string GetPreviousItemName(string currentItemName);
}
