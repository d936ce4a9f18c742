namespace Tarvenor.Ui.Screens.Marches;

/// <summary>A kind of troops in a march. Of a stranger's troops perhaps only the attribute is known.</summary>
public readonly record struct MarchTroops(UiTroopId TroopId, UiTroopAttribute Attribute, int Amount);
