using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;
using Tarvenor.Services.Assets.Records;

namespace Tarvenor.CityScene.Buildings;

/// <summary>Loads the model for the level of a building, or the marker of an empty slot. The old model stays until the new one is loaded.</summary>
sealed class BuildingModelLoader(Building building, Action<SceneObject?> onReplaced)
{
    AsyncScenode? m_awaited;

    public AsyncScenode? Current { get; private set; }

    /// <summary>Returns true if the right model is shown already.</summary>
    /// <param name="asset">Null for an empty slot.</param>
    public bool Load(IBuildingAsset? asset)
    {
        var location = asset == null ? GameAssetDatabaseManager.GetBuildingEnvironment()?.SlotMarkerLocation ?? default : LocationOf(asset);
        if ((m_awaited ?? Current)?.AssetPath == location.AssetPath) return m_awaited == null;
        // a model that is still loading belongs to an older state and must not replace the new one
        if (m_awaited != null) m_awaited.ToBeDeleted = true;
        m_awaited = Current?.AssetPath == location.AssetPath ? null
            : new(location, priority: asset?.LoadingPriority ?? int.MaxValue, blockLoadingScreen: asset?.BlockLoadingScreen ?? false);
        m_awaited?.WhenLoaded(Replace);
        return false;
    }

    AssetLocation LocationOf(IBuildingAsset asset)
    {
        int index = Math.Max(0, GetLevelIndex(asset));
        var location = asset.GetLevel(index).PrefabLocation;
        return location.IsEmpty ? asset.GetLevel(0).PrefabLocation : location;
    }

    /// <summary>The index of the highest entry that the level reaches; -1 for none.</summary>
    int GetLevelIndex(IBuildingAsset asset)
    {
        int level = building.Locked ? 0 : building.BuildingLevel, index = -1, best = -1;
        for (int i = 0; i < asset.LevelCount; i++)
        {
            int from = asset.GetLevel(i).MinLevel;
            if (from <= best || from > level) continue;
            (index, best) = (i, from);
        }
        return index;
    }

    void Replace(IAsync<SceneObject> loaded)
    {
        if (loaded != m_awaited) return;
        if (building.IsDestroyed)
        {
            m_awaited.ToBeDeleted = true;
            return;
        }
        if (Current != null) Current.ToBeDeleted = true;
        (Current, m_awaited) = (m_awaited, null);
        onReplaced(loaded.Asset);
    }
}
