/*
 * Loads one flag for a building when it is first needed and keeps it in step with the building's
 * state. Update hides the flag, refreshes it or starts a load, and Spawn ends that load with the
 * same refresh. m_awaited holds the running load and Current the finished one, so at most one of
 * them is set.
 */
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.CityScene.Buildings;

/// <summary>The flag that shows the level of a building.</summary>
sealed class BuildingFlag(Building building)
{
    AsyncScenode? m_awaited;
    SceneObject? m_flag;

    public AsyncScenode? Current { get; private set; }

    public void Enable(bool on)
    {
        if (Current != null) Current.Active = on;
    }

    public void Update()
    {
        if (!building.IsBuilding || building.Type == UiBuildingType.Pit || building.Locked)
        {
            Enable(false);
            return;
        }
        if (Current != null)
        {
            UpdateNumber();
            UpdatePosition();
            return;
        }
        // Further calls during a load stop here, so no second flag is requested. Without an
        // environment nothing is stored, and a later Update tries again.
        if (m_awaited != null || GameAssetDatabaseManager.GetBuildingEnvironment() is not { } environment) return;
        m_awaited = new(building.Mandatory ? environment.MandatoryFlagLocation : environment.BuildingFlagLocation);
        m_awaited.WhenLoaded(Spawn);
    }

    void Spawn(IAsync<SceneObject> loaded)
    {
        (Current, m_awaited) = (m_awaited!, null);
        m_flag = loaded.Asset;
        if (building.IsDestroyed) Current.ToBeDeleted = true;
        if (building.IsDestroyed || m_flag == null) return;
        Current.Active = building.IsBuilding;
        UpdateNumber();
        UpdatePosition();
    }

    void UpdateNumber() => m_flag.OrNone()?.GetInChildren<FlagNumber>(inactive: true)?.SetLevel(building.BuildingLevel, building.m_templeSide);

    /// <summary>Turns the flag along the circle around the city, so that it can be read from outside.</summary>
    void UpdatePosition()
    {
        if (m_flag.OrNone() is not { } flag) return;
        building.PlaceHere(flag, building.FlagPos);
        var at = flag.Transform.Position;
        var outwards = Maths.Normalize(at);
        // Looks along the tangent of the circle: a flag at (0, 0, 50) looks towards (100, 0, 50).
        flag.Transform.LookAt(at + new Vector3(outwards.Z, 0, -outwards.X) * 100);
    }
}
