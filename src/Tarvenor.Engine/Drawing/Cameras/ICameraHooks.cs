namespace Tarvenor.Engine;

/// <summary>For enabled components on a camera's object. Called immediately before and after it renders.</summary>
public interface ICameraHooks
{
    void OnBeforeRender(Camera camera);
    void OnAfterRender(Camera camera);
}
