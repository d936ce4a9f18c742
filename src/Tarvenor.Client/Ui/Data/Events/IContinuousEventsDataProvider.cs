using Tarvenor.Model.ContinuousEvents;

namespace Tarvenor.Ui.Data.Events;

/// Events that come again each hour or each day: which run now, and what their steps need and give.
public interface IContinuousEventsDataProvider
{
    void GetRunningEvents(List<ContinuousEventIdentifier> outlist);
    long GetRequiredPointsForTierIndex(string eventId, int tier);
    long GetAchievedPoints(ContinuousEventIdentifier eventId);
    UiContinuousEventType GetEventType(ContinuousEventIdentifier eventId);
    /// Seconds; -1 if it does not run.
    int GetRemainingTime(ContinuousEventIdentifier eventId);
    int GetAmountOfTiers(string eventId);
    List<Resp.Reward>? GetRewards(string eventId, int tierIndex);
    long GetPointsForHighestTier(string eventId);
    string? GetLocaKey(string eventId);
    string GetLocalizedShortName(string eventId);
}
