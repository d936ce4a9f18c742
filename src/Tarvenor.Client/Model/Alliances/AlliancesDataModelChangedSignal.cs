namespace Tarvenor.Model.Alliances;

/// <summary>Something about the alliances changed.</summary>
public sealed class AlliancesDataModelChangedSignal : Signal;
