using Tarvenor.Core;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;
using static Tarvenor.WorldMap.Marches.Ribbons.WmMarchCreator;

namespace Tarvenor.WorldMap.Marches;

/// Base class of what travels along the ribbon of a march. The march's times give its place on the straight line, and the ribbon the height there.
public abstract class WmMarchBase : WmBehaviour, IWmRunningMarch
{
    /// Of the land, where the ribbon of the sector is not built yet.
    const float DEFAULT_HEIGHT = 1;

    readonly Dictionary<ushort, List<MarchElement>> m_sectorToMarchElements = [];

    public MapDataMarch? MapDataMarch { get; private set; }
    /// The place on the ribbon. Land's height without the offset, where the ribbon of the sector is not built yet.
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
    /// From tile to tile, in the plane of the map.
    protected Line Beeline { get; private set; }
    /// 0..1.
    protected float Progress { get; private set; }
    /// From the ribbon to the place where things stand on it.
    protected abstract Vector3 Offset { get; }
    protected abstract Vector2 PositionOnBeeline { get; }

    public virtual void Initialize(WmMarchServices services, MapDataMarch march)
    {
        Services = services;
        MapDataMarch = march;
        Beeline = new(new(march.Origin.x, march.Origin.y), new(march.Target.x, march.Target.y));
    }

    /// Takes the profile of the ribbon in one sector.
    public void InitializeSector(ushort sectorIndex, List<MarchElement> elements) => m_sectorToMarchElements[sectorIndex] = elements;

    public void UpdatePosition() => Progress = Services.Marches.GetProgress(MapDataMarch!);

    public virtual void Release()
    {
        MapDataMarch = null;
        m_sectorToMarchElements.Clear();
    }

    /// Places and shows what is drawn, after the position has been updated.
    protected abstract void UpdateRenderer();

    protected override void OnFrame()
    {
        if (MapDataMarch == null) return;
        UpdatePosition();
        UpdateRenderer();
    }

    /// The place on the ribbon over a point of the beeline.
    protected Vector3 GetLocalPosition(Vector2 point) => new Vector3(point.X, GetRibbonHeight(point) ?? DEFAULT_HEIGHT, point.Y) + Offset;

    /// Null if the ribbon of the point's sector is not built.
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

    /// Walkers ignore the steepest steps: they lie directly at the target.
    static float GetHeightChange(MarchType type) => type == MarchType.HalfDownInQuarterStep ? 0 : ClimbOf(type);
}
