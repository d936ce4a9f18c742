namespace Tarvenor.CityScene.Cameras;

/// <summary>The touch input of a camera. Positions and distances are in pixels.</summary>
public interface ICameraInput
{
    int GetTouchCount();
    Vector2 GetTouchPosition(int index);
    /// <summary>Since the last frame.</summary>
    Vector2 GetTouchPositionDelta(int index);
    float GetTouchDeltaTime(int index);
    /// <summary>As a share of the screen's size.</summary>
    Vector2 GetNormalizedTouchPositionDelta(int index);
    TouchPhase GetTouchPhase(int index);
    int GetTouchId(int index);
    Vector2 GetScreenSize();
}
