/*
 * Reads the engine's touches by index on demand and keeps no state; dividing a delta by the
 * window's size gives the normalized one.
 */
namespace Tarvenor.CityScene.Cameras;

/// <summary>Touch input from the whole window, for a camera that fills the screen.</summary>
public sealed class CameraInputVexel : Component, ICameraInput
{
    public int GetTouchCount() => Input.TouchCount;
    /// <summary>
    /// An index past the last touch gives zero here and Ended in GetTouchPhase; the other getters
    /// pass it on unchecked.
    /// </summary>
    public Vector2 GetTouchPosition(int index) => index < Input.TouchCount ? Input.GetTouch(index).Position : Vector2.Zero;
    public Vector2 GetTouchPositionDelta(int index) => Input.GetTouch(index).Delta;
    public float GetTouchDeltaTime(int index) => Input.GetTouch(index).DeltaTime;
    public Vector2 GetNormalizedTouchPositionDelta(int index) => GetTouchPositionDelta(index) / GetScreenSize();
    public TouchPhase GetTouchPhase(int index) => index < Input.TouchCount ? Input.GetTouch(index).Phase : TouchPhase.Ended;
    public int GetTouchId(int index) => Input.GetTouch(index).Id;
    public Vector2 GetScreenSize() => new(Screen.Width, Screen.Height);
}
