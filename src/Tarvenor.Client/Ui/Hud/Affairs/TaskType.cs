namespace Tarvenor.Ui.Hud.Affairs;

/// What an entry of the list beside the city is about.
public enum TaskType
{
    /// A queue that the player could still get.
    None = 0,
    CityTask = 1,
    March = 2,
    Rally = 3,
}
