namespace Tarvenor.Ui.Widgets.Triggers;

/// <summary>Lets an event of an animation clip call code that the owning screen sets before it starts the animation.</summary>
public sealed class UiAnimationCallback : Component
{
    public Action? m_callback;

    public void InvokeCallback() => m_callback?.Invoke();
}
