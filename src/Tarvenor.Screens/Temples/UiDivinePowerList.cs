using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Ui.Screens.Temples.TreeLayout;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>The scrolling research tree of one group.</summary>
public sealed class UiDivinePowerList : UiView
{
    UiDivinePowerGroup m_group = UiDivinePowerGroup.Invalid;
    string m_selectedId = "";
    bool m_mustReveal;

    [Authored] public ScrollView m_scroll;
    /// <summary>The scrolled content, as high as all rows together.</summary>
    [Authored] public SceneObject m_tree;
    [Authored] public UiDivinePowerConnectors m_connectors;
    /// <summary>One entry more than fit into view. Row r is shown by entry r modulo their number.</summary>
    [Authored] public UiDivinePowerEntry[] m_rows = [];

    /// <summary>Raised with a power's id when the player clicks it.</summary>
    public event Action<string>? Picked;

    float Offset => m_scroll.Content!.AnchoredPosition.Y;

    /// <summary>A selection that did not come from a click is scrolled into view.</summary>
    public void Show(UiDivinePowerGroup group, string selectedId)
    {
        m_mustReveal |= group != m_group || selectedId != m_selectedId;
        m_group = group;
        m_selectedId = selectedId;
        m_tree.Sized(height: Data.DivinePowersDataProvider.GetRowCount(group) * ROW);
        m_connectors.CreateConnectors(Data.DivinePowersDataProvider, group);
        if (m_mustReveal) Reveal();
        FillRows(all: true);
    }

    /// <summary>Returns null while the power is scrolled out of view.</summary>
    public UiDivinePowerRowEntry? GetDivinePowerEntry(string id) =>
        m_rows.SelectMany(row => row.m_tiles).FirstOrDefault(tile => tile.SceneObject.ActiveSelf && tile.DivinePowerId == id);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        foreach (var tile in m_rows.SelectMany(row => row.m_tiles)) tile.m_button!.SetClickCallback(_ => OnTileClicked(tile));
    }

    /// <summary>Opened anew, the tree shows the selected power. Who comes back finds the tree where he has scrolled it.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (DialogManager?.GoingBack != true) m_group = UiDivinePowerGroup.Invalid;
    }

    protected override void OnLateFrame()
    {
        if (m_group == UiDivinePowerGroup.Invalid) return;
        FillRows(all: false);
        if (SelectionModel.HelperArrowDivinePowerId == "" || GetDivinePowerEntry(SelectionModel.HelperArrowDivinePowerId) is not { } tile) return;
        SelectionModel.HelperArrowDivinePowerId = "";
        UiManager.m_indicatorArrow.IndicateNextClick(tile.m_look.Transform, UiManager.m_uiCamera, null);
    }

    void FillRows(bool all)
    {
        int first = Math.Max(0, (int)(Offset / ROW));
        for (int row = first; row < first + m_rows.Length; row++)
            if (m_rows[row % m_rows.Length] is var entry && (all || entry.Row != row)) entry.SetRow(m_group, row, m_selectedId);
    }

    /// <summary>Scrolls the selected power's row to the middle of the view.</summary>
    void Reveal()
    {
        m_mustReveal = false;
        Layouts.CompleteNow();
        float view = m_scroll.Viewport!.Size.Y, hidden = Math.Max(0, m_tree.Rect!.Size.Y - view);
        float middle = (Data.DivinePowersDataProvider.GetDivinePowerRow(m_selectedId) + 0.5f) * ROW;
        m_scroll.Stop();
        m_scroll.Content!.AnchoredPosition = new(0, Math.Clamp(middle - view / 2, 0, hidden));
    }

    bool OnTileClicked(UiDivinePowerRowEntry tile)
    {
        m_selectedId = tile.DivinePowerId;
        Picked?.Invoke(tile.DivinePowerId);
        return true;
    }
}
