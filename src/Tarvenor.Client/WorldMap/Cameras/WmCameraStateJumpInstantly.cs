using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>Puts the camera over a tile at once, and corrects the position when the tile's sector has loaded and its height is known.</summary>
public sealed class WmCameraStateJumpInstantly : WmCameraStateJumpBase
{
    bool m_waitingForSectorLoad;

    public override bool StateFinished { get; set; }

    public override void Initialize(
        WmSectorManagerModel sectorManager, IWmCameraControllerExtended controller, IntVector2 position, WmGridPointType gridPointType,
        bool useCameraOffset, bool keepCameraDistance)
    {
        base.Initialize(sectorManager, controller, position, gridPointType, useCameraOffset, keepCameraDistance);
        StateFinished = false;
        m_waitingForSectorLoad = false;
    }

    public override void Update()
    {
        if (StateFinished) return;
        StateFinished = IsTargetLoaded;
        if (StateFinished || !m_waitingForSectorLoad) m_cameraController.CamPos = GetFinalCameraPosition();
        m_waitingForSectorLoad = true;
    }
}
