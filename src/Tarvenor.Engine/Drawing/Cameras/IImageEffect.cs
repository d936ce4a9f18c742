namespace Tarvenor.Engine;

/// <summary>A post-processing effect. Implemented by enabled components on a camera's object, which run in component order.</summary>
public interface IImageEffect
{
    /// <summary>A null target is the window.</summary>
    void OnImage(RenderTexture source, RenderTexture? target);
}
