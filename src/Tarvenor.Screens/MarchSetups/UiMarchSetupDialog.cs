/*
 * One view model holds the army while the dialog listens. AddListeners gets it from the selector,
 * hands it to the bars and the troop list, and fills it from a remembered army or with defaults.
 * UpdateContent then adapts it to each kind of update, or closes the screen when the march has
 * become impossible. The view model reports changes through OnDataChanged, which here only renews
 * the text of the quick select button. RemoveListeners undoes all this, so each opening starts
 * with a newly selected view model.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Screens.MarchSetups.Launches;
using Tarvenor.Ui.Screens.MarchSetups.Leaders;
using Tarvenor.Ui.Screens.MarchSetups.Presets;
using Tarvenor.Ui.Screens.MarchSetups.Stats;
using Tarvenor.Ui.Screens.MarchSetups.Targets;
using Tarvenor.Ui.Screens.MarchSetups.Tiers;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Ui.Screens.MarchSetups.Armies.UiMarchSetupViewModel;
using static Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Ui.Screens.MarchSetups;

/// <summary>Sets up a march to what is selected on the map: its troops, its guardian, and what it does there.
/// It hands the view model of the march to its parts, and adapts the army when the city, the guardians or the limits change.</summary>
public sealed class UiMarchSetupDialog : UiServerDrivenView
{
    const string LOCA_QUICK_SELECT_DEFAULT = "base.setuparmy.quick_select_default";
    const string LOCA_QUICK_SELECT_DESELECT = "base.setuparmy.quick_select_deselect";
    const string LOCA_TOPBAR_TITLE = "base.setuparmy.headline_topbar_with_march_count";

    UiMarchSetupViewModel? m_currentViewModel;
    /// <summary>True if no troops were at home when the dialog was opened. The first ones that return are then selected automatically.</summary>
    bool m_awaitsTroops;
    /// <summary>True once the player has been told that he cannot join the rally any more.</summary>
    bool m_isRallyOver;

    [Inject] public MarchSetupSelector Selector { get; set; }
    [Inject] public AllianceBuildingStateChangedSignal AllianceBuildingStateChangedSignal { get; set; }

    [Authored] public UiDialog m_dialog;
    [Authored] public UiButton m_quickSelectButton;
    [Authored] public Text m_quickSelectButtonText;
    [Authored] public UiMarchSetupTargetBanner m_targetBanner;
    [Authored] public UiMarchSetupGuardianBar m_guardianBar;
    [Authored] public UiMarchSetupPresetBar m_presetBar;
    [Authored] public UiMarchSetupStatsBar m_statsBar;
    [Authored] public UiMarchSetupTroopTierCategoryList m_troopTierCategoryList;
    [Authored] public UiMarchSetupLaunchBar m_launchBar;

    public UiButton? GetStartMarchButton() => m_launchBar.GetStartMarchButton();
    public UiButton GetDefaultSetupButton() => m_quickSelectButton;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Set before the check for a view model, because the march count does not depend on the
        // chosen army.
        m_dialog.SetTopBarTitle(GetTopbarTitle(), localize: false);
        if (m_currentViewModel is not { } army) return;
        m_quickSelectButton.SceneObject.SetActive(army.HasAnyTroopAvailable());
        // Looked at only in the update of each second, and before the army is touched, since
        // nothing below matters once the screen closes.
        if ((updateType & OneSecondUpdate) != 0 && army.IsTargetGone)
        {
            CloseScreen();
            MessageBoxTools.ShowTargetGone();
            return;
        }
        bool isRally = army.MarchSetupType is UiMarchSetupType.RallyPvP or UiMarchSetupType.RallyPvE;
        // No message comes at the very end of the rally's last second.
        if (isRally && (updateType & (RallyData | OneSecondUpdate)) != 0 && !CanStillJoin()) return;
        if ((updateType & TroopData) != 0)
        {
            // The amounts are first cut to what the city still has; only then is the preset
            // refilled from the new stock.
            army.ReduceCurrentAmountsToFitMaxAmounts();
            army.RefillPreset();
        }
        if (m_awaitsTroops && army.HasAnyTroopAvailable())
        {
            // Cleared before filling, so that troops which return later do not overwrite what the
            // player has chosen since.
            m_awaitsTroops = false;
            army.FillWithDefaults();
        }
        // && binds more strongly than ||: rally data counts only for a rally march, while
        // modifiers and reinforcements can lower the limit of any march.
        if (isRally && (updateType & RallyData) != 0 || (updateType & (ModifiersData | ReinforcementsData)) != 0) army.ReduceTotalTroopsToFit();
        if ((updateType & (GuardianData | WasDirty | InitialUpdate)) == 0) return;
        // With a required guardian there is no other to change to, so the screen closes once that
        // one can no longer march. An empty guardian id does not close it.
        if (!army.IsGuardianRequired) army.GuardianDataChanged();
        else if (army.GetCurrentGuardian() != "" && !Data.GuardianDataProvider.IsGuardianStateValidForMarch(army.RequiredGuardianType)) CloseScreen();
    }

    protected override void OnWake()
    {
        base.OnWake();
        // Gives the kind of context that AddListeners restores: army and preset together. It is
        // null without a view model, and for a default setup in which no guardian is chosen.
        m_dialog.GetCurrentPage = () =>
            m_currentViewModel is { } army && (!army.IsMarchDefaultSetup || army.GetCurrentGuardian() != "")
                ? new ChosenArmy(army.GetArmySetup(), army.AppliedPresetId) : null;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(TroopData | GuardianData | ExtendedMarchData | ModifiersData | RallyData | ReinforcementsData | OneSecondUpdate);
        m_quickSelectButton.SetClickCallback(_ => OnQuickSelect());
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        AllianceBuildingStateChangedSignal.AddListener(OnAllianceBuildingStateChanged);
        // Null means that there is nothing to march to. The box then closes the screen, and of the
        // two subscriptions only the one to the signal exists.
        m_currentViewModel = Selector.Select();
        if (m_currentViewModel is not { } army)
        {
            MessageBoxTools.ShowAllianceBuildingStateChanged(CloseScreen);
            return;
        }
        // Must come before the parts are initialized and the army is filled, as they work on this
        // view model.
        army.Initialize();
        army.OnDataChanged += OnViewModelChanged;
        m_targetBanner.Initialize(army);
        m_guardianBar.Initialize(army);
        m_presetBar.Initialize(army);
        m_statsBar.Initialize(army);
        m_troopTierCategoryList.Initialize(army);
        m_launchBar.Initialize(army);
        m_isRallyOver = false;
        bool selectsTroops = Data.FeatureFlagDataProvider.MarchSetupAutoSelectionEnabled();
        // A remembered army wins over automatic selection, even if it is empty. The preset bar is
        // told separately, because applying the army does not go through it.
        if (LocalContext is ChosenArmy chosen)
        {
            army.ApplyArmySetup(chosen.Army, chosen.PresetId);
            m_presetBar.SelectPreset(chosen.PresetId);
        }
        else if (selectsTroops) army.FillWithDefaults();
        // Stays false when the feature is off, so returning troops are then not selected for the
        // player.
        m_awaitsTroops = selectsTroops && !army.HasAnyTroopAvailable();
        // Sets the button text once by hand, for the case that nothing above has changed the army.
        OnViewModelChanged();
    }

    protected override void RemoveListeners()
    {
        // Null if the selector found nothing; the parts were not initialized then and must not be
        // disposed here. The signal below is removed in either case.
        if (m_currentViewModel != null)
        {
            m_currentViewModel.OnDataChanged -= OnViewModelChanged;
            m_targetBanner.Dispose();
            m_guardianBar.Dispose();
            m_presetBar.Dispose();
            m_statsBar.Dispose();
            m_troopTierCategoryList.Dispose();
            m_launchBar.Dispose();
            m_currentViewModel = null;
        }
        AllianceBuildingStateChangedSignal.RemoveListener(OnAllianceBuildingStateChanged);
        base.RemoveListeners();
    }

    /// <summary>The marches that are out, and how many there may be. The first is marked when no more can leave, the second while an item raises it.</summary>
    static string GetTopbarTitle()
    {
        int running = Data.ExtendedMarchDataProvider.GetCurrentLimitRelevantMarchesCount(), limit = Data.MarchDataProvider.GetMaxConcurrentMarchCount();
        bool isBoosted = Data.ModifierDataProvider.IsBoostedByItem(UiModifierTarget.MarchAmount, out _);
        // With 3 marches out and a limit of 3, the first number is coloured as negative. With 3 of
        // 4 it stays plain, and the 4 is coloured as positive if an item boosts it.
        return UiTextTools.Fill(LOCA_TOPBAR_TITLE, UiTextTools.FormatXofY(
            Mark(running, running >= limit, Theme.Negative), Mark(limit, isBoosted, Theme.Positive)));

        static string Mark(int number, bool isMarked, Color color) => isMarked ? UiTextTools.MakeColored($"{number}", color) : $"{number}";
    }

    /// <summary>Tells the player if the rally that he wants to join has gone or is full.</summary>
    bool CanStillJoin()
    {
        var rally = SelectionModel.RallySelectionData;
        var rallies = Data.RallyInfoDataProvider;
        // The initiator, and a selection without a rally id, have nothing to join and pass at
        // once.
        if (rally.IsRallyInitiator || rally.SelectedRallyId <= 0 || rallies.IsJoinable(rally.SelectedRallyId)) return true;
        if (rallies.AlreadyJoinedRally(rally.SelectedRallyId)) return true;         // perhaps with the last troops that it had room for
        // This runs each second while the box is open, so later calls still answer false but open
        // no second box.
        if (m_isRallyOver) return false;
        m_isRallyOver = true;
        // A rally that still waits but cannot be joined is reported as full; any other state is
        // reported as no longer available.
        bool isWaiting = rallies.GetRallyState(rally.SelectedRallyId) == UiRallyState.WaitingToBeLaunched;
        if (isWaiting) MessageBoxTools.ShowRallyNoTroopsSpaceAvailable(CloseScreen);
        else MessageBoxTools.ShowRallyNotAvailable(CloseScreen);
        return false;
    }

    bool OnQuickSelect()
    {
        if (m_currentViewModel == null) return false;
        // Works as a switch: with any troop chosen it empties the army, otherwise it fills it.
        // Either way the army no longer stands for a preset, so the selection in the bar is
        // cleared.
        if (m_currentViewModel.HasAnyTroop) m_currentViewModel.RemoveAllTroops();
        else m_currentViewModel.FillWithDefaults();
        m_presetBar.SelectPreset(UiMarchSetupPresetBar.NO_PRESET);
        return true;
    }

    /// <summary>
    /// The view model cannot be null here: the handler is attached after the null check in
    /// AddListeners and detached before the field is cleared.
    /// </summary>
    void OnViewModelChanged() =>
        m_quickSelectButtonText.Value = UiTextTools.Localize(m_currentViewModel!.HasAnyTroop ? LOCA_QUICK_SELECT_DESELECT : LOCA_QUICK_SELECT_DEFAULT);

    void OnAllianceBuildingStateChanged(long buildingId)
    {
        // The signal reports every building, and ids are compared only for a target of this type,
        // so an equal id of another kind of target does not count.
        if (m_currentViewModel?.Target is { Type: WmEntityType.AllianceBuilding } target && target.Id == buildingId)
            MessageBoxTools.ShowAllianceBuildingStateChanged(CloseScreen);
    }

    static void CloseScreen() => DialogManager?.CloseCurrent(DialogType.MarchSetup);
}
