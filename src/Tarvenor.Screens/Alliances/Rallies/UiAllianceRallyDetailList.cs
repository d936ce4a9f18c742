/*
 * Runs the page of the rally held in the shared selection. UpdateRallyData copies the selected id
 * to m_rallyId, rebuilds rows and target, and leaves for the overview if the rally is gone.
 * UpdateTime runs after it and on every tick; when it notices a new phase it calls UpdateRallyData
 * once more and marks all rows dirty. OnFrame relies on the phase stored there to move the
 * progress bar. Disabling forgets the rally and takes back what the page has set in the dialog's
 * top bar and the state model.
 */
using System.Collections;
using Tarvenor.Core;
using Tarvenor.Ui.Data.Rallies;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Dungeons;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Places;
using Tarvenor.Ui.Widgets.ProgressBars;
using Tarvenor.Ui.Widgets.Troops;
using static Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>The page of one rally: its target, and a row for each participant and each free place.
/// Returns to the overview when the rally no longer exists.</summary>
public sealed class UiAllianceRallyDetailList : UiList
{
    const string HINT_ATTACK = "base.rallies.hint_attack", HINT_CONQUER = "base.rallies.hint_conquer", HINT_RECAPTURE = "base.rallies.hint_recapture";

    readonly List<int> m_participantIds = [];
    readonly Dictionary<UiTroopId, int> m_troopBuffer = [];
    /// <summary>
    /// The rally on display, or -1 for none, in which case UpdateTime and OnFrame do nothing.
    /// </summary>
    long m_rallyId = -1;
    /// <summary>
    /// The phase seen by the last UpdateTime. Comparing against it finds phase changes that come
    /// with time and not with new data.
    /// </summary>
    UiRallyState m_lastRallyState;

    [Authored] public UiApostateHeaderBase m_apostateHeaderBase;
    [Authored] public UiAllianceBuildingHeaderBase m_allianceBuildingHeaderBase;
    [Authored] public UiMapLocationLink m_location;
    [Authored] public Text m_troopsAmount, m_hint, m_state;
    [Authored] public UiGenericProgressBar m_progressBar;
    [Authored] public UiTimeFormatter m_remainingTimeFormatter;
    [Authored] public UiAlliancesDialog m_dialog;
    [Authored] public UiRallyArmy m_apostatesArmy;

