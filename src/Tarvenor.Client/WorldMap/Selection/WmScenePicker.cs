/*
 * Turns a screen point into a march, a tile or nothing, for taps through PickSceneObject and for
 * the cursor through IsOverEntity. Both use FindTarget, which tries the markers first and then
 * compares distances along the camera ray, so that what stands in front wins. The
 * DragAndTapHandler is shared with the component for placing buildings: OnEnabled sets its input
 * filter and pointer shape, and OnDisabled takes them back. Results leave through three callbacks
 * that may be null, in which case the tap has no effect.
 */
using Tarvenor.Core;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Marches;
using Tarvenor.WorldMap.Placements;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Selection;

/// <summary>Finds what is seen under a tap on the map: signs and names first, then figures and buildings, and last the ground.</summary>
public sealed class WmScenePicker : ScenePicker
{
    public const string MONSTER_TAG = WmMonster.MONSTER_TAG, TROOP_TAG = WmMonster.TROOP_TAG;

    /// <summary>No building is higher. In units of the scene, like the steps in which the tiles in front of the ground are searched.</summary>
    const float HIGHEST_ROOF = 5, STEP = 0.25f;

    [Authored] public WmView m_worldMap;
    [Authored] public WmMarkerLayer m_markers;

    WmPointerShape? m_pointerShape;

    /// <summary>While his city's new place is being chosen, a tap means the ground, as when a building is placed.</summary>
    public static bool IsChoosingPlace => DialogManager?.GetCurrentDialogType() == DialogType.Teleport;

    public Action<int, int>? OnEntityPicked { get; set; }
    public Action? OnDispatchClearSelectionSignal { get; set; }
    public Action<MapDataMarch>? TriggerMarchEntitySelectedSignal { get; set; }

    /// <summary>Taps come from the picture of the scene in the interface, not from the picker's own object.</summary>
    public void SetDragAndTapHandler(DragAndTapHandler handler)
    {
        // Switching off first lets OnDisabled clean up the old handler, and switching back on sets
        // up the new one. A picker that was disabled stays so.
        var enabled = Enabled;
        Enabled = false;
        m_dragAndTapHandler = handler;
        Enabled = enabled;
    }

    public bool IsOverEntity(Vector2 screenPoint)
    {
        // A broken figure is reported on a tap, not while the pointer merely passes over it, which
        // would repeat the message.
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
        // The handler goes on serving others, so its filter is replaced by one that lets
        // everything through; otherwise this picker would still decide about their input.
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
        if (IsChoosingPlace) return WmGroundPicker.Find(m_worldMap, screenPoint, out _, out var place) ? new(Tile: place) : default;
        if (m_markers.MarchSignAt(screenPoint)?.Get<WmMarchMarker>() is { FullyVisible: true } marker) return new(March: marker.MarchData);
        if (m_markers.NamedTileAt(screenPoint) is { } named) return new(Tile: named);
        var ray = CreateRayFromCameraThroughPosition(m_worldMap.m_camera, screenPoint);
        var building = FindBuilding(ray, out float toBuilding);
        bool hasGround = WmGroundPicker.Find(m_worldMap, screenPoint, out var point, out var ground);
        float toGround = Vector3.Distance(ray.Origin, point);
        // A figure must be nearer than both ground and wall, or it is hidden. With the ground at
        // 42 and a wall at 40, a troop at 38 is picked and one at 41 is not.
        if (PickDynamicEntity(ray, MathF.Min(toGround, toBuilding), reportBrokenFigures) is { } figure) return figure;
        // Without a building toBuilding is infinite, so the comparison falls through to the
        // ground.
        return toBuilding <= toGround ? new(Tile: building) : hasGround ? new(Tile: ground) : default;
    }

    /// <summary>The tile of the first building whose walls or roofs the ray meets.</summary>
    IntVector2? FindBuilding(Ray ray, out float distance)
    {
        distance = float.PositiveInfinity;
        if (!WmCameraUtils.MeetHeight(ray, 0, out _, out var ground)) return null;
        // If the ray does not meet roof height, the search starts at the ray's own origin.
        if (!WmCameraUtils.MeetHeight(ray, HIGHEST_ROOF, out _, out var above)) above = ray.Origin;
        // Rounded up, so that no step is longer than STEP: 10.1 units give 41 steps. Being a
        // float, it also keeps i / steps from becoming an integer division.
        float steps = MathF.Ceiling(Vector3.Distance(above, ground) / STEP);
        IntVector2? last = null;
        for (int i = 0; i <= steps; i++)
        {
            var point = Vector3.Lerp(above, ground, i / steps);
            var tile = WmCameraUtils.GetTileAt(new(point.X, point.Z), m_worldMap.Width);
            // Neighbouring samples can fall on the same entity. Comparing its Position with the
            // last one avoids testing the same shape again at the next sample.
            if (Data.WmSelectionDataProvider.GetEntity(tile.x, tile.y)?.Position is not { } place || place == last) continue;
            last = place;
            if (m_worldMap.GetRenderable(place)?.IsMet(ray, out distance) == true) return place;
        }
        // A failed IsMet has overwritten distance, so infinity must be restored for the
        // comparisons in FindTarget.
        distance = float.PositiveInfinity;
        return null;
    }

    static Target? PickDynamicEntity(Ray ray, float maxDistance, bool reportBrokenFigures)
    {
        if (!Picking.Cast(ray, maxDistance, out var hit)) return null;
        var figure = hit.Collider.SceneObject;
        switch (figure.Tag)
        {
            case MONSTER_TAG when figure.Get<WmMonsterCollider>() is { } monster:
                return new(Tile: monster.GridPos);
            // The march may hang on a troop or on a monster's collider, hence the two places to
            // look.
            case TROOP_TAG when (figure.Get<WmTroop>()?.MarchData ?? figure.Get<WmMonsterCollider>()?.MarchData) is { } march:
                return new(March: march);
            case TROOP_TAG when reportBrokenFigures:
                LuminaAnswers.LogAssetSetupError($"{figure.Name} tells no march");
                return null;
            default:
                return null;
        }
    }

    /// <summary>A tile, a march, or neither.</summary>
    readonly record struct Target(IntVector2? Tile = null, MapDataMarch? March = null);
}
