namespace Tarvenor.CityScene.Cameras;

/// <summary>A camera that the player moves by dragging.</summary>
public interface IGameCamera
{
    bool Enabled { get; set; }

    /// <summary>One step of a drag: the yaw in degrees per 1/60 second, and the change of the finger's distance from the centre of the city.</summary>
    void SetMovement(Vector2 movement);
    /// <summary>Lets the camera coast to a halt.</summary>
    void StopMovement();
    void SetFov(float scaleFactor);
}
