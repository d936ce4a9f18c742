namespace Tarvenor.Model.Alliances;

/// Something about the alliances changed.
public sealed class AlliancesDataModelChangedSignal : Signal;
