namespace Tarvenor.Ui.Hud.Actions;

/// What a building offers in one of its states.
public readonly record struct BuildingAction(
    UiBuildingState BuildingState, DefaultDialog DefaultDialog, bool Status = false, bool Upgrade = false,
    bool Destroy = false, bool Move = false, bool Enter = false);
