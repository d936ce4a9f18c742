/*
 * Fills the grid with one slot for each preset id, regular ones first. It keeps the selected id
 * and not only the entry, because a refill assigns the entries anew.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.MarchSetups.Presets;

/// <summary>A place for each preset that the player has or can get: those of divine powers, then those of VIPs.</summary>
public sealed class UiMarchSetupPresetList : UiList
{
    public const int FIRST_VIP_ID = 101;

    int m_selectedPresetId = UiMarchSetupPresetBar.NO_PRESET;

    public void SelectPreset(int id)
    {
        m_selectedPresetId = id;
        // If no slot has the id, as with -1, the index is -1 and no entry is selected.
        SetSelectedEntry(m_activeEntryObjects.FindLastIndex(entry => ((UiMarchSetupPresetSlot)entry).PresetId == id), notify: false);
    }

    public bool EditSelected()
    {
        (GetSelectedEntry() as UiMarchSetupPresetSlot)?.Edit();
        return true;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int regular = Data.MarchPresetDataProvider.GetMaxDivinePowerPresetCount(), vip = Data.MarchPresetDataProvider.GetMaxVipPresetCount();
        BeginRefill();
        // Counts through both groups. With 5 regular and 3 VIP presets, i = 4 gives id 5, i = 5
        // gives 101 and i = 7 gives 103.
        for (int i = 0; i < regular + vip; i++) ((UiMarchSetupPresetSlot)AddEntry()).Initialize(i < regular ? i + 1 : FIRST_VIP_ID + i - regular);
        EndRefill();
        // Marks the slot again after the refill.
        SelectPreset(m_selectedPresetId);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.TroopData | UiLogicEventType.ModifiersData | UiLogicEventType.MarchPresets);
    }
}
