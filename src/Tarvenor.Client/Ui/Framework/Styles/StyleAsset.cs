namespace Tarvenor.Ui.Framework.Styles;

/// <summary>An asset in a style. An asset of null clears the component's own, whereas a property that is not set leaves it alone.</summary>
public readonly record struct StyleAsset<T>(T? Asset) where T : EngineObject
{
    public static StyleAsset<T> None => default;

    public static implicit operator StyleAsset<T>(T asset) => new(asset);
}
