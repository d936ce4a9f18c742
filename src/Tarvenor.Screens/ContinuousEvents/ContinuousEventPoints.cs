using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

static class ContinuousEventPoints
{
    /// <summary>In an alliance's event these are the alliance's points, so a player without one has none.</summary>
    public static long ToShow(ContinuousEventIdentifier eventId) =>
        LacksAlliance(eventId) ? 0 : UiView.Data.ContinuousEventsDataProvider.GetAchievedPoints(eventId);

    public static bool LacksAlliance(ContinuousEventIdentifier eventId) =>
        UiView.Data.ContinuousEventsDataProvider.GetEventType(eventId) == UiContinuousEventType.Alliance && !UiView.Data.PlayerDataProvider.InAlliance();
}
