using Tarvenor.Core;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Marches;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Selection;

/// Finds what lies under a tap on the map. It goes down through the terrain's levels; at each, a figure in front of it wins over its tile.
public sealed class WmScenePicker : ScenePicker
{
    public const string MONSTER_TAG = WmMonster.MONSTER_TAG, TROOP_TAG = WmMonster.TROOP_TAG;

    static readonly int[] s_heights = [2, 1, 0];

    [Authored] public WmView m_worldMap;
    [Authored] public WmMarkerLayer m_markers;

    WmPointerShape? m_pointerShape;

    public Action<int, int>? OnEntityPicked { get; set; }
    public Action? OnDispatchClearSelectionSignal { get; set; }
    public Action<MapDataMarch>? TriggerMarchEntitySelectedSignal { get; set; }

    /// Taps come from the picture of the scene in the interface, not from the picker's own object.
    public void SetDragAndTapHandler(DragAndTapHandler handler)
    {
        var enabled = Enabled;
        Enabled = false;
        m_dragAndTapHandler = handler;
        Enabled = enabled;
    }

    public bool IsOverEntity(Vector2 screenPoint)
    {
        var target = FindTarget(screenPoint, reportBrokenFigures: false);
        return target.March != null || target.Tile is { } tile && Data.WmSelectionDataProvider.HasEntity(tile.x, tile.y);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_dragAndTapHandler.m_tapDragPriority = TapDragPriority.FavorTapOverDrag;
        m_dragAndTapHandler.m_allowInputFunc = InputAllowed;
        m_pointerShape = m_dragAndTapHandler.GetOrAdd<WmPointerShape>();
        m_pointerShape.Picker = this;
    }

    protected override void OnDisabled()
    {
        m_dragAndTapHandler.m_allowInputFunc = static () => true;
        Life.Destroy(m_pointerShape);
        base.OnDisabled();
    }

    protected override void PickSceneObject(PointerEvent e)
    {
        if (!InputAllowed()) return;
        var target = FindTarget(e.Position, reportBrokenFigures: true);
        if (target.March is { } march) TriggerMarchEntitySelectedSignal?.Invoke(march);
        else if (target.Tile is { } tile) OnEntityPicked?.Invoke(tile.x, tile.y);
        else OnDispatchClearSelectionSignal?.Invoke();
    }

    bool InputAllowed() => m_worldMap.ProcessInput;

    Target FindTarget(Vector2 screenPoint, bool reportBrokenFigures)
    {
        if (m_markers.MarchSignAt(screenPoint)?.Get<WmMarchMarker>() is { FullyVisible: true } marker) return new(March: marker.MarchData);
        var ray = CreateRayFromCameraThroughPosition(m_worldMap.m_camera, screenPoint);
        foreach (var level in s_heights)
        {
            WmCameraUtils.MeetHeight(ray, WmUnitConverter.ConvertLogicalToRenderHeight(level), out var distance, out var point);
            if (PickDynamicEntity(ray, distance, reportBrokenFigures) is { } figure) return figure;
            int x = (int)(point.X + 1), z = (int)(point.Z + 1);
            if (m_worldMap.ValidCoords(x, z) && m_worldMap.IsSectorLoaded(x, z) && m_worldMap.GetGridPointHeight(x, z) == level) return new(Tile: new(x, z));
        }
        return default;
    }

    static Target? PickDynamicEntity(Ray ray, float maxDistance, bool reportBrokenFigures)
    {
        if (!Picking.Cast(ray, maxDistance, out var hit)) return null;
        var figure = hit.Collider.SceneObject;
        switch (figure.Tag)
        {
            case MONSTER_TAG when figure.Get<WmMonsterCollider>() is { } monster:
                return new(Tile: monster.GridPos);
            case TROOP_TAG when (figure.Get<WmTroop>()?.MarchData ?? figure.Get<WmMonsterCollider>()?.MarchData) is { } march:
                return new(March: march);
            case TROOP_TAG when reportBrokenFigures:
                LuminaAnswers.LogAssetSetupError($"{figure.Name} tells no march");
                return null;
            default:
                return null;
        }
    }

    /// A tile, a march, or neither.
    readonly record struct Target(IntVector2? Tile = null, MapDataMarch? March = null);
}
