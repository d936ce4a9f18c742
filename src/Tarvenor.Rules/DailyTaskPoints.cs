namespace Tarvenor.Rules;

/// Calculates the points for daily tasks.
public static class DailyTaskPoints
{
    /// Counts only complete steps, up to the task's limit.
    public static int Of(long actions, Resp.DailyPlayerActivityTypeData task) =>
        task.actionsForOneStep == 0 ? 0 : (int)Math.Min(actions / task.actionsForOneStep * task.pointsPerStep, task.maximumPoints);
}
