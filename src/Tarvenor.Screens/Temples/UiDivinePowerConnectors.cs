using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework;
using static Tarvenor.Ui.Screens.Temples.TreeLayout;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>Draws all connectors of a research tree as one mesh beneath its tiles.</summary>
public sealed class UiDivinePowerConnectors : Graphic
{
    const float WIDTH = 6;

    /// <summary>Indexed by `UiDivinePowerConnector.State`.</summary>
    static readonly Color[] s_colors = [Theme.Night600, Theme.Warning, Theme.Turquoise400];

    readonly List<UiDivinePowerConnector> m_connectors = [];
    readonly List<string> m_parentIds = [];

    /// <summary>Replaces all connectors by those from each power of the group to the powers that its first level requires.</summary>
    public void CreateConnectors(IDivinePowersDataProvider powers, UiDivinePowerGroup group)
    {
        m_connectors.Clear();
        for (int row = 0; row < powers.GetRowCount(group); row++)
            for (int index = 0; index < powers.GetCount(group, row); index++) AddLines(powers, group, row, index);
        // Connectors overlap, so those whose requirement is met are drawn last.
        m_connectors.Sort(static (a, b) => a.FillState - b.FillState);
        MarkMeshDirty();
    }

    protected override void Build(VertexBuilder v)
    {
        foreach (var line in m_connectors)
        {
            float from = Area.Min.X + line.ParentX * Area.Size.X, to = Area.Min.X + line.ChildX * Area.Size.X;
            float turn = (line.ChildRow - 1) * ROW + LINE_TURN;
            var color = s_colors[(int)line.FillState];
            AddStretch(v, new(from, line.ParentRow * ROW + LINE_START), new(from, turn), color);
            AddStretch(v, new(from, turn), new(to, turn), color);
            AddStretch(v, new(to, turn), new(to, line.ChildRow * ROW + TILE_TOP), color);
        }
    }

    void AddLines(IDivinePowersDataProvider powers, UiDivinePowerGroup group, int row, int index)
    {
        string id = powers.GetId(group, row, index)!;
        powers.GetParentIds(m_parentIds, id, 0);
        foreach (string parent in m_parentIds)
        {
            powers.GetIndexInfo(parent, out var parentGroup, out int parentRow, out int parentIndex);
            if (parentGroup != group) continue;
            float from = Middle(parentIndex, powers.GetCount(group, parentRow)), to = Middle(index, powers.GetCount(group, row));
            m_connectors.Add(new(from, parentRow, to, row, powers.GetLevel(parent), powers.GetRequiredLevel(id, powers.GetLevel(id) + 1, parent)));
        }
    }

    /// <summary>The ends' y counts down from the top of the tree.</summary>
    void AddStretch(VertexBuilder v, Vector2 a, Vector2 b, Color color)
    {
        a.Y = Area.Max.Y - a.Y;
        b.Y = Area.Max.Y - b.Y;
        v.AddQuad(Vector2.Min(a, b) - new Vector2(WIDTH / 2), Vector2.Max(a, b) + new Vector2(WIDTH / 2), Vector2.Zero, Vector2.One, color);
    }
}
