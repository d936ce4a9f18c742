/*
 * Maps between temple buildings and power groups through the order of `s_templeSides`, and keeps
 * the city's selection in step with the shown tree. `OpenNextTemple` selects the other temple
 * before it opens the dialog, because `DefaultGroup` reads the group from the selected building.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Hud.Swipes;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>The three temples of the city. The tree follows the selected building, and switching trees selects the other temple.</summary>
public sealed class UiBuildingTemple : UiTemple
{
    /// <summary>Indexed by `UiDivinePowerGroup`.</summary>
    static readonly UiBuildingType[] s_templeSides = [UiBuildingType.TempleOfWealth, UiBuildingType.TempleOfWar, UiBuildingType.TempleOfProtection];

    [Inject] public ApplicationModel ApplicationModel { get; set; }

    protected override UiDivinePowerGroup DefaultGroup => GetBuildingPowerGroup(SelectionModel.BuildingType);
    protected override UiLogicEventType EventUpdateType => UiLogicEventType.DivinePowersData | UiLogicEventType.BuildingData;

    /// <summary>Returns `Invalid` for a building that is no temple.</summary>
    public static UiDivinePowerGroup GetBuildingPowerGroup(UiBuildingType type) => (UiDivinePowerGroup)Array.IndexOf(s_templeSides, type);
    /// <summary>
    /// Needs a group of the city; `Invalid` is index -1 and throws.
    /// </summary>
    public static UiBuildingType GetTempleType(UiDivinePowerGroup group) => s_templeSides[(int)group];

    protected override string GetTitleKey(UiDivinePowerGroup group) => $"base.temple.ColoredTitle_{GetTempleType(group)}";

    /// <summary>
    /// Wraps around at both ends: left from 2 gives (2 + 1) % 3 = 0, and right from 0 gives (0 + 2)
    /// % 3 = 2.
    /// </summary>
    protected override UiDivinePowerGroup GetNextDivineGroup(SwipeDirection direction) =>
        (UiDivinePowerGroup)(((int)PowerGroup + (direction == SwipeDirection.Left ? 1 : s_templeSides.Length - 1)) % s_templeSides.Length);

    protected override void OpenNextTemple(UiDivinePowerGroup group)
    {
        SelectCityTemple(group);
        DialogManager?.OpenByBuildingType(GetTempleType(group), closeOthers: true, overrideAddToHistory: false);
    }

    void SelectCityTemple(UiDivinePowerGroup group)
    {
        int slot = Data.BuildingDataProvider.GetSlotId(GetTempleType(group));
        // On the map `SelectSlot` is not tried at all. There, or when it fails, only the slot's id
        // is stored.
        if (ApplicationModel.OnMap || !SelectionModel.SelectSlot(slot)) SelectionModel.BuildingSlotId = slot;
    }
}
