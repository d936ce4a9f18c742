using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>The look and sound of a task list entry in one mode.</summary>
/// <param name="m_fill">The colour of its progress bar; null for no bar.</param>
/// <param name="m_hasClickEffect">Whether a click throws sparks.</param>
public readonly record struct UiTaskModeConfig(ButtonKind m_buttonType, Color? m_fill, GameSound m_clickSound = GameSound.Click, bool m_hasClickEffect = false);
