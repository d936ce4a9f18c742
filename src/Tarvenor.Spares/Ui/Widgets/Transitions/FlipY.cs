namespace Tarvenor.Ui.Widgets.Transitions;

/// Deactivates an object once its closing animation has ended.
public sealed class FlipY : Component
{
    /// Called by an event at the end of the closing clip.
    public void OnFlipCloseFinished() => SceneObject.SetActive(false);
}
