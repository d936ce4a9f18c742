namespace Tarvenor.Ui.Widgets.Transitions;

/// Takes a thing away when it has folded up.
public sealed class FlipY : Component
{
    /// The end of the closing clip calls it.
    public void OnFlipCloseFinished() => SceneObject.SetActive(false);
}
