namespace Tarvenor.Model.Alliances;

/// <summary>The details of one alliance changed; its id.</summary>
public sealed class AlliancesDetailDataModelChangedSignal : Signal<long>;
