namespace Tarvenor.Ui.Hud.Affairs;

/// How the list beside the city shows what can be done about a work.
/// <param name="m_buttonLocaKey">What stands in the bar in place of the time.</param>
public readonly record struct UiCityTaskActionViewConfig(UiTask.Mode m_taskMode, string? m_buttonLocaKey = null);
