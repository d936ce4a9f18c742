using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Trades;

/// <summary>Opens the trade overlay for a member of the alliance. Without it, the goods go to the selected city.</summary>
public sealed record TradeContext(int PlayerId) : IDialogContext;
