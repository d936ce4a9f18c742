/*
 * Keeps the latest city from the server and announces what changed in it. Initialize has to come
 * first, since a Resp.City is ignored until CityData exists. A Resp.MapCity brings the position
 * and passes its inner city on to the other Update, which compares old and new values to choose
 * the signals. The end of the fire is the later of the server's value and a local one that is set
 * after an absence.
 */
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Model.Ceremonies;
using Tarvenor.Model.Notifications;
using Tarvenor.Services.Logging;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Model.Cities;

/// <summary>The player's city as others see it: its place on the map, its shield, its fire, its power.</summary>
public sealed class PlayerCityModel : TvModel
{
    long m_burningUntilOverride;

    [Inject] public PlayerCityPositionChangedSignal PositionChangedSignal { get; set; }
    [Inject] public PlayerCityModelChangedSignal ChangedSignal { get; set; }
    [Inject] public ObeliskShieldActivatedSignal ShieldActivatedSignal { get; set; }
    [Inject] public ObeliskShieldExpiredSignal ShieldExpiredSignal { get; set; }
    [Inject] public NewCeremoniesAvailableSignal NewCeremoniesAvailableSignal { get; set; }
    [Inject] public NotificationNewCeremoniesAvailableSignal NotificationNewCeremoniesAvailableSignal { get; set; }
    [Inject] public UpdateObeliskLocalNotificationsSignal UpdateObeliskLocalNotifications { get; set; }

    public IntVector2 Coordinates { get; private set; }
    /// <summary>Null before the player's state has arrived.</summary>
    public CityData? CityData { get; private set; }
    public long PlayerCityId => CityData?.Id ?? 0;
    public long BurningUntil => Math.Max(CityData?.BurningUntil ?? 0, m_burningUntilOverride);

    public void Initialize(Resp.MapCity city, long serverTime)
    {
        CityData ??= new();
        Update(city, serverTime);
    }

    public void Update(Resp.MapCity city, long serverTime)
    {
        // Missing coordinates count as 0. The position is compared on its own, so a move is
        // announced even when no city comes with it.
        var coordinates = new IntVector2(city.coordinates?.x ?? 0, city.coordinates?.y ?? 0);
        if (Coordinates != coordinates)
        {
            Coordinates = coordinates;
            PositionChangedSignal.Dispatch(coordinates);
        }
        if (city.city != null) Update(city.city, serverTime);
    }

    public void Update(Resp.City city, long serverTime)
    {
        if (CityData == null)
        {
            Logger.Warning(this, $"City {city.id} came before the player's state and is ignored", Logger.FilterGroup.City);
            return;
        }
        // A city with nothing new raises no signals at all.
        if (CityData.Equals(city)) return;
        // Read before Initialize overwrites them, as the comparisons below need both states.
        long oldShield = CityData.ShieldActiveUntil, oldReshuffle = CityData.NextCeremonyReshuffle;
        CityData.Initialize(city);
        ChangedSignal.Dispatch();
        RaiseShield(oldShield, CityData.ShieldActiveUntil, serverTime);
        UpdateObeliskLocalNotifications.Dispatch();
        if (oldReshuffle == CityData.NextCeremonyReshuffle) return;
        // An old value of 0 means that no reshuffle was known yet, so the first one only updates
        // the notification.
        if (oldReshuffle > 0) NewCeremoniesAvailableSignal.Dispatch();
        NotificationNewCeremoniesAvailableSignal.Dispatch(CityData.NextCeremonyReshuffle);
    }

    /// <summary>A city that was set on fire while the player was away burns for some time before his eyes. He knows a fire that began before he left.</summary>
    public void UpdateBurnUntilOverride(long now, long lastActiveTime, int duration)
    {
        // With a duration of 600 and a fire until 5000, the fire began at 4400. A player last
        // active at 4500 knows it; one last active at 4000 sees it burn for 600 from now, even if
        // it is already out.
        if (CityData == null || lastActiveTime >= CityData.BurningUntil - duration) return;
        m_burningUntilOverride = now + duration;
        ChangedSignal.Dispatch();
    }

    /// <summary>
    /// Only a change between shielded and unshielded counts. At time 200, an end moved from 100 to
    /// 500 activates, and one moved from 500 to 100 expires. Prolonging a running shield from 300
    /// to 500 raises neither.
    /// </summary>
    void RaiseShield(long oldEnd, long newEnd, long now)
    {
        if (now >= oldEnd && now < newEnd) ShieldActivatedSignal.Dispatch();
        else if (now >= newEnd && now < oldEnd) ShieldExpiredSignal.Dispatch();
    }
}
