namespace Tarvenor.Ui.Framework.Signals;

/// Leads the player to a building of this type, or to where one can be built.
public sealed class UiGoToBuildingSignal : Signal<UiBuildingType, UiActionButtonType>;
