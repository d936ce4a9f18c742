/*
 * Answers for an event's tiers, rewards, points and name, and for what runs now. Tiers and rewards
 * come from the startup definitions by the full event id, while the points achieved come from the
 * model of the player's events. The timetable methods pick a bracket by palace level and compare
 * its entries with the server's clock. Unknown events lead to 0, null or an empty list, not to an
 * exception.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Data.Events;

/// <summary>Joins the events that the player takes part in with the weekly timetable. Each bracket of palace levels has a timetable of its own.</summary>
public sealed partial class ContinuousEventsDataProvider : IContinuousEventsDataProvider
{
    /// <summary>Event ids begin with one of these and end with the bracket.</summary>
    static readonly string[] s_locaKeys =
        [
            "UNDER_CONSTRUCTION", "DIVINE_ASSISTANCE", "MILITARY_MIGHT", "HUNT_BEASTS",
            "OFFENSIVE_FURY", "FORTIFY", "PLUNDERING_PROSPERITY", "WORSHIP_AT_SHRINES",
        ];

    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IEventsTimeDataProvider EventTimeDataProvider { get; set; }
    [Inject] public ContinuousEventsModel ContinuousEventsModel { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }

    public long GetRequiredPointsForTierIndex(string eventId, int tier) => GetTier(eventId, tier)?.requiredPoints ?? 0;
    public long GetAchievedPoints(ContinuousEventIdentifier eventId) => ContinuousEventsModel.GetEvent(eventId)?.achievedPoints ?? 0;
    public int GetAmountOfTiers(string eventId) => StartupDataModel.GetEventData(eventId)?.milestones.Count ?? 0;
    public List<Resp.Reward>? GetRewards(string eventId, int tierIndex) => GetTier(eventId, tierIndex)?.rewards;
    /// <summary>
    /// Tiers count from 0, so three tiers ask for index 2. With no tiers the index is -1, which
    /// GetTier answers with null, and the result is 0.
    /// </summary>
    public long GetPointsForHighestTier(string eventId) => GetRequiredPointsForTierIndex(eventId, GetAmountOfTiers(eventId) - 1);

    /// <summary>
    /// The first key that the id begins with wins: "HUNT_BEASTS_2" gives "HUNT_BEASTS". A new key
    /// that extends another must stand before it in the list.
    /// </summary>
    public string? GetLocaKey(string eventId) =>
        string.IsNullOrEmpty(eventId) ? null : Array.Find(s_locaKeys, key => eventId.StartsWith(key, StringComparison.Ordinal));
    public string GetLocalizedShortName(string eventId) => UiTextTools.Localize("base.events", GetLocaKey(eventId) ?? "", false);

    /// <summary>
    /// ElementAtOrDefault gives null for an index below 0 or past the end, so callers need no check
    /// of the range.
    /// </summary>
    Resp.GameEventMilestone? GetTier(string eventId, int tier) => StartupDataModel.GetEventData(eventId)?.milestones.ElementAtOrDefault(tier);
}
