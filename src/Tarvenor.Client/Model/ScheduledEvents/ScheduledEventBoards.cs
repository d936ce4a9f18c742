namespace Tarvenor.Model.ScheduledEvents;

/// Answers for leaderboards that do not exist.
static class ScheduledEventBoards
{
    public static bool GetNobody(out Shr.PlayerInfo? player, out long score, out int rank)
    {
        (player, score, rank) = (null, 0, 0);
        return false;
    }
}
