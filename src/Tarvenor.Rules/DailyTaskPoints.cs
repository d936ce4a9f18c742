namespace Tarvenor.Rules;

/// What deeds of the day are worth.
public static class DailyTaskPoints
{
    /// Only whole steps count, up to a limit.
    public static int Of(long actions, Resp.DailyPlayerActivityTypeData task) =>
        task.actionsForOneStep == 0 ? 0 : (int)Math.Min(actions / task.actionsForOneStep * task.pointsPerStep, task.maximumPoints);
}
