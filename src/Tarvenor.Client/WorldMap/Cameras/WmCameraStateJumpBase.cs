/*
 * Finds the camera position from which a tile's middle is in view, for the states that jump there.
 * Initialize must run first, because IsTargetLoaded and both GetFinalCameraPosition overloads read
 * the tile and options it stores. The overload without a parameter looks up the tile's level and
 * hands its drawn height to the other, which steps back from the tile against the view direction.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>Works out where the camera must stand to show a tile.</summary>
public abstract class WmCameraStateJumpBase : WmCameraStateBase
{
    protected IntVector2 m_finalLowerLeftGridPoint;
    WmSectorManagerModel m_sectorManagerModel;
    bool m_useCameraOffset;
    bool m_keepCameraDistance;

    /// <summary>Until it is, the target's height is a guess.</summary>
    protected bool IsTargetLoaded => WmCameraUtils.IsLoadingOver(m_sectorManagerModel, m_finalLowerLeftGridPoint);

    public virtual void Initialize(
        WmSectorManagerModel sectorManager, IWmCameraControllerExtended controller, IntVector2 position, WmGridPointType gridPointType,
        bool useCameraOffset, bool keepCameraDistance)
    {
        Initialize(controller);
        m_sectorManagerModel = sectorManager;
        m_finalLowerLeftGridPoint = WmGridData.ConvertToLowerLeftGridPoint(position, gridPointType);
        m_useCameraOffset = useCameraOffset;
        m_keepCameraDistance = keepCameraDistance;
    }

    /// <summary>
    /// An unloaded sector counts as level 1 here, so the result can change once the sector has
    /// loaded.
    /// </summary>
    protected Vector3 GetFinalCameraPosition() => GetFinalCameraPosition(
        WmUnitConverter.ConvertLogicalToRenderHeight(WmCameraUtils.GetLookAtLevel(m_sectorManagerModel, m_finalLowerLeftGridPoint)));

    protected Vector3 GetFinalCameraPosition(float targetHeight)
    {
        var controller = m_cameraController;
        var level = WmUnitConverter.ConvertRenderToLogicalHeight(targetHeight);
        var distance = m_keepCameraDistance ? controller.CurrentCameraDistance : controller.GetMaximumCameraDistance();
        var lookAt = WmCameraUtils.GetTileCenter(m_finalLowerLeftGridPoint, targetHeight);
        // The part between ground and level is taken off the distance: with a distance of 20 and a
        // part of 2, the camera stands 18 from the tile's middle.
        WmCameraUtils.CalculateCameraPos(lookAt, controller.ForwardVector, distance - controller.GetGroundToLevelDistance(level), out var position);
        return m_useCameraOffset ? position + controller.GetCameraOffsetForSelectedEntity(level) : position;
    }
}
