namespace Tarvenor.Ui.Widgets.Transitions;

/// <summary>Deactivates an object once its closing animation has ended.</summary>
public sealed class FlipY : Component
{
    /// <summary>Called by an event at the end of the closing clip.</summary>
    public void OnFlipCloseFinished() => SceneObject.SetActive(false);
}
