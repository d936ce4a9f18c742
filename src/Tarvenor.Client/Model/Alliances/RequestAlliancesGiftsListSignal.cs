namespace Tarvenor.Model.Alliances;

/// <summary>The gift list shows gifts that are not loaded; the index after the last visible one.</summary>
public sealed class RequestAlliancesGiftsListSignal : Signal<int>;
