using Tarvenor.Core;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;
using Node = System.Collections.Generic.LinkedListNode<Tarvenor.WorldMap.Marches.Ribbons.VertexTriple>;

namespace Tarvenor.WorldMap.Marches.Ribbons;

/// <summary>Finds the points of a ribbon's centre line between which its height changes. It samples the ground wherever a border of the ribbon crosses the
/// grid: by whole tiles on flat ground, by half tiles on slopes.</summary>
public sealed partial class DDA
{
    readonly DDAUtil m_ddaUtil = new();
    readonly ObjectPool<VertexTriple> m_pool = new(ObjectPoolType.AutoExpand);
    readonly LinkedList<VertexTriple> m_result = new();
    readonly List<VertexInfo> m_leftPoints = [], m_rightPoints = [];
    IGridDataReader m_gridDataReader = null!;
    GridHelper m_gridHelper;

    public LineData LineData { get; } = new();

    bool IsSloped => LineData.LineType == LineType.Sloped;

    public void SetupLineData(IGridDataReader grid, Vector2 start, Vector2 end, float width)
    {
        m_gridDataReader = grid;
        LineData.Initialize(start, end, width);
        m_gridHelper = new(1, LineData.Direction);
    }

    /// <summary>Refills the list. The heights are those at which the ribbon is drawn. A line without length has no points.</summary>
    public void CalculatePoints(List<Vector3> points)
    {
        points.Clear();
        Clear();
        if (LineData.LineType == LineType.Point) return;
        GetGridPointsCoarse();
        ProcessSubGrid();
        if (IsSloped) ProcessCorners();
        foreach (var section in m_result)
            points.Add(new(section.Position.X, WmUnitConverter.ConvertLogicalToRenderHeight(section.Height), section.Position.Y));
    }

    /// <summary>Forgets the line before, of which more is left if an exception ended it.</summary>
    void Clear()
    {
        while (m_result.First is { } first) Drop(first);
        m_leftPoints.Clear();
        m_rightPoints.Clear();
        m_takenLeft = m_takenRight = 0;
    }

    /// <summary>Keeps the ends of the line, and the first cross-section of each stretch of flat or uneven ground.</summary>
    void GetGridPointsCoarse()
    {
        Vector2 toLeft = LineData.VectorToBorderLine[LineData.LEFT], toRight = LineData.VectorToBorderLine[LineData.RIGHT];
        FindCrossings(LineData.StartPos + toLeft, LineData.EndPos + toLeft, m_leftPoints, includeEndpoints: true);
        if (IsSloped) FindCrossings(LineData.StartPos + toRight, LineData.EndPos + toRight, m_rightPoints, includeEndpoints: false);

        Node? last = null;
        while (TakeNextSection() is { } section)
        {
            section.CalculatePlainStatus(m_gridDataReader);
            last = HasMoreSections ? UpdateListCompareFailCount(last, section) : AddLast(last, section);
        }
    }

    /// <summary>Computes the heights, and inserts cross-sections on uneven ground wherever the height changes.</summary>
    void ProcessSubGrid()
    {
        for (Node? node = m_result.First, next; node != null; node = next)
        {
            next = node.Next;
            node.Value.CalculateHeight(m_gridDataReader);
            if (next == null) return;
            if (node.Value.Plain) DropRepeatedHeights(node);
            else
            {
                next.Value.CalculateHeight(m_gridDataReader);
                UpdateHalfGridSubSection(node.Value, next.Value);
                node.Value.SubDivisionBorder = false;
                var last = node;
                while (TakeNextSection() is { } section)
                {
                    section.CalculateHeight(m_gridDataReader);
                    last = UpdateListCompareHeight(last, section);
                }
            }
        }
    }

    /// <summary>Moves a change of height to the corner of the texel that the ribbon passes between two cross-sections.</summary>
    void ProcessCorners()
    {
        for (Node? node = m_result.First, next; node?.Next != null; node = next)
        {
            next = node.Next;
            if (node.Value.Height == next.Value.Height) continue;
            if (VertexTriple.HasCornerPointInBetween(LineData, node.Value, next.Value)) AddCorner(ref node, ref next);
            if (node.Previous?.Value.Height == node.Value.Height) Drop(node);
        }
    }

    /// <summary>The corner takes the place of the lower neighbour of its own height, or of the following cross-section. The end of the line stays.</summary>
    void AddCorner(ref Node node, ref Node? next)
    {
        var corner = m_pool.GetObject()!;
        corner.GetCornerPoint(m_gridHelper, LineData, node.Value);
        corner.CalculateHeight(m_gridDataReader);
        bool isLevel = corner.Height == node.Value.Height;
        if (isLevel && node.Value.Height > next!.Value.Height)
        {
            m_pool.AddObject(corner);
            return;
        }
        var added = m_result.AddAfter(node, corner);
        if (isLevel)
        {
            Drop(node);
            node = added;
        }
        else if (next!.Next is { } following)
        {
            Drop(next);
            next = following;
        }
    }

    /// <summary>Finds where the borders cross the half-tile grid, which is the whole-tile grid at twice the size.</summary>
    void UpdateHalfGridSubSection(VertexTriple current, VertexTriple next)
    {
        FindCrossings(current.LeftPosition * 2, next.LeftPosition * 2, m_leftPoints, includeEndpoints: false);
        if (IsSloped) FindCrossings(current.RightPosition * 2, next.RightPosition * 2, m_rightPoints, includeEndpoints: false);
        for (int i = 0; i < m_leftPoints.Count; i++) m_leftPoints[i] *= 0.5f;
        for (int i = 0; i < m_rightPoints.Count; i++) m_rightPoints[i] *= 0.5f;
    }
}
