using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Ui.Screens.Temples.TreeLayout;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>One row of a research tree. The tree has only as many as fit into view, and moves them as it scrolls.</summary>
public sealed class UiDivinePowerEntry : Component
{
    [Authored] public UiDivinePowerRowEntry[] m_tiles = [];

    /// <summary>The index of the row in the tree; -1 while the entry shows none.</summary>
    public int Row { get; private set; } = -1;

    /// <summary>A row beyond the tree's last one shows nothing.</summary>
    public void SetRow(UiDivinePowerGroup group, int row, string selectedId)
    {
        var powers = UiView.Data.DivinePowersDataProvider;
        int count = powers.GetCount(group, row);
        Row = row;
        SceneObject.Rect!.AnchoredPosition = new(0, -row * ROW);
        for (int i = 0; i < m_tiles.Length; i++)
        {
            m_tiles[i].SceneObject.SetActive(i < count);
            if (i >= count) continue;
            float left = Middle(i, count) - 0.5f / COLUMNS;
            m_tiles[i].SceneObject.Rect!.Hang(new(left, 0), new(left + 1f / COLUMNS, 1), new(0.5f), default, default);
            string id = powers.GetId(group, row, i)!;
            m_tiles[i].Set(id, selected: id == selectedId);
        }
    }
}
