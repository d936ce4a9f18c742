namespace Tarvenor.Model.Alliances;

/// The time of a gift has run out on the screen; its id.
public sealed class RequestAlliancesGiftUpdateSignal : Signal<long>;
