using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Hud.Actions;

/// <summary>The tab with which the parade ground opens. `None` keeps the previous one.</summary>
public sealed record ParadeGroundContext(ParadeGroundTabType m_tabType) : IDialogContext;
