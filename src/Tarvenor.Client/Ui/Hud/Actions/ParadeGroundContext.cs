using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Hud.Actions;

/// Tells the parade ground which tab to open with. With `None` it keeps the tab that it had.
public sealed class ParadeGroundContext : IDialogContext
{
    public ParadeGroundTabType m_tabType;
}
