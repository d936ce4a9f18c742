namespace Tarvenor.CityScene.Cameras;

/// A camera that the player moves by dragging.
public interface IGameCamera
{
    bool Enabled { get; set; }

    /// One step of a drag: yaw in degrees per sixtieth of a second, and how much farther from the middle of the world the finger's ground is.
    void SetMovement(Vector2 movement);
    /// The camera runs out softly.
    void StopMovement();
    void SetFov(float scaleFactor);
}
