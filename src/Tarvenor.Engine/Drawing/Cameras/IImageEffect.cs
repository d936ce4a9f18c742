namespace Tarvenor.Engine;

/// For enabled components on a camera's own object: works on the finished picture, in component order, on each frame that the camera draws.
public interface IImageEffect
{
    /// No target means the window.
    void OnImage(RenderTexture source, RenderTexture? target);
}
