namespace Tarvenor.CityScene.Cameras;

/// A camera that the player moves by dragging.
public interface IGameCamera
{
    bool Enabled { get; set; }

    /// One step of a drag: the yaw in degrees per 1/60 second, and the change of the finger's distance from the centre of the city.
    void SetMovement(Vector2 movement);
    /// Lets the camera coast to a halt.
    void StopMovement();
    void SetFov(float scaleFactor);
}
