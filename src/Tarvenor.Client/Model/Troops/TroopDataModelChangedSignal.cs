namespace Tarvenor.Model.Troops;

/// <summary>The number of troops changed.</summary>
public sealed class TroopDataModelChangedSignal : Signal;
