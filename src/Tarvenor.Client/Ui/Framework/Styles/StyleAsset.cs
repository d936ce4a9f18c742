namespace Tarvenor.Ui.Framework.Styles;

/// An asset as a style gives it. Unlike a property that is left out, `None` takes away what the part has.
public readonly record struct StyleAsset<T>(T? Asset) where T : EngineObject
{
    public static StyleAsset<T> None => default;

    public static implicit operator StyleAsset<T>(T asset) => new(asset);
}
