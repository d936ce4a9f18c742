using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Cameras;

/// <summary>Touch input from the pointers on a scene image. The index is used as pointer id; unknown ids return zeros.</summary>
public sealed class CameraInputVexelUI : UiBehaviour, ICameraInput
{
    [Authored] public CameraInputSourceVexelUI m_source;

    public int GetTouchCount() => m_source.m_pointerData.Count;
    public Vector2 GetTouchPosition(int index) => Find(index).m_position;
    public Vector2 GetTouchPositionDelta(int index) => Find(index).m_delta;
    public float GetTouchDeltaTime(int index) => Find(index).m_deltaTime;
    public Vector2 GetNormalizedTouchPositionDelta(int index) => Find(index).m_delta / GetScreenSize();
    public TouchPhase GetTouchPhase(int index) => Find(index).m_phase;
    public int GetTouchId(int index) => Find(index).m_pointerId;
    public Vector2 GetScreenSize() => new(Screen.Width, Screen.Height);

    PointerData Find(int id) => m_source.m_pointerData.GetValueOrDefault(id);
}
