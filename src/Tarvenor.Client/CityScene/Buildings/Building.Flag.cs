/*
 * Loads the flag when a building first needs it, then keeps its number and position current.
 * UpdateFlag starts the load, and SpawnFlag moves the finished handle from m_awaitedFlag to
 * FlagModelAsync. From then on, UpdateFlag only refreshes that flag.
 */
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.CityScene.Buildings;

/// The flag that shows the building's level.
public sealed partial class Building
{
    AsyncScenode? m_awaitedFlag;
    SceneObject? m_flag;

    public AsyncScenode? FlagModelAsync { get; private set; }

    /// Used to hide the flag during a close-up.
    public void EnableFlag(bool on)
    {
        if (FlagModelAsync != null) FlagModelAsync.Active = on;
    }

    void UpdateFlag()
    {
        if (!IsBuilding || m_type == UiBuildingType.Pit || m_locked)
        {
            EnableFlag(false);
            return;
        }
        if (FlagModelAsync != null)
        {
            UpdateFlagNumber();
            UpdateFlagPosition();
            return;
        }
        // A pending load blocks a second one. Without an environment, a later update tries again.
        if (m_awaitedFlag != null || GameAssetDatabaseManager.GetBuildingEnvironment() is not { } environment) return;
        // Mandatory must be set by now, because a loaded flag is not exchanged.
        m_awaitedFlag = new(Mandatory ? environment.MandatoryFlagLocation : environment.BuildingFlagLocation);
        m_awaitedFlag.WhenLoaded(SpawnFlag);
    }

    void SpawnFlag(IAsync<SceneObject> loaded)
    {
        (FlagModelAsync, m_awaitedFlag) = (m_awaitedFlag!, null);
        m_flag = loaded.Asset;
        if (m_destroyed) FlagModelAsync.ToBeDeleted = true;
        if (m_destroyed || m_flag == null) return;
        // The slot may have been emptied during loading.
        FlagModelAsync.Active = IsBuilding;
        UpdateFlagNumber();
        UpdateFlagPosition();
    }

    void UpdateFlagNumber() => m_flag.OrNone()?.GetInChildren<FlagNumber>(inactive: true)?.SetLevel(m_level, m_templeSide);

    /// Turns the flag along the circle around the city, so that it can be read from outside.
    void UpdateFlagPosition()
    {
        if (m_flag.OrNone() is not { } flag) return;
        PlaceHere(flag, m_flagPos);
        var at = flag.Transform.Position;
        var outwards = Maths.Normalize(at);
        // The direction is at right angles to the outward one: a flag at (0, 0, 50) looks at (100,
        // 0, 50).
        flag.Transform.LookAt(at + new Vector3(outwards.Z, 0, -outwards.X) * 100);
    }
}
