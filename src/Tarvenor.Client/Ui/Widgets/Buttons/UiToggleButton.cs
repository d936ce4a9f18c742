namespace Tarvenor.Ui.Widgets.Buttons;

/// Lets an animator turn the button beside it when that is clicked, until the turn is taken back.
public sealed class UiToggleButton : Component
{
    static readonly int s_success = Animator.Hash("Success");

    [Authored] public Animator m_animator;

    public void RotateButton() => m_animator.SetBool(s_success, true);
    public void ResetSucces() => m_animator.SetBool(s_success, false);

    protected override void OnWake() => Get<Button>()!.Clicked += RotateButton;
}
