namespace Tarvenor.Model.Alliances;

/// <summary>The gifts of the alliance changed.</summary>
public sealed class AllianceGiftsDataModelChangedSignal : Signal;
