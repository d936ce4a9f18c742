namespace Tarvenor.CityScene.Cameras;

/// Moves a camera by what its input tells.
public interface ICameraInputHandler
{
    /// Looks again for input and camera on its object, after somebody has exchanged them.
    void FindComponents();
}
