namespace Zudadezadar.Gameplay.Shared;

/// <summary>A palette: of its tools, such as stamps and a finger that draws, one is in use at a time.</summary>
public sealed class DecorationToolsController : Component, IInitializable
{
    private DecorateButton? activeButton;

    public required IReadOnlyList<ToolSelection> ToolSelectionButtons { get; init; }

    /// <summary>The first one from the start, and none can be put away. Off: a second tap puts a tool away.</summary>
    public bool OneMustBeSelected { get; init; }

    public IDecorationTool? ActiveTool { get; private set; }

    /// <summary>The tool begins right after it: by then another palette's has let go of the area that they may share.</summary>
    public event Action<DecorationToolsController>? OnToolSelected;

    public void Initialize()
    {
        if (OneMustBeSelected && ActiveTool == null)
            Select(ToolSelectionButtons[0].Button);
    }

    public void DeselectTools()
    {
        ActiveTool?.StopTool();
        activeButton?.SetUp();
        (ActiveTool, activeButton) = (null, null);
    }

    /// <summary>What its tools have made goes; the one in use stays so.</summary>
    public void ResetDecorations()
    {
        foreach (var (_, tool) in ToolSelectionButtons)
            tool.ResetTool();
    }

    protected override void OnCreated()
    {
        foreach (var (button, _) in ToolSelectionButtons)
            button.OnClick += Select;
    }

    private void Select(DecorateButton button)
    {
        if (button == activeButton)
        {
            if (OneMustBeSelected)
                button.SetDown();
            else
                DeselectTools();
            return;
        }
        DeselectTools();
        (activeButton, ActiveTool) = ToolSelectionButtons.First(selection => selection.Button == button);
        activeButton.SetDown();
        OnToolSelected?.Invoke(this);
        ActiveTool.StartTool();
    }
}

public readonly record struct ToolSelection(DecorateButton Button, IDecorationTool Tool);
