namespace Tarvenor.Engine;

/// For enabled components on a camera's object. Called immediately before and after it renders.
public interface ICameraHooks
{
    void OnBeforeRender(Camera camera);
    void OnAfterRender(Camera camera);
}
