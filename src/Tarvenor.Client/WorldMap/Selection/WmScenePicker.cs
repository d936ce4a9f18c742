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
    public const string MARCH_TAG = "March", MONSTER_TAG = WmMonster.MONSTER_TAG, TROOP_TAG = WmMonster.TROOP_TAG;

    static readonly int[] s_heights = [2, 1, 0];

    [Authored] public WmView m_worldMap;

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

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_dragAndTapHandler.m_tapDragPriority = TapDragPriority.FavorTapOverDrag;
        m_dragAndTapHandler.m_allowInputFunc = InputAllowed;
    }

    protected override void OnDisabled()
    {
        m_dragAndTapHandler.m_allowInputFunc = static () => true;
        base.OnDisabled();
    }

    protected override void PickSceneObject(PointerEvent e)
    {
        if (!InputAllowed() || UiManager.GetSceneCamera() is not { } camera) return;
        var ray = CreateRayFromCameraThroughPosition(camera, e.Position);
        foreach (var level in s_heights)
        {
            WmCameraUtils.MeetHeight(ray, WmUnitConverter.ConvertLogicalToRenderHeight(level), out var distance, out var point);
            if (PickDynamicEntity(ray, distance) || PickTile((int)(point.X + 1), (int)(point.Z + 1), level)) return;
        }
        OnDispatchClearSelectionSignal?.Invoke();
    }

    bool InputAllowed() => m_worldMap.ProcessInput;

    bool PickTile(int x, int z, int level)
    {
        if (!m_worldMap.ValidCoords(x, z) || !m_worldMap.IsSectorLoaded(x, z) || m_worldMap.GetGridPointHeight(x, z) != level) return false;
        OnEntityPicked?.Invoke(x, z);
        return true;
    }

    bool PickDynamicEntity(Ray ray, float maxDistance)
    {
        if (!Picking.Cast(ray, maxDistance, out var hit)) return false;
        var figure = hit.Collider.SceneObject;
        switch (figure.Tag)
        {
            case MARCH_TAG when figure.GetInParents<IWmMarchMarker>() is { FullyVisible: true } marker:
                TriggerMarchEntitySelectedSignal?.Invoke(marker.MarchData);
                return true;
            case MONSTER_TAG when figure.Get<WmMonsterCollider>() is { } monster:
                OnEntityPicked?.Invoke(monster.GridPos.x, monster.GridPos.y);
                return true;
            // STAND-IN(marches): a soldier tells his march through WmTroop; only guardians do so far.
            case TROOP_TAG when figure.Get<WmMonsterCollider>()?.MarchData is { } march:
                TriggerMarchEntitySelectedSignal?.Invoke(march);
                return true;
            case TROOP_TAG:
                LuminaAnswers.LogAssetSetupError($"{figure.Name} has no {nameof(WmMonsterCollider)}");
                return false;
            default:
                return false;
        }
    }
}
