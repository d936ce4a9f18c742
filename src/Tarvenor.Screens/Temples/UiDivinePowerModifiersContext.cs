using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>Opens the levels of the selected power below the title of the temple that it was opened from.</summary>
/// <param name="m_templeTitle">A text key.</param>
public sealed record UiDivinePowerModifiersContext(string m_templeTitle) : IDialogContext;
