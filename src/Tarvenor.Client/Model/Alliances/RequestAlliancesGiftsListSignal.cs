namespace Tarvenor.Model.Alliances;

/// The gift list shows gifts that are not loaded; the index after the last visible one.
public sealed class RequestAlliancesGiftsListSignal : Signal<int>;
