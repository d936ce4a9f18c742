using Tarvenor.CityScene.Cameras;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>One way in which the camera is moved. The state machine updates the current one in every frame.</summary>
public abstract class WmCameraStateBase
{
    protected IWmCameraControllerExtended m_cameraController;

    public abstract bool StateFinished { get; set; }
    public virtual bool CanBeInterrupted => true;

    /// <summary>Read anew each time: the interface exchanges the camera's input when it takes over the scene.</summary>
    protected ICameraInput? Input => m_cameraController.Input;
    protected int TouchCount => Input?.GetTouchCount() ?? 0;

    public virtual void Initialize(IWmCameraControllerExtended controller) => m_cameraController = controller;
    public abstract void Update();
    public virtual void OnEnterState() { }
    public virtual void OnExitState() { }

    public virtual void Interrupt()
    {
        if (CanBeInterrupted) StateFinished = true;
    }
}
