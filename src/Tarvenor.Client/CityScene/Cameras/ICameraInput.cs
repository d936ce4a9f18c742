namespace Tarvenor.CityScene.Cameras;

/// Where a camera reads its touches. Positions and lengths are pixels.
public interface ICameraInput
{
    int GetTouchCount();
    Vector2 GetTouchPosition(int index);
    /// Since the last frame.
    Vector2 GetTouchPositionDelta(int index);
    float GetTouchDeltaTime(int index);
    /// In shares of the screen.
    Vector2 GetNormalizedTouchPositionDelta(int index);
    TouchPhase GetTouchPhase(int index);
    int GetTouchId(int index);
    Vector2 GetScreenSize();
}
