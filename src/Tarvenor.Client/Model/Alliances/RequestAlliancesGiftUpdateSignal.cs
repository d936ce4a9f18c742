namespace Tarvenor.Model.Alliances;

/// <summary>The time of a gift has run out on the screen; its id.</summary>
public sealed class RequestAlliancesGiftUpdateSignal : Signal<long>;
