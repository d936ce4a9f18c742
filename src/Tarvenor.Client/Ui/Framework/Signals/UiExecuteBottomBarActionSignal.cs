namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player wants what a button of the bar below the game offers.</summary>
public sealed class UiExecuteBottomBarActionSignal : Signal<UiActionButtonType>;
