using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.GuardianStages;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>Tells which guardian level opens a slot, and leads to the items that give experience.</summary>
public sealed class UiGuardianGearSlotLockedOverlay : GearPopup
{
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public GuardianViewModel GuardianViewModel { get; set; }

    [Authored] public Text m_description;
    /// <summary>The level badge of the guardian's rarity, with the level that opens the slot.</summary>
    [Authored] public Image m_levelImage;
    [Authored] public Text m_level;
    [Authored] public UiIcon m_slotIcon;
    [Authored] public UiButton m_levelUpButton, m_closeButton;

    public void Show(int unlockLevel, UiGuardianGearSlot slot)
    {
        m_description.Value = UiTextTools.Fill("base.guardians.unlock_slot_description", unlockLevel);
        m_slotIcon.SetCraftingBookSlot(slot);
        m_levelImage.ShowLevelBadge(Data.GuardianDataProvider.GetGuardianRarity(SelectionModel.SelectedGuardian.m_guardianId ?? ""));
        m_level.Value = UiTextTools.FormatNumberValue(unlockLevel);
        m_levelUpButton.SceneObject.SetActive(!Data.GuardianDataProvider.IsAtMaxLevel(SelectedGuardian.UniqueId));
        Open();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_levelUpButton.SetClickCallback(OnLevelUp);
        m_closeButton.SetClickCallback(_ => ClosePopup());
    }

    /// <summary>The guardian screen opens on the same tab when the player comes back, and celebrates the new levels.</summary>
    bool OnLevelUp(UiButton button)
    {
        ClosePopup();
        GuardianSelector.SetLastIdAndLevel(SelectedGuardian.UniqueId, SelectedGuardian.Level);
        GuardianViewModel.Set(GuardianViewState.OpenTab, UiGuardianTabType.Equipment, SelectionModel.SelectedGuardian.m_guardianId);
        OpenInventorySignal.Dispatch(UiInventoryContext.GuardianXp, UiResourceType.Invalid, false, 0);
        return true;
    }
}
