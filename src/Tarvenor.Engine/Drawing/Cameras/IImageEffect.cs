namespace Tarvenor.Engine;

/// A post-processing effect. Implemented by enabled components on a camera's object, which run in component order.
public interface IImageEffect
{
    /// A null target is the window.
    void OnImage(RenderTexture source, RenderTexture? target);
}
