using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Hud.Unlocks;

/// <summary>Opens the VIP dialog on a page.</summary>
/// <param name="m_levelToShow">The level that the page compares with the player's own; -1 for his own.</param>
public sealed record VipContext(VipTabType m_tabToShow = VipTabType.Invalid, int m_levelToShow = -1) : IDialogContext;
