namespace Tarvenor.Ui.Hud.Actions;

/// <summary>The actions of a building in one state, and the dialog that a click on it opens.</summary>
public readonly record struct BuildingAction(
    UiBuildingState BuildingState, DefaultDialog DefaultDialog, bool Status = false, bool Upgrade = false,
    bool Destroy = false, bool Move = false, bool Enter = false);
