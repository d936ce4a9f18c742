namespace Tarvenor.Ui.Screens.Tutorials;

// STAND-IN(tutorial): the elements are not looked up yet.
/// Finds what a step points at by the id that the server sends.
public sealed partial class TutorialView
{
    /// None while the element is not there, or cannot be seen. The first parameter is its id.
    public SceneObject? GetButton(IReadOnlyList<string> parameters) => null;

    /// Whether the click that a step asks for is no longer needed.
    public bool AlreadyCompleted(string elementId) => false;
}
