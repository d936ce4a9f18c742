using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Marches.Ribbons;

/// <summary>Computes the profile of a ribbon over one sector: straight runs, and steps by half a unit of height. The ribbon climbs before the higher ground
/// begins, descends behind it, and passes over short dips.</summary>
public sealed class WmMarchCreator(float width = 0)
{
    /// <summary>What an element does on its way.</summary>
    public enum MarchType
    {
        Straight = 0,
        HalfUp = 1,
        HalfDown = 2,
        /// <summary>A steep step where a half one has no room.</summary>
        HalfDownInQuarterStep = 3,
    }

    /// <summary>One part of a ribbon. Its start is in the sector's coordinates, and its length is measured on the ground.</summary>
    public readonly record struct MarchElement(Vector3 m_start, float m_length, MarchType m_type);

    const float STEP = 0.5f;
    /// <summary>Both a little less than a whole step, which rounding could miss.</summary>
    const float ROOM_FOR_STEP = 0.49f;

    readonly DDA m_dda = new();
    readonly List<Vector3> m_pointsCache = [];
    float m_lineWidth = width;
    List<MarchElement> m_finalMarch = [];

    /// <summary>How much an element changes the height of the ribbon.</summary>
    public static float ClimbOf(MarchType type) => type switch
    {
        MarchType.Straight => 0,
        MarchType.HalfUp => STEP,
        _ => -STEP,
    };

    /// <summary>The share of the climb that is done after a share of the element's length. Steps begin and end gently.</summary>
    public static float ShareOfClimb(float way) => (1 - MathF.Cos(way * MathF.PI)) / 2;

    /// <summary>The width of the ground that the ribbon must clear.</summary>
    public void Reset(float width) => m_lineWidth = width;

    /// <summary>Returns null for a line without length.</summary>
    /// <param name="rotation">The heading in degrees, clockwise from +z.</param>
    public List<MarchElement>? CreateMarch(IGridDataReader grid, Vector2 start, Vector2 end, out float rotation)
    {
        m_dda.SetupLineData(grid, start, end, m_lineWidth);
        rotation = LineUtils.AngleToY360(m_dda.LineData.Direction);
        m_dda.CalculatePoints(m_pointsCache);
        if (m_pointsCache.Count < 2) return null;
        m_finalMarch = [];
        ConvertPoints();
        return m_finalMarch;
    }

    /// <summary>The running point lies below the ribbon's level for as long as a descent is owed.</summary>
    void ConvertPoints()
    {
        var position = m_pointsCache[0];
        float level = position.Y;
        for (int i = 1; i < m_pointsCache.Count; i++)
        {
            var next = m_pointsCache[i];
            if (Maths.Approximately(next.Y, position.Y))
            {
                if (i < m_pointsCache.Count - 1) continue;
                ProcessFinalDownPart(ref position, next, ref level);
                AddStraight(ref position, GetDistance2D(position, next));
                return;
            }
            ProcessDownPart(ref position, next, ref level);
            float distance = GetDistance2D(position, next);
            if (next.Y > level)
            {
                AddStraightAndHalfUp(ref position, distance);
                position.Y = level = next.Y;
            }
            else
            {
                AddStraight(ref position, distance);
                level = position.Y;
                position = next;
            }
        }
    }

    /// <summary>Descends, unless the ground rises again within a tile.</summary>
    void ProcessDownPart(ref Vector3 position, Vector3 next, ref float level)
    {
        if (level <= position.Y) return;
        bool descends = next.Y < position.Y || GetDistance2D(position, next) >= 1;
        position.Y = level;
        if (!descends) return;
        AddHalfDown(ref position);
        level = position.Y;
    }

    void ProcessFinalDownPart(ref Vector3 position, Vector3 next, ref float level)
    {
        if (level <= position.Y) return;
        position.Y = level;
        float distance = GetDistance2D(position, next);
        if (distance >= ROOM_FOR_STEP || CutExistingPartsForFinalDownPart(ref position, distance)) AddHalfDown(ref position);
        else AddHalfDownInQuarterStep(ref position);
        level = position.Y;
    }

    /// <summary>Makes room for a step before the end by shortening the straight elements there.
    /// What was cut stays cut if they are too short together.</summary>
    bool CutExistingPartsForFinalDownPart(ref Vector3 position, float distance)
    {
        for (float missing = ROOM_FOR_STEP - distance; m_finalMarch is [.., { m_type: MarchType.Straight } last];)
        {
            m_finalMarch.RemoveAt(m_finalMarch.Count - 1);
            float cut = Math.Min(missing, last.m_length);
            position -= Forward(cut);
            missing -= cut;
            if (missing > 0) continue;
            m_finalMarch.Add(last with { m_length = last.m_length - cut });
            return true;
        }
        return false;
    }

    void AddStraight(ref Vector3 position, float length)
    {
        if (length > 0) Add(ref position, length, MarchType.Straight, 0);
    }

    void AddStraightAndHalfUp(ref Vector3 position, float length)
    {
        AddStraight(ref position, length - STEP);
        Add(ref position, STEP, MarchType.HalfUp, STEP);
    }

    void AddHalfDown(ref Vector3 position) => Add(ref position, STEP, MarchType.HalfDown, -STEP);
    void AddHalfDownInQuarterStep(ref Vector3 position) => Add(ref position, STEP / 2, MarchType.HalfDownInQuarterStep, -2 * STEP);

    void Add(ref Vector3 position, float length, MarchType type, float climb)
    {
        m_finalMarch.Add(new(position, length, type));
        position += Forward(length) + new Vector3(0, climb, 0);
    }

    Vector3 Forward(float length) => new Vector3(m_dda.LineData.Direction.X, 0, m_dda.LineData.Direction.Y) * length;

    static float GetDistance2D(Vector3 a, Vector3 b) => Vector2.Distance(new(a.X, a.Z), new(b.X, b.Z));
}
