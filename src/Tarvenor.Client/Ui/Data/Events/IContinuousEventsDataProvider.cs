using Tarvenor.Model.ContinuousEvents;

namespace Tarvenor.Ui.Data.Events;

/// <summary>Events that come again each hour or each day: which run now, and what their steps need and give.</summary>
public interface IContinuousEventsDataProvider
{
    void GetRunningEvents(List<ContinuousEventIdentifier> outlist);
    long GetRequiredPointsForTierIndex(string eventId, int tier);
    long GetAchievedPoints(ContinuousEventIdentifier eventId);
    UiContinuousEventType GetEventType(ContinuousEventIdentifier eventId);
    /// <summary>Seconds; -1 if it does not run.</summary>
    int GetRemainingTime(ContinuousEventIdentifier eventId);
    int GetAmountOfTiers(string eventId);
    List<Resp.Reward>? GetRewards(string eventId, int tierIndex);
    long GetPointsForHighestTier(string eventId);
    string? GetLocaKey(string eventId);
    string GetLocalizedShortName(string eventId);
}
