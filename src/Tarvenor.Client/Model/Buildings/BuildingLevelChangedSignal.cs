namespace Tarvenor.Model.Buildings;

/// <summary>The building in this slot has another level. New sites and removed buildings count too.</summary>
public sealed class BuildingLevelChangedSignal : Signal<int>;
