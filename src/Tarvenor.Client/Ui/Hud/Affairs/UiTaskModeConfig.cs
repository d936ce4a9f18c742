using Tarvenor.Services.Sounds;

namespace Tarvenor.Ui.Hud.Affairs;

/// How an entry of the list beside the city looks and sounds, by what a press on it does.
/// <param name="m_fill">Of its bar; none without one.</param>
public readonly record struct UiTaskModeConfig(Color? m_fill, GameSound m_clickSound = GameSound.Click);
