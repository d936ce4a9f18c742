namespace Tarvenor.Services.Assets;

/// Gives assets to those who can wait for them.
public sealed class AssetLoader
{
    public static AssetLoader Instance { get; } = new();

    /// Answers in a later frame, with none if there is no such asset.
    public void LoadAsset<T>(string path, Action<T?> done) where T : EngineObject => App.Post(() => done(BuiltIn.Load<T>(path)));
}
