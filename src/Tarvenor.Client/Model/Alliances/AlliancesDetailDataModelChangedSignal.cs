namespace Tarvenor.Model.Alliances;

/// The details of one alliance changed; its id.
public sealed class AlliancesDetailDataModelChangedSignal : Signal<long>;
