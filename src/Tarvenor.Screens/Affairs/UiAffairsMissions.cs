using Tarvenor.Model.Missions;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Affairs;

/// The player's missions, what the chosen one brings, and the way to it.
public sealed class UiAffairsMissions : UiServerDrivenView
{
    [Inject] public MissionOrders Orders { get; set; }
    [Inject] public UiGoToMissionSignal GoToMissionSignal { get; set; }

    [Authored] public UiMissionList m_list;
    /// About the chosen mission.
    [Authored] public SceneObject m_details;
    [Authored] public Image m_picture;
    [Authored] public Text m_name, m_description;
    [Authored] public UiRewardList m_rewards;
    [Authored] public UiSpeedUpButton m_speedUpButton;
    /// Claims the reward, or leads to the mission.
    [Authored] public ButtonPart m_button;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_list.Fill();
        ShowDetails();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_list.Chosen += ShowDetails;
        m_button.Get<UiButton>()!.SetClickCallback(OnClick);
        UpdateEventType(UiLogicEventType.MissionsData | UiLogicEventType.BuildingData | UiLogicEventType.DivinePowersData | UiLogicEventType.TroopData);
    }

    void ShowDetails()
    {
        var mission = m_list.ChosenMission;
        m_details.SetActive(mission != null);
        if (mission == null) return;
        m_picture.Sprite = Art.Icon(UiAffairsMissionsEntry.PictureOf(mission));
        m_name.Value = Data.MissionsDataProvider.GetMissionName(mission);
        m_description.Value = Data.MissionsDataProvider.GetMissionSubline(mission);
        m_rewards.SetRewards(mission.rewards);
        bool isDone = UiAffairsMissionsEntry.IsDone(mission), isRunning = !isDone && ShowWork(mission);
        m_speedUpButton.SceneObject.SetActive(isRunning);
        m_button.SceneObject.SetActive(!isRunning);
        m_button.Get<UiButton>()!.SetOrder(MissionOrders.KeyOf(mission.id));
        m_button.Kind = isDone ? ButtonKind.Yellow : ButtonKind.LightBlue;
        m_button.Caption!.Value = UiTextTools.Localize(isDone ? "base.ui.claim" : "base.affairs.button_goto");
    }

    /// False if nothing is being done for it.
    bool ShowWork(Resp.MissionData mission)
    {
        if (!Data.MissionsDataProvider.IsMissionInProgress(mission)) return false;
        switch (Data.MissionsDataProvider.GetType(mission))
        {
            case UiMissionType.Research:
                m_speedUpButton.SetInventoryContext(UiInventoryContext.SpeedUpDivinePower, divinePowerId: mission.target);
                m_speedUpButton.SetTargetTime(Data.DivinePowersDataProvider.GetFinishedTime(mission.target));
                break;
            case UiMissionType.Train:
                var troop = UiEnumHelper.GetEnumForTroopName(mission.target);
                m_speedUpButton.SetInventoryContext(UiInventoryContext.SpeedUpTrain, troopId: troop);
                m_speedUpButton.SetTargetTime(Data.TroopProgressProvider.GetFinishedTime(troop));
                break;
            default:
                int slot = Data.MissionsDataProvider.GetBuildingSlotOfRunningBuildMission(mission);
                m_speedUpButton.SetInventoryContext(UiInventoryContext.SpeedUpBuilding, slot);
                m_speedUpButton.SetTargetTime(Data.BuildingProgressProvider.GetFinishedTime(slot));
                break;
        }
        return true;
    }

    bool OnClick(UiButton button)
    {
        if (m_list.ChosenMission is not { } mission) return false;
        if (UiAffairsMissionsEntry.IsDone(mission)) return Orders.Claim(mission.id, () => ShowClaimed(mission));
        GoToMissionSignal.Dispatch(mission, false);
        return true;
    }

    /// By the time the answer comes, the panel may show the rewards of another mission.
    void ShowClaimed(Resp.MissionData mission)
    {
        if (IsActiveAndEnabled && m_list.ChosenMission == mission) m_rewards.AnimatedToInventory();
    }
}
