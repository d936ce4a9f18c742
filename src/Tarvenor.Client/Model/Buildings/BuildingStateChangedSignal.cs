namespace Tarvenor.Model.Buildings;

/// <summary>A building began or ended work: its slot (0 if it is gone), its type, what changed, and whether it has another level.</summary>
public sealed class BuildingStateChangedSignal : Signal<int, UiBuildingType, CityStateChange, bool>;
