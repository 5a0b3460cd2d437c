namespace Wumbles.Sdk;

/// <summary>Shows a page's text within a part of the screen. Margins are those from its edges.</summary>
public interface ISubview
{
    void Open(Page page);

    void ShowSubview(int top, int bottom, int left, int right);

    void ResizeSubview(int top, int bottom, int left, int right);

    void HideSubView(bool clearCache);
}
