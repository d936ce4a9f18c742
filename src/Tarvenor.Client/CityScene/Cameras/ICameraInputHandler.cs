namespace Tarvenor.CityScene.Cameras;

/// <summary>Moves a camera according to its input.</summary>
public interface ICameraInputHandler
{
    /// <summary>Must be called after the input or camera component was replaced.</summary>
    void FindComponents();
}
