namespace Tarvenor.Core;

/// <summary>Between the world and the pixels of the window, also for a camera that draws into a picture of another size.</summary>
public static class CameraExtensions
{
    /// <summary>Z is the depth.</summary>
    public static Vector3 WorldToScreenResolutionInvariant(this Camera camera, Vector3 world) =>
        camera.ToViewport(world) * new Vector3(Screen.Width, Screen.Height, 1);

    public static Ray ScreenPointToRayResolutionInvariant(this Camera camera, Vector2 screenPoint) =>
        camera.ViewportRay(screenPoint.X / Screen.Width, screenPoint.Y / Screen.Height);
}
