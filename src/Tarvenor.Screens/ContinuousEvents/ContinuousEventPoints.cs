using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

static class ContinuousEventPoints
{
    /// The points to show. Those of an alliance's event belong to the alliance, so a player without one has none.
    public static long Of(ContinuousEventIdentifier eventId) =>
        LacksAlliance(eventId) ? 0 : UiView.Data.ContinuousEventsDataProvider.GetAchievedPoints(eventId);

    public static bool LacksAlliance(ContinuousEventIdentifier eventId) =>
        UiView.Data.ContinuousEventsDataProvider.GetEventType(eventId) == UiContinuousEventType.Alliance && !UiView.Data.PlayerDataProvider.InAlliance();
}
