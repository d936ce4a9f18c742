namespace Tarvenor.Model.Buildings;

/// The building in this slot has another level. New sites and removed buildings count too.
public sealed class BuildingLevelChangedSignal : Signal<int>;
