namespace Tarvenor.Model.Alliances;

/// Results of a search arrived.
public sealed class AlliancesSearchDataModelChangedSignal : Signal;
