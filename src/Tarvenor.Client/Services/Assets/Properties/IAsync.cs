namespace Tarvenor.Services.Assets.Properties;

/// <summary>An asset that is loaded asynchronously.</summary>
public interface IAsync<T> where T : EngineObject
{
    string AssetPath { get; }
    string AssetBundle { get; }
    bool IsLoaded { get; }
    /// <summary>Called at once if the asset is loaded. With a placeholder, called at once and again when the asset is loaded.</summary>
    void WhenLoaded(Action<IAsync<T>> callback);
    T? Asset { get; }
}
