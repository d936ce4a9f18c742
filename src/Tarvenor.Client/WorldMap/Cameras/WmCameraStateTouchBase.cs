namespace Tarvenor.WorldMap.Cameras;

/// <summary>Hands the touches to a mover, except while the strategic map is shown. Such a state never finishes.</summary>
public abstract class WmCameraStateTouchBase<TMover> : WmCameraStateBase where TMover : WmCameraMover, new()
{
    protected readonly TMover m_moveCamera = new();

    public override bool StateFinished { get => false; set { } }

    public override void Initialize(IWmCameraControllerExtended controller)
    {
        base.Initialize(controller);
        m_moveCamera.Initialize(controller);
    }

    public override void OnEnterState() => m_moveCamera.Initialize(m_cameraController);

    public override void Update()
    {
        if (m_cameraController.InStrategicMapView) return;
        var count = TouchCount;
        m_moveCamera.Update(count, count > 0 ? Input!.GetTouchPosition(0) : default, count > 1 ? Input!.GetTouchPosition(1) : default);
    }
}
