namespace Tarvenor.Ui.Framework.Debugging;

/// Lets a developer get past a step of the tutorial.
// STAND-IN(tutorial): the debug window does not show this section yet, because nothing listens to its events.
public sealed class DebugCategoryTutorial() : DebugCategory("Tutorial")
{
    public event Action? OnFailStepClicked, OnSkipBlockClicked;

    public override DebugCategoryType Category => DebugCategoryType.Tutorial;

    public override void Build(SceneObject column) =>
        AddButtons(column, ("Fail current step", () => OnFailStepClicked?.Invoke()), ("Skip current block", () => OnSkipBlockClicked?.Invoke()));
}
