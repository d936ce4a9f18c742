namespace Tarvenor.Rules;

/// <summary>Calculates the points for daily tasks.</summary>
public static class DailyTaskPoints
{
    /// <summary>Counts only complete steps, up to the task's limit.</summary>
    public static int Of(long actions, Resp.DailyPlayerActivityTypeData task) =>
        task.actionsForOneStep == 0 ? 0 : (int)Math.Min(actions / task.actionsForOneStep * task.pointsPerStep, task.maximumPoints);
}
