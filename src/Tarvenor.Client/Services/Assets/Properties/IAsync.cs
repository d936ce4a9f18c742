namespace Tarvenor.Services.Assets.Properties;

/// An asset that may still be on its way.
public interface IAsync<T> where T : EngineObject
{
    string AssetPath { get; }
    string AssetBundle { get; }
    bool IsLoaded { get; }
    /// At once if it is there. A stand-in counts too, and then the call comes again with the asset itself.
    void WhenLoaded(Action<IAsync<T>> callback);
    T? Asset { get; }
}
