namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Pages through a list by a number of rows.</summary>
public sealed class UiListScroller : UiScrollToListIndex
{
    public enum Direction
    {
        Up,
        Down,
    }

    /// <param name="keepEntryVisible">Stops early if the row at `keepEntryIndex` would leave the view.</param>
    public void ScrollEntriesAnimated(int entryCount, Direction direction, bool keepEntryVisible, int keepEntryIndex)
    {
        if (entryCount < 1) return;
        var values = GetScrollingValues();
        bool down = direction == Direction.Down;
        float target = values.ScrollableSize * (1 - m_scrollRect.VerticalPosition) + values.EntrySize * (down ? entryCount : -entryCount);
        if (keepEntryVisible)
            target = down ? Math.Min(target, values.TopOf(keepEntryIndex)) : Math.Max(target, values.TopOf(keepEntryIndex + 1) - values.ViewSize);
        StartCoroutine(ScrollToNormalizedPositionAnimated(NormalizedPosition(target, values.ScrollableSize)));
    }
}
