namespace Tarvenor.Services.Assets.Properties;

/// An asset that is loaded asynchronously.
public interface IAsync<T> where T : EngineObject
{
    string AssetPath { get; }
    string AssetBundle { get; }
    bool IsLoaded { get; }
    /// Called at once if the asset is loaded. With a placeholder, called at once and again when the asset is loaded.
    void WhenLoaded(Action<IAsync<T>> callback);
    T? Asset { get; }
}
