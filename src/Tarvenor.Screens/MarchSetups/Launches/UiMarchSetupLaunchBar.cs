/*
 * Shows whether the army can set out and passes a click on the start button to the launch
 * behaviour that fits the setup. Initialize binds the view model and takes the behaviour from the
 * mapping; Dispose releases both. Changes of the view model or of the server data lead to
 * UpdateContent, which works out the warning, the button's state and m_marchPossible. That flag
 * decides whether a click starts the march or only makes the warning pulse.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Loops;
using static Tarvenor.Ui.Screens.MarchSetups.Armies.UiMarchSetupViewModel;
using static Tarvenor.Ui.Widgets.Buttons.UiMarchSetupStartButton;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>The foot of the march setup: whether the army can set out, how long it takes, and the button that sends it.</summary>
public sealed class UiMarchSetupLaunchBar : UiServerDrivenView
{
    const int NOT_RECOMMENDED_ANIM_INTERVAL_COUNT = 2;

    UiMarchSetupViewModel? m_viewModel;
    MarchSetupLaunchBehaviourBase? m_launchBehaviour;
    bool m_marchPossible;

    [Authored] public UiMappingMarchTypeToLaunchBehaviour m_launchBehaviourMapping;
    [Authored] public UiTimedScaleHalfSineAnimation m_marchNotRecommendedScaler;
    [Authored] public SceneObject m_marchNotRecommended;
    [Authored] public Text m_marchNotRecommendedWarning;
    [Authored] public UiMarchSetupStartButton m_startButton;
    [Authored] public UiButton m_infoButton;

    public void Initialize(UiMarchSetupViewModel viewModel)
    {
        m_viewModel = viewModel;
        viewModel.OnDataChanged += OnViewModelChanged;
        // A negative cost, such as -1, is entered as 0; StartMarchTriggered turns such a march
        // away by itself.
        if (viewModel.IsStaminaRequired) Data.StateModel.SetRequiredResource(UiResourceType.Stamina, Math.Max(0, viewModel.GetStaminaCosts()));
        m_launchBehaviour = m_launchBehaviourMapping.GetValue(viewModel.MarchSetupType)!;
        m_launchBehaviour.Initialize(viewModel, OnMarchSent);
        m_startButton.SetLabel(m_launchBehaviour.GetLocalizedStartLabel());
        UpdateEventType(UiLogicEventType.GuardianData | UiLogicEventType.ModifiersData | UiLogicEventType.TroopData | UiLogicEventType.ExtendedMarchData
            | UiLogicEventType.MarchPresets);
        NotifyDirty();
    }

    public void Dispose()
    {
        // This also raises the behaviour's count of openings, so that an answer still on its way
        // no longer reaches the screen.
        m_launchBehaviour?.Dispose();
        m_viewModel?.OnDataChanged -= OnViewModelChanged;
        (m_viewModel, m_launchBehaviour) = (null, null);
        // The state model outlives this setup, so the required amount has to be taken back.
        Data.StateModel.SetRequiredResource(UiResourceType.Stamina, 0);
    }

    /// <summary>Null while it cannot be seen.</summary>
    public UiButton? GetStartMarchButton() => m_startButton.SceneObject.ActiveInHierarchy ? m_startButton.m_button : null;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // An update can arrive before Initialize or after Dispose, when there is nothing to show.
        if (m_viewModel == null) return;
        var reason = m_viewModel.IsArmySetupValidForMarch(out string? parameter);
        m_marchPossible = reason == InvalidArmySetupReason.None;
        string text = m_marchPossible ? m_viewModel.GetMarchNotRecommendedHintText() : Explain(reason, parameter);
        m_startButton.SetDuration(m_viewModel.GetMarchDurationSec());
        // The text is a hindrance if the march is impossible and mere advice otherwise: a valid
        // army with a hint can still start, but the button warns.
        m_startButton.SetButtonState(
            !m_marchPossible ? MarchStartState.NotStartable : text == "" ? MarchStartState.Startable : MarchStartState.StartableWarning);
        m_marchNotRecommended.SetActive(text != "");
        m_marchNotRecommendedWarning.Value = text;
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_startButton.SetCallBack(_ => OnStartButtonClicked());
        m_startButton.m_button.SetOrder(MarchOrders.SendKey);
        TooltipTrigger.AddTo(m_infoButton, OnHintClicked);
    }

    static string Explain(InvalidArmySetupReason reason, string? parameter)
    {
        // For this reason the parameter is a guardian's id, which is turned into his name; for the
        // others it is filled in as it stands.
        string name = reason == InvalidArmySetupReason.ShrineInvalidGuardian ? UiTextTools.GetGuardianName(parameter) ?? "" : parameter ?? "";
        // The enum value's own name is part of the key, as in
        // base.setuparmy.ShrineInvalidGuardian, so renaming a value loses its text.
        return UiTextTools.Fill($"base.setuparmy.{reason}", name);
    }

    bool OnStartButtonClicked()
    {
        // Relies on the result of the last UpdateContent and does not examine the army again.
        if (m_marchPossible) return m_launchBehaviour?.StartMarchTriggered() ?? false;
        m_marchNotRecommendedScaler.PlayOneShot(NOT_RECOMMENDED_ANIM_INTERVAL_COUNT);
        return false;
    }

    void OnHintClicked()
    {
        if (m_viewModel != null) ToolTip?.Open(m_viewModel.GetMarchInfoTooltipKey(), null, m_launchBehaviour?.GetToolTipExtraContent());
    }

    void OnViewModelChanged() => NotifyDirty();

    static void OnMarchSent(bool sent)
    {
        if (sent) GameSounds.Play(GameSound.MarchBegun);
    }
}
