/*
 * Fills the card of one rally of the player's own alliance. UpdateContent refreshes target,
 * leader, troops and participant icons on data changes, and the phase text, countdown and join
 * state on the one-second tick as well. OnFrame moves the progress bar between the ticks while the
 * rally marches. The join state is worked out by the static GetJoinState from state, capacity and
 * membership. Clicks select the rally and open its page, except that the opponent's info button
 * opens a player profile if the target is a city.
 */
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Dungeons;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Places;
using Tarvenor.Ui.Widgets.ProgressBars;
using static Tarvenor.Ui.Screens.Alliances.Rallies.UiAllianceRallyParticipants;
using static Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>A rally of the player's alliance: its target, leader and participants, and the remaining time of its current phase.
/// A click opens its page.</summary>
public sealed class UiAllianceFriendlyRallyOverviewInfo : UiAllianceRallyOverviewInfoBase
{
    /// <summary>
    /// Reused buffer that GetParticipantPlayerIds fills on each data update. The leader is not
    /// counted in it and is added separately.
    /// </summary>
    readonly List<int> m_participantIds = [];

    [Authored] public UiApostateHeaderBase m_apostateHeaderBase;
    [Authored] public UiAllianceBuildingHeaderBase m_buildingHeader;
    [Authored] public Text m_playerName, m_troopsAmount, m_state;
    [Authored] public UiGenericProgressBar m_progressBar;
    [Authored] public UiTimeFormatter m_remainingTimeFormatter;
    [Authored] public UiAllianceRallyParticipants m_rallyParticipants;
    [Authored] public UiButton m_backgroundButton;
    [Authored] public UiMapLocationLink m_mapLink;
    [Authored] public UiAlliancesDialog m_dialog;

    [Inject] public UiOpenPlayerProfileByIdSignal OpenPlayerProfileSignal { get; set; }

    /// <summary>
    /// Separates the two phases the card knows: the march to the target, and everything else, which
    /// is shown as waiting.
    /// </summary>
    bool IsOnWay => Rallies.GetRallyState(RallyId) == UiRallyState.OnWayToTarget;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (RallyId < 0) return;
        if (updateType != OneSecondUpdate) UpdateRallyData();
        UpdateTime();
    }

    /// <summary>
    /// The order of the tests matters: a rally that has left or is full is NotJoinable even for
    /// somebody who takes part. With 500 of 1000 troops in a waiting rally, a participant gets
    /// AlreadyJoined and others get Joinable; with 1000 of 1000, both get NotJoinable.
    /// </summary>
    public static UiJoinState GetJoinState(UiRallyState state, long currentCapacity, long maxCapacity, bool alreadyJoined) =>
        state != UiRallyState.WaitingToBeLaunched || currentCapacity >= maxCapacity ? UiJoinState.NotJoinable
        : alreadyJoined ? UiJoinState.AlreadyJoined : UiJoinState.Joinable;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_backgroundButton.SetClickCallback(OnClickEntryOpenDetails);
        m_buildingHeader.m_infoButton.SetClickCallback(OnClickEntryOpenDetails);
        m_apostateHeaderBase.InfoButton.SetClickCallback(OnClickOpponent);
        UpdateEventType(RallyData | AllianceBuildingData | AllianceBuildingUiStateData | OneSecondUpdate);
    }

    protected override void OnFrame()
    {
        // Runs every frame so that the bar moves smoothly, not in steps of a second. UpdateTime
        // switches the bar's visibility by the same IsOnWay test.
        if (RallyId >= 0 && IsOnWay) m_progressBar.ShowWork(Rallies.GetRemainingMarchDuration(RallyId), Rallies.GetMarchDurationProgress(RallyId));
    }

    void UpdateRallyData()
    {
        ShowTarget();
        int viewer = Data.PlayerDataProvider.GetId();
        // Name, colour and map link change only if the leader is known; the troops and
        // participants below are filled in either case.
        if (Rallies.GetInitiatorInfo(RallyId, out int initiator, out string? name, out int avatar, out var city))
        {
            m_playerName.Value = ForeignText.Clean(name);
            m_playerName.Color = Theme.Of(initiator == viewer ? Relation.Own : Relation.Ally);
            m_mapLink.SetCoordinates(city);
        }
        Rallies.GetTroopCapacity(RallyId, out long current, out long most);
        m_troopsAmount.Value = $"{UiTextTools.FormatXofY(UiTextTools.FormatTroopAmount(current), UiTextTools.FormatTroopAmount(most))} {
            UiTextTools.Localize(LOCA_KEY_TROOPS, count: (int)most)}";

        Rallies.GetParticipantPlayerIds(RallyId, m_participantIds);
        // Both numbers are raised by one for the leader, who takes icon 0. With 4 participant
        // slots and 2 participants, the row has 5 places, of which 3 are taken.
        m_rallyParticipants.Initialize(Rallies.GetMaxParticipantSlotCount() + 1, m_participantIds.Count + 1, GetJoinState());
        m_rallyParticipants.SetPlayerIcon(0, avatar, initiator == viewer);
        foreach (var (index, id) in m_participantIds.Index())
        {
            Rallies.GetParticipantInfo(RallyId, id, out _, out int face);
            // Shifted by one because icon 0 is the leader's: the first participant in the list
            // gets icon 1.
            m_rallyParticipants.SetPlayerIcon(index + 1, face, id == viewer);
        }
    }

    /// <summary>The card can be opened once its opponent is known, or at any time if the target is a building.</summary>
    void ShowTarget()
    {
        bool isKnown = RallyTargets.Show(RallyId, m_apostateHeaderBase, m_buildingHeader);
        m_buildingHeader.m_invadedBanderole.SetActive(false);            // the war around the card tells it
        m_backgroundButton.SetInteractable(isKnown || Rallies.GetRallyTargetType(RallyId) == WmEntityType.AllianceBuilding);
    }

    void UpdateTime()
    {
        m_state.Value = UiTextTools.Localize(IsOnWay ? "base.rallies.running_rally" : "base.rallies.waiting_rally");
        m_progressBar.SceneObject.SetActive(IsOnWay);
        // Counts down to the arrival while the rally marches, and otherwise to the end of the
        // waiting time.
        m_remainingTimeFormatter.RemainingSeconds = IsOnWay ? Rallies.GetRemainingMarchDuration(RallyId) : Rallies.GetRemainingExpiryDuration(RallyId);
        // Set on every tick too, so the join state follows the rally's phase without waiting for a
        // data update.
        m_rallyParticipants.JoinState = GetJoinState();
    }

    UiJoinState GetJoinState()
    {
        Rallies.GetTroopCapacity(RallyId, out long current, out long most);
        return GetJoinState(Rallies.GetRallyState(RallyId), current, most, Rallies.AlreadyJoinedRally(RallyId));
    }

    bool OnClickEntryOpenDetails(UiButton button)
    {
        // The detail page reads the rally from this shared selection, so it has to be set before
        // the page is opened.
        SelectionModel.RallySelectionData.Select(RallyId, Rallies.GetRallyTargetType(RallyId));
        m_dialog.OpenSubScreen(AllianceSubScreenType.AllianceRallyDetail);
        return true;
    }

    bool OnClickOpponent(UiButton button)
    {
        // Only a city has a player behind it whose profile can be shown. Other targets fall back
        // to opening the rally's page.
        if (Rallies.GetRallyTargetType(RallyId) != WmEntityType.City) return OnClickEntryOpenDetails(button);
        OpenPlayerProfileSignal.Dispatch(Data.PvPRallyDetailDataProvider.GetTargetPlayerInfo(RallyId).id);
        return true;
    }
}
