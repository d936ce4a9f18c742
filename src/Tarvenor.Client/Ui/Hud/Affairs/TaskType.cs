namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>The kind of a task list entry.</summary>
public enum TaskType
{
    /// <summary>The offer of a queue.</summary>
    None = 0,
    CityTask = 1,
    March = 2,
    Rally = 3,
}
