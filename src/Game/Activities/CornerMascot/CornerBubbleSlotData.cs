namespace Activities;

/// <summary>What one place of the bubble shows. The default shows nothing.</summary>
public readonly record struct CornerBubbleSlotData(Sprite? SlotSprite, string SlotText, float TextSize, bool TextAutoSize = false)
{
    public CornerBubbleSlotData(Sprite? sprite) : this(sprite, "", 0)
    {
    }

    public CornerBubbleSlotData(string text) : this(null, text, 0, true)
    {
    }

    public CornerBubbleSlotData(string text, float size) : this(null, text, size)
    {
    }

    public bool ContainsData => SlotSprite != null || !string.IsNullOrEmpty(SlotText);
}
