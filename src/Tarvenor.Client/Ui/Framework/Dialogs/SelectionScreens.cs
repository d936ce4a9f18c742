using static Tarvenor.Ui.Framework.Dialogs.DialogType;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>The screens about what is selected. They close when it is deselected or gone; what the player has opened since stays.
/// Screens that send a march there are not among them: they tell the player before they close.</summary>
public static class SelectionScreens
{
    public static DialogType[] OfBuilding { get; } =
        [CreateBuilding, Upgrade, Upgrading, ProductionInfo, DialogType.Info, Building, PitInfo, BuildingModifierList];
    public static DialogType[] OnMap { get; } = [City, Monster, FarmingGround, Dungeon, DungeonDetails, AllianceBuildingInfo];
}
