using Tarvenor.Services.Assets.Records;

namespace Tarvenor.Services.Assets.Properties;

/// <summary>A material with a placeholder until it is loaded.</summary>
public sealed class AsyncMaterial : AsyncBase<Material>
{
    /// <param name="property">An existing property to reuse, or null.</param>
    public static AsyncMaterial Initialize(AsyncMaterial? property, Material? placeholder, AssetLocation location,
        Action<IAsync<Material>>? callback = null, int priority = int.MaxValue, bool blockLoadingScreen = false)
    {
        (property ??= new()).Load(placeholder, location, callback, priority, blockLoadingScreen);
        return property;
    }

    /// <summary>Returns the current material, which is the placeholder while loading.</summary>
    public Material? Load(Material? placeholder, AssetLocation location,
        Action<IAsync<Material>>? callback = null, int priority = int.MaxValue, bool blockLoadingScreen = false)
    {
        Asset = placeholder;
        LoadInternal(location, callback, priority, blockLoadingScreen);
        return Asset;
    }

    protected override Material? OnAssetLoaded(Material? material) => material;
}
