using static Tarvenor.Ui.Framework.Dialogs.DialogType;

namespace Tarvenor.Ui.Framework.Dialogs;

/// The screens about what is selected. They close when it is deselected or gone; what the player has opened since stays.
public static class SelectionScreens
{
    public static DialogType[] OfBuilding { get; } =
        [CreateBuilding, Upgrade, Upgrading, ProductionInfo, DialogType.Info, Building, PitInfo, BuildingModifierList];
    public static DialogType[] OnMap { get; } = [City, Monster, FarmingGround, Dungeon, DungeonDetails, AllianceBuildingInfo, SetupSpy, MarchSetup];
}
