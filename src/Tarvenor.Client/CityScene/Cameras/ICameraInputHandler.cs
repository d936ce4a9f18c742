namespace Tarvenor.CityScene.Cameras;

/// Moves a camera according to its input.
public interface ICameraInputHandler
{
    /// Must be called after the input or camera component was replaced.
    void FindComponents();
}
