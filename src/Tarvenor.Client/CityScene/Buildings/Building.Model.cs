/*
 * Chooses, loads and exchanges the slot's model, and fits walls, markers and signs to it.
 * UpdateModel starts a load only if the wanted path differs from that of the newest model, and
 * ReplaceModel swaps the result in. DressModel can run again without a load when only the state
 * has changed. The construction site has its own handle, and a handle that is given up is marked
 * with ToBeDeleted.
 */
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;
using Tarvenor.Services.Assets.Records;

namespace Tarvenor.CityScene.Buildings;

/// The building's model or the marker of an empty slot, and the construction site.
public sealed partial class Building
{
    const float ABOVE_ROOF = 2;
    /// The height of the scaffold.
    const float LOWEST_ROOF_AT_WORK = 11;

    AsyncScenode? m_awaitedModel;
    SceneObject? m_model;
    /// <summary>
    /// The complete mesh, kept because UpdateWalls puts a cut one into the model's filter. Heights
    /// and new cuts must start from this one.
    /// </summary>
    Mesh? m_wholeMesh;

    public AsyncScenode? ModelAsync { get; private set; }
    public AsyncScenode? ConstructionSiteModelAsync { get; private set; }

    void UpdateModel()
    {
        var asset = IsBuilding ? GameAssetDatabaseManager.GetBuilding(m_type) : null;
        var location = asset == null ? GameAssetDatabaseManager.GetBuildingEnvironment()?.SlotMarkerLocation ?? default : LocationOf(asset);
        Mandatory = asset is { Mandatory: true };
        if ((m_awaitedModel ?? ModelAsync)?.AssetPath == location.AssetPath)
        {
            // While a model is loading, the effect waits for ReplaceModel.
            if (m_awaitedModel == null) SpawnUpgradeCompletedEffect();
            return;
        }
        // a model that is still loading belongs to an older state and must not replace the new one
        if (m_awaitedModel != null) m_awaitedModel.ToBeDeleted = true;
        // If the state has returned to that of the visible model, nothing needs loading: with A
        // visible and B pending, a request for A only drops B.
        m_awaitedModel = ModelAsync?.AssetPath == location.AssetPath ? null : new(location);
        m_awaitedModel?.WhenLoaded(ReplaceModel);
    }

    AssetLocation LocationOf(IBuildingAsset asset)
    {
        // If the level reaches no entry, the first one is used, as it is for an entry without a
        // prefab.
        int index = Math.Max(0, GetLevelIndex(asset));
        var location = asset.GetLevel(index).PrefabLocation;
        return location.IsEmpty ? asset.GetLevel(0).PrefabLocation : location;
    }

    /// The index of the highest entry that the level reaches; -1 for none.
    int GetLevelIndex(IBuildingAsset asset)
    {
        // With minimum levels 1, 10 and 20, level 12 gives index 1. The entries need not be
        // sorted, and of equal ones the first wins.
        int level = m_locked ? 0 : m_level, index = -1, best = -1;
        for (int i = 0; i < asset.LevelCount; i++)
        {
            int from = asset.GetLevel(i).MinLevel;
            if (from <= best || from > level) continue;
            (index, best) = (i, from);
        }
        return index;
    }

    void ReplaceModel(IAsync<SceneObject> loaded)
    {
        // A load that was given up can still finish, and its result must not be used.
        if (loaded != m_awaitedModel) return;
        if (m_destroyed)
        {
            m_awaitedModel.ToBeDeleted = true;
            return;
        }
        // The old model stays until this point, so the slot is not empty during loading.
        if (ModelAsync != null) ModelAsync.ToBeDeleted = true;
        (ModelAsync, m_awaitedModel) = (m_awaitedModel, null);
        m_model = loaded.Asset;
        // Must be read before DressModel, which may put a cut mesh into the filter.
        m_wholeMesh = m_model?.Get<MeshFilter>()?.SharedMesh;
        if (m_model != null) PlaceHere(m_model);
        ForgetFlames();
        CheckActivateFlames();
        DressModel();
        SpawnUpgradeCompletedEffect();
        OnModelChanged?.Invoke(this);
    }

    /// Updates what depends on both the model and the building's state. Markers are placed just above the roof.
    void DressModel()
    {
        if (m_wholeMesh == null) return;
        // Only the height is replaced; X and Z keep their values. A roof at 9 puts both markers at
        // 11.
        m_idleParticlePos.Y = m_overlayPos.Y = m_wholeMesh.Bounds.Max.Y + ABOVE_ROOF;
        m_tapBoxes?.Fit(m_wholeMesh, filled: HasSite ? LOWEST_ROOF_AT_WORK : 0);
        m_model.OrNone()?.Get<MeshRenderer>()?.Halo = m_hasHalo ? 1 : 0;
        UpdateWalls();
        UpdateFeedback();
    }

    /// During building work, the walls reach from the first floor to just below the roof.
    void UpdateWalls()
    {
        const float lowest = 3, belowRoof = 1.5f;
        if (m_wholeMesh == null || m_model.OrNone()?.Get<MeshFilter>() is not { } look) return;
        // A roof at 12.5 gives walls from 3 to 11, so half the work gives 7. The maximum keeps the
        // upper end from falling below 3 under a low roof.
        int height = (int)MathF.Round(Maths.Lerp(lowest, Math.Max(lowest, m_wholeMesh.Bounds.Max.Y - belowRoof), m_builtShare));
        look.SharedMesh = HasSite ? HalfBuilt.Of(m_wholeMesh, height) : m_wholeMesh;
    }

    void UpdateConstructionSite()
    {
        if (!HasSite)
        {
            if (ConstructionSiteModelAsync != null) ConstructionSiteModelAsync.ToBeDeleted = true;
            ConstructionSiteModelAsync = null;
            return;
        }
        if (ConstructionSiteModelAsync != null)
        {
            UpdateConstructionSiteIdle();
            return;
        }
        ConstructionSiteModelAsync = new(GameAssetDatabaseManager.GetBuildingEnvironment()?.ConstructionSiteLocation ?? default);
        ConstructionSiteModelAsync.WhenLoaded(PlaceConstructionSite);
    }

    void PlaceConstructionSite(IAsync<SceneObject> loaded)
    {
        // The work may have ended, or the building may have been destroyed, while the site was
        // loading.
        if (m_destroyed || loaded != ConstructionSiteModelAsync) ((AsyncScenode)loaded).ToBeDeleted = true;
        else if (loaded.Asset != null) PlaceHere(loaded.Asset);
        UpdateConstructionSiteIdle();
    }

    void UpdateConstructionSiteIdle()
    {
        // Does nothing before the site is loaded; PlaceConstructionSite calls it again then.
        if (ConstructionSiteModelAsync is { IsLoaded: true, Asset: { } site }) site.Get<Scaffold>()?.SetIdle(m_isConstructionSiteIdle);
    }
}
