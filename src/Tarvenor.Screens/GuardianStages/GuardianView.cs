/*
 * Coordinates the guardian dialog. Enabling subscribes to the signals, and the first frame
 * afterwards selects a guardian, applies what the GuardianViewModel asks for and plays a pending
 * level-up. Selections go through SelectGuardian to the 3D selector; the strip and the panels
 * follow when the signal about the changed figure arrives. The view model also works in the other
 * direction: GoToForge stores in it what to show when the player comes back.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Data.Definitions;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Equipments;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Screens.StrategicMaps;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>The root of the guardian dialog: keeps the strip of guardians, the stage and the panels on the same guardian.
/// Other screens set in the <see cref="GuardianViewModel"/> what it shows first.</summary>
public sealed class GuardianView : UiView
{
    /// <summary>
    /// Stays true across openings, because the strip's cards are created only once.
    /// </summary>
    bool m_isStripFilled;
    /// <summary>Shown unless the view model names another one.</summary>
    UiGuardianTabType m_firstTab;

    [Inject] public GuardianViewModel GuardianViewModel { get; set; }
    [Inject] public IStartupDataProvider StartupDataProvider { get; set; }
    [Inject] public SelectedGuardian3dViewChangedSignal SelectedGuardian3DViewChangedSignal { get; set; }
    [Inject] public GuardianGearDataModelChangedSignal GuardianGearDataModelChangedSignal { get; set; }
    [Inject] public GuardianEvolvedSignal GuardianEvolvedSignal { get; set; }
    [Inject] public GuardianSummonedSignal GuardianSummonedSignal { get; set; }
    [Inject] public GuardianGearInspectSignal GearInspectSignal { get; set; }
    [Inject] public GuardianGearCompareSignal GearCompareSignal { get; set; }
    [Inject] public GuardianGearBreakAnimationsSignal GuardianGearBreakAnimationsSignal { get; set; }
    [Inject] public UiGoFromGuardianViewToForgeSignal GoToForgeSignal { get; set; }
    [Inject] public UiGoToBuildingSignal GoToBuildingSignal { get; set; }

    [Authored] public StrategicMapBeastsSelector m_beastSelector;
    [Authored] public Guardian3dSceneSelector m_3dSceneSelector;
    [Authored] public UiGuardianTabs m_guardianTabs;
    [Authored] public UiSelectedGuardianBasicInfoView m_basicInfoView;
    [Authored] public GuardianEquipmentView m_equipmentView;
    [Authored] public UiGuardianEvolutionAnimationController m_celebration;
    [Authored] public UiDialog m_uiDialog;

    /// <summary>True once the dialog has applied the state that it was opened with.</summary>
    public bool IsInitialized { get; private set; }
    public UiGuardianTabsList TabsList => m_guardianTabs.m_tabsList;

    static bool IsForgeLocked => Data.BuildingDataProvider.IsLocked(UiBuildingType.Forge);

    /// <summary>
    /// The guardian is always taken as the player's own. The strip and the panels are not touched
    /// here; OnGuardianViewChanged updates them.
    /// </summary>
    public void SelectGuardian(string guardianId)
    {
        SelectionModel.SelectedGuardian = new(guardianId, Data.PlayerDataProvider.GetId());
        m_3dSceneSelector.SetGuardian(guardianId);
        GuardianGearBreakAnimationsSignal.Dispatch();
    }

    /// <summary>Selects another one of the player's guardians if this one is not free.</summary>
    public void SelectAvailableGuardian(string? guardianId)
    {
        // Null counts as not available. If no other guardian is found either, the current
        // selection stays.
        string? available = guardianId != null && Data.GuardianDataProvider.IsGuardianAvailable(guardianId)
            ? guardianId
            : Data.GuardianDataProvider.GetGuardianByAvailability();
        if (!string.IsNullOrEmpty(available)) SelectGuardian(available);
    }

    /// <summary>Opens the forge. While the forge is locked, selects its building place in the city instead.</summary>
    public void GoToForge(bool applyFilters)
    {
        // Checked again here, because the forge can be reached through the signal as well as
        // through the button.
        if (IsForgeLocked)
        {
            GoToBuildingSignal.Dispatch(UiBuildingType.Forge, UiActionButtonType.UpgradeBuilding);
            return;
        }
        // -1 means that the equipment view has no guardian, so there is nothing to come back to
        // and no filters to pass on.
        if (m_equipmentView.GuardianId != -1)
        {
            string guardianId = Data.GuardianDataProvider.GetGuardianName(m_equipmentView.GuardianId);
            GuardianViewModel.Set(GuardianViewState.OpenTab, UiGuardianTabType.Equipment, guardianId);     // for the way back
            if (applyFilters) PassFilters();
        }
        // Comes last because it closes this dialog; the view model and filters must be stored by
        // then.
        DialogType.CraftingBook.OpenDialog(closeOthers: true);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Each listener added here is removed in OnDisabled, so reopening the dialog does not make
        // them run twice.
        SelectedGuardian3DViewChangedSignal.AddListener(OnGuardianViewChanged);
        GuardianGearDataModelChangedSignal.AddListener(RefreshBasicInfo);
        GuardianSummonedSignal.AddListener(OnGuardianSummoned);
        GuardianEvolvedSignal.AddListener(OnGuardianEvolved);
        GoToForgeSignal.AddListener(GoToForge);
        m_uiDialog.EnableCraftingBookButton(!IsForgeLocked);
        // The equipment view gets the chance to close a popup first, and the result decides
        // whether the dialog itself goes back.
        m_uiDialog.EnableBackButton(_ => !m_equipmentView.ClosePopup(), useBackImage: false);
        // Coming back from another dialog keeps the tab that was open; a fresh opening starts with
        // the info tab.
        m_firstTab = DialogManager?.GoingBack == true ? m_guardianTabs.Current : UiGuardianTabType.Info;
        // Makes the next OnFrame apply the opening state again.
        IsInitialized = false;
    }

    protected override void OnDisabled()
    {
        m_uiDialog.EnableCraftingBookButton(false);
        SelectedGuardian3DViewChangedSignal.RemoveListener(OnGuardianViewChanged);
        GuardianGearDataModelChangedSignal.RemoveListener(RefreshBasicInfo);
        GuardianSummonedSignal.RemoveListener(OnGuardianSummoned);
        GuardianEvolvedSignal.RemoveListener(OnGuardianEvolved);
        GoToForgeSignal.RemoveListener(GoToForge);
        GuardianGearBreakAnimationsSignal.Dispatch();
        base.OnDisabled();
    }

    /// <summary>Runs once per opening, after the other views have been enabled.</summary>
    protected override void OnFrame()
    {
        // Waiting for the first frame instead of using OnEnabled ensures that the stage and the
        // panels can already react to the selection.
        if (IsInitialized) return;
        IsInitialized = true;
        ShowFirstGuardian();
        InitializeFromViewModel();
        m_beastSelector.Show(true);
        // Comes after the steps that may change the selection, because TakeLevelUp forgets the
        // stored level even if it belongs to another guardian. A stored level of 4 and a current
        // one of 6 play the growth from 4 to 6.
        if (GuardianSelector.TakeLevelUp(SelectionModel.SelectedGuardian, out int previous, out int current)) m_celebration.PlayLevelUp(previous, current);
    }

    void PassFilters()
    {
        // Only skipped if neither category nor slot is set. One of them is enough to pass both on.
        if (m_equipmentView is { GearCategory: UiGuardianGearCategory.None, GearSlot: UiGuardianGearSlot.Invalid }) return;
        (SelectionModel.SelectedGuardianGearCategory, SelectionModel.SelectedGuardianGearSlot) = (m_equipmentView.GearCategory, m_equipmentView.GearSlot);
    }

    void ShowFirstGuardian()
    {
        // Empty if nothing is selected yet. The first opening hands it to the strip, later ones
        // replace it with the first guardian of the startup data.
        string selected = SelectionModel.SelectedGuardian.m_guardianId ?? "";
        if (!m_isStripFilled)
            m_beastSelector.Init(StartupDataProvider, (id, _) => SelectGuardian(id), excludeNotHuntables: false, selected, isSelectionSnapToView: true);
        else SelectGuardian(selected == "" ? StartupDataProvider.GetGuardianIds()[0] : selected);
        m_isStripFilled = true;
    }

    void InitializeFromViewModel()
    {
        // Nobody asked for anything in particular, so the guardian from ShowFirstGuardian stays
        // and only the tab is set.
        if (GuardianViewModel.State == GuardianViewState.Invalid)
        {
            m_guardianTabs.SetTab(m_firstTab);
            return;
        }
        if (GuardianViewModel.State == GuardianViewState.OpenTab)
        {
            // Overrides the choice of ShowFirstGuardian. Availability is checked because the
            // request may name a guardian that is not free.
            SelectAvailableGuardian(GuardianViewModel.GuardianId);
            m_guardianTabs.SetTab(GuardianViewModel.Tab);
        }
        else if (GuardianViewModel is { State: GuardianViewState.BindGuardianOverlay, InspectedGear: { } inspected })
        {
            ShowGearToBind(inspected, GuardianViewModel.ComparedGear);
        }
        // Must follow the branches, as they read the model. Afterwards the request is used up and
        // does not apply to the next opening.
        GuardianViewModel.Reset();
    }

    /// <summary>Reopens the question about binding a piece when the player returns from the shop.</summary>
    void ShowGearToBind(GuardianGear inspected, GuardianGear? compared)
    {
        SelectGuardian(GuardianViewModel.GuardianId ?? "");
        m_guardianTabs.SetTab(GuardianViewModel.Tab);
        // With a second piece the two are compared, otherwise the single piece is inspected. The
        // signal is sent before the overlay with the question is shown.
        if (compared != null) GearCompareSignal.Dispatch(inspected, compared);
        else GearInspectSignal.Dispatch(inspected);
        m_equipmentView.m_bindGearOverlay.Show(inspected, compared);
    }

    void OnGuardianViewChanged()
    {
        // No figure means the selection was just cleared; strip and panels keep their last content
        // until a new figure arrives.
        if (SelectionModel.SelectedGuardianView is not { } figure) return;
        // Keeps the strip in step when the guardian was changed by swiping on the stage instead of
        // clicking a card.
        m_beastSelector.MoveBeastSelection(figure.GuardianId);
        RefreshBasicInfo();
        m_equipmentView.GuardianId = Data.GuardianDataProvider.GetUniqueId(figure.UniqueStruct);
    }

    /// <summary>
    /// Also runs when gear changes, which can happen while no figure is selected.
    /// </summary>
    void RefreshBasicInfo()
    {
        if (SelectionModel.SelectedGuardianView is { } figure) m_basicInfoView.UpdateContent(figure.Owner, figure.GuardianId);
    }

    void OnGuardianSummoned(string guardianId)
    {
        // Summoning a guardian that is not on the stage changes nothing that the panels show.
        if (guardianId != SelectionModel.SelectedGuardianView?.GuardianId) return;
        RefreshBasicInfo();
        // The unique id is fetched again, now for the player's own guardian, so the equipment view
        // works with the summoned one.
        m_equipmentView.GuardianId = Data.GuardianDataProvider.GetUniqueIdOwn(guardianId);
    }

    /// <summary>
    /// Evolving needs the same refresh as summoning; the new evolution is not used, as the panel
    /// reads the data itself.
    /// </summary>
    void OnGuardianEvolved(string guardianId, int evolution) => OnGuardianSummoned(guardianId);
}
