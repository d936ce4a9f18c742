using Tarvenor.Core;
using Tarvenor.Ui.Data.Players;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Base class of the views of entities that cover several tiles. The covered tiles are marked as proxies, which hides their doodads.</summary>
public abstract class WmAreaView<T>(WmEntityType entityType, EntityFlags kind) : WmEntityView<T>(entityType, kind) where T : AbstractWmAreaOfInterest
{
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    public override void Add(T entity)
    {
        SetProxy(entity, enable: true);
        base.Add(entity);
    }

    public override void Remove(T entity)
    {
        base.Remove(entity);
        SetProxy(entity, enable: false);
    }

    /// <summary>The plate's offset counts for each tile of the area's side, because the model grows with the area.</summary>
    protected Vector3 UnitMarkerPosition(T entity, Vector3 ground) => Above(ground, m_unitMarkerOffset * entity.Dimension.x);

    void SetProxy(T entity, bool enable)
    {
        for (int x = 0; x < entity.Dimension.x; x++)
            for (int y = 0; y < entity.Dimension.y; y++) GetRenderer(entity.Position + new IntVector2(x, y), out var local)?.SetProxy(local.x, local.y, enable);
    }
}
