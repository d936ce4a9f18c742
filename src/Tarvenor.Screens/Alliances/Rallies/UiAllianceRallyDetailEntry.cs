/*
 * Displays one row of the rally page, driven by Initialize with a rally, whether the viewer leads
 * it, and a player id or a marker. UpdateRallyData switches between the hint, the free place and
 * the filled row, and for the last one shows the player and the army. UpdateTime shows how the
 * participant's march to the meeting point stands and subscribes to the one-second tick just while
 * it is needed. The row's Index matters too: 0 is the leader, whose data comes from separate
 * queries. Disabling clears the identity, so a reused row starts afresh.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Rallies;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Prices;
using Tarvenor.Ui.Widgets.Troops;
using static Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>A row of a rally: a participant, a free place, or the reason why nobody else can join. The leader is in the first row.</summary>
public sealed partial class UiAllianceRallyDetailEntry : UiListEntry
{
    /// <summary>
    /// Stand in for a player id in Initialize. Both are negative so that IsParticipant can tell
    /// them from players by the sign.
    /// </summary>
    public const int ID_MARKER_FREE_SLOT = -1, ID_MARKER_HINT_SLOT = -2;

    const string LOCA_KEY_DISBAND = "base.alliances.confirm_disband", LOCA_KEY_DISMISS = "base.alliances.confirm_kick";
    const string LOCA_KEY_RECALL = "base.marchinfo.recall";
    const string LOCA_KEY_ARRIVED = "base.rallies.arrived", LOCA_KEY_ARRIVES_IN = "base.rallies.arrives_in";
    const string LOCA_KEY_ARRIVES_TOO_LATE = "base.rallies.arrives_too_late";
    const string LOCA_KEY_HINT_NO_MORE_TROOPS_CAN_BE_ADDED = "base.rallies.hint_no_more_troops";
    const string LOCA_KEY_HINT_RALLY_STARTED = "base.rallies.hint_rally_started";

    /// <summary>
    /// Refilled by ShowArmy through GetTroopData and handed on to m_rallyArmy.
    /// </summary>
    readonly Dictionary<UiTroopId, int> m_troopBuffer = [];

    [Authored] public FacePart m_profileImage;
    [Authored] public Text m_playerName, m_troopAmount, m_hintText, m_marchingText;
    [Authored] public UiTimeFormatter m_remainingMarchingTimeFormatter;
    [Authored] public ButtonPart m_actionLook;
    [Authored] public UiButton m_actionButton, m_infoButton, m_joinButton, m_joinButtonPvP, m_speedUpButton;
    [Authored] public Image m_infoButtonImage;
    [Authored] public SceneObject m_filledSlotGroup, m_freeSlotGroup, m_headerGroup, m_hintGroup;
    [Authored] public UiRallyArmy m_rallyArmy;

    public long RallyId { get; private set; } = -1;
    public bool IsPlayerInitiator { get; private set; }
    public int DisplayedPlayerId { get; private set; } = ID_MARKER_FREE_SLOT;

    static IRallyInfoDataProvider Rallies => Data.RallyInfoDataProvider;
    /// <summary>
    /// Joining costs stamina for dungeon targets only. This also decides which of the two join
    /// buttons is shown and what the disband warning says.
    /// </summary>
    bool CostsStamina => Rallies.GetRallyTargetType(RallyId) == WmEntityType.Dungeon;
    bool IsWaiting => Rallies.GetRallyState(RallyId) == UiRallyState.WaitingToBeLaunched;
    bool IsOwn => DisplayedPlayerId == Data.PlayerDataProvider.GetId();
    /// <summary>
    /// False for the leader at index 0 as well as for free and hint rows, so none of them gets a
    /// marching time.
    /// </summary>
    bool IsParticipant => Index > 0 && DisplayedPlayerId >= 0;

    public void Initialize(long rallyId, bool isPlayerInitiator, int displayedPlayerId)
    {
        // The list calls this for each row on every data update, so unchanged values must cost
        // nothing. OnDisabled resets all three values, which makes the same participant count as
        // new after reopening.
        if ((rallyId, isPlayerInitiator, displayedPlayerId) == (RallyId, IsPlayerInitiator, DisplayedPlayerId)) return;
        // Collapses the army just when the row changes to another player. A change of rally or
        // leadership alone leaves an expanded row open.
        if (displayedPlayerId != DisplayedPlayerId) m_rallyArmy.Collapse(true, force: true);
        (RallyId, IsPlayerInitiator, DisplayedPlayerId) = (rallyId, isPlayerInitiator, displayedPlayerId);
        // Updates at once with a type other than the tick, so that the full row is rebuilt and not
        // just its time.
        UpdateContent(WasDirty);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (RallyId < 0) return;
        if (updateType != OneSecondUpdate) UpdateRallyData();
        UpdateTime();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_infoButton.SetClickCallback(OnClickInfo);
        m_actionButton.SetClickCallback(OnClickAction);
        m_joinButton.SetClickCallback(OnClickJoin);
        m_joinButtonPvP.SetClickCallback(OnClickJoin);
        m_speedUpButton.SetClickCallback(OnClickSpeedUp);
        UpdateEventType(RallyData);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        (RallyId, IsPlayerInitiator, DisplayedPlayerId) = (-1, false, ID_MARKER_FREE_SLOT);
        m_rallyArmy.Collapse(true, force: true);
    }

    void UpdateRallyData()
    {
        bool isHint = DisplayedPlayerId == ID_MARKER_HINT_SLOT, isFree = DisplayedPlayerId == ID_MARKER_FREE_SLOT;
        m_hintGroup.SetActive(isHint);
        m_headerGroup.SetActive(!isHint);
        m_freeSlotGroup.SetActive(isFree);
        m_filledSlotGroup.SetActive(!isHint && !isFree);
        // While the rally waits, the hint says that it takes no more troops; after that, that it
        // has started.
        if (isHint) m_hintText.Value = UiTextTools.Localize(IsWaiting ? LOCA_KEY_HINT_NO_MORE_TROOPS_CAN_BE_ADDED : LOCA_KEY_HINT_RALLY_STARTED);
        else if (isFree) ShowJoinButton();
        if (isHint || isFree)
        {
            // Rows are reused, so the troops of a player shown here before must go.
            m_rallyArmy.Clear();
            return;
        }
        ShowPlayer();
        ShowArmy();
    }

    /// <summary>Hidden for players who already take part.</summary>
    void ShowJoinButton()
    {
        bool canJoin = !Rallies.AlreadyJoinedRally(RallyId);
        // At most one of the two buttons is visible: the one with the stamina price for dungeons,
        // the other for the remaining targets.
        m_joinButton.SceneObject.SetActive(canJoin && CostsStamina);
        m_joinButtonPvP.SceneObject.SetActive(canJoin && !CostsStamina);
        // A negative cost is shown as 0.
        UiPriceTag.Show(m_joinButton.Get<ButtonPart>()!, UiResourceType.Stamina, Math.Max(0, Data.RallyDetailDataProvider.GetStaminaCost(RallyId)));
    }

    void ShowPlayer()
    {
        string? name;
        int avatar;
        // The leader is not looked up as a participant; the initiator query supplies name and
        // picture for row 0.
        if (Index == 0) Rallies.GetInitiatorInfo(RallyId, out _, out name, out avatar, out _);
        else Rallies.GetParticipantInfo(RallyId, DisplayedPlayerId, out name, out avatar);
        m_profileImage.Show($"avatar_{avatar}", Theme.Of(IsOwn ? Relation.Own : Relation.Ally));
        m_playerName.Value = ForeignText.Clean(name);
        m_playerName.Color = IsOwn ? Theme.Of(Relation.Own) : Theme.Sand100;
        // The leader gets the button on every filled row, other viewers only on their own, and
        // nobody once the rally has left. OnClickAction follows the same rules.
        m_actionButton.SceneObject.SetActive(IsWaiting && (IsPlayerInitiator || IsOwn));
        // A viewer who does not lead sees the recall text. The leader sees the disband text on row
        // 0 and the dismiss text on the others.
        m_actionLook.Caption!.Value = UiTextTools.Localize(!IsPlayerInitiator ? LOCA_KEY_RECALL : Index == 0 ? LOCA_KEY_DISBAND : LOCA_KEY_DISMISS);
    }

    /// <summary>Only the leader's army has a guardian.</summary>
    void ShowArmy()
    {
        Rallies.GetTroopData(RallyId, DisplayedPlayerId, m_troopBuffer);
        (string guardian, int evolution, int level) = ("", 0, 0);
        // For other rows the guardian stays an empty name with evolution and level 0.
        if (Index == 0) Rallies.GetInitiatorGuardianData(RallyId, out guardian, out evolution, out level);
        m_rallyArmy.Initialize(m_troopBuffer, isEnemy: false, guardian, level, evolution);
        int troops = m_rallyArmy.TotalTroopAmount;
        m_troopAmount.Value = $"{UiTextTools.FormatTroopAmount(troops)} {UiTextTools.Localize("base.dungeons.troops", count: troops)}";
        ShowInfoSign();
    }

    /// <summary>The time is shown only for marches that are under way to the rally. Nothing is said of them once the rally itself is.</summary>
    void UpdateTime()
    {
        long rest = IsParticipant ? Rallies.GetPlayerRemainingMarchingTime(RallyId, DisplayedPlayerId) : 0;
        bool isUnderWay = rest > 0;
        m_remainingMarchingTimeFormatter.SceneObject.SetActive(isUnderWay);
        m_speedUpButton.SceneObject.SetActive(isUnderWay && IsOwn);
        // Ticks are needed only while a march is counting down. The tick that finds no time left
        // drops the subscription again, and a later rally update can renew it.
        UpdateEventType(isUnderWay ? RallyData | OneSecondUpdate : RallyData);
        // Free and hint rows end here too, as they have no participant.
        if (!IsParticipant)
        {
            m_marchingText.Value = UiTextTools.Localize("base.report.role_rally_leader");
            m_marchingText.Color = Theme.Sand300;
            return;
        }
        // An army must arrive before the waiting time ends, and a tie is too late: with 300
        // seconds of march and 300 left it is late, with 301 left it is in time.
        bool isLate = isUnderWay && rest >= Rallies.GetRemainingExpiryDuration(RallyId);
        m_marchingText.Value = !IsWaiting ? ""
            : UiTextTools.Localize(!isUnderWay ? LOCA_KEY_ARRIVED : isLate ? LOCA_KEY_ARRIVES_TOO_LATE : LOCA_KEY_ARRIVES_IN);
        // Red tones go to late marches, the neutral one to those in time, and the positive one to
        // armies that have arrived.
        m_marchingText.Color = isLate ? Theme.Negative : isUnderWay ? Theme.Sand300 : Theme.Positive;
        if (isUnderWay) m_remainingMarchingTimeFormatter.RemainingSeconds = rest;
    }

    void ShowInfoSign() => m_infoButtonImage.Sprite = Art.Of(m_rallyArmy.Collapsed ? Sign.Down : Sign.Up);
}
