/*
 * Keeps one mission on screen and turns a press into either a claim or a trip to where the mission
 * is done. UpdateContent picks the mission after data events and fills the row; OnPressed acts on
 * the mission picked last. Claiming hands FlyRewards to MissionOrders as a callback, which shows
 * the claimed rewards once more, starts their flight and asks for a new update. Visibility depends
 * on both the mission and the tutorial's switch, so both go through UpdateVisibility.
 */
using Tarvenor.Model.Missions;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Affairs;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Missions;

/// <summary>Shows the next mission, or one whose reward can be claimed, and leads to it.</summary>
public sealed class UiNextMissionOverlay : UiServerDrivenView
{
    const UiLogicEventType EVENTS =
        UiLogicEventType.MissionsData | UiLogicEventType.BuildingData | UiLogicEventType.TroopData | UiLogicEventType.DivinePowersData;

    /// <summary>
    /// One list reused for every update, so that refreshing does not allocate a new one.
    /// </summary>
    readonly List<Resp.MissionData> m_completed = [];
    Resp.MissionData? m_missionData;
    bool m_isHidden;

    [Inject] public UiGoToMissionSignal GoToMissionSignal { get; set; }
    [Inject] public MissionOrders Orders { get; set; }

    [Authored] public RowPart m_root;
    [Authored] public Image m_missionIcon;
    [Authored] public Text m_heading, m_name, m_claimText;
    /// <summary>Shown instead of the name while they can be claimed.</summary>
    [Authored] public UiAffairsMissionRewards m_rewards;
    /// <summary>The row, and the claim button of a finished mission. Both do the same.</summary>
    [Authored] public UiButton m_button, m_claimButton;

    public SceneObject Root => m_root.SceneObject;

    /// <summary>Set by the tutorial, which gives its own instructions.</summary>
    public bool IsHidden
    {
        set
        {
            m_isHidden = value;
            UpdateVisibility();
        }
    }

    /// <summary>
    /// Asks the provider on each read, so a press goes by the state at that moment and not by what
    /// was last drawn.
    /// </summary>
    bool IsDone => m_missionData != null && Data.MissionsDataProvider.GetState(m_missionData.id) == UiMissionState.Claimable;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        Data.MissionsDataProvider.GetCompletedMissons(m_completed);
        // A completed mission goes before the next guided one. If there is neither, the field
        // becomes null.
        m_missionData = m_completed.FirstOrDefault() ?? Data.MissionsDataProvider.GetNextGuidedMission(recommendedOnly: true);
        // Has to come before the return below, or the row of the previous mission would stay
        // visible when none is left.
        UpdateVisibility();
        if (m_missionData == null) return;
        m_heading.Value = UiTextTools.Localize(IsDone ? "base.affairs.indicator_claim_a" : "base.affairs.indicator_mission_a");
        m_name.Value = Data.MissionsDataProvider.GetMissionSubline(m_missionData);
        m_name.SceneObject.SetActive(!IsDone);
        m_rewards.SceneObject.SetActive(IsDone);
        if (IsDone) m_rewards.Initialize(m_missionData);
        // The icon of the task category is used only while the mission is unfinished. Finished
        // missions and types that GetCategory maps to null share the general affairs icon.
        m_missionIcon.Sprite = !IsDone && GetCategory(m_missionData) is { } category ? UiTask.GetIcon(category) : Art.Icon("action/m_affairs");
        m_button.SetOrder(MissionOrders.KeyOf(m_missionData.id));
        m_claimText.Value = UiTextTools.Localize("base.ui.claim");
        m_claimButton.SetOrder(MissionOrders.KeyOf(m_missionData.id));
        m_claimButton.SceneObject.SetActive(IsDone);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnPressed);
        m_claimButton.SetClickCallback(OnPressed);
        UpdateEventType(EVENTS);
    }

    static UiTask.Category? GetCategory(Resp.MissionData mission) => Data.MissionsDataProvider.GetType(mission) switch
    {
        UiMissionType.Build => UiTask.Category.Construct,
        UiMissionType.Train => UiTask.Category.Training,
        UiMissionType.Research => UiTask.Category.Research,
        UiMissionType.Hunt => UiTask.Category.Hunt,
        _ => null,
    };

    void UpdateVisibility() => Root.SetActive(m_missionData != null && !m_isHidden);

    /// <summary>The strip shows another mission by the time the answer comes, so the rewards come back for the start of their flight.</summary>
    Action FlyRewards(Resp.MissionData mission) => () =>
    {
        // The overlay may have been switched off while the claim was under way, and then there is
        // no place to fly from.
        if (!SceneObject.ActiveInHierarchy) return;
        m_rewards.SceneObject.SetActive(true);
        m_rewards.Initialize(mission);
        // The rewards have just been switched on and refilled, so the layout is completed now to
        // give the flights their proper starting positions.
        Layouts.CompleteNow();
        m_rewards.AnimateToInventory(ItemAnimator);
        // The row now holds the rewards of the claimed mission, so it is marked for an update to
        // show the current one again.
        NotifyDirty(delayedUpdate: false);
    };

    bool OnPressed(UiButton button)
    {
        if (m_missionData == null) return false;
        // The mission is handed over at the press, because UpdateContent may replace the field
        // before the callback runs.
        if (IsDone) return Orders.Claim(m_missionData.id, FlyRewards(m_missionData));
        GoToMissionSignal.Dispatch(m_missionData, false);
        return true;
    }
}
