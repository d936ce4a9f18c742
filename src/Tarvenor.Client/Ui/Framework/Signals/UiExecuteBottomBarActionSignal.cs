namespace Tarvenor.Ui.Framework.Signals;

/// The player wants what a button of the bar below the game offers.
public sealed class UiExecuteBottomBarActionSignal : Signal<UiActionButtonType>;
