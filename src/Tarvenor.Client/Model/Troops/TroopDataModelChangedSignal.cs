namespace Tarvenor.Model.Troops;

/// The number of troops changed.
public sealed class TroopDataModelChangedSignal : Signal;
