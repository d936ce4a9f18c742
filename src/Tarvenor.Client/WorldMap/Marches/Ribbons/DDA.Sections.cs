using Tarvenor.Core;
using Tarvenor.WorldMap.Geometry;
using Node = System.Collections.Generic.LinkedListNode<Tarvenor.WorldMap.Marches.Ribbons.VertexTriple>;

namespace Tarvenor.WorldMap.Marches.Ribbons;

// Makes cross-sections from the crossings of the two borders, and decides which of them the list keeps.
public sealed partial class DDA
{
    int m_takenLeft, m_takenRight;

    bool HasMoreSections => m_takenLeft < m_leftPoints.Count || m_takenRight < m_rightPoints.Count;

    void FindCrossings(Vector2 start, Vector2 end, List<VertexInfo> result, bool includeEndpoints)
    {
        if (LineData.LineType == LineType.Horizontal) m_ddaUtil.DDA_horizontalLine(start, end, includeEndpoints, result, 1);
        else if (LineData.LineType == LineType.Vertial) m_ddaUtil.DDA_verticalLine(start, end, includeEndpoints, result, 1);
        else m_ddaUtil.DDA_ordered(start, end, LineData.Line, includeEndpoints, result, 1);
    }

    /// <summary>The next crossing of either border in the direction of travel. Two at the same place give one cross-section, that of the left border.</summary>
    VertexTriple? TakeNextSection()
    {
        if (!HasMoreSections) return null;
        var section = m_pool.GetObject()!;
        int order = CompareNextPoints();
        if (order <= 0) section.CreateByLeftPoint(m_gridHelper, LineData, m_leftPoints[m_takenLeft++]);
        else section.CreateByRightPoint(m_gridHelper, LineData, m_rightPoints[m_takenRight]);
        if (order >= 0) m_takenRight++;
        return section;
    }

    int CompareNextPoints()
    {
        if (m_takenRight == m_rightPoints.Count) return -1;
        if (m_takenLeft == m_leftPoints.Count) return 1;
        return m_ddaUtil.Compare(
            m_leftPoints[m_takenLeft].m_pos + LineData.VectorToBorderLine[LineData.RIGHT],
            m_rightPoints[m_takenRight].m_pos + LineData.VectorToBorderLine[LineData.LEFT]);
    }

    /// <summary>Keeps the first of each run of flat, and of each run of uneven cross-sections.</summary>
    Node UpdateListCompareFailCount(Node? last, VertexTriple added)
    {
        if (last == null) return m_result.AddFirst(added);
        var node = m_result.AddAfter(last, added);
        var previous = last.Value;
        added.SubDivisionBorder = added.Plain && !previous.Plain;
        added.SafeEnd = !added.Plain && previous.Plain;
        bool isKept = m_result.Count <= 2 || (previous.Plain ? previous.SubDivisionBorder : previous.SafeEnd);
        if (!isKept) Drop(last);
        return node;
    }

    /// <summary>Inserts the end of the line.</summary>
    Node AddLast(Node? last, VertexTriple added)
    {
        if (last == null) return m_result.AddLast(added);
        var node = m_result.AddAfter(last, added);
        var previous = last.Value;
        added.SubDivisionBorder = !previous.Plain;
        bool isKept = last == m_result.First || (previous.Plain ? !added.Plain : previous.SafeEnd);
        if (!isKept) Drop(last);
        return node;
    }

    /// <summary>Keeps the first and the last of each run of equal heights. Behind the end of the line nothing is inserted.</summary>
    Node UpdateListCompareHeight(Node last, VertexTriple added)
    {
        if (last.Next == null)
        {
            m_pool.AddObject(added);
            return last;
        }
        var node = m_result.AddAfter(last, added);
        added.SubDivisionBorder = added.Height != last.Value.Height;
        if (!added.SubDivisionBorder && !last.Value.SubDivisionBorder && last != m_result.First) Drop(last);
        return node;
    }

    void DropRepeatedHeights(Node node)
    {
        while (node.Previous is { } previous && previous.Value.Height == node.Value.Height)
        {
            Drop(node);
            node = previous;
        }
    }

    void Drop(Node node)
    {
        m_pool.AddObject(node.Value);
        m_result.Remove(node);
    }
}
