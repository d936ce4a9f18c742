namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Sets the animator's flag "Success" when the button on the same object is clicked.</summary>
public sealed class UiToggleButton : Component
{
    static readonly int s_success = Animator.Hash("Success");

    [Authored] public Animator m_animator;

    public void RotateButton() => m_animator.SetBool(s_success, true);
    public void ResetSucces() => m_animator.SetBool(s_success, false);

    protected override void OnWake() => Get<Button>()!.Clicked += RotateButton;
}
