namespace Tarvenor.Engine;

/// For enabled components on a camera's own object: called just before and after it draws.
public interface ICameraHooks
{
    void OnBeforeRender(Camera camera);
    void OnAfterRender(Camera camera);
}
