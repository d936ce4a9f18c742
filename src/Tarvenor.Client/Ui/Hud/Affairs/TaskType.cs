namespace Tarvenor.Ui.Hud.Affairs;

/// The kind of a task list entry.
public enum TaskType
{
    /// The offer of a queue.
    None = 0,
    CityTask = 1,
    March = 2,
    Rally = 3,
}
