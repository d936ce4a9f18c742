namespace Tarvenor.Model.Alliances;

/// The gifts of the alliance changed.
public sealed class AllianceGiftsDataModelChangedSignal : Signal;
