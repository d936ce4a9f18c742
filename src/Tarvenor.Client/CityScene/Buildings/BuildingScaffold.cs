/*
 * Keeps one construction site object for as long as the building has a site. Update starts the
 * load, passes on the idle state or deletes the object, and Place finishes the load. Current is
 * set when loading starts, so a repeated Update does not load twice.
 */
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.CityScene.Buildings;

/// <summary>Loads the construction site around a building when work begins, and removes it at the end.</summary>
sealed class BuildingScaffold(Building building)
{
    public AsyncScenode? Current { get; private set; }

    public void Update()
    {
        if (!building.HasSite)
        {
            if (Current != null) Current.ToBeDeleted = true;
            Current = null;
            return;
        }
        if (Current != null)
        {
            UpdateIdle();
            return;
        }
        Current = new(GameAssetDatabaseManager.GetBuildingEnvironment()?.ConstructionSiteLocation ?? default);
        Current.WhenLoaded(Place);
    }

    void Place(IAsync<SceneObject> loaded)
    {
        // If the site was dropped during the load, Current no longer matches and the late object
        // is discarded.
        if (building.IsDestroyed || loaded != Current) ((AsyncScenode)loaded).ToBeDeleted = true;
        else if (loaded.Asset != null) building.PlaceHere(loaded.Asset);
        UpdateIdle();
    }

    void UpdateIdle()
    {
        if (Current is { IsLoaded: true, Asset: { } site }) site.Get<Scaffold>()?.SetIdle(building.ConstructionSiteIdle);
    }
}
