/*
 * Fills one row of a mission list and decides which of its three buttons is visible. Initialize
 * stores the mission and the claim callback, then sets the picture, texts, rewards, status and
 * buttons in one pass; for a running mission it asks InitializeSpeedUpButton whether there is
 * something to speed up. OnFirstFrame connects the go-to and claim clicks. Their handlers read the
 * stored mission and callback only when clicked, so a row that is initialized again acts on its
 * new mission.
 */
using Tarvenor.Model.Missions;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Missions;
using Tarvenor.Ui.Hud.Navigation;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Affairs;

/// <summary>A mission with its rewards, and the button that fits its state: claim, speed up, or go there.</summary>
public sealed class UiAffairsMissionsEntry : UiListEntry
{
    const string m_statusLocaKeyRunning = "base.affairs.running", m_statusLocaKeyCompleted = "base.affairs.finished";

    /// <summary>
    /// Null until Initialize has run; a claim click before that returns false and does nothing.
    /// </summary>
    Func<UiAffairsMissionsEntry, bool>? m_onClaimClicked;

    [Inject] public UiGoToMissionSignal GoToMissionSignal { get; set; }

    [Authored] public RowPart m_row;
    [Authored] public Image m_picture;
    [Authored] public Text m_name, m_shortDescription, m_statusText;
    [Authored] public UiAffairsMissionRewards m_rewards;
    [Authored] public UiButton m_gotoButton, m_claimButton;
    [Authored] public UiSpeedUpButton m_speedUpButton;

    public Resp.MissionData MissionData { get; private set; }

    /// <summary>
    /// Uses the picture of the building where the mission takes place, or the general affairs
    /// picture if GetBuilding returns Invalid.
    /// </summary>
    public static string PictureOf(Resp.MissionData mission) =>
        MissionPlaces.GetBuilding(mission) is var building and not UiBuildingType.Invalid ? $"building/{building}" : "action/m_affairs";

    public void Initialize(Resp.MissionData mission, bool isCompleted, Func<UiAffairsMissionsEntry, bool> onClaimClicked)
    {
        (MissionData, m_onClaimClicked) = (mission, onClaimClicked);
        m_picture.Sprite = Art.Icon(PictureOf(mission));
        m_name.Value = Data.MissionsDataProvider.GetMissionName(mission);
        m_shortDescription.Value = Data.MissionsDataProvider.GetMissionSubline(mission);
        m_rewards.Initialize(mission);
        // Completion wins: a completed mission never counts as running, even if the provider still
        // reports it in progress.
        bool isRunning = !isCompleted && Data.MissionsDataProvider.IsMissionInProgress(mission);
        m_statusText.SceneObject.SetActive(isRunning || isCompleted);
        // A mission that is neither running nor completed gets the completed text too, which does
        // no harm only because the line above hides the text.
        m_statusText.Value = UiTextTools.Localize(isRunning ? m_statusLocaKeyRunning : m_statusLocaKeyCompleted);
        m_row.Mark = isCompleted ? Theme.Positive : null;
        // The speed-up button is set up only for a running mission, because && skips the call
        // otherwise.
        bool canSpeedUp = isRunning && InitializeSpeedUpButton(mission);
        m_speedUpButton.SceneObject.SetActive(canSpeedUp);
        m_claimButton.SetOrder(MissionOrders.KeyOf(mission.id));
        m_claimButton.SceneObject.SetActive(isCompleted);
        // The three conditions leave exactly one button visible. Completed shows claim, running
        // with a known finish time shows speed up, and the rest, such as a running mission of
        // another action, shows go to.
        m_gotoButton.SceneObject.SetActive(!isCompleted && !canSpeedUp);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_gotoButton.SetClickCallback(OnGoTo);
        m_claimButton.SetClickCallback(OnClaim);
    }

    bool InitializeSpeedUpButton(Resp.MissionData mission)
    {
        switch (mission.action)
        {
            case Resp.MissionAction.TRAIN_ACTION:
                var troop = UiEnumHelper.GetEnumForTroopName(mission.target);
                // Without a production of this troop there is no finish time to count to, so the
                // row falls back to the go-to button.
                if (!Data.TroopProgressProvider.IsProducing(troop)) return false;
                m_speedUpButton.SetInventoryContext(UiInventoryContext.SpeedUpTrain, buildingSlotId: -1, troopId: troop);
                m_speedUpButton.SetTargetTime(Data.TroopProgressProvider.GetFinishedTime(troop));
                return true;
            case Resp.MissionAction.RESEARCH_ACTION:
                m_speedUpButton.SetInventoryContext(UiInventoryContext.SpeedUpDivinePower, -1, mission.target);
                m_speedUpButton.SetTargetTime(Data.DivinePowersDataProvider.GetFinishedTime(mission.target));
                return true;
            case Resp.MissionAction.BUILD_ACTION:
                int slot = Data.MissionsDataProvider.GetBuildingSlotOfRunningBuildMission(mission);
                // A negative slot means that no running construction fits the mission; slot 0 is
                // valid.
                if (slot < 0) return false;
                m_speedUpButton.SetInventoryContext(UiInventoryContext.SpeedUpBuilding, slot);
                m_speedUpButton.SetTargetTime(Data.BuildingProgressProvider.GetFinishedTime(slot));
                return true;
            default:
                return false;
        }
    }

    bool OnGoTo(UiButton button)
    {
        GoToMissionSignal.Dispatch(MissionData, false);
        return true;
    }

    bool OnClaim(UiButton button) => m_onClaimClicked?.Invoke(this) ?? false;
}
