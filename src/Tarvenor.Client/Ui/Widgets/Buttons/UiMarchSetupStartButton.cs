using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>The button that sends a march: its caption, the travel time, the stamina that it takes, and whether it can be sent.</summary>
public sealed class UiMarchSetupStartButton : UiServerDrivenView
{
    public enum MarchStartState
    {
        Startable = 0,
        StartableWarning = 1,
        NotStartable = 2,
    }

    [Authored] public UiButton m_button;
    /// <summary>Its price line shows the duration.</summary>
    [Authored] public ButtonPart m_look;
    [Authored] public SceneObject m_staminaGroup;
    [Authored] public Text m_stamina;

    public void SetCallBack(UiButton.CbClick? callback) => m_button.SetClickCallback(callback);
    public void SetLabel(string label) => m_look.Caption!.Value = label;
    public void SetDuration(int seconds) => m_look.Price!.Value = UiTextTools.FormatRemainingTime(seconds, twoParts: true);

    /// <summary>A greyed-out button still takes clicks, so that its owner can say what is wrong.</summary>
    public void SetButtonState(MarchStartState state)
    {
        if (!Enum.IsDefined(state)) return;
        m_look.Kind = state == MarchStartState.StartableWarning ? ButtonKind.Red : ButtonKind.Green;
        m_look.Closed = state == MarchStartState.NotStartable;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        long stamina = Data.StateModel.GetRequiredResource(UiResourceType.Stamina);
        m_staminaGroup.SetActive(stamina > 0);
        m_stamina.Value = UiTextTools.FormatResourceValue(stamina);
    }

    protected override void OnWake()
    {
        UpdateEventType(UiLogicEventType.RequiredResourceChanged);
        base.OnWake();
    }
}
