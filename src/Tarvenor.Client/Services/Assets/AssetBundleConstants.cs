/*
 * Keeps bundle names in one place and builds the asset path under which AssetLoader requests a
 * bundle's database.
 */
namespace Tarvenor.Services.Assets;

/// <summary>Names of bundles that are used in code.</summary>
public static class AssetBundleConstants
{
    public const string BUILDINGS_MANDATORY_ASSET_BUNDLE = "buildings_mandatory";
    public const string BUILDINGS_MANDATORY_BASE_ASSET_BUNDLE = "buildings_mandatory_base";
    public const string GAME_ASSET_DATABASES_ASSET_BUNDLE = "gameassetdatabases";
    public const string UI_ON_DEMAND_ASSET_BUNDLE = "ui_ondemand";
    public const string WORLDMAP_ASSET_BUNDLE = "worldmap";

    /// <summary>
    /// "worldmap" gives "Assets/Content/GameAssets/worldmap.asset"; AssetLoader.LoadAsset
    /// lowercases the path before searching.
    /// </summary>
    public static string GetGameAssetDatabasePath(string name) => $"Assets/Content/GameAssets/{name}.asset";
}
