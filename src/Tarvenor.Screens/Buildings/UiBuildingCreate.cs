/*
 * Connects the list of building types with the offer for the chosen one. A choice in the list or a
 * newly selected place leads to Show, which passes the chosen type to SetBuildingType of the base
 * class. UpdateContent then keeps the list and the offer up to date and calls Show again if the
 * list's choice no longer matches the type that the panel is about.
 */
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Vocabulary.UiBuildingRestriction;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Lets the player choose what to build on an empty place of the city.</summary>
public sealed class UiBuildingCreate : UiBuildingDialog
{
    [Inject] public UiGoToBuildingSignal GoToBuildingSignal { get; set; }
    [Inject] public UiGoToSlotSignal GoToSlotSignal { get; set; }
    [Inject] public UiPointOfInterestSelectedSignal PointOfInterestSelected { get; set; }
    [Inject] public UiStepUpRequirementsStackSignal StepUpRequirementsStackSignal { get; set; }

    [Authored] public UiBuildingsList m_list;
    [Authored] public Text m_description;
    [Authored] public UiBuildingOffer m_offer;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The list is refilled before the comparison below, because its chosen type is what the
        // panel has to match. The offer is refreshed only if both agree on a valid type.
        if (updateType.HasFlag(UiLogicEventType.BuildingData)) m_list.Fill(SlotId);
        if (m_list.ChosenType != BuildingType) Show(SlotId);
        else if (BuildingType != UiBuildingType.Invalid) m_offer.Show(BuildingType, TargetLevel, SlotId);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_list.Chosen += () => Show(SlotId);
        m_offer.FinishedAtOnce += OnFinishedAtOnce;
        m_offer.m_gotoRequirementButton.SetClickCallback(OnBtGoToRequirement);
        // The one-second tick refreshes the offer, and building data also refills the list.
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.BuildingData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        PointOfInterestSelected.AddListener(OnPointOfInterestSelected);
        // Called directly as well, because the place may have been selected before the listener
        // was added.
        OnPointOfInterestSelected();
    }

    protected override void RemoveListeners()
    {
        PointOfInterestSelected.RemoveListener(OnPointOfInterestSelected);
        base.RemoveListeners();
    }

    void OnPointOfInterestSelected()
    {
        int slot = SelectionModel.BuildingSlotId;
        if (SelectionModel.BuildingType != UiBuildingType.Invalid) return;       // its own panel opens
        // Coming back from another dialog keeps the earlier choice. Without a dialog manager the
        // comparison with true fails too, so the entries are deselected.
        if (DialogManager?.GoingBack != true) m_list.DeselectAllEntries();
        m_list.Fill(slot);
        Show(slot);
    }

    void Show(int slot)
    {
        m_description.Value = UiTextTools.GetBuildingDescription(m_list.ChosenType);
        // The place is empty, so the panel is about level 1.
        SetBuildingType(m_list.ChosenType, 1, slot);
    }

    /// <summary>Returns to the building whose requirement this one was.</summary>
    void OnFinishedAtOnce(int slot)
    {
        // A building finished on another place than the selected one leaves the stack of
        // requirements alone.
        if (slot == SelectionModel.BuildingSlotId) StepUpRequirementsStackSignal.Dispatch();
    }

    bool OnBtGoToRequirement(UiButton button)
    {
        // Level 0 stands for a building that does not exist yet. A missing palace level comes
        // first, then a missing building, and otherwise the place whose work ends first. If there
        // is no such place nothing is dispatched, yet the click still returns true.
        var restriction = Data.BuildingRestrictionProvider.GetBuildRestriction(BuildingType, 0);
        if (restriction.HasFlag(PalaceLevelNotReached)) GoToBuildingSignal.Dispatch(UiBuildingType.Palace, UiActionButtonType.UpgradeBuilding);
        else if (restriction.HasFlag(BuildingRequirementNotReached))
            GoToBuildingSignal.Dispatch(Data.BuildingDataProvider.GetNextUpgradeRequirement(BuildingType, 0).buildingType, UiActionButtonType.UpgradeBuilding);
        else if (Data.BuildingProgressProvider.GetEarliestFinishedBuildingSlot(out int slot, out _))
            GoToSlotSignal.Dispatch(slot, UiActionButtonType.UpgradeBuilding);
        return true;
    }
}
