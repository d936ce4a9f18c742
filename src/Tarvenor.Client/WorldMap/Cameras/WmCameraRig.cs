/*
 * Assembles the camera object and its settings in the order in which the parts need each other:
 * camera and input, then the controller that looks them up, the state machine that drives the
 * controller, and the view that holds the state machine.
 */
using Tarvenor.CityScene.Cameras;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>Builds the camera of the world map's scene, with everything that moves it.</summary>
public static class WmCameraRig
{
    const float TILT = 45;
    /// <summary>At this distance the view is 16 tiles wide in its middle and 15 deep.</summary>
    const float MAX_DISTANCE = 14;

    public static Camera Build(SceneBuild b, SceneObject root)
    {
        var o = b.Object("Camera", root);
        o.Tag = "MainCamera";
        o.Transform.LocalAngles = new(TILT, 0, 0);
        // The angles must be set before, as Forward follows from them. At 45 degrees this is about
        // 9.9 up and 9.9 back.
        o.Transform.LocalPosition = -o.Transform.Forward * MAX_DISTANCE;
        var camera = o.Add<Camera>(c =>
        {
            c.CullingMask = ~Layers.Bit(Layers.Ui);
            c.FieldOfView = 40;
            c.Near = 0.5f;
            c.Far = 80;
        });
        o.Add<CameraInputVexel>();
        var controller = o.Add<WmCameraController>(c =>
        {
            c.m_minDistance = 5;
            c.m_maxDistance = MAX_DISTANCE;
            // A distance, not an excess: the over-zoom spans the 6 units from 14 to 20, half a
            // second at the snap speed of 12.
            c.m_maxAllowedDistanceViolation = 20;
            c.m_startDistance = MAX_DISTANCE;
            c.m_snapBackSpeed = 12;
            c.m_selectedEntitiesAnchorY = 0.6f;
            c.m_viewportBufferSize = 16;
            c.m_viewportSuspendUpdateSpeed = 0.2f;
            c.m_definedTimeToUnlockViewport = 0.2f;
        });
        var states = o.Add<WmCameraStateMachine>(s => s.m_cameraController = controller);
        o.Add<WmCameraView>(v => v.m_cameraStateMachine = states);
        b.Object("Automated tasks", root).Add<WmAutomatedTaskManagerView>();
        return camera;
    }
}
