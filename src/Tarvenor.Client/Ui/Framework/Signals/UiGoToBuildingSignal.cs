namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Leads the player to a building of this type, or to where one can be built.</summary>
public sealed class UiGoToBuildingSignal : Signal<UiBuildingType, UiActionButtonType>;
