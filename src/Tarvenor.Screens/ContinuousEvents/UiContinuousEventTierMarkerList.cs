/*
 * Fills a list with one marker per tier of an event, adding them in tier order so that
 * SpawnCheckMark can later find a marker by its zero-based tier number.
 */
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

/// <summary>The tier markers of an event, placed above the corresponding positions on its bar.</summary>
public sealed class UiContinuousEventTierMarkerList : UiClonableList
{
    public void UpdateMarkers(ContinuousEventIdentifier eventId, long achievedPoints)
    {
        int tiers = Data.ContinuousEventsDataProvider.GetAmountOfTiers(eventId.m_eventId);
        BeginRefill();
        for (int tier = 0; tier < tiers; tier++) ((UiContinuouEventTierMarkerEntry)AddEntry()).Initialize(eventId.m_eventId, tier, achievedPoints);
        EndRefill();
    }

    /// <summary>
    /// Does nothing if the list has no marker at that position.
    /// </summary>
    public void SpawnCheckMark(int tier) => (GetEntry(tier) as UiContinuouEventTierMarkerEntry)?.SpawnCheckMark();
}
