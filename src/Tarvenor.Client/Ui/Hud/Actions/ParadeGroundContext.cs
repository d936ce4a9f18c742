using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Hud.Actions;

/// <summary>The tab with which the parade ground opens. `None` keeps the previous one.</summary>
public sealed class ParadeGroundContext : IDialogContext
{
    public ParadeGroundTabType m_tabType;
}
