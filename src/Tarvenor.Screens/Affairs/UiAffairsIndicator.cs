using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Affairs;

/// <summary>A banner above the bottom bar for what the player should look at in the affairs.</summary>
public sealed class UiAffairsIndicator : UiServerDrivenView
{
    public enum State
    {
        None = 0,
        UnderAttack = 1,
        MissionClaimable = 3,
        MissionAvailable = 4,
    }

    /// <param name="Key">With "_a" and "_b" appended, the keys of the two lines.</param>
    public readonly record struct Config(string Key, Color Color, string Icon);

    State m_state;

    [Authored] public BannerPart m_banner;
    [Authored] public Animator m_animator;
    /// <summary>Leads to the marches.</summary>
    [Authored] public UiButton m_button;
    /// <summary>The floating variant only points at missions that can be started; the other only at attacks and rewards.</summary>
    [Authored] public bool m_isFloating;
    /// <summary>A state without one shows nothing.</summary>
    [Authored] public Dictionary<State, Config> m_configs = [];

    /// <summary>The mission that can be started now, or null.</summary>
    public string? MissionId { get; private set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        Set(Evaluate());
    }

    public void Set(State state)
    {
        if (state == m_state) return;
        m_state = state;
        m_banner.SceneObject.SetActive(m_configs.TryGetValue(state, out var config));
        if (!m_banner.SceneObject.ActiveSelf) return;
        m_banner.Show(config.Icon, config.Color, UiTextTools.Localize($"base.affairs.{config.Key}_a"), UiTextTools.Localize($"base.affairs.{config.Key}_b"));
        m_animator.Flash();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.BuildingData | UiLogicEventType.TroopData | UiLogicEventType.DivinePowersData
            | UiLogicEventType.IncomingReportsData | UiLogicEventType.MissionsData);
        m_button.SetClickCallback(static _ => DialogType.Marches.OpenDialog(closeOthers: true));
    }

    protected override void RemoveListeners() => Set(State.None);

    State Evaluate()
    {
        MissionId = null;
        if (!m_isFloating && Data.IncomingReportsDataProvider.IsAttackIncoming(isTargeted: true)) return State.UnderAttack;
        if (!m_isFloating && Data.MissionsDataProvider.GetAmountOfCompletedMissions() > 0) return State.MissionClaimable;
        if (Data.BuildingDataProvider.GetPalaceLevel() <= Data.StartupDataModel.GetMissionAvailableHintMaxPalaceLevel())
            MissionId = Data.MissionsDataProvider.GetStartableMission(recommendedOnly: false)?.id;
        return m_isFloating && MissionId != null ? State.MissionAvailable : State.None;
    }
}
