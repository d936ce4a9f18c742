namespace Tarvenor.Model.ScheduledEvents;

/// <summary>Answers for leaderboards that do not exist.</summary>
static class ScheduledEventBoards
{
    public static bool GetNobody(out Shr.PlayerInfo? player, out long score, out int rank)
    {
        (player, score, rank) = (null, 0, 0);
        return false;
    }
}
