using Tarvenor.Core;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>A task about one tile, which is either given or found out by an earlier task of the chain.</summary>
public abstract class WmAutomatedTileTask(WmAutomatedTaskType type) : WmAutomatedTaskBase(type)
{
    ICoordinateProvider? m_coordinateProvider;

    protected IntVector2 Position { get; private set; }

    public void SetTarget(IntVector2 position)
    {
        Position = position;
        m_coordinateProvider = null;
    }

    public void SetTarget(ICoordinateProvider provider) => m_coordinateProvider = provider;

    public override void Prepare()
    {
        base.Prepare();
        if (m_coordinateProvider != null) Position = m_coordinateProvider.Coordinates;
    }

    /// <summary>The nearest tile that an answer of the server can contain: none holds the map's last column and row.</summary>
    protected IntVector2 PositionInServerArea(int mapWidth, int mapHeight) => new(Math.Min(Position.x, mapWidth - 2), Math.Min(Position.y, mapHeight - 2));
}
