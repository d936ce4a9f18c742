using Tarvenor.Core;

namespace Tarvenor.WorldMap.Geometry;

/// <summary>Lists where a line crosses the lines of a regular grid, in the direction of travel.</summary>
public sealed class DDAUtil
{
    /// <summary>Negative if the first point comes first in the direction of travel, 0 if both lie at the same place.</summary>
    public delegate int CompareFunc(Vector2 lhs, Vector2 rhs);

    /// <summary>The coordinates of one axis that a line crosses. Nothing is crossed if `steps` is 0 or less.</summary>
    public readonly record struct DDAParams(int start, int end, int increment, int steps);

    static readonly CompareFunc s_compareXLess = CompareXLess, s_compareXGreater = CompareXGreater;
    static readonly CompareFunc s_compareYLess = CompareYLess, s_compareYGreater = CompareYGreater;

    readonly List<VertexInfo> m_cachedDDAResult = [];
    CompareFunc m_compareFunc = s_compareXLess;

    public static int CompareXLess(Vector2 lhs, Vector2 rhs) => Maths.Approximately(lhs.X, rhs.X) ? 0 : lhs.X < rhs.X ? -1 : 1;
    public static int CompareXGreater(Vector2 lhs, Vector2 rhs) => -CompareXLess(lhs, rhs);
    public static int CompareYLess(Vector2 lhs, Vector2 rhs) => Maths.Approximately(lhs.Y, rhs.Y) ? 0 : lhs.Y < rhs.Y ? -1 : 1;
    public static int CompareYGreater(Vector2 lhs, Vector2 rhs) => -CompareYLess(lhs, rhs);

    /// <summary>Compares along the axis on which the line runs farther.</summary>
    public static CompareFunc GetCompareFunc(Line lineData, int incrementX, int incrementY) =>
        MathF.Abs(lineData.Ddx) > MathF.Abs(lineData.Ddy)
            ? incrementX > 0 ? s_compareXLess : s_compareXGreater
            : incrementY > 0 ? s_compareYLess : s_compareYGreater;

    /// <summary>The multiples of the step size strictly between two coordinates.</summary>
    public static DDAParams GetParams(float start, float end, int stepSize)
    {
        bool up = start < end;
        int increment = up ? stepSize : -stepSize;
        int first = stepSize * (int)(up ? MathF.Ceiling(start / stepSize) : MathF.Floor(start / stepSize));
        int last = stepSize * (int)(up ? MathF.Floor(end / stepSize) : MathF.Ceiling(end / stepSize));
        if (Maths.Approximately(first, start)) first += increment;
        if (Maths.Approximately(last, end)) last -= increment;
        return new(first, last, increment, (last - first) / increment + 1);
    }

    /// <summary>By the order of the last sloped line.</summary>
    public int Compare(Vector2 lhs, Vector2 rhs) => m_compareFunc(lhs, rhs);

    public List<Vector2> DDA(Line lineData, bool includeEndpoints, int stepSize)
    {
        DDA(lineData, includeEndpoints, m_cachedDDAResult, stepSize);
        var points = new List<Vector2>(m_cachedDDAResult.Count);
        foreach (var crossing in m_cachedDDAResult) points.Add(crossing.m_pos);
        m_cachedDDAResult.Clear();
        return points;
    }

    /// <summary>Appends the crossings to the result, as all the following do.</summary>
    public void DDA(Line lineData, bool includeEndpoints, List<VertexInfo> result, int stepSize)
    {
        Vector2 start = lineData.StartPos, end = lineData.EndPos;
        if (lineData.LineType == LineType.Vertial) DDA_verticalLine(start, end, includeEndpoints, result, stepSize);
        else if (lineData.LineType == LineType.Horizontal) DDA_horizontalLine(start, end, includeEndpoints, result, stepSize);
        else DDA_ordered(start, end, lineData, includeEndpoints, result, stepSize);
    }

    public void DDA_horizontalLine(Vector2 start, Vector2 end, bool includeEndpoints, List<VertexInfo> result, int stepSize)
    {
        var crossed = GetParams(start.X, end.X, stepSize);
        if (includeEndpoints) result.Add(new(start, EdgeType.None));
        for (int i = 0; i < crossed.steps; i++) result.Add(new(crossed.start + i * crossed.increment, start.Y, EdgeType.Vertical));
        if (includeEndpoints) result.Add(new(end, EdgeType.None));
    }

    public void DDA_verticalLine(Vector2 start, Vector2 end, bool includeEndpoints, List<VertexInfo> result, int stepSize)
    {
        var crossed = GetParams(start.Y, end.Y, stepSize);
        if (includeEndpoints) result.Add(new(start, EdgeType.None));
        for (int i = 0; i < crossed.steps; i++) result.Add(new(start.X, crossed.start + i * crossed.increment, EdgeType.Horizontal));
        if (includeEndpoints) result.Add(new(end, EdgeType.None));
    }

    /// <summary>The line may lie beside `lineData`, which gives only the slope.
    /// A grid point on it is listed once, as one of the two lines that meet there.</summary>
    public void DDA_ordered(Vector2 start, Vector2 end, Line lineData, bool includeEndpoints, List<VertexInfo> result, int stepSize)
    {
        DDAParams columns = GetParams(start.X, end.X, stepSize), rows = GetParams(start.Y, end.Y, stepSize);
        m_compareFunc = GetCompareFunc(lineData, columns.increment, rows.increment);
        Vector2 atColumn = new(columns.start, start.Y + (columns.start - start.X) * lineData.Ddy);
        Vector2 atRow = new(start.X + (rows.start - start.Y) * lineData.Ddx, rows.start);
        Vector2 toNextColumn = new(columns.increment, lineData.Ddy * columns.increment), toNextRow = new(lineData.Ddx * rows.increment, rows.increment);

        if (includeEndpoints) result.Add(new(start, EdgeType.None));
        for (int columnsLeft = columns.steps, rowsLeft = rows.steps; columnsLeft > 0 || rowsLeft > 0;)
        {
            int order = rowsLeft <= 0 ? -1 : columnsLeft <= 0 ? 1 : Compare(atColumn, atRow);
            bool listsColumn = order < 0 || order == 0 && Maths.Approximately(atRow.Y, result.Count > 0 ? result[^1].m_pos.Y : 1);
            result.Add(listsColumn ? new(atColumn, EdgeType.Vertical) : new(atRow, EdgeType.Horizontal));
            if (order <= 0)
            {
                atColumn += toNextColumn;
                columnsLeft--;
            }
            if (order >= 0)
            {
                atRow += toNextRow;
                rowsLeft--;
            }
        }
        if (includeEndpoints) result.Add(new(end, EdgeType.None));
    }
}
