namespace Tarvenor.Model.Alliances;

/// <summary>Results of a search arrived.</summary>
public sealed class AlliancesSearchDataModelChangedSignal : Signal;
