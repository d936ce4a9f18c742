using Tarvenor.Core;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;
using static Tarvenor.WorldMap.Marches.Ribbons.WmMarchCreator;

namespace Tarvenor.WorldMap.Marches;

/// <summary>Base class of what travels along the ribbon of a march.
/// The march's times give its place on the straight line, and the ribbon the height there.</summary>
public abstract class WmMarchBase : WmBehaviour, IWmRunningMarch
{
    /// <summary>Of the land, where the ribbon of the sector is not built yet.</summary>
    const float DEFAULT_HEIGHT = 1;

    readonly Dictionary<ushort, List<MarchElement>> m_sectorToMarchElements = [];

    public MapDataMarch? MapDataMarch { get; private set; }
    /// <summary>The place on the ribbon. Land's height without the offset, where the ribbon of the sector is not built yet.</summary>
    public Vector3 CurrentPosition
    {
        get
        {
            var point = PositionOnBeeline;
            return GetRibbonHeight(point) is { } height ? new Vector3(point.X, height, point.Y) + Offset : new(point.X, DEFAULT_HEIGHT, point.Y);
        }
    }
    public virtual Vector3 SnapPoint => CurrentPosition;

    protected WmMarchServices Services { get; private set; } = null!;
    /// <summary>From tile to tile, in the plane of the map.</summary>
    protected Line Beeline { get; private set; }
    /// <summary>0..1.</summary>
    protected float Progress { get; private set; }
    /// <summary>From the ribbon to the place where things stand on it.</summary>
    protected abstract Vector3 Offset { get; }
    protected abstract Vector2 PositionOnBeeline { get; }

    public virtual void Initialize(WmMarchServices services, MapDataMarch march)
    {
        Services = services;
        MapDataMarch = march;
        Beeline = new(new(march.Origin.x, march.Origin.y), new(march.Target.x, march.Target.y));
    }

    /// <summary>Takes the profile of the ribbon in one sector.</summary>
    public void InitializeSector(ushort sectorIndex, List<MarchElement> elements) => m_sectorToMarchElements[sectorIndex] = elements;

    public void UpdatePosition() => Progress = Services.Marches.GetProgress(MapDataMarch!);

    public virtual void Release()
    {
        MapDataMarch = null;
        m_sectorToMarchElements.Clear();
    }

    /// <summary>Places and shows what is drawn, after the position has been updated.</summary>
    protected abstract void UpdateRenderer();

    protected override void OnFrame()
    {
        if (MapDataMarch == null) return;
        UpdatePosition();
        UpdateRenderer();
    }

    /// <summary>The place on the ribbon over a point of the beeline.</summary>
    protected Vector3 GetLocalPosition(Vector2 point) => new Vector3(point.X, GetRibbonHeight(point) ?? DEFAULT_HEIGHT, point.Y) + Offset;

    /// <summary>Null if the ribbon of the point's sector is not built.</summary>
    float? GetRibbonHeight(Vector2 point)
    {
        var sector = Services.Sectors.GetSectorIndexByGlobalCoords((int)point.X, (int)point.Y);
        if (m_sectorToMarchElements.GetValueOrDefault(sector) is not [{ m_start: var start }, ..] elements) return null;
        Services.Sectors.GetSectorOffsetByIndex(sector, out int x, out int y);
        float way = Vector2.Distance(new(start.X + x, start.Z + y), point), height = start.Y;
        foreach (var element in elements)
        {
            float climb = GetHeightChange(element.m_type);
            if (way <= element.m_length) return height + climb * ShareOfClimb(way / element.m_length);
            way -= element.m_length;
            height += climb;
        }
        return height;
    }

    /// <summary>Walkers ignore the steepest steps: they lie directly at the target.</summary>
    static float GetHeightChange(MarchType type) => type == MarchType.HalfDownInQuarterStep ? 0 : ClimbOf(type);
}
