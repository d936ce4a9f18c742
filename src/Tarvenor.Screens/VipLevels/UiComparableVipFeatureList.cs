namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>One of two lists that show neighbouring VIP levels side by side.
/// It marks the player's own level, and stays where the player has scrolled it.</summary>
public sealed class UiComparableVipFeatureList : UiSimpleVipFeatureList
{
    /// <summary>Rows from the top within which the list counts as not scrolled.</summary>
    const float TOP = 0.1f;

    [Authored] public ScrollView? m_scrollRect;
    [Authored] public SceneObject m_currentLevelMarker;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        int before = GetEntryCount();
        base.UpdateContent(updateType);
        UpdateScrollPosition(GetEntryCount() - before);
        m_currentLevelMarker.SetActive(Level == Data.PlayerDataProvider.GetVipLevel());
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.PlayerData);
    }

    /// <summary>Rows are added on top, so the player sees the same ones if the view moves down by as many.</summary>
    void UpdateScrollPosition(int addedRows)
    {
        if (m_scrollRect is not { Content: { } content } scroll) return;
        UpdateLayout();
        Layouts.CompleteNow();
        float position = scroll.VerticalPosition;
        float hidden = content.Rect.Height - (scroll.Viewport ?? scroll.SceneObject.Rect!).Rect.Height;
        float row = hidden > 0 ? m_entry.Get<LayoutElement>()!.PreferredHeight / hidden : 0;
        scroll.VerticalPosition = row > 0 && 1 - position > row * TOP ? Maths.Clamp01(position - row * addedRows) : 1;
    }
}