    static IRallyInfoDataProvider Rallies => Data.RallyInfoDataProvider;
    static UiRallySelectionData Selection => SelectionModel.RallySelectionData;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (updateType != OneSecondUpdate) UpdateRallyData();
        UpdateTime();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_apostateHeaderBase.InfoButton.SetClickCallback(OnClickHeader);
        UpdateEventType(RallyData | AllianceBuildingData | AllianceBuildingUiStateData | OneSecondUpdate);
    }

    protected override void OnFrame()
    {
        if (m_rallyId >= 0 && m_lastRallyState == UiRallyState.OnWayToTarget)
            m_progressBar.ShowWork(Rallies.GetRemainingMarchDuration(m_rallyId), Rallies.GetMarchDurationProgress(m_rallyId));
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        m_rallyId = -1;
        // Makes the next valid state count as a change, so the rows are refreshed when a rally is
        // shown again.
        m_lastRallyState = UiRallyState.Invalid;
        m_dialog.m_uiDialog.ClearTopBarCustomResources();
        // The requirement and the top bar are shared with other screens, so they must not outlast
        // the page.
        Data.StateModel.SetRequiredResource(UiResourceType.Stamina, 0);
    }

    protected override void OnAfterSelectionChange(int old, int index)
    {
        // A negative index means that a row was collapsed, which needs no scrolling. A coroutine
        // can start only on an active component.
        if (index >= 0 && IsActiveAndEnabled) StartCoroutine(ScrollToSelection());
    }

    /// <summary>Waits a frame for the expanded row's new height.</summary>
    IEnumerator ScrollToSelection()
    {
        yield return null;
        EnsureThatEntryIsFullyVisible(m_parentScrollRect!, GetSelectedIndex());
    }

    void UpdateRallyData()
    {
        if (Selection.SelectedRallyId < 0) ReturnToPreviousRally();
        // Kept to tell a newly opened rally from an update of the same one at the end of the
        // method.
        long old = m_rallyId;
        m_rallyId = Selection.SelectedRallyId;
        if (!Rallies.ExistsRally(m_rallyId))
        {
            // Set to -1 before leaving, so that the UpdateTime that follows in the same update
            // stops at once.
            m_rallyId = -1;
            Selection.Reset();
            m_dialog.OpenSubScreen(AllianceSubScreenType.AllianceRally);
            return;
        }
        ShowPeople();
        string hint = ShowTarget();
        m_hint.Value = UiTextTools.Localize(hint);
        var place = Data.RallyDetailDataProvider.GetLocation(m_rallyId);
        m_location.SceneObject.SetActive(place != IntVector2.s_invalid);
        m_location.SetCoordinates(place);
        Rallies.GetTroopCapacity(m_rallyId, out long current, out long most);
        m_troopsAmount.Value = UiTextTools.FormatXofY(UiTextTools.FormatTroopAmount(current), UiTextTools.FormatTroopAmount(most));
        m_dialog.m_uiDialog.SetTopBarResourceType(UiResourceType.Stamina);
        // A negative cost is stored as 0, as on the price tag of the join button.
        Data.StateModel.SetRequiredResource(UiResourceType.Stamina, Math.Max(0, Data.RallyDetailDataProvider.GetStaminaCost(m_rallyId)));
        // Only another rally resets the scroll position. Updates of the same one leave the player
        // where they had scrolled to.
        if (m_rallyId != old) m_parentScrollRect?.VerticalPosition = 1;
    }

    /// <summary>Restores the rally that was selected before the army setup, which clears the selection.</summary>
    static void ReturnToPreviousRally()
    {
        // The id is restored first because the target type is looked up by it. The previous id is
        // then cleared, so it is used once; if there was none, the id stays negative and the
        // caller's existence check decides.
        Selection.SelectedRallyId = Selection.PreviousSelectedRallyId;
        Selection.SelectedRallyTargetType = Rallies.GetRallyTargetType(Selection.SelectedRallyId);
        Selection.PreviousSelectedRallyId = -1;
    }

    /// <summary>Adds the leader, the other participants, and then the free places or the reason why nobody can join.</summary>
    void ShowPeople()
    {
        Rallies.GetInitiatorInfo(m_rallyId, out int initiator, out _, out _, out _);
        Rallies.GetParticipantPlayerIds(m_rallyId, m_participantIds);
        bool isOpen = Rallies.IsJoinable(m_rallyId);
        // One row is the leader's. An open rally with 5 slots and 2 participants has 6 rows:
        // leader, 2 participants, 3 free places. Once closed it has 4: leader, 2 participants and
        // the hint.
        int count = 1 + (isOpen ? Rallies.GetMaxParticipantSlotCount() : m_participantIds.Count + 1);
        // Rows are rebuilt only if their number changes. Otherwise they stay, and Initialize skips
        // those with the same content, which keeps expanded armies open.
        if (count != GetEntryCount())
        {
            BeginRefill();
            for (int i = 0; i < count; i++) AddEntry();
            EndRefill();
        }
        bool leads = initiator == Data.PlayerDataProvider.GetId();
        for (int i = 0; i < count; i++)
        {
            // Row 0 is the leader, so participant i - 1 belongs to row i. Rows past the last
            // participant get a marker instead of a player id.
            int player = i == 0 ? initiator
                : i <= m_participantIds.Count ? m_participantIds[i - 1]
                : isOpen ? UiAllianceRallyDetailEntry.ID_MARKER_FREE_SLOT : UiAllianceRallyDetailEntry.ID_MARKER_HINT_SLOT;
            ((UiAllianceRallyDetailEntry)GetEntry(i)!).Initialize(m_rallyId, leads, player);
        }
    }

    /// <summary>Returns the text key for the purpose of the rally.</summary>
    string ShowTarget()
    {
        var type = Rallies.GetRallyTargetType(m_rallyId);
        RallyTargets.Show(m_rallyId, m_apostateHeaderBase, m_allianceBuildingHeaderBase);
        if (type == WmEntityType.Dungeon) ShowEnemies();
        else m_apostatesArmy.Clear();
        // Missing building details give null, which compares as false, so the rally then counts as
        // one against a foreign building.
        bool isOwnBuilding = type == WmEntityType.AllianceBuilding
            && Data.PvPRallyDetailDataProvider.GetAllianceBuildingInfo(m_rallyId)?.IsOwner(Data.PlayerDataProvider.GetAllianceId()) == true;
        return isOwnBuilding ? HINT_RECAPTURE : type is WmEntityType.AllianceBuilding or WmEntityType.ThroneWarsLocation ? HINT_CONQUER : HINT_ATTACK;
    }

    void ShowEnemies()
    {
        Data.DungeonRallyDetailDataProvider.GetApostateTroopData(m_rallyId, m_troopBuffer);
        Data.DungeonRallyDetailDataProvider.GetGuardianData(m_rallyId, out string guardian, out int evolution, out int level);
        // Must be read before Initialize fills the army. It lets the enemies expand when they
        // first appear, while later updates respect a player who has collapsed them.
        bool isFirst = m_apostatesArmy.TotalTroopAmount == 0;
        m_apostatesArmy.Initialize(m_troopBuffer, isEnemy: true, guardian, level, evolution);
        if (isFirst) m_apostatesArmy.Collapse(false, force: false);
    }

    void UpdateTime()
    {
        if (m_rallyId < 0) return;
        var state = Rallies.GetRallyState(m_rallyId);
        bool isOnWay = state == UiRallyState.OnWayToTarget;
        m_state.Value = UiTextTools.Localize(isOnWay ? "base.rallies.running_rally" : "base.label.rally_starts_in");
        m_progressBar.SceneObject.SetActive(isOnWay);
        m_remainingTimeFormatter.RemainingSeconds = isOnWay ? Rallies.GetRemainingMarchDuration(m_rallyId) : Rallies.GetRemainingExpiryDuration(m_rallyId);
        // On most ticks the phase is unchanged and the work ends here.
        if (state == m_lastRallyState) return;
        // Stored before the refresh, so the next tick does not take the same phase for a new one.
        m_lastRallyState = state;
        // A rally that has left may no longer be joinable, which turns free places into the hint
        // and changes the number of rows. This has to happen before the loop below goes over them.
        UpdateRallyData();
        // The rows depend on the rally's phase, which changes with time alone.
        for (int i = 0; i < GetEntryCount(); i++) GetEntry(i)!.NotifyDirty();
    }

    bool OnClickHeader(UiButton button)
    {
        m_apostatesArmy.ToggleVisibility();
        // Without enemy troops there is nothing to expand, and the click is reported as not
        // handled.
        return m_apostatesArmy.TotalTroopAmount > 0;
    }
}
