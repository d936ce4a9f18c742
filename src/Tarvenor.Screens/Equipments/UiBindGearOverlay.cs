/*
 * Fills a confirmation popup from two stored pieces and the selected guardian, then leads to one
 * of two actions. Show stores the pieces and opens the popup, and UpdateContent reads everything
 * else from the data providers, so it can run again whenever the amount of owned material changes.
 * Buying saves the question in the guardian view model and opens the material source; equipping
 * sends the order and closes the popup.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>Asks for confirmation before a piece is permanently bound to the selected guardian, and shows the price.</summary>
public sealed class UiBindGearOverlay : GearPopup
{
    /// <summary>
    /// The compared piece is not displayed here. It is kept so that OnBuyClicked can hand it over
    /// together with the inspected one.
    /// </summary>
    GuardianGear? m_inspectedGear, m_comparedGear;

    [Inject] public CloseGuardianGearPopupSignal CloseGuardianGearPopupSignal { get; set; }
    [Inject] public GuardianMaterialSource MaterialSource { get; set; }
    [Inject] public GuardianViewModel GuardianViewModel { get; set; }
    [Inject] public GuardianGearEquipSignal EquipSignal { get; set; }

    [Authored] public UiButton m_closeButton, m_buyButton, m_equipButton;
    [Authored] public GearInfoComponent m_gearInfo;
    [Authored] public UiItemSlot m_price;
    [Authored] public UiRelativeAmountText m_amounts;
    [Authored] public UiIcon m_guardian;
    [Authored] public Text m_question;

    static string GuardianId => SelectionModel.SelectedGuardian.m_guardianId ?? "";

    /// <param name="compared">The worn piece that the inspected one would replace.</param>
    public void Show(GuardianGear inspected, GuardianGear? compared)
    {
        (m_inspectedGear, m_comparedGear) = (inspected, compared);
        // Opened last, because UpdateContent shows nothing until an inspected piece is stored.
        Open();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Updates that arrive while the popup is closed, or before the first Show, leave the
        // widgets untouched.
        if (!IsOpen || m_inspectedGear is not { } piece) return;
        if (Data.GuardianGearDataProvider.GetGuardianGearDefinition(piece.DefinitionId) is not { } plan) return;
        m_gearInfo.UpdateContent(piece.Modifiers, SelectedGuardian.UniqueId, plan, showBoundState: true);
        m_question.Value = UiTextTools.Fill("base.guardian_gear.bind_question", UiTextTools.GetGuardianName(GuardianId));
        m_guardian.SetGuardian(GuardianId);
        int owned = Data.GuardianDataProvider.GetOwnedMaterial(GuardianId);
        // The slot shows only the kind of material, hence the 0; m_amounts shows the numbers.
        m_price.SetReward("RESOURCE", Data.GuardianDataProvider.GetRequiredMaterialType(GuardianId), 0);
        m_amounts.SetOwnedRequired(owned, plan.BindCostsAmount);
        // At a cost of 50, a player with 49 sees the buy button and one with 50 the equip button,
        // never both. Without a material source, the player with 49 sees neither.
        m_buyButton.SceneObject.SetActive(owned < plan.BindCostsAmount && MaterialSource.Exists);
        m_equipButton.SceneObject.SetActive(owned >= plan.BindCostsAmount);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_closeButton.SetClickCallback(_ => ClosePopup());
        m_buyButton.SetClickCallback(OnBuyClicked);
        m_equipButton.SetClickCallback(OnEquipClicked);
        // The owned amount decides which button is shown, so a change of resources has to refresh
        // the popup.
        UpdateEventType(UiLogicEventType.CityResources);
    }

    /// <summary>The guardian screen opens this question again when the player comes back.</summary>
    bool OnBuyClicked(UiButton button)
    {
        GuardianViewModel.Set(GuardianViewState.BindGuardianOverlay, UiGuardianTabType.Equipment, GuardianId, m_inspectedGear, m_comparedGear);
        MaterialSource.Open();
        return true;
    }

    bool OnEquipClicked(UiButton button)
    {
        if (m_inspectedGear is not { } piece) return false;
        EquipSignal.Dispatch(piece, SelectedGuardian.UniqueId);
        ClosePopup();
        GuardianViewModel.Reset();
        CloseGuardianGearPopupSignal.Dispatch();
        return true;
    }
}
