namespace Tarvenor.Ui.Hud.Works;

/// Work on a building that the player wants to begin.
/// <param name="Action">`CreateBuilding`, `UpgradeBuilding` or `DestroyBuilding`.</param>
/// <param name="TargetLevel">The one to reach; of a building that shall go, its present one.</param>
public sealed record BuildingTask(UiActionButtonType Action, UiBuildingType Type, int SlotId, int TargetLevel);
