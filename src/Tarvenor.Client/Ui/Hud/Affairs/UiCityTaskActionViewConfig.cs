using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>How the task list shows one action.</summary>
/// <param name="m_buttonLocaKey">The button's caption; null shows the remaining time instead.</param>
/// <param name="m_buttonType">Replaces the mode's button colour.</param>
public readonly record struct UiCityTaskActionViewConfig(UiTask.Mode m_taskMode, string? m_buttonLocaKey = null, ButtonKind? m_buttonType = null);
