namespace Tarvenor.CityScene.Cameras;

/// The touch input of a camera. Positions and distances are in pixels.
public interface ICameraInput
{
    int GetTouchCount();
    Vector2 GetTouchPosition(int index);
    /// Since the last frame.
    Vector2 GetTouchPositionDelta(int index);
    float GetTouchDeltaTime(int index);
    /// As a share of the screen's size.
    Vector2 GetNormalizedTouchPositionDelta(int index);
    TouchPhase GetTouchPhase(int index);
    int GetTouchId(int index);
    Vector2 GetScreenSize();
}
